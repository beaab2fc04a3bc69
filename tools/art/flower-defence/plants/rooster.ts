/*
 * Draws a fowl at one of four levels, from a chick in an eggshell to a bird with long, eyed tail
 * feathers. `comb` and `feather` are shaped by their arguments and stand on the origin, and
 * `rooster` combines them with beak, collar, wing and body. Scaling is done by hand: `size`
 * multiplies the head art, the eyes and some of the offsets before the list goes to `plant`.
 * Pieces that a level lacks become empty strings, so the list keeps the same entries and order
 * throughout.
 */
import {
  at,
  type Color,
  cluster,
  ellipse,
  flat,
  mix,
  type Point,
  ramp,
  type Svg,
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, eyes, halo, plant, tuft } from './parts';

/** The velvet bloom of a cockscomb: `lobes` folds upon a foot. */
function comb(w: number, h: number, lobes: number, color: Color): Svg {
  const tone = ramp(color);
  // `k` runs from -1 at the left fold to 1 at the right; the test for a single lobe avoids
  // dividing 0 by 0. Outer folds sit lower, which rounds the crown. For `w` 37, `h` 48 and 5
  // lobes, `r` is 9.25, the middle fold centres at 0, -38.75 and the outer ones at ±29.6, -22.43.
  const folds = Array.from({ length: lobes }, (_, i): string => {
    const k = lobes === 1 ? 0 : (i / (lobes - 1)) * 2 - 1;
    const r = (w / lobes) * 1.25;
    return ellipse(k * (w - r * 0.8), -h + r + Math.abs(k) * h * 0.34, r, r * 1.05);
  });
  // Its shoulders at 0.8 of `w` reach into the outer folds and its top at 0.74 of `h` into the
  // middle one, so the bloom has no gap between folds and foot.
  const foot = smooth([
    [-w * 0.5, 4, 0.3],
    [-w * 0.8, -h * 0.48],
    [0, -h * 0.74],
    [w * 0.8, -h * 0.48],
    [w * 0.5, 4, 0.3],
  ]);
  // One light line per fold, using the same `k`, so the lines fan out towards the folds. Changing
  // the spacing above means changing it here too.
  const curls = Array.from({ length: lobes }, (_, i) => {
    const k = lobes === 1 ? 0 : (i / (lobes - 1)) * 2 - 1;
    return `M${k * w * 0.34} 0Q${k * w * 0.5} ${-h * 0.4} ${k * w * 0.72} ${-h * 0.66 + Math.abs(k) * h * 0.3}`;
  }).join('');
  return cluster([...folds, foot], color, { soft: 7, seam: 0 }) + stroke(curls, tone.light, 3.4, 'opacity=".75"');
}

/** A long feather that hangs over; the last ones have an eye. */
function feather(length: number, w: number, turn: number, color: Color, eye?: Color): Svg {
  // The outline is lopsided on purpose: after the tip it swings out to 1.5 times `w` at 0.78 of
  // the length, which makes the feather droop to the right. The eye sits at nearly the same
  // height, 0.76, where there is room for it.
  const shape: Point[] = [
    [-3, 2, 0.3],
    [-w, -length * 0.5],
    [w * 0.1, -length, 0.5],
    [w * 1.5, -length * 0.78, 0.1],
    [w, -length * 0.4],
    [4, 2, 0.3],
  ];
  const { pale } = ramp(color);
  return at(
    [0, 0, 1, turn],
    vol(shape, color, {
      soft: 5,
      sun: turn,
      inside:
        stroke(`M0 0Q${-w * 0.2} ${-length * 0.5} ${w * 0.5} ${-length * 0.86}`, pale, 2.6, 'opacity=".7"') +
        (eye
          ? flat(ellipse(w * 0.3, -length * 0.76, w * 0.62, w * 0.7), eye) +
            flat(ellipse(w * 0.24, -length * 0.76, w * 0.3, w * 0.36), '#fff3b0')
          : ''),
    }),
  );
}

/** Half an eggshell that serves as a pot. */
const shell = (): Svg =>
  vol(
    '-27 -25 .1, -18 -19 .1, -10 -26 .1, 0 -19 .1, 9 -26 .1, 18 -19 .1, 27 -25 .1, 26 -8, 13 3, -13 3, -26 -8',
    '#a9e6e4',
    { soft: 8, inside: flat(ellipse(-12, -8, 4, 3) + ellipse(8, -12, 3, 2.4) + ellipse(16, -3, 3.6, 2.6), '#ff8ab0') },
  );

/** Cockscomb, 鸡冠花: from the egg to the rooster to the phoenix, which in the garden is called 凤仙花. */
export function rooster(level: Level): Actor {
  const red = by<Color>(level, '#ff6a5a', '#f2403f', '#e02a48', '#ff4a9a');
  const down = by<Color>(level, '#ffdc4e', '#eefab4', '#ffffff', '#ffd45a');
  const green = by<Color>(level, '#7fcf4a', '#4fb85a', '#2f9f6a', '#25a58a');
  const size = by(level, 0.86, 0.92, 0.98, 1);
  // Head height per level, not multiplied by `size`. The head entry adds 2, so level 1 stands at
  // -19 and level 4 at -34.
  const tall = by(level, -21, -31, -34, -36);

  const beak =
    vol('-24 -27 .3, -42 -24, -54 -14 .1, -40 -12, -24 -12 .3', '#ffb52e', { soft: 4 }) +
    flat(ellipse(-38, -20, 1.8, 1.4), '#8a4a12');
  const jaw = vol('-22 -15 .3, -46 -13 .1, -38 -5, -22 -4 .3', '#f08a1f', { soft: 3 });
  const wattle = level > 2 ? vol('-26 -8, -18 -9, -15 4, -23 12, -31 4', red, { soft: 4 }) : '';
  const skull = vol('2 -58, 25 -50, 33 -28, 26 -4, 2 3, -20 0, -31 -18, -24 -48', down, { soft: 10, shade: 0.6 });
  // The crest art is not scaled by `size`, though its offset is. At level 4 even positions are red
  // and odd ones orange, and the nearly upright plume at -6 comes last so that it lies over the
  // others.
  const bloom = by<Svg>(
    level,
    comb(13, 19, 2, red),
    // No feather at all: a cabbage.
    [-46, 40, -16, 14]
      .map((turn, i) => blade(0, 2, 34 - (i % 2) * 3, 12, turn, i % 2 ? green : mix(green, '#d8f58a', 0.45)))
      .join(''),
    comb(37, 48, 5, red),
    [-52, 40, -28, 16, -6]
      .map((turn, i) =>
        at(
          [0, 2, 1, turn],
          vol('-7 0 .3, -11 -24, 4 -50 .1, 9 -24, 7 0 .3', i % 2 ? '#ffb52e' : red, {
            soft: 5,
            sun: turn,
            inside: flat('-3 0, -4 -20, 3 -36, 4 -18', '#ffe9a0', 'opacity=".8"'),
          }),
        ),
      )
      .join(''),
  );
  // Five flaps hang side by side and spread downwards: for `k` 1 the top is centred at 20 and the
  // tip at 24. The skull is painted afterwards and covers their upper edge. Level 1 does not use
  // the collar, but a colour is still needed because the cluster is built regardless.
  const collar = cluster(
    [-1, -0.5, 0, 0.5, 1].map((k) =>
      smooth([
        [k * 20 - 8, -8],
        [k * 22 - 7, 8],
        [k * 24, 17, 0.1],
        [k * 22 + 7, 8],
        [k * 20 + 8, -8],
      ]),
    ),
    by<Color[]>(level, [down], ['#cfee8a', '#f4fbc8'], ['#ffd9a8', '#ffffff'], ['#ff6fb0', '#ffb52e']),
    { soft: 4 },
  );
  const bodyShape = vol(
    '-2 -42, 20 -34, 32 -16, 22 2, -14 2, -26 -14, -20 -34',
    by<Color>(level, down, '#8fd65a', '#c8503f', '#ff7a5a'),
    { soft: 9 },
  );
  const wing = cluster(
    ['-2 -4, 22 -10, 38 0 .1, 18 8', '-2 2, 18 2, 32 12 .1, 12 14', '-4 -10, 12 -16, 26 -10, 20 4, 0 8'],
    by<Color | Color[]>(level, down, '#6fc24a', ['#e8804a', '#f2a04a', '#d8603a'], ['#ffb52e', '#ff7aa8', '#ff9a3a']),
    { soft: 5 },
  );
  // Feathers go from the flattest turn to the steepest, so the upright ones overlap those that
  // hang low.
  const tails = by<Svg>(
    level,
    '',
    feather(42, 9, 64, green) + feather(48, 10, 36, mix(green, '#c8f06a', 0.4)),
    feather(48, 10, 84, green) + feather(62, 11, 56, '#e8404f') + feather(64, 11, 30, green),
    feather(50, 12, 88, '#ff5aa0', '#3ac8c0') +
      feather(62, 13, 64, '#ffb52e', '#ff4a7a') +
      feather(76, 13, 40, '#ff5aa0', '#3ac8c0') +
      feather(80, 12, 18, '#ffb52e', '#ff4a7a'),
  );

  // The jaw precedes the head, so the upper beak closes over it. Three entries named `body` split
  // the trunk into layers: torso, then wing, and last the shell, which must follow the chick to
  // look like a pot around it. The closing point is the beak's tip, near -54, -14 in the drawing,
  // multiplied by `size` like the head itself.
  return plant(
    [
      [
        'root',
        (level === 4 ? halo(6, -58, 80, '#ffb0d0') : '') +
          tuft(by<Color>(level, '#6fc24a', '#4fae5a', '#3a9f5a', '#2fa37a'), by(level, 1, 2, 2, 3), 1),
      ],
      ['tail', tails, 12, -14],
      ['body', level > 1 ? bodyShape : vol(ellipse(0, -14, 20, 14), down, { soft: 6 }), 0, -2],
      ['body', level > 1 ? at([8, -17, 0.9], wing) : '', 0, -2, 'wing'],
      ['crest', bloom, 3, -52 * size],
      ['jaw', at([0, 0, size], jaw)],
      ['head', at([0, 0, size], (level > 1 ? collar : '') + skull + wattle + beak + blush(2, -12)), -2, tall + 2],
      eyes(-4, -30, size, { iris: by<Color>(level, '#5a4a2a', '#c9701a', '#c9501a', '#8a3ad0'), level }),
      ['body', level > 1 ? '' : shell(), 0, -2, 'shell'],
    ],
    ['head', -54 * size, -13 * size],
  );
}
