import {
  at,
  type Color,
  clip,
  ellipse,
  flat,
  type Points,
  ramp,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../kit/draw';

// Faces for balls, in degrees around the middle of the front. They are seen from afar and in a roll: few, large parts.

const INK = '#2a1030';

export interface EyeLook {
  readonly iris?: Color;
  readonly white?: Color;
  /** The colour of the lid, and how far it hangs: 0 open to 1 shut. */
  readonly skin?: Color;
  readonly lid?: number;
  readonly tilt?: number;
  readonly look?: readonly [x: number, y: number];
}

export function eye(x: number, y: number, r: number, options: EyeLook = {}): Svg {
  const { iris = '#e8702a', white = '#fff3d2', skin, lid = 0.3, tilt = 0, look = [0, 0.08] } = options;
  const [dx, dy] = [look[0] * r, look[1] * r];
  const ball =
    flat(ellipse(0, 0, r), white) +
    flat(ellipse(r * 0.1, r * 0.5, r * 0.9, r * 0.45), '#e6bfa8', 'opacity=".5"') +
    flat(ellipse(dx, dy, r * 0.54), iris) +
    flat(ellipse(dx, dy + r * 0.14, r * 0.4, r * 0.34), ramp(iris).light, 'opacity=".7"') +
    flat(ellipse(dx, dy, r * 0.29), '#1a0818') +
    flat(ellipse(dx - r * 0.2, dy - r * 0.22, r * 0.15), '#ffffff');
  const low = -r + 2 * r * lid;
  const cover: Points = [
    [-r * 1.5, -r * 1.6, 0.1],
    [r * 1.5, -r * 1.6, 0.1],
    [r * 1.2, low, 0.3],
    [0, low + r * 0.16],
    [-r * 1.2, low, 0.3],
  ];
  const hanging = skin ? at([0, 0, 1, tilt], flat(cover, skin) + stroke(smooth(cover), INK, r * 0.16)) : '';
  return at([x, y], flat(ellipse(0, 0, r + r * 0.17), INK) + clip(ellipse(0, 0, r), ball + hanging));
}

/** A wide mouth with single teeth, given as 'x y width height, …'; a tooth with a negative height stands below. */
export function mouth(x: number, y: number, w: number, h: number, teeth: string): Svg {
  const shape = smooth([
    [-w / 2, -h * 0.42, 0.4],
    [0, -h * 0.28],
    [w / 2, -h * 0.42, 0.4],
    [w * 0.32, h * 0.46],
    [-w * 0.32, h * 0.46],
  ]);
  const row = scatter(teeth, (left, top, wide, high) =>
    flat(
      [
        [left, top, 0.2],
        [left + wide, top, 0.2],
        [left + wide * 0.86, top + high, 0.5],
        [left + wide * 0.14, top + high, 0.5],
      ],
      '#fff6de',
      `stroke="${INK}" stroke-width="1.6"`,
    ),
  );
  const inside = flat(shape, '#6a1838') + flat(ellipse(0, h * 0.42, w * 0.26, h * 0.3), '#f0688a');
  return at([x, y], clip(shape, inside + row) + stroke(shape, INK, 3.4));
}

export const brow = (x: number, y: number, w: number, turn: number, color: Color = INK): Svg =>
  at(
    [x, y, 1, turn],
    flat(
      [
        [-w / 2, -2.4, 0.4],
        [w / 2, -3.6, 0.4],
        [w / 2, 3.6, 0.4],
        [-w / 2, 2.4, 0.4],
      ],
      color,
    ),
  );

export const nose = (x: number, y: number, w: number, h: number, color: Color): Svg =>
  vol(ellipse(x, y, w, h), color, { soft: w * 0.5, line: 2, ink: INK });
