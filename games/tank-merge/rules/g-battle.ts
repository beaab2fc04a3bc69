import { Signal } from '#engine/signal';
import { countTank } from '../player/achievements';
import type { Point } from '../shell/point';
import { DECK, FIELD, FIRING, PLACE_SIZE, PLACES, places, SPAWN_Y } from '../tables/places';
import type { SD_DungeonLv } from '../tables/sd-rows';
import { Boxes } from './boxes';
import { DelayedCalls, GameFPS } from './delayed-calls';
import type { GBullet, Shot } from './g-bullet';
import { GPools } from './g-pools';
import type { GTank } from './g-tank';
import type { GZombie } from './g-zombie';
import { MergeHint } from './merge-hint';
import { Merging } from './merging';
import { Waves } from './waves';
import type { World } from './world';

/** A plant that is let go between two places takes the lower one: so far to the right and down counts as there. */
const SLIP = 45;
/** Shots that come down are lost so far below the edge of the deck. */
const BELOW = 100;
const STEP_MS = GameFPS * 1000;

/** What a drop on another place does. */
type Drop = 'back' | 'merge' | 'move';

/** The bin into which a plant is thrown to sell it, from the field's lower left corner. */
export const BIN = { x: 32, bottom: 12, size: 86 } as const;

/**
 * A battlefield: fifteen places with plants, zombies that come down on them, and shots that leap between the zombies.
 * The main one goes on for ever. A boss fight has one of its own, on which plants can only change places.
 */
export class GBattle {
  /** Calls that wait for this battle's own time. */
  readonly delays = new DelayedCalls();
  readonly pools: GPools;
  readonly waves: Waves;
  readonly merging: Merging;
  readonly boxes: Boxes;
  readonly hint: MergeHint;
  /** By their places. */
  readonly tanks: (GTank | undefined)[] = Array<undefined>(PLACES).fill(undefined);
  /** While it is set nothing happens at all. */
  pause = false;
  /** Where the player's finger shows all plants to shoot. */
  aim: Point | undefined;
  /** In the first lesson plants may only be merged. */
  _guide_lockTankComposeOnly = false;
  /** Nothing is sold before the lessons are over. */
  _guide_lockSale = false;
  /** A plant was thrown into the bin. */
  readonly binned = new Signal<[]>();
  /** A plant was put on the field; `isNew` for those that were not there before the game was closed. */
  readonly planted = new Signal<[tank: GTank, isNew: boolean]>();
  readonly came = new Signal<[GZombie]>();
  readonly hurt = new Signal<[zombie: GZombie, damage: number]>();
  readonly died = new Signal<[zombie: GZombie, cleared: boolean]>();
  readonly bounced = new Signal<[GBullet]>();
  /** Two plants have become one here, seen from the deck's corner. */
  readonly merged = new Signal<[Point]>();
  /** A zombie has reached the deck. */
  readonly breached = new Signal<[]>();
  private high: number = FIELD.height;
  private readonly held = new Set<GTank>();
  /** Hits are looked for in every second step. */
  private _dskip = false;

  constructor(
    private readonly world: World,
    /** Levels of the plants by their places, as the record keeps them. */
    readonly levels: Record<string, number>,
    /** The boss fight that this is; none on the main field. */
    readonly dungeonSD?: SD_DungeonLv,
  ) {
    const { data } = world;
    this.pools = new GPools(this, world);
    this.waves = new Waves(this, world, () => dungeonSD?.rank ?? data.role.lv, dungeonSD?.bossOnly === 1);
    this.merging = new Merging(this, world);
    this.boxes = new Boxes(this, world);
    this.hint = new MergeHint(this, world);
    this.fit(FIELD.height);
    for (const [slot, level] of Object.entries(levels)) if (level > 0) this.place(Number(slot), level);
    this.hint.StartHintCompose();
  }

  get isMain(): boolean {
    return this.dungeonSD === undefined;
  }

  /** Double speed; boss fights know none. */
  get isFast(): boolean {
    return this.isMain && this.world.data.GetSpdUpDuration() > 0;
  }

  /** The upper edge of the deck. No zombie may pass it. */
  get deckY(): number {
    return this.high - DECK;
  }

  /** Shots do less where zombies walk further: fights are as close on a tall screen as on a short one. */
  get force(): number {
    return this.isMain ? Math.sqrt((FIELD.height - DECK - SPAWN_Y) / (this.deckY - SPAWN_Y)) : 1;
  }

  /** The player holds a plant, or shows where to shoot. */
  get isTouched(): boolean {
    return this.held.size > 0 || this.aim !== undefined;
  }

  /** Two plants are becoming one: the next window may be on its way. */
  get isMerging(): boolean {
    return this.tanks.some((tank, slot) => (tank?.lv ?? 0) !== (this.levels[slot] ?? 0));
  }

  /** Plants in the player's hand. */
  get inHand(): ReadonlySet<GTank> {
    return this.held;
  }

  /** The screen has another height. No zombie comes nearer to the deck by that: who turns a phone loses no fight. */
  fit(height: number): void {
    const before = this.deckY - SPAWN_Y;
    this.high = height;
    this.waves.fit(FIELD.width, height, (this.deckY - SPAWN_Y) / before);
  }

  Update(): void {
    this._dskip = !this._dskip;
    if (this.pause) return;
    if (this.waves._doUpdateEnemys) this.waves.UpdateEnemys();
    for (let slot = 0; slot < FIRING; slot++) this.tanks[slot]?.UpdateAI();
    this.UpdateBullets();
    for (const tails of this.pools.tails.objs) if (tails.used) tails.Update();
    if (this.isMain) {
      this.merging.UpdateAutoCompose();
      this.boxes.UpdateDropBox();
    }
    this.delays.step();
    for (const tank of this.tanks) tank?.atank.advance(STEP_MS);
  }

  /** Puts a plant on a place that is empty, or was until now. */
  CreateTank(slot: number, level: number): void {
    const { data, audio, ui } = this.world;
    this.levels[slot] = level;
    const tank = this.place(slot, level);
    audio.PlaySoundByName('plant1_m4a', 1);
    countTank(data, level);
    this.planted.send(tank, true);
    this.hint.StartHintCompose();
    if (level <= data.role.highestTank) return;
    data.role.highestTank = level;
    data.SaveGame();
    ui.UINewTank.Show(level);
  }

  /** A purchase finds the first free place of the bench. False when there is none. */
  CreateNewTank(level: number): boolean {
    const slot = this.GetEmptySlotIdx(FIRING);
    if (slot < 0) return false;
    const { buyHistory } = this.world.data.role;
    buyHistory[level] = (buyHistory[level] ?? 0) + 1;
    this.CreateTank(slot, level);
    return true;
  }

  /** One that is paid for: without room it waits in a box. */
  GiveTank(level: number): void {
    if (!this.CreateNewTank(level)) this.boxes.add(1, { level });
  }

  DeleteTank(tank: GTank): void {
    this.empty(this.GetSlotIdxByTank(tank));
    tank.RemoveMe();
  }

  empty(slot: number): void {
    this.tanks[slot] = undefined;
    this.levels[slot] = 0;
  }

  GetEmptySlotIdx(from = 0): number {
    for (let slot = from; slot < PLACES; slot++) if (this.IsEmptySlot(slot)) return slot;
    return -1;
  }

  /** Where two plants have just become one, the place is taken before the new one stands there. */
  IsEmptySlot(slot: number): boolean {
    return !this.levels[slot] && !this.boxes.boxList.has(slot);
  }

  /** Places of the bench without a plant; boxes don't count. */
  GetEmptySlotCount(): number {
    return PLACES - FIRING - this.GetTankLength();
  }

  /** Plants on the bench. */
  GetTankLength(): number {
    return this.tanks.slice(FIRING).filter(Boolean).length;
  }

  GetTankMaxLV(): number {
    return Math.max(-9999999, ...this.tanks.map((tank) => tank?.lv ?? -9999999));
  }

  GetSlotIdxByTank(tank: GTank): number {
    return this.tanks.indexOf(tank);
  }

  /** Where a plant with this upper left corner lands; -1 beside all places. */
  GetSlotIdxByPos(x: number, y: number): number {
    return places.findIndex(
      (place) => Math.abs(place.x - x - SLIP) < PLACE_SIZE && Math.abs(place.y - y - SLIP) < PLACE_SIZE,
    );
  }

  PlayerPower(): number {
    const sum = this.tanks.reduce((power, tank) => power + (tank?.sd.power ?? 0), 0);
    return Math.floor(sum * this.world.data.GetAtkRate());
  }

  /** A finger has taken this plant. */
  take(tank: GTank): void {
    this.held.add(tank);
  }

  release(tank: GTank): void {
    this.held.delete(tank);
  }

  /** Other places whose plants would merge with one in the hand. */
  get matching(): number[] {
    return [...this.held].flatMap((held) =>
      this.tanks.flatMap((tank, slot) =>
        this.isMain && tank && !this.held.has(tank) && tank.lv === held.lv ? [slot] : [],
      ),
    );
  }

  /** The player has let a plant go. */
  TankMove(tank: GTank): void {
    const from = this.GetSlotIdxByTank(tank);
    const to = this.GetSlotIdxByPos(tank.x, tank.y);
    if (to < 0) {
      this.SellTank(tank);
      return;
    }
    const other = this.tanks[to];
    const drop = this.dropOn(tank, to);
    if (drop === 'back') tank.TweenBack();
    else if (drop === 'merge') this.merging.ComposeTank(tank, other!);
    else {
      this.put(other, from);
      this.put(tank, to);
    }
  }

  AddBullet(tank: GTank, shot: Shot): void {
    if (tank.used) this.pools.GetBullet(tank.sd.bulletId).SetTarget(tank, shot);
  }

  /** A zombie has passed the edge of the deck. */
  BattleFail(): void {
    const { waves, world } = this;
    if (this.pause) return;
    if (!this.isMain) {
      this.breached.send();
      return;
    }
    waves.sweep();
    waves.rest();
    world.audio.PlaySoundByName('fruitbomb_mp3', 1);
    this.breached.send();
    world.data.SaveGame();
  }

  private UpdateBullets(): void {
    const { pools, waves } = this;
    const looksForHits = !this._dskip;
    if (looksForHits) waves.refreshTree();
    for (const bullet of pools.bullets.all()) {
      if (!bullet.used) continue;
      bullet.UpdatePosition(this.deckY + BELOW);
      if (!bullet.used) continue;
      if (looksForHits) bullet.CheckHit(waves.near(bullet.x, bullet.y), waves.zombieMoveDownY);
      bullet.UpdateRotation();
    }
  }

  /** Without a sound, and without a record: also for those that were here before. */
  private place(slot: number, level: number): GTank {
    const tank = this.pools.GetTank(level);
    const { x, y } = places[slot]!;
    tank.x = tank.storeX = x;
    tank.y = tank.storeY = y;
    this.tanks[slot] = tank;
    return tank;
  }

  private put(tank: GTank | undefined, slot: number): void {
    this.tanks[slot] = tank;
    this.levels[slot] = tank?.lv ?? 0;
    const { x, y } = places[slot]!;
    tank?.TweenTo(x, y);
  }

  private dropOn(tank: GTank, to: number): Drop {
    const { MaxTankLv } = this.world.data.allSeeds;
    const other = this.tanks[to];
    // A box lies there, or the plant that two have just become is still on its way.
    if (!other && !this.IsEmptySlot(to)) return 'back';
    if (other === tank || other?.lockTouch || (other && this.held.has(other))) return 'back';
    const isEqual = other?.lv === tank.lv;
    if (isEqual && tank.lv < MaxTankLv && this.isMain) return 'merge';
    if (this._guide_lockTankComposeOnly) return 'back';
    if (isEqual && tank.lv === MaxTankLv) this.world.ui.UIPopTips.ShowTips('当前植物已达到最高等级，无法合成');
    return 'move';
  }

  /** Into the bin: the player is asked, and the plant stays where it is until the answer. */
  private SellTank(tank: GTank): void {
    const { ui, flights, audio } = this.world;
    const y = tank.y + this.deckY;
    const overBin = Math.abs(tank.x - BIN.x) < BIN.size && Math.abs(y - (this.high - BIN.bottom - BIN.size)) < BIN.size;
    if (!overBin || !this.isMain || this._guide_lockSale) {
      tank.TweenBack();
      return;
    }
    this.binned.send();
    tank.lockTouch = true;
    const sell = (): void => {
      flights.FlyMoneys({ x: tank.x + PLACE_SIZE / 2, y: y + PLACE_SIZE / 2 }, tank.sd.price);
      audio.PlaySoundByName('sell_m4a', 1);
      this.DeleteTank(tank);
    };
    ui.UISellPopDialog.Show(tank, sell, () => tank.TweenBack());
  }
}
