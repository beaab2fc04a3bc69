/*
 * Draws the body parts of a two-legged figure as SVG text, each around its own joint, with y
 * growing downwards. The parts from upper arm to foot read their sizes and colours from one
 * `Body`, and the forearm ends in `hand` or `fist`. In each sum, later strings are painted over
 * earlier ones, so the order decides what covers what. Widths are shared between functions: a limb
 * starts as wide as the one above it ends, so such factors must change together.
 */
import {
  at,
  blend,
  type Color,
  cluster,
  ellipse,
  limb,
  type Point,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
  vol,
} from '../draw';
import type { Body } from './look';

/** Hangs from the wrist: palm, three fingers, thumb. */
export const hand = (skin: Color, sun = 0): Svg =>
  cluster(
    [
      limb(-8, 10, 5, -12, 24, 4.2, 2),
      limb(0, 12, 5.4, -1, 28, 4.4, 1),
      limb(8, 10, 5, 9, 24, 4.2, -2),
      '-10 -2, -14 8, -8 16, 6 16, 13 8, 10 -2',
      limb(-10, 3, 5, -18, 13, 4, 3),
    ],
    skin,
    { soft: 4, sun },
  );

export const fist = (color: Color, sun = 0): Svg =>
  cluster(
    [
      '-11 -3, 11 -3, 14 9, 9 20, -8 20, -14 9',
      limb(-9, 8, 5, -10, 18, 5),
      limb(-1, 10, 5, -1, 20, 5),
      limb(8, 9, 5, 8, 18, 5),
    ],
    color,
    { soft: 4, sun },
  );

// Arms hang down when drawn. In the game they mostly point forward, so their light is turned back.

export function upperArm(o: Body): Svg {
  const r = o.armR ?? 11;
  // An `armL` of 1.6 gives 44.8 here and 43.2 in `foreArm`, so both halves grow together.
  const length = 28 * (o.armL ?? 1);
  const sun = 50 * o.turn;
  const skin = vol(limb(0, 0, r, 0, length + 1, r * 0.84), o.skin, {
    soft: 6,
    open: [-40, length + 3],
    form: limb(0, 0, r, 0, length * 1.8, r * 0.84),
    sun,
  });
  const neat: Point[] = [
    [r + 1, length + 2, 0.3],
    [-r - 1, length + 2, 0.3],
  ];
  // The torn edge lies between 0.55 and 0.82 of the length, so skin shows above the elbow: 15.4 to
  // 23 on an arm of 28, where the neat sleeve reaches 30.
  const torn: Point[] = [
    [r + 3, length * 0.7, 0.2],
    [r * 0.4, length * 0.55, 0.2],
    [0, length * 0.82, 0.2],
    [-r * 0.5, length * 0.6, 0.2],
    [-r - 3, length * 0.78, 0.2],
  ];
  const sleeve = smooth([[-r - 2, -6], [0, -r - 3], [r + 2, -6], ...(o.tidy ? neat : torn)]);
  // A bare top drops the sleeve but keeps its pad.
  return skin + (o.top.bare ? '' : vol(sleeve, o.top.sleeve ?? o.top.color, { soft: 6, sun })) + (o.top.pad ?? '');
}

export function foreArm(o: Body): Svg {
  // The upper arm ends at the same 0.84, so an `armR` of 11 is 9.24 on both sides of the elbow.
  const r = (o.armR ?? 11) * 0.84;
  const length = 27 * (o.armL ?? 1);
  const sun = 60 * o.turn;
  // Without a cuff colour this is undefined, and the `?? ''` below keeps that word out of the SVG.
  const cuff = o.cuff && vol(rrect(-r - 2, length * 0.58, 2 * r + 4, 11, 4), o.cuff, { soft: 4, line: 2.6, sun });
  const skin = vol(limb(0, 0, r, 0, length, r * 0.86, 1), o.skin, {
    soft: 5,
    open: [-3, length + 3],
    form: limb(0, -24, r, 0, length + 17, r * 0.86, 1),
    sun,
  });
  const closed = o.grip ? fist(o.skin, sun) : hand(o.skin, sun);
  // The hand goes first, so that the forearm covers its wrist and the cuff covers the skin.
  return at([0, length + 3, o.handS ?? 1, o.grip ? 0 : -14], closed) + skin + (cuff ?? '');
}

export function torso(o: Body): Svg {
  const { turn, w, h, top, belly = 4 } = o;
  const hips = vol(
    [
      [-w + 3, -14],
      [-w + 1, 4],
      [-10, 14],
      [10, 14],
      [w - 1, 4],
      [w - 3, -14],
    ],
    o.legs.color,
    { soft: 7 },
  );
  // The hem, from right to left: the middle points are torn cloth on zombies and a neat edge on heroes.
  const hem: Point[] = [
    [w * 0.5, 5, 0.1],
    [w * 0.2, -3, 0.1],
    [-w * 0.2, 5, 0.1],
    [-w * 0.6, -2, 0.1],
  ];
  // Tidy cloth keeps the x of the hem points and levels them all at 4.
  const edge: Point[] = o.tidy ? hem.map(([x]) => [x, 4, 1]) : hem;
  const front: Point[] = [
    [-w * 0.5, -h],
    [w * 0.5, -h],
    [w + 1, -h + 13],
    [w + belly, -h * 0.4],
    [w, -2, 0.3],
    ...edge,
    [-w, 3, 0.3],
    [-w - belly, -h * 0.4],
    [-w - 1, -h + 13],
  ];
  // The same twelve points as `front` in the same order, so that the two can be blended; add a
  // point to both or to neither. The belly moves to the left, where figures look: a `belly` of 4
  // adds 6.8 there and 1.2 at the back.
  const side: Point[] = [
    [-w * 0.5, -h],
    [w * 0.55, -h - 2],
    [w + 1, -h + 14],
    [w + belly * 0.3, -h * 0.4],
    [w, -2, 0.3],
    ...edge,
    [-w - 1, 3, 0.3],
    [-w - belly * 1.7, -h * 0.36],
    [-w, -h + 12],
  ];
  // Sideways shift for what sits on the chest, handed to `top.inside` and `top.over`: a turn of
  // 0.5 gives -4.
  const f = -8 * turn;
  const chinShade = soft(-6 * turn, -h + 6, w * 1.3, 20, ramp(top.color).deep, 0.9);
  const cloth = vol(blend(front, side, turn), top.color, {
    soft: 10,
    inside: (top.inside?.(w, h, f) ?? '') + chinShade,
  });
  return hips + cloth + (top.over?.(w, h, f) ?? '');
}

export function leg(o: Body): Svg {
  const r = o.legR ?? 13;
  const { color, inside = '', short } = o.legs;
  // Shorts end at 15 and the skin runs on to 33, narrowing to 0.66 of `legR`, the width at which
  // `foot` starts its shin.
  if (short) {
    const skin = vol(limb(0, 0, r * 0.8, 0, 33, r * 0.66), o.skin, {
      soft: 5,
      open: [-40, 35],
      form: limb(0, 0, r * 0.8, 0, 55, r * 0.66),
    });
    return (
      skin +
      vol(
        [
          [-r, -6],
          [0, -r],
          [r, -6],
          [r + 3, 15, 0.2],
          [-r - 3, 15, 0.2],
        ],
        color,
        { soft: 6, inside },
      )
    );
  }
  const neat: Point[] = [
    [r + 1, 34, 0.3],
    [0, 36],
    [-r - 1, 34, 0.3],
  ];
  const torn: Point[] = [
    [r + 1, 31, 0.3],
    [r * 0.3, 37, 0.1],
    [-r * 0.2, 30, 0.1],
    [-r - 1, 36, 0.3],
  ];
  return vol([[-r, -4], [0, -r], [r, -4], ...(o.tidy ? neat : torn)], color, { soft: 6, inside });
}

export function foot(o: Body): Svg {
  const { turn, skin, shoes, sole = '#f4ead8', lace = '#fff7e6' } = o;
  const r = (o.legR ?? 13) * 0.66;
  const toe = -12 - 12 * turn;
  const shin = vol(limb(0, -2, r, 0, 16, r * 0.9), skin, {
    soft: 4,
    open: [-2, 40],
    form: limb(0, -24, r, 0, 34, r * 0.9),
  });
  if (!shoes) {
    const toes = [ellipse(toe + 2, 21, 5), ellipse(toe + 9, 23, 5), ellipse(toe + 16, 24, 4.6)];
    const heel = smooth([
      [-8, 6],
      [10, 8],
      [14, 20],
      [6, 26],
      [toe + 8, 26],
      [toe + 2, 16],
    ]);
    // Feet grow with thick legs but don't shrink with thin ones: a `legR` of 13 gives 8.58 / 9 and
    // stays at 1, while 22 gives about 1.61.
    return shin + at([0, 0, Math.max(1, r / 9)], cluster([...toes, heel], skin, { soft: 4 }));
  }
  const shoe = blend(
    '-10 6, 10 6, 14 16, 15 26 .3, -15 26 .3, -14 16',
    '-7 4, 11 4, 15 14, 16 26 .3, -27 26 .3, -24 13',
    turn,
  );
  const laces = stroke(`M${-9 - 6 * turn} 13l8 -3M${-6 - 6 * turn} 17l8 -3`, lace, 2.4);
  // Left edge and width change by the same 13, so the heel end stays at 17 while the toe end moves
  // from -16 to -29.
  const rubber = vol(rrect(-16 - 13 * turn, 22, 33 + 13 * turn, 7, 3.5), sole, { soft: 2.5, line: 2.6 });
  return shin + at([0, 0, Math.max(1, r / 9)], vol(shoe, shoes, { soft: 5 }) + rubber + laces);
}
