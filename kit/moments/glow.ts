import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

const TURN_MS = 15_000;
const BREATH_MS = 500;

/** Lets the rays behind a prize turn and its sparks breathe, for as long as the screen is open. */
export function glow(screen: { readonly engine: Engine }, rays: Area, sparks?: Area): void {
  const { tweens } = screen.engine;
  tweens.clear(rays);
  tweens.repeat(rays, { angle: 0 }, { angle: 360 }, TURN_MS, screen);
  if (!sparks) return;
  tweens.clear(sparks);
  sparks.alpha = 0;
  tweens.swing(sparks, [{ alpha: 1 }, { alpha: 0 }], BREATH_MS, { owner: screen });
}
