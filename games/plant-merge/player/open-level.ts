import { PlantType } from '../shell/constant';
import type { GameData } from './game-data';

/** The levels that bring a new kind of plant. */
const firstPlants: Readonly<Record<number, PlantType>> = {
  1: PlantType.Single,
  3: PlantType.Buff,
  5: PlantType.Range,
};

/** The buy buttons offer the highest plant of each kind that can be bought. */
export function initLastUnlock({ game, userData, lastUnlockIdByType }: GameData): void {
  const plants = Object.values(userData.unlockPlants).map(({ id }) => game.confings.getPlantById(id));
  for (const plant of plants) {
    if (!plant) continue;
    lastUnlockIdByType.set(plant.type, Math.max(plant.id, lastUnlockIdByType.get(plant.type) ?? 0));
  }
}

/** Some levels make the first plant of a kind cheap again, each time they begin. */
export function unlockPlantByGuanka({ game, userData, lastUnlockIdByType }: GameData, level: number): void {
  const plant = game.confings.getPlantsByType(firstPlants[level] ?? 0)[0];
  if (!plant) return;
  const { id, type } = plant;
  lastUnlockIdByType.set(type, id);
  userData.unlockPlants[id] = { id, count: 0 };
  if (!userData.hechengPlants.includes(id)) userData.hechengPlants.push(id);
  game.messages.dispatch('unlock_plant_update', plant);
}

/** Shows the slots of this level. Those that cost nothing can be used at once. */
export function updateNewSlotsByGuanKa(data: GameData, level: number): void {
  const { confings, messages } = data.game;
  let shown = false;
  for (const slot of data.slots) {
    const row = confings.getUnlockCfgById(slot.slot);
    if (!row || row.guanka > level) continue;
    shown ||= !slot.isShow;
    slot.isShow = true;
    slot.isUnlock ||= row.cost <= 0;
  }
  if (shown) messages.dispatch('plant_slot_update');
}
