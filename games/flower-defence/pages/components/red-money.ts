/*
 * Lays out three play-money windows: the figure of the day, a wallet with seven amounts and a
 * ledger. A window is a shell that fills itself with one form, so figures and buttons are reached
 * through `red_form`, `extract_form` or `dividend_form`. All three forms carry the `playMoney`
 * line; keep it when changing them. Figures have an id and no text, so they stay without a value
 * until one is set, while `tile` and `entry` work out positions from an index.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, mainBox, panel, paper, playMoney, print, redSum } from '../pieces';
import { each, later, page, skinned } from './nodes';

/**
 * The width of 436 is repeated in `mainBox(436)` of `fui_red_form`; keep the two equal.
 */
export class fui_btn_red_receive extends skinned({ skin: 'gold', label: '看看钱包', size: 58 }, [436, 148], 'n5 n6', {
  button: [],
}) {}

/** The figure of the day, which only exists in the game. */
export class fui_red_form extends page([
  panel({ title: '花田红包', guest: 'courier', height: 610, foot: frame.main - 24 }, [
    { k: 'img', src: 'red_3', whole: 'middle', box: { cx: 0, t: 70, w: 190, h: 160 } },
    { k: 'txt', text: '花店今日花价', size: 34, ...paper, box: { cx: 0, t: 240, w: 500 } },
    { k: 'txt', id: 'red_text', size: 104, ...redSum, box: { cx: 0, t: 280, w: 500 } },
    { k: 'txt', text: '只是游戏里的数字', size: 27, ...print, box: { cx: 0, t: 412, w: 500 } },
    playMoney({ cx: 0, t: 448 }, paper),
  ]),
  { k: 'comp', id: 'btn_red_receive', of: fui_btn_red_receive, box: mainBox(436) },
  close('btn_close'),
  ...later.pictures(
    'n84 n113 n86 n88 n87 n92 n94 n91 n93 n99 n102 n114 n101 n89 n117 n115 n90 n112 n119 n120 n121 n48',
  ),
]) {}

export class fui_winRed extends page([
  { k: 'comp', id: 'red_form', of: fui_red_form, box: fill },
  ...later.pictures('n63'),
]) {}

/**
 * Serves the wallet and the ledger. Both place it at `frame.out - 48`, about half of its 97, which
 * centres it on the `frame.out` line.
 */
export class fui_btn_return extends skinned({ skin: 'close' }, [97, 97], 'n3', { button: [] }) {}

/** This money is never paid out, and the page says so. */
export class fui_btn_immediately_receive extends skinned(
  { skin: 'gold', label: '能提现吗？', size: 52 },
  [400, 130],
  'n3 n6 n4',
  { button: [], c1: [{}, {}] },
) {}

/**
 * Page 1 of `c1` in `fui_extractText`. It changes the picture's source alone, so `n0` keeps its
 * box; page 0 is the plain row and page 2 the switched-off one. The mark `n7` hangs on `c2`, so an
 * amount can be chosen and marked at once.
 */
const chosen = { n0: { src: 'ui/row-ready' } } as const;

/** One amount. */
export class fui_extractText extends component({
  is: 'btn',
  size: [200, 126],
  root: [
    { k: 'img', id: 'n0', src: 'ui/row', box: fill },
    { k: 'txt', id: 'exchange_text', size: 40, face: 'number', ...paper, box: { l: 10, r: 10, t: 20, h: 52 } },
    { k: 'txt', id: 'doc_text', size: 26, ...print, box: { l: 10, r: 10, t: 74, h: 34 } },
    {
      k: 'img',
      id: 'n7',
      src: 'red_1',
      whole: 'middle',
      hidden: true,
      angle: 12,
      box: { r: -8, t: -14, w: 48, h: 52 },
    },
    ...later.pictures('n5 n2 n4 n6'),
  ],
  pages: {
    c1: [{}, chosen, { n0: { src: 'ui/row-off' } }],
    c2: [{}, { n7: { hidden: false } }, { n7: { hidden: false } }, { n7: { hidden: false } }],
  },
}) {}

/**
 * Exported because the button in red-packets.ts embeds it too; there, as in `fui_extract_form`, it
 * is hidden.
 */
export class fui_cpt_redpacket_head extends component({
  size: [80, 80],
  root: [...later.pictures('head rect')],
}) {}

/** Three in a row, and the last one in the middle below them. */
const tile = (place: number) => {
  // Steps are the tile plus a gap of 8: 200 + 8 across, 126 + 8 down. Place 4 gives column 1, row
  // 1, so l = 254 and t = 362. Place 6 would fall into column 0 by the remainder, hence the fixed
  // [1, 2], at l = 254 and t = 496. A place 7 would land on the same spot.
  const [column, row] = place < 6 ? [place % 3, Math.floor(place / 3)] : [1, 2];
  return { k: 'comp', of: fui_extractText, box: { l: 46 + 208 * column, t: 228 + 134 * row, w: 200, h: 126 } } as const;
};

/**
 * The order of the names in the `each` string decides which amount stands where, so reordering
 * them moves the tiles.
 */
export class fui_extract_form extends page([
  panel({ title: '游戏钱包', guest: 'jogger', height: 800, foot: frame.foot }, [
    { k: 'txt', id: 'red_text', size: 80, ...redSum, box: { cx: 0, t: 64, w: 560 } },
    { k: 'txt', id: 'label_name', size: 26, ...print, box: { cx: 0, t: 168, w: 300, h: 10 } },
    playMoney({ cx: 0, t: 172 }, paper),
    ...each('extractText_0 extractText_1 extractText_2 extractText_3 extractText_4 extractText_5 extractText_6', tile),
    {
      k: 'comp',
      id: 'btn_immediately_receive',
      of: fui_btn_immediately_receive,
      box: { cx: 0, b: 42, w: 400, h: 126 },
    },
  ]),
  { k: 'comp', id: 'btn_return', of: fui_btn_return, box: { cx: 0, b: frame.out - 48, w: 97, h: 97 } },
  { k: 'comp', id: 'cpt_head', of: fui_cpt_redpacket_head, hidden: true },
  ...later.pictures(
    'n136 n131 n114 n134 n112 n98 n101 n115 n116 n135 n143 n119 n127 n104 n107 n128 n130 n140 n141 n110',
    'n111',
  ),
]) {}

export class fui_winExtractRed extends page([
  { k: 'comp', id: 'extract_form', of: fui_extract_form, box: fill },
  ...later.pictures('n63'),
]) {}

/** A line of the ledger: what it says, and its figure. */
const entry = <const I extends string>(id: I, index: number, caption: string) =>
  ({
    k: 'img',
    src: 'ui/row',
    box: { l: 44, r: 44, t: 110 + 104 * index, h: 96 },
    kids: [
      { k: 'txt', text: caption, size: 29, align: 'left', ...print, box: { l: 24, cy: -3, w: 350 } },
      { k: 'txt', id, size: 38, face: 'number', align: 'right', ...paper, box: { r: 26, cy: -3, w: 230 } },
    ],
  }) as const;

/**
 * The second argument of `entry` is the row: row 0 starts at 110 and row 5 at 110 + 104 * 5 = 630,
 * ending at 726. With a height of 96 that leaves 8 between rows. Two entries with one index would
 * cover each other, so number them anew when inserting a line.
 */
export class fui_dividend_form extends page([
  panel({ title: '花店游戏账本', guest: 'farmer', height: 830 }, [
    { k: 'txt', text: '花店只开在游戏里，账本上都是游戏数字', size: 27, ...print, box: { cx: 0, t: 62, w: 580 } },
    entry('today_num', 0, '今日种花（朵）'),
    entry('today_totals', 1, '累计种花（朵）'),
    entry('pending', 2, '离一万朵还差'),
    entry('yesterday_profit', 3, '昨日花款（游戏币）'),
    entry('old_profit', 4, '累计花款（游戏币）'),
    entry('yesterday_price', 5, '昨日花价（游戏币）'),
    playMoney({ cx: 0, b: 52 }, paper),
  ]),
  { k: 'comp', id: 'btn_return', of: fui_btn_return, box: { cx: 0, b: frame.out - 48, w: 97, h: 97 } },
  ...later.pictures(
    'n136 n131 n114 n101 n146 n147 n149 n150 n148 n151 n152 n104 n155 n156 n166 n176 n184 n174 n159 n177',
    'n168 n179 n180 n182 n167 n165 n111',
  ),
]) {}

export class fui_winRedDividend extends page([
  { k: 'comp', id: 'dividend_form', of: fui_dividend_form, box: fill },
  ...later.pictures('n63'),
]) {}

// Components shared with other screens

export class fui_btn_know extends skinned({ skin: 'gold', label: '知道了', size: 52 }, [360, 130], 'n13 n15', {
  c1: [],
}) {}
