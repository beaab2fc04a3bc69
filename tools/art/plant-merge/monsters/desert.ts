import {
  at,
  bead,
  type Color,
  cluster,
  ellipse,
  flat,
  poly,
  rrect,
  type Svg,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../../kit/draw';
import type { OnTorso } from '../../kit/figures/look';
import * as wear from '../../kit/figures/wear';
import { INK } from '../../kit/ui/ink';
import { monster, ride } from './moves';

// Those who climb out of the desert: the players meet them first.

const LINEN: Color = '#f4e6c4';
const GOLD: Color = '#ffc42e';
const LAPIS: Color = '#3a6fd8';

const folds: OnTorso = () =>
  stroke('M-60 -62L60 -44M-60 -40L60 -52M-60 -30L60 -18M-60 -8L60 -24M-60 6L60 2', '#c9a874', 3.4);

/** A broad collar of gold and blue stones. */
const collar =
  (w = 30): OnTorso =>
  (_w, h) =>
    vol(
      smooth([
        [-w, -h + 2, 0.3],
        [0, -h + 9],
        [w, -h + 2, 0.3],
        [w - 3, -h + 18],
        [0, -h + 30],
        [-w + 3, -h + 18],
      ]),
      GOLD,
      {
        soft: 4,
        line: 2.6,
        inside:
          stroke(`M${-w} ${-h + 10}Q0 ${-h + 27} ${w} ${-h + 10}`, LAPIS, 5) +
          stroke(`M${-w} ${-h + 3}Q0 ${-h + 18} ${w} ${-h + 3}`, '#f4493f', 2.6),
      },
    );

/** The striped cloth of the kings; a snake sits on its forehead. */
const nemes = (cloth: Color, stripes: Color): { hat: Svg; hairBack: Svg } => {
  const bands = [-66, -52, -38, -24, -10, 4].map((y) => stroke(`M-84 ${y}H84`, stripes, 6.4)).join('');
  const snake =
    stroke('M0 -104Q-11 -112 0 -122Q10 -130 2 -140', INK, 11) +
    stroke('M0 -104Q-11 -112 0 -122Q10 -130 2 -140', '#7ee04a', 6) +
    bead(1, -141, 7, '#7ee04a', { line: 2.6 }) +
    flat(ellipse(-2, -142, 1.8) + ellipse(4, -142, 1.8), INK);
  return {
    hairBack: vol(smooth('-46 -104, 46 -104, 74 -60, 78 -4 .2, 40 4 .2, -40 4 .2, -78 -4 .2, -74 -60'), cloth, {
      soft: 9,
      inside: bands,
    }),
    hat:
      vol(smooth('-60 -80 .2, -50 -118, -20 -134, 20 -134, 50 -118, 60 -80 .2, 30 -94, 0 -98, -30 -94'), cloth, {
        soft: 9,
        inside: [-40, -20, 0, 20, 40]
          .map((x) => stroke(`M${x * 1.25} -84Q${x} -120 ${x * 0.4} -140`, stripes, 6))
          .join(''),
      }) +
      vol(
        smooth('-61 -84 .3, -30 -99, 0 -103, 30 -99, 61 -84 .3, 59 -74 .3, 30 -89, 0 -92, -30 -89, -59 -74 .3'),
        GOLD,
        {
          soft: 3,
          line: 2.6,
        },
      ) +
      snake,
  };
};

const mummy = monster({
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
  wear: () => ({
    hat:
      vol(
        smooth('-57 -74 .2, -52 -112, -22 -127, 20 -127, 50 -112, 57 -70 .2, 44 -76, 20 -88, -10 -94, -40 -84'),
        LINEN,
        {
          soft: 9,
          inside: stroke('M-64 -88Q0 -124 62 -96M-60 -106Q0 -134 56 -116M-50 -76Q-10 -106 62 -84', '#c9a874', 3.4),
        },
      ) + vol(smooth('46 -84 .2, 62 -78, 84 -88, 96 -74 .1, 82 -70, 66 -60, 52 -70 .2'), LINEN, { soft: 4 }),
    belt: at(
      0,
      -16,
      1,
      vol(smooth('20 -8 .2, 38 -2, 44 16, 58 22 .1, 50 32, 34 24, 26 6, 16 2 .2'), LINEN, { soft: 4, line: 2.6 }),
    ),
  }),
});

const pharaoh = monster({
  skin: '#6fc4b4',
  mouth: 'buck',
  shape: 'long',
  nose: 'long',
  eyes: { big: 18, small: 18, lid: [0.12, 0.1], tilt: [-0.1, 0.1], iris: '#d4409a' },
  top: {
    color: '#7fd0bc',
    bare: true,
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
  wear: () => nemes('#f4493f', '#ffd86a'),
});

const sunShield = (): Svg =>
  at(
    6,
    34,
    1,
    vol(smooth('0 -52, 33 -42, 40 -6, 32 32, 0 46, -32 32, -40 -6, -33 -42'), '#c98442', {
      soft: 9,
      inside: stroke(smooth('0 -44, 27 -36, 33 -6, 26 27, 0 38, -26 27, -33 -6, -27 -36'), GOLD, 6),
    }) +
      vol(ellipse(0, -4, 15), GOLD, { soft: 4, line: 2.8 }) +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((turn) => at(0, -4, 1, flat(poly('-4 -19, 0 -28, 4 -19'), '#fff0a0'), turn))
        .join(''),
    50,
  );
const guard = monster({
  skin: '#b79ae4',
  mouth: 'tusks',
  shape: 'wide',
  nose: 'flat',
  browTilt: 5,
  grip: true,
  eyes: { big: 16, small: 15, lid: [0.3, 0.3], tilt: [-0.3, 0.3], iris: '#5ab52f' },
  top: {
    color: LAPIS,
    inside: (w, h) => [0.8, 0.55, 0.3].map((k) => stroke(`M${-w - 12} ${-h * k}H${w + 12}`, '#7fb0ff', 4)).join(''),
    over: collar(32),
  },
  legs: { color: '#e8dcc0' },
  shoes: '#8a5a3a',
  cuff: GOLD,
  w: 35,
  belly: 7,
  armR: 13,
  wear: () => ({
    hat:
      vol(smooth('-6 -124, -14 -160, 0 -182 .3, 16 -160, 8 -124'), '#f4493f', {
        soft: 6,
        inside: stroke('M0 -120V-176', '#ffb0a0', 4),
      }) +
      vol(
        smooth('-62 -54 .2, -60 -104, -26 -132, 26 -132, 60 -104, 62 -54 .2, 48 -62, 46 -88, 0 -100, -46 -88, -48 -62'),
        '#e0963a',
        { soft: 9 },
      ) +
      stroke('M-52 -92Q0 -112 52 -92', '#fff0b0', 4) +
      bead(0, -116, 8, '#59d0ff', { line: 2.8 }),
    hold: sunShield(),
  }),
});

const atom = (turn: number, color: Color): Svg =>
  at(
    0,
    -124,
    1,
    stroke(ellipse(0, 0, 68, 19), color, 3.6, 'opacity=".9"') + bead(62, 8, 7, color, { line: 2.4 }),
    turn,
  );

const brain = monster({
  skin: '#a8a0f0',
  mouth: 'comb',
  shape: 'pear',
  nose: 'hook',
  face: wear.glasses('#f4493f', '#d8fff0'),
  eyes: { big: 17, small: 15, lid: [0.1, 0.1], iris: '#2fa7a0' },
  top: {
    color: '#f7f4ff',
    inside: (_w, h, f) =>
      stroke(`M${f} ${-h}V8`, '#b8b0d8', 3) +
      flat(rrect(f + 8, -h * 0.5, 13, 13, 2), '#d8f0ff') +
      stroke(`M${f + 12} ${-h * 0.6}V${-h * 0.46}`, '#f4493f', 3.4),
  },
  legs: { color: '#5b6390' },
  shoes: '#2fa7a0',
  w: 27,
  belly: 2,
  hatShade: false,
  wear: () => ({
    hat:
      atom(-24, '#59e0ff') +
      cluster(
        [
          ellipse(-34, -108, 22, 20),
          ellipse(34, -108, 22, 20),
          ellipse(-18, -128, 22, 20),
          ellipse(20, -128, 22, 20),
          ellipse(0, -112, 22, 20),
        ],
        '#ff9ac0',
        {
          soft: 7,
          seam: 3,
          over: stroke(
            'M-30 -116q8 6 4 14M-12 -136q8 6 0 14M16 -138q-6 8 4 14M34 -118q-8 4 -4 12M0 -118q6 6 0 12',
            '#d2588c',
            3.4,
          ),
        },
      ) +
      vol(smooth('-55 -92 .3, 0 -106, 55 -92 .3, 54 -82 .3, 0 -95, -54 -82 .3'), '#c3cbe2', { soft: 3, line: 2.6 }) +
      atom(24, '#8af06a'),
  }),
});

const carpet = (): Svg => {
  const fringe = Array.from({ length: 15 }, (_, i) => `M${-70 + i * 10} 16v11`).join('');
  return (
    soft(0, 34, 78, 15, '#2a1f4a', 0.4) +
    stroke(fringe, INK, 6) +
    stroke(fringe, '#ffe27a', 3) +
    vol(smooth('-78 -8 .2, -40 -14, 0 -6, 40 -14, 78 -8 .2, 74 18 .2, 40 12, 0 20, -40 12, -74 18 .2'), '#c93a7a', {
      soft: 7,
      inside:
        stroke('M-70 -2Q-36 -6 0 1Q36 -6 70 -2M-68 10Q-36 4 0 12Q36 4 68 10', GOLD, 3.4) +
        [-40, 0, 40]
          .map((x) =>
            flat(
              poly([
                [x - 9, 4],
                [x, -2],
                [x + 9, 4],
                [x, 10],
              ]),
              '#59d0ff',
            ),
          )
          .join(''),
    })
  );
};

const flyer = monster(
  {
    skin: '#7cc0e4',
    mouth: 'tongue',
    shape: 'egg',
    nose: 'ball',
    eyes: { big: 20, small: 17, lid: [0.5, 0.4], iris: '#a35cf0' },
    top: {
      color: '#a35cf0',
      inside: (_w, h, f) =>
        flat(
          poly([
            [f - 12, -h - 4],
            [f + 12, -h - 4],
            [f, -h * 0.3],
          ]),
          '#7cc0e4',
        ) + stroke(`M${f - 16} ${-h}L${f} ${-h * 0.26}L${f + 16} ${-h}`, GOLD, 4),
    },
    legs: { color: '#ffd98a' },
    shoes: '#f4493f',
    w: 29,
    belly: 6,
    wear: () => ({
      hat:
        cluster(
          [
            smooth('-60 -84, -58 -108, -20 -112, 10 -96, -10 -84'),
            smooth('60 -84, 60 -110, 20 -116, -16 -98, 10 -84'),
            smooth('-44 -106, -24 -136, 24 -138, 46 -108, 10 -102'),
          ],
          '#fff6e0',
          { soft: 7 },
        ) +
        bead(0, -104, 10, '#f4493f', { line: 2.8 }) +
        vol(smooth('-5 -112, -12 -146, 6 -160 .2, 14 -140, 6 -112'), '#59d0ff', { soft: 4 }),
    }),
  },
  {
    walk: ride,
    extras: [{ name: 'carpet', parent: 'hip', x: 0, y: 60, svg: carpet(), over: 'footF', track: '0 2, .5 -2' }],
  },
);

const crook = (): Svg =>
  at(
    0,
    40,
    1,
    stroke('M0 60V-84Q0 -112 22 -110Q40 -106 36 -88', INK, 18) +
      stroke('M0 60V-84Q0 -112 22 -110Q40 -106 36 -88', GOLD, 11) +
      stroke('M0 50V-80', LAPIS, 11, 'stroke-dasharray="1 22"') +
      stroke('M-2 56V-84', '#fff4b8', 3, 'opacity=".7"'),
    52,
  );

const king = monster(
  {
    skin: '#7f9fd8',
    shape: 'wide',
    nose: 'flat',
    mouth: 'tusks',
    marks: ['stitch'],
    browTilt: 5,
    eyes: { big: 17, small: 14, lid: [0.36, 0.32], tilt: [-0.34, 0.34], iris: '#ff3b3b' },
    beard: (f) =>
      vol(
        smooth([
          [f - 10, 6, 0.3],
          [f + 12, 6, 0.3],
          [f + 9, 40],
          [f + 1, 50],
          [f - 7, 40],
        ]),
        GOLD,
        { soft: 4, inside: stroke(`M${f - 14} 18h30M${f - 14} 30h30`, LAPIS, 5) },
      ),
    grip: true,
    top: {
      color: '#8fabe0',
      bare: true,
      pad: vol(smooth('-26 -6 .3, -20 -26, 0 -32, 20 -26, 26 -6 .3, 0 4'), GOLD, {
        soft: 6,
        inside: stroke('M-22 -8Q0 -20 22 -8', LAPIS, 5),
      }),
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
      const { hat, hairBack } = nemes(LAPIS, '#ffd23f');
      return {
        hairBack,
        hat:
          vol(smooth('-34 -124 .3, -24 -156, -12 -188, 0 -198, 12 -188, 24 -156, 34 -124 .3'), '#fff6e4', { soft: 9 }) +
          vol(
            smooth('-42 -118 .2, -50 -166 .2, -34 -158, -18 -138, 18 -138, 34 -158, 50 -166 .2, 42 -118 .2'),
            '#f4493f',
            { soft: 7 },
          ) +
          hat,
        hold: crook(),
        belt:
          vol(smooth('-64 -16 .2, 0 -6, 64 -16 .2, 64 2 .2, 0 12, -64 2 .2'), GOLD, {
            soft: 5,
            inside: stroke('M-64 -6Q0 4 64 -6', '#f4493f', 4),
          }) +
          vol(smooth('-17 4 .2, 17 4 .2, 13 46 .3, 0 52, -13 46 .3'), LAPIS, {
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
          vol(smooth('-19 -12 .3, 19 -12 .3, 17 10, 0 20, -17 10'), LINEN, {
            soft: 5,
            inside: stroke('M-22 -4L22 4M-22 10L22 2', '#c9a874', 3.4),
          }) + vol(smooth('8 10 .2, 18 20, 16 34 .1, 6 24, 0 14 .2'), LINEN, { soft: 3, line: 2.6 }),
        over: 'armB',
      },
    ],
  },
);

const scarabStaff = (): Svg =>
  at(
    0,
    38,
    1,
    vol(rrect(-5, -78, 10, 136, 5), '#a8683a', { soft: 3 }) +
      soft(0, -92, 38, 38, '#8fe4ff', 0.9) +
      vol(smooth('-6 -88, -34 -100, -40 -84, -20 -78') + smooth('6 -88, 34 -100, 40 -84, 20 -78'), GOLD, { soft: 4 }) +
      bead(0, -92, 15, '#59d0ff', { over: flat(ellipse(-5, -97, 4, 3), '#ffffff') }),
    52,
  );

const elder = monster({
  skin: '#c89ad6',
  mouth: 'gums',
  shape: 'egg',
  nose: 'hook',
  brow: '#f4f0ff',
  browW: 9,
  eyes: { big: 15, small: 14, lid: [0.5, 0.46], iris: '#3f8ad8' },
  beard: (f) =>
    cluster(
      [
        smooth([
          [f - 34, -18],
          [f - 30, 16],
          [f - 10, 34],
          [f - 2, 4],
        ]),
        smooth([
          [f + 36, -18],
          [f + 32, 16],
          [f + 12, 34],
          [f + 4, 4],
        ]),
        smooth([
          [f - 18, 0],
          [f - 12, 40],
          [f + 1, 62, 0.2],
          [f + 14, 40],
          [f + 20, 0],
        ]),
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
  wear: () => ({
    hat:
      vol(smooth('-55 -88 .3, -50 -118, -20 -140, 20 -140, 50 -118, 55 -88 .3, 0 -102'), '#fffaf0', {
        soft: 9,
        inside: stroke('M-58 -108Q0 -128 58 -108', '#2fa7a0', 7),
      }) +
      vol(smooth('-57 -92 .3, 0 -107, 57 -92 .3, 56 -80 .3, 0 -95, -56 -80 .3'), GOLD, { soft: 3, line: 2.6 }) +
      bead(0, -104, 8, '#59d0ff', { line: 2.6 }),
    hold: scarabStaff(),
  }),
});

/** Where legs should be: smoke out of a lamp. */
const lampTail = (color: Color): Svg =>
  soft(0, 58, 58, 14, '#2a1f4a', 0.45) +
  vol(smooth('-36 40, -14 32, 20 32, 34 36, 62 24 .2, 50 44, 30 54, 14 62, -18 62, -34 52'), GOLD, {
    soft: 6,
    inside: stroke('M-30 48H36', '#e0861a', 4),
  }) +
  stroke('M-34 42Q-58 38 -50 52Q-44 58 -32 52', INK, 9) +
  stroke('M-34 42Q-58 38 -50 52Q-44 58 -32 52', GOLD, 4.4) +
  vol(smooth('-30 -8 .4, 30 -8 .4, 28 8, 12 18, 18 28, 6 36, -8 36, -4 26, -22 14'), color, { soft: 7 });

const FLOATING = ['legB', 'legF', 'footB', 'footF'];

const spirit = (skin: Color, cloth: Color, isSmall: boolean) =>
  monster(
    {
      skin,
      mouth: isSmall ? 'buck' : 'tusks',
      shape: isSmall ? 'round' : 'wide',
      nose: isSmall ? 'snub' : 'ball',
      eyes: { big: isSmall ? 22 : 18, small: isSmall ? 20 : 15, lid: [0.1, 0.14], iris: '#ffb51f' },
      ...(!isSmall && {
        beard: (f: number) =>
          vol(
            smooth([
              [f - 9, 8],
              [f + 11, 8],
              [f + 7, 28],
              [f + 14, 38, 0.1],
              [f - 4, 30],
            ]),
            '#3a2a5e',
            { soft: 3 },
          ),
      }),
      top: {
        color: skin,
        bare: true,
        over: (w, h) =>
          vol(
            smooth([
              [-w - 2, -h + 8],
              [-9, -h + 4, 0.2],
              [-13, -8, 0.3],
              [-w - 4, -6, 0.3],
            ]) +
              smooth([
                [w + 2, -h + 8],
                [9, -h + 4, 0.2],
                [13, -8, 0.3],
                [w + 4, -6, 0.3],
              ]),
            cloth,
            { soft: 5, line: 2.8 },
          ),
      },
      legs: { color: skin },
      cuff: GOLD,
      w: isSmall ? 25 : 33,
      h: isSmall ? 50 : 62,
      belly: 6,
      armR: isSmall ? 10 : 13,
      hatShade: false,
      wear: () => ({
        hat: isSmall
          ? vol(smooth('-54 -86 .3, -42 -116, 0 -128, 42 -116, 54 -86 .3, 0 -102'), cloth, { soft: 7 }) +
            bead(0, -128, 9, GOLD)
          : vol(smooth('-12 -112, -16 -132, -6 -146, -22 -164 .2, 14 -160, 22 -142, 14 -130, 14 -112'), '#3a2a5e', {
              soft: 5,
            }) + vol(rrect(-16, -124, 32, 13, 5), GOLD, { soft: 3 }),
        belt:
          at(0, 0, 1, lampTail(skin)) +
          vol(smooth('-34 -14 .2, 0 -6, 34 -14 .2, 34 0 .2, 0 8, -34 0 .2'), cloth, { soft: 4 }),
      }),
    },
    { walk: { ...ride, hip: '0 -3 0 -4, .25 0 0 -10, .5 3 0 -4, .75 0 0 -10' }, without: FLOATING },
  );

/** A cat that waves gold to itself, worn as a suit. */
const luckyCat = monster({
  skin: '#8fc4e8',
  mouth: 'comb',
  shape: 'round',
  nose: 'ball',
  eyes: { big: 18, small: 16, lid: [0.2, 0.2], iris: '#ffb51f' },
  top: {
    color: '#fff8ea',
    over: (w, h) =>
      vol(
        smooth([
          [-w + 2, -h + 6],
          [0, -h + 14],
          [w - 2, -h + 6],
          [w - 4, -h + 15],
          [0, -h + 24],
          [-w + 4, -h + 15],
        ]),
        '#f4493f',
        { soft: 3, line: 2.6 },
      ) +
      bead(0, -h + 24, 9, GOLD, { over: stroke(`M-5 ${-h + 24}h10M0 ${-h + 24}v6`, '#a8641a', 2.4) }) +
      vol(ellipse(0, -14, 15, 17), GOLD, {
        soft: 4,
        line: 2.6,
        over: stroke('M-5 -20H5M-5 -14H5M0 -24V-6', '#a8641a', 2.6),
      }),
  },
  legs: { color: '#fff8ea' },
  shoes: '#ffb0a0',
  cuff: '#f4493f',
  w: 33,
  belly: 10,
  hatShade: false,
  wear: () => ({
    hat:
      [-1, 1]
        .map((side) =>
          at(
            side * 38,
            -112,
            1,
            vol(smooth('-20 12 .3, -10 -34 .2, 22 4 .3'), '#fff8ea', { soft: 5 }) +
              flat(smooth('-9 4, -6 -20 .2, 11 2'), '#ff9ab0'),
            side < 0 ? -16 : 30,
          ),
        )
        .join('') +
      vol(smooth('-58 -74 .2, -54 -110, -24 -130, 24 -130, 54 -110, 58 -74 .2, 34 -90, 0 -96, -34 -90'), '#fff8ea', {
        soft: 9,
        inside: flat(smooth('10 -136, 60 -126, 56 -90, 26 -100'), '#ff9a3a'),
      }) +
      spark(-34, -116, 9, '#fff6c0'),
  }),
});

const ingot = (x: number, y: number, size = 1): Svg =>
  at(
    x,
    y,
    size,
    vol(smooth('-22 -8 .2, -10 -2, 0 -12, 10 -2, 22 -8 .2, 14 10, -14 10'), '#ffd23f', { soft: 4, line: 2.8 }),
  );

const treasurer = monster(
  {
    skin: '#e0a0b8',
    mouth: 'gape',
    shape: 'pear',
    nose: 'ball',
    face: wear.moustache('#3a2a4e'),
    eyes: { big: 16, small: 15, lid: [0.16, 0.16], tilt: [0.2, -0.2], iris: '#5ab52f' },
    top: { color: '#f4493f', inside: (_w, h) => stroke(`M-50 ${-h * 0.7}H50`, GOLD, 5), over: collar(30) },
    legs: { color: '#d9303a', inside: stroke('M-20 22H20', GOLD, 5) },
    shoes: '#3a2a4e',
    cuff: GOLD,
    w: 35,
    belly: 13,
    hatShade: false,
    wear: () => ({
      hat:
        [-1, 1]
          .map((side) =>
            at(
              0,
              -104,
              1,
              vol(smooth('44 -2 .3, 72 -16, 98 -12, 100 2, 74 4, 46 10 .3'), '#3a2a4e', {
                soft: 4,
                inside: stroke('M50 2Q76 -10 96 -4', GOLD, 3.4),
              }),
              0,
              1,
            ).replace('scale(1 1)', `scale(${side} 1)`),
          )
          .join('') +
        vol(
          smooth('-55 -84 .3, -52 -112, -34 -120, -30 -142, 0 -150, 30 -142, 34 -120, 52 -112, 55 -84 .3, 0 -100'),
          '#f4493f',
          { soft: 9 },
        ) +
        vol(smooth('-57 -90 .3, 0 -106, 57 -90 .3, 56 -78 .3, 0 -94, -56 -78 .3'), GOLD, { soft: 3, line: 2.6 }) +
        ingot(0, -118, 0.9),
    }),
  },
  {
    walk: {
      ...ride,
      legB: '0 0 0 -10, .25 0 0 0, .75 0 0 0',
      legF: '0 0 0 0, .25 0 0 0, .5 0 0 -10, .75 0 0 0',
      armB: '0 -16',
      foreB: '0 -64',
      armF: '0 16',
      foreF: '0 64',
    },
    extras: [
      {
        name: 'pot',
        parent: 'torso',
        x: 0,
        y: -12,
        svg:
          soft(0, -18, 52, 34, '#fff2a0', 0.8) +
          ingot(-18, -14, 0.8) +
          ingot(18, -14, 0.8) +
          ingot(0, -22, 0.9) +
          vol(smooth('-36 -10 .3, 36 -10 .3, 40 10, 22 30, -22 30, -40 10'), '#e0963a', {
            soft: 7,
            inside: stroke('M-42 8H42', '#fff0b0', 4),
          }),
        over: 'head',
        track: '0 2, .5 -2',
      },
    ],
  },
);

export const desert = {
  shamojiangshi: mummy,
  gaosujiangshi: pharaoh,
  nadunjiangshi: guard,
  shunyijiangshi: flyer,
  fazhangjiangshi: king,
  aijijiangshi: elder,
  dengshenjiangshi: spirit('#7f9cf0', '#a35cf0', false),
  dengshenjiangshi_1: spirit('#8fd8f0', '#ff7ab0', true),
  yinshenjiangshi: brain,
  zhaocaijiangshi: luckyCat,
  jinbaojiangshi: treasurer,
};
