/*
 * Draws the promotional picture of the race as one string of vector shapes, from the sky down to
 * the ball in front. Places are shares of the width and height, while the things on them grow with
 * a common factor `k`, so the scene fits wide and narrow formats. Nothing is sorted by depth:
 * whatever comes later in the string covers what came before.
 */
import { ball } from '../kit/balls';
import { at, type Color, flat, poly, rrect, type Svg, scatter, soft, spark, stroke } from '../kit/draw';
import { sky } from '../kit/scene';
import { INK } from '../kit/ui/ink';
import { pinkDiamond } from '../kit/ui/money';
import { rays } from '../kit/ui/panels';
import { crates } from './crates';
import { skins } from './skins';
import { tower } from './town';

/** A crate that stands on (0, 0), seen from the middle of the road. */
function crate(look: 0 | 1, side: 1 | -1): Svg {
  // With `side` 1 the left wall shows and the lid leans left, which suits a crate on the right
  // half of the road; -1 mirrors both. Lid and wall share the far corner at -48 -98, so their
  // numbers must change together. The front comes last and hides the seams.
  const [lid, wall]: readonly Color[] = look ? ['#a8f0ff', '#1f78b8'] : ['#ffdc8a', '#b8581c'];
  const line = `stroke="${INK}" stroke-width="4" stroke-linejoin="round"`;
  return (
    soft(0, 2, 66, 14, '#1b0b35', 0.6) +
    flat(
      poly([
        [-40, -80],
        [40, -80],
        [40 - side * 16 - 8, -98],
        [-40 - side * 16 + 8, -98],
      ]),
      lid!,
      line,
    ) +
    flat(
      poly([
        [-side * 40, -80],
        [-side * 40, 0],
        [-side * 56 + side * 2, -22],
        [-side * 56 + side * 8, -98],
      ]),
      wall!,
      line,
    ) +
    at([-40, -80, 80 / 256], crates[look]!.svg) +
    stroke(rrect(-40, -80, 80, 80, 2), INK, 3)
  );
}

/**
 * From left to right across the trail, which divides its width by six: another number of colours
 * needs another divisor there.
 */
const RAINBOW = ['#ff4d5e', '#ff9a2a', '#ffe04a', '#5ad84a', '#3ab8ff', '#a06aff'];

/** The race on one picture; the road goes on below height `h`. */
export function runner(w: number, h: number, size: number): Svg {
  // Pictures that are not clearly wider than high get smaller things, so that they don't crowd the
  // road.
  const k = w > h * 1.5 ? size : size * 0.74;
  const horizon = h * 0.27;
  /** A strip of the road between two shares of its half width, from one depth to another: 0 far, 1 near. */
  const strip = (from: number, to: number, far: number, near: number, color: string): Svg => {
    // Depth 1 lies at 1.5 times the height, below the picture. At the lower edge itself the depth
    // is about 0.59, and half the road is 0.06 + 0.74 * 0.59, about 0.5 of the width: there it
    // just fills the picture.
    const point = (side: number, depth: number): readonly [number, number] => [
      w * 0.5 + side * (w * 0.06 + w * 0.74 * depth),
      horizon + (h * 1.5 - horizon) * depth,
    ];
    return flat(poly([point(from, far), point(to, far), point(to, near), point(from, near)]), color);
  };
  const kerbs = Array.from({ length: 14 }, (_, i) => {
    // Squares shorten the stripes towards the horizon: the first covers 1/196 of the depth, the
    // last 27/196.
    const [far, near] = [(i / 14) ** 2, ((i + 1) / 14) ** 2];
    const color = i % 2 ? '#ffffff' : '#7a4fe0';
    return strip(-1.1, -1, far, near, color) + strip(1, 1.1, far, near, color);
  });
  const lanes = [-1, -0.6, -0.2, 0.2, 0.6].map((from, i) =>
    strip(from, from + 0.4, 0, 1, i % 2 ? '#a44ee8' : '#b763f4'),
  );
  const trail = RAINBOW.map((color, i) => {
    // Shares from -0.5 to 0.5; each stripe starts where the one before it ends, at the ball as
    // well as below.
    const [from, to] = [i / 6 - 0.5, (i + 1) / 6 - 0.5];
    const [x, y] = [w * 0.5, h * 0.66];
    return flat(
      poly([
        [x + from * 62 * k, y],
        [x + to * 62 * k, y],
        [x + to * 190 * k, h * 1.5],
        [x + from * 190 * k, h * 1.5],
      ]),
      color,
    );
  });
  const street = (side: 1 | -1): Svg =>
    [
      [0.17, 0.5, 3, 5, '#6a48b8'],
      [0.27, 0.72, 3, 6, '#57399f'],
      [0.43, 1.06, 4, 7, '#472c88'],
    ]
      .map(([out, scale, columns, rows, color], i) => {
        const [grown, width] = [(scale as number) * k, 12 + (columns as number) * 32];
        // `x` is the left edge of a tower. On the left side its width is taken off, so that the
        // edge facing the road is equally far from the middle on both sides.
        const x = w * 0.5 + side * w * (out as number) - (side < 0 ? width * grown : 0);
        const foot = horizon + h * 0.05 * i;
        return at(
          [x, foot - (26 + (rows as number) * 40) * grown * 0.86, grown],
          tower(columns as number, (rows as number) + 4, color as Color, i * 3 + side + 1),
        );
      })
      .join('');
  // The second crate on the left is raised by 27, about 80 * 0.34, and so stands on the first. The
  // diamonds are placed in percent of the picture. The highest index into `skins` is 35, so that
  // list needs at least 36 entries.
  return (
    sky(w, h * 1.5, '#2b1a72', '#7a3ad0', '#ff78c0', '#5a2a9c') +
    at([w / 2, horizon, k], rays(330, '#ffd0f0', 16, 0.6)) +
    flat(rrect(0, horizon, w, h * 1.6), '#4a2788') +
    street(-1) +
    street(1) +
    lanes.join('') +
    kerbs.join('') +
    soft(w / 2, horizon + 4 * k, 150 * k, 26 * k, '#ffd0f0', 0.8) +
    at([w * 0.4, h * 0.4, k * 0.34], crate(0, -1)) +
    at([w * 0.4, h * 0.4 - 27 * k, k * 0.34], crate(0, -1)) +
    at([w * 0.63, h * 0.44, k * 0.46], crate(1, 1)) +
    scatter('50 30 .2, 51 35 .28', (x, y, scale) => at([(x * w) / 100, (y * h) / 100, k * scale], pinkDiamond(64))) +
    at([w * 0.25, h * 0.56, k * 0.56], ball(skins[5]!, 62)) +
    at([w * 0.75, h * 0.6, k * 0.66], ball(skins[35]!, 62)) +
    at([w * 0.89, h * 0.98, k * 1.06], crate(0, 1)) +
    at([w * 0.1, h * 0.84, k * 0.9], ball(skins[32]!, 62)) +
    `<g opacity=".85">${trail.join('')}</g>` +
    at([w * 0.5, h * 0.6, k * 1.14], ball(skins[0]!, 74)) +
    spark(w * 0.36, h * 0.4, 9 * k) +
    spark(w * 0.67, h * 0.74, 8 * k)
  );
}
