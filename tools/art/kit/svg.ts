import { createHash } from 'node:crypto';
import type { Color } from './color';
import { type Points, pathOf, points } from './path';

/** A drawing is SVG text around its own origin (0, 0): the joint of a part, the feet of a figure, the middle of an icon. */
export type Svg = string;

const two = (n: number): number => +n.toFixed(2);

export const hash = (text: string): string => createHash('sha1').update(text).digest('hex').slice(0, 12);

/**
 * A definition (gradient, clip, filter) under an id made from its own text, as `[url, definition]`.
 * So equal drawings are equal texts, whatever was drawn before them, and are rendered and packed only once.
 */
export function define(write: (id: string) => Svg): [url: string, definition: Svg] {
  const id = `d${hash(write(''))}`;
  return [`url(#${id})`, write(id)];
}

export const flat = (shape: Points, fill: string, more = ''): Svg =>
  `<path d="${pathOf(shape)}" fill="${fill}" ${more}/>`;

export const stroke = (path: string, color: string, width: number, more = ''): Svg =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${two(width)}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** A line with an outline: straps, bands, stalks. The outline is as wide as that of bodies, or `wide`. */
export const cord = (path: string, color: string, width: number, ink = '#3a1a2e', wide = width + 4.4): Svg =>
  stroke(path, ink, wide) + stroke(path, color, width);

/** Moved there, then turned by so many degrees, then scaled. */
type Place = readonly [x: number, y: number, scale?: number, turn?: number, scaleY?: number];

/** A drawing at a place. */
export const at = ([x, y, scale = 1, turn = 0, scaleY = scale]: Place, body: Svg): Svg =>
  `<g transform="translate(${two(x)} ${two(y)})rotate(${two(turn)})scale(${+scale.toFixed(4)} ${+scaleY.toFixed(4)})">${body}</g>`;

export const flip = (body: Svg): Svg => `<g transform="scale(-1 1)">${body}</g>`;

export const fade = (opacity: number, body: Svg): Svg => `<g opacity="${opacity}">${body}</g>`;

/** Draws something at several places, or angles: 'x y more, x y more, …'. Numbers left out are 0. */
export const scatter = (places: string, draw: (x: number, y: number, a: number, b: number, c: number) => Svg): Svg =>
  places
    .split(',')
    .filter(Boolean)
    .map((place) => {
      const [x = 0, y = 0, a = 0, b = 0, c = 0] = place.trim().split(/\s+/).map(Number);
      return draw(x, y, a, b, c);
    })
    .join('');

export function clip(path: string, body: Svg): Svg {
  const [url, definition] = define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  return `<defs>${definition}</defs><g clip-path="${url}">${body}</g>`;
}

/** Stops of a gradient: evenly spread colours, or each with its place and opacity. */
type Stops = readonly (Color | readonly [offset: number, color: Color, opacity?: number])[];

const stops = (list: Stops): Svg =>
  list
    .map((stop, i) => {
      const [offset, color, opacity = 1] = typeof stop === 'string' ? ([i / (list.length - 1), stop] as const) : stop;
      return `<stop offset="${two(offset)}" stop-color="${color}"${opacity < 1 ? ` stop-opacity="${two(opacity)}"` : ''}/>`;
    })
    .join('');

/** A paint from top to bottom, or to the right, as `[paint, its definition]`. */
export function gradient(list: Stops, toRight = false): [paint: string, definition: Svg] {
  const way = toRight ? '' : ' x2="0" y2="1"';
  const [url, definition] = define((id) => `<linearGradient id="${id}"${way}>${stops(list)}</linearGradient>`);
  return [url, `<defs>${definition}</defs>`];
}

/** A paint of one colour that comes and goes: 'place opacity, …', both from 0 to 1. */
export const veil = (color: Color, places: string, toRight = false): [paint: string, definition: Svg] =>
  gradient(
    points(places).map(([place, opacity]) => [place, color, opacity]),
    toRight,
  );

/** A soft spot, dark or bright: eye sockets, blush, glow, shadows on the ground. */
export function soft(x: number, y: number, rx: number, ry: number, color: Color, opacity = 0.5, turn = 0): Svg {
  const fades: Stops = [
    [0, color, opacity],
    [0.55, color, opacity * 0.6],
    [1, color, 0],
  ];
  const [url, definition] = define((id) => `<radialGradient id="${id}">${stops(fades)}</radialGradient>`);
  const turned = turn ? ` transform="rotate(${turn} ${two(x)} ${two(y)})"` : '';
  return `<defs>${definition}</defs><ellipse cx="${two(x)}" cy="${two(y)}" rx="${two(rx)}" ry="${two(ry)}" fill="${url}"${turned}/>`;
}

/** The shadow below whatever stands on (0, 0). */
export const shadow = (width = 60, x = 4, y = 0): Svg => soft(x, y, width, width / 4, '#2a1f4a', 0.52);

/** The drawing mixed with a colour: far things in the haze; in full, the shape of what one has not got yet. */
export function tint(body: Svg, color: Color, amount = 1, reach = 400): Svg {
  const n = Number.parseInt(color.slice(1), 16);
  const row = (shift: number, i: number): string =>
    `${[0, 1, 2].map((j) => (i === j ? 1 - amount : 0)).join(' ')} 0 ${((((n >> shift) & 255) / 255) * amount).toFixed(3)}`;
  const matrix = `${[16, 8, 0].map(row).join(' ')} 0 0 0 1 0`;
  const [url, definition] = define(
    (id) =>
      `<filter id="${id}" filterUnits="userSpaceOnUse" x="${-reach}" y="${-reach}" width="${2 * reach}" height="${2 * reach}" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter>`,
  );
  return `<defs>${definition}</defs><g filter="${url}">${body}</g>`;
}

/** A four-pointed sparkle. */
export const spark = (x: number, y: number, size: number, color: Color = '#ffffff'): Svg =>
  at([x, y, size], flat('0 -1 0, .16 -.16 .3, 1 0 0, .16 .16 .3, 0 1 0 |', color));
