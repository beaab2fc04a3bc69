import type { OnlinePrizeRecord } from './records';
import { Table } from './table';
import type { Layout } from './table-text';

export const onlinePrizeLayout: Layout<OnlinePrizeRecord> = {
  blank: { id: 0, name: '', type: 0, count: 0, time: 0, icon: '' },
};

/** Prizes for time spent in the game, one step after another. */
export class OnlinePrizeConfig extends Table<OnlinePrizeRecord> {
  constructor(text: string) {
    super(text, onlinePrizeLayout, (step) => step.id);
  }

  getConfigById(step: number): OnlinePrizeRecord | null {
    return this.getConfig(step);
  }
}
