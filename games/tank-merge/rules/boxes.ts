import { Setting } from '../tables/game-value';
import { FIRING, places } from '../tables/places';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import { type BoxKind, FALL_MS, GRewardBox } from './g-reward-box';
import type { World } from './world';

const FOR_VIDEO = 6;

/** Where the record counts boxes with a plant of this level. */
const boxOf = (level: number | string): string => `owed_boxOf${level}`;

/** More than any player is owed: a record that says so is damaged. */
const MOST_OWED = 999;

/** Boxes that fall onto the bench. Those that wait and those that aren't opened yet are owed. */
export class Boxes {
  /** By their places. */
  readonly boxList = new Map<number, GRewardBox>();
  private _dropBoxDelay = 0;
  private _dropedBox = 0;
  private waiting: number;
  /** So many of them open one level higher. */
  private high: number;
  /** Some of them hold plants of these levels, in this order. */
  private fixed: readonly number[];
  /** Plants that are paid for and not yet given: an offer stands between. */
  private readonly promised: number[] = [];

  /** What the record says of them. */
  private booked: readonly number[];

  constructor(
    private readonly battle: GBattle,
    private readonly world: World,
  ) {
    const { data } = world;
    const owed = (key: string): number => {
      const count = data.GetCustomData(key);
      return Number.isInteger(count) && count > 0 && count <= MOST_OWED ? count : 0;
    };
    this.waiting = owed('owed_boxes');
    this.high = owed('owed_highBoxes');
    this.fixed = Object.keys(data.allSeeds.tanks).flatMap((level) =>
      Array<number>(owed(boxOf(level))).fill(Number(level)),
    );
    this.booked = this.fixed;
  }

  get needDropBox(): number {
    return this.waiting;
  }

  /** All that the next start has to bring back. */
  get owed(): number {
    return this.waiting + this.boxList.size + this.promised.length;
  }

  /** Boxes that the player was given. */
  add(count: number, kind: { readonly high?: number; readonly level?: number } = {}): void {
    this.waiting += count;
    if (kind.high) this.high += kind.high;
    if (kind.level) this.fixed = [...this.fixed, ...Array<number>(count).fill(kind.level)];
    this.book();
  }

  /** Should the page close before the plant is given, it comes in a box. The call that comes back is for when it is. */
  promise(level: number): () => void {
    const { promised } = this;
    promised.push(level);
    this.book();
    return () => {
      promised.splice(promised.indexOf(level), 1);
      this.book();
    };
  }

  /** None of these wants another video. */
  addForVideo(count = FOR_VIDEO, kind?: { readonly level: number }): void {
    this._dropedBox = -1;
    this.add(count, kind);
  }

  /** One every twenty seconds, if none waits already; one a step finds its place. */
  UpdateDropBox(): void {
    const { battle, world } = this;
    this._dropBoxDelay += GameFPS;
    if (this._dropBoxDelay > world.data.GameValue(Setting.dropBoxSeconds)) {
      this._dropBoxDelay = 0;
      if (this.waiting <= 0) {
        this.waiting = 1;
        this.book();
      }
    }
    if (this.waiting <= 0) return;
    const slot = battle.GetEmptySlotIdx(FIRING);
    if (slot >= 0) this.drop(slot);
  }

  remove(box: GRewardBox): void {
    this.boxList.delete(box.slotIdx);
    this.book();
  }

  private drop(slot: number): void {
    const { battle, world } = this;
    const isAdvert = this.isAdvertNext();
    const box = new GRewardBox(battle, world, slot, ...this.next(isAdvert));
    this.boxList.set(slot, box);
    this.waiting--;
    this.book();
    const { y } = places[slot]!;
    world.engine.tweens.to<{ y: number }>(box, { y }, FALL_MS, {
      done: () => {
        box.hasLanded = true;
      },
    });
  }

  /** After six others; but never a second one beside one that still lies there. */
  private isAdvertNext(): boolean {
    const isDue = this._dropedBox >= this.world.data.GameValue(Setting.adBoxAfter);
    if (isDue) this._dropedBox = 0;
    this._dropedBox++;
    return isDue && ![...this.boxList.values()].some(({ kind }) => kind === 'advert');
  }

  private next(isAdvert: boolean): readonly [BoxKind, level?: number] {
    if (this.high > 0) {
      this.high--;
      return ['high'];
    }
    const kind = isAdvert ? 'advert' : 'plain';
    const [level, ...rest] = this.fixed;
    if (level === undefined) return [kind];
    this.fixed = rest;
    return [kind, level];
  }

  /** Writes down what the next start has to bring back. */
  private book(): void {
    const { data } = this.world;
    const lying = [...this.boxList.values()];
    const highBoxes = lying.filter(({ kind }) => kind === 'high').length;
    const levels = [...this.fixed, ...this.promised, ...lying.flatMap(({ fixedLevel }) => fixedLevel ?? [])];
    data.SetCustomData('owed_boxes', this.owed);
    data.SetCustomData('owed_highBoxes', this.high + highBoxes);
    for (const level of new Set([...this.booked, ...levels])) {
      data.SetCustomData(boxOf(level), levels.filter((each) => each === level).length);
    }
    this.booked = levels;
  }
}
