import { ColorMatrixFilter } from 'pixi.js';

/** Four rows of factors for red, green, blue and alpha, each with what is added in the end, from 0 to 255. */
export function colourFilter(matrix: readonly number[]): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.matrix = matrix.map((value, index) => (index % 5 === 4 ? value / 255 : value)) as typeof filter.matrix;
  return filter;
}
