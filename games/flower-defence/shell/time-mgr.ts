import type { Engine } from '#engine/engine';
import { guarded } from '#engine/seams/log';
import { CLOSE } from '#engine/time/step';

export const TimeBindType = { Loop: 0, Delay: 1 } as const;
export type TimeBindType = (typeof TimeBindType)[keyof typeof TimeBindType];

type Tick = (elapsed: number) => void;

interface TimeBindItem {
  readonly Func: Tick;
  readonly Target: object | null;
  readonly Type: TimeBindType;
  readonly Prior: number;
  Delay: number;
  StartTime: number;
  WaitRemove: boolean;
}

/** A timer that waits no longer than this runs in every step. */
const EVERY_STEP_MS = 16;

/**
 * The game's own timers. They differ from the engine's: a call that was missed is not made up for, and of two that are
 * due together the newer runs first. Each is known by its owner and its function.
 */
export class TimeMgr {
  private time = 0;
  private items: TimeBindItem[] = [];

  constructor(private readonly engine: Pick<Engine, 'onStep' | 'clock' | 'log'>) {
    engine.onStep((ms) => this.step(ms));
  }

  /** The device's clock. */
  get ServerTime(): number {
    return this.engine.clock.now();
  }

  /** Asking again only changes the delay, counted from the last call. */
  addTimeEvent(delay: number, type: TimeBindType, run: Tick, owner: object | null = null, prior = 0): void {
    const known = this.items.find(({ Func, Target }) => Func === run && Target === owner);
    if (known) {
      known.WaitRemove = false;
      known.Delay = delay;
      return;
    }
    const item = { Func: run, Target: owner, Type: type, Prior: prior, Delay: delay, StartTime: this.time };
    this.items.push({ ...item, WaitRemove: false });
    this.items.sort((a, b) => a.Prior - b.Prior);
  }

  removeTimeEvent(run: Tick, owner: object | null = null): void {
    for (const item of this.items) if (item.Func === run && item.Target === owner) item.WaitRemove = true;
  }

  private step(ms: number): void {
    this.time += ms;
    for (const item of [...this.items].reverse()) {
      if (!item.WaitRemove) this.fire(item);
      if (item.WaitRemove) this.items.splice(this.items.indexOf(item), 1);
    }
  }

  private fire(item: TimeBindItem): void {
    const elapsed = this.time - item.StartTime;
    if (item.Delay > EVERY_STEP_MS && elapsed + CLOSE < item.Delay) return;
    guarded(this.engine.log, 'A timer', () => item.Func.call(item.Target, elapsed));
    if (item.WaitRemove) return;
    if (item.Type === TimeBindType.Delay) item.WaitRemove = true;
    else item.StartTime = this.time;
  }
}
