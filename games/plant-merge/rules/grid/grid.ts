import { Signal } from '#engine/signal';
import { checkGoldEnough } from '../../player/buy-plant';
import { helpOut } from '../../player/last-plant';
import { clearSlotPlantByIndex, isFree, PlantMax, type PlantSlotVo, POT } from '../../player/plant-slot-vo';
import { getSaleGold } from '../../player/prices';
import { Amount } from '../../shell/amount';
import { decimalFormat } from '../../shell/decimal-format';
import { distance, type Point, pathWidth, recoverPlace, slotPlace } from '../../shell/places';
import type { PlantCfg } from '../../tables/rows';
import type { BaseBuff } from '../battle/buffs';
import type { BasePlant } from '../battle/plants/base-plant';
import type { Garden } from '../garden';
import { merge } from './merge';

const SLIDE_MS = 50;
/** A plant that is dropped closer than this to the recycle button is sold. */
const SELL_WITHIN = 50;

export interface Carried {
  readonly plant: BasePlant;
  /** It belongs to a slot again, or is sold. */
  readonly settle: () => unknown;
}

/**
 * The grid of fifteen slots: plants are carried, merged, exchanged and sold here. What stands where is written in the
 * record at the moment of the release; the pictures follow.
 */
export class Grid {
  /** A plant was put into a slot, or has grown there. */
  readonly placed = new Signal<[plant: BasePlant]>();
  /** Two plants run into each other over this slot. */
  readonly merging = new Signal<[slot: number]>();
  /** A plant was dropped on the recycle button. */
  readonly sold = new Signal<[]>();
  /** The plant that was picked up, until it belongs to a slot again. */
  carried: Carried | undefined;
  /** The finger still holds it. */
  inHand = false;
  /** True from the press on a plant until it has arrived. */
  isMoving = false;

  constructor(readonly game: Garden) {}

  /** The finger comes down on the grid. One finger at a time. One that was meant for a dialog buys and opens nothing. */
  press(point: Point, isBlind = false): void {
    if (this.isMoving) return;
    const slot = this.slotAt(point);
    if (!slot?.isShow || (isBlind && slot.id <= 0)) return;
    if (!slot.isUnlock) this.unlock(slot);
    else if (slot.id === POT) this.game.pots.open(slot.slot);
    else if (slot.id > 0) this.lift(slot, point);
  }

  /** Letting go now sells the plant. */
  get isOverBin(): boolean {
    return this.inHand && distance(this.carried!.plant, recoverPlace) < SELL_WITHIN;
  }

  move({ x, y }: Point): void {
    if (this.carried && this.inHand) Object.assign(this.carried.plant, { x, y });
  }

  /** Drops the plant where the finger was last. */
  release(): void {
    const { carried } = this;
    if (!carried || !this.inHand) return;
    const sells = this.isOverBin;
    this.inHand = false;
    const { plant } = carried;
    if (sells) {
      this.sell(carried);
      return;
    }
    const slot = this.nearestSlot(plant);
    const other = this.plantAt(slot.slot);
    if (isFree(slot)) this.drop(carried, slot.slot);
    // A flower pot stands there.
    else if (!other) this.drop(carried, plant.index);
    else if (other.data.id !== plant.data.id) this.exchange(carried, other);
    else if (this.game.confings.getPlantsByType(plant.data.type).at(-1)!.id === plant.data.id) {
      this.game.core.tipMsg('已达最高等级');
      this.drop(carried, plant.index);
    } else merge(this, carried, other);
  }

  /** The finger was taken away. What it has let go before goes its way. */
  cancel(): void {
    if (!this.inHand) return;
    this.inHand = false;
    this.drop(this.carried!, this.carried!.plant.index);
  }

  /** Puts a plant into a slot, or lets it grow there. */
  createItem(plant: BasePlant, cfg: PlantCfg, slot: number, bianyiId: number): void {
    Object.assign(this.slots[slot]!, { id: cfg.id, bianyiId });
    plant.initData(cfg, slot, bianyiId);
    this.placed.send(plant);
  }

  getEmptyPos(): number | undefined {
    return this.slots.find(({ slot }) => this.hasRoom(slot))?.slot;
  }

  /** The slot that a plant was lifted from waits for it as long as it is in the hand. */
  hasRoom(slot: number): boolean {
    const isHome = this.inHand && this.carried!.plant.index === slot;
    return isFree(this.slots[slot]!) && !isHome;
  }

  plantAt(slot: number): BasePlant | undefined {
    return this.game.gameControl.plantList.find((plant) => plant.index === slot && plant !== this.carried?.plant);
  }

  addBuffByIndex(slot: number, buff: BaseBuff): void {
    this.plantAt(slot)?.addBuff(buff);
  }

  /** The slot of the best plant at its own pace. */
  getMaxLvPos(): number | undefined {
    let best: BasePlant | undefined;
    for (let slot = 0; slot < PlantMax; slot++) {
      const plant = this.plantAt(slot);
      if (plant && !plant.speedBuff && plant.data.level > (best?.data.level ?? 0)) best = plant;
    }
    return best?.index;
  }

  getHechengPlants(): readonly [Point, Point] | undefined {
    const seen = new Map<number, number>();
    for (const { id, slot } of this.slots) {
      const first = seen.get(id);
      if (id > 0 && first !== undefined) return [slotPlace(first), slotPlace(slot)];
      seen.set(id, slot);
    }
    return undefined;
  }

  /** Nothing can be picked up for so long. */
  rest(ms: number, then: () => void = () => {}): void {
    this.isMoving = true;
    this.game.engine.timers.after(this, ms, () => {
      this.isMoving = false;
      then();
    });
  }

  private get slots(): readonly PlantSlotVo[] {
    return this.game.gameData.slots;
  }

  private slotAt(point: Point): PlantSlotVo | undefined {
    return this.slots.find(({ slot }) => distance(slotPlace(slot), point) < pathWidth / 2);
  }

  private nearestSlot(point: Point): PlantSlotVo {
    const unlocked = this.slots.filter(({ isUnlock }) => isUnlock);
    const far = ({ slot }: PlantSlotVo): number => distance(slotPlace(slot), point);
    return unlocked.reduce((best, each) => (far(each) < far(best) ? each : best));
  }

  private unlock(slot: PlantSlotVo): void {
    const { confings, gameData } = this.game;
    const cost = new Amount(confings.getUnlockCfgById(slot.slot)?.cost ?? Number.POSITIVE_INFINITY);
    if (!checkGoldEnough(gameData, cost)) return;
    slot.isUnlock = true;
    gameData.addGold(cost.neg());
    helpOut(gameData);
  }

  private lift({ id, slot, bianyiId }: PlantSlotVo, point: Point): void {
    const plant = this.plantAt(slot);
    if (!plant) return;
    const { gameData } = this.game;
    this.isMoving = true;
    this.inHand = true;
    this.carried = { plant, settle: gameData.debts.owe('plant', { id, slot, bianyiId }) };
    clearSlotPlantByIndex(gameData, slot);
    this.move(point);
  }

  private letGo({ settle }: Carried): void {
    settle();
    this.carried = undefined;
  }

  private sell(carried: Carried): void {
    const { core, gameControl, gameData } = this.game;
    const gold = getSaleGold(gameData, carried.plant.data.id)!;
    this.letGo(carried);
    this.isMoving = false;
    gameControl.removePlant(carried.plant);
    core.tipMsg(`回收获得金币+${decimalFormat(gold)}`);
    gameData.addGold(gold);
    helpOut(gameData);
    this.sold.send();
  }

  private drop(carried: Carried, slot: number): void {
    this.letGo(carried);
    this.slide(carried.plant, slot);
    this.rest(SLIDE_MS);
  }

  private exchange(carried: Carried, other: BasePlant): void {
    const { index: home } = carried.plant;
    this.letGo(carried);
    this.slide(carried.plant, other.index);
    this.slide(other, home);
    this.rest(SLIDE_MS);
  }

  /** The plant belongs to the slot at once and is seen there a moment later. */
  private slide(plant: BasePlant, slot: number): void {
    const { x, y, data, bianyiId } = plant;
    this.createItem(plant, data, slot, bianyiId);
    Object.assign(plant, { x, y });
    this.game.engine.tweens.to(plant, slotPlace(slot), SLIDE_MS);
  }
}
