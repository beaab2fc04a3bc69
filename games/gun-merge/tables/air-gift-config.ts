import type { Random } from '#engine/seams/random';
import { type AirGiftRecord, airGiftLayout } from './records';
import { drawOne, Table } from './table';

/** The gifts that float over the main page. */
export class AirGiftConfig extends Table<AirGiftRecord> {
  constructor(
    text: string,
    private readonly random: Random,
  ) {
    super(text, airGiftLayout);
  }

  getRandomConfig(): AirGiftRecord | null {
    return drawOne(this.random, this);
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
