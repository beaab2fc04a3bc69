import { makeTime } from '../shell/make-time';
import type { GameData } from './game-data';

/** Runs at each start, and when the player comes back to an open game. Play past midnight belongs to the day before. */
export function startDay(data: GameData): void {
  const { userData } = data;
  const now = data.game.engine.clock.now();
  const lastDay = makeTime(now);
  const today = new Date(now).getDate();
  // Older records know only the day of the month.
  const isNew = userData.lastDay ? userData.lastDay !== lastDay : userData.today !== today;
  Object.assign(userData, { lastDay, today });
  if (!isNew) return;
  initKuaTian(data);
  userData.loginDay += 1;
}

/** Everything that is counted by the day starts again. */
export function initKuaTian(data: GameData): void {
  Object.assign(data.userData, {
    zhuanpanFreeTimes: 0,
    zhuanpanAdTimes: 0,
    tianfuFreeTimes: 0,
    freeGoldTimes: 0,
    addProgramReward: 0,
    subscribeReward: 0,
    addSkillTimes: 0,
    shareTimesDic: {},
    dailySlotInfo: {},
  } satisfies Partial<GameData['userData']>);
}
