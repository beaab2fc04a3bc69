import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { doc, hash, type Svg } from './svg';

/** Pixels of four bytes, not multiplied by their alpha. */
export interface Image {
  readonly width: number;
  readonly height: number;
  readonly data: Buffer;
}

/** Edges of what is painted, in pixels; the right and lower ones are the first outside. */
export interface Edges {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

// A character that one face lacks is looked for in the next: digits in Chinese captions come from Lilita One.
const fontFiles = ['kuaile', 'lilita', 'noto']
  .map((name) => fileURLToPath(new URL(`../../../assets/fonts/${name}.ttf`, import.meta.url)))
  .filter((file) => existsSync(file));

/** Draws a whole document on one of Node's worker threads, at `scale` pixels per unit. */
export async function render(svg: Svg, scale = 1): Promise<Image> {
  const text = await expand(svg);
  const font: ResvgRenderOptions['font'] = {
    loadSystemFonts: false,
    fontFiles: text.includes('<text') ? fontFiles : [],
  };
  const image = await renderAsync(text, { fitTo: { mode: 'zoom', value: scale }, font });
  const { width, height, pixels: data } = image; // every access to `pixels` copies them
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let j = i; j < i + 3; j++) data[j] = Math.min(255, Math.round((data[j]! * 255) / alpha));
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

/** A document that shows `reach` units to each side of the drawing's origin. */
export const around = (body: Svg, reach: number): Svg =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-reach} ${-reach} ${2 * reach} ${2 * reach}" width="${2 * reach}" height="${2 * reach}">${body}</svg>`;

// Some steps need to look at a finished picture. They are only noted in the drawing and done when it is
// rendered: so drawings stay plain text, made in an instant, and unchanged ones are never looked at.

/** The drawing scaled and centred into a box around (0, 0); glow and shadow may hang out. */
export const fit = (body: Svg, width: number, height: number, most = 9): Svg =>
  `<fit ${width} ${height} ${most}>${body}</fit>`;

/** The drawing as finished pixels, at `scale` pixels per unit: for what is shown often or goes through more filters. */
export const still = (body: Svg, reach = 200, scale = 1.5): Svg => `<still ${reach} ${scale}>${body}</still>`;

/** A drawing of 360 x 180 units (longitude, latitude) wrapped round a ball, which is turned and tipped by degrees. */
export const wrapped = (texture: Svg, radius: number, turn: number, tip: number): Svg =>
  `<wrap ${radius} ${turn} ${tip}>${texture}</wrap>`;

async function fitted(body: Svg, [width = 0, height = 0, most = 0]: number[]): Promise<Svg> {
  const reach = 400;
  const edges = painted(await render(around(body, reach), 0.5), 120);
  if (!edges) return body;
  const [left, top, right, bottom] = [edges.left, edges.top, edges.right, edges.bottom].map((v) => v * 2 - reach);
  const scale = Math.min(width / (right! - left!), height / (bottom! - top!), most);
  const middle = `${-(left! + right!) / 2} ${-(top! + bottom!) / 2}`;
  return `<g transform="scale(${scale.toFixed(4)})translate(${middle})">${body}</g>`;
}

const stilled = async (body: Svg, [reach = 0, scale = 0]: number[]): Promise<Svg> =>
  embed(await render(around(body, reach), scale), reach);

async function wrap(texture: Svg, [radius = 0, turn = 0, tip = 0]: number[]): Promise<Svg> {
  const source = await render(doc(360, 180, texture), 3);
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
  return embed({ width: size, height: size, data }, radius);
}

/** Pixels inside a drawing, around its origin. */
async function embed({ width, height, data }: Image, reach: number): Promise<Svg> {
  const raw = { width, height, channels: 4 as const };
  const png = await sharp(data, { raw }).png({ compressionLevel: 1 }).toBuffer();
  const place = `x="${-reach}" y="${-reach}" width="${2 * reach}" height="${2 * reach}"`;
  return `<image href="data:image/png;base64,${png.toString('base64')}" ${place}/>`;
}

const steps = { fit: fitted, still: stilled, wrap };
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
