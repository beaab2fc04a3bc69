import type { ColorMatrixFilter } from 'pixi.js';
import { colourFilter } from '#kit/dormant/colour-filter';

const untouched = [0, 0, 0, 1, 0] as const;
const grey = [0.36, 0.36, 0.36, 0, 0] as const;
const brighter = (channel: number): readonly number[] =>
  [0, 1, 2, 3].map((each) => Number(each === channel)).concat(50);

/**
 * Colour matrices, channel by channel: how much of red, green, blue and alpha goes in, and what is added, from 0 to
 * 255.
 */
export const matrices = {
  /** Slowed or frozen. */
  blue: [0.8, 0, 0, 0, 0, 0, 0.8, 0, 0, 0, 0, 0, 1, 0, 200, ...untouched],
  /** Not earned yet. */
  gray: [...grey, ...grey, ...grey, ...untouched],
  white: [0, 0, 0, 0, 10, 0, 0, 0, 0, 20, 0, 0, 0, 0, 20, 0, 0, 0, 0.5, 0],
  /** Was hit. */
  flash: [...brighter(0), ...brighter(1), ...brighter(2), ...untouched],
};

/** The same as what a node takes for its `filters`. */
export const ColorFilterTool = Object.fromEntries(
  Object.entries(matrices).map(([name, matrix]) => [name, () => [colourFilter(matrix)]]),
) as Record<keyof typeof matrices, () => ColorMatrixFilter[]>;

/** What a matrix makes of a colour. */
export const filtered = (matrix: readonly number[], colour: readonly [number, number, number, number]): number[] =>
  [0, 5, 10, 15].map((row) => colour.reduce((sum, part, index) => sum + part * matrix[row + index]!, matrix[row + 4]!));
