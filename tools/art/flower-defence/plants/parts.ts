import { plantClips } from '../../../../games/flower-defence/rules/clips';
import {
  at,
  type Color,
  cluster,
  cord,
  clip as cutTo,
  ellipse,
  flat,
  type Point,
  ramp,
  type Svg,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { type PlantBone, plant as rigged } from '../../kit/plants/rig';

// Every plant of this garden is a flower with an animal in its name, and looks like both. It faces left.
// Plots lie 105 pixels apart, 57 on a phone. So the head is two thirds of everything.

/** So much smaller than drawn are they on the board: the widest of them is 120 wide there. */
const SIZE = 0.88;

interface Gaze {
  iris: Color;
  level: Level;
  ink?: Color;
  size?: number;
}

/** Large and dark with two lights: what is left of an eye on a phone. */
const eye = (rx: number, ry: number, iris: Color, ink: Color): Svg =>
  vol(ellipse(0, 0, rx, ry), '#ffffff', {
    line: 2.2,
    soft: 3,
    shade: 0.3,
    ink,
    inside:
      flat(ellipse(-rx * 0.2, 0.8, rx * 0.78, ry * 0.82), ramp(iris).deep) +
      flat(ellipse(-rx * 0.2, ry * 0.34, rx * 0.6, ry * 0.44), ramp(iris).light) +
      flat(ellipse(-rx * 0.2, 0, rx * 0.46, ry * 0.54), '#24102c'),
  }) +
  flat(ellipse(-rx * 0.42, -ry * 0.36, rx * 0.32, ry * 0.27), '#ffffff') +
  flat(ellipse(rx * 0.16, ry * 0.42, rx * 0.15), '#ffffff', 'opacity=".9"');

/** Both eyes of a face that looks to the left: the far one is narrower. Brows come with the years. */
export function gaze(x: number, y: number, { iris, level, ink = '#3a1a2e', size = 1 }: Gaze): Svg {
  const stern = [0, 0, 0, 10, 16][level]!;
  return at(
    [x, y, size],
    at([-22, 0.5], eye(6.6, 10.6, iris, ink)) +
      eye(9.2, 11.8, iris, ink) +
      (level > 2
        ? at([0, -13.5, 1, -stern], stroke('M-8.5 0L8 0', ink, 5)) +
          at([-22, -12, 1, stern], stroke('M-5 0L5 0', ink, 5))
        : ''),
  );
}

/** The same on a head, for a blink. */
export const eyes = (x: number, y: number, size: number, look: Gaze): Piece => [
  'eyes',
  at([0, 0, size], gaze(0, 0, look)),
  x * size,
  y * size,
];

export const blush = (x: number, y: number, size = 1): Svg => soft(x, y, 10 * size, 7 * size, '#ff4f6a', 0.7);

/** A broad leaf that lies on the ground, seen from the side. */
export function blade(x: number, y: number, length: number, w: number, turn: number, color: Color): Svg {
  const shape: Point[] = [
    [0, 0, 0.3],
    [w, -length * 0.4],
    [w * 0.5, -length * 0.82],
    [0, -length, 0.1],
    [-w * 0.7, -length * 0.72],
    [-w * 0.9, -length * 0.3],
  ];
  const vein = stroke(`M0 -5Q${w * 0.2} ${-length * 0.5} 0 ${-length * 0.8}`, ramp(color).pale, 2.2, 'opacity=".55"');
  return at([x, y, 1, turn], vol(shape, color, { soft: 5, sun: turn, inside: vein }));
}

/** Leaves around the foot, `pairs` on each side. */
export const tuft = (color: Color, pairs: 1 | 2 | 3, size = 1): Svg => {
  const all = [
    [3, -1, 29, 9, 84],
    [7, -3, 36, 9, 66],
    [3, -4, 34, 8, 40],
  ] as const;
  return at(
    [0, 0, size],
    all
      .slice(0, pairs)
      .reverse()
      .map(([x, y, length, w, turn]) => blade(-x, y, length, w, -turn, color) + blade(x, y, length, w, turn, color))
      .join(''),
  );
};

/** Light behind the highest of a family. */
export const halo = (x: number, y: number, r: number, color: Color): Svg => soft(x, y, r, r, color, 0.75);

/** A ring of metal with a highlight. */
export const hoop = (x: number, y: number, rx: number, ry: number, color: Color): Svg =>
  cord(ellipse(x, y, rx, ry), color, 4, '#3a1a2e', 8) + stroke(`M${x - rx * 0.7} ${y - ry * 0.7}l2 -2`, '#ffffff', 2.4);

export const inside = cutTo;

/** A little cloud, as heavenly plants have it. */
export const cloud = (x: number, y: number, size: number, color: Color = '#fff6fb'): Svg =>
  at(
    [x, y, size],
    cluster([ellipse(-17, 0, 12, 9), ellipse(16, 1, 13, 9), ellipse(0, -6, 14, 11), ellipse(0, 3, 16, 8)], color, {
      soft: 5,
      seam: 0,
      shade: 0.4,
      ink: '#6a4a8a',
    }) + flat(ellipse(-3, -9, 5, 3), '#ffffff'),
  );

const PARENT: Readonly<Record<PlantBone, PlantBone | 'hip'>> = {
  root: 'hip',
  body: 'hip',
  tail: 'body',
  head: 'body',
  eyes: 'head',
  jaw: 'head',
  muzzle: 'head',
  crest: 'head',
  ear: 'head',
};

/** A drawing on a bone, where the bone's joint lies on its parent, and a name where the bone has several. */
export type Piece = readonly [bone: PlantBone, svg: Svg, x?: number, y?: number, name?: string];

/** Where shots leave: a place on a bone. */
type Muzzle = readonly [bone: PlantBone, x: number, y: number];

/** A plant with its two movements, from its pieces, from back to front. Empty ones are left out. */
export function plant(pieces: readonly Piece[], [bone, x, y]: Muzzle): Actor {
  const { ms, loop, labels } = plantClips.attack;
  return rigged({
    looks: 'left',
    parts: pieces.map(([bone, svg, x = 0, y = 0, name]) => ({
      ...(name && { name }),
      bone,
      parent: PARENT[bone],
      x,
      y,
      svg,
    })),
    size: SIZE,
    points: { loc1: { bone, x, y } },
    attack: { ms, loop, labels: Object.fromEntries(labels.map(({ name, at }) => [name, at])) },
  });
}

/** The same for pieces that all grow together: the first one of a bone says for all where its joint lies. */
export function creature(size: number, pieces: readonly Piece[], [bone, x, y]: Muzzle): Actor {
  const grown = pieces.map(([bone, svg], index): Piece => {
    const first = pieces.findIndex(([other]) => other === bone);
    const [, , x = 0, y = 0] = pieces[first]!;
    // What holds no shape is empty, however it was moved.
    const drawing = /<(path|ellipse)/.test(svg) ? at([0, 0, size], svg) : '';
    return [bone, drawing, x * size, y * size, first === index ? bone : `${bone}${index}`];
  });
  return plant(grown, [bone, x * size, y * size]);
}

/** Where the head sits: on the ground, or on a body. */
export const neckOf = (level: Level): number => by(level, -14, -28, -30, -31);

/** A figure that sits. The child is mostly head. */
export const torso = (level: Level, color: Color, inside: Svg = ''): Svg =>
  at(
    [0, 0, level > 1 ? 1 : 0.72],
    vol('0 -36, 21 -28, 27 -8, 18 2, -16 2, -24 -8, -18 -28', color, { soft: 8, inside }),
  );

/** The pale front of a body that looks to the left. */
export const bib = (color: Color): Svg => flat('-26 -30, -6 -32, 2 -14, -8 6, -28 4', color);

/** The eyes, for a blink. */
export const look = (x: number, y: number, level: Level, iris: Color, size = 1): Piece => [
  'eyes',
  gaze(0, 0, { iris, level, size }),
  x,
  y,
];
