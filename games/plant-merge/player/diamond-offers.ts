import { plantTypes } from '../shell/constant';
import type { GameData } from './game-data';
import { getBuyPlantDiamondCost } from './prices';
import { offerOf } from './shop';

/** Whether the shop sells a plant of this kind for diamonds that the player has. */
export const checkDiamondBuyByType = (data: GameData, type: number): boolean =>
  data.game.confings
    .getPlantsByType(type)
    .some((plant) => offerOf(data, plant) === 'diamond' && data.diamond.gte(getBuyPlantDiamondCost(data, plant.id)!));

export const checkDiamondBuy = (data: GameData): boolean =>
  plantTypes.some((type) => checkDiamondBuyByType(data, type));
