import { expect, it } from 'vitest';
import { PlantMax } from '../player/plant-slot-vo';
import { monsterClips } from '../rules/battle/monsters/base-monster';
import { distance, groundRect, laneOf, laneX, monsterLayer, recoverPlace, slotPlace } from './places';

it('the stage leaves the rules the room that they need', () => {
  for (let slot = 0; slot < PlantMax; slot++) {
    // Plants shoot up the lane in front of them, and none is sold by mistake.
    expect(slotPlace(slot).x).toBe(laneX(laneOf(slot)));
    expect(distance(slotPlace(slot), recoverPlace)).toBeGreaterThan(100);
  }
  // The left edge of a boss in the first lane, or it would walk past the fence for ever.
  expect(groundRect.x).toBeLessThanOrEqual(laneX(0) - 135);
  // Ice cream is thrown before the fence is reached.
  expect(monsterLayer.height - 350).toBeLessThan(groundRect.y);
  // A slowed monster strikes every two seconds and must have finished by then.
  expect(monsterClips.atk.ms).toBeLessThanOrEqual(800);
});
