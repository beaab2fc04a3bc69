import type { BaseBullet } from '../rules/battle/bullets/base-bullet';
import type { Point } from '../shell/places';
import { numbers } from '../tables/numbers';

const FLIGHT_MS = 300;
const SIZE = 0.4;

/** A piece of a bullet that has burst. It is only seen: its damage is dealt at once. */
export interface Fragment {
  readonly picture: string;
  readonly from: Point;
  readonly to: Point;
  readonly scale: number;
  readonly ms: number;
}

/** Where the fragments of this bullet fly, and their impacts. No bullet of the table bursts like this. */
export function createChildBullet(bullet: BaseBullet): readonly Fragment[] {
  const { cfg, game, x, y } = bullet;
  const { confings, effects, engine } = game;
  const [count = 0, distance = 0, id = 0] = numbers(cfg.split);
  const row = confings.getBulletById(id);
  if (!row) return [];
  return Array.from({ length: count }, () => {
    const angle = 2 * Math.PI * engine.random();
    const way = distance * engine.random();
    const to = { x: x + way * Math.cos(angle), y: y + way * Math.sin(angle) };
    engine.timers.after(game.effects, FLIGHT_MS, () => effects.play(row.effect_Hit, to, { scale: SIZE }));
    return { picture: `plant/${row.pic}`, from: { x, y }, to, scale: SIZE, ms: FLIGHT_MS };
  });
}
