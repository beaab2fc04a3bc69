/*
 * Lays out a guide in two steps for putting the game on a phone's home screen. Both steps lie in
 * one panel, and the pages of state switch between them by overriding single parts.
 * fui_CollectForm fills a page with the guide and adds a finger.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, mainBox, panel, paper } from '../pieces';
import { fui_FingerGuide } from './board';
import { later, page, skinned } from './nodes';

export class fui_btn_col_last extends skinned({ skin: 'green', label: '上一步', size: 52 }, [400, 148], 'n21 n22') {}

/** The garden's flower lands between the other pictures of a phone. */
export class fui_collectgame_anipanel extends component({
  size: [260, 340],
  root: [{ k: 'img', id: 'n22', src: 'page/home-screen', whole: 'middle', box: fill }],
}) {}

export class fui_btn_col_next extends skinned({ skin: 'gold', label: '下一步', size: 52 }, [400, 148], 'n13 n14') {}

/**
 * Both texts get the same box, so one of them has to be hidden at any time. The const type
 * parameters keep the id and the text as literal types instead of widening them to string.
 */
const step = <const I extends string, const T extends string>(id: I, text: T, hidden = false) =>
  ({ k: 'txt', id, text, size: 36, wrap: true, ...paper, hidden, box: { l: 70, r: 70, t: 430, h: 110 } }) as const;

/**
 * The first page of state is empty and leaves the parts as the root declares them: first text and
 * next button shown, second text and last button hidden. The second page turns each of these
 * round. Both buttons sit in mainBox(400), so a page that shows one must hide the other, or they
 * would cover each other.
 */
export class fui_collect extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '收藏花园', guest: 'farmer', height: 700, foot: frame.main - 24 }, [
      { k: 'img', id: 'first_img', src: 'page/menu', whole: 'middle', box: { cx: 0, t: 84, w: 310, h: 310 } },
      {
        k: 'img',
        id: 'other_img',
        src: 'page/menu',
        whole: 'middle',
        hidden: true,
        box: { cx: 0, t: 84, w: 310, h: 310 },
      },
      { k: 'comp', id: 'anipanel', of: fui_collectgame_anipanel, hidden: true, box: { cx: 0, t: 70, w: 260, h: 340 } },
      step('n25', '第一步：打开浏览器的菜单或“分享”'),
      step('n26', '第二步：选“添加到主屏幕”，\n下次点一下就回到花园', true),
    ]),
    { k: 'comp', id: 'btn_col_next', of: fui_btn_col_next, box: mainBox(400) },
    { k: 'comp', id: 'btn_col_last', of: fui_btn_col_last, hidden: true, box: mainBox(400) },
    close('btn_close'),
    ...later.pictures('n31 n27'),
  ],
  pages: {
    state: [
      {},
      {
        first_img: { alpha: 0 },
        other_img: { alpha: 0 },
        anipanel: { hidden: false },
        n25: { hidden: true },
        n26: { hidden: false },
        btn_col_next: { hidden: true },
        btn_col_last: { hidden: false },
      },
    ],
  },
}) {}

export class fui_CollectForm extends page([
  { k: 'comp', id: 'collect', of: fui_collect, box: fill },
  { k: 'comp', id: 'fingerGuide', of: fui_FingerGuide, hidden: 'later' },
  ...later.pictures('n38'),
]) {}
