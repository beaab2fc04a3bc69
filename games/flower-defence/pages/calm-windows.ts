import type { Engine } from '#engine/engine';
import { WaitingList } from '#kit/moments/waiting-list';
import type { Battle } from '../rules/battle';
import type { BossResult } from '../rules/boss-result';
import type { GuideMgr } from '../rules/lessons/guide-mgr';
import { type CalmWindow, calmWindows, type Param, type WindowOpener, type Windows } from '../shell/windows';
import { windowFiles } from './load-mgr';

const BETWEEN_MS = 8000;
/** A short message is read before a window covers it. */
const MESSAGE_MS = 1700;

/** Windows that open by themselves wait here until the player has played in peace for a while. */
export class CalmWindows {
  private readonly list: WaitingList;
  private isReading = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: Battle & { readonly bossResult: BossResult; readonly guide: GuideMgr },
    private readonly view: WindowOpener & { readonly curShowWinList: readonly object[] },
  ) {
    this.list = new WaitingList(
      engine,
      () => this.isBusy,
      BETWEEN_MS,
      () => this.isHeld,
    );
    const read = (): void => {
      this.isReading = false;
    };
    game.notice.shown.on(this, () => {
      this.isReading = true;
      engine.timers.after(this, MESSAGE_MS, read, { name: 'read' });
    });
  }

  /** Of several with one name only the newest opens. */
  add<N extends CalmWindow>(name: N, param: Windows[N], isDue: () => boolean = () => true): void {
    const open = (): void => this.view.showWindowByQueue(name, ...([param] as Param<N>));
    // Each new plant shows itself.
    const { level = '' } = Object(param);
    this.list.add({ name: `${name} ${level}`, rank: calmWindows.indexOf(name), isDue, open });
  }

  private get isBusy(): boolean {
    const { bossResult, gameMgr, guide } = this.game;
    return this.view.isCovered || bossResult.isOpen || gameMgr.IsPause || guide.IsGuide;
  }

  /** A wave is announced, a plant is carried, a boss or the treasure walks, or there is nothing to show yet. */
  private get isHeld(): boolean {
    const { board, enemies, gameMgr } = this.game;
    // The treasure zombie's result would come over the window.
    if (enemies.EnemyList.some(({ isBoss }) => isBoss)) return true;
    const isTold = this.isReading || this.view.curShowWinList.length > 0;
    const isThere = windowFiles.every((file) => this.engine.files.isLoaded(file));
    return isTold || board.DraggingPlant !== null || gameMgr.isTreasure || !isThere || !this.game.policy.isMain();
  }
}
