import { component } from '#engine/layout/component';
import { buttons, later, lists, pictures, texts } from '../../pages/components/nodes';
import { close, fill, frame, panel, paper } from '../../pages/pieces';

const small = { face: 'plain', ...paper } as const;

// Mystery gift window

export class fui_mystery extends component({
  size: [100, 100],
  root: [
    ...pictures('ordinary', 'strengthen', 'bg'),
    ...buttons('btn_case'),
    ...pictures('reward_icon', 'plant_icon'),
    ...texts('reward_txt'),
  ],
  pages: { state: [] },
}) {}

export class fui_btn_all_award extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n5', 'n8')],
  pages: { button: [] },
}) {}

export class fui_btn_single extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n7')],
  pages: { button: [] },
}) {}

export class fui_winmystery extends component({
  size: [100, 100],
  root: [
    ...pictures('n26', 'n28', 'n31', 'tips'),
    { k: 'comp', id: 'mystery1', of: fui_mystery },
    { k: 'comp', id: 'mystery2', of: fui_mystery },
    { k: 'comp', id: 'mystery3', of: fui_mystery },
    { k: 'comp', id: 'btn_all_award', of: fui_btn_all_award },
    { k: 'comp', id: 'btn_single', of: fui_btn_single },
    ...buttons('btn_group'),
    ...lists('outRoot'),
    ...pictures('n32'),
  ],
}) {}

// Investment window

/** Words of another colour. */
const marks = /<font color='(#\w+)'>(.*?)<\/font>/g;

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
    { k: 'btn', id: 'btn_invest', skin: 'gold', label: '投资', size: 42, box: { r: 14, t: 14, w: 176, h: 96 } },
    {
      k: 'btn',
      id: 'btn_wait_get',
      skin: 'grey',
      label: '生长中',
      size: 36,
      hidden: true,
      box: { r: 14, t: 14, w: 176, h: 96 },
    },
    {
      k: 'btn',
      id: 'btn_can_get',
      skin: 'green',
      label: '领取',
      size: 42,
      hidden: true,
      box: { r: 14, t: 14, w: 176, h: 96 },
    },
    {
      k: 'btn',
      id: 'btn_cannot_invest',
      skin: 'grey',
      label: '明日再来',
      size: 34,
      hidden: true,
      box: { r: 14, t: 14, w: 176, h: 96 },
    },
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

export class fui_iform extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '钻石投资', guest: 'diver', height: 850 }, [
      { k: 'list', id: 'list_invest', pitch: 182, box: { l: 48, r: 48, t: 62, b: 54 } },
    ]),
    close('btn_close'),
    ...later.pictures('n7', 'n8', 'n10', 'n12'),
  ],
}) {}

export class fui_InvestForm extends component({
  size: [frame.width, frame.height],
  root: [{ k: 'comp', id: 'iform', of: fui_iform, box: fill }, ...later.groups('group_b'), ...later.pictures('n14')],
}) {}
