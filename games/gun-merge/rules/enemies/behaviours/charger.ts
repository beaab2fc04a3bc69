import { distanceSqr } from '../../../shell/geometry';
import type { Point } from '../../../tables/records';
import type { Behaviour, Enemy } from '../enemy';
import { headFor, walkOn } from '../moves';

const CHOOSING = 0;
const WALKING = 1;
const CHARGING = 3;

/** Shares of the way ahead, for each pixel of speed a second. */
const WALK = 0.01;
const CHARGE = 0.02;
const ARRIVED_SQR = 100;

/** Strolls near the hero, then runs at the place where he stands. Slows down as it arrives. */
export const charger: Behaviour = (enemy, dt) => {
  const { game, config, moveDelta } = enemy;
  moveDelta.put(0, 0);
  if (enemy.attackState === CHOOSING) {
    enemy.targetPoint = strollingPoint(enemy);
    enemy.attackState = WALKING;
    enemy.stateTime = 5;
  }
  const holds = enemy.catchHoldTime > 0;
  if (!holds && enemy.attackState === WALKING) {
    enemy.s.play('walk');
    approach(enemy, dt * WALK);
    enemy.type3CircleTime -= dt;
    const hasArrived = distanceSqr(enemy.targetPoint, enemy.attackPoint) < ARRIVED_SQR;
    if (hasArrived && enemy.type3CircleTime <= 0) startCharge(enemy);
    else if (enemy.stateTime < 0) enemy.attackState = CHOOSING;
  }
  if (!holds && enemy.attackState === CHARGING) {
    approach(enemy, dt * CHARGE);
    if (enemy.attackBigTime <= 0) {
      enemy.attackState = WALKING;
      enemy.targetPoint = strollingPoint(enemy);
      enemy.s.play('walk');
    }
  }
  // A charge ends at what stands in its way; a stroll leads around it.
  walkOn(enemy, enemy.attackState === CHARGING);
  if (holds || !enemy.isInRange) return;
  enemy.catchHoldTime = 1.67;
  game.hero.onBeAttack(config.damage);
  enemy.s.play('attack_2', { loop: false });
};

const strollingPoint = ({ game }: Enemy): Point => game.ground.getRandomPointAroundRole(200);

function approach(enemy: Enemy, share: number): void {
  headFor(enemy, enemy.targetPoint);
  enemy.moveDelta.x *= share * enemy.config.speed;
  enemy.moveDelta.y *= share * enemy.config.speed;
}

function startCharge(enemy: Enemy): void {
  const { role } = enemy.game.hero;
  enemy.type3CircleTime = 1;
  enemy.attackState = CHARGING;
  enemy.attackBigTime = 2;
  enemy.targetPoint = { x: role.x, y: role.y };
  enemy.s.play('attack');
}
