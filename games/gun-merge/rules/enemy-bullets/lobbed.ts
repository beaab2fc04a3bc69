import type { Enemy } from '../enemies/enemy';
import { hatch } from '../enemies/last-breath';
import type { BulletKind, EnemyBullet } from './enemy-bullet';
import { splash } from './splash';

/** It lands when it is as near to its target as this. */
const LANDED_SQR = 200;
const ARC = 100;
/** While so many live in the demonstration, no child comes. */
const CROWD = 12;

/** How something flies through the air: its size, its pace, and how fast it turns. */
interface Flight {
  scale: number;
  pace: number;
  /** Degrees a second. */
  spin: number;
}

/** One step along the ground; the thing itself flies in an arc above. Returns whether it lands. */
function fly(bullet: EnemyBullet, dt: number, { scale, pace, spin }: Flight): boolean {
  const { currLinePos: at, target, totalDisSqr, s, rotaDir, config } = bullet;
  const [x, y] = [target.x - at.x, target.y - at.y];
  const left = x * x + y * y;
  const way = dt * config.bltSpeed * pace;
  if (left < LANDED_SQR) return true;
  if (way * way >= left) {
    // A fast one would jump over its target.
    [at.x, at.y] = [target.x, target.y];
    s.put(target.x, target.y);
    return true;
  }
  const rise = Math.sin(Math.PI * (1 - left / totalDisSqr));
  const share = way / Math.sqrt(left);
  at.x += x * share;
  at.y += y * share;
  s.put(at.x, at.y - ARC * rise);
  s.angle += rotaDir * spin * dt;
  s.resize(scale * (1 + 0.2 * rise));
  return false;
}

function takeOff(bullet: EnemyBullet): void {
  bullet.s.shadow = bullet.currLinePos;
}

/** Hurts the hero if he stands where it comes down. */
const weapon = (flight: (bullet: EnemyBullet) => Flight): BulletKind => ({
  begin: takeOff,

  step(bullet, dt) {
    if (!fly(bullet, dt, flight(bullet))) return false;
    bullet.hit(bullet.currLinePos);
    return true;
  },

  end: splash,
});

export const lobbedShell = weapon(({ enemy }) => ({ scale: enemy.isKeyEnemy ? 4 : 1.7, pace: 1, spin: 900 }));
export const lobbedThing = weapon(() => ({ scale: 1, pace: 1, spin: 500 }));

/** A small zombie that is thrown, and grows where it lands. */
export const thrownChild: BulletKind = {
  begin: takeOff,
  step: (bullet, dt) => fly(bullet, dt, { scale: sizeOf(bullet), pace: 1, spin: 500 }),
  end(bullet) {
    const child = bearChild(bullet);
    if (child) hatch(child, child.s);
  },
};

/** A small zombie that jumps, and goes for the hero as soon as it lands. */
export const jumpingChild: BulletKind = {
  begin(bullet) {
    takeOff(bullet);
    bullet.s.play('jump', { loop: false });
    lookAt(bullet, bullet.target.x);
  },

  step(bullet, dt) {
    const hasLanded = fly(bullet, dt, { scale: sizeOf(bullet), pace: 0.6, spin: 0 });
    lookAt(bullet, bullet.game.hero.role.x);
    return hasLanded;
  },

  end(bullet) {
    const child = bearChild(bullet);
    // It was seen all the way.
    if (child) child.fadesIn = false;
  },
};

/** Figures are drawn facing left. */
function lookAt({ s }: EnemyBullet, x: number): void {
  s.scale.x = x > s.x ? -s.scale.y : s.scale.y;
}

/** As large as the enemy that comes of it. */
function sizeOf({ game, config, enemy }: EnemyBullet): number {
  const child = game.tables.enemy.getConfig(config.childId);
  return (child?.scale ?? 1) * (enemy.isKeyEnemy ? 1.5 : 1);
}

function bearChild({ game, config, enemy, s }: EnemyBullet): Enemy | null {
  // Behind an unclaimed result, and at home around a weak gun, the crowd would grow for ever.
  if (game.gameStatus === 1 ? game.isFinish : game.enemies.getEnemyCnt() >= CROWD) return null;
  const child = game.enemies.createEnemy(config.childId, s.x, s.y, enemy.isKeyEnemy);
  if (child) child.isKeyEnemyChild = enemy.isKeyEnemy;
  return child;
}
