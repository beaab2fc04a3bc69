/*
 * Picks the windows that meet a returning player, in order: the notice, an unopened sign-in
 * packet, the sign-in, the offline income. Conditions that may change meanwhile go along as
 * functions, so they can be asked again.
 */
import { GameDef } from '../shell/game-def';
import type { Household } from './household';
import type { Income } from './income';
import type { NoticeMgr } from './notice-mgr';
import type { SignIn } from './welfare/sign-in';

/** What waits for a player who comes back. */
export function _checkOfflineTime(
  { gameMgr, windows }: Household,
  income: Income,
  news: NoticeMgr,
  signIn: SignIn,
): void {
  const isLong = (): boolean => income.GetTimeRewardTime() > GameDef.TIMEREWARD_SHOWWIN_Time_MS;
  if (news.showNotice) windows.showWhenCalm('WinNotice', undefined);
  signIn.bringPacket();
  if (!signIn.isTaken) windows.showWhenCalm('WinSign', undefined, () => !signIn.isTaken);
  if (!isLong() || gameMgr.level <= 1) return;
  // One reading feeds both fields, so the coins shown belong to exactly the time shown.
  const time = income.GetTimeRewardTime();
  windows.showWhenCalm('WinTimeReward', { amount: income.GetTimeRewardCoin(time), time }, isLong);
}
