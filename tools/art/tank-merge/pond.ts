/*
 * Paints the ground of the boss fights as one picture, from small drawings that are each made
 * around their own origin and then set in place. The outline of the shore is turned into a path
 * once and shared by all layers of the pond. What comes later in the final sum lies on top:
 * ground, fields, water, then pads, reeds, lanterns and lights.
 */
import {
  at,
  type Color,
  clip,
  cord,
  ellipse,
  flat,
  mix,
  type Points,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import type { Piece } from '../kit/sheet';
import { GROUND, patch, WIDTH } from './landscape';

// Where the bosses come from: the felt country by night, and a pond that the moon looks into. Darker than all who
// walk there, so that giants and shots stand out.

const WATER: Color = '#27477e';
/**
 * Begins at negative x and y, so that the left and upper edges of the water fall outside the
 * picture and only the lower shore shows.
 */
const SHORE = '-60 -40 .2, 810 -40 .2, 812 846 .3, 700 812, 590 872, 452 906, 330 862, 214 902, 96 872, -60 926 .3';

/**
 * The outline goes back to the origin between 22 -17 and 6 -19, which cuts the notch of the leaf.
 * A flower is added last and lies on top; without one the empty string adds nothing.
 */
const pad = (color: Color, flower = ''): Svg =>
  flat(ellipse(3, 7, 40, 19), '#0f2148', 'opacity=".45"') +
  vol('0 0 .1, 22 -17, 40 -4, 34 12, 6 19, -30 14, -40 -2, -26 -16, 6 -19 .3', color, {
    soft: 5,
    line: 2.6,
    inside: stroke('M0 0L36 4M0 0L8 17M0 0L-28 10M0 0L-34 -8M0 0L-6 -17', mix(color, '#0f3a4a', 0.35), 2.4),
  }) +
  flower;

/**
 * The outer petals come first and the upright one last, so that it stands in front. Each turns
 * around its foot.
 */
const lotus = (color: Color): Svg =>
  at(
    [-4, -8],
    soft(0, -6, 44, 32, '#ffd0f0', 0.35) +
      [-62, 62, -34, 34, 0]
        .map((turn) => at([0, 4, 1, turn], vol('0 0 .2, 10 -14, 0 -32 .1, -10 -14', color, { soft: 4, line: 2.4 })))
        .join(''),
  );

/**
 * The stalk bends from the origin to its tip, and the head sits there at half the lean in degrees:
 * a lean of -14 turns it by -7.
 */
const reed = (high: number, lean: number): Svg =>
  cord(`M0 0Q${lean * 0.3} ${-high * 0.6} ${lean} ${-high}`, '#4a8a6a', 3, '#173f4a', 6) +
  at([lean, -high, 1, lean * 0.5], vol(rrect(-6, -30, 12, 34, 6), '#a8683a', { soft: 3, line: 2.6 }));

const reeds = reed(92, -14) + reed(120, 6) + reed(80, 26) + reed(60, -34);

/** A paper lantern on a stick. */
const lantern = (color: Color): Svg =>
  soft(0, -64, 150, 130, '#ffc86a', 0.5) +
  flat(ellipse(0, 2, 46, 12), '#ffd88a', 'opacity=".35"') +
  cord('M0 0V-40', '#8a5f3f', 3.4, '#241a3a', 7) +
  vol('-24 -46 .4, -30 -66, -22 -88 .4 |', color, {
    soft: 8,
    line: 3,
    shade: 0.3,
    inside:
      soft(0, -64, 34, 40, '#fff6c0', 0.95) + stroke('M-30 -74H30M-32 -62H32M-28 -52H28', '#c9502a', 2, 'opacity=".5"'),
  }) +
  vol(rrect(-15, -94, 30, 8, 3), '#3a2a55', { soft: 2, line: 2.4 }) +
  vol(rrect(-15, -48, 30, 8, 3), '#3a2a55', { soft: 2, line: 2.4 });

const firefly = (x: number, y: number): Svg => soft(x, y, 26, 26, '#e8ff8a', 0.6) + flat(ellipse(x, y, 2.6), '#fbffd0');

/**
 * Neighbours overlap by a few units, as with 250 and 240 at the top, so that no ground shows
 * between them. Their upper ends reach under the pond, which is painted later.
 */
const fields: readonly (readonly [Points, Color, number])[] = [
  ['-40 850 .2, 250 850 .2, 262 1010, 232 1240 .2, -40 1240 .2', '#3f6f74', 1],
  ['240 840 .2, 520 840 .2, 508 1020, 538 1240 .2, 228 1240 .2, 258 1010', '#48767a', 0],
  ['510 800 .2, 800 800 .2, 800 1240 .2, 532 1240 .2, 504 1020', '#3c6a78', 2],
];

/** The moon on the water, broken by ripples. */
const moon = (x: number, y: number): Svg =>
  soft(x, y, 330, 190, '#a8c8ff', 0.4) +
  flat(ellipse(x, y, 62, 34), '#fff3c4') +
  flat(ellipse(x - 16, y - 6, 12, 6) + ellipse(x + 20, y + 8, 9, 5), '#ecd89a') +
  [-20, 2, 22].map((dy, i) => stroke(`M${x - 74 + i * 9} ${y + dy}q24 6 48 0t48 0t48 0`, WATER, 4)).join('') +
  stroke(`M${x - 46} ${y + 46}h92M${x - 30} ${y + 60}h60M${x - 14} ${y + 74}h32`, '#fff3c4', 4, 'opacity=".6"');

const water = smooth(SHORE);

/**
 * The wide stroke comes first and the water covers its inner half, which leaves a bank 13 wide.
 * Ripples and moon are clipped to the shore, or they would run out over the fields.
 */
const pond =
  stroke(water, '#8fb8a0', 26, 'opacity=".55"') +
  vol(water, WATER, {
    soft: 26,
    line: 4,
    shade: 0.5,
    inside: clip(
      water,
      scatter('70 640, 300 560, 560 470, 160 760, 420 800, 640 760, 90 300, 420 300, 660 200, 240 420', (x, y) =>
        stroke(`M${x - 44} ${y}q22 7 44 0t44 0`, '#5f8fd0', 3.4, 'opacity=".6"'),
      ) + moon(560, 650),
    ),
  }) +
  stroke(water, '#dff2e0', 3, 'stroke-dasharray="12 10" opacity=".5"');

export const pondGround: Piece = {
  svg:
    flat(rrect(0, 0, WIDTH, GROUND), '#3f6f74') +
    fields.map(([corners, color, kind]) => patch(corners, color, kind)).join('') +
    pond +
    at([150, 690], pad('#4f9a6a', lotus('#ff9ad0'))) +
    at([226, 730, 0.7], pad('#438a64')) +
    at([390, 590, 0.8], pad('#4f9a6a')) +
    at([330, 826, 0.9], pad('#438a64', lotus('#ffe0f4'))) +
    at([80, 470, 0.8], pad('#4f9a6a')) +
    at([620, 420, 0.9], pad('#438a64', lotus('#ff9ad0'))) +
    at([24, 900], reeds) +
    at([722, 840, 1.05], reeds) +
    at([726, 1024], lantern('#ff8a4a')) +
    at([20, 1086, 0.92], lantern('#ffb04a')) +
    scatter('110 980, 230 930, 300 1100, 480 980, 610 1090, 560 900, 400 1050, 660 600, 60 560', firefly) +
    spark(470, 560, 9) +
    spark(250, 620, 7),
  w: WIDTH,
  h: GROUND,
  anchor: [0.5, 1],
};
