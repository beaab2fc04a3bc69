import { initTuJian } from './bestiary';
import { initZhaLan } from './fences';
import type { GameData } from './game-data';
import { startDay } from './new-day';
import { initLastUnlock } from './open-level';
import { payOwed } from './pay-owed';
import { initSlotPlants } from './plant-slot-vo';
import { initSkills } from './skills';

/** Brings the record up to this day and these tables. */
export function login(data: GameData): void {
  initData(data);
  initLastUnlock(data);
  initZhaLan(data);
  initTuJian(data);
  payOwed(data);
}

/** What is due at each start, also on another day. */
export function initData(data: GameData): void {
  startDay(data);
  initSlotPlants(data);
  initSkills(data);
}
