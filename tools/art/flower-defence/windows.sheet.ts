/*
 * Gathers the pictures of the game's windows into one sheet: plant bed, petals, wheel, packets,
 * day cards, rewards, zombie heads and captions. Small functions draw what is particular to this
 * sheet, while the modules under `interface` and the kit supply the rest. Most drawings are
 * centred on 0 0, and `centred` then gives them a frame, so a drawing that grows may need a larger
 * frame, too. Captions and guests are built as tables of their own and spread into `pictures`,
 * which is what leaves the module.
 */
import { at, bead, cord, flat, rrect, type Svg, scatter, soft, spark, stroke, vol } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { zombie } from '../kit/figures/zombie';
import { grassTuft } from '../kit/ground/ground';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { shared } from '../kit/ui/grown';
import { INK } from '../kit/ui/ink';
import { lettering } from '../kit/ui/lettering';
import { small } from '../kit/ui/letters';
import { coin, diamond, heap } from '../kit/ui/money';
import { blossom, GROWTH, loosePetal } from './interface/garden';
import { bee, fairy, parcel, pepper, thing } from './interface/icons';
import { bed, flowerDisc, flowerHeart, lamp, wreath } from './interface/luck';
import { bigPacket, burst, flap, note, openFlap, packet, packets, pocket, seal } from './interface/packets';
import { packet as seedPacket, stamp } from './interface/panels';

/** A bed for a plant that is on show: soil between grass and small flowers. */
const soil = (): Svg =>
  soft(0, 14, 150, 40, '#2a1f4a', 0.45) +
  vol('-136 10, -100 -22, -38 -38, 42 -37, 102 -22, 136 10, 88 36, 0 43, -88 36', '#a9683c', {
    soft: 12,
    ink: INK,
    line: 4,
    inside: scatter('-76 8 11, -26 -16 9, 50 -8 10, 88 14 9, 8 22 10, -42 26 8', (x, y, r) =>
      flat(`M${x - r} ${y}a${r} ${r / 2} 0 1 0 ${2 * r} 0a${r} ${r / 2} 0 1 0 ${-2 * r} 0`, '#7f4527', 'opacity=".6"'),
    ),
  }) +
  scatter('-118 20 1.5, 116 24 1.6, -80 38 1.3, 70 42 1.2', (x, y, size) => at([x, y, size], grassTuft('#5fae3f'))) +
  at([106, 22, 0.62], blossom(40, '#ffffff')) +
  at([-104, 30, 0.7], blossom(40, '#ff9fc0'));

/** Petals and light around something new, over 640 x 520. */
const feast = (): Svg =>
  scatter(
    '-280 -60 1.5 20 0, -250 110 1.2 70 1, -190 -190 1.3 -30 1, -80 -236 1.1 10 0, 90 -230 1.4 50 1, 200 -176 1.2 -60 0, 284 -40 1.5 -20 1, 262 120 1.2 40 0',
    (x, y, size, turn, kind) => at([x, y], loosePetal(size * 1.5, kind ? '#ff9fc0' : '#ffd9e4', turn)),
  ) +
  scatter('-230 -120 22, 236 -104 26, 276 44 15, -284 30 17, -130 -220 14, 140 -214 17, 216 190 15', (x, y, size) =>
    spark(x, y, size, '#fffbe0'),
  );

/** A sack that is too full. */
const sack = (s = 1): Svg =>
  at(
    [0, 0, s],
    at([-10, -34, 0.6], coin()) +
      at([12, -35, 0.64], coin()) +
      vol('-14 -28 .3, 14 -28 .3, 34 8, 26 36, -26 36, -34 8', '#d99a5e', { soft: 8, ink: INK, line: 3.6 }) +
      cord('M-17 -25Q0 -17 17 -25', '#f4709c', 5, INK, 10) +
      at([0, 10, 0.76], coin()),
  );

/**
 * The coins come before the box, whose front begins at y -2, so they seem to lie inside and only
 * their upper part looks out. The lock has to be last, as it sits on the front. The two straps run
 * from -2 to 40, the full height of the box.
 */
const chest = (): Svg =>
  soft(0, -16, 62, 44, '#fff2a0', 0.8) +
  at([0, -18], heap(coin, 8, 34)) +
  vol(rrect(-48, -2, 96, 42, 9), '#b5653a', {
    soft: 8,
    ink: INK,
    line: 3.8,
    inside: stroke('M-27 -2V40M27 -2V40', '#ffc42e', 9) + stroke('M-48 18H48', '#8f4a2a', 3),
  }) +
  vol(rrect(-11, 2, 22, 20, 5), '#ffe27a', { soft: 4, ink: INK, line: 3 });

/**
 * The parcel hangs 44 below the bee's origin and is painted over it. That makes the picture taller
 * than it is wide, hence its frame of 110 by 150.
 */
const drone = (): Svg => at([0, 0, 0.9], bee()) + at([0, 44, 0.55], parcel());

/** Captions that stand on pictures: drawn from text, so that no other language needs a painter. */
const captions: Pictures = {
  'word/new': lettering(0, 0, '新植物', 92, { colors: ['#f2427f', '#ff9a12', '#52b02c'], turn: 6 }),
  'word/gain': lettering(0, 0, '恭喜获得', 84, { colors: ['#ff9a12', '#f2427f'], turn: 5 }),
  'word/wheel': lettering(0, 0, '幸运花轮', 84, { colors: ['#f2427f', '#ff9a12', '#8e5bf0', '#52b02c'], turn: 6 }),
  'word/rain': lettering(0, 0, '红包雨', 104, { colors: ['#ee2f48', '#ff9a12', '#ee2f48'], turn: 6 }),
  gold_1: small(0, 0, '大量金币', 31, { fill: '#fff3b0', ink: INK }),
  gold_2: small(0, 0, '巨额金币', 31, { fill: '#fff3b0', ink: INK }),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((day) => [`day_${day}`, dayLabel(day)])),
};

/**
 * This has to remain a function declaration. `captions` calls it while the module is still
 * loading, above this line, and only a declaration is ready by then; an arrow function in a
 * `const` would throw there.
 */
function dayLabel(day: number): Svg {
  // Days count from 1 and the string from 0, so day 1 takes 一 and day 7 takes 七. A day outside 1
  // to 7 finds no character, and the caption would then read "undefined" in the middle.
  return small(0, 0, `第${'一二三四五六七'[day - 1]}天`, 28, { fill: '#ffffff', ink: INK });
}

/** Zombies that look over the title of a window. */
const guests: Pictures = Object.fromEntries(
  (['farmer', 'courier', 'diver', 'chef', 'jogger', 'sleeper', 'punk', 'swimmer'] as const).map((name) => [
    `guest/${name}`,
    centred(fitted(headOf(zombie({ ...cast[name], turn: 0.1 })), 150, 150), 156),
  ]),
);

/**
 * Every picture by its name. In an object literal a later key replaces an earlier one of the same
 * name, so entries written out below win over `guests` and `shared`, and `captions` wins over
 * those before it. A value may be a bare drawing, like the day captions, or one with a frame
 * around it. States of one thing keep one size, so that they can be exchanged in place: both lamps
 * have a frame of 60, and the three cells share 196 and 236.
 */
const pictures: Pictures = {
  ...guests,
  ...shared(['ui/button-share', 'ui/button-share-down'], GROWTH),
  'page/soil': centred(soil(), 300, 110),
  'page/feast': centred(feast(), 640, 520),

  'page/wheel': centred(flowerDisc(), 536),
  'page/wheel-heart': centred(flowerHeart(), 150),
  'page/wreath': centred(wreath(), 636),
  'page/lamp': centred(lamp(false), 60),
  'page/lamp-on': centred(lamp(true), 60),
  'page/bee': centred(at([0, 0, 1.25], bee()), 100, 120),
  'page/bed': bed(),
  'page/bed-on': bed(true),

  'page/packet': bigPacket(),
  'page/packet-open': pocket(),
  'page/flap': flap(),
  'page/flap-open': openFlap(),
  'page/seal': centred(seal(), 216),
  'page/note': note(),
  'page/burst': centred(burst(), 640, 460),
  'page/fall': centred(at([0, 0, 1.35], packet()), 110, 140),

  'page/day': seedPacket('#ffc2d4'),
  'page/day-today': seedPacket('#ffd23f'),
  'page/day-done': seedPacket('#c9dcb4'),
  'page/day-last': seedPacket('#c9a5ff', 590, 214),
  'page/cell': seedPacket('#b9e08f', 196, 236),
  'page/cell-zombie': seedPacket('#b9b4e6', 196, 236),
  'page/cell-off': seedPacket('#cfc6cc', 196, 236),
  'page/stamp': centred(stamp(), 104),

  red_1: centred(at([0, 0, 0.94], packet()), 110),
  red_2: centred(at([0, 0, 0.9], packets(2)), 120),
  red_3: centred(at([0, 4, 0.96], packets(3)), 130),
  red_4: centred(at([0, 6, 1.72], fairy()), 130),
  img_gold: centred(at([0, 0, 1.3], coin()), 110),
  img_big_golds: centred(at([0, 4], heap(coin, 5, 42)), 110),
  zhongdai1: centred(sack(1.1), 110),
  daxiang1: centred(chest(), 120),
  img_big_gem: centred(at([0, 0, 1.5], diamond()), 110),
  shaozuanshi: centred(at([0, 2], heap(diamond, 3, 50)), 110),
  duozuanshi: centred(at([0, 2, 0.94], heap(diamond, 8, 50)), 130),
  img_buff: centred(at([0, 4, 1.28], pepper()), 110),
  img_drone: centred(drone(), 110, 150),
  mission_img_icon1: centred(thing('clapper-board', 80), 96),
  mission_img_icon2: centred(at([-15, 6, 0.85], blossom(52, '#ff9fc0')) + at([17, -4], blossom(56, '#ffd84a')), 96),
  mission_img_icon3: centred(at([0, -4, 0.9], bee()), 96),
  mission_img_icon4: centred(thing('chequered-flag', 80), 96),
  mission_img_icon5: centred(thing('hammer', 80), 96),
  ...captions,
  'page/glow': centred(soft(0, 0, 210, 210, '#fff6c8', 0.95) + bead(0, 0, 0.1, '#fff6c8', { line: 0 }), 420),
};

/**
 * There are no `figures` here: the zombies' heads go in as still pictures.
 */
export default { pictures, scale: 1.2 } satisfies Sheet;
