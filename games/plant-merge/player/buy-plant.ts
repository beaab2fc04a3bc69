import type { Amount } from '../shell/amount';
import type { PlantCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { isFree } from './plant-slot-vo';
import { getBuyPlantCost, getBuyPlantDiamondCost, isPlantUnlock } from './prices';

/** Offers of free gold a day. */
export const MaxFreeTimes = 10;

export const hasEmptySlot = (data: GameData): boolean => data.slots.some(isFree);

/** With too little gold the player is offered some for a video, as long as there are any today. */
export function checkGoldEnough({ game, gold, userData }: GameData, amount: Amount): boolean {
  if (gold.gte(amount)) return true;
  if (userData.freeGoldTimes < MaxFreeTimes && game.videos.canPlay) game.layers.openScene('dialog/FreeGold.scene');
  else game.core.tipMsg('金币不足');
  return false;
}

export const checkDiamondEnough = ({ diamond }: GameData, amount: Amount): boolean => diamond.gte(amount);

function hasRoom(data: GameData): boolean {
  if (hasEmptySlot(data)) return true;
  data.game.core.tipMsg('位置已满，请调整后购买');
  return false;
}

/** Pays for a plant. The caller then puts it on the grid. */
export function buyPlant(data: GameData, plant: PlantCfg): boolean {
  if (!hasRoom(data) || !isPlantUnlock(data, plant.id)) return false;
  const cost = getBuyPlantCost(data, plant.id)!;
  if (!checkGoldEnough(data, cost)) return false;
  data.addGold(cost.neg());
  data.userData.unlockPlants[plant.id]!.count += 1;
  data.game.messages.dispatch('buy_plant_update', plant);
  return true;
}

export function diamondBuyPlant(data: GameData, plant: PlantCfg): boolean {
  if (!hasRoom(data)) return false;
  const { diamondBuy } = data.userData;
  diamondBuy[plant.id] ??= { id: plant.id, count: 0 };
  const cost = getBuyPlantDiamondCost(data, plant.id)!;
  if (!checkDiamondEnough(data, cost)) return false;
  data.addDiamond(cost.neg());
  diamondBuy[plant.id]!.count += 1;
  data.game.messages.dispatch('buy_plant_update', plant);
  return true;
}
