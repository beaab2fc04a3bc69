import { Drive, type Found } from '../drive';
import type { Engine } from '../engine';
import type { Game } from '../game';
import type { Changeable } from '../seams/changeable';
import { seeded } from '../seams/random';
import { SetClock } from '../seams/wall-clock';
import type { RealTime } from './real-time';

/** What `window.drive` offers. */
export interface PageDrive {
  /** Resolves when the first playable screen is up. */
  readonly ready: Promise<void>;
  pause(): void;
  resume(): void;
  /** Runs steps at once, then draws. */
  step(count?: number): void;
  /** Sets the random source. */
  seed(seed: number): void;
  /** Sets the wall clock, which from then on moves with the steps. */
  now(ms: number): void;
  find(name: string): Found | null;
  tap(name: string): boolean;
  readonly engine: Engine;
  readonly game: Game['classes'];
}

declare global {
  interface Window {
    drive?: PageDrive;
  }
}

interface Driven {
  readonly engine: Engine;
  readonly game: Game;
  readonly chance: Changeable;
  readonly clock: RealTime;
  readonly ready: Promise<void>;
  draw(): void;
}

/** Hands the game to tests in the page. Only the drive build has it. */
export function installDrive({ engine, game, chance, clock, ready, draw }: Driven): void {
  const drive = new Drive(engine);
  let wallClock: SetClock | null = null;
  engine.onStep((ms) => wallClock?.pass(ms));
  window.drive = {
    ready,
    pause: () => clock.pause('driver'),
    resume: () => clock.resume('driver'),
    step(count = 1) {
      drive.step(count);
      draw();
    },
    seed(seed) {
      chance.source = seeded(seed);
    },
    now(ms) {
      wallClock = new SetClock(ms);
      chance.time = wallClock;
    },
    find: (name) => drive.find(name),
    tap: (name) => drive.tap(name),
    engine,
    // Most of them exist only once the game has loaded.
    get game() {
      return game.classes;
    },
  };
}
