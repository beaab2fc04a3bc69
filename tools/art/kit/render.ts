import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Resvg, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Box } from './path';
import { at, hash, type Svg } from './svg';

/** Pixels of four bytes, not multiplied by their alpha. */
export interface Image {
  readonly width: number;
  readonly height: number;
  readonly data: Buffer;
}

/** An image of a drawing, and where its upper left corner lies in the drawing's own units. */
export interface Rendered extends Image {
  readonly x: number;
  readonly y: number;
}

/** Edges of what is painted, in pixels; the right and lower ones are the first outside. */
export interface Edges {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

// A character that one face lacks is looked for in the next: digits in Chinese captions come from the second one.
const fontFiles = ['kuaile', 'toybox', 'noto']
  .map((name) => fileURLToPath(new URL(`../../../assets/fonts/${name}.ttf`, import.meta.url)))
  .filter((file) => existsSync(file));

/** Outlines made by filters reach out of the shapes. */
const MARGIN = 24;

/**
 * Draws on one of Node's worker threads, at `scale` pixels per unit: all that there is, or only a `view` of it.
 * Even then the canvas holds everything: the rasteriser dies of filters that are cut by its edge.
 */
export async function render(drawing: Svg, scale = 1, view?: Box): Promise<Rendered> {
  const body = await expand(drawing);
  const options: ResvgRenderOptions = {
    font: { loadSystemFonts: false, fontFiles: body.includes('<text') ? fontFiles : [] },
    fitTo: { mode: 'zoom', value: scale },
  };
  const all = new Resvg(svgOf([0, 0, 1, 1], body), options).getBBox();
  const [x, y, w, h] = view ?? [0, 0, 0, 0];
  // The corner of the view must fall between two pixels, or the picture becomes soft.
  const before = (from: number, to = from): number => Math.ceil((Math.max(0, from - to) + MARGIN) * scale) / scale;
  const [left, top] = [x - before(x, all?.x), y - before(y, all?.y)];
  const right = Math.max(x + w, all ? all.x + all.width : 0) + MARGIN;
  const bottom = Math.max(y + h, all ? all.y + all.height : 0) + MARGIN;

  const image = await renderAsync(svgOf([left, top, Math.ceil(right - left), Math.ceil(bottom - top)], body), options);
  const { width, height, pixels: data } = image; // every access to `pixels` copies them
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let j = i; j < i + 3; j++) data[j] = Math.min(255, Math.round((data[j]! * 255) / alpha));
  }
  const whole = { width, height, data, x: left, y: top };
  if (!view) return whole;
  const [column, row] = [Math.round((x - left) * scale), Math.round((y - top) * scale)];
  const edges = { left: column, top: row, right: column + Math.ceil(w * scale), bottom: row + Math.ceil(h * scale) };
  return { ...cut(whole, edges), x, y };
}

const svgOf = ([x, y, w, h]: Box, body: Svg): Svg =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}" width="${w}" height="${h}">${body}</svg>`;

/** A part of an image. */
export function cut(image: Image, { left, top, right, bottom }: Edges): Image {
  const [width, height] = [right - left, bottom - top];
  const data = Buffer.alloc(width * height * 4);
  for (let y = 0; y < height; y++) {
    const from = ((top + y) * image.width + left) * 4;
    image.data.copy(data, y * width * 4, from, from + width * 4);
  }
  return { width, height, data };
}

/** The edges of all pixels more opaque than `alpha`, or nothing where there are none. */
export function painted({ width, height, data }: Image, alpha = 2): Edges | undefined {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3]! <= alpha) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = y + 1;
    }
  }
  return right > left ? { left, top, right, bottom } : undefined;
}

// Some steps need to look at a finished picture. They are only noted in the drawing and done when it is
// rendered: so drawings stay plain text, made in an instant, and unchanged ones are never looked at.

/** The drawing scaled and centred into a box around (0, 0); glow and shadow may hang out. */
export const fitted = (body: Svg, width: number, height: number, most = 9): Svg =>
  `<fit ${width} ${height} ${most}>${body}</fit>`;

/** The drawing as finished pixels, at `scale` pixels per unit: for what is shown often or goes through more filters. */
export const still = (body: Svg, scale = 1.5): Svg => `<still ${scale}>${body}</still>`;

/** A drawing of 360 x 180 units (longitude, latitude) wrapped round a ball, which is turned and tipped by degrees. */
export const wrapped = (texture: Svg, radius: number, turn: number, tip: number): Svg =>
  `<wrap ${radius} ${turn} ${tip}>${texture}</wrap>`;

async function fitInto(body: Svg, [width = 0, height = 0, most = 0]: number[]): Promise<Svg> {
  const image = await render(body, 0.5);
  const edges = painted(image, 120);
  if (!edges) return body;
  const [w, h] = [(edges.right - edges.left) * 2, (edges.bottom - edges.top) * 2];
  const [x, y] = [image.x + edges.left * 2 + w / 2, image.y + edges.top * 2 + h / 2];
  return at([0, 0, Math.min(width / w, height / h, most)], at([-x, -y], body));
}

const stilled = async (body: Svg, [scale = 1]: number[]): Promise<Svg> => embed(await render(body, scale), scale);

async function wrap(texture: Svg, [radius = 0, turn = 0, tip = 0]: number[]): Promise<Svg> {
  const source = await render(texture, 3, [0, 0, 360, 180]);
  const size = Math.round(radius * 4);
  const data = Buffer.alloc(size * size * 4);
  const degrees = Math.PI / 180;
  const [cos, sin] = [Math.cos(tip * degrees), Math.sin(tip * degrees)];
  for (let i = 0; i < size * size; i++) {
    // Where a line of sight through this pixel meets the ball; outside the ball its edge goes on.
    const across = (2 * (i % size) + 1) / size - 1;
    const up = 1 - (2 * Math.floor(i / size) + 1) / size;
    const off = Math.max(1, Math.hypot(across, up) / 0.999);
    const [x, y] = [across / off, up / off];
    const z = Math.sqrt(1 - x * x - y * y);
    const longitude = (Math.atan2(x, z * cos - y * sin) / degrees + turn + 720) % 360;
    const latitude = Math.asin(y * cos + z * sin) / degrees;
    const [column, row] = [Math.floor(longitude * 3), Math.min(source.height - 1, Math.floor((90 - latitude) * 3))];
    const from = (row * source.width + column) * 4;
    source.data.copy(data, i * 4, from, from + 4);
  }
  return embed({ width: size, height: size, data, x: -radius, y: -radius }, size / (2 * radius));
}

/** Pixels inside a drawing. */
async function embed({ width, height, data, x, y }: Rendered, scale: number): Promise<Svg> {
  const png = await sharp(data, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 1 })
    .toBuffer();
  const place = `x="${x}" y="${y}" width="${width / scale}" height="${height / scale}"`;
  return `<image href="data:image/png;base64,${png.toString('base64')}" ${place}/>`;
}

const steps = { fit: fitInto, still: stilled, wrap };
const done = new Map<string, Promise<Svg>>();

/** Does the noted steps, innermost first; equal ones once. */
async function expand(svg: Svg): Promise<Svg> {
  const end = /<\/(fit|still|wrap)>/.exec(svg);
  if (!end) return svg;
  const name = end[1] as keyof typeof steps;
  const start = svg.lastIndexOf(`<${name} `, end.index);
  const open = svg.indexOf('>', start);
  const step = svg.slice(start, end.index);
  const key = hash(step);
  let result = done.get(key);
  if (!result) {
    const numbers = svg
      .slice(start + name.length + 2, open)
      .split(' ')
      .map(Number);
    result = steps[name](svg.slice(open + 1, end.index), numbers);
    done.set(key, result);
  }
  return expand(svg.slice(0, start) + (await result) + svg.slice(end.index + end[0].length));
}
