import { component } from '#engine/layout/component';
import { counter } from '#kit/pages/counter';
import { buttons, groups, later, pictures, texts } from './nodes';
import { fui_btn_gem, fui_btn_get, fui_btn_x, fui_handComp, fui_title } from './shared';

// Top bar

export class fui_btn_gm extends component({
  size: [100, 100],
  root: [...pictures('n15')],
}) {}

export class fui_btn_extract extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3')],
  pages: { button: [] },
}) {}

/** Coins, gems and play money, above all windows. Flights end at `n4`, `n5` and `n22`. */
export class fui_win_head extends component({
  size: [720, 130],
  root: [
    { k: 'comp', id: 'btn_gm', of: fui_btn_gm, hidden: true },
    counter('n4', 'label_gold', 'icon/coin', { t: 34, r: 414, w: 186, h: 56 }, { align: 'center' }),
    counter('n5', 'label_diamond', 'icon/diamond', { t: 34, r: 246, w: 148, h: 56 }, { align: 'center' }),
    {
      k: 'img',
      id: 'n21',
      src: 'ui/counter',
      ghost: true,
      box: { t: 34, r: 12, w: 212, h: 56 },
      kids: [
        {
          k: 'txt',
          id: 'label_red',
          size: 31,
          face: 'number',
          fill: '#ffe37a',
          align: 'center',
          box: { l: 54, r: 12, cy: -1 },
        },
        { k: 'img', id: 'n22', src: 'icon/purse', box: { l: -8, cy: -2, w: 62, h: 62 } },
      ],
    },
    {
      k: 'txt',
      id: 'n24',
      text: '游戏币，不可提现',
      size: 26,
      face: 'plain',
      fill: '#fff3c4',
      ghost: true,
      box: { t: 90, r: 12, w: 228, h: 34 },
    },
    { k: 'comp', id: 'btn_extract', of: fui_btn_extract, hidden: true },
    ...later.pictures('n2', 'n16', 'n3', 'n17', 'cpt_guide'),
  ],
  pages: { c1: [], c2: [] },
}) {}

export class fui_cpt_win_head extends component({
  size: [100, 100],
  root: [...pictures('n26', 'n27', 'n28', 'n30')],
  moves: { t0: [] },
}) {}

// Gold or gem reward dialog

export class fui_btn_5_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n5')],
}) {}

export class fui_btn_3_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n5')],
}) {}

export class fui_winGetReward extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n1', 'n2'),
    { k: 'comp', id: 'btn_get_5', of: fui_btn_5_get },
    { k: 'comp', id: 'btn_get_3', of: fui_btn_3_get },
    { k: 'comp', id: 'btn_get', of: fui_btn_get },
    ...pictures('ani_parent', 'png_Coin', 'png_Gem', 'n19', 'n20'),
    ...texts('label_gold', 'label_gem'),
    ...pictures('outRootL', 'outRootR', 'n11'),
  ],
  pages: { c1: [] },
}) {}

// Reward dialog with a double offer

export class fui_winGetDoubleReword extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n34', 'n33', 'ani_parent', 'n32', 'png_Coin', 'png_Gem'),
    ...buttons('btn_getDouble'),
    { k: 'comp', id: 'btn_get', of: fui_btn_get },
    ...buttons('btn_getaward'),
    ...pictures('n31', 'n19', 'n20'),
    ...texts('label_gold', 'label_gem'),
    ...pictures('n30', 'n11'),
  ],
  pages: { c1: [] },
  moves: { t0: [], t1: [] },
}) {}

// Lucky coins dialog

export class fui_winGetLuckyCoins extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n1', 'n2', 'ani_parent', 'n4', 'n3', 'n7', 'n9', 'n12'),
    ...buttons('btn_getLuck_coins'),
    { k: 'comp', id: 'btn_x', of: fui_btn_x },
    ...pictures('outRootL', 'outRootR', 'n20'),
  ],
  moves: { t0: [] },
}) {}

export class fui_btn_get_luckyCoin extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2', 'n3')],
  pages: { button: [] },
}) {}

// Plant reward dialog

export class fui_getNewPlant extends component({
  size: [100, 100],
  root: [
    ...pictures('n25', 'n46'),
    { k: 'comp', id: 'cpt_title', of: fui_title },
    ...pictures('light_parent', 'plant_parent'),
    { k: 'comp', id: 'btn_get', of: fui_btn_get },
    ...texts('t_des3'),
    ...pictures('n40', 'n41'),
    ...texts('t_des1', 't_des2'),
    ...buttons('btn_getDouble', 'btn_singleGet'),
    ...pictures(
      'n27',
      'n47',
      'n48',
      'outRootL',
      'outRootR',
      'n26',
      'n31',
      'n32',
      'n33',
      'n34',
      'n35',
      'n36',
      'n37',
      'n38',
      'n39',
      'n28',
      'cpt_welfare',
    ),
  ],
  pages: { c1: [], singleState: [] },
  moves: { t0: [], t1: [] },
}) {}

export class fui_plantProgressBar extends component({
  size: [100, 100],
  root: [
    ...pictures('n6', 'n8', 'n7', 'n9', 'n10', 'n11', 'n1', 'n13', 'n15', 'n16', 'n18', 'n19', 'n20'),
    ...texts('label_level', 'label_money', 'label_progress'),
    ...pictures('n22', 'n23', 'bar'),
  ],
}) {}

// Hamster purse reward dialog

export class fui_winHamsetReward extends component({
  size: [100, 100],
  root: [
    ...pictures('n67', 'n66', 'n63', 'n68', 'n49'),
    ...texts('t_Amount'),
    ...groups('group_label'),
    { k: 'comp', id: 'btn_get', of: fui_btn_get },
    ...buttons('btn_refuse'),
    ...groups('outRootL', 'outRootR', 'group_l', 'group_r'),
    ...pictures('n48'),
  ],
}) {}

export class fui_btn_refuse extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n8')],
  pages: { button: [] },
}) {}

// Air drop dialog

export class fui_winAirDrop extends component({
  size: [100, 100],
  root: [
    ...pictures('n34', 'n25', 'n26'),
    ...buttons('btnClose', 'btn_getByAD'),
    { k: 'comp', id: 'btn_getByGem', of: fui_btn_gem },
    ...pictures('light_parent', 'plant_parent', 'n31'),
    ...texts('t_Amount'),
    ...groups('group_l', 'group_r'),
    ...pictures('n35'),
  ],
}) {}

// Boss result dialog

export class fui_winFinishBoss extends component({
  size: [100, 100],
  root: [
    ...pictures('n58', 'n57', 'n47', 'n24', 'n53', 'n41', 'n44', 'n43', 'n45', 'n46', 'n49'),
    ...texts('t_Amount'),
    ...groups('group_label'),
    ...buttons('btn_get'),
    ...pictures('n50'),
    ...texts('label_cd', 'label_cd_1'),
    ...groups('anim_parent'),
    ...pictures('n54', 'n55', 'n56', 'n48'),
  ],
  pages: { c1: [] },
}) {}

// Wave result

export class fui_winFinishTurn extends component({
  size: [100, 100],
  root: [...pictures('n17'), ...groups('anim_parent'), ...pictures('n18')],
}) {}

// Plant super level-up dialog

export class fui_plantInSuperLevelComp extends component({
  size: [100, 100],
  root: [...texts('t_PlantDesc'), ...pictures('plantContainer')],
  pages: { state: [] },
}) {}

export class fui_winSuperLevelUp extends component({
  size: [100, 100],
  root: [
    ...pictures('n24', 'n65', 'n67'),
    { k: 'comp', id: 'btn_x', of: fui_btn_x },
    ...buttons('btn_getByAD'),
    ...pictures('n78', 'light_parent', 'fromComp'),
    { k: 'comp', id: 'toComp', of: fui_plantInSuperLevelComp },
    ...pictures('n81', 'n84', 'n57'),
  ],
}) {}

// Boss-wave and treasure-wave warnings

export class fui_showBossComp extends component({
  size: [100, 100],
  root: [
    ...pictures('bg', 'light1', 'light2', 'handbg0', 'handbg1', 'handbg2', 'handbg3', 'handbg4', 'n30'),
    { k: 'comp', id: 'handComp', of: fui_handComp },
    ...pictures('n31', 'n17'),
  ],
  moves: { t0: [], t1: [] },
}) {}

export class fui_winShowBoss extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'showBossComp', of: fui_showBossComp }, ...pictures('n31', 'ani_parent')],
}) {}

export class fui_showTreasureComp extends component({
  size: [100, 100],
  root: [
    ...pictures('bg', 'light1', 'light2', 'handbg0', 'handbg1', 'handbg2', 'handbg3', 'handbg4', 'n30'),
    { k: 'comp', id: 'handComp', of: fui_handComp },
    ...pictures('n31', 'n17'),
  ],
  moves: { t0: [], t1: [] },
}) {}

export class fui_winShowTreasure extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'showTreasureComp', of: fui_showTreasureComp }, ...pictures('n31', 'ani_parent')],
}) {}
