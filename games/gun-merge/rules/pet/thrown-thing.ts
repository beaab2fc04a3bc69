/*
 * Carries a thrown thing from the pet to one enemy. It stays unseen for the first 0.3 seconds,
 * then moves along a straight ground line that is redrawn towards the enemy at each step, with the
 * arc added on top for the picture alone. The hit goes through the pet, which decides on slowing
 * and damage.
 */
import type { Point } from '../../tables/records';
import { Body } from '../body';
import type { Enemy } from '../enemies/enemy';
import type { Pet } from './pet';
import type { PetBullet } from './pet-bullet';

/** Pixels a second. */
const SPEED = 300;
const ARC = 100;
/** Degrees a second. */
const SPIN = 200;

/** Flies in an arc to an enemy, wherever it walks meanwhile. */
export class ThrownThing implements PetBullet {
  readonly s: Body;
  readonly res: string;
  private castTime = 0.3;
  private time = 0;
  private readonly duration: number;
  private readonly fromPos: Point;
  private targetPos: Point;

  constructor(
    private readonly pet: Pet,
    private readonly enemy: Enemy,
  ) {
    const { config, s: thrower } = pet;
    this.res = config.bltRes;
    const side = thrower.scale.x > 0 ? 1 : -1;
    const { x, y } = { x: thrower.x - 22 * side, y: thrower.y - 75 };
    this.fromPos = { x, y };
    this.targetPos = middleOf(enemy);
    // Fixed at the throw: 150 pixels take half a second. If the enemy walks away, the thing flies
    // faster, not longer.
    this.duration = Math.hypot(this.targetPos.x - x, this.targetPos.y - y) / SPEED;
    this.s = new Body(x, y, 0.85);
    this.s.scale.x *= side;
    this.s.isSeen = false;
  }

  step(dt: number): boolean {
    this.castTime -= dt;
    if (this.castTime > 0) return true;
    this.time += dt;
    // Once the enemy is dead, the last point stays the target; the thing still lands there but
    // hits nobody.
    if (this.enemy.hp > 0) this.targetPos = middleOf(this.enemy);
    // Landing is checked before the division below, so a duration of 0 can't reach it.
    if (this.time >= this.duration) {
      this.land();
      return false;
    }
    const way = this.time / this.duration;
    const { fromPos: from, targetPos: to, s } = this;
    const ground = { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way };
    // Highest halfway, where the sine is 1 and the thing is 100 pixels above its shadow.
    s.put(ground.x, ground.y - ARC * Math.sin(Math.PI * way));
    s.shadow = ground;
    s.isSeen = true;
    s.angle += SPIN * dt;
    return true;
  }

  private land(): void {
    const { game, config } = this.pet;
    const { x, y } = this.targetPos;
    if (this.enemy.hp > 0) this.pet.hit(this.enemy);
    game.effects.play(config.slowTime > 0 ? 'jbhc_blue' : 'jbhc', x, y, { scale: 0.5 });
  }
}

const middleOf = ({ s, config }: Enemy): Point => ({ x: s.x, y: s.y - config.colliderH / 2 });
