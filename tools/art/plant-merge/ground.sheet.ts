/*
 * Draws four battle backdrops, a road and a garden each for desert and city, as SVG strings
 * stacked from back to front. The road pictures lay ground, tracks, haze, a far view and props
 * over each other; the gardens do the same with lawn, flowers and hedges. Far views, rows of props
 * and paving are built once as constants when the module loads and are then handed in. Chance
 * comes from generators with fixed seeds, so shapes stay the same from run to run as long as the
 * order of the draws does.
 */
import { seeded } from '#engine/seams/random';
import {
  at,
  type Color,
  clip,
  ellipse,
  fade,
  flat,
  gradient,
  mix,
  type Point,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  stroke,
  veil,
} from '../kit/draw';
import { bone, flower, type GroundLook, grassTuft, ground, grounds } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import type { Sheet } from '../kit/sheet';

/** Wide enough for every window; the field's 640 lie in the middle. */
const [W, H] = [900, 960];
const LANE = 108;
/**
 * Centres the five lanes: (900 - 540) / 2 = 180, so they cover 180 to 720.
 */
const LEFT = (W - 5 * LANE) / 2;

/** A beaten track with ragged edges. */
function track(lane: number, color: Color): Svg {
  // A seed for each lane gives neighbouring tracks different edges.
  const random = seeded(lane + 3);
  const side = (x: number, down: boolean): Point[] => {
    // Fifteen points 72 apart run from -20 to 988, past both ends of the picture, and each strays
    // up to 6.5 sideways.
    const points = Array.from({ length: 15 }, (_, i): Point => [x + (random() - 0.5) * 13, -20 + i * 72]);
    // The second side must run upwards, or the outline would cross itself instead of closing
    // around the track.
    return down ? points : points.reverse();
  };
  const x = LEFT + lane * LANE;
  return flat([...side(x + 10, true), ...side(x + LANE - 10, false)], color, 'opacity=".5"');
}

/** Tall windows look as far as this, and a little over it. */
const HORIZON = 284;

const sky = (above: Color, below: Color): Svg => {
  const [paint, definition] = gradient([
    [0, above, 1],
    [1, below, 1],
  ]);
  // The definition has to go out together with the shape whose paint refers to it. The sky reaches
  // down to 334, below the ridge that later cuts it off, so no gap opens there.
  return definition + flat(rrect(0, 0, W, HORIZON + 50), paint);
};

const cloud = (x: number, y: number, size: number): Svg =>
  at(
    [x, y, size],
    flat(ellipse(-34, 4, 26, 13) + ellipse(0, -4, 34, 20) + ellipse(34, 4, 28, 14), '#ffffff', 'opacity=".85"'),
  );

interface Road {
  readonly look: GroundLook;
  readonly paving?: Svg;
  readonly lane: Color;
  readonly haze: Color;
  readonly distance: Svg;
  /** What stands along both edges. */
  readonly edges: Svg;
}

/** Where the monsters come down: five tracks out of the far distance. */
function road({ distance, edges, haze, lane, look, paving = '' }: Road): Svg {
  const [paint, definition] = veil(haze, '0 .85, .35 .35, 1 0');
  const tracks = [0, 1, 2, 3, 4].map((i) => track(i, lane)).join('');
  // The ridge wavers between 284 and 298. The sides and top of this outline lie outside the
  // picture, so stroking it shows only the ridge line.
  const crest = smooth(
    `-20 ${HORIZON + 14}, 160 ${HORIZON + 4}, 340 ${HORIZON + 12}, 560 ${HORIZON}, 760 ${HORIZON + 10}, 920 ${HORIZON + 2}, 920 -40 .1, -20 -40 .1`,
  );
  // The haze covers ground and tracks from 284 down to 614. The far view comes after it and so
  // stays clear, and the edge props come last because they stand in front of the ridge.
  return (
    ground(look, W, H) +
    paving +
    fade(0.8, tracks) +
    definition +
    at([0, HORIZON], flat(rrect(0, 0, W, 330), paint)) +
    clip(crest, distance) +
    stroke(crest, '#ffffff', 3, 'opacity=".45"') +
    edges
  );
}

const pyramid = (x: number, high: number, color: Color): Svg => {
  // At 300 the foot is lower than the points of the ridge, so the clip hides it.
  const foot = HORIZON + 16;
  // A height of 118 gives a half of about 124: the lit face runs from x - 124 to x + 37, and the
  // darker one takes the rest.
  const half = high * 1.05;
  return (
    flat(
      poly([
        [x - half, foot],
        [x, foot - high],
        [x + half * 0.3, foot],
      ]),
      color,
    ) +
    flat(
      poly([
        [x + half * 0.3, foot],
        [x, foot - high],
        [x + half, foot],
      ]),
      mix(color, '#a8603a', 0.35),
    )
  );
};

const pyramids: Svg =
  sky('#79c8f2', '#fff0c8') +
  soft(610, 126, 90, 90, '#fffbe0', 1) +
  flat(ellipse(610, 126, 34), '#fff6b8') +
  cloud(220, 92, 1) +
  cloud(470, 48, 0.8) +
  cloud(720, 176, 0.7) +
  pyramid(390, 74, '#f2c98a') +
  pyramid(250, 118, '#f6cf8c') +
  pyramid(680, 104, '#f4cb8a');

const tower = (x: number, high: number, wide: number, i: number): Svg => {
  const foot = HORIZON + 16;
  // Two columns of windows, with a row for each full 22 of height. A height of 70 gives 3 rows and
  // 6 places; with i = 0 the remainders are 0, 2, 4, 1, 3, 0, so places 0, 1, 3 and 5 are lit.
  const windows = Array.from({ length: Math.floor(high / 22) * 2 }, (_, k): string =>
    (k * 7 + i) % 5 < 3
      ? rrect(x + 9 + (k % 2) * (wide / 2 - 4), foot - high + 10 + Math.floor(k / 2) * 22, 10, 12, 2)
      : '',
  ).join('');
  return (
    flat(rrect(x, foot - high, wide, high + 4, 3), i % 2 ? '#9a8ad8' : '#8878c8') +
    flat(windows, '#ffe9a0', 'opacity=".9"')
  );
};

/**
 * The three lists run in step by index, so a new tower needs an entry in each. Starts and widths
 * are matched to leave 6 between neighbours: 120 + 50 is 170, and the next begins at 176.
 */
const skyline: Svg =
  sky('#8fb4f4', '#ffdcea') +
  cloud(330, 70, 1) +
  cloud(640, 110, 0.8) +
  [120, 176, 236, 300, 372, 440, 500, 566, 640, 702, 760]
    .map((x, i) =>
      tower(
        x,
        [70, 118, 88, 58, 104, 76, 126, 64, 96, 134, 80][i]!,
        [50, 54, 58, 66, 62, 54, 60, 68, 56, 52, 60][i]!,
        i,
      ),
    )
    .join('');

/**
 * Lower in the picture means nearer, so things are sorted by y and nearer ones painted over
 * farther ones. The spread makes a copy first, because sort works in place.
 */
const both = (things: readonly (readonly [x: number, y: number, size: number, thing: Svg])[]): Svg =>
  [...things]
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, size, thing]) => at([x, y, size], thing))
    .join('');

// Only the outer 50 of the field are free; what stands there may look in by half.
const desert = both([
  [136, 330, 0.74, props.deadTree()],
  [770, 300, 0.72, props.tomb()],
  [120, 452, 0.7, props.tomb()],
  [776, 470, 0.76, props.cactus()],
  [138, 610, 0.78, props.cactus()],
  [774, 640, 0.66, props.rock()],
  [126, 768, 0.66, props.rock()],
  [768, 806, 0.72, props.tomb()],
  [146, 884, 0.5, props.cactus()],
  [60, 520, 0.8, props.cactus()],
  [840, 560, 0.8, props.deadTree()],
  [40, 720, 0.8, props.tomb()],
  [850, 760, 0.8, props.cactus()],
  [756, 560, 1.2, bone()],
  [150, 690, 1.2, bone()],
  [758, 890, 1, grassTuft('#b7a452')],
]);

const city = both([
  [128, 320, 0.8, props.lamp()],
  [772, 350, 0.74, props.rock()],
  [126, 480, 0.62, props.hedge()],
  [774, 520, 0.8, props.lamp()],
  [122, 640, 0.62, props.bench()],
  [778, 690, 0.62, props.hedge()],
  [128, 800, 0.8, props.lamp()],
  [778, 850, 0.62, props.bench()],
  [50, 560, 0.8, props.tree()],
  [850, 620, 0.8, props.tree()],
]);

/** Paving for the city: slabs a little different from each other. */
const slabs = Array.from({ length: 13 * 8 }, (_, i) => {
  // Thirteen columns are needed because odd rows shift left by 36: their last slab still ends at
  // 898 of 900. Rows 4 to 11 cover 338 down to 1006.
  const [column, row] = [i % 13, 4 + Math.floor(i / 13)];
  const random = seeded(i + 11);
  return flat(
    rrect(column * 72 - (row % 2) * 36 + 2, row * 84 + 2, 68, 80, 7),
    mix('#c6c0d0', '#aaa2ba', random()),
    'opacity=".5"',
  );
}).join('');

/** A garden with one field of mown lawn for every plant. */
function garden(color: Color, petals: readonly Color[]): Svg {
  const tone = ramp(color);
  const random = seeded(9);
  const fields = Array.from({ length: 5 * 9 }, (_, i): string => {
    // Columns -2 to 6 reach from -36 to 936, past both picture edges. A negative odd sum leaves
    // -1, which still counts as true, so the chequer goes on unbroken to the left.
    const [row, column] = [Math.floor(i / 9), (i % 9) - 2];
    return (row + column) % 2 ? '' : rrect(LEFT + column * LANE, -62 + row * 106, LANE, 106, 4);
  }).join('');
  // The first row of fields runs from -62 to 44, so -9 is its middle, and each stripe follows the
  // centre of its row.
  const stripes = Array.from({ length: 5 }, (_, row) =>
    stroke(`M0 ${-9 + row * 106}H${W}`, tone.dark, 46, 'opacity=".07"'),
  ).join('');
  const things = Array.from({ length: 110 }, (_, i) => {
    // Position and size share one generator, so another draw in between would move everything
    // after it. Every fourth thing is a flower.
    const [x, y] = [random() * W, random() * 420];
    const thing = i % 4 ? grassTuft(mix(color, tone.dark, 0.55)) : flower(petals[i % petals.length]!);
    return at([x, y, 0.7 + random() * 0.3], thing);
  });
  const bushes = scatter('108 120 .52, 796 150 .62, 96 262 .52, 806 300 .62, 120 392 .52, 786 404 .62', (x, y, size) =>
    at([x, y, size], props.hedge()),
  );
  // Painted after the flowers, to darken them too, but before the hedges, which stay bright.
  const shade = soft(W / 2, 12, W * 0.7, 34, '#1f4a3a', 0.6);
  return (
    flat(rrect(0, 0, W, 420), color) +
    flat(fields, mix(color, tone.light, 0.85)) +
    stripes +
    things.join('') +
    shade +
    bushes
  );
}

export default {
  apart: true,
  scale: 1.5,
  quality: 76,
  pictures: {
    'shamo_road@1.5x.webp': {
      svg: road({
        look: grounds.desert,
        lane: '#f6dca4',
        haze: '#fff0c4',
        distance: pyramids,
        edges: desert,
      }),
      w: W,
      h: H,
    },
    'dushi_road@1.5x.webp': {
      svg: road({
        look: { ...grounds.street, patches: ['#b2acba', '#c1bcc8'] },
        paving: slabs,
        lane: '#c9c4d2',
        haze: '#e0d4ff',
        distance: skyline,
        edges: city,
      }),
      w: W,
      h: H,
    },
    'shamo_land@1.5x.webp': { svg: garden('#86cf5c', ['#ffffff', '#ffe05a', '#ffb3c7']), w: W, h: 420 },
    'dushi_land@1.5x.webp': { svg: garden('#74c49a', ['#ffffff', '#d0b0ff', '#a0e0ff']), w: W, h: 420 },
  },
} satisfies Sheet;
