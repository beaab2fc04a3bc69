/*
 * Shuffles the caller's own list in place, from its end downwards; lists of fewer than two entries
 * stay untouched.
 */
import type { Random } from '#engine/seams/random';
import { RandomBetweenInt } from '../../shell/math-utils';

export function randomSort<T>(random: Random, list: T[]): void {
  for (let end = list.length - 1; end > 0; end--) {
    const at = RandomBetweenInt(random, end + 1);
    [list[end], list[at]] = [list[at]!, list[end]!];
  }
}
