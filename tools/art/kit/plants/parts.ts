import {
  at,
  type Color,
  ellipse,
  flat,
  mirrored,
  mix,
  type Point,
  poly,
  ramp,
  rrect,
  type Svg,
  soft,
  stroke,
  vol,
} from '../draw';
import { brightEye } from '../figures/bright-eye';

// What shooting plants are made of. Their feet are at (0, 0), they are about 130 high and shoot upwards.

/** 1 is small and friendly, 4 has gold and a jewel. */
export type Level = 1 | 2 | 3 | 4;

/** What a plant has at level 1, 2, 3 and 4. */
export const by = <T>(level: Level, ...four: readonly [T, T, T, T]): T => four[level - 1]!;

/** Higher levels are a little larger. */
export const grown = (level: Level, ...layers: Svg[]): Svg => at([0, 0, 0.86 + level * 0.05], layers.join(''));

/** Wood, silver, gold: the bands around muzzles from level 2 on. */
export const TRIM: Readonly<Record<Level, Color | undefined>> = {
  1: undefined,
  2: '#c98f57',
  3: '#dfe7f5',
  4: '#ffcf3f',
};

export function leaf(x: number, y: number, length: number, w: number, turn: number, color: Color): Svg {
  const l = length;
  const shape: Point[] = [
    [0, 0, 0.3],
    [w * 0.9, -l * 0.35],
    [w * 0.5, -l * 0.8],
    [0, -l, 0.1],
    [-w * 0.75, -l * 0.7],
    [-w, -l * 0.3],
  ];
  const vein = stroke(`M0 -4Q${w * 0.15} ${-l * 0.5} 0 ${-l * 0.84}`, ramp(color).deep, 2.4, 'opacity=".7"');
  return at([x, y, 1, turn], vol(shape, color, { soft: 6, sun: turn }) + vein);
}

/** A petal that starts at a distance from its joint. */
export const petal = (length: number, w: number, from: number, color: Color): Svg =>
  vol(
    mirrored([
      [-w * 0.5, -from],
      [-w, -from - length * 0.55],
      [0, -from - length, 0.6],
    ]),
    color,
    { soft: 6 },
  );

/** A tube that points up, seen a little from above. */
export function spout(
  x: number,
  y: number,
  turn: number,
  r: number,
  length: number,
  color: Color,
  level: Level,
  bore: Color = '#3a1430',
): Svg {
  const lip = r * 0.32;
  const l = length;
  const tube: Point[] = [
    [-r, 0, 0.3],
    [-r * 0.92, -l * 0.6],
    [-r - lip, -l, 0.2],
    [r + lip, -l, 0.2],
    [r * 0.92, -l * 0.6],
    [r, 0, 0.3],
  ];
  const band: Point[] = [
    [-r * 0.98, -l * 0.46, 0.2],
    [0, -l * 0.36],
    [r * 0.98, -l * 0.46, 0.2],
    [r * 1.02, -l * 0.7, 0.2],
    [0, -l * 0.6],
    [-r * 1.02, -l * 0.7, 0.2],
  ];
  const trim = TRIM[level];
  return at(
    [x, y, 1, turn],
    vol(tube, color, { soft: 7, sun: turn }) +
      (trim ? vol(band, trim, { soft: 4, line: 2.6 }) : '') +
      vol(ellipse(0, -l, r + lip + 1, (r + lip) * 0.44), ramp(color).light, { soft: 4 }) +
      flat(ellipse(0, -l, r * 0.86, r * 0.3), bore) +
      flat(ellipse(0, -l + r * 0.12, r * 0.6, r * 0.15), mix(bore, '#ff9a5a', 0.35)),
  );
}

const MOUTHS = {
  smile: (ink) => stroke('M-7 15Q0 22 7 15', ink, 3.4),
  open: () =>
    vol('-8 14 .3, 0 15.5, 8 14 .3, 4 23, -4 23', '#7d2440', {
      line: 2.4,
      soft: 2,
      inside: flat(ellipse(0, 24, 5, 4), '#ff8a9a'),
    }),
  grit: (ink) =>
    vol(rrect(-9, 14, 18, 8.5, 4), '#fffaf0', { line: 2.6, soft: 2 }) + stroke('M-3 15V21.5M3 15V21.5', ink, 1.6),
  smirk: (ink) => stroke('M-7 17Q3 21 9 13', ink, 3.4),
  fang: (ink) =>
    stroke('M-9 15Q0 20 9 15', ink, 3.2) +
    flat(
      poly('-6 16.5, -1 18, -4 23') + poly('6 16.5, 1 18, 4 23'),
      '#fff',
      `stroke="${ink}" stroke-width="1.4" stroke-linejoin="round"`,
    ),
  oh: () => vol(ellipse(0, 18.5, 4.6, 5.4), '#7d2440', { line: 2.4, soft: 2 }),
  grin: (ink) =>
    vol('-13 13 .3, 0 15, 13 13 .3, 7 24, -7 24', '#7d2440', {
      line: 2.6,
      soft: 2,
      inside: flat(rrect(-14, 12, 28, 5.4), '#ffffff') + flat(ellipse(0, 25, 7, 4), '#ff8a9a'),
      ink,
    }),
  /** Swallows what comes too near. */
  maw: (ink) =>
    vol('-24 12 .4, -8 9 | 18 30, 0 37, -18 30', '#6a1838', {
      line: 3,
      soft: 3,
      ink,
      inside: flat(ellipse(0, 36, 12, 8), '#ff7a9a'),
    }) +
    flat(
      poly('-19 11, -10 10, -13.5 20') +
        poly('-7 9.5, 3 9.5, -2 19') +
        poly('6 9.5, 16 10.5, 12 20') +
        poly('-12 33, -4 36, -9 26') +
        poly('5 36, 13 33, 9 26'),
      '#fffaf0',
      `stroke="${ink}" stroke-width="1.6" stroke-linejoin="round"`,
    ),
} satisfies Record<string, (ink: Color) => Svg>;
export type PlantMouth = keyof typeof MOUTHS;
export type PlantMouths = readonly [PlantMouth, PlantMouth, PlantMouth, PlantMouth];

interface Face {
  level: Level;
  /** One for all levels, or one for each. */
  mouth: PlantMouth | PlantMouths;
  iris: Color;
  ink?: Color;
  /** Half width and half height of an eye, and its distance from the middle. */
  eyes?: readonly [rx: number, ry: number, gap: number];
}

/** Eyes, brows that get sterner with the level, blush and a mouth. */
export function face(x: number, y: number, scale: number, o: Face): Svg {
  const { level, iris, ink = '#3a1a2e', eyes: [rx, ry, gap] = [8.5, 11, 14] } = o;
  const mouth = typeof o.mouth === 'string' ? o.mouth : by(level, ...o.mouth);
  const anger = by(level, 0, 1.5, 4, 6);
  const eye = brightEye(0, 0, rx, ry, iris, ink, 0.12);
  const top = -ry - 4.5;
  const brows = `M${-gap - 9} ${top - anger * 0.3}L${-gap + 7} ${top + anger}M${gap + 9} ${top - anger * 0.3}L${gap - 7} ${top + anger}`;
  return at(
    [x, y, scale],
    soft(-gap - 8, 11, 9, 6, '#ff5a6a', 0.65) +
      soft(gap + 8, 11, 9, 6, '#ff5a6a', 0.65) +
      at([-gap, 0], eye) +
      at([gap, 0, -1, 0, 1], eye) +
      (level > 1 ? stroke(brows, ink, 4.4) : '') +
      MOUTHS[mouth](ink),
  );
}

/** Leaves around the foot, more with each level. */
export function skirt(color: Color, level: Level): Svg {
  const pairs = [
    [3, -4, 30, 11, 104],
    [8, -6, 40, 13, 82],
    [5, -5, 36, 12, 52],
  ] as const;
  const shown = { 1: [1], 2: [2, 1], 3: [2, 1, 0], 4: [2, 1, 0] }[level];
  return shown
    .map((i) => {
      const [x, y, length, w, turn] = pairs[i]!;
      return leaf(-x, y, length + level * 2, w, -turn, color) + leaf(x, y, length + level * 2, w, turn, color);
    })
    .join('');
}

/** The jewel of level 4. */
export const jewel = (x: number, y: number, color: Color, level: Level): Svg =>
  level < 4
    ? ''
    : at(
        [x, y],
        vol(poly('-8 0, 0 -9.2, 8 0, 0 9.2'), color, {
          line: 2.4,
          soft: 3,
          over: flat(poly('-4.8 -.8, -.4 -6.4, -.4 -.8'), '#fff', 'opacity=".8"'),
        }),
      );
