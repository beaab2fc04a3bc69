import type { Area } from '#engine/controls/area';
import type { PageBase } from '../../framework/page-base';

const TURN_MS = 15000;

/** Lets the rays behind a prize turn and its sparks breathe, for as long as the page is open. */
export function glow({ engine }: PageBase, light: Area, star: Area): void {
  const { tweens } = engine;
  for (const part of [light, star]) tweens.clear(part);
  light.angle = 0;
  star.alpha = 0;
  tweens.line(
    light,
    [
      { to: { angle: 360 }, ms: TURN_MS },
      { to: { angle: 0 }, ms: 1 },
    ],
    { loop: true },
  );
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
