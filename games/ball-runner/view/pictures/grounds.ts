// Five grounds, seen from above. They have no colours of their own, since the colour of the moment runs over them. The
// player looks along them, almost from the height of the ball: whatever shall be recognised is longer than it is wide.

/** Part of a ground. 0 is deep shadow, 1 the colour of the moment, 2 white paint. */
export type Patch = readonly [light: number, path: string];

/** So many lanes are on a picture. x is 0 in the middle of the road, y grows ahead, and its end meets its beginning. */
export const GROUND = { wide: 8, long: 20 } as const;
const { wide, long } = GROUND;

/** Half the road, and where its kerb ends. */
const [EDGE, KERB] = [2.5, 2.86];
const LANES = [-2, -1, 0, 1, 2];
const SEAMS = [-1.5, -0.5, 0.5, 1.5];

const count = <T>(to: number, make: (index: number) => T): T[] => Array.from({ length: to }, (_, i) => make(i));
const all = (to: number, make: (index: number) => string): string => count(to, make).join('');

const box = (x: number, y: number, w: number, h: number): string => `M${x} ${y}h${w}v${h}h${-w}Z`;
const oval = (x: number, y: number, rx: number, ry: number): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
/** On both sides of the road. */
const beside = (x: number, y: number, w: number, h: number): string => box(x, y, w, h) + box(-x - w, y, w, h);
/** The same at several places, given as 'x y, x y'. */
const at = (places: string, draw: (x: number, y: number) => string): string =>
  places
    .split(', ')
    .map((place) => draw(...(place.split(' ').map(Number) as [number, number])))
    .join('');

const arrow = (x: number, y: number): string => `M${x - 0.07} ${y}h.14v1.3h.17l-.24 .9l-.24 -.9h.17Z`;
const chevron = (x: number, y: number): string => `M${x - 0.36} ${y}l.36 1l.36 -1v.8l-.36 1l-.36 -1Z`;

/** Painted on the lanes: here balls roll. */
const face = (x: number, y: number): string =>
  `${oval(x, y, 0.36, 0.72)}M${x - 0.3} ${y}a.3 .6 0 1 1 .6 0a.3 .6 0 1 1 -.6 0Z` +
  oval(x - 0.12, y + 0.16, 0.05, 0.14) +
  oval(x + 0.12, y + 0.16, 0.05, 0.14) +
  `M${x - 0.17} ${y - 0.16}q.17 -.3 .34 0h-.06q-.11 -.16 -.22 0Z`;

const crack = (x: number, y: number): string =>
  `M${x} ${y}l.16 .5l-.2 .34l.14 .6l-.1 .5l.17 -.5l-.13 -.58l.2 -.36l-.16 -.5Z`;

/** Where the rain runs off. */
const drains: readonly Patch[] = [
  [0.3, [4.6, 14.6].map((y) => beside(2.08, y, 0.3, 0.9)).join('')],
  [0.72, [4.7, 4.98, 5.26, 14.7, 14.98, 15.26].map((y) => beside(2.11, y, 0.24, 0.14)).join('')],
];

const manhole = (x: number, y: number): Patch[] => [
  [0.34, oval(x, y, 0.36, 0.6)],
  [1.3, oval(x, y + 0.03, 0.32, 0.54)],
  [0.66, oval(x, y - 0.01, 0.3, 0.5)],
  [0.4, all(3, (i) => box(x - 0.2, y - 0.27 + i * 0.22, 0.4, 0.09))],
];

/** Water that mirrors the sky. */
function puddle(x: number, y: number): Patch[] {
  const water = (more: number): string =>
    oval(x, y, 0.34 + more, 0.62 + 2 * more) +
    oval(x + 0.2, y + 0.5, 0.22 + more, 0.4 + 2 * more) +
    oval(x - 0.22, y - 0.42, 0.2 + more, 0.3 + 2 * more);
  return [
    [1.24, water(0.03)],
    [0.62, water(0)],
    [0.72, oval(x + 0.03, y - 0.1, 0.24, 0.4)],
    [1.6, oval(x - 0.1, y + 0.3, 0.12, 0.1) + oval(x + 0.2, y + 0.62, 0.09, 0.07)],
  ];
}

/** What one only sees as it rushes by. */
const speck = (i: number): string =>
  oval(((i * 0.618) % 1) * 4.8 - 2.4, ((i * 0.7549) % 1) * 19.6 + 0.2, 0.008 + (i % 3) * 0.005, 0.03 + (i % 4) * 0.015);
const grit: readonly Patch[] = [
  [0.72, all(170, (i) => speck(i))],
  [1.04, all(130, (i) => speck(i + 200))],
];

interface Look {
  readonly rough?: boolean;
  /** The lanes in turn. */
  readonly lanes: readonly [number, number];
  readonly kerb: readonly [number, number];
  /** How many pairs of stripes the kerb has. */
  readonly stripes: number;
  /** How long the lines between the lanes are, and how long the gaps. */
  readonly lines: readonly [number, number];
  readonly drawing: readonly Patch[];
}

function ground({ rough, lanes, kerb, stripes, lines: [line, gap], drawing }: Look): readonly Patch[] {
  const stripe = long / stripes;
  const period = line + gap;
  return [
    [0.4, box(-wide / 2, 0, wide, long)],
    // Slabs of the pavement, each with a light edge.
    [0.72, all(long, (y) => beside(KERB + 0.1, y, 0.96, 0.93))],
    [0.6, all(long, (y) => beside(KERB + 0.13, y, 0.93, 0.87))],
    // Below the lamps.
    [0.84, [5, 15].map((y) => oval(3.4, y, 0.62, 1.5) + oval(-3.4, y, 0.62, 1.5)).join('')],
    [1.06, [5, 15].map((y) => oval(3.4, y, 0.4, 0.95) + oval(-3.4, y, 0.4, 0.95)).join('')],
    [lanes[0], box(-EDGE, 0, 2 * EDGE, long)],
    [lanes[1], box(-1.5, 0, 1, long) + box(0.5, 0, 1, long)],
    ...(rough ? grit : []),
    ...drawing,
    [
      0.5,
      all(Math.round(long / period), (i) =>
        SEAMS.map((x) => box(x - 0.055, i * period - 0.08, 0.11, line + (gap && 0.08))).join(''),
      ),
    ],
    [1.72, all(Math.round(long / period), (i) => SEAMS.map((x) => box(x - 0.032, i * period, 0.064, line)).join(''))],
    // A gutter, the kerb, and the light on its edge.
    [0.45, beside(EDGE - 0.1, 0, 0.1, long)],
    [kerb[0], beside(EDGE, 0, KERB - EDGE, long)],
    [kerb[1], all(stripes, (i) => beside(EDGE, i * stripe, KERB - EDGE, stripe / 2))],
    [1.9, beside(EDGE, 0, 0.04, long)],
    [0.3, beside(KERB, 0, 0.07, long)],
  ];
}

const street = ground({
  rough: true,
  lanes: [0.86, 0.8],
  kerb: [1.75, 0.5],
  stripes: 10,
  lines: [1.5, 1],
  drawing: [
    // Where the road has been mended.
    [0.68, box(-1.42, 3.1, 0.84, 2.4) + box(0.62, 12.2, 0.8, 1.5)],
    [0.74, box(-1.39, 3.14, 0.78, 2.3) + box(0.65, 12.24, 0.74, 1.4)],
    // A crossing.
    [1.34, all(10, (i) => box(-2.34 + i * 0.48, 16.4, 0.26, 1.8))],
    [1.34, at('-2 8.2, 0 8.2, 2 8.2, -1 0.6, 1 0.6', arrow)],
    [1.34, at('-1 14.6, 1 10', face)],
    [0.56, at('0.1 1.4, 1.9 11.2, -2.2 5.6, 0.2 12.6', crack)],
    ...drains,
    ...manhole(1, 5.2),
    ...manhole(-2, 13.6),
    ...puddle(2.05, 3.2),
    ...puddle(-0.95, 11.6),
  ],
});

/** Chevrons, a chequered line, and what tyres have left. */
const track = ground({
  rough: true,
  lanes: [0.84, 0.8],
  kerb: [1.85, 0.35],
  stripes: 8,
  lines: [20, 0],
  drawing: [
    [1.6, box(-EDGE, 0.9, 2 * EDGE, 1.8)],
    [
      0.34,
      all(30, (i) =>
        (i + Math.floor(i / 10)) % 2 ? box(-EDGE + (i % 10) / 2, 0.9 + Math.floor(i / 10) * 0.6, 0.5, 0.6) : '',
      ),
    ],
    [1.28, at('-2 4.6, -2 6, 0 4.6, 0 6, 2 4.6, 2 6, -1 9, -1 10.4, 1 9, 1 10.4', chevron)],
    [1.28, at('-2 13.4, -2 14.8, 0 13.4, 0 14.8, 2 13.4, 2 14.8, -1 17, -1 18.4, 1 17, 1 18.4', chevron)],
    [0.58, 'M-1.3 8.2q.1 2.4 .9 4.6h.12q-.7 -2.2 -.86 -4.6ZM-.8 8.2q.1 2.4 .9 4.6h.12q-.7 -2.2 -.86 -4.6Z'],
    [0.58, 'M1.7 17.4q-.1 -1.6 .3 -3.6h.12q-.36 2 -.26 3.6ZM2.16 17.4q-.1 -1.6 .3 -3.6h-.1q-.36 2 -.34 3.6Z'],
  ],
});

/** Tiles that light up in turn. */
const danceFloor = ground({
  lanes: [0.5, 0.5],
  kerb: [1.8, 0.95],
  stripes: 10,
  lines: [20, 0],
  drawing: count(50, (i) => [LANES[i % 5]!, Math.floor(i / 5)] as const).flatMap(([x, row]): Patch[] => {
    const light = [0.78, 1.02, 0.88, 1.2][(x * 3 + 6 + row * 2 + (row >> 1)) % 4]!;
    const y = row * 2;
    return [
      [light + 0.3, box(x - 0.44, y + 0.06, 0.88, 1.88)],
      [light, box(x - 0.4, y + 0.06, 0.8, 1.78)],
      [light + 0.1, `M${x - 0.4} ${y + 0.7}l.8 .7v.4l-.8 -.7Z`],
    ];
  }),
});

/** Polished boards with the marks of a bowling alley. */
const alley = ground({
  lanes: [0.88, 0.84],
  kerb: [0.62, 0.4],
  stripes: 4,
  lines: [20, 0],
  drawing: [
    [0.76, all(20, (i) => (i % 3 ? '' : box(-EDGE + i / 4, 0, 0.25, long)))],
    [0.95, all(20, (i) => (i % 3 === 1 ? box(-EDGE + i / 4, 0, 0.25, long) : ''))],
    [0.58, all(20, (i) => box(-EDGE + i / 4, 0, 0.014, long) + box(-EDGE + i / 4, (i * 8.3) % 19, 0.25, 0.07))],
    [0.5, all(20, (i) => oval(-EDGE + i / 4 + 0.125, ((i * 8.3) % 19) + 0.3, 0.022, 0.05))],
    [1.4, LANES.flatMap((x) => [9, 18].map((y) => `M${x - 0.2} ${y - Math.abs(x)}h.4l-.2 1.7Z`)).join('')],
    [1.4, LANES.map((x) => oval(x, 13, 0.07, 0.16) + oval(x, 3.5, 0.07, 0.16)).join('')],
  ],
});

/** The tracks of a zombie that drags its feet. */
const foot = (x: number, y: number): string =>
  `M${x - 0.13} ${y}q.13 -.3 .26 0q.06 .5 .1 1q.04 .6 -.22 .62q-.3 0 -.26 -.6q.06 -.5 .12 -1.02Z` +
  [-0.2, -0.09, 0.02, 0.12, 0.21]
    .map((dx, i) => oval(x + dx, y + 1.84 + [0, 0.1, 0.1, 0.02, -0.1][i]!, 0.05, 0.11))
    .join('');

const footprints = ground({
  rough: true,
  lanes: [0.86, 0.81],
  kerb: [1.7, 0.45],
  stripes: 10,
  lines: [1.5, 1],
  drawing: [
    ...drains,
    [0.56, at('0.2 2.4, -0.3 7.6, 1.2 11', crack)],
    ...puddle(-2, 5.4),
    ...puddle(1, 15.2),
    [1.18, at('-1.2 1.06, -0.8 4.06, -1.2 7.06, -0.8 10.06, -1.2 13.06, -0.8 16.06', foot)],
    [0.5, at('-1.2 1, -0.8 4, -1.2 7, -0.8 10, -1.2 13, -0.8 16', foot)],
    [1.18, at('1.8 3.06, 2.2 6.06, 1.8 9.06, 2.2 12.06, 1.8 16.06', foot)],
    [0.5, at('1.8 3, 2.2 6, 1.8 9, 2.2 12, 1.8 16', foot)],
    ...manhole(0, 11.5),
  ],
});

export const grounds: readonly (readonly Patch[])[] = [street, track, danceFloor, alley, footprints];
