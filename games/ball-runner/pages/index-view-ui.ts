/*
 * Describes the home screen as a tree of plain nodes and hands it to `page`; no behaviour is
 * attached here. Code that drives the screen reaches a node by its `id`, so the ids and their
 * nesting are part of the contract. `token` builds the three round buttons at the edges, and
 * `purse` and `worded` supply pieces shared with other screens. The three round buttons all hold
 * an `imgRedPoint`, so that id alone doesn't tell them apart.
 */
import { CYAN, fill, page, purse, soft, worded } from './pieces';

/** A round button at an edge, with a word below its picture. */
const token = <const I extends string>(
  id: I,
  src: string,
  word: string,
  side: { l: number } | { r: number },
  cy: number,
) =>
  ({
    k: 'btn',
    id,
    box: { ...side, cy, w: 110, h: 124 },
    kids: [
      { k: 'img', src: 'ui/token', box: { cx: 0, t: 0, w: 104, h: 104 } },
      { k: 'img', src, box: { cx: 0, t: 17, w: 68, h: 68 } },
      { k: 'txt', text: word, size: 30, box: { b: -4, w: 120 } },
      { k: 'img', id: 'imgRedPoint', src: 'ui/dot', hidden: true, box: { r: -2, t: -4, w: 42, h: 42 } },
    ],
  }) as const;

/**
 * Some nodes are only prepared: `tfDiamondTimes` and `tfCountDown` have no text yet, and
 * `boxFloat` has alpha 0 until something raises it. The lower stack is spaced by hand: the
 * countdown ends at 164 + 46 = 210, the violet button runs from 216 to 350, and the start button
 * begins at 366.
 */
export const IndexViewUI = page([
  { k: 'img', src: 'ui/dark', alpha: 0.2, ghost: true, box: fill },
  { k: 'img', id: 'imgLogo', src: 'index/logo', ghost: true, box: { t: 168, w: 600, h: 260 } },
  purse('boxDiamond'),
  token('btnSkin', 'index/skin31', '皮肤', { l: 22 }, 40),
  token('btnSetting', 'icon/gear', '设置', { l: 22 }, 190),
  token('btnShare', 'icon/share', '分享', { r: 22 }, 40),
  { k: 'txt', id: 'tfGuide', text: '控制球球左右移动躲避障碍', size: 32, ...soft, box: { b: 96, w: 600 } },
  worded('btnStart', 'gold', { b: 366, w: 450, h: 146 }, { id: 'tfNormalTxt', text: '竞速模式', size: 66 }),
  {
    k: 'btn',
    id: 'btnDiamonds',
    skin: 'violet',
    box: { b: 216, w: 389, h: 134 },
    kids: [
      { k: 'txt', text: '钻石模式', size: 48, box: { l: 20, r: 20, cy: -33 } },
      { k: 'txt', text: '消耗', size: 28, face: 'plain', box: { cx: -78, cy: 21, w: 80 } },
      { k: 'img', src: 'index/img_ticketSamll', box: { cx: -8, cy: 21, w: 48, h: 34 } },
      { k: 'num', id: 'tfDiamondTimes', size: 32, box: { cx: 62, cy: 21, w: 80 } },
      {
        k: 'grp',
        id: 'boxFloat',
        ghost: true,
        alpha: 0,
        box: { cx: 0, cy: 0, w: 130, h: 50 },
        kids: [
          { k: 'num', text: '-1', size: 48, box: { l: 0, cy: 0, w: 56 } },
          { k: 'img', src: 'index/img_ticketSamll', box: { r: 0, cy: 0, w: 64, h: 46 } },
        ],
      },
    ],
  },
  {
    k: 'grp',
    id: 'boxCountDown',
    ghost: true,
    box: { b: 164, w: 389, h: 46 },
    kids: [
      { k: 'txt', id: 'tfCountDown', size: 30, face: 'plain', align: 'right', box: { l: 0, cy: 0, w: 224 } },
      { k: 'img', src: 'index/img_ticketSamll', box: { l: 240, cy: 0, w: 48, h: 34 } },
      {
        k: 'txt',
        id: 'tfCountDownTxt',
        text: '+1',
        size: 32,
        face: 'number',
        fill: CYAN,
        box: { l: 298, cy: 0, w: 50 },
      },
    ],
  },
]);
