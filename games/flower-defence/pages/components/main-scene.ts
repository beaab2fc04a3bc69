import { component } from '#engine/layout/component';
import { buttons, groups, pictures, texts } from './nodes';
import { fui_btn_shop } from './shared';

// Main scene

export class fui_btn_bonus_ex extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2'), ...texts('money_0', 'money_1', 'money_2', 'money_3', 'money_4', 'money_5')],
}) {}

export class fui_btn_immediately extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2', 'n3', 'n5', 'n7')],
  pages: { button: [] },
}) {}

export class fui_treasureBar extends component({
  size: [100, 100],
  root: [...pictures('n0', 'bar')],
}) {}

export class fui_treasure_Tips extends component({
  size: [100, 100],
  root: [
    ...pictures('n4', 'n3', 'n5', 'n6'),
    { k: 'comp', id: 'btn_immediately', of: fui_btn_immediately },
    { k: 'comp', id: 'treasureBar', of: fui_treasureBar },
    ...pictures('n10', 'n11', 'n7'),
  ],
  pages: { c1: [] },
  moves: { t0: [], t2: [], t3: [] },
}) {}

export class fui_timeRewardProgress extends component({
  size: [100, 100],
  root: [...pictures('bar')],
}) {}

export class fui_TimeRewardCompInMain extends component({
  size: [100, 100],
  root: [
    ...pictures('n2', 'n3'),
    ...texts('t_Coin'),
    { k: 'comp', id: 'progress', of: fui_timeRewardProgress },
    ...pictures('n6'),
  ],
}) {}

export class fui_btn_collection extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n60', 'n63', 'n65')],
  pages: { c1: [] },
}) {}

export class fui_btn_freeDiamond extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('touchArea', 'n0', 'n1', 'n4')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

export class fui_setCompInMain extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    ...pictures('bg'),
    ...buttons('setBtn'),
    ...pictures('n15', 'n7'),
    { k: 'comp', id: 'btn_collection', of: fui_btn_collection },
    ...buttons('btn_sign'),
    { k: 'comp', id: 'btn_demo', of: fui_btn_freeDiamond },
    ...groups('group_set'),
  ],
  pages: { state: [], c2: [] },
}) {}

export class fui_btn_recommendBtn extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2', 'n3')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

export class fui_moreGame extends component({
  size: [100, 100],
  root: [...pictures('gameIcon', 'n7')],
  moves: { t0: [] },
}) {}

export class fui_btn_rank extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n1', 'n2', 'n4')],
  pages: { c1: [] },
}) {}

export class fui_level_item extends component({
  size: [100, 100],
  root: [...pictures('n6', 'bg_1', 'bg_2')],
  pages: { c1: [] },
}) {}

export class fui_leve_3 extends component({
  size: [100, 100],
  root: [
    ...pictures('n32'),
    { k: 'comp', id: 'level_item_0', of: fui_level_item },
    { k: 'comp', id: 'level_item_1', of: fui_level_item },
    ...pictures('leve_3'),
  ],
  moves: { t0: [] },
}) {}

export class fui_leve_5 extends component({
  size: [100, 100],
  root: [
    ...pictures('n16'),
    { k: 'comp', id: 'level_item_0', of: fui_level_item },
    { k: 'comp', id: 'level_item_1', of: fui_level_item },
    { k: 'comp', id: 'level_item_2', of: fui_level_item },
    { k: 'comp', id: 'level_item_3', of: fui_level_item },
    ...pictures('leve_5'),
  ],
  moves: { t0: [] },
}) {}

export class fui_leve_4 extends component({
  size: [100, 100],
  root: [
    ...pictures('n26'),
    { k: 'comp', id: 'level_item_0', of: fui_level_item },
    { k: 'comp', id: 'level_item_1', of: fui_level_item },
    { k: 'comp', id: 'level_item_2', of: fui_level_item },
    ...pictures('leve_4'),
  ],
  moves: { t0: [] },
}) {}

export class fui_cpt_level extends component({
  size: [100, 100],
  root: [
    { k: 'comp', id: 'leve_3', of: fui_leve_3 },
    { k: 'comp', id: 'leve_4', of: fui_leve_4 },
    { k: 'comp', id: 'leve_5', of: fui_leve_5 },
  ],
  pages: { c1: [] },
}) {}

export class fui_btn_sign extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n8', 'n9', 'n7')],
  pages: { button: [], c1: [] },
}) {}

export class fui_btn_set extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n2', 'n4', 'n5', 'n6')],
  pages: { state: [] },
}) {}

export class fui_btn_setting extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    ...pictures('bg'),
    { k: 'comp', id: 'btn_Set', of: fui_btn_set },
    ...buttons('btn_Set1'),
    ...pictures('n17', 'n16', 'n18', 'red'),
    { k: 'comp', id: 'btn_sign', of: fui_btn_sign },
    ...buttons('btn_Sound'),
    ...pictures('n22'),
  ],
  pages: { state: [] },
}) {}

export class fui_btn_Handbook extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n0', 'n1', 'n2')],
  pages: { c1: [] },
}) {}

export class fui_unlock_Tips extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n10', 'n3', 'tipsIcon'), ...texts('unlockTips'), ...pictures('n13', 'n7')],
  pages: { c1: [] },
}) {}

export class fui_btn_fallred extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n2', 'n3'), ...texts('label_text')],
  pages: { c1: [] },
}) {}

export class fui_com_bonus extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n2', 'n3')],
}) {}

export class fui_btn_bonus extends component({
  is: 'btn',
  size: [100, 100],
  root: [{ k: 'comp', id: 'com_bonus', of: fui_com_bonus }],
  moves: { t0: [] },
}) {}

export class fui_btn_floral extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_cpt_btn_phone extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2', 'n3', 'n4', 'n5', 'n6', 'n7')],
  pages: { c1: [] },
}) {}

export class fui_btn_phone extends component({
  is: 'btn',
  size: [100, 100],
  root: [{ k: 'comp', id: 'n0', of: fui_cpt_btn_phone }],
  moves: { t0: [] },
}) {}

export class fui_cpt_levelreward extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n2', 'n3', 'n5')],
  pages: { c1: [] },
}) {}

export class fui_btn_levelreward extends component({
  is: 'btn',
  size: [100, 100],
  root: [{ k: 'comp', id: 'cpt', of: fui_cpt_levelreward }],
  moves: { t0: [] },
}) {}

export class fui_removeComp extends component({
  size: [100, 100],
  root: [...pictures('n2', 'n0', 'n1')],
}) {}

export class fui_btn_quest extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n4', 'n0', 'n1', 'n2', 'n5')],
  pages: { c1: [] },
}) {}

export class fui_btn_Garden extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n8', 'n0', 'redPoint', 'n3', 'bg', 'n5', 'n6', 'finger', 'n9')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

export class fui_btn_buyplant extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n5'), ...groups('box_plant'), ...pictures('n1'), ...texts('label_gold'), ...pictures('n7')],
}) {}

export class fui_btn_violent extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'png_icon', 'n2', 'n3')],
  moves: { t0: [] },
}) {}

export class fui_btn_Red extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n8', 'n10', 'n11', 'n9')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

export class fui_MainScene extends component({
  size: [100, 100],
  root: [
    ...buttons('btn_Gem', 'btn_invest', 'btn_toboss'),
    { k: 'comp', id: 'btn_bonus_ex', of: fui_btn_bonus_ex },
    { k: 'comp', id: 'treasure_Tips', of: fui_treasure_Tips },
    { k: 'comp', id: 'TimeRewardComp', of: fui_TimeRewardCompInMain },
    { k: 'comp', id: 'btn_More', of: fui_setCompInMain },
    { k: 'comp', id: 'btn_recommendBtn', of: fui_btn_recommendBtn },
    { k: 'comp', id: 'moreGame', of: fui_moreGame },
    { k: 'comp', id: 'btn_rank', of: fui_btn_rank },
    { k: 'comp', id: 'cpt_level', of: fui_cpt_level },
    { k: 'comp', id: 'setting', of: fui_btn_setting },
    { k: 'comp', id: 'btn_Handbook', of: fui_btn_Handbook },
    { k: 'comp', id: 'unlock_Tips', of: fui_unlock_Tips },
    ...buttons('btn_SignOut', 'btn_exchange', 'btn_SpinTable'),
    { k: 'comp', id: 'btn_fallred', of: fui_btn_fallred },
    ...pictures('n94', 'n223'),
    ...texts('label_cur'),
    ...pictures('n97'),
    ...groups('group_top'),
    { k: 'comp', id: 'btn_freeDiamond', of: fui_btn_freeDiamond },
    { k: 'comp', id: 'btn_bonus', of: fui_btn_bonus },
    { k: 'comp', id: 'btn_floral', of: fui_btn_floral },
    { k: 'comp', id: 'btn_phone', of: fui_btn_phone },
    { k: 'comp', id: 'btn_levelreward', of: fui_btn_levelreward },
    ...buttons('btn_plantred'),
    ...pictures('img_plantred'),
    { k: 'comp', id: 'removeComp', of: fui_removeComp },
    ...texts('label_plantred'),
    { k: 'comp', id: 'btn_Shop', of: fui_btn_shop },
    { k: 'comp', id: 'btn_Quest', of: fui_btn_quest },
    { k: 'comp', id: 'btn_Garden', of: fui_btn_Garden },
    { k: 'comp', id: 'btn_BuyPlant', of: fui_btn_buyplant },
    { k: 'comp', id: 'btn_Buff', of: fui_btn_violent },
    { k: 'comp', id: 'btn_Red', of: fui_btn_Red },
    ...groups('group_lowestBtn', 'group_bottom'),
    ...pictures('unlock_tips_icon'),
  ],
}) {}

// Components shared with other screens

export class fui_recommendBtn extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n0')],
  pages: { button: [] },
}) {}
