/*
 * Draws six plants, each by a function that turns a level from 1 to 4 into one SVG string. Colours
 * and mouths come from `by`, which picks one of four values, while extra tubes, arms, leaves and
 * bands hang on comparisons with the level. Each function hands its layers to `grown`, which joins
 * them in order and scales the whole, from 0.91 at level 1 to 1.06 at level 4. Later layers cover
 * earlier ones, so what shoots comes before the body that hides its lower end, and face and jewel
 * come near the end.
 */
import { scales } from '../details';
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  limb,
  mix,
  points,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  stroke,
  vol,
} from '../draw';
import { by, face, grown, jewel, type Level, leaf, type PlantMouth, petal, skirt, spout, TRIM } from './parts';

/**
 * Chooses before `face` is called, so `face` gets a single name and not its own list of four. The
 * tuple type makes a plant with fewer or more than four mouths fail to compile.
 */
const mouth = (level: Level, ...four: readonly [PlantMouth, PlantMouth, PlantMouth, PlantMouth]): PlantMouth =>
  by(level, ...four);

/** A bulb that blows bell flowers. */
function trumpet(level: Level): Svg {
  const color = by<Color>(level, '#ff7db0', '#ff5fa0', '#f2478f', '#e8358a');
  const green = by<Color>(level, '#6cc24a', '#58b94a', '#3fae55', '#2fa362');
  const trim = TRIM[level];
  // Drawn with its narrow end at (0, 0) and its opening upwards, so that the same string can be
  // placed, scaled and turned about that end up to three times. The band at the foot is missing at
  // level 1, where `trim` is undefined.
  const bell =
    vol(smooth('-8 0 .3, -10 -20, -25 -40 .5, 25 -40 .5, 10 -20, 8 0 .3'), color, {
      inside: stroke('M0 0V-44M-4 0Q-8 -24 -17 -44M4 0Q8 -24 17 -44', ramp(color).pale, 3, 'opacity=".7"'),
    }) +
    vol(
      smooth('-29 -42, -20 -50, -9 -48, 0 -54, 9 -48, 20 -50, 29 -42, 20 -34, 9 -36, 0 -31, -9 -36, -20 -34'),
      ramp(color).light,
      { soft: 5 },
    ) +
    flat(ellipse(0, -42.5, 14, 5.5), '#7a1648') +
    flat(ellipse(0, -41, 9, 2.8), '#ffd257') +
    (trim ? vol(rrect(-12, -9, 24, 9, 4), trim, { soft: 3, line: 2.6 }) : '');
  const collar = [
    smooth('-30 -66 .3, -14 -84, 0 -78, -10 -64 .1'),
    smooth('30 -66 .3, 14 -84, 0 -78, 10 -64 .1'),
    smooth('-12 -80, 12 -80, 0 -60 .1'),
  ];
  // The bells stand before the bulb because their feet lie inside it: the middle one starts at
  // -74, below the bulb's top at -82. Level 2 enlarges that bell from 0.95 to 1.08, and level 3
  // adds two at 0.72, leaning 32 degrees outwards.
  return grown(
    level,
    skirt(green, level),
    level > 2 ? at(-24, -64, 0.72, bell, -32) + at(24, -64, 0.72, bell, 32) : '',
    at(0, -74, level > 1 ? 1.08 : 0.95, bell),
    vol(smooth('0 -82, 26 -72, 37 -42, 27 -12, 0 -4, -27 -12, -37 -42, -26 -72'), '#b5dd5a', {
      soft: 11,
      inside: flat(smooth('-40 -14, 0 -22, 40 -14, 40 4, -40 4'), '#e4f2a0'),
    }),
    cluster(collar, green, { soft: 4 }),
    face(0, -42, 1, { level, mouth: mouth(level, 'smile', 'open', 'smirk', 'grit'), iris: '#c2417a' }),
    jewel(0, -71, '#59e0ff', level),
  );
}

/** A nut with barrels in its cap. */
function acorn(level: Level): Svg {
  const cap = by<Color>(level, '#a0683a', '#94593a', '#7d4a44', '#6b3f58');
  const wood = by<Color>(level, '#c9935a', '#c9935a', '#b5b9cf', '#ffb93a');
  // Triples of x, y and turn, one for each barrel. At level 4 the upright one comes last, so it is
  // painted over the two that lean.
  const tubes = by(level, '0 -86 0', '0 -86 0', '-13 -86 -7, 13 -86 7', '-22 -84 -16, 22 -84 16, 0 -88 0');
  // Barrels get thinner once there are several: the radius is 14 and 15 at levels 1 and 2, then
  // 11. Their feet at -84 to -88 are hidden by the cap, which must therefore follow them.
  // `TRIM[level]!` holds only behind the check for level 2, as level 1 has no colour.
  return grown(
    level,
    skirt(by<Color>(level, '#9ac23f', '#86b83c', '#6fae3f', '#56a548'), level),
    scatter(tubes, (x, y, turn) => spout(x, y, turn, level > 2 ? 11 : 13 + level, 30 + level * 2, wood, level)),
    vol(smooth('0 -70, 32 -62, 34 -34, 18 -10, 0 -2 .5, -18 -10, -34 -34, -32 -62'), '#eeb15c', {
      soft: 11,
      inside: soft(10, -20, 26, 22, '#b5602f', 0.4),
    }),
    vol(smooth('-42 -60, -36 -82, -14 -96, 14 -96, 36 -82, 42 -60, 22 -55, 0 -58, -22 -55'), cap, {
      soft: 9,
      inside: scales(-48, -90, 8, 3, ramp(cap).deep, 13, 13),
    }),
    level > 1 ? cord('M-41 -62Q-22 -56 0 -59.5Q22 -56 41 -62', TRIM[level]!, 4.6) : '',
    face(0, -36, 0.98, { level, mouth: mouth(level, 'smirk', 'open', 'fang', 'grit'), iris: '#7a4a2a' }),
    jewel(0, -76, '#ff5a7a', level),
  );
}

/** A plump cactus that is a mortar. */
function cactus(level: Level): Svg {
  const color = by<Color>(level, '#63c58a', '#4dbb86', '#36ab8a', '#2b95a0');
  const { deep } = ramp(color);
  // The point is the middle of the spine's base, and at turn 0 it points up. `paint-order` puts
  // the outline beneath the fill, so the thin shape isn't swallowed by its own stroke.
  const spine = (x: number, y: number, turn: number): Svg =>
    at(
      x,
      y,
      1,
      flat('M-2.2 0L0 -9L2.2 0Z', '#fff8dc', `stroke="${deep}" stroke-width="1.6" paint-order="stroke"`),
      turn,
    );
  // 1.257 is about a fifth of a full circle in radians, which spreads five petals evenly. The
  // first lies at (0, -6), the second at about (6.7, -1.9).
  const petals = [0, 1, 2, 3, 4].map((i) => ellipse(Math.sin(i * 1.257) * 7, -Math.cos(i * 1.257) * 6, 6.5, 6));
  const bloom = cluster(petals, '#ff8ac0', { soft: 3, line: 2.4, seam: 1.4 }) + flat(ellipse(0, 0, 4), '#ffd84a');
  // Drawn for the right side only; the left arm is the same string with its x scale at -1, so
  // spines and flower are mirrored with it.
  const arm =
    vol(smooth('-6 10, 14 10, 24 -4, 24 -24, 16 -32, 7 -24, 7 -8, -6 -8'), color, { soft: 6 }) +
    spine(24, -14, 80) +
    spine(14, 8, 150) +
    (level > 2 ? at(16, -31, 0.8, bloom) : '');
  // `skirt` gets at most 2 here, so the leaves stop growing in number and length after level 2 and
  // only their colour goes on changing.
  return grown(
    level,
    skirt(by<Color>(level, '#8ac84a', '#7cc04a', '#5fb552', '#46a95e'), level > 1 ? 2 : 1),
    level > 1 ? at(-34, -40, -1, arm, 0, 1) + at(34, -40, 1, arm) : '',
    spout(0, -76, 0, 21 + level * 1.5, 24 + level * 2, mix(color, '#ffe27a', 0.25), level),
    vol(smooth('0 -88, 32 -80, 43 -46, 34 -14, 0 -4, -34 -14, -43 -46, -32 -80'), color, {
      soft: 12,
      inside: stroke('M-22 -92Q-36 -46 -20 0M22 -92Q36 -46 20 0', deep, 3.4, 'opacity=".55"'),
    }),
    scatter('-37 -62 -70, 37 -62 70, -40 -34 -95, 40 -34 95, -24 -82 -30, 24 -82 30', spine),
    face(0, -44, 1.05, {
      level,
      mouth: mouth(level, 'oh', 'smirk', 'smirk', 'fang'),
      iris: '#2a7a6a',
      eyes: [9.5, 9.5, 17],
    }),
    level > 2 ? cord('M-34 -73Q0 -62 34 -73', level > 3 ? '#ffcf3f' : '#ef4f4a', 6.5) : '',
    jewel(0, -67, '#ff5a7a', level),
  );
}

/** A beetroot that blows burning seeds through its stalks. */
function beet(level: Level): Svg {
  const color = by<Color>(level, '#c2477e', '#b53a7c', '#a02f80', '#8a2a8a');
  // Triples of x, turn and radius, unlike those of `acorn`, since all stalks start at the same
  // height: `-20 -20 12` becomes a tube at (-20, -74), turned by -20, with radius 12. The widest
  // comes last, in front.
  const three = '-20 -20 12, 20 20 12, 0 0 15';
  const stalks = by(level, '0 0 14', '-12 -10 13, 12 10 13', three, three);
  const pair = (x: number, y: number, length: number, w: number, turn: number, green: Color): Svg =>
    leaf(-x, y, length + level * 3, w, -turn, green) + leaf(x, y, length + level * 3, w, turn, green);
  return grown(
    level,
    pair(14, -72, 50, 16, 54, '#4fae4c'),
    level > 1 ? pair(8, -76, 48, 14, 28, '#6cc24a') : '',
    scatter(stalks, (x, turn, r) => spout(x, -74, turn, r, 34 + level * 2, '#ff7a8a', level, '#5a1020')),
    vol(smooth('0 -84, 30 -78, 44 -50, 32 -20, 12 -8, 4 4 .2, -6 -6, -32 -20, -44 -50, -30 -78'), color, {
      soft: 12,
      inside: stroke('M-50 -22Q0 -8 50 -22M-50 -74Q0 -62 50 -74', ramp(color).light, 3, 'opacity=".55"'),
    }),
    face(0, -45, 1.05, {
      level,
      mouth: mouth(level, 'open', 'fang', 'grit', 'fang'),
      iris: '#e8702a',
      eyes: [10, 12.5, 14.5],
    }),
    level > 2 ? stroke('M22 -30L38 -18M38 -30L22 -18', '#ffd9c9', 4) : '',
    jewel(0, -72, '#ffd84a', level),
  );
}

/** A lotus that shoots pearls of ice. */
function lotus(level: Level): Svg {
  const [one, two] = by<readonly [Color, Color]>(
    level,
    ['#a9e4ff', '#8fd6fb'],
    ['#8fd8ff', '#74c8f8'],
    ['#7fb8ff', '#a9d4ff'],
    ['#8a9cff', '#b5c4ff'],
  );
  // The middle of the ice ball, from -92 at level 1 to -98 at level 4. Its radius grows from 16 to
  // 19 meanwhile, so its lower edge stays close to the body's top at -76.
  const top = -90 - level * 2;
  // Three strokes that cross at (0, `top`), so the flake moves with the ball.
  const flake = stroke(`M0 ${top - 8}v16M-7 ${top - 4}l14 8M7 ${top - 4}l-14 8`, '#6cc8f5', 3);
  // All turn about (0, -40), the outermost first, so that the upright one lies on top. Because the
  // list alternates sides, `i % 2` gives the right petals the second colour and the left and
  // middle ones the first.
  const petals = [-64, 64, -38, 38, 0].map((turn, i) =>
    at(0, -40, 1, petal(44 + level * 3, 17, 12, i % 2 ? two : one), turn),
  );
  return grown(
    level,
    vol(smooth('-52 -8, -30 -18, 0 -16, 30 -18, 52 -8, 30 4, 0 7, -30 4'), '#49b58a', {
      soft: 5,
      inside: stroke('M0 -6L-44 -10M0 -6L44 -10M0 -6L-24 6M0 -6L24 6', '#2a8a74', 2.4),
    }),
    ...petals,
    vol(ellipse(0, top, 15 + level), '#e8fbff', {
      soft: 6,
      ink: '#1d4a7a',
      over: flat(ellipse(-5, top - 6, 4.5, 3.5), '#fff') + flake,
    }),
    vol(smooth('0 -76, 26 -70, 38 -44, 28 -16, 0 -8, -28 -16, -38 -44, -26 -70'), mix(one, '#ffffff', 0.45), {
      soft: 10,
      shade: 0.6,
    }),
    face(0, -48, 0.95, {
      level,
      mouth: mouth(level, 'smile', 'open', 'smirk', 'grit'),
      iris: '#3a78d0',
      ink: '#25356a',
      eyes: [8, 12, 15],
    }),
    ...[-1, 1].map((side) => at(side * 25, -8, 1, petal(26 + level * 2, 13, 0, two), side * 42)),
    at(0, -2, 1, petal(20, 15, 2, one)),
    level > 1 ? cord('M-30 -66Q0 -78 30 -66', TRIM[level]!, 4, '#25356a') : '',
    jewel(0, -74, '#ff8ae0', level),
  );
}

/** A cotton cloud that breathes cold. */
function cotton(level: Level): Svg {
  const puffs = '-26 -78 20, 26 -78 20, -36 -52 20, 36 -52 20, -22 -28 18, 22 -28 18, 0 -90 23, 0 -52 33';
  const cup = [
    smooth('-42 -22 .1, -26 -34, -8 -14, -4 -4, -22 -6'),
    smooth('42 -22 .1, 26 -34, 8 -14, 4 -4, 22 -6'),
    smooth('-10 -2, -12 -16, 0 -30 .1, 12 -16, 10 -2'),
  ];
  const tube = (x: number, y: number, turn: number, r: number, length: number): Svg =>
    spout(x, y, turn, r, length, '#7fb5f5', level, '#203a7a');
  // The middle tube opens at -119 at level 1, only 6 above the highest puff, whose top is at -113.
  // Shorten it or raise that puff and the opening sinks into the cloud.
  return grown(
    level,
    skirt('#5fb56a', level),
    vol(limb(0, -2, 7, 0, -28, 7), '#8a6a4a', { soft: 4 }),
    tube(0, -88, 0, 13 + level, 30 + level),
    level > 2 ? tube(-28, -80, -34, 10, 26) + tube(28, -80, 34, 10, 26) : '',
    cluster(
      points(puffs).map(([x, y, r]) => ellipse(x, y, r!)),
      by<Color>(level, '#fbfaff', '#f1f4ff', '#e4ecff', '#ffe9f7'),
      { soft: 9, shade: 0.5, seam: 0, ink: '#3a3a6e' },
    ),
    cluster(cup, '#b57a4a', { soft: 5 }),
    face(0, -56, 1, {
      level,
      mouth: mouth(level, 'smile', 'oh', 'smirk', 'open'),
      iris: '#4a8ad8',
      ink: '#3a3a6e',
      eyes: [9, 10, 16],
    }),
    jewel(0, -80, '#8a7aff', level),
  );
}

/** The plants of the logo and the covers. */
export const plants = { trumpet, acorn, cactus, beet, lotus, cotton } satisfies Record<string, (level: Level) => Svg>;
