import type { Random } from '#engine/seams/random';

/** One of the records, each as likely as its weight says; null when there is none. */
export function weightedDraw<R extends { weight: number }>(random: Random, records: readonly R[]): R | null {
  const draw = random() * records.reduce((sum, { weight }) => sum + weight, 0);
  let reached = 0;
  for (const record of records) {
    reached += record.weight;
    if (reached >= draw) return record;
  }
  return null;
}
