import { component } from '#engine/layout/component';
import { fill, leaf, quiet } from '../pieces';
import { blank, later, pictures, place, skinned, wooden } from './nodes';

export class fui_handComp extends blank(pictures('hand n23 n22'), { moves: { t0: [] } }) {}

/** Over a plant that is new to the player, or over a fairy. */
export class fui_title extends component({
  size: [600, 172],
  root: [
    { k: 'img', id: 'n15', src: 'word/new', whole: 'middle', box: fill },
    { k: 'txt', id: 'n16', text: '花仙子', size: 112, shine: leaf, hidden: true, box: fill },
    ...later.pictures('n52 n51'),
  ],
  pages: { c1: [{}, { n15: { hidden: true }, n16: { hidden: false } }] },
}) {}

// Buttons shared by several dialogs

/** The loud way, where it costs nothing. */
export class fui_btn_take extends skinned({ skin: 'gold', label: '领取', size: 61 }, [436, 148]) {}

/** Takes what a window shows, plainly. It is seen, never loud. */
export class fui_btn_get extends skinned(quiet('普通领取'), [282, 92], 'n3 n2') {}

export class fui_btn_getaward extends skinned(quiet('普通领取'), [282, 92], 'n6', { button: [] }) {}

/** Closes a window without taking anything. */
export class fui_btn_x extends component({
  size: [97, 97],
  root: [{ k: 'btn', id: 'btn_x', skin: 'close', box: fill }],
}) {}

/** Costs gems. */
export class fui_btn_gem extends component({
  is: 'btn',
  look: { skin: 'green' },
  size: [250, 148],
  root: [
    { k: 'img', id: 'n2', src: 'icon/diamond', ghost: true, box: { l: 36, cy: -7, w: 70, h: 70 } },
    { k: 'num', id: 'label_gem', size: 56, align: 'center', box: { l: 104, r: 28, cy: -9 } },
    // Where a video comes on top.
    { k: 'img', id: 'film', src: 'icon/film', hidden: true, ghost: true, box: { l: -16, t: -26, w: 84, h: 84 } },
    ...later.pictures('n0'),
  ],
}) {}

/** 30 more seconds for a video. The first time, in a lesson, they cost nothing. */
export class fui_btn_video extends skinned({ skin: 'video', label: '加30秒', size: 50 }, [370, 148], 'n0 n2 n3', {
  state: [],
}) {}

export class fui_btn_shop extends wooden(place('n5', 'n0', 'icon/shop', 'n3', '商店'), {
  dot: 'n6',
  later: 'n4',
  moves: { t0: [] },
}) {}
