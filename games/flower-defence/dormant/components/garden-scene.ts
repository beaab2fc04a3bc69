/*
 * Describes the garden itself: the ground with its pots and plots, the counters and buttons around
 * it, and the panel of cards and decorations that opens at the bottom. Small parts come first and
 * are put together in fui_Garden, because a class named in `of` must already exist when the layout
 * that names it is evaluated. Places on the ground come from the garden's ground module, so
 * drawing uses the same numbers as whatever else reads them. The classes hold no behaviour: they
 * start with many parts hidden, and code that holds them picks pages or shows the parts.
 */
import { component } from '#engine/layout/component';
import { dot, each, later, round, skinned, token } from '../../pages/components/nodes';
import { fill, good, main, onDark, paper, print } from '../../pages/pieces';
import type { Point } from '../../shell/game-def';
import { ground, plot, plots, pot, pots } from '../garden/ground';
import { fui_winCard } from './cards';

/** Something that belongs behind the ground, once the player has it. */
const scenery = (place: number) =>
  ({ k: 'img', hidden: true, ghost: true, whole: 'foot', box: { l: 4 + 102 * place, b: 0, w: 100, h: 150 } }) as const;

/**
 * The seven places fill the width: the first starts at 4, the last at 4 + 102 * 6 = 616 and ends
 * at 716, which again leaves 4 of the 720. All start hidden. An eighth would begin at 718 and
 * hardly be seen.
 */
export class fui_gardenContainer extends component({
  size: [720, 170],
  root: [...each('BG20001 BG20002 BG20003 BG20004 BG20005 BG20006 BG20007', scenery), ...later.pictures('n20 n21')],
}) {}

/**
 * The square is as large as the level display that contains it, and the star sits at the middle of
 * its upper edge. Turning the whole square about its middle therefore carries the star round in a
 * circle: its centre is 13 from the top, so 35 from the middle at 48.
 */
export class fui_cpt_garden_star extends component({
  size: [96, 96],
  root: [{ k: 'img', id: 'star', src: 'icon/favourite', box: { cx: 0, t: -2, w: 30, h: 30 } }],
}) {}

/** The garden's level. A star goes around it as experience grows. */
export class fui_garden_lvprog extends component({
  size: [96, 96],
  root: [
    { k: 'img', id: 'n38', src: 'ui/petals', ghost: true, box: fill },
    { k: 'grp', id: 'img_prog', ghost: true, box: fill },
    { k: 'comp', id: 'star', of: fui_cpt_garden_star, ghost: true, box: fill },
    { k: 'num', id: 'txt_level', size: 44, align: 'center', box: { l: 10, r: 10, cy: 0, h: 50 } },
    { k: 'btn', id: 'btn_level', box: fill },
    ...later.pictures('n39 n42 pngtxt'),
  ],
}) {}

/**
 * The parts of a counter. Only the icon's id differs between the two users; the number is `txt` in
 * both, so code can set either in the same way. The icon ends at -4 + 62 = 58, which is where the
 * number's room begins.
 */
const counter = <const I extends string>(id: I, icon: string) =>
  [
    { k: 'img', id: 'n41', src: 'ui/counter', ghost: true, box: fill },
    { k: 'img', id, src: icon, ghost: true, box: { l: -4, cy: 0, w: 62, h: 62 } },
    { k: 'txt', id: 'txt', size: 33, face: 'number', box: { l: 58, r: 12, cy: -1 } },
  ] as const;

/**
 * The number is held by its distance from both edges, so it gains room with the bar: 150 at this
 * size of 220, and 160 at the 230 that fui_Garden gives it.
 */
export class fui_garden_goldbar extends component({ size: [220, 60], root: counter('png_gold', 'icon/coin') }) {}

export class fui_garden_diambar extends component({ size: [200, 60], root: counter('png_diamond', 'icon/diamond') }) {}

/** Stands over the ground while something is carried. */
export class fui_garden_dragmask extends component({
  size: [ground.width, ground.height],
  root: [{ k: 'img', id: 'mask_rect', src: 'ui/dark', alpha: 0.15, ghost: true, box: fill }, ...later.pictures('n36')],
}) {}

/**
 * A card at its own size of 196 by 236, placed by its distance from the middle. The steps of 220
 * leave 24 between the cards before the outer two are tilted, and 42 to each edge of the 720.
 */
const gift = <const I extends string>(id: I, cx: number, angle: number) =>
  ({ k: 'comp', id, of: fui_winCard, angle, box: { cx, cy: -40, w: 196, h: 236 } }) as const;

/** The first visit's gift. */
export class fui_garden_guide_get extends component({
  size: [720, 1280],
  root: [
    { k: 'img', id: 'n33', src: 'ui/dark', touch: true, alpha: 0.8, box: fill },
    { k: 'img', id: 'n10', src: 'ui/ribbon', ghost: true, box: { cx: 0, cy: -260, w: 560, h: 116 } },
    { k: 'txt', id: 'n1', text: '花园的见面礼', size: 52, box: { cx: 0, cy: -268, w: 400 } },
    gift('card1', -220, -5),
    gift('card2', 0, 0),
    gift('card3', 220, 5),
    {
      k: 'txt',
      id: 'n2',
      text: '把它们种进花园，摸一摸就有礼物',
      size: 32,
      ...onDark,
      box: { cx: 0, cy: 130, w: 640 },
    },
    main('btn_get', 'gold', '收下'),
    ...later.pictures('n22 n27 n11'),
  ],
  moves: { t1: [], t2: [] },
}) {}

/**
 * The middle one of the three buttons at the bottom. It covers 245 to 475, between neighbours that
 * end at 224 and start at 496, so there are only 21 to spare on either side for a longer label.
 */
export class fui_garden_backmain extends skinned(
  { skin: 'gold', label: '回去守家', size: 38 },
  [230, 104],
  'n55 n52 n54',
) {}

/**
 * The fifth place in the row of round buttons. `token` supplies the parts and `round` makes the
 * button of them. The ids belong to this component alone, so its siblings can use other ones or
 * the same.
 */
export class fui_garden_bank extends round(token('n1', 'n0', 'icon/diamond', 'n2', '钻石')) {}

export class fui_garden_btndecorat extends skinned(
  { skin: 'green', label: '花草', size: 38 },
  [200, 104],
  'n15 n19 n18',
) {}

/**
 * `dot` gives the id of the mark on the button. It differs from the redPoint of
 * fui_garden_btnplant, so code that shows marks can't treat the two alike.
 */
export class fui_garden_btnhandbook extends round(token('n12', 'n15', 'icon/handbook', 'n16', '图鉴'), {
  dot: 'n18',
}) {}

/**
 * Written out instead of using `skinned`, as fui_garden_btndecorat does, because it also carries a
 * mark. Both keep to 200 by 104, the size of their boxes at the two ends of the bottom row.
 */
export class fui_garden_btnplant extends component({
  is: 'btn',
  look: { skin: 'green', label: '植物', size: 38 },
  size: [200, 104],
  root: [dot('redPoint'), ...later.pictures('n15 n18 n17')],
}) {}

export class fui_garden_btnrule extends round(token('n12', 'n15', 'icon/mission', 'n16', '玩法'), {
  moves: { t0: [] },
}) {}

export class fui_garden_btnshop extends round(token('n12', 'n15', 'icon/shop', 'n16', '卡片'), {
  dot: 'n18',
  later: 'n17',
  moves: { t0: [] },
}) {}

/** Takes back what is let go over it. */
export class fui_garden_btnstroehouse extends component({
  size: [420, 104],
  root: [
    { k: 'img', id: 'n18', src: 'ui/sign-green', ghost: true, box: fill },
    { k: 'img', id: 'n17', src: 'icon/gift', ghost: true, box: { l: 26, cy: -6, w: 76, h: 76 } },
    { k: 'txt', id: 'n20', text: '收进屋里', size: 42, box: { l: 110, r: 30, cy: -6 } },
  ],
}) {}

/**
 * Takes the parts of `token` directly instead of going through `round`, since it adds a number
 * over the icon and a selector that reveals it. The size of 90 by 98 has to match the boxes that
 * `up` makes.
 */
export class fui_garden_btnsunshine extends component({
  is: 'btn',
  size: [90, 98],
  root: [
    ...token('n12', 'n15', 'ui/petals-gold', 'n16', '阳光'),
    { k: 'num', id: 'label_cd', size: 27, align: 'center', hidden: true, box: { cx: 0, t: 28, w: 90, h: 32 } },
  ],
  pages: { c1: [{}, { label_cd: { hidden: false } }] },
}) {}

/**
 * The filling keeps its distance from the four edges, so the rim stays equally thick in any size.
 * At 150 by 30 the filling has 138 by 19, and in a pot, where the whole is 90 wide, it has 78.
 */
export class fui_ProgressBar1 extends component({
  size: [150, 30],
  root: [
    { k: 'img', id: 'n0', src: 'ui/bar-small', box: fill },
    { k: 'bar', id: 'bar', src: 'ui/fill-gold', box: { l: 6, r: 6, t: 5, b: 6 } },
  ],
}) {}

/** How long a plant still sleeps, or how happy it is. */
export class fui_garden_grog1 extends component({
  size: [150, 34],
  root: [
    { k: 'comp', id: 'prog', of: fui_ProgressBar1, box: fill },
    { k: 'num', id: 'txt', size: 25, align: 'center', box: { l: 4, r: 4, cy: -1, h: 30 } },
    { k: 'grp', id: 'aniContainer', box: fill },
    ...later.pictures('n3 n6'),
  ],
  pages: { state: [] },
}) {}

/**
 * The bar hangs completely below the pot, as its bottom of -30 equals its height. It is hidden at
 * first and shown by the second page of c1; the third page exists but lists no changes.
 */
export class fui_gardenpot extends component({
  size: [pot.width, pot.height],
  root: [
    { k: 'img', id: 'n0', src: 'pot/1', whole: 'foot', box: fill },
    ...later.buttons('btn_down'),
    { k: 'comp', id: 'prog_time', of: fui_garden_grog1, hidden: true, box: { cx: 0, b: -30, w: 90, h: 30 } },
    ...later.pictures('panel_seed n3 n4'),
  ],
  pages: { c1: [{}, { prog_time: { hidden: false } }, {}] },
}) {}

/**
 * Both are measured from the plot's own corner. The plant's box is 120 wide, starts 60 left of
 * foot.x and ends at foot.y, so the plant stands centred on that point. The signs to its left and
 * right are placed from foot.x too and follow when it moves.
 */
const { foot, touch } = plot;

/** A plot with its plant, its mood, and what it says. */
export class fui_gardenblock extends component({
  size: [plot.width, plot.height],
  root: [
    { k: 'img', id: 'n0', src: 'page/soil', box: { l: touch.x, t: touch.y, w: touch.width, h: touch.height } },
    { k: 'fig', id: 'panel_plant', scale: 1.35, box: { l: foot.x - 60, t: 0, w: 120, h: foot.y } },
    { k: 'img', id: 'n4', hidden: true, ghost: true, box: { l: foot.x + 26, t: -12, w: 70, h: 70 } },
    {
      k: 'img',
      id: 'spray',
      src: 'mood/shachong',
      hidden: true,
      ghost: true,
      box: { l: foot.x - 96, t: 26, w: 74, h: 74 },
    },
    { k: 'comp', id: 'prog_time', of: fui_garden_grog1, hidden: true, box: { cx: 0, b: -8, w: 150, h: 34 } },
    {
      k: 'grp',
      id: 'g_textSay',
      hidden: true,
      ghost: true,
      box: { l: 70, t: -94, w: 250, h: 108 },
      kids: [
        { k: 'img', id: 'bubble', src: 'ui/speech', box: fill },
        { k: 'txt', id: 't_Say', size: 25, wrap: true, ...print, box: { l: 18, r: 18, t: 8, b: 26 } },
      ],
    },
    ...later.buttons('btn_down'),
  ],
  pages: {
    c1: [{}, { prog_time: { hidden: false } }, { prog_time: { hidden: false } }],
    sayState: [],
  },
}) {}

/** The last lesson: pet them. */
export class fui_garden_guide_finger extends component({
  size: [130, 130],
  root: [{ k: 'img', id: 'n1', src: 'ui/hand', box: fill }, ...later.pictures('n3 n2')],
}) {}

/**
 * Joins a place from the ground's data with the size of what stands there. A missing place fails
 * with a TypeError as soon as it is taken apart here.
 */
const at = ({ x, y }: Point, { width, height }: { readonly width: number; readonly height: number }) =>
  ({ l: x, t: y, w: width, h: height }) as const;

/**
 * Needs at least three entries in `pots` and six in `plots`, one for each id. The finger is placed
 * in the ground's coordinates, so the first plot's corner is added to the foot, which is relative
 * to the plot. Pots start hidden, plots don't.
 */
export class fui_gardenland extends component({
  size: [ground.width, ground.height],
  root: [
    ...each('pot_0 pot_1 pot_2', (place) => ({
      k: 'comp',
      of: fui_gardenpot,
      hidden: true,
      box: at(pots[place]!, pot),
    })),
    ...each('block_0 block_1 block_2 block_3 block_4 block_5', (place) => ({
      k: 'comp',
      of: fui_gardenblock,
      box: at(plots[place]!, plot),
    })),
    {
      k: 'comp',
      id: 'guide_finger',
      of: fui_garden_guide_finger,
      hidden: true,
      ghost: true,
      box: { l: plots[0]!.x + foot.x, t: plots[0]!.y + foot.y - 60, w: 130, h: 130 },
    },
  ],
}) {}

/**
 * The second page is the tab that is not chosen, so the first, without changes, is the chosen one.
 * Four of them fit: the list is 640 wide, which gives each 160 for its 150.
 */
export class fui_BottomCardTap extends component({
  is: 'btn',
  size: [150, 76],
  root: [
    { k: 'img', id: 'n3', src: 'ui/tab', ghost: true, box: fill },
    { k: 'txt', id: 'icon_text', size: 32, box: { l: 10, r: 10, cy: -2 } },
    ...later.pictures('n4'),
  ],
  pages: { c1: [{}, { n3: { src: 'ui/tab-off' } }] },
}) {}

/**
 * Has the same size as fui_btn_cardback, because the two take turns in one box.
 */
export class fui_btn_cardput extends skinned({ skin: 'green', label: '摆放', size: 32 }, [150, 72], 'n3 n4') {}

export class fui_btn_cardback extends skinned(
  { skin: 'quiet', label: '收回', size: 30, face: 'plain' },
  [150, 72],
  'n3 n4',
) {}

/**
 * Shared by both buttons of a card, of which c1 shows one at a time. In the height of 316 it
 * starts at 244, which is 8 below the card's end at 236.
 */
const cardButton = { cx: 0, b: 0, w: 150, h: 72 } as const;

/** A card of the player's, whose plant is in the garden or not. */
export class fui_BottomListCard extends component({
  size: [196, 316],
  root: [
    { k: 'btn', id: 'face', box: { l: 0, t: 0, w: 196, h: 236 }, kids: [{ k: 'comp', id: 'card', of: fui_winCard }] },
    { k: 'comp', id: 'btn_put', of: fui_btn_cardput, box: cardButton },
    { k: 'comp', id: 'btn_back', of: fui_btn_cardback, hidden: true, box: cardButton },
    dot('redPoint'),
  ],
  pages: { c1: [{}, { btn_put: { hidden: true }, btn_back: { hidden: false } }] },
}) {}

/**
 * The text fills the component, so it stays centred when the item below stretches it from 150 by
 * 72 to 168 by 76.
 */
export class fui_owned extends component({
  size: [150, 72],
  root: [{ k: 'txt', id: 'n2', text: '已有', size: 30, ...good, box: fill }],
}) {}

/**
 * The price has 168 - 60 - 16 = 92 of room beside the icon, which limits how many digits fit at
 * this size.
 */
export class fui_btn_Buy extends component({
  is: 'btn',
  look: { skin: 'green' },
  size: [168, 76],
  root: [
    { k: 'img', id: 'n3', src: 'icon/diamond', ghost: true, box: { l: 18, cy: -4, w: 44, h: 44 } },
    { k: 'num', id: 'txt_coin', size: 34, align: 'center', box: { l: 60, r: 16, cy: -5 } },
    ...later.pictures('n5'),
  ],
  pages: { button: [] },
}) {}

/**
 * Mind the capitals: the item below calls this part btn_Put, while the card above has a btn_put of
 * another class.
 */
export class fui_btn_Put extends skinned({ skin: 'gold', label: '摆放', size: 32 }, [168, 76], 'n5 n4', {
  button: [],
}) {}

/**
 * Shared by the three parts that `state` shows one at a time: buy on page 0, put on page 1, owned
 * on page 2. In the height of 254 it starts at 170, just 4 below the end of the icon.
 */
const itemButton = { cx: 0, b: 8, w: 168, h: 76 } as const;

/** Something for the garden: its price, how many lie in the storehouse, or that it is there. */
export class fui_BottomListItem extends component({
  size: [196, 254],
  root: [
    { k: 'img', id: 'n18', src: 'ui/row', box: fill },
    { k: 'txt', id: 'label_name', size: 25, ...print, box: { l: 8, r: 8, t: 12 } },
    { k: 'img', id: 'iconpanel', ghost: true, whole: 'middle', box: { cx: 0, t: 46, w: 130, h: 120 } },
    { k: 'txt', id: 'txt_num', size: 28, face: 'number', box: { r: 12, t: 130, w: 70 } },
    { k: 'comp', id: 'btn_Put', of: fui_btn_Put, hidden: true, box: itemButton },
    { k: 'comp', id: 'btn_Buy', of: fui_btn_Buy, box: itemButton },
    { k: 'comp', id: 'owned', of: fui_owned, hidden: true, box: itemButton },
    ...later.pictures('flag_new'),
  ],
  pages: {
    state: [
      {},
      { btn_Buy: { hidden: true }, btn_Put: { hidden: false } },
      { btn_Buy: { hidden: true }, owned: { hidden: false } },
    ],
  },
}) {}

/**
 * Pages 1 and 2 of c1 make the same changes: both use list_other, so what differs between them is
 * what the code puts into that list. No page touches `empty`, which is visible at first, so code
 * has to hide it once there are cards. The panel's bottom of -40 takes its lower rim past the
 * component's edge. The pitches of 330 and 266 are the rows' heights of 316 and 254 plus a gap.
 */
export class fui_BottomSelect extends component({
  size: [720, 700],
  root: [
    { k: 'img', id: 'n44', src: 'ui/panel', touch: true, box: { l: 8, r: 8, t: 60, b: -40 } },
    { k: 'list', id: 'list_tap', pitch: 80, columns: 4, box: { l: 40, r: 40, t: 0, h: 78 } },
    { k: 'txt', id: 'empty', text: '这里还没有卡片', size: 32, ...print, box: { cx: 0, t: 230, w: 500 } },
    { k: 'list', id: 'list_card', pitch: 330, columns: 3, box: { l: 48, r: 48, t: 100, b: 20 } },
    { k: 'list', id: 'list_other', pitch: 266, columns: 3, hidden: true, box: { l: 48, r: 48, t: 100, b: 20 } },
  ],
  pages: {
    c1: [
      {},
      { list_card: { hidden: true }, list_other: { hidden: false } },
      { list_card: { hidden: true }, list_other: { hidden: false } },
    ],
  },
}) {}

/**
 * Only a shell: tabs and lists are reached through selectPanel.
 */
export class fui_BottomUI extends component({
  size: [720, 700],
  root: [{ k: 'comp', id: 'selectPanel', of: fui_BottomSelect, box: fill }],
}) {}

/** The row of places to go, below the counters. */
const up = (place: number) => ({ l: 45 + 135 * place, t: 152, w: 90, h: 98 }) as const;

/**
 * The five round buttons start at 45, 180, 315, 450 and 585; the last ends at 675, so 45 remain on
 * both sides. The ground, the mask for dragging and dropComp have the same size and the same
 * centre, 20 below the middle, so a point on one is the same point on the others and they must
 * move together. The storehouse starts 16 below the screen's lower edge and is out of sight until
 * moved up. Opening bottomUI by `bottomstate` also shows bottom_mask, which comes after the other
 * controls but before the panel, and hides cpt_bottom.
 */
export class fui_Garden extends component({
  size: [720, 1280],
  root: [
    { k: 'grp', id: 'n20', touch: true, box: fill },
    { k: 'comp', id: 'gardenbg', of: fui_gardenContainer, ghost: true, box: { l: 0, r: 0, cy: -260, h: 170 } },
    { k: 'comp', id: 'gardendragmask', of: fui_garden_dragmask, ghost: true, hidden: true, box: { cx: 0, cy: 20 } },
    { k: 'comp', id: 'gardenland', of: fui_gardenland, box: { cx: 0, cy: 20 } },
    { k: 'grp', id: 'animComp', ghost: true, box: fill },
    { k: 'grp', id: 'weatherContainer', ghost: true, box: fill },
    { k: 'comp', id: 'btn_Sunshine', of: fui_garden_btnsunshine, box: up(0) },
    { k: 'comp', id: 'btn_handbook', of: fui_garden_btnhandbook, box: up(1) },
    { k: 'comp', id: 'btn_shop', of: fui_garden_btnshop, box: up(2) },
    { k: 'comp', id: 'btn_rule', of: fui_garden_btnrule, box: up(3) },
    { k: 'comp', id: 'btn_bank', of: fui_garden_bank, box: up(4) },
    {
      k: 'grp',
      id: 'top_ui',
      box: { l: 0, r: 0, t: 0, h: 130 },
      kids: [
        { k: 'comp', id: 'levelinfo', of: fui_garden_lvprog, box: { l: 24, t: 22, w: 96, h: 96 } },
        { k: 'comp', id: 'bar_gold', of: fui_garden_goldbar, box: { l: 156, t: 38, w: 230, h: 60 } },
        { k: 'comp', id: 'bar_diam', of: fui_garden_diambar, box: { l: 420, t: 38, w: 200, h: 60 } },
        {
          k: 'btn',
          id: 'btn_gm',
          skin: 'quiet',
          label: 'GM',
          size: 26,
          hidden: true,
          box: { r: 8, t: 40, w: 80, h: 60 },
        },
      ],
    },
    {
      k: 'grp',
      id: 'cpt_bottom',
      box: { l: 0, r: 0, b: 0, h: 132 },
      kids: [
        { k: 'comp', id: 'btn_plant', of: fui_garden_btnplant, box: { l: 24, t: 6, w: 200, h: 104 } },
        { k: 'comp', id: 'btn_back', of: fui_garden_backmain, box: { cx: 0, t: 6, w: 230, h: 104 } },
        { k: 'comp', id: 'btn_decorat', of: fui_garden_btndecorat, box: { r: 24, t: 6, w: 200, h: 104 } },
      ],
    },
    { k: 'grp', id: 'dropComp', box: { cx: 0, cy: 20, w: ground.width, h: ground.height } },
    { k: 'comp', id: 'btn_storehouse', of: fui_garden_btnstroehouse, ghost: true, box: { cx: 0, b: -120 } },
    { k: 'grp', id: 'bottom_mask', touch: true, hidden: true, box: fill },
    { k: 'comp', id: 'bottomUI', of: fui_BottomUI, hidden: true, box: { l: 0, r: 0, b: 0, h: 700 } },
    { k: 'comp', id: 'guide_get', of: fui_garden_guide_get, hidden: true, box: fill },
  ],
  pages: {
    bottomstate: [{}, { bottom_mask: { hidden: false }, bottomUI: { hidden: false }, cpt_bottom: { hidden: true } }],
  },
}) {}

/** What the garden's level and its plants give to the battle. */
export class fui_garden_leveltips extends component({
  size: [440, 300],
  root: [
    { k: 'img', id: 'n45', src: 'ui/row', touch: true, box: fill },
    { k: 'txt', id: 'txt_level', size: 36, ...paper, box: { l: 24, r: 24, t: 18 } },
    { k: 'txt', id: 't_LevelBuffDesc', size: 28, wrap: true, ...print, box: { l: 24, r: 24, t: 68 } },
    {
      k: 'grp',
      id: 'group_plant',
      box: { l: 0, r: 0, t: 150 },
      kids: [
        { k: 'txt', id: 'txt_plant', text: '植物加成', size: 30, ...good, box: { l: 24, r: 24, t: 0 } },
        { k: 'txt', id: 't_BuffDesc', size: 28, wrap: true, ...print, box: { l: 24, r: 24, t: 40 } },
      ],
    },
    ...later.pictures('n47 n50'),
    ...later.groups('group_garden'),
  ],
}) {}

/**
 * The scale of 1.35 is the one that fui_gardenblock uses for its plant, so a plant looks equally
 * large in both. Change them together.
 */
export class fui_garden_plantcontainer extends component({
  size: [plot.plant.width, plot.plant.height],
  root: [{ k: 'fig', id: 'plant', scale: 1.35, box: fill }, ...later.pictures('n2')],
}) {}

// Components that no code creates

export class fui_btn_gardenOK extends skinned({ skin: 'green', label: '知道了', size: 38 }, [250, 106], 'n1 n2') {}

/**
 * Has the tabs and cards of fui_BottomSelect with the same boxes, but neither the second list nor
 * the text for an empty one. The tabs come before the panel here and after it there.
 */
export class fui_BottomCard extends component({
  size: [720, 700],
  root: [
    { k: 'list', id: 'list_tap', pitch: 80, columns: 4, box: { l: 40, r: 40, t: 0, h: 78 } },
    { k: 'img', id: 'n9', src: 'ui/panel', touch: true, box: { l: 8, r: 8, t: 60, b: -40 } },
    { k: 'list', id: 'list_card', pitch: 330, columns: 3, box: { l: 48, r: 48, t: 100, b: 20 } },
  ],
}) {}

export class fui_decorateRoot extends component({
  size: [ground.width, ground.height],
  root: [...later.pictures('n0')],
}) {}

export class fui_garden_btnclose extends skinned({ skin: 'close' }, [97, 97], 'n21') {}

/**
 * Nothing but a touch area of a plant's size; it has no picture of its own.
 */
export class fui_garden_dragitem extends component({
  size: [plot.plant.width, plot.plant.height],
  root: [{ k: 'btn', id: 'btn_down', box: fill }],
}) {}

/**
 * Shows the same picture in the same size and manner as fui_gardenpot, without its bar.
 */
export class fui_garden_seedcontainer extends component({
  size: [pot.width, pot.height],
  root: [{ k: 'img', id: 'n2', src: 'pot/1', whole: 'foot', box: fill }],
}) {}

/**
 * Has no parts at all, only a size and the name of a selector.
 */
export class fui_gardenitempanel extends component({
  size: [plot.plant.width, plot.plant.height],
  root: [],
  pages: { state: [] },
}) {}
