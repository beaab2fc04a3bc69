import type { Random } from '#engine/seams/random';

/** A whole number from `min` to `max`, both included. */
export const randomInt = (random: Random, min: number, max: number): number =>
  min + Math.floor(random() * (max - min + 1));
