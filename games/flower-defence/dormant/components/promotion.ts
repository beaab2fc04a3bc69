/*
 * Lays out the places where other games are offered: a reward for having tried one, a drawer that
 * slides in from the left, a full page of games, and a list of games that pay gems. Small parts
 * come before the windows that hold them, because an "of" is read while the module loads. The
 * lists give only pitch and columns, not the class of their items, so the item sizes here and the
 * pitches have to be kept in step by hand. The drawer moves by its state page, while the paying
 * cell has no pages and leaves the choice of button to the code that fills it.
 */
import { component } from '#engine/layout/component';
import { fui_moreGame } from '../../pages/components/main-scene';
import { blank, later, lists, page, skinned } from '../../pages/components/nodes';
import { fui_btn_take } from '../../pages/components/shared';
import { close, fill, frame, gold, mainBox, moment, onDark, panel, paper, print, rays } from '../../pages/pieces';

/** Gems for having tried another game. There is nothing to choose. */
export class fui_winGuessReward extends page([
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
  ...later.pictures('n10 n11'),
]) {}

/** The drawer's handle. */
export class fui_recommendBtn extends component({
  is: 'btn',
  size: [84, 120],
  root: [
    { k: 'img', id: 'n1', src: 'ui/sign', ghost: true, box: fill },
    { k: 'img', id: 'n0', src: 'icon/gift', ghost: true, whole: 'middle', box: { l: 16, r: 8, cy: -2, h: 68 } },
  ],
  pages: { button: [] },
}) {}

/**
 * At 176 high it fits the 190 pitch of list_Recommend with 14 to spare. The dot starts hidden and
 * stands 6 above the top edge, so clipping the item to its size would cut it.
 */
export class fui_recommendItem extends component({
  is: 'btn',
  size: [150, 176],
  root: [
    { k: 'img', id: 'n1', src: 'ui/well', ghost: true, box: { cx: 0, t: 0, w: 128, h: 128 } },
    { k: 'img', id: 'img_Icon', ghost: true, whole: 'middle', box: { cx: 0, t: 10, w: 108, h: 108 } },
    { k: 'txt', id: 't_Name', size: 26, ...print, box: { cx: 0, b: 6, w: 148 } },
    { k: 'img', id: 'redPoint', src: 'ui/dot', hidden: true, ghost: true, box: { r: 2, t: -6, w: 36, h: 36 } },
  ],
}) {}

/** The handle is always there; the list slides out with it. */
export class fui_recommendComp extends component({
  size: [580, 640],
  root: [
    { k: 'img', id: 'bg', src: 'ui/panel', touch: true, box: { l: 0, r: 66, t: 0, b: 0 } },
    { k: 'txt', id: 'title', text: '更多好玩', size: 44, box: { l: 0, r: 66, t: 42 } },
    { k: 'list', id: 'list_Recommend', pitch: 190, columns: 3, box: { l: 40, r: 100, t: 112, b: 44 } },
    { k: 'comp', id: 'btn_Recommend', of: fui_recommendBtn, box: { r: 0, cy: 0, w: 84, h: 120 } },
    { k: 'img', id: 'redPoint', src: 'ui/dot', ghost: true, box: { r: -6, cy: -56, w: 36, h: 36 } },
  ],
  pages: { state: [] },
}) {}

/**
 * Closed, the drawer lies at -514 and is 580 wide, so 66 units stay in view. That is the same 66
 * by which the panel picture stops short of the drawer's right edge, so the panel is just out of
 * sight and the handle remains. Open, it moves to -10, and the dark ground appears behind it. A
 * change to the drawer's width or to that 66 needs a new closed position.
 */
export class fui_winRecommend extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'img', id: 'bg', src: 'ui/dark', alpha: 0.6, hidden: true, touch: true, box: fill },
    { k: 'comp', id: 'RPanel', of: fui_recommendComp, box: { l: -514, cy: 0, w: 580, h: 640 } },
  ],
  pages: { state: [{}, { bg: { hidden: false }, RPanel: { box: { l: -10, cy: 0, w: 580, h: 640 } } }] },
}) {}

/**
 * As wide as the mainBox(440) that holds it on the full page of games.
 */
export class fui_btn_Continue extends skinned({ skin: 'gold', label: '继续游戏', size: 56 }, [440, 148], 'n3 n4', {
  button: [],
}) {}

/**
 * The picture is 100 wide in a well of 120, which leaves a rim of 10 on each side. The height of
 * 130 equals both the pitch and the height of minList, so that list shows exactly one row.
 */
export class fui_recommend_min_Item extends component({
  is: 'btn',
  size: [130, 130],
  root: [
    { k: 'img', id: 'n7', src: 'ui/well', ghost: true, box: { cx: 0, cy: 0, w: 120, h: 120 } },
    { k: 'img', id: 'gameIcon', ghost: true, whole: 'middle', box: { cx: 0, cy: 0, w: 100, h: 100 } },
  ],
  pages: { state: [] },
}) {}

/** Another game: its picture, and what it is called. */
export class fui_recommend_max_Item extends component({
  is: 'btn',
  size: [300, 286],
  root: [
    { k: 'img', id: 'n6', src: 'ui/row', ghost: true, box: fill },
    { k: 'img', id: 'n5', src: 'ui/well-2', ghost: true, box: { cx: 0, t: 22, w: 180, h: 180 } },
    { k: 'img', id: 'gameIcon', ghost: true, whole: 'middle', box: { cx: 0, t: 36, w: 152, h: 152 } },
    { k: 'txt', id: 't_Name', size: 36, ...paper, box: { cx: 0, b: 26, w: 270 } },
    ...later.pictures('n4 head_icon_1 head_icon_2 head_icon_3'),
  ],
}) {}

/**
 * The small list ends at 62 + 130 = 192 and the large one starts at 204, so moving or growing the
 * first means moving the second. The large pitch of 300 leaves 14 under tiles 286 high. There is
 * no close button here as on the gem page; btn_Continue is the way on. The dark ground comes first
 * in the tree so that the panel and button lie over it.
 */
export class fui_winRecommendMax extends page([
  { k: 'img', id: 'bg', src: 'ui/dark', touch: true, box: fill },
  panel({ title: '更多好玩', guest: 'jogger', foot: frame.main + 100 }, [
    { k: 'list', id: 'minList', pitch: 130, columns: 4, box: { l: 44, r: 44, t: 62, h: 130 } },
    { k: 'list', id: 'maxList', pitch: 300, columns: 2, box: { l: 44, r: 44, t: 204, b: 54 } },
  ]),
  { k: 'comp', id: 'btn_Continue', of: fui_btn_Continue, box: mainBox(440) },
  ...later.pictures('n22 n23 n24 n28 n30 n27 n31 n32 n34 n33'),
]) {}

/**
 * Gives the main scene's fui_moreGame the id moreGame, with no box of its own.
 */
export class fui_winTurnOut extends blank([{ k: 'comp', id: 'moreGame', of: fui_moreGame }]) {}

/**
 * Has the same content as fui_winTurnGroupB, but they are separate classes, so a change to one
 * does not reach the other.
 */
export class fui_winTurnGroup extends blank(lists('list')) {}

export class fui_winTurnGroupB extends blank(lists('list')) {}

/**
 * The one place for all three buttons of a paying cell. In a cell 608 wide it starts at 608 - 14 -
 * 176 = 418, which is 14 past the end of the game's name at 404. The width and height repeat the
 * size of the three button classes below.
 */
const action = { r: 14, cy: -4, w: 176, h: 100 } as const;

/**
 * Stands in the cell as get. The three buttons share one box and none starts hidden, so the code
 * that fills a cell has to leave just one of them visible.
 */
export class fui_btn_FreeGetAward extends skinned({ skin: 'green', label: '领取', size: 44 }, [176, 100], 'n0 n3', {
  button: [],
}) {}

/**
 * Stands in the cell as startGame, not as go, although its label is the one that says to go and
 * play.
 */
export class fui_btn_freeBeginGame extends skinned({ skin: 'quiet', label: '去玩', size: 38 }, [176, 100], 'n0 n2', {
  button: [],
}) {}

/**
 * Stands in the cell as go: the offer to try the game, in the gold skin that sets it apart from
 * the other two.
 */
export class fui_btn_FreeEarnTry extends skinned({ skin: 'gold', label: '试玩', size: 44 }, [176, 100], 'n0 n3 n4', {
  button: [],
}) {}

/** A game that pays for being tried. */
export class fui_FreeEarnCell extends component({
  size: [608, 160],
  root: [
    { k: 'img', id: 'n0', src: 'ui/row', box: fill },
    { k: 'img', id: 'n11', src: 'ui/well-2', ghost: true, box: { l: 14, t: 14, w: 122, h: 124 } },
    { k: 'img', id: 'img_game', ghost: true, whole: 'middle', box: { l: 24, t: 24, w: 102, h: 102 } },
    { k: 'txt', id: 'txtGameName', size: 34, align: 'left', ...paper, box: { l: 154, t: 24, w: 250 } },
    { k: 'img', id: 'n5', src: 'icon/diamond', ghost: true, box: { l: 152, t: 80, w: 48, h: 48 } },
    { k: 'txt', id: 'txtGoldCost', size: 36, face: 'number', align: 'left', ...paper, box: { l: 208, t: 82, w: 190 } },
    { k: 'comp', id: 'go', of: fui_btn_FreeEarnTry, box: action },
    { k: 'comp', id: 'get', of: fui_btn_FreeGetAward, box: action },
    { k: 'comp', id: 'startGame', of: fui_btn_freeBeginGame, box: action },
    ...later.pictures('n13 n14 n17'),
  ],
}) {}

/**
 * The list starts at 108 to clear the line of text at 58. Its pitch of 168 leaves 8 between cells
 * 160 high. The 15 seconds are just words in that line; no timing hangs on them here, so a new
 * trial length has to be changed in the text as well.
 */
export class fui_FreeEarnForm extends page([
  panel({ title: '免费钻石', guest: 'swimmer', height: 900 }, [
    { k: 'txt', id: 'n3', text: '试玩15秒，回来领钻石', size: 30, ...print, box: { cx: 0, t: 58, w: 580 } },
    { k: 'list', id: 'list_game', pitch: 168, box: { l: 48, r: 48, t: 108, b: 54 } },
  ]),
  close('btn_close'),
  ...later.pictures('n12 n9 n13 n14 n10'),
]) {}
