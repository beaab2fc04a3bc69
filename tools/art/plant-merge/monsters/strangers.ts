import { flame } from '../../kit/details';
import {
  at,
  bead,
  cluster,
  ellipse,
  flat,
  poly,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import { fiveStar, PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { INK } from '../../kit/ui/ink';
import { monster, ride } from './moves';

// Those who come from elsewhere, each with a trade of his own.

const cone = (): Svg =>
  at(
    4,
    36,
    1,
    vol(smooth('-15 -10 .2, 15 -10 .2, 2 34 .2, -2 34 .2'), '#e0a050', {
      soft: 4,
      inside: stroke('M-18 0L10 24M-8 -12L14 12M18 0L-10 24M8 -12L-14 12', '#a8702a', 2.2),
    }) +
      cluster(
        [ellipse(-9, -18, 13, 12), ellipse(10, -18, 13, 12), ellipse(0, -32, 13, 12)],
        ['#ff9ac8', '#fff0d0', '#a0e8ff'],
        { soft: 5 },
      ) +
      bead(2, -45, 6, '#f4493f', { line: 2.4 }),
    52,
  );

const clown = monster({
  skin: '#d8c8f8',
  mouth: 'bite',
  shape: 'pear',
  marks: ['stitch'],
  face: (f) =>
    bead(f - 3, -44, 13, '#ff4a4a', { soft: 5 }) +
    stroke(`M${f - 24} -90V-34M${f + 20} -92V-34`, '#59b0ff', 4, 'opacity=".55"'),
  eyes: { big: 18, small: 15, lid: [0.1, 0.2], iris: '#2fa4f2' },
  top: {
    color: '#ffcf3f',
    inside: PRINTS.dots('#f4493f'),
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
  wear: () => ({
    hairBack: cluster(
      [ellipse(-56, -92, 22), ellipse(-62, -66, 18), ellipse(56, -92, 22), ellipse(62, -66, 18)],
      ['#ff7a2a', '#ff9a3a'],
      { soft: 7 },
    ),
    hat:
      vol(smooth('-24 -110 .3, 6 -172 .2, 34 -106 .3, 4 -100'), '#5ac92f', {
        soft: 7,
        inside: stroke('M-30 -118L36 -128M-20 -138L30 -150', '#ffe14a', 7),
      }) + cluster([ellipse(0, -172, 8), ellipse(11, -172, 8), ellipse(6, -180, 8)], '#ffffff', { soft: 3 }),
    hold: cone(),
  }),
});

const fork = (): Svg =>
  at(
    0,
    40,
    1,
    vol(rrect(-5, -60, 10, 120, 5), '#a8683a', { soft: 3 }) +
      vol(
        smooth(
          '-26 -110 .2, -19 -110 .2, -16 -76, -5 -74, -4 -114 .2, 4 -114 .2, 5 -74, 16 -76, 19 -110 .2, 26 -110 .2, 22 -62, 0 -54, -22 -62',
        ),
        '#c3cbe2',
        { soft: 4 },
      ),
    96,
  );

const landlord = monster(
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
      over: (w, h, f) =>
        stroke(`M${f - 20} ${-h + 2}L-15 -20M${f + 20} ${-h + 2}L17 -20`, '#23325f', 11) +
        stroke(`M${f - 20} ${-h + 2}L-15 -20M${f + 20} ${-h + 2}L17 -20`, '#4c74c9', 6) +
        vol(
          smooth([
            [-w - 4, -24, 0.3],
            [0, -30],
            [w + 4, -24, 0.3],
            [w + 2, 6, 0.3],
            [-w - 2, 6, 0.3],
          ]),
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
    wear: () => ({
      hat:
        vol(smooth('-46 -96 .3, -38 -140, -10 -150, 0 -142, 12 -150, 40 -138, 46 -96 .3'), '#f5c84a', {
          soft: 9,
          inside:
            stroke('M-50 -110H50', '#f4493f', 10) +
            stroke('M-30 -150V-118M-10 -150V-118M10 -150V-118M30 -150V-118', '#c9922a', 2.6),
        }) +
        vol(smooth('-92 -84 .4, -40 -106, 40 -106, 92 -84 .4, 50 -86, 0 -92, -50 -86'), '#ffd75a', {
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

const motorbike = (): Svg =>
  stroke('M-54 -26Q-40 -40 -18 -34M54 -26Q40 -40 18 -34', INK, 11) +
  stroke('M-54 -26Q-40 -40 -18 -34M54 -26Q40 -40 18 -34', '#c3cbe2', 5) +
  vol(rrect(-62, -34, 16, 13, 5), '#f4493f', { soft: 3 }) +
  vol(rrect(46, -34, 16, 13, 5), '#f4493f', { soft: 3 }) +
  soft(0, 62, 44, 12, '#2a1f4a', 0.5) +
  vol(ellipse(0, 30, 15, 33), '#4a4668', {
    soft: 6,
    inside: stroke('M-20 4H20M-20 14H20M-20 24H20M-20 34H20M-20 44H20M-20 54H20', '#2a2342', 3.4),
  }) +
  stroke('M-15 -16L-17 34M15 -16L17 34', INK, 11) +
  stroke('M-15 -16L-17 34M15 -16L17 34', '#dfe7f5', 5.4) +
  vol(smooth('-24 2 .3, 0 -10, 24 2 .3, 18 12, 0 4, -18 12'), '#ff7a2a', { soft: 4 }) +
  soft(0, -20, 36, 30, '#fff6a0', 0.9) +
  vol(ellipse(0, -20, 18, 17), '#dfe7f5', { soft: 4 }) +
  vol(ellipse(0, -20, 12, 11), '#fff6b8', { soft: 3, line: 2.4 });

const biker = monster(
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
        vol(
          poly([
            [x - 5, y + 5],
            [x, y - 9],
            [x + 5, y + 5],
          ]),
          '#dfe7f5',
          { soft: 2, line: 2.2 },
        ),
      ),
    },
    legs: { color: '#4a4570' },
    shoes: '#2c2344',
    w: 30,
    belly: 4,
    wear: () => ({
      hat:
        vol(smooth('-59 -72 .3, -56 -112, -26 -134, 26 -134, 56 -112, 59 -72 .3, 40 -86, 0 -94, -40 -86'), '#f4493f', {
          soft: 10,
          inside:
            at(-30, -84, 0.9, flame(0, 0, 1)) + at(30, -84, 0.9, flame(0, 0, 1)) + at(0, -90, 1.05, flame(0, 0, 1)),
        }) + stroke('M-56 -78Q0 -104 56 -78', '#ffe9c2', 4),
    }),
  },
  {
    walk: { ...ride, armB: '0 20, .5 24', foreB: '0 -6', armF: '0 -24, .5 -20', foreF: '0 6' },
    without: ['legB', 'legF', 'footB', 'footF'],
    extras: [{ name: 'bike', parent: 'hip', x: 0, y: -4, svg: motorbike(), over: 'hat', track: '0 -2, .5 2' }],
  },
);

const clerk = monster({
  skin: '#92a8ee',
  mouth: 'gape',
  marks: ['plaster'],
  eyes: { big: 19, small: 15, lid: [0.34, 0.26], iris: '#e8702a' },
  top: { color: '#fffaf0', inside: PRINTS.tie('#f4493f') },
  legs: { color: '#5b6390' },
  shoes: '#3d3550',
  w: 29,
  belly: 5,
  wear: () => ({ hair: wear.tuft('#5a3a4a', '-30 -122 -24 12, -8 -138 -6 14, 16 -128 16 13, 36 -116 32 10') }),
});

const runner = monster({ ...cast.jogger, skin: '#74b4cc' });

const lid = (): Svg =>
  vol(smooth('-66 -84 .3, -52 -116, -18 -134, 18 -134, 52 -116, 66 -84 .3, 0 -96'), '#c3cbe2', {
    soft: 11,
    inside: stroke('M-44 -112Q-20 -128 4 -128', '#ffffff', 6, 'opacity=".8"'),
  }) +
  vol(smooth('-72 -88 .3, 0 -104, 72 -88 .3, 70 -76 .3, 0 -92, -70 -76 .3'), '#e4e9f6', { soft: 3 }) +
  vol(smooth('-12 -132 .3, -14 -150, 14 -150, 12 -132 .3'), '#3a2a4e', { soft: 4 });

const auntie = monster({
  skin: '#d6a0b8',
  mouth: 'comb',
  shape: 'round',
  nose: 'ball',
  eyes: { big: 17, small: 16, lid: [0.4, 0.36], iris: '#8a5ad0' },
  face: (f) => soft(f - 34, -36, 13, 9, '#ff5a7a', 0.7) + soft(f + 34, -36, 13, 9, '#ff5a7a', 0.7),
  top: {
    color: '#f07ab0',
    inside: PRINTS.dots('#ffffff'),
    over: (w, h) =>
      vol(
        smooth([
          [-18, -h + 14, 0.3],
          [18, -h + 14, 0.3],
          [w, -20],
          [w - 2, 10, 0.4],
          [-w + 2, 10, 0.4],
          [-w, -20],
        ]),
        '#fffaf0',
        { soft: 5, inside: stroke('M-40 -6H40', '#ff9ac8', 4) },
      ),
  },
  legs: { color: '#d6a0b8', short: true },
  shoes: '#5ac0a0',
  w: 38,
  belly: 14,
  wear: () => ({
    hairBack: cluster(
      [ellipse(-54, -70, 15), ellipse(54, -70, 15), ellipse(-50, -46, 13), ellipse(50, -46, 13)],
      '#a8623a',
      { soft: 5 },
    ),
    hat: lid(),
  }),
});

const charm = (): Svg =>
  vol(rrect(-13, -98, 26, 54, 2), '#ffe27a', {
    soft: 3,
    line: 2.6,
    inside: stroke('M-6 -90H6M0 -90V-78M-6 -78Q0 -72 6 -78M-5 -66H5M0 -70V-54M-6 -56L0 -50L6 -56', '#e0382a', 3),
  });

const priest = monster({
  skin: '#a3b3d6',
  mouth: 'buck',
  shape: 'long',
  eyes: { big: 18, small: 18, lid: [0.4, 0.4], tilt: [0, 0], iris: '#ffb51f' },
  top: {
    color: '#3a5fa8',
    inside: (_w, h, f) =>
      stroke(`M${f - 16} ${-h}L${f + 8} ${-h * 0.4}V8`, '#ffd23f', 5) +
      flat(ellipse(f - 8, -h * 0.3, 9), '#ffffff') +
      flat(
        `M${f - 8} ${-h * 0.3 - 9}A9 9 0 0 1 ${f - 8} ${-h * 0.3 + 9}A4.5 4.5 0 0 1 ${f - 8} ${-h * 0.3}A4.5 4.5 0 0 0 ${f - 8} ${-h * 0.3 - 9}Z`,
        INK,
      ),
  },
  legs: { color: '#3a5fa8' },
  shoes: '#2c2344',
  w: 29,
  hatShade: false,
  wear: () => ({
    hat:
      vol(smooth('-38 -112 .2, -30 -148, 30 -148, 38 -112 .2'), '#2f3a6e', { soft: 7 }) +
      bead(0, -150, 9, '#f4493f') +
      vol(smooth('-62 -92 .3, -40 -116, 40 -116, 62 -92 .3, 0 -104'), '#2f3a6e', {
        soft: 6,
        inside: stroke('M-60 -104Q0 -118 60 -104', '#ffd23f', 5),
      }) +
      charm(),
  }),
});

const drip = (): Svg =>
  at(
    0,
    40,
    1,
    vol(rrect(-5, -170, 10, 220, 5), '#c3cbe2', { soft: 3 }) +
      stroke('M0 -166H34V-150M0 -166H-34V-150', INK, 9) +
      stroke('M0 -166H34V-150M0 -166H-34V-150', '#dfe7f5', 4.4) +
      (
        [
          [-34, '#8af06a'],
          [34, '#ff7ab0'],
        ] as const
      )
        .map(([x, color]) =>
          vol(rrect(x - 18, -152, 36, 52, 11), '#f0faff', {
            soft: 5,
            inside: flat(rrect(x - 20, -132, 40, 40), color),
          }),
        )
        .join(''),
    52,
  );

const patient = monster({
  ...cast.boss,
  skin: '#9ad0a8',
  top: {
    color: '#a8dcf0',
    inside: (_w, h) =>
      stroke(`M-50 ${-h}V10M-30 ${-h}V10M-10 ${-h}V10M10 ${-h}V10M30 ${-h}V10M50 ${-h}V10`, '#6fb0d8', 4),
    over: (_w, h) => at(28, -h * 0.5, 1.4, flat(rrect(-4, -11, 8, 22) + rrect(-11, -4, 22, 8), '#f4493f')),
  },
  legs: { color: '#a8dcf0', inside: stroke('M-10 -12V40M6 -12V40', '#6fb0d8', 4) },
  shoes: '#fffaf0',
  sole: '#6fb0d8',
  cuff: '#ffffff',
  grip: true,
  wear: () => ({
    hat:
      vol(smooth('-58 -78 .2, -50 -114, -20 -128, 20 -128, 50 -114, 58 -78 .2, 20 -98, -20 -90'), '#fff8ec', {
        soft: 8,
        inside: stroke('M-60 -100L60 -88M-56 -116L56 -104', '#d8c8a8', 3.4),
      }) +
      scatter('-50 -96 -70, 50 -100 70', (x, y, turn) =>
        at(
          x,
          y,
          1,
          vol(rrect(-7, -26, 14, 22, 4), '#8a90b0', { soft: 3 }) + bead(0, -28, 8, '#ffd23f', { line: 2.6 }),
          turn,
        ),
      ),
    hold: drip(),
  }),
});

const saucer = (): Svg =>
  soft(0, 60, 70, 16, '#8af06a', 0.6) +
  flat(smooth('-26 14 .2, 26 14 .2, 58 62 .2, -58 62 .2'), '#c8ff9a', 'opacity=".5"') +
  vol(smooth('-76 -2, -40 -18, 40 -18, 76 -2, 44 20, 0 26, -44 20'), '#b0b8d8', { soft: 9 }) +
  vol(smooth('-50 -12 .3, 0 -20, 50 -12 .3, 38 -2, 0 4, -38 -2'), '#e4e9f6', { soft: 4, line: 2.6 }) +
  (
    [
      [-50, '#ffd23f'],
      [-18, '#f4493f'],
      [18, '#59d0ff'],
      [50, '#8af06a'],
    ] as const
  )
    .map(([x, color]) => bead(x, 8 + (Math.abs(x) < 30 ? 5 : 0), 7, color, { line: 2.4 }))
    .join('');

const visitor = monster(
  {
    skin: '#8fe0b8',
    mouth: 'gums',
    shape: 'egg',
    nose: 'flat',
    eyes: { big: 23, small: 22, lid: [0.04, 0.04], tilt: [0, 0], iris: '#3a2a6e' },
    top: { color: '#7a6fe0', inside: (_w, h) => stroke(`M-50 ${-h * 0.3}H50`, '#ffe27a', 6) },
    legs: { color: '#7a6fe0' },
    w: 24,
    h: 50,
    hatShade: false,
    wear: () => ({
      hat: [-1, 1]
        .map(
          (side) =>
            stroke(`M${side * 16} -114Q${side * 22} -136 ${side * 36} -146`, INK, 9) +
            stroke(`M${side * 16} -114Q${side * 22} -136 ${side * 36} -146`, '#8fe0b8', 4) +
            bead(side * 38, -150, 9, '#ff7ab0'),
        )
        .join(''),
    }),
  },
  {
    walk: ride,
    without: ['legB', 'legF', 'footB', 'footF'],
    extras: [{ name: 'saucer', parent: 'hip', x: 0, y: -2, svg: saucer(), over: 'hat', track: '0 -4, .5 4' }],
  },
);

const hobbyHorse = (): Svg =>
  vol(rrect(-7, -4, 14, 66, 6), '#a8683a', { soft: 3 }) +
  bead(-14, 58, 8, '#f4493f') +
  bead(14, 58, 8, '#f4493f') +
  cluster(
    [
      smooth('-18 -44, -24 -66 .1, -8 -58'),
      smooth('18 -44, 24 -66 .1, 8 -58'),
      smooth('0 -58, 20 -48, 20 -18, 14 12, 0 18, -14 12, -20 -18, -20 -48'),
    ],
    '#e0a060',
    { soft: 7 },
  ) +
  vol(smooth('-9 -66, 9 -66, 8 -34, 0 -26, -8 -34'), '#6b3f2a', { soft: 3 }) +
  vol(ellipse(0, 8, 15, 12), '#ffd9b0', { soft: 4 }) +
  flat(ellipse(-5, 6, 2.4, 3) + ellipse(5, 6, 2.4, 3) + ellipse(-11, -20, 3.4, 4.6) + ellipse(11, -20, 3.4, 4.6), INK);

const knight = monster(
  {
    skin: '#9db0ea',
    mouth: 'tusks',
    shape: 'wide',
    eyes: { big: 17, small: 14, lid: [0.3, 0.3], iris: '#f4493f' },
    grip: true,
    top: {
      color: '#b8c0dc',
      inside: (_w, h) => stroke(`M-50 ${-h * 0.6}H50M-50 ${-h * 0.3}H50`, '#8088b0', 3.4),
      pad: vol(ellipse(0, -6, 18, 15), '#d8def0', { soft: 5 }),
    },
    legs: { color: '#8a92b8' },
    shoes: '#6a7098',
    w: 32,
    belly: 3,
    wear: () => ({
      hat:
        vol(smooth('-4 -128, -22 -164, 4 -176 .3, 26 -160, 10 -126'), '#a35cf0', { soft: 6 }) +
        vol(
          smooth(
            '-61 -36 .2, -60 -104, -28 -133, 28 -133, 60 -104, 61 -36 .2, 48 -44, 46 -86, 0 -94, -46 -86, -48 -44',
          ),
          '#c3cbe2',
          { soft: 9 },
        ) +
        vol(smooth('-52 -92 .3, 0 -106, 52 -92 .3, 50 -112, 0 -126, -50 -112'), '#e4e9f6', {
          soft: 4,
          inside: stroke('M-30 -112V-98M-14 -116V-100M2 -116V-100M18 -116V-100M32 -112V-98', '#5a6088', 4),
        }),
    }),
  },
  {
    walk: { ...ride, legB: '0 0 0 -10, .25 0 0 0, .75 0 0 0', legF: '0 0 0 0, .25 0 0 0, .5 0 0 -10, .75 0 0 0' },
    extras: [
      { name: 'horse', parent: 'hip', x: 0, y: 0, svg: at(0, 0, 0.9, hobbyHorse()), over: 'armF', track: '0 4, .5 -4' },
    ],
  },
);

const horn = (): Svg =>
  at(
    0,
    34,
    1,
    vol(smooth('-6 -44 .3, 6 -44 .3, 8 -6, 30 26 .2, -30 26 .2, -8 -6'), '#ffcf3f', { soft: 5 }) +
      vol(ellipse(0, 26, 30, 8), '#c9861a', { soft: 3 }) +
      vol(poly('8 -34, 40 -30, 36 -2, 10 -8'), '#f4493f', { soft: 3, inside: fiveStar(24, -18, 8, '#ffe27a') }),
    70,
  );

const bugler = monster({
  skin: '#7cc0a8',
  mouth: 'bite',
  shape: 'pear',
  nose: 'long',
  face: wear.moustache('#e8e0f0'),
  eyes: { big: 17, small: 15, lid: [0.24, 0.2], iris: '#d4409a' },
  grip: true,
  top: {
    color: '#f4493f',
    inside: (w, h) => [0.75, 0.5, 0.25].map((k) => stroke(`M${-w * 0.6} ${-h * k}H${w * 0.6}`, '#ffd23f', 4)).join(''),
    pad: vol(ellipse(0, -8, 16, 9), '#ffd23f', { soft: 3 }),
  },
  legs: { color: '#fffaf0' },
  shoes: '#2c2344',
  cuff: '#ffd23f',
  w: 31,
  belly: 8,
  wear: () => ({
    hat:
      vol(smooth('-44 -100 .2, -48 -160, 0 -174, 48 -160, 44 -100 .2, 0 -110'), '#2f3a6e', {
        soft: 10,
        inside: stroke('M-54 -116Q0 -128 54 -116', '#ffd23f', 6),
      }) +
      vol(smooth('-58 -88 .4, -30 -108, 30 -108, 58 -88 .4, 0 -96'), '#232c58', { soft: 4 }) +
      bead(0, -140, 11, '#ffd23f', { over: fiveStar(0, -140, 7, '#f4493f') }),
    hold: horn(),
  }),
});

export const strangers = {
  xiaochoujiangshi: clown,
  nongchangjiangshi: landlord,
  motuojiangshi: biker,
  jichujiangshi_2: clerk,
  jichujiangshi_1: runner,
  damajiangshi: auntie,
  daoshijiangshi: priest,
  diaopingjiangshi: patient,
  boshijiangshi: visitor,
  qishijiangshi: knight,
  haojiaojiangshi: bugler,
};
