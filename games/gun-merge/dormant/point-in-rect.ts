/** Left and upper edge count, right and lower don't. */
export const pointInRect = (px: number, py: number, x: number, y: number, width: number, height: number): boolean =>
  x <= px && px < x + width && y <= py && py < y + height;
