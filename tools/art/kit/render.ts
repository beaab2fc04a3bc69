import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { hash, type Svg } from './svg';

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

async function fitted(body: Svg, [width = 0, height = 0, most = 0]: number[]): Promise<Svg> {
  const reach = 400;
  const edges = painted(await render(around(body, reach), 0.5), 120);
  if (!edges) return body;
  const [left, top, right, bottom] = [edges.left, edges.top, edges.right, edges.bottom].map((v) => v * 2 - reach);
  const scale = Math.min(width / (right! - left!), height / (bottom! - top!), most);
  const middle = `${-(left! + right!) / 2} ${-(top! + bottom!) / 2}`;
  return `<g transform="scale(${scale.toFixed(4)})translate(${middle})">${body}</g>`;
}

async function stilled(body: Svg, [reach = 0, scale = 0]: number[]): Promise<Svg> {
  const { width, height, data } = await render(around(body, reach), scale);
  const png = await sharp(data, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 1 })
    .toBuffer();
  return `<image href="data:image/png;base64,${png.toString('base64')}" x="${-reach}" y="${-reach}" width="${2 * reach}" height="${2 * reach}"/>`;
}

const steps = { fit: fitted, still: stilled };
const done = new Map<string, Promise<Svg>>();

/** Does the noted steps, innermost first; equal ones once. */
async function expand(svg: Svg): Promise<Svg> {
  const end = /<\/(fit|still)>/.exec(svg);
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
