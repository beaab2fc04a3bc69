/** Red, green and blue from 0 to 1. More than 1 burns out. */
export interface Colour {
  r: number;
  g: number;
  b: number;
}

export const colour = (hex: number): Colour => ({
  r: ((hex >> 16) & 255) / 255,
  g: ((hex >> 8) & 255) / 255,
  b: (hex & 255) / 255,
});

/** Moves a colour a share of the way to another, in place: all that share the colour change with it. */
export function blend(from: Colour, to: Colour, share: number): void {
  from.r += (to.r - from.r) * share;
  from.g += (to.g - from.g) * share;
  from.b += (to.b - from.b) * share;
}
