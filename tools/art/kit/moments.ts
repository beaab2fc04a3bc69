import { at, type Color, ellipse, flat, type Point, poly, ramp, type Svg, stroke } from './draw';

// What the small effects of all battles are put together from.

/** One moment of an effect; `way` runs from 0 to 1. */
export type Moment = (way: number) => Svg;

export const clamp = (value: number): number => Math.min(1, Math.max(0, value));

/** Quick at first, then slow. */
export const out = (way: number): number => 1 - (1 - clamp(way)) ** 2.4;

export const leaving = (way: number, from = 0.5): number => +clamp((1 - way) / (1 - from)).toFixed(2);

/** Things around the middle, each a little nearer or further than the last. */
export const ring = (count: number, reach: number, draw: (i: number) => Svg, start = 0): Svg =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + start) / count) * 2 * Math.PI;
    const r = reach * (0.8 + ((i * 5) % 4) * 0.1);
    return at([Math.cos(angle) * r, Math.sin(angle) * r, 1, (angle * 180) / Math.PI + 90], draw(i));
  }).join('');

/** A ragged star: no two rays are equally long, the shortest `least` of the whole reach. */
export const rays = (tips: number, outer: number, inner: number, least = 0.76, more = 0.06, lean = 0.3): string =>
  poly(
    Array.from({ length: tips * 2 }, (_, i): Point => {
      const r = i % 2 ? inner : outer * (least + ((i * 7) % 5) * more);
      const angle = (i * Math.PI) / tips - lean;
      return [Math.cos(angle) * r, Math.sin(angle) * r];
    }),
  );

const drop = (size: number, color: Color): Svg =>
  flat(
    [
      [0, -size * 1.5, 0.1],
      [size * 0.6, 0],
      [0, size * 0.8],
      [-size * 0.6, 0],
    ],
    color,
  );

// What flies off when something bursts.
export const bits = {
  drops: (color: Color) => (i: number) => drop(6 + (i % 3) * 2, i % 2 ? color : ramp(color).pale),
  halves: (color: Color) => (i: number) =>
    flat(ellipse(0, 0, 6 - (i % 2), 5), ramp(color).deep) + flat(ellipse(-1, -1, 4.4, 3.6), color),
  leaves: (color: Color) => () =>
    flat('0 -9 .2, 5 0, 0 8 .2, -5 0', color, `stroke="${ramp(color).deep}" stroke-width="1.6"`),
  thorns: (color: Color) => () => flat(poly('-3 6, 0 -11, 3 6'), color, 'stroke="#5a7a3a" stroke-width="1.4"'),
  fluff: (color: Color) => () => stroke('M0 8V-2M-5 -7L0 -2L5 -7M0 -2V-9', color, 2.4),
  flakes: (color: Color) => () => stroke('M0 -7V7M-6 -3.5L6 3.5M6 -3.5L-6 3.5', color, 2.4),
} satisfies Record<string, (color: Color) => (i: number) => Svg>;

export const puffs = (count: number, reach: number, size: number, color: Color, start = 0): string =>
  ring(count, reach, (i) => flat(ellipse(0, 0, size * (0.8 + ((i * 3) % 4) * 0.14)), color), start);
