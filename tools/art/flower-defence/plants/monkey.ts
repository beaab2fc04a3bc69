/*
 * Draws a monkey with monkey flower parts as SVG text on bones, for one of four levels. What
 * frames the face changes: a banana skin, a ring of petals, a mane, or a headband with plumes.
 * `monkey` builds each part as a string, empty where the level lacks it, and passes the pieces to
 * `creature` from back to front. Petals, mane, far ear and plumes precede the skull and so show
 * only around its edge.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { bib, blade, blush, cloud, creature, halo, look, neckOf, torso, tuft } from './parts';

/** The skin of a banana, worn as a hat. */
const peel =
  cluster(
    [
      '0 0 .2, -20 4, -34 20 .1, -24 -6, -4 -14 .2',
      '0 0 .2, 22 2, 36 18 .1, 28 -8, 6 -14 .2',
      '-8 -2 .2, 0 14, 10 -2 .2, 6 -14, -4 -14',
    ],
    '#ffdc3f',
    { soft: 5 },
  ) + cord('M1 -13L3 -22', '#c99a2a', 5);

/** The long feathers of a pheasant, as heroes wear them on the stage. */
const plume = (turn: number): Svg =>
  at(
    [0, 0, 1, turn],
    vol('-3 2 .2, -6 -30, 6 -62, 30 -78 .1, 14 -54, 6 -28, 3 2 .2', '#ff7a3a', {
      soft: 4,
      line: 2.6,
      inside: stroke('M-8 -18L8 -20M-6 -34L10 -36M0 -50L16 -50M8 -62L24 -62', '#8a2a2a', 4),
    }),
  );

/** Monkey flower, 猴面花: it looks at you. The last one was a gardener once, and won't talk about peaches. */
export function monkey(level: Level): Actor {
  const fur = by<Color>(level, '#b88a5a', '#a05a3a', '#ffb02e', '#d88a3a');
  const face = by<Color>(level, '#ffe0b8', '#ffd9a8', '#8ac8f0', '#ffe6c4');
  const green = by<Color>(level, '#8fd05a', '#4fa84a', '#3a9a5a', '#2fa37a');
  // Colours the petals of level 2 and the mane of level 3. The five petals turn about 0, -26 in
  // steps of 54 degrees from -108 to 108. That leaves a gap of 144 degrees at the bottom, where
  // the body is. The upright petal is painted last, over its neighbours.
  const petal = by<Color>(level, '#ffdc3f', '#ffc52e', '#ffd45a', '#ffcf3f');
  // The face is a patch inside the skull. It runs past the left edge, to x = -46 where the skull
  // ends at -34, so that no fur shows on that side.
  const skull = vol('2 -56, 26 -48, 34 -26, 26 -4, 2 4, -22 2, -34 -14, -28 -42', fur, {
    soft: 10,
    inside: flat('-14 -44 .4, -2 -46, 6 -36, 8 -20, 4 -6, -6 6, -34 8, -46 -10, -40 -32, -26 -46', face),
  });
  // A shape of its own and not part of the face patch, because it stands out to x = -42, beyond
  // the skull.
  const muzzle =
    vol('-18 -18, -34 -18, -42 -9, -34 1, -16 2, -8 -8', mix(face, '#ffffff', 0.3), { soft: 5, shade: 0.45 }) +
    flat(ellipse(-35, -13, 1.8, 2.2) + ellipse(-29, -14, 1.8, 2.2), '#5a2a2a') +
    stroke('M-38 -6Q-28 1 -16 -4', '#5a2a2a', 2.8);
  // Centred on 0 0, so the same drawing serves as the far ear, moved and shrunk within the head
  // piece, and as the near ear on its own bone. Level 3 leaves out both.
  const ear = vol(ellipse(0, 0, 11, 12), fur, { soft: 4 }) + flat(ellipse(-1, 1, 6, 7), face);
  // The monkey looks out of the flower.
  const bloom =
    level === 2
      ? scatter('-108, 108, -54, 54, 0', (turn) =>
          at(
            [0, -26, 1, turn],
            vol('-12 -14 .3, -25 -42, -16 -59, 0 -53 |', petal, {
              soft: 6,
              inside: scatter('-6 -40 3, 6 -44 2.6, 0 -34 2.6, 12 -36 2', (x, y, r) =>
                flat(ellipse(x, y, r), '#e8404a'),
              ),
            }),
          ),
        )
      : '';
  // Six spikes whose inner ends lie under the skull. `smooth` also takes lists of points
  // elsewhere, and the cast narrows it to text in and text out for `map`.
  const mane =
    level === 3
      ? cluster(
          [
            '4 -50 .2, 4 -76 .1, 24 -50',
            '20 -44 .2, 44 -62 .1, 36 -34',
            '30 -30 .2, 58 -34 .1, 38 -12',
            '32 -16 .2, 56 -2 .1, 30 4',
            '24 -6 .2, 38 24 .1, 10 10',
            '-14 -44 .2, -20 -70 .1, 6 -52',
          ].map(smooth as (list: string) => string),
          [petal, '#ff9a2e'],
          { soft: 5 },
        )
      : '';
  // Added last to the head piece, so it lies over the forehead. Levels 2 and 3 have none, as
  // petals or mane surround the head there.
  const crown = by<Svg>(
    level,
    at([2, -50, 0.9], peel),
    '',
    '',
    cord('M-27 -44Q2 -60 31 -38', '#ffcf3f', 7) + vol(ellipse(-12, -50, 6, 6), '#ff4f6a', { soft: 2, line: 2.4 }),
  );
  // Only the path of the tail, which becomes a cord in the fur colour further down. Each variant
  // starts at 0 0, the joint on the body. Levels 3 and 4 share a curve that is written twice.
  const curl = by(
    level,
    'M0 0Q22 2 24 -14Q22 -28 12 -24',
    'M0 0Q30 4 34 -18Q34 -40 20 -38Q10 -34 18 -26',
    'M0 0Q34 6 40 -20Q40 -46 24 -44Q12 -38 22 -28',
    'M0 0Q34 6 40 -20Q40 -46 24 -44Q12 -38 22 -28',
  );
  // The gold ends are 8 wide over a staff of 7, so they cover the red. The hand comes last and
  // outside the turned group: it closes over the staff but does not tilt with it.
  const staff =
    level === 4
      ? at([-30, -16, 1, -16], cord('M0 24V-58', '#e8405a', 7) + cord('M0 24V12M0 -58V-46', '#ffcf3f', 8)) +
        vol(ellipse(-27, -16, 8, 7), fur, { soft: 3 })
      : '';
  // At level 2 two leaves make a collar. Turned by 100 degrees to each side, they pass the
  // horizontal and droop a little.
  const scarf =
    level === 4
      ? cluster(
          ['-25 -36 .3, 0 -27, 24 -37 .3, 22 -24, 0 -16, -22 -24', '18 -30 .2, 46 -30, 58 -16 .1, 40 -18, 18 -20 .2'],
          '#e8405a',
          { soft: 4 },
        )
      : level === 2
        ? blade(-2, -30, 24, 8, -100, green) + blade(2, -30, 24, 8, 100, green)
        : '';
  // The first head piece gives the joint for the second, which therefore states none. At level 3
  // the empty ear strings stay in the list: `creature` drops any drawing without a path or an
  // ellipse, so an empty group left by `at` does no harm.
  return creature(
    by(level, 0.86, 0.92, 0.96, 0.98),
    [
      [
        'root',
        (level === 4
          ? halo(4, -54, 78, '#ffd45a') + cloud(-24, 0, 0.95, '#fff0d8') + cloud(26, 0, 1.05, '#fff0d8')
          : '') + tuft(green, by(level, 1, 2, 3, 2)),
      ],
      ['tail', cord(curl, fur, 7), 18, -8],
      ['body', torso(level, fur, bib(mix(face, '#ffffff', 0.2))) + scarf + staff, 0, -1],
      ['head', bloom + mane + at([-27, -32, 0.8], level === 3 ? '' : ear), 0, neckOf(level)],
      ['crest', level === 4 ? at([-8, 0, 0.7], plume(-26)) + at([0, 0, 0.8], plume(6)) : '', 6, -50],
      ['head', skull + muzzle + blush(0, -8) + crown],
      look(-4, -28, level, by<Color>(level, '#7a4a2a', '#e8404a', '#3a3a5a', '#ffb52e')),
      ['ear', level === 3 ? '' : ear, 32, -26],
    ],
    ['head', -46, -6],
  );
}
