/*
 * Raises a hero's bonuses in a straight line with the level. Each value is worked out from the
 * base record, so repeated calls don't pile up.
 */
import { GrowingTable } from './growing-table';
import type { CharacterRecord } from './records';

/** What each level adds to a bonus that the hero has at all. */
const stepPerLevel = {
  miss: 0.005,
  skillCDTimeReduce: 0.03,
  critDamageAdd: 0.02,
  damageAdd: 0.01,
  critRateAdd: 0.04,
} as const;

export class CharacterConfig extends GrowingTable<CharacterRecord> {
  readonly DEFAULT_CHARACTER_ID = this.getAllConfig()[0]?.id ?? 0;
  protected readonly factors = { coin: 0.3, diamond: 0.35 };

  protected grow(hero: CharacterRecord, base: CharacterRecord): void {
    for (const bonus of Object.keys(stepPerLevel) as (keyof typeof stepPerLevel)[]) {
      // A base critRateAdd of 0.2 at level 3 becomes 0.2 + 0.04 * 3 = 0.32.
      if (hero[bonus] > 0) hero[bonus] = base[bonus] + stepPerLevel[bonus] * hero.currLevel;
    }
  }
}
