import type { GameData } from './game-data';

/** One more level was won since the best plant was made. */
export function updateBestLvPlant({ userData }: GameData): void {
  userData.bestLvPlantPassTimes.count += 1;
}

/** What a won level pays: more with better plants on sale, and with each level since the last new plant. */
export function getJieSuanGold({ game, userData, lastUnlockIdByType, guanka }: GameData): number {
  const sales = [...lastUnlockIdByType.values()].map((id) => game.confings.getPlantById(id)!.sale);
  const mean = sales.reduce((sum, sale) => sum + sale, 0) / Math.max(1, sales.length);
  return mean * (1 + 0.2 * userData.bestLvPlantPassTimes.count) + 50 * guanka;
}

/** Notes a won level and returns its gold, which the player still has to get. */
export function winLevel(data: GameData, level: number): number {
  data.guanka = level;
  data.game.messages.dispatch('guanka_update');
  updateBestLvPlant(data);
  return getJieSuanGold(data);
}
