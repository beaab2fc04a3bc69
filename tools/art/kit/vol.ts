import { type Color, ramp } from './color';
import { bounds, ellipse, type Points, pathOf, poly } from './path';
import { define, flat, type Svg, stroke } from './svg';

export interface Shading {
  /** Depth of the shading in units: about a tenth of the body's width. */
  soft?: number;
  /** Width of the outline, 0 for none, and its colour where it isn't the body's own. */
  line?: number;
  ink?: Color;
  /** Strengths from 0 to 1 of the dark edge, the light reflected from the ground, and the bright edge. */
  shade?: number;
  rim?: number;
  glow?: number;
  /** Painted on the body, below the shading, so that it follows the form. */
  inside?: Svg;
  /** Painted on top of everything. */
  over?: Svg;
  /** The outline shows only between these two heights: no seam at a joint. */
  open?: readonly [from: number, to: number];
  /** A longer shape for the light to fall on, so that the end of a limb shows no edge. */
  form?: string;
  /** Degrees by which the part is turned in the game; the light is turned back. */
  sun?: number;
}

const two = (n: number): number => +n.toFixed(2);

/**
 * Turns a flat shape of one colour into a lit body with an outline. The light comes from the upper left:
 * a bright crescent there, a deep one at the lower right with a thin cool band inside it.
 * Everything painted goes through here, so everything looks as if made by one hand.
 */
export function vol(shape: Points, color: Color, shading: Shading = {}): Svg {
  const path = pathOf(shape);
  const { soft = 7, line = 3, form = path, sun = 0, shade = 0.75, rim = 0.35, glow = 0.7 } = shading;
  const { inside = '', over = '', open } = shading;
  const tone = ramp(color);
  const ink = shading.ink ?? tone.line;

  const back = (-sun * Math.PI) / 180;
  const turned = (x: number, y: number): [number, number] => [
    two(x * Math.cos(back) - y * Math.sin(back)),
    two(x * Math.sin(back) + y * Math.cos(back)),
  ];

  // A crescent is all but the body, moved a little: what then falls on the body lies along one edge.
  const [x, y, width, height] = bounds(form);
  const wide = soft * 2.5;
  const [left, top, right, bottom] = [x - 2 * wide, y - 2 * wide, x + width + 2 * wide, y + height + 2 * wide];
  const around = poly([
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ]);
  // Without an area of its own a filter covers the whole picture, and a single one takes minutes.
  const area = `filterUnits="userSpaceOnUse" x="${two(x - wide)}" y="${two(y - wide)}" width="${two(width + 2 * wide)}" height="${two(height + 2 * wide)}"`;
  const blur = (deviation: number): [string, Svg] =>
    define((id) => `<filter id="${id}" ${area}><feGaussianBlur stdDeviation="${two(deviation)}"/></filter>`);
  const [broad, broadBlur] = blur(soft * 0.55);
  const [thin, thinBlur] = blur(soft * 0.3);
  const crescent = (dx: number, dy: number, paint: Color, opacity: number, filter: string): Svg =>
    `<path fill-rule="evenodd" d="${around}${form}" transform="translate(${turned(dx * soft, dy * soft)})" fill="${paint}" opacity="${opacity}" filter="${filter}"/>`;

  const [gx, gy] = turned(0.225, 0.5);
  const [fill, gradient] = define(
    (id) =>
      `<linearGradient id="${id}" x1="${two(0.475 - gx)}" y1="${two(0.5 - gy)}" x2="${two(0.475 + gx)}" y2="${two(0.5 + gy)}"><stop offset="0" stop-color="${tone.light}"/><stop offset=".5" stop-color="${tone.base}"/><stop offset="1" stop-color="${tone.dark}"/></linearGradient>`,
  );
  const [body, bodyClip] = define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  const [part, partClip] = open
    ? define((id) => `<clipPath id="${id}"><path d="M-200 ${open[0]}H200V${open[1]}H-200Z"/></clipPath>`)
    : ['', ''];

  const outline = `<path d="${path}" fill="${tone.line}" stroke="${ink}" stroke-width="${line * 2}" stroke-linejoin="round"${part && ` clip-path="${part}"`}/>`;
  return (
    `<g><defs>${partClip}${bodyClip}${broadBlur}${thinBlur}${gradient}</defs>${line ? outline : ''}${flat(path, fill)}` +
    `<g clip-path="${body}">${inside}${crescent(-0.55, -0.75, tone.deep, shade, broad)}` +
    `${crescent(-0.22, -0.25, tone.rim, rim, thin)}${crescent(0.3, 0.42, tone.pale, glow, thin)}</g>${over}</g>`
  );
}

export interface Cluster extends Shading {
  /** Width of the line between two shapes, 0 for none. */
  seam?: number;
}

/** Several shapes that share one outline: fingers, petals, hair, clouds. Colours are taken in turn. */
export function cluster(shapes: readonly Points[], colors: Color | readonly Color[], shading: Cluster = {}): Svg {
  const { seam = 2.4, line = 3, ink, inside, over = '' } = shading;
  const all = typeof colors === 'string' ? [colors] : colors;
  const tone = ramp(all[0]!);
  const paths = shapes.map(pathOf);
  const bodies = paths.map((shape, i) => {
    const lit = vol(shape, all[i % all.length]!, { ...shading, line: 0, inside: i ? '' : inside, over: '' });
    return (seam ? stroke(shape, tone.deep, seam) : '') + lit;
  });
  const outline = flat(
    paths.join(''),
    tone.line,
    `stroke="${ink ?? tone.line}" stroke-width="${line * 2}" stroke-linejoin="round"`,
  );
  return `<g>${outline}${bodies.join('')}${over}</g>`;
}

/** A small lit ball: bolts, beads, noses, berries. */
export const bead = (x: number, y: number, radius: number, color: Color, shading: Shading = {}): Svg =>
  vol(ellipse(x, y, radius), color, { soft: Math.max(2, radius * 0.4), line: 2.4, ...shading });
