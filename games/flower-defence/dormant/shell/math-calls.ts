/*
 * Offers the shared maths functions with one source of chance already filled in, so callers pass
 * only their own arguments. Entries after the spread replace the originals of the same name, so
 * they must stay below it.
 */
import type { Random } from '#engine/seams/random';
import * as MathUtils from '../../shell/math-utils';
import { randomSort } from './random-sort';
import { fix0, getTime } from './time-texts';

/** Sums and draws for callers who bring no chance of their own. */
export const mathCalls = (random: Random) => ({
  ...MathUtils,
  // A null upper bound becomes undefined, which counts as left out; a bound of 0 is kept.
  RandomBetween: (a: number, b?: number | null) => MathUtils.RandomBetween(random, a, b ?? undefined),
  RandomBetweenInt: (a: number, b?: number | null) => MathUtils.RandomBetweenInt(random, a, b ?? undefined),
  getRDFromStr_1: (text: string) => MathUtils.getRDFromStr_1(random, text),
  Getweight: (weights: readonly number[]) => MathUtils.Getweight(random, weights),
  getRDFromList: (list: readonly number[]) => MathUtils.getRDFromList(random, list),
  getRDFromIndex: (list: readonly unknown[]) => MathUtils.getRDFromIndex(random, list),
  randomSort: (list: unknown[]) => randomSort(random, list),
  getTime,
  _timeToString: fix0,
});
