import type { RulesEngine } from '../engine';
import type { Log } from '../seams/log';
import { type Random, seeded } from '../seams/random';
import type { MemoryStorage } from '../seams/storage';
import { SetClock } from '../seams/wall-clock';
import { SilentSound } from '../sound/silent-sound';
import { Later } from '../time/later';
import { STEP_MS } from '../time/step';
import { Timers } from '../time/timers';
import { Tweens } from '../time/tweens';

interface Given {
  readonly seed: number;
  /** Milliseconds since 1970. */
  readonly now: number;
  readonly storage: MemoryStorage;
  readonly log: Log;
}

/** What rules take of the engine and nothing else: without a display tree they run some times faster. */
export class BareEngine implements RulesEngine {
  readonly random: Random;
  readonly clock: SetClock;
  readonly storage: MemoryStorage;
  readonly log: Log;
  readonly sound = new SilentSound();
  readonly timers: Timers;
  readonly tweens: Tweens;
  readonly later: Later;

  constructor({ seed, now, storage, log }: Given) {
    this.random = seeded(seed);
    this.clock = new SetClock(now);
    this.storage = storage;
    this.log = log;
    this.timers = new Timers(log);
    this.tweens = new Tweens(log);
    this.later = new Later(log);
  }

  /** One step in the engine's order; `update` is the game's own part of it. */
  step(update: (ms: number) => void): void {
    this.timers.step(STEP_MS);
    this.tweens.step(STEP_MS);
    update(STEP_MS);
    this.later.flush();
    this.clock.pass(STEP_MS);
  }
}
