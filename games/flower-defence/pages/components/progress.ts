/*
 * Names the nodes of the mission, plant shop, handbook, notice and function-unlock windows without
 * placing them: no node has a box, and each component is 100 by 100. Small helpers turn ids into
 * nodes of one kind, and their calls are split up so that ids of different kinds keep one
 * sequence. Nesting goes through `of`, which is read while the module loads, so a component must
 * be declared above the one that holds it; otherwise loading throws. Three class names also occur
 * in notice.ts, so the import path decides which layout one gets.
 */
import { component } from '#engine/layout/component';
import { buttons, groups, lists, pictures, texts } from './nodes';
import { fui_cpt_head } from './shared';

// Mission window

export class fui_cpt_progress extends component({
  size: [100, 100],
  root: [...pictures('img_bar_bg', 'img_bar'), ...texts('label_progress')],
}) {}

/**
 * One class serves both kinds of mission: it carries the achievement nodes and the daily ones side
 * by side, and `fui_cptMission` also uses it for `render_total`. `c1` is declared without patches,
 * so nothing here hides the set that is not wanted.
 */
export class fui_render_mission extends component({
  size: [100, 100],
  root: [
    ...pictures('n36', 'n31'),
    { k: 'comp', id: 'cpt_progress', of: fui_cpt_progress },
    ...groups('group_common'),
    ...pictures('n32', 'img_title', 'n30'),
    ...texts('label_achieve'),
    ...groups('group_achieve'),
    ...pictures('n16', 'img_icon'),
    ...texts('label_daily', 'label_hasGot'),
    ...groups('group_daily'),
    ...buttons('btn_get'),
    ...pictures('n33', 'n34', 'n39'),
    ...texts('end_time_txt'),
  ],
  pages: { c1: [] },
}) {}

/**
 * Both tabs of `fui_cptMission` are of this class, so a change reaches the two of them. Its three
 * page groups are independent: a tab can be selected and carry a red point at once.
 */
export class fui_titlebtn extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n4', 'n3', 'n8', 'n6', 'n5', 'n9', 'n10')],
  pages: { button: [], state: [], redPointState: [] },
}) {}

export class fui_cptMission extends component({
  size: [100, 100],
  root: [
    ...pictures('n22', 'n24'),
    ...lists('list_achieve', 'list_daily'),
    { k: 'comp', id: 'render_total', of: fui_render_mission },
    { k: 'comp', id: 'btn_daily', of: fui_titlebtn },
    { k: 'comp', id: 'btn_achieve', of: fui_titlebtn },
    ...buttons('btn_close'),
    ...pictures('n14'),
  ],
  pages: { state: [] },
}) {}

/**
 * A shell around `cpt`. Window and child each declare a page group called `state`; they are
 * separate, and lists and tabs belong to the child.
 */
export class fui_winmission extends component({
  size: [100, 100],
  root: [
    ...pictures('n26', 'n31'),
    { k: 'comp', id: 'cpt', of: fui_cptMission },
    ...groups('group_b'),
    ...pictures('n30'),
  ],
  pages: { state: [] },
}) {}

export class fui_btnCompMiss extends component({
  size: [100, 100],
  root: [...pictures('n11', 'n15', 'n13', 'n16', 'btnComp')],
  pages: { c1: [] },
}) {}

/**
 * `btnComp` is a nested component that has a picture of the same name inside, so that picture is
 * found at `btnComp.btnComp`. The two `c1` groups are separate as well.
 */
export class fui_cpt_mission_reward extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    ...pictures('img_reward'),
    ...texts('label_reward'),
    { k: 'comp', id: 'btnComp', of: fui_btnCompMiss },
    ...pictures('card_icon', 'card_txt'),
  ],
  pages: { c1: [] },
}) {}

// Plant shop window

export class fui_shop extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n13'),
    ...lists('list_shop'),
    ...pictures('img_title'),
    ...buttons('btn_close'),
    ...pictures('n15'),
  ],
}) {}

export class fui_winshop extends component({
  size: [100, 100],
  root: [...pictures('n14', 'n8'), { k: 'comp', id: 'shop', of: fui_shop }, ...pictures('n9')],
}) {}

/**
 * The nodes for a coin price, a gem price, a video and a discount all live in this one button, so
 * whoever fills it must also deal with those that do not apply.
 */
export class fui_btn_shop_buy extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    ...pictures('n16', 'n19', 'n18', 'n17', 'vedio', 'n20', 'n22'),
    ...texts('label_gold'),
    ...pictures('n28'),
    ...texts('t_discount'),
    ...pictures('g_discount', 'gold', 'n24'),
    ...texts('label_gem'),
    ...pictures('n26', 'diamond'),
  ],
  pages: { c1: [] },
  moves: { t5: [] },
}) {}

export class fui_cpt_plant_locked extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n5'), ...texts('label_unlock')],
}) {}

/**
 * The buy button and the locked cover are both present in a row, as `btn_buy` and `cpt_locked`,
 * and `c1` has no patch that chooses between them.
 */
export class fui_render_shop extends component({
  size: [100, 100],
  root: [
    ...pictures('n35', 'n36'),
    ...texts('label_skill'),
    ...pictures('n28'),
    ...texts('label_attack'),
    ...pictures('n34', 'n10', 'n29'),
    ...texts('label_aspd'),
    ...pictures('n13', 'img_headbg'),
    { k: 'comp', id: 'cpt_head', of: fui_cpt_head },
    { k: 'comp', id: 'btn_buy', of: fui_btn_shop_buy },
    { k: 'comp', id: 'cpt_locked', of: fui_cpt_plant_locked },
    ...pictures('n32'),
    ...texts('label_id'),
  ],
  pages: { c1: [] },
}) {}

// Handbook window

export class fui_tab_btn extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n4', 'n3', 'n8', 'n6', 'n5', 'n9', 'n10')],
  pages: { button: [], state: [], redPointState: [] },
}) {}

export class fui_btn_share extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n13', 'img_reward'), ...texts('label_reward'), ...pictures('n14')],
  pages: { c1: [] },
}) {}

/**
 * `btn_reward` is a plain button from `buttons`, not the class `fui_btn_reward`, which is declared
 * further down. Naming that class here would fail at load until it is moved above this one.
 */
export class fui_details_item extends component({
  size: [100, 100],
  root: [
    ...pictures('n39', 'n44', 'n26'),
    { k: 'comp', id: 'cpt_head', of: fui_cpt_head },
    ...texts('item_name'),
    ...pictures('item_doc', 'n32'),
    ...texts('label_id'),
    ...pictures('item_leve'),
    ...buttons('btn_reward'),
    { k: 'comp', id: 'btn_share', of: fui_btn_share },
  ],
  pages: { btnState: [] },
}) {}

export class fui_render_item extends component({
  size: [100, 100],
  root: [
    ...pictures('n26'),
    { k: 'comp', id: 'cpt_head', of: fui_cpt_head },
    ...texts('item_name'),
    ...pictures('n32'),
    ...texts('label_id'),
    ...pictures('item_leve', 'reward_icon'),
  ],
  pages: { c1: [] },
}) {}

/**
 * Ids do not tell the kind of a node here: `list_achieve` is a single `fui_render_item`,
 * `item_list` is a picture, and of the two tabs `btn_daily` is a component while `btn_achieve` is
 * a plain button.
 */
export class fui_winHandbook extends component({
  size: [100, 100],
  root: [
    ...pictures('n30', 'n31', 'n32', 'n33'),
    { k: 'comp', id: 'list_achieve', of: fui_render_item },
    { k: 'comp', id: 'btn_daily', of: fui_tab_btn },
    ...buttons('btn_achieve', 'btn_close_list'),
    ...pictures('n34', 'item_list', 'n22'),
    { k: 'comp', id: 'details_item', of: fui_details_item },
    ...buttons('btn_close_item'),
    ...pictures('item_details'),
  ],
  pages: { state: [] },
}) {}

export class fui_btn_reward extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n13', 'img_reward'), ...texts('label_reward'), ...pictures('n14')],
  pages: { c1: [] },
}) {}

// Notice window

export class fui_render_notice extends component({
  size: [100, 100],
  root: [...texts('label_text')],
}) {}

export class fui_winnotice extends component({
  size: [100, 100],
  root: [
    ...pictures('n17', 'n0', 'n2', 'n5', 'n3', 'n4'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'list', of: fui_render_notice },
    ...texts('label_gem'),
    ...pictures('n9'),
    ...groups('group_gem'),
    ...buttons('btn_get', 'btn_sure'),
    ...pictures('n10', 'n18'),
  ],
  pages: { c1: [] },
}) {}

// Function-unlock window

export class fui_winFunctionUnlock extends component({
  size: [100, 100],
  root: [
    ...pictures('n30', 'n31', 'n32'),
    ...buttons('btn_close_list'),
    ...pictures('n36', 'tips_icon'),
    ...texts('tips_txt'),
    ...buttons('btn_know'),
    ...pictures('aa'),
  ],
}) {}
