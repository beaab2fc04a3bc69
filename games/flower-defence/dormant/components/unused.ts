import { component } from '#engine/layout/component';
import { fui_guideTips, fui_tip } from '../../pages/components/board';
import { buttons, groups, later, lists, pictures, texts } from '../../pages/components/nodes';

// Components that no code creates or reaches

export class fui_btn_diamond extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

export class fui_btn_exchange_gold extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

export class fui_btn_Invitation extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_OnlySet extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1')],
  pages: { button: [] },
}) {}

export class fui_btn_freeget extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n6', 'n7'), ...texts('label_text')],
  pages: { button: [] },
}) {}

export class fui_btn_plant_red extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
  moves: { t0: [] },
}) {}

export class fui_btn_remove extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_btn_spin extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n5', 'n0', 'n3', 'n4')],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

export class fui_btn_turntoboss extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('aniGroup', 'n1')],
}) {}

export class fui_signout extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
  pages: { button: [] },
}) {}

// Components that no code creates

export class fui_grid extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2', 'n4', 'n5', 'n6', 'type')],
  pages: { state: [] },
}) {}

export class fui_map extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_Component2 extends component({
  size: [100, 100],
  root: [...pictures('n8', 'n9', 'n10')],
  pages: { state: [] },
}) {}

export class fui_Component4 extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

export class fui_enemy extends component({
  size: [100, 100],
  root: [...pictures('monsterBody', 'n1')],
  pages: { state: [] },
}) {}

export class fui_foxComp extends component({
  size: [100, 100],
  root: [...pictures('hand', 'n22', 'n24', 'n25', 'n26')],
  moves: { t0: [] },
}) {}

export class fui_cpt_plant_head extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_guideRecommend extends component({
  size: [100, 100],
  root: [...pictures('n9', 'n5', 'n7', 'n6'), ...lists('list_Recommend'), ...pictures('n8')],
}) {}

export class fui_btn_boss_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

export class fui_btn_get_hamset extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n5')],
}) {}

export class fui_btn_video_LevelUp extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2', 'n3')],
  pages: { state: [] },
}) {}

export class fui_btn_video_Use extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2', 'n3')],
  pages: { state: [] },
}) {}

export class fui_btn_win_close extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n0')],
}) {}

// Components that no code creates or reaches

export class fui_btn_invest1 extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n5', 'n0', 'n3', 'n1')],
  pages: { c1: [] },
}) {}

export class fui_btn_invest_gem extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_wait extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_canget extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2')],
  pages: { button: [] },
}) {}

export class fui_btn_can extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_invest_Cannot extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
  pages: { button: [] },
}) {}

export class fui_btn_luckbox_free extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2')],
}) {}

export class fui_btn_luckbox_continue extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_btn_bankHelp extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_btn_bank_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2')],
}) {}

export class fui_cptLeaveCoin extends component({
  size: [100, 100],
  root: [
    ...pictures('n65', 'n24', 'n52', 'n53', 'n44', 'png_Coin'),
    ...buttons('btn_getByAD', 'btn_x'),
    ...pictures('n55', 'n22'),
    ...texts('t_num', 't_timeDesc'),
    ...pictures('n59', 'n61', 'n62', 'n63', 'n64'),
  ],
}) {}

export class fui_getLeaveCoin extends component({
  size: [100, 100],
  root: [...pictures('n56', 'cpt', 'n57')],
  moves: { t0: [], t1: [] },
}) {}

export class fui_btn_off_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n2')],
}) {}

export class fui_gmbutton extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_recordsItem extends component({
  size: [100, 100],
  root: [...pictures('n26', 'imgHead', 'n27', 'tfEarn')],
}) {}

export class fui_btn_flaunt extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n5')],
}) {}

export class fui_winRecords extends component({
  size: [100, 100],
  root: [
    ...pictures('n63', 'n78', 'n79'),
    { k: 'comp', id: 'recordsItem', of: fui_recordsItem },
    ...pictures('n73', 'n83', 'n74'),
    ...lists('listRank'),
    ...pictures('boxRank'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'btn_flaunt', of: fui_btn_flaunt },
    ...pictures('n48'),
  ],
}) {}

export class fui_winRedInfo extends component({
  size: [100, 100],
  root: [
    ...pictures('n9', 'n0', 'n1'),
    ...buttons('btn_close', 'btn_know'),
    ...pictures('n4'),
    ...buttons('btn_wel'),
    ...pictures('n10'),
  ],
}) {}

export class fui_btn_redinfo_know extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_btn_record extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3')],
  pages: { button: [] },
}) {}

export class fui_btn_bd_getaward extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n5', 'n7')],
  pages: { button: [], state: [] },
}) {}

export class fui_btn_lottery_phone_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_btn_gem_share extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n6'), ...texts('label_text')],
  pages: { button: [] },
}) {}

export class fui_btn_notice_ok extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

// Components that no code creates

export class fui_winFriend extends component({
  size: [100, 100],
  root: [...pictures('friendForm')],
}) {}

export class fui_friendForm extends component({
  size: [100, 100],
  root: [
    ...pictures('n21', 'n24', 'n23', 'n22', 'n25'),
    ...buttons('btn_close'),
    ...lists('listRank'),
    ...pictures('n18'),
  ],
}) {}

export class fui_friendItem extends component({
  size: [100, 100],
  root: [...pictures('imgBg', 'tfName', 'tfEarn', 'imgHead', 'n22', 'n26')],
}) {}

export class fui_rankingItem extends component({
  size: [100, 100],
  root: [...pictures('imgBg', 'tfRank', 'tfName', 'tfEarn', 'imgHead', 'n22')],
}) {}

export class fui_winRecommendSignOut extends component({
  size: [100, 100],
  root: [...pictures('bg', 'n22', 'n37'), ...buttons('btn_back_1'), ...pictures('maxList', 'n33')],
}) {}

export class fui_recommend_sign_Item extends component({
  size: [100, 100],
  root: [...pictures('gameIcon', 'n4'), ...texts('t_Name', 't_Count')],
}) {}

export class fui_btn_back_1 extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
  pages: { button: [] },
}) {}

export class fui_recommend extends component({
  size: [100, 100],
  root: [...pictures('n5', 'n7', 'n6'), ...lists('list_Recommend'), ...pictures('n8')],
}) {}

export class fui_recommend_Item extends component({
  size: [100, 100],
  root: [...pictures('n6', 'n5', 'img_Icon', 'n4'), ...texts('t_Name')],
}) {}

export class fui_gameunit extends component({
  size: [100, 100],
  root: [...pictures('imgHead'), ...texts('txtName')],
}) {}

export class fui_winGetCards extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n1', 'n2', 'n22'),
    ...buttons('btn_cards'),
    ...pictures('card'),
    ...texts('txt_doc'),
    ...pictures('n11'),
  ],
  moves: { t1: [] },
}) {}

export class fui_btn_gardenOK extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_plant extends component({
  size: [100, 100],
  root: [...groups('potSkeComp'), ...texts('label_level'), ...groups('group_anim')],
}) {}

export class fui_zombie extends component({
  size: [100, 100],
  root: [...pictures('n3', 'img_bar'), ...groups('group_anim')],
}) {}

export class fui_bullet_tail extends component({
  size: [100, 100],
  root: [...pictures('bullet_tail')],
}) {}

export class fui_bullet extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'bullet_tail', of: fui_bullet_tail }, ...pictures('bullet')],
}) {}

export class fui_cpt_zombie_die extends component({
  size: [100, 100],
  root: [...pictures('n0'), ...texts('label_coin')],
}) {}

export class fui_hamste extends component({
  size: [100, 100],
  root: [...pictures('n3', 'img_bar'), ...texts('second'), ...pictures('milli')],
  pages: { c1: [] },
}) {}

export class fui_Gesture extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'tip', of: fui_tip }, ...pictures('n4')],
  moves: { t0: [] },
}) {}

export class fui_Tips extends component({
  size: [440, 66],
  root: [
    { k: 'img', id: 'imgNotice', src: 'ui/counter', box: { cx: 0, cy: 0, w: 200, h: 66 } },
    { k: 'txt', id: 'txtNotice', size: 32, face: 'plain', box: { cx: 0, cy: -2 } },
  ],
  moves: { t0: [] },
}) {}

export class fui_winGuide extends component({
  size: [100, 100],
  root: [...pictures('guide_circle', 'guide_rect'), { k: 'comp', id: 'guide_tips', of: fui_guideTips }],
}) {}

export class fui_guideFinger extends component({
  size: [100, 100],
  root: [...pictures('guide_finger')],
  moves: { t0: [] },
}) {}

export class fui_extractText_bag extends component({
  size: [200, 126],
  root: [...later.pictures('n0', 'n5', 'exchange_text', 'n2', 'doc_text', 'n4', 'n8', 'tips_txt')],
  pages: { c1: [] },
}) {}

export class fui_cpt_win_head extends component({
  size: [100, 100],
  root: [...pictures('n26', 'n27', 'n28', 'n30')],
  moves: { t0: [] },
}) {}

export class fui_cpt_head extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_star extends component({
  size: [100, 100],
  root: [...pictures('n2', 'n3')],
  pages: { c1: [] },
}) {}
