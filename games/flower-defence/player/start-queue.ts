import type { FlowerDefence } from '../flower-defence';
import { GameDef } from '../shell/game-def';

const SOON_MS = 200;

/** What waits for a player who comes back. */
export class StartQueue {
  constructor(
    private readonly parts: Pick<
      FlowerDefence,
      'engine' | 'gameMgr' | 'guide' | 'income' | 'news' | 'welfare' | 'windows'
    >,
  ) {}

  /** Nothing opens during the first lessons. */
  init(): void {
    const { engine, guide } = this.parts;
    if (!guide.IsGuide) engine.timers.after(this, SOON_MS, () => this._checkOfflineTime());
  }

  private _checkOfflineTime(): void {
    const { gameMgr, income, news, windows } = this.parts;
    const { signIn } = this.parts.welfare;
    const isLong = (): boolean => income.GetTimeRewardTime() > GameDef.TIMEREWARD_SHOWWIN_Time_MS;
    if (news.showNotice) windows.showWhenCalm('WinNotice', undefined);
    signIn.bringPacket();
    if (!signIn.isTaken) windows.showWhenCalm('WinSign', undefined, () => !signIn.isTaken);
    if (!isLong() || gameMgr.level <= 1) return;
    const time = income.GetTimeRewardTime();
    windows.showWhenCalm('WinTimeReward', { amount: income.GetTimeRewardCoin(time), time }, isLong);
  }
}
