import { type OnlinePrizeRecord, onlinePrizeLayout } from './records';
import { Table } from './table';

/** Prizes for time spent in the game, one step after another. */
export class OnlinePrizeConfig extends Table<OnlinePrizeRecord> {
  constructor(text: string) {
    super(text, onlinePrizeLayout);
  }

  getConfigById(step: number): OnlinePrizeRecord | null {
    return this.getConfig(step);
  }
}
