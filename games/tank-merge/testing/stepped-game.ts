import type { Log } from '#engine/seams/log';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { SetClock } from '#engine/seams/wall-clock';
import { SilentSound } from '#engine/sound/silent-sound';
import { Later } from '#engine/time/later';
import { STEP_MS } from '#engine/time/step';
import { Timers } from '#engine/time/timers';
import { Tweens } from '#engine/time/tweens';
import { TestPortal } from '#kit/testing/test-portal';
import { PortalPlayer } from '#kit/videos/portal-player';
import { tankMergeSeeds } from '#tools/tables/tank-merge/write';
import type { GD_Role } from '../player/gd-role';
import { TankMerge } from '../tank-merge';

export interface Given {
  readonly seed?: number;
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

/** A game without a screen, which moves only when somebody steps it. What fails in it fails the test. */
export class SteppedGame {
  readonly storage: MemoryStorage;
  readonly clock: SetClock;
  readonly sound = new SilentSound();
  readonly portal = new TestPortal();
  readonly game: TankMerge;
  private readonly engine;

  constructor({ seed = 1, now = Date.UTC(2026, 0, 5, 4), storage = new MemoryStorage(), role }: Given = {}) {
    this.storage = storage;
    this.clock = new SetClock(now);
    if (role) storage.set('Quimb_Save100', JSON.stringify(role));
    this.engine = {
      random: seeded(seed),
      clock: this.clock,
      storage,
      log: quiet,
      sound: this.sound,
      timers: new Timers(quiet),
      tweens: new Tweens(quiet),
      later: new Later(quiet),
    };
    this.game = new TankMerge(this.engine, seeds, new PortalPlayer(() => this.portal, this.clock));
    this.game.StartGame();
  }

  step(count = 1): void {
    const { timers, tweens, later } = this.engine;
    for (let i = 0; i < count; i++) {
      timers.step(STEP_MS);
      tweens.step(STEP_MS);
      this.game.step();
      later.flush();
      this.clock.pass(STEP_MS);
    }
  }

  seconds(count: number): void {
    this.step(Math.round(count * 60));
  }
}
