import type { Point } from '../../tables/records';
import type { Enemy } from './enemy';
import { ENEMY_TYPE } from './enemy-type';

/** The ground that a figure takes up, as seen from above at a slant. */
const WIDTH = 66;
const DEPTH = 38;
/** In each step, the share of an overlap that is resolved, and of the way back to the enemy's own place. */
const SHOVE = 0.07;
const HOMESICK = 0.02;
/** None is drawn farther from its place than this: bullets must seem to hit it. */
const FARTHEST = 42;

/**
 * All enemies that chase the hero end up on the same few pixels. They are drawn as a crowd instead, side by side and
 * not on top of him; where they stand by the rules stays as it is.
 */
export function giveRoom(enemies: readonly Enemy[], hero: Point): void {
  const crowd = enemies.filter(({ isActive, config }) => isActive && config.type !== ENEMY_TYPE.flyer);
  for (const [i, { drawn }] of crowd.entries()) {
    const { aside } = drawn;
    for (let k = 0; k < i; k++) {
      const other = crowd[k]!.drawn;
      const way = missing(drawn, other);
      aside.x += way.x;
      aside.y += way.y;
      other.aside.x -= way.x;
      other.aside.y -= way.y;
    }
    const way = missing(drawn, hero);
    aside.x += way.x;
    aside.y += way.y;
  }
  for (const { drawn } of crowd) {
    const { aside } = drawn;
    const keep = (1 - HOMESICK) * Math.min(1, FARTHEST / (Math.hypot(aside.x, aside.y) || 1));
    aside.x *= keep;
    aside.y *= keep;
  }
}

/** How far the first is moved away from the second in this step. */
function missing(first: Point, second: Point): Point {
  // Of two on the very same spot the first goes to the right.
  const x = (first.x - second.x) / WIDTH || 0.01;
  const y = (first.y - second.y) / DEPTH;
  const distance = Math.hypot(x, y);
  const share = Math.max(0, SHOVE * (1 / distance - 1));
  return { x: share * x * WIDTH, y: share * y * DEPTH };
}
