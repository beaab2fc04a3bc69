import type { Household } from '../../player/household';
import { defs, GameDef, type Point } from '../../shell/game-def';
import { EGEM_ADD } from '../../shell/report-def';
import type { Enemy } from '../enemy';
import type { Entity } from '../entity';

export type DropType =
  | 'gold'
  | 'gold_big'
  | 'diamond'
  | 'mystery'
  | 'purse'
  | 'red_packets'
  // In the garden behind the battle.
  | 'seed'
  | 'goldInGarden'
  | 'diamondInGarden'
  | 'ExpInGarden';

/** What falls. Coins may be parts of a coin. */
export interface DropItemData {
  readonly type: DropType;
  readonly count: number;
}

/** How it falls, in pixels. */
export interface Throw {
  /** Added to its speed to the side. */
  readonly aside?: number;
  /** So far below its start it lands. */
  readonly deep?: number;
  /** So far it rises first. */
  readonly rise?: number;
  /** Milliseconds that it lies less than others. */
  readonly sooner?: number;
}

export const EDropItemState = { DropAni: 0, Move: 1, Dispose: 2 } as const;
export type EDropItemState = (typeof EDropItemState)[keyof typeof EDropItemState];

/** A purse holds so many times the coins of one drop. */
export const MAGNIFICATION = 50;

const LIES_MS = 1200;
const STARTS_MS = 100;
export const FLIES_MS = 500;

/** How often what has arrived looks whether its window would lie over another one. */
const LOOK_MS = 1000;

/** These grow until they have arrived. */
export const becomesWindow = (type: DropType): boolean => ['mystery', 'purse', 'red_packets'].includes(type);

/** Springs out of an entity, lies for a moment, and flies to its counter. It moves by steps; only lying takes time. */
export class DropItem {
  State: EDropItemState = EDropItemState.DropAni;
  /** On the stage. */
  x: number;
  y: number;
  alpha = 1;
  scale = 1;
  /** It has been up, and shows what it is worth. */
  isFalling = false;
  protected speedX: number;
  private speedY = -8;
  private readonly ground: number;
  private readonly top: number;
  private readonly wait: number;
  /** It stays so far from the edges. */
  private readonly rim: number;
  private lain = 0;

  constructor(
    readonly Target: Entity | null,
    readonly ConfData: DropItemData,
    { x, y }: Point,
    { aside = 0, deep = 0, rise = 50, sooner = 0 }: Throw,
    protected readonly parts: Pick<Household, 'engine' | 'player' | 'windows'>,
    private readonly field: Field,
    /** True the first time. */
    private readonly settle: () => boolean,
  ) {
    this.speedX = ((Target?.Orientation ?? 1) < 0 ? -10 : 3) + 6 * parts.engine.random() + aside;
    this.ground = y + deep;
    this.top = y - rise;
    this.wait = LIES_MS - sooner;
    // What is larger than coins is seen whole, too.
    this.rim = becomesWindow(ConfData.type) ? 64 : 30;
    const start = x <= 0 ? 50 : x >= field.width ? field.width - 150 : x;
    this.x = Math.min(Math.max(start, this.rim), field.width - this.rim);
    this.y = y;
  }

  Update(ms: number): void {
    if (this.State !== EDropItemState.DropAni) return;
    if (!this.isFalling) this.climb();
    else if (this.y < this.ground) this.fall();
    else {
      this.lain += ms;
      if (this.lain >= this.wait + STARTS_MS) this.Move();
    }
  }

  /** Goes to its counter from wherever it is. */
  Move(): void {
    if (this.State === EDropItemState.Dispose) return;
    const { tweens } = this.parts.engine;
    const isWhole = becomesWindow(this.ConfData.type);
    const end = { ...this.field.goalOf(this.ConfData.type), scale: isWhole ? 1.7 : 0.6, alpha: isWhole ? 1 : 0.1 };
    this.State = EDropItemState.Move;
    tweens.clear(this);
    tweens.to<DropItem>(this, end, FLIES_MS, { done: () => this.arrive() });
  }

  private climb(): void {
    if (this.y < this.top) {
      this.isFalling = true;
      this.speedY = -8;
      return;
    }
    this.x += 0.15;
    this.speedY -= 1;
    this.y += this.speedY;
  }

  private fall(): void {
    const next = this.x + this.speedX;
    if (next > this.rim && next < this.field.width - this.rim) this.x = next;
    this.speedY += 1;
    this.y += this.speedY;
  }

  private arrive(): void {
    const { engine, windows } = this.parts;
    if (becomesWindow(this.ConfData.type) && windows.isCovered) {
      engine.timers.after(this, LOOK_MS, () => this.arrive());
      return;
    }
    this.State = EDropItemState.Dispose;
    if (this.settle()) this.pay();
  }

  protected pay(): void {
    const { type, count } = this.ConfData;
    const { player, windows } = this.parts;
    if (type === 'gold' || type === 'gold_big') player.AddCoin(count);
    else if (type === 'diamond') this.payGems(count);
    else if (type === 'mystery') windows.showWindow('WinMystery');
    else if (type === 'purse') windows.showWindow('WinHamsetReward', { amount: count });
    else if (type === 'red_packets') windows.showWindow('WinRedOpen', { count: 0.2 });
  }

  private payGems(count: number): void {
    const { Target } = this;
    const isTreasure = Target?.entityName === defs.Enemy_Treasure;
    const isAlive = isTreasure && (Target as Enemy).CurHp > 0;
    const reason = !isTreasure ? EGEM_ADD.GEM_HAMSTE : isAlive ? EGEM_ADD.GEM_TREASURE : EGEM_ADD.GEM_TREASURE_DIE;
    this.parts.player.moveGems(count, reason);
  }
}

/** One step. Those that have arrived leave the list. */
export function updateAll(items: DropItem[], ms: number): void {
  for (let i = items.length - 1; i >= 0; i--) {
    items[i]!.Update(ms);
    if (items[i]!.State === EDropItemState.Dispose) items.splice(i, 1);
  }
}

export const isCoins = (type: DropType): boolean => type === GameDef.GOLD || type === GameDef.GOLD_BIG;

export type Goal = (type: DropType) => Point;

/** Where things fall: its width, and where each kind goes from there. */
export interface Field {
  readonly width: number;
  readonly goalOf: Goal;
}
