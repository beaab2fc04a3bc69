/*
 * Draws things that figures wear or carry, as SVG strings without any shared state. The ring comes
 * in two pieces for two slots of `Wear`, because the torso has to be painted between them. Pan,
 * pillow and sign are drawn upright around their own origin, then shifted and turned into the
 * hand. The tyre instead stays centred on (0, 0) and scales with its radius; its sixteen treads,
 * 22.5 degrees apart, make one full turn.
 */
import { at, bead, type Color, cluster, ellipse, flat, poly, rrect, type Svg, stroke, vol } from '../draw';
import type { Wear } from './look';

/** A swim ring; its back half lies behind the torso. */
export function ring(color: Color, stripes: Color): Pick<Wear, 'back' | 'belt'> {
  // Seven stripes that fan out downwards: for i = 2 the middle moves from x 48 at the top to 52 at
  // the bottom, and the width grows from 12 to 16, which suggests the curve of the ring.
  const bands = [-3, -2, -1, 0, 1, 2, 3].map((i) =>
    poly([
      [i * 24 - 6, -44],
      [i * 24 + 6, -44],
      [i * 26 + 8, 6],
      [i * 26 - 8, 6],
    ]),
  );
  // Only the front piece gets the stripes. Both pieces are needed together: `back` is painted
  // before the torso and `belt` after it.
  return {
    back: vol('-52 -28, -30 -40, 0 -43 | 0 -20', color, { soft: 6 }),
    belt: vol('-56 -28, -46 -33, -30 -25, 0 -21 | 54 -10, 32 2, 0 6, -32 2, -54 -10', color, {
      soft: 7,
      inside: flat(bands.join(''), stripes),
    }),
  };
}

// Held in the near hand, with the grip at (0, 0) ----------------------------------

export const pan = (): Svg =>
  at(
    [-2, 40, 1, 64],
    vol(rrect(-5, -8, 10, 44, 5), '#a0552f', { soft: 4 }) +
      vol(ellipse(0, 60, 27), '#5d6487', { soft: 8 }) +
      vol(ellipse(0, 60, 19), '#454b6e', { soft: 5, line: 0, glow: 0.1 }) +
      cluster([ellipse(-3, 58, 12, 10), ellipse(6, 64, 9, 8)], '#fffdf5', { soft: 3, line: 1.5, seam: 0 }) +
      vol(ellipse(0, 60, 5), '#ffb400', { soft: 3, line: 0 }),
  );

/**
 * Drawn around its own middle, then moved 46 down so that it hangs below the grip, and tilted by
 * 20 degrees.
 */
export const pillow = (): Svg =>
  at(
    [-4, 46, 1, 20],
    vol('-30 -26 .3, 0 -21, 30 -26 .3, 26 0, 31 24 .3, 0 20, -31 24 .3, -26 0', '#fdf1dc', {
      soft: 9,
      inside: stroke('M-14 -30V30M2 -30V30M18 -30V30', '#a9d4f2', 5),
    }),
  );

/** A street sign for a club. */
export const signClub = (degrees = -36): Svg =>
  at(
    [0, 40, 1, degrees],
    vol(rrect(-6, -150, 12, 200, 5), '#b9c3dd', { soft: 4 }) +
      vol(poly('-24 -206, 24 -206, 56 -174, 56 -130, 24 -98, -24 -98, -56 -130, -56 -174'), '#f4493f', {
        soft: 9,
        inside: stroke(
          poly('-20 -198, 20 -198, 48 -170, 48 -134, 20 -106, -20 -106, -48 -134, -48 -170'),
          '#ffffff',
          5,
        ),
      }) +
      vol(ellipse(0, -156, 21, 19), '#ffffff', { soft: 5, line: 0 }) +
      vol(rrect(-11, -142, 22, 13, 4), '#ffffff', { soft: 3, line: 0 }) +
      flat(ellipse(-8, -155, 5.5, 6.5) + ellipse(8, -155, 5.5, 6.5), '#c42a35') +
      stroke('M-4 -139V-130M4 -139V-130', '#c42a35', 2.5) +
      stroke('M30 -200L22 -186L32 -178L24 -166', '#5a1030', 3),
  );

/** A tyre, for the shoulder or to roll. */
export const tyre = (r = 34): Svg =>
  vol(ellipse(0, 0, r, r * 0.92), '#4a4668', {
    soft: 8,
    inside: Array.from({ length: 16 }, (_, i) =>
      at([0, 0, 1, i * 22.5], stroke(`M0 ${-r - 2}V${-r + 7}`, '#2a2342', 5)),
    ).join(''),
  }) +
  vol(ellipse(0, 0, r * 0.52, r * 0.47), '#cfd6ea', { soft: 5, line: 3 }) +
  bead(0, 0, r * 0.2, '#ffbe2e', { soft: 3 });
