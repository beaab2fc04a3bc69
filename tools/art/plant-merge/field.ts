/*
 * Draws the pictures of the main screen and gathers them by file name in two tables: what is there
 * from the start, and what joins later. The sheet for the start of the game spreads the whole
 * first table, so every entry added there makes the first load larger. Most drawings are centred
 * on (0, 0) and get their box only in the tables, while pieces such as the dock carry their own
 * size. Constants are drawn as the module loads, so helpers written as constants must stand above
 * them.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  flip,
  mix,
  type Point,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { zombie } from '../kit/figures/zombie';
import { flower, pebble } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { leaf } from '../kit/plants/parts';
import { shooters } from '../kit/plants/shooters';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { INK } from '../kit/ui/ink';
import { label } from '../kit/ui/letters';
import { bin } from '../kit/ui/marks';
import { fence, signs } from './fences';
import { bedRanks, scraps } from './scraps';

/** The wood that the garden's own pieces are made of, and what lies below the dock's picture. */
const WOOD: Color = '#c47a42';
/**
 * The lowest strip of the dock is painted flat in this colour, so a background of the same colour
 * can carry on below the picture without a visible edge.
 */
export const DOCK: Color = '#8f4f33';

/** A bed of earth, raised a little, with a clean edge. */
const bed = (earth: Color): Svg =>
  soft(0, 8, 52, 24, '#2a1f4a', 0.4) +
  vol(ellipse(0, 2, 46, 19), earth, { soft: 5, line: 2.6 }) +
  flat(ellipse(0, 0, 37, 13), ramp(earth).dark) +
  flat(ellipse(0, 2, 34, 11), ramp(earth).deep, 'opacity=".5"') +
  scatter('-28 9 .7, 22 12 .6, 36 2 .6', (x, y, size) => at([x, y, size], pebble(mix(earth, '#ffe0b0', 0.35))));

/** A hedge in bloom over a wooden box: the garden ends and the shop begins. */
function dock(): Piece {
  const [w, h] = [900, 200];
  // Eight planks in steps of 120 from -30 reach to 930, so both sides of the 900 units are covered
  // and the outer planks are cut. Each seam lies over the gap of one unit between two planks.
  const planks = Array.from({ length: 8 }, (_, i) => {
    const x = i * 120 - 30;
    const tone = i % 2 ? mix(WOOD, '#ffffff', 0.05) : WOOD;
    const grain = `M${x + 18} 76h44M${x + 50} 104h52M${x + 12} 132h30M${x + 70} 62h26M${x + 56} 150h34`;
    return (
      flat(rrect(x, 30, 119, 170), tone) +
      stroke(grain, ramp(WOOD).dark, 2.6, 'opacity=".45"') +
      flat(rrect(x + 117.5, 30, 3, 170), ramp(WOOD).deep, 'opacity=".55"')
    );
  }).join('');
  // The remainders vary the hedge without chance, so every run gives the same picture: bushes are
  // lifted by 0 to 4 and are 17 to 20 high. They begin and end beyond the edges, so no end of the
  // hedge shows.
  const bushes = Array.from({ length: 24 }, (_, i): string =>
    ellipse(-6 + i * 40, 28 - ((i * 7) % 5), 27, 17 + ((i * 5) % 4)),
  );
  // Must use the same lift as the bushes, or the light would slip off them. For i at 1 the lift is
  // 2: the bush is centred at y 26 and its light begins at 18.
  const shine = bushes
    .map((_, i) => stroke(`M${-20 + i * 40} ${20 - ((i * 7) % 5)}q7 -6 15 -5`, '#b8ec7a', 3.4, 'opacity=".8"'))
    .join('');
  const petals: Color[] = ['#ffffff', '#ffe05a', '#ff9ac0'];
  // A step of 54 against the bushes' 40 sets the flowers at changing places on the hedge.
  // Seventeen of them run from x 18 to 882, inside the picture.
  const blooms = Array.from({ length: 17 }, (_, i) =>
    at([18 + i * 54, 38 - ((i * 5) % 9), 1.1], flower(petals[i % 3]!)),
  ).join('');
  // Painted from back to front: the wood, the strip at the foot, then a wide shadow that must
  // precede the hedge which casts it, and last the light and the flowers on the leaves. The plain
  // wood below the planks keeps gaps from showing through.
  return {
    svg:
      flat(rrect(0, 34, w, h - 34), WOOD) +
      planks +
      flat(rrect(0, 168, w, 40), DOCK) +
      flat(rrect(0, 165, w, 4), INK, 'opacity=".55"') +
      soft(w / 2, 46, w * 0.75, 26, '#2a1030', 0.75) +
      cluster(bushes, ['#58b046', '#66bd4c'], { soft: 8, seam: 0, line: 3 }) +
      shine +
      blooms,
    w,
    h,
  };
}

/**
 * One pair of strokes for every 40 units of height, begun at uneven places: the three rows of the
 * drawer start at x 14, 31 and 24. The lengths follow the width, so other sizes can use it too.
 */
const grain = (w: number, h: number): Svg =>
  Array.from({ length: Math.ceil(h / 40) }, (_, i) =>
    stroke(
      `M${14 + ((i * 17) % 24)} ${20 + i * 40}h${w * 0.3}M${w * 0.55} ${34 + i * 40}h${w * 0.22}`,
      ramp(WOOD).dark,
      2.6,
      'opacity=".4"',
    ),
  ).join('');

/** Hangs at the left edge: its left corners lie outside. */
const drawer: Piece = {
  svg:
    vol(rrect(-30, 4, 138, 112, 22), WOOD, { soft: 7, ink: INK, line: 4, inside: grain(112, 120) }) +
    stroke(rrect(-30, 11, 131, 98, 17), '#f0b878', 3, 'opacity=".7"'),
  w: 112,
  h: 120,
  borders: [20, 40, 40, 40],
};

/**
 * The left points lie at x -10, outside the picture, so the outline is cut there and the tab seems
 * to grow out of whatever it touches on that side.
 */
const drawerTab: Piece = {
  svg:
    vol('-10 6 .2, 28 8, 44 26, 44 62, 28 80, -10 82 .2', WOOD, { soft: 6, ink: INK, line: 4 }) +
    stroke('M4 14Q28 14 36 30', '#f0b878', 3, 'opacity=".8"'),
  w: 50,
  h: 88,
};

/**
 * A finished drawing, not a function as most of its neighbours are. It gets its box of 26 by 30 in
 * the table below.
 */
const drawerArrow = vol(poly('-7 -10, 9 0, -7 10'), '#fff2d4', { soft: 3, ink: INK, line: 3.4 });

/**
 * Stands with its foot near (0, 0) instead of being centred, and goes into the table without a
 * box. The leaves come before the pot so that their stems vanish behind the rim, which is painted
 * after the body.
 */
const pot = (): Svg =>
  soft(0, 2, 50, 13, '#2a1f4a', 0.5) +
  leaf(-8, -52, 34, 10, -38, '#6cc24a') +
  leaf(8, -52, 34, 10, 38, '#6cc24a') +
  vol('-34 -44 .3, 34 -44 .3, 25 2 .4, -25 2 .4', '#f0804a', { soft: 9 }) +
  vol(rrect(-40, -59, 80, 19, 8), '#ff9f5f', { soft: 5 }) +
  label(0, -20, '?', 34, { fill: '#fff6c0' });

/** A present with wings of its own. */
const flyingBox = (): Svg => {
  // Only the right wing is drawn; the left one is its mirror image.
  const wing = cluster(
    ['20 -8, 56 -34, 72 -26, 60 -8', '20 0, 60 -12, 70 0, 52 10', '18 8, 50 4, 56 18, 36 22'],
    '#ffffff',
    { soft: 4 },
  );
  // The gift follows both wings and hides their roots: these begin about 20 units from the middle,
  // and the gift reaches 38 to each side.
  return (
    soft(0, 0, 66, 62, '#fff2a0', 0.95) +
    wing +
    at([0, 0, -1, 0, 1], wing) +
    icon('wrapped-gift', 76) +
    spark(-34, -36, 9) +
    spark(38, 34, 7)
  );
};

/** A monster's head, in a box of that size. */
const face = (svg: Svg, size: number): Svg => fitted(svg, size, size);

/**
 * Two covers, one moved up and to the right, so that the darker one shows at the left and below as
 * the book's thickness. The head comes last, fitted into a box of 34 whatever its own size is.
 */
const book = (): Svg =>
  vol('-25 -23 .2, 23 -23 .2, 25 25 .2, -23 25 .2', '#8a5ad0', { soft: 5, ink: INK, line: 3 }) +
  vol('-17 -26 .2, 26 -26 .2, 26 20 .2, -17 20 .2', '#a878f0', {
    soft: 5,
    ink: INK,
    line: 3,
    inside: stroke('M-12 -30V24', '#ffd23f', 4),
  }) +
  at([6, -2], face(headOf(zombie({ ...cast.jogger, turn: 0.12 })), 34));

/**
 * The sprout is drawn at its natural size and then scaled to 0.56, so its leaves can be changed
 * without counting in icon units. Its short stem is painted last, over the place where the leaves
 * meet.
 */
const seeds = (): Svg =>
  vol('-21 -24 .2, 21 -24 .2, 24 26 .2, -24 26 .2', '#ffe2a6', {
    soft: 5,
    ink: INK,
    line: 3,
    inside: flat(rrect(-30, -26, 60, 14), '#f4604a') + stroke('M-18 -27v13M-6 -27v13M6 -27v13M18 -27v13', '#ffffff', 3),
  }) +
  at(
    [0, 14, 0.56],
    leaf(-3, 0, 40, 15, -36, '#62bb4a') + leaf(3, 0, 46, 16, 26, '#7ccc4a') + stroke('M0 16V-6', '#4f9a3f', 6),
  );

const help = (): Svg =>
  vol('-24 20 .2, -27 -6, -10 -24, 26 -26 .2, 24 8, 6 25', '#6cc24a', {
    soft: 7,
    ink: INK,
    line: 3,
    inside: stroke('M-26 22L22 -22', '#b8ec7a', 3.4),
  }) + label(0, 0, '?', 42);

/**
 * The second head is larger, mirrored and painted later, so it stands in front and the two look in
 * opposite directions.
 */
const friends = (): Svg =>
  at([13, -4], face(shooters.cactus(1), 42)) + at([-12, 4], flip(face(shooters.edamame(1), 46)));

/**
 * The speaker loses most of its colour first, so that the red bar across it is what one sees.
 */
const silent = (): Svg =>
  icon('speaker-low-volume', 52, { saturation: 0.4 }) + cord('M-22 -22L22 22', '#f4493f', 7, INK, 13);

/** The two slots that would make one plant. */
const twin = (): Svg =>
  soft(0, -14, 74, 66, '#fff6a0', 0.95) +
  stroke(ellipse(0, 0, 50, 22), '#ffffff', 9, 'opacity=".8"') +
  stroke(ellipse(0, 0, 50, 22), '#ffe14a', 5);

/**
 * Three strips around the same middle, x 23, get narrower and brighter towards the core. The
 * anchor is the middle of the lower edge, the point where the beam starts.
 */
const beam: Piece = {
  svg:
    flat(rrect(0, 0, 46, 64), '#ffd23f', 'opacity=".45"') +
    flat(rrect(6, 0, 34, 64), '#fff08a', 'opacity=".8"') +
    flat(rrect(14, 0, 18, 64), '#ffffff'),
  w: 46,
  h: 64,
  anchor: [0.5, 1],
};

const reticle = (): Svg => {
  const ring = ellipse(0, 0, 30);
  const marks = 'M-46 0H-18M18 0H46M0 -46V-18M0 18V46';
  // Both dark shapes come before both red ones. If ring and marks were finished one after the
  // other, the dark edge of the marks would cut through the red ring. Widths of 12 and 6 leave a
  // rim of 3 on each side.
  return (
    stroke(ring, INK, 12) +
    stroke(marks, INK, 12) +
    stroke(ring, '#ff4a5a', 6) +
    stroke(marks, '#ff4a5a', 6) +
    flat(ellipse(0, 0, 4), '#ffffff')
  );
};

/** White, so that it is read on blue. */
const flake = (r: number, width: number): Svg => {
  // One arm, pointing up, with its two barbs. At a radius of 25 they run from (-8, -23) and (8,
  // -23) to the stem at y -15.
  const arm = `M0 0V${-r}M${-r * 0.32} ${-r * 0.92}L0 ${-r * 0.6}L${r * 0.32} ${-r * 0.92}`;
  const arms = (color: Color, w: number): Svg =>
    [0, 60, 120, 180, 240, 300].map((turn) => at([0, 0, 1, turn], stroke(arm, color, w))).join('');
  // Each pass draws all six arms before the next begins, so the dark edge of one arm never lies
  // over the light of another. A width of 7 gives strokes of 12, 7 and 2.8.
  return arms(INK, width + 5) + arms('#e4f8ff', width) + arms('#ffffff', width * 0.4);
};

/** Two plants have become one. */
const flash: Svg =
  soft(0, 0, 84, 84, '#fff3a0', 0.95) +
  spark(0, 0, 80, '#ffffff') +
  at([0, 0, 1, 45], spark(0, 0, 48, '#fff6c0')) +
  scatter('-50 -42 13, 54 -34 16, 40 50 12, -46 46 15', (x, y, size) => spark(x, y, size, '#ffe14a'));

/** Marks of mutations: small shields that one reads beside a level. */
const mutation = (color: Color, sign: Svg): Svg => {
  // Twelve points, 30 degrees apart, start at the top and go clockwise. Even ones lie at 22 and
  // odd ones at 18.5, which makes six shallow lobes: the first point is (0, -22), the second about
  // (9.3, -16).
  const edge = Array.from({ length: 12 }, (_, i): Point => {
    const angle = (i * Math.PI) / 6;
    const r = i % 2 ? 18.5 : 22;
    return [Math.sin(angle) * r, -Math.cos(angle) * r, 0.5];
  });
  // The sign is added after the shield, not handed to it, so it stays whole and keeps its own
  // outline.
  return vol(edge, color, { soft: 5, ink: INK, line: 3.2 }) + sign;
};

/**
 * The number becomes the end of the file name, so 3 is stored as plant/vupra_icon_tsbji3.
 * Renumbering an entry renames its picture.
 */
const mutations: Readonly<Record<number, Svg>> = {
  1: mutation('#f4604a', icon('flexed-biceps', 30, { line: 2 })),
  2: mutation('#ffb51f', icon('high-voltage', 30, { line: 2 })),
  3: mutation('#59c0f5', flake(12, 4)),
  4: mutation('#7ccc4a', icon('skull', 28, { line: 2 })),
  5: mutation('#a35cf0', icon('bullseye', 28, { line: 2 })),
};

/** Over a monster's head: the rim, and what fills it. White, so that the game can colour it. */
const healthBar = (name: string, wide: number): Pictures => ({
  [`${name}-back`]: { svg: flat(rrect(0, 0, wide + 6, 15, 7.5), '#3b1a36'), w: wide + 6, h: 15 },
  [`${name}-fill`]: {
    svg: flat(rrect(0, 0, wide, 9, 4.5), '#dcdce4') + flat(rrect(1, 0.6, wide - 2, 5, 2.5), '#ffffff'),
    w: wide,
    h: 9,
  },
});

/** What only this game's main screen shows from the start. */
export const field: Pictures = {
  'main/shamo_enclosure': centred(bed('#b0703f'), 108, 60),
  'main/twin': centred(twin(), 150),
  'main/flash': centred(flash, 170),
  'main/aura': centred(soft(0, 0, 66, 66, '#ffffff', 1), 132),
  'main/zhalan': fence('zhalan'),
  'main/zhaopai_zhalan': signs['main/zhaopai_zhalan']!,
  'main/dock': dock(),
  'main/drawer': drawer,
  'main/drawer-tab': drawerTab,
  'main/drawer-arrow': centred(drawerArrow, 26, 30),
  'main/bin': centred(at([0, 30, 0.9], bin()), 76),
  'main/vupra_icon_1': centred(flake(25, 7), 64),
  'main/vupra_icon_6': centred(icon('comet', 62), 64),
  'main/vupra_icon_4': centred(icon('high-voltage', 62), 64),
  'main/box': centred(flyingBox(), 150),
  'main/pot': at([0, 0, 0.86], pot()),
  ...Object.fromEntries(
    Object.entries(mutations).map(([id, svg]) => [`plant/vupra_icon_tsbji${id}`, centred(svg, 48)]),
  ),

  ...scraps,
  ...healthBar('main/health', 62),
  ...healthBar('main/health-boss', 130),

  'icon/shop': centred(seeds(), 64),
  'icon/friends': centred(friends(), 64),
  'icon/help': centred(help(), 64),
  'icon/bestiary': centred(book(), 64),
  'icon/sound-off': centred(silent(), 64),
  'ui/none': { svg: '', w: 1, h: 1 },
};

/** What joins the field from the third level on. */
export const laterField: Pictures = {
  'main/dushi_enclosure': centred(bed('#8a7f9c'), 108, 60),
  ...bedRanks,
  ...signs,
  'main/beam': beam,
  'main/reticle': centred(reticle(), 100),
  'main/bingqilin': centred(icon('soft-ice-cream', 56), 64),
  'main/light': at([0, 0, 0.95], props.lamp()),
};
