import type { ZhaLanCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { maxInviteCount } from './talents';

/** How a fence is earned: its number is a count of these. Every player has the first one. */
export const FenceType = { First: 1, Friends: 2, Videos: 3, Days: 4, Level: 5 } as const;

/** What counts towards fences that don't come with a level. */
function countFor({ userData }: GameData, type: number): number {
  if (type === FenceType.Friends) return maxInviteCount;
  // Who has watched none yet falls short of any number.
  if (type === FenceType.Videos) return userData.shareTimesDic.zhalanselect ?? -1;
  return type === FenceType.Days ? userData.loginDay : 0;
}

/** From this level on the fence can be lost. */
export const zhaLanHpOpenGuanka = 6;

export const checkZhaLanHpOpen = (data: GameData): boolean => data.currGuanka >= zhaLanHpOpenGuanka;

/** From this level on the player may choose a fence, but not while the game is under review. */
export const checkZhaLanOpen = ({ currGuanka, game }: GameData): boolean =>
  currGuanka >= 10 && game.confings.getAppCfg()?.model !== 1;

/** Adds the fences reached by now and returns the new ones. */
function reach({ game, userData, currGuanka }: GameData): ZhaLanCfg[] {
  const { zhalanIds } = userData;
  const reached = game.confings.zhalanCfg.filter(
    ({ id, type, num }) => type === FenceType.Level && num <= currGuanka && !zhalanIds.includes(id),
  );
  zhalanIds.push(...reached.map(({ id }) => id));
  return reached;
}

/** At the start of the game nothing is announced. */
export function initZhaLan(data: GameData): void {
  const { game, userData } = data;
  if (userData.zhalanIds.length === 0) userData.zhalanIds.push(1);
  reach(data);
  const inUse = game.confings.getZhaLanById(userData.useZhaLanId);
  if (!inUse || !isFenceOwned(data, inUse)) userData.useZhaLanId = 1;
}

/** The next level begins: its fence is announced, but for the first two. */
export function updataUnlockIds(data: GameData): void {
  for (const fence of reach(data)) {
    if (fence.id > 2) data.game.news.tell('dialog/UnlockZhaLan.scene', [fence]);
  }
}

export const getUnlockZhaLanMaxId = ({ userData }: GameData): number => Math.max(-1, ...userData.zhalanIds);

export const isFenceOwned = (data: GameData, { id, num, type }: ZhaLanCfg): boolean =>
  data.userData.zhalanIds.includes(id) || (type !== FenceType.Level && countFor(data, type) >= num);

export function chooseFence(data: GameData, fence: ZhaLanCfg): void {
  if (!isFenceOwned(data, fence)) return;
  data.userData.useZhaLanId = fence.id;
  data.game.messages.dispatch('zhalan_use_update', fence);
}
