/*
 * Sets up a deck by place and level and checks which step nextStep prefers.
 */
import { expect, test } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';
import { nextStep } from './next-step';

// In the third row places 0 to 3 all equal the plant on 7, and the lowest of them is chosen.
test.each([
  ['an empty deck needs a plant', {}, true, 'buy'],
  ['a plant on the bench goes where it can shoot', { 5: 1 }, true, { from: 5, to: 0 }],
  ['two equal plants become one', { 0: 1, 1: 1, 2: 1, 3: 1, 4: 2, 7: 1 }, true, { from: 7, to: 0 }],
  ['a better plant takes the place of a worse one', { 0: 3, 1: 1, 2: 3, 3: 3, 4: 3, 9: 2 }, true, { from: 9, to: 1 }],
  ['with nothing to do and no money one waits', { 0: 1 }, false, undefined],
] as const)('%s', (_, tanks, canBuy, next) => {
  const { field } = new SteppedGame({ role: { tanks } }).game;
  expect(nextStep(field, canBuy)).toEqual(next);
});
