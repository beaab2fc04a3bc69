import { GrowingTable } from './growing-table';
import type { PetRecord } from './records';

export class PetConfig extends GrowingTable<PetRecord> {
  /** The one that the tutorial gives. */
  readonly FIRST_PET = this.getAllConfig()[0]?.id ?? 0;
  protected readonly factors = { coin: 0.2, diamond: 0.2 };

  /** Gives the pets that watched videos and shares have earned, and tells which. */
  checkUnlockPet(): PetRecord[] {
    const player = this.around.player();
    const earned = player.watchAdCount + player.shareCount;
    const unlocked = this.getAllConfig().filter((pet) => pet.adCnt <= earned && !player.hasPet(pet.id));
    for (const pet of unlocked) player.givePet(pet.id);
    return unlocked;
  }

  protected grow(pet: PetRecord, base: PetRecord): void {
    pet.damage = base.damage * (1 + 0.05 * pet.currLevel);
  }
}
