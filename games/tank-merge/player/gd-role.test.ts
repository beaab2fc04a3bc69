/*
 * Spoils a stored record in a thousand random ways, and checks that each field left alone reads as
 * before and that a whole game still starts and runs on the rest. The second test widens the
 * tables and checks that the limits move with them.
 */
import { expect, it } from 'vitest';
import { type Random, seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { tankMergeSeeds } from '#tools/tables/tank-merge/write';
import { SD_AllSeeds } from '../tables/sd-all-seeds';
import { Player } from '../testing/player';
import { SteppedGame } from '../testing/stepped-game';
import { readRole } from './gd-role';

/**
 * All of these survive JSON, so the reader meets just what was put in. Some are sound for some
 * fields, as 99 is for an amount, so spoilt fields are not compared.
 */
const NONSENSE = [-1, 0.5, 99, 5e9, 1e300, -1e300, null, true, 'x', [], {}, { 99: 3 }, { 0.5: 1 }, [7]];

type Record = { [name: string]: unknown };

/** Spoils one value, or one deeper down. Says which field it belongs to. */
function damage(record: Record, random: Random): string {
  const any = <T>(all: readonly T[]): T => all[Math.floor(random() * all.length)]!;
  const name = any(Object.keys(record));
  const value = record[name];
  // An empty object has no name to pick, so it is replaced whole.
  if (typeof value === 'object' && value !== null && Object.keys(value).length > 0 && random() < 0.8)
    damage(value as Record, random);
  else record[name] = any(NONSENSE);
  // The outermost name; the inner call's result is dropped, because fields are compared as a
  // whole.
  return name;
}

it('starts with any damaged record, and keeps all that is sound', () => {
  const one = new SteppedGame({ seed: 4 });
  new Player(one).play(10);
  one.game.field.boxes.add(3, { level: 2 });
  one.game.OnPauseGame();
  const text = one.storage.get('Quimb_Save100')!;
  const sound = readRole(text)!;
  const random = seeded(9);
  for (let turn = 0; turn < 1000; turn++) {
    // Parsed anew each turn, because the damage is done in place.
    const record = JSON.parse(text) as Record;
    const spoilt = new Set([damage(record, random), damage(record, random)]);
    const stored = JSON.stringify(record);
    const read = readRole(stored)!;
    for (const name of Object.keys(sound) as (keyof typeof sound)[]) {
      if (!spoilt.has(name)) expect(read[name], stored).toEqual(sound[name]);
    }
    try {
      new SteppedGame({ storage: new MemoryStorage({ Quimb_Save100: stored }) }).step(60);
    } catch (cause) {
      throw new Error(stored, { cause });
    }
  }
});

it('takes whatever the tables have, also in later versions', () => {
  const { tanks, playerRanks, ...others } = tankMergeSeeds();
  const seeds = new SD_AllSeeds({
    ...others,
    tanks: { ...tanks, 51: { ...tanks[50], id: 51 } },
    playerRanks: { ...playerRanks, 41: { ...playerRanks[40], lv: 41 } },
  });
  const best = { lv: 41, maxPlayerRank: 41, highestTank: 51, tanks: { 0: 51 } };
  expect(readRole(JSON.stringify(best), seeds)).toMatchObject(best);
  // Rank 42 is one past the last and becomes 1, not 41: a value beyond its limit is replaced, not
  // cut to it.
  expect(readRole(JSON.stringify({ ...best, lv: 42, tanks: { 0: 52, 15: 1 } }), seeds)).toMatchObject({
    lv: 1,
    tanks: {},
  });
});
