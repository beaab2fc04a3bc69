import { distanceSqr } from '../../../shell/geometry';
import type { Behaviour, Enemy } from '../enemy';
import { besideHero, headFor, stride, turn, walkOn } from '../moves';

const STOP_TIME = 2;
/** It stops for the first time when the hero is as near as this, and later at each of its places. */
const HERO_NEAR_SQR = 200 ** 2;
const PLACE_NEAR_SQR = 4000;

/** Walks from place to place around the hero, stops at each, and leaves something for him. */
export const mineLayer: Behaviour = (enemy, dt) => {
  if (enemy.type4MineTime <= 0 && hasArrived(enemy)) {
    enemy.s.play('attack', { loop: false });
    enemy.type4MineTime = STOP_TIME;
    enemy.type4Dir = enemy.game.engine.random() * 2 * Math.PI;
  }
  if (enemy.type4MineTime > 0) {
    enemy.type4MineTime -= dt;
    if (enemy.type4MineTime <= 0) layMine(enemy);
  }
  const isStopped = enemy.type4MineTime > 0;
  if (isStopped) headFor(enemy, enemy.attackPoint);
  else headFor(enemy, enemy.type4NextTarget ?? placeAt(enemy, enemy.moveDelta.x, enemy.moveDelta.y));
  if (enemy.equipDestroyTime > 0 || enemy.catchHoldTime >= 0) return;
  stride(enemy, dt);
  walkOn(enemy);
};

function hasArrived({ type4NextTarget: place, attackPoint, disSqrFromRole }: Enemy): boolean {
  return place ? distanceSqr(place, attackPoint) <= PLACE_NEAR_SQR : disSqrFromRole <= HERO_NEAR_SQR;
}

function layMine(enemy: Enemy): void {
  const { game, attackPoint } = enemy;
  const { role } = game.hero;
  enemy.s.play('walk');
  game.enemyBullets.createEnemyBullet(enemy, attackPoint.x, attackPoint.y, role.x, role.y);
  enemy.type4Dir = game.engine.random() * 2 * Math.PI;
  // Wider and wider turns until a place is free.
  for (let wider = 0; wider <= 2 * Math.PI; wider += 0.12) {
    enemy.type4Dir += wider;
    const place = placeAt(enemy, attackPoint.x - role.x, attackPoint.y - role.y);
    enemy.type4NextTarget = place;
    if (!game.ground.isPointInBlockArea(place.x, place.y)) return;
  }
}

/** A place around the hero, turned from the given direction by the enemy's own angle. */
function placeAt(enemy: Enemy, x: number, y: number): ReturnType<typeof turn> {
  const way = turn(x, y, enemy.type4Dir);
  return besideHero(enemy, way.x, way.y);
}
