/*
 * Draws a bird with a standing fan of tail feathers at one of four levels and returns it as an
 * `Actor`. `plume` makes one feather rooted at the origin. `peacock` then chooses colours and
 * shapes with `by`, turns feathers into a fan, and passes named pieces with their offsets to
 * `creature`. The four options given to `by` are ordinary call arguments, so the drawings of the
 * other levels are built as well before one is used. Later markup paints over earlier markup, so
 * the order of strings and list entries decides what overlaps.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mirrored,
  mix,
  type Points,
  ramp,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blush, creature, halo, look, tuft } from './parts';

interface Plume {
  readonly length: number;
  readonly w: number;
  readonly color: Color;
  /**
   * Paints for the eye, from the largest ring to the smallest. With `w` 13 the horizontal radii
   * are 9.36, 6.5 and 3.64, and each ring sits 1.4 lower than the last. A fifth paint would make
   * the radius negative.
   */
  readonly eye?: readonly Color[];
  /**
   * Third number of the top point at `-l`. Levels 2 and 4 set it to 0.9 and 0.05, while the others
   * keep the default 0.6.
   */
  readonly tip?: number;
}

/** A feather of the tail that stands up, with or without an eye. */
const plume = (turn: number, { length: l, w, color, eye = [], tip = 0.6 }: Plume): Svg =>
  at(
    [0, 0, 1, turn],
    vol(
      mirrored([
        [-3, 0, 0.3],
        [-w * 0.7, -l * 0.5],
        [-w, -l * 0.82],
        [0, -l, tip],
      ]),
      color,
      {
        soft: 5,
        sun: turn,
        inside:
          stroke(`M0 0V${-l * 0.7}`, ramp(color).pale, 2.6, 'opacity=".7"') +
          eye
            .map((paint, i) => flat(ellipse(0, -l * 0.8 + i * 1.4, w * (0.72 - i * 0.22), w * (0.8 - i * 0.24)), paint))
            .join(''),
      },
    ),
  );

/** French marigold, 孔雀草: "the peacock grass". It opens its tail to be looked at. */
export function peacock(level: Level): Actor {
  const down = by<Color>(level, '#8ae0d0', '#4fb86a', '#2f6ae8', '#ff5a3a');
  const green = by<Color>(level, '#a0d85a', '#4fa84a', '#3a9a5a', '#2fa37a');
  // The turns jump from side to side and close in on the middle, so the outer feathers lie
  // underneath and a central one ends on top. At level 2 the second, shorter row follows the first
  // for the same reason. At level 4 `i % 3` gives lengths of 78, 86, 94 and then 78 again.
  const fan = by<Svg>(
    level,
    scatter('14, 42, 70', (turn) => plume(turn, { length: 42, w: 8, color: '#5ac8b8', eye: ['#ffe06a', '#3a8af0'] })),
    // The petals of the marigold: rust with an edge of gold.
    scatter('-40, 88, -18, 66, 4, 46, 25', (turn) =>
      plume(turn, { length: 72, w: 17, color: '#ffb52e', eye: ['#c83a2a'], tip: 0.9 }),
    ) +
      scatter('-28, 76, -6, 54, 14, 35', (turn) =>
        plume(turn, { length: 54, w: 15, color: '#ff8a2a', eye: ['#a82a2a'], tip: 0.9 }),
      ),
    scatter('-58, 96, -36, 76, -14, 56, 8, 34', (turn) =>
      plume(turn, { length: 80, w: 13, color: '#2fae8a', eye: ['#ffd45a', '#2f6ae8', '#24205a'] }),
    ),
    [-30, 92, -10, 74, 12, 54, 32]
      .map((turn, i) =>
        plume(turn, {
          length: 78 + (i % 3) * 8,
          w: 12,
          color: i % 2 ? '#ff8a2a' : '#ffc52e',
          eye: ['#e8303a'],
          tip: 0.05,
        }),
      )
      .join(''),
  );
  const head: Points = '2 -40, 20 -33, 26 -16, 18 0, 0 4, -18 1, -26 -12, -20 -32';
  const skull = vol(head, down, {
    soft: 8,
    inside: flat('-30 -30, -14 -32, 6 -26, 8 -10, -6 2, -30 0', mix(down, '#ffffff', 0.75)),
  });
  const beak = vol('-20 -17 .3, -34 -14, -44 -5 .1, -32 -6, -20 -5 .3', '#ffb52e', { soft: 3 });
  const jaw = vol('-18 -8 .3, -36 -5 .1, -30 0, -18 0 .3', '#f08a1f', { soft: 2, line: 2.4 });
  const crest = by<Svg>(
    level,
    '',
    scatter('-24, 0, 24', (turn) =>
      at([0, 0, 1, turn], cord('M0 0V-16', '#3a8a4a', 3) + vol(ellipse(0, -18, 5), '#ffb52e', { soft: 2, line: 2.4 })),
    ),
    scatter('-34, -12, 12, 34', (turn) =>
      at([0, 0, 1, turn], cord('M0 0V-18', '#2f4ab8', 3) + vol(ellipse(0, -21, 5), '#3ad0c8', { soft: 2, line: 2.4 })),
    ),
    cluster(
      ['-8 4 .2, -22 -16 .1, -2 -6 .2', '-5 3 .2, -4 -34 .1, 7 2 .2', '2 3 .2, 20 -24 .1, 12 4 .2'],
      ['#ffcf3f', '#ff8a2a'],
      { soft: 3 },
    ),
  );
  const small = level === 1;
  // Only level 1 has the low, squat outline; the other three share the tall one, with wave lines
  // added at level 3. The offsets for `tail` and `head` below test the same `small` flag, so they
  // must be adjusted together with this shape.
  const breast = vol(
    small
      ? smooth('0 -28, 20 -22, 26 -8, 16 2, -14 2, -24 -8, -18 -22')
      : smooth('-6 -54 .4, 10 -50, 14 -34, 30 -18, 22 2, -12 3, -26 -12, -18 -34'),
    down,
    {
      soft: 8,
      inside: level === 3 ? stroke('M-22 -20q6 6 12 0t12 0t12 0M-18 -10q6 6 12 0t12 0t12 0', '#7aa8ff', 3) : '',
    },
  );
  const wing = cluster(
    ['-4 -8, 18 -10, 32 4 .1, 10 8', '-4 -2, 12 2, 22 14 .1, 0 10'],
    by<Color | Color[]>(level, '#5ac8b8', '#2f8a5a', ['#ffb05a', '#c87a3a'], ['#ffc52e', '#ff8a2a']),
    { soft: 4 },
  );
  // The first `head` entry has no art, just the offset, and stands ahead of `jaw`, which gives
  // none of its own. The skull comes after jaw and crest to cover their roots. The closing point
  // -44, -6 lies beside the beak's tip at -44, -5, so it should follow the beak if that is
  // reshaped.
  return creature(
    by(level, 0.96, 0.94, 0.94, 0.96),
    [
      ['root', (level === 4 ? halo(8, -56, 80, '#ffb05a') : '') + tuft(green, by(level, 1, 2, 2, 2))],
      ['tail', fan, small ? 16 : 8, small ? -14 : -16],
      ['body', breast + at([8, -16, small ? 0.6 : 0.9], wing), 0, -1],
      ['head', '', small ? -2 : -6, small ? -20 : -46],
      ['jaw', jaw],
      ['crest', crest, 4, -36],
      ['head', skull + beak + blush(2, -6, 0.8)],
      look(0, -18, level, by<Color>(level, '#2f8a8a', '#c8702a', '#24205a', '#ffb52e'), 0.84),
    ],
    ['head', -44, -6],
  );
}
