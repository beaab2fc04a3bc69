/*
 * Makes what furnishes the garden: decorations, background pieces, jars, small animals, moods and
 * a few signs. Ready-made icons and drawings composed here are both strings of SVG, so they can
 * stand in the same list or even in one picture. `each` turns a list into numbered pictures, which
 * makes the place in the list part of the name. Everything meets in `gardenThings`, where the
 * drawings get their boxes.
 */
import { at, bead, type Color, cord, flat, rrect, type Svg, scatter, smooth, soft, stroke } from '../kit/draw';
import { centred, type Pictures } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { INK, inked } from '../kit/ui/ink';
import { diamond } from '../kit/ui/money';
import { blossom, sprig } from './interface/garden';
import { thing } from './interface/icons';
import { sign } from './interface/panels';

/**
 * Side of the square box of a garden picture. An icon of 88 keeps 4 free all around.
 */
const SIZE = 96;

/**
 * Compared with undefined, because 0 is a real value: it takes all colour out of the tulip, which
 * a brightness filter then lifts to a pale one. Without a saturation the icon gets no such option
 * at all.
 */
const ready = (name: string, saturation?: number): Svg =>
  icon(name, 88, saturation === undefined ? {} : { saturation });

const bunch = (color: Color): Svg => at([0, 12, 1.15], sprig(1, color));
const petals = (color: Color): Svg =>
  scatter('-26 14 .8, 20 22 .7, 2 -8 .9, 30 -20 .6, -24 -26 .6', (x, y, size) => at([x, y, size], blossom(34, color)));

/** A fence of so many pales with these tops. */
const fence = (color: Color, tops: 'flat' | 'sharp' | 'round'): Svg =>
  inked(rrect(-44, -6, 88, 11, 4), color, 4, 3.4) +
  scatter('-32, -11, 11, 32', (x) =>
    inked(
      tops === 'flat'
        ? rrect(x - 8, -24, 16, 56, 4)
        : smooth(
            `${x - 8} -16 .2, ${x} ${tops === 'sharp' ? -36 : -30} ${tops === 'sharp' ? 0.05 : 1}, ${x + 8} -16 .2, ${x + 8} 32 .1, ${x - 8} 32 .1`,
          ),
      color,
      4,
      3.4,
    ),
  );

/**
 * The arc has a radius of 32 over a gap of 64, so it is a half circle around (0, -8) with its top
 * at -40. The flowers on the curve were placed about 32 from that middle and have to move with it.
 */
const arch = (): Svg =>
  cord('M-32 36V-8A32 32 0 0 1 32 -8V36', '#fff6ea', 11, INK, 18) +
  scatter('-32 10 .7, -30 -16 .8, -14 -36 .8, 10 -38 .9, 29 -20 .7, 33 6 .8', (x, y, size) =>
    at([x, y, size], blossom(30, '#ff9fc0')),
  );

/**
 * The posts follow the curve: the outer two start at -8, the inner two at -22.
 */
const bridge = (): Svg =>
  inked('-46 26 .1, -46 4 .2, 0 -16 | 26 26 .2, 0 8, -26 26 .2', '#c9874d', 7, 4) +
  scatter('-38 -8, -14 -22, 14 -22, 38 -8', (x, y) => inked(rrect(x - 4, y, 8, 22, 3), '#e0a56a', 3));

/** All that can stand in the garden, in the order of the sheet of figures: a ready-made thing, or a drawing. */
const decorations: readonly Svg[] = [
  bunch('#fff6fb'),
  bunch('#f0504c'),
  ready('sunflower'),
  `<g filter="brightness(2.1)">${ready('tulip', 0)}</g>`,
  ready('tulip'),
  petals('#ffffff'),
  ready('maple-leaf'),
  ready('fallen-leaf'),
  ready('cherry-blossom'),
  at([0, 10, 0.6], ready('rock')),
  ready('rock'),
  ready('mushroom'),
  ready('candle'),
  ready('wood'),
  ready('four-leaf-clover'),
  ready('hyacinth'),
  ready('moai'),
  ready('mountain'),
  ready('deciduous-tree') +
    scatter('-16 -16, 6 -26, 18 -6, -4 -4', (x, y) => bead(x, y, 6, '#f0504c', { ink: INK, line: 2 })),
  ready('deciduous-tree') + scatter('-16 -16, 6 -26, 18 -6, -4 -4', (x, y) => at([x, y, 0.5], blossom(30, '#ff9fc0'))),
  ready('rosette'),
  ready('wrapped-gift'),
  ready('candy'),
  ready('snowman'),
  fence('#c9874d', 'flat'),
  fence('#e0a56a', 'sharp'),
  fence('#fff6ea', 'round'),
];

/**
 * Order matters here: the third entry, the bridge, becomes `garden/Background3`. Inserting one
 * before it would rename all that follow, so add new ones at the end.
 */
const backgrounds: readonly Svg[] = [
  ready('house-with-garden'),
  ready('houses'),
  bridge(),
  ready('duck'),
  ready('christmas-tree'),
  ready('evergreen-tree'),
  at([0, 4, 0.9], arch()),
];

/** A jar, and how high the gems lie in it. */
function jar(gems: string): Svg {
  // One outline serves twice, filled beneath the gems and stroked above them, so the gems seem to
  // lie inside. The lid comes last and covers the upper edge.
  const glass = smooth('-30 -22 .4, 30 -22 .4, 36 0, 32 38 .5, -32 38 .5, -36 0');
  return (
    soft(0, 38, 44, 10, '#2a1f4a', 0.4) +
    flat(glass, '#d6f2ff', 'opacity=".75"') +
    (gems && scatter(gems, (x, y) => at([x, y], diamond(28)))) +
    stroke(glass, INK, 4.5) +
    stroke('M-25 -8Q-30 12 -25 26', '#ffffff', 5, 'opacity=".85"') +
    inked(rrect(-33, -38, 66, 18, 6), '#f4709c', 5, 4)
  );
}

/**
 * Numbers start at 1 while the index starts at 0: the first decoration is `garden/Dress1`.
 */
const each = (name: string, drawings: readonly Svg[]): Pictures =>
  Object.fromEntries(drawings.map((drawing, index) => [`garden/${name}${index + 1}`, centred(drawing, SIZE)]));

/** What only the garden behind the battle shows. */
export const gardenThings: Pictures = {
  ...each('Dress', decorations),
  ...each('Background', backgrounds),
  'garden/pingzi0': centred(jar(''), SIZE),
  'garden/pingzi2': centred(jar('-12 26, 12 26, 0 10'), SIZE),
  'garden/pingzi3': centred(jar('-16 26, 2 28, 18 24, -10 10, 10 8, -14 -6, 6 -8, 18 -4'), SIZE),
  'garden/Frog': centred(ready('frog'), SIZE),
  'garden/Snail': centred(ready('snail'), SIZE),
  'garden/Butterfly': centred(ready('butterfly'), SIZE),
  'mood/changge': centred(`<g filter="brightness(4)">${icon('musical-notes', 60, { line: 0 })}</g>`, 68),
  'mood/shuijiao': centred(icon('zzz', 60), 68),
  'mood/xintao': centred(icon('two-hearts', 60), 68),
  'mood/shachong': centred(icon('dashing-away', 62), 68),
  'drop/experience': centred(icon('glowing-star', 80), 90),
  'icon/skill': centred(thing('sparkles', 50), 80),
  'ui/sign-green': sign(84, 46, '#5fb83a', 13),
};
