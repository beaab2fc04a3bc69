/** A colour of the kit, always written as #rrggbb. */
export type Color = `#${string}`;

/** The tones of one body. Only `base` is chosen; the others follow from it. */
export interface Ramp {
  readonly pale: Color;
  readonly light: Color;
  readonly base: Color;
  readonly dark: Color;
  readonly deep: Color;
  readonly line: Color;
  readonly rim: Color;
}

type Triple = [number, number, number];

const linear = (c: number): number => (c <= 0.04045 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4);
const gamma = (c: number): number => (c <= 0.0031308 ? 12.92 * c : 1.055 * c ** (1 / 2.4) - 0.055);
const between = (low: number, value: number, high: number): number => Math.min(high, Math.max(low, value));

function channels(color: Color): Triple {
  if (color.length !== 7) throw new Error(`Not a colour of six digits: ${color}`);
  const n = Number.parseInt(color.slice(1), 16);
  return [n >> 16, (n >> 8) & 255, n & 255];
}

const write = (rgb: Triple): Color => `#${rgb.map((v) => Math.round(v).toString(16).padStart(2, '0')).join('')}`;

/** Lightness 0 to 1, chroma and hue in degrees, in OKLCH: equal steps there look equal. */
function toLch(color: Color): Triple {
  const [r, g, b] = channels(color).map((v) => linear(v / 255)) as Triple;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const light = 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s;
  const x = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const y = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return [light, Math.hypot(x, y), ((Math.atan2(y, x) * 180) / Math.PI + 360) % 360];
}

function toRgb(light: number, chroma: number, hue: number): Triple {
  const x = chroma * Math.cos((hue * Math.PI) / 180);
  const y = chroma * Math.sin((hue * Math.PI) / 180);
  const l = (light + 0.3963377774 * x + 0.2158037573 * y) ** 3;
  const m = (light - 0.1055613458 * x - 0.0638541728 * y) ** 3;
  const s = (light - 0.0894841775 * x - 1.291485548 * y) ** 3;
  return [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
}

function fromLch(light: number, chroma: number, hue: number): Color {
  const l = between(0, light, 1);
  let rgb = toRgb(l, chroma, hue);
  // Outside the screen's colours: less chroma, the same light and hue.
  for (let c = chroma, i = 0; i < 24 && rgb.some((v) => v < -0.001 || v > 1.001); i++) {
    c *= 0.93;
    rgb = toRgb(l, c, hue);
  }
  return write(rgb.map((v) => 255 * gamma(between(0, v, 1))) as Triple);
}

/** The hue turned towards another one, by so many degrees at most. */
function drift(hue: number, target: number, most: number): number {
  const way = ((target - hue + 540) % 360) - 180;
  return (hue + between(-most, way, most) + 360) % 360;
}

export function mix(from: Color, to: Color, amount: number): Color {
  const [a, b] = [channels(from), channels(to)];
  return write(a.map((v, i) => v * (1 - amount) + b[i]! * amount) as Triple);
}

/**
 * Light drifts to yellow, shade to violet and stays saturated; the line is very dark violet, never black.
 * Grey shadows are what makes drawings look cheap.
 */
export function ramp(color: Color): Ramp {
  const [l, c, h] = toLch(color);
  const grey = c < 0.03;
  const shade = grey ? 290 : h;
  return {
    pale: fromLch(Math.min(0.97, l + 0.17), c * 0.62, drift(h, 100, 16)),
    light: fromLch(Math.min(0.95, l + 0.085), c * 0.98, drift(h, 95, 12)),
    base: color,
    dark: fromLch(l - 0.12, grey ? 0.03 : c, drift(shade, 300, 16)),
    deep: fromLch(l - 0.24, grey ? 0.045 : c * 0.92, drift(shade, 300, 30)),
    line: fromLch(Math.min(0.3, 0.13 + l * 0.16), Math.min(0.07, 0.03 + c * 0.35), drift(grey ? 300 : h, 310, 45)),
    rim: fromLch(Math.min(0.93, l + 0.1), Math.max(0.05, c * 0.8), drift(h, 250, 50)),
  };
}
