import type { SD_Achieve } from '../tables/sd-rows';
import type { Flights } from './flights';
import type { MainData } from './main-data';
import type { Goal } from './tasks';

const TAKEN = -1;

const keyOf = ({ id }: SD_Achieve): string => `Achieve${id}`;

/** A new plant counts for every achievement that asks for its level and was not paid yet. */
export function countTank(
  data: Pick<MainData, 'allSeeds' | 'GetCustomData' | 'AddCustomDataValue'>,
  level: number,
): void {
  for (const row of Object.values(data.allSeeds.achieve)) {
    if (row.count2 === level && data.GetCustomData(keyOf(row)) !== TAKEN) data.AddCustomDataValue(keyOf(row), 1);
  }
}

/** Goals for a player's whole life, in chains: each shows only its next one. */
export class Achievements {
  constructor(
    private readonly data: MainData,
    private readonly flights: Pick<Flights, 'owe'>,
  ) {}

  get open(): Goal<SD_Achieve>[] {
    const next = new Map<number, SD_Achieve>();
    for (const row of Object.values(this.data.allSeeds.achieve)) {
      if (!next.has(row.type) && this.data.GetCustomData(keyOf(row)) !== TAKEN) next.set(row.type, row);
    }
    return [...next.values()].map((row) => {
      const done = Math.min(this.data.GetCustomData(keyOf(row)), row.count1);
      return { row, done, isDone: done >= row.count1 };
    });
  }

  /** Something can be taken. */
  ShowAchieveDoc(): boolean {
    return this.open.some(({ isDone }) => isDone);
  }

  /** Its diamonds are owed from now on. The call that comes back pays them, plain or several times, and says how many. */
  take(row: SD_Achieve): (times: number) => number {
    const { data, flights } = this;
    data.SetCustomData(keyOf(row), TAKEN);
    const settle = flights.owe('star', row.reward);
    let taken = 0;
    return (times) => {
      settle();
      // A video that ends after the plain ones were taken brings the rest.
      const stars = row.reward * Math.max(0, times - taken);
      taken = Math.max(taken, times);
      data.role.star += stars;
      return stars;
    };
  }
}
