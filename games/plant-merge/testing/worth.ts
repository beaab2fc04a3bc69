import { plantMergeTables } from '#tools/tables/plant-merge/tables';
import type { Tables } from '../tables/rows';
import { SteppedGame } from './stepped-game';

const START = 400;
/** Seconds until the lanes are full, and seconds of shooting. */
const WALK = 12;
const SHOOT = 25;
const SLOTS = 15;

/** Ten ordinary monsters that can't die come down all lanes. */
function endlessStreet(): Tables {
  const tables = plantMergeTables();
  const [wave] = tables.Guanka;
  const crowd = { monsterId: '10104', monstrCount: '10', allCount: 10, entrance: 5, rate: '3,6', allRate: '3,8' };
  return { ...tables, Guanka: [{ ...wave!, ...crowd, hp: 1e9 }] };
}

/** What a plant is worth: the damage a second that each of fifteen deals, from all slots together. */
export function worthOf(id: number): number {
  const stepped = new SteppedGame({ tables: endlessStreet(), seed: 3 });
  const { game } = stepped;
  // A new player starts with one plant, and with a lesson.
  game.gameData.userData.guideIds.push(1);
  stepped.run(START);
  for (const plant of game.gameControl.plantList) game.gameControl.removePlant(plant);
  for (const slot of game.gameData.slots) Object.assign(slot, { isShow: true, isUnlock: true, id: 0 });
  for (let slot = 0; slot < SLOTS; slot++) {
    game.gameControl.createPlantBySlot(game.confings.getPlantById(id)!, slot, 0);
  }
  const dealt = (): number => game.gameControl.monsterList.reduce((sum, { hp, maxHp }) => sum + maxHp - hp, 0);
  stepped.run(WALK * 1000);
  const before = dealt();
  stepped.run(SHOOT * 1000);
  return (dealt() - before) / SHOOT / SLOTS;
}
