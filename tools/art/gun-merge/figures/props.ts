import {
  at,
  bead,
  type Color,
  cluster,
  ellipse,
  flat,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import type { Extra } from '../../kit/figures/extras';

/** A thing in a closed hand, turned by degrees. */
export const held = (turn: number, thing: Svg): Svg => at([0, 39, 1, turn], thing);

/** Something in the near hand that flies off with a throw and is there again for the next one. */
export const missile = (name: string, svg: Svg, y = 40): Extra => ({
  name,
  parent: 'foreF',
  x: 0,
  y,
  svg,
  over: 'head',
});

/** Something upright in the far hand, where it doesn't hide the face. */
export const raised = (svg: Svg, { turn = -84, y = 40 } = {}): Extra => ({
  name: 'raised',
  parent: 'foreB',
  x: 0,
  y,
  svg,
  over: 'nothing',
  track: `0 ${turn}`,
});

/** For a clip that lets go after a fifth. */
export const THROWN =
  '0 0, .199 0 0 0 1 1 1, .2 0 0 0 1 1 0, .5 0 0 0 .1 .1 0, .51 0 0 0 .1 .1 1, .58 0 0 0 1.2 1.2, .62 0';

/** The head of a small zombie that looks over something. */
export const child = (x: number, y: number, scale: number, skin: Color, hair: Color): Svg =>
  at(
    [x, y, scale],
    vol('0 -62, 44 -48, 56 -8, 40 32, 0 44, -42 32, -56 -8, -42 -48', skin, { soft: 14, line: 6 }) +
      vol('-14 -58 .4, -20 -84, 4 -96 .1, 10 -76, 30 -84 .1, 24 -54 .4, 0 -48', hair, { soft: 6, line: 6 }) +
      scatter(
        '-24, 18',
        (eye) =>
          vol(ellipse(eye, -4, 20, 21), '#fff6cf', { soft: 8, line: 5, shade: 0.4 }) +
          flat(ellipse(eye - 5, -1, 9), '#2a1030') +
          flat(ellipse(eye - 8, -5, 3.4), '#ffffff'),
      ) +
      stroke('M-14 26Q0 34 14 25', '#4a1a3a', 6),
  );

/** A whole one, who sits on a hand and waves. His seat is at (0, 0). */
export const passenger = (skin: Color, hair: Color, suit: Color): Svg =>
  vol('-18 -8, -44 2, -46 10, -16 6', skin, { soft: 3 }) +
  vol('-20 -34, 16 -34, 20 0, 14 8, -20 8, -24 0', suit, { soft: 6, inside: flat(ellipse(-4, -14, 7), '#fff4e0') }) +
  vol('12 -30, 34 -52, 42 -46, 20 -20', skin, { soft: 3 }) +
  child(-2, -62, 0.62, skin, hair);

export const ballOf = (r: number, color: Color): Svg =>
  bead(0, 0, r, color, { soft: r * 0.42, line: 3 }) +
  flat(
    ellipse(-r * 0.1, -r * 0.45, r * 0.13) +
      ellipse(r * 0.3, -r * 0.4, r * 0.13) +
      ellipse(r * 0.05, -r * 0.1, r * 0.13),
    ramp(color).line,
  ) +
  flat(ellipse(-r * 0.45, -r * 0.4, r * 0.2, r * 0.28), '#ffffff', 'opacity=".75"');

export const parcel = (size = 1): Svg =>
  at(
    [0, 0, size],
    vol(rrect(-22, -20, 44, 38, 4), '#d9a066', {
      soft: 6,
      inside: flat(rrect(-6, -24, 12, 50), '#f4433f') + flat(rrect(-30, -7, 60, 11), '#f4433f'),
    }) + cluster(['0 -20, -16 -34, -20 -22', '0 -20, 16 -34, 20 -22'], '#f4433f', { soft: 3 }),
  );

/** A catcher's glove. */
export const mitt = (): Svg =>
  cluster(
    [
      '-18 -4, -40 -2, -42 14, -20 22',
      '-24 16, -34 34, -24 44, -10 30',
      '-12 22, -14 46, 0 52, 6 30',
      '4 22, 10 44, 24 42, 20 20',
      '-22 -14, 16 -18, 28 4, 22 26, -4 32, -26 24, -32 4',
    ],
    '#c0703a',
    { soft: 6 },
  ) +
  vol(ellipse(-3, 7, 15), '#8a4a28', { soft: 5, line: 0, glow: 0.2 }) +
  stroke('M-30 12L-22 28M-10 32L2 34', '#ffe0b0', 3);

/** An electric guitar, its neck to the upper left. */
export const guitar = (): Svg =>
  vol(rrect(-8, -112, 12, 92, 3), '#7a4a2c', {
    soft: 3,
    inside: stroke('M-10 -96H8M-10 -82H8M-10 -68H8M-10 -54H8', '#ffd9a0', 2),
  }) +
  vol('-12 -112 .3, -16 -140, -4 -150 .2, 12 -136 .2, 8 -110 .3', '#3a1a3e', { soft: 4 }) +
  scatter('-17 -122, -18 -134, 14 -122', (x, y) => bead(x, y, 3.4, '#ffd23f', { line: 2 })) +
  vol('-6 -34, -30 -50 .1, -34 -22, -24 -8, -40 16, -20 38, 4 32, 30 38, 38 10, 22 -8, 34 -34 .1, 6 -26', '#ff4f6d', {
    soft: 8,
    inside: flat('-10 -30, 10 -30, 22 0, 18 22, -8 20, -14 0', '#fff2dc'),
  }) +
  stroke('M-8 -2H8M-8 6H8', '#3a1a3e', 3.4) +
  stroke('M-5 -136V16M-1 -136V16M3 -136V16', '#ffffff', 1.1, 'opacity=".8"');

/** A toy plane that flies to the left. */
export const toyPlane = (): Svg =>
  vol('30 -18 .2, 46 -26 .2, 44 -2, 30 2', '#3d8fe0', { soft: 3 }) +
  vol('-36 -6, -20 -16, 20 -12, 42 -6, 20 8, -24 10', '#f4493f', {
    soft: 5,
    inside: stroke('M-4 -20V14', '#fff4e0', 8),
  }) +
  vol('-16 0 .3, 14 0 .3, 24 16 .3, -8 18 .3', '#3d8fe0', { soft: 4 }) +
  vol(ellipse(-38, 1, 3.4, 17), '#ffe9a0', { soft: 2, line: 2 }) +
  bead(-38, 1, 4, '#ffd23f', { line: 2 });

/** A puff of steam that rises and fades; the late one comes half a round after the other. */
export const steam = (name: string, x: number, y: number, isLate = false): Extra => ({
  name,
  parent: 'head',
  x,
  y,
  svg:
    soft(0, 0, 22, 20, '#ffffff', 0.9) +
    flat(ellipse(-6, 2, 9) + ellipse(6, 0, 10) + ellipse(0, -7, 9), '#ffffff', 'opacity=".7"'),
  over: 'hat',
  track: isLate
    ? '0 0 2 -30 1.1 1.1 .5, .3 0 8 -46 1.4 1.4 0, .5 0 0 6 .4 .4 0, .75 0 -5 -12 .8 .8 .9'
    : '0 0 0 6 .4 .4 0, .25 0 -5 -12 .8 .8 .9, .8 0 8 -46 1.4 1.4 0',
});
