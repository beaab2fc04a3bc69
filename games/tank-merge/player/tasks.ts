import type { Point } from '../shell/point';
import type { SD_Task } from '../tables/sd-rows';
import type { Flights } from './flights';
import type { MainData } from './main-data';

/** Something to be done, and how much of it is. */
export interface Goal<T> {
  readonly row: T;
  readonly done: number;
  readonly isDone: boolean;
}

export interface TaskReward {
  readonly kind: 'money' | 'star';
  readonly amount: number;
}

/** This one counts seconds from the day's first visit on, also those away. */
const TIME_TASK = 4;

/** A few things to do each day. */
export class Tasks {
  constructor(
    private readonly data: MainData,
    private readonly clock: { now(): number },
    private readonly flights: Pick<Flights, 'FlyMoneys'>,
  ) {}

  /** Those that weren't paid today. */
  get open(): Goal<SD_Task>[] {
    return Object.values(this.data.allSeeds.task)
      .filter(({ id }) => this.data.GetRefreshData(`Task${id}`) === 0)
      .map((row) => {
        const done = Math.min(this.progress(row.id), row.count);
        return { row, done, isDone: done >= row.count };
      });
  }

  /** Something can be taken. */
  ShowTaskDoc(): boolean {
    return this.open.some(({ isDone }) => isDone);
  }

  TaskComplete(): boolean {
    return this.open.length === 0;
  }

  reward({ reward, rewardIcon }: SD_Task): TaskReward {
    const { allSeeds, role } = this.data;
    if (rewardIcon !== 'money_png') return { kind: 'star', amount: reward };
    return { kind: 'money', amount: allSeeds.playerRanks[role.lv]!.offlineMoney * reward };
  }

  /** Done, and not paid today: midnight may have passed since the page has shown it. */
  isDue({ id }: SD_Task): boolean {
    return this.open.some(({ row, isDone }) => row.id === id && isDone);
  }

  /** Diamonds are there at once, sunshine flies. */
  take(row: SD_Task, from: Point): void {
    const { data, flights } = this;
    const { kind, amount } = this.reward(row);
    data.SetRefreshData(`Task${row.id}`, 1);
    if (kind === 'star') data.role.star += amount;
    else flights.FlyMoneys(from, amount);
  }

  private progress(id: number): number {
    const counted = this.data.GetRefreshData(`Task_${id}`);
    return id === TIME_TASK ? Math.floor((this.clock.now() - counted) / 1000) : counted;
  }
}
