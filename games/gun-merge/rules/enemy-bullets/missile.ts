import { distanceSqr } from '../../shell/geometry';
import type { Point } from '../../tables/records';
import type { BulletKind, EnemyBullet } from './enemy-bullet';
import { splash } from './splash';

/** It gives up this far from the hero. */
const LOST_SQR = 200000;
/** Degrees a second. */
const SPIN = 1500;

/** Flies straight on and hits the hero wherever it meets him. */
export const missile: BulletKind = {
  begin({ s }) {
    s.shadow = s;
  },

  step(bullet, dt) {
    const { s, config, rotaDir, game } = bullet;
    const before = { x: s.x, y: s.y };
    const { x, y } = directionOf(bullet);
    s.put(s.x + x * dt * config.bltSpeed, s.y + y * dt * config.bltSpeed);
    s.angle += rotaDir * SPIN * dt;
    return bullet.hit(before) || distanceSqr(game.hero.role, before) > LOST_SQR;
  },

  end: splash,
};

function directionOf({ currLinePos: start, target, totalDisSqr }: EnemyBullet): Point {
  const length = Math.sqrt(totalDisSqr) || 1;
  return { x: (target.x - start.x) / length, y: (target.y - start.y) / length };
}
