import type { GameData } from './game-data';
import { getBuyCheapestPlant, getBuyPlantCost } from './prices';

/**
 * Only plants earn gold. A player with neither a plant nor enough gold for the cheapest would be stuck for good: that
 * one costs again what it did at first, and the gold missing for it is a gift. It sells for as much, so there is no
 * gain. A flower pot is no plant yet: its video may not be wanted.
 */
export function helpOut(data: GameData): void {
  const cheapest = getBuyCheapestPlant(data);
  if (!cheapest || data.slots.some(({ id }) => id > 0)) return;
  if (getBuyPlantCost(data, cheapest.id)!.lte(data.gold)) return;
  data.userData.unlockPlants[cheapest.id]!.count = 0;
  data.game.messages.dispatch('buy_plant_update', cheapest);
  const missing = getBuyPlantCost(data, cheapest.id)!.minus(data.gold);
  if (missing.gt(0)) data.addGold(missing);
}
