import { component } from '#engine/layout/component';
import { fui_moreGame, fui_recommendBtn } from '../../pages/components/main-scene';
import { buttons, later, lists, pictures, texts } from '../../pages/components/nodes';
import { fui_btn_take } from '../../pages/components/shared';
import { frame, gold, moment, onDark, rays } from '../../pages/pieces';

// Try-play reward dialog

/** Gems for having tried another game. There is nothing to choose. */
export class fui_winGuessReward extends component({
  size: [frame.width, frame.height],
  root: [
    moment(
      [
        ...rays('ani_parent', 'n1'),
        { k: 'img', id: 'n2', src: 'word/gain', whole: 'middle', box: { cx: 0, t: 10, w: 470, h: 150 } },
        { k: 'img', id: 'png_Gem', src: 'duozuanshi', whole: 'middle', box: { cx: 0, cy: 10, w: 330, h: 330 } },
        { k: 'txt', id: 'label_gem', size: 108, face: 'number', shine: gold, box: { cx: 0, cy: 250, w: 600 } },
        { k: 'txt', id: 'n20', text: '试玩奖励', size: 34, ...onDark, box: { cx: 0, cy: 336, w: 600 } },
      ],
      { b: 400 },
    ),
    // Above the strip of games from which it came.
    { k: 'comp', id: 'btn_get', of: fui_btn_take, box: { cx: 0, b: 236, w: 436, h: 148 } },
    ...later.pictures('n10', 'n11'),
  ],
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
