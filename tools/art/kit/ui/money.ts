/*
 * Draws coins and cut stones as SVG strings and arranges them in heaps. The single pictures share
 * one shape of call, a size in and a drawing out, so `heap` can take `coin` or either diamond and
 * repeat it. They are composed at a size of 48 and then scaled as a whole, so outlines grow with
 * the picture.
 */
import { at, type Color, ellipse, flat, poly, type Svg, smooth, stroke, vol } from '../draw';
import { INK } from './ink';

// The most seen pictures of all, around their middle.

const flame = smooth('0 10, -9 2, -8 -8 .3, -3 -6, 0 -11 .1 |');

/**
 * Only the lowest disc has an outline; it sits 1.5 right and 2 down, so its edge shows as the
 * coin's thickness.
 */
export const coin = (s = 48): Svg =>
  at(
    [0, 0, s / 48],
    vol(ellipse(1.5, 2, 21.5), '#e07f12', { soft: 4, ink: INK }) +
      vol(ellipse(0, 0, 21), '#ffc629', { soft: 6, line: 0, shade: 0.5 }) +
      vol(ellipse(0, 0, 15), '#f7a61a', { soft: 3, line: 0, glow: 0.1, shade: 0.3 }) +
      stroke(ellipse(0, 0, 15), '#d97a12', 1.6) +
      at([0, 1.5], flat(flame, '#c96a10')) +
      flat(flame, '#fff0a0') +
      stroke('M-15 -8Q-11 -15 -4 -17.5', '#fff', 3, 'opacity=".95"'),
  );

/** A cut stone: the colour of its body, then those of its facets from left to right, first above, then below. */
const gem =
  (body: Color, ...facets: readonly [Color, Color, Color, Color, Color, Color]) =>
  (s = 48): Svg =>
    at(
      [0, 0, s / 48],
      vol(poly('-22 -5, -12 -17 | 0 20'), body, {
        soft: 5,
        ink: INK,
        inside:
          flat(poly('-22 -5, -12 -17, -8 -5'), facets[0]) +
          flat(poly('-12 -17, 0 -17, -8 -5'), facets[1]) +
          flat(poly('0 -17, 12 -17, 8 -5, -8 -5'), facets[2]) +
          flat(poly('12 -17, 22 -5, 8 -5'), facets[3]) +
          flat(poly('-8 -5, 8 -5, 0 20'), facets[4]) +
          flat(poly('8 -5, 22 -5, 0 20'), facets[5]),
      }) + flat(poly('-10 -13, -3 -13, -7 -8'), '#fff', 'opacity=".9"'),
    );

export const diamond = gem('#3ec6ff', '#8fe6ff', '#d8f8ff', '#7fdcff', '#2f9ef0', '#45c2fa', '#1f7ad8');
export const pinkDiamond = gem('#ff58dc', '#ffb0f2', '#ffe6fb', '#ff98ea', '#e23cd0', '#ff5edd', '#b624c2');

/** A heap: some coins or diamonds, the front ones lowest. */
export const heap = (one: (s: number) => Svg, count: 3 | 5 | 8, s = 34): Svg => {
  // Offsets for a size of 34, in lists of 3, 5 and 8 places.
  const places = [
    '-14 8, 14 8, 0 -6',
    '-22 12, 22 12, -10 0, 12 0, 0 14',
    '-28 14, 28 14, -14 2, 16 2, 0 -10, -12 16, 13 16, 0 8',
  ];
  const list = places[{ 3: 0, 5: 1, 8: 2 }[count]]!;
  // Later drawings cover earlier ones, so places go from small y to large: for 3, `0 -6` comes
  // before the two at y 8. Without `trim`, the blank after a comma would make index 1 the x.
  const sorted = list.split(',').sort((a, b) => Number(a.trim().split(' ')[1]) - Number(b.trim().split(' ')[1]));
  return sorted
    .map((place) => {
      const [x = 0, y = 0] = place.trim().split(' ').map(Number);
      return at([(x * s) / 34, (y * s) / 34], one(s));
    })
    .join('');
};
