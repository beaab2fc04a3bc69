import type { Random } from '#engine/seams/random';

/** The place of one of these weights, each as likely as it weighs; -1 when none weighs anything. */
export function drawByWeight(random: Random, weights: readonly number[]): number {
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0);
  let drawn = -1;
  for (const [place, weight] of weights.entries()) {
    if (weight <= 0) continue;
    drawn = place;
    left -= weight;
    if (left < 0) break;
  }
  return drawn;
}
