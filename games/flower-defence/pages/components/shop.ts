/*
 * Lays out the plant shop, from the price button up to the whole window. A row, fui_render_shop,
 * holds both the buy button and the lock notice in the same spot at its right edge, and its c1
 * page decides which of the two is seen: page 0 sells, page 1 greys the row and shows the lock.
 * The buy button has a c1 of its own for the kind of price: 0 is the free text, 1 coins, 2 gems.
 * Pages list only what differs from the root, so the gem page has no need to hide the coin again.
 */
import { component } from '#engine/layout/component';
import { badge, close, fill, panel, paper, print } from '../pieces';
import { later, page } from './nodes';

/** The price of a plant: a video, coins or gems. */
export class fui_btn_shop_buy extends component({
  is: 'btn',
  look: { skin: 'green' },
  size: [186, 106],
  root: [
    { k: 'txt', id: 'vedio', text: '免费', size: 38, box: { l: 94, r: 10, cy: -5 } },
    { k: 'img', id: 'gold', src: 'icon/coin', ghost: true, hidden: true, box: { l: 12, cy: -5, w: 50, h: 50 } },
    // "404.7M" shrinks beside its coin.
    { k: 'txt', id: 'label_gold', size: 36, face: 'number', hidden: true, box: { l: 64, r: 14, cy: -6 } },
    { k: 'img', id: 'diamond', src: 'icon/diamond', ghost: true, hidden: true, box: { l: 18, cy: -5, w: 50, h: 50 } },
    { k: 'num', id: 'label_gem', size: 38, align: 'center', hidden: true, box: { l: 66, r: 16, cy: -6 } },
    {
      k: 'img',
      id: 'g_discount',
      src: 'ui/sign-red',
      ghost: true,
      hidden: true,
      box: { r: -6, t: -24, w: 96, h: 50 },
      kids: [{ k: 'txt', id: 't_discount', size: 28, box: { l: 6, r: 6, cy: -4 } }],
    },
    ...later.pictures('n16 n19 n18 n17 n20 n22 n28 n24 n26'),
  ],
  pages: {
    c1: [
      {},
      { vedio: { hidden: true }, gold: { hidden: false }, label_gold: { hidden: false } },
      { vedio: { hidden: true }, diamond: { hidden: false }, label_gem: { hidden: false } },
    ],
  },
  moves: { t5: [] },
}) {}

/** From which best plant on it is sold. */
export class fui_cpt_plant_locked extends component({
  size: [180, 120],
  root: [
    { k: 'img', id: 'n4', src: 'icon/lock', box: { cx: -40, t: 4, w: 66, h: 66 } },
    badge('n5', 'label_unlock', 34, { cx: 34, t: 8, w: 64, h: 64 }),
    { k: 'txt', id: 'way', text: '合成后解锁', size: 27, ...print, box: { cx: 0, b: 6, w: 176 } },
  ],
}) {}

/** One level of plant: what it can do, and what it costs. */
export class fui_render_shop extends component({
  size: [608, 168],
  root: [
    { k: 'img', id: 'n35', src: 'ui/row', box: fill },
    {
      k: 'img',
      id: 'img_headbg',
      src: 'ui/well',
      ghost: true,
      box: { l: 14, t: 14, w: 138, h: 132 },
      kids: [
        { k: 'fig', id: 'cpt_head', box: { l: 6, r: 6, t: 8, b: 12 } },
        badge('n32', 'label_id', 30, { l: -12, b: -10, w: 58, h: 58 }),
      ],
    },
    { k: 'img', id: 'n28', src: 'icon/attack', ghost: true, box: { l: 164, t: 20, w: 44, h: 44 } },
    { k: 'txt', id: 'label_attack', size: 32, face: 'number', ...paper, box: { l: 210, t: 22, w: 82 } },
    { k: 'img', id: 'n13', src: 'icon/speed', ghost: true, box: { l: 292, t: 20, w: 44, h: 44 } },
    { k: 'txt', id: 'label_aspd', size: 32, face: 'number', ...paper, box: { l: 334, t: 22, w: 66 } },
    {
      k: 'txt',
      id: 'label_skill',
      size: 26,
      wrap: true,
      align: 'left',
      ...print,
      box: { l: 170, t: 66, w: 228, h: 88 },
    },
    { k: 'comp', id: 'btn_buy', of: fui_btn_shop_buy, box: { r: 14, cy: -4, w: 186, h: 106 } },
    {
      k: 'comp',
      id: 'cpt_locked',
      of: fui_cpt_plant_locked,
      ghost: true,
      hidden: true,
      box: { r: 14, cy: -4, w: 180, h: 120 },
    },
    ...later.pictures('n36 n34 n10 n29'),
  ],
  pages: { c1: [{}, { n35: { src: 'ui/row-off' }, btn_buy: { hidden: true }, cpt_locked: { hidden: false } }] },
}) {}

/**
 * The list takes what the panel leaves between its margins: 48 at each side, 62 above and 54
 * below. A pitch of 176 is 8 more than the 168 height of fui_render_shop, which leaves a small gap
 * between two rows. When the height of a row changes, the pitch has to change with it, or the rows
 * touch or drift apart. The list itself names no row class.
 */
export class fui_shop extends page([
  panel({ title: '植物商店', guest: 'farmer' }, [
    { k: 'list', id: 'list_shop', pitch: 176, box: { l: 48, r: 48, t: 62, b: 54 } },
  ]),
  close('btn_close'),
  ...later.pictures('n10 n13 img_title n15'),
]) {}

/**
 * Holds one whole fui_shop, stretched over the window, and adds no button of its own. The close
 * button and the list therefore belong to the child named shop, and are reached through it, not on
 * this class.
 */
export class fui_winshop extends page([
  { k: 'comp', id: 'shop', of: fui_shop, box: fill },
  ...later.pictures('n14 n8 n9'),
]) {}
