import { seeded } from '#engine/seams/random';
import { at, type Color, define, ellipse, flat, mix, ramp, rrect, type Svg } from '../draw';
import { INK } from './ink';

export interface Lettering {
  /** One for all characters, or one for each. */
  colors?: Color | readonly Color[];
  /** How far the ends hang below the middle. */
  bend?: number;
  /** How far characters lean. */
  turn?: number;
  gap?: number;
  /** Width of the pale edge as a share of the size; narrower where characters have many strokes. */
  rim?: number;
  /** Factors for single characters. */
  sizes?: readonly number[];
}

/** One character around its middle, as layers from back to front: outline, thick side, pale rim, lit face with gloss. */
function letter(character: string, size: number, color: Color, rim: number): Svg[] {
  const tone = ramp(color);
  const text = (dy: number, paint: string, width: number): Svg =>
    `<text y="${(size * (0.36 + dy)).toFixed(1)}" text-anchor="middle" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${paint}" stroke="${paint}" stroke-width="${(size * width).toFixed(1)}" stroke-linejoin="round">${character}</text>`;
  const colors = [tone.light, mix(tone.light, color, 0.5), color, mix(color, tone.dark, 0.75)];
  const stops = colors.map((stop, i) => `<stop offset="${[0, 0.48, 0.54, 1][i]}" stop-color="${stop}"/>`);
  const [fill, gradient] = define(
    (id) =>
      `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${-size * 0.42}" x2="0" y2="${size * 0.42}">${stops.join('')}</linearGradient>`,
  );
  const [shape, cut] = define((id) => `<clipPath id="${id}">${text(0, '#000', 0)}</clipPath>`);
  const gloss = flat(ellipse(0, -size * 0.4, size * 0.8, size * 0.24), '#fff', 'opacity=".3"');
  return [
    [0.14, 0.07, 0].map((dy) => text(dy, INK, rim + 0.13)).join(''),
    text(0.1, tone.deep, rim) + text(0.05, tone.deep, rim),
    text(0, '#fffdf0', rim),
    `<defs>${gradient}${cut}</defs>${text(0, tone.dark, 0.03)}${text(0, fill, 0)}<g clip-path="${shape}">${gloss}</g>`,
  ];
}

/** A big word for moments and logos, its middle at (x, y): every character stands for itself, on a thick body. */
export function lettering(x: number, y: number, word: string, size: number, look: Lettering = {}): Svg {
  const { colors = '#ffb31f', bend = size * 0.12, turn = 5, gap = 1.02, rim = 0.19, sizes = [] } = look;
  const palette = typeof colors === 'string' ? [colors] : colors;
  const characters = [...word];
  const widths = characters.map((c, i) => size * (sizes[i] ?? 1) * gap * (/[ -~×]/.test(c) ? 0.6 : 1));
  const whole = widths.reduce((sum, width) => sum + width, 0);
  let left = -whole / 2;
  const drawn = characters.map((character, i) => {
    const middle = left + widths[i]! / 2;
    left += widths[i]!;
    const side = (2 * middle) / whole; // -1 at the left end, 1 at the right
    const lean = side * turn + (i % 2 ? 1.5 : -1.5);
    return letter(character, size * (sizes[i] ?? 1), palette[i % palette.length]!, rim).map((layer) =>
      at([middle, bend * side * side, 1, lean], layer),
    );
  });
  // Layer by layer, so that no outline covers its neighbour's face.
  return at([x, y], [0, 1, 2, 3].flatMap((layer) => drawn.map((layers) => layers[layer])).join(''));
}

const PAPER: Color[] = ['#ffcf3f', '#ff5a7a', '#46c8ff', '#7fe04a', '#c77dff'];

/** Paper snippets over an area whose middle stays free. */
export function confetti(w: number, h: number, count = 46, seed = 3): Svg {
  const random = seeded(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y, scale, turn] = [random() * w, random() * h, 0.7 + random() * 0.6, random() * 180];
    const isFree = Math.hypot((x - w / 2) / (w * 0.3), (y - h / 2) / (h * 0.3)) < 1;
    return isFree
      ? ''
      : at([x, y, scale, turn], flat(i % 3 ? rrect(-7, -4, 14, 8, 2) : ellipse(0, 0, 5), PAPER[i % 5]!));
  }).join('');
}
