import { Amount } from '../shell/amount';
import { plantTypes, TianFuType } from '../shell/constant';
import type { PlantCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { getTianFuAwardByType } from './talents';

/** It can be bought for gold. */
export const isPlantUnlock = ({ userData }: GameData, id: number): boolean => id in userData.unlockPlants;

/** A merge has made it once, or a level has brought it. */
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

/** The plants on the buy buttons, also those that can't be bought yet. */
const onOffer = (data: GameData): PlantCfg[] => plantTypes.flatMap((type) => getBuyPlantByType(data, type) ?? []);

/** The cheapest of the plants on the buy buttons, of those that can be bought. */
export function getBuyCheapestPlant(data: GameData): PlantCfg | undefined {
  const costOf = ({ id }: PlantCfg): Amount => getBuyPlantCost(data, id)!;
  const open = onOffer(data).filter(({ id }) => isPlantUnlock(data, id));
  return open.sort((a, b) => costOf(a).cmp(costOf(b)))[0];
}

/** The highest price on the buy buttons. Gifts are measured by it. */
export const getBuyBestCost = (data: GameData): Amount =>
  Amount.max(0, ...onOffer(data).map(({ id }) => getBuyPlantCost(data, id)!));
