/*
 * Draws a sheep or goat at one of four levels, with blossoms of the orchid tree as ornaments.
 * Three levels have a woolly animal made of overlapping ellipses; level 3 is a slim goat with
 * smooth outlines and straight horns. `isSlim` makes that choice for skull, cap, ear, body, tail
 * and horn positions, so a change to one branch usually concerns several pieces. `bauhinia`,
 * `spiral` and `wool` supply the repeated parts, and `sheep` lists the results from back to front
 * for `creature`.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  ramp,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, creature, halo, look, neckOf, tuft } from './parts';

/** A bloom of the orchid tree: five narrow petals, one of them striped. */
const bauhinia = (color: Color): Svg =>
  cluster(
    [0, 72, 144, 216, 288].map((turn) => {
      const [s, c] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
      // Turns a petal point about the flower's centre and writes it as text, ready for the point
      // string below. For a turn of 72 the tip 0, -19 becomes "18.1 -5.9". One decimal keeps the
      // markup short.
      const p = (x: number, y: number): string => `${(x * c - y * s).toFixed(1)} ${(x * s + y * c).toFixed(1)}`;
      return smooth(`${p(0, 0)} .2, ${p(-7, -9)}, ${p(0, -19)} .4, ${p(7, -9)}`);
    }),
    [color, mix(color, '#ffffff', 0.3)],
    { soft: 3, seam: 1.6 },
  ) +
  stroke('M0 0L-6 8M0 0L2 10M0 0L8 6', '#fff0a0', 2.4) +
  flat(ellipse(0, 0, 3), '#ffcf3f');

/** A horn that winds around itself. */
const spiral = (color: Color, size: number): Svg =>
  at(
    [0, 0, size],
    vol('-6 2 .3, -8 -16, 8 -26, 26 -20, 32 -2, 24 14, 8 16, 2 6 .3, 12 4, 18 -2, 14 -10, 4 -8, 4 4 .3', color, {
      soft: 6,
      inside: stroke(
        'M-10 -8L4 -6M-2 -24L6 -12M14 -30L14 -14M32 -20L20 -10M36 0L20 0M26 18L16 6',
        ramp(color).deep,
        3,
        'opacity=".7"',
      ),
    }),
  );

const wool = (places: string, color: Color): Svg => {
  // `scatter` serves here only to read the places: the callback stores an ellipse for each,
  // returns an empty string, and the joined result is dropped. One cluster is needed so that the
  // tufts merge without seams; drawing them inside the callback would give separate balls.
  const shapes: string[] = [];
  scatter(places, (x, y, r) => {
    shapes.push(ellipse(x, y, r, r * 0.94));
    return '';
  });
  return cluster(shapes, color, { soft: 6, seam: 0 });
};

/** Orchid tree, 羊蹄甲: "the goat's hoof". Three of the last kind open the new year. */
export function sheep(level: Level): Actor {
  const fleece = by<Color>(level, '#fff6e0', '#ffd8ec', '#e8b070', '#fff0b0');
  const skin = by<Color>(level, '#ffd9b8', '#8a6a9a', '#fff0dc', '#ffe9d0');
  const green = by<Color>(level, '#a0d85a', '#6fb85a', '#5aa84a', '#2fa37a');
  const isSlim = level === 3;
  // The slim skull reaches to x -46 and the round one to -38, yet they share the face, so nostril
  // and mouth must fit on both.
  const skull = vol(
    isSlim
      ? smooth('8 -58, 24 -48, 28 -26, 18 -4, 0 4, -20 0, -40 -4, -46 -14, -36 -24, -20 -36, -10 -52')
      : smooth('4 -50, 24 -42, 30 -22, 20 0, 0 5, -20 3, -36 -4, -38 -18, -26 -30, -16 -44'),
    skin,
    { soft: 9, inside: isSlim ? flat('-4 -60, 20 -60, 6 -40, -4 -10, -40 -18', '#c97a3a') : '' },
  );
  const face =
    flat('-40 -17, -33 -18, -35 -11', '#5a2a4a') +
    stroke('M-36 -11Q-33 -4 -24 -6', '#5a2a4a', 2.6) +
    (level === 4 ? vol('-20 2 .2, -8 2 .2, -12 18 .1', '#ffffff', { soft: 3 }) : '');
  // The empty place string for level 3 is never used, because `isSlim` decides first. The body
  // below follows the same pattern.
  const cap = isSlim
    ? ''
    : wool(
        by(
          level,
          '-14 -44 11, 2 -52 13, 18 -46 12, 28 -32 11',
          '-16 -46 12, 0 -56 14, 18 -52 14, 32 -38 13, 32 -20 11',
          '',
          '-16 -46 12, 0 -56 14, 18 -50 14, 30 -36 12',
        ),
        fleece,
      );
  const ear = vol('0 -5 .3, 20 -8, 32 2 .2, 20 8, 0 5 .3', isSlim ? fleece : skin, { soft: 4 });
  // The foot of the horn is the origin, so the turn leans it without moving the root. The ring
  // lines are spaced 10 apart and stop at -42, leaving the tip plain.
  const straight = (turn: number, size: number): Svg =>
    at(
      [0, 0, size, turn],
      vol('-6 2 .3, -10 -30, 2 -66 .1, 4 -30, 6 2 .3', '#5a4058', {
        soft: 4,
        inside: stroke('M-12 -10L8 -12M-12 -20L8 -22M-12 -30L8 -32M-12 -40L8 -42', '#b898b0', 3),
      }),
    );
  // The pair is ordered far, near. A negative third number with a positive fifth flips the spiral
  // sideways but not upside down, so the far horn curls the other way. Level 1 has two empty
  // strings, so the code that places them needs no special case.
  const horns = by<readonly [far: Svg, near: Svg]>(
    level,
    ['', ''],
    [at([0, 0, -0.62, 0, 0.62], spiral('#d8a86a', 1)), spiral('#e8b87a', 0.86)],
    [straight(-8, 0.9), straight(14, 1)],
    [at([0, 0, -0.94, 0, 0.94], spiral('#ffb52e', 1)), spiral('#ffc52e', 1.3)],
  );
  // Placed by their own `at`, as the `crest` entry gives no offset. At level 3 the flower sits low
  // at the side, 20, -8, because the horns take up the top of the head.
  const blooms = by<Svg>(
    level,
    at([8, -58], blade(0, 0, 18, 6, -30, green) + blade(0, 0, 20, 6, 26, green)),
    at([0, -60, 1.06], bauhinia('#e84fa8')),
    at([20, -8, 0.8], bauhinia('#ff8a5a')),
    at([-2, -64, 1.2], bauhinia('#ff5a5a')),
  );
  const body = isSlim
    ? vol('2 -38, 22 -30, 30 -10, 22 2, -14 2, -22 -8, -16 -30', fleece, {
        soft: 8,
        inside: flat('-26 -30, -8 -34, 0 -14, -8 6, -28 4', '#fff6e8'),
      })
    : wool(
        by(
          level,
          '-14 -8 12, 0 -6 13, 14 -8 12, 0 -16 13',
          '-18 -10 14, 0 -7 15, 20 -10 15, -12 -26 14, 10 -28 16, 26 -24 13',
          '',
          '-20 -10 15, 0 -7 16, 22 -10 16, -14 -28 15, 10 -30 17, 30 -26 14',
        ),
        fleece,
      );
  const extras = by<Svg>(
    level,
    '',
    at([24, -12, 0.76], bauhinia('#e84fa8')) + at([6, -4, 0.56], bauhinia('#e84fa8')),
    '',
    // The bell that rings the new year in.
    cord('M-20 -36Q0 -26 22 -38', '#e8405a', 7) +
      vol('-14 -28 .3, -5 -27 .3, -2 -14, -18 -15', '#ffcf3f', { soft: 3 }) +
      at([24, -14, 0.9], bauhinia('#ff5a5a')),
  );
  // The far horn is listed before the skull, which hides its root, and the near horn comes last,
  // over wool and ear. The blossoms in `extras` are joined to the body and so stay behind the
  // head. Horn roots sit higher for the slim goat, -52 against -46 and -42, to match its taller
  // skull.
  return creature(
    by(level, 0.88, 0.94, 0.94, 0.94),
    [
      ['root', (level === 4 ? halo(6, -56, 80, '#ffe08a') : '') + tuft(green, by(level, 1, 2, 2, 3))],
      [
        'tail',
        isSlim ? cord('M0 0Q12 -4 14 6', '#5a4058', 6) : vol(ellipse(8, 0, 10, 9), fleece, { soft: 4 }),
        26,
        -18,
      ],
      ['body', body + extras, 0, -1],
      ['head', at([isSlim ? -10 : -18, isSlim ? -52 : -46], horns[0]), 0, neckOf(level)],
      ['head', skull + face + blush(2, -8) + cap],
      look(-4, -27, level, by<Color>(level, '#8a6a3a', '#e84fa8', '#5a3a2a', '#ff7a2a')),
      ['crest', blooms],
      ['ear', ear, 18, -30],
      ['muzzle', horns[1], isSlim ? 8 : 16, isSlim ? -52 : -42],
    ],
    ['head', -44, -8],
  );
}
