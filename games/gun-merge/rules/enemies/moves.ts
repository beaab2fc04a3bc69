import type { Point } from '../../tables/records';
import type { Enemy } from './enemy';

/** Enemies circle no closer to the hero than this. */
const CIRCLE_INNER_SQR = 150 ** 2;
/** How far from the hero an enemy walks past him, or lays its mines. */
const AROUND_HERO = 200;
/** Steps after which an enemy forgets on which side it went around the last obstacle. */
const FORGET_SIDE = 60;
/** An enemy that keeps this share of its pace slides along an obstacle. */
const SLIDING = 0.25;
/** Radians a second. */
const CIRCLE_SPEED = 0.52;

/** Turns counterclockwise, as it is seen. */
export function turn(x: number, y: number, angle: number): Point {
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  return { x: x * cos + y * sin, y: y * cos - x * sin };
}

/** A point at a distance from the hero, in the direction of x and y. */
export function besideHero(enemy: Enemy, x: number, y: number): Point {
  const { role } = enemy.game.hero;
  const length = Math.hypot(x, y) || 1;
  return { x: role.x + (x / length) * AROUND_HERO, y: role.y + (y / length) * AROUND_HERO };
}

/** Points the next move at a place. `stride` gives it its length. */
export function headFor({ moveDelta, attackPoint }: Enemy, { x, y }: Point): void {
  moveDelta.put(x - attackPoint.x, y - attackPoint.y);
}

/** Shortens the way ahead to what the enemy can do in this time. Its neighbours push it a little. */
export function stride({ moveDelta, config, push }: Enemy, dt: number, factor = 1): void {
  const length = Math.hypot(moveDelta.x, moveDelta.y) || 1;
  const way = (dt * config.speed * factor) / length;
  moveDelta.put(moveDelta.x * way + push.x, moveDelta.y * way + push.y);
}

/** Looks at the hero, unless it is frozen. Enemies are drawn facing left. */
export function faceHero({ s, game, attackPoint, size, iceDuration }: Enemy): void {
  if (iceDuration > 0) return;
  s.scale.x = game.hero.role.x > attackPoint.x ? -size : size;
}

/** Carries out the move. From now on the hit box stands at the enemy's feet. */
export function move({ s, moveDelta, refPoint }: Enemy): void {
  s.put(s.x + moveDelta.x, s.y + moveDelta.y);
  refPoint.put(s.x, s.y);
}

/** The whole last part of a step on foot: past obstacles, unless it keeps its course, with the eyes on the hero. */
export function walkOn(enemy: Enemy, keepsCourse = false): void {
  const { moveDelta, game, s } = enemy;
  const { x, y } = moveDelta;
  if (game.ground.calMoveBlockInfo(s, moveDelta) && !keepsCourse) goAround(enemy, x, y);
  faceHero(enemy);
  move(enemy);
}

/**
 * Something stands in the way. Most enemies slide along it. Where that leads nowhere, one walks on to the side to which
 * it slid, and keeps to that side until it has got past: else it would march on the spot for as long as the hero stays
 * where he is.
 */
function goAround(enemy: Enemy, x: number, y: number): void {
  const { moveDelta, game, s } = enemy;
  const { steps } = game.engine;
  if (steps - enemy.blockedAt > FORGET_SIDE) {
    if (slides(moveDelta, x, y)) return;
    enemy.detourSide = moveDelta.x * y - moveDelta.y * x >= 0 ? 1 : -1;
  }
  enemy.blockedAt = steps;
  moveDelta.put(enemy.detourSide * y, -enemy.detourSide * x);
  game.ground.calMoveBlockInfo(s, moveDelta);
  if (slides(moveDelta, x, y)) return;
  // Pushed into the thing itself, it walks out. From a dead end it turns back.
  if (game.ground.isPointInBlockArea(s.x, s.y)) moveDelta.put(x, y);
  else enemy.detourSide = enemy.detourSide === 1 ? -1 : 1;
}

/** Whether enough is left of the way that it wanted to go. */
const slides = (left: Point, x: number, y: number): boolean => Math.hypot(left.x, left.y) > SLIDING * Math.hypot(x, y);

/**
 * Circles around the place where the hero stood, for 5 to 10 seconds, once he is neither too near nor too far.
 * Until then the enemy closes in on a curve. Returns whether it circles.
 */
export function circle(enemy: Enemy, dt: number, outerSqr: number): boolean {
  const { game, attackPoint, moveDelta, disSqrFromRole, type3CircleDir } = enemy;
  const { role } = game.hero;
  const isNear = disSqrFromRole <= outerSqr && disSqrFromRole > CIRCLE_INNER_SQR;
  if (isNear && enemy.catchHoldTime <= 0 && enemy.type3CircleTime < 0) {
    enemy.type3CircleTime = 5 + 5 * game.engine.random();
    enemy.type3CirclePoint = { x: role.x, y: role.y };
    type3CircleDir.put(attackPoint.x - role.x, attackPoint.y - role.y);
  }
  enemy.type3CircleTime -= dt;
  const middle = enemy.type3CirclePoint;
  if (!middle || enemy.type3CircleTime < 0) {
    // Half of them pass the hero on one side, half on the other.
    const side = enemy.id % 2 === 0 ? 1 : -1;
    headFor(enemy, besideHero(enemy, side * moveDelta.y, -side * moveDelta.x));
    stride(enemy, dt);
    return false;
  }
  const next = turn(type3CircleDir.x, type3CircleDir.y, CIRCLE_SPEED * dt);
  const point = { x: middle.x + next.x, y: middle.y + next.y };
  if (!game.ground.isPointInBlockArea(point.x, point.y)) type3CircleDir.put(next.x, next.y);
  headFor(enemy, point);
  return true;
}
