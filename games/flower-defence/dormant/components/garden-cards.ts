import { component } from '#engine/layout/component';
import { buttons, groups, lists, pictures, texts } from '../../pages/components/nodes';

// Card level-up window

export class fui_winplantcard extends component({
  size: [100, 100],
  root: [
    ...pictures('n22', 'n33', 'n47', 'n48', 'n25', 'n26', 'n55', 'n28', 'n27', 'n56', 'n30'),
    ...buttons('btn_max', 'btn_levelup'),
    ...pictures('type_icon1', 'type_icon2'),
    ...groups('plant_parent', 'ani_parent', 'plant_icon'),
    ...buttons('btn_close'),
    ...texts('label_gem', 'label_star', 'label_cur', 'label_next', 'label_gender', 'label_age', 'label_inters'),
    ...pictures('temp'),
    ...texts('label_count', 'label_max'),
    ...pictures('n34'),
    ...texts('label_getcard'),
    ...pictures('n52', 'n61', 'n57', 'n58', 'n59', 'n60', 'n69'),
    ...texts('label_turn1'),
    ...pictures('n62'),
  ],
  pages: { c1: [], c2: [] },
}) {}

// Card shop window

export class fui_render_cardshop extends component({
  size: [100, 100],
  root: [...pictures('n3'), ...groups('plant_parent'), ...pictures('img_new'), ...buttons('btn_buy')],
  moves: { t0: [] },
}) {}

export class fui_wincardshop extends component({
  size: [100, 100],
  root: [
    ...pictures('n9', 'n12', 'n0', 'n13'),
    { k: 'comp', id: 'list', of: fui_render_cardshop },
    ...buttons('btn_refresh', 'btn_close'),
    ...texts('label_cd'),
    ...pictures('n10'),
    ...texts('label_cost'),
    ...groups('group_price'),
    ...pictures('n15', 'n16'),
    ...texts('label_diamond'),
    ...pictures('n8'),
  ],
}) {}

export class fui_btn_cardbuy extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4', 'n5'), ...texts('label_cost'), ...pictures('n7', 'n8')],
  pages: { c1: [] },
}) {}

// Card details window

export class fui_wincardinfo extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n1', 'n2', 'n3', 'n4', 'n6', 'n8', 'n9'),
    ...groups('plant_parent'),
    ...buttons('btn_close', 'btn_ok'),
    ...texts('label_gender', 'label_age', 'label_inters', 'label_star', 'label_count'),
    ...pictures('n23'),
  ],
}) {}

// Combination handbook window

export class fui_render_handbook_item extends component({
  size: [100, 100],
  root: [...pictures('n2'), ...groups('plant_parent'), ...pictures('n1')],
  pages: { c1: [] },
}) {}

export class fui_render_handbook extends component({
  size: [100, 100],
  root: [
    ...pictures('n0'),
    { k: 'comp', id: 'list', of: fui_render_handbook_item },
    ...buttons('btn_active'),
    ...texts('label_tips', 'label_name'),
    ...pictures('n5'),
  ],
  pages: { c1: [], c2: [] },
}) {}

export class fui_cpt_gardenHandbook extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1'), ...buttons('btn_close'), { k: 'comp', id: 'list', of: fui_render_handbook }],
}) {}

export class fui_wingardenhandbook extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'cpt', of: fui_cpt_gardenHandbook }, ...pictures('n4')],
}) {}

// Combination-activated window

export class fui_render_handbook_alert extends component({
  size: [100, 100],
  root: [...groups('plant_parent')],
}) {}

export class fui_gardenActive extends component({
  size: [100, 100],
  root: [
    ...pictures('n40', 'n41', 'n10', 'n1', 'n2', 'n22'),
    ...lists('list_card1'),
    { k: 'comp', id: 'list_card2', of: fui_render_handbook_alert },
    ...texts('label_name'),
    ...buttons('btn_share', 'btn_active'),
    ...texts('label_attrs'),
    ...pictures('n39'),
  ],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

export class fui_wingardenhandbookactive extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'gardenActive', of: fui_gardenActive }, ...pictures('n11')],
  moves: { t1: [] },
}) {}

// Garden rules window

export class fui_wingardenrule extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n1'),
    ...buttons('btn_close'),
    ...pictures('n3', 'n8', 'n9', 'n4', 'n5', 'n6', 'n7', 'n10'),
  ],
}) {}

// Component of the garden guide

export class fui_btn_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n2')],
}) {}

// Components that no code creates or reaches

export class fui_winhandbook extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1'), ...buttons('btn_close'), ...lists('list'), ...pictures('n4')],
}) {}

export class fui_winseedspeedup extends component({
  size: [100, 100],
  root: [
    ...pictures('n10'),
    ...buttons('btn_video', 'btn_diam'),
    ...pictures('n38'),
    ...buttons('btn_close'),
    ...pictures('n11'),
  ],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

export class fui_garden_winssu_diam extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_garden_winssu_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_book_share extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n2', 'n4'), ...texts('label_gem'), ...pictures('n6')],
}) {}

export class fui_btn_cardmax extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n2', 'n4')],
}) {}

export class fui_btn_cardrefresh extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_btn_cardup extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n2', 'n3')],
}) {}

export class fui_btn_handboolk_active extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n7')],
}) {}

export class fui_btn_handboolk_alert extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n5')],
}) {}
