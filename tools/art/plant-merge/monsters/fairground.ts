/*
 * Describes five monsters of the fair as settings for the shared monster builder, along with the
 * cone, fork, motorbike, hobby horse and horn that go with them. Held things are returned with the
 * clothes, while the two vehicles are extra parts hung on the hip, so they move with the rider.
 * The landlord, the biker and the knight also pass a second argument with a walk of their own, and
 * the two riders start theirs from the shared riding movement. Shapes are joined from back to
 * front throughout, so their order decides what covers what.
 */
import { flame } from '../../kit/details';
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
  scatter,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { fiveStar, PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { INK } from '../../kit/ui/ink';
import { monster, ride } from './moves';

// Monsters from the fair, with all that they play on and ride on.

const cone = (): Svg =>
  at(
    [4, 36, 1, 52],
    vol('-15 -10 .2, 15 -10 .2, 2 34 .2, -2 34 .2', '#e0a050', {
      soft: 4,
      inside: stroke('M-18 0L10 24M-8 -12L14 12M18 0L-10 24M8 -12L-14 12', '#a8702a', 2.2),
    }) +
      cluster(
        [ellipse(-9, -18, 13, 12), ellipse(10, -18, 13, 12), ellipse(0, -32, 13, 12)],
        ['#ff9ac8', '#fff0d0', '#a0e8ff'],
        { soft: 5 },
      ) +
      bead(2, -45, 6, '#f4493f', { line: 2.4 }),
  );

export const clown = monster({
  skin: '#d8c8f8',
  mouth: 'bite',
  shape: 'pear',
  marks: ['stitch'],
  // The red nose and the two face stripes all take f into account, so the paint moves with the
  // face.
  face: (f) =>
    bead(f - 3, -44, 13, '#ff4a4a', { soft: 5 }) +
    stroke(`M${f - 24} -90V-34M${f + 20} -92V-34`, '#59b0ff', 4, 'opacity=".55"'),
  eyes: { big: 18, small: 15, lid: [0.1, 0.2], iris: '#2fa4f2' },
  top: {
    color: '#ffcf3f',
    inside: PRINTS.dots('#f4493f'),
    // Five ruffles across the shoulders, hanging lowest in the middle: k = 0 lies at -h + 17, k =
    // 0.9 at about -h + 11. With w = 33 they are some 15 apart and 24 wide, so they overlap
    // without gaps.
    over: (w, h) =>
      cluster(
        [-0.9, -0.45, 0, 0.45, 0.9].map((k) => ellipse(w * k, -h + 10 + (1 - Math.abs(k)) * 7, 12, 10)),
        ['#ffffff', '#a0e0ff'],
        { soft: 4 },
      ),
  },
  legs: { color: '#5ac0f0', inside: stroke('M-4 -14V40M8 -14V40', '#ffffff', 4) },
  shoes: '#f4493f',
  w: 33,
  belly: 11,
  // The hair is passed separately from the hat because it belongs to the layer at the back. Its
  // four tufts are two mirrored pairs.
  wear: () => ({
    hairBack: cluster(
      [ellipse(-56, -92, 22), ellipse(-62, -66, 18), ellipse(56, -92, 22), ellipse(62, -66, 18)],
      ['#ff7a2a', '#ff9a3a'],
      { soft: 7 },
    ),
    hat:
      vol('-24 -110 .3, 6 -172 .2, 34 -106 .3, 4 -100', '#5ac92f', {
        soft: 7,
        inside: stroke('M-30 -118L36 -128M-20 -138L30 -150', '#ffe14a', 7),
      }) + cluster([ellipse(0, -172, 8), ellipse(11, -172, 8), ellipse(6, -180, 8)], '#ffffff', { soft: 3 }),
    hold: cone(),
  }),
});

/**
 * Turned by 96 degrees, the fork lies almost level in the hand. The prongs reach down to -54, over
 * the shaft's end at -60, which hides the joint.
 */
const fork = (): Svg =>
  at(
    [0, 40, 1, 96],
    vol(rrect(-5, -60, 10, 120, 5), '#a8683a', { soft: 3 }) +
      vol('-26 -110 .2, -19 -110 .2, -16 -76, -5 -74, -4 -114 .2 | 22 -62, 0 -54, -22 -62', '#c3cbe2', { soft: 4 }),
  );

/**
 * The walk keeps both upper arms almost level, swinging only between 76 and 84 degrees to either
 * side. The legs lift by 10 at opposite times, legB at 0 and legF at .5, while the hip sways by 3.
 * Head and hat turn slightly later than the torso, at .06 and .1, which makes them seem to trail
 * behind.
 */
export const landlord = monster(
  {
    skin: '#c8a0d0',
    mouth: 'tusks',
    shape: 'wide',
    nose: 'ball',
    marks: ['moss'],
    grip: true,
    beard: wear.beard('#e0a33a'),
    eyes: { big: 16, small: 15, lid: [0.34, 0.28], iris: '#5ab52f' },
    top: {
      color: '#f4604a',
      inside: PRINTS.checks('#a83a3a'),
      // The braces come first, so that the waistband covers their lower ends at -20, and the
      // buttons come last to sit on the band. The upper ends follow f, but the lower ends and
      // buttons are fixed and must be moved together. With w = 40 the band is 88 wide at the top.
      over: (w, h, f) =>
        cord(`M${f - 20} ${-h + 2}L-15 -20M${f + 20} ${-h + 2}L17 -20`, '#4c74c9', 6, '#23325f', 11) +
        vol(
          [
            [-w - 4, -24, 0.3],
            [0, -30],
            [w + 4, -24, 0.3],
            [w + 2, 6, 0.3],
            [-w - 2, 6, 0.3],
          ],
          '#4c74c9',
          { soft: 6 },
        ) +
        bead(-15, -22, 4.5, '#ffd23f', { line: 2 }) +
        bead(17, -22, 4.5, '#ffd23f', { line: 2 }),
    },
    legs: { color: '#4c74c9' },
    shoes: '#6b3f2a',
    w: 40,
    belly: 14,
    armR: 14,
    armL: 1.25,
    // The brim is painted after the crown and hides its lower edge.
    wear: () => ({
      hat:
        vol('-46 -96 .3, -38 -140, -10 -150, 0 -142, 12 -150, 40 -138, 46 -96 .3', '#f5c84a', {
          soft: 9,
          inside:
            stroke('M-50 -110H50', '#f4493f', 10) +
            stroke('M-30 -150V-118M-10 -150V-118M10 -150V-118M30 -150V-118', '#c9922a', 2.6),
        }) +
        vol('-92 -84 .4, -40 -106 | 50 -86, 0 -92, -50 -86', '#ffd75a', {
          soft: 5,
          inside: stroke('M-70 -92L-40 -86M70 -92L40 -86M-20 -100V-90M20 -100V-90', '#c9922a', 2.6),
        }),
      hold: fork(),
    }),
  },
  // His arms are the fence of the others.
  {
    walk: {
      torso: '0 3, .5 -3',
      head: '.06 -5, .56 5',
      jaw: '0 0 0 3, .5 0 0 1',
      armB: '0 84, .5 76',
      foreB: '0 8, .5 2',
      armF: '0 -76, .5 -84',
      foreF: '0 -2, .5 -8',
      legB: '0 0 0 -10, .25 0 0 0, .75 0 0 0',
      legF: '0 0 0 0, .25 0 0 0, .5 0 0 -10, .75 0 0 0',
      hip: '0 0 3 0, .25 0 0 -3, .5 0 -3 0, .75 0 0 -3',
      hat: '.1 3, .6 -3',
    },
  },
);

/**
 * The machine is seen from the front, hence one wheel. The fork bars come after the wheel and the
 * lamp after everything else, with its glow just beneath it. Tread lines are 40 long on a wheel 30
 * wide, so they reach across it at every height.
 */
const motorbike = (): Svg =>
  cord('M-54 -26Q-40 -40 -18 -34M54 -26Q40 -40 18 -34', '#c3cbe2', 5, INK, 11) +
  vol(rrect(-62, -34, 16, 13, 5), '#f4493f', { soft: 3 }) +
  vol(rrect(46, -34, 16, 13, 5), '#f4493f', { soft: 3 }) +
  soft(0, 62, 44, 12, '#2a1f4a', 0.5) +
  vol(ellipse(0, 30, 15, 33), '#4a4668', {
    soft: 6,
    inside: stroke('M-20 4H20M-20 14H20M-20 24H20M-20 34H20M-20 44H20M-20 54H20', '#2a2342', 3.4),
  }) +
  cord('M-15 -16L-17 34M15 -16L17 34', '#dfe7f5', 5.4, INK, 11) +
  vol('-24 2 .3, 0 -10, 24 2 .3, 18 12, 0 4, -18 12', '#ff7a2a', { soft: 4 }) +
  soft(0, -20, 36, 30, '#fff6a0', 0.9) +
  vol(ellipse(0, -20, 18, 17), '#dfe7f5', { soft: 4 }) +
  vol(ellipse(0, -20, 12, 11), '#fff6b8', { soft: 3, line: 2.4 });

/**
 * The arm tracks stand after the spread of ride, so they replace any tracks it has under those
 * names; the other way round they could be lost. Legs and feet are left out because the motorbike
 * takes their place. It is drawn over the hat layer and bobs by 2 on its own track, in addition to
 * what the hip does.
 */
export const biker = monster(
  {
    skin: '#b79ae4',
    mouth: 'saw',
    shape: 'long',
    browTilt: 5,
    face: wear.glasses('#3a2a4e', '#4a3a7a'),
    eyes: { big: 17, small: 16, lid: [0.3, 0.3], iris: '#f4493f' },
    grip: true,
    top: {
      color: '#4a4570',
      // The pale shirt is a wedge from the neck down to a tip at 4, and the zip lines run 2
      // outside its upper corners. Everything hangs on f, so the opening stays below the face.
      inside: (_w, h, f) =>
        flat(
          poly([
            [f - 11, -h - 4],
            [f + 11, -h - 4],
            [f, 4],
          ]),
          '#fff4e8',
        ) + stroke(`M${f - 13} ${-h}L${f} 2L${f + 13} ${-h}`, '#c3cbe2', 3.4),
      pad: scatter('-8 -10, 4 -13, 13 -4', (x, y) =>
        vol(poly(moved('-5 5, 0 -9, 5 5', x, y)), '#dfe7f5', { soft: 2, line: 2.2 }),
      ),
    },
    legs: { color: '#4a4570' },
    shoes: '#2c2344',
    w: 30,
    belly: 4,
    // The middle flame is the largest and comes last, so it lies over the two at the sides.
    wear: () => ({
      hat:
        vol('-59 -72 .3, -56 -112, -26 -134 | 40 -86, 0 -94, -40 -86', '#f4493f', {
          soft: 10,
          inside:
            at([-30, -84, 0.9], flame(0, 0, 1)) +
            at([30, -84, 0.9], flame(0, 0, 1)) +
            at([0, -90, 1.05], flame(0, 0, 1)),
        }) + stroke('M-56 -78Q0 -104 56 -78', '#ffe9c2', 4),
    }),
  },
  {
    walk: { ...ride, armB: '0 20, .5 24', foreB: '0 -6', armF: '0 -24, .5 -20', foreF: '0 6' },
    without: ['legB', 'legF', 'footB', 'footF'],
    extras: [{ name: 'bike', parent: 'hip', x: 0, y: -4, svg: motorbike(), over: 'hat', track: '0 -2, .5 2' }],
  },
);

/**
 * Seen from the front: the pole first, then ears and head over its upper part, then mane, muzzle,
 * nostrils and eyes. The pole goes on to 62, far below the head, so the knight seems to sit on it.
 */
const hobbyHorse = (): Svg =>
  vol(rrect(-7, -4, 14, 66, 6), '#a8683a', { soft: 3 }) +
  bead(-14, 58, 8, '#f4493f') +
  bead(14, 58, 8, '#f4493f') +
  cluster(
    ['-18 -44, -24 -66 .1, -8 -58', '18 -44, 24 -66 .1, 8 -58', '0 -58, 20 -48, 20 -18, 14 12, 0 18 |'],
    '#e0a060',
    { soft: 7 },
  ) +
  vol('-9 -66, 9 -66, 8 -34, 0 -26, -8 -34', '#6b3f2a', { soft: 3 }) +
  vol(ellipse(0, 8, 15, 12), '#ffd9b0', { soft: 4 }) +
  flat(ellipse(-5, 6, 2.4, 3) + ellipse(5, 6, 2.4, 3) + ellipse(-11, -20, 3.4, 4.6) + ellipse(11, -20, 3.4, 4.6), INK);

/**
 * Unlike the biker, this rider keeps his legs, so their tracks are replaced with lifts of 10 half
 * a cycle apart and he seems to run with the horse. The horse hangs on the hip, is drawn over armF
 * and bobs by 4.
 */
export const knight = monster(
  {
    skin: '#9db0ea',
    mouth: 'tusks',
    shape: 'wide',
    eyes: { big: 17, small: 14, lid: [0.3, 0.3], iris: '#f4493f' },
    grip: true,
    top: {
      color: '#b8c0dc',
      // Two plate seams at 60 and 30 percent of the height. They run to 50 on each side, well past
      // the width of 32.
      inside: (_w, h) => stroke(`M-50 ${-h * 0.6}H50M-50 ${-h * 0.3}H50`, '#8088b0', 3.4),
      pad: vol(ellipse(0, -6, 18, 15), '#d8def0', { soft: 5 }),
    },
    legs: { color: '#8a92b8' },
    shoes: '#6a7098',
    w: 32,
    belly: 3,
    // The plume's foot at -128 lies below the helmet's top at -133, so the helmet must follow it.
    // The visor with its slits goes over both.
    wear: () => ({
      hat:
        vol('-4 -128, -22 -164, 4 -176 .3, 26 -160, 10 -126', '#a35cf0', { soft: 6 }) +
        vol('-61 -36 .2, -60 -104, -28 -133 | 48 -44, 46 -86, 0 -94, -46 -86, -48 -44', '#c3cbe2', { soft: 9 }) +
        vol('-52 -92 .3, 0 -106, 52 -92 .3, 50 -112, 0 -126, -50 -112', '#e4e9f6', {
          soft: 4,
          inside: stroke('M-30 -112V-98M-14 -116V-100M2 -116V-100M18 -116V-100M32 -112V-98', '#5a6088', 4),
        }),
    }),
  },
  {
    walk: { ...ride, legB: '0 0 0 -10, .25 0 0 0, .75 0 0 0', legF: '0 0 0 0, .25 0 0 0, .5 0 0 -10, .75 0 0 0' },
    extras: [
      {
        name: 'horse',
        parent: 'hip',
        x: 0,
        y: 0,
        svg: at([0, 0, 0.9], hobbyHorse()),
        over: 'armF',
        track: '0 4, .5 -4',
      },
    ],
  },
);

/**
 * The flag begins on the right side of the tube, at x = 8, and is painted last. The star's centre
 * at 24, -18 is about the middle of the cloth.
 */
const horn = (): Svg =>
  at(
    [0, 34, 1, 70],
    vol('-6 -44 .3, 6 -44 .3, 8 -6, 30 26 .2, -30 26 .2, -8 -6', '#ffcf3f', { soft: 5 }) +
      vol(ellipse(0, 26, 30, 8), '#c9861a', { soft: 3 }) +
      vol(poly('8 -34, 40 -30, 36 -2, 10 -8'), '#f4493f', { soft: 3, inside: fiveStar(24, -18, 8, '#ffe27a') }),
  );

export const bugler = monster({
  skin: '#7cc0a8',
  mouth: 'bite',
  shape: 'pear',
  nose: 'long',
  face: wear.moustache('#e8e0f0'),
  eyes: { big: 17, small: 15, lid: [0.24, 0.2], iris: '#d4409a' },
  grip: true,
  top: {
    color: '#f4493f',
    // Three braids at 75, 50 and 25 percent of the height. They end at 0.6 of the width, about 19
    // for w = 31, and so stop short of the sides.
    inside: (w, h) => [0.75, 0.5, 0.25].map((k) => stroke(`M${-w * 0.6} ${-h * k}H${w * 0.6}`, '#ffd23f', 4)).join(''),
    pad: vol(ellipse(0, -8, 16, 9), '#ffd23f', { soft: 3 }),
  },
  legs: { color: '#fffaf0' },
  shoes: '#2c2344',
  cuff: '#ffd23f',
  w: 31,
  belly: 8,
  // Badge and star share the centre 0, -140, so they have to be moved together. The peak comes
  // after the tall cap and covers its lower edge.
  wear: () => ({
    hat:
      vol('-44 -100 .2, -48 -160, 0 -174 | 0 -110', '#2f3a6e', {
        soft: 10,
        inside: stroke('M-54 -116Q0 -128 54 -116', '#ffd23f', 6),
      }) +
      vol('-58 -88 .4, -30 -108 | 0 -96', '#232c58', { soft: 4 }) +
      bead(0, -140, 11, '#ffd23f', { over: fiveStar(0, -140, 7, '#f4493f') }),
    hold: horn(),
  }),
});
