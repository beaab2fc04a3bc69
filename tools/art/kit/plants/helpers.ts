/*
 * Draws the supporting plants, one function per plant, each turning a level from 1 to 4 into SVG
 * text. They share a pattern: choose colours for the level with `by`, build the pieces as strings,
 * then hand them to `grown` from back to front, with an empty string for a piece the level lacks.
 * Levels change a plant by adding or swapping pieces as well as by colour. The functions keep no
 * state and don't call each other, so one can be changed alone; the exported table at the end
 * gathers them by name.
 */
import { crystal } from '../details';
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
  smooth,
  star,
  stroke,
  vol,
} from '../draw';
import { by, face, grown, jewel, type Level, type PlantMouth, petal, skirt, spout, TRIM } from './parts';

// Plants that slow the enemy, push it back, or cheer up their neighbours.

/** The hat grows colder from level to level. */
function mushroom(level: Level): Svg {
  // One colour per level, warm at level 1 and blue from level 2. The type argument keeps the
  // result a `Color` and not just a string.
  const hat = by<Color>(level, '#ff8a5a', '#5aa8f0', '#7fd0ff', '#8a9cff');
  const spots = by<Color>(level, '#fff0d0', '#d0ecff', '#ffffff', '#f0f4ff');
  // Here `scatter` feeds four numbers per entry: place, length and turn. The crystals show from
  // level 3, so the tallest one measures 44 + 6 = 50 there and 52 at level 4.
  const ice = scatter(
    '-44 -78 34 -28, 44 -78 34 28, -22 -100 36 -12, 22 -100 36 12, 0 -104 44 0',
    (x, y, length, turn) => crystal(x, y, length + level * 2, 8, turn, '#9aeaff'),
  );
  const cap = smooth('0 -112, 34 -104, 58 -76, 58 -58 .5, 30 -62, 0 -60 |');
  // Each icicle is a triangle with a base 10 wide on the brim and its tip `length` lower: the one
  // at x = -44 starts at -58 and ends at -42.
  const icicles = scatter('-44 -58 16, -24 -60 11, 24 -60 11, 44 -58 16', (x, y, length) =>
    vol(
      [
        [x - 5, y, 0.2],
        [x + 5, y, 0.2],
        [x, y + length, 0.1],
      ],
      '#d9f6ff',
      { soft: 2, line: 2.2 },
    ),
  );
  // Crystals go behind the stem and cap so that only their points stick out, while icicles follow
  // the cap because they hang in front of its brim.
  return grown(
    level,
    skirt(by<Color>(level, '#6cc24a', '#4fb58a', '#3fa8a8', '#4a90c0'), level > 2 ? 2 : 1),
    level > 2 ? ice : '',
    vol('-24 -72, 24 -72, 34 -36, 30 -8, 0 0, -30 -8, -34 -36', '#fff0d8', { soft: 10 }),
    vol(cap, hat, {
      soft: 12,
      inside: scatter('-30 -84 11, 4 -96 12, 36 -80 10, -50 -64 7, 14 -72 6, 54 -62 6', (x, y, r) =>
        flat(ellipse(x, y, r, r * 0.85), spots),
      ),
    }),
    level > 2 ? icicles : '',
    face(0, -40, 0.95, { level, mouth: ['smile', 'oh', 'smirk', 'grit'], iris: '#3a78d0', eyes: [8.5, 11, 13] }),
    jewel(0, -76, '#ff8ae0', level),
  );
}

/** A bottle of something cold and sticky. */
function gourd(level: Level): Svg {
  const skin = by<Color>(level, '#c8dc5a', '#a5d05a', '#7cc48a', '#5ab5b8');
  // Only x is read from the pairs; the height is fixed at -9, so a radius of 13 brings the wheels
  // down to y = 4.
  const wheels = scatter('-34 0, 34 0', (x) =>
    bead(x, -9, 13, '#b8743f', { line: 3, soft: 5, over: flat(ellipse(x, -9, 5), '#ffd9a0') }),
  );
  // `w` is half the width. The control point is 9 lower than the ends, and a quadratic curve goes
  // half that way, so the rope sags by 4.5.
  const rope = (y: number, w: number): Svg => cord(`M${-w} ${y}Q0 ${y + 9} ${w} ${y}`, '#f4493f', 6);
  // The pale patch is wider than the tank and starts above it, so it colours the full width of the
  // top, from -66 down to -50.
  const tank = (x: number): Svg =>
    vol(rrect(x - 11, -66, 22, 50, 10), '#7fd8ff', { soft: 5, inside: flat(rrect(x - 14, -76, 28, 26), '#e8faff') });
  // The skirt of levels 1 and 2 gives way to a cart from level 3, and level 4 adds the tanks. The
  // spout comes before the body, which hides its foot, and its radius grows from 10.6 to 15.4.
  return grown(
    level,
    level < 3 ? skirt('#5fb54a', level) : '',
    level > 3 ? tank(-44) + tank(44) : '',
    spout(0, -98, 0, 9 + level * 1.6, 22, mix(skin, '#ffe27a', 0.4), level),
    vol('0 -112, 19 -102, 24 -86, 17 -70, 36 -50, 40 -26, 24 -3 |', skin, {
      soft: 11,
      inside: flat(ellipse(-4, -16, 30, 14), '#f4f8b0', 'opacity=".5"'),
    }),
    rope(-73, 18),
    bead(18, -66, 5, '#ffcf3f', { line: 2.2 }),
    level > 2 ? vol('-46 -16 .3, 46 -16 .3, 36 -2 .3, -36 -2 .3', '#d98a45', { soft: 4 }) + wheels : '',
    face(0, -40, 0.94, { level, mouth: ['oh', 'smile', 'open', 'grit'], iris: '#1a8a8a', eyes: [9, 10.5, 14] }),
    jewel(0, -90, '#ff5a7a', level),
  );
}

/** The biggest flower of the forest, and the loudest. */
function diva(level: Level): Svg {
  const red = by<Color>(level, '#f0604a', '#f0505f', '#e2407a', '#c23aa0');
  const turns = [0, 72, 144, 216, 288];
  // Each petal is drawn pointing up and then turned about y = -56, the centre of the head, so five
  // steps of 72 degrees close the circle. The same turn goes to `vol` as `sun`; keep the two
  // equal.
  const petals = turns.map((turn) =>
    at(
      [0, -56, 1, turn],
      vol('-12 -18, -32 -40, -22 -62, 0 -66 |', red, {
        soft: 8,
        sun: turn,
        inside: scatter('-14 -48 5, 8 -56 4, 14 -38 5, -4 -34 4, -22 -36 3', (x, y, r) =>
          flat(ellipse(x, y, r), '#ffe0c0', 'opacity=".9"'),
        ),
      }),
    ),
  );
  // Held at levels 2 and 3 only, since the record desk takes its place at level 4.
  const microphone = at(
    [42, -26, 1, 24],
    vol(rrect(-5, 0, 10, 30, 4), '#4a4a7a', { soft: 3 }) +
      bead(0, -4, 11, '#dfe7f5', { over: stroke('M-8 -8L8 0M-8 0L8 -8', '#7a84a8', 2) }),
  );
  // The pads are 18 wide and centred on x = -41 and 41, just outside the ends of the headband,
  // which they cover because they are joined after it.
  const muffs =
    cord('M-40 -60Q-40 -104 0 -104Q40 -104 40 -60', level > 3 ? '#ffcf3f' : '#59d0ff', 7, '#2b1a4a', 13) +
    [-41, 41].map((x) => vol(rrect(x - 9, -74, 18, 32, 8), level > 3 ? '#ffcf3f' : '#59d0ff', { soft: 4 })).join('');
  // Flat ellipses around one centre, from the rim to the pin; the order matters, as each smaller
  // one must lie over the larger.
  const record = (x: number): Svg =>
    vol(ellipse(x, -12, 19, 15), '#3a3560', {
      soft: 4,
      over:
        stroke(ellipse(x, -12, 12, 9), '#6a64a0', 1.8) +
        flat(ellipse(x, -12, 6, 4.6), '#ff5a8a') +
        flat(ellipse(x, -12, 1.6), '#ffffff'),
    });
  return grown(
    level,
    skirt('#4fae5a', 1),
    ...petals,
    vol(ellipse(0, -56, 35, 33), mix(red, '#ffe0a0', 0.55), { soft: 10 }),
    level > 2 ? muffs : '',
    face(0, -62, 1, { level, mouth: ['oh', 'grin', 'open', 'grin'], iris: '#8a3ac0', eyes: [9.5, 11.5, 14] }),
    level > 1 && level < 4 ? microphone : '',
    level > 3
      ? vol(rrect(-56, -18, 112, 22, 6), '#7a5ad0', { soft: 5 }) + record(-28) + record(28) + bead(0, -7, 5, '#8af06a')
      : '',
  );
}

/** A bud, and then more and more petals to shoot with. */
function chrysanthemum(level: Level): Svg {
  const gold = by<Color>(level, '#ffe27a', '#ffd04a', '#ffb85a', '#ff9ad0');
  // Spreads `count` petals evenly, beginning at `first` degrees. With 14 petals the step is 25.7
  // degrees, so a second ring that starts at 13 fills the gaps of one that starts at 0.
  const ring = (count: number, length: number, w: number, color: Color, first = 0): Svg =>
    Array.from({ length: count }, (_, i) => first + (i * 360) / count)
      .map((turn) => at([0, -54, 1, turn], petal(length, w, 22, color)))
      .join('');
  // The upright petal is last in the list so that it closes the bud in front of the leaning ones.
  const bud = [-58, 58, -30, 30, 0].map((turn) => at([0, -24, 1, turn], petal(62, 14, 8, gold))).join('');
  const tube = (x: number, turn: number): Svg => spout(x, -76, turn, 11, 36, '#8ac0f0', level);
  // No tube at level 1, then one, two and three.
  const tubes = by(level, '', tube(0, 0), tube(-20, -18) + tube(20, 18), tube(-28, -30) + tube(28, 30) + tube(0, 0));
  // The closed bud sits lower than the open flower: the disc is at -40 instead of -54 and the face
  // at -45 instead of -60. Change these pairs together, or the face slides off the disc. The
  // longer, darker ring comes before the shorter one, which would otherwise be hidden.
  return grown(
    level,
    skirt('#5fae4a', level),
    tubes,
    level === 1 ? bud : ring(14, 28 + level * 2, 8, mix(gold, '#ff8a3a', 0.35), 13) + ring(14, 20 + level, 8, gold),
    vol(ellipse(0, level === 1 ? -40 : -54, 29, 27), mix(gold, '#ffffff', 0.45), { soft: 9 }),
    face(0, level === 1 ? -45 : -60, 0.9, {
      level,
      mouth: ['smile', 'oh', 'smirk', 'fang'],
      iris: '#c2601a',
      eyes: [9, 10.5, 14],
    }),
  );
}

/** Its smell pushes enemies back. */
function garlic(level: Level): Svg {
  const skin = by<Color>(level, '#fff6ea', '#fbeef8', '#f0e6ff', '#e4dcff');
  // Drawn with its foot near the origin, so turn and size leave it standing on the ground beside
  // the bulb.
  const clove = (x: number, size: number, turn: number): Svg =>
    at(
      [x, 0, size, turn],
      vol('0 -88 .2, 14 -62, 27 -38, 20 -8, 0 -1 |', skin, {
        soft: 9,
        shade: 0.55,
        inside: stroke('M-4 -80Q-18 -40 -10 -4M6 -80Q20 -40 12 -4', '#c9a0d8', 3, 'opacity=".7"'),
      }),
    );
  const cloud = (x: number, y: number, size: number): Svg =>
    at(
      [x, y, size],
      cluster([ellipse(-10, 2, 9), ellipse(10, 2, 9), ellipse(0, -4, 12)], '#c8f07a', { soft: 3, seam: 0, line: 2.4 }),
    );
  const tube = (x: number, turn: number, r: number): Svg => spout(x, -74, turn, r, 34, '#9ad05a', level);
  // The number of tubes equals the level. Outer tubes come first, so the inner ones overlap them.
  const tubes = by(
    level,
    tube(0, 0, 10),
    tube(-13, -9, 10) + tube(13, 9, 10),
    tube(-24, -24, 10) + tube(24, 24, 10) + tube(0, 0, 12),
    tube(-28, -34, 10) + tube(28, 34, 10) + tube(-11, -9, 11) + tube(11, 9, 11),
  );
  // Side cloves and the trim cord start at level 2, the clouds at level 3. The cord's test for a
  // level above 1 must stay, because `TRIM[level]!` takes an entry for granted.
  return grown(
    level,
    skirt('#6cc24a', level),
    tubes,
    level > 1 ? clove(-25, 0.78, -16) + clove(25, 0.78, 16) : '',
    vol('0 -92 .4, 13 -74, 36 -52, 41 -24, 24 -3, 0 1 |', skin, {
      soft: 12,
      shade: 0.6,
      inside: stroke('M-6 -84Q-34 -46 -20 2M6 -84Q34 -46 20 2', '#c9a0d8', 3.4, 'opacity=".8"'),
    }),
    level > 1 ? cord('M-16 -70Q0 -64 16 -70', TRIM[level]!, 5) : '',
    face(0, -36, 0.96, {
      level,
      mouth: ['smirk', 'open', 'grit', 'fang'],
      iris: '#7a4ac0',
      ink: '#4a2a5e',
      eyes: [10, 9.5, 15],
    }),
    level > 2 ? cloud(-50, -96, 0.7) + cloud(50, -90, 0.6) : '',
    jewel(0, -62, '#8af06a', level),
  );
}

/** Cheers for all plants around it. */
function broccoli(level: Level): Svg {
  const green = by<Color>(level, '#62b84a', '#4fae4f', '#8ccf4a', '#2f9a5a');
  // Made for one hand; `flip` mirrors it for the other, so the white glints mirror as well.
  const pompon = (x: number, color: Color): Svg =>
    bead(x, -44, 11, color, { over: stroke(`M${x - 6} -48l5 4M${x + 1} -51l4 6`, '#ffffff', 2.4) });
  // `angry` is the level given to the face alone, while the green follows the plant's own level.
  // The callers pass 1 or 2, so even the level 4 plant keeps the face of a low level.
  const tree = (mouth: PlantMouth, angry: Level): Svg =>
    vol('-20 -60, 20 -60, 27 -30, 24 -4, 0 0, -24 -4, -27 -30', '#c8e88a', { soft: 9 }) +
    cluster(
      [
        ellipse(-34, -68, 19),
        ellipse(34, -68, 19),
        ellipse(-20, -92, 20),
        ellipse(20, -92, 20),
        ellipse(0, -104, 18),
        ellipse(0, -74, 26, 22),
      ],
      green,
      {
        soft: 8,
        seam: 0,
        over: scatter('-30 -76, -14 -100, 10 -106, 30 -84, -38 -62, 38 -64, 0 -86', (x, y) =>
          stroke(`M${x - 6} ${y}q3 5 6 0q3 5 6 0`, ramp(green).deep, 2.6, 'opacity=".7"'),
        ),
      },
    ) +
    face(0, -38, 0.92, { level: angry, mouth, iris: '#2f8a3a', eyes: [8.5, 11, 12.5] });
  // Five rays, 30 degrees apart, fan out over the head. Each begins 54 units from the turning
  // point at y = -66, which leaves the middle free for the crown.
  const rays = [-60, -30, 0, 30, 60]
    .map((turn) =>
      at([0, -66, 1, turn], flat('-5 -54, 0 -74 .2, 5 -54', '#fff08a', 'stroke="#8a6a1a" stroke-width="2"')),
    )
    .join('');
  // Built at every level though only levels 3 and 4 wear it, hence the fallback colour.
  const band = cord('M-50 -66Q0 -46 50 -66', TRIM[level] ?? '#ff5a7a', 6.4, '#3a1a2e', 11);
  // One head, then two at 0.8 leaning apart, then one with pompons and band, then the same with
  // rays and a star. The rays lead the last string so that they stay behind everything else.
  const heads = by(
    level,
    tree('grin', 1),
    at([-25, 0, 0.8, -8], tree('smile', 1)) + at([25, 0, 0.8, 8], tree('grin', 2)),
    pompon(-42, '#ff7ab0') + flip(pompon(-42, '#ff7ab0')) + tree('open', 2) + band,
    rays +
      pompon(-44, '#ffcf3f') +
      flip(pompon(-44, '#ffcf3f')) +
      tree('grin', 2) +
      band +
      vol(star(5, 13, 6.5, 0, -58), '#ffe14a', { soft: 3, line: 2.6 }),
  );
  return grown(level, skirt('#5fb54a', 1), heads);
}

/** A bud that learns to blow bell flowers, up to the queen of trumpets. */
function trumpet(level: Level): Svg {
  const color = by<Color>(level, '#ff7db0', '#ff5fa0', '#f2478f', '#e8358a');
  const green = by<Color>(level, '#6cc24a', '#58b94a', '#3fae55', '#2fa362');
  // May be undefined; the bell then goes without its ring.
  const trim = TRIM[level];
  // The bell stands on the origin and opens upwards, so the one string serves as the main bell and
  // both side bells, each with its own place, size and lean.
  const bell =
    vol('-8 0 .3, -10 -20, -25 -40 .5 |', color, {
      inside: stroke('M0 0V-44M-4 0Q-8 -24 -17 -44M4 0Q8 -24 17 -44', ramp(color).pale, 3, 'opacity=".7"'),
    }) +
    vol('-29 -42, -20 -50, -9 -48, 0 -54 | 20 -34, 9 -36, 0 -31, -9 -36, -20 -34', ramp(color).light, { soft: 5 }) +
    flat(ellipse(0, -42.5, 14, 5.5), '#7a1648') +
    flat(ellipse(0, -41, 9, 2.8), '#ffd257') +
    (trim ? vol(rrect(-12, -9, 24, 9, 4), trim, { soft: 3, line: 2.6 }) : '');
  const collar = [
    smooth('-30 -66 .3, -14 -84, 0 -78, -10 -64 .1'),
    smooth('30 -66 .3, 14 -84, 0 -78, 10 -64 .1'),
    smooth('-12 -80, 12 -80, 0 -60 .1'),
  ];
  // The bells precede the body because their feet, at -74 and -64, lie below its top at -82 and
  // have to disappear behind it. The collar comes after the body to cover the seam.
  return grown(
    level,
    skirt(green, level),
    level > 2 ? at([-24, -64, 0.72, -32], bell) + at([24, -64, 0.72, 32], bell) : '',
    at([0, -74, level > 1 ? 1.08 : 0.95], bell),
    vol('0 -82, 26 -72, 37 -42, 27 -12, 0 -4 |', '#b5dd5a', {
      soft: 11,
      inside: flat('-40 -14, 0 -22, 40 -14, 40 4, -40 4', '#e4f2a0'),
    }),
    cluster(collar, green, { soft: 4 }),
    face(0, -42, 1, { level, mouth: ['smile', 'open', 'smirk', 'grit'], iris: '#c2417a' }),
    jewel(0, -71, '#59e0ff', level),
  );
}

/** By the order of the game's levels: four levels each. */
export const helpers = {
  mushroom,
  gourd,
  diva,
  trumpet,
  chrysanthemum,
  garlic,
  broccoli,
} satisfies Record<string, (level: Level) => Svg>;
