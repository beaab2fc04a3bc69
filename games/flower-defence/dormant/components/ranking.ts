import { component } from '#engine/layout/component';
import { buttons, pictures, texts } from '../../pages/components/nodes';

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
