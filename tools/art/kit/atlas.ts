import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type OverlayOptions } from 'sharp';
import { cached } from './cache';
import { around, type Edges, type Image, painted, render } from './render';
import { at, doc, hash, type Svg } from './svg';

/** What keeps its size while the middle stretches: left, top, right, bottom. */
export type Borders = readonly [left: number, top: number, right: number, bottom: number];

/** A drawing with a size of its own; its origin is the upper left corner. */
export interface Piece {
  readonly svg: Svg;
  readonly w: number;
  readonly h: number;
  readonly borders?: Borders;
  /** The point that a sprite turns and scales around, 0 to 1. */
  readonly anchor?: readonly [x: number, y: number];
}

/** A drawing around its middle as a piece of that size. */
export const centred = (svg: Svg, w: number, h = w): Piece => ({
  svg: at(w / 2, h / 2, 1, svg),
  w,
  h,
  anchor: [0.5, 0.5],
});

/** Pictures by name. A bare drawing is as large as what is painted, and its origin becomes its anchor. */
export type Pictures = Readonly<Record<string, Svg | Piece>>;

export interface Sheet {
  readonly pictures: Pictures;
  /** Pixels for one unit. */
  readonly scale?: number;
  /** The longest side of an atlas, in pixels. */
  readonly size?: number;
  /** Of the WebP file, 0 to 100. */
  readonly quality?: number;
}

/** Pixels as they lie in the atlas, and their place in the whole picture. */
interface Raster extends Image {
  readonly source: readonly [width: number, height: number];
  readonly offset: readonly [x: number, y: number];
  readonly anchor: readonly [x: number, y: number];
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

async function rasterPiece({ svg, w, h, borders, anchor = [0, 0] }: Piece, scale: number): Promise<Raster> {
  const image = await render(doc(w, h, svg), scale);
  const whole = { left: 0, top: 0, right: image.width, bottom: image.height };
  const edges = (!borders && painted(image, 0)) || whole; // a stretched picture needs its whole area
  return { ...cut(image, edges), source: [image.width, image.height], offset: [edges.left, edges.top], anchor };
}

async function rasterDrawing(svg: Svg, scale: number, reach = 160): Promise<Raster> {
  const image = await render(around(svg, reach), scale);
  const edges = painted(image);
  if (!edges) throw new Error(`Nothing is painted: ${svg.slice(0, 200)}`);
  const isCut = edges.left === 0 || edges.top === 0 || edges.right === image.width || edges.bottom === image.height;
  if (isCut && reach < 1500) return rasterDrawing(svg, scale, reach * 1.75);
  const part = cut(image, edges);
  const anchor = [(reach * scale - edges.left) / part.width, (reach * scale - edges.top) / part.height] as const;
  return { ...part, source: [part.width, part.height], offset: [0, 0], anchor };
}

/** Runs through a list with a few at a time, so that thousands of pictures don't wait in memory. */
async function each<T>(list: readonly T[], run: (item: T) => Promise<void>): Promise<void> {
  const rest = [...list];
  const lane = async (): Promise<void> => {
    for (let item = rest.shift(); item !== undefined; item = rest.shift()) await run(item);
  };
  await Promise.all(Array.from({ length: 8 }, lane));
}

interface Frame {
  readonly names: readonly string[];
  readonly raster: Raster;
  readonly borders: Borders | undefined;
}

const size = (w: number, h: number): { w: number; h: number } => ({ w, h });

/** One frame in the form that PixiJS reads. */
function frameData({ raster, borders }: Frame, x: number, y: number): object {
  const { width, height, source, offset, anchor } = raster;
  return {
    frame: { x, y, ...size(width, height) },
    sourceSize: size(...source),
    spriteSourceSize: { x: offset[0], y: offset[1], ...size(width, height) },
    anchor: { x: +anchor[0].toFixed(4), y: +anchor[1].toFixed(4) },
    ...(borders && { borders: { left: borders[0], top: borders[1], right: borders[2], bottom: borders[3] } }),
  };
}

/** Changes when files made by an older version of this program must be made again. */
const VERSION = 1;

/**
 * Writes `<out>-0.webp` and `<out>-0.json`, `-1` and so on as PixiJS loads them. Equal drawings share one frame.
 * Nothing is rendered when the files come from the same drawings. Tells what it has written.
 */
export async function writeSheet(out: string, sheet: Sheet): Promise<string[]> {
  const { pictures, scale = 1.2, size: longest = 2048, quality = 90 } = sheet;
  const fingerprint = hash(JSON.stringify([VERSION, scale, longest, quality, pictures]));
  const file = (page: number, kind: 'json' | 'webp'): string => `${out}-${page}.${kind}`;
  const old = await readFile(file(0, 'json'), 'utf8').catch(() => '{}');
  if (JSON.parse(old).meta?.fingerprint === fingerprint) return [];

  const names = new Map<string, string[]>();
  for (const [name, picture] of Object.entries(pictures)) {
    const drawing = JSON.stringify(picture);
    names.set(drawing, [...(names.get(drawing) ?? []), name]);
  }
  const frames: Frame[] = [];
  await each([...names], async ([drawing, sharing]) => {
    const picture: Svg | Piece = JSON.parse(drawing);
    const raster = await cached(`${VERSION} ${scale} ${drawing}`, () =>
      typeof picture === 'string' ? rasterDrawing(picture, scale) : rasterPiece(picture, scale),
    );
    frames.push({ names: sharing, raster, borders: typeof picture === 'string' ? undefined : picture.borders });
  });
  frames.sort((a, b) => (a.names[0]! < b.names[0]! ? -1 : 1)); // the order of work must not show in the files

  const packer = new MaxRectsPacker(longest, longest, 2, { smart: true, pot: false, allowRotation: false });
  for (const frame of frames) packer.add(frame.raster.width, frame.raster.height, frame);

  await mkdir(out.slice(0, out.lastIndexOf('/')), { recursive: true });
  const base = out.slice(out.lastIndexOf('/') + 1);
  const report: string[] = [];
  for (const [page, bin] of packer.bins.entries()) {
    const data: Record<string, object> = {};
    const layers: OverlayOptions[] = [];
    for (const { x, y, data: frame } of bin.rects as { x: number; y: number; data: Frame }[]) {
      const { width, height, data: pixels } = frame.raster;
      layers.push({ input: pixels, raw: { width, height, channels: 4 }, left: x, top: y });
      for (const name of frame.names) data[name] = frameData(frame, x, y);
    }
    const { width, height } = bin;
    const blank = { create: { width, height, channels: 4 as const, background: '#0000' } };
    const pixels = await sharp(blank).composite(layers).raw().toBuffer();
    const webp = await sharp(pixels, { raw: { width, height, channels: 4 } })
      .webp({ quality, alphaQuality: 95, effort: 5 })
      .toBuffer();
    const others = packer.bins.map((_, i) => `${base}-${i}.json`).filter((_, i) => i > 0 && page === 0);
    const meta = {
      image: `${base}-${page}.webp`,
      size: size(width, height),
      scale: String(scale),
      fingerprint,
      ...(others.length > 0 && { related_multi_packs: others }),
    };
    await writeFile(file(page, 'webp'), webp);
    await writeFile(file(page, 'json'), `${JSON.stringify({ frames: data, meta })}\n`);
    report.push(
      `${file(page, 'webp')}: ${width} x ${height}, ${bin.rects.length} frames, ${Math.ceil(webp.length / 1024)} KB`,
    );
  }
  // Pages that the sheet no longer fills.
  for (let page = packer.bins.length; await readFile(file(page, 'json')).catch(() => undefined); page++) {
    await rm(file(page, 'json'));
    await rm(file(page, 'webp'), { force: true });
  }
  return report;
}
