import type { GameData } from './game-data';
import { getBuyCheapestPlant, getBuyPlantCost } from './prices';

/**
 * Only plants earn gold. Whoever has neither a plant nor enough gold for the cheapest gets what is missing, or the game
 * would be over for good.
 */
export function helpOut(data: GameData): void {
  const cheapest = getBuyCheapestPlant(data);
  if (!cheapest || data.slots.some(({ id }) => id !== 0)) return;
  const missing = getBuyPlantCost(data, cheapest.id)!.minus(data.gold);
  if (missing.gt(0)) data.addGold(missing);
}
