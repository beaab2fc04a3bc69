/*
 * Builds the projectile pictures and the muzzle flash as strings of SVG, under names that start
 * with `bullet/`. Shapes are joined with `+`, and what comes later in a string is painted over
 * what comes before, so glows and tails stand first and the solid body follows. Shots of guns,
 * pets and enemies lie in three tables, which `bullets` merges into the one table that leaves this
 * module. Gun shots pass through `centred` on the way; those of pets and enemies go in as they are
 * drawn.
 */
import { crystal } from '../kit/details';
import {
  at,
  bead,
  type Color,
  ellipse,
  flat,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  star,
  stroke,
  vol,
} from '../kit/draw';
import { centred, type Pictures } from '../kit/sheet';
import { ballOf, parcel } from './figures/props';

// Bullets fly to the right, about ten units thick: the game draws them as large as they hit.

/** Air that lights up behind something fast. */
const tail = (length: number, color: Color, width = 8): Svg =>
  flat(
    [
      [2, -width],
      [-length * 0.4, -width * 0.55],
      [-length, 0, 0.1],
      [-length * 0.4, width * 0.55],
      [2, width],
    ],
    color,
    'opacity=".55"',
  ) +
  flat(
    [
      [0, -width * 0.55],
      [-length * 0.6, 0, 0.1],
      [0, width * 0.55],
    ],
    '#ffffff',
    'opacity=".7"',
  );

/**
 * The order makes the layers: light at the bottom, then the tail, then `heart` on top, where
 * nothing dims it. `length` moves only the tail: at 34 its coloured tip lies at x -34 and the
 * white streak ends at 0.6 of that, x -20.4. The light keeps its size.
 */
const glowing = (length: number, color: Color, heart: Svg): Svg =>
  soft(-4, 0, 30, 22, color, 0.8) + tail(length, color, 9) + heart;

/**
 * Bare drawings with the body near the origin and the tail running into negative x, so they are
 * lopsided: gold reaches 44 back but only 17 forward. All but the flame begin with a tail, whose
 * blunt front ends at x 2 and so disappears under the body.
 */
const fromGuns: Readonly<Record<string, Svg>> = {
  'bullet/tin': tail(26, '#dfe7f5', 7) + bead(0, 0, 9, '#aebbd6', { line: 2.6 }),
  'bullet/candy':
    tail(26, '#ffc0de', 7) +
    vol(smooth('-7 -3 .2, -17 -9 .2, -17 9 .2, -7 3 .2') + smooth('7 -3 .2, 17 -9 .2, 17 9 .2, 7 3 .2'), '#ffe05a', {
      soft: 2,
      line: 2.4,
    }) +
    vol(ellipse(0, 0, 9.5), '#ff5a9a', {
      soft: 3,
      line: 2.4,
      inside: stroke('M-10 6Q0 0 4 -12M-2 12Q8 4 12 -6', '#ffffff', 3.4),
    }),
  'bullet/cork':
    tail(28, '#ffe9c2', 7) +
    vol('-12 -7 .2, 12 -10 .2, 12 10 .2, -12 7 .2', '#d9a066', { soft: 4, line: 2.6 }) +
    scatter('-4 -3, 4 3, 6 -5, -6 4', (x, y) => flat(ellipse(x, y, 1.6), '#8a5a34')),
  'bullet/pellet': tail(30, '#ffd0a0', 6) + bead(0, 0, 7.5, '#ff7a3a', { line: 2.4 }),
  'bullet/brass':
    tail(36, '#ffe9a0', 6) +
    vol('-13 -6 .2, 4 -6 .3, 15 0 .3, 4 6 .3, -13 6 .2', '#ffc42e', { soft: 4, line: 2.6 }) +
    stroke('M-8 -7V7', '#a8641a', 2.4),
  'bullet/spark': glowing(34, '#ffe23f', flat(star(7, 15, 6.5), '#fff27a') + flat(ellipse(0, 0, 6.5), '#ffffff')),
  'bullet/ice': glowing(30, '#58c8ff', at([-10, 0, 0.86], crystal(0, 0, 30, 8, 90))),
  'bullet/thunder': glowing(
    26,
    '#a55cf0',
    bead(0, 0, 10, '#c98aff', { line: 0 }) +
      flat(ellipse(1, 0, 6), '#ffffff') +
      stroke('M-14 -10L-6 -6L-9 -14M10 -14L8 -7L16 -8M-10 14L-4 8L2 15', '#fff27a', 2.8),
  ),
  'bullet/gold': glowing(
    44,
    '#ff9a1f',
    flat('-12 -9, 4 -10, 17 0 .3, 4 10, -12 9, -6 0', '#ffd23f') +
      flat(ellipse(3, 0, 7, 5), '#fffdf0') +
      spark(-20, -8, 6) +
      spark(-30, 7, 5),
  ),
  // One puff of many; they lie over each other and turn.
  'bullet/flame':
    soft(0, 0, 36, 36, '#f4451f', 0.62) +
    soft(-5, 3, 26, 22, '#ff8a1f', 0.85) +
    flat('-17 3, -11 -9, -14 -20 .1, -3 -13, 8 -21 .1, 12 -8, 21 -3 .1, 12 6, 8 17, -6 14', '#ffa52e', 'opacity=".4"') +
    soft(4, -3, 17, 15, '#ffe36a', 0.95) +
    soft(2, 0, 8, 8, '#ffffff', 0.7),
};

/**
 * These have no tail and are drawn about evenly around the origin, the pebble from x -13 to 14.
 * They aren't centred later, so a new one has to be balanced here.
 */
const fromPets: Pictures = {
  'bullet/pebble': vol('-13 2, -9 -10, 4 -12, 14 -3, 11 9, -3 12', '#b5aec8', { soft: 4, line: 2.6 }),
  'bullet/snowball': soft(0, 0, 26, 26, '#bfeaff', 0.6) + bead(0, 0, 14, '#eef9ff', { line: 2.6 }),
  'bullet/fireball':
    soft(0, 0, 36, 36, '#ff7a1f', 0.85) +
    flat('-20 4, -15 -12, -20 -22 .1, -4 -17, 8 -22 .1, 17 -8, 18 8, 6 19, -10 17', '#ff6a2a') +
    flat('-12 4, -8 -9, 4 -12, 12 -1, 8 11, -4 12', '#ffc02e') +
    flat(ellipse(0, 2, 6), '#fffbe0'),
};

/**
 * These aren't centred later either. What lies on the ground is drawn flat, with rings about half
 * as high as wide, 42 by 22 in the target. There a white ring 7 thick lies under a red one of 4.5,
 * which leaves a white rim of 1.25 on either side. The soup's flames are triples of x, y and size.
 */
const fromEnemies: Pictures = {
  'bullet/baseball': bead(0, 0, 13, '#fff8ea') + stroke('M-8 -9Q-2 0 -8 9M8 -9Q2 0 8 9', '#f4493f', 2.4),
  'bullet/bowling-ball': ballOf(19, '#6a4ae0'),
  'bullet/milk-bottle': at(
    [0, 0, 1, 24],
    vol('-11 -8 .3, 11 -8 .3, 13 20 .4, -13 20 .4', '#fffdf5', {
      soft: 4,
      line: 2.8,
      inside: flat(rrect(-20, -12, 40, 12), '#d9f1ff') + stroke('M4 4H14M4 11H14', '#7fb8e8', 2.2),
    }) +
      vol(rrect(-12, -15, 24, 9, 3), '#58b8f0', { soft: 2, line: 2.6 }) +
      vol('-7 -15, -4 -24, 4 -24, 7 -15', '#ffb98a', { soft: 2, line: 2.6 }),
  ),
  'bullet/fried-egg':
    vol('-28 2, -20 -12, -6 -12, 4 -20, 18 -14, 28 -2, 20 12, 4 12, -8 20, -20 14', '#fffdf5', {
      soft: 5,
      shade: 0.45,
    }) + bead(0, 0, 10, '#ffb51f', { line: 0 }),
  'bullet/parcel': parcel(0.9) + soft(20, -26, 16, 16, '#ff3b3b', 0.9) + bead(20, -26, 6, '#ff5a4a', { line: 2.4 }),
  /** Lies on the ground and burns. */
  'bullet/hot-soup':
    soft(0, 0, 52, 28, '#ff7a2a', 0.8) +
    flat('-38 2, -26 -12, -6 -11, 8 -17, 30 -10, 40 3, 24 13, 4 12, -14 17, -32 11', '#d8322f') +
    flat('-26 2, -10 -6, 12 -8, 28 1, 12 8, -14 9', '#ff6a3a') +
    scatter('-18 0 1, 2 2 1.3, 20 -1 .9', (x, y, k) =>
      at(
        [x, y, k],
        flat('-8 2, -7 -8, 0 -24 .1, 7 -8, 8 2', '#ff9a2a') + flat('-4 2, -3 -5, 0 -14 .1, 4 -5, 4 2', '#fff2a0'),
      ),
    ),
  /** Lies on the ground, where a strike from the air will hit. */
  'bullet/target':
    soft(0, 0, 50, 27, '#ff3b3b', 0.5) +
    stroke(ellipse(0, 0, 42, 22), '#ffffff', 7, 'opacity=".85"') +
    stroke(ellipse(0, 0, 42, 22), '#f4302f', 4.5) +
    stroke(ellipse(0, 0, 24, 12.5), '#f4302f', 3.4) +
    stroke('M-52 0H-30M30 0H52M0 -28V-15M0 15V28', '#f4302f', 5) +
    flat(ellipse(0, 0, 6, 3.4), '#f4302f'),
};

/** At the muzzle, for the blink of an eye; the gun points to the upper left. */
const flash: Svg =
  soft(0, 0, 40, 40, '#ffd23f', 0.85) +
  at(
    [0, 0, 1, 35],
    flat('12 0, 2 -12, -12 -20 .1, -13 -8, -42 0 .1, -13 8, -12 20 .1, 2 12', '#ffb02e') +
      flat('8 0, -2 -7, -28 0 .1, -2 7', '#fffbe0'),
  );

/**
 * Wrapping the gun shots keeps their names. All ten share the numbers 110 and 76, so a change
 * there touches each of them. In a merge like this the later table wins, so a name used twice
 * would silently drop the earlier picture; at present no name repeats.
 */
export const bullets: Pictures = {
  // The game holds them at the middle of the picture: there the bullet must be, wherever its tail ends.
  ...Object.fromEntries(Object.entries(fromGuns).map(([name, bullet]) => [name, centred(bullet, 110, 76)])),
  ...fromPets,
  ...fromEnemies,
  'bullet/flash': centred(flash, 96),
};
