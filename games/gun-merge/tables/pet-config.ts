import { GrowingTable } from './growing-table';
import type { GunConfig } from './gun-config';
import type { Owner } from './owner';
import { type PetRecord, petLayout, type UpgradePrice } from './records';
import { getUpgradePrice } from './upgrade-price';

export class PetConfig extends GrowingTable<PetRecord> {
  /** The one that the tutorial gives. */
  readonly FIRST_PET: number;

  constructor(
    text: string,
    private readonly guns: GunConfig,
    private readonly player: () => Owner,
  ) {
    super(text, petLayout);
    this.FIRST_PET = this.getAllConfig()[0]?.id ?? 0;
  }

  getUpgradePrice(id: number, level: number): UpgradePrice {
    return getUpgradePrice(this.guns, { coin: 0.2, diamond: 0.2 }, id, level);
  }

  /** Gives the pets that watched videos and shares have earned, and tells which. */
  checkUnlockPet(): PetRecord[] {
    const player = this.player();
    const earned = player.watchAdCount + player.shareCount;
    const unlocked = this.getAllConfig().filter((pet) => pet.adCnt <= earned && !player.hasPet(pet.id));
    for (const pet of unlocked) player.givePet(pet.id);
    return unlocked;
  }

  protected grow(pet: PetRecord, base: PetRecord): void {
    pet.damage = base.damage * (1 + 0.05 * pet.currLevel);
  }
}
