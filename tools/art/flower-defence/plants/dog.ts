/*
 * Draws foxtail grass as a dog in four levels. One routine makes the seed heads, which the first
 * level wears on its head and the others carry as one, two or three tails. Levels 1 and 2 have
 * drooping leaves for ears, 3 and 4 pricked ears and a mane. Each drawing is scaled by size on its
 * own, and joints are multiplied by the same number where they must keep up, before plant puts all
 * together.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  type Point,
  points,
  ramp,
  type Svg,
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, cloud, eyes, halo, plant, tuft } from './parts';

/** The seed head of foxtail grass: a soft spindle full of grains, with a halo of hair. It stands on its foot. */
function foxtail(length: number, w: number, bend: number, color: Color): Svg {
  const tone = ramp(color);
  // A point on the seed head: k runs from 0 at the foot to 1 at the tip, and side from -1 to 1
  // across it. The lean grows with the square of k: a length of 80 and a bend of -16 give (-4,
  // -40) halfway and (-16, -80) at the tip. The head is widest near k = 0.45. Keep k below about
  // 1.1, as beyond that the sine turns negative and its broken power is NaN.
  const at1 = (k: number, side = 0): readonly [number, number] => [
    bend * k * k + side * w * Math.sin(Math.PI * (0.16 + 0.76 * k)) ** 0.8,
    -length * k,
  ];
  const [tipX, tipY] = at1(1);
  const side = (way: number): Point[] => [0.12, 0.36, 0.62, 0.86].map((k) => [...at1(k, way)]);
  // Up the left side, over the tip and down the right. The second side is reversed because both
  // are reckoned from the foot; otherwise the outline would cross itself.
  const shape = smooth([[0, 3], ...side(-1), [tipX, tipY, 0.5], ...side(1).reverse()]);
  const hair = Array.from({ length: 13 }, (_, i) => {
    const k = 0.04 + i * 0.077;
    // Four lengths in turn, 8, 9.6, 11.2 and 12.8, make the hair look uneven.
    const long = 8 + ((i * 5) % 4) * 1.6;
    return [-1, 1]
      .map((way) => {
        // Hair starts at 0.9 of the half width, inside the outline, so that the spindle painted
        // over it hides the roots.
        const [x, y] = at1(k, way * 0.9);
        // Low hairs stand out sideways and high ones point up: the first goes about 7.9 out and 3
        // up, the last 4.5 out and 8.2 up.
        return `M${x} ${y}l${way * long * (1 - k * 0.45)} ${-long * (0.35 + k * 0.7)}`;
      })
      .join('');
  }).join('');
  // Rows of two and three by turns, so that grains sit between those of the next row: twelve in
  // all.
  const grains = [0.12, 0.28, 0.44, 0.6, 0.76].flatMap((k, i) =>
    (i % 2 ? [-0.55, 0.05, 0.6] : [-0.28, 0.34]).map((way) => ellipse(...at1(k + 0.08, way), 2.6, 4.2)),
  );
  return (
    stroke(`${hair}M${tipX} ${tipY + 2}l${bend * 0.1} -13`, tone.dark, 2.6) +
    vol(shape, color, { soft: 6, inside: flat(grains.join(''), tone.pale, 'opacity=".9"') })
  );
}

const NOSE: Color = '#46203a';

/** Foxtail grass, 狗尾草: it wags whether you water it or not. The wild one is 狼尾草, and the last one barked at heaven. */
export function dog(level: Level): Actor {
  const fur = by<Color>(level, '#eff09a', '#ffcb52', '#e59a4a', '#fff1d6');
  const grain = by<Color>(level, '#b4dc4e', '#d8c43a', '#c45a7a', '#ffc02e');
  const green = by<Color>(level, '#7fcf4a', '#5fbf4a', '#3fa85a', '#2fa37a');
  const pale = mix(fur, '#fffdf0', 0.7);
  // Neck is not multiplied by this, as it is given for each level already. Whoever changes one
  // must look at the other.
  const size = by(level, 0.84, 0.94, 1, 1.04);
  const neck = by(level, -13, -28, -31, -32);
  const sharp = level > 2;

  const droop = (turn: number): Svg => blade(0, 0, 31, 9.5, turn, green);
  const upright = points('-11 4, -9 -16, 3 -32 .1, 13 -12, 12 6');
  // The pink inside is the ear's own outline at half the width and 0.62 of the height: the tip (3,
  // -32) becomes (2.5, -18.84). The third value of a point is kept, and is 1 where none was given.
  const prick =
    vol(upright, fur, { soft: 5 }) +
    flat(
      upright.map(([x, y, k]) => [x * 0.5 + 1, y * 0.62 + 1, k ?? 1]),
      '#ff9aa8',
      'opacity=".85"',
    );

  const skull = vol('4 -62, 29 -52, 37 -27, 28 -3, 2 5, -24 1, -34 -20, -24 -50', fur, {
    soft: 10,
    inside:
      flat('-40 -24, -22 -28, -8 -14, 4 8, -30 14', pale) +
      (level === 3 ? flat('-14 -70, 2 -66, -2 -38, -10 -32, -16 -40', '#fff0d0', 'opacity=".8"') : ''),
  });
  const mane = sharp
    ? cluster(
        ['30 -50 .2, 52 -46 .1, 36 -30 .3', '34 -34 .2, 56 -22 .1, 34 -14 .3', '30 -18 .2, 48 0 .1, 20 2 .3'],
        grain,
        { soft: 4 },
      )
    : '';
  const snout =
    vol('-20 -24, -40 -23, -50 -14, -45 -3, -24 0, -10 -8', pale, { soft: 5, shade: 0.5 }) +
    vol(ellipse(-46, -18, 7.4, 5.8), NOSE, { soft: 2.4, line: 2 }) +
    flat(ellipse(-48, -20.4, 2.2, 1.4), '#ffffff') +
    stroke('M-45 -12Q-43 -5 -34 -5Q-26 -5 -22 -9', NOSE, 3);
  // A part of its own, so it can move apart from the snout. It is listed before the head, which
  // covers its upper edge.
  const jaw = vol('-38 -12 .4, -16 -14, -14 -3, -26 2, -37 -1', '#8a2444', {
    soft: 3,
    inside: flat(ellipse(-28, 0, 9, 5), '#ff8a9a'),
  });
  const third =
    level === 4
      ? vol('-13 -56 .1, -8 -49, -13 -42 .1, -18 -49', '#ff4f6a', { soft: 2, line: 2.2 }) +
        flat(ellipse(-13, -49, 1.8, 2.6), '#fff6c0')
      : '';
  const bodyShape = vol('0 -36, 21 -28, 27 -8, 18 2, -16 2, -24 -8, -18 -28', fur, {
    soft: 8,
    inside: flat('-26 -30, -6 -32, 2 -14, -8 6, -28 4', pale),
  });
  // Drawn in the body's measure but joined to the head, so it turns with that. The shift of 30
  // makes up for the neck: at level 2, 30 * 0.94 is 28.2 against -28.
  const scarf = by<Svg>(
    level,
    '',
    cluster(['-24 -34 .3, 0 -27, 22 -35 .3, 19 -24, 0 -18, -21 -24', ellipse(-6, -20, 5.6)], '#ff6f9c', { soft: 3 }),
    cluster(['-25 -35 .3, 0 -27, 23 -36 .3, 20 -23, 0 -17, -22 -23', ellipse(-6, -17, 7)], '#ffd24a', { soft: 3 }),
    cord('M-22 -29Q0 -18 23 -31M20 -28Q42 -22 50 -34', '#ff4f7a', 7),
  );
  // All tails fan out from nearly the same root, and the longest is painted last, in front. The
  // empty string of level 1 passes through the && below, so no group is made for it.
  const tails = by<Svg>(
    level,
    '',
    at([0, 0, 1, 58], foxtail(70, 13, -16, grain)),
    at([2, 2, 1, 88], foxtail(52, 12, -8, grain)) + at([0, 0, 1, 54], foxtail(80, 15, -16, grain)),
    at([4, 4, 1, 94], foxtail(50, 12, -6, '#ff9a3a')) +
      at([2, 2, 1, 68], foxtail(70, 14, -12, grain)) +
      at([-4, 0, 1, 40], foxtail(92, 15, -14, '#ffe06a')),
  );
  // The young ones carry on their heads what they will wag later.
  const sprig = by<Svg>(
    level,
    at([3, -54, 1, 4], foxtail(36, 10, 14, grain)),
    at([0, -56], blade(0, 0, 20, 6, -38, green) + blade(0, 0, 23, 6.5, 22, green)),
    '',
    '',
  );

  // Listed from back to front: tail, body, far ear, sprig and jaw come before the head, eyes and
  // near ear after it. The point given last lies at the snout and is scaled as well, (-42, -6.72)
  // at level 1.
  return plant(
    [
      [
        'root',
        (level === 4 ? halo(4, -54, 78, '#ffe48a') + cloud(-27, -2, 0.9) + cloud(27, -1, 1) : '') +
          tuft(green, by(level, 2, 2, 3, 3), by(level, 0.86, 0.96, 1.05, 1.05)),
      ],
      ['tail', tails && at([0, 0, size], tails), 13 * size, -10],
      ['body', at([0, 0, size], level > 1 ? bodyShape : at([0, 0, 0.7], bodyShape)), 0, -1],
      [
        'head',
        at([0, 0, size], sharp ? at([-16, -51, 0.86, -16], prick) : at([-20, -45, 0.86], droop(-112))),
        0,
        neck,
        'earB',
      ],
      ['crest', sprig && at([0, 0, size], sprig)],
      ['jaw', at([0, 0, size], jaw)],
      [
        'head',
        at([0, 0, size], (scarf ? at([0, 30], scarf) : '') + mane + skull + snout + blush(3, -8) + third),
        0,
        neck,
      ],
      eyes(-3, -30, size, { iris: by<Color>(level, '#8a5a2a', '#8a5a2a', '#e0a020', '#3aa0e8'), level }),
      ['ear', at([0, 0, size], sharp ? at([0, -4, 1, 16], prick) : droop(138)), 20 * size, -47 * size],
    ],
    ['head', -50 * size, -8 * size],
  );
}
