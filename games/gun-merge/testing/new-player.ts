/*
 * Builds a player in memory for tests, with the real tables but no screen, sound or running clock.
 * Unless told otherwise, the seed and the time are fixed, so a test gives the same result on each
 * run. Tables and player need each other, so the tables get functions that look up the player and
 * the random source when asked.
 */
import type { Log } from '#engine/seams/log';
import { type Random, seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { SetClock } from '#engine/seams/wall-clock';
import { SilentSound } from '#engine/sound/silent-sound';
import { Timers } from '#engine/time/timers';
import { PlayerData, type World } from '../player/player-data';
import type { PageCalls } from '../shell/page-calls';
import { tableTexts } from '../tables/rows/texts';
import { type Tables, type TableTexts, tablesOf } from '../tables/tables';
import { noPages } from './no-pages';

/** Tests read no log: what goes wrong throws. */
export const strictLog: Log = {
  note: () => {},
  error: (text, cause) => {
    // The first failure is kept as the cause, so its stack isn't lost.
    throw new Error(text, { cause });
  },
};

export interface NewPlayerOptions {
  storage?: MemoryStorage;
  random?: Random;
  /** Milliseconds since 1970. */
  time?: number;
  screens?: Partial<PageCalls>;
  texts?: Partial<TableTexts>;
}

export interface TestWorld extends World {
  /**
   * Not readonly: a test may put another source here later, and the tables use it from their next
   * draw on.
   */
  random: Random;
  readonly clock: SetClock;
  readonly storage: MemoryStorage;
  readonly sound: SilentSound;
}

/** A loaded player without a screen. Another one on the same storage is the same player after a reload. */
export function newPlayer(options: NewPlayerOptions = {}): PlayerData & { readonly world: TestWorld } {
  const world: TestWorld = {
    random: options.random ?? seeded(1),
    clock: new SetClock(options.time ?? Date.UTC(2026, 2, 10, 4)),
    storage: options.storage ?? new MemoryStorage(),
    log: strictLog,
    timers: new Timers(strictLog),
    sound: new SilentSound(),
  };
  const tables: Tables = tablesOf(
    { ...tableTexts, ...options.texts },
    () => world.random(),
    () => player,
  );
  const player = new PlayerData(world, tables, { ...noPages, ...options.screens }) as PlayerData & {
    readonly world: TestWorld;
  };
  // Comes last, since loading may ask the tables, and they reach back to the finished player.
  player.initLocalData();
  return player;
}
