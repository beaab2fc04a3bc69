import { component } from '#engine/layout/component';
import { buttons, groups, lists, pictures, texts } from '../../pages/components/nodes';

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

export class fui_iform extends component({
  size: [100, 100],
  root: [
    ...pictures('n7', 'n8'),
    ...buttons('btn_close'),
    ...pictures('n10'),
    ...lists('list_invest'),
    ...pictures('n12'),
  ],
}) {}

export class fui_InvestForm extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'iform', of: fui_iform }, ...groups('group_b'), ...pictures('n14')],
}) {}

export class fui_investItem extends component({
  size: [100, 100],
  root: [
    ...pictures('n14', 'load_title'),
    ...texts('txt_cost_gem', 'txt_time', 'txt_get_gem'),
    ...pictures('n15', 'load_invest'),
    ...buttons('btn_wait_get', 'btn_invest', 'btn_can_get', 'btn_cannot_invest'),
  ],
  pages: { state: [] },
}) {}
