/*
 * Draws six barriers, each by a function from a width to a picture centred on x 0 with its foot
 * near y 0. Most repeat small motifs through row(), which spaces them evenly around the middle.
 * One table maps the fence names to these functions; from it come the full barrier 900 units wide,
 * the short pieces for icons, and the type that the tables for boards, emblems and file names must
 * cover. The last lines turn all this into named pictures.
 */
import { crystal, flame } from '../kit/details';
import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  flat,
  mix,
  poly,
  rrect,
  type Svg,
  scatter,
  soft,
  stroke,
  vol,
} from '../kit/draw';
import { flower, grassTuft } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { INK } from '../kit/ui/ink';

// What stands between monsters and plants. Each is drawn along the ground, its middle at (0, 0), as wide as asked.

const shadow = (wide: number): Svg => flat(rrect(-wide / 2, -5, wide, 12, 6), '#2a1f4a', 'opacity=".28"');

/** Something every so many units, from the left to the right. */
const row = (wide: number, step: number, draw: (i: number) => Svg): Svg => {
  // Rounded, so the motifs may end a little inside or outside the asked width: 900 / 54 gives 17
  // blocks, or 918 units. Below half a step nothing would be drawn. The short wall of 108 still
  // gets its moss, as 108 / 150 rounds to 1.
  const count = Math.round(wide / step);
  // Half a step and half the count centre the row. Two motifs of 54 stand at -27 and 27, three at
  // -54, 0 and 54.
  return Array.from({ length: count }, (_, i) => at([(i + 0.5 - count / 2) * step, 0], draw(i))).join('');
};

const pickets = (wide: number): Svg => {
  const count = Math.round(wide / 30);
  // Even places get a small hedge, odd ones grass and a flower, white and yellow in turn.
  const bush = (i: number): Svg =>
    i % 2
      ? at([0, 2, 0.9], grassTuft('#4f9a3f')) + at([14, 2, 0.9], flower(i % 4 === 1 ? '#ffffff' : '#ffe05a'))
      : at([0, 4, 0.3], props.hedge());
  // The bushes come after the pickets and so stand in front. The test for the width keeps them
  // away from the icon's piece of 90 units.
  return at([0, -1, 1.15], props.fence(count)) + (wide > 200 ? row(wide, 106, bush) : '');
};

const wall = (wide: number): Svg => {
  const stone = (x: number, y: number, w: number, h: number, i: number): Svg =>
    vol(rrect(x, y, w, h, 5), (['#b5b0c8', '#c4bfd4', '#a9a4c0'] as const)[i % 3]!, { soft: 4, line: 2.4 });
  // Exactly as wide as the step of 54, so blocks join without gaps. The joints of the second
  // course are at -14 and 14, away from the one near 0 below. The top course has a single stone
  // from -20 to 7, which leaves the gaps of a battlement. The added numbers give neighbouring
  // stones different shades.
  const block = (i: number): Svg =>
    stone(-27, -19, 26, 19, i) +
    stone(0, -19, 27, 19, i + 1) +
    stone(-14, -37, 28, 18, i + 2) +
    stone(-27, -37, 13, 18, i + 1) +
    stone(14, -37, 13, 18, i) +
    stone(-20, -54, 27, 18, i + 1);
  const moss = (i: number): Svg =>
    flat('-16 -37, -6 -40, 8 -38, 14 -37, 6 -31, -2 -34, -8 -29', i % 2 ? '#8fcf58' : '#74bc4a');
  return (
    shadow(wide) +
    row(wide, 54, block) +
    row(wide, 150, moss) +
    row(wide, 100, () => at([20, 2, 0.9], grassTuft('#5fae3f')))
  );
};

const fire = (wide: number): Svg => {
  const tongue = (i: number): Svg => {
    // Sizes repeat after four tongues and tilts of -5, 0 and 5 degrees after three, so the whole
    // pattern comes round only after twelve.
    const size = [1.06, 0.82, 1.16, 0.9][i % 4]!;
    return flame(0, -10, size, (i % 3) * 5 - 5);
  };
  const trough = (i: number): Svg =>
    vol(rrect(-37, -15, 74, 15, 5), '#6a5f8a', {
      soft: 4,
      line: 2.6,
      inside: stroke('M-26 -20V4M0 -20V4M26 -20V4', '#4a4068', 3),
    }) + flat(rrect(-30, -13, 60, 3, 1.5), i % 2 ? '#ffb02e' : '#ff8a2a');
  // The troughs are painted last, because they have to cover the feet of the flames.
  return soft(0, -18, wide / 2 + 20, 44, '#ff9a2e', 0.5) + shadow(wide) + row(wide, 22, tongue) + row(wide, 74, trough);
};

const ice = (wide: number): Svg => {
  const tips = (i: number): Svg => {
    const [a, b, c] = [
      [44, 30, 36],
      [34, 46, 28],
      [48, 34, 40],
    ][i % 3]!;
    // The middle crystal comes last and stands in front of its neighbours. With i at 0 the three
    // are 44, 30 and 40 long.
    return (
      crystal(-11, 0, a!, 9, -9, '#8fdcff') +
      crystal(12, 0, b!, 9, 10, '#a9e8ff') +
      crystal(0, 0, c! + 4, 10, 0, '#c4f2ff')
    );
  };
  const snow = (i: number): Svg =>
    vol('-26 2, -18 -9, -4 -12, 12 -9, 26 2, 8 5, -10 5', i % 2 ? '#f4fbff' : '#e6f5ff', {
      soft: 3,
      line: 2.2,
      ink: '#5a8ac0',
    });
  // Snow lies over the feet of the crystals. Its step of 44 against their 36 keeps the heaps from
  // sitting at the same spot under every group.
  return soft(0, -20, wide / 2 + 20, 40, '#bff0ff', 0.6) + shadow(wide) + row(wide, 36, tips) + row(wide, 44, snow);
};

const mowers = (wide: number): Svg => {
  const mower = (i: number): Svg => {
    const color = (['#f4493f', '#ffb51f', '#2fa4f2'] as const)[i % 3]!;
    // From back to front: handle, body, engine, blades, wheels. The blades run across the full
    // width, so the wheels must follow them to stay whole.
    return (
      cord('M22 -24L36 -54H26', '#c3cbe2', 4, INK, 8) +
      vol('-36 -8 .3, -30 -28 .5, 6 -34, 28 -28 .5, 36 -8 .3', color, { soft: 6, line: 2.8 }) +
      vol(rrect(-14, -44, 26, 15, 5), '#5a5f84', { soft: 3, line: 2.6 }) +
      flat(ellipse(-1, -37, 4.6), '#ffe27a') +
      flat(
        poly('-40 -9, -34 0, -26 -9, -20 0, -12 -9, -6 0, 2 -9, 8 0, 16 -9, 22 0, 30 -9, 36 0, 40 -9'),
        '#eef2ff',
        `stroke="${INK}" stroke-width="2.2" stroke-linejoin="round"`,
      ) +
      bead(-26, -6, 8.5, '#4a4a6e', { line: 2.4, over: flat(ellipse(-26, -6, 3), '#ffffff') }) +
      bead(26, -6, 8.5, '#4a4a6e', { line: 2.4, over: flat(ellipse(26, -6, 3), '#ffffff') })
    );
  };
  return shadow(wide) + row(wide, 82, mower);
};

const base = (wide: number): Svg => {
  // Here x is the middle of the bag and y its lower edge, so a bag at y -13 rests on those at 0
  // and overlaps them by 2.
  const bag = (x: number, y: number, i: number): Svg =>
    vol(rrect(x - 17, y - 15, 34, 15, 7), (['#c9b27a', '#d6c08a', '#bda66e'] as const)[i % 3]!, {
      soft: 4,
      line: 2.4,
      inside: stroke(`M${x - 9} ${y - 16}V${y}`, '#9a8450', 2),
    });
  // The fourth bag spans 17 to 51, past this group's edge at 34. It bridges the joint to the next
  // group, which begins 68 units on.
  const bags = (i: number): Svg => bag(-17, 0, i) + bag(17, 0, i + 1) + bag(0, -13, i + 2) + bag(34, -13, i);
  // Lamps at even places, flags at odd ones. A short piece has one post only, number 0, so it
  // shows a lamp.
  const post = (i: number): Svg =>
    i % 2
      ? vol(rrect(-5, -52, 10, 34, 3), '#5f7a4a', { soft: 3, line: 2.4 }) +
        vol(poly('5 -52, 30 -46, 5 -38'), '#f4493f', { soft: 3, line: 2.4 })
      : soft(0, -46, 30, 24, '#fff2a0', 0.9) +
        vol(rrect(-5, -42, 10, 24, 3), '#5a5f84', { soft: 3, line: 2.4 }) +
        vol(ellipse(0, -46, 12, 11), '#fff4b8', { soft: 4, line: 2.8 });
  const wire = row(
    wide,
    24,
    () => stroke(ellipse(0, -30, 13, 9), '#8a90b0', 2.6) + stroke('M-4 -40l4 4M4 -22l-4 -4', '#8a90b0', 2.2),
  );
  // The bags must come last: the posts end at y -18, and the upper bags, which reach up to -28,
  // hide that end.
  return shadow(wide) + row(wide, 150, post) + wire + row(wide, 68, bags);
};

/**
 * The order of the keys matters: the later fences are taken from it by leaving out the first. A
 * new fence belongs after zhalan, and the compiler then asks for it in each table typed by Fence.
 */
const fences = { zhalan: pickets, weiqiang: wall, huo: fire, bing: ice, chucao: mowers, jidi: base } as const;
export type Fence = keyof typeof fences;

/** Over the whole field, also in wide windows. There is room for flames, and for the light of lamps. */
export const fence = (name: Fence): Piece => ({
  svg: at([450, 71], fences[name](900)),
  w: 900,
  h: 76,
  anchor: [0.5, 1],
});

/** A short piece of it, for lists and for the sign at its end. */
const piece = (name: Fence, size: number): Svg =>
  at([0, 24 * size, size], fences[name]({ zhalan: 90, weiqiang: 108, huo: 74, bing: 74, chucao: 82, jidi: 104 }[name]));

const BOARDS: Readonly<Record<Fence, Color>> = {
  zhalan: '#f0c080',
  weiqiang: '#c9c4da',
  huo: '#ffb07a',
  bing: '#bfe8ff',
  chucao: '#b8e07a',
  jidi: '#a8b87a',
};
/**
 * Each has to fit a board of 42 by 40 around (0, 0). The mower is asked for at 82, exactly one
 * step, so that a single one is drawn; at 0.42 it is about 34 wide.
 */
const EMBLEMS: Readonly<Record<Fence, Svg>> = {
  zhalan: at([0, 13, 0.62], props.fence(2)),
  weiqiang: scatter('-6.5 8, 6.5 8, 0 -2, -12 -2, 12 -2, -6 -12, 6 -12', (x, y) =>
    vol(rrect(x - 5.5, y - 4.5, 11, 8.5, 2), '#aaa4c4', { soft: 2, line: 1.8 }),
  ),
  huo: flame(0, 14, 0.66),
  bing: crystal(-5, 12, 20, 5, -14) + crystal(6, 12, 18, 5, 16) + crystal(0, 13, 27, 6, 0),
  chucao: at([0, 14, 0.42], mowers(82)),
  jidi:
    cord('M-6 14V-14', '#e8e0f0', 2.6, INK, 6) + vol(poly('-4 -14, 15 -7, -4 1'), '#f4493f', { soft: 3, line: 2.2 }),
};

/**
 * Board, inner rim, emblem, in this order. The rim is the board's own colour mixed with white, so
 * a new board colour needs no second one.
 */
const sign = (name: Fence): Svg =>
  vol(rrect(-21, -20, 42, 40, 9), BOARDS[name], { soft: 5, ink: INK, line: 3.2 }) +
  stroke(rrect(-16.5, -15.5, 33, 31, 6), mix(BOARDS[name], '#ffffff', 0.6), 2) +
  EMBLEMS[name];

/** Files are named after the fence, but icons and signs after the thing. */
const things: Readonly<Record<Fence, string>> = {
  zhalan: 'zhalan',
  weiqiang: 'weiqiang',
  huo: 'huo',
  bing: 'bing',
  chucao: 'chucaoji',
  jidi: 'jidi',
};

/**
 * Object.keys is typed as plain strings, hence the cast. It returns the keys in the order in which
 * they were written.
 */
const names = Object.keys(fences) as Fence[];
/**
 * The file name goes through things: chucao becomes main/zhaopai_chucaoji.
 */
export const signs: Pictures = Object.fromEntries(
  names.map((name) => [`main/zhaopai_${things[name]}`, centred(sign(name), 48)]),
);
export const fenceIcons: Pictures = Object.fromEntries(
  names.map((name) => [`main/icon_${things[name]}`, centred(piece(name, 1.1), 116, 96)]),
);
/**
 * Here the fence's own name is the file name, unlike for signs and icons. The first, zhalan, is
 * left out, as the field's starting pictures already include it.
 */
export const laterFences: Pictures = Object.fromEntries(names.slice(1).map((name) => [`main/${name}`, fence(name)]));
