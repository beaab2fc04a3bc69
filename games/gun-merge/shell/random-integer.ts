import type { Random } from '#engine/seams/random';

/** A whole number from low to high. The two ends come half as often as each number between them. */
export function randomInteger(random: Random, low: number, high: number): number {
  return Math.round(low + random() * (high - low));
}
