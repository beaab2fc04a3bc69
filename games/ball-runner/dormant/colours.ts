import type { Random } from '#engine/seams/random';

/** Without leading zeros: what comes out is no colour of a style sheet where a part is below 16. */
const hex = (parts: readonly number[]): string => `#${parts.map((part) => part.toString(16)).join('')}`;

/** What `MathUtil` does with colours and lists. */
export const leftovers = (random: Random) => {
  const randomColorValue = (): number => Math.ceil(255 * random());
  return {
    randomColorValue,
    randomColor: () => hex([randomColorValue(), randomColorValue(), randomColorValue()]),
    getColor: (r: number, g: number, b: number) => hex([r, g, b].map(Math.ceil)),
    vec4ToHexStr: ({ x, y, z, w }: { x: number; y: number; z: number; w: number }) =>
      hex([x, y, z, w].map((part) => Math.floor(255 * part))),
    stringToArray: (text: string) => text.split(',').map((piece) => Number.parseInt(piece, 10)),
  };
};

/** Not set as long as its parts are -1. */
export class Color {
  r = -1;
  g = -1;
  b = -1;
}

/** Four rows of five: how much of red, green, blue and alpha goes into each of them, and what is added. */
type Matrix = readonly number[];

const tint = (r: number, g: number, b: number): Matrix =>
  [r, g, b, 255].flatMap((part, row) => Array.from({ length: 5 }, (_, column) => (column === row ? part / 255 : 0)));

function spliceColor(colour: number): Color {
  return Object.assign(new Color(), {
    r: Math.floor(colour / 65536),
    g: Math.floor(colour / 256) % 256,
    b: colour % 256,
  });
}

function colorFilterNone(colour: number): Matrix {
  const { r, g, b } = spliceColor(colour);
  return tint(r, g, b);
}

/** Multiplies pictures with colours. */
export const ColorTool = {
  spliceColor,
  colorFilterNone,
  /** From `to` at 0 to `from` at 1. */
  colorFilter(from: number, to: number, way: number): Matrix {
    const [a, b] = [spliceColor(from), spliceColor(to)];
    const between = (part: 'r' | 'g' | 'b'): number => b[part] + (a[part] - b[part]) * way;
    return tint(between('r'), between('g'), between('b'));
  },
  blueGreenFilte: () => colorFilterNone(0x4ff9ff),
  purpleFilte: () => colorFilterNone(0xde5fda),
};
