/*
 * Feeds Surges with seeded draws and compares the first and last rows of each wave, to see when
 * tough zombies gather at its end. What a wave reports through saw shapes the one after it.
 */
import { expect, it } from 'vitest';
import { seeded } from '#engine/seams/random';
import { GUtil } from '../shell/g-util';
import { Surges } from './surges';

const [WAVE, TOUGH, TOO_HIGH] = [16, 6, 11];

/** A wave's rows, of zombies as strong as their number. */
function waves() {
  const util = new GUtil({ random: seeded(1), clock: { now: () => 0 } as never });
  const drawn: number[] = [];
  // Notes each draw and returns it: push gives the new length, so the value lies one before it.
  const draw = (): number => drawn[drawn.push(util.RandomRangeInt(1, TOUGH + 1)) - 1]!;
  const surges = new Surges(
    util,
    draw,
    (kind) => kind,
    (rank) => rank < TOO_HIGH,
  );
  const wave = (way: number, rank = 9): (readonly number[])[] => {
    const rows = Array.from({ length: WAVE }, () => surges.next(rank));
    // Reported after all 16 rows were taken, so it counts for the next wave.
    surges.saw(way);
    return rows;
  };
  return { drawn, wave };
}

const mean = (rows: readonly (readonly number[])[]): number =>
  rows.flat().reduce((a, b) => a + b, 0) / rows.flat().length;
/** How much stronger the last zombies of a wave are than its first ones. */
const rise = (rows: readonly (readonly number[])[]): number => mean(rows.slice(-5)) - mean(rows.slice(0, 5));

it('brings each zombie that was drawn, in rows of four to seven', () => {
  const { drawn, wave } = waves();
  const rows = [0.3, 0.3, 0.9, 0.5].flatMap((way) => wave(way));
  expect(rows.flat().sort()).toEqual(drawn.sort());
  expect([...new Set(rows.map(({ length }) => length))].sort()).toEqual([4, 5, 6, 7]);
});

it('spares a player who has risen too early', () => {
  const { wave } = waves();
  expect([wave(0.3, TOO_HIGH), wave(0.3, TOO_HIGH), wave(0.3, TOO_HIGH)].map(rise).every((each) => each < 1)).toBe(
    true,
  );
});

it('lets tough ones come together after easy waves, and spreads them after a hard one and at a new rank', () => {
  const { wave } = waves();
  // After 0.3 the swell grows by 12 * 0.37 squared, about 1.64, and is capped at 1. After 1 it
  // changes by 6 * -0.33, about -1.98, and ends at 0. The first wave and the one of rank 10 start
  // at 0 because their rank is new.
  const rises = [wave(0.3), wave(0.3), wave(1), wave(0.3), wave(0.3), wave(0.3, 10)].map(rise);
  expect(rises.map((each) => (each > 3 ? 'together' : Math.abs(each) < 1 ? 'spread' : each))).toEqual([
    'spread',
    'together',
    'together',
    'spread',
    'together',
    'spread',
  ]);
});
