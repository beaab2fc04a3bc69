import { plantTypes } from '../constant';
import type { GameData } from './game-data';
import { getBuyPlantDiamondCost, isPlantHeCheng, isPlantUnlock } from './prices';

/** Whether the shop sells a plant of this kind for diamonds that the player has. */
export function checkDiamondBuyByType(data: GameData, type: number): boolean {
  const { confings } = data.game;
  return confings.getPlantsByType(type).some(({ id }) => {
    if (isPlantUnlock(data, id)) return false;
    const made = confings.getDiamondUnlockPlantById(id);
    return made !== undefined && isPlantHeCheng(data, made.id) && data.diamond.gte(getBuyPlantDiamondCost(data, id)!);
  });
}

export const checkDiamondBuy = (data: GameData): boolean =>
  plantTypes.some((type) => checkDiamondBuyByType(data, type));
