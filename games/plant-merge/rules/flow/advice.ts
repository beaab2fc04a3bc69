import { hasTujianAward } from '../../player/bestiary';
import { hasEmptySlot } from '../../player/buy-plant';
import type { GameData } from '../../player/game-data';
import { POT } from '../../player/plant-slot-vo';
import { getBuyCheapestPlant, getBuyPlantCost } from '../../player/prices';
import { menuHandle, middleOf, type Point, recoverPlace, slotPlace } from '../../shell/places';
import type { BasePlant } from '../battle/plants/base-plant';

/** With gold for so many plants a weak one is worth less than its slot. */
const WORTH_SELLING = 3;

/** Something that brings a full garden on: a tap, or a plant to be carried somewhere. */
export interface Advice {
  readonly at: Point;
  readonly to?: Point;
  readonly text: string;
}

/** For a player whose gold buys nothing yet: diamonds for monsters that were met. The way there leads through the menu. */
export function adviceForPoor(data: GameData): Advice | undefined {
  const cheapest = getBuyCheapestPlant(data);
  if (!cheapest || data.gold.gte(getBuyPlantCost(data, cheapest.id)!) || !hasTujianAward(data)) return undefined;
  return { at: middleOf(menuHandle), text: '图鉴里有钻石可以领取' };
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
