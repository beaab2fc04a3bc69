/*
 * Collects the pictures for dialogs into one table, from a picture's name to a drawing with its
 * size. Small functions return SVG strings around the origin, and centred() gives them their
 * canvas; the flowerpot brings its own size instead. The monster portraits are made from the
 * game's monster table and the heads of the actors. The table is built while the module loads, so
 * the helpers and the figures it uses have to be defined above it.
 */
import { monsters } from '../../tables/plant-merge/monsters';
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  onCircle,
  ramp,
  rrect,
  type Svg,
  scatter,
  sector,
  soft,
  spark,
  spokes,
  stroke,
  vol,
} from '../kit/draw';
import { flower, grassTuft } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { leaf } from '../kit/plants/parts';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Pictures, type Piece, type Sheet } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { INK, inked } from '../kit/ui/ink';
import { confetti } from '../kit/ui/lettering';
import { arrow } from '../kit/ui/marks';
import { coin, heap } from '../kit/ui/money';
import { fenceIcons, laterFences } from './fences';
import { desert } from './monsters/desert';
import { strangers } from './monsters/strangers';

/** Six sectors; the first one has its middle at the top. */
const wheel = (): Svg => {
  const r = 256;
  // Sector i spans 30 degrees to each side of i * 60, so sector 1 runs from 30 to 90. Colours
  // alternate by parity, which also works where sector 5 meets sector 0 because the count is even.
  const field = (i: number): Svg => flat(sector(i * 60 - 30, i * 60 + 30, r), i % 2 ? '#c49aff' : '#ffd45a');
  const inner = (i: number): Svg =>
    flat(sector(i * 60 - 30, i * 60 + 30, 176), i % 2 ? '#d8b8ff' : '#ffe48a', 'opacity=".7"');
  // The inner sectors lie half transparent on the outer ones, out to 176. The spokes come last, or
  // the sectors would paint over them.
  return vol(ellipse(0, 0, r), '#ffd45a', {
    soft: 16,
    ink: INK,
    line: 5,
    shade: 0.4,
    inside:
      [0, 1, 2, 3, 4, 5].map(field).join('') +
      [0, 1, 2, 3, 4, 5].map(inner).join('') +
      stroke(spokes(30, r), '#fff8e4', 6),
  });
};

/** A wreath with lamps; the sunflower in the middle hides the axle. */
const rim = (): Svg => {
  // At 264 the ring lies just outside the wheel's radius of 256. With a width of 36 its dark edge
  // starts at about 246, so it covers the edge of the wheel when both pictures share a centre.
  const ring = ellipse(0, 0, 264);
  // Steps of 15 degrees close the circle with 24 leaves. Each is turned by 90 more than its own
  // angle on the ring, 97 against 7 for the first, so it lies along the wreath. The bend changes
  // sides from leaf to leaf.
  const leaves = Array.from({ length: 24 }, (_, i) => {
    const [x, y] = onCircle(i * 15 + 7, 266);
    return at([x, y, 1, i * 15 + 97], leaf(0, 14, 32, 9, i % 2 ? 24 : -24, i % 2 ? '#6cc24a' : '#52ae4a'));
  }).join('');
  // Lit and dim lamps take turns, starting with a dim one at 15 degrees. Keep the count even, or
  // two alike would meet where the circle closes.
  const lamps = Array.from({ length: 12 }, (_, i) => {
    const [x, y] = onCircle(i * 30 + 15, 264);
    return soft(x, y, 20, 20, '#fff6a0', i % 2 ? 0.9 : 0.35) + bead(x, y, 9.5, i % 2 ? '#fff6c0' : '#ffb51f');
  }).join('');
  // These need no offset: the outline already lies 28 to 62 from the centre, so turning it about
  // the origin is enough. The seed disc of radius 37, painted later, hides the inner ends.
  const petals = Array.from({ length: 12 }, (_, i) =>
    at([0, 0, 1, i * 30], inked('-11 -28, -13 -46, 0 -62 .3 |', '#ffc42e', 5)),
  ).join('');
  return (
    cord(ring, '#a8612e', 27, INK, 36) +
    stroke(ellipse(0, 0, 268), '#d08a4a', 13) +
    leaves +
    lamps +
    petals +
    vol(ellipse(0, 0, 37), '#a8612e', {
      soft: 9,
      ink: INK,
      line: 4,
      inside: scatter('-14 -12, 0 -18, 14 -12, -18 4, 18 4, -8 16, 8 16, 0 0', (x, y) =>
        flat(ellipse(x, y, 3), '#7a4424'),
      ),
    })
  );
};

/**
 * A leaf with its tip straight down at (0, 42). The bead is added last and covers the midrib where
 * it crosses.
 */
const pointer = (): Svg =>
  vol('-28 -36 .6, 0 -44, 28 -36 .6, 24 -4, 0 42 .2, -24 -4', '#5ac92f', {
    soft: 8,
    ink: INK,
    line: 4.5,
    inside: stroke('M0 -50V44M0 -22L-16 -34M0 -22L16 -34M0 -4L-14 -16M0 -4L14 -16', '#c8f58a', 3.4),
  }) + bead(0, -18, 10, '#ffe27a', { ink: INK });

/**
 * The third number of a clod is its radius, halved in height because the ground is seen at a
 * slant: 9 becomes 9 by 4.5. Grass and flowers follow the earth so that they stand in front of it.
 */
const soil = (): Svg =>
  soft(0, 14, 118, 34, '#2a1f4a', 0.45) +
  vol('-108 10, -80 -18, -30 -32, 34 -31, 82 -18, 108 10, 70 30, 0 36, -70 30', '#b0703f', {
    soft: 10,
    inside: scatter('-60 8 9, -20 -14 7, 40 -8 8, 70 12 7, 6 18 8, -34 22 6', (x, y, r) =>
      flat(ellipse(x, y, r, r * 0.5), ramp('#b0703f').dark),
    ),
  }) +
  scatter('-92 14 1.1, 90 18 1.2, -64 30 1, 56 34 .9', (x, y, size) => at([x, y, size], grassTuft('#5fae3f'))) +
  at([76, 22, 1.5], flower('#ffffff')) +
  at([-80, 24, 1.4], flower('#ffe05a'));

/**
 * Two intact stretches of fence leave a gap in the middle for the fallen boards. A splinter's size
 * is given in eighths, so 6 draws it at 0.75. The hedges come last, over the outer parts of the
 * fence.
 */
const broken = (): Svg => {
  const board = (x: number, y: number, turn: number): Svg =>
    at(
      [x, y, 1.5, turn],
      vol('-9 24 .1, -4 17, 2 25 .1, 9 18 .1, 10 -12 .3, 0 -24 .2, -10 -12 .3', '#fffaff', { soft: 5 }),
    );
  return (
    at([-172, 62, 2.1], props.fence(4)) +
    at([172, 62, 2.1], props.fence(4)) +
    board(-62, 44, -52) +
    board(-8, 56, 82) +
    board(58, 42, 38) +
    board(22, 20, -70) +
    scatter('-30 24 8 20, 36 62 7 -30, -46 66 6 70', (x, y, r, turn) =>
      at(
        [x, y, r / 8, turn],
        flat('M-9 -4L6 -6L10 3L-6 6Z', '#f4ecff', `stroke="${INK}" stroke-width="3" stroke-linejoin="round"`),
      ),
    ) +
    at([-226, 74, 0.6], props.hedge()) +
    at([226, 74, 0.6], props.hedge())
  );
};

const chest = (): Svg => {
  // Drawn for the right side, with its root at 88 to 90. The body's edge at 90 is painted later
  // and covers the join. The left wing is the same string with a horizontal scale of -1.
  const wing = cluster(
    ['90 -10, 136 -66, 158 -52, 140 -14', '90 8, 142 -16, 156 8, 126 24', '88 26, 130 20, 138 42, 104 50'],
    '#ffffff',
    { soft: 7, line: 4 },
  );
  // Painted from back to front: glow, wings, open lid, body, lock and sparks. The drawing reaches
  // from about -139 to 86, which is why the page moves it down by 30 before centring it.
  return (
    soft(0, -40, 150, 104, '#fff2a0', 0.95) +
    wing +
    at([0, 0, -1, 0, 1], wing) +
    inked('-92 -28 .3, -80 -86, -40 -104 |', '#b8407a', 9, 5) +
    flat('-78 -30 .2, -68 -76, -34 -90 |', '#7a2050') +
    inked('-98 -34 .3, 98 -34 .3, 98 -12 .3, -98 -12 .3', '#ffd23f', 5, 4.5) +
    vol('-90 -12 .2, 90 -12 .2, 82 86 .3, -82 86 .3', '#f4609a', {
      soft: 14,
      ink: INK,
      line: 5,
      inside: flat(rrect(-16, -20, 32, 120), '#ffd23f') + stroke('M-90 30H-18M18 30H90', '#ff9ac0', 5),
    }) +
    inked(ellipse(0, 12, 22), '#fff2d4', 5, 4.5) +
    at([0, 13, 0.7], icon('sparkles', 40, { line: 1 })) +
    spark(-60, -112, 14) +
    spark(70, -120, 17) +
    spark(8, -128, 11)
  );
};

/** Its plant stands behind the rim, so only the front is drawn. */
const flowerpot = (): Piece => ({
  svg:
    soft(130, 196, 100, 16, '#2a1f4a', 0.5) +
    vol('38 56 .2, 222 56 .2, 190 196 .3, 70 196 .3', '#f0804a', {
      soft: 18,
      ink: INK,
      line: 5,
      inside:
        stroke('M40 112Q130 136 220 112', '#ffc08a', 9) +
        [70, 110, 150, 190].map((x) => flat(ellipse(x, 148, 8), '#ffd9a8')).join(''),
    }) +
    inked(rrect(18, 18, 224, 46, 18), '#ff9f5f', 11, 5) +
    stroke('M40 32H120', '#ffe0c0', 6, 'opacity=".8"'),
  w: 260,
  h: 210,
});

/**
 * If both families had the same name, the stranger would win, because it is spread last.
 */
const figures = { ...desert, ...strangers };

/** Heads on round cards, one colour for each family. */
const portrait = (name: keyof typeof figures): Svg => {
  const color: Color = name in desert ? '#ffcf7a' : '#9fd8f5';
  // Each of the four turns draws two opposite wedges, which makes eight rays. The dark disc below
  // is 3 lower and has a radius of 52, so it ends at 55, exactly half of the 110 canvas.
  return (
    flat(ellipse(0, 3, 52), INK) +
    vol(ellipse(0, 0, 49), color, {
      soft: 8,
      ink: INK,
      line: 3.4,
      inside: [0, 45, 90, 135]
        .map((turn) =>
          at([0, 0, 1, turn], flat('M-9 -60L9 -60L0 0ZM-9 60L9 60L0 0Z', ramp(color).pale, 'opacity=".6"')),
        )
        .join(''),
    }) +
    at([0, 2], fitted(headOf(figures[name].puppet), 84, 84))
  );
};

/**
 * Rows without an icon give an empty list, which flatMap drops. The cast is not checked at run
 * time, so a row with an icon needs a bone that is a key of figures. Rows that share an icon share
 * one entry, and the last one stays.
 */
const portraits: Pictures = Object.fromEntries(
  monsters().flatMap(({ icon: picture, bone }) =>
    picture ? [[`monster/${picture}`, centred(portrait(bone as keyof typeof figures), 110)]] : [],
  ),
);

/**
 * The symbol comes last, on top of the disc and its pale ring, and has to be drawn around the
 * origin.
 */
const talent = (thing: Svg, color: Color): Svg =>
  inked(ellipse(0, 0, 37), color, 7, 4) + stroke(ellipse(0, 0, 31), ramp(color).pale, 2.4) + thing;

/**
 * Keys are the picture names. The spreads stand at the end, so an equal key there would replace
 * one written above. The confetti is moved by half of its 480 by 410 field to bring the middle to
 * the origin. Wheel and rim are separate pictures around the same origin, so they fit when their
 * centres are laid on each other.
 */
const pages: Pictures = {
  'page/sparks': centred(
    at([-240, -205], confetti(480, 410, 46)) +
      scatter('-170 -140 17, 160 -160 21, 196 70 15, -200 92 19, -66 -186 13, 90 172 14', (x, y, size) =>
        spark(x, y, size, '#fff6c0'),
      ),
    480,
    410,
  ),
  'page/soil': centred(soil(), 240, 90),
  'page/coins': centred(soft(0, 0, 150, 116, '#fff2a0', 0.8) + heap(coin, 8, 98), 320, 250),
  'page/arrow-right': centred(at([38, 0, 0.82, 90], arrow()), 80),
  'page/wheel': centred(wheel(), 540),
  'page/wheel-rim': centred(rim(), 580),
  'page/wheel-pointer': centred(pointer(), 82, 100),
  'page/broken-fence': centred(broken(), 560, 200),
  'page/chest': centred(at([0, 30], chest()), 340, 290),
  'page/flowerpot': flowerpot(),
  'main/vupra_icon_14': centred(talent(icon('crossed-swords', 46), '#ff8a6a'), 84),
  'main/vupra_icon_15': centred(talent(at([0, -3], heap(coin, 3, 25)), '#8fdc6a'), 84),
  'main/vupra_icon_16': centred(talent(coin(40) + cord('M-20 20L20 -20', '#f4493f', 5, INK, 10), '#a8d8f5'), 84),
  ...fenceIcons,
  ...laterFences,
  ...portraits,
};

/** What dialogs show, and the fences of later levels. */
export default { pictures: pages, scale: 1.3, quality: 82 } satisfies Sheet;
