/*
 * Draws badges and patterns in a given colour. The patterns work in two steps: a colour picks the
 * ink and yields a function, which later gets the torso's half width, height and slide and returns
 * the SVG. Heights are mostly fractions of `h`, measured up from y 0, so the patterns follow
 * torsos of other sizes.
 */
import { type Color, ellipse, flat, poly, rrect, type Svg, scatter, star, stroke } from '../draw';
import type { OnTorso } from './look';

// What clothes show: small drawings, and patterns for the whole torso.

export const fiveStar = (x: number, y: number, r: number, color: Color): Svg => flat(star(5, r, r * 0.45, x, y), color);

/**
 * The outer arc runs three quarters round, from the top by the left to the right; the inner one
 * returns with 0.75 of the radius. Below about 0.71 it could no longer span the two ends.
 */
export const moon = (x: number, y: number, r: number, color: Color): Svg =>
  flat(`M${x} ${y - r}A${r} ${r} 0 1 0 ${x + r} ${y}A${r * 0.75} ${r * 0.75} 0 1 1 ${x} ${y - r}Z`, color);

/**
 * For a torso 62 high the buttons sit at y -38.4, -24.8 and -11.2.
 */
export const buttons = (x: number, h: number, color: Color): Svg =>
  scatter('0.62, 0.4, 0.18', (k) => flat(ellipse(x, -h * k, 3), color));

/** What an open coat shows, from the neck to a point on the breast. */
export const neckline = (f: number, h: number, color: Color, right = 12): Svg =>
  flat(poly(`${f - 12} ${-h - 4}, ${f + right} ${-h - 4}, ${f} ${-h * 0.3}`), color);

export const PRINTS = {
  // Gives an empty drawing, so a caller can treat it like the other prints.
  plain: () => () => '',
  // Runs 20 past the torso on both sides, so that the ends of the lines lie beyond its edge.
  hoops: (color) => (w, h) => scatter('0.72, 0.42, 0.12', (k) => stroke(`M${-w - 20} ${-h * k}H${w + 20}`, color, 8)),
  tie: (color) => (_w, h, f) =>
    flat(
      poly([
        [f - 5, -h + 6],
        [f + 7, -h + 6],
        [f + 4, -h * 0.66],
        [f + 9, -h * 0.26],
        [f + 1, -h * 0.1],
        [f - 7, -h * 0.26],
        [f - 2, -h * 0.66],
      ]),
      color,
    ),
  // Ignores the torso's measures: the dots keep their fixed places on any figure.
  dots: (color) => () =>
    scatter('-22 -46, -4 -30, 16 -46, 24 -20, -20 -14, 6 -8', (x, y) => flat(ellipse(x, y, 5), color)),
  zip: (color) => (_w, h, f) =>
    stroke(`M${f} ${-h}V9`, color, 4) +
    flat(rrect(f - 22, -h * 0.34, 15, 12, 3) + rrect(f + 9, -h * 0.34, 15, 12, 3), color, 'opacity=".6"'),
  sash: (color) => (w, h) => stroke(`M${-w} ${-h}L${w} 0`, color, 11),
  checks: (color) => (_w, h, f) =>
    scatter('-24, -8, 8, 24', (x) => stroke(`M${x + f} ${-h}V0`, color, 3.5)) +
    scatter('0.75, 0.5, 0.25', (k) => stroke(`M-50 ${-h * k}H50`, color, 3.5)),
} satisfies Record<string, (color: Color) => OnTorso>;
