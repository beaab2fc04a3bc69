/*
 * Lays out two windows on the shared `panel` piece, one with a list and a gem counter, the other
 * with a picture and its text. The class bodies are empty: a window is a tree of nodes, and ids
 * such as `label_gem` or `tips_txt` are the handles for filling it. In `fui_winnotice` the page
 * group `c1` picks the main button: page 0 leaves `btn_sure` hidden, page 1 hides `btn_get` and
 * shows it instead.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, main, mainBox, panel, paragraph, print } from '../pieces';
import { later, page } from './nodes';
import { fui_btn_take } from './shared';

/**
 * Its height of 60 equals the `pitch` of `list` in the window below, so rows of this size touch
 * without a gap; change both together. The text keeps 8 free above and below, which leaves 44 for
 * the letters.
 */
export class fui_render_notice extends component({
  size: [584, 60],
  root: [{ k: 'txt', id: 'label_text', ...paragraph, box: { l: 0, r: 0, t: 8, b: 8 } }],
}) {}

/** What the operators have to say. A new version pays gems. */
export class fui_winnotice extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '公告', guest: 'jogger', height: 760, foot: frame.main - 10 }, [
      { k: 'list', id: 'list', pitch: 60, box: { l: 60, r: 60, t: 74, b: 190 } },
      {
        k: 'img',
        id: 'group_gem',
        src: 'ui/counter',
        ghost: true,
        box: { cx: 0, b: 96, w: 340, h: 84 },
        kids: [
          { k: 'img', id: 'n9', src: 'icon/diamond', box: { l: 8, cy: 0, w: 76, h: 76 } },
          { k: 'txt', id: 'label_gem', size: 42, face: 'number', fill: '#ffe37a', box: { l: 86, r: 18, cy: -2 } },
        ],
      },
    ]),
    { k: 'comp', id: 'btn_get', of: fui_btn_take, box: mainBox(436) },
    { ...main('btn_sure', 'green', '知道了'), hidden: true },
    close('btn_close'),
    ...later.pictures('n17 n0 n2 n5 n3 n4 n10 n18'),
  ],
  pages: { c1: [{}, { btn_get: { hidden: true }, btn_sure: { hidden: false } }] },
}) {}

/** Something new in the garden. */
export class fui_winFunctionUnlock extends page([
  { k: 'btn', id: 'btn_close_list', box: fill },
  panel({ title: '新功能', guest: 'jogger', height: 560, foot: frame.main - 4 }, [
    { k: 'img', id: 'n30', src: 'ui/rays', alpha: 0.5, ghost: true, box: { cx: 0, t: 10, w: 340, h: 340 } },
    { k: 'img', id: 'tips_icon', ghost: true, whole: 'middle', box: { cx: 0, t: 70, w: 210, h: 210 } },
    { k: 'txt', id: 'tips_txt', size: 33, ...print, box: { cx: 0, t: 306, w: 560, h: 100 } },
  ]),
  main('btn_know', 'green', '知道了'),
  ...later.pictures('n31 n32 n36 aa'),
]) {}
