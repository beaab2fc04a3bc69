/*
 * Describes the home page as plain data: boxes, pictures, words and ids, with small builders for
 * the parts that repeat. The builders keep their ids as literal types, and Home is derived from
 * the finished layout, so code that uses the page reaches its parts by id. Ids such as Icon or
 * ImgCar occur more than once and are told apart by their path, as in
 * 'ImgOnlinePrize/ImgKuang/Icon'. Order in a list matters: what comes later lies in front. The
 * upper edge of the park, DECK, is the common measure for the slots, the bin and the place of the
 * gift.
 */
import type { Box } from '#engine/layout/layout';
import type { AroundBattle, PageBase } from '../page-base';
import { fill, frame, page, paper, purse, redPoint } from '../pieces';

/** Upper edge of the park, from the stage's lower edge. */
const DECK = 530;
/** Slots lie this close: the first two must fit into the hole of the merge lesson. */
const PITCH = { x: 108, y: 122 };

/**
 * The order is the arrangement, five to a row: the position in this list gives the column by index
 * % 5 and the row by index / 5 rounded down. ImgP1, index 0, gets l 11 and b 530 - 22 - 112 = 396.
 * ImgP7, index 6, is second in the lower row, with l 11 + 108 = 119 and b 396 - 122 = 274. Slots
 * are as wide as their pitch, so neighbours touch, while the rows keep a gap of 10. Merging counts
 * on the same row length when it looks for neighbours, so both must change together.
 */
export const slotNames = [
  'ImgP1',
  'ImgP2',
  'ImgP3',
  'ImgP4',
  'ImgP5',
  'ImgP6',
  'ImgP7',
  'ImgP8',
  'ImgP9',
  'ImgP10',
] as const;

/** One of the ten stands for guns. */
const slot = <const I extends string>(id: I, index: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/slot',
    touch: true,
    box: {
      l: 11 + (index % 5) * PITCH.x,
      b: DECK - 22 - Math.floor(index / 5) * PITCH.y - 112,
      w: 108,
      h: 112,
    },
    kids: [
      { k: 'img', id: 'ImgCar', touch: true, hidden: true, box: { cx: 1, t: 12, w: 94, h: 66 } },
      {
        k: 'img',
        id: 'ImgBadge',
        src: 'ui/badge-blue',
        ghost: true,
        hidden: true,
        box: { l: 2, b: 6, w: 44, h: 44 },
        kids: [{ k: 'num', id: 'LabelLvl', size: 24, box: { cx: 0, cy: -2 } }],
      },
    ],
  }) as const;

/** A cream token with a picture and a word: a place to go. */
export const token = <const I extends string>(
  id: I,
  icon: string,
  word: string,
  place: { l?: number; r?: number; t: number },
) =>
  ({
    k: 'btn',
    id,
    box: { ...place, w: 76, h: 80 },
    kids: [
      { k: 'img', src: 'ui/token', box: { cx: 0, t: 0, w: 68, h: 68 } },
      { k: 'img', id: 'Icon', src: icon, box: { cx: 0, t: 7, w: 48, h: 48 } },
      { k: 'txt', id: 'txtTime', text: word, size: 21, face: 'plain', box: { cx: 0, b: -4 } },
      redPoint,
    ],
  }) as const;

/** A calm plate at the bottom that opens a page. */
const plate = <const I extends string>(id: I, index: number, icon: string, word: string) =>
  ({
    k: 'btn',
    id,
    skin: 'plate',
    box: { l: frame.side + index * 134, b: 20, w: 128, h: 100 },
    kids: [
      { k: 'img', src: icon, box: { cx: 0, t: 6, w: 86, h: 64 } },
      { k: 'txt', text: word, size: 27, box: { cx: 0, b: 6 } },
      redPoint,
    ],
  }) as const;

/**
 * The place in this list gives both the printed number and the position: Img1 shows 1 at l 4, Img2
 * shows 2 at l 68, Img3 shows 3 at l 132. The last mark ends at 172, and the boss picture begins
 * at 250 + 6 - 62 = 194, so a fourth mark would run into it. ImgStatus and ImgCheck exist in each
 * mark and need the mark's id in front.
 */
export const marks = ['Img1', 'Img2', 'Img3'] as const;

/** One of the three stages on the way to the boss. */
const mark = <const I extends string>(id: I, index: number) =>
  ({
    k: 'img',
    id,
    src: 'home/road-mark',
    box: { l: 4 + index * 64, cy: 0, w: 40, h: 40 },
    kids: [
      { k: 'num', text: String(index + 1), size: 22, box: { cx: 0, cy: 0 } },
      { k: 'img', id: 'ImgStatus', src: 'home/road-mark-done', box: { cx: 0, cy: 0, w: 40, h: 40 } },
      { k: 'img', id: 'ImgCheck', src: 'icon/check', box: { cx: 0, cy: 0, w: 40, h: 40 } },
    ],
  }) as const;

/** The gift that is ready every half minute. Where the park leaves no room for three buttons, it lies beside the wheel. */
export const giftPlace = (stageHigh: number): Box => {
  // What is left above the park is the stage height less 530. A stage of 962 leaves exactly 432,
  // which does not count as room; one of 963 does. The lower place ends at 348 + 80 = 428, so it
  // still fits above the park's edge whenever this is true.
  const hasRoom = stageHigh - DECK > 432;
  // With room, the gift stands under the wheel, which ends at 262 + 80 = 342; this is also where
  // mainLayout puts ImgGetFree. Without room, it moves up to the wheel's height and to the right
  // of it: the wheel ends at 14 + 76 = 90, so l 98 leaves a gap of 8. The size is that of a token
  // in both cases, so a change to the token's box belongs here as well.
  return { l: hasRoom ? 14 : 98, t: hasRoom ? 348 : 262, w: 76, h: 80 };
};

/**
 * Built ahead of the layout so that its kids can be taken apart there: the light goes before them
 * and so lies behind the token, the bubble goes after them and lies in front. The bubble's right
 * edge is 82 from the token's right edge, and the token is 76 wide, which leaves 6 between the
 * two. Spreading the token alone would not do, since a new kids list replaces the old one.
 */
const onlinePrize = token('ImgOnlinePrize', 'icon/online-prize', '', { r: 14, t: 112 });
/**
 * Also built ahead, so that the drawer can be put before the button's own kids and lie behind
 * them. The drawer is placed from the button: it starts at 14 - 118 = -104 on the page and ends at
 * 8, so at rest nearly all of it is beyond the left edge. Its four tokens stand 88 apart, and the
 * last one ends at 280 + 80 = 360 of 372; a fifth needs a taller drawer.
 */
const more = token('ImgPanel', 'icon/menu', '更多', { l: 14, t: 176 });

/** Home: above the battle that runs by itself, below the park that pays coins, at the thumb what players do most. */
export const mainLayout = page([
  { k: 'img', src: 'home/shade', ghost: true, box: { l: 0, r: 0, t: 0, h: 190 } },
  ...purse,
  { k: 'txt', id: 'LabelCoinOutput', size: 21, face: 'plain', box: { l: 60, t: 97 } },

  {
    k: 'img',
    id: 'ImgModeBg',
    src: 'home/road',
    touch: true,
    box: { l: 204, t: 50, w: 250, h: 52 },
    kids: [...marks.map(mark), { k: 'img', id: 'ImgBonus', src: 'icon/boss', box: { r: -6, cy: -2, w: 62, h: 56 } }],
  },

  // It drifts along behind the buttons.
  {
    k: 'btn',
    id: 'ImgAirGift',
    hidden: true,
    box: { cx: 0, t: 285, w: 110, h: 130 },
    kids: [{ k: 'fig', id: 'Balloon', scale: 1, box: fill }],
  },

  token('ImgRandomPrize', 'icon/wheel', '转盘', { l: 14, t: 262 }),
  token('ImgGetFree', 'icon/welfare', '领取福利', { l: 14, t: 348 }),
  {
    ...onlinePrize,
    kids: [
      {
        k: 'img',
        id: 'ImgLight',
        src: 'home/light',
        hidden: true,
        ghost: true,
        box: { cx: 0, t: -36, w: 140, h: 140 },
      },
      ...onlinePrize.kids,
      {
        k: 'img',
        id: 'ImgKuang',
        src: 'ui/bubble',
        hidden: true,
        ghost: true,
        box: { r: 82, t: -4, w: 190, h: 70 },
        kids: [
          { k: 'img', id: 'Icon', src: 'icon/coin', box: { l: 10, cy: 0, w: 50, h: 50 } },
          {
            k: 'txt',
            id: 'txtPrize',
            size: 22,
            face: 'plain',
            ...paper,
            box: { l: 66, r: 10, cy: 0 },
          },
        ],
      },
    ],
  },
  {
    ...token('ImgDouble', 'icon/double', '×2', { r: 14, t: 198 }),
    kids: [
      { k: 'img', src: 'ui/token', box: { cx: 0, t: 0, w: 68, h: 68 } },
      { k: 'img', src: 'icon/double', box: { cx: 0, t: 7, w: 48, h: 48 } },
      { k: 'txt', id: 'remainTime', text: '×2', size: 24, face: 'number', fill: '#ffe14a', box: { cx: 0, b: -6 } },
      // Beside the time that is left: a gift may have doubled the income before the free use.
      { k: 'img', id: 'ImgFree', src: 'ui/tag-free', hidden: true, box: { cx: -50, t: 14 } },
    ],
  },

  { k: 'img', id: 'ImgMergeBg', src: 'home/park', touch: true, box: { l: 0, r: 0, b: DECK - 284, h: 300 } },
  ...slotNames.map(slot),
  { k: 'img', id: 'ImgDelete', src: 'home/bin', touch: true, box: { r: 2, b: DECK - 16, w: 76, h: 84 } },

  { k: 'img', src: 'home/dock', touch: true, box: { l: 0, r: 0, b: 0, h: 274 } },
  {
    k: 'btn',
    id: 'ImgBuy',
    skin: 'green',
    box: { l: frame.side, b: 134, w: 226, h: 116 },
    kids: [
      { k: 'img', id: 'ImgCar', box: { l: 14, cy: -6, w: 92, h: 65 } },
      { k: 'txt', text: '购买', size: 36, box: { l: 112, r: 10, t: 14 } },
      { k: 'img', id: 'ImgMoney', src: 'icon/coin', box: { l: 102, b: 24, w: 32, h: 32 } },
      // "720.7K" shrinks beside its coin.
      { k: 'txt', id: 'LabelPrice', size: 30, face: 'number', fill: '#fff3a0', box: { l: 133, r: 11, b: 21 } },
      { k: 'img', id: 'ImgFinger', src: 'ui/hand', ghost: true, hidden: true, box: { r: 10, b: -20, w: 76, h: 76 } },
    ],
  },
  {
    k: 'btn',
    id: 'ImgStartGame',
    skin: 'gold',
    box: { r: frame.side, b: 130, w: 296, h: 124 },
    kids: [
      { k: 'txt', text: '开始战斗', size: 48, box: { l: 10, r: 22, t: 14 } },
      { k: 'txt', id: 'LabelTip', text: 'BOSS关', size: 30, fill: '#fff3a0', hidden: true, box: { cx: -6, b: 22 } },
      {
        k: 'row',
        gap: 5,
        box: { cx: -6, b: 22 },
        kids: [
          { k: 'txt', id: 'ImgDi', text: '第', size: 30, fill: '#fff3a0' },
          { k: 'num', id: 'fcStage', size: 30, fill: '#fff3a0' },
          { k: 'txt', id: 'ImgGuan', text: '关', size: 30, fill: '#fff3a0' },
        ],
      },
      {
        k: 'img',
        id: 'ImgNewZombie',
        src: 'ui/token',
        ghost: true,
        hidden: true,
        box: { r: -10, t: -38, w: 74, h: 74 },
        kids: [
          { k: 'fig', id: 'Enemy', scale: 0.34, box: { l: 0, r: 0, t: 0, b: 4 } },
          { k: 'img', src: 'ui/tag-new', box: { cx: 0, b: -16 } },
        ],
      },
    ],
  },
  plate('ImgShop', 0, 'icon/shop', '商店'),
  plate('ImgHero', 1, 'icon/hero', '英雄'),
  plate('ImgPet', 2, 'icon/pet', '宠物'),
  plate('ImgSkill', 3, 'icon/skill', '技能'),
  { k: 'img', id: 'ImgShopFree', src: 'ui/tag-free', ghost: true, hidden: true, box: { l: 88, b: 100 } },

  {
    ...more,
    kids: [
      {
        k: 'img',
        id: 'ImgBg',
        src: 'home/drawer',
        touch: true,
        hidden: true,
        box: { l: -118, t: -14, w: 112, h: 372 },
        kids: [
          token('ImgCheckIn', 'icon/calendar', '签到', { r: 12, t: 16 }),
          token('ImgTask', 'icon/scroll', '任务', { r: 12, t: 104 }),
          token('ImgAchi', 'icon/trophy', '成就', { r: 12, t: 192 }),
          token('ImgSetting', 'icon/gear', '设置', { r: 12, t: 280 }),
        ],
      },
      ...more.kids,
    ],
  },
  { k: 'img', id: 'ImgDrag', ghost: true, hidden: true, box: { l: 0, t: 0, w: 108, h: 76 } },
]);

/** The page, as its parts see it. */
export type Home = PageBase<typeof mainLayout, AroundBattle>;
