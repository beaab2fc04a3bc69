/*
 * Draws a goldfish with snapdragon parts as SVG text on bones, for one of four levels. `goldfish`
 * picks the colours, builds hull, lips, fins and extras, and passes them to `creature` from back
 * to front. Tail and back fin come before the hull, which covers their roots, while side fin,
 * extras and the ground in front come after it. Two pieces are empty on purpose and only fix where
 * a joint lies.
 */
import { scales } from '../../kit/details';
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
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, creature, halo, look, tuft } from './parts';

/** A snapdragon: press its cheeks, and it opens its mouth. */
const snap = (color: Color): Svg =>
  cluster(
    [ellipse(-5, -5, 8, 7), ellipse(6, -5, 8, 7), '-10 -2, 0 -4, 10 -2, 7 9, 0 12, -7 9'],
    [color, color, mix(color, '#ffffff', 0.4)],
    { soft: 3, seam: 1.6 },
  ) + flat(ellipse(0, 2, 4, 2.6), '#ffcf3f');

/** A wave that stands still for it. */
const wave = cluster(
  [
    '-62 4 .3, -60 -14, -44 -24, -34 -14 .2, -44 -12, -42 -2, -24 -10, 0 -2, 26 -12, 44 -2, 42 -12, 34 -14 .2, 46 -26, 62 -14, 62 4 .3',
  ],
  '#5ac8f5',
  { soft: 7, inside: stroke('M-60 -6Q-40 6 -20 -2T20 -2T60 -4', '#ffffff', 4, 'opacity=".7"') },
);

/**
 * Two rings, one 3 inside the other, so `r` has to stay above 3. The smallest in use is 4, which
 * leaves an inner ring of 1. The highlight grows with `r` and sits at the upper left.
 */
const bubble = (x: number, y: number, r: number): Svg =>
  stroke(ellipse(x, y, r), '#3a88c8', 3.4) +
  stroke(ellipse(x, y, r - 3), '#e8fbff', 2.6) +
  flat(ellipse(x - r * 0.5, y - r * 0.6, r * 0.2, r * 0.13), '#ffffff');

/** Snapdragon, 金鱼草: "the goldfish grass". In the legend a fish that leaps the gate becomes a dragon. */
export function goldfish(level: Level): Actor {
  const skin = by<Color>(level, '#ff9440', '#ff7a4a', '#ffffff', '#ffc52e');
  const fin = by<Color>(level, '#ffd45a', '#ff6f9a', '#ff5a3a', '#ff6a3a');
  const green = by<Color>(level, '#8fd05a', '#5fb85a', '#3a9a7a', '#2fa3a0');
  // Level 3 wears spots, the others a grid of scales in a darker shade of their skin. Some spots
  // reach past the hull, to y = -76 where the back ends at -66, and count on `inside` to keep them
  // within the outline.
  const patches =
    level === 3
      ? flat('-10 -74, 20 -76, 26 -48, 4 -40, -12 -52', '#ff5a3a') +
        flat('24 -34, 48 -40, 44 -10, 26 -14', '#ff5a3a') +
        flat(ellipse(12, -22, 6, 5) + ellipse(-12, -8, 5, 4), '#3a3450')
      : scales(4, -46, 4, 4, ramp(skin).dark, 11, 10);
  // The pale belly is added after the patches, so it covers whatever spots or scales reach down
  // there.
  const hull = vol('0 -66, 28 -56, 42 -32, 30 -8, 4 2, -24 -2, -44 -18, -46 -34, -30 -54', skin, {
    soft: 11,
    inside: patches + flat('-50 -22, -24 -14, 4 -4, 20 4, -30 8', mix(skin, '#ffffff', 0.6)),
  });
  // The step back to x = -50 between two points at -58 is the open mouth. The lips take their tint
  // from the fins, so a new fin colour changes them too.
  const lips = vol('-42 -30, -54 -32, -58 -26, -50 -24, -58 -20, -52 -14, -40 -16', mix(fin, '#ffffff', 0.25), {
    soft: 3,
  });
  // Two lobes whose far points grow with `length`, while the points at the root stay fixed so that
  // it fits the hull at any size. At length 42 the upper tip lies at 43.68, -36.12 and the lower
  // one at 39.48, 14.28.
  const veil = (length: number): Svg =>
    cluster(
      [
        [
          [-4, -6, 0.3],
          [length * 0.5, -length * 0.72],
          [length * 1.04, -length * 0.86, 0.2],
          [length * 0.78, -length * 0.2],
          [2, 2, 0.3],
        ],
        [
          [-4, 6, 0.3],
          [length * 0.5, length * 0.4],
          [length * 0.94, length * 0.34, 0.2],
          [length * 0.8, -length * 0.2],
          [2, -4, 0.3],
        ],
      ],
      [fin, mix(fin, '#ffffff', 0.25)],
      {
        soft: 6,
        inside: stroke(
          `M4 -4L${length * 0.8} ${-length * 0.7}M6 0L${length * 0.8} ${-length * 0.4}`,
          mix(fin, '#ffffff', 0.5),
          3,
        ),
      },
    );
  // Level 2 carries three snapdragons in place of a fin, at x = -10, 5 and 20. The middle one is
  // raised by 6, to y = -12, and has its own colour.
  const dorsal = by<Svg>(
    level,
    vol('-12 4 .3, -6 -14, 12 -12 .2, 18 4 .3', fin, { soft: 4 }),
    [0, 1, 2]
      .map((i) => at([-10 + i * 15, -6 - (i === 1 ? 6 : 0), 1.1], snap(i === 1 ? '#ff6f9a' : '#ffb05a')))
      .join(''),
    vol('-20 6 .3, -12 -18, 10 -26 .2, 30 -6 .1, 22 8 .3', fin, {
      soft: 6,
      inside: stroke('M-8 4L-4 -16M4 4L8 -20M14 4L20 -12', '#ffffff', 3, 'opacity=".6"'),
    }),
    cluster(
      [
        '-20 4 .2, -24 -18 .1, -8 -4 .2',
        '-8 2 .2, -4 -30 .1, 8 -2 .2',
        '6 4 .2, 22 -26 .1, 20 4 .2',
        '18 8 .2, 42 -10 .1, 28 14 .2',
      ],
      ['#ff8a3a', '#ff5a3a'],
      { soft: 4 },
    ),
  );
  // On a bone of its own, so it can move without the hull. Its root lies near 0 0, where the joint
  // is.
  const side = vol('-4 -4 .3, 14 -10, 28 0 .1, 20 12, 2 6 .3', fin, { soft: 4 });
  // Painted over the fish as part of the head. The bubble of level 1 has to hold hull and lips:
  // the lip at -58, -26 is about 56.3 from its centre, just within the radius of 57. The antlers
  // of level 4 repeat the path from the dragon, so a change there does not reach them.
  const extras = by<Svg>(
    level,
    bubble(-2, -32, 57),
    bubble(-62, -44, 6) + bubble(-68, -60, 4),
    at([16, -58, 0.9], blade(0, 0, 20, 6, 30, green) + vol(ellipse(0, 0, 6), '#ffcf3f', { soft: 2 })),
    cord('M-48 -34Q-66 -40 -68 -56M-46 -14Q-62 -6 -72 -12', '#ff6a3a', 3.6) +
      at([-6, -62, 0.8, 10], cord('M0 0Q-6 -18 6 -36M-1 -14Q-12 -20 -14 -30', '#ff6a3a', 6)),
  );
  const tail = by(level, 26, 42, 40, 46);
  // The empty `body` and `head` pieces must stay first of their bones: `creature` reads the joint
  // from the first piece and ignores offsets on later ones. Without the empty body, the ground
  // piece at the end would set that joint to 0, 0 and not 0, -6. That ground piece comes last so
  // that it lies in front of the fish.
  return creature(
    by(level, 0.74, 0.9, 0.94, 0.92),
    [
      ['root', (level === 4 ? halo(4, -50, 80, '#ffe48a') : '') + tuft(green, by(level, 2, 3, 2, 1))],
      ['body', '', 0, -6],
      ['tail', veil(tail), 34, -30],
      ['head', '', 0, 0],
      ['crest', dorsal, 2, -62],
      ['head', hull + lips + blush(2, -20)],
      look(-10, -38, level, by<Color>(level, '#d8603a', '#c8408a', '#3a3450', '#e8403a')),
      ['ear', side, 14, -20],
      ['head', extras],
      [
        'body',
        level === 4
          ? at([0, 8, 0.9], wave)
          : level === 3
            ? scatter('-30 4, 30 4', (x, y) => at([x, y, 0.9], blade(0, 0, 26, 9, x > 0 ? 70 : -70, green)))
            : vol(ellipse(0, 2, 12, 6), green, { soft: 3 }),
      ],
    ],
    ['head', -60, -22],
  );
}
