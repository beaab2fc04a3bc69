/*
 * Takes a screenshot of a page, decodes it once into raw bytes and looks colours up in them by
 * position. Two such shots can be compared for the box in which they differ. They should be of one
 * size, since the first one's bounds drive the loop.
 */
import type { Page } from 'playwright-core';
import sharp from 'sharp';

export type Rgb = readonly [r: number, g: number, b: number];

/** What a page shows, pixel by pixel. */
export interface Shot {
  readonly width: number;
  readonly height: number;
  at(x: number, y: number): Rgb;
}

export async function shot(page: Page): Promise<Shot> {
  const { data, info } = await sharp(await page.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const at = (x: number, y: number): Rgb => {
    // Three bytes a pixel, row by row. In a picture 375 wide, (187.5, 131.5) rounds to column 188
    // of row 132, so its red is byte 149064.
    const i = 3 * (Math.round(y) * info.width + Math.round(x));
    return [data[i]!, data[i + 1]!, data[i + 2]!];
  };
  return { width: info.width, height: info.height, at };
}

/** Where two shots differ: the box around it, its middle, and how much of the box it fills. */
export function difference(a: Shot, b: Shot, least = 10) {
  // The box starts inside out, so that the first differing pixel sets all four edges. Without one,
  // `middle` is NaN.
  let [left, right, top, bottom, count, sum] = [a.width, -1, a.height, -1, 0, 0];
  for (let y = 0; y < a.height; y++) {
    for (let x = 0; x < a.width; x++) {
      const [from, to] = [a.at(x, y), b.at(x, y)];
      if (from.every((value, i) => Math.abs(value - to[i]!) < least)) continue;
      [left, right, top, bottom] = [Math.min(left, x), Math.max(right, x), Math.min(top, y), Math.max(bottom, y)];
      count += 1;
      sum += x;
    }
  }
  return { left, right, top, bottom, middle: sum / count, filled: count / ((right - left + 1) * (bottom - top + 1)) };
}
