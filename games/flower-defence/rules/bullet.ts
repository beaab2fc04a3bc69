/*
 * Moves a bullet towards one target, aiming anew each frame because the target may walk. Speed
 * times elapsed milliseconds gives the step. The flight ends with a strike close to the aim, or
 * without one when the target has left the list or has no life left.
 */
import type { Random } from '#engine/seams/random';
import type { Buffs } from '../player/buffs';
import { defs, type Point } from '../shell/game-def';
import { strike } from './blows';
import type { Enemy } from './enemy';
import { Entity } from './entity';
import { ZOMBIE_SCALE } from './measures';
import type { Plant } from './plant';

/** The longest tail. */
const TAIL = 130;

export interface Air {
  readonly buffs: Buffs;
  readonly bullets: { RemoveEntityFromView(bullet: Bullet): void };
  readonly engine: { readonly random: Random };
}

/** Flies after one zombie, and hits no other. */
export class Bullet extends Entity {
  /** How far it has flown. */
  private moved = 0;

  constructor(
    readonly From: Plant,
    private readonly target: Enemy,
    muzzle: Point,
    private readonly parts: Air,
  ) {
    super(defs.Bullet);
    this.x = muzzle.x;
    this.y = muzzle.y;
  }

  get tail(): number {
    return Math.min(TAIL, this.moved);
  }

  override UpdateFrame(ms: number): void {
    const { target, parts } = this;
    if (!target.isInViewList || target.CurHp <= 0) {
      parts.bullets.RemoveEntityFromView(this);
      return;
    }
    // The aim lies half the scaled height above the target's y.
    const aim = { x: target.x, y: target.y - (target.height / 2) * ZOMBIE_SCALE };
    const [dx, dy] = [aim.x - this.x, aim.y - this.y];
    const far = Math.hypot(dx, dy);
    const step = this.From.config.Bulletspeed * ms;
    this.moved += step;
    // At distance zero the division would give NaN and spoil the position.
    if (far > 0) {
      this.x += (dx / far) * step;
      this.y += (dy / far) * step;
      // It is drawn flying to the left.
      this.angle = Math.atan2(-dy, -dx);
    }
    // Measured after the step: with 50 to go, a step of 25 and a width of 90, the 25 left are
    // within 30, so it hits.
    if (Math.hypot(aim.x - this.x, aim.y - this.y) > target.width / 3) return;
    strike(parts, target, this.From.config);
    parts.bullets.RemoveEntityFromView(this);
  }
}
