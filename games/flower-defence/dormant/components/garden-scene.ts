import { component } from '#engine/layout/component';
import { buttons, groups, lists, pictures, texts } from '../../pages/components/nodes';

// Garden scene layout

export class fui_gardenContainer extends component({
  size: [100, 100],
  root: [...pictures('BG20006', 'BG20007', 'BG20001', 'BG20002', 'BG20003', 'BG20004', 'n20', 'n21', 'BG20005')],
}) {}

export class fui_cpt_garden_star extends component({
  size: [100, 100],
  root: [...pictures('star')],
}) {}

export class fui_garden_lvprog extends component({
  size: [100, 100],
  root: [
    ...pictures('n38', 'img_prog'),
    { k: 'comp', id: 'star', of: fui_cpt_garden_star },
    ...pictures('n39'),
    ...texts('txt_level'),
    ...pictures('n42', 'pngtxt'),
    ...buttons('btn_level'),
  ],
}) {}

export class fui_garden_goldbar extends component({
  size: [100, 100],
  root: [...pictures('n41', 'png_gold'), ...texts('txt')],
}) {}

export class fui_garden_dragmask extends component({
  size: [100, 100],
  root: [...pictures('n36', 'mask_rect')],
}) {}

export class fui_garden_guide_get extends component({
  size: [100, 100],
  root: [
    ...pictures('n33', 'n10', 'n1', 'n2', 'n22'),
    ...buttons('btn_get'),
    ...pictures('n27', 'card1', 'card2', 'card3', 'n11'),
  ],
  moves: { t1: [], t2: [] },
}) {}

export class fui_garden_diambar extends component({
  size: [100, 100],
  root: [...pictures('n41', 'png_diamond'), ...texts('txt')],
}) {}

export class fui_garden_backmain extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n55', 'n52', 'n54')],
}) {}

export class fui_garden_bank extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n0')],
}) {}

export class fui_garden_btndecorat extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n15', 'n19', 'n18')],
}) {}

export class fui_garden_btnhandbook extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n12', 'n15', 'n16', 'n18')],
  pages: { c1: [] },
}) {}

export class fui_garden_btnplant extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n15', 'n18', 'n17', 'redPoint')],
}) {}

export class fui_garden_btnrule extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n12', 'n15', 'n16')],
  moves: { t0: [] },
}) {}

export class fui_garden_btnshop extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n12', 'n15', 'n16', 'n17', 'n18')],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

export class fui_garden_btnstroehouse extends component({
  size: [100, 100],
  root: [...pictures('n18', 'n17', 'n20')],
}) {}

export class fui_garden_btnsunshine extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n12', 'n15', 'n16'), ...texts('label_cd')],
  pages: { c1: [] },
}) {}

export class fui_ProgressBar1 extends component({
  size: [100, 100],
  root: [...pictures('n0', 'bar')],
}) {}

export class fui_garden_grog1 extends component({
  size: [100, 100],
  root: [
    ...pictures('n3'),
    { k: 'comp', id: 'prog', of: fui_ProgressBar1 },
    ...texts('txt'),
    ...pictures('n6'),
    ...groups('aniContainer'),
  ],
  pages: { state: [] },
}) {}

export class fui_gardenpot extends component({
  size: [100, 100],
  root: [
    ...pictures('n0'),
    ...buttons('btn_down'),
    ...pictures('panel_seed', 'n3', 'n4'),
    { k: 'comp', id: 'prog_time', of: fui_garden_grog1 },
  ],
  pages: { c1: [] },
}) {}

export class fui_gardenblock extends component({
  size: [100, 100],
  root: [
    ...pictures('n0'),
    ...groups('panel_plant'),
    ...buttons('btn_down'),
    { k: 'comp', id: 'prog_time', of: fui_garden_grog1 },
    ...pictures('n4'),
    ...texts('t_Say'),
    ...pictures('g_textSay'),
  ],
  pages: { c1: [], sayState: [] },
}) {}

export class fui_garden_guide_finger extends component({
  size: [100, 100],
  root: [...pictures('n1', 'n3', 'n2')],
}) {}

export class fui_gardenland extends component({
  size: [100, 100],
  root: [
    { k: 'comp', id: 'pot_0', of: fui_gardenpot },
    { k: 'comp', id: 'pot_1', of: fui_gardenpot },
    { k: 'comp', id: 'pot_2', of: fui_gardenpot },
    { k: 'comp', id: 'block_0', of: fui_gardenblock },
    { k: 'comp', id: 'block_1', of: fui_gardenblock },
    { k: 'comp', id: 'block_2', of: fui_gardenblock },
    { k: 'comp', id: 'block_3', of: fui_gardenblock },
    { k: 'comp', id: 'block_4', of: fui_gardenblock },
    { k: 'comp', id: 'block_5', of: fui_gardenblock },
    { k: 'comp', id: 'guide_finger', of: fui_garden_guide_finger },
  ],
}) {}

export class fui_BottomCardTap extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4', 'icon_text')],
  pages: { c1: [] },
}) {}

export class fui_btn_cardput extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4')],
}) {}

export class fui_btn_cardback extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4')],
}) {}

export class fui_BottomListCard extends component({
  size: [100, 100],
  root: [
    ...pictures('card'),
    { k: 'comp', id: 'btn_put', of: fui_btn_cardput },
    { k: 'comp', id: 'btn_back', of: fui_btn_cardback },
    ...pictures('redPoint'),
  ],
  pages: { c1: [] },
}) {}

export class fui_owned extends component({
  size: [100, 100],
  root: [...pictures('n2')],
}) {}

export class fui_btn_Buy extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n5'), ...texts('txt_coin')],
  pages: { button: [] },
}) {}

export class fui_btn_Put extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n5', 'n4')],
  pages: { button: [] },
}) {}

export class fui_BottomListItem extends component({
  size: [100, 100],
  root: [
    ...pictures('n18'),
    ...groups('iconpanel'),
    ...pictures('flag_new'),
    { k: 'comp', id: 'btn_Put', of: fui_btn_Put },
    { k: 'comp', id: 'btn_Buy', of: fui_btn_Buy },
    { k: 'comp', id: 'owned', of: fui_owned },
    ...texts('txt_num', 'label_name'),
  ],
  pages: { state: [] },
}) {}

export class fui_BottomSelect extends component({
  size: [100, 100],
  root: [
    { k: 'comp', id: 'list_tap', of: fui_BottomCardTap },
    ...pictures('n44'),
    { k: 'comp', id: 'list_card', of: fui_BottomListCard },
    { k: 'comp', id: 'list_other', of: fui_BottomListItem },
  ],
  pages: { c1: [] },
}) {}

export class fui_BottomUI extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'selectPanel', of: fui_BottomSelect }],
}) {}

export class fui_Garden extends component({
  size: [100, 100],
  root: [
    ...pictures('n20'),
    { k: 'comp', id: 'gardenbg', of: fui_gardenContainer },
    { k: 'comp', id: 'gardenland', of: fui_gardenland },
    ...pictures('dropComp', 'animComp'),
    { k: 'comp', id: 'btn_Sunshine', of: fui_garden_btnsunshine },
    { k: 'comp', id: 'btn_handbook', of: fui_garden_btnhandbook },
    { k: 'comp', id: 'btn_shop', of: fui_garden_btnshop },
    { k: 'comp', id: 'btn_rule', of: fui_garden_btnrule },
    { k: 'comp', id: 'levelinfo', of: fui_garden_lvprog },
    { k: 'comp', id: 'bar_gold', of: fui_garden_goldbar },
    { k: 'comp', id: 'bar_diam', of: fui_garden_diambar },
    ...buttons('btn_gm'),
    ...pictures('top_ui'),
    { k: 'comp', id: 'gardendragmask', of: fui_garden_dragmask },
    { k: 'comp', id: 'btn_storehouse', of: fui_garden_btnstroehouse },
    ...pictures('weatherContainer'),
    { k: 'comp', id: 'btn_bank', of: fui_garden_bank },
    ...pictures('bottom_mask'),
    { k: 'comp', id: 'bottomUI', of: fui_BottomUI },
    { k: 'comp', id: 'btn_plant', of: fui_garden_btnplant },
    { k: 'comp', id: 'btn_back', of: fui_garden_backmain },
    { k: 'comp', id: 'btn_decorat', of: fui_garden_btndecorat },
    ...pictures('cpt_bottom'),
    { k: 'comp', id: 'guide_get', of: fui_garden_guide_get },
  ],
  pages: { bottomstate: [] },
}) {}

// Garden top bar

export class fui_garden_leveltips extends component({
  size: [100, 100],
  root: [
    ...pictures('n45', 'n47'),
    ...texts('txt_level', 't_LevelBuffDesc'),
    ...groups('group_garden'),
    ...pictures('n50'),
    ...texts('txt_plant', 't_BuffDesc'),
    ...groups('group_plant'),
  ],
}) {}

// Garden ground

export class fui_garden_plantcontainer extends component({
  size: [100, 100],
  root: [...pictures('n2')],
}) {}

// Components that no code creates

export class fui_btn_gardenOK extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_BottomCard extends component({
  size: [100, 100],
  root: [...lists('list_tap'), ...pictures('n9'), ...lists('list_card')],
}) {}

export class fui_decorateRoot extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_garden_btnclose extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n21')],
}) {}

export class fui_garden_dragitem extends component({
  size: [100, 100],
  root: [...buttons('btn_down')],
}) {}

export class fui_garden_seedcontainer extends component({
  size: [100, 100],
  root: [...pictures('n2')],
}) {}

export class fui_gardenitempanel extends component({
  size: [100, 100],
  root: [],
  pages: { state: [] },
}) {}
