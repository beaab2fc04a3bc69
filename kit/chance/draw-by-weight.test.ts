/*
 * Fixed chances take the place of luck, so each draw has one answer.
 */
import { expect, it } from 'vitest';
import { drawByWeight } from './draw-by-weight';

it('draws each place as often as it weighs, and none that weighs nothing', () => {
  const drawn = (weights: number[]) =>
    [0, 0.24, 0.26, 0.999999999].map((chance) => drawByWeight(() => chance, weights));
  // Of 4 in all, 0.24 makes 0.96, within the first 1; 0.26 makes 1.04, past it.
  expect(drawn([1, 0, 3, 0])).toEqual([0, 0, 2, 2]);
  expect(drawn([0, 0.1, 0.2, 0.1])).toEqual([1, 1, 2, 3]);
  expect(drawn([0, 0])).toEqual([-1, -1, -1, -1]);
  expect(drawn([])).toEqual([-1, -1, -1, -1]);
});
