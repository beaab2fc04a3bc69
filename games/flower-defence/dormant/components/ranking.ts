/*
 * Lays out a ranking page with two tabs, a share button and a row for the player, and a second
 * page that asks for leave to know the player. The layouts are plain data handed to `component`,
 * `page` and `skinned`; the classes add no methods or state. At a page width of 720 the insets
 * leave 720 - 16 - 80 - 16 = 608 for a row, which is the width of `fui_rankItem`. Five rows at a
 * pitch of 136 need 4 * 136 + 128 = 672 and so fit the list's 676.
 */
import { component } from '#engine/layout/component';
import { later, page, skinned } from '../../pages/components/nodes';
import { close, fill, onDark, panel, paper, print } from '../../pages/pieces';

/**
 * The box of `btnShare` in `fui_Rank` repeats 190 by 84, so a change of size touches both places.
 */
export class fui_BtnRankShare extends skinned({ skin: 'share', label: '分享', size: 34 }, [190, 84], 'n13 n14') {}

/** One of two sheets; on its first page it lies in front. */
const tab = <const T extends string, const I extends string>(text: T, rest: I) =>
  ({
    is: 'btn',
    size: [300, 76],
    root: [
      { k: 'img', id: 'n4', src: 'ui/tab', box: fill },
      { k: 'txt', id: 'n5', text, size: 36, box: { l: 16, r: 16, cy: 0 } },
      ...later.pictures('n6', rest),
    ],
    pages: { c1: [{}, { n4: { src: 'ui/tab-off' } }] },
  }) as const;

/**
 * The second page of `c1` changes only the picture of `n4`, so label and place stay put. Each tab
 * has a `c1` of its own, and a change of sheet has to set both.
 */
export class fui_BtnFriend extends component(tab('邻居', 'n3')) {}

/**
 * The const type parameters of `tab` keep the label and `n7` as literal types instead of plain
 * `string`.
 */
export class fui_BtnArea extends component(tab('大家', 'n7')) {}

/** One row of the ranking of all players. */
export class fui_rankItem extends component({
  size: [608, 128],
  root: [
    { k: 'img', id: 'imgBg', src: 'ui/row', box: fill },
    { k: 'img', id: 'imgRank', ghost: true, whole: 'middle', hidden: true, box: { l: 14, cy: -3, w: 80, h: 84 } },
    { k: 'txt', id: 'tfRank', size: 40, face: 'number', align: 'center', ...paper, box: { l: 14, cy: -3, w: 80 } },
    { k: 'img', id: 'n22', src: 'ui/well-2', ghost: true, box: { l: 104, t: 14, w: 92, h: 92 } },
    { k: 'img', id: 'imgHead', src: 'icon/player', ghost: true, whole: 'middle', box: { l: 111, t: 21, w: 78, h: 78 } },
    { k: 'txt', id: 'tfName', size: 32, align: 'left', ...print, box: { l: 214, cy: -3, w: 220 } },
    { k: 'txt', id: 'tfEarn', size: 32, ...paper, box: { r: 18, cy: -3, w: 148 } },
    ...later.pictures('imgNameBg'),
  ],
}) {}

/** Friends are drawn elsewhere, and laid over `boxRank`. It is as high as their panel with the player's own row. */
export class fui_Rank extends page([
  {
    ...panel({ title: '排名', height: 996, foot: 108 }, [
      { k: 'comp', id: 'btnFriends', of: fui_BtnFriend, box: { l: 48, t: 44, w: 300, h: 76 } },
      { k: 'comp', id: 'btnArea', of: fui_BtnArea, box: { r: 48, t: 44, w: 300, h: 76 } },
      {
        k: 'grp',
        id: 'boxRank',
        box: { l: 40, r: 40, t: 124, h: 817 },
        kids: [
          { k: 'list', id: 'listRank', pitch: 136, box: { l: 8, r: 8, t: 0, h: 676 } },
          { k: 'comp', id: 'selfRank', of: fui_rankItem, hidden: true, box: { l: 8, r: 8, b: 0, h: 128 } },
        ],
      },
    ]),
    box: { l: 8, r: 8, t: 176, b: 108, h: 996 },
  },
  close('btn_close'),
  { k: 'comp', id: 'btnShare', of: fui_BtnRankShare, box: { r: 40, b: 14, w: 190, h: 84 } },
  ...later.pictures('n21 n22 n24 n23 boxTittle n20 rank_name n18'),
]) {}

/** The host asks whether the game may know the player. */
export class fui_winGetAuthor extends page([
  { k: 'img', id: 'n22', src: 'icon/player', whole: 'middle', box: { cx: 0, cy: -110, w: 160, h: 160 } },
  {
    k: 'txt',
    id: 'n27',
    text: '让花园认识你，就能看到大家的排名',
    size: 38,
    ...onDark,
    box: { cx: 0, cy: 40, w: 640 },
  },
  { k: 'txt', id: 'n23', text: '点一下离开', size: 30, ...onDark, box: { cx: 0, cy: 110, w: 640 } },
  ...later.pictures('n24 n25 n26 n28'),
]) {}
