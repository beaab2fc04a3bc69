import type { PlantCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { isPlantHeCheng, isPlantUnlock } from './prices';

/** How the shop sells a plant now. */
export type Offer = 'gold' | 'diamond' | 'locked';

export function offerOf(data: GameData, { id }: PlantCfg): Offer {
  if (isPlantUnlock(data, id)) return 'gold';
  const made = data.game.confings.getDiamondUnlockPlantById(id);
  return made && isPlantHeCheng(data, made.id) ? 'diamond' : 'locked';
}

/** Whether the player has ever had this plant in hand or could have bought it. */
export const isKnown = (data: GameData, plant: PlantCfg): boolean =>
  offerOf(data, plant) !== 'locked' || isPlantHeCheng(data, plant.id);
