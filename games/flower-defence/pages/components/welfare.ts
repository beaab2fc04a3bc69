/*
 * Lays out the windows round the fairies, the flower bed lottery and the boss challenge. The fairy
 * window sets five sprites round a tree over a progress bar. The lottery is one tall scrolling
 * sheet: eight beds in a ring, two collecting bars, then seven days, with item, collected and step
 * working out the boxes. Small windows tell what was won or how collecting works, and pick between
 * phone and red packet by their c1 page. Most tops are plain numbers that follow from the piece
 * above, so a change of height moves everything below it.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, good, mainBox, onDark, panel, paper, print, prize } from '../pieces';
import { each, later, page, skinned } from './nodes';
import { fui_btn_know } from './red-money';

/** Lines of plain text on paper. */
const words = <const T extends string>(text: T, t: number, h: number, size = 30) =>
  ({ k: 'txt', text, size, wrap: true, ...print, box: { l: 64, r: 64, t, h } }) as const;

/**
 * Twin of fui_btn_welfare_help1, with a purse where that one has a question mark. Both stand at
 * the same height on opposite sides of fui_winWelfare, so size and petals should stay alike. The
 * caption box is 114 wide and sticks out 7 on each side.
 */
export class fui_btn_welfare_help extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    { k: 'img', id: 'n0', src: 'ui/petals', ghost: true, box: { cx: 0, t: -8, w: 94, h: 94 } },
    { k: 'img', src: 'icon/purse', ghost: true, box: { cx: 0, t: 2, w: 74, h: 74 } },
    { k: 'txt', text: '红包', size: 26, face: 'plain', box: { cx: 0, b: -3, w: 114 } },
  ],
}) {}

export class fui_btn_welfare_mix extends skinned({ skin: 'gold', label: '合成', size: 60 }, [436, 148], 'n3 n2') {}

/**
 * Has neither purse nor picture of its own: the question mark is text laid over the same petals.
 */
export class fui_btn_welfare_help1 extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    { k: 'img', id: 'n0', src: 'ui/petals', ghost: true, box: { cx: 0, t: -8, w: 94, h: 94 } },
    { k: 'txt', text: '?', size: 64, face: 'number', ghost: true, box: { cx: 0, t: 0, w: 74, h: 74 } },
    { k: 'txt', text: '说明', size: 26, face: 'plain', box: { cx: 0, b: -3, w: 114 } },
  ],
}) {}

/** One fairy on its cloud of petals. */
export class fui_cpt_welfare_sprite extends component({
  size: [150, 170],
  root: [
    { k: 'img', id: 'n4', src: 'ui/petals', box: { cx: 0, b: 0, w: 132, h: 132 } },
    { k: 'fig', id: 'fairy', scale: 1.15, box: { cx: 0, b: 26, w: 130, h: 130 } },
    ...later.pictures('img0 img1 img2 img3 img4'),
  ],
  pages: { c1: [{}, {}, {}, {}, {}] },
}) {}

/**
 * Offsets count from the middle of the group, so the pairs at -262 and 262 mirror each other and
 * the fifth fairy sits below on the axis. The type parameter keeps each id as an exact name rather
 * than any string.
 */
const sprite = <const I extends string>(id: I, cx: number, cy: number) =>
  ({ k: 'comp', id, of: fui_cpt_welfare_sprite, box: { cx, cy, w: 150, h: 170 } }) as const;

/** Five fairies round the money tree. */
export class fui_winWelfare extends component({
  size: [frame.width, frame.height],
  root: [
    {
      k: 'grp',
      design: [frame.width, 860],
      ghost: true,
      box: { l: 0, r: 0, t: 150, b: frame.main + 84 },
      kids: [
        { k: 'img', id: 'bg', src: 'ui/rays', box: { cx: 0, cy: 0, w: 1100, h: 1100 } },
        {
          k: 'txt',
          id: 'n14',
          text: '花仙子',
          size: 92,
          shine: ['#ffd0e0', '#f4588c'],
          box: { cx: 0, t: 0, w: 500, h: 120 },
        },
        {
          k: 'img',
          id: 'tree',
          src: 'page/tree',
          about: [0.5, 0.95],
          whole: 'foot',
          box: { cx: 0, cy: 32, w: 380, h: 400 },
        },
        { k: 'img', id: 'n16', src: 'page/feast', hidden: true, box: { cx: 0, cy: 0, w: 700, h: 568 } },
        sprite('sprite0', -262, -130),
        sprite('sprite1', 262, -130),
        sprite('sprite2', -262, 120),
        sprite('sprite3', 262, 120),
        sprite('sprite4', 0, 226),
        { k: 'img', id: 'n24', src: 'ui/bar', box: { cx: 0, b: 0, w: 412, h: 52 } },
        { k: 'bar', id: 'bar', src: 'ui/fill-gold', box: { cx: 0, b: 12, w: 388, h: 28 } },
        { k: 'txt', id: 'label_progress', size: 32, ...onDark, box: { cx: 0, b: 58, w: 400 } },
      ],
    },
    { k: 'comp', id: 'btn_mix', of: fui_btn_welfare_mix, box: mainBox(400) },
    { k: 'comp', id: 'btn_help', of: fui_btn_welfare_help, box: { l: 40, b: frame.main - 54, w: 100, h: 100 } },
    { k: 'comp', id: 'btn_help1', of: fui_btn_welfare_help1, box: { r: 40, b: frame.main - 54, w: 100, h: 100 } },
    close('btn_close'),
    ...later.pictures('n11 n12 n13 n21 n22 n33 n32 n31 n29'),
  ],
  pages: { c1: [{}, { n16: { hidden: false } }] },
}) {}

/**
 * The figures in these lines, level 50, five fairies, 30% and 90%, are plain text and don't follow
 * the game's rules by themselves. Each block has a fixed top and 12 or 14 of space to the next, so
 * one more line of text means a taller box and new tops below it.
 */
export class fui_winWelfareTip extends page([
  panel({ title: '花仙子说明', guest: 'diver', height: 520 }, [
    words('50级以上的植物合成时，\n有机会遇见一位花仙子。\n签到第七天也会来一位。', 84, 130),
    words('集齐5位花仙子，就能合成一次，\n摇钱树长高一截。', 226, 90),
    words('摇钱树从30%长起，最多长到90%。', 328, 50),
    words('只为好玩：不发奖，也不能换钱。', 392, 50),
  ]),
  close('btn_close'),
  ...later.pictures('n9 n6 n8 n1 n2 n3 n10'),
]) {}

/**
 * The sheet gives it a box 112 high, 4 less than its own size, from 1366 to 1478, just inside the
 * sheet's content of 1486.
 */
export class fui_btn_lottery_phone_sign extends skinned(
  { skin: 'video', label: '领今天的碎片', size: 40 },
  [430, 116],
  'n3 n4 n5',
) {}

/** A bed with its prize: gems, pieces of a phone or of a red packet. The light runs from one to the next. */
export class fui_cpt_lottery_item extends component({
  size: [176, 176],
  root: [
    { k: 'img', id: 'n1', src: 'page/bed', box: fill },
    { k: 'img', id: 'n7', src: 'img_big_gem', whole: 'middle', box: { cx: 0, t: 22, w: 94, h: 88 } },
    { k: 'txt', id: 'label_txt', size: 23, ...print, box: { cx: 0, t: 112, w: 126 } },
    ...later.pictures('n2 n3 n4'),
  ],
  pages: {
    c1: [{}, { n7: { src: 'icon/phone' } }, { n7: { src: 'red_1' } }],
    c2: [{}, { n1: { src: 'page/bed-on' } }],
  },
}) {}

/** Says what is collected. */
export class fui_btn_red_get extends skinned({ skin: 'blue', label: '说明', size: 32 }, [112, 84], 'n0 n1') {}

/**
 * The label stops 120 from the right edge, exactly where the counter begins (20 of margin and 100
 * of width), so a long count can't run into the words.
 */
export class fui_btn_lottery_video extends component({
  is: 'btn',
  look: { skin: 'video' },
  size: [430, 132],
  root: [
    { k: 'txt', id: 'n4', text: '抽一次', size: 48, ghost: true, box: { l: 124, r: 120, cy: -6 } },
    { k: 'txt', id: 'label_count', size: 36, face: 'number', ghost: true, box: { r: 20, cy: -6, w: 100 } },
    ...later.pictures('n1 n2 n7'),
  ],
}) {}

/** One of seven days. */
export class fui_cpt_lottery_phone extends component({
  is: 'btn',
  size: [146, 150],
  root: [
    { k: 'img', id: 'n9', src: 'page/day', box: fill },
    { k: 'txt', id: 'label_day', size: 26, box: { cx: 0, t: 5, w: 120, h: 34 } },
    { k: 'img', id: 'n10', src: 'icon/phone', whole: 'middle', box: { cx: 0, t: 42, w: 62, h: 58 } },
    { k: 'txt', id: 'label_txt', size: 26, ...print, box: { cx: 0, b: 14, w: 122, h: 34 } },
    { k: 'img', id: 'n12', src: 'page/stamp', hidden: true, box: { cx: 30, t: 30, w: 70, h: 70 } },
    ...later.pictures('n3 n4 n6 n11 n8'),
  ],
  pages: { c1: [{}, { n9: { src: 'page/day-today' } }, { n9: { src: 'page/day-done' }, n12: { hidden: false } }] },
}) {}

/**
 * A bed is 176 wide and high, so this leaves 8 between neighbours.
 */
const PITCH = 184;
/**
 * Column and row of each bed, clockwise from the top left. The cell [0, 1] in the middle is left
 * out, as the boss and its text stand there. The order matters: item0 to item7 are neighbours in
 * turn, so a light that goes up by number also runs round the ring.
 */
const ring = [
  [-1, 0],
  [0, 0],
  [1, 0],
  [1, 1],
  [1, 2],
  [0, 2],
  [-1, 2],
  [-1, 1],
] as const;

/**
 * Serves the ids item0 to item7, so place goes from 0 to 7.
 */
const item = (place: number) => {
  // The exclamation mark only quiets the type check. A ninth id would find no entry, and taking it
  // apart would throw while the module loads.
  const [x, y] = ring[place]!;
  // Place 4 is [1, 2], so cx 184 and t 6 + 2 * 184 = 374. The lowest row ends at 550, and the draw
  // button starts at 570.
  return { k: 'comp', of: fui_cpt_lottery_item, box: { cx: x * PITCH, t: 6 + y * PITCH, w: 176, h: 176 } } as const;
};

/** Four days, and three below them. */
const step = (day: number) => {
  // Both rows come out centred: days 0 to 3 get columns -1.5 to 1.5, days 4 to 6 get -1 to 1. The
  // first row ends at 1200, 6 above the second.
  const [column, t] = day < 4 ? [day - 1.5, 1050] : [day - 5, 1206];
  // Cells are 146 wide and 154 apart. Day 0 lies at cx -231, day 3 at 231, day 4 at -154.
  return { k: 'comp', of: fui_cpt_lottery_phone, box: { cx: 154 * column, t, w: 146, h: 150 } } as const;
};

/**
 * Gives six pieces as a flat list to spread into the sheet, back to front, with every top counted
 * from t. The track is 14 wider than the bar and starts 7 earlier, so it frames it evenly. Inside
 * here fill is the picture of the bar and hides the imported box of that name. The explaining
 * button isn't part of it: it stands at t + 14, so 750 for 736 and 876 for 862, and must be moved
 * by hand along with t. With w 393 the track ends at 499, just before that button at 502.
 */
const collected = <const B extends string, const T extends string>(
  bar: B,
  label: T,
  { src, fill, name, t, w }: { src: string; fill: string; name: string; t: number; w: number },
) =>
  [
    { k: 'img', src: 'ui/row', ghost: true, box: { l: 4, r: 4, t, h: 118 } },
    { k: 'img', src, whole: 'middle', ghost: true, box: { l: 14, t: t + 14, w: 76, h: 82 } },
    { k: 'txt', text: name, size: 28, align: 'left', ...paper, box: { l: 98, t: t + 14, w: 170, h: 38 } },
    {
      k: 'txt',
      id: label,
      size: 30,
      face: 'number',
      align: 'left',
      ...good,
      box: { l: 226, t: t + 14, w: 130, h: 38 },
    },
    { k: 'img', src: 'ui/bar-small', ghost: true, box: { l: 92, t: t + 56, w: w + 14, h: 42 } },
    { k: 'bar', id: bar, src: fill, box: { l: 99, t: t + 64, w, h: 26 } },
  ] as const;

/** Draws above, what was collected in the middle, and seven days of pieces below. */
export class fui_cptWelfareLottery extends component({
  size: [632, 760],
  root: [
    {
      k: 'txt',
      id: 'n2',
      text: '碎片只供收集，不发奖、不兑换',
      size: 27,
      ...print,
      box: { cx: 0, t: -10, w: 600, h: 36 },
    },
    {
      k: 'scroll',
      id: 'sheet',
      content: 1486,
      box: { l: 0, r: 0, t: 34, b: 0 },
      kids: [
        ...each('item0 item1 item2 item3 item4 item5 item6 item7', item),
        { k: 'img', id: 'n0', src: 'icon/boss', ghost: true, box: { cx: 0, t: 204, w: 104, h: 104 } },
        { k: 'txt', id: 'n1', text: '打倒首领\n得一次', size: 26, ...print, box: { cx: 0, t: 304, w: 160, h: 70 } },
        { k: 'comp', id: 'btn_lottery', of: fui_btn_lottery_video, box: { cx: 0, t: 570, w: 430, h: 132 } },
        ...collected('red_bar', 'label_red_count', {
          src: 'red_1',
          fill: 'ui/fill-red',
          name: '红包碎片',
          t: 736,
          w: 237,
        }),
        { k: 'comp', id: 'btn_red_get', of: fui_btn_red_get, box: { r: 18, t: 750, w: 112, h: 84 } },
        ...collected('phone_bar', 'label_phone_count', {
          src: 'icon/phone',
          fill: 'ui/fill-violet',
          name: '手机碎片',
          t: 862,
          w: 393,
        }),
        { k: 'btn', id: 'btn_phone', skin: 'blue', label: '说明', size: 32, box: { r: 18, t: 876, w: 112, h: 84 } },
        { k: 'txt', id: 'n3', text: '七天碎片', size: 40, ...paper, box: { cx: 0, t: 992, w: 400, h: 50 } },
        ...each('phone0 phone1 phone2 phone3 phone4 phone5 phone6', step),
        { k: 'comp', id: 'btn_sign', of: fui_btn_lottery_phone_sign, box: { cx: 0, t: 1366, w: 430, h: 112 } },
      ],
    },
    { k: 'img', id: 'n50', src: 'ui/hand', ghost: true, hidden: true, box: { cx: 110, b: -90, w: 92, h: 92 } },
    ...later.buttons('btn_adress'),
    ...later.pictures('n21 n22 n47 n23 n24 n25 n26 n27 n28 n29 n31 n32 n33 n14 n15 n16 n17 n20'),
  ],
  pages: { c1: [{}, { n50: { hidden: false } }] },
  moves: { t0: [] },
}) {}

/**
 * The sheet inside is reached through the child named page, and only that sheet scrolls; the panel
 * and the close button stay where they are.
 */
export class fui_winWelfareLottery extends page([
  panel({ title: '花田抽奖', guest: 'punk' }, [
    { k: 'comp', id: 'page', of: fui_cptWelfareLottery, box: { l: 36, r: 36, t: 60, b: 46 } },
  ]),
  close('btn_close'),
  ...later.pictures('n1 n2 n28 n54 n59'),
]) {}

/**
 * Its width of 400 is the one that fui_winWelfareGet passes to mainBox.
 */
export class fui_btn_welget_ok extends skinned({ skin: 'gold', label: '收下', size: 58 }, [400, 148], 'n1 n2') {}

/**
 * Page 0 of c1 shows the phone and page 1 the red packet. Only the picture changes, so label_txt
 * has to be set to match. The line below says the same as the one on top of the lottery sheet, and
 * the two should stay the same.
 */
export class fui_winWelfareGet extends component({
  size: [frame.width, frame.height],
  root: [
    {
      k: 'grp',
      design: [frame.width, 760],
      ghost: true,
      box: { l: 0, r: 0, t: 190, b: frame.main + 90 },
      kids: [
        { k: 'img', id: 'n10', src: 'ui/rays', box: { cx: 0, cy: 0, w: 1060, h: 1060 } },
        { k: 'img', id: 'n0', src: 'word/gain', whole: 'middle', box: { cx: 0, t: 10, w: 470, h: 150 } },
        prize('n1', 'icon/phone', /phone/, { cx: 0, cy: 10, w: 220, h: 230 }),
        { k: 'txt', id: 'label_txt', size: 60, shine: ['#fff08a', '#ff9d12'], box: { cx: 0, cy: 200, w: 600, h: 84 } },
        {
          k: 'txt',
          id: 'n5',
          text: '碎片只供收集，不发奖、不兑换',
          size: 28,
          ...onDark,
          box: { cx: 0, cy: 276, w: 620 },
        },
      ],
    },
    { k: 'comp', id: 'btn_ok', of: fui_btn_welget_ok, box: mainBox(400) },
    close('btn_close'),
    ...later.pictures('n6 n9'),
  ],
  pages: { c1: [{}, { n1: { src: 'red_1' } }] },
}) {}

/**
 * Here page 0 is the red packet and page 1 the phone, the other way round than in
 * fui_winWelfareGet, so a page number can't be handed from one to the other. The texts n5 and n7
 * share one box, and page 1 hides the first as it shows the second; n8 holds for both. The ids are
 * added after the spread because words gives none.
 */
export class fui_winWelfareTips extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '收集说明', guest: 'chef', height: 640, foot: frame.main - 24 }, [
      { k: 'img', id: 'n4', src: 'red_1', whole: 'middle', box: { cx: 0, t: 74, w: 130, h: 140 } },
      { ...words('打倒首领就能抽奖，\n抽到的红包碎片会攒在这里。', 236, 90), id: 'n5' },
      { ...words('打倒首领能抽奖，每天还能领一次，\n手机碎片会攒在这里。', 236, 90), id: 'n7', hidden: true },
      { ...words('收集只为好玩：不寄手机，不发红包，\n攒满了也没有奖品。', 346, 90), id: 'n8' },
    ]),
    { k: 'comp', id: 'btn_know', of: fui_btn_know, box: mainBox(400) },
    close('btn_close'),
    ...later.pictures('n11 n13 n12'),
  ],
  pages: { c1: [{}, { n4: { src: 'icon/phone' }, n5: { hidden: true }, n7: { hidden: false } }] },
}) {}

/**
 * The window below passes the same 487 to mainBox; change both together.
 */
export class fui_btn_challengeboss_video extends skinned(
  { skin: 'video', label: '挑战首领', size: 56 },
  [487, 148],
  'n4 n2 n5',
) {}

/**
 * Has one face and no pages. The promise of double attack is only text here, and the line below it
 * gets its id n2 after the spread, as words sets none.
 */
export class fui_winChallengeBoss extends page([
  panel({ title: '挑战首领', guest: 'jogger', height: 600, foot: frame.main - 24 }, [
    { k: 'img', id: 'n5', src: 'page/glow', box: { cx: 0, t: 40, w: 380, h: 320 } },
    { k: 'img', id: 'n8', src: 'icon/boss', whole: 'middle', large: /boss/, box: { cx: 0, t: 84, w: 210, h: 210 } },
    {
      k: 'txt',
      id: 'n10',
      text: '攻击力翻倍！',
      size: 54,
      fill: '#f0304a',
      outline: 'none',
      box: { cx: 0, t: 312, w: 560 },
    },
    { ...words('跳过剩下的僵尸，直接和首领决胜负', 390, 60), id: 'n2' },
  ]),
  { k: 'comp', id: 'btn_challenge', of: fui_btn_challengeboss_video, box: mainBox(487) },
  close('btn_close'),
  ...later.pictures('n13'),
]) {}
