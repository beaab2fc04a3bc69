/*
 * Declares components by little more than the ids of their children, with the names of their pages
 * and moves where they have some. The helpers each take one kind of child, so a mixed sequence is
 * cut into runs and spread into one array that keeps the order. Layouts are evaluated when a class
 * is defined, so a class named in `of` must stand above the one that uses it. Three classes give a
 * size of their own through `component`; the others go through `blank` or `blankButton`.
 */
import { component } from '#engine/layout/component';
import { fui_guideTips, fui_tip } from '../../pages/components/board';
import { blank, blankButton, buttons, groups, later, lists, pictures, texts } from '../../pages/components/nodes';

/**
 * The list under `state` is empty, so no page has changes of its own, but the page number can
 * still be set and read: a board's taps leave it at 6 and then at 3.
 */
export class fui_grid extends component({
  size: [100, 100],
  root: [...pictures('n0 n1 n2 n4 n5 n6 type')],
  pages: { state: [] },
}) {}

export class fui_btn_diamond extends blankButton(pictures('n0 n1')) {}
export class fui_btn_exchange_gold extends blankButton(pictures('n0 n1')) {}
/**
 * The empty `button` list gives the set of pages its name without describing any look for them.
 * The two buttons above have no such set.
 */
export class fui_btn_Invitation extends blankButton(pictures('n0 n1'), { pages: { button: [] } }) {}
export class fui_btn_OnlySet extends blankButton(pictures('n1'), { pages: { button: [] } }) {}
export class fui_btn_freeget extends blankButton([...pictures('n6 n7'), ...texts('label_text')], {
  pages: { button: [] },
}) {}
/**
 * `t0` is a move with nothing listed in it: the name is declared, the steps are not.
 */
export class fui_btn_plant_red extends blankButton(pictures('n0'), { moves: { t0: [] } }) {}
export class fui_btn_remove extends blankButton(pictures('n0')) {}
export class fui_btn_spin extends blankButton(pictures('n5 n0 n3 n4'), { pages: { c1: [] }, moves: { t0: [] } }) {}
export class fui_btn_turntoboss extends blankButton(pictures('aniGroup n1')) {}
export class fui_signout extends blankButton(pictures('n0'), { pages: { button: [] } }) {}
export class fui_map extends blank(pictures('n0')) {}
export class fui_Component2 extends blank(pictures('n8 n9 n10'), { pages: { state: [] } }) {}
export class fui_Component4 extends blank(pictures('n0 n1')) {}
export class fui_enemy extends blank(pictures('monsterBody n1'), { pages: { state: [] } }) {}
export class fui_foxComp extends blank(pictures('hand n22 n24 n25 n26'), { moves: { t0: [] } }) {}
export class fui_cpt_plant_head extends blank(pictures('n0')) {}
/**
 * The list stands between `n6` and `n8`, which is why the pictures come in two runs. Joining them
 * would move `n8` in front of the list.
 */
export class fui_guideRecommend extends blank([
  ...pictures('n9 n5 n7 n6'),
  ...lists('list_Recommend'),
  ...pictures('n8'),
]) {}
export class fui_btn_boss_get extends blankButton(pictures('n0 n1')) {}
export class fui_btn_get_hamset extends blankButton(pictures('n0 n1 n5')) {}
export class fui_btn_video_LevelUp extends blankButton(pictures('n0 n2 n3'), { pages: { state: [] } }) {}
export class fui_btn_video_Use extends blankButton(pictures('n0 n2 n3'), { pages: { state: [] } }) {}
export class fui_btn_win_close extends blankButton(pictures('n1 n0')) {}
export class fui_btn_invest1 extends blankButton(pictures('n5 n0 n3 n1'), { pages: { c1: [] } }) {}
export class fui_btn_invest_gem extends blankButton(pictures('n0 n1'), { pages: { button: [] } }) {}
export class fui_btn_wait extends blankButton(pictures('n0 n1'), { pages: { button: [] } }) {}
export class fui_btn_canget extends blankButton(pictures('n0 n1 n2'), { pages: { button: [] } }) {}
export class fui_btn_can extends blankButton(pictures('n0 n1'), { pages: { button: [] } }) {}
export class fui_btn_invest_Cannot extends blankButton(pictures('n0 n1'), { pages: { button: [] } }) {}
export class fui_btn_luckbox_free extends blankButton(pictures('n0 n1 n2')) {}
export class fui_btn_luckbox_continue extends blankButton(pictures('n0')) {}
export class fui_btn_bankHelp extends blankButton(pictures('n0')) {}
export class fui_btn_bank_video extends blankButton(pictures('n0 n1 n2')) {}
/**
 * Five runs keep buttons and texts at their places among the pictures. A new id belongs in the run
 * that matches its position, not simply at the end of its kind.
 */
export class fui_cptLeaveCoin extends blank([
  ...pictures('n65 n24 n52 n53 n44 png_Coin'),
  ...buttons('btn_getByAD btn_x'),
  ...pictures('n55 n22'),
  ...texts('t_num t_timeDesc'),
  ...pictures('n59 n61 n62 n63 n64'),
]) {}
/**
 * `cpt` is declared through `pictures`, not as a `comp` with an `of`, so nothing in this layout
 * ties it to `fui_cptLeaveCoin`.
 */
export class fui_getLeaveCoin extends blank(pictures('n56 cpt n57'), { moves: { t0: [], t1: [] } }) {}
export class fui_btn_off_video extends blankButton(pictures('n0 n1 n2')) {}
export class fui_gmbutton extends blankButton(pictures('n0')) {}
/**
 * `tfEarn` comes through `pictures` here, whereas the row of the ranking page declares the same id
 * as `txt`. Code written for one row does not simply carry over to the other.
 */
export class fui_recordsItem extends blank(pictures('n26 imgHead n27 tfEarn')) {}
export class fui_btn_flaunt extends blankButton(pictures('n0 n1 n5')) {}
/**
 * `fui_recordsItem` and `fui_btn_flaunt` must stay above this class. A class cannot be read before
 * its declaration has run, and both are read while this layout is built.
 */
export class fui_winRecords extends blank([
  ...pictures('n63 n78 n79'),
  { k: 'comp', id: 'recordsItem', of: fui_recordsItem },
  ...pictures('n73 n83 n74'),
  ...lists('listRank'),
  ...pictures('boxRank'),
  ...buttons('btn_close'),
  { k: 'comp', id: 'btn_flaunt', of: fui_btn_flaunt },
  ...pictures('n48'),
]) {}
export class fui_winRedInfo extends blank([
  ...pictures('n9 n0 n1'),
  ...buttons('btn_close btn_know'),
  ...pictures('n4'),
  ...buttons('btn_wel'),
  ...pictures('n10'),
]) {}
export class fui_btn_redinfo_know extends blankButton(pictures('n1 n2')) {}
export class fui_btn_record extends blankButton(pictures('n3'), { pages: { button: [] } }) {}
/**
 * The only button here with two sets of pages. `button` and `state` are separate names, so setting
 * one says nothing about the other.
 */
export class fui_btn_bd_getaward extends blankButton(pictures('n0 n5 n7'), { pages: { button: [], state: [] } }) {}
export class fui_btn_lottery_phone_get extends blankButton(pictures('n1 n2')) {}
export class fui_btn_gem_share extends blankButton([...pictures('n6'), ...texts('label_text')], {
  pages: { button: [] },
}) {}
export class fui_btn_notice_ok extends blankButton(pictures('n0 n1')) {}
/**
 * `friendForm` is a plain picture entry; it is not linked to the class `fui_friendForm` below.
 */
export class fui_winFriend extends blank(pictures('friendForm')) {}
export class fui_friendForm extends blank([
  ...pictures('n21 n24 n23 n22 n25'),
  ...buttons('btn_close'),
  ...lists('listRank'),
  ...pictures('n18'),
]) {}
export class fui_friendItem extends blank(pictures('imgBg tfName tfEarn imgHead n22 n26')) {}
/**
 * Differs from `fui_friendItem` in having `tfRank` and in lacking `n26`.
 */
export class fui_rankingItem extends blank(pictures('imgBg tfRank tfName tfEarn imgHead n22')) {}
export class fui_winRecommendSignOut extends blank([
  ...pictures('bg n22 n37'),
  ...buttons('btn_back_1'),
  ...pictures('maxList n33'),
]) {}
export class fui_recommend_sign_Item extends blank([...pictures('gameIcon n4'), ...texts('t_Name t_Count')]) {}
export class fui_btn_back_1 extends blankButton(pictures('n0'), { pages: { button: [] } }) {}
export class fui_recommend extends blank([...pictures('n5 n7 n6'), ...lists('list_Recommend'), ...pictures('n8')]) {}
export class fui_recommend_Item extends blank([...pictures('n6 n5 img_Icon n4'), ...texts('t_Name')]) {}
export class fui_gameunit extends blank([...pictures('imgHead'), ...texts('txtName')]) {}
/**
 * Its one move is called `t1`, with no `t0` beside it, so a lookup by the usual first name finds
 * nothing declared here.
 */
export class fui_winGetCards extends blank(
  [...pictures('n10 n1 n2 n22'), ...buttons('btn_cards'), ...pictures('card'), ...texts('txt_doc'), ...pictures('n11')],
  { moves: { t1: [] } },
) {}
export class fui_btn_gardenOK extends blankButton(pictures('n1 n2')) {}
export class fui_plant extends blank([...groups('potSkeComp'), ...texts('label_level'), ...groups('group_anim')]) {}
export class fui_zombie extends blank([...pictures('n3 img_bar'), ...groups('group_anim')]) {}
export class fui_bullet_tail extends blank(pictures('bullet_tail')) {}
/**
 * Needs `fui_bullet_tail` above it, for the same reason as `fui_winRecords` needs its parts. The
 * tail comes first among the children.
 */
export class fui_bullet extends blank([{ k: 'comp', id: 'bullet_tail', of: fui_bullet_tail }, ...pictures('bullet')]) {}
export class fui_cpt_zombie_die extends blank([...pictures('n0'), ...texts('label_coin')]) {}
export class fui_hamste extends blank([...pictures('n3 img_bar'), ...texts('second'), ...pictures('milli')], {
  pages: { c1: [] },
}) {}
export class fui_Gesture extends blank([{ k: 'comp', id: 'tip', of: fui_tip }, ...pictures('n4')], {
  moves: { t0: [] },
}) {}
/**
 * The picture is 200 wide and centred in 440, which leaves (440 - 200) / 2 = 120 on each side. The
 * text is placed by its centre alone and has no width in its box.
 */
export class fui_Tips extends component({
  size: [440, 66],
  root: [
    { k: 'img', id: 'imgNotice', src: 'ui/counter', box: { cx: 0, cy: 0, w: 200, h: 66 } },
    { k: 'txt', id: 'txtNotice', size: 32, face: 'plain', box: { cx: 0, cy: -2 } },
  ],
  moves: { t0: [] },
}) {}

export class fui_winGuide extends blank([
  ...pictures('guide_circle guide_rect'),
  { k: 'comp', id: 'guide_tips', of: fui_guideTips },
]) {}
export class fui_guideFinger extends blank(pictures('guide_finger'), { moves: { t0: [] } }) {}
/**
 * The only class here whose children come from `later.pictures`. Its size is given, so it has 200
 * by 126 whatever they turn out to be.
 */
export class fui_extractText_bag extends component({
  size: [200, 126],
  root: [...later.pictures('n0 n5 exchange_text n2 doc_text n4 n8 tips_txt')],
  pages: { c1: [] },
}) {}

export class fui_cpt_win_head extends blank(pictures('n26 n27 n28 n30'), { moves: { t0: [] } }) {}
export class fui_cpt_head extends blank(pictures('n0')) {}
export class fui_star extends blank(pictures('n2 n3'), { pages: { c1: [] } }) {}
