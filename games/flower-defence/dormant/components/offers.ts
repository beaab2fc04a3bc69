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

// Testing panel

export class fui_gmWin extends component({
  size: [100, 100],
  root: [
    ...pictures('imgBg', 'btnClose'),
    ...buttons('btn_SetLevel'),
    ...texts('t_Titlexx'),
    ...pictures('n30'),
    ...texts('t_Level', 't_Title0'),
    ...buttons('btn_coin'),
    ...texts('t_Title1'),
    ...buttons('btn_gem'),
    ...texts('t_Title2'),
    ...buttons('btn_SetMaxPlantLevel'),
    ...texts('t_Title400001'),
    ...pictures('n52'),
    ...texts('t_PlantLevel', 't_TitlePlant'),
    ...buttons('btn_ClearExtraGuide'),
    ...texts('t_Title5'),
    ...buttons('btn_NoDrop'),
    ...texts('t_Title6'),
    ...buttons('btn_ClearVideoCount'),
    ...texts('t_Title7'),
    ...buttons('btn_dropgraden'),
    ...texts('t_Titlegardenxx'),
    ...pictures('n46'),
    ...texts('t_gardenid', 't_Titlegarden'),
    ...buttons('btn_xxx'),
    ...texts('t_Title10'),
    ...buttons('btn_openAllCard'),
    ...texts('t_Title50'),
    ...buttons('btn_AddGardenExp'),
    ...texts('t_Title4000'),
    ...pictures('n63'),
    ...texts('t_GardenExp', 't_TitlePlant0'),
    ...buttons('btn_SetBox'),
    ...texts('t_Titlexx1'),
    ...pictures('n69'),
    ...texts('t_Box', 't_Title12'),
  ],
}) {}
