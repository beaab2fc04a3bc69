/*
 * Lays out windows in which the player takes coins, a boost or the content of a box, often with a
 * choice between a video, gems and a plain way. Titles and prizes sit inside a `moment` or a
 * `panel`, while the main buttons stand outside it and are measured from the bottom. Their `b` is
 * a shared line less half the button's height: `frame.main - 74` with `h: 148` centres a button on
 * `frame.main`, and `frame.out - 46` with `h: 92` centres one on `frame.out`. Whoever changes a
 * height must change the subtracted half too, or neighbours no longer line up.
 */
import { component } from '#engine/layout/component';
import {
  close,
  fill,
  frame,
  gold,
  leaf,
  main,
  moment,
  onDark,
  out,
  panel,
  paper,
  print,
  prize,
  quiet,
  rays,
  seat,
  sum,
  video,
} from '../pieces';
import { later, page } from './nodes';
import { fui_btn_gem, fui_btn_video, fui_btn_x } from './shared';

/** Beside a cross. */
const left = { l: 130, b: frame.out - 46, w: 282, h: 92 } as const;

/** What the garden has earned while the page was closed. */
export class fui_cptTimeReward extends component({
  size: [frame.width, frame.height],
  root: [
    moment([
      ...rays('n24', 'n65'),
      { k: 'txt', id: 'n69', text: '欢迎回来', size: 92, shine: gold, box: { cx: 0, t: 12, w: 640 } },
      prize('png_Coin', 'daxiang1', /daxiang/, { cx: 0, cy: -6, w: 320, h: 320 }),
      sum('t_num', 226),
      { k: 'txt', id: 't_timeDesc', size: 32, ...onDark, box: { cx: 0, cy: 320, w: 640 } },
    ]),
    main('btn_getByAD', 'gold', '3倍领取', 440),
    seat('place', left),
    { k: 'btn', id: 'btn_getaRaward', ...quiet('普通领取'), box: left },
    { k: 'comp', id: 'btn_x', of: fui_btn_x, box: { r: 130, b: frame.out - 48, w: 97, h: 97 } },
    ...later.pictures('n44 n22 n68 n67'),
  ],
  moves: { t0: [], t1: [] },
}) {}

/**
 * A shell: the visible layout is in its child `cpt`, so the sum, the time text and the buttons are
 * reached through `cpt` and not on the window. Both classes take the frame's size, so `fill` gives
 * the child the measures it was laid out for. The moves are declared on both levels with empty
 * step lists; `t0` and `t1` of the window are not those of the child, and `t2` exists on the
 * window alone.
 */
export class fui_winTimeReward extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'comp', id: 'cpt', of: fui_cptTimeReward, box: fill },
    ...later.groups('group_b'),
    ...later.pictures('n56 n57'),
  ],
  moves: { t0: [], t1: [], t2: [] },
}) {}

/** Double fire and double coins for 30 s. The full bar is 360 wide: 150 s. */
export class fui_winbuff extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '火力全开', guest: 'chef', height: 640, foot: frame.main - 10 }, [
      { k: 'img', id: 'light_parent', src: 'ui/rays', alpha: 0.5, ghost: true, box: { cx: 0, t: 30, w: 330, h: 330 } },
      { k: 'img', id: 'n4', src: 'img_buff', ghost: true, whole: 'middle', box: { cx: 0, t: 82, w: 220, h: 200 } },
      { k: 'txt', id: 'n26', text: '双倍攻击 · 双倍金币', size: 36, ...paper, box: { cx: 0, t: 300, w: 520 } },
      { k: 'img', id: 'n5', src: 'ui/bar-small', ghost: true, box: { cx: 0, t: 366, w: 376, h: 52 } },
      { k: 'bar', id: 'img_bar', src: 'ui/fill-gold', box: { cx: 0, t: 376, w: 360, h: 32 } },
      { k: 'num', id: 'label_countdown', size: 36, align: 'center', box: { cx: 0, t: 370, w: 200 } },
      { k: 'txt', id: 'n27', text: '每次30秒，最多2分30秒', size: 27, ...print, box: { cx: 0, t: 432, w: 500 } },
    ]),
    { k: 'comp', id: 'btn_video', of: fui_btn_video, box: { l: 40, b: frame.main - 74, w: 374, h: 148 } },
    { k: 'comp', id: 'btn_gem', of: fui_btn_gem, box: { r: 40, b: frame.main - 74, w: 250, h: 148 } },
    close('btn_close'),
    ...later.pictures('n17 n0 n1 n32 n28 n30 n31 n29 n33 n34 n35 n36 n37 n38'),
    ...later.pictures('n39 n11 n13 n18'),
    ...later.groups('outRootL outRootR'),
  ],
  moves: { t0: [] },
}) {}

/**
 * The price in gems. The diamond ends at 40 + 74 = 114 and the number box starts at 112, so they
 * meet almost edge to edge; 290 - 112 - 30 leaves 148 for digits of size 58, which suits short
 * prices. `fui_winGemToGold` gives it a box 280 wide beside a video button of 344: with margins of
 * 40 on both sides that makes 704, so a wider button here has to be paid for by the other one.
 */
export class fui_btn_gtg_get extends component({
  is: 'btn',
  look: { skin: 'green' },
  size: [290, 148],
  root: [
    { k: 'img', id: 'n1', src: 'icon/diamond', ghost: true, box: { l: 40, cy: -8, w: 74, h: 74 } },
    { k: 'num', id: 'label_txt', size: 58, align: 'center', box: { l: 112, r: 30, cy: -9 } },
    ...later.pictures('n0 n3'),
  ],
}) {}

/** Gems for coins, ten times a day. A video brings the same for nothing. */
export class fui_winGemToGold extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'grp', id: 'bg', touch: true, box: fill },
    panel({ title: '兑换金币', guest: 'courier', height: 620, foot: frame.main - 10 }, [
      { k: 'img', id: 'n2', src: 'ui/rays', alpha: 0.5, ghost: true, box: { cx: 0, t: 20, w: 360, h: 360 } },
      {
        k: 'img',
        id: 'n1',
        src: 'zhongdai1',
        ghost: true,
        whole: 'middle',
        large: /zhongdai/,
        box: { cx: 0, t: 76, w: 240, h: 240 },
      },
      { k: 'txt', id: 'label_gold', size: 84, face: 'number', shine: gold, box: { cx: 0, t: 318, w: 520 } },
      { k: 'txt', id: 'n6', text: '今日还可兑换', size: 28, ...print, box: { cx: -40, t: 440, w: 240 } },
      { k: 'txt', id: 'label_count', size: 34, face: 'number', ...paper, box: { cx: 130, t: 437, w: 110 } },
    ]),
    { k: 'comp', id: 'btn_get', of: fui_btn_gtg_get, box: { r: 40, b: frame.main - 74, w: 280, h: 148 } },
    close('n24'),
    video('btn_free', '免费', { l: 40, b: frame.main - 74, w: 344, h: 148 }, 54),
    ...later.pictures('n3 n9 n11 outRootR outRootL n18'),
  ],
  // Else too few gems, or no more exchanges today.
  pages: { c1: [{}, {}, {}] },
}) {}

/** What is in the treasure box on the board. */
export class fui_winLuckyBox extends page([
  moment([
    ...rays('n0', 'n2'),
    { k: 'txt', id: 'n1', text: '幸运宝箱', size: 92, shine: gold, box: { cx: 0, t: 12, w: 640 } },
    { k: 'img', id: 'soil', src: 'page/soil', box: { cx: 0, cy: 156, w: 380, h: 139 } },
    { k: 'fig', id: 'box', scale: 3, box: { cx: 0, cy: 0, w: 330, h: 330 } },
    { k: 'txt', id: 'label_level', size: 66, shine: leaf, box: { cx: 0, cy: 276, w: 520 } },
  ]),
  video('btn_free', '打开宝箱'),
  out('btn_continue', '不要了'),
  ...later.groups('outRootL outRootR'),
  ...later.pictures('n10'),
]) {}
