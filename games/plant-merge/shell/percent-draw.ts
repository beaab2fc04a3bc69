import type { Random } from '#engine/seams/random';

/** Draws from groups of (percent, id). What the percentages leave over yields nothing. */
export function percentDraw(random: Random, entries: readonly (readonly number[])[]): number | undefined {
  const roll = random() * 100;
  let sum = 0;
  for (const [percent, id] of entries) {
    if (percent === undefined || id === undefined) continue;
    sum += percent;
    if (roll < sum) return id;
  }
  return undefined;
}
