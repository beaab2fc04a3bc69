import { percentDraw } from '../shell/chance';
import { groups } from '../tables/numbers';
import type { PlantCfg } from '../tables/rows';
import type { GameData } from './game-data';
import { isPlantHeCheng, isPlantUnlock } from './prices';

/** The highest level that a merge has made of a kind, 0 for none. */
export function getHechengBestLvPlant({ game, userData }: GameData, type: number): number {
  const plants = userData.hechengPlants.map((id) => game.confings.getPlantById(id));
  return Math.max(0, ...plants.filter((plant) => plant?.type === type).map((plant) => plant!.level));
}

/** Whether the plant that a merge makes mutates, and how. The first of its kind never does. */
export function checkHechengBianyi(data: GameData, result: PlantCfg, slot: number): number | undefined {
  const { game, userData } = data;
  if (!isPlantHeCheng(data, result.id)) return undefined;
  const mutation = percentDraw(game.engine.random, groups(result.bianyi));
  if (mutation !== undefined) {
    game.reports.add('bianyihecheng');
    const isDue = (): boolean => {
      const { bianyiId, id } = userData.slotPlants[slot]!;
      return id === result.id && bianyiId === mutation;
    };
    game.news.tell('dialog/PlantBianyi.scene', [[slot, mutation]], { isDue });
  }
  return mutation;
}

/** Two of this plant may become more than the next level, if the player has long had better ones. */
export function checkLuckyHecheng(data: GameData, source: PlantCfg): PlantCfg | undefined {
  const { confings, engine } = data.game;
  const best = getHechengBestLvPlant(data, source.type);
  if (!isPlantHeCheng(data, source.id) || source.level === best || source.level === best - 1) return undefined;
  const id = percentDraw(engine.random, groups(source.lucky));
  return id === undefined ? undefined : confings.getPlantById(id);
}

/** A merge has made this plant: notes it and opens what it opens. */
export function hechengPlant(data: GameData, made: PlantCfg): void {
  const { game, userData } = data;
  if (!userData.guideIds.includes(1)) game.guide.hideGuide();
  game.sounds.playHeCheng(made.level);
  if (!isPlantHeCheng(data, made.id)) {
    userData.hechengPlants.push(made.id);
    if (userData.bestLvPlantPassTimes.id < made.id) userData.bestLvPlantPassTimes = { id: made.id, count: 0 };
    if (game.videos.canPlay) game.messages.dispatch('hehceng_new_plant', made);
  }
  if (!isPlantUnlock(data, made.id)) openPurchases(data, made);
}

function openPurchases({ game, userData, lastUnlockIdByType }: GameData, { unlock, diamunlock }: PlantCfg): void {
  const { confings, messages } = game;
  const forGold = confings.getPlantById(unlock);
  if (forGold && !userData.unlockPlants[unlock]) {
    userData.unlockPlants[unlock] = { id: unlock, count: 0 };
    lastUnlockIdByType.set(forGold.type, unlock);
    messages.dispatch('unlock_plant_update', forGold);
  }
  if (confings.getPlantById(diamunlock)) userData.diamondBuy[diamunlock] ??= { id: diamunlock, count: 0 };
}
