import { cached } from './cache';
import { cut, type Image, painted, render } from './render';
import type { Piece } from './sheet';
import type { Svg } from './svg';

/** Pixels as they lie in an atlas, and their place in the whole picture. */
export interface Raster extends Image {
  readonly source: readonly [width: number, height: number];
  readonly offset: readonly [x: number, y: number];
  readonly anchor: readonly [x: number, y: number];
}

/** Changes when pictures drawn by an older version of the program must be drawn again. */
export const VERSION = 3;

/** Pixels left free around a drawing. Without them a part that is turned shows the hard edge of its frame. */
const MARGIN = 2;

/** A picture at `scale` pixels per unit, out of the cache where it was drawn before. Empty edges go unless it stays `whole`. */
export const raster = (picture: Svg | Piece, scale: number, whole = false): Promise<Raster> =>
  cached(JSON.stringify([VERSION, scale, whole, picture]), () =>
    typeof picture === 'string' ? rasterDrawing(picture, scale) : rasterPiece(picture, scale, whole),
  );

async function rasterPiece(piece: Piece, scale: number, isWhole: boolean): Promise<Raster> {
  const { svg, w, h, borders, anchor = [0, 0], spill = 0 } = piece;
  const image = await render(svg, scale, [-spill, -spill, w + 2 * spill, h + 2 * spill]);
  const all = { left: 0, top: 0, right: image.width, bottom: image.height };
  // A picture that will be stretched needs its whole area.
  const edges = (!isWhole && !borders && painted(image, 0)) || all;
  const out = Math.round(spill * scale);
  return {
    ...cut(image, edges),
    source: [image.width - 2 * out, image.height - 2 * out],
    offset: [edges.left - out, edges.top - out],
    anchor,
  };
}

async function rasterDrawing(svg: Svg, scale: number): Promise<Raster> {
  const image = await render(svg, scale);
  const tight = painted(image);
  if (!tight) throw new Error(`Nothing is painted: ${svg.slice(0, 200)}`);
  const edges = {
    left: tight.left - MARGIN,
    top: tight.top - MARGIN,
    right: tight.right + MARGIN,
    bottom: tight.bottom + MARGIN,
  };
  const part = cut(image, edges);
  const anchor = [(-image.x * scale - edges.left) / part.width, (-image.y * scale - edges.top) / part.height] as const;
  return { ...part, source: [part.width, part.height], offset: [0, 0], anchor };
}
