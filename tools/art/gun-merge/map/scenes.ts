/*
 * Seven grounds are painted here, each by a function that turns the corners of the walkable area
 * into one picture around the origin. The order of the joined strings is the order of painting:
 * surroundings over the whole view, then edge bands from wide to narrow, then the walkable ground,
 * and last a row of things along its rim. Edges, rims and strewn scenery follow the corners
 * through the outline helpers, but houses, paths and many single things have fixed coordinates and
 * have to be moved by hand if a map changes shape. Fixed seeds steer the scatter.
 */
import { seeded } from '#engine/seams/random';
import {
  at,
  type Color,
  clip,
  cord,
  ellipse,
  flat,
  mix,
  type Point,
  poly,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  star,
  stroke,
  vol,
} from '../../kit/draw';
import {
  clover,
  flower,
  type GroundLook,
  grassTuft,
  grounds,
  ground as natural,
  pebble,
} from '../../kit/ground/ground';
import { props } from '../../kit/ground/props';
import { still } from '../../kit/render';
import { icon } from '../../kit/ui/icon';
import { along, grown, isInside, type Place, strewn } from './outline';
import * as things from './things';

/** The whole picture of a ground around the map's origin; `corners` bound the part that one can walk on. */
export type Scene = (corners: readonly Place[]) => Svg;

/** What a 9:21 screen can show from anywhere: left, top, width, height. */
export const VIEW = [-784, -1160, 1568, 2380] as const;
/**
 * The view is centred from left to right but not from top to bottom. -LEFT is therefore the right
 * edge, 784, while the lower edge must be written TOP + HEIGHT, which is 1220 and not 1160.
 */
const [LEFT, TOP, WIDTH, HEIGHT] = VIEW;

/** The outline as a path, its corners a little rounded. */
const round = (corners: readonly Place[], by = 0, roundness = 0.16): string =>
  smooth(grown(corners, by).map(([x, y]): Point => [x, y, roundness]));

/** Ground all over, or only inside a shape. */
function land(look: GroundLook, seed: number, shape?: string): Svg {
  // The ground is made for the full view and then moved so that its first corner lies at (-784,
  // -1160). A shape merely cuts it afterwards: the pattern stays in place when the outline
  // changes, and a small shape saves no drawing work.
  const all = at([LEFT, TOP], natural(look, WIDTH, HEIGHT, seed));
  return shape ? clip(shape, all) : all;
}

/** Things on the calm middle keep away from the edge. */
const within = (corners: readonly Place[], by = -40): ((place: Place) => boolean) => {
  // A negative distance makes `grown` move the corners inwards. The smaller outline is worked out
  // once, outside the returned test, because that test runs for each strewn place.
  const inner = grown(corners, by);
  return (place) => isInside(place, inner);
};
/** Things of the scenery stay behind the edge, and their feet leave room for it. */
const beyond = (corners: readonly Place[], by = 90): ((place: Place) => boolean) => {
  // The opposite of `within`: places up to `by` outside the edge are refused too. Just the foot
  // point is tested, so `by` has to allow for the width of the thing drawn there.
  const outer = grown(corners, by);
  return (place) => !isInside(place, outer);
};

/** The dark where one ground lies lower than the other. */
const step = (shape: string, color: Color, width: number, opacity = 0.5): Svg =>
  stroke(shape, color, width, `opacity="${opacity}"`);

/** Drawn once, shown often. */
const often = (body: Svg): Svg => still(body, 2);

/**
 * The meadow picks among the first three, the flower bed round it uses all four. A colour added at
 * the end reaches neither without a change to the numbers 3 and 4 below.
 */
const PETALS: Color[] = ['#ffffff', '#ffe05a', '#ffb3c7', '#ff8a7a'];

const lawn: Scene = (corners) => {
  const look: GroundLook = {
    base: '#a9d163',
    patches: ['#9cc957', '#b5da6e', '#a2cd5b'],
    grain: 0.05,
    bits: [
      [15, () => grassTuft('#93c34e')],
      [10, (random) => flower(PETALS[Math.floor(random() * 3)]!)],
      [16, () => clover('#94c552')],
    ],
  };
  const beds: GroundLook = {
    base: '#8cc052',
    patches: ['#82b54a', '#97ca5c'],
    grain: 0.05,
    bits: [[34, () => grassTuft('#6fa43f')]],
  };
  // One closed band: its upper edge runs from left to right, its lower edge back again. It reaches
  // past the view on both sides and is cut by the lawn's outline later.
  const path = smooth(
    '-860 -180, -420 -130, -120 -40, 60 -70, 300 -190, 860 -240, 860 -140, 330 -90, 110 30, -90 60, -430 -30, -860 -80',
  );
  // 120 is the number of tries, not of pebbles, since `strewn` drops the places that fail the
  // test. The sine follows the bends of the path roughly: at x = 0 it keeps y between -116 and
  // -24.
  const stones = strewn(
    [-500, -240, 1000, 300],
    120,
    ([x, y]) => Math.abs(y + 70 + Math.sin(x / 160) * 50) < 46,
    (x, y) => at([x, y, 0.8], pebble('#dcc48e')),
    9,
  );
  const picket = often(things.picket());
  const [tree, hedge] = [often(props.tree()), often(props.hedge())];
  // Enlarged before being stored, so the rim can place them without a scale of its own.
  const blossoms = PETALS.map((color) => often(at([0, 0, 1.25], flower(color))));
  const cabbages = [often(things.cabbage()), often(things.cabbage('#a3d95f')), often(things.cabbage('#c77ad0'))];
  /** Rows of vegetables in their own beds. */
  const patch = (x: number, y: number, kind: number): Svg =>
    [0, 1, 2]
      .map((row) => {
        // Beds are 34 high and 52 apart, which leaves 18 between them. Six heads start at 22 and
        // stand 41 apart, so the last is at 227 of 250.
        const soil = vol(rrect(x, y + row * 52, 250, 34, 15), '#a8713f', { soft: 6, line: 2.4, shade: 0.5 });
        return (
          soil +
          [0, 1, 2, 3, 4, 5]
            .map((i) => at([x + 22 + i * 41, y + row * 52 + 18, 0.95], cabbages[(kind + row) % 3]!))
            .join('')
        );
      })
      .join('');
  // The blossoms at distance 38 are painted before the lawn, whose outline at 12 covers what leans
  // inwards, and the fence at 10 comes last to stand in front of both. The path is clipped with
  // the same outline as the lawn; a different distance or roundness there would let it run into
  // the flower bed.
  return (
    land(beds, 4) +
    patch(-250, -940, 0) +
    patch(90, -940, 1) +
    patch(-260, 650, 1) +
    patch(80, 650, 2) +
    at([-560, -820], things.pool()) +
    at([560, 640], things.pool()) +
    at([520, -800], things.hose()) +
    scatter(
      '-690 -1010, 690 -1010, -330 -1010, 340 -1000, 0 -1020, -700 -560, 705 -520, -715 -20, 715 60, -700 420, -460 900, 430 930, -700 980, 700 1010, 20 960, -240 1170, 250 1180',
      (x, y) => at([x, y], tree),
    ) +
    scatter(
      '-690 -380, 690 -320, 705 300, -690 240, -560 620, -420 1080, 560 1110, 110 1130, -40 800, 700 840, -690 780',
      (x, y) => at([x, y], hedge),
    ) +
    flat(round(corners, 62, 0.3), '#8a5a36') +
    flat(round(corners, 58, 0.3), '#a06a42') +
    along(grown(corners, 38), 17, (x, y, i) => at([x, y + ((i * i * 7) % 19) - 4], blossoms[(i * 5) % 4]!)) +
    land(look, 7, round(corners, 12)) +
    clip(
      round(corners, 12),
      flat(path, '#c9ab68', 'opacity=".55" transform="translate(0 5)"') + flat(path, '#e6cf94') + stones,
    ) +
    along(grown(corners, 10), 15, (x, y) => at([x, y + 6], picket))
  );
};

/** What children have drawn on the road, flat as the ground is: a sun, a flower, a heart, hopscotch, and their neighbour. */
const chalk = (): Svg => {
  const draw = (x: number, y: number, path: string, color: Color): Svg =>
    at([x, y], stroke(path, color, 5, 'opacity=".75"'));
  // Rays round a flattened circle, from one radius to another. The halved y matches the ellipses
  // of the chalk drawings: the first of ten rays from 54 to 76 is M54.0 0.0L76.0 0.0.
  const spread = (count: number, from: number, to: number): string =>
    Array.from({ length: count }, (_, i) => {
      const [x, y] = [Math.cos((2 * Math.PI * i) / count), Math.sin((2 * Math.PI * i) / count) / 2];
      return `M${(x * from).toFixed(1)} ${(y * from).toFixed(1)}L${(x * to).toFixed(1)} ${(y * to).toFixed(1)}`;
    }).join('');
  const petals = [0, 1, 2, 3, 4]
    .map((i) => ellipse(34 * Math.cos((i * 2 * Math.PI) / 5), 17 * Math.sin((i * 2 * Math.PI) / 5), 19, 10))
    .join('');
  // x and y are the lower left corner of a cell, which is drawn upwards. Rows of one and two cells
  // alternate, 28 apart; the top row starts at -84 and ends at -112, where the arch of the last
  // field begins.
  const cells = scatter('-25 0, -50 -28, 0 -28, -25 -56, -50 -84, 0 -84', (x, y) => `M${x} ${y}h50v-28h-50Z`);
  return (
    draw(-170, -250, ellipse(0, 0, 40, 20) + spread(10, 54, 76), '#fff0a0') +
    draw(185, -250, ellipse(0, 0, 14, 7) + petals, '#ffd0e4') +
    draw(-215, 140, 'M0 26Q-52 2 -40 -14Q-22 -30 0 -10Q22 -30 40 -14Q52 2 0 26Z', '#ffc4d4') +
    draw(190, 190, `${cells}M-50 -112Q0 -150 50 -112`, '#fff8e8') +
    draw(
      20,
      -30,
      `${ellipse(0, 0, 66, 36)}M-34 -14l16 9m0 -9l-16 9M16 -14l16 9m0 -9l-16 9M-30 12H30M-14 12v8M6 12v8M-46 -26l-10 -18M-20 -34l-4 -18M8 -36l6 -18`,
      '#c4ecff',
    )
  );
};

const street: Scene = (corners) => {
  // A copy with the first two kinds of bits, so the kit's own street look stays as it is. The
  // choice goes by position and depends on the order of the kit's list.
  const asphalt: GroundLook = { ...grounds.street, bits: grounds.street.bits.slice(0, 2) };
  const paving: GroundLook = {
    base: '#d8c9b8',
    patches: ['#d2c2b0', '#dfd1c1'],
    grain: 0.05,
    bits: [[5, () => grassTuft('#a3b36a')]],
  };
  const slabs =
    Array.from({ length: 34 }, (_, i) => `M${LEFT} ${TOP + i * 72}H${-LEFT}`).join('') +
    Array.from({ length: 22 }, (_, i) => `M${LEFT + i * 76} ${TOP}V${TOP + HEIGHT}`).join('');
  // `upright` stacks the stripes downwards, otherwise they stand side by side. Eight of them, 62
  // apart and 34 thick, measure 468 in either case.
  const zebra = (x: number, y: number, upright: boolean): Svg =>
    Array.from({ length: 8 }, (_, i) =>
      flat(upright ? rrect(x, y + i * 62, 92, 34, 3) : rrect(x + i * 62, y, 34, 84, 3), '#f1ecf4', 'opacity=".75"'),
    ).join('');
  const dashes = stroke(
    'M-470 -70H-330M330 -70H470M0 -600V-520M0 380V460',
    '#f6e2a0',
    9,
    'opacity=".7" stroke-dasharray="44 30"',
  );
  const manhole =
    vol(ellipse(-90, 120, 40, 21), '#8f88a0', { soft: 5, line: 3, shade: 0.5 }) +
    stroke('M-114 112h48M-120 120h60M-114 128h48', '#6f6884', 4);
  // `along` sorts by height before it counts, so `i` runs down the screen and not round the
  // outline. The two shades follow that count and needn't alternate between neighbours.
  const kerb = (i: number): Svg =>
    often(vol(rrect(-17, -9, 34, 18, 5), i % 2 ? '#efe8ea' : '#e2d9e0', { soft: 3, line: 2.4 }));
  const fronts = [
    things.shop('#f0b8a0', '#f2503c', icon('bread', 26, { line: 2 })),
    things.shop('#a9d8c8', '#3f9a8a', icon('soccer-ball', 26, { line: 2 })),
    things.shop('#f5d98a', '#e88a2e', icon('hamburger', 26, { line: 2 })),
    things.shop('#c8b8ee', '#7a5fd0', icon('books', 26, { line: 2 })),
  ];
  const cars: Color[] = ['#f2603c', '#3d8fe0', '#ffc23f', '#58b58a', '#e070a8'];
  const houses = (x: number, y: number, i: number): Svg => at([x, y], fronts[i % 4]!);
  // Both rectangles form one path. Its pale outline, 22 wide, is painted before the fill, so the
  // fill hides the lines across the junction and the inner half of the rest, leaving a border of
  // 11.
  const roads = rrect(-286, TOP, 572, HEIGHT) + rrect(LEFT, -436, WIDTH, 732);
  /** Blocks of shops stand in the four corners between the roads. */
  const blocks = [-1090, -830, -540, 560, 820, 1080].map((y, row) =>
    [-690, -470, 470, 690].map((x, i) => houses(x, y, i + row)).join(''),
  );
  // The colour comes from the place: -210 and -720 add up to -930, a fifth of that is 186 without
  // its sign, and 186 % 5 picks colour 1. x + y must be a multiple of 5, or the index is a
  // fraction and finds no colour.
  const parked = scatter(
    '-210 -720, 205 -880, -205 -1040, 210 680, -205 800, 200 960, -210 1100, -680 -330, 690 -250, -700 240, 680 260',
    (x, y) => at([x, y], things.car(cars[Math.abs((x + y) / 5) % 5]!)),
  );
  // y = -70 is the middle of the road across, which spans -436 to 296. The lines stop short of the
  // centre, where the walkable street has its own dashes.
  const middle = stroke(
    `M0 ${TOP}V-660M0 530V${TOP + HEIGHT}M${LEFT} -70H-560M560 -70H${-LEFT}`,
    '#f6e2a0',
    9,
    'opacity=".6" stroke-dasharray="44 30"',
  );
  // Rows of shops run from top to bottom, so a lower one overlaps the one behind it. Crossings,
  // chalk and manhole share the clip of the asphalt at 14, and the kerb at 18 is laid over that
  // edge at the very end.
  return (
    land(paving, 5) +
    stroke(slabs, '#b9a696', 2.4, 'opacity=".6"') +
    step(roads, '#efe8ea', 22, 1) +
    flat(roads, '#a9a2b4') +
    middle +
    blocks.join('') +
    parked +
    step(round(corners, 40, 0.1), '#6f6884', 10, 0.35) +
    flat(round(corners, 34, 0.1), '#c9bfca') +
    land(asphalt, 3, round(corners, 14, 0.1)) +
    clip(
      round(corners, 14, 0.1),
      zebra(-250, -540, false) +
        zebra(-250, 340, false) +
        zebra(-460, -300, true) +
        zebra(372, -300, true) +
        dashes +
        chalk() +
        manhole,
    ) +
    along(grown(corners, 18), 35, (x, y, i) => at([x, y], kerb(i)))
  );
};

const desert: Scene = (corners) => {
  const dunes: GroundLook = {
    base: '#e2b070',
    patches: ['#d9a564', '#ebbc80'],
    grain: 0.06,
    bits: [
      [16, () => stroke('M0 0q9 -6 18 0t18 0', '#cf9a58', 2.6)],
      [5, () => grassTuft('#a89a4a')],
    ],
  };
  // `w` is half the width: the call below passes 90 to 180, which makes crests 180 to 360 wide.
  // The soft shade beneath belongs to the crest and moves with it.
  const crest = (x: number, y: number, w: number): Svg =>
    flat(
      [
        [x - w, y + 26],
        [x - w * 0.4, y - 8],
        [x, y - 22],
        [x + w * 0.5, y - 4],
        [x + w, y + 30],
        [x + w * 0.3, y + 18],
        [x - w * 0.3, y + 20],
      ],
      '#f2cd96',
      'opacity=".75"',
    ) + soft(x + w * 0.2, y + 40, w, 26, '#b87a4a', 0.3);
  // The two rocks must stay in front of the tuft: the scenery takes index 0 or 1 by i % 2, and
  // index 2 is used on the rim alone, where i % 7 is 3.
  const rocks = [often(things.redRock(0.9)), often(things.redRock(1.15)), often(at([0, 0, 1.6], grassTuft('#a3a04a')))];
  const tracks = stroke(
    'M-560 330C-200 200 -60 -60 180 -150S460 -330 620 -520',
    '#d0a468',
    13,
    'opacity=".5" stroke-dasharray="9 9"',
  );
  const hole =
    vol(ellipse(0, 0, 120, 50), '#b98a5a', { soft: 12, line: 0 }) +
    flat(ellipse(0, 6, 78, 28), '#9a6f4a') +
    stroke('M-60 0L-30 10L-36 24M-6 -16L4 6L-8 28M34 -10L28 12L54 20', '#7a5238', 3.4);
  // The places of the scenery are all drawn from the seed before the first size is. A different
  // count therefore changes the sizes of the crests and rocks as well as their number. Buses and
  // holes come before the rocks, which may cover them. The wheel tracks are one path laid twice,
  // the second time moved by (16, 10).
  return (
    land(dunes, 6) +
    strewn([LEFT, TOP, WIDTH, HEIGHT], 46, beyond(corners, 130), (x, y, random) => crest(x, y, 90 + random() * 90), 4) +
    at([-470, -780], things.sunkBus()) +
    at([420, 760], things.sunkBus()) +
    at([430, -800], hole) +
    at([-400, 800], hole) +
    strewn(
      [LEFT, TOP, WIDTH, HEIGHT],
      60,
      beyond(corners, 120),
      (x, y, random, i) => at([x, y, 0.7 + random() * 0.5], i % 3 ? rocks[i % 2]! : props.cactus()),
      13,
    ) +
    step(round(corners, 34, 0.8), '#b0703f', 40, 0.35) +
    land(grounds.desert, 7, round(corners, 22, 0.8)) +
    clip(round(corners, 22, 0.8), tracks + at([16, 10], tracks)) +
    along(grown(corners, 34), 31, (x, y, i) =>
      at([x + ((i * 13) % 9), y + ((i * 7) % 12), 0.85 + ((i * 5) % 4) * 0.1], rocks[i % 7 === 3 ? 2 : i % 2]!),
    )
  );
};

const graves: Scene = (corners) => {
  const dusk: GroundLook = {
    base: '#9dba98',
    patches: ['#94b290', '#a7c3a1', '#98b694'],
    grain: 0.06,
    bits: [
      [26, () => grassTuft('#7f9f80')],
      [5, () => pebble('#b0b3c4')],
      [4, () => flat('-40 2, -20 -14, 16 -12, 42 0, 18 14, -22 13', '#a58a78', 'opacity=".5"')],
    ],
  };
  const dark: GroundLook = {
    base: '#5f8a86',
    patches: ['#587f7e', '#689490'],
    grain: 0.06,
    bits: [[30, () => grassTuft('#4a716f')]],
  };
  // One sequence for all slabs of the path. Each slab takes three numbers, x, y and shade, so a
  // slab added early in the list shifts and recolours those after it.
  const random = seeded(5);
  // The shift stays below 6, and slabs 50 wide stand 56 apart in a row, so two neighbours come
  // close but don't overlap.
  const slab = (x: number, y: number): Svg =>
    flat(
      rrect(x + random() * 6, y + random() * 6, 50, 32, 9),
      random() < 0.5 ? '#b9bccb' : '#adb1c2',
      'stroke="#8b90a8" stroke-width="2.4"',
    );
  // The upright part has two columns: i % 2 picks the column and i / 2, rounded down, the pair of
  // rows. Rows lie 38 apart, from y = -640 to 462. The part across has two rows of 18, the second
  // set off by 28 like bricks.
  const path = [
    ...Array.from(
      { length: 30 },
      (_, i) =>
        slab(-58 + (i % 2) * 56, -640 + Math.floor(i / 2) * 76) +
        slab(-30 + (i % 2) * 56 - 28, -602 + Math.floor(i / 2) * 76),
    ),
    ...Array.from({ length: 18 }, (_, i) => slab(-520 + i * 58, -92) + slab(-492 + i * 58, -54)),
  ];
  const stones = [0, 1, 2, 3].map((i) => often(things.wallStone(i)));
  const tomb = often(props.tomb());
  // The kind goes by `i % 4`, and the callers add the row to the index, so the pumpkins move
  // sideways from row to row and don't form columns.
  const small = (x: number, y: number, i: number): Svg => at([x, y, 0.9], i % 4 === 2 ? things.pumpkin() : tomb);
  const rows = [-1090, -980, -870, -760].flatMap((y, row) =>
    Array.from({ length: 15 }, (_, i) => small(-740 + i * 108 + (row % 2) * 40, y, i + row)),
  );
  const below = [640, 750, 860, 970, 1080, 1190].flatMap((y, row) =>
    Array.from({ length: 15 }, (_, i) => small(-750 + i * 108 + (row % 2) * 44, y, i * 3 + row)),
  );
  const sides = [-600, 600].flatMap((x) =>
    [-520, -390, -250, -110, 30, 170, 310, 440].map((y, i) => small(x + (x > 0 ? 60 : -60), y, i)),
  );
  // Painted after the tombs and trees but before the walkable ground, so it veils the scenery
  // while the ground covers what drifts inwards.
  const mist = scatter(
    '-560 -900, -120 -1000, 380 -880, 640 -640, -680 -260, 690 60, -640 480, -300 760, 200 820, 600 960, -560 1060',
    (x, y) => soft(x, y, 260, 66, '#dce6f5', 0.42),
  );
  // The candles keep off the path by their own test, which refuses x from -90 to 90 and y from
  // -120 to 0. They aren't tested against the corners, so their box has to fit the map. On the
  // wall, each count with i % 17 = 5 stays empty and leaves a gap.
  return (
    land(dark, 6) +
    rows.join('') +
    sides.join('') +
    below.join('') +
    at([-640, -820], things.owlTree()) +
    at([660, -930], things.owlTree()) +
    at([-470, 700], things.owlTree()) +
    at([520, 830], things.owlTree()) +
    mist +
    step(round(corners, 36, 0.1), '#2a3a58', 26, 0.4) +
    land(dusk, 8, round(corners, 24, 0.1)) +
    clip(round(corners, 24, 0.1), path.join('')) +
    strewn(
      [-480, -580, 960, 1020],
      16,
      ([x, y]) => Math.abs(x) > 90 && Math.abs(y + 60) > 60,
      (x, y) => at([x, y, 0.8], things.candle()),
      9,
    ) +
    along(grown(corners, 30), 31, (x, y, i) => (i % 17 === 5 ? '' : at([x, y + 10, 1.06], stones[i % 4]!)))
  );
};

const beach: Scene = (corners) => {
  const sand: GroundLook = {
    base: '#f3deb0',
    patches: ['#edd5a2', '#f8e6bf', '#f0d9a8'],
    grain: 0.05,
    bits: [
      [10, () => stroke('M0 0q9 -5 18 0t18 0', '#e2c68e', 2.6)],
      [5, (random) => things.shell((['#ffd9cc', '#fff2e6', '#ffc9d6'] as const)[Math.floor(random() * 3)]!)],
      [2, things.starfish],
      [6, () => pebble('#dcc39a')],
      [
        3,
        () =>
          flat(
            ellipse(0, 0, 6, 3.4) + ellipse(14, -9, 6, 3.4) + ellipse(30, -2, 6, 3.4) + ellipse(44, -11, 6, 3.4),
            '#dfc188',
          ),
      ],
    ],
  };
  const sea: GroundLook = {
    base: '#4fc4d8',
    patches: ['#46bad0', '#5bcfe0', '#4abfd4'],
    grain: 0.03,
    bits: [[26, () => stroke('M0 0q10 -7 20 0t20 0', '#a9ecf2', 3)]],
  };
  const stones: Color[] = ['#ff9a8a', '#8fd0f0', '#ffe08a', '#c9a8f0', '#f4f0f8'];
  const pebbles = stones.map((color) => often(vol(ellipse(0, 0, 11, 8), color, { soft: 3, line: 2.2 })));
  const dune = often(things.duneGrass());
  const towels =
    at([-230, -420], at([0, 0, 0.9, 14], things.towel('#4fb0e0'))) +
    at([200, 190], at([0, 0, 0.9, -18], things.towel('#ff8a7a')));
  // The middle of the ring isn't a hole but is painted in the base colour of `sea`; the two must
  // be changed together.
  const float = (x: number, y: number, color: Color): Svg =>
    at(
      [x, y],
      soft(0, 10, 50, 15, '#1f7a9a', 0.4) +
        vol(`${ellipse(0, 0, 42, 23)}${smooth('-18 0, 0 -9, 18 0, 0 9')}`, color, { soft: 6 }) +
        flat(ellipse(0, 0, 17, 8), '#4fc4d8', 'stroke="#3b1a36" stroke-width="3"'),
    );
  // The hull comes last among the large parts because it covers the feet of mast and sails.
  const boat = (x: number, y: number): Svg =>
    at(
      [x, y],
      soft(6, 14, 90, 18, '#1f7a9a', 0.5) +
        cord('M-4 -10V-150', '#f4ead8', 6) +
        vol('4 -146 .1, 70 -40 .2, 4 -34 .2', '#fff6ec', { soft: 6, inside: stroke('M0 -80H80', '#f2503c', 12) }) +
        vol('-12 -132 .1, -58 -42 .2, -12 -36 .2', '#ffd23f', { soft: 5 }) +
        vol('-84 -26 .2, 88 -26 .2, 62 14 .4, -56 14 .4', '#f2503c', {
          soft: 8,
          inside: flat(rrect(-100, -14, 200, 9), '#fff6ec'),
        }),
    );
  // The shore is a set of outlines that shrink inwards: shallow water at 116, foam at 96, wet sand
  // at 90 and 78, dry sand at 64. The foam is 11 wide and so ends at 90.5, right where the wet
  // sand begins. The rim of pebbles at 40 thus lies fully on dry sand.
  return (
    land(sea, 5) +
    float(-620, -760, '#ff8ac0') +
    float(610, -560, '#ffd23f') +
    float(-650, 260, '#8a5cf0') +
    float(620, 640, '#ff8ac0') +
    float(-280, 900, '#ffd23f') +
    boat(-260, -880) +
    boat(400, -960) +
    boat(220, 860) +
    boat(-600, 700) +
    stroke(round(corners, 116, 0.9), '#8fe2ea', 70, 'opacity=".5"') +
    stroke(round(corners, 96, 0.9), '#ffffff', 11, 'opacity=".85"') +
    flat(round(corners, 90, 0.9), '#dcbf86') +
    flat(round(corners, 78, 0.9), '#eed49c') +
    land(sand, 7, round(corners, 64, 0.9)) +
    towels +
    along(grown(corners, 40), 24, (x, y, i) =>
      at(
        [x + ((i * 11) % 13), y + ((i * 7) % 11), i % 5 === 2 ? 1 : 0.8 + ((i * 3) % 4) * 0.12],
        i % 5 === 2 ? dune : pebbles[i % 5]!,
      ),
    )
  );
};

const snow: Scene = (corners) => {
  const white: GroundLook = {
    base: '#e6f0fa',
    patches: ['#dce8f6', '#eef5fc', '#e0ebf8'],
    grain: 0.03,
    bits: [
      [9, () => flat('-26 2, -10 -6, 16 -5, 28 3, 6 7', '#c9daf0', 'opacity=".7"')],
      [
        4,
        () =>
          flat(
            scatter(
              '0 0, 16 -9, 32 -2, 48 -11',
              (x, y) =>
                ellipse(x, y, 5, 3.2) +
                ellipse(x - 4, y - 5, 1.7) +
                ellipse(x, y - 6, 1.7) +
                ellipse(x + 4, y - 5, 1.7),
            ),
            '#b9cbe6',
          ),
      ],
      [5, () => grassTuft('#b4c8d4')],
    ],
  };
  // Shares the list of bits with `white`, so a change there shows in both; base and patches are
  // its own.
  const deep: GroundLook = { ...white, base: '#d3e2f3', patches: ['#c9daee', '#dbe8f6'] };
  const sledge = 'M-520 220C-240 120 -80 260 160 140S440 -160 620 -180';
  const pond =
    vol('-92 4, -60 -30, 10 -36, 78 -22, 96 8, 40 32, -50 30', '#a9dcf2', {
      soft: 8,
      line: 3,
      ink: '#8fb4d8',
      shade: 0.4,
    }) + stroke('M-50 -6L-10 -16M10 4L52 -8M-20 12L4 8', '#ffffff', 4);
  const heaps = [often(things.snowHeap(1)), often(things.snowHeap(1.25))];
  const stick = often(cord('M-2 2L-8 -34M-6 -20L-16 -28', '#8a5a4a', 4));
  const firs = [often(things.fir()), often(at([0, 0, 0.8], things.fir()))];
  /** No tree stands in front of a door. */
  const isForest = ([x, y]: Place): boolean =>
    beyond(corners, 130)([x, y]) && !(y > 600 && y < 860 && x > -330 && x < 340);
  // The height sets the number of tries: 460 gives 71 and 520 gives 80, before `isForest` refuses
  // some. That test also keeps a box free round the lower hut and logs.
  const forest = (y: number, h: number, seed: number): Svg =>
    strewn([LEFT, y, WIDTH, h], Math.round(h / 6.5), isForest, (x, top, _, i) => at([x, top], firs[i % 2]!), seed);
  // The upper forest ends at y = -700 and is painted before its huts, which stand in front of it.
  // The lower forest is painted after its hut and would hide the door without the free box. On the
  // rim the stick precedes its heap, so the snow covers its foot.
  return (
    land(deep, 4) +
    forest(TOP, 460, 3) +
    at([-420, -720], things.hut()) +
    at([380, -760], things.hut()) +
    at([40, -730], things.logPile()) +
    strewn([LEFT, -640, WIDTH, 1120], 26, beyond(corners, 120), (x, y, _, i) => at([x, y], firs[i % 2]!), 8) +
    at([-180, 690], things.hut()) +
    at([240, 660], things.logPile()) +
    forest(700, 520, 11) +
    step(round(corners, 30, 0.3), '#9ab4d8', 34, 0.5) +
    land(white, 7, round(corners, 24, 0.3)) +
    clip(
      round(corners, 24, 0.3),
      stroke(sledge, '#c2d3ec', 5) + at([0, 24], stroke(sledge, '#c2d3ec', 5)) + at([-120, -230], pond),
    ) +
    along(grown(corners, 32), 46, (x, y, i) =>
      at([x, y + 4], i % 9 === 4 ? things.lantern() : (i % 4 === 1 ? stick : '') + heaps[i % 2]!),
    )
  );
};

const fair: Scene = (corners) => {
  const plum: Color = '#a8779a';
  const random = seeded(11);
  // Boards are 29 high and 30 apart, and the line at 29.5 fills the joint. The floor spans x from
  // -560 to 560 and y from -660 to 540; an outline beyond that would show the dark fill beneath
  // it.
  const planks = Array.from({ length: 40 }, (_, row) => {
    const y = -660 + row * 30;
    const joints = Array.from({ length: 5 }, () => `M${(-540 + random() * 1080).toFixed(0)} ${y}v30`).join('');
    return (
      flat(rrect(-560, y, 1120, 29), row % 3 === 1 ? '#a17094' : row % 3 ? '#af7fa2' : plum) +
      stroke(`M-560 ${y + 29.5}H560${joints}`, '#87587f', 2.4)
    );
  }).join('');
  const grass: GroundLook = {
    base: '#6f8a9a',
    patches: ['#688292', '#7893a3'],
    grain: 0.05,
    bits: [[26, () => grassTuft('#587284')]],
  };
  const papers: Color[] = ['#ffd45a', '#ff8a9a', '#8fe0ff', '#b8f08a', '#d9b0ff'];
  const litter = strewn(
    [-480, -580, 960, 1020],
    150,
    within(corners, -20),
    (x, y, r, i) =>
      at(
        [x, y, 1, r() * 180],
        flat(i % 4 ? rrect(-5, -3, 10, 6, 1.5) : ellipse(0, 0, 4, 3), papers[i % 5]!, 'opacity=".85"'),
      ),
    6,
  );
  const painted = at(
    [0, -70],
    at(
      [0, 0, 1, 0, 0.56],
      flat(ellipse(0, 0, 190), '#ffd98a', 'opacity=".32"') +
        flat(star(5, 168, 72), '#ffe6a8', 'opacity=".55"') +
        stroke(ellipse(0, 0, 190), '#ffe6a8', 8, 'opacity=".5"'),
    ),
  );
  // Posts, flags and rope share this outline. Posts stand 92 apart and flags 23, so four flags go
  // to a post, counted from the same first corner. The rope hangs 28 above the line and the flags'
  // upper edge 27, which makes them seem tied to it.
  const pennants = grown(corners, 26);
  const posts = along(pennants, 92, (x, y, i) => at([x, y], things.post(papers[i % 5]!)));
  const flags = along(pennants, 23, (x, y, i) =>
    at(
      [x, y - 24],
      flat('M-8 -3L8 -3L0 12Z', papers[i % 5]!, 'stroke="#4a2358" stroke-width="2" stroke-linejoin="round"'),
    ),
  );
  const rope = at([0, -28], cord(poly(pennants), '#fff0d0', 2.4, '#4a2358', 5));
  // The sag repeats after five lamps: the first hangs at `y`, the third about 25 lower.
  const lights = (y: number): Svg =>
    Array.from({ length: 22 }, (_, i) => {
      const [x, hang] = [LEFT + i * 75, Math.sin(((i % 5) / 5) * Math.PI) * 26];
      return soft(x, y + hang, 24, 24, '#fff2a0', 0.85) + flat(ellipse(x, y + hang, 5), '#fff9d0');
    }).join('');
  const tents: Color[] = ['#f2503c', '#3f9ad8', '#8a5cf0', '#f0a02e', '#3fae8a'];
  // `turn` does two jobs: it shifts the colours of the tents and names the place of the carousel.
  // Places run from 0 to 5, so the rows called with 8 and 9 have no carousel.
  const stalls = (y: number, shift: number, turn: number): Svg =>
    [0, 1, 2, 3, 4, 5]
      .map((i) => at([-690 + i * 280 + shift, y], i === turn ? things.carousel() : things.tent(tents[(i + turn) % 5]!)))
      .join('');
  // Stalls are painted from the far rows to the near ones, each string of lamps after the row it
  // hangs before. The floor is clipped at 32, inside the dark band at 40, which stays visible as
  // its edge. The posts come after rope and flags to cover them where they meet.
  return (
    land(grass, 5) +
    stalls(-980, 0, 2) +
    stalls(-770, 60, 9) +
    lights(-690) +
    [-640, 650]
      .map((x, i) =>
        [-430, -190, 60, 300].map((y, row) => at([x, y, 0.8], things.tent(tents[(i + row) % 5]!))).join(''),
      )
      .join('') +
    stalls(760, 40, 3) +
    lights(580) +
    stalls(980, -40, 1) +
    stalls(1200, 30, 8) +
    flat(round(corners, 46, 0.7), '#4a3358', 'opacity=".5" transform="translate(0 12)"') +
    flat(round(corners, 40, 0.7), mix(plum, '#5a2f58', 0.5)) +
    clip(round(corners, 32, 0.7), planks + painted + litter + soft(0, -70, 640, 620, '#ffe0b0', 0.16)) +
    rope +
    flags +
    posts
  );
};

/** By the first part of their file names. */
export const scenes: Readonly<Record<string, Scene>> = { lawn, street, desert, graves, beach, snow, fair };
