/*
 * Paints grounds as SVG strings: a base colour, then large pale patches, small scattered things
 * and, for `ground`, a fine grain on top. The amounts grow with the area, so a larger ground is as
 * densely strewn as a small one. All chance comes from one seeded stream per picture, which makes
 * the result repeatable. It also means that one more or one less call to `random` changes
 * everything drawn after it.
 */
import { type Random, seeded } from '#engine/seams/random';
import { at, type Color, define, ellipse, flat, mix, type Point, ramp, rrect, type Svg, smooth, stroke } from '../draw';

// Grounds are seen from above at a slant: a circle on them is half as high as wide.
// They stay pale and calm; patches differ by a few per cent only, so that figures stand out.

/** How many of a thing lie on 512 x 512 units, and how one looks. */
type Bits = readonly (readonly [count: number, draw: (random: Random) => Svg])[];

export interface GroundLook {
  readonly base: Color;
  /**
   * Used in turn, not by chance: the first patch takes the first colour, and the list starts again
   * at its end. It must not be empty.
   */
  readonly patches: readonly Color[];
  /** Strength of the fine grain, 0.05 to 0.08. */
  readonly grain: number;
  /**
   * Painted in this order, so later entries may lie on top of earlier ones.
   */
  readonly bits: Bits;
}

/**
 * Needs a list with at least one entry; for an empty one it would return undefined in spite of its
 * type.
 */
const pick = <T>(random: Random, list: readonly T[]): T => list[Math.floor(random() * list.length)]!;

/**
 * Nine points round an ellipse, each pushed to between 0.72 and 1.22 of the radius, then smoothed.
 * The angles stay even, so the outline never crosses itself however the sizes fall.
 */
const blob = (random: Random, rx: number, ry: number): string =>
  smooth(
    Array.from({ length: 9 }, (_, i): Point => {
      const [angle, size] = [(i / 9) * 2 * Math.PI, 0.72 + random() * 0.5];
      return [Math.cos(angle) * rx * size, Math.sin(angle) * ry * size];
    }),
  );

/**
 * The middle blade, i = 0, comes last and so stands in front. It is the lighter one and rises to y
 * -17, while the outer two lean to x -10 and 10 and end at -12.
 */
export const grassTuft = (color: Color): Svg =>
  [-1, 1, 0]
    .map((i) => {
      const blade = smooth([
        [i * 4 - 3, 0, 0.2],
        [i * 7 - 2, -9],
        [i * 10, -17 + Math.abs(i) * 5, 0.1],
        [i * 7 + 3, -7],
        [i * 4 + 3, 0, 0.2],
      ]);
      return flat(blade, i ? color : ramp(color).light);
    })
    .join('');

/**
 * The step of 1.257 is a fifth of a full turn in radians, so the five petals close the circle.
 * They lie on an ellipse 4 by 3, in keeping with the slanted view.
 */
export const flower = (color: Color): Svg =>
  stroke('M0 0Q1 -6 0 -10', '#5a9a3a', 2) +
  flat(
    [0, 1, 2, 3, 4].map((i) => ellipse(Math.cos(i * 1.257) * 4, -12 + Math.sin(i * 1.257) * 3, 3, 2.6)).join(''),
    color,
  ) +
  flat(ellipse(0, -12, 2.2, 1.9), '#ffd23f');

export const pebble = (color: Color): Svg =>
  flat('-8 1, -6 -5, 1 -7, 8 -3, 8 2, 0 4', ramp(color).dark) +
  flat('-8 -1, -6 -6, 1 -8, 7 -4, 6 0, -1 1', ramp(color).light);

export const clover = (color: Color): Svg =>
  flat(ellipse(-4, -2, 4, 3) + ellipse(4, -2, 4, 3) + ellipse(0, -7, 4, 3), color);

/**
 * Walks to the right in four steps of 10 to 26 units, each up or down by at most 9. A crack is
 * therefore 40 to 104 units long.
 */
function crack(color: Color, random: Random): Svg {
  let [x, y, path] = [0, 0, 'M0 0'];
  for (let i = 0; i < 4; i++) {
    x += 10 + random() * 16;
    y += (random() - 0.5) * 18;
    path += `L${x.toFixed(1)} ${y.toFixed(1)}`;
  }
  return stroke(path, color, 2.6);
}

/**
 * The darker, wider stroke lies one unit lower and shows as an edge beneath the shaft.
 */
export const bone = (): Svg =>
  stroke('M-9 2L9 -3', '#b79a6a', 7) +
  stroke('M-9 1L9 -4', '#fff3d6', 5) +
  flat(ellipse(-11, -1, 3.4) + ellipse(-9, 4, 3.2) + ellipse(10, -7, 3.2) + ellipse(12, -2, 3.4), '#fff3d6');

const PETALS: Color[] = ['#ffffff', '#ffe05a', '#ffb3c7'];

export const grounds = {
  street: {
    base: '#b9b4c0',
    patches: ['#b2acba', '#c1bcc8', '#b6b0be'],
    grain: 0.07,
    bits: [
      [7, (random) => crack('#9a93a6', random)],
      [12, () => flat(ellipse(0, 0, 2.5, 1.6), '#a39cae')],
      [4, () => grassTuft('#8fb35a')],
      [4, () => pebble('#d0cad8')],
      [2, () => flat('-10 2, -4 -6, 8 -5, 11 3, 0 5', '#e9e2d0') + stroke('M-4 -1L5 -2M-3 2L6 1', '#b5a98e', 1.4)],
    ],
  },
  desert: {
    base: '#eecb8a',
    patches: ['#e8c17c', '#f4d69b', '#ebc683'],
    grain: 0.06,
    bits: [
      [14, () => stroke('M0 0q9 -6 18 0t18 0', '#dcb06a', 2.6)],
      [9, () => pebble('#d9a877')],
      [6, () => grassTuft('#b7a452')],
      [3, bone],
      [3, (random) => crack('#d0a262', random)],
    ],
  },
} satisfies Record<string, GroundLook>;

/** Ground over `w` x `h` units. */
export function ground(look: GroundLook, w: number, h: number, seed = 7): Svg {
  const random = seeded(seed);
  // Is 1 for 512 x 512 units. On 1024 x 512 it is 2, which gives 32 patches and turns a count of 7
  // into 14.
  const share = (w * h) / 512 ** 2;
  // The body is already drawn when this runs, so its random numbers are taken before those of its
  // place.
  const place = (body: Svg): Svg => {
    const [x, y] = [random() * w, random() * h];
    return at([x, y], body);
  };
  const patches = Array.from({ length: Math.ceil(16 * share) }, (_, i) => {
    const shape = blob(random, 50 + random() * 70, 26 + random() * 34);
    return place(flat(shape, look.patches[i % look.patches.length]!, 'opacity=".8"'));
  });
  // Rounding can drop a rare thing on a small ground: a count of 4 on 128 x 128 units gives 0.25,
  // hence none.
  const things = look.bits.flatMap(([count, draw]) =>
    Array.from({ length: Math.round(count * share) }, () => place(at([0, 0, 0.8 + random() * 0.5], draw(random)))),
  );
  // The matrix sets one fixed dark tint and makes the alpha from the noise's red channel: 6 x
  // grain x red - 2.4 x grain. Below 0.4 nothing shows; with grain 0.07, a red of 0.6 gives an
  // alpha of 0.084.
  const [grain, definition] = define(
    (id) =>
      `<filter id="${id}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".9 1.1" numOctaves="2" seed="${seed}" stitchTiles="stitch"/><feColorMatrix values="0 0 0 0 .25  0 0 0 0 .12  0 0 0 0 .3  ${look.grain * 6} 0 0 0 ${-look.grain * 2.4}"/></filter>`,
  );
  // The last rectangle needs no fill, since the filter puts its noise in place of it.
  return (
    `<defs>${definition}</defs>${flat(rrect(0, 0, w, h), look.base)}${patches.join('')}${things.join('')}` +
    `<rect width="${w}" height="${h}" filter="${grain}"/>`
  );
}

/** Mown lawn in a slanted chequer: calm and tidy, for menus and gardens. */
export function lawn(w: number, h: number, color: Color = '#8fd05a', size = 74): Svg {
  const tone = ramp(color);
  const high = size * 0.62;
  // A fixed seed: the same size and colours give the same lawn each time.
  const random = seeded(5);
  const fields: string[] = [];
  for (let row = 0; row * high < h; row++) {
    // Goes one column further than the width, so that the right edge is covered.
    for (let column = 0; column * size < w + size; column++) {
      // Only every other field is drawn; the base colour shows through as the rest.
      if ((row + column) % 2) fields.push(rrect(column * size, row * high, size, high));
    }
  }
  // One thing per 9000 square units, rounded up: 59 on 1024 x 512. About three in four are tufts,
  // the others flowers.
  const things = Array.from({ length: Math.ceil((w * h) / 9000) }, () => {
    const [x, y] = [random() * w, random() * h];
    return at([x, y, 0.8], random() < 0.75 ? grassTuft(mix(color, tone.dark, 0.6)) : flower(pick(random, PETALS)));
  });
  return flat(rrect(0, 0, w, h), color) + flat(fields.join(''), mix(color, tone.light, 0.75)) + things.join('');
}
