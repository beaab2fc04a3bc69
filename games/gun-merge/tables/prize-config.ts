import type { Random } from '#engine/seams/random';
import type { PrizeRecord } from './records';
import { Table } from './table';
import type { Layout } from './table-text';
import { weightedDraw } from './weighted-draw';

export const prizeLayout: Layout<PrizeRecord> = {
  blank: { id: 0, name: '', type: 0, count: 0, weight: 0, icon: '', textImage: '' },
};

/** The eight slots of the lucky wheel. */
export class PrizeConfig extends Table<PrizeRecord> {
  constructor(
    text: string,
    private readonly random: Random,
  ) {
    super(text, prizeLayout, (prize) => prize.id);
  }

  getConfigById(id: number): PrizeRecord | null {
    return this.getConfig(id);
  }

  getRandomPrize(): PrizeRecord | null {
    return weightedDraw(this.random, this.getAllConfig());
  }
}
