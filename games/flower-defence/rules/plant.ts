import type { Signal } from '#engine/signal';
import type { Buffs } from '../player/buffs';
import type { Household } from '../player/household';
import { defs, GameDef, type Point } from '../shell/game-def';
import type { PlantsConfigRow } from '../tables/rows';
import { plantClips } from './clips';
import type { Enemy } from './enemy';
import { Entity } from './entity';
import { muzzleOf } from './measures';
import { EnumPot, Pot } from './pot';

export const EnumPlantState = {
  Idle: 0,
  Attack: 1,
  Pot: 2,
  /** Works the fire hydrant. */
  SpecailAtk1: 3,
  /** Works the popcorn machine. */
  SpecailAtk2: 4,
} as const;
export type EnumPlantState = (typeof EnumPlantState)[keyof typeof EnumPlantState];

/** A plot of the board. Locked ones hold nothing. */
export interface MapData {
  readonly index: number;
  readonly pos: Point;
  readonly price: number;
  /** The best plant that opens it. */
  readonly unLockLevel: number;
  isLock: boolean;
  plantLevel: number;
  plant: Plant | null;
}

/** The battle, as a plant sees it. */
export interface Bed extends Household {
  readonly board: {
    readonly DraggingPlant: Plant | null;
    readonly born: Signal<[plant: Plant]>;
    /** What a plant on this plot works. */
    batteryAt(
      index: number,
    ): { readonly kind: { readonly works: EnumPlantState }; reaches(enemy: Enemy): boolean } | undefined;
    AddPlant(plant: Plant, index: number): void;
    RemovePlant(plant: Plant): void;
  };
  readonly buffs: Buffs;
  readonly bullets: { GetBullet(from: Plant, to: Enemy, muzzle: Point): void };
  readonly enemies: { readonly EnemyList: readonly Enemy[] };
  readonly plants: { readonly violent: boolean; CreatePlantInViewByLevel(level: number): Plant };
}

/** From above onto its plot. */
const DROP_MS = 200;

export class Plant extends Entity {
  readonly config: PlantsConfigRow;
  state: EnumPlantState = EnumPlantState.Idle;
  /** The plot on which it stands. */
  mapData: MapData | null = null;
  pot: Pot | null = null;
  /** On its way into another one, or another one on its way into this. */
  isMerge = false;
  /** Of a treasure box: the level of the plant that comes out of it. */
  inBox = 1;
  /** The pot has reached the ground and can be opened. */
  private hasLanded = false;
  /** Kept while it is in range, also when others come nearer. */
  private target: Enemy | null = null;
  /** How fast its clip runs outside a frenzy. */
  private speed = 1;

  constructor(
    readonly level: number,
    private readonly parts: Bed,
  ) {
    super(defs.Plant, plantClips);
    this.config = parts.config.GetPlantConfigByLevel(level)!;
    this.head.labelled.on(this, () => this.fire());
    this.PlayAnimation('idle');
  }

  override UpdateFrame(): void {
    const { board, plants } = this.parts;
    this.zOrder = this.y;
    if (this.state === EnumPlantState.Pot) return;
    this.head.rate = plants.violent ? 2 * this.speed : this.speed;
    if (board.DraggingPlant === this) {
      this.setState(EnumPlantState.Idle);
      this.zOrder = GameDef.PLANT_DRAGING_zOrder;
    } else if (this.mapData) this.look(this.mapData);
  }

  get isViolent(): boolean {
    return this.parts.plants.violent && !this.pot;
  }

  /** What is in a pot stays in it until it is opened. */
  setState(state: EnumPlantState): void {
    if (state === this.state || this.state === EnumPlantState.Pot || state === EnumPlantState.Pot) return;
    this.state = state;
    this.speed = 1;
    this.PlayAnimation(state === EnumPlantState.Idle ? 'idle' : 'attack');
    if (state === EnumPlantState.Idle) return;
    // However long its clip is, it shoots as often as its row says.
    const { buffs } = this.parts;
    this.speed = ((this.head.lengthOf() * this.config.Rpm) / 1000) * (1 + buffs.getAtkSpeedIncreases());
  }

  addPot(type: EnumPot): void {
    this.state = EnumPlantState.Pot;
    this.pot = new Pot(type);
  }

  /** Stands where it belongs. In a pot it comes down from above. */
  RefreshPosition(): void {
    const { mapData, pot } = this;
    if (!mapData) return;
    this.x = mapData.pos.x;
    this.y = this.zOrder = mapData.pos.y;
    if (!pot || this.hasLanded) return;
    const { timers } = this.parts.engine;
    timers.after(this, DROP_MS, () => {
      this.hasLanded = true;
      if (pot.type !== EnumPot.BOX) timers.after(this, GameDef.POT_TO_PLANT, () => this.removePot());
    });
  }

  /** A treasure box first asks whether the player wants what is in it, as often as it is tapped. */
  removePot(): void {
    if (!this.hasLanded || !this.pot) return;
    this.parts.policy.playSound('OPEN');
    if (this.pot.type !== EnumPot.BOX) {
      this.hasLanded = false;
      this.leavePot();
      return;
    }
    this.parts.events.on('GET_LUCKYBOX', this, this.leaveBox);
    this.parts.windows.showWindow('WinLuckyBox', this);
  }

  override Dispose(): void {
    this.parts.engine.forget(this);
    this.parts.events.off('GET_LUCKYBOX', this, this.leaveBox);
  }

  /** A plant beside a battery works it; all others shoot. */
  private look({ index }: MapData): void {
    const { board, enemies } = this.parts;
    const battery = board.batteryAt(index);
    if (battery) {
      const isNeeded = enemies.EnemyList.some((enemy) => battery.reaches(enemy));
      this.setState(isNeeded ? battery.kind.works : EnumPlantState.Idle);
      return;
    }
    const { target } = this;
    if (!target?.isInViewList || !this.isNear(target)) {
      this.target = enemies.EnemyList.find((enemy) => this.isNear(enemy)) ?? null;
    }
    this.setState(this.target ? EnumPlantState.Attack : EnumPlantState.Idle);
  }

  private isNear({ x, y }: Enemy): boolean {
    return Math.hypot(x - this.x, y - this.y) < this.config.Range;
  }

  /** Its clip says when. Clips go on while the battle stands still, without a shot. */
  private fire(): void {
    const { bullets, gameMgr } = this.parts;
    const { state, target } = this;
    if (gameMgr.IsPause) return;
    if (state === EnumPlantState.SpecailAtk1) this.Orientation = -1;
    else if (state === EnumPlantState.SpecailAtk2) this.Orientation = 1;
    else if (target) {
      this.Orientation = target.x >= this.x ? -1 : 1;
      const { x, y } = muzzleOf(this.level);
      const { Scale } = this.config;
      bullets.GetBullet(this, target, { x: this.x + x * Scale * this.Orientation, y: this.y + y * Scale });
    }
  }

  private leaveBox(plant: object): void {
    if (plant !== this) return;
    const { board, plants } = this.parts;
    const plot = this.mapData;
    if (!plot) return;
    board.RemovePlant(this);
    const grown = plants.CreatePlantInViewByLevel(this.inBox);
    board.AddPlant(grown, plot.index);
    board.born.send(grown);
  }

  private leavePot(): void {
    this.parts.engine.timers.clear(this);
    this.pot = null;
    this.state = EnumPlantState.Idle;
    this.PlayAnimation('idle', { again: true });
    this.parts.board.born.send(this);
  }
}
