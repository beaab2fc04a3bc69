/*
 * Draws the standing scenery of a map, such as a tree, a bench or a fence, as strings of SVG
 * markup. A prop joins its pieces with plus signs, and as SVG paints in document order, the shadow
 * or glow comes first and the nearest detail last. Coordinates are relative to the foot, so
 * negative y is up. The small helpers at the top serve several props, and fence is the only one
 * that takes an argument.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  ellipse,
  flat,
  limb,
  points,
  poly,
  rrect,
  type Svg,
  scatter,
  soft,
  stroke,
  vol,
} from '../draw';
import { flower, grassTuft } from './ground';

/** What stands has its shadow to the lower right. */
const cast = (rx: number, ry: number, x = 8, y = 0): Svg => soft(x, y, rx, ry, '#2a1f4a', 0.55);

/** Round balls of leaves. */
const crown = (color: Color, balls: string): Svg =>
  cluster(
    points(balls).map(([x, y, r = 30]) => ellipse(x, y, r, r * 0.92)),
    color,
    { soft: 12, seam: 0, line: 3.4, shade: 0.6 },
  );
/**
 * A leaf mark is two sagging arcs in a row, 16 wide in total and centred on x: the place -34 -88
 * gives a line from -42 to -26.
 */
const leaves = (color: Color, places: string): Svg =>
  scatter(places, (x, y) => stroke(`M${x - 8} ${y}q4 6 8 0q4 6 8 0`, color, 3, 'opacity=".7"'));

/**
 * Built once when the module loads and reused for both cactus flowers. Dividing by 57.3 turns
 * degrees into radians: turn 0 puts a petal at (0, -5), straight above the centre, and turn 72 at
 * about (5.7, -1.5).
 */
const bloom =
  cluster(
    [0, 72, 144, 216, 288].map((turn) => ellipse(Math.sin(turn / 57.3) * 6, -Math.cos(turn / 57.3) * 5, 5.5, 5)),
    '#ff7ab0',
    { soft: 3, line: 2.4, seam: 1.2 },
  ) + flat(ellipse(0, 0, 3), '#ffd84a');

/** Things that stand on the ground, their foot at (0, 0). They show their front and their top. */
export const props = {
  // The trunk ends at y -60, behind the lower crown, whose middle ball reaches down to about -39.
  // Raising the crown much would bare the flat top of the trunk.
  tree: (): Svg =>
    cast(74, 24) +
    vol('-13 -60 .2, -14 -22, -30 2 .2, -8 -2, 4 6 .2, 12 -3, 30 1 .2, 15 -24, 14 -60 .2', '#a9683c', {
      soft: 7,
      inside: stroke('M-4 -50V-18M5 -44V-24', '#7a4430', 3),
    }) +
    crown('#57b146', '-40 -78 30, 42 -80 30, 0 -68 32') +
    crown('#6fc64e', '-30 -106 30, 32 -108 29, 2 -128 33, 2 -96 34') +
    leaves('#3f9440', '-34 -88, 24 -92, -6 -74, 40 -70') +
    leaves('#a6e26a', '-20 -130, 10 -138, -36 -110') +
    scatter('-44 -76, 30 -116, 8 -86, 46 -88, -16 -112', (x, y) => bead(x, y, 6.5, '#ff5a4a')),
  // The green patch is a flat shape laid over the finished stones, with its own coordinates.
  // Whoever reshapes the taller stone has to move the patch and the cracks along with it.
  rock: (): Svg =>
    cast(64, 20) +
    cluster(
      [
        '-52 2 .4, -54 -24, -34 -50 .5, -8 -48 .5, 6 -20, 2 8 .4',
        '-14 10 .4, -18 -30 .5, 4 -66 .5, 34 -58 .5, 50 -22, 48 6 .4',
      ],
      '#a3abc4',
      { soft: 10 },
    ) +
    flat('-6 -60, 8 -68, 32 -60, 30 -52, 20 -50, 12 -56, 2 -50', '#8fcf58') +
    at([-34, 8, 1.2], grassTuft('#6fae3f')) +
    at([42, 12], grassTuft('#6fae3f')) +
    stroke('M14 -34L24 -24L20 -10M-36 -28L-28 -18', '#6f7796', 3),
  // Goes from back to front: rear legs, slats, posts, seat, front legs. The seat covers the lower
  // ends of the posts, which stop at y -24. For the slats the single number of a place is a
  // height, not an x.
  bench: (): Svg =>
    cast(74, 18, 6, 2) +
    scatter('-44, 40', (x) => vol(rrect(x, -30, 10, 34, 3), '#56608c', { soft: 3 })) +
    scatter('-66, -48', (y) =>
      vol(rrect(-60, y, 120, 15, 5), '#e08a48', {
        soft: 4,
        inside: stroke(`M-50 ${y + 9}h50M14 ${y + 6}h36`, '#b8642f', 2),
      }),
    ) +
    scatter('-47, 39', (x) => vol(rrect(x, -70, 9, 46, 3), '#56608c', { soft: 3 })) +
    vol(poly('-58 -30, 58 -30, 66 -12, -66 -12'), '#f0a05a', { soft: 5, inside: stroke('M-64 -21H64', '#b8642f', 3) }) +
    scatter('-54, 46', (x) => vol(rrect(x, -12, 9, 18, 3), '#56608c', { soft: 3 })),
  /** `count` white pickets. */
  fence: (count = 5): Svg => {
    // A picket takes up 26 units, so the rail spans 13 to either side of the middle per picket:
    // -65 to 65 for five.
    const rail = (y: number): Svg => vol(rrect(-count * 13, y, count * 26, 8, 3), '#e6dbfa', { soft: 3 });
    // Drawn once, then placed again and again with a different tilt.
    const picket = vol('-10 3 .2, -10 -34 .3, 0 -46 .2 |', '#fffaff', { soft: 5 });
    // Five pickets stand at -52, -26, 0, 26 and 52. The remainders give tilts of -2, 0, 2, -1 and
    // 1 degrees and small differences in the last factor, so the fence looks uneven yet comes out
    // the same on each run.
    const pickets = Array.from({ length: count }, (_, i) =>
      at([13 + (i * 2 - count) * 13, 0, 1, ((i * 7) % 5) - 2, 1 - ((i * 5) % 4) * 0.025], picket),
    );
    // Both rails go in before the pickets and so lie behind them.
    return cast(count * 13, 9, 4, 3) + rail(-31) + rail(-13) + pickets.join('');
  },
  // Stone and carving share one group, so they lean by 4 degrees together while the earth stays
  // level.
  tomb: (): Svg =>
    cast(50, 15) +
    flat(ellipse(2, 4, 44, 13), '#8a5a34') +
    flat(ellipse(0, 1, 42, 11), '#a8713f') +
    at(
      [0, 0, 1, 4],
      vol('-28 2 .2, -29 -46 .5, -18 -68, 4 -72, 24 -62, 29 -40 .5, 27 3 .2', '#a9b3cf', {
        soft: 9,
        inside: flat('-34 -12, -10 -6, 14 -14, 34 -8, 34 8, -34 8', '#86b85a', 'opacity=".8"'),
      }) + stroke('M-12 -46q12 -8 22 0M-14 -34h27M-10 -24h18M14 -70L6 -56L14 -48', '#6f7796', 4),
    ),
  // The two pieces of an arm share their elbow, (-30, -36) on the left. The flower places are
  // typed in, so a longer limb needs its flower moved too.
  cactus: (): Svg =>
    cast(36, 12) +
    cluster(
      [
        limb(-30, -62, 10, -30, -36, 10),
        limb(-30, -36, 10, -6, -32, 9),
        limb(30, -80, 9, 30, -54, 10),
        limb(30, -54, 10, 6, -46, 9),
        limb(0, -98, 16, 0, -4, 16),
      ],
      '#4fb87a',
      { soft: 7, seam: 0 },
    ) +
    stroke('M-5 -104V-8M6 -104V-8', '#2f8a68', 2.6, 'opacity=".7"') +
    scatter('0 -116, -30 -74', (x, y) => at([x, y], bloom)),
  // The twigs start about halfway along their boughs: the left one at (-26, -88), on the bough
  // from (-8, -70) to (-44, -104). Moving a bough alone would leave its twig hanging in the air.
  deadTree: (): Svg =>
    cast(52, 14) +
    cluster(
      [
        limb(-8, -70, 8, -44, -104, 4, 6),
        limb(-26, -88, 5, -30, -122, 2.5, 3),
        limb(6, -66, 7, 42, -96, 3.5, -6),
        limb(26, -84, 4, 26, -116, 2, -3),
        '-12 -78 .4, -11 -26, -28 4 .2, -6 0, 6 7 .2, 12 -1, 28 3 .2, 14 -26, 12 -78 .4',
      ],
      '#9a7a86',
      { soft: 6, seam: 0 },
    ) +
    vol(ellipse(1, -40, 6, 9), '#4a2f48', { soft: 3, line: 2.4 }),
  // The glow comes even before the shadow, so that it shines from behind the post and the glass
  // instead of washing them out.
  lamp: (): Svg =>
    soft(0, -140, 54, 50, '#fff09a', 0.75) +
    cast(30, 10, 6, 0) +
    vol(rrect(-6, -120, 12, 122, 5), '#4a5488', { soft: 4 }) +
    vol('-14 4 .4, -10 -12 |', '#4a5488', { soft: 4 }) +
    vol('-17 -156 .3, 17 -156 .3, 11 -122 .3, -11 -122 .3', '#fff2a8', { soft: 6 }) +
    vol('-23 -154 .3, 0 -174 .5, 23 -154 .3', '#4a5488', { soft: 4 }),
  hedge: (): Svg =>
    cast(74, 20) +
    crown('#4fa846', '-42 -22 25, 42 -22 25, 0 -20 28, -24 -40 22, 24 -40 22') +
    leaves('#357f3e', '-44 -18, -8 -10, 30 -16') +
    scatter('-30 -26, 40 -14, -6 -12', (x, y) => at([x, y, 1.25], flower('#ffffff'))) +
    scatter('14 -34, -50 -4', (x, y) => at([x, y, 1.25], flower('#ffb3c7'))),
} satisfies Record<string, (count?: number) => Svg>;
