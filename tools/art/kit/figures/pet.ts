/*
 * Turns one row of colours and options into a puppet of seven parts. The drawings are built first
 * as plain SVG strings: one ear serves both sides, and two leg pictures, a darkened and a normal
 * one, serve four legs. They are then hung on bones in painting order, tail and far legs first,
 * head last. The table of pets at the end holds only such rows, so a new pet needs no new drawing
 * code.
 */
import {
  at,
  type Color,
  cluster,
  ellipse,
  flat,
  type Points,
  points,
  ramp,
  rrect,
  type Svg,
  soft,
  stroke,
  vol,
} from '../draw';
import { brightEye } from './bright-eye';
import { type PetBone, type Puppet, puppet } from './parts';

/**
 * Outlines around the ear's joint at (0, 0), with y growing downwards: `point` and `round` rise
 * above it, while `flop` hangs down to y 26.
 */
const EARS = {
  point: '-10 4, -14 -16, -6 -34 .1, 8 -20, 14 2',
  flop: '-12 0, -20 -10, -30 10, -24 26, -10 16, 6 2',
  round: '-12 4, -18 -10, -6 -22, 10 -18, 12 2',
} satisfies Record<string, Points>;

export interface PetLook {
  fur: Color;
  /**
   * Also colours the muzzle, the tip of the tail and the blaze, and the paws too unless `paw` is
   * given.
   */
  belly?: Color;
  paw?: Color;
  ear?: keyof typeof EARS;
  inEar?: Color;
  /** A dark band across the eyes. */
  mask?: Color;
  /** A pale stripe between the eyes. */
  blaze?: boolean;
  /** Stripes on the tail. */
  rings?: Color;
  /**
   * Always worn: leaving it out gives the default red, not a bare neck.
   */
  scarf?: Color;
  iris?: Color;
  /** Upon the head, whose joint is at the neck and whose crown lies at y -62. */
  hat?: Svg;
}

/** A toy on four legs that looks to the right. */
export function pet(o: PetLook): Puppet<PetBone> {
  // The order matters, since `paw` falls back on the `belly` already filled in before it.
  const { fur, belly = '#fff3df', paw = belly, inEar = '#ff9aa8', iris = '#7a4a2a', scarf = '#ff5a4a' } = o;
  const shape = points(EARS[o.ear ?? 'point']);
  // The inner ear is the same outline at half width and 0.55 of the height, moved up by 2. The tip
  // of `point` at (-6, -34) thus lands at (-3, -20.7), and a new shape gets its inner ear for
  // free.
  const ear =
    vol(shape, fur, { soft: 5 }) +
    flat(
      shape.map(([x, y, k]) => [x * 0.5, y * 0.55 - 2, k]),
      inEar,
      'opacity=".8"',
    );
  const leg = (color: Color): Svg =>
    vol('-8 -6, 8 -6, 8 12, 12 20, -8 20, -8 10', color, { soft: 4, inside: flat(rrect(-14, 12, 40, 20, 2), paw) });
  // Later layers cover earlier ones: the muzzle lies over the lower edge of the mask, and the
  // blaze runs across both.
  const skull = vol('0 -62, 32 -54, 44 -28, 36 -4, 10 6, -18 4, -40 -8, -44 -30, -30 -54', fur, {
    soft: 11,
    inside:
      (o.mask ? flat('-50 -34, -20 -42, 6 -32, 30 -42, 54 -34, 50 -14, 20 -14, 6 -22, -20 -14, -50 -12', o.mask) : '') +
      flat('6 -22, 28 -12, 40 8, 6 14, -30 8, -16 -12', belly) +
      (o.blaze ? flat('0 -70, 12 -70, 14 -26, 2 -26', belly) : ''),
  });
  // The ears come before the skull so that it hides their roots, and the hat comes last so that it
  // covers them all.
  const head =
    at([-24, -44], ear) +
    at([22, -46, -1, 0, 1], ear) +
    skull +
    brightEye(-15, -28, 8.5, 11, iris, '#3a1a2e', 0.2) +
    brightEye(24, -28, 7.5, 10.5, iris, '#3a1a2e', 0.2) +
    stroke('M-2 -3Q5 5 10 -4Q16 4 23 -5', '#3a1a2e', 3) +
    flat('5 1, 15 0, 14 9, 9 12, 5 8', '#ff7a8a', 'stroke="#3a1a2e" stroke-width="2"') +
    vol('2 -14, 10 -17, 18 -14, 14 -7, 6 -7', '#4a2438', { soft: 2, line: 1.8 }) +
    soft(-28, -12, 9, 6, '#ff5a6a', 0.5) +
    soft(34, -13, 7, 6, '#ff5a6a', 0.5) +
    (o.hat ?? '');
  const tail = vol('6 6, -10 8, -34 -4, -46 -30, -34 -46 .3, -22 -30, -12 -16, 6 -8', fur, {
    soft: 7,
    inside:
      flat(ellipse(-40, -44, 18, 17), belly) + (o.rings ? stroke('M-44 -16L-24 -26M-30 0L-14 -16', o.rings, 8) : ''),
  });
  const body = vol('-36 -16, -14 -27, 18 -28, 38 -14, 36 6, 10 13, -20 12, -38 2', fur, {
    soft: 9,
    inside: flat('-30 6, 10 2, 44 4, 30 20, -20 20', belly),
  });
  // Joined to the head's part and drawn before it, so the scarf turns with the head and stays
  // behind the chin.
  const knot = cluster(['-26 -6 .3, 4 4, 34 -6 .3, 28 12, 4 18, -22 10', '-10 10, 12 12, 2 28 .1'], scarf, { soft: 4 });
  const [far, near] = [leg(ramp(fur).dark), leg(fur)];
  // With the hip 25 above the ground, near legs hang at y 4 and reach 20 further, to 24; far ones
  // end at 22, a little higher up the picture.
  return puppet<PetBone>(25, [
    { bone: 'tail', parent: 'hip', x: -30, y: -10, svg: tail },
    { bone: 'legBL', parent: 'hip', x: -14, y: 2, svg: far },
    { bone: 'legBR', parent: 'hip', x: 28, y: 2, svg: far },
    { bone: 'torso', parent: 'hip', x: 0, y: 0, svg: body },
    { bone: 'legFL', parent: 'hip', x: -24, y: 4, svg: near },
    { bone: 'legFR', parent: 'hip', x: 18, y: 4, svg: near },
    { bone: 'head', parent: 'torso', x: 26, y: -22, svg: knot + head },
  ]);
}

/** Pets that all games may use; a new one is a new row. */
export const pets = {
  fox: { fur: '#ff9440', inEar: '#7a3a3a', paw: '#6b3a3a', scarf: '#37b8c4' },
  panda: { fur: '#c98a6a', mask: '#7a4a4a', ear: 'round', rings: '#7a4a4a', scarf: '#5ac92f' },
  pup: { fur: '#e8c08a', ear: 'flop', blaze: true, scarf: '#f4493f' },
} satisfies Record<string, PetLook>;
