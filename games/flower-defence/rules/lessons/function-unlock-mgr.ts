import { Signal } from '#engine/signal';
import type { FlowerDefence } from '../../flower-defence';
import { FunctionUnlockConfigConfig } from '../../tables/records';
import type { FunctionUnlockRow } from '../../tables/rows';

/** From this level on everything is open. */
const MAX_UNLOCK = 20;

/** What opens as the player passes levels: a sign names the next, and each is announced when its level is reached. */
export class FunctionUnlockMgr {
  /** What the sign names. It keeps the last one. */
  next: FunctionUnlockRow | null = null;
  /** Its icon flies to where it stands from now on. */
  readonly opened = new Signal<[row: FunctionUnlockRow]>();
  /** The sign names another one. */
  readonly changed = new Signal<[]>();

  constructor(private readonly parts: Pick<FlowerDefence, 'config' | 'gameMgr' | 'windows'>) {}

  /** Whoever starts on a high level has no sign. */
  init(): void {
    if (this.isRunning) this.refreshWin();
  }

  refreshWin(): void {
    const { config, gameMgr } = this.parts;
    const rows = config.GetDataList(FunctionUnlockConfigConfig);
    this.next = rows.find(({ UnlockLevel }) => UnlockLevel > gameMgr.level) ?? this.next;
    this.changed.send();
  }

  /** A boss was beaten: a window announces what opens. */
  onUnlockTesting(): void {
    const { windows } = this.parts;
    if (!this.isRunning || !this.isReached) return;
    if (windows.knows('WinFunctionUnlock')) windows.showWindowByQueue('WinFunctionUnlock');
    else this.unlockTips();
  }

  /** It was announced. */
  unlockTips(): void {
    if (!this.isRunning) return;
    if (this.next && this.isReached) this.opened.send(this.next);
    this.refreshWin();
  }

  private get isRunning(): boolean {
    return this.parts.gameMgr.level < MAX_UNLOCK;
  }

  private get isReached(): boolean {
    return this.next?.UnlockLevel === this.parts.gameMgr.level;
  }
}
