import { GameDef } from '../shell/game-def';
import type { Household } from './household';
import type { Income } from './income';
import type { NoticeMgr } from './notice-mgr';
import type { SignIn } from './welfare/sign-in';

const SOON_MS = 200;

/** What waits for a player who comes back. */
export class StartQueue {
  constructor(
    private readonly parts: Household,
    private readonly income: Income,
    private readonly news: NoticeMgr,
    private readonly signIn: SignIn,
  ) {}

  init(): void {
    this.parts.engine.timers.after(this, SOON_MS, () => this._checkOfflineTime());
  }

  private _checkOfflineTime(): void {
    const { gameMgr, windows } = this.parts;
    const { income, news, signIn } = this;
    const isLong = (): boolean => income.GetTimeRewardTime() > GameDef.TIMEREWARD_SHOWWIN_Time_MS;
    if (news.showNotice) windows.showWhenCalm('WinNotice', undefined);
    signIn.bringPacket();
    if (!signIn.isTaken) windows.showWhenCalm('WinSign', undefined, () => !signIn.isTaken);
    if (!isLong() || gameMgr.level <= 1) return;
    const time = income.GetTimeRewardTime();
    windows.showWhenCalm('WinTimeReward', { amount: income.GetTimeRewardCoin(time), time }, isLong);
  }
}
