/*
 * Runs a whole TankMerge on a BareEngine, so that a test decides when time passes. The constructor
 * builds engine and game over one storage and starts the game; after that step and seconds drive
 * it. The engine's clock and sound are held out beside the storage and the portal, for tests to
 * set or look at.
 */
import { BareEngine } from '#engine/headless/bare-engine';
import type { Log } from '#engine/seams/log';
import { MemoryStorage } from '#engine/seams/storage';
import type { SetClock } from '#engine/seams/wall-clock';
import type { SilentSound } from '#engine/sound/silent-sound';
import { TestPortal } from '#kit/testing/test-portal';
import { PortalPlayer } from '#kit/videos/portal-player';
import { tankMergeSeeds } from '#tools/tables/tank-merge/write';
import type { GD_Role } from '../player/gd-role';
import { TankMerge } from '../tank-merge';

export interface Given {
  readonly seed?: number;
  /**
   * In milliseconds since the epoch. Left out, it is a fixed moment, so a run doesn't depend on
   * the day.
   */
  readonly now?: number;
  /** Storage of an earlier page. */
  readonly storage?: MemoryStorage;
  /** What the player has. */
  readonly role?: Partial<GD_Role>;
}

const quiet: Log = {
  note: () => {},
  error: (text, cause) => {
    throw new Error(text, { cause });
  },
};

const seeds = tankMergeSeeds();

/** A game without a screen, which moves only when it is stepped. What fails in it fails the test. */
export class SteppedGame {
  readonly storage: MemoryStorage;
  readonly clock: SetClock;
  readonly sound: SilentSound;
  readonly portal = new TestPortal();
  readonly game: TankMerge;
  private readonly engine: BareEngine;

  constructor({ seed = 1, now = Date.UTC(2026, 0, 5, 4), storage = new MemoryStorage(), role }: Given = {}) {
    this.storage = storage;
    // Goes in before engine and game are built over this storage, and replaces a save that an
    // earlier page left under the same key.
    if (role) storage.set('Quimb_Save100', JSON.stringify(role));
    this.engine = new BareEngine({ seed, now, storage, log: quiet });
    this.clock = this.engine.clock;
    this.sound = this.engine.sound;
    this.game = new TankMerge(this.engine, seeds, new PortalPlayer(() => this.portal, this.clock));
    this.game.StartGame();
  }

  step(count = 1): void {
    for (let i = 0; i < count; i++) this.engine.step(() => this.game.step());
  }

  seconds(count: number): void {
    // Sixty steps make a second, rounded to whole steps: 0.02 seconds are 1.2, so one step.
    this.step(Math.round(count * 60));
  }
}
