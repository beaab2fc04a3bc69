/*
 * Lays out two kinds of offer: three gift boxes of which one is picked, and a list of gem
 * investments. Both show their progress through numbered state pages, which list just the
 * differences from the root tree, so whatever a page does not name keeps its root setting. The
 * gift window reuses one box class three times, while the investment window holds a list and is
 * wrapped once more by fui_InvestForm. The pattern marks is one shared RegExp with the g flag, so
 * code that runs exec or test on it must mind its lastIndex.
 */
import type { ButtonSkin } from '#engine/controls/button';
import { component } from '#engine/layout/component';
import { later, page, skinned } from '../../pages/components/nodes';
import { close, fill, frame, gold, mainBox, moment, onDark, panel, paper, print, quiet } from '../../pages/pieces';
import { fui_winCard } from './cards';

/**
 * A copy of print for the three small texts of an investment row, so they can be changed without
 * touching other users of print. It is spread after size there, so a size added here would
 * override 28 and 27.
 */
const small = { ...print } as const;

/** A box. Open, it shows what was in it; the chosen one shines. */
export class fui_mystery extends component({
  size: [220, 320],
  root: [
    { k: 'img', id: 'strengthen', src: 'ui/rays', ghost: true, hidden: true, box: { cx: 0, cy: -30, w: 380, h: 380 } },
    { k: 'img', id: 'ordinary', src: 'ui/petals', ghost: true, hidden: true, box: { cx: 0, cy: -30, w: 200, h: 214 } },
    {
      k: 'grp',
      id: 'content',
      ghost: true,
      box: fill,
      kids: [
        { k: 'img', id: 'reward_icon', whole: 'middle', box: { cx: 0, cy: -30, w: 140, h: 140 } },
        { k: 'comp', id: 'plant_icon', of: fui_winCard, box: { cx: 0, cy: -30, w: 196, h: 236 } },
        { k: 'txt', id: 'reward_txt', size: 44, face: 'number', fill: '#ffe37a', box: { cx: 0, b: 10, w: 214 } },
      ],
    },
    { k: 'img', id: 'bg', src: 'offer/gift', ghost: true, whole: 'foot', box: { cx: 0, cy: -30, w: 190, h: 200 } },
    { k: 'btn', id: 'btn_case', box: fill },
  ],
  pages: { state: [{}, { content: { hidden: true } }] },
}) {}

/**
 * The size matches mainBox(440) in the gift window; a new width has to be changed in both places.
 */
export class fui_btn_all_award extends skinned({ skin: 'gold', label: '全部领取', size: 56 }, [440, 148], 'n0 n5 n8', {
  button: [],
}) {}

/**
 * The lesser choice, with the same 282 by 92 as its box in btn_group.
 */
export class fui_btn_single extends skinned(quiet('只领一个'), [282, 92], 'n7', { button: [] }) {}

/**
 * The three boxes stand 232 apart and are 220 wide, which leaves 12 between them. Both answers sit
 * in btn_group, which starts hidden so that they stay away until a box has been picked; showing
 * the group brings them in together. The group lies on the page's bottom edge, so a distance such
 * as frame.out - 46 means the same inside it as on the page.
 */
export class fui_winmystery extends page([
  moment([
    { k: 'txt', id: 'n26', text: '神秘礼物', size: 92, shine: gold, box: { cx: 0, t: 40, w: 640 } },
    { k: 'txt', id: 'tips', text: '选一个礼物打开', size: 38, ...onDark, box: { cx: 0, cy: 250, w: 640 } },
  ]),
  { k: 'comp', id: 'mystery1', of: fui_mystery, box: { cx: -232, cy: -60, w: 220, h: 320 } },
  { k: 'comp', id: 'mystery2', of: fui_mystery, box: { cx: 0, cy: -60, w: 220, h: 320 } },
  { k: 'comp', id: 'mystery3', of: fui_mystery, box: { cx: 232, cy: -60, w: 220, h: 320 } },
  {
    k: 'grp',
    id: 'btn_group',
    hidden: true,
    box: { l: 0, r: 0, b: 0, h: 400 },
    kids: [
      { k: 'comp', id: 'btn_all_award', of: fui_btn_all_award, box: mainBox(440) },
      { k: 'comp', id: 'btn_single', of: fui_btn_single, box: { cx: 0, b: frame.out - 46, w: 282, h: 92 } },
    ],
  },
  { k: 'list', id: 'outRoot', pitch: 100, hidden: true },
  ...later.pictures('n28 n31 n32'),
]) {}

/** Words of another colour. */
const marks = /<font color='(#\w+)'>(.*?)<\/font>/g;

/**
 * All four buttons of a row take this one box, so they lie on top of each other and just one may
 * be visible. The root shows btn_invest; each later state hides it and reveals one other. The
 * letter size is a parameter because the labels differ in length: four signs at 34 take about 136
 * of the 176 units.
 */
const act = <const I extends string>(id: I, skin: ButtonSkin, label: string, size: number) =>
  ({ k: 'btn', id, skin, label, size, box: { r: 14, t: 14, w: 176, h: 96 } }) as const;

/** One offer: what it brings, after how long, and the one button that fits. */
export class fui_investItem extends component({
  size: [608, 174],
  root: [
    { k: 'img', id: 'n14', src: 'ui/row', box: fill },
    {
      k: 'img',
      id: 'n15',
      src: 'ui/well-2',
      ghost: true,
      box: { l: 14, t: 14, w: 132, h: 138 },
      kids: [{ k: 'img', id: 'load_invest', whole: 'middle', box: { cx: 0, cy: -2, w: 108, h: 112 } }],
    },
    { k: 'txt', id: 'load_title', size: 36, align: 'left', ...paper, box: { l: 162, t: 14, w: 210 } },
    { k: 'txt', id: 'txt_cost_gem', size: 28, align: 'left', marks, ...small, box: { l: 162, t: 62, w: 216 } },
    { k: 'txt', id: 'txt_get_gem', size: 28, align: 'left', marks, ...small, box: { l: 162, t: 104, w: 272 } },
    { k: 'txt', id: 'txt_time', size: 27, ...small, box: { r: 14, b: 18, w: 176 } },
    act('btn_invest', 'gold', '投资', 42),
    { ...act('btn_wait_get', 'grey', '生长中', 36), hidden: true },
    { ...act('btn_can_get', 'green', '领取', 42), hidden: true },
    { ...act('btn_cannot_invest', 'grey', '明日再来', 34), hidden: true },
  ],
  pages: {
    state: [
      {},
      { btn_invest: { hidden: true }, btn_wait_get: { hidden: false } },
      { n14: { src: 'ui/row-ready' }, btn_invest: { hidden: true }, btn_can_get: { hidden: false } },
      { n14: { src: 'ui/row-off' }, btn_invest: { hidden: true }, btn_cannot_invest: { hidden: false } },
    ],
  },
}) {}

/**
 * The pitch of 182 leaves 8 between rows that are 174 high, so a taller fui_investItem needs a
 * larger pitch.
 */
export class fui_iform extends page([
  panel({ title: '钻石投资', guest: 'diver', height: 850 }, [
    { k: 'list', id: 'list_invest', pitch: 182, box: { l: 48, r: 48, t: 62, b: 54 } },
  ]),
  close('btn_close'),
  ...later.pictures('n7 n8 n10 n12'),
]) {}

/**
 * Adds no content of its own: the panel, its list and the close button are reached through iform.
 */
export class fui_InvestForm extends page([
  { k: 'comp', id: 'iform', of: fui_iform, box: fill },
  ...later.groups('group_b'),
  ...later.pictures('n14'),
]) {}
