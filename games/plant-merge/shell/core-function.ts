import { Signal } from '#engine/signal';
import type { Timers } from '#engine/time/timers';
import type { Point } from './places';

const FIRST_MS = 100;
const BEAT_MS = 500;
/** So many equal messages wait at most, or an angry tapper would read them for half a minute. */
const MOST_EQUAL = 3;

export type Money = 'gold' | 'diamond';

/** Coins or diamonds that fly to their counter. They are only seen: the money was booked before. */
export interface Flight {
  readonly money: Money;
  readonly from: Point;
  readonly min: number;
  readonly max: number;
  /** Where they scatter to first, counted from the start. */
  readonly offset: Point;
  /** How much it is, where that is worth a number. */
  readonly sum?: number;
}

/** Short messages, one after another, and money on its way to the counters. */
export class CoreFunction {
  /** A message appears. */
  readonly shown = new Signal<[text: string]>();
  readonly flown = new Signal<[flight: Flight]>();
  private readonly waiting: string[] = [];
  private showing = false;

  constructor(private readonly timers: Timers) {}

  /** The first message of a burst comes at once, each further one on the next beat. */
  tipMsg(text: string): void {
    if (this.waiting.filter((each) => each === text).length === MOST_EQUAL) return;
    this.waiting.push(text);
    if (this.showing) return;
    this.showing = true;
    this.timers.after(this, FIRST_MS, () => this.showNext());
    this.timers.every(this, BEAT_MS, () => this.showNext(), { name: 'beat' });
  }

  showFlyGold({ x, y }: Point, min: number, max: number, offset: Point = { x: 0, y: 0 }, sum?: number): void {
    this.flown.send({ money: 'gold', from: { x, y }, min, max, offset, sum });
  }

  showFlyDiamond({ x, y }: Point, min: number, max: number, offset: Point = { x: 0, y: 0 }): void {
    this.flown.send({ money: 'diamond', from: { x, y }, min, max, offset });
  }

  private showNext(): void {
    const text = this.waiting.shift();
    if (text !== undefined) {
      this.shown.send(text);
      return;
    }
    this.showing = false;
    this.timers.clear(this, 'beat');
  }
}
