import { at, type Color, flat, poly, type Svg, smooth, soft, stroke, vol } from './draw';

// Details that guns, plants and rewards share.

/** A short white line along an upper edge. */
export const shine = (x: number, y: number, width: number, opacity = 0.7): Svg =>
  stroke(`M${x} ${y}h${width}`, '#ffffff', 3.4, `opacity="${opacity}"`);

export const gem = (x: number, y: number, r: number, color: Color): Svg =>
  soft(x, y, r * 3, r * 3, color, 0.55) +
  at(
    [x, y, r / 10],
    vol(poly('-10 0, -5 -9, 5 -9, 10 0, 0 11'), color, {
      line: 24 / r,
      soft: 3,
      over: flat(poly('-5 -7, 1 -7, -2 0'), '#ffffff', 'opacity=".75"'),
    }),
  );

/** A splinter of ice that grows from (x, y). */
export function crystal(
  x: number,
  y: number,
  length: number,
  half: number,
  turn: number,
  color: Color = '#7fe6ff',
): Svg {
  const [l, w] = [length, half];
  const bright = poly([
    [-w, 0],
    [-w * 0.8, -l * 0.66],
    [0, -l],
    [-w * 0.1, 0],
  ]);
  const shape = poly([
    [-w, 0],
    [-w * 0.8, -l * 0.66],
    [0, -l],
    [w * 0.9, -l * 0.6],
    [w, 0],
  ]);
  return at(
    [x, y, 1, turn],
    vol(shape, color, { soft: 4, line: 2.6, inside: flat(bright, '#ffffff', 'opacity=".45"') }),
  );
}

/** A flame 42 high, from its edge to its core. */
export function flame(
  x: number,
  y: number,
  scale: number,
  turn = 0,
  colors: readonly Color[] = ['#ff5a2a', '#ffb02e', '#fff0a0'],
): Svg {
  const tongue = smooth('0 0, -9 -7, -10 -18, -18 -30 .1, -5 -27, 0 -42 .1, 6 -28, 16 -32 .1, 11 -16, 9 -6');
  const edge = stroke(tongue, '#7a1d2b', 4);
  return at(
    [x, y, scale, turn],
    edge + colors.map((color, i) => at([0, 0, 1 - i * 0.27], flat(tongue, color))).join(''),
  );
}

/** Rows of scales, each row shifted by half a scale, from the upper left at (x, y). */
export const scales = (
  x: number,
  y: number,
  columns: number,
  rows: number,
  color: Color,
  width = 15,
  height = 12,
): Svg =>
  Array.from({ length: columns * rows }, (_, i) => {
    const row = Math.floor(i / columns);
    const left = x + (i % columns) * width + (row % 2) * (width / 2);
    return stroke(`M${left} ${y + row * height}q${width / 2} 9 ${width - 1} 0`, color, 3);
  }).join('');
