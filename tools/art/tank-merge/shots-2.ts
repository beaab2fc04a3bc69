/*
 * Draws the shots of the later plants and lists them by their number in the plants' table. Each
 * shot is a tail with one or more small drawings over it, added as text, so whatever comes later
 * in a sum covers what came before. The drawings are made around the origin with their tips
 * towards negative y, which lets them be scaled, shifted and set in a ring without further sums.
 * Those used in several colours or sizes are functions; the others are drawn once.
 */
import {
  at,
  bead,
  type Color,
  ellipse,
  flat,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  spark,
  star,
  stroke,
  vol,
} from '../kit/draw';
import { tail, thin, thorny } from './shots';

// What the plants from level 16 on shoot: each family throws its own fruit, and every step more of it.

const seed = (color: Color, w = 7, h = 14): Svg =>
  vol(`0 ${-h} .3, ${w} ${h * 0.2}, 0 ${h}, ${-w} ${h * 0.2}`, color, {
    ...thin,
    inside: flat(ellipse(-w * 0.35, -h * 0.2, w * 0.2, h * 0.3), '#ffffff', 'opacity=".8"'),
  });

/**
 * Spreads copies evenly over the circle: three stand at 0, 120 and 240 degrees. The drawing has to
 * reach out from the origin, since the copies of a centred one would lie on top of each other.
 */
const around = (count: number, draw: Svg, turn = 0): Svg =>
  Array.from({ length: count }, (_, i) => at([0, 0, 1, turn + (i * 360) / count], draw)).join('');

/**
 * The green rind is drawn first and the pale stripe over its upper edge. Both run past the corners
 * at 20, so that the bands reach the very edge of the slice.
 */
const slice =
  vol('-20 8 .2, 0 -18 .4, 20 8 .2, 0 16', '#ff5a5a', {
    ...thin,
    inside: stroke('M-22 9Q0 19 22 9', '#4fae4a', 9) + stroke('M-20 5Q0 14 20 5', '#f4ffd8', 3),
  }) + scatter('-6 1, 6 1, 0 -8', (x, y) => flat(ellipse(x, y, 1.7, 2.6), '#3a1a2e'));

/**
 * The stripes follow the radius: at 14 they stand at -7, 0 and 7 and run from -14 to 14. Their
 * width of 4 stays the same at every size.
 */
const melonBall = (r: number, rind: Color, band: Color): Svg =>
  vol(ellipse(0, 0, r), rind, {
    soft: 5,
    line: 3,
    inside: stroke(
      `M${-r * 0.5} ${-r}q-6 ${r} 0 ${2 * r}M0 ${-r}v${2 * r}M${r * 0.5} ${-r}q6 ${r} 0 ${2 * r}`,
      band,
      4,
    ),
  }) + flat(ellipse(-r * 0.35, -r * 0.45, r * 0.26, r * 0.18), '#ffffff', 'opacity=".85"');

const aubergine = (color: Color): Svg =>
  vol('0 -20, 8 -8, 12 8, 0 18, -12 8, -8 -8', color, {
    ...thin,
    inside: flat(ellipse(-4, -2, 2, 6), '#ffffff', 'opacity=".7"'),
  }) + vol('-9 12 .1, -4 20, 0 15 | 0 9', '#6cc24a', { soft: 2, line: 2.4 });

/**
 * The pale half ends exactly on the middle line, which makes the edge of a cut stone.
 */
const needle = (color: Color): Svg =>
  vol(poly('0 -25, 5 0, 0 20, -5 0'), color, { ...thin, inside: flat(poly('0 -25, 0 20, -5 0'), ramp(color).pale) });

/**
 * The square hole is painted on, so what lies behind the coin does not show through it.
 */
const coin = (color: Color): Svg =>
  vol(ellipse(0, 0, 16), color, { ...thin, inside: stroke(ellipse(0, 0, 11.5), ramp(color).dark, 2) }) +
  vol(rrect(-5, -5, 10, 10, 1), '#7a2a1a', { soft: 1, line: 2 });

/**
 * The lower band ends at 15, where the tassel begins, so the two join without a gap.
 */
const lantern =
  vol('-15 -9 .4, 15 -9 .4, 17 2, 12 12 .4, -12 12 .4, -17 2', '#ff4a2e', {
    ...thin,
    inside: soft(0, 2, 18, 20, '#ffe48a', 0.9) + stroke('M-6 -12Q-9 2 -5 14M6 -12Q9 2 5 14', '#b81f1a', 2),
  }) +
  flat(rrect(-8, -14, 16, 5, 2) + rrect(-7, 11, 14, 4, 2), '#ffcf3f') +
  stroke('M0 15V24', '#ffcf3f', 3);

/**
 * Fins, tube, nose: the tube hides the inner parts of the fins, and the nose overlaps the tube by
 * 1. The white band is 18 wide on a tube of 15, so it reaches both sides.
 */
const rocket = (color: Color): Svg =>
  vol(poly('-14 16, -7 2, 7 2, 14 16'), '#ffcf3f', { soft: 2, line: 2.6 }) +
  vol(rrect(-7.5, -12, 15, 28, 4), color, { ...thin, inside: flat(rrect(-9, -4, 18, 5), '#ffffff') }) +
  vol(poly('0 -26, 10 -11, -10 -11'), '#ffcf3f', { soft: 2, line: 2.6 });

const ingot =
  vol('-22 -6 .2, -10 -2 | 14 13 .3, -14 13 .3', '#ffc42e', { soft: 4, line: 3 }) +
  vol(ellipse(0, -4, 10, 8), '#ffe27a', { soft: 3, line: 2.6 });

const grain = (color: Color, size = 1): Svg =>
  at(
    [0, 0, size],
    vol('-9 -12 .5, 9 -12 .5, 11 2, 0 16 .3, -11 2', color, {
      ...thin,
      inside: flat('-5 6, 5 6, 0 17', '#fff8dc') + flat(ellipse(-4, -7, 3, 2), '#ffffff'),
    }),
  );

/**
 * Four puffs and one in the middle that closes the gap between them, given to one call so that
 * they are shaded as a single body.
 */
const popcorn = (size: number, color: Color): Svg =>
  at(
    [0, 0, size],
    vol(ellipse(-9, -6, 9) + ellipse(8, -8, 9) + ellipse(10, 6, 8) + ellipse(-7, 8, 9) + ellipse(0, 0, 9), color, {
      soft: 4,
      line: 3,
    }) +
      flat(ellipse(0, 1, 4.6, 4), '#ffb52e') +
      stroke('M-12 -4q4 4 2 8M8 -12q-4 4 0 8', '#e0b060', 2),
  );

/**
 * It grows from its foot near the origin, so that a ring or a tuft can turn it there. Used alone
 * it is shifted down by 10 at 1.1, which brings it to between -17.5 and about 12.
 */
const blade = (color: Color): Svg =>
  vol('0 -25 .1, 8 -6, 0 2 .2, -8 -6', color, { soft: 3, line: 2.8, inside: stroke('M0 -22V0', '#ffffff', 2) });

/**
 * The grooves run from 8 to 18 out from the middle, and the dark disc of 6 stays clear of them.
 */
const fruitRing =
  vol(ellipse(0, 0, 18), '#ffd23f', { ...thin, inside: around(8, stroke('M0 -8V-18', '#e8962a', 2.4)) }) +
  vol(ellipse(0, 0, 6), '#7a4a1a', { soft: 1, line: 2.4 });

/**
 * Pale at the upper left and dark at the lower right, with both facets meeting at 0 -2: this makes
 * the light seem to come from the upper left.
 */
const chunk = (color: Color): Svg =>
  vol(poly('0 -20, 16 -4, 10 15 |'), color, {
    ...thin,
    inside: flat(poly('0 -20, 0 -2, -16 -4'), ramp(color).pale) + flat(poly('0 -2, 16 -4, 10 15'), ramp(color).dark),
  });

/**
 * The leaves come first, because the fruit has to cover their feet: these end near -6.6, below the
 * top of the fruit at -9.
 */
const pineapple =
  [-34, 34, 0].map((turn) => at([0, -8, 0.7, turn], blade('#4aa85a'))).join('') +
  vol(ellipse(0, 5, 12, 14), '#ffb838', {
    ...thin,
    inside: stroke('M-14 -6L10 18M-14 4L2 20M14 -6L-10 18M14 4L-2 20', '#d9782a', 2.4),
  });

const flame = (color: Color, heart: Color, size = 1): Svg =>
  at(
    [0, 0, size],
    vol('0 -22 .2, 9 -14, 17 2, 10 16, 0 19 |', color, { soft: 4, line: 3 }) +
      flat('0 -10 .2, 8 4, 0 13, -8 4', heart) +
      flat(ellipse(0, 6, 3.6, 4.6), '#ffffff'),
  );

const chilli = (color: Color): Svg =>
  vol('5 -24 .1, 9 -8, 6 8, 0 15, -9 10, -9 -2, -2 -12', color, {
    ...thin,
    inside: stroke('M-4 6Q-4 -4 2 -12', '#ffffff', 2.6, 'opacity=".8"'),
  }) + vol('-10 9 .2, -2 21 .3, 6 10 .2, -2 12', '#5cbf4a', { soft: 2, line: 2.4 });

/**
 * The disc has no outline, so it melts into the star. The red arc runs three quarters of the way
 * round, from the top clockwise to the left.
 */
const fireWheel =
  vol(star(8, 24, 12), '#ff6a1f', { soft: 3, line: 3 }) +
  vol(ellipse(0, 0, 12), '#ffcf3f', { soft: 3, line: 0 }) +
  stroke('M0 -7A7 7 0 1 1 -7 0', '#e8302a', 4);

/**
 * Only the length can change, the width stays at 10 to each side. At 24 the petal is widest at
 * -9.6, and its dark tip begins at -16.8.
 */
const petal = (color: Color, length = 24): Svg =>
  vol(`0 ${-length} .1, 10 ${-length * 0.4}, 0 4 .3, -10 ${-length * 0.4}`, color, {
    soft: 3,
    line: 2.8,
    inside: flat(`0 ${-length} .1, 4 ${-length * 0.7}, -4 ${-length * 0.7}`, ramp(color).dark),
  });

/**
 * The upper face is as wide as the body at -8, so its ellipse closes the rim exactly. The seeds
 * come last and lie on it.
 */
const pod =
  vol('-16 -8 .4, 16 -8 .4, 8 15 .3, -8 15 .3', '#8fd06a', { soft: 3, line: 3 }) +
  vol(ellipse(0, -8, 16, 8), '#c4ec8a', { soft: 2, line: 2.6 }) +
  scatter('-8 -8, 0 -11, 8 -8, 0 -5', (x, y) => flat(ellipse(x, y, 2.4, 1.8), '#2f6a3a'));

/**
 * The spark sits on the rim at the upper right: a radius of 15 puts it at 10.5 and -10.5.
 */
const pearl = (color: Color, r: number): Svg =>
  vol(ellipse(0, 0, r), color, { soft: 5, line: 3, shade: 0.5 }) +
  flat(ellipse(-r * 0.34, -r * 0.4, r * 0.3, r * 0.22), '#ffffff') +
  spark(r * 0.7, -r * 0.7, 9);

/**
 * The outer ring is turned by half of its 45 degree step, so that no outer petal hides behind the
 * upright one of the inner ring. The lighter inner petals cover the feet of the outer ones, and
 * the heart covers theirs.
 */
const blossom = (color: Color, heart: Color): Svg =>
  around(8, at([0, -2, 0.86], petal(color)), 22.5) +
  around(5, at([0, -1, 0.56], petal(ramp(color).light))) +
  bead(0, 0, 6, heart, { line: 2.4 });

/** By the numbers of the plants' table, in the order of the plants. */
export const laterShots: Readonly<Record<number, Svg>> = {
  // Melons spit.
  36: tail('#8fe08a', 9, 50) + seed('#4a3a4a', 8, 15),
  42: tail('#ff9a8a', 13) + slice,
  3: tail('#a8f08a', 13) + melonBall(14, '#7fd04a', '#2f8a4a'),
  44: tail('#ffb0a0', 14, 58) + around(3, at([0, -10, 0.72], seed('#e8404a')), 0),
  23: tail('#ffd84a', 16, 62) + melonBall(18, '#ffd23f', '#e07a2a'),
  // Aubergines.
  37: tail('#c89aff', 11) + aubergine('#9a5ae0'),
  11: tail('#ff9ae0', 12, 58) + vol(star(5, 21, 10), '#c85af0', thin) + bead(0, 0, 5, '#ffe27a', { line: 2 }),
  13: tail('#a0a8ff', 8, 66) + needle('#6a6aff'),
  6: tail('#ff8ad0', 15, 64) + thorny('#b03ae0', 13, 9) + flat(star(5, 9, 4), '#ffe0ff'),
  // Persimmons throw what brings luck.
  24: tail('#ffd27a', 12) + coin('#ffb52e'),
  15: tail('#ff9a7a', 13) + lantern,
  9: tail('#ff8a5a', 10, 66) + rocket('#f4392e'),
  7: tail('#8ad0ff', 10, 66) + rocket('#3a7ae0') + spark(12, 10, 9),
  43: tail('#ffe48a', 16, 60) + ingot,
  // Corn, raw and popped.
  26: tail('#fff09a', 9, 52) + grain('#ffd02a'),
  22: tail('#fff09a', 10, 58) + at([-8, 3, 0.74], grain('#ffb01f')) + at([8, -3, 0.74], grain('#ffe04a')),
  17: tail('#fff4d0', 13) + popcorn(0.95, '#fffaf0'),
  16: tail('#ffd0a0', 18, 62) + popcorn(1.24, '#ffe9c0'),
  31: tail('#ffb05a', 14, 62) + around(3, at([0, -9, 0.74], grain('#ff9a2a'))),
  // Pineapples.
  14: tail('#8af0b0', 10, 56) + at([0, 10, 1.1], blade('#3fc47a')),
  40: tail('#ffe07a', 14) + fruitRing,
  32: tail('#ffc07a', 13, 58) + chunk('#ffa02a'),
  39:
    tail('#7af0d0', 12, 60) + around(4, at([0, -1, 0.88], blade('#2fb8a0'))) + bead(0, 0, 4.6, '#ffe27a', { line: 2 }),
  33: tail('#ff9ac8', 14, 62) + pineapple,
  // Peppers burn.
  25: tail('#ffb04a', 14, 60) + flame('#ff6a1f', '#ffe04a'),
  30: tail('#ff7a5a', 11, 62) + chilli('#f4281f'),
  19: tail('#ffa03a', 15, 62) + fireWheel,
  41: tail('#6ab8ff', 16, 68) + flame('#3a8aff', '#b0f0ff', 1.08),
  // Lotus: petals, seeds, pearls.
  8: tail('#ffc0e0', 11, 58) + at([0, 10, 1.16], petal('#ff8ac4')),
  27: tail('#c0f08a', 12, 58) + pod,
  38: tail('#b0d8ff', 14, 62) + pearl('#d8e8ff', 15),
  35: tail('#ffa0e0', 15, 64) + blossom('#ff7ac0', '#ffd23f'),
  21: tail('#fff09a', 18, 70) + soft(0, 0, 46, 46, '#fff6c0', 0.7) + blossom('#ffd24a', '#ff5a9a'),
};
