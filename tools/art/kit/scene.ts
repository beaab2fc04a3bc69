import { at, type Color, flat, flip, gradient, rrect, type Svg, shadow, smooth, vol } from './draw';
import type { Puppet } from './figures/parts';
import { type Angles, pose } from './figures/rig';

// What whole pictures are put together from: skies, hills, figures in good poses.

export function sky(w: number, h: number, ...colors: Color[]): Svg {
  const [paint, definition] = gradient(colors);
  return definition + flat(rrect(0, 0, w, h), paint);
}

/** Ground from a wavy edge at `y` down to `bottom`; `bend` is how high its middle lies. */
export const hill = (w: number, y: number, bend: number, bottom: number): string =>
  smooth([
    [-30, y, 0.2],
    [w / 2, y - bend],
    [w + 30, y, 0.2],
    [w + 30, bottom, 0.2],
    [-30, bottom, 0.2],
  ]);

/** Poses that look alive in a still picture. */
export const POSES = {
  stepLeft: {
    torso: -12,
    head: 10,
    jaw: [4, 0, 3],
    armB: 84,
    foreB: 4,
    armF: 56,
    foreF: 18,
    legB: -30,
    footB: 12,
    legF: 34,
    footF: -30,
  },
  stepRight: {
    torso: -6,
    head: 4,
    jaw: [0, 0, 5],
    armB: 70,
    foreB: 14,
    armF: 72,
    foreF: 8,
    legB: 30,
    footB: -28,
    legF: -28,
    footF: 10,
  },
  /** Both arms up, towards the viewer. */
  grab: { torso: -4, head: 8, jaw: [4, 0, 5], armB: 60, foreB: 20, armF: -50, foreF: -20 },
  /** Both hands on the gun. */
  aim: {
    torso: 3,
    head: -4,
    armB: 54,
    foreB: 30,
    armF: 22,
    foreF: 62,
    gun: 3,
    legB: 20,
    legF: -18,
    footB: -20,
    footF: 18,
  },
} as const satisfies Record<string, Angles<string>>;

/** A figure with its shadow, its feet at (x, y). Figures look to the left unless turned. */
export const stand = (
  figure: Puppet,
  x: number,
  y: number,
  scale: number,
  angles: Angles<string> = {},
  turned = false,
): Svg => {
  const body = shadow(58) + pose(figure, angles);
  return at([x, y, scale], turned ? flip(body) : body);
};

/** The head of a figure with all that it wears, for badges and small pictures. */
export const headOf = ({ parts }: Puppet): Svg =>
  parts
    .filter(({ name }) => name === 'jaw' || name === 'head' || name === 'hat')
    .map(({ svg }) => svg)
    .join('');

/** Wooden boards with grain, clipped by a shape. */
export function boards(shape: string, [x, y, w, h]: readonly [number, number, number, number], color: Color): Svg {
  return vol(shape, color, { soft: 8, line: 4, inside: planks(x, y, w, h) });
}

const planks = (x: number, y: number, w: number, h: number): Svg =>
  Array.from({ length: Math.ceil(h / 32) }, (_, row) => {
    const top = y + row * 32;
    const grain = [0, 1, 2, 3].map((i) => {
      const left = x + ((i * 173 + row * 67) % w);
      return `M${left} ${top + 16}h${20 + ((i * 37 + row * 11) % 40)}`;
    });
    return (
      flat(rrect(x, top, w, 31), row % 2 ? '#c98349' : '#d08c50') +
      flat(rrect(x, top + 29.5, w, 3), '#8f5230') +
      flat(rrect(x, top, w, 2), '#e8aa6c') +
      `<path d="${grain.join('')}" stroke="#b06f3c" stroke-width="2" stroke-linecap="round"/>`
    );
  }).join('');
