import type { Area } from '#engine/controls/area';
import type { PageBase } from '../../framework/page-base';

const TURN_MS = 15000;

/** Lets rays turn slowly, for as long as the page is open. */
export function turn({ engine }: PageBase, light: Area): void {
  engine.tweens.clear(light);
  light.angle = 0;
  engine.tweens.line(
    light,
    [
      { to: { angle: 360 }, ms: TURN_MS },
      { to: { angle: 0 }, ms: 1 },
    ],
    { loop: true },
  );
}

/** Lets the rays behind a prize turn and its sparks breathe. */
export function glow(page: PageBase, light: Area, star: Area): void {
  const { tweens } = page.engine;
  turn(page, light);
  tweens.clear(star);
  star.alpha = 0;
  tweens.line(
    star,
    [
      { to: { alpha: 1 }, ms: 500 },
      { to: { alpha: 0 }, ms: 500 },
    ],
    { loop: true },
  );
}

export function dim({ engine }: PageBase, light: Area, star: Area): void {
  for (const part of [light, star]) engine.tweens.clear(part);
}
