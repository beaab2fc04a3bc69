import { hasTujianAward } from '../../player/bestiary';
import { hasEmptySlot } from '../../player/buy-plant';
import type { GameData } from '../../player/game-data';
import { POT } from '../../player/plant-slot-vo';
import { getBuyCheapestPlant, getBuyPlantCost } from '../../player/prices';
import { menuHandle, middleOf, type Point, recoverPlace, slotPlace } from '../../shell/places';
import type { GameControl } from '../battle/game-control';
import type { BasePlant } from '../battle/plants/base-plant';
import { wayToBoss, wayToOpenLane } from './open-lane';

/** With gold for so many plants a weak one is worth less than its slot. */
const WORTH_SELLING = 2;

/** Something that brings a full garden on: a tap, or a plant to be carried somewhere. */
export interface Advice {
  readonly at: Point;
  readonly to?: Point;
  readonly text: string;
}

function isPoor(data: GameData): boolean {
  const cheapest = getBuyCheapestPlant(data);
  return cheapest !== undefined && data.gold.lt(getBuyPlantCost(data, cheapest.id)!);
}

/** For a player whose gold buys nothing yet: diamonds for monsters that were met. The way there leads through the menu. */
export function adviceForPoor(data: GameData): Advice | undefined {
  if (!isPoor(data) || !hasTujianAward(data)) return undefined;
  return { at: middleOf(menuHandle), text: '图鉴里有钻石可以领取' };
}

/** What plants that stand already can still do when none can be bought: hold an open lane, or help against a boss. */
export function adviceForFight(data: GameData, field: GameControl): Advice | undefined {
  if (!isPoor(data) && hasEmptySlot(data)) return undefined;
  const way = wayToOpenLane(data, field) ?? wayToBoss(data, field);
  return way && { at: way[0], to: way[1], text: '空闲的植物可以拖去帮忙打僵尸' };
}

/** A pot to open. In a full garden a bed that the player can pay for, or else the plant that is worth least. */
export function adviceFor(data: GameData, plants: readonly BasePlant[]): Advice | undefined {
  const { gold, slots } = data;
  const pot = slots.find(({ id }) => id === POT);
  if (pot) return { at: slotPlace(pot.slot), text: '点一下花盆，看看里面有什么' };
  if (hasEmptySlot(data)) return undefined;
  const priceOf = (slot: number): number => data.game.confings.getUnlockCfgById(slot)!.cost;
  const [bed] = slots
    .filter(({ isShow, isUnlock }) => isShow && !isUnlock)
    .sort((a, b) => priceOf(a.slot) - priceOf(b.slot));
  if (bed && gold.gte(priceOf(bed.slot))) return { at: slotPlace(bed.slot), text: '金币够了，点这里开一块新花圃' };
  const next = getBuyCheapestPlant(data);
  const [weakest] = [...plants].sort((a, b) => a.data.sale - b.data.sale);
  if (!weakest || !next || gold.lt(getBuyPlantCost(data, next.id)!.times(WORTH_SELLING))) return undefined;
  return { at: slotPlace(weakest.index), to: recoverPlace, text: '位置满了，把最弱的植物拖去出售' };
}
