/*
 * Lists today's invitation places and pays out one of them. A place pays only if it has an openid
 * and isn't stored with state 1, and the stored copy is marked before the diamonds are added.
 */
import type { GameData } from '../player/game-data';
import type { DailySlot } from '../player/user-data';

const SLOTS = 20;
export const DAILY_DIAMONDS = 80;

/** Today's twenty places. */
export const getDailyInfos = ({ userData }: GameData): DailySlot[] =>
  Array.from({ length: SLOTS }, (_, slot) => userData.dailySlotInfo[slot] ?? { slot, openid: '', head: '', state: 0 });

export function takeDaily(data: GameData, place: DailySlot): void {
  if (place.openid === '' || getDailyInfos(data)[place.slot]?.state === 1) return;
  data.userData.dailySlotInfo[place.slot] = { ...place, state: 1 };
  data.addDiamond(DAILY_DIAMONDS);
  data.game.reports.add('meirizuanshigetsuccess');
  data.game.core.tipMsg(`恭喜获得钻石${DAILY_DIAMONDS}`);
}
