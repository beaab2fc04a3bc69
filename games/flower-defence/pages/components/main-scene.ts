import { component } from '#engine/layout/component';
import { buttons, groups, later, pictures, texts } from './nodes';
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

/** For now the sound alone. */
export class fui_btn_setting extends component({
  is: 'btn',
  size: [88, 88],
  root: [
    ...later.pictures('bg'),
    { k: 'comp', id: 'btn_Set', of: fui_btn_set, hidden: true },
    ...later.buttons('btn_Set1'),
    ...later.pictures('n17', 'n16', 'n18', 'red'),
    { k: 'comp', id: 'btn_sign', of: fui_btn_sign, hidden: true },
    {
      k: 'btn',
      id: 'btn_Sound',
      box: { l: 0, r: 0, t: 0, b: 0 },
      kids: [
        { k: 'img', src: 'ui/petals', ghost: true, box: { cx: 0, cy: 0, w: 92, h: 92 } },
        { k: 'img', id: 'n22', src: 'icon/sound', ghost: true, box: { cx: 0, cy: 0, w: 70, h: 70 } },
      ],
    },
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

/** Plants are dropped here to be removed. */
export class fui_removeComp extends component({
  size: [420, 104],
  root: [
    { k: 'img', id: 'n2', src: 'ui/sign-red', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'img', id: 'n0', src: 'icon/bin', box: { l: 58, cy: -12, w: 92, h: 92 } },
    { k: 'txt', id: 'n1', text: '拖到这里移除', size: 34, box: { l: 160, r: 24, cy: -5 } },
  ],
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

/** The one loud button: a plant, and its price. */
export class fui_btn_buyplant extends component({
  is: 'btn',
  size: [272, 90],
  root: [
    { k: 'img', id: 'n0', src: 'ui/button-low', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'fig', id: 'box_plant', scale: 0.82, box: { l: 14, b: 19, w: 96, h: 80 } },
    { k: 'txt', id: 'n1', text: '购买', size: 38, box: { l: 104, r: 14, cy: -22 } },
    {
      k: 'row',
      gap: 4,
      box: { l: 104, r: 14, cy: 17, h: 40 },
      kids: [
        { k: 'img', id: 'n5', src: 'icon/coin', box: { w: 36, h: 36 } },
        { k: 'num', id: 'label_gold', size: 31 },
      ],
    },
    { k: 'img', id: 'n7' },
  ],
  pages: { button: [{}, { n0: { src: 'ui/button-low-down' } }] },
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

/**
 * Everything around the board. What the thumb needs stands at the lower edge, between the hamster and the fence. Hidden
 * parts wait for what they lead to.
 */
export class fui_MainScene extends component({
  size: [720, 1280],
  root: [
    ...later.buttons('btn_Gem', 'btn_invest', 'btn_toboss'),
    { k: 'comp', id: 'btn_bonus_ex', of: fui_btn_bonus_ex, hidden: true },
    { k: 'comp', id: 'treasure_Tips', of: fui_treasure_Tips, hidden: true },
    { k: 'comp', id: 'TimeRewardComp', of: fui_TimeRewardCompInMain, hidden: true },
    { k: 'comp', id: 'btn_More', of: fui_setCompInMain, hidden: true },
    { k: 'comp', id: 'btn_recommendBtn', of: fui_btn_recommendBtn, hidden: true },
    { k: 'comp', id: 'moreGame', of: fui_moreGame, hidden: true },
    { k: 'comp', id: 'btn_rank', of: fui_btn_rank, hidden: true },
    { k: 'comp', id: 'cpt_level', of: fui_cpt_level, hidden: true },
    { k: 'comp', id: 'setting', of: fui_btn_setting, box: { l: 10, t: 20, w: 88, h: 88 } },
    { k: 'comp', id: 'btn_Handbook', of: fui_btn_Handbook, hidden: true },
    { k: 'comp', id: 'unlock_Tips', of: fui_unlock_Tips, hidden: true },
    ...later.buttons('btn_SignOut', 'btn_exchange', 'btn_SpinTable'),
    { k: 'comp', id: 'btn_fallred', of: fui_btn_fallred, hidden: true },
    ...later.pictures('n94', 'n223', 'n97', 'img_plantred', 'unlock_tips_icon'),
    ...later.texts('label_cur', 'label_plantred'),
    ...later.groups('group_top', 'group_bottom'),
    { k: 'comp', id: 'btn_freeDiamond', of: fui_btn_freeDiamond, hidden: true },
    { k: 'comp', id: 'btn_bonus', of: fui_btn_bonus, hidden: true },
    { k: 'comp', id: 'btn_floral', of: fui_btn_floral, hidden: true },
    { k: 'comp', id: 'btn_phone', of: fui_btn_phone, hidden: true },
    { k: 'comp', id: 'btn_levelreward', of: fui_btn_levelreward, hidden: true },
    ...later.buttons('btn_plantred'),
    {
      k: 'grp',
      id: 'group_lowestBtn',
      box: { l: 0, r: 0, b: 0, h: 102 },
      kids: [
        { k: 'comp', id: 'btn_Shop', of: fui_btn_shop, hidden: true },
        { k: 'comp', id: 'btn_Quest', of: fui_btn_quest, hidden: true },
        { k: 'comp', id: 'btn_Garden', of: fui_btn_Garden, hidden: true },
        { k: 'comp', id: 'btn_Buff', of: fui_btn_violent, hidden: true },
        { k: 'comp', id: 'btn_Red', of: fui_btn_Red, hidden: true },
        { k: 'comp', id: 'btn_BuyPlant', of: fui_btn_buyplant, box: { cx: 0, b: 2, w: 272, h: 90 } },
      ],
    },
    { k: 'comp', id: 'removeComp', of: fui_removeComp, ghost: true, box: { cx: 0, b: -120, w: 420, h: 104 } },
  ],
}) {}

// Components shared with other screens

export class fui_recommendBtn extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n0')],
  pages: { button: [] },
}) {}
