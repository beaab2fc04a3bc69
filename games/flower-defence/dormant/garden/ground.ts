import type { Point } from '../../shell/game-def';

/** Somewhere on the ground, in its own pixels. */
export interface Place extends Point {
  readonly width: number;
  readonly height: number;
}

/** As wide as every stage. */
export const ground = { width: 720, height: 680 } as const;

/** A plot with its plant, and what of it takes presses, counted from its corner. */
export const plot = {
  width: 216,
  height: 200,
  /** The soil. */
  touch: { x: 8, y: 112, width: 200, height: 80 },
  plant: { x: 48, y: 6, width: 120, height: 150 },
  /** Where the plant's foot is. */
  foot: { x: 108, y: 152 },
} as const;

export const plots: readonly Point[] = [
  { x: 16, y: 220 },
  { x: 252, y: 220 },
  { x: 488, y: 220 },
  { x: 16, y: 450 },
  { x: 252, y: 450 },
  { x: 488, y: 450 },
];

/** Pots for seeds stand in a row above the plots. */
export const pot = { width: 90, height: 90, touch: { x: 10, y: 30, width: 70, height: 60 } } as const;

export const pots: readonly Point[] = [
  { x: 40, y: 110 },
  { x: 190, y: 110 },
  { x: 340, y: 110 },
];

/** How large the things are that can be put up. Each picture is drawn to this. */
export const thing = { width: 110, height: 110 } as const;

export const isIn = ({ x, y, width, height }: Place, point: Point): boolean =>
  point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
