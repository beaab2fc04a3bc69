import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

const TURN_MS = 15_000;
const BREATH_MS = 600;

/** Lets the rays behind a prize turn and its sparks breathe, for as long as the screen is open. */
export function glow(screen: { readonly engine: Engine }, rays: Area, sparks?: Area): void {
  const { tweens } = screen.engine;
  const loop = { loop: true, owner: screen } as const;
  tweens.clear(rays);
  rays.angle = 0;
  const turn = [
    { to: { angle: 360 }, ms: TURN_MS },
    { to: { angle: 0 }, ms: 1 },
  ];
  tweens.line(rays, turn, loop);
  if (!sparks) return;
  tweens.clear(sparks);
  sparks.alpha = 0.1;
  const breath = [
    { to: { alpha: 1 }, ms: BREATH_MS },
    { to: { alpha: 0.1 }, ms: BREATH_MS },
  ];
  tweens.line(sparks, breath, loop);
}
