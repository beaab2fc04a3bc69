/*
 * Describes five desert monsters as plain settings for the shared monster builder, together with
 * the things they hold. Colours, face and body measures are data, while clothes, prints and beards
 * are often functions that receive body measures and so fit each build. Collars, folds and striped
 * headcloths come from the shared regalia, so a change there shows on several of them. The king
 * alone also passes a second argument, which alters his skeleton.
 */
import {
  at,
  bead,
  cluster,
  cord,
  ellipse,
  flat,
  moved,
  poly,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { INK } from '../../kit/ui/ink';
import { monster } from './moves';
import { collar, folds, GOLD, LAPIS, LINEN, nemes } from './regalia';

// The court of the old kingdom: the players meet them first.

export const mummy = monster({
  skin: '#8fb4e0',
  mouth: 'gape',
  shape: 'round',
  eyes: { big: 20, small: 16, lid: [0.2, 0.28], iris: '#f0a020' },
  top: { color: LINEN, inside: folds },
  legs: { color: LINEN, inside: stroke('M-20 2L20 10M-20 18L20 12M-20 24L20 32', '#c9a874', 3.4) },
  cuff: LINEN,
  w: 30,
  belly: 5,
  hatShade: false,
  // The tan bands run past the edges of the cap, so no bare rim is left at their ends. The second
  // shape is a loose end sticking out at the side, and the belt is another one.
  wear: () => ({
    hat:
      vol('-57 -74 .2, -52 -112, -22 -127, 20 -127, 50 -112, 57 -70 .2, 44 -76, 20 -88, -10 -94, -40 -84', LINEN, {
        soft: 9,
        inside: stroke('M-64 -88Q0 -124 62 -96M-60 -106Q0 -134 56 -116M-50 -76Q-10 -106 62 -84', '#c9a874', 3.4),
      }) + vol('46 -84 .2, 62 -78, 84 -88, 96 -74 .1, 82 -70, 66 -60, 52 -70 .2', LINEN, { soft: 4 }),
    belt: at(
      [0, -16],
      vol('20 -8 .2, 38 -2, 44 16, 58 22 .1, 50 32, 34 24, 26 6, 16 2 .2', LINEN, { soft: 4, line: 2.6 }),
    ),
  }),
});

export const pharaoh = monster({
  skin: '#6fc4b4',
  mouth: 'buck',
  shape: 'long',
  nose: 'long',
  eyes: { big: 18, small: 18, lid: [0.12, 0.1], tilt: [-0.1, 0.1], iris: '#d4409a' },
  top: {
    color: '#7fd0bc',
    bare: true,
    // Placed by body height, so the mark stays at two fifths of the way up if the build changes.
    inside: (_w, h) => stroke(`M-12 ${-h * 0.4}q6 5 12 0`, '#3d8a78', 2.5),
    over: collar(28),
  },
  legs: { color: '#fffaf0', short: true, inside: stroke('M-4 -12V20M6 -12V20', '#d8cbe8', 3) },
  shoes: '#e0a33a',
  sole: '#8a5a2a',
  cuff: GOLD,
  w: 26,
  belly: 1,
  hatShade: false,
  // The headcloth helper returns a whole set of clothes, so it can be handed on as it is.
  wear: () => nemes('#f4493f', '#ffd86a'),
});

/**
 * The rim repeats the outline about 8 further in. One ray is turned in steps of 45 degrees around
 * 0, -4, the centre of the boss; it starts 19 from there, which leaves 4 free around the boss of
 * radius 15.
 */
const sunShield = (): Svg =>
  at(
    [6, 34, 1, 50],
    vol('0 -52, 33 -42, 40 -6, 32 32, 0 46 |', '#c98442', {
      soft: 9,
      inside: stroke(smooth('0 -44, 27 -36, 33 -6, 26 27, 0 38 |'), GOLD, 6),
    }) +
      vol(ellipse(0, -4, 15), GOLD, { soft: 4, line: 2.8 }) +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((turn) => at([0, -4, 1, turn], flat(poly('-4 -19, 0 -28, 4 -19'), '#fff0a0')))
        .join(''),
  );

export const guard = monster({
  skin: '#b79ae4',
  mouth: 'tusks',
  shape: 'wide',
  nose: 'flat',
  browTilt: 5,
  grip: true,
  eyes: { big: 16, small: 15, lid: [0.3, 0.3], tilt: [-0.3, 0.3], iris: '#5ab52f' },
  top: {
    color: LAPIS,
    // Three bands at 80, 55 and 30 percent of the height. With w = 35 they run from -47 to 47,
    // which is 12 past the width on each side, so they meet the outline even where the belly
    // bulges.
    inside: (w, h) => [0.8, 0.55, 0.3].map((k) => stroke(`M${-w - 12} ${-h * k}H${w + 12}`, '#7fb0ff', 4)).join(''),
    over: collar(32),
  },
  legs: { color: '#e8dcc0' },
  shoes: '#8a5a3a',
  cuff: GOLD,
  w: 35,
  belly: 7,
  armR: 13,
  // Plume first, helmet next, then trim and jewel: the plume's foot at -124 lies below the
  // helmet's top at -132 and is hidden by it.
  wear: () => ({
    hat:
      vol('-6 -124, -14 -160, 0 -182 .3, 16 -160, 8 -124', '#f4493f', {
        soft: 6,
        inside: stroke('M0 -120V-176', '#ffb0a0', 4),
      }) +
      vol('-62 -54 .2, -60 -104, -26 -132 | 48 -62, 46 -88, 0 -100, -46 -88, -48 -62', '#e0963a', { soft: 9 }) +
      stroke('M-52 -92Q0 -112 52 -92', '#fff0b0', 4) +
      bead(0, -116, 8, '#59d0ff', { line: 2.8 }),
    hold: sunShield(),
  }),
});

/**
 * The dashes are 1 long with gaps of 22, so the shaft of 130 gets six blue marks. The thin pale
 * line comes last as a gleam along the staff.
 */
const crook = (): Svg =>
  at(
    [0, 40, 1, 52],
    cord('M0 60V-84Q0 -112 22 -110Q40 -106 36 -88', GOLD, 11, INK, 18) +
      stroke('M0 50V-80', LAPIS, 11, 'stroke-dasharray="1 22"') +
      stroke('M-2 56V-84', '#fff4b8', 3, 'opacity=".7"'),
  );

/**
 * The second argument removes the part foreB and hangs a bandaged stump on armB instead, so the
 * stump follows the movement of the upper arm. Leaving out only one of the two would give either a
 * bare end or a stump on a whole arm.
 */
export const king = monster(
  {
    skin: '#7f9fd8',
    shape: 'wide',
    nose: 'flat',
    mouth: 'tusks',
    marks: ['stitch'],
    browTilt: 5,
    eyes: { big: 17, small: 14, lid: [0.36, 0.32], tilt: [-0.34, 0.34], iris: '#ff3b3b' },
    // The argument f is a sideways shift. Beard and stripes both use it, so they stay together.
    beard: (f) =>
      vol(moved('-10 6 .3, 12 6 .3, 9 40, 1 50, -7 40', f), GOLD, {
        soft: 4,
        inside: stroke(`M${f - 14} 18h30M${f - 14} 30h30`, LAPIS, 5),
      }),
    grip: true,
    top: {
      color: '#8fabe0',
      bare: true,
      pad: vol('-26 -6 .3, -20 -26, 0 -32 | 0 4', GOLD, { soft: 6, inside: stroke('M-22 -8Q0 -20 22 -8', LAPIS, 5) }),
      // With h = 90 the two chest curves lie at -36 and the line below them at -18. All three move
      // with f, like the beard.
      inside: (_w, h, f) =>
        stroke(
          `M${f - 20} ${-h * 0.4}q10 8 20 0M${f + 2} ${-h * 0.4}q10 8 20 0M${f - 14} ${-h * 0.2}h30`,
          '#46609c',
          3.5,
        ),
      over: collar(62),
    },
    legs: { color: '#fffaf0', inside: stroke('M-12 -12V40M0 -12V40M12 -12V40', '#d8cbe8', 4) },
    shoes: GOLD,
    sole: '#8a5a2a',
    cuff: GOLD,
    w: 60,
    h: 90,
    belly: 13,
    armR: 19,
    armL: 1.5,
    handS: 1.6,
    legR: 21,
    hip: 79,
    headS: 1,
    hatShade: false,
    wear: () => {
      // The headcloth is taken apart here because the crown has to go underneath its front.
      // hairBack must be passed on too, or the back of the cloth would be missing.
      const { hat, hairBack } = nemes(LAPIS, '#ffd23f');
      // In the hat the pale crown comes first, then the red one, then the cloth, which covers the
      // lower edges of both.
      return {
        hairBack,
        hat:
          vol('-34 -124 .3, -24 -156, -12 -188, 0 -198 |', '#fff6e4', { soft: 9 }) +
          vol('-42 -118 .2, -50 -166 .2, -34 -158, -18 -138 |', '#f4493f', { soft: 7 }) +
          hat,
        hold: crook(),
        belt:
          vol('-64 -16 .2, 0 -6, 64 -16 .2, 64 2 .2, 0 12, -64 2 .2', GOLD, {
            soft: 5,
            inside: stroke('M-64 -6Q0 4 64 -6', '#f4493f', 4),
          }) +
          vol('-17 4 .2, 17 4 .2, 13 46 .3, 0 52, -13 46 .3', LAPIS, {
            soft: 5,
            inside: stroke('M-18 20H18M-18 34H18', GOLD, 4),
          }),
      };
    },
  },
  {
    // One arm was lost some thousand years ago.
    without: ['foreB'],
    extras: [
      {
        name: 'stump',
        parent: 'armB',
        x: 0,
        y: 30,
        svg:
          vol('-19 -12 .3, 19 -12 .3, 17 10, 0 20, -17 10', LINEN, {
            soft: 5,
            inside: stroke('M-22 -4L22 4M-22 10L22 2', '#c9a874', 3.4),
          }) + vol('8 10 .2, 18 20, 16 34 .1, 6 24, 0 14 .2', LINEN, { soft: 3, line: 2.6 }),
        over: 'armB',
      },
    ],
  },
);

/**
 * The glow lies over the shaft but under wings and jewel. Both wings are written out as mirror
 * images and joined into one shape, so they share one shading.
 */
const scarabStaff = (): Svg =>
  at(
    [0, 38, 1, 52],
    vol(rrect(-5, -78, 10, 136, 5), '#a8683a', { soft: 3 }) +
      soft(0, -92, 38, 38, '#8fe4ff', 0.9) +
      vol(smooth('-6 -88, -34 -100, -40 -84, -20 -78') + smooth('6 -88, 34 -100, 40 -84, 20 -78'), GOLD, { soft: 4 }) +
      bead(0, -92, 15, '#59d0ff', { over: flat(ellipse(-5, -97, 4, 3), '#ffffff') }),
  );

export const elder = monster({
  skin: '#c89ad6',
  mouth: 'gums',
  shape: 'egg',
  nose: 'hook',
  brow: '#f4f0ff',
  browW: 9,
  eyes: { big: 15, small: 14, lid: [0.5, 0.46], iris: '#3f8ad8' },
  // Two side locks and a longer middle one that ends in a point at 62. Each is shifted by f, so
  // the beard keeps its form wherever the face sits.
  beard: (f) =>
    cluster(
      [
        moved('-34 -18, -30 16, -10 34, -2 4', f),
        moved('36 -18, 32 16, 12 34, 4 4', f),
        moved('-18 0, -12 40, 1 62 .2, 14 40, 20 0', f),
      ],
      '#f8f4ff',
      { soft: 6 },
    ),
  grip: true,
  top: { color: '#2fa7a0', inside: (_w, h) => stroke(`M-50 ${-h * 0.2}H50`, GOLD, 7), over: collar(30) },
  legs: { color: '#2fa7a0', inside: stroke('M-20 22H20', GOLD, 6) },
  shoes: '#8a5a3a',
  w: 30,
  belly: 7,
  // The gold band is painted after the turban to cover its lower edge, and the jewel after the
  // band, on which it sits.
  wear: () => ({
    hat:
      vol('-55 -88 .3, -50 -118, -20 -140 | 0 -102', '#fffaf0', {
        soft: 9,
        inside: stroke('M-58 -108Q0 -128 58 -108', '#2fa7a0', 7),
      }) +
      vol('-57 -92 .3, 0 -107, 57 -92 .3, 56 -80 .3, 0 -95, -56 -80 .3', GOLD, { soft: 3, line: 2.6 }) +
      bead(0, -104, 8, '#59d0ff', { line: 2.6 }),
    hold: scarabStaff(),
  }),
});
