import type { Behaviour, Enemy } from '../enemy';
import { circle, faceHero, move } from '../moves';
import { letGo } from '../strike';

const OUTER_SQR = 50000;
/** It throws others of its kind: never into a full field. */
const FULL_FIELD = 7;

/** Walks around the hero, through anything, and throws. Twice as often once it is badly hurt. */
export const thrower: Behaviour = (enemy, dt) => {
  circle(enemy, dt, OUTER_SQR);
  if (enemy.isInRange && enemy.attackTime <= 0 && enemy.game.enemies.getEnemyCnt() < FULL_FIELD) throwOne(enemy);
  faceHero(enemy);
  move(enemy);
};

function throwOne(enemy: Enemy): void {
  const { timers } = enemy.game.engine;
  enemy.catchHoldTime = 0.8;
  enemy.attackTime = enemy.config.attackFreq * enemy.patience;
  if (enemy.skPlayName !== 'attack') {
    enemy.s.play('attack', { loop: false });
    timers.after(enemy, 2000, () => enemy.s.play('walk'));
  }
  timers.after(enemy, 920, () => letGo(enemy, 0.8, 0.2));
}
