/*
 * Draws each bullet as one SVG string around (0, 0), with up as negative y. A table gives every
 * plant family its seed, the colour of its light and whether it spins; bullet() looks the family
 * up and stacks glow, tail, seed and sparks in painting order. The families come from type-only
 * imports of the kit's plant tables, so no plant drawing is loaded for them. Small helpers build
 * shapes that several seeds share, while bullets that belong to no family are finished strings in
 * a table of their own.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  moved,
  type Point,
  poly,
  ramp,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import type { gunners } from '../kit/plants/gunners';
import type { helpers } from '../kit/plants/helpers';
import type { shooters } from '../kit/plants/shooters';

// Bullets fly upwards. Those of seeds are about 24 pixels wide, shells 34.

type Family = keyof typeof shooters | keyof typeof gunners | keyof typeof helpers;

/** Air that lights up below something fast. */
const tail = (length: number, color: Color, width: number): Svg => {
  // Half the width and the full length go in: the outline starts at y 0, keeps 0.6 of its width at
  // 0.4 of the length and ends in a tip at (0, l). Positive y is down, so the tail hangs below a
  // bullet that flies up.
  const flicker = (w: number, l: number): string =>
    smooth([
      [-w, 0],
      [-w * 0.6, l * 0.4],
      [0, l, 0.1],
      [w * 0.6, l * 0.4],
      [w, 0],
    ]);
  // The white core is painted second, or the coloured flame would cover it. For length 32 and
  // width 7 it is 19.2 long and 3.5 to each side.
  return (
    flat(flicker(width, length), color, 'opacity=".55"') +
    flat(flicker(width * 0.5, length * 0.6), '#ffffff', 'opacity=".75"')
  );
};

/**
 * Shared by the narrow seeds, whose outline would look heavy at the 2.8 of the shells. Entries
 * spread it when they add an inside or an over of their own.
 */
const thin = { soft: 3, line: 2.4 } as const;

/** What the plant spits, and the colour of the light around it. */
type Seed = readonly [thing: Svg, light: Color, spins?: boolean];

/**
 * The white spot sits up and to the left of the middle, and comes after the bead so that it stays
 * visible.
 */
const pea = (color: Color): Svg => bead(0, 0, 10, color) + flat(ellipse(-3, -4, 3, 2.4), '#ffffff', 'opacity=".9"');
/**
 * Inside goes into the body's own options, whereas over is appended after the finished body and so
 * lies on its outline too. The tomato needs that: its leaves reach up to y -17, past the radius of
 * 16.
 */
const ball = (color: Color, inside: Svg, over = ''): Svg =>
  vol(ellipse(0, 0, 16), color, { soft: 6, line: 2.8, inside }) + over;
/**
 * Its foot has to meet the top of the fruit, so callers pass y themselves: -14 on the round
 * orange, -11 where the apple's outline dips.
 */
const sprig = (x = 0, y = -15): Svg =>
  vol(moved('0 0 .2, 7 -8, 15 -6 .1, 9 1', x, y), '#6cc24a', { soft: 2, line: 2.2 });
/**
 * One cord makes both stems and the bar between them. The two heads come after it, because each
 * has to cover an open end of the cord: the left stem ends at (-6, 8), within the bead of radius 6
 * at (-10, 9).
 */
const note = (color: Color): Svg =>
  cord('M-6 8V-14L11 -18V4', color, 4, '#3a1a33', 8) +
  bead(-10, 9, 6, color, { line: 2.2 }) +
  bead(7, 5, 6, color, { line: 2.2 });
/**
 * The points run down the right side only; the bar at the end stands for the mirrored left side,
 * on which the inner line lies.
 */
const clove = vol('0 -17 .2, 10 -4, 9 10, 0 14 |', '#f7eeff', {
  ...thin,
  inside: stroke('M-2 -14Q-6 0 -3 12', '#c9a0d8', 2.4),
});
/**
 * Hands out angles in degrees, not indexes: a count of 3 gives 0, 120 and 240. Callers may squeeze
 * them into a fan. The pineapple's turn / 3 - 40 makes -40, 0 and 40, and the dandelion's turn *
 * 0.62 - 100 runs from -100 to 98.4, which leaves room for the stem.
 */
const round = (count: number, draw: (turn: number) => Svg): Svg =>
  Array.from({ length: count }, (_, i) => draw((i * 360) / count)).join('');
/**
 * The base is at (0, 0) and the tip at (0, -length), so turning a leaflet swings it around its
 * base, and several of them form a crown or a flower. It is widest at 0.6 of its length.
 */
const leaflet = (length: number, w: number): string =>
  smooth([[0, 0, 0.3] as Point, [-w, -length * 0.6], [0, -length, 0.2], [w, -length * 0.6]]);

/**
 * The Record over Family makes the compiler ask for an entry as soon as one of the three plant
 * tables gets a new key, and refuse keys that none of them has. A third value of true leaves out
 * the tail: it would be part of the same picture and turn with the seed.
 */
const seeds: Readonly<Record<Family, Seed>> = {
  edamame: [pea('#8fdc4a'), '#c8ff7a'],
  cactus: [vol(poly('0 -20, 5 10, 0 7, -5 10'), '#fff4c8', thin), '#b8f5a0'],
  banana: [
    vol('-17 -8 .3, -6 4, 8 4, 18 -9 .3, 15 8, 1 15, -13 9', '#ffdc4a', {
      ...thin,
      inside: stroke('M-14 4Q0 14 14 3', '#e8a82a', 2.4),
    }),
    '#fff08a',
    true,
  ],
  chilli: [
    vol('0 -17 .1, 8 -4, 6 11, 0 14, -6 11, -8 -4', '#ff4a35', thin) + stroke('M0 13V18', '#4fae4c', 4),
    '#ff9a3a',
  ],
  clover: [
    round(3, (turn) =>
      at([0, 0, 1, turn], vol('0 0 .2, -9 -9, -6 -16, 0 -13 .2, 6 -16, 9 -9', '#62c84f', { soft: 2, line: 2 })),
    ),
    '#c8ff9a',
    true,
  ],
  lotus: [
    vol('0 -13, 8 -2, 6 10, 0 12, -6 10, -8 -2', '#f5f0b0', thin) + stroke('M-5 6Q0 9 5 6', '#b8a84a', 2.2),
    '#ffc0e0',
  ],
  snapper: [bead(0, 0, 10.5, '#d05ad8') + stroke('M-6 -1L-3 3L0 -1L3 3L6 -1', '#ffffff', 2.4), '#f0a0ff'],
  pomegranate: [
    vol('0 -13 .4, 8 2, 5 11, -5 11, -8 2', '#ff3a6a', {
      ...thin,
      over: flat(ellipse(-2, 3, 2.4, 3.4), '#ffffff', 'opacity=".8"'),
    }),
    '#ff9ab0',
  ],
  dandelion: [
    stroke('M0 13V-2', '#8a6a3a', 3) +
      round(9, (turn) => at([0, -4, 1, turn * 0.62 - 100], stroke('M0 0V-12M-3 -14L0 -11L3 -14', '#ffffff', 2.4))) +
      bead(0, 13, 3.6, '#a9743f', { line: 2 }),
    '#dcebff',
    true,
  ],
  carrot: [
    stroke('M0 11L-5 18M0 11V19M0 11L5 18', '#5fb54a', 3.4) +
      vol('0 -20 .2, 7 -4, 7 10, 0 13, -7 10, -7 -4', '#ff8a2e', {
        ...thin,
        inside: stroke('M-8 -3H0M1 4H8', '#c95a1a', 2.2),
      }),
    '#ffc07a',
  ],
  sunflower: [
    vol('0 -15 .2, 8 3, 0 12, -8 3', '#5a4a5e', { ...thin, inside: stroke('M-3 -14V12M3 -14V12', '#fff4e0', 2.4) }),
    '#fff07a',
  ],
  aloe: [
    vol('0 -21 .1, 7 -2, 6 12 .4 |', '#5ad0a0', { ...thin, inside: stroke('M-1 -12V10', '#d8ffe8', 2.4) }),
    '#a0ffd8',
  ],

  potato: [
    vol('-14 -5, -3 -15, 12 -10, 16 4, 6 14, -9 13, -17 5', '#dba25a', { soft: 5, line: 2.8 }) +
      scatter('-6 -4, 5 -7, 7 5, -4 7', (x, y) => flat(ellipse(x, y, 2, 1.5), '#9a602e')),
    '#ffd9a0',
  ],
  cabbage: [ball('#a5dc5a', stroke('M0 16V-6M0 4L-9 -6M0 4L9 -6M0 -4L-5 -13M0 -4L5 -13', '#e8f8b8', 2.6)), '#d8ff9a'],
  melon: [ball('#62bb4a', stroke('M-9 -18Q-14 0 -8 18M0 -18V18M9 -18Q14 0 8 18', '#1f7a3d', 4)), '#ff9aa8'],
  corn: [
    vol('0 -19, 10 -10, 10 8, 0 15 |', '#ffd23f', {
      soft: 4,
      line: 2.6,
      inside: scatter('-6 -9, 0 -12, 6 -9, -6 -1, 0 -3, 6 -1, -5 7, 1 6', (x, y) =>
        flat(ellipse(x, y, 2.4), '#fff3a8'),
      ),
    }) + vol('-11 2 .1, -4 8 | 7 17, -7 17', '#6cc24a', { soft: 3, line: 2.2 }),
    '#fff08a',
    true,
  ],
  tomato: [ball('#ff5240', '', flat('0 -17, 10 -14 .1, 4 -10, 0 -4 .1 |', '#3f9a44')), '#ff9a8a'],
  pumpkin: [
    vol('0 -14, 13 -13, 19 0, 12 13, 0 12 |', '#ff9a2e', {
      soft: 5,
      line: 2.8,
      inside: stroke('M-7 -18Q-12 0 -6 18M7 -18Q12 0 6 18', '#c9601a', 3),
    }) + stroke('M0 -13L4 -19', '#5f8a3a', 5),
    '#ffc07a',
  ],
  coconut: [
    ball(
      '#9a6a45',
      stroke('M-14 -6l7 2M14 -6l-7 2M-12 6l6 -2', '#6b4128', 2.6),
      flat(ellipse(-4, -5, 2.2) + ellipse(4, -5, 2.2) + ellipse(0, 2, 2.2), '#4a2a1e'),
    ),
    '#fff0e0',
    true,
  ],
  squash: [
    vol('0 -11, 14 -11, 19 1, 12 12, 0 11 |', '#48a862', {
      soft: 5,
      line: 2.8,
      inside: stroke('M-7 -16Q-12 0 -6 16M7 -16Q12 0 6 16', '#c8ec8a', 3),
    }),
    '#c8ec8a',
  ],
  pineapple: [
    vol('0 -13, 11 -8, 12 8, 0 16 |', '#ffb92e', {
      soft: 5,
      line: 2.8,
      inside: stroke('M-16 -4L4 16M-8 -14L14 8M16 -4L-4 16M8 -14L-14 8', '#c2701a', 2),
    }) + round(3, (turn) => at([0, -12, 1, turn / 3 - 40], vol(leaflet(13, 4), '#4fb05a', { soft: 2, line: 2 }))),
    '#fff08a',
  ],
  orange: [
    ball(
      '#ffa02e',
      scatter('-7 -6, 4 -9, 8 2, -3 6', (x, y) => flat(ellipse(x, y, 1.6), '#e0741a')),
      sprig(0, -14),
    ),
    '#ffd08a',
  ],
  apple: [vol('0 -11 .5, 10 -15, 17 -4, 12 12, 0 12 |', '#f0404a', { soft: 5, line: 2.8 }) + sprig(0, -11), '#ff9a9a'],
  aubergine: [
    vol('0 -14, 8 -8, 13 6, 7 17 |', '#8a4fd0', { soft: 5, line: 2.8 }) +
      vol('-9 -7 .1, -6 -17 | 0 -10', '#5fb54a', { soft: 2, line: 2.2 }),
    '#d0a8ff',
  ],

  mushroom: [
    bead(0, 0, 9, '#a0e0ff') + stroke('M-5 0H5M0 -5V5M-3.6 -3.6L3.6 3.6M3.6 -3.6L-3.6 3.6', '#ffffff', 1.8),
    '#b0e8ff',
  ],
  gourd: [
    vol('0 -17 .2, 9 2, 6 12, -6 12, -9 2', '#5ad0e0', { ...thin, over: flat(ellipse(-3, 4, 2.4, 3.6), '#ffffff') }),
    '#a0fff4',
  ],
  diva: [note('#ff5a8a'), '#ffb0d0'],
  trumpet: [note('#ffb52e'), '#ffe69a'],
  chrysanthemum: [
    round(8, (turn) => at([0, 0, 1, turn], vol(leaflet(15, 4.4), '#ffc25a', { soft: 2, line: 2 }))) +
      bead(0, 0, 5, '#fff0b0', { line: 2 }),
    '#fff0b0',
    true,
  ],
  garlic: [clove, '#e0c8ff'],
  broccoli: [bead(0, 0, 9, '#5fb54a'), '#c8ff9a'],
};

/** A bullet of the family's first two levels, or the stronger one of its last two. */
export function bullet(family: Family, isStrong: boolean): Svg {
  const [thing, light, spins] = seeds[family];
  // Only the seed is scaled, its outline included: a shell's line of 2.8 becomes about 3.3. Glow,
  // tail and sparks have strong sizes of their own.
  const size = isStrong ? 1.18 : 1;
  const glow = soft(0, 0, isStrong ? 30 : 22, isStrong ? 30 : 22, light, isStrong ? 0.9 : 0.65);
  // The tail's colour lies halfway between the light and the base tone of its ramp, so it stands
  // out from the glow, which uses the light itself.
  const trail = spins ? '' : tail(isStrong ? 44 : 32, mix(light, ramp(light).base, 0.5), isStrong ? 10 : 7);
  const sparks = isStrong ? spark(-15, 12, 5, '#ffffff') + spark(15, 4, 4, '#ffffff') : '';
  // Order matters here: the tail begins at y 0, and the seed painted over it hides that blunt end.
  // The sparks stay outside the scaled group, so their places are final.
  return glow + trail + at([0, 0, size], thing) + sparks;
}

/**
 * These do not pass through bullet(), so they have no stronger form and bring their own glow. The
 * satisfies clause checks that each value is a drawing and still keeps the exact keys for callers.
 * In the first, the thorn ends at y 20 and the tail at 46, so 26 units of light show below it.
 */
export const specialBullets = {
  /** A long thorn that goes through all monsters of a lane. */
  jianci:
    soft(0, 0, 16, 40, '#b8ff8a', 0.8) +
    tail(46, '#b8ff8a', 6) +
    vol(poly('0 -38, 7 20, 0 14, -7 20'), '#f0ffb8', thin),
  /** Shreds of cabbage, and a signal: both leave a ring behind. */
  caiye:
    soft(0, 0, 30, 30, '#d8ff9a', 0.9) +
    cluster([ellipse(-9, 4, 12, 14), ellipse(9, 4, 12, 14), ellipse(0, -8, 12, 13)], '#8fdc5a', { soft: 4, line: 2.6 }),
  dianbo:
    soft(0, 0, 34, 34, '#ffb04a', 0.9) +
    stroke(ellipse(0, 0, 18), '#ffe07a', 3.4) +
    stroke(ellipse(0, 0, 11), '#fff6c0', 3.4) +
    flat(ellipse(0, 0, 6), '#ffffff'),
} satisfies Record<string, Svg>;
