/*
 * Builds the snake's figure for one of four levels out of SVG strings. Colours are picked by level
 * first, then the pieces are drawn around origins of their own, and `creature` gets them as a list
 * of part name, picture and offset. Level 1 lies as a flat oval; from level 2 on the body is
 * coiled and carries a raised neck. Level 3 swaps the crown for a hood and glasses, and level 4
 * adds halo, parasol and blossom. An empty string stands for a piece that a level lacks.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  type Points,
  ramp,
  type Svg,
  scatter,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, creature, halo, look, tuft } from './parts';

/** Three rings on the ground, one on the other. */
const coils = (color: Color, belly: Color): Svg => {
  // The belly stripe sags to y + 12, just short of the ring's lower edge at y + 13: 3 against 4
  // for the ring at -9.
  const ring = (y: number, w: number): Svg =>
    vol(ellipse(0, y, w, 13), color, {
      soft: 6,
      inside: stroke(`M${-w} ${y + 7}Q0 ${y + 17} ${w} ${y + 7}`, belly, 6, 'opacity=".85"'),
    });
  // SVG paints later shapes on top, so the narrower ring must come second. It spans -37 to -11 and
  // the wide one -22 to 4, which hides 11 units of the join.
  return ring(-9, 36) + ring(-24, 29);
};

/** A parasol of oiled paper. She lent it once. */
const parasol =
  cord('M0 40V-34', '#b0703a', 5) +
  vol('-56 4 .2, -40 -22, 0 -40 .4 | 36 -2 .1, 18 4 .1, 0 -2 .1, -18 4 .1, -36 -2 .1', '#ff8fb8', {
    soft: 9,
    inside: stroke('M0 -40L-36 0M0 -40L-18 4M0 -40V0M0 -40L18 4M0 -40L36 0', '#ffe0ec', 3),
  }) +
  vol(ellipse(0, -42, 5, 6), '#ffcf3f', { soft: 2 });

/** Mock strawberry, 蛇莓: "the snake's berry". The last one has waited for a parasol for a thousand years. */
export function snake(level: Level): Actor {
  const skin = by<Color>(level, '#a4e05a', '#5fc25a', '#7a5ad8', '#ffffff');
  const belly = by<Color>(level, '#f4ffb0', '#eaffb0', '#ffd45a', '#ffe0ec');
  // Colours the head alone. It equals `skin` at levels 1 and 4, while level 2 sets a red head on a
  // green body.
  const berry = by<Color>(level, '#a4e05a', '#ff4f5a', '#a88cf8', '#ffffff');
  const green = by<Color>(level, '#8fd05a', '#4fa84a', '#3a9a5a', '#2fa37a');
  const head: Points = '4 -46, 26 -40, 33 -20, 24 0, 0 6, -22 2, -38 -8, -34 -24, -18 -40';
  // These points use the coordinates of `head`, so they have to move along with its outline.
  const seeds = scatter('6 -38, 18 -32, 26 -20, 14 -14, 22 -6, 8 -2, -2 -44', (x, y) =>
    flat(ellipse(x, y, 2, 3), '#ffe9a0'),
  );
  const skull = vol(head, berry, {
    soft: 9,
    inside: level === 2 ? seeds : flat(ellipse(16, -34, 6, 4), ramp(berry).light),
  });
  // The second stroke starts halfway along the first, which forks the tip. Its root goes to -38
  // -9, beside the left end of the mouth line.
  const tongue = cord('M0 0Q-12 -2 -18 4M-10 0Q-16 -2 -22 -4', '#ff4f6a', 3);
  const mouth =
    flat(ellipse(-33, -17, 1.8, 2.2) + ellipse(-27, -20, 1.6, 2), '#24102c') +
    stroke('M-36 -8Q-22 0 -8 -3', '#24102c', 2.8);
  const hood =
    level === 3
      ? vol('0 -54, 34 -48, 48 -20, 34 16, 8 36, -8 36, -28 16, -40 -20, -30 -46', '#8f6af0', {
          soft: 10,
          inside:
            flat('0 -40, 26 -36, 36 -14, 24 10, 4 30, -18 10, -30 -14, -22 -36', belly) +
            stroke('M-20 0H22M-14 12H16M-6 22H10', '#e0a02a', 3.4),
        })
      : '';
  const neck = vol('-12 4 .3, -14 -18, -8 -34 .3, 12 -34 .3, 15 -16, 14 4 .3', skin, {
    soft: 6,
    inside: flat('-16 4, -16 -34, -4 -34, -4 4', belly),
  });
  const crown = by<Svg>(
    level,
    blade(0, 2, 20, 6, -26, green) + blade(0, 2, 22, 6, 26, green),
    [-64, 62, -34, 32, 0].map((turn) => blade(0, 4, 24, 7, turn, green)).join('') + cord('M0 0Q2 -12 8 -18', green, 4),
    '',
    cluster([ellipse(-9, -4, 8, 7), ellipse(9, -4, 8, 7), ellipse(0, -12, 8, 8), ellipse(0, 2, 7, 6)], '#ff8fb8', {
      soft: 3,
    }) + vol(ellipse(0, -4, 5), '#ffcf3f', { soft: 2, line: 2 }),
  );
  // He needs them: the figure on his neck is only drawn.
  const glasses =
    level === 3
      ? cord(ellipse(-4, -24, 14.5) + ellipse(-28, -23, 10), '#ffd23f', 3, '#24102c', 6) +
        stroke('M10 -26L30 -30', '#24102c', 4)
      : '';
  const tail =
    level === 1
      ? cord('M0 0Q26 4 30 -12Q30 -22 24 -24', skin, 9) +
        at([25, -24, 0.8], cluster(['0 0 .2, -16 -10, -14 8 .2', '0 0 .2, 16 -10, 14 8 .2'], '#ff7aa8', { soft: 3 }))
      : vol('-6 8 .3, 26 12, 48 -4, 46 -22 .1, 34 -10, 16 -8, -4 -8 .3', skin, { soft: 5 });
  // The head's height follows the body: the oval of level 1 has its top at -10 - 12 = -22, the
  // coils and neck need about twice that. The offset sits on the hood's entry, so that entry has
  // to stay even where the hood is empty.
  const high = by(level, -22, -46, -50, -50);
  const small = level === 1;
  return creature(
    by(level, 0.92, 0.96, 0.98, 0.98),
    [
      ['root', (level === 4 ? halo(4, -56, 78, '#ffd0e8') : '') + tuft(green, by(level, 1, 2, 2, 3))],
      ['tail', tail, small ? 12 : 22, -9],
      ['crest', level === 4 ? at([22, -46, 0.94, 10], parasol) : ''],
      [
        'body',
        small ? vol(ellipse(0, -10, 26, 12), skin, { soft: 6 }) : coils(skin, belly) + at([0, -30], neck),
        0,
        -1,
      ],
      ['head', hood, 0, high],
      ['muzzle', tongue, -38, -9],
      [
        'head',
        skull +
          mouth +
          blush(4, -6) +
          (level === 4 ? stroke('M14 -44Q34 -38 36 -10', mix(skin, '#b8a0d8', 0.4), 3) : ''),
      ],
      look(-4, -24, level, by<Color>(level, '#3f8a4a', '#3f8a3a', '#ff8a2a', '#d8508a')),
      ['eyes', at([4, 24], glasses)],
      ['ear', level === 3 ? '' : crown, 8, -42],
    ],
    ['head', -44, -8],
  );
}
