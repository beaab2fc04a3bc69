/*
 * Keeps the objects that stand on the garden's ground and turns presses, moves and releases into
 * taps, drags and stores. A press picks the frontmost thing under the finger, a move beyond the
 * tap distance asks that thing for something to carry, and a release ends in a click or in a new
 * place. Events replace the records of pots and plots and add or remove decorations, so these
 * objects follow the garden's data. The pick and the carried thing are the state of the hand, and
 * without a pick move and drop do nothing.
 */
import { Signal } from '#engine/signal';
import type { BlockDataVO, GardenItemDataVO, PotDataVO } from '../../player/garden-data';
import type { Point } from '../../shell/game-def';
import { RandomBetween, RandomBetweenInt } from '../../shell/math-utils';
import type { PotDropStruct } from '../shell/events';
import { GameDef } from '../shell/game-def';
import { GardenBlock } from './garden-block';
import { GardenDecorat } from './garden-decorat';
import { GardenGemJar } from './garden-gem-jar';
import { type Carried, EPickType, type GardenItem, type PickItem } from './garden-item';
import { EGardenItemType } from './garden-mgr';
import { GardenPot } from './garden-pot';
import { ground, isIn, type Place, plot, plots, pot, pots, thing } from './ground';
import { EPotDropType } from './pot-drop';
import type { Yard } from './yard';

/** Under this id the save holds the jar. */
const JAR = 9_999_999;
/** So far a finger may move and still taps. */
const TAP = 10;
const SAY_MS = 10_000;

/** The garden's ground with all that stands there, and the player's hand. */
export class GardenLand {
  readonly BlockList: readonly GardenBlock[];
  readonly pots: readonly GardenPot[];
  /**
   * Removal replaces this array and the one of the jars, so a reference kept elsewhere grows
   * stale.
   */
  decorations: GardenDecorat[];
  jars: GardenGemJar[];
  /** What is in the player's hand, and where its corner is. */
  carried: (Carried & Point) | null = null;
  /** Something flies from here into the storehouse. */
  readonly stored = new Signal<[icon: string, from: Point]>();
  /**
   * Set by a press that hits something. While it is null, move, drop and cancel return without
   * effect.
   */
  private pick: PickItem | null = null;

  constructor(private readonly rooms: Yard & { readonly isGardenShown: boolean; readonly isShelfOpen: boolean }) {
    const { game, garden } = rooms;
    const { engine, events } = game;
    this.pots = pots.map((_, index) => new GardenPot(rooms, index));
    this.BlockList = plots.map((_, index) => new GardenBlock(rooms, index));
    this.decorations = garden
      .getItemListByType(EGardenItemType.Decorat)
      .filter(({ usedid }) => usedid === 1)
      .map((item) => new GardenDecorat(rooms, item));
    // The third plot's place, so the plots have to be made first. The jar is given a home one plot
    // height above it.
    const { x, y } = this.BlockList[2]!;
    this.jars = this.ownJars().map((item) => new GardenGemJar(rooms, item, { x, y: y - plot.height }));
    events.on('GARDEN_PUTDOWN_SEED', this, this.setPot);
    events.on('GARDEN_PUTDOWN_PLANT', this, this.setBlock);
    events.on('GARDEN_RETURNPLANT', this, this.setBlock);
    events.on('GARDEN_PUTDOWN_DECORAT', this, this.putUp);
    // The index is the one in the saved record, not the place in this array, so the filter
    // compares records.
    events.on('GARDEN_RETURN_DECORAT', this, ({ index }) => {
      this.decorations = this.decorations.filter(({ data }) => data.index !== index);
    });
    events.on('GARDEN_POTDROP', this, (record, drop) => {
      this.store([drop], this.pots[record.index]!, pot);
      this.setPot(record);
    });
    events.on('GARDEN_BLOCKDROP', this, (record, drops) => {
      this.store(drops, this.BlockList[record.index]!, plot);
      this.setBlock(record);
    });
    engine.timers.every(this, SAY_MS, () => this.letSpeak());
    // Looked at in each step, so that what is held goes back when a window or the shelf opens,
    // even if the finger doesn't stir.
    engine.onStep(() => {
      if (this.pick && !this.canTouch) this.cancel();
    });
  }

  // The player's hand, on the ground.

  press(point: Point): boolean {
    // A press while touching is barred also clears the pick, so the moves that follow it are
    // ignored.
    this.pick = this.canTouch ? this.at(point) : null;
    return this.pick !== null;
  }

  /** A finger is on something. */
  get isTouched(): boolean {
    return this.pick !== null;
  }

  move(point: Point): void {
    const { pick } = this;
    if (!pick) return;
    // The whole way from where the finger went down, not from the last move, so skipped moves do
    // no harm.
    const { x, y } = { x: point.x - pick.DownPoint.x, y: point.y - pick.DownPoint.y };
    // A shift of 10 px is still a tap, and one of 8 and 7 px, about 10.6, is a drag. Once
    // something is carried the distance no longer counts, so coming back to the start doesn't make
    // it a tap again.
    if (!this.carried && Math.hypot(x, y) > TAP) {
      // Null leaves nothing in the hand: the next move that is far enough asks again, and a
      // release is a click.
      const carried = pick.Entity.startDrag(pick);
      this.carried = carried && { ...carried, ...carried.home };
    }
    if (!this.carried) return;
    const { home } = this.carried;
    this.carried = { ...this.carried, x: home.x + x, y: home.y + y };
  }

  drop(isOverStorehouse: boolean): void {
    const { carried, pick } = this;
    if (!pick) return;
    if (!carried) {
      // Cleared before the click, so whatever the click sets off finds the hand empty.
      this.pick = null;
      pick.Entity.click(pick);
      return;
    }
    // A plot can't be stored and is put down where it is. For a pot or a plant takeAway changes
    // nothing, as it filters only decorations and jars.
    if (isOverStorehouse && pick.Type !== EPickType.Block) {
      pick.Entity.returnToHouse();
      this.takeAway(pick.Entity);
    }
    // The entity of a plant is its plot, so setting the place here would move the plot along with
    // it.
    if (pick.Type !== EPickType.Plant) {
      // The whole thing stays on the ground: a corner at -30 becomes 0, and one too far right
      // stops at the ground's width less that of the thing.
      pick.Entity.x = clamp(carried.x, ground.width - carried.width);
      pick.Entity.y = clamp(carried.y, ground.height - carried.height);
    }
    // Comes last, so that stopDrag sees the new place and can keep it.
    this.letGo(pick);
  }

  /** The finger was taken away, or a window has opened: what it held is back. */
  cancel(): void {
    // Moves change only the carried copy and not the entity's own place, so letting go without
    // setting one puts it back.
    if (this.pick) this.letGo(this.pick);
  }

  /** A decoration goes into the storehouse. */
  private takeAway(thing: GardenItem): void {
    this.decorations = this.decorations.filter((each) => each !== thing);
    this.jars = this.jars.filter((each) => each !== thing);
  }

  private letGo(pick: PickItem): void {
    if (this.carried) pick.Entity.stopDrag(pick);
    this.pick = this.carried = null;
  }

  /** Nothing lies over the ground, and the first lessons are over. */
  private get canTouch(): boolean {
    const { game, isGardenShown, isShelfOpen } = this.rooms;
    // A save without this number counts as 0, before the lessons.
    const { guide = 0 } = game.own;
    return isGardenShown && !game.windows.isCovered && !isShelfOpen && guide >= GameDef.Garden_Guide_4;
  }

  /** What is in front. Of two that are equally far in front the first is meant: a plot before its plant. */
  private at(point: Point): PickItem | null {
    const found: PickItem[] = [];
    const look = (Entity: GardenItem, Type: EPickType, place: Place): void => {
      if (isIn(place, point)) found.push({ Entity, Type, DownPoint: point });
    };
    for (const pot of this.pots) {
      look(pot, EPickType.Pot, pot.touchview);
      if (pot.data.itemindex !== null) look(pot, EPickType.Seed, pot.touchplant);
    }
    for (const block of this.BlockList) {
      look(block, EPickType.Block, block.touchview);
      if (block.data.itemindex !== null) look(block, EPickType.Plant, block.touchplant);
    }
    for (const thing of [...this.decorations, ...this.jars]) look(thing, EPickType.Decorat, thing.touchview);
    // Greater or equal keeps the earlier find. A plot and its plant are one entity with one order,
    // so where their places overlap this alone decides for the plot.
    return found.reduce<PickItem | null>(
      (best, next) => (best && best.Entity.GardenZOrder >= next.Entity.GardenZOrder ? best : next),
      null,
    );
  }

  // Events.

  private setPot(record: PotDataVO): void {
    // The record's index is also its place in the array, for plots as for pots.
    this.pots[record.index]!.data = record;
  }

  private setBlock(record: BlockDataVO): void {
    this.BlockList[record.index]!.data = record;
  }

  /** A new decoration stands somewhere in the middle. */
  private putUp(item: GardenItemDataVO): void {
    const { random } = this.rooms.game.engine;
    // The place is written into the record before the decoration is made from it and before the
    // save.
    item.posx = RandomBetween(random, 50, ground.width - thing.width - 50);
    item.posy = RandomBetween(random, 50, ground.height - thing.height - 50);
    this.decorations.push(new GardenDecorat(this.rooms, item));
    this.rooms.game.gameMgr.SaveData();
  }

  /** Decorations that were drawn fly away. Nothing else is seen. */
  private store(drops: readonly PotDropStruct[], { x, y }: Point, { width, height }: typeof pot | typeof plot): void {
    for (const { type, id = 0 } of drops) {
      const row = this.rooms.garden.getconfig(id);
      const isThing = type === EPotDropType.GardenSeed || type === EPotDropType.GardenDecorate;
      // The kind of drop isn't enough: its row in the sheet must be a decoration as well, so coins
      // and seeds are passed over.
      if (!isThing || row?.type !== EGardenItemType.Decorat) continue;
      this.stored.send(row.Icon!, { x: x + width / 2, y: y + height / 2 });
    }
  }

  private letSpeak(): void {
    // With nobody able to speak there is no index to draw, so the turn is skipped.
    const awake = this.BlockList.filter((block) => block.checkCanSay());
    if (awake.length > 0) awake[RandomBetweenInt(this.rooms.game.engine.random, awake.length)]!.PlantShowSay();
  }

  /** Every garden has a jar: the first visit adds it. */
  private ownJars(): GardenItemDataVO[] {
    const { game, garden } = this.rooms;
    const known = garden.getItemListByID_Used(JAR);
    if (known.length > 0) return known;
    const { itemList } = game.gameMgr.data.gardenData;
    // The length before the push is the place the jar will have, which keeps index and position
    // equal. It has no place of its own yet.
    const jar: GardenItemDataVO = { index: itemList.length, configid: JAR, usedid: 1, posx: null, posy: null };
    itemList.push(jar);
    game.gameMgr.SaveData();
    return [jar];
  }
}

/**
 * The lower bound is applied first, so a negative upper bound would win: 5 with a most of -2 gives
 * -2.
 */
const clamp = (value: number, most: number): number => Math.min(most, Math.max(0, value));
