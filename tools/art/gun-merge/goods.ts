/*
 * Prizes, tasks and home page icons are composed here from shared drawings of coins, diamonds,
 * figures and guns. Small builders take either a function that draws one coin or diamond at a
 * given size, or a finished picture to put inside a container, so one heap, bag or chest serves
 * both currencies. The results are scaled, centred on a page of fixed size and collected under
 * file names in two tables. All of it is drawn once, when the module loads.
 */
import {
  at,
  bead,
  type Color,
  ellipse,
  flat,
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
import { hero, heroes } from '../kit/figures/hero';
import { zombie } from '../kit/figures/zombie';
import { tilt } from '../kit/guns/modules';
import { showpieces } from '../kit/guns/showpieces';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Pictures } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { INK } from '../kit/ui/ink';
import { label } from '../kit/ui/letters';
import { pinwheel } from '../kit/ui/marks';
import { coin, diamond } from '../kit/ui/money';

// What one can win and what one has to do for it.

/** Things on top of each other: 'x y size, …', from back to front. */
const heap = (one: (size: number) => Svg, places: string): Svg =>
  scatter(places, (x, y, size) => at([x, y], one(size)));

/**
 * Triples of x, y and size. The last one is painted last, so the upper middle piece lies in front
 * of the two beside it.
 */
const three = '-14 8 32, 14 8 32, 0 -8 34';
/**
 * Twelve places for the big heaps, roughly from the back row to the front. The order decides what
 * covers what, so a new place belongs where its depth is, not at the end.
 */
const many =
  '-70 22 52, 70 22 52, -36 -6 54, 36 -6 54, 0 -34 56, -92 52 54, 92 52 54, -46 40 58, 46 40 58, 0 18 62, -22 66 58, 26 66 58';

/**
 * The drawing function itself is passed in, since each place asks for its own size. The heap is
 * enlarged by 1.12, so its outermost pieces at x = 92 land at about 103, while shadow and sparks
 * keep their own coordinates.
 */
const treasure = (one: (size: number) => Svg): Svg =>
  soft(0, 88, 140, 26, '#1b0b35', 0.5) +
  at([0, -6, 1.12], heap(one, many)) +
  scatter('-62 -40 13, 74 -22 10, 20 -78 9, -112 40 8', (x, y, size) => spark(x, y, size));

/**
 * The gold band is painted after body and neck because it covers the seam between them at y = -26.
 * The money comes last and isn't scaled, so the caller must pick a size that suits a body 56 wide;
 * 30 and 32 are used here.
 */
const bag = (fill: Color, money: Svg): Svg =>
  vol('-10 -26 .4, 10 -26 .4, 28 4, 24 28, 0 32, -24 28, -28 4', fill, { soft: 8 }) +
  vol('-16 -42 .3, 0 -37, 16 -42 .3, 10 -26 .3, -10 -26 .3', fill, { soft: 4 }) +
  vol(rrect(-14, -29, 28, 7, 3), '#ffd257', { soft: 2, line: 2.4 }) +
  at([0, 6], money);

/** A treasure chest with its lid open, about 120 wide. */
const chest = (inside: Svg): Svg => {
  // The chest is painted from back to front: lid, glow, contents, then front, rim and lock.
  // Whatever the contents have below about y = -20 disappears behind the rim and the front, which
  // makes them seem to lie inside.
  const wood = '#b8683a';
  // Used for the lid and again for the front, so the straps line up. They run from y = -60 to 60,
  // longer than either part, and thus reach across both.
  const bands = flat(rrect(-44, -60, 12, 120) + rrect(32, -60, 12, 120), '#ffc42e');
  return (
    vol('-58 -24 .3, -52 -62 .6 |', ramp(wood).dark, { soft: 8, ink: INK, inside: bands }) +
    soft(0, -24, 60, 26, '#fff27a', 0.9) +
    inside +
    vol('-60 -14 .2, 60 -14 .2, 54 42 .3, -54 42 .3', wood, {
      soft: 9,
      ink: INK,
      line: 3.6,
      inside: stroke('M-70 6H70M-70 24H70', ramp(wood).deep, 3) + bands,
    }) +
    vol(rrect(-63, -20, 126, 14, 5), '#ffc42e', { soft: 4, ink: INK }) +
    vol(rrect(-11, -16, 22, 26, 6), '#ffd84a', { soft: 4, ink: INK }) +
    flat(ellipse(0, -5, 4) + rrect(-2, -5, 4, 10, 1), INK)
  );
};

/** A crate under a parachute. */
const airGift = (): Svg =>
  stroke('M-22 -12L-10 10M22 -12L10 10M0 -14V10', INK, 2.6) +
  vol('-28 -10 .2, -26 -28, 0 -40 | 14 -15, 0 -11, -14 -15', '#f2503c', {
    soft: 6,
    inside: flat('-10 -44, 10 -44, 9 -8, -9 -8', '#fff4e0'),
  }) +
  vol(rrect(-14, 8, 28, 22, 3), '#d9a066', { soft: 4, inside: flat(rrect(-3, 0, 6, 40), '#f2503c') });

/** A present that stands on a stand of the park. */
const box = (): Svg =>
  vol(poly('-32 -18, 32 -18, 29 34, -29 34'), '#8a5cf0', { soft: 7, inside: flat(rrect(-8, -30, 16, 80), '#ffd042') }) +
  vol(rrect(-37, -30, 74, 17, 5), '#a57cff', { soft: 5, inside: flat(rrect(-8, -40, 16, 40), '#ffe27a') }) +
  vol('-2 -30, -12 -50, -30 -46, -26 -32', '#ffd042', { soft: 4 }) +
  vol('2 -30, 12 -50, 30 -46, 26 -32', '#ffd042', { soft: 4 }) +
  bead(0, -32, 7, '#ffb51f') +
  label(0, 12, '?', 30);

/** Two coins and a clock: everything counts twice for a while. */
const double = (size: number): Svg =>
  at(
    [0, 0, size / 64],
    at([-8, 2], coin(44)) +
      at([13, 13], icon('alarm-clock', 30, { line: 2.6 })) +
      label(6, -19, '×2', 26, { fill: '#ffe14a' }),
  );

/**
 * Tilted first and fitted afterwards, so that the box is measured against the turned gun and not
 * the level one.
 */
const gun = (name: keyof typeof showpieces, w: number, h: number): Svg => fitted(tilt(showpieces[name](), 24), w, h);
/**
 * Kept without a size, because the home page icon and the task fit the same head into different
 * boxes.
 */
const boss = headOf(zombie({ ...cast.boss, turn: 0.1 }));
const mystery = fitted(headOf(hero(heroes.lin)), 58, 58);

/**
 * Gives a table with a single entry, meant to be spread into a larger one; a name used twice would
 * keep the later picture. Contents have to be scaled for 64 beforehand: the chest's rim is 126
 * wide, and 0.47 brings it to about 59.
 */
const square = (name: string, svg: Svg): Pictures => ({ [name]: centred(svg, 64) });

/** Every day brings more diamonds; the second one a hero, the last one a chest full. */
const days = [
  centred(diamond(58), 104, 76),
  centred(soft(0, 0, 46, 38, '#fff27a', 0.8) + fitted(headOf(hero(heroes.bo)), 82, 72), 104, 76),
  centred(at([0, 0, 1.15], heap(diamond, three)), 104, 76),
  centred(heap(diamond, '-26 8 38, 26 8 38, -13 -9 40, 13 -9 40, 0 14 42'), 104, 76),
  centred(at([0, 5, 0.9], bag('#5a86ea', diamond(30))), 104, 76),
  centred(at([0, 6, 0.61], chest(heap(diamond, '-28 -26 36, 28 -26 36, 0 -32 42'))), 104, 76),
  centred(at([0, 10, 0.98], chest(heap(diamond, '-34 -28 38, 34 -28 38, -12 -40 42, 14 -38 42, 0 -26 44'))), 170, 120),
];

/**
 * The position in the list of values makes the file name, counted from 1: the value at index 6
 * becomes prize/text_7. Reordering the list therefore changes which file shows which prize, and
 * the same holds for `days`.
 */
const text = (value: string): Pictures[string] => centred(label(0, 0, value, 30), 110, 40);

/** On the home page. */
export const icons: Pictures = {
  's2/lb2': centred(at([0, 6, 0.78], box()), 94, 78),
  's1/icon_coin': centred(coin(52), 60),
  's1/icon_diamond': centred(diamond(54), 60),
  'icon/boss': centred(fitted(boss, 58, 54), 62, 56),
  'icon/double': centred(double(62), 64),
  'icon/welfare': centred(at([0, 4, 0.78], bag('#c98a4a', coin(32))), 64),
  'icon/online-prize': centred(icon('wrapped-gift', 44) + at([16, 16], icon('alarm-clock', 28, { line: 2.4 })), 64),
  'icon/shop': centred(gun('thunder', 82, 60), 86, 64),
  'icon/hero': centred(fitted(headOf(hero(heroes.mika)), 82, 62), 86, 64),
  'icon/skill': centred(icon('high-voltage', 58), 86, 64),
};

/** Prizes, and the pictures of tasks, achievements and skills. */
export const goods: Pictures = {
  's2/SomeCoin': centred(treasure(coin), 300, 240),
  's2/SomeDiamond': centred(treasure(diamond), 300, 240),
  's2/double-time': centred(double(200), 300, 240),
  's2/chest': centred(
    at(
      [0, 20, 2.1],
      chest(heap(coin, '-34 -28 34, 34 -28 34, -12 -40 36, 14 -38 36, 0 -26 38') + at([24, -44], diamond(28))),
    ),
    300,
    260,
  ),

  ...Object.fromEntries(days.map((picture, i) => [`s1/signin_${i + 1}`, picture])),

  ...square('prize/coins-1', heap(coin, three)),
  ...square('prize/coins-2', at([0, 4, 0.77], bag('#c98a4a', coin(30)))),
  ...square('prize/coins-3', at([0, 4, 0.47], chest(heap(coin, '-28 -26 34, 28 -26 34, 0 -32 38')))),
  ...square('prize/diamonds-1', diamond(50)),
  ...square('prize/diamonds-2', heap(diamond, three)),
  ...square('prize/diamonds-3', at([0, 4, 0.47], chest(heap(diamond, '-28 -26 34, 28 -26 34, 0 -32 38')))),
  ...square('prize/hero', soft(0, 0, 32, 32, '#fff27a', 0.9) + mystery),
  ...square('prize/online_1', heap(coin, three)),
  ...square('prize/online_2', heap(diamond, three)),
  ...square('prize/online_3', double(62)),
  ...Object.fromEntries(
    ['×0.2', '×10', '×0.5', '×20', '×0.8', '×40', '英雄', '×15'].map((value, i) => [
      `prize/text_${i + 1}`,
      text(value),
    ]),
  ),

  ...square('task/stage', fitted(boss, 56, 56)),
  ...square('task/check-in', icon('spiral-calendar', 54)),
  ...square('task/video', icon('popcorn', 56)),
  ...square('task/gun', gun('sweets', 60, 52)),
  ...square('task/kill', icon('skull', 54)),
  ...square('task/wheel', at([0, 3], pinwheel(54))),
  ...square('task/air-gift', at([0, 4, 0.82], airGift())),
  ...square('task/double', double(62)),

  's2/skill1': centred(icon('high-voltage', 96), 110),
  's2/skill2': centred(icon('snowflake', 96), 110),
  's2/skill3': centred(icon('bomb', 96), 110),
};
