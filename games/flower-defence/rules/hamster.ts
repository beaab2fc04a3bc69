import type { Household } from '../player/household';
import { defs, GameDef } from '../shell/game-def';
import { Getweight, RandomBetweenInt } from '../shell/math-utils';
import { ReportDef } from '../shell/report-def';
import { IsSameDay } from '../shell/time-utils';
import { TreasureDropConfigConfig } from '../tables/records';
import { hamsterClips } from './clips';
import { Entity } from './entity';
import type { DropItemData } from './loot/drop-item';
import type { DropItemMgr } from './loot/drop-item-mgr';
import { hamsterPlace } from './measures';

export const HamsetState = {
  None: 0,
  /** In its hole. */
  Birth: 1,
  Idle: 2,
  Laugh: 3,
  Hit: 4,
  Vertigo: 5,
  /** It has had enough and goes. */
  Dead: 6,
  Max: 7,
} as const;
export type HamsetState = (typeof HamsetState)[keyof typeof HamsetState];

/** So many taps daze it, for so many tenths of a second. */
export const TAPS = 20;
const DAZED = 30;
/** It laughs at these shares of the kills that bring it out. */
const LAUGHS = [0.35, 0.7];
const LAUGH_MS = 1900;
const LAUGH_GEMS = 5;
/** After so long without a tap all that lies around is paid. */
const FLUSH_MS = 2000;
const LEAVE_MS = 800;
/** Gold and gems among its drops, by weight. */
const WEIGHTS = [9, 1];
/** How often a purse falls in the end, in hundredths. */
const PURSE = 40;
/** Where drops start, counted from the hole. */
const THROWN = { x: -35, y: -160 } as const;

/** The hamster beside the popcorn machine: it counts fallen zombies, comes out, and drops loot when tapped. */
export class Enemy_Hamste extends Entity {
  state: HamsetState = HamsetState.Birth;
  isLocked = true;
  /** Since it has come out. */
  taps = 0;
  /** Tenths of a second for which it stays dazed. */
  dazed = 0;
  /** The first time a hand shows what to do: 0 to tap it, 1 to go on while it is dazed. */
  hint: 0 | 1 | null = null;
  private laughs = 0;
  private gems = 0;
  private isFirstOfDay = false;
  /** Since the start or the last run. The host is told of the next one. */
  private isUntouched = true;

  constructor(
    private readonly parts: Household,
    private readonly drops: DropItemMgr,
  ) {
    super(defs.Enemy_Hamste, hamsterClips);
    Object.assign(this, hamsterPlace);
    this.PlayAnimation('idle2');
    this.head.ended.on(this, () => this.goOn());
  }

  Init(): void {
    const { events, gameMgr, own } = this.parts;
    if (own.hamstekillCnt >= this.goal) own.hamstekillCnt = 0;
    this.laughs = LAUGHS.filter((share) => own.hamstekillCnt >= share * this.goal).length;
    events.on('GAME_TREASURE_TIPS', this, this._updateHamset);
    events.on('GAME_PASSLEVEL', this, this._checkUnlockHamste);
    this.checkDay();
    gameMgr.SaveData();
    this._checkUnlockHamste();
  }

  onClick(): void {
    const { state } = this;
    if (this.isLocked || state === HamsetState.Birth || state === HamsetState.Dead) return;
    const { common, engine, policy } = this.parts;
    policy.playSound('HAMMERHIT');
    if (this.isUntouched) common.mpsdk.reportEvent(ReportDef.HAMSTE_HIT);
    this.isUntouched = false;
    if (state === HamsetState.Laugh) {
      for (let i = 0; i < LAUGH_GEMS; i++) this.dropItem({ type: 'diamond', count: 1 });
      engine.timers.clear(this, 'laugh');
      this.state = HamsetState.Birth;
      this.PlayAnimation('dead', { again: true });
      return;
    }
    engine.timers.every(this, FLUSH_MS, () => this.drops.MoveDropItem(), { name: 'flush' });
    if (state === HamsetState.Vertigo) {
      if (this.hint !== null) this.hint = 1;
    } else {
      this.taps += 1;
      if (this.taps === TAPS) {
        this.daze();
        return;
      }
      this.state = HamsetState.Hit;
    }
    this.PlayAnimation('hit', { again: true });
    this.dropItem(this.choose());
  }

  /** Its appearances are counted by the day, also in a page that stays open. */
  private checkDay(): void {
    const { own, timer } = this.parts;
    if (IsSameDay(timer.ServerTime, own.hamsetLastTime)) return;
    own.hamsetAppearTimes = 0;
    this.isFirstOfDay = true;
  }

  /** So many zombies must fall until it comes out: more for each time that it was out today. */
  private get goal(): number {
    const { hamsetAppearTimes: times } = this.parts.own;
    return Math.floor(GameDef.Hamste_Num * (times <= 5 ? 1 : times <= 10 ? 1.5 : 3));
  }

  private _checkUnlockHamste(): void {
    if (this.parts.gameMgr.level < GameDef.UnlockHamste) return;
    this.isLocked = false;
    if (this.parts.own.hamsetGuide !== 0) return;
    this.comeOut();
    this.hint ??= 0;
  }

  /** A zombie has fallen, or a result is shown. */
  private _updateHamset(): void {
    if (this.isLocked || this.state !== HamsetState.Birth) return;
    this.checkDay();
    const { hamstekillCnt: kills } = this.parts.own;
    const next = LAUGHS[this.laughs];
    if (kills >= this.goal) this.comeOut();
    else if (next !== undefined && kills >= next * this.goal) this.laugh();
  }

  private laugh(): void {
    this.laughs += 1;
    this.state = HamsetState.Laugh;
    this.PlayAnimation('laugh');
    const rest = (): void => {
      this.state = HamsetState.Birth;
    };
    this.parts.engine.timers.after(this, LAUGH_MS, rest, { name: 'laugh' });
  }

  private comeOut(): void {
    if (this.state !== HamsetState.Birth && this.state !== HamsetState.Laugh) return;
    const { common, engine, gameMgr, timer } = this.parts;
    engine.timers.clear(this, 'laugh');
    this.parts.own.hamsetAppearTimes += 1;
    this.parts.own.hamsetLastTime = timer.ServerTime;
    gameMgr.SaveData();
    this.state = HamsetState.Idle;
    this.taps = this.gems = 0;
    this.PlayAnimation('born');
    common.mpsdk.reportEvent(ReportDef.HAMSTE_APPEAR);
  }

  /** It sees stars. Each tap still brings something. */
  private daze(): void {
    const { timers } = this.parts.engine;
    this.state = HamsetState.Vertigo;
    this.dazed = DAZED;
    this.PlayAnimation('stun');
    const count = (): void => {
      this.dazed -= 1;
      if (this.dazed > 0) return;
      timers.clear(this, 'dazed');
      this.state = HamsetState.Dead;
      this.PlayAnimation('stun');
      this.parts.own.hamstekillCnt = 0;
      timers.after(this, LEAVE_MS, () => this.leave());
    };
    timers.every(this, 100, count, { name: 'dazed' });
  }

  private leave(): void {
    const { common, engine, events, gameMgr, windows } = this.parts;
    this.PlayAnimation('dead');
    this.hint = null;
    this.isUntouched = true;
    this.parts.own.hamsetGuide = 1;
    this.state = HamsetState.Birth;
    this.laughs = 0;
    this.drops.MoveDropItem();
    engine.timers.clear(this);
    gameMgr.SaveData();
    events.event('UPDATE_HAMSTER');
    common.mpsdk.reportEvent(ReportDef.HAMSTE_KILL);
    const hasPurse = this.isFirstOfDay || 100 * engine.random() <= PURSE;
    this.isFirstOfDay = false;
    // A purse opens in a window.
    if (hasPurse && windows.knows('WinHamsetReward')) this.dropItem({ type: 'purse', count: this.gold });
  }

  /** What a coin drop is worth on this level. */
  private get gold(): number {
    const { config, gameMgr } = this.parts;
    return config.GetZombieBalanceConfigByLevel(gameMgr.level)?.Coin1 ?? 0;
  }

  /** Mostly gold, and only so many gems a run. */
  private choose(): DropItemData {
    const { config, engine } = this.parts;
    const loot = config.GetData(TreasureDropConfigConfig, 95000)?.StunGroup ?? [];
    const most = loot.find(({ type }) => type === 'diamond')?.num ?? 0;
    if (Getweight(engine.random, WEIGHTS) === 2 && this.gems < most) {
      this.gems += 1;
      return { type: 'diamond', count: 1 };
    }
    return { type: 'gold', count: (this.gold * RandomBetweenInt(engine.random, 70, 130)) / 100 };
  }

  private dropItem(data: DropItemData): void {
    const { engine } = this.parts;
    this.Orientation = engine.random() < 0.5 ? -1 : 1;
    const place = { x: this.x + THROWN.x, y: this.y + THROWN.y };
    this.drops.CreateDropItem(this, place, data, { deep: 100 - RandomBetweenInt(engine.random, 50), sooner: 200 });
  }

  /** A clip that plays once is over. */
  private goOn(): void {
    const { state } = this;
    const isIn = state === HamsetState.Birth || state === HamsetState.Laugh;
    const isDizzy = state === HamsetState.Vertigo || state === HamsetState.Dead;
    this.PlayAnimation(isIn ? 'idle2' : isDizzy ? 'stun' : 'idle');
  }
}
