import type { Random } from '#engine/seams/random';

/** What a wave's and a ghost's spans mean: from b − a to b, whatever order one would expect. */
export const randomSpan = (random: Random, [a = 0, b = 0]: readonly number[]): number => random() * a + (b - a);
