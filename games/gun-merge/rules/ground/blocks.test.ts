/*
 * Checks how moves are cut at blocked places, on a walkable square of 100 with an obstacle from 40
 * to 60 in its middle. A move is changed in place, so each case compares what is left of it with
 * what was asked.
 */
import { expect, it } from 'vitest';
import { Blocks } from './blocks';

const square = (left: number, top: number, right: number, bottom: number) => [
  { x: left, y: top },
  { x: right, y: top },
  { x: right, y: bottom },
  { x: left, y: bottom },
];

const blocks = new Blocks();
blocks.addBlockInfo({ type: -1, points: square(0, 0, 100, 100) });
blocks.addBlockInfo({ type: 0, points: square(40, 40, 60, 60) });

it.each([
  { what: 'goes its way', at: [10, 10], move: [5, 5], left: [5, 5] },
  { what: 'slides along an edge', at: [95, 50], move: [10, 5], left: [0, 5] },
  { what: 'slides along an obstacle', at: [35, 50], move: [10, -5], left: [0, -5] },
  { what: 'is stopped in a corner', at: [95, 95], move: [10, 10], left: [0, 0] },
  { what: 'slides past an obstacle’s corner', at: [38, 38], move: [4, 4], left: [4, 0] },
  { what: 'gets back in from outside', at: [120, 50], move: [-10, 5], left: [-10, 5] },
])('$what', ({ at, move, left }) => {
  const delta = { x: move[0]!, y: move[1]! };
  const blocked = blocks.calMoveBlockInfo({ x: at[0]!, y: at[1]! }, delta);
  expect(delta).toEqual({ x: left[0], y: left[1] });
  expect(blocked).toBe(delta.x !== move[0] || delta.y !== move[1]);
});

it('lets nobody slip out across a slanted edge', () => {
  const triangle = new Blocks();
  // Drops the corner at (100, 100), which leaves x + y = 100 as the slanted edge. From (45, 45)
  // each axis alone ends at a sum of 98, still inside, but both together at 106, so y is given up.
  triangle.addBlockInfo({ type: -1, points: square(0, 0, 100, 100).filter(({ x, y }) => x + y < 200) });
  const move = { x: 8, y: 8 };
  expect(triangle.calMoveBlockInfo({ x: 45, y: 45 }, move)).toBe(true);
  expect(move).toEqual({ x: 8, y: 0 });
});

it('can look at obstacles alone', () => {
  expect(blocks.isPointInBlockArea(200, 50)).toBe(true);
  expect(blocks.isPointInBlockArea(200, 50, true)).toBe(false);
  expect(blocks.isPointInBlockArea(50, 50, true)).toBe(true);
});
