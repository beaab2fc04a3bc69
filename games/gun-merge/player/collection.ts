import type { Growing } from '../shell/reward';
import type { Tables } from '../tables/tables';
import { OwnedList } from './owned-list';
import type { PlayerData } from './player-data';
import type { Saved } from './saved';

/** The tables' records follow the level that the player owns. */
function growing(
  saved: Saved,
  key: 'characterList' | 'petList',
  table: Tables['character'] | Tables['pet'],
): OwnedList {
  return new OwnedList(saved, {
    key,
    isKnown: (id) => table.getConfig(id) !== null,
    maxLevel: (id) => table.getConfig(id)?.maxLevel ?? 0,
    capAtLoad: true,
    onLevel: (id, level) => {
      table.getConfig(id)!.currLevel = level;
      table.CalUpgradeValues(id);
    },
  });
}

export const ownedCharacters = (saved: Saved, tables: Tables) => growing(saved, 'characterList', tables.character);

export const ownedPets = (saved: Saved, tables: Tables) => growing(saved, 'petList', tables.pet);

export const ownedSkills = (saved: Saved, { skill }: Tables) =>
  new OwnedList(saved, {
    key: 'skillList',
    isKnown: (id) => id <= skill.SKILL_COUNT,
    maxLevel: (id) => skill.getSkillMaxLvl(id),
    capAtLoad: false,
    onLevel: () => {},
  });

/** Selects a hero. A hero that is only tried changes nothing here. */
export function setCharacterId(this: PlayerData, id: number, isTry = false, force = false): boolean {
  if ((id === this.driverId && !force) || !this.tables.character.getConfig(id)) return false;
  if (!isTry) {
    this.driverId = id;
    this.saved.write('characterId', id);
  }
  return true;
}

export function setPetId(this: PlayerData, id: number): boolean {
  if (id === this.petId || !this.tables.pet.getConfig(id)) return false;
  this.petId = id;
  this.saved.write('petId', id);
  return true;
}

export function unEquipPet(this: PlayerData): boolean {
  if (this.petId === 0) return false;
  this.petId = 0;
  this.saved.write('petId', 0);
  return true;
}

/** Whether the player could pay for a next level. */
export function canAnyUpgrade(this: PlayerData, kind: Growing): boolean {
  return this.ownedOf(kind)
    .growing()
    .some(({ id, level }) => {
      const { type, num } = this.tables[kind].getUpgradePrice(id, level);
      return num <= (type === 0 ? this.coinNum : this.diamondNum);
    });
}
