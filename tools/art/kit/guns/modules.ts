import { type Color, cord, ellipse, flat, type Points, ramp, rrect, type Svg, smooth, stroke, vol } from '../draw';

/** One gun of a family: `step` runs from 0 to 4, and each adds something. */
export type Family = (step: number) => {
  /** From back to front; what this step doesn't have is false. */
  readonly svg: readonly (Svg | false)[];
  /** Where the barrel ends. */
  readonly muzzle: number;
};

// A gun is a list of modules, from back to front. It is drawn level, its muzzle to the left,
// with the hand at (0, 0) and the bore at y -24.

export const grip = (color: Color): Svg =>
  vol('-10 -18 .3, 12 -18 .3, 17 6, 23 24 .4, 6 29 .4, -1 8', color, {
    soft: 5,
    inside: stroke('M3 4l14 -3M5 11l14 -3M7 18l14 -3', ramp(color).deep, 2.6),
  });

export const trigger = (color: Color = '#ffd257'): Svg =>
  cord('M-30 -12Q-30 7 -14 7Q-4 7 -5 -8', color, 4, '#2b1b3d', 9) + stroke('M-17 -12Q-19 -4 -14 1', '#2b1b3d', 4.5);

interface Barrel {
  y?: number;
  /** How much wider the muzzle is. */
  flare?: number;
  /** Where rings sit, from 0 at the frame to 1 at the muzzle. */
  rings?: readonly number[];
  ring?: Color;
  /** The colour of the hole. */
  bore?: Color;
}

/** A barrel of radius `r` that reaches from x to the left. */
export function barrel(x: number, length: number, r: number, color: Color, o: Barrel = {}): Svg {
  const { y = -24, flare = 0, rings = [], ring = '#ffd257', bore = '#26122f' } = o;
  const end = x - length;
  const bell: Points = [
    [x, y - r, 0.1],
    [end + 16, y - r, 0.4],
    [end, y - r - flare, 0.3],
    [end - 3, y],
    [end, y + r + flare, 0.3],
    [end + 16, y + r, 0.4],
    [x, y + r, 0.1],
  ];
  const bands = rings.map((k) =>
    vol(rrect(x - length * k - 4, y - r - 3, 9, 2 * r + 6, 3), ring, { soft: 3, line: 2.4 }),
  );
  const rim = ellipse(end + (flare ? 0 : 1), y, 3.5 + r * 0.16, r + flare - 2);
  return (
    vol(flare ? smooth(bell) : rrect(end, y - r, length, 2 * r, 3), color, { soft: r * 0.8 }) +
    bands.join('') +
    vol(rim, ramp(color).deep, { soft: 2, line: 2.4, glow: 0.2 }) +
    flat(ellipse(end - 0.5, y, 2 + r * 0.1, (r + flare) * 0.56), bore)
  );
}

export const body = (outline: Points, color: Color, inside = '', soft = 8): Svg =>
  vol(outline, color, { soft, inside });

export const bolt = (x: number, y: number, r = 3.4, color: Color = '#ffe08a'): Svg =>
  vol(ellipse(x, y, r), color, { line: 2, soft: 2 });

/** As it lies in slots and hands. */
export const tilt = (gun: Svg, degrees = 35): Svg => `<g transform="rotate(${degrees})">${gun}</g>`;
