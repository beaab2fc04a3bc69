/*
 * Checks that the muzzle table of the game agrees with the barrel ends in the drawings, rounded to
 * whole units.
 */
import { expect, it } from 'vitest';
import { attacks } from '../../../../games/tank-merge/tables/attacks';
import { muzzlesOf } from '../../../../games/tank-merge/tables/muzzles';
import { muzzlesOf as drawn } from './plants';

it('lets shots leave where the barrels end', () => {
  // Levels count from 1.
  for (let level = 1; level <= attacks.length; level++) {
    const ends = drawn(level).map(({ x, y }) => [Math.round(x), Math.round(y)]);
    expect(muzzlesOf(level), `level ${level}`).toEqual(ends);
  }
});
