import type { FlowerDefence } from '../flower-defence';
import { GameDef } from '../shell/game-def';

const SOON_MS = 200;

/** What waits for a player who comes back, one window after the other. */
export class StartQueue {
  constructor(
    private readonly parts: Pick<
      FlowerDefence,
      'engine' | 'gameMgr' | 'guide' | 'income' | 'news' | 'welfare' | 'windows'
    >,
  ) {}

  /** Whoever still takes his first lessons is left in peace. */
  init(): void {
    const { engine, guide } = this.parts;
    if (!guide.IsGuide) engine.timers.after(this, SOON_MS, () => this._checkOfflineTime());
  }

  private _checkOfflineTime(): void {
    const { gameMgr, income, news, welfare, windows } = this.parts;
    if (news.showNotice) windows.showWindowByQueue('WinNotice');
    welfare.signIn.openPacket();
    if (!welfare.signIn.isTaken && windows.knows('WinSign')) {
      windows.showWindowByQueue('WinSign');
      return;
    }
    const time = income.GetTimeRewardTime();
    if (time <= GameDef.TIMEREWARD_SHOWWIN_Time_MS || gameMgr.level <= 1) return;
    windows.showWindowByQueue('WinTimeReward', { amount: income.GetTimeRewardCoin(time), time });
  }
}
