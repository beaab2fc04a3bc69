/*
 * Draws plants that ride on guns, as SVG text for a level from 1 to 4. Each entry of the exported
 * table is a look, a plain set of colours, outlines and heights, which `gunner` turns into a
 * function of the level. That function tints the body, sets barrels behind it and front pieces,
 * face and jewel over it, and puts the whole group on a carriage or on the look's own seat. Pieces
 * are strings joined with `+`, and SVG paints in document order, so whatever is joined later
 * covers what came before.
 */
import { flame } from '../details';
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  flip,
  mix,
  ramp,
  rrect,
  type Svg,
  scatter,
  star,
  stroke,
  vol,
} from '../draw';
import { by, face, grown, jewel, type Level, leaf, type PlantMouths, spout, TRIM } from './parts';

// Plants that lob shells. They sit on guns: a cart, a cannon, tracks, a turret.

const IRON: Color = '#7f88ad';

/**
 * The centre lies at 2 - r, so the rim ends at y = 2 whatever the radius: r = 12 gives a centre of
 * -10, r = 16 one of -14. A bigger wheel grows upwards and the cart stays on the ground.
 */
function wheel(x: number, r: number, color: Color, hub: Color): Svg {
  // Each stroke crosses the whole wheel, from -0.7r to 0.7r, so four turns of 45 degrees show as
  // eight spokes. Turns from 180 on would only repeat the same lines.
  const spokes = [0, 45, 90, 135]
    .map((turn) => at([x, 2 - r, 1, turn], stroke(`M0 ${-r * 0.7}V${r * 0.7}`, ramp(color).deep, 3)))
    .join('');
  return (
    vol(ellipse(x, 2 - r, r), color, { soft: 4 }) +
    flat(ellipse(x, 2 - r, r * 0.7), mix(color, '#fff0c8', 0.5)) +
    spokes +
    bead(x, 2 - r, r * 0.3, hub, { line: 2 })
  );
}

/** What carries the plant, in its family's colour. */
function carriage(level: Level, paint: Color): Svg {
  // The fallback gives hubs and rivets a colour at a level for which `TRIM` has no entry.
  const trim = TRIM[level] ?? '#e8b070';
  if (level < 3) {
    // Only the wheels and the trim set the two carts apart. At level 1 the wheels end at -22,
    // below the bed's upper edge of -26; at level 2 they reach -30 and stand above it.
    const r = level === 1 ? 12 : 16;
    const bed = vol('-40 -26 .3, 40 -26 .3, 32 -7 .3, -32 -7 .3', paint, {
      soft: 5,
      inside: stroke('M-40 -17H40', ramp(paint).deep, 2.6),
    });
    return bed + wheel(-32, r, '#b8743f', trim) + wheel(32, r, '#b8743f', trim);
  }
  if (level === 3) {
    const belt = rrect(-50, -26, 100, 29, 14);
    // Eleven strokes, 9 apart, run from x = -45 to 45 within a belt that spans -50 to 50. They go
    // from -30 to 8 while the belt lies between -26 and 3, so no link stops short of its edge. A
    // belt of another width needs another start or count.
    const links = Array.from({ length: 11 }, (_, i) => `M${-45 + i * 9} -30V8`).join('');
    return (
      vol('-38 -36 .3, 38 -36 .3, 44 -20 .3, -44 -20 .3', paint, { soft: 5 }) +
      vol(belt, '#5a5f84', { soft: 4, inside: stroke(links, '#34385c', 3.6) }) +
      flat(rrect(-42, -20, 84, 17, 8), '#3c4066') +
      scatter('-31 -11.5, -10.5 -11.5, 10.5 -11.5, 31 -11.5', (x, y) => bead(x, y, 7, trim, { line: 2.2 }))
    );
  }
  // Level 4 alone gets here, since the branches above return. The trim plate follows the hull
  // because it laps over the hull's upper edge, and the star comes last to lie over the rivets'
  // row.
  return (
    vol('-44 -34 .3, 44 -34 .3, 56 4 .3, -56 4 .3', paint, {
      soft: 7,
      inside: stroke('M-28 -36L-36 8M28 -36L36 8', ramp(paint).deep, 3),
    }) +
    vol('-48 -38 .3, 48 -38 .3, 50 -27 .3, -50 -27 .3', trim, { soft: 3, line: 2.6 }) +
    scatter('-44 -8, 44 -8, -18 -8, 18 -8', (x, y) => bead(x, y, 4.6, trim, { line: 2 })) +
    vol(star(5, 10, 5, 0, -10), '#fff0a0', { soft: 2, line: 2.4 })
  );
}

/** Barrels behind the plant, their feet at the height `y`. */
function barrels(level: Level, y: number, color: Color): Svg {
  // Foot height, colour and level are the same for all barrels of a plant, so the list below gives
  // only place, lean, radius and length. Lean has the sign of x, which spreads the muzzles
  // outwards.
  const barrel = (x: number, turn: number, r: number, length: number): Svg =>
    spout(x, y, turn, r, length, color, level);
  // All four strings are built before `by` picks one. At level 4 the thick middle barrel is joined
  // last so that it lies over the feet of the leaning pair.
  return by(
    level,
    barrel(0, 0, 16, 26),
    barrel(0, 0, 20, 30),
    barrel(-18, -10, 15, 32) + barrel(18, 10, 15, 32),
    barrel(-28, -22, 13, 30) + barrel(28, 22, 13, 30) + barrel(0, 0, 18, 36),
  );
}

/**
 * Heights follow SVG, where y grows downwards: the body's foot is near 0 and everything above it
 * is negative. Optional fields get their defaults in `gunner`.
 */
interface Gunner {
  /**
   * Point text for the body. Some looks list one side only and end with a bar, others, like
   * `BALL`, go all the way round.
   */
  readonly outline: string;
  /**
   * The colour as it is at level 1; higher levels mix it towards its own dark shade.
   */
  readonly color: Color;
  /** Under the shading. */
  readonly skin?: Svg;
  /** Leaves and stalks, behind the body and in front of it. */
  readonly behind?: Svg;
  /**
   * Plain markup if the levels share it, a function if they differ; `gunner` tells the two apart
   * with `typeof`.
   */
  readonly front?: Svg | ((level: Level) => Svg);
  /** What the levels add beside barrels and wheels. */
  readonly gear?: (level: Level) => Svg;
  /** Instead of the carriage. */
  readonly seat?: (level: Level) => Svg;
  /** Height of the place where the barrels come out, and of the eyes. */
  readonly top: number;
  /**
   * The jewel depends on this too and sits 28 higher, so moving the eyes moves both: -46 puts the
   * jewel at -74.
   */
  readonly eyes: number;
  readonly size?: readonly [rx: number, ry: number, gap: number];
  readonly iris: Color;
  /**
   * One mouth per level, in level order.
   */
  readonly moods: PlantMouths;
  readonly paint: Color;
  /**
   * `IRON` is used when this is left out. Level 4 tints either of them.
   */
  readonly iron?: Color;
  readonly jewel?: Color;
}

/**
 * Takes the look first and the level later, so the table holds finished functions that need
 * nothing but a level.
 */
const gunner =
  (look: Gunner) =>
  (level: Level): Svg => {
    const { color, front = '', gear, seat, top, eyes, iris, moods, paint, size, skin = '', iron = IRON } = look;
    // Level 1 keeps the plain colour, as the share is 0; levels 2, 3 and 4 mix in 0.13, 0.26 and
    // 0.39 of the dark shade.
    const tone = mix(color, ramp(color).dark, (level - 1) * 0.13);
    // The body rises with its carriage, whose upper edge goes from -26 for the carts to -36 and
    // -38 for the tracks and the turret. It shrinks at the same time, which leaves room for the
    // growing barrels.
    const lift = by(level, -14, -18, -22, -26);
    // Gear and seat stand outside the moved and scaled group, so their coordinates count from the
    // ground and not from the lifted body. Inside the group the barrels precede the body, which
    // hides their feet, and the face follows the front pieces, so leaves can't cover the eyes. In
    // the fallback for `seat` the parameter `at` is the level and hides the imported `at` within
    // that arrow.
    return grown(
      level,
      gear?.(level) ?? '',
      at(
        [0, lift, by(level, 0.94, 0.93, 0.88, 0.84)],
        (look.behind ?? '') +
          barrels(level, top, level > 3 ? mix(iron, '#7a4ac0', 0.3) : iron) +
          vol(look.outline, tone, { soft: 12, inside: skin }) +
          (typeof front === 'string' ? front : front(level)) +
          face(0, eyes, 1, { level, mouth: moods, iris, eyes: size }) +
          jewel(0, eyes - 28, look.jewel ?? '#59e0ff', level),
      ),
      (seat ?? ((at) => carriage(at, paint)))(level),
    );
  };

const BALL = '0 -80, 33 -74, 48 -42, 36 -10, 0 -2, -36 -10, -48 -42, -33 -74';
/**
 * The lines run from -90 to 6, past both ends of `BALL` at -80 and -2, so they reach its edge.
 */
const ribs = (color: Color): Svg =>
  stroke('M-22 -90Q-42 -42 -20 6M22 -90Q42 -42 20 6M0 -90V6', color, 4, 'opacity=".5"');
/**
 * Its foot is at the origin, so `at` can plant it on top of a body, as the melon does at y = -80.
 */
const stalk = (color: Color): Svg => vol('-7 0 .3, -8 -10, -16 -20 .3, -4 -24 .3, 5 -12, 7 0 .3', color, { soft: 3 });

/** A dome with a brim, for soldiers. */
const helmet = (color: Color, mark: Svg): Svg =>
  vol('-45 -56 .3, -40 -80, -18 -94 | 20 -62, -20 -62', color, { soft: 9 }) +
  vol('-54 -56 .4, -20 -66 | 50 -49, 20 -58, -20 -58, -50 -49', mix(color, '#ffffff', 0.15), { soft: 3 }) +
  at([0, -78], mark);

/**
 * Drawn upwards from a foot at the origin, so that a turn leans the dish about its mount.
 */
const dish: Svg =
  stroke('M0 0V-12', '#3a2a5e', 8) +
  vol('-26 -30 .3, 0 -8, 26 -30 .3, 16 -12, 0 -4, -16 -12', '#f4f6ff', { soft: 4 }) +
  vol(ellipse(0, -29, 26, 8), '#cdd6f0', { soft: 3 }) +
  stroke('M0 -27V-44', '#3a2a5e', 5) +
  bead(0, -47, 6, '#ff5a4a', { line: 2.4 });

/**
 * Nine rows of seven. Odd rows move right by 5, about half of the 10.4 step, which staggers the
 * kernels like bricks.
 */
const kernels = Array.from({ length: 9 }, (_, row) =>
  Array.from({ length: 7 }, (_, i) =>
    flat(rrect(-36 + i * 10.4 + (row % 2) * 5, -104 + row * 11.4, 8.8, 9.6, 4), '#fff0a0', 'opacity=".75"'),
  ).join(''),
).join('');

/**
 * Four stripes that bulge like the body: the sine is small at both ends and nearly 1 in the
 * middle, and odd corners move right by 5 to make the zigzag. For x = 36 the first corner is at
 * 9.3 -86 and the fourth at 40.4 -50. The angle runs from 0.26 to 2.89, short of pi, so the sine
 * stays positive.
 */
const zigzag = [-36, -13, 13, 36]
  .map((x) => {
    const corners = Array.from({ length: 8 }, (_, i) => {
      const bulge = x * Math.sin(((i + 0.7) / 8) * 3);
      return `${(bulge + (i % 2 ? 5 : 0)).toFixed(1)} ${-86 + i * 12}`;
    });
    return stroke(`M${corners.join('L')}`, '#1f7a3d', 9);
  })
  .join('');

/**
 * Stands in for the carriage through `seat`. The ring is joined last, so it covers the roots of
 * the flames and fins.
 */
const fins = (level: Level): Svg => {
  const fin = vol('24 -34 .2, 50 -14, 58 8 .1, 40 2, 22 0 .2', '#e8503f', { soft: 5 });
  // One flame that grows from scale 1 to 1.15 over the first two levels, then two at 0.95 that are
  // turned 4 degrees either way.
  const tail =
    level > 2 ? flame(-17, -4, 0.95, 184) + flame(17, -4, 0.95, 176) : flame(0, -4, 0.85 + level * 0.15, 180);
  const ring = vol('-30 -22 .3, 30 -22 .3, 23 -2 .3, -23 -2 .3', TRIM[level] ?? '#b0b8d0', {
    soft: 4,
    inside: stroke('M-30 -12H30', '#3a2a5e', 2.6, 'opacity=".5"'),
  });
  // Level 4 only. The plate spans y - 26 to y + 20, so the bead at y - 3 is in its exact middle.
  const armour =
    level < 4
      ? ''
      : scatter(
          '-42 -36, 42 -36',
          (x, y) =>
            vol(rrect(x - 11, y - 26, 22, 46, 9), '#ffcf3f', { soft: 4 }) + bead(x, y - 3, 5, '#59e0ff', { line: 2 }),
        );
  return tail + fin + flip(fin) + armour + ring;
};

const panels = (level: Level): Svg => {
  if (level < 4) return '';
  // Only the right wing is drawn and `flip` supplies the left one. One upright and two level lines
  // part it into six cells.
  const wing = vol(rrect(44, -66, 30, 44, 3), '#3d6fd0', {
    soft: 4,
    inside: stroke('M59 -70V-18M40 -51H78M40 -37H78', '#a9d0ff', 2.4),
  });
  return wing + flip(wing);
};

/**
 * Level 1 has no band, and that test is what the `!` leans on: `TRIM` must have an entry for
 * levels 2 to 4.
 */
const bandOf = (level: Level, path: string): Svg => (level > 1 ? cord(path, TRIM[level]!, 5) : '');

/** By the order of the game's levels: four levels each. */
export const gunners = {
  potato: gunner({
    outline: '-4 -80, 26 -76, 44 -50, 40 -16, 14 -2, -22 -3, -44 -22, -42 -54, -28 -74',
    color: '#dfa862',
    skin:
      flat(ellipse(2, -18, 30, 18), '#f5d49a', 'opacity=".7"') +
      scatter('-32 -58 5, 30 -66 6, 34 -26 4, -30 -20 5, 8 -72 4', (x, y, r) =>
        flat(ellipse(x, y, r, r * 0.6), '#a86a35'),
      ),
    behind: leaf(-14, -72, 34, 10, -48, '#6cc24a') + leaf(14, -72, 34, 10, 48, '#6cc24a'),
    top: -72,
    eyes: -46,
    iris: '#7a4a2a',
    moods: ['smile', 'grin', 'smirk', 'grit'],
    paint: '#e8693f',
  }),
  cabbage: gunner({
    outline: BALL,
    color: '#b5e06a',
    skin: stroke('M0 -84V-58M0 -78L-20 -62M0 -78L20 -62', '#e8f8b8', 4),
    behind: cluster(
      ['-18 -84, -50 -82, -62 -52, -50 -30, -20 -40', '18 -84, 50 -82, 62 -52, 50 -30, 20 -40'],
      '#7ccb52',
      { soft: 7 },
    ),
    front: cluster(
      [
        '-54 -40 .2, -38 -30, -24 -16, -8 -8, -10 4, -36 -2, -52 -18',
        '54 -40 .2, 38 -30, 24 -16, 8 -8, 10 4, 36 -2, 52 -18',
      ],
      '#8ed65a',
      { soft: 6, over: stroke('M-46 -26Q-30 -10 -14 -4M46 -26Q30 -10 14 -4', '#d8f5a0', 3) },
    ),
    top: -72,
    eyes: -52,
    size: [9.5, 10, 14],
    iris: '#3a8a3a',
    moods: ['oh', 'smile', 'smirk', 'open'],
    paint: '#4aa8c8',
    jewel: '#ff6a8a',
  }),
  melon: gunner({
    outline: BALL,
    color: '#7ccc52',
    skin: zigzag,
    front: at([0, -80, 0.9], stalk('#5f8a3a')),
    top: -70,
    eyes: -46,
    size: [10, 11, 16],
    iris: '#c22a4a',
    moods: ['grin', 'smirk', 'grin', 'fang'],
    paint: '#f0506a',
    jewel: '#ff5a7a',
  }),
  corn: gunner({
    outline: '0 -108, 22 -98, 33 -66, 32 -26, 16 -4 |',
    color: '#ffcb35',
    skin: kernels,
    behind: leaf(-22, -14, 74, 17, -26, '#62bb4a') + leaf(22, -14, 74, 17, 26, '#62bb4a'),
    front: cluster(['-40 -38 .1, -30 -12, -4 0, -18 8, -38 -4', '40 -38 .1, 30 -12, 4 0, 18 8, 38 -4'], '#7ccc52', {
      soft: 5,
    }),
    top: -90,
    eyes: -54,
    size: [9, 12, 13],
    iris: '#b8701a',
    moods: ['smile', 'oh', 'grit', 'grin'],
    paint: '#58b548',
  }),
  tomato: gunner({
    outline: BALL,
    color: '#f8553f',
    skin: ribs('#ff9a7a'),
    // Headgear changes with the level: leaves, a helmet with a star, a headband with loose ends,
    // then a bare helmet. Each is complete in itself, so one never has to be drawn over another.
    front: (level) =>
      by(
        level,
        vol('0 -84, 18 -84, 44 -64 .1, 20 -72, 14 -56 .1, 2 -70, -10 -56 .1, -18 -72, -44 -64 .1, -18 -84', '#4fae4c', {
          soft: 4,
        }),
        helmet('#7a9a4a', flat(star(5, 8, 4), '#ffe9a0')),
        cord('M-44 -62Q0 -76 44 -62', '#3d8fe0', 9, '#3a1a2e', 15) +
          vol('38 -62 .2, 62 -74 .2, 58 -60, 66 -48 .2, 40 -56 .2', '#3d8fe0', { soft: 3 }),
        helmet('#5a6a9a', ''),
      ),
    top: -72,
    eyes: -42,
    iris: '#7a3a2a',
    moods: ['smile', 'grit', 'fang', 'grit'],
    paint: '#6f9a4a',
  }),
  pumpkin: gunner({
    outline: '0 -76, 30 -78, 54 -52, 50 -16, 24 -2, 0 -5 |',
    color: '#ff9a2e',
    skin: stroke(
      'M-28 -90Q-52 -42 -26 6M28 -90Q52 -42 26 6M-9 -90Q-18 -42 -8 6M9 -90Q18 -42 8 6',
      '#d9661a',
      4.4,
      'opacity=".6"',
    ),
    front: at([20, -74, 1.1], stalk('#6f9a3a')) + stroke('M28 -82q16 -4 14 8q-3 9 8 8', '#4f8a35', 4),
    top: -68,
    eyes: -46,
    size: [10.5, 10.5, 17],
    iris: '#a04a1a',
    moods: ['fang', 'grin', 'fang', 'grin'],
    paint: '#8a5ad0',
    jewel: '#8af06a',
  }),
  coconut: gunner({
    outline: BALL,
    color: '#a8724a',
    skin: stroke(
      'M-40 -66l12 -8M-44 -46l13 -3M-42 -24l12 4M40 -66l-12 -8M44 -46l-13 -3M42 -24l-12 4M-14 -8l4 6M14 -8l-4 6',
      '#7a4a2e',
      4,
    ),
    behind: [-62, 62, -34, 34].map((turn) => leaf(0, -70, 56, 11, turn, '#4fb05a')).join(''),
    front: vol(
      '-49 -34 .1, -34 -28, -20 -33, -6 -27, 8 -33, 22 -27, 36 -33, 49 -34 .1, 38 -8, 0 0, -38 -8',
      '#fffaf0',
      { soft: 8 },
    ),
    top: -70,
    eyes: -52,
    size: [9, 11, 14],
    iris: '#4a8ad0',
    moods: ['oh', 'open', 'smirk', 'grit'],
    paint: '#2fa7a0',
  }),
  squash: gunner({
    outline: '0 -66, 28 -72, 54 -54, 56 -24, 32 -3, 0 -2 |',
    color: '#3fa85f',
    skin:
      stroke(
        'M-34 -80Q-58 -38 -30 6M34 -80Q58 -38 30 6M-11 -80Q-18 -38 -10 6M11 -80Q18 -38 10 6',
        '#c8ec8a',
        5,
        'opacity=".7"',
      ) + scatter('-42 -54, 44 -50, 30 -18, -34 -16', (x, y) => flat(ellipse(x, y, 3.6, 2.6), '#e0f5a8')),
    front: vol('-22 -70, 0 -80, 22 -70, 10 -64, 0 -68, -10 -64', '#e8a04a', { soft: 4 }),
    top: -64,
    eyes: -46,
    size: [11, 9, 17],
    iris: '#d8701a',
    moods: ['grit', 'fang', 'grit', 'fang'],
    paint: '#f7b52c',
    jewel: '#ff5a7a',
  }),
  pineapple: gunner({
    outline: '0 -100, 24 -92, 36 -62, 35 -24, 20 -4 |',
    color: '#f8b52e',
    skin: Array.from({ length: 9 }, (_, i) => i * 20)
      .map((x) => stroke(`M${x - 100} -112L${x} 0M${100 - x} -112L${-x} 0`, '#c2701a', 2.8, 'opacity=".6"'))
      .join(''),
    behind: [-66, 66, -40, 40, -18, 18].map((turn) => leaf(0, -84, 46, 9, turn, '#3fa55a')).join(''),
    top: -84,
    eyes: -52,
    size: [9, 12, 13.5],
    iris: '#8a4a1a',
    moods: ['smirk', 'open', 'smirk', 'grit'],
    paint: '#e8503f',
    iron: '#f0f2ff',
    seat: fins,
  }),
  orange: gunner({
    outline: BALL,
    color: '#ffa02e',
    skin: scatter('-32 -62, -20 -72, 34 -60, 26 -20, -36 -34, -26 -16, 40 -38, 6 -74, 0 -10', (x, y) =>
      flat(ellipse(x, y, 2.4), '#e87a1a'),
    ),
    front: leaf(4, -76, 30, 10, 76, '#5fb54a'),
    // A second dish joins from level 2, and both grow from scale 0.77 at level 1 to 0.92 at level
    // 4. As gear they aren't lifted with the body, so their height of -84 is measured from the
    // ground.
    gear: (level) =>
      panels(level) +
      at([-30, -84, 0.72 + level * 0.05, -26], dish) +
      (level > 1 ? at([30, -84, 0.72 + level * 0.05, 26], dish) : ''),
    top: -68,
    eyes: -44,
    iris: '#3a8ad0',
    moods: ['smile', 'open', 'oh', 'grin'],
    paint: '#4a8ae0',
  }),
  apple: gunner({
    outline: '0 -72 .6, 22 -82, 47 -66, 46 -30, 24 -3, 0 -7 |',
    color: '#f0404a',
    skin: flat('-56 -84, -8 -84, -22 -50, -16 -6, -56 0', '#ffb84a', 'opacity=".5"'),
    // Stalk and leaf are there at each level. The cap of level 4 comes after them and covers their
    // lower parts.
    front: (level) =>
      cord('M-2 -72Q-2 -86 -12 -94', '#9a6238', 5, '#3a1a2e', 10) +
      leaf(0, -78, 32, 11, 66, '#6cc24a') +
      (level > 3
        ? vol('-36 -66 .3, 0 -76, 36 -66 .3, 30 -88, 0 -98, -30 -88', '#ffffff', { soft: 6 }) +
          vol('-40 -62 .3, 0 -72, 40 -62 .3, 36 -54, 0 -62, -36 -54', '#2f5fb8', { soft: 3 })
        : ''),
    top: -72,
    eyes: -44,
    size: [9, 12, 15],
    iris: '#3f8a3a',
    moods: ['smile', 'smirk', 'grin', 'smirk'],
    paint: '#5a7ac8',
    jewel: '#ffd23f',
  }),
  aubergine: gunner({
    outline: '0 -98, 20 -90, 30 -66, 42 -34, 30 -6, 0 -1 |',
    color: '#8a4fd0',
    skin: stroke('M-20 -76Q-34 -46 -30 -20', '#d0a8ff', 7, 'opacity=".7"'),
    // The leaf cap is constant, and `bandOf` adds a sash from level 2 on. The sash hangs from -22
    // at the sides to -16 in the middle.
    front: (level) =>
      cluster(['-32 -74 .1, -20 -96, 0 -104 | 16 -80, 8 -66 .1, 0 -80, -8 -66 .1, -16 -80'], '#5fb54a', { soft: 6 }) +
      bandOf(level, 'M-36 -22Q0 -10 36 -22'),
    top: -88,
    eyes: -48,
    size: [10, 11, 14],
    iris: '#e0a02a',
    moods: ['oh', 'fang', 'open', 'grit'],
    paint: '#c9a04a',
  }),
} satisfies Record<string, (level: Level) => Svg>;
