/*
 * Draws an ox with morning glory parts as SVG text on bones, for one of four levels, blowing one
 * to three flowers like horns. Unlike its neighbours it calls `plant` directly and not `creature`,
 * so nothing is scaled for it. `ox` multiplies the drawings and most joints by `size` itself, and
 * a new piece has to do the same. The list runs from back to front: horns and body come before the
 * head, eyes, ear and flowers after it.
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
  star,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blush, eyes, halo, hoop, plant, tuft } from './parts';

/** A morning glory that is blown like a horn, its foot at the lips, its bell to the left. */
function bell(length: number, r: number, color: Color, star5: Color): Svg {
  const tone = ramp(color);
  const l = length;
  // A funnel from half a height of 4 at the lips to `r` at the mouth, with a narrow waist halfway.
  // For length 22 and `r` 15 the waist is 5.4 to each side at x = -11, and the mouth 15 at x =
  // -22.
  const cone = smooth([
    [2, -4, 0.3],
    [-l * 0.5, -r * 0.36],
    [-l, -r, 0.3],
    [-l, r, 0.3],
    [-l * 0.5, r * 0.36],
    [2, 4, 0.3],
  ]);
  // The mouth is an ellipse seen from the side, a little taller than the funnel (16.2 against 15
  // for `r` 15), so it hides the funnel's end. The star is squeezed by the same 0.46 and 1.08 and
  // made larger than the mouth, so that its points run out to the rim.
  return (
    vol(cone, mix(color, '#ffffff', 0.45), {
      soft: 6,
      inside: stroke(`M0 0L${-l} ${-r * 0.5}M0 0L${-l} ${r * 0.55}`, tone.light, 3),
    }) +
    vol(ellipse(-l, 0, r * 0.46, r * 1.08), color, {
      soft: 5,
      inside:
        at([-l, 0, 0.46, 0, 1.08], flat(star(5, r * 1.16, r * 0.34), star5)) +
        flat(ellipse(-l + 1, 0, r * 0.15, r * 0.34), '#4a1650'),
    })
  );
}

/** A heart-shaped leaf, as bindweed has them. */
const heartLeaf = (size: number, turn: number, color: Color): Svg =>
  at(
    [0, 0, size, turn],
    vol('0 0 .2, -11 -8, -13 -22, -3 -32 .1, 9 -24, 12 -9', color, {
      soft: 5,
      sun: turn,
      inside: stroke('M0 -2L-2 -26', ramp(color).pale, 2.2, 'opacity=".6"'),
    }),
  );

/** Morning glory, 牵牛花: "the flower that leads an ox". Here either may lead the other. */
export function ox(level: Level): Actor {
  const fur = by<Color>(level, '#d8e8ff', '#ffffff', '#6f8cf0', '#5a3a9e');
  const patch = by<Color>(level, '#a9c8ff', '#6a78d8', '#4a62c8', '#42287e');
  const petal = by<Color>(level, '#5ab4ff', '#6a6af5', '#e858c0', '#ff5a7a');
  const green = by<Color>(level, '#7fcf4a', '#4fb85a', '#2f9f6a', '#25a58a');
  const lips = by<Color>(level, '#ffc4d0', '#ffb4c4', '#c8d0ff', '#d8a0f0');
  // Applied by hand below. The vine is the exception: its lengths are already given per level, and
  // only its joint moves with `size`.
  const size = by(level, 0.84, 0.92, 0.98, 1.02);

  // Drawn once, leaning left. The crest uses it at 0.9 for the far side and mirrored, with a width
  // of -1, for the near side.
  const horn = by<Svg>(
    level,
    vol(ellipse(0, -2, 5, 6), '#fff0d0', { soft: 3 }),
    vol('-6 2 .3, -9 -10, -2 -21 .2, 3 -10, 6 2 .3', '#fff0d0', { soft: 4 }),
    vol('-8 3 .3, -17 -10, -12 -31 .1, -4 -14, 7 3 .3', '#fff0d0', {
      soft: 4,
      inside: flat(ellipse(-13, -28, 8, 11), '#ffcf3f'),
    }),
    vol('-9 4 .3, -22 -8, -19 -40 .1, -7 -17, 8 3 .3', '#ffcf3f', {
      soft: 5,
      inside: stroke('M-18 -4L-6 -8M-20 -14L-9 -17', '#d8791a', 3),
    }),
  );
  const skull = vol('0 -58, 25 -52, 34 -28, 26 -4, 2 3, -22 0, -34 -16, -26 -48', fur, {
    soft: 10,
    inside:
      flat('4 -66, 44 -60, 42 -26, 22 -22, 8 -38', patch) +
      (level > 1 ? flat('20 -12, 40 -12, 30 10, 14 4', patch) : ''),
  });
  const snout = vol('-20 -25, -36 -23, -43 -12, -36 0, -20 2, -10 -10', lips, {
    soft: 6,
    inside: flat(ellipse(-34, -17, 2.6, 3.4) + ellipse(-24, -18, 2.4, 3), '#7a3a5a'),
  });
  // Worn up to level 3, over the skull. Level 4 has flames in its place, and those go behind the
  // skull.
  const forelock = vol('-14 -54 .3, -4 -66, 12 -62 .3, 8 -52, -2 -42 .1, -4 -50, -13 -42 .1', petal, { soft: 4 });
  // A turn of 0 counts as false, so the upright flame is yellow and the two leaning ones are
  // orange.
  const flames =
    level === 4
      ? scatter('-36, 0, 34', (turn) =>
          at(
            [12, -56, 0.9, turn],
            vol('-9 0 .3, -10 -18, 2 -38 .1, 10 -18, 8 0 .3', turn ? '#ff8a2a' : '#ffcf3f', { soft: 4 }),
          ),
        )
      : '';
  const bodyShape = vol('0 -36, 22 -28, 29 -10, 20 2, -16 2, -25 -8, -18 -28', fur, {
    soft: 8,
    inside: flat('6 -34, 40 -30, 34 -8, 14 -10', patch),
  });
  // Drawn in body coordinates but painted with the head, from level 2 on. The shift of 29 down
  // nearly undoes the head's joint at -27, -30 or -31 and brings it back to the neck. It comes
  // before the skull and is covered by it, and it moves with the head.
  const rope =
    level === 4
      ? cluster(['-26 -36 .3, 0 -28, 26 -37 .3, 44 -8, 34 4 .1, 18 -8, 4 -16, -20 -20'], '#ff4f5a', { soft: 5 })
      : cord('M-20 -30Q0 -20 22 -32', by<Color>(level, '#7fcf4a', '#ff6f9c', '#ffcf3f', '#ffcf3f'), 5);
  // The flower sits where the cord ends, for instance 16, -14 at level 1. The path and the two
  // lists of coordinates must change together.
  const vine =
    cord(by(level, 'M0 0Q14 2 16 -14', 'M0 0Q18 2 20 -20', 'M0 0Q20 4 22 -24', 'M0 0Q22 6 24 -26'), green, 5) +
    at(
      [by(level, 16, 20, 22, 24), by(level, -14, -20, -24, -26), by(level, 0.6, 0.8, 1, 1.15), 10],
      vol('-5 2 .3, -11 -13, -8 -24 .2, 0 -17 .2 |', petal, { soft: 4 }),
    );
  // The main flower comes last, in front of the smaller ones. A flower points left, so a turn of
  // 44 or 46 raises it and one of -44 lowers it.
  const horns = by<Svg>(
    level,
    bell(22, 15, petal, '#ffffff'),
    bell(26, 20, petal, '#ffe9fb'),
    at([5, -12, 0.74, 44], bell(26, 18, '#8a6af5', '#ffffff')) + bell(28, 22, petal, '#fff0b0'),
    at([5, -12, 0.8, 46], bell(27, 18, '#ffb52e', '#fff6c0')) +
      at([4, 11, 0.74, -44], bell(26, 17, '#ffb52e', '#fff6c0')) +
      bell(29, 24, petal, '#ffe14a'),
  );
  const ear = (turn: number, scale: number): Svg => heartLeaf(scale, turn, green);
  // The length of the main flower at each level, repeated from `horns`. Shots leave 6 beyond it,
  // so both lists must agree. At level 4 that is (29 + 6) * 1.02 = 35.7 to the left of the
  // muzzle's joint.
  const reach = by(level, 22, 26, 28, 29);

  // Each bone has one piece here, and each piece states its own joint, as `plant` does not borrow
  // one from an earlier piece. At level 1 the body shrinks to 0.66 while the head keeps `size`,
  // 0.84, which makes the child mostly head.
  return plant(
    [
      [
        'root',
        (level === 4 ? halo(4, -52, 78, '#ff9ae0') : '') +
          tuft(green, by(level, 1, 2, 2, 3)) +
          (level > 1
            ? at([20, -2, 0.86], heartLeaf(1, 76, green)) + at([-20, -2, 0.86], heartLeaf(1, -76, green))
            : ''),
      ],
      ['tail', vine, 20 * size, -10],
      ['body', at([0, 0, level > 1 ? size : 0.66], bodyShape), 0, -1],
      ['crest', at([0, 0, size], at([-20, 2, 0.9], horn) + at([16, 0, -1, 0, 1], horn)), 0, -50 * size, 'horns'],
      [
        'head',
        at(
          [0, 0, size],
          (level > 1 ? at([0, 29], rope) : '') +
            flames +
            skull +
            (level < 4 ? forelock : '') +
            snout +
            (level === 3 ? hoop(-38, -4, 5, 6, '#ffcf3f') : '') +
            blush(2, -10),
        ),
        0,
        by(level, -12, -27, -30, -31),
      ],
      eyes(-4, -32, size, { iris: by<Color>(level, '#3a6ad0', '#5a4ad0', '#ffb52e', '#ff5a4a'), level }),
      ['ear', ear(70, 0.86 * size), 25 * size, -40 * size],
      ['muzzle', at([0, 0, size], horns), -36 * size, -8 * size],
    ],
    ['muzzle', -(reach + 6) * size, 0],
  );
}
