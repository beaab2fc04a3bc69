import { guarded, type Log } from '../seams/log';
import { CLOSE, STEP_MS } from './step';

interface Timer {
  readonly owner: object;
  readonly name: string | undefined;
  readonly run: () => void;
  /** 0 for a timer that fires once. */
  readonly period: number;
  /** Milliseconds or steps, counted since the timers began. */
  readonly unit: 'ms' | 'steps';
  due: number;
  gone: boolean;
}

export interface TimerOptions {
  /** A timer set under a name replaces the pending one that this owner has under it. */
  name?: string;
}

/**
 * Timers that follow the game's own steps. Each belongs to an object and ends with it.
 * Those due in the same step run in the order in which they were set.
 */
export class Timers {
  private readonly passed = { ms: 0, steps: 0 };
  private timers: Timer[] = [];

  constructor(private readonly log: Log) {}

  after(owner: object, ms: number, run: () => void, options?: TimerOptions): void {
    this.add(owner, 'ms', ms, false, run, options);
  }

  every(owner: object, ms: number, run: () => void, options?: TimerOptions): void {
    this.add(owner, 'ms', ms, true, run, options);
  }

  afterSteps(owner: object, steps: number, run: () => void, options?: TimerOptions): void {
    this.add(owner, 'steps', steps, false, run, options);
  }

  everySteps(owner: object, steps: number, run: () => void, options?: TimerOptions): void {
    this.add(owner, 'steps', steps, true, run, options);
  }

  /** Ends the owner's timer of that name, or all that it has. */
  clear(owner: object, name?: string): void {
    for (const timer of this.timers) {
      if (timer.owner === owner && (name === undefined || timer.name === name)) timer.gone = true;
    }
  }

  /** How many wait: what a page leaves behind shows here. */
  get count(): number {
    return this.timers.reduce((sum, timer) => sum + (timer.gone ? 0 : 1), 0);
  }

  step(ms: number): void {
    this.passed.ms += ms;
    this.passed.steps += 1;
    // Timers set from here on wait for the next step, even those of 0 ms.
    for (const timer of [...this.timers]) this.fire(timer);
    this.timers = this.timers.filter((timer) => !timer.gone);
  }

  private fire(timer: Timer): void {
    // A step may be longer than the period: then the timer runs once for each one that has passed.
    while (!timer.gone && timer.due <= this.passed[timer.unit] + CLOSE) {
      if (timer.period > 0) timer.due += timer.period;
      else timer.gone = true;
      guarded(this.log, 'A timer', timer.run);
    }
  }

  private add(
    owner: object,
    unit: Timer['unit'],
    wait: number,
    again: boolean,
    run: () => void,
    { name }: TimerOptions = {},
  ): void {
    if (name !== undefined) this.clear(owner, name);
    // A period of nothing would never end; every step is the shortest there is.
    const period = again ? Math.max(wait, unit === 'ms' ? STEP_MS : 1) : 0;
    this.timers.push({ owner, name, run, period, unit, due: this.passed[unit] + Math.max(wait, period), gone: false });
  }
}
