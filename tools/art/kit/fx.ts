import { type Color, ellipse, flat, type Svg, soft } from './draw';
import { rays } from './moments';

// Effects of a fight: no outline, a white core, colour towards the edge.

const burst = (tips: number, outer: number, inner: number): string => rays(tips, outer, inner, 0.82, 0.09, 0);

/** Fire at a muzzle that points to the left. */
export const flash = (): Svg =>
  soft(0, 0, 46, 46, '#ffe66a', 0.9) +
  flat('12 0, -4 -9, -18 -16 .1, -16 -6, -44 0 .1, -16 6, -18 16 .1, -4 9', '#ff9a1f') +
  flat('10 0, -4 -5, -28 0 .1, -4 5', '#fffbe0');

/** A shot that flies to the left, with its tail behind it. */
export const shot = (length = 60, color: Color = '#ffd23f'): Svg =>
  soft(0, 0, 20, 16, color, 0.8) +
  flat(
    [
      [-9, 0],
      [0, -7],
      [length * 0.3, -4],
      [length, 0, 0.1],
      [length * 0.3, 4],
      [0, 7],
    ],
    color,
    'opacity=".85"',
  ) +
  flat(ellipse(0, 0, 6.5, 4.6), '#fffdf0');

export const hit = (color: Color = '#ff8a1f'): Svg =>
  soft(0, 0, 40, 40, '#fff2a0', 0.8) +
  flat(burst(8, 32, 13), color) +
  flat(burst(8, 21, 9), '#ffe86a') +
  flat(ellipse(0, 0, 7), '#ffffff');
