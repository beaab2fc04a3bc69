/*
 * Steers an enemy that orbits the hero and strikes in range. The orbit is worked out first in each
 * step, even while falling armour or a hold keeps the enemy standing.
 */
import type { Behaviour } from '../enemy';
import { circle, walkOn } from '../moves';
import { strike } from '../strike';
import { showWalk } from './walker';

const OUTER_SQR = 200 ** 2;

/** Walks around the hero before it strikes. */
export const circler: Behaviour = (enemy, dt) => {
  const isCircling = circle(enemy, dt, OUTER_SQR);
  if (enemy.equipDestroyTime > 0) return;
  if (enemy.isInRange) {
    enemy.type3CircleTime = 0;
    strike(enemy);
  } else if (enemy.catchHoldTime < 0) {
    showWalk(enemy);
    walkOn(enemy, isCircling);
  }
};
