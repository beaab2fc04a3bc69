import { Signal } from '#engine/signal';
import type { ShareMgr } from '../platform/share-mgr';
import type { ShareInfo } from '../platform/zk-common';
import type { Household, Lessons } from '../player/household';
import { GameDef } from '../shell/game-def';
import { ReportDef } from '../shell/report-def';
import { TimeBindType } from '../shell/time-mgr';
import { IsSameDay } from '../shell/time-utils';
import type { EnemyMgr } from './enemy-mgr';

const OPENS_MS = 3000;
const HINT_MS = 10_000;
const GLANCE_MS = 5000;
/** It is offered at once when it opens for the first time. */
const PLENTY = 1000;

/** How many more must fall for each treasure zombie of a day. */
const MORE = [0, 20, 40];

/** A sign tells how many zombies must still fall. Then a video calls the one with the treasure. */
export class Treasure {
  isOpen = false;
  /** The sign has its button; else a bar. */
  isReady = false;
  /** A hand shows the button. */
  hasHint = false;
  /** For the view. */
  readonly changed = new Signal<[]>();
  private hasGlanced = false;
  /** The player doesn't want it in this level. */
  private isDeclined = false;
  /** Its video has ended, and the reward is on its way. */
  private isAwaited = false;
  private readonly video: ShareInfo = {
    shareid: ReportDef.SHARE_TREASURE,
    owes: () => this.book(),
    pay: () => {
      this.isAwaited = false;
      this.begin();
    },
  };

  constructor(
    private readonly parts: Household,
    private readonly share: ShareMgr,
    private readonly guide: Lessons,
    private readonly enemies: EnemyMgr,
  ) {}

  init(): void {
    const { events, timer } = this.parts;
    const { own } = this.parts;
    if (!IsSameDay(timer.ServerTime, own.treasureLastTime)) own.treasureAppearTimes = 0;
    events.on('GAME_TREASURE_TIPS', this, this._updateTreasure);
    events.on('GAME_PASSLEVEL', this, () => {
      this.isDeclined = false;
      this.TreasureRefresh();
    });
    this.enemies.waveAhead.on(this, () => this.TreasureRefresh());
    // Once paid for, it comes as soon as the battle can go on.
    timer.addTimeEvent(200, TimeBindType.Loop, this.begin, this);
  }

  get kills(): number {
    return Math.min(this.parts.own.killCnt, this.goal);
  }

  get goal(): number {
    return GameDef.Treasure_Num + MORE[Math.min(this.parts.own.treasureAppearTimes, MORE.length - 1)]!;
  }

  /** It is known from the fourth level on. */
  TreasureRefresh(): void {
    const { engine, gameMgr } = this.parts;
    if (gameMgr.level < GameDef.UnlockTreasure || this.parts.own.treasureGuide !== 0) return;
    this.parts.own.treasureGuide = 1;
    this.parts.own.killCnt = PLENTY;
    gameMgr.SaveData();
    engine.timers.after(this, OPENS_MS, () => this.offer(), { name: 'offer' });
  }

  /** The sign goes, and comes back with the next level. */
  decline(): void {
    this.isDeclined = true;
    this.close();
  }

  /** The sign's button was pressed. */
  _onImmediately(): void {
    const { enemies, share } = this;
    if (!this.isReady || !enemies.hasLevel || this.isAwaited || enemies.CanCreatnTreasure) return;
    share.forceVideo(this.video);
  }

  /** It counts for today from now on, and is owed until it has lost what it carries. */
  private book(): () => void {
    const { owed, timer } = this.parts;
    this.isAwaited = true;
    this.parts.own.treasureAppearTimes += 1;
    this.parts.own.treasureLastTime = timer.ServerTime;
    owed.keep('treasure', 1);
    return () => {};
  }

  private begin(): void {
    const { common, gameMgr, owed, windows } = this.parts;
    const { enemies, guide } = this;
    const isDue = owed.get('treasure') !== undefined && !this.isAwaited && !enemies.CanCreatnTreasure;
    // Behind a window the player would miss it.
    if (!isDue || gameMgr.IsPause || windows.isCovered || guide.IsGuide || !enemies.hasLevel) return;
    this.parts.own.killCnt ||= 1;
    common.mpsdk.reportEvent(ReportDef.TREASURE_BTN);
    enemies.WaveReset();
    this.close();
  }

  private _updateTreasure(step: 0 | 1 | 2): void {
    if (this.parts.own.treasureGuide === 0 || !this.enemies.hasLevel || this.isDeclined) return;
    const share = this.parts.own.killCnt / this.goal;
    if (step === 0) {
      this.hasGlanced = false;
      this.close();
    } else if (share >= 1) this.offer();
    else if (step === 2 && share >= 0.5 && !this.hasGlanced) this.glance();
    else if (this.isOpen) this.changed.send();
  }

  private offer(): void {
    if (this.isOpen && this.isReady) return;
    if (this.parts.own.treasureAppearTimes >= GameDef.TreasureCount) return;
    const { common, engine } = this.parts;
    common.mpsdk.reportEvent(ReportDef.TREASURE_OPEN);
    this.isOpen = this.isReady = true;
    engine.timers.clear(this, 'glance');
    const help = (): void => {
      this.hasHint = this.isOpen;
      this.changed.send();
    };
    engine.timers.after(this, HINT_MS, help, { name: 'hint' });
    this.changed.send();
  }

  /** Halfway there the bar shows for a moment. */
  private glance(): void {
    this.hasGlanced = true;
    this.isOpen = true;
    this.isReady = false;
    this.parts.engine.timers.after(this, GLANCE_MS, () => this.close(), { name: 'glance' });
    this.changed.send();
  }

  private close(): void {
    this.parts.engine.timers.clear(this);
    this.isOpen = this.isReady = this.hasHint = false;
    this.changed.send();
  }
}
