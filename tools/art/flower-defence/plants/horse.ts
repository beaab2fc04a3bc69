/*
 * Draws a horse with calla parts as SVG text on bones, for one of four levels: a head on a stick,
 * then a chest with a flower, with stripes, or with fire and a load. `horse` picks colours, builds
 * the parts and gives them to `creature`, which scales drawings, joints and the muzzle point by
 * one size. The order of the list is the order of painting. Far ear and hair come before the skull
 * and so lie behind it, while horn and near ear come after it.
 */
import { at, type Color, cluster, cord, ellipse, flat, mix, ramp, type Svg, stroke, vol } from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, cloud, creature, halo, look, tuft } from './parts';

/** A calla: one white sheet around a yellow finger, like the print of a hoof. It stands on its foot. */
const calla: Svg =
  vol('0 4 .2, 20 -14, 24 -40, 8 -64 .1, -4 -52, -22 -44, -20 -18', '#ffffff', { soft: 8 }) +
  vol('-4 -14 .4, -6 -38, 0 -46, 5 -38, 4 -14 .4', '#ffc52e', { soft: 3, line: 2.6 }) +
  vol('0 4 .2, 20 -14, 20 -24, 4 -12, -18 -26, -20 -16', ramp('#ffffff').light, { soft: 5, line: 2.6 });

/** A fire that is hair. */
const blaze = (color: readonly Color[]): Svg =>
  cluster(
    [
      '-6 4 .2, -16 -20, -4 -40 .1, 6 -18, 8 4 .2',
      '4 6 .2, 6 -20, 24 -38 .1, 22 -14, 16 8 .2',
      '10 14 .2, 22 -6, 46 -16 .1, 36 6, 20 20 .2',
      '14 26 .2, 30 14, 52 12 .1, 38 28, 18 34 .2',
    ],
    color,
    { soft: 5 },
  );

/** Calla, 马蹄莲: "the lotus like a horse's hoof". The child is still a head on a stick, the last carried the scriptures. */
export function horse(level: Level): Actor {
  const coat = by<Color>(level, '#e8b87a', '#f6f0e4', '#ffffff', '#ffe08a');
  const mane = by<Color>(level, '#8fd05a', '#7fc85a', '#3a3450', '#4ab8ff');
  const nose = by<Color>(level, '#fff0d0', '#ffc4cc', '#6a6488', '#fff6d8');
  const green = by<Color>(level, '#8fd05a', '#5fb85a', '#3a9a5a', '#2fa37a');
  // One flag for skull and chest, so the stripes appear on both or on neither.
  const stripes = level === 3;
  // The nose patch starts at x = -70, well past the tip at -58, so that it fills the whole end of
  // the muzzle. It leans on `inside` to keep to the outline. Stripes are added after it and would
  // cross it where they met.
  const skull = vol(
    '12 -62, 30 -50, 33 -26, 22 -4, 2 4, -14 -2, -30 -6, -48 -2, -58 -14, -50 -28, -28 -36, -12 -56',
    coat,
    {
      soft: 10,
      inside:
        flat('-70 -30, -44 -34, -34 -16, -40 10, -70 8', nose) +
        (stripes
          ? stroke(
              'M0 -66Q2 -56 -2 -48M14 -66Q14 -54 8 -46M40 -46L22 -38M42 -30L22 -28M38 -14L20 -18M26 2L14 -8M-26 -40L-22 -28M-30 2L-26 -8',
              '#3a3450',
              6,
            )
          : ''),
    },
  );
  const face =
    flat(ellipse(-52, -20, 2.6, 3.4) + ellipse(-44, -23, 2.2, 3), '#4a2438') +
    stroke('M-52 -8Q-42 -2 -32 -7', '#4a2438', 2.8);
  // Used twice: smaller and tilted in the first head piece as the far ear, and at full size on the
  // `ear` bone as the near one. Only the near one has its own joint.
  const ear =
    vol('-7 4 .3, -9 -14, 2 -28 .1, 9 -10, 8 4 .3', coat, { soft: 4 }) +
    flat('-2 0, -3 -10, 2 -18 .1, 4 -8, 4 0', '#ff9aa8');
  // Given to the crest bone without an offset, so it is drawn in head coordinates and its joint is
  // the head's origin. At level 1 four leaves step down the back of the head, from 6, -52 at a
  // turn of 4 to 24, -10 at a turn of 122, in two greens by turns.
  const hair = by<Svg>(
    level,
    [10, 50, 90, 128]
      .map((turn, i) => blade(6 + i * 6, -52 + i * 14, 28, 8, turn - 6, i % 2 ? mane : mix(mane, '#d8f58a', 0.4)))
      .join(''),
    at([22, -30, 0.94, 40], calla),
    cluster(['-10 -52 .3, -8 -78 .2, 12 -84 .2, 34 -70 .2, 46 -46 .2, 46 -18 .2, 34 4, 24 -10, 28 -40, 14 -56'], mane, {
      soft: 7,
      inside: stroke('M0 -86L4 -56M18 -84L16 -54M36 -68L24 -48M48 -42L28 -34M50 -18L28 -20', '#ffffff', 6),
    }),
    at([10, -48, 1.1], blaze(['#4ab8ff', '#8ad8ff', '#3a8af0', '#8ad8ff'])),
  );
  // Hung on the `muzzle` bone, though it stands on the forehead, so whatever moves that bone moves
  // the horn.
  const horn =
    level === 4
      ? vol('-6 3 .2, -12 -30 .1, 5 2 .2', '#ffcf3f', {
          soft: 3,
          inside: stroke('M-10 -6L2 -8M-11 -14L0 -16', '#d8791a', 2.6),
        })
      : '';
  // The strap over the nose is the same curve at levels 2, 3 and 4, written out each time. Change
  // all three together, and the skull with them.
  const bridle = by<Svg>(
    level,
    '',
    cord('M-30 -36Q-26 -20 -32 -4', '#e8708a', 5),
    cord('M-30 -36Q-26 -20 -32 -4', '#e8405a', 5) + vol(ellipse(-28, -20, 4.4), '#ffcf3f', { soft: 2, line: 2 }),
    cord('M-30 -36Q-26 -20 -32 -4M-26 -22Q0 -6 26 -12', '#e8405a', 5),
  );
  const chest = vol('2 -38, 22 -30, 30 -10, 22 2, -14 2, -22 -8, -16 -30', coat, {
    soft: 8,
    inside: stripes
      ? stroke('M34 -30L16 -26M36 -18L16 -16M34 -6L16 -6M-24 -22L-10 -20M-26 -10L-10 -10', '#3a3450', 6)
      : '',
  });
  // The stick reaches up to y = -24. The head's joint at level 1 is at -20 and the skull ends 4
  // below it, at -16, so the two overlap and no gap shows.
  const stick = cord('M0 2V-24', '#c98a4a', 8) + vol(ellipse(0, 0, 9, 6), '#ff6f8a', { soft: 3 });
  // At level 3 the cord ends at 26, -2, and the tuft is placed on that very point. Move both or
  // the tuft comes off.
  const tail = by<Svg>(
    level,
    '',
    at([4, 2, 0.62, 74], calla),
    cord('M0 0Q18 -12 26 -2', '#ffffff', 6) +
      at([26, -2, 0.8, -24], vol('-6 -4 .2, -8 10, 2 22 .1, 9 8, 6 -4 .2', mane, { soft: 4 })),
    at([0, -4, 0.7, 14], blaze(['#4ab8ff', '#8ad8ff', '#3a8af0', '#8ad8ff'])),
  );
  // Part of the body piece, so it rides on the chest and not on the head. The head is painted
  // later and covers its upper left corner.
  const load =
    level === 4
      ? vol('6 -44 .2, 34 -40 .2, 36 -22 .2, 8 -26 .2', '#e8405a', { soft: 4 }) +
        stroke('M12 -41L13 -27M20 -40L21 -26M28 -39L29 -24', '#ffe9a0', 3)
      : '';
  // The first `head` piece holds only the far ear, yet it sets the joint for the skull as well.
  // Take it out and the skull would drop to 0, 0, since its own piece gives no offset.
  return creature(
    by(level, 0.86, 0.92, 0.94, 0.95),
    [
      [
        'root',
        (level === 4 ? halo(4, -56, 80, '#bfe8ff') + cloud(-24, 0, 0.9) + cloud(27, 0, 1) : '') +
          tuft(green, by(level, 1, 2, 2, 2)),
      ],
      ['tail', tail, 22, -16],
      ['body', (level > 1 ? chest : stick) + load, 0, -1],
      ['head', at([-6, -54, 0.9, -14], ear), 2, by(level, -20, -32, -32, -33)],
      ['crest', hair],
      ['head', skull + face + bridle + blush(6, -12)],
      look(-6, -36, level, by<Color>(level, '#8a5a2a', '#5a8a3a', '#3a3450', '#2a8af0')),
      ['muzzle', horn, -16, -54],
      ['ear', ear, 14, -54],
    ],
    ['head', -62, -10],
  );
}
