import { cached } from './cache';
import { around, type Edges, type Image, painted, render } from './render';
import type { Piece } from './sheet';
import { doc, type Svg } from './svg';

/** Pixels as they lie in an atlas, and their place in the whole picture. */
export interface Raster extends Image {
  readonly source: readonly [width: number, height: number];
  readonly offset: readonly [x: number, y: number];
  readonly anchor: readonly [x: number, y: number];
}

/** Changes when pictures drawn by an older version of the program must be drawn again. */
export const VERSION = 2;

/** Pixels left free around a drawing. Without them a part that is turned shows the hard edge of its frame. */
const MARGIN = 2;

/** A picture at `scale` pixels per unit, trimmed; out of the cache where it was drawn before. */
export const raster = (picture: Svg | Piece, scale: number): Promise<Raster> =>
  cached(JSON.stringify([VERSION, scale, picture]), () =>
    typeof picture === 'string' ? rasterDrawing(picture, scale) : rasterPiece(picture, scale),
  );

async function rasterPiece({ svg, w, h, borders, anchor = [0, 0] }: Piece, scale: number): Promise<Raster> {
  const image = await render(doc(w, h, svg), scale);
  const whole = { left: 0, top: 0, right: image.width, bottom: image.height };
  const edges = (!borders && painted(image, 0)) || whole; // a stretched picture needs its whole area
  return { ...cut(image, edges), source: [image.width, image.height], offset: [edges.left, edges.top], anchor };
}

async function rasterDrawing(svg: Svg, scale: number, reach = 160): Promise<Raster> {
  const image = await render(around(svg, reach), scale);
  const tight = painted(image);
  if (!tight) throw new Error(`Nothing is painted: ${svg.slice(0, 200)}`);
  const edges = {
    left: Math.max(0, tight.left - MARGIN),
    top: Math.max(0, tight.top - MARGIN),
    right: Math.min(image.width, tight.right + MARGIN),
    bottom: Math.min(image.height, tight.bottom + MARGIN),
  };
  const isCut = edges.left === 0 || edges.top === 0 || edges.right === image.width || edges.bottom === image.height;
  if (isCut && reach < 1500) return rasterDrawing(svg, scale, reach * 1.75);
  const part = cut(image, edges);
  const origin = image.width / 2;
  const anchor = [(origin - edges.left) / part.width, (origin - edges.top) / part.height] as const;
  return { ...part, source: [part.width, part.height], offset: [0, 0], anchor };
}

function cut(image: Image, { left, top, right, bottom }: Edges): Image {
  const [width, height] = [right - left, bottom - top];
  const data = Buffer.alloc(width * height * 4);
  for (let y = 0; y < height; y++) {
    const from = ((top + y) * image.width + left) * 4;
    image.data.copy(data, y * width * 4, from, from + width * 4);
  }
  return { width, height, data };
}
