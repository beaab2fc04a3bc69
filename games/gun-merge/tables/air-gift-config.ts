import type { Random } from '#engine/seams/random';
import type { AirGiftRecord } from './records';
import { Table } from './table';
import type { Layout } from './table-text';
import { weightedDraw } from './weighted-draw';

export const airGiftLayout: Layout<AirGiftRecord> = {
  blank: { id: 0, name: '', coin: 0, diamond: 0, carCnt: 0, doubleSecond: 0, weight: 0, costDiamond: 0 },
};

/** The gifts that float over the main page. */
export class AirGiftConfig extends Table<AirGiftRecord> {
  constructor(
    text: string,
    private readonly random: Random,
  ) {
    super(text, airGiftLayout, (gift) => gift.id);
  }

  getRandomConfig(): AirGiftRecord | null {
    return weightedDraw(this.random, this.getAllConfig());
  }

  /** Seconds from one gift to the next. */
  getAirGiftNextTime(): number {
    return 30;
  }

  /** Seconds that a gift stays. */
  getAirGiftDuration(): number {
    return 38 + 2 * this.random();
  }
}
