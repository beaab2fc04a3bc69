/*
 * Changes the chosen hero and pet, and tells whether something of a kind can be upgraded with the
 * present money. A setter returns false when nothing was changed, and a real change goes to the
 * player's field and to the save together.
 */
import type { Growing } from '../shell/reward';
import type { PlayerData } from './player-data';

/** Selects a hero. A hero that is only tried changes nothing here. */
export function setCharacterId(this: PlayerData, id: number, isTry = false, force = false): boolean {
  if ((id === this.driverId && !force) || !this.tables.character.getConfig(id)) return false;
  // A try of a known hero still returns true, but the field and the save keep the old one.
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
  // Pet id 0 stands for no pet.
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
      // Price type 0 is paid in coins, any other in diamonds. Having exactly the price is enough:
      // 100 coins pay for a price of 100.
      return num <= (type === 0 ? this.coinNum : this.diamondNum);
    });
}
