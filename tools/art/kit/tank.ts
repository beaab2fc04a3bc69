/*
 * Draws a toy tank as one SVG text by stacking shaded bodies; the barrel's length and the colours
 * vary, everything else sits at fixed coordinates above y = 0.
 */
import { at, type Color, ellipse, flat, ramp, rrect, type Svg, shadow, smooth, stroke, vol } from './draw';
import { barrel, bolt } from './guns/modules';

interface TankLook {
  metal?: Color;
  trim?: Color;
  /** Length of the barrel. */
  long?: number;
}

/** A toy tank that faces left and stands on (0, 0). Its gun and colours tell the level. */
export function tank(color: Color, { metal = '#8f9bc4', trim = '#ffcf3f', long = 62 }: TankLook = {}): Svg {
  const { dark } = ramp(color);
  const wheels = [-54, -18, 18, 54].map(
    (x) => vol(ellipse(x, -18, 13), '#5a6390', { soft: 4, line: 2.8 }) + bolt(x, -18, 4.5, trim),
  );
  // Twelve marks, 13 apart from x = -70 to 73, on both long edges of the track; they stick out by
  // 2 above and below, so they go in as its inside.
  const links = Array.from({ length: 12 }, (_, i) => `M${-70 + i * 13} -40v8M${-70 + i * 13} -6v8`).join('');
  // Order is depth: the wheels span y -31 to -5, within the track, which would hide them if it
  // came later.
  return (
    shadow(96, 0, 2) +
    at(-30, -58, 1.15, barrel(0, long, 11, metal, { rings: [0.3, 0.62], ring: trim, flare: 5 })) +
    vol(smooth('-36 -72 .4, -30 -112, 0 -122, 34 -112, 40 -72 .4'), color, {
      soft: 9,
      inside: flat(rrect(-60, -84, 120, 9), trim),
    }) +
    vol(smooth('-16 -120 .3, -12 -134 .5, 16 -134 .5, 20 -120 .3'), dark, { soft: 4 }) +
    vol(smooth('-84 -40 .3, -70 -72 .4, 66 -74 .4, 84 -40 .3'), color, {
      soft: 9,
      inside: flat(rrect(-90, -50, 180, 14), dark),
    }) +
    vol(rrect(-76, -38, 152, 38, 19), '#4a4f74', { soft: 6, inside: stroke(links, '#2b2f52', 4) }) +
    wheels.join('') +
    bolt(-58, -60, 4.5, '#fff6c0')
  );
}
