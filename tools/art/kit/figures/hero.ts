/*
 * Builds a hero as a puppet of bones with a drawing on each. The look is laid over default
 * measures, then the limbs and torso come from the shared body code while head, forearms and scarf
 * are made here. Hair comes as a pair of layers, so that the ear and face can be put between them.
 * The parts are finally listed with their parent bones and with offsets that depend on the width
 * and height of the torso. The table at the end holds ready looks to pass in.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  limb,
  mix,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  star,
  stroke,
  vol,
} from '../draw';
import { fist, foot, leg, torso, upperArm } from './body';
import { brightEye } from './bright-eye';
import type { Body, Look, OnTorso } from './look';
import { type BodyBone, type Puppet, puppet } from './parts';

/** A hero is a figure like the zombies, with a friendlier head and neat clothes. */
export interface HeroLook extends Omit<Look, 'wear' | 'eyes' | 'brow'> {
  hair: Color;
  /**
   * Picks a row of the hair table, which gets the hair colour as its only input.
   */
  style: HairStyle;
  /**
   * Required here, though the base look's own brow is left out.
   */
  brow: Color;
  iris: Color;
  glove: Color;
  /**
   * Colours both the knot in front and the loose ends behind the back.
   */
  scarf: Color;
  /**
   * Without a colour no headset is drawn.
   */
  headset?: Color;
  /** Held with both hands. */
  gun?: Svg;
  /** He was hit: eyes shut tight, teeth clenched. */
  hurts?: boolean;
}

/** Each style as what lies behind the head and in front of it. */
const HAIR = {
  // The first cluster shows past the back of the head; the second frames the face and falls over
  // the forehead.
  spikes: (color: Color) => [
    cluster(['20 -112, 58 -112, 70 -94 .1, 62 -82, 72 -66 .1, 58 -58, 62 -40 .1, 40 -34, 20 -60'], color),
    cluster(
      [
        '40 -62 .3, 54 -84, 48 -112, 20 -128, -10 -126, -16 -108, 16 -96, 30 -84',
        '28 -96 .4, 2 -126, -30 -132, -66 -118 .1, -50 -108, -64 -90 .1, -36 -92, -30 -78 .1, -10 -92, 2 -78 .1, 16 -90',
        '10 -116 .4, 2 -140, -16 -152 .1, 16 -150, 36 -130, 34 -108',
      ],
      color,
    ),
  ],
  // The tail and its yellow tie both belong to the back layer, so the face and the front hair
  // cover their inner ends.
  tail: (color: Color) => [
    cluster(
      [
        '26 -112, 60 -128, 92 -104, 96 -60, 82 -24 .1, 74 -50, 66 -76, 44 -88',
        '20 -110, 52 -104, 60 -70, 52 -44 .2, 34 -56',
      ],
      color,
      { soft: 8 },
    ) + vol(ellipse(50, -108, 9, 11), '#ffd042', { soft: 4 }),
    cluster(
      [
        '46 -60 .2, 54 -88, 44 -116, 8 -128, -34 -120, -58 -92, -60 -60 .1, -46 -76, -30 -94, -14 -80 .1, 2 -96, 26 -84 .2, 34 -72',
        '4 -124, 24 -132, 46 -118, 56 -88, 40 -96, 20 -112',
      ],
      color,
      { soft: 8 },
    ),
  ],
  // No hair shows behind, so that layer is empty. The hair colour paints the shell instead; the
  // goggles and the badge have fixed colours.
  helmet: (color: Color) => [
    '',
    vol('-62 -78 .3, -58 -108, -24 -130, 20 -130, 56 -106, 62 -66, 56 -42 .3, 40 -46, 38 -74, 10 -86, -30 -84', color, {
      soft: 10,
      inside: stroke('M-14 -140Q-20 -112 -16 -80M14 -140Q12 -112 16 -80', '#fff3d6', 9),
    }) +
      vol('-66 -80 .4, -28 -92, 14 -92, 40 -78, 36 -68, 10 -80, -30 -79, -64 -68 .4', '#2c3a5e', { soft: 4 }) +
      vol('-14 -124, 0 -140, 22 -136, 20 -122 .3', '#ffd042', { soft: 4 }),
  ],
  /** Hair on end, and glasses as thick as bottles. */
  wild: (color: Color) => [
    cluster(
      ['16 -112, 52 -128 .2, 60 -112, 86 -106 .1, 72 -92, 92 -78 .1, 72 -70, 86 -50 .1, 62 -50, 66 -30 .1, 36 -34'],
      color,
    ),
    cluster(
      [
        '44 -70 .3, 52 -92, 36 -108, 18 -100, 26 -84, 34 -66 .3',
        '30 -100 .3, 46 -130 .1, 18 -124, 14 -152 .1, -8 -128, -34 -146 .1, -36 -122, -68 -124 .1, -54 -104, -72 -88 .1, -46 -88, -34 -98, -6 -102',
      ],
      color,
    ) +
      stroke('M26 -50L52 -54', '#2b1a3a', 6) +
      [ellipse(-36, -50, 18, 19), ellipse(4, -50, 20, 21)]
        .map((lens) => flat(lens, '#c8f0ff', 'opacity=".28"') + cord(lens, '#ffb02e', 4, '#2b1a3a', 8))
        .join('') +
      stroke('M-46 -52L-38 -62M-8 -52L2 -64', '#ffffff', 4, 'opacity=".85"'),
  ],
  /** Two buns, and a fan behind the ear. */
  buns: (color: Color) => [
    [-64, -40, -16, 8, 32]
      .map((turn, i) =>
        at(
          [50, -70, 1, turn + 50],
          vol('-4 0, -11 -50, 0 -58, 11 -50, 4 0', i % 2 ? '#fff4e0' : '#f4493f', { soft: 3, line: 2.6 }),
        ),
      )
      .join('') + cluster([ellipse(44, -122, 21, 20)], color, { soft: 6 }),
    cluster(
      [
        ellipse(-36, -124, 21, 20),
        '44 -56 .2, 56 -88, 42 -114, 4 -126, -36 -116, -58 -88, -58 -64 .1, -42 -84, -14 -88 .2, -6 -98, 2 -88 .2, 28 -84, 36 -70',
      ],
      color,
      { soft: 8 },
    ) + stroke('M-50 -114Q-38 -104 -22 -110M32 -110Q44 -102 56 -112', '#f4493f', 6),
  ],
  /** A band with two antennas. */
  antennas: (color: Color) => [
    cluster(['16 -112, 54 -110, 66 -84, 62 -50 .2, 40 -40, 26 -64'], color),
    cluster(
      [
        '42 -62 .3, 56 -88, 44 -114, 10 -126, -30 -122, -58 -100, -62 -72 .2, -40 -82, -20 -98, 4 -86 .2, 20 -100, 34 -84',
        '-6 -122, -30 -134, -54 -124 .1, -40 -112, -14 -108',
      ],
      color,
      { soft: 7 },
    ) +
      cord('M-30 -116L-44 -148M24 -116L36 -150', '#a35cf0', 4, '#2b1a4a', 8) +
      [-46, 38]
        .map(
          (x) =>
            soft(x, -156, 24, 24, '#ffe66a', 0.9) + vol(star(5, 15, 7.5, x, -156), '#ffd23f', { soft: 3, line: 2.6 }),
        )
        .join('') +
      cord('M-52 -98Q0 -130 54 -92', '#a35cf0', 7, '#2b1a4a', 12),
  ],
} satisfies Record<string, (color: Color) => [behind: Svg, front: Svg]>;
/**
 * Derived from the keys, so a new row above is at once a valid style. It has to return exactly two
 * layers.
 */
export type HairStyle = keyof typeof HAIR;

/** Eyes shut tight under raised brows, and a mouth that holds back a cry. */
const ouch = ({ brow }: HeroLook): Svg =>
  stroke('M-36 -60L-16 -50L-36 -41M28 -62L4 -51L28 -41', '#3a1a2e', 6.5) +
  stroke('M-42 -66Q-32 -78 -18 -77M4 -80Q20 -82 32 -70', brow, 5.5) +
  vol('-22 -22 .2, -6 -30, 14 -29, 24 -20 .2, 10 -10, -12 -9', '#7d2440', {
    line: 2.6,
    soft: 3,
    inside: flat(rrect(-30, -27, 60, 15, 2), '#ffffff') + stroke('M-8 -32V-6M6 -32V-6M-30 -19H30', '#c9b0c0', 1.8),
  });

function face(look: HeroLook): Svg {
  const { skin, iris, brow } = look;
  // A single fixed outline, already drawn in the turned view. Unlike the zombie head it isn't
  // blended, so a different turn in the look leaves it unchanged.
  const skull = smooth('30 -8, 50 -40, 46 -88, 4 -108, -38 -98, -52 -66, -50 -32, -30 -8, 0 -1');
  // The cheeks are part of the skull's inside and keep their place, while the features are moved
  // later. Both are placed for the turned face, the left one being smaller.
  const blush = soft(-38, -30, 14, 9, '#ff5a5a', 0.5) + soft(26, -28, 17, 10, '#ff5a5a', 0.5);
  const smile = vol('-20 -25 .2, 0 -22, 19 -29 .2, 9 -13, -8 -12', '#7d2440', {
    line: 2.6,
    soft: 3,
    inside: flat('-20 -28, 20 -32, 15 -22, -14 -20', '#ffffff') + flat(ellipse(0, -11, 9, 5), '#f2738a'),
  });
  // The left eye is smaller than the right, 11 by 15 against 13 by 16.5, as it is on the far side
  // of the face.
  const bright =
    brightEye(-25, -50, 11, 15, iris) +
    brightEye(14, -51, 13, 16.5, iris) +
    stroke('M-39 -71Q-28 -78 -15 -70M2 -73Q16 -83 31 -75', brow, 5.5);
  const nose = vol('-14 -38, -8 -33, -2 -37, -6 -43', mix(skin, '#ff8a6a', 0.25), { line: 2, soft: 3 });
  // Being hurt replaces eyes, brows and smile together, since ouch() brings its own brows and
  // mouth. Only the nose is common to both faces.
  const features = look.hurts ? nose + ouch(look) : bright + nose + smile;
  // Eyes, nose and mouth are drawn as if the face looked straight ahead and then moved left by 11,
  // so the eye at x 14 ends up at 3.
  return (
    vol(skull, skin, { soft: 12, shade: 0.55, inside: blush + soft(0, -100, 60, 26, ramp(skin).deep, 0.7) }) +
    at([-11, 0], features)
  );
}

/**
 * Reaches from x 38 to 58. The face is painted over it and extends to about 50, so just the outer
 * part remains visible.
 */
const ear = (skin: Color): Svg =>
  vol('38 -58, 50 -64, 58 -54, 54 -40, 42 -36', skin, {
    soft: 4,
    inside: flat(ellipse(49, -50, 4, 7), ramp(skin).dark),
  });

/**
 * The ear cup is centred on the ear at (49, -50). The arm of the microphone starts at the cup and
 * ends beside the bead in front of the mouth; move these together.
 */
const headset = (color: Color): Svg =>
  cord('M-6 -118Q46 -128 50 -56', color, 8, '#22304f', 15) +
  vol(ellipse(49, -50, 14, 18), color, { soft: 5 }) +
  vol(ellipse(50, -50, 8, 11), '#ffe9c2', { soft: 4, line: 2.4 }) +
  stroke('M42 -38Q24 -14 -10 -8', '#22304f', 4.5) +
  bead(-12, -8, 5.5, color);

export function hero(look: HeroLook): Puppet<BodyBone> {
  // The look is spread last, so any measure it names wins, such as a width of 31 instead of 25.
  // Offsets below must therefore use o and not the default numbers.
  const o: Body & HeroLook = {
    turn: 1,
    w: 25,
    h: 50,
    hip: 59,
    legR: 13,
    armR: 10,
    shoes: '#6b3f2a',
    sole: '#3a2540',
    tidy: true,
    ...look,
  };
  const { w, h, scarf } = o;
  const sun = 50;
  // The order of the pair matters: swapped layers would put the back hair over the face.
  const [behind, front] = HAIR[o.style](o.hair);
  const sleeve = vol(limb(0, 0, 9, 0, 24, 9), o.top.color, {
    soft: 5,
    open: [-3, 40],
    form: limb(0, -24, 9, 0, 44, 9),
    sun,
  });
  // The sleeve ends at y 24 and the fist is set at 26. The cuff, from 16 to 27, is painted last
  // and hides the joint.
  const fore =
    sleeve +
    at([0, 26, 0.95], fist(o.glove, sun)) +
    vol(rrect(-12, 16, 24, 11, 4), '#ffe9c2', { soft: 4, line: 2.6, sun });
  const knot = vol('-30 -4, 0 4, 30 -6, 34 10, 4 20, -32 12', scarf, { soft: 6 });
  // Tips of the scarf that blow out to the right. They are kept apart from the knot because they
  // go on a part behind the torso, while the knot lies on its front.
  const ends = cluster(
    ['22 -2 .3, 56 -14, 80 -4 .1, 72 4, 30 10 .3', '22 4 .3, 50 8, 70 26 .1, 56 26, 26 16 .3'],
    scarf,
    { soft: 5 },
  );
  // Made once and used for both the front and the back limb. As the strings are equal,
  // partPictures keeps one picture for the two parts.
  const [upper, thigh, shoe] = [upperArm(o), leg(o), foot(o)];
  // Painted from back to front: the face covers the inner side of the ear, the front hair lies
  // over the face, and the headset goes on top of the hair.
  const head = behind + ear(o.skin) + face(o) + front + (o.headset ? headset(o.headset) : '');
  // The list runs from the far side to the near one, so the front hand comes after the gun and
  // seems to hold it. Offsets are relative to the parent: with w 25 and h 50 the arms hang at x
  // -22 and 22, y -38 on the torso. The loose scarf ends share the torso bone with the torso
  // itself and so carry a name of their own.
  return puppet<BodyBone>(o.hip, [
    { bone: 'foreB', parent: 'armB', x: 0, y: 24, svg: fore },
    { bone: 'armB', parent: 'torso', x: -w + 3, y: -h + 12, svg: upper },
    { name: 'back', bone: 'torso', parent: 'hip', x: 0, y: -2, svg: at([0, -h], ends) },
    { bone: 'footB', parent: 'legB', x: 0, y: 31, svg: shoe },
    { bone: 'legB', parent: 'hip', x: -w * 0.14, y: 0, svg: thigh },
    { bone: 'footF', parent: 'legF', x: 0, y: 31, svg: shoe },
    { bone: 'legF', parent: 'hip', x: w * 0.14, y: 1, svg: thigh },
    { bone: 'torso', parent: 'hip', x: 0, y: -2, svg: torso(o) + at([0, -h], knot) },
    { bone: 'head', parent: 'torso', x: -3, y: -h + 2, svg: head },
    { bone: 'gun', parent: 'torso', x: -18, y: -h + 38, svg: o.gun },
    { bone: 'foreF', parent: 'armF', x: 0, y: 24, svg: fore },
    { bone: 'armF', parent: 'torso', x: w - 3, y: -h + 12, svg: upper },
  ]);
}

/**
 * Takes the belt colour now and the measures of the torso later. The zip runs from the neck at -h
 * down to y 10, and the belt, painted after it, covers it from -12 on. At 120 wide the belt goes
 * well past both sides of the torso.
 */
const zip =
  (belt: Color): OnTorso =>
  (_w, h, f) =>
    stroke(`M${f} ${-h}V10`, '#ffe9c2', 5) + flat(rrect(-60, -12, 120, 30), belt);

/** Heroes that all games may use; a new one is a new row. */
export const heroes = {
  mika: {
    style: 'spikes',
    hair: '#ff8b2c',
    brow: '#9c3d1a',
    skin: '#ffcfa3',
    iris: '#35a56b',
    top: { color: '#2fa7a0', inside: zip('#1f6f80') },
    legs: { color: '#4a5a8f' },
    glove: '#a8623a',
    scarf: '#ffd042',
    headset: '#e8493f',
  },
  lin: {
    style: 'tail',
    hair: '#4a3a78',
    brow: '#33265a',
    skin: '#ffd9b8',
    iris: '#8a5ad0',
    top: { color: '#f0567a', inside: zip('#a8305e') },
    legs: { color: '#3f4a78' },
    glove: '#5a4a8a',
    scarf: '#7fe0e8',
    shoes: '#f4f0ff',
    sole: '#f0567a',
  },
  bo: {
    style: 'helmet',
    hair: '#e8493f',
    brow: '#5a3324',
    skin: '#e0a277',
    iris: '#a8662a',
    w: 31,
    belly: 7,
    armR: 12,
    top: { color: '#ffb52e', inside: zip('#c9701f') },
    legs: { color: '#5a6a4a' },
    glove: '#3f4a5e',
    scarf: '#58b548',
  },
} satisfies Record<string, HeroLook>;
