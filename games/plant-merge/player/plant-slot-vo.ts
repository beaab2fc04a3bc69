/** Slots of the grid: three rows. */
export const PlantMax = 15;

/** What the slot of a lucky flower pot holds. */
export const POT = -1;

/** One slot of the grid. Slot = row × 5 + lane; row 2 stands at the fence. */
export interface PlantSlotVo {
  slot: number;
  /** The plant in it, 0 for none, `POT` for a lucky flower pot. */
  id: number;
  isShow: boolean;
  isUnlock: boolean;
  /** The plant's mutation, 0 for none. */
  bianyiId: number;
}

interface GridOwner {
  readonly userData: { slotPlants: Record<string, PlantSlotVo> };
}

export const isFree = (slot: PlantSlotVo): boolean => slot.isUnlock && slot.id === 0;

/** Makes sure that there are all fifteen slots and no others. New ones are empty, hidden and locked. */
export function initSlotPlants({ userData }: GridOwner): void {
  const stored = userData.slotPlants;
  userData.slotPlants = {};
  for (let slot = 0; slot < PlantMax; slot++) {
    userData.slotPlants[slot] = { id: 0, isShow: false, isUnlock: false, bianyiId: 0, ...stored[slot], slot };
  }
}

export function clearSlotPlantByIndex({ userData }: GridOwner, slot: number): void {
  Object.assign(userData.slotPlants[slot]!, { id: 0, bianyiId: 0 });
}
