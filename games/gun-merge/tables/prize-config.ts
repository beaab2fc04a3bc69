import type { Random } from '#engine/seams/random';
import { type PrizeRecord, prizeLayout } from './records';
import { drawOne, Table } from './table';

/** The eight slots of the lucky wheel. */
export class PrizeConfig extends Table<PrizeRecord> {
  constructor(
    text: string,
    private readonly random: Random,
  ) {
    super(text, prizeLayout);
  }

  getConfigById(id: number): PrizeRecord | null {
    return this.getConfig(id);
  }

  getRandomPrize(): PrizeRecord | null {
    return drawOne(this.random, this);
  }
}
