/*
 * Drives a pet's behaviour with one function per state, looked up by pet.status at every update.
 * With no enemy in range it alternates between standing and strolling near the hero; with one it
 * gives chase, attacks in bouts, and then goes on or falls back to idle, where it may pick a new
 * target. The functions keep nothing themselves: status, timers and target live on the pet, so a
 * change of status must also set the timers that the next state counts down. A summoning pet stays
 * in its one state.
 */
import { distanceSqr } from '../../shell/geometry';
import type { Point } from '../../tables/records';
import { CalledBomb } from './called-bomb';
import type { Pet } from './pet';
import { ThrownThing } from './thrown-thing';

export const IDLE = 0;
const WANDER = 1;
const CHASE = 2;
const BITE = 3;
const THROW = 4;
export const SUMMON = 5;

const THROWER = 1;
const LONGEST_CHASE = 10;
const ARRIVED_SQR = 25;
/** Pixels aside in a step from which it turns. */
const ASIDE = 0.3;

type State = (pet: Pet, dt: number) => void;

export const states: Record<number, State> = {
  [IDLE]: idle,
  [WANDER]: wander,
  [CHASE]: chase,
  [BITE]: bite,
  [THROW]: throwThings,
  [SUMMON]: summon,
};

function backToIdle(pet: Pet): void {
  pet.targetEnemy = null;
  pet.status = IDLE;
  pet.statusTime = 1 + pet.game.engine.random();
  pet.s.play('idle');
}

/** Looks for an enemy, and takes a walk when there is none. */
function idle(pet: Pet, dt: number): void {
  const { game, config, s } = pet;
  const nearest = game.enemies.ENEMY_NEAREST_FROM_PET;
  if (nearest && nearest.disSqrFromPet < config.scanDisSqr) {
    pet.targetEnemy = nearest;
    pet.status = CHASE;
    pet.statusTime = LONGEST_CHASE;
    s.play('walk');
    return;
  }
  // A new pet starts with 0 seconds left, so without an enemy it sets out at its first step.
  pet.statusTime -= dt;
  if (pet.statusTime >= 0) return;
  pet.targetPos = game.ground.getRandomPointAroundRole(config.disToMaster);
  pet.status = WANDER;
  s.play('walk');
}

function wander(pet: Pet, dt: number): void {
  const { s, targetPos } = pet;
  const hasArrived = distanceSqr(targetPos, s) < ARRIVED_SQR;
  const step = stepTo(pet, targetPos, dt);
  // A stroll that meets an obstacle is given up; after a pause idle draws another point.
  if (hasArrived || pet.isHeldUp(step)) backToIdle(pet);
  else walk(pet, step);
}

function chase(pet: Pet, dt: number): void {
  const { config, s, targetEnemy } = pet;
  pet.statusTime -= dt;
  if (!targetEnemy || targetEnemy.hp <= 0 || pet.statusTime < 0) {
    backToIdle(pet);
    return;
  }
  if (pet.isNear(targetEnemy)) {
    pet.status = config.type === THROWER ? THROW : BITE;
    // The first attack comes at the next update. With an attackFreq of 2 the bout lasts 2.1
    // seconds, just enough for a second bite at 2.
    pet.attackTime = 0;
    pet.statusTime = boutOf(pet);
    if (pet.status === BITE) s.play('attack');
    return;
  }
  const step = stepTo(pet, targetEnemy.s, dt);
  // The result is ignored on purpose: the call has already taken the blocked part out of step, and
  // the pet slides along with what is left.
  pet.isHeldUp(step);
  walk(pet, step);
}

function bite(pet: Pet, dt: number): void {
  const { game, config, s, targetEnemy } = pet;
  pet.statusTime -= dt;
  if (pet.statusTime < 0) {
    // attackTime is left alone, so a new bout keeps the rhythm of the bites.
    if (targetEnemy && targetEnemy.hp > 0 && pet.isNear(targetEnemy)) pet.statusTime = boutOf(pet);
    else backToIdle(pet);
    return;
  }
  pet.attackTime -= dt;
  if (pet.attackTime > 0 || !targetEnemy) return;
  pet.attackTime = config.attackFreq;
  pet.hit(targetEnemy);
  if (targetEnemy.hp > 0) game.effects.play('a04_dj_xrz', targetEnemy.s.x, s.y - 30, { scale: 1.5 });
}

function throwThings(pet: Pet, dt: number): void {
  const { game, config, targetEnemy } = pet;
  const lives = targetEnemy !== null && targetEnemy.hp > 0;
  pet.statusTime -= dt;
  if (pet.statusTime < 0) {
    // Half of the time it looks for another one.
    if (lives && game.engine.random() < 0.5 && pet.isNear(targetEnemy)) pet.statusTime = boutOf(pet);
    else backToIdle(pet);
    return;
  }
  pet.attackTime -= dt;
  if (pet.attackTime > 0) return;
  pet.attackTime = config.attackFreq;
  if (!lives) {
    backToIdle(pet);
    return;
  }
  pet.s.play('attack', { loop: false, again: true });
  // Replaces the rest of the bout: one second after each throw the pet decides anew whether to
  // stay with this enemy.
  pet.statusTime = 1;
  pet.face(targetEnemy.s.x > pet.s.x);
  pet.bltArr.push(new ThrownThing(pet, targetEnemy));
}

function summon(pet: Pet, dt: number): void {
  pet.attackTime -= dt;
  // The timer runs on below 0 while the hero is down, so the next bomb comes as soon as the pet
  // may hurt again.
  if (pet.attackTime > 0 || !pet.mayHurt) return;
  pet.attackTime = pet.config.attackFreq;
  pet.bltArr.push(new CalledBomb(pet));
}

/** How long it goes on attacking before it looks again. */
const boutOf = ({ config }: Pet): number => (config.attackFreq > 1 ? config.attackFreq + 0.1 : 1);

function stepTo({ s, config }: Pet, { x, y }: Point, dt: number): Point {
  const [dx, dy] = [x - s.x, y - s.y];
  // The 1 avoids dividing by 0 when the pet stands on its target. With 30 and 40 pixels to go, a
  // speed of 100 and a dt of 0.1, share is 10 / 50 = 0.2 and the step is (6, 8).
  const share = (dt * config.speed) / (Math.hypot(dx, dy) || 1);
  return { x: dx * share, y: dy * share };
}

function walk(pet: Pet, { x, y }: Point): void {
  const { s } = pet;
  // Along a fence, or straight up and down, it would turn from side to side at every step.
  if (Math.abs(x) > ASIDE) pet.face(x > 0);
  s.put(s.x + x, s.y + y);
}
