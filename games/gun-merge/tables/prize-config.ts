import type { PrizeRecord } from './records';
import { drawOne, LiveTable } from './table';

/** The eight slots of the lucky wheel. */
export class PrizeConfig extends LiveTable<PrizeRecord> {
  getConfigById(id: number): PrizeRecord | null {
    return this.getConfig(id);
  }

  getRandomPrize(): PrizeRecord | null {
    return drawOne(this.around.random, this);
  }
}
