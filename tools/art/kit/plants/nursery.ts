/*
 * Assembles plants from interchangeable parts instead of drawing each by hand. Four tables hold
 * bodies, skins, crowns and muzzles, and a row in `families` names one of each plus five colours.
 * `sprout` looks up the row, draws the muzzle once, places copies of it by level and aim, and
 * joins everything from back to front into SVG text. Parts are drawn around a common origin or
 * scaled by the body's measures, which is what lets any crown or muzzle go with any body.
 */
import {
  at,
  type Color,
  cluster,
  ellipse,
  flat,
  mix,
  type Points,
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
import { face, glow, jewel, type Level, leaf, type PlantMouth, skirt, spout, TRIM } from './parts';

interface PlantBody {
  outline: Points;
  /** Height of the place where crown and muzzle sit, half its width, and height of the face. */
  top: number;
  /**
   * Sets the width of the crown and the spread of the upright side muzzles. It is the width near
   * the top, not the widest point: the ball has 30 here but reaches 46.
   */
  half: number;
  face: number;
}

/**
 * Outlines stand near y = 0 and rise into negative values. They need points on both sides in
 * balance, because `sprout` takes its reach from the right side only.
 */
const BODIES = {
  ball: { outline: '0 -76, 32 -70, 46 -40, 34 -10, 0 -3, -34 -10, -46 -40, -32 -70', top: -72, half: 30, face: -40 },
  bulb: { outline: '0 -88, 17 -74, 38 -48, 32 -14, 0 -4, -32 -14, -38 -48, -17 -74', top: -80, half: 16, face: -42 },
  pear: {
    outline: '0 -92, 22 -82, 28 -58, 42 -30, 28 -6, 0 -3, -28 -6, -42 -30, -28 -58, -22 -82',
    top: -88,
    half: 20,
    face: -40,
  },
  tall: {
    outline: '0 -102, 24 -92, 31 -56, 29 -18, 14 -4, -14 -4, -29 -18, -31 -56, -24 -92',
    top: -97,
    half: 22,
    face: -54,
  },
  heart: {
    outline: '0 -74, 24 -80, 44 -62, 36 -28, 0 -2 .5, -36 -28, -44 -62, -24 -80',
    top: -74,
    half: 30,
    face: -50,
  },
  cube: { outline: '-32 -80 .5, 32 -80 .5, 40 -44, 34 -6 .5, -34 -6 .5, -40 -44', top: -78, half: 30, face: -42 },
} satisfies Record<string, PlantBody>;

/**
 * `deep` is a shade of the body's own tone and changes with the level; `light` is the pattern
 * colour of the row. Ribs and net draw with the first, seeds, bands, belly and spots with the
 * second.
 */
const SKINS = {
  plain: () => '',
  ribs: (deep) => stroke('M-20 -110Q-36 -46 -18 6M20 -110Q36 -46 18 6M0 -110V6', deep, 3.4, 'opacity=".5"'),
  // Every other row moves right by 9, nearly half of the 20 between seeds, so they don't line up
  // in columns.
  seeds: (_, light) =>
    [-78, -56, -34, -12]
      .flatMap((y, row) => [-42, -22, -2, 18, 38].map((x) => flat(ellipse(x + (row % 2) * 9, y, 2.6, 4), light)))
      .join(''),
  // Each x gives a slanting line and its mirror image, which together make the diamonds: x = 110
  // draws from 0 -110 to 100 0 and to -100 0.
  net: (deep) =>
    Array.from({ length: 9 }, (_, i) => i * 22)
      .map((x) => stroke(`M${x - 110} -110L${x - 10} 0M${110 - x} -110L${10 - x} 0`, deep, 2.4, 'opacity=".55"'))
      .join(''),
  bands: (_, light) =>
    [-88, -62, -18].map((y) => stroke(`M-60 ${y}Q0 ${y + 15} 60 ${y}`, light, 8, 'opacity=".75"')).join(''),
  belly: (_, light) => flat(ellipse(0, -24, 30), light, 'opacity=".85"'),
  spots: (_, light) =>
    scatter('-30 -64 8, 26 -74 6, 34 -30 9, -34 -22 7, 2 -86 6', (x, y, r) =>
      flat(ellipse(x, y, r, r * 0.85), light, 'opacity=".85"'),
    ),
} satisfies Record<string, (deep: Color, light: Color) => Svg>;

/** Leaves around the top; `w` is half its width. */
const CROWNS = {
  // Two side leaves and a middle one. With w = 30 the right leaf has its tip at 37.5 8, while side
  // 0 makes the middle tip hang lower, at 0 16.
  calyx: (w, color) =>
    cluster(
      [-1, 1, 0].map((side) =>
        smooth([
          [side * 6 - w * 0.5, -6],
          [side * w * 1.25, side ? 8 : 16, 0.1],
          [side * 6 + w * 0.5, -6],
          [0, -12],
        ]),
      ),
      color,
      { soft: 4 },
    ),
  // The pairs are a turn and a length here, not a place.
  blades: (_, color) => scatter('-62 30, 62 30, -36 40, 36 40', (turn, length) => leaf(0, 2, length, 9, turn, color)),
  hood: (w, color) =>
    vol(
      smooth([
        [-w * 1.35, 12, 0.4],
        [-w * 1.2, -8],
        [0, -20],
        [w * 1.2, -8],
        [w * 1.35, 12, 0.4],
        [w * 0.5, 7],
        [0, 13],
        [-w * 0.5, 7],
      ]),
      color,
      { soft: 6 },
    ),
  // Six ellipses whose height falls off to the sides: at k = 0.22 they sit at 3.66, at k = 1.1 at
  // 6.3, which bends the ruff round the body.
  ruff: (w, color) =>
    cluster(
      [-1.1, -0.66, -0.22, 0.22, 0.66, 1.1].map((k) => ellipse(w * k, 3 + Math.abs(k) * 3, w * 0.3 + 3, 9)),
      color,
      { soft: 4 },
    ),
  none: () => '',
} satisfies Record<string, (w: number, color: Color) => Svg>;

/**
 * Muzzles point up from a foot near the origin. New ones must do the same, since `sprout` turns
 * and places them from that point.
 */
const MUZZLES = {
  tube: (color, level) => spout(0, 4, 0, 12 + level, 30, color, level),
  mortar: (color, level) => spout(0, 4, 0, 19 + level, 24, color, level),
  bell: (color, level) => {
    const trim = TRIM[level];
    return (
      vol(smooth('-8 0 .3, -10 -16, -24 -34 .5, 24 -34 .5, 10 -16, 8 0 .3'), color, {
        soft: 6,
        inside: stroke('M0 0V-40M-4 0Q-8 -20 -16 -38M4 0Q8 -20 16 -38', ramp(color).pale, 2.6, 'opacity=".7"'),
      }) +
      vol(smooth('-27 -36, -14 -43, 0 -46, 14 -43, 27 -36, 14 -29, 0 -26, -14 -29'), ramp(color).light, { soft: 4 }) +
      flat(ellipse(0, -36, 13, 5), '#5a1640') +
      (trim ? vol(rrect(-11, -8, 22, 8, 4), trim, { soft: 3, line: 2.4 }) : '')
    );
  },
  // The glow comes first to stay behind the ball, whose radius grows from 14 to 17.
  orb: (color, level) =>
    soft(0, -22, 30, 30, color, 0.7) +
    vol(ellipse(0, -20, 13 + level), color, { soft: 6, over: flat(ellipse(-5, -26, 4, 3), '#fff') }),
  cone: (color) =>
    vol(smooth('-15 2 .3, -8 -34 .4, 8 -34 .4, 15 2 .3'), color, {
      soft: 6,
      inside: stroke('M-20 -6H20M-20 -18H20', ramp(color).light, 4),
    }) +
    vol(ellipse(0, -35, 10, 4.5), ramp(color).light, { soft: 2 }) +
    flat(ellipse(0, -35, 6, 2.4), '#3a1430'),
} satisfies Record<string, (color: Color, level: Level) => Svg>;

/** One row is a family of four levels. */
export type PlantLook = readonly [
  body: keyof typeof BODIES,
  skin: keyof typeof SKINS,
  crown: keyof typeof CROWNS,
  muzzle: keyof typeof MUZZLES,
  color: Color,
  pattern: Color,
  leaves: Color,
  muzzleColor: Color,
  iris: Color,
];

/**
 * `satisfies` checks the names in each row against the tables and still keeps the family names as
 * literal keys, from which `FamilyName` is taken.
 */
export const families = {
  // Straight shots.
  tomato: ['ball', 'ribs', 'calyx', 'tube', '#f2503c', '#ff9a7a', '#4fae4c', '#7cc04a', '#7a4a2a'],
  onion: ['bulb', 'ribs', 'none', 'tube', '#c77ad0', '#ecc0f0', '#6cc24a', '#9ad05a', '#7a3aa0'],
  pear: ['pear', 'belly', 'calyx', 'cone', '#b8d93f', '#eef2a0', '#4fae4c', '#a0693a', '#4a7a2a'],
  aubergine: ['tall', 'plain', 'hood', 'tube', '#7a4ac0', '#a98ae8', '#58b54a', '#6cc24a', '#e0a02a'],
  strawberry: ['heart', 'seeds', 'calyx', 'bell', '#f0405a', '#ffe39a', '#4fae4c', '#ffb0c8', '#a02a4a'],
  chilli: ['tall', 'bands', 'hood', 'cone', '#e8402a', '#ffb03a', '#3f9a44', '#ffb52e', '#c2501a'],
  cabbage: ['cube', 'ribs', 'ruff', 'tube', '#a6d95a', '#e0f5a0', '#6cb84a', '#5fae4c', '#3a7a2a'],
  // Lobbed shells.
  pumpkin: ['ball', 'ribs', 'hood', 'mortar', '#ff9a2e', '#ffd27a', '#5aa83f', '#7a9a3a', '#a04a1a'],
  melon: ['ball', 'bands', 'ruff', 'mortar', '#5fbf55', '#c9f08a', '#3a8f4a', '#f0506a', '#2a6a3a'],
  pine: ['tall', 'net', 'blades', 'mortar', '#f5b52e', '#ffe08a', '#3fa55a', '#c98a3a', '#8a4a1a'],
  coconut: ['ball', 'spots', 'blades', 'tube', '#9a6a4a', '#c99a70', '#58b54a', '#f5ead8', '#5a3a2a'],
  puffcap: ['pear', 'belly', 'hood', 'mortar', '#f0dcc0', '#fff6e4', '#e2503f', '#ff8a6a', '#a03a3a'],
  pomelo: ['ball', 'seeds', 'calyx', 'bell', '#ffd23f', '#fff3a0', '#5fb54a', '#ff9a5a', '#8a6a1a'],
  // Helpers.
  mint: ['bulb', 'belly', 'ruff', 'orb', '#6fd8b8', '#d0fff0', '#3fae8a', '#9af5ff', '#1a8a7a'],
  moonbean: ['cube', 'spots', 'ruff', 'orb', '#5a6ad8', '#a9b8ff', '#3a8a9a', '#ffe99a', '#e0c02a'],
  frostpea: ['ball', 'plain', 'calyx', 'bell', '#7ac8f5', '#d9f5ff', '#4aa0c8', '#d4f0ff', '#2a5ac0'],
  radish: ['heart', 'belly', 'blades', 'orb', '#ff8ab8', '#fff0f6', '#6cc24a', '#ffd0f0', '#c2407a'],
  honeypot: ['cube', 'bands', 'none', 'cone', '#ffb52e', '#fff0a8', '#7ac04a', '#ffd86a', '#a0601a'],
} satisfies Record<string, PlantLook>;
type FamilyName = keyof typeof families;

/**
 * The row is chosen by the length of the family's name, the column by the level.
 */
const MOODS: readonly (readonly PlantMouth[])[] = [
  ['smile', 'open', 'smirk', 'grit'],
  ['oh', 'smile', 'fang', 'open'],
  ['smirk', 'smirk', 'grit', 'fang'],
  ['smile', 'oh', 'open', 'smirk'],
];

/** A plant of a family. `aim`: degrees by which its muzzles lean; -60 shoots to the left, and the face looks there. */
export function sprout(name: FamilyName, level: Level, aim = 0): Svg {
  const [bodyName, skin, crown, muzzle, color, pattern, green, metal, iris]: PlantLook = families[name];
  const body: PlantBody = BODIES[bodyName];
  const { top, half } = body;
  // Drawn once and reused for the main and side muzzles, which differ only in place, scale and
  // turn.
  const gun = MUZZLES[muzzle](metal, level);
  const tone = mix(color, ramp(color).dark, (level - 1) * 0.16); // higher levels are deeper in colour
  // Muzzles sit on the edge of the body, taken as an ellipse, in the direction they aim at.
  const outline = points(body.outline);
  const reach = Math.max(...outline.map(([x]) => x));
  // `inset` pulls the foot inside the edge so that the body covers it. For the ball with turn -60
  // and inset 6, x is -0.866 * 40 = -34.6 and y is -36 - 15 = -51.
  const mount = (turn: number, scale: number, inset: number): Svg => {
    const angle = (turn * Math.PI) / 180;
    const y = top / 2 + (Math.cos(angle) * (top + 2 * inset)) / 2;
    return at(Math.sin(angle) * (reach - inset), y, scale, gun, turn);
  };
  const wide = half * 0.9 + 4;
  const upright = at(-wide, top + 10, 0.72, gun, -34) + at(wide, top + 10, 0.72, gun, 34);
  const leaves = at(0, top, 1, CROWNS[crown](half, green));
  // The letters of its name give each family a face of its own.
  const [a = 0, b = 0, c = 0] = [...name].map((letter) => letter.charCodeAt(0));
  // Side muzzles come with level 3, 38 degrees to either side of the aim, or upright when the aim
  // is 0. Blades go behind the body, other crowns over it, and a hood lifts the main muzzle by 8
  // to clear its peak. An aim of -60 moves the face 8.4 to the left. For tomato the letters give
  // eyes of 8, 11 and 16 and the length 6 picks the third row of `MOODS`, so renaming a family
  // changes its face.
  const picture =
    glow(mix(metal, '#fff0a0', 0.5), level) +
    skirt(green, level) +
    (level < 3 ? '' : aim ? mount(aim + 38, 0.72, 4) + mount(aim - 38, 0.72, 4) : upright) +
    (crown === 'blades' ? leaves : '') +
    (aim ? mount(aim, 1, 6) : at(0, top + (crown === 'hood' ? -4 : 4), 1, gun)) +
    vol(smooth(outline), tone, { soft: 12, inside: SKINS[skin](ramp(tone).deep, pattern) }) +
    (crown === 'blades' ? '' : leaves) +
    face(aim * 0.14, body.face, 1, {
      level,
      iris,
      mouth: MOODS[name.length % 4]![level - 1]!,
      eyes: [8 + (b % 3), 10 + (c % 4), 14 + (a % 3)],
    }) +
    jewel(0, top + 12, '#59e0ff', level);
  // The whole plant grows with the level, from 0.89 to 1.04.
  return at(0, 0, 0.84 + level * 0.05, picture);
}
