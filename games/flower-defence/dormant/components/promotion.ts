import { component } from '#engine/layout/component';
import { fui_moreGame, fui_recommendBtn } from '../../pages/components/main-scene';
import { buttons, lists, pictures, texts } from '../../pages/components/nodes';
import { fui_btn_get } from '../../pages/components/shared';

// Try-play reward dialog

export class fui_winGuessReward extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n1', 'n2'),
    { k: 'comp', id: 'btn_get', of: fui_btn_get },
    ...pictures('ani_parent', 'png_Gem', 'n20'),
    ...texts('label_gem'),
    ...pictures('n11'),
  ],
}) {}

// Ranking window

export class fui_BtnRankShare extends component({
  size: [100, 100],
  root: [...pictures('n13', 'n14')],
}) {}

export class fui_BtnFriend extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n5', 'n3', 'n6')],
  pages: { c1: [] },
}) {}

export class fui_BtnArea extends component({
  size: [100, 100],
  root: [...pictures('n4', 'n5', 'n6', 'n7')],
  pages: { c1: [] },
}) {}

export class fui_rankItem extends component({
  size: [100, 100],
  root: [
    ...pictures('imgBg', 'imgRank'),
    ...texts('tfRank'),
    ...pictures('imgNameBg'),
    ...texts('tfName'),
    ...pictures('tfEarn', 'n22', 'imgHead'),
  ],
}) {}

export class fui_Rank extends component({
  size: [100, 100],
  root: [
    ...pictures('n21', 'n22', 'n24', 'n23'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'btnShare', of: fui_BtnRankShare },
    { k: 'comp', id: 'btnFriends', of: fui_BtnFriend },
    { k: 'comp', id: 'btnArea', of: fui_BtnArea },
    ...pictures('boxTittle'),
    { k: 'comp', id: 'listRank', of: fui_rankItem },
    ...pictures('selfRank', 'n20', 'rank_name', 'boxRank', 'n18'),
  ],
}) {}

// Authorisation window

export class fui_winGetAuthor extends component({
  size: [100, 100],
  root: [...pictures('n22', 'n27', 'n23', 'n24', 'n25', 'n26', 'n28')],
}) {}

// Recommendation drawer

export class fui_recommendItem extends component({
  size: [100, 100],
  root: [...texts('t_Name'), ...pictures('img_Icon', 'n1', 'redPoint')],
}) {}

export class fui_recommendComp extends component({
  size: [100, 100],
  root: [
    { k: 'comp', id: 'btn_Recommend', of: fui_recommendBtn },
    ...pictures('bg'),
    { k: 'comp', id: 'list_Recommend', of: fui_recommendItem },
    ...pictures('redPoint'),
  ],
  pages: { state: [] },
}) {}

export class fui_winRecommend extends component({
  size: [100, 100],
  root: [...pictures('bg'), { k: 'comp', id: 'RPanel', of: fui_recommendComp }],
  pages: { state: [] },
}) {}

// Full-screen recommendation page

export class fui_btn_Continue extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4')],
  pages: { button: [] },
}) {}

export class fui_recommend_min_Item extends component({
  size: [100, 100],
  root: [...pictures('gameIcon', 'n7')],
  pages: { state: [] },
}) {}

export class fui_recommend_max_Item extends component({
  size: [100, 100],
  root: [
    ...pictures('n6', 'n5', 'gameIcon', 'n4'),
    ...texts('t_Name'),
    ...pictures('head_icon_1', 'head_icon_2', 'head_icon_3'),
  ],
}) {}

export class fui_winRecommendMax extends component({
  size: [100, 100],
  root: [
    ...pictures('bg', 'n22', 'n23', 'n24', 'n28', 'n30'),
    { k: 'comp', id: 'minList', of: fui_recommend_min_Item },
    ...pictures('n27', 'n31', 'n32', 'n34'),
    { k: 'comp', id: 'maxList', of: fui_recommend_max_Item },
    { k: 'comp', id: 'btn_Continue', of: fui_btn_Continue },
    ...pictures('n33'),
  ],
}) {}

// Cross-promotion side views

export class fui_winTurnOut extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'moreGame', of: fui_moreGame }],
}) {}

export class fui_winTurnGroup extends component({
  size: [100, 100],
  root: [...lists('list')],
}) {}

export class fui_winTurnGroupB extends component({
  size: [100, 100],
  root: [...lists('list')],
}) {}

// Free-earn window

export class fui_btn_FreeGetAward extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n3')],
  pages: { button: [] },
}) {}

export class fui_btn_freeBeginGame extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2')],
  pages: { button: [] },
}) {}

export class fui_btn_FreeEarnTry extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n3', 'n4')],
  pages: { button: [] },
}) {}

export class fui_FreeEarnCell extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n11', 'img_game', 'n13'),
    ...texts('txtGameName'),
    ...pictures('n14'),
    { k: 'comp', id: 'go', of: fui_btn_FreeEarnTry },
    { k: 'comp', id: 'get', of: fui_btn_FreeGetAward },
    { k: 'comp', id: 'startGame', of: fui_btn_freeBeginGame },
    ...pictures('n5'),
    ...texts('txtGoldCost'),
    ...pictures('n17'),
  ],
}) {}

export class fui_FreeEarnForm extends component({
  size: [100, 100],
  root: [
    ...pictures('n12', 'n9', 'n13', 'n14', 'n10'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'list_game', of: fui_FreeEarnCell },
    ...pictures('n3'),
  ],
}) {}

// Collect window
