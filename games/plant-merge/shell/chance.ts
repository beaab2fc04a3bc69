import type { Random } from '#engine/seams/random';
import { drawByWeight } from '#kit/chance/draw-by-weight';

/** A whole number from `min` to `max`, both included. */
export const randomInt = (random: Random, min: number, max: number): number =>
  min + Math.floor(random() * (max - min + 1));

/** What a wave's and a ghost's spans mean: from b − a to b, not from a to b. */
export const randomSpan = (random: Random, [a = 0, b = 0]: readonly number[]): number => random() * a + (b - a);

/** Draws from groups of (percent, id). What the percentages leave over yields nothing. */
export function percentDraw(random: Random, entries: readonly (readonly number[])[]): number | undefined {
  const percents = entries.map(([percent = 0]) => percent);
  const rest = 100 - percents.reduce((sum, percent) => sum + percent, 0);
  return entries[drawByWeight(random, [...percents, rest])]?.[1];
}
