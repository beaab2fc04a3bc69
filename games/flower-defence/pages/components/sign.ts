/*
 * Lays out the seven days of signing in: six small packets in two rows of three, a wide seventh
 * below them, and the buttons that take the prize. Each packet has a signed page: 0 is a day to
 * come, 1 is today, 2 is taken and shows the stamp. The form puts days, notice and buttons
 * together, and fui_SignPanel wraps the form and adds a close button. Tops and widths are plain
 * numbers that fit each other, so a packet can't grow without moving its neighbours.
 */
import { component } from '#engine/layout/component';
import type { Box } from '#engine/layout/layout';
import { close, fill, frame, main, panel, paper, playMoney, print } from '../pieces';
import { each, later, page, swap } from './nodes';
import { fui_btn_get, fui_btn_getaward } from './shared';

/**
 * Shared by the taken page of the small days and of the last one, so both must keep a stamp under
 * the id n26. The small day adds a green packet to it, while the last day uses it alone and keeps
 * its usual background.
 */
const stamped = { n26: { hidden: false } } as const;
/**
 * Where the picture with the day's name sits, the same on a small packet and on the wide one.
 */
const label = { cx: 0, t: 9, w: 150, h: 38 } as const;

/** A day is a seed packet: pink to come, gold today, green with a stamp once it was taken. */
export class fui_SignMoudle extends component({
  size: [188, 192],
  root: [
    { k: 'img', id: 'n7', src: 'page/day', box: fill },
    { k: 'img', id: 'day', src: 'day_1', whole: 'middle', box: label },
    { k: 'img', id: 'res_icon', src: 'red_1', whole: 'middle', hidden: true, box: { cx: 0, t: 52, w: 100, h: 86 } },
    { k: 'img', id: 'large_icon', src: 'red_2', whole: 'middle', hidden: true, box: { cx: 0, t: 52, w: 110, h: 86 } },
    { k: 'txt', id: 'txt_num', size: 27, ...print, box: { cx: 0, b: 19, w: 156 } },
    { k: 'img', id: 'n26', src: 'page/stamp', hidden: true, box: { cx: 40, t: 40, w: 84, h: 84 } },
    ...later.pictures('n38 n22 n35 n31'),
    ...later.texts('txt_day'),
  ],
  pages: { signed: [{}, { n7: { src: 'page/day-today' } }, { n7: { src: 'page/day-done' }, ...stamped }] },
  moves: { t0: [] },
}) {}

/** The last day has a second face, for the week with red packets. */
export class fui_day_7 extends component({
  size: [596, 192],
  root: [
    { k: 'img', id: 'n14', src: 'page/day-last', box: fill },
    { k: 'img', id: 'day', src: 'day_7', whole: 'middle', box: label },
    { k: 'img', id: 'res_icon1', src: 'duozuanshi', whole: 'middle', box: { cx: -90, t: 50, w: 150, h: 120 } },
    { k: 'txt', id: 'txt_num1', size: 44, face: 'number', ...paper, box: { cx: 70, t: 82, w: 170, h: 60 } },
    { k: 'img', id: 'res_icon2', src: 'red_3', whole: 'middle', hidden: true, box: { l: 50, t: 52, w: 130, h: 110 } },
    { k: 'txt', id: 'n46', text: '+', size: 60, ...paper, hidden: true, box: { cx: -76, t: 74, w: 60 } },
    { k: 'img', id: 'res_icon3', src: 'red_4', whole: 'middle', hidden: true, box: { cx: 14, t: 46, w: 120, h: 122 } },
    { k: 'txt', id: 'txt_num2', size: 29, wrap: true, ...print, hidden: true, box: { r: 30, t: 80, w: 178, h: 78 } },
    { k: 'img', id: 'n26', src: 'page/stamp', hidden: true, box: { r: 14, t: 20, w: 96, h: 96 } },
    ...later.pictures('n44 n31 n45 n54 n55 n56 n57 n52 n38 n33'),
    ...later.texts('txt_day'),
  ],
  pages: {
    signed: [{}, { n14: { src: 'ui/row-ready' } }, stamped],
    c1: [{}, swap('res_icon1 txt_num1', 'res_icon2 n46 res_icon3 txt_num2')],
  },
  moves: { t0: [], t1: [] },
}) {}

/**
 * Place counts from 0, so day_1 is place 0 and day_6 is place 5. The id is not set here, it comes
 * from the list of names given to each.
 */
const day = (place: number) => {
  // Columns are 204 apart, which leaves 16 between packets 188 wide. Place 4 gives 4 % 3 = 1, so
  // cx 0 in the second row at 258. Three columns span 2 * 204 + 188 = 596, the width of day 7, and
  // its top of 454 is one more row step of 196.
  const box = { cx: 204 * ((place % 3) - 1), t: place < 3 ? 62 : 258, w: 188, h: 192 };
  return { k: 'comp', of: fui_SignMoudle, box } as const;
};

/**
 * One box for two buttons that lie on each other, so only one of them should be seen at a time;
 * btn_get starts hidden. Taking off 46, half the height, puts their middle on frame.out.
 */
const claim: Box = { cx: 0, b: frame.out - 46, w: 282, h: 92 };

/**
 * Page 0 of c1 hides the play money line n43 and page 1 shows it. Its id is written after the
 * spread, so it holds whatever playMoney returns.
 */
export class fui_SignForm extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '七日签到', guest: 'sleeper', height: 794, foot: frame.main - 24 }, [
      ...each('day_1 day_2 day_3 day_4 day_5 day_6', day),
      { k: 'comp', id: 'day_7', of: fui_day_7, box: { cx: 0, t: 454, w: 596, h: 192 } },
      { ...playMoney({ cx: 0, t: 652, h: 36 }, paper), id: 'n43' },
    ]),
    main('btn_share', 'gold', '双倍领取'),
    { k: 'comp', id: 'btn_getaward', of: fui_btn_getaward, box: claim },
    { k: 'comp', id: 'btn_get', of: fui_btn_get, hidden: true, box: claim },
    ...later.pictures('n58 n60 n59'),
  ],
  pages: { c1: [{ n43: { hidden: true } }, { n43: { hidden: false } }] },
}) {}

/**
 * Hidden has to follow the spread of close, or a value from there could win. No page in this class
 * shows the button again.
 */
export class fui_SignPanel extends page([
  { k: 'comp', id: 'signForm', of: fui_SignForm, box: fill },
  { ...close('btn_close'), hidden: true },
  ...later.pictures('n56'),
]) {}
