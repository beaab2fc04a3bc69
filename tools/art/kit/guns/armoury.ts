import { crystal, gem, scales, shine } from '../details';
import {
  at,
  bead,
  type Color,
  cluster,
  ellipse,
  flat,
  limb,
  mix,
  poly,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
  vol,
} from '../draw';
import { barrel, body, bolt, grip, trigger } from './modules';

/** The colours of a tier, and the step within it, 0 to 4. */
interface Paint {
  main: Color;
  second: Color;
  /** Between the two. */
  stripe: Color;
  metal: Color;
  trim: Color;
  step: number;
}
type Modules = Record<string, (paint: Paint) => Svg>;

// Frames reach from x -50 (barrel) to 26 (stock); the top rail is at y -46, the magazine hangs at y -10.
const FRAMES = {
  brick: ({ main, stripe }) =>
    body('-50 -42 .3, 20 -44 .3, 30 -32, 24 -9 .3, -46 -9 .3', main, stroke('M-60 -14H40', stripe, 8)),
  pod: ({ main, stripe }) =>
    body(
      '-52 -28, -38 -46 .7, 10 -47 .7, 32 -28, 12 -8 .7, -38 -8 .7',
      main,
      stroke('M-18 -60V10M-6 -60V10', stripe, 6),
    ),
  wedge: ({ main, stripe }) =>
    body(
      '-54 -34 .2, -30 -48 .2, 26 -48 .2, 32 -22 .2, 16 -7 .2, -48 -12 .2',
      main,
      flat(poly('-60 -24, -20 -24, -4 -12, 50 -12, 50 10, -60 10'), stripe),
    ),
  fish: ({ main, stripe }) =>
    body('-54 -24, -30 -46, 6 -48, 34 -30, 22 -10, -10 -4, -40 -8', main, scales(-34, -42, 4, 3, stripe)),
  barrel: ({ main, stripe }) =>
    body(
      '-48 -44 .4, -14 -49, 22 -44 .4, 28 -26, 22 -8 .4, -14 -4, -48 -8 .4',
      main,
      [-34, -13, 8].map((x) => stroke(`M${x} -56V8`, mix(main, stripe, 0.35), 2)).join('') +
        stroke('M-40 -56Q-46 -26 -40 8M16 -56Q22 -26 16 8', stripe, 7),
    ),
} satisfies Modules;
const BARRELS = {
  pipe: ({ metal, trim, step }) => barrel(-44, 26 + step * 4, 8, metal, { rings: step > 2 ? [0.55] : [], ring: trim }),
  bell: ({ metal, trim, step }) =>
    barrel(-44, 30 + step * 3, 8, metal, { flare: 5 + step, rings: step > 2 ? [0.3] : [], ring: trim }),
  twin: ({ metal, trim, step }) =>
    barrel(-44, 34 + step * 3, 7, metal, { y: -34 }) +
    barrel(-44, 34 + step * 3, 7, metal, { y: -18 }) +
    vol(rrect(-66, -45, 9, 38, 4), trim, { soft: 3 }),
  spin: ({ metal, trim, step }) =>
    [-36, -14].map((y) => barrel(-46, 46 + step * 3, 6, ramp(metal).dark, { y })).join('') +
    barrel(-46, 50 + step * 3, 7, metal) +
    [-72, -88].map((x) => vol(rrect(x, -45, 9, 42, 4), trim, { soft: 3 })).join(''),
  coil: ({ metal, trim, step }) =>
    barrel(-44, 48 + step * 2, 8, metal, { flare: 6, bore: '#fff3a0' }) +
    [0, 1, 2, 3]
      .slice(0, 2 + Math.ceil(step / 2))
      .map((i) => vol(ellipse(-56 - i * 10, -24, 4.6, 15), trim, { soft: 3, line: 2.6 }))
      .join(''),
} satisfies Modules;
const MAGAZINES = {
  clip: ({ second }) =>
    vol(smooth('-38 -12 .2, -20 -12 .2, -22 22 .3, -44 20 .3'), second, {
      soft: 5,
      inside: stroke('M-46 4H-16', ramp(second).dark, 3),
    }),
  drum: ({ main, second }) =>
    vol(ellipse(-27, 6, 19), second, { soft: 6 }) + vol(ellipse(-27, 6, 8), main, { soft: 3, line: 2.4 }),
  jar: ({ main, second }) =>
    vol(smooth('-42 -10 .3, -16 -10 .3, -15 20 .5, -29 27, -43 20 .5'), '#dff5ff', {
      soft: 5,
      inside: [main, second, '#ffd23f' as const]
        .map((color, i) => [20, 10, 0].map((y) => bead(-37 + i * 8, y - i, 5, color, { line: 1.3 })).join(''))
        .join(''),
    }) + vol(rrect(-45, -15, 32, 8, 3), second, { soft: 3 }),
  belt: () =>
    [0, 1, 2, 3, 4]
      .map((i) =>
        at(-34 + i * 2, -4 + i * 9, 1, vol(limb(-10, 0, 4, 8, 0, 3.4), '#ffcf3f', { soft: 2.5, line: 2.2 }), 8 * i),
      )
      .join(''),
} satisfies Modules;
const STOCKS = {
  wood: ({ second }) => body('20 -38 .3, 56 -42 .3, 63 -22, 54 -5 .4, 22 -14 .3', second),
  frame: ({ second }) => stroke('M22 -36H58V-6L24 -16', '#2b1b3d', 13) + stroke('M22 -36H58V-6L24 -16', second, 7),
  fin: ({ second }) => body('20 -40 .3, 52 -58 .1, 70 -52 .1, 60 -28, 68 -6 .1, 46 -4 .3, 22 -12 .3', second),
  wing: ({ second }) =>
    cluster([smooth('14 -44 .3, 34 -78, 70 -90 .1, 60 -68, 76 -58 .1, 56 -46, 64 -34 .1, 30 -28')], second, {
      soft: 6,
    }),
} satisfies Modules;
const TOPS = {
  sight: ({ second }) => vol(rrect(-26, -56, 24, 12, 5), second, { soft: 4 }),
  scope: ({ second }) =>
    vol(rrect(-22, -54, 10, 12, 2), second, { soft: 2 }) +
    vol(rrect(-38, -68, 46, 15, 7), second, { soft: 5 }) +
    vol(ellipse(-38, -60.5, 5, 8), '#7fe4ff', { soft: 3, line: 2.6 }),
  tank: ({ second }) =>
    vol(smooth('-24 -44, -22 -66, 0 -72, 20 -62, 20 -44'), '#8fe2ff', {
      soft: 6,
      inside: flat(rrect(-40, -58, 80, 30, 0), second),
    }) + vol(rrect(-8, -79, 14, 9, 3), second, { soft: 3 }),
  ice: () => crystal(-26, -42, 30, 8, -18) + crystal(-8, -42, 42, 10, 4) + crystal(10, -42, 28, 8, 28),
  horns: ({ second }) =>
    cluster(
      [
        smooth('-34 -44 .3, -20 -68, 4 -76 .1, -6 -58, -14 -42'),
        smooth('-10 -44 .3, 8 -62, 28 -66 .1, 16 -52, 10 -40'),
      ],
      second,
      { soft: 5 },
    ),
} satisfies Modules;
type Tier = readonly [
  frame: keyof typeof FRAMES,
  barrel: keyof typeof BARRELS,
  magazine: keyof typeof MAGAZINES,
  stock: keyof typeof STOCKS,
  top: keyof typeof TOPS,
  main: Color,
  second: Color,
  metal: Color,
  trim: Color,
];

/** Frame, barrel, magazine, stock, top; colours of the body, its second colour, the barrel and the trim. */
const TIERS: readonly Tier[] = [
  ['brick', 'pipe', 'clip', 'wood', 'sight', '#9aa9c6', '#b06a3a', '#b9c5de', '#d9a066'],
  ['pod', 'bell', 'jar', 'frame', 'tank', '#8fd04a', '#ff9a2e', '#ffb04a', '#ffe05a'],
  ['barrel', 'pipe', 'drum', 'wood', 'scope', '#d9904f', '#7a4a3a', '#9fb0d0', '#ffd257'],
  ['wedge', 'twin', 'clip', 'frame', 'sight', '#ef4a5c', '#46508a', '#aab6d8', '#ffd257'],
  ['brick', 'spin', 'belt', 'wood', 'scope', '#4f72dc', '#ff9a3a', '#9fb0e0', '#ffc23a'],
  ['pod', 'coil', 'jar', 'fin', 'tank', '#34b8a4', '#f25a8a', '#5ad0c0', '#ffe05a'],
  ['wedge', 'bell', 'drum', 'fin', 'ice', '#5a86ea', '#d4f3ff', '#86b4f5', '#e8fbff'],
  ['fish', 'twin', 'belt', 'wing', 'horns', '#e8503a', '#ffb52e', '#b04a4a', '#ffcf3f'],
  ['barrel', 'coil', 'drum', 'fin', 'scope', '#9a55ea', '#ff6ad0', '#7a44c8', '#ffd23f'],
  ['fish', 'spin', 'jar', 'wing', 'horns', '#ffbe2e', '#e23a4a', '#ffd86a', '#fff3b0'],
];

export const GUNS = TIERS.length * 5;

/**
 * Gun 1 to 50. Every five levels change frame and colours, and within a tier each step bolts on one more part,
 * so a merge always shows.
 */
export function armoury(level: number): Svg {
  const step = (level - 1) % 5;
  const [frame, barrel, magazine, stock, top, main, second, metal, trim] = TIERS[Math.floor((level - 1) / 5)]!;
  const paint: Paint = { main, second, metal, trim, step, stripe: mix(main, second, 0.75) };
  const above = step > 2 ? TOPS[top](paint) : '';
  const lastOfTier = stroke(ellipse(-6, -27, 12.5), trim, 4) + gem(-6, -27, 9, level > 25 ? '#ff5ad0' : '#46d8ff');
  const modules = [
    step === 4 ? soft(-14, -26, 92, 62, trim, 0.6) : '',
    step > 1 ? STOCKS[stock](paint) : '',
    grip(step > 0 ? second : '#8a5a4a'),
    trigger(trim),
    BARRELS[barrel](paint),
    step > 0 ? MAGAZINES[magazine](paint) : '',
    top === 'ice' ? above : '', // splinters grow out of the frame
    FRAMES[frame](paint),
    top === 'ice' ? '' : above,
    shine(-38, -38, 24),
    step === 4 ? lastOfTier : bolt(8, -27),
  ];
  return at(0, 0, 0.86 + level * 0.005, modules.join(''));
}
