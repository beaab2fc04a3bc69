/*
 * Lays out the red packets: a closed packet that opens into a note, the list of packets per level,
 * and the rain of packets with its countdown. `packet` gives the same nodes to `fui_winRedOpen`
 * and `fui_winRedPacket`, so an edit there shows in both. States lie on top of one another from
 * the start and are switched by `hidden`, mostly through page patches. Later nodes in a list cover
 * earlier ones, so order matters. Timed steps exist in `rise` and in the countdown's `t0`; the
 * other move is empty.
 */
import { Easing } from '@tweenjs/tween.js';
import { component } from '#engine/layout/component';
import { close, fill, frame, good, onDark, panel, paper, playMoney, print, redSum } from '../pieces';
import { later, page, skinned } from './nodes';
import { fui_cpt_redpacket_head } from './red-money';

/**
 * Comes first in both windows so that the packet covers it. At 1100 square it reaches well past
 * the packet of 520 by 672, and `ghost` keeps that large area from catching taps.
 */
const light = {
  k: 'img',
  id: 'light',
  src: 'ui/rays',
  ghost: true,
  box: { cx: 0, cy: -60, w: 1100, h: 1100 },
} as const;

/** A closed packet. Its seal opens it as the button below does. */
const packet = <const T extends string>(title: T) =>
  [
    { k: 'img', src: 'page/burst', ghost: true, box: { cx: 0, t: 0, w: 680, h: 488 } },
    { k: 'img', id: 'bg', src: 'page/packet', ghost: true, box: { cx: 0, cy: 30, w: 520, h: 672 } },
    { k: 'img', id: 'n21', src: 'page/flap', ghost: true, box: { cx: 0, cy: -170, w: 520, h: 271 } },
    { k: 'txt', id: 'n22', text: title, size: 62, fill: '#ffe9a0', box: { cx: 0, cy: -214, w: 400 } },
    {
      k: 'btn',
      id: 'n23',
      box: { cx: 0, cy: -34, w: 230, h: 230 },
      kids: [
        { k: 'img', src: 'page/seal', ghost: true, box: fill },
        { k: 'txt', text: '开', size: 96, fill: '#fff8e0', box: { cx: 0, cy: -4, w: 160 } },
      ],
    },
    playMoney({ cx: 0, cy: 306 }),
  ] as const;

/**
 * The packet's coordinates are meant for a height of 860, whatever the box between 136 from the
 * top and 190 from the bottom measures. It has no `kids`: users spread it and add their own.
 */
const middle = { k: 'grp', design: [frame.width, 860], box: { l: 0, r: 0, t: 136, b: 190 } } as const;

/**
 * Its size is repeated in the box of `btn_open`. There it covers 190 ± 68, so 122 to 258, and
 * stays clear of the seal, which ends at -34 + 115 = 81.
 */
export class fui_btn_red_open extends skinned({ skin: 'video', label: '领红包', size: 56 }, [410, 136], 'n0 n2') {}

/** The packet after its video: its note has come out. It takes no touches of its own. */
export class RedNote extends component({
  size: [frame.width, 900],
  root: [
    { k: 'img', src: 'page/burst', box: { cx: 0, cy: -250, w: 700, h: 502 } },
    { k: 'img', src: 'page/flap-open', box: { cx: 0, cy: -176, w: 516, h: 400 } },
    {
      k: 'img',
      id: 'note',
      src: 'page/note',
      box: { cx: 0, cy: -112, w: 412, h: 440 },
      kids: [
        { k: 'txt', text: '获得红包', size: 40, ...paper, box: { cx: 0, t: 46, w: 360 } },
        { k: 'txt', id: 'amount', size: 120, ...redSum, box: { cx: -26, t: 96, w: 280 } },
        { k: 'txt', text: '元', size: 48, ...paper, box: { cx: 148, t: 150, w: 60 } },
        playMoney({ cx: 0, t: 238, w: 380 }, paper),
      ],
    },
    { k: 'img', id: 'pocket', src: 'page/packet-open', box: { cx: 0, cy: 176, w: 520, h: 440 } },
    { k: 'txt', text: '已放进钱包', size: 44, fill: '#ffe9a0', box: { cx: 0, cy: 236, w: 400 } },
    { k: 'txt', id: 'purse', size: 60, face: 'number', box: { cx: 0, cy: 300, w: 400 } },
  ],
  moves: { rise: [['note', 'y', 190, 0, 0, 420, Easing.Back.Out]] },
}) {}

/**
 * `opened` stands last and takes touches, so once shown it covers the packet and the close button,
 * and a tap anywhere goes to it; the group around the note is `ghost` for that reason. In
 * `RedNote` the pocket follows the note and hides its lower part: the note reaches down to 108,
 * the pocket starts at -44. `rise` brings the note from 190 to its place in 420 ms, going slightly
 * past it before it settles.
 */
export class fui_winRedOpen extends page([
  light,
  {
    ...middle,
    id: 'n24',
    kids: [
      ...packet('花田红包'),
      { k: 'comp', id: 'btn_open', of: fui_btn_red_open, box: { cx: 0, cy: 190, w: 410, h: 136 } },
    ],
  },
  close('btn_close'),
  {
    k: 'grp',
    id: 'opened',
    hidden: true,
    touch: true,
    box: fill,
    kids: [
      {
        k: 'grp',
        design: [frame.width, 900],
        ghost: true,
        box: { l: 0, r: 0, t: 146, b: 120 },
        kids: [{ k: 'comp', id: 'redNote', of: RedNote, box: fill }],
      },
      { k: 'txt', text: '点击任意处继续', size: 27, ...onDark, box: { cx: 0, b: 56, w: 400 } },
    ],
  },
]) {}

export class fui_btn_redpacket_close extends skinned({ skin: 'close' }, [97, 97], 'n0') {}

/** The very first packet opens without a film: then the button is gold, and its word has all of it. */
export class fui_btn_redpacket extends component({
  is: 'btn',
  look: { skin: 'video' },
  size: [410, 136],
  root: [
    { k: 'txt', id: 'n6', text: '领红包', size: 56, ghost: true, box: { l: 128, r: 22, cy: -7 } },
    { k: 'comp', id: 'cpt_head', of: fui_cpt_redpacket_head, hidden: true },
    ...later.pictures('n0 n1 n2'),
    ...later.texts('label_name'),
  ],
}) {
  /**
   * Skin and label change together, since the video skin needs room at the left: the word gets 410
   * - 128 - 22 = 260 there and 410 - 22 - 22 = 366 on gold. Until it is set, the button looks as
   * for `false`. There is no getter, so reading `isFree` gives undefined.
   */
  set isFree(isFree: boolean) {
    this.skin = isFree ? 'gold' : 'video';
    this.n6.moveTo({ l: isFree ? 22 : 128, r: 22, cy: -7 });
  }
}

/**
 * The mask stands after `btn_close` and before the packet, so it lies over the page but under the
 * seal and `btn_open`, which stay within reach. Moving it to the end would block them. Its sign is
 * `ghost`, so a tap on the words reaches the mask as well.
 */
export class fui_winRedPacket extends component({
  size: [frame.width, frame.height],
  root: [
    light,
    {
      k: 'comp',
      id: 'btn_close',
      of: fui_btn_redpacket_close,
      box: { cx: 0, b: frame.out - 48, w: 97, h: 97 },
    },
    // A tap beside the packet reads on; one on its seal or its button opens it at once.
    {
      k: 'grp',
      id: 'guide_mask',
      hidden: true,
      touch: true,
      box: fill,
      kids: [
        {
          k: 'img',
          id: 'n12',
          src: 'ui/row',
          ghost: true,
          box: { cx: 0, b: frame.out + 46, w: 560, h: 154 },
          kids: [
            { k: 'txt', text: '每守住一关，都有一个红包！', size: 36, ...paper, box: { cx: 0, t: 28, w: 520 } },
            { k: 'txt', text: '点击任意处继续', size: 27, ...print, box: { cx: 0, t: 86, w: 400 } },
          ],
        },
      ],
    },
    {
      ...middle,
      kids: [
        ...packet('关卡红包'),
        { k: 'comp', id: 'btn_open', of: fui_btn_redpacket, box: { cx: 0, cy: 190, w: 410, h: 136 } },
      ],
    },
    ...later.pictures('n9'),
  ],
  pages: { c1: [{}, { guide_mask: { hidden: false }, btn_close: { hidden: true } }] },
  moves: { t0: [] },
}) {}

/**
 * `...look` comes after `face: 'plain'`, so a face in `look` would win. The group starts hidden,
 * and `c1` of the button shows one such state while it hides `n8`.
 */
const state = <const I extends string>(id: I, src: string, text: string, look: typeof good | typeof paper) =>
  ({
    k: 'grp',
    id,
    hidden: true,
    ghost: true,
    box: fill,
    kids: [
      { k: 'img', src, box: { cx: 0, t: 0, w: 70, h: 70 } },
      { k: 'txt', text, size: 26, face: 'plain', ...look, box: { cx: 0, b: -2, w: 184 } },
    ],
  }) as const;

/** To be opened, opened, or still to be fought for. */
export class fui_btn_winlevelreward extends component({
  is: 'btn',
  size: [190, 104],
  root: [
    {
      k: 'img',
      id: 'n8',
      src: 'ui/button-gold',
      box: fill,
      kids: [{ k: 'txt', text: '打开', size: 42, box: { l: 12, r: 12, cy: -5 } }],
    },
    state('n9', 'page/stamp', '已领取', good),
    state('n10', 'icon/lock', '通关后打开', paper),
    ...later.pictures('n11'),
  ],
  pages: {
    c1: [{}, { n8: { hidden: true }, n9: { hidden: false } }, { n8: { hidden: true }, n10: { hidden: false } }],
  },
}) {}

/**
 * At 138 high it leaves a gap of 8 in the list below, whose pitch is 146. Its own `c1` has two
 * pages, normal and dimmed, while that of `btn_get` has three; they are set separately, so keep
 * them in agreement.
 */
export class fui_cpt_levelreward_render extends component({
  size: [624, 138],
  root: [
    { k: 'img', id: 'n0', src: 'ui/row', box: fill },
    { k: 'img', id: 'n1', src: 'red_1', ghost: true, whole: 'middle', box: { l: 18, cy: -4, w: 96, h: 104 } },
    { k: 'txt', id: 'n3', text: '关卡', size: 27, ...print, box: { l: 134, t: 18, w: 120 } },
    { k: 'txt', id: 'label_level', size: 50, face: 'number', align: 'left', ...paper, box: { l: 140, t: 54, w: 200 } },
    { k: 'comp', id: 'btn_get', of: fui_btn_winlevelreward, box: { r: 16, cy: -4, w: 190, h: 104 } },
    ...later.pictures('n4 n5 n6 n7'),
  ],
  pages: { c1: [{}, { n0: { src: 'ui/row-off' }, n1: { alpha: 0.5 } }] },
}) {}

export class fui_winLevelReward extends page([
  panel({ title: '关卡红包', guest: 'swimmer' }, [
    playMoney({ cx: 0, t: 60 }, paper),
    { k: 'list', id: 'list', pitch: 146, box: { l: 40, r: 40, t: 104, b: 54 } },
  ]),
  close('btn_close'),
  ...later.pictures('n28 n1 n2 n5 n6 n7 n8 n29'),
]) {}

/**
 * One beat: `n1` starts at 1.18 and springs back to 1 within 500 ms. Five beats start at 0 to
 * 4000, so the last ends at 4500. The step on `n6` goes from alpha 1 to 1 and shows nothing, but
 * it ends at 4900 + 100 and so stretches the move to the full 5000 ms.
 */
const second = (startsAt: number) => ['n1', 'scale', 1.18, 1, startsAt, 500, Easing.Back.Out] as const;

/** Five seconds until it begins. */
export class fui_cpt_fall_red_1 extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'img', id: 'n0', src: 'word/rain', whole: 'middle', box: { cx: 0, cy: -300, w: 500, h: 170 } },
    {
      k: 'img',
      id: 'n1',
      src: 'page/seal',
      box: { cx: 0, cy: -40, w: 340, h: 340 },
      kids: [{ k: 'txt', id: 'count', text: '准备', size: 96, box: { cx: 0, cy: -6, w: 240 } }],
    },
    { k: 'txt', id: 'n5', text: '点得越快越开心！', size: 34, ...onDark, box: { cx: 0, cy: 190, w: 600 } },
    { ...playMoney({ cx: 0, cy: 240 }), id: 'n6' },
    ...later.pictures('n9 n2 n3 n4 n11 n10'),
  ],
  moves: {
    t0: [
      second(0),
      second(1000),
      second(2000),
      second(3000),
      second(4000),
      ['n6', 'alpha', 1, 1, 4900, 100, Easing.Linear.None],
    ],
  },
}) {}

/** Packets fall here. */
export class fui_cpt_fall_red_2 extends page([...later.pictures('n0')]) {}

/**
 * Page 0 is the countdown, page 1 the rain: one switch hides `page1` and shows `page2`, the clock
 * and the play-money line. Mind the count: index 1 shows the node called `page2`. The countdown is
 * `ghost`, the field of falling packets is not.
 */
export class fui_winFallRed extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'comp', id: 'page1', of: fui_cpt_fall_red_1, ghost: true, box: fill },
    { k: 'comp', id: 'page2', of: fui_cpt_fall_red_2, hidden: true, box: fill },
    {
      k: 'img',
      id: 'n3',
      src: 'ui/sign',
      ghost: true,
      hidden: true,
      box: { cx: 0, t: 166, w: 330, h: 84 },
      kids: [
        { k: 'img', src: 'icon/clock', box: { l: 16, cy: -8, w: 74, h: 74 } },
        { k: 'txt', id: 'left', text: '10 秒', size: 44, box: { l: 88, r: 20, cy: -6 } },
      ],
    },
    { ...playMoney({ cx: 0, b: 46 }), id: 'n2', hidden: true, ghost: true },
  ],
  pages: {
    c1: [{}, { page1: { hidden: true }, page2: { hidden: false }, n3: { hidden: false }, n2: { hidden: false } }],
  },
}) {}
