import { GrowingTable } from './growing-table';
import type { GunConfig } from './gun-config';
import { type CharacterRecord, characterLayout, type UpgradePrice } from './records';
import { getUpgradePrice } from './upgrade-price';

/** What each level adds to a bonus that the hero has at all. */
const stepPerLevel = {
  miss: 0.005,
  skillCDTimeReduce: 0.03,
  critDamageAdd: 0.02,
  damageAdd: 0.01,
  critRateAdd: 0.04,
} as const;

export class CharacterConfig extends GrowingTable<CharacterRecord> {
  readonly DEFAULT_CHARACTER_ID: number;

  constructor(
    text: string,
    private readonly guns: GunConfig,
  ) {
    super(text, characterLayout);
    this.DEFAULT_CHARACTER_ID = this.getAllConfig()[0]?.id ?? 0;
  }

  getUpgradePrice(id: number, level: number): UpgradePrice {
    return getUpgradePrice(this.guns, { coin: 0.3, diamond: 0.35 }, id, level);
  }

  protected grow(hero: CharacterRecord, base: CharacterRecord): void {
    for (const bonus of Object.keys(stepPerLevel) as (keyof typeof stepPerLevel)[]) {
      if (hero[bonus] > 0) hero[bonus] = base[bonus] + stepPerLevel[bonus] * hero.currLevel;
    }
  }
}
