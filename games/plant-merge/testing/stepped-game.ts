/*
 * Builds a whole game on an engine without a screen and moves its time by hand. The constructor
 * prepares storage, portal and engine, then logs in and starts the game, so a caller can step at
 * once. run and until both go through step, which lets the engine drive the game.
 */
import { BareEngine } from '#engine/headless/bare-engine';
import type { Log } from '#engine/seams/log';
import { MemoryStorage } from '#engine/seams/storage';
import type { SetClock } from '#engine/seams/wall-clock';
import type { SilentSound } from '#engine/sound/silent-sound';
import { STEP_MS } from '#engine/time/step';
import { TestPortal } from '#kit/testing/test-portal';
import { plantMergeTables } from '#tools/tables/plant-merge/tables';
import { PlantMerge } from '../plant-merge';
import type { Tables } from '../tables/rows';

export interface Given {
  readonly seed?: number;
  readonly now?: number;
  /** Storage of an earlier page. */
  readonly storage?: MemoryStorage;
  /** The stored record. */
  readonly record?: object;
  readonly videos?: boolean;
  readonly tables?: Tables;
}

/** The game without a screen. Time passes only with its steps. */
export class SteppedGame {
  readonly storage: MemoryStorage;
  readonly clock: SetClock;
  readonly sound: SilentSound;
  readonly portal: TestPortal;
  readonly game: PlantMerge;
  /** What went wrong and was only noted. */
  readonly errors: unknown[] = [];
  private readonly engine: BareEngine;

  constructor({ seed = 1, now = Date.UTC(2026, 0, 5, 4), storage, record, videos = false, tables }: Given = {}) {
    this.storage = storage ?? new MemoryStorage();
    // Written before the game exists, so that login can already find it. It replaces a record that
    // the given storage holds under this key.
    if (record) this.storage.set('udataCache', JSON.stringify(record));
    this.portal = new TestPortal(videos);
    // Notes are dropped. An error is kept as its cause if it has one, otherwise as its text.
    const log: Log = { note() {}, error: (text, cause) => this.errors.push(cause ?? text) };
    this.engine = new BareEngine({ seed, now, storage: this.storage, log });
    this.clock = this.engine.clock;
    this.sound = this.engine.sound;
    this.game = new PlantMerge(this.engine, tables ?? plantMergeTables(), () => this.portal);
    this.game.login();
    this.game.start();
    this.engine.later.flush();
  }

  step(): void {
    this.engine.step((ms) => this.game.step(ms));
  }

  run(ms: number): void {
    // Rounded to whole steps: less than half a step makes none.
    const steps = Math.round(ms / STEP_MS);
    for (let i = 0; i < steps; i++) this.step();
  }

  /** Steps until something holds. Fails when it takes longer than a game would. */
  until(holds: () => boolean, withinMs = 600_000): void {
    // The condition is asked before the first step, so one that already holds costs no time. The
    // limit counts game time, not real time.
    for (let ms = 0; !holds(); ms += STEP_MS) {
      if (ms > withinMs) throw new Error(`Not within ${withinMs} ms`);
      this.step();
    }
  }

  /** What the next page will find. */
  get stored(): Record<string, unknown> {
    // Parsed anew at each read, so a result kept from earlier doesn't follow later saves.
    return JSON.parse(this.storage.get('udataCache')!) as Record<string, unknown>;
  }
}
