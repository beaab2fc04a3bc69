/*
 * Lays out what surrounds the playing board, almost wholly as data: a `root` lists parts from back
 * to front, and `pages` lists what changes when a controller turns to another page. Makers from
 * `./nodes` give related buttons the same size, name and red point. The gift and the gear handle
 * their own folding through `state.page`; for the other parts a caller finds them by id in the
 * scene, unhides them and turns their pages. The gift's card exists twice, inside the gift and
 * again in the scene, and both copies take their places from `CARD` and `onCardAt`.
 */
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import type { Controller } from '#engine/layout/controller';
import { onTouch } from '#engine/touch/touch';
import { sides } from '../main/sides';
import { fill } from '../pieces';
import { fui_cpt_marquee } from './marquee';
import { blank, blankButton, dot, each, later, line, pictures, place, round, texts, token, wooden } from './nodes';
import { fui_btn_shop } from './shared';

/** Where the middles of the figure's characters stand: the fourth is a point, and takes less room. */
const DIGITS = [-31, -18, -5, 4, 13, 26];
/**
 * Makes the part for one character, counted from 0; `each` adds the id. Place 3, the point, lands
 * at 4, which is 9 from each neighbour, where the other characters stand 13 apart. The boxes are
 * 26 wide and overlap, so the middles alone set the spacing. `DIGITS` needs an entry for each name
 * passed to `each`, or `cx` becomes undefined.
 */
const digit = (place: number) =>
  ({ k: 'txt', size: 23, face: 'number', ghost: true, box: { cx: DIGITS[place]!, t: 44, w: 26, h: 28 } }) as const;

/** The ledger of the flower shop, with the day's figure on it. */
export class fui_btn_bonus_ex extends component({
  is: 'btn',
  size: [90, 98],
  root: [
    ...token('n0', 'n1', 'icon/ledger', 'words', '账本', true),
    ...each('money_0 money_1 money_2 money_3 money_4 money_5', digit),
    ...later.pictures('n2'),
  ],
}) {}

/** Asks for a video: then the zombie with the treasure comes. */
export class fui_btn_immediately extends component({
  is: 'btn',
  size: [176, 84],
  root: [
    { k: 'img', id: 'n0', src: 'ui/button-video', box: { l: 0, r: 0, t: 0, b: 0 } },
    // In two lines beside the film.
    { k: 'txt', id: 'n1', text: '立即挑战', size: 28, wrap: true, box: { l: 98, r: 14, cy: -4, h: 74 } },
    ...later.pictures('n2 n3 n5 n7'),
  ],
  pages: { button: [{}, { n0: { src: 'ui/button-video-down' } }] },
}) {}

/**
 * The fill starts empty and lies inside the frame, 6 in at the sides and 7 above and below, which
 * leaves 136 by 24 of the 148 by 38. The count comes last in `root`, so it stays readable over the
 * fill.
 */
export class fui_treasureBar extends component({
  size: [148, 38],
  root: [
    { k: 'img', id: 'n0', src: 'ui/bar-small', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'bar', id: 'bar', src: 'ui/fill-gold', value: 0, box: { l: 6, r: 6, t: 7, b: 7 } },
    { k: 'num', id: 'count', size: 26, align: 'center', box: { l: 0, r: 0, cy: -2 } },
  ],
}) {}

/** How many more must fall until the treasure zombie comes. It stands on the grass below the house. */
export class fui_treasure_Tips extends component({
  size: [184, 184],
  root: [
    {
      k: 'img',
      id: 'n4',
      src: 'ui/sign',
      hidden: true,
      box: { l: 0, r: 0, t: 26, b: 0 },
      kids: [
        { k: 'img', id: 'n3', src: 'icon/icon4', ghost: true, box: { cx: 0, t: -46, w: 86, h: 86 } },
        { k: 'txt', id: 'n5', text: '宝藏僵尸来了', size: 25, face: 'plain', box: { cx: 0, t: 37, w: 166, h: 34 } },
        { k: 'comp', id: 'btn_immediately', of: fui_btn_immediately, box: { cx: 0, t: 70, w: 176, h: 84 } },
        {
          k: 'comp',
          id: 'treasureBar',
          of: fui_treasureBar,
          hidden: true,
          ghost: true,
          box: { cx: 0, t: 84, w: 148, h: 38 },
        },
        { k: 'btn', id: 'leave', skin: 'close', box: { r: -8, t: -22, w: 52, h: 52 } },
      ],
    },
    ...later.pictures('n6 n10 n11 n7'),
  ],
  pages: { c1: [{}, { n4: { hidden: false } }] },
  moves: { t0: [], t2: [], t3: [] },
}) {}

/**
 * Its one picture has neither source nor box here, so whoever shows it must supply both.
 */
export class fui_timeRewardProgress extends blank(pictures('bar')) {}

/**
 * The order of the parts is the drawing order: the amount and the progress lie over `n2` and `n3`,
 * and `n6` covers them all. The scene marks the whole component `later`, so it takes no room at
 * the start.
 */
export class fui_TimeRewardCompInMain extends component({
  size: [100, 100],
  root: [
    ...pictures('n2 n3'),
    ...texts('t_Coin'),
    { k: 'comp', id: 'progress', of: fui_timeRewardProgress },
    ...pictures('n6'),
  ],
}) {}

/**
 * Naming a `dot` also gives the button its `c1`: page 0 leaves the red point hidden, page 1 shows
 * it. The last argument of `token` is for white cards: the name gets the paper look and sits at
 * -15 instead of -5.
 */
export class fui_btn_collection extends round(token('petals', 'n60', 'icon/favourite', 'n63', '收藏', true), {
  dot: 'n65',
}) {}

/**
 * Built with `component` because `round` accepts no pages beyond the `c1` of its red point, and
 * this one declares `button`. It is used twice: as `btn_demo` on the gift's card, and as
 * `btn_freeDiamond` in the scene, where it is marked `later`.
 */
export class fui_btn_freeDiamond extends component({
  is: 'btn',
  size: [90, 98],
  root: [...token('petals', 'n0', 'icon/diamond', 'n1', '送钻石', true), ...later.pictures('touchArea n4')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

/** The card of the gift: two rows of places to go, the lower one a little shorter. */
const CARD = { w: 468, h: 290, pitch: 108, line: 122 } as const;
/**
 * Gives the box of a place on the card, with `cx` counted from the card's middle. The upper row is
 * centred for four columns, so column 0 stands at (0 - 1.5) * 108 = -162 and column 3 at 162. The
 * lower row is centred for three: -108, 0 and 108. Row 1 begins at 26 + 122 = 148. A fifth column
 * above or a fourth below would leave the row off centre and run past the card's edge.
 */
const onCardAt = (column: number, row: number) =>
  ({ cx: (column - (row === 0 ? 1.5 : 1)) * CARD.pitch, t: 26 + row * CARD.line, w: 90, h: 98 }) as const;

/** A gift that unfolds what isn't needed every minute. A tap beside it folds it again. */
export class fui_setCompInMain extends component({
  size: [90, 98],
  root: [
    { k: 'grp', id: 'bg', hidden: true, touch: true, box: { l: -700, t: -1700, w: 1500, h: 2200 } },
    { k: 'btn', id: 'setBtn', box: fill, kids: [...token('n15', 'n7', 'icon/gift', 'n16', '更多'), dot('mark')] },
    {
      k: 'img',
      id: 'group_set',
      src: 'ui/row',
      hidden: true,
      touch: true,
      box: { r: -8, b: 116, w: CARD.w, h: CARD.h },
      kids: [
        { k: 'comp', id: 'btn_collection', of: fui_btn_collection, box: onCardAt(1, 1) },
        { k: 'comp', id: 'btn_demo', of: fui_btn_freeDiamond, box: onCardAt(2, 1) },
      ],
    },
    ...later.buttons('btn_sign'),
  ],
  pages: { state: [{}, { bg: { hidden: false }, group_set: { hidden: false } }], c2: [] },
}) {
  /**
   * Wires the folding once, at creation. `super` has to run first, since `setBtn`, `bg` and
   * `state` belong to the base class and `this` can't be used before it.
   */
  constructor(engine: Engine) {
    super(engine);
    // Flips the page: 1 - 0 opens the card, 1 - 1 closes it. This holds as long as `state` has
    // just the pages 0 and 1.
    this.setBtn.onTap(() => this.turn(1 - this.state.page));
    // `bg` reaches far beyond the button: from the button's left edge at 612 on the stage it runs
    // from -88 to 1412, past both sides. It comes first in `root`, so the button and the card lie
    // above it and a press beside them lands on it. Pressing always goes to page 0, so a repeated
    // press does no harm.
    onTouch(this.bg, { press: () => this.turn(0) });
  }

  /**
   * Page 1 shows `bg` and `group_set` together and page 0 hides both, so the sheet that catches
   * presses is there just while the card is open. The scene's own `card` is a neighbour of this
   * component, not a child, so no page in here reaches it.
   */
  private turn(page: number): void {
    this.state.page = page;
  }
}

/**
 * Its pictures have no look yet, and both `button` and `t0` are declared without content: callers
 * find them by name, but they change nothing here.
 */
export class fui_btn_recommendBtn extends blankButton(pictures('n1 n2 n3'), {
  pages: { button: [] },
  moves: { t0: [] },
}) {}

/**
 * Made with `blank`, so unlike its neighbours it isn't declared as a button.
 */
export class fui_moreGame extends blank(pictures('gameIcon n7'), { moves: { t0: [] } }) {}

/**
 * `c1` is declared without changes, so turning it alters no part of this button.
 */
export class fui_btn_rank extends blankButton(pictures('n3 n1 n2 n4'), { pages: { c1: [] } }) {}

/** One wave: a bud, which blooms while its wave runs. */
export class fui_level_item extends component({
  size: [50, 50],
  root: [
    { k: 'img', id: 'bg_1', src: 'ui/wave', box: { cx: 0, cy: 2, w: 36, h: 36 } },
    { k: 'img', id: 'bg_2', src: 'ui/wave-on', hidden: true, box: { cx: 0, cy: 0, w: 48, h: 48 } },
    ...later.pictures('n6'),
  ],
  pages: { c1: [{}, { bg_1: { hidden: true }, bg_2: { hidden: false } }] },
}) {}

/** The road of a level, and the boss at its end. Each wave before it has a bud. */
const road = [
  { k: 'img', src: 'ui/bar-small', box: { l: 0, r: 40, cy: -4, h: 20 } },
  { k: 'img', src: 'icon/boss', box: { r: 0, cy: -8, w: 70, h: 70 } },
] as const;

/**
 * The width the buds share, out of 208 for the whole component. The rest is left to the boss,
 * whose picture takes the last 70 and begins at 138, so the outermost bud may lie slightly over
 * it.
 */
const ROAD = 146;
/**
 * Builds the description of a level from the names of its waves, parted by single spaces. The boss
 * isn't among the names, so a level of three waves passes two. The `const` type parameters keep
 * the names as literals, which lets `component` type each bud by its own id.
 */
const level = <const W extends string, const R extends string>(waves: W, rest: R) => {
  const { length } = waves.split(' ');
  // Cuts the road into equal slices and puts a bud in the middle of its slice; the 25 is half a
  // bud's width and turns that middle into a left edge. With two waves, place 0 gives 0.5 * 146 /
  // 2 - 25 = 11.5 and place 1 gives 84.5.
  const wave = (place: number) =>
    ({
      k: 'comp',
      of: fui_level_item,
      box: { l: ((place + 0.5) * ROAD) / length - 25, cy: -5, w: 50, h: 50 },
    }) as const;
  // The road comes before the buds, so that they are drawn on top of the bar and of the boss where
  // they meet.
  return {
    size: [208, 60],
    root: [...road, ...each(waves, wave), ...later.pictures(rest)],
    moves: { t0: [] },
  } as const;
};

/**
 * Two buds and the boss. The `leve_3` among its names is a picture in here, not the component of
 * that id in `fui_cpt_level`.
 */
export class fui_leve_3 extends component(level('level_item_0 level_item_1', 'n32 leve_3')) {}
/**
 * Three buds, with left edges at about -0.7, 48 and 96.7.
 */
export class fui_leve_4 extends component(level('level_item_0 level_item_1 level_item_2', 'n26 leve_4')) {}
/**
 * Four buds, 36.5 apart. Their 50 wide boxes overlap, but a closed bud is 36 wide and just fits
 * beside the next. A fifth bud would make the closed ones overlap too.
 */
export class fui_leve_5 extends component(level('level_item_0 level_item_1 level_item_2 level_item_3', 'n16 leve_5')) {}

/** The waves of a level: three, four or five. */
export class fui_cpt_level extends component({
  size: [300, 60],
  root: [
    { k: 'img', src: 'ui/sign', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'comp', id: 'leve_3', of: fui_leve_3, box: { l: 92, r: 0, t: 0, b: 0 } },
    { k: 'comp', id: 'leve_4', of: fui_leve_4, hidden: true, box: { l: 92, r: 0, t: 0, b: 0 } },
    { k: 'comp', id: 'leve_5', of: fui_leve_5, hidden: true, box: { l: 92, r: 0, t: 0, b: 0 } },
  ],
  pages: {
    c1: [
      {},
      { leve_3: { hidden: true }, leve_4: { hidden: false } },
      { leve_3: { hidden: true }, leve_5: { hidden: false } },
    ],
  },
}) {}

/**
 * Page 1 of `c1` shows the red point `n7`. The size equals the slot that `fui_btn_setting` gives
 * it in its column, so change both together.
 */
export class fui_btn_sign extends component({
  is: 'btn',
  size: [204, 84],
  root: [...line('n8', 'icon/calendar', 'n9', '签到'), dot('n7')],
  pages: { button: [], c1: [{}, { n7: { hidden: false } }] },
}) {}

/**
 * The petals are 92 wide on a button of 88 and stand out by 2 on each side. The `state` in here
 * holds no changes: folding is done by the `state` of `fui_btn_setting`, which has the same name
 * but is a separate controller.
 */
export class fui_btn_set extends component({
  is: 'btn',
  size: [88, 88],
  root: [
    { k: 'img', id: 'n2', src: 'ui/petals', box: { cx: 0, cy: 0, w: 92, h: 92 } },
    { k: 'img', id: 'n4', src: 'icon/gear', box: { cx: 0, cy: 0, w: 70, h: 70 } },
    ...later.pictures('n5 n6'),
  ],
  pages: { state: [] },
}) {}

/** A gear that unfolds sign-in and sound above it. A tap beside them folds them again. */
export class fui_btn_setting extends component({
  size: [88, 88],
  root: [
    { k: 'grp', id: 'bg', hidden: true, touch: true, box: { l: -700, t: -1700, w: 1500, h: 2200 } },
    { k: 'comp', id: 'btn_Set', of: fui_btn_set, box: { l: 0, r: 0, t: 0, b: 0 } },
    dot('red'),
    {
      k: 'col',
      id: 'unfolded',
      gap: 6,
      hidden: true,
      box: { l: 0, b: 96, w: 204 },
      kids: [
        { k: 'comp', id: 'btn_sign', of: fui_btn_sign, box: { w: 204, h: 84 } },
        { k: 'btn', id: 'btn_Sound', box: { w: 204, h: 84 }, kids: line('n16', 'icon/sound', 'n22', '声音') },
      ],
    },
    ...later.buttons('btn_Set1'),
    ...later.pictures('n17 n18'),
  ],
  pages: { state: [{}, { bg: { hidden: false }, unfolded: { hidden: false } }] },
}) {
  /**
   * The parts exist once `super` has returned, so the handlers are attached after it. Just the
   * folding is wired here; sign-in and sound get no handler from this class.
   */
  constructor(engine: Engine) {
    super(engine);
    // The gear both opens and closes, by flipping between page 0 and page 1.
    onTouch(this.btn_Set, { tap: () => this.turn(1 - this.state.page) });
    // Lies below the gear and the column, being first in `root`, and closes on the press itself.
    // It goes to page 0 outright, where a flip could open the menu again.
    onTouch(this.bg, { press: () => this.turn(0) });
  }

  /**
   * Shows or hides the catching sheet and the column as one. The column's lower edge is at 96,
   * which leaves 8 above the 88 high gear. The red point `red` is in neither page, so it keeps its
   * state whether the menu is folded or not.
   */
  private turn(page: number): void {
    this.state.page = page;
  }
}

/**
 * `wooden` turns the name `n2` into a hidden red point and adds the `c1` whose page 1 shows it.
 * The picture rises 14 above the sign, so the space above the lowest row must stay free.
 */
export class fui_btn_Handbook extends wooden(place('n3', 'n0', 'icon/handbook', 'n1', '图鉴'), { dot: 'n2' }) {}

/** What opens next, on a sign at the left edge, between the house and the first plot. */
export class fui_unlock_Tips extends component({
  size: [108, 128],
  root: [
    { k: 'img', id: 'n4', src: 'ui/sign', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'img', id: 'n10', src: 'ui/petals', box: { cx: 0, t: -34, w: 92, h: 92 } },
    { k: 'img', id: 'tipsIcon', src: 'icon/icon2', box: { cx: 0, t: -24, w: 72, h: 72 } },
    // Breaks after "关".
    { k: 'txt', id: 'unlockTips', size: 26, face: 'plain', wrap: true, box: { cx: 0, t: 49, w: 90, h: 66 } },
    ...later.pictures('n3 n13 n7'),
  ],
  pages: { c1: [] },
}) {}

/** Rain for a video: its clapper says so. */
export class fui_btn_fallred extends component({
  is: 'btn',
  size: [90, 126],
  root: [
    { k: 'img', id: 'n2', src: 'ui/petals', ghost: true, box: { cx: 0, t: -8, w: 94, h: 94 } },
    { k: 'img', id: 'n3', src: 'icon/rain', ghost: true, box: { cx: 0, t: 2, w: 74, h: 74 } },
    // Breaks after "免费".
    {
      k: 'txt',
      id: 'label_text',
      size: 26,
      face: 'plain',
      wrap: true,
      ghost: true,
      box: { cx: 0, t: 70, w: 112, h: 66 },
    },
    { k: 'img', id: 'film', src: 'icon/film', ghost: true, box: { l: -18, t: 22, w: 52, h: 52 } },
  ],
  pages: { c1: [{}, { n3: { alpha: 0.45 }, film: { hidden: true } }] },
}) {}

/**
 * Pictures without sources, held by `fui_btn_bonus` as a single part.
 */
export class fui_com_bonus extends blank(pictures('n4 n2 n3')) {}

/**
 * The pictures are one level down, under `com_bonus`; the button itself holds nothing else.
 */
export class fui_btn_bonus extends blankButton([{ k: 'comp', id: 'com_bonus', of: fui_com_bonus }], {
  moves: { t0: [] },
}) {}

/**
 * No `dot` is named, so `round` gives it no pages, and there is no `c1` to turn.
 */
export class fui_btn_floral extends round(token('n0', 'sign', 'icon/fairy', 'words', '花仙子', true)) {}

/**
 * The visible half of `fui_btn_phone`, and the owner of its red point: page 1 of `c1` shows `n7`.
 * It isn't a button itself; the wrapper is.
 */
export class fui_cpt_btn_phone extends component({
  size: [90, 98],
  root: [...token('n0', 'n1', 'icon/phone', 'n2', '抽奖', true), dot('n7'), ...later.pictures('n3 n4 n5 n6')],
  pages: { c1: [{}, { n7: { hidden: false } }] },
}) {}

/**
 * A button with one part, which fills it: both are 90 by 98, so the inner drawing keeps its
 * measure. It names no `dot`, so it gets no `c1` from `round` and the getter below can provide
 * one.
 */
export class fui_btn_phone extends round([{ k: 'comp', id: 'n0', of: fui_cpt_btn_phone, ghost: true, box: fill }], {
  moves: { t0: [] },
}) {
  /**
   * Hands out the inner component's controller, so that callers can write `btn_phone.c1.page` as
   * they do for buttons that carry their red point directly. A page set here is set on `n0`.
   */
  get c1(): Controller {
    return this.n0.c1;
  }
}

/**
 * The visible half of `fui_btn_levelreward`. Its `c1` shows the red point `n5` on page 1.
 */
export class fui_cpt_levelreward extends component({
  size: [90, 98],
  root: [...token('n4', 'n2', 'icon/packet', 'n3', '关卡红包', true), dot('n5')],
  pages: { c1: [{}, { n5: { hidden: false } }] },
}) {}

/**
 * Wraps its drawing in the same way as `fui_btn_phone`, with the inner part named `cpt` instead of
 * `n0`.
 */
export class fui_btn_levelreward extends round(
  [{ k: 'comp', id: 'cpt', of: fui_cpt_levelreward, ghost: true, box: fill }],
  { moves: { t0: [] } },
) {
  /**
   * Passes on the controller of `cpt`; the button has none of its own, so there is a single page
   * to keep right.
   */
  get c1(): Controller {
    return this.cpt.c1;
  }
}

/**
 * Stands in the column of offers and not on a white card, so its name keeps the plain look and the
 * higher place at -5. Its `c1` comes from the named `dot`.
 */
export class SpinTableButton extends round(token('petals', 'sign', 'icon/wheel', 'words', '花轮'), { dot: 'dot' }) {}

/** After a lost wave the player may go straight to the boss. */
export class BossButton extends round(token('petals', 'sign', 'icon/boss', 'words', '挑战首领')) {}

/** A packet for each new plant. */
export class PlantPacketButton extends component({
  is: 'btn',
  size: [90, 98],
  root: [
    { k: 'img', id: 'packet', src: 'icon/sprout', ghost: true, whole: 'middle', box: { cx: 0, t: 2, w: 74, h: 74 } },
    dot('mark'),
  ],
}) {}

/** Plants are dropped here to be removed. */
export class fui_removeComp extends component({
  size: [226, 104],
  root: [
    { k: 'img', id: 'n2', src: 'ui/sign-red', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'img', id: 'n0', src: 'icon/bin', box: { l: 14, cy: -10, w: 84, h: 84 } },
    // Breaks after "这里".
    { k: 'txt', id: 'n1', text: '拖到这里移除', size: 27, wrap: true, box: { l: 98, r: 14, cy: -5, h: 76 } },
  ],
}) {}

/**
 * Has both extras: `n5` is the red point, driven by `c1`, and `n2` is a picture made later, drawn
 * above it.
 */
export class fui_btn_quest extends wooden(place('n4', 'n0', 'icon/mission', 'n1', '任务'), {
  dot: 'n5',
  later: 'n2',
}) {}

/**
 * `redPoint` is an ordinary picture here and doesn't come from `dot`, so this button has no `c1`
 * that would show it. The scene marks the whole button `later`.
 */
export class fui_btn_Garden extends blankButton(pictures('n8 n0 redPoint n3 bg n5 n6 finger n9'), {
  pages: { button: [] },
  moves: { t0: [] },
}) {}

/** The one loud button: a plant, and its price. */
export class fui_btn_buyplant extends component({
  is: 'btn',
  size: [240, 90],
  root: [
    { k: 'img', id: 'n0', src: 'ui/button-low', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'fig', id: 'box_plant', scale: 0.78, box: { l: 2, b: 19, w: 88, h: 80 } },
    { k: 'txt', id: 'n1', text: '购买', size: 36, box: { l: 84, r: 26, cy: -22 } },
    {
      k: 'row',
      gap: 4,
      box: { l: 80, r: 22, cy: 17, h: 40 },
      kids: [
        { k: 'img', id: 'n5', src: 'icon/coin', box: { w: 36, h: 36 } },
        { k: 'num', id: 'label_gold', size: 28 },
      ],
    },
    { k: 'img', id: 'n7' },
  ],
  pages: { button: [{}, { n0: { src: 'ui/button-low-down' } }] },
}) {}

/**
 * Stands in the scene as `btn_Buff`. It has no red point and therefore no `c1`.
 */
export class fui_btn_violent extends wooden(place('n0', 'png_icon', 'icon/pepper', 'n2', '加速'), {
  later: 'n3',
  moves: { t0: [] },
}) {}

/**
 * Takes the last place of the card's upper row, `onCardAt(3, 0)`. It has the size and look of a
 * `round` button but is built directly, because it declares `button` pages.
 */
export class fui_btn_Red extends component({
  is: 'btn',
  size: [90, 98],
  root: [...token('n8', 'n10', 'icon/purse', 'n11', '红包', true), ...later.pictures('n9')],
  pages: { button: [] },
  moves: { t0: [] },
}) {}

/** At the lower edge, beside hamster and batteries. */
const corner = { w: 90, h: 98 } as const;

/**
 * Everything around the board. What the thumb needs stands at the lower edge, between the hamster and the fence. Hidden
 * parts wait for what they lead to.
 */
export class fui_MainScene extends component({
  size: [720, 1280],
  root: [
    ...later.buttons('btn_Gem btn_invest'),
    {
      k: 'grp',
      id: 'news',
      design: [sides.news.w, sides.news.h],
      kids: [
        {
          k: 'col',
          gap: 10,
          box: { l: 0, t: 0 },
          kids: [
            { k: 'comp', id: 'unlock_Tips', of: fui_unlock_Tips, ghost: true, box: { w: 108, h: 128 } },
            { k: 'comp', id: 'treasure_Tips', of: fui_treasure_Tips, hidden: true, box: { w: 184, h: 184 } },
            // As wide as its words: beside the screen's edge they would be cut.
            { k: 'comp', id: 'btn_toboss', of: BossButton, hidden: true, box: { w: 118, h: 98 } },
          ],
        },
      ],
    },
    { k: 'comp', id: 'TimeRewardComp', of: fui_TimeRewardCompInMain, hidden: 'later' },
    { k: 'comp', id: 'btn_recommendBtn', of: fui_btn_recommendBtn, hidden: 'later' },
    { k: 'comp', id: 'moreGame', of: fui_moreGame, hidden: 'later' },
    { k: 'comp', id: 'btn_rank', of: fui_btn_rank, hidden: 'later' },
    { k: 'comp', id: 'cpt_level', of: fui_cpt_level, ghost: true, hidden: true, box: { cx: -8, t: 70, w: 300, h: 60 } },
    { k: 'num', id: 'label_cur', size: 31, align: 'center', hidden: true, box: { cx: -114, t: 76, w: 74, h: 44 } },
    // Runs below the road of the level.
    { k: 'comp', id: 'marquee', of: fui_cpt_marquee, hidden: true, ghost: true, box: { cx: 0, t: 130, w: 300, h: 40 } },
    {
      k: 'grp',
      id: 'offers',
      design: [sides.offers.w, sides.offers.h],
      kids: [
        {
          k: 'col',
          gap: 10,
          box: { cx: 0, t: 0 },
          kids: [
            { k: 'comp', id: 'btn_SpinTable', of: SpinTableButton, hidden: true, box: { w: 90, h: 98 } },
            {
              k: 'grp',
              id: 'plantPackets',
              hidden: true,
              box: { w: 90, h: 98 },
              kids: [
                { k: 'img', id: 'img_plantred', src: 'ui/petals', ghost: true, box: { cx: 0, t: -8, w: 94, h: 94 } },
                { k: 'comp', id: 'btn_plantred', of: PlantPacketButton, box: fill },
                { k: 'txt', id: 'label_plantred', size: 26, face: 'plain', ghost: true, box: { cx: 0, b: -5, w: 114 } },
              ],
            },
            { k: 'comp', id: 'btn_fallred', of: fui_btn_fallred, hidden: true, box: { w: 90, h: 126 } },
          ],
        },
      ],
    },
    ...later.buttons('btn_SignOut btn_exchange'),
    ...later.pictures('n94 n223 n97'),
    ...later.groups('group_top group_bottom'),
    { k: 'comp', id: 'btn_freeDiamond', of: fui_btn_freeDiamond, hidden: 'later' },
    { k: 'comp', id: 'btn_bonus', of: fui_btn_bonus, hidden: 'later' },
    {
      k: 'grp',
      id: 'group_lowestBtn',
      box: { l: 0, r: 0, b: 0, h: 102 },
      kids: [
        { k: 'comp', id: 'btn_Quest', of: fui_btn_quest, hidden: true, box: { l: 10, b: 6, w: 108, h: 92 } },
        { k: 'comp', id: 'btn_Handbook', of: fui_btn_Handbook, hidden: true, box: { l: 124, b: 6, w: 108, h: 92 } },
        { k: 'comp', id: 'btn_Shop', of: fui_btn_shop, hidden: true, box: { r: 124, b: 6, w: 108, h: 92 } },
        { k: 'comp', id: 'btn_Buff', of: fui_btn_violent, hidden: true, box: { r: 10, b: 6, w: 108, h: 92 } },
        { k: 'comp', id: 'btn_Garden', of: fui_btn_Garden, hidden: 'later' },
        { k: 'comp', id: 'btn_BuyPlant', of: fui_btn_buyplant, box: { cx: 0, b: 2, w: 240, h: 90 } },
      ],
    },
    { k: 'comp', id: 'removeComp', of: fui_removeComp, ghost: true, box: { l: 8, b: -120, w: 226, h: 104 } },
    {
      k: 'btn',
      id: 'airDrop',
      hidden: true,
      box: { l: 0, t: 120, w: 130, h: 160 },
      kids: [{ k: 'fig', id: 'bee', box: fill }],
    },
    // Flies to what has opened.
    { k: 'img', id: 'unlock_tips_icon', src: 'icon/icon2', hidden: true, ghost: true, box: { l: 258, t: 537 } },
    {
      k: 'grp',
      id: 'corners',
      box: { l: 0, r: 0, b: 112, h: 98 },
      kids: [
        { k: 'comp', id: 'btn_More', of: fui_setCompInMain, hidden: true, box: { r: 18, b: 0, ...corner } },
        // Lies on the card of the gift.
        {
          k: 'grp',
          id: 'card',
          hidden: true,
          box: { r: 10, b: 116, w: CARD.w, h: CARD.h },
          kids: [
            { k: 'comp', id: 'btn_floral', of: fui_btn_floral, hidden: true, box: onCardAt(0, 0) },
            { k: 'comp', id: 'btn_phone', of: fui_btn_phone, hidden: true, box: onCardAt(1, 0) },
            { k: 'comp', id: 'btn_levelreward', of: fui_btn_levelreward, hidden: true, box: onCardAt(2, 0) },
            { k: 'comp', id: 'btn_Red', of: fui_btn_Red, hidden: true, box: onCardAt(3, 0) },
            { k: 'comp', id: 'btn_bonus_ex', of: fui_btn_bonus_ex, hidden: true, box: onCardAt(0, 1) },
          ],
        },
        { k: 'comp', id: 'setting', of: fui_btn_setting, box: { l: 16, b: 6, w: 80, h: 80 } },
      ],
    },
  ],
}) {}
