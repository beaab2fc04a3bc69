import { type Color, ellipse, flat, mirrored, poly, ramp, rrect, type Svg, stroke, vol } from '../../kit/draw';
import { bore, type Tube } from './parts';

// Barrels of the later families. Each ends in a mouth of its own, which tells them apart on the smallest button.

const ring = (y: number, wide: number, high: number, color: Color): Svg =>
  vol(rrect(-wide, y - high / 2, 2 * wide, high, high / 2), color, { soft: 2.4, line: 2.4 });

const shaft = (r: number, l: number, color: Color): Svg =>
  vol(rrect(-r, -l, 2 * r, l + 3, 3), color, {
    soft: r * 0.5,
    inside: stroke(`M${-r * 0.4} ${-l}V0`, ramp(color).pale, 3, 'opacity=".6"'),
  });

/** The horn of a brass band. */
export const horn = ({ r, length: l, color, metal }: Tube): Svg =>
  vol(
    mirrored([
      [-r * 0.62, 3, 0.3],
      [-r * 0.58, -l * 0.55],
      [-r * 1.35, -l, 0.2],
    ]),
    color,
    { soft: 5 },
  ) +
  ring(-l * 0.34, r * 0.8, 7, metal) +
  bore(-l, r * 1.4, ramp(color).pale, '#7a2a10');

/** A cob from which the grains fly, with its husk around it. */
export const cob = ({ r, length: l, color, metal }: Tube): Svg => {
  const grains = Array.from({ length: 6 }, (_, row) =>
    [-0.66, 0, 0.66].map((x) => ellipse(x * r, -l + 5 + row * 8, r * 0.3, 3.4)).join(''),
  ).join('');
  const husk = (side: number): Svg =>
    vol(
      [
        [side * r * 0.2, 4, 0.3],
        [side * (r + 2), -l * 0.2],
        [side * (r + 7), -l * 0.68, 0.1],
        [side * r * 0.5, -l * 0.3],
      ],
      metal,
      { soft: 3, line: 2.4 },
    );
  return (
    vol(rrect(-r, -l, 2 * r, l + 3, r * 0.5), color, { soft: r * 0.5, inside: flat(grains, ramp(color).pale) }) +
    husk(-1) +
    husk(1) +
    bore(-l, r + 1, '#fff2b0', '#7a4a10')
  );
};

/** Out of a tuft of pointed leaves. */
export const tufted = ({ r, length: l, color, metal }: Tube): Svg => {
  const blade = (x: number, y: number, lean: number): string =>
    poly([
      [x - 4, y],
      [x + lean, y - 19],
      [x + 4, y],
    ]);
  const row = (y: number, wide: number): string =>
    [-1, -0.4, 0.4, 1].map((side) => blade(side * wide, y, side * 9)).join('');
  return (
    shaft(r * 0.9, l, color) +
    vol(row(-l * 0.36, r * 0.9), '#4aa85a', { soft: 2, line: 2.4 }) +
    vol(row(-l * 0.08, r), '#6cc24a', { soft: 2, line: 2.4 }) +
    ring(-l * 0.84, r + 2.5, 8, metal) +
    bore(-l, r + 1.5, '#ffe9a0', '#5a3a10')
  );
};

/** A pepper with its tip cut off: it glows inside. */
export const burner = ({ r, length: l, color, metal }: Tube): Svg =>
  vol(
    mirrored([
      [-r * 1.05, 3, 0.3],
      [-r * 1.12, -l * 0.3],
      [-r * 0.78, -l, 0.2],
    ]),
    color,
    { soft: 5, inside: stroke(`M${-r * 0.5} ${-l * 0.8}V${-l * 0.2}`, '#ffffff', 3.4, 'opacity=".6"') },
  ) +
  ring(-l * 0.66, r * 0.98, 6, metal) +
  ring(-l * 0.46, r * 1.08, 6, metal) +
  bore(-l, r * 0.9, '#fff0a0', '#ff5a1f');

/** A link of lotus root, with all its holes. */
export const root = ({ r, length: l, color, metal }: Tube): Svg => {
  const holes = [0, 60, 120, 180, 240, 300]
    .map((turn) => ellipse(Math.sin(turn / 57.3) * r * 0.66, -l - Math.cos(turn / 57.3) * r * 0.3, r * 0.2, r * 0.12))
    .join('');
  return (
    vol(
      mirrored([
        [-r * 0.7, 3, 0.3],
        [-r * 1.12, -l * 0.3],
        [-r * 0.74, -l * 0.56],
        [-r * 1.1, -l, 0.3],
      ]),
      color,
      { soft: 5 },
    ) +
    ring(-l * 0.56, r * 0.9, 7, metal) +
    vol(ellipse(0, -l, r * 1.14, r * 0.54), '#fff4e4', { soft: 3, line: 2.8 }) +
    flat(holes + ellipse(0, -l, r * 0.26, r * 0.14), '#6a3a5a')
  );
};
