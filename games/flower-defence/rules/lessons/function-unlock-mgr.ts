import { Signal } from '#engine/signal';
import type { Household } from '../../player/household';
import { FunctionUnlockConfigConfig } from '../../tables/records';
import type { FunctionUnlockRow } from '../../tables/rows';

/** What opens as the player passes levels: a sign names the next, and each is announced when its level is reached. */
export class FunctionUnlockMgr {
  /** Sent with what has opened: the view lets its icon fly there. */
  readonly opened = new Signal<[row: FunctionUnlockRow]>();
  /** Sent when the sign has something else to name, or nothing. */
  readonly changed = new Signal<[]>();

  constructor(private readonly parts: Pick<Household, 'config' | 'gameMgr' | 'windows'>) {}

  init(): void {
    this.refreshWin();
  }

  /** What the sign names. */
  get next(): FunctionUnlockRow | null {
    return this.rows.find(({ UnlockLevel }) => UnlockLevel > this.parts.gameMgr.level) ?? null;
  }

  /** What has opened with the present level. */
  get reached(): FunctionUnlockRow | null {
    return this.rows.find(({ UnlockLevel }) => UnlockLevel === this.parts.gameMgr.level) ?? null;
  }

  refreshWin(): void {
    this.changed.send();
  }

  /** A boss was beaten: a window announces what opens. */
  onUnlockTesting(): void {
    const { windows } = this.parts;
    const { reached } = this;
    this.refreshWin();
    if (!reached) return;
    if (!windows.knows('WinFunctionUnlock')) this.unlockTips();
    else windows.showWhenCalm('WinFunctionUnlock', undefined, () => this.reached === reached);
  }

  /** It is announced: the window has closed, or there is none. */
  unlockTips(): void {
    if (this.reached) this.opened.send(this.reached);
    this.refreshWin();
  }

  private get rows(): readonly FunctionUnlockRow[] {
    return this.parts.config.GetDataList(FunctionUnlockConfigConfig);
  }
}
