import { Setting } from '../tables/game-value';
import { FIRING, places } from '../tables/places';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import { type BoxKind, FALL_MS, GRewardBox } from './g-reward-box';
import type { World } from './world';

const FOR_VIDEO = 6;

/** Boxes that fall onto the bench. Those that wait and those that nobody has opened are owed. */
export class Boxes {
  /** By their places. */
  readonly boxList = new Map<number, GRewardBox>();
  private _dropBoxDelay = 0;
  private _dropedBox = 0;
  private waiting: number;
  /** So many of them open one level higher. */
  private high: number;
  /** So many of them hold a plant of this level. */
  private fixed: { readonly count: number; readonly level: number };

  constructor(
    private readonly battle: GBattle,
    private readonly world: World,
  ) {
    const { data } = world;
    this.waiting = data.GetCustomData('owed_boxes');
    this.high = data.GetCustomData('owed_highBoxes');
    this.fixed = { count: data.GetCustomData('owed_fixedBoxes'), level: data.GetCustomData('owed_fixedLevel') };
  }

  get needDropBox(): number {
    return this.waiting;
  }

  /** Boxes that the player was given. */
  add(count: number, kind: { readonly high?: number; readonly level?: number } = {}): void {
    this.waiting += count;
    if (kind.high) this.high += kind.high;
    if (kind.level) this.fixed = { count: this.fixed.count + count, level: kind.level };
    this.book();
  }

  /** None of these wants another video. */
  addForVideo(): void {
    this._dropedBox = -1;
    this.add(FOR_VIDEO);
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
    if (this.fixed.count <= 0) return [kind];
    this.fixed = { ...this.fixed, count: this.fixed.count - 1 };
    return [kind, this.fixed.level];
  }

  /** Writes down what the next start has to bring back. */
  private book(): void {
    const { data } = this.world;
    const lying = [...this.boxList.values()];
    const highBoxes = lying.filter(({ kind }) => kind === 'high').length;
    const fixedBoxes = lying.filter(({ fixedLevel }) => fixedLevel !== undefined).length;
    data.SetCustomData('owed_boxes', this.waiting + lying.length);
    data.SetCustomData('owed_highBoxes', this.high + highBoxes);
    data.SetCustomData('owed_fixedBoxes', this.fixed.count + fixedBoxes);
    data.SetCustomData('owed_fixedLevel', this.fixed.level);
  }
}
