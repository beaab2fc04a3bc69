import { Amount } from '../shell/amount';
import { plantTypes, TianFuType } from '../shell/constant';
import type { PlantCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { getTianFuAwardByType } from './talents';

export const isPlantUnlock = ({ userData }: GameData, id: number): boolean => id in userData.unlockPlants;

export const isPlantHeCheng = ({ userData }: GameData, id: number): boolean => userData.hechengPlants.includes(id);

/** What the buy button of this kind offers: the newest plant for gold, or the kind's first. */
export function getBuyPlantByType({ game, lastUnlockIdByType }: GameData, type: number): PlantCfg | undefined {
  const { confings } = game;
  const id = lastUnlockIdByType.get(type);
  return id === undefined ? confings.getPlantsByType(type)[0] : confings.getPlantById(id);
}

/** Each purchase raises the price of that plant. */
export function getBuyPlantCost(data: GameData, id: number): Amount | undefined {
  const plant = data.game.confings.getPlantById(id);
  if (!plant) return undefined;
  const bought = data.userData.unlockPlants[id]?.count ?? 0;
  const talents = getTianFuAwardByType(data, TianFuType.type2);
  return new Amount(plant.saleRate).plus(1).pow(bought).times(plant.sale).times(talents);
}

export function getBuyPlantDiamondCost({ game, userData }: GameData, id: number): Amount | undefined {
  const plant = game.confings.getPlantById(id);
  if (!plant) return undefined;
  const bought = userData.diamondBuy[id]?.count ?? 0;
  return new Amount(plant.diamond + plant.diamondAdd * bought);
}

/** A plant sells for its first price, however much it costs by now. */
export function getSaleGold({ game }: GameData, id: number): Amount | undefined {
  const plant = game.confings.getPlantById(id);
  return plant && new Amount(plant.sale);
}

/** The cheapest of the plants on the buy buttons, of those that can be bought. */
export function getBuyCheapestPlant(data: GameData): PlantCfg | undefined {
  let best = new Amount(Number.POSITIVE_INFINITY);
  let cheapest: PlantCfg | undefined;
  for (const type of plantTypes) {
    const plant = getBuyPlantByType(data, type);
    if (!plant || !isPlantUnlock(data, plant.id)) continue;
    const cost = getBuyPlantCost(data, plant.id)!;
    if (!cost.lt(best)) continue;
    best = cost;
    cheapest = plant;
  }
  return cheapest;
}

/** The highest price on the buy buttons, also of a kind that can't be bought yet. Gifts are measured by it. */
export function getBuyBestCost(data: GameData): Amount {
  const costs = plantTypes
    .map((type) => getBuyPlantByType(data, type))
    .map((plant) => plant && getBuyPlantCost(data, plant.id));
  return Amount.max(0, ...costs.filter((cost) => cost !== undefined));
}
