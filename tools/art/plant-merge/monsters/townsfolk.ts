/*
 * Builds finished actors from looks when the module loads, with small drawing functions for the
 * larger props. Two of the looks start from a shared cast member and override parts of it; the
 * others are written out in full. In the torso and face callbacks w and h are the torso's size and
 * f is a sideways shift that keeps details in line with the turned body. Props return plain SVG
 * strings, so their order in a sum decides what covers what.
 */
import { at, bead, cluster, cord, ellipse, flat, rrect, type Svg, scatter, soft, stroke, vol } from '../../kit/draw';
import { cast } from '../../kit/figures/cast';
import { PRINTS } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { INK } from '../../kit/ui/ink';
import { monster, ride } from './moves';

// Monsters from the town and from a little further away.

export const clerk = monster({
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

/**
 * The spread comes first so that this skin wins. Whatever else changes in the shared jogger
 * changes here too.
 */
export const runner = monster({ ...cast.jogger, skin: '#74b4cc' });

/**
 * The rim comes after the dome and is wider, 72 against 66 on each side, so it hides the dome's
 * lower edge. The knob goes on last.
 */
const lid = (): Svg =>
  vol('-66 -84 .3, -52 -116, -18 -134 | 0 -96', '#c3cbe2', {
    soft: 11,
    inside: stroke('M-44 -112Q-20 -128 4 -128', '#ffffff', 6, 'opacity=".8"'),
  }) +
  vol('-72 -88 .3, 0 -104, 72 -88 .3, 70 -76 .3, 0 -92, -70 -76 .3', '#e4e9f6', { soft: 3 }) +
  vol('-12 -132 .3, -14 -150 |', '#3a2a4e', { soft: 4 });

export const auntie = monster({
  skin: '#d6a0b8',
  mouth: 'comb',
  shape: 'round',
  nose: 'ball',
  eyes: { big: 17, small: 16, lid: [0.4, 0.36], iris: '#8a5ad0' },
  // Both cheeks move with f and so stay 68 apart however far the face is shifted.
  face: (f) => soft(f - 34, -36, 13, 9, '#ff5a7a', 0.7) + soft(f + 34, -36, 13, 9, '#ff5a7a', 0.7),
  top: {
    color: '#f07ab0',
    inside: PRINTS.dots('#ffffff'),
    // An apron that widens from 36 at the chest to the full torso width at y -20; with w 38 that
    // is 76. Its stripe runs to 40 on both sides, past the edges, so it leaves no gap there.
    over: (w, h) =>
      vol(
        [
          [-18, -h + 14, 0.3],
          [18, -h + 14, 0.3],
          [w, -20],
          [w - 2, 10, 0.4],
          [-w + 2, 10, 0.4],
          [-w, -20],
        ],
        '#fffaf0',
        { soft: 5, inside: stroke('M-40 -6H40', '#ff9ac8', 4) },
      ),
  },
  legs: { color: '#d6a0b8', short: true },
  shoes: '#5ac0a0',
  w: 38,
  belly: 14,
  // The curlers go into the layer behind the head and the lid into the hat, so the two can be
  // stacked separately.
  wear: () => ({
    hairBack: cluster(
      [ellipse(-54, -70, 15), ellipse(54, -70, 15), ellipse(-50, -46, 13), ellipse(50, -46, 13)],
      '#a8623a',
      { soft: 5 },
    ),
    hat: lid(),
  }),
});

/**
 * A strip 26 wide, centred on x 0, that reaches from the brim at -98 down over the face to -44.
 */
const charm = (): Svg =>
  vol(rrect(-13, -98, 26, 54, 2), '#ffe27a', {
    soft: 3,
    line: 2.6,
    inside: stroke('M-6 -90H6M0 -90V-78M-6 -78Q0 -72 6 -78M-5 -66H5M0 -70V-54M-6 -56L0 -50L6 -56', '#e0382a', 3),
  });

export const priest = monster({
  skin: '#a3b3d6',
  mouth: 'buck',
  shape: 'long',
  eyes: { big: 18, small: 18, lid: [0.4, 0.4], tilt: [0, 0], iris: '#ffb51f' },
  top: {
    color: '#3a5fa8',
    // The sign is a white disc with one dark path on it. The path takes the right half with a
    // radius of 9, then returns through two arcs of 4.5: the lower one bulges to the left, the
    // upper one cuts into the dark half. Its heights follow h: at h 50 the centre is at -15 and
    // the disc runs from -24 to -6.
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
  // The charm must stay last, or the brim would cover its upper end.
  wear: () => ({
    hat:
      vol('-38 -112 .2, -30 -148 |', '#2f3a6e', { soft: 7 }) +
      bead(0, -150, 9, '#f4493f') +
      vol('-62 -92 .3, -40 -116 | 0 -104', '#2f3a6e', {
        soft: 6,
        inside: stroke('M-60 -104Q0 -118 60 -104', '#ffd23f', 5),
      }) +
      charm(),
  }),
});

/**
 * Drawn upright, then turned by 52 degrees and moved down as one piece, so edit the coordinates as
 * if the pole stood straight. The liquid starts 20 below the top of its bag and is larger than the
 * bag at the sides and bottom, which leaves no gap there. Without "as const" the pairs would lose
 * their tuple types and x - 18 would not compile.
 */
const drip = (): Svg =>
  at(
    [0, 40, 1, 52],
    vol(rrect(-5, -170, 10, 220, 5), '#c3cbe2', { soft: 3 }) +
      cord('M0 -166H34V-150M0 -166H-34V-150', '#dfe7f5', 4.4, INK, 9) +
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
  );

/**
 * The spread is shallow: top and legs replace those of the shared boss whole, so nothing of his
 * shirt remains underneath.
 */
export const patient = monster({
  ...cast.boss,
  skin: '#9ad0a8',
  top: {
    color: '#a8dcf0',
    inside: (_w, h) =>
      stroke(`M-50 ${-h}V10M-30 ${-h}V10M-10 ${-h}V10M10 ${-h}V10M30 ${-h}V10M50 ${-h}V10`, '#6fb0d8', 4),
    over: (_w, h) => at([28, -h * 0.5, 1.4], flat(rrect(-4, -11, 8, 22) + rrect(-11, -4, 22, 8), '#f4493f')),
  },
  legs: { color: '#a8dcf0', inside: stroke('M-10 -12V40M6 -12V40', '#6fb0d8', 4) },
  shoes: '#fffaf0',
  sole: '#6fb0d8',
  cuff: '#ffffff',
  grip: true,
  // The third number is the turn. At -70 the left bolt's knob swings outwards, from above its
  // shaft to about 26 left of its base; the right bolt does the opposite.
  wear: () => ({
    hat:
      vol('-58 -78 .2, -50 -114, -20 -128 | 20 -98, -20 -90', '#fff8ec', {
        soft: 8,
        inside: stroke('M-60 -100L60 -88M-56 -116L56 -104', '#d8c8a8', 3.4),
      }) +
      scatter('-50 -96 -70, 50 -100 70', (x, y, turn) =>
        at(
          [x, y, 1, turn],
          vol(rrect(-7, -26, 14, 22, 4), '#8a90b0', { soft: 3 }) + bead(0, -28, 8, '#ffd23f', { line: 2.6 }),
        ),
      ),
    hold: drip(),
  }),
});

/**
 * Glow and beam come first so that the hull covers their upper part. The two inner lamps sit 5
 * lower than the outer ones, to follow the curve of the hull.
 */
const saucer = (): Svg =>
  soft(0, 60, 70, 16, '#8af06a', 0.6) +
  flat('-26 14 .2, 26 14 .2, 58 62 .2, -58 62 .2', '#c8ff9a', 'opacity=".5"') +
  vol('-76 -2, -40 -18 | 44 20, 0 26, -44 20', '#b0b8d8', { soft: 9 }) +
  vol('-50 -12 .3, 0 -20, 50 -12 .3, 38 -2, 0 4, -38 -2', '#e4e9f6', { soft: 4, line: 2.6 }) +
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

/**
 * With the legs and feet left out, monster() also drops tracks whose bones no longer exist, so
 * ride can be used unchanged. The saucer hangs on the hip and rises and sinks with it, while its
 * own track rocks it between -4 and 4.
 */
export const visitor = monster(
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
    // Multiplying each x by side mirrors the feeler: from 16 at the head to a ball at 38, on both
    // sides.
    wear: () => ({
      hat: scatter(
        '-1, 1',
        (side) =>
          cord(`M${side * 16} -114Q${side * 22} -136 ${side * 36} -146`, '#8fe0b8', 4, INK, 9) +
          bead(side * 38, -150, 9, '#ff7ab0'),
      ),
    }),
  },
  {
    walk: ride,
    without: ['legB', 'legF', 'footB', 'footF'],
    extras: [{ name: 'saucer', parent: 'hip', x: 0, y: -2, svg: saucer(), over: 'hat', track: '0 -4, .5 4' }],
  },
);
