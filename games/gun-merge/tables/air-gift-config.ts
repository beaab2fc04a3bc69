import type { AirGiftRecord } from './records';
import { drawOne, LiveTable } from './table';

/** The gifts that float over the main page. */
export class AirGiftConfig extends LiveTable<AirGiftRecord> {
  getRandomConfig(): AirGiftRecord | null {
    return drawOne(this.around.random, this);
  }

  /** Seconds from one gift to the next. */
  getAirGiftNextTime(): number {
    return 30;
  }

  /** Seconds that a gift stays. */
  getAirGiftDuration(): number {
    return 38 + 2 * this.around.random();
  }
}
