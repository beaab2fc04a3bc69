/*
 * Runs one step of an enemy: it counts down the timers, measures the way to the hero and the pet,
 * and then hands over to the behaviour of the enemy's type. Behaviours rely on this order, since
 * they read fresh timers and distances.
 */
import { distanceSqr } from '../../shell/geometry';
import { bomber } from './behaviours/bomber';
import { burner } from './behaviours/burner';
import { charger } from './behaviours/charger';
import { circler } from './behaviours/circler';
import { flyer } from './behaviours/flyer';
import { mineLayer } from './behaviours/mine-layer';
import { sprinter } from './behaviours/sprinter';
import { thrower } from './behaviours/thrower';
import { walker } from './behaviours/walker';
import type { Enemy } from './enemy';

/** By the column `type` of the enemy table. */
const behaviours = [walker, walker, circler, mineLayer, sprinter, bomber, flyer, thrower, charger, burner];

/** A step of an active enemy, in its own time. */
export function behave(enemy: Enemy, dt: number): void {
  const { game, moveDelta, moveBTDelta, push, attackPoint } = enemy;
  // Copied before it is cleared, so what was gathered since the last step acts exactly once.
  push.put(moveBTDelta.x, moveBTDelta.y);
  moveBTDelta.put(0, 0);
  enemy.attackTime -= dt;
  enemy.attackBigTime -= dt;
  enemy.catchHoldTime -= dt;

  const { role } = game.hero;
  moveDelta.put(role.x - attackPoint.x, role.y - attackPoint.y);
  enemy.disSqrFromRole = moveDelta.x ** 2 + moveDelta.y ** 2;
  const pet = game.pet?.s;
  // A square is never below 0, so -1 can only mean that there is no pet.
  enemy.disSqrFromPet = pet ? distanceSqr(pet, attackPoint) : -1;

  const behaviour = behaviours[enemy.config.type] ?? walker;
  behaviour(enemy, dt);
}
