import { fields, or, text, whole } from '#kit/record/readers';
import type { GameData } from './game-data';

const SLOTS = 20;
export const DAILY_DIAMONDS = 80;

/** A place for a friend who was invited today. */
export interface DailySlot {
  readonly slot: number;
  /** Who it is; empty as long as nobody came. */
  readonly openid: string;
  /** The friend's picture. */
  readonly head: string;
  /** 1 once its diamonds were taken. */
  readonly state: number;
}

export const readDailySlot = fields<DailySlot>({
  slot: whole(),
  openid: or(text, ''),
  head: or(text, ''),
  state: or(whole(), 0),
});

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
