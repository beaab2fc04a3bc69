/*
 * Lays out the windows that hand over coins, gems and plants, the purse line above them, and the
 * banners for a wave's end, a boss or a treasure. A prize scene sits in `moment`; the main button
 * and the way out stand outside it, lower down. Where the way out comes late, a `seat` marks its
 * box while the real button starts hidden in the same place. Coins and gems are both in the tree
 * from the start, the gems hidden, and page 1 of `c1` exchanges them through `inGems`. Amounts
 * have an id and no text, so fill them before showing the window.
 */
import { component } from '#engine/layout/component';
import { counter } from '#kit/pages/counter';
import {
  amount,
  badge,
  close,
  fill,
  frame,
  gold,
  leaf,
  main,
  mainBox,
  moment,
  onDark,
  out,
  prize,
  quiet,
  rays,
  seat,
  sum,
  video,
} from '../pieces';
import { each, later, page, pictures, skinned, swap } from './nodes';
import { fui_btn_gem, fui_btn_get, fui_btn_getaward, fui_btn_take, fui_btn_x, fui_handComp, fui_title } from './shared';

/** Where the ways out stand. */
const wayOut = { cx: 0, b: frame.out - 46, w: 282, h: 92 } as const;
/**
 * The round way out, used with `fui_btn_x`, where `wayOut` is the wide one. Both are centred on
 * the `frame.out` line: 46 is half of 92, and 48 is about half of 97, so the two kinds stand at
 * the same height from window to window. `wayOut` is handed to the `seat` and to the button that
 * replaces it, so the two cannot drift apart; keep it one constant rather than writing the numbers
 * out twice.
 */
const cross = { cx: 0, b: frame.out - 48, w: 97, h: 97 } as const;

/** A zombie was in the house. */
const sad = ['#e4dcff', '#8a7af0'] as const;

/** The second page of a reward. */
const inGems = swap('png_Coin label_gold', 'png_Gem label_gem');

/** A plant that was bought or won pays nothing besides. */
const received = swap('cpt_title n48 cpt_welfare btn_getDouble place', 'n25 btn_get');

/** Twice as much, for a video. */
class fui_btn_double extends skinned({ skin: 'video', label: '双倍领取', size: 56 }, [487, 148], '', { state: [] }) {}

/** For developers. */
export class fui_btn_gm extends skinned({ skin: 'grey', label: 'GM', size: 30 }, [90, 60], 'n15') {}

/** Lies over the purse: a tap shows what is in there. */
export class fui_btn_extract extends component({
  is: 'btn',
  size: [236, 106],
  root: [...pictures('n3')],
  pages: { button: [] },
}) {}

/**
 * Coins, gems and play money, above all windows, in one line with the box's way back, which has the upper left corner.
 * Flights end at `n4`, `n5` and `n22`.
 */
export class fui_win_head extends component({
  size: [720, 130],
  root: [
    { k: 'comp', id: 'btn_gm', of: fui_btn_gm, hidden: true, box: { l: 8, t: 76, w: 90, h: 60 } },
    // "888.8ad" fits beside its coin.
    counter('n4', 'label_gold', 'icon/coin', { t: 8, r: 366, w: 166, h: 52 }, { size: 29, align: 'center' }),
    counter('n5', 'label_diamond', 'icon/diamond', { t: 8, r: 225, w: 132, h: 52 }, { size: 29, align: 'center' }),
    {
      k: 'img',
      id: 'n21',
      src: 'ui/counter',
      ghost: true,
      box: { t: 8, r: 4, w: 212, h: 86 },
      kids: [
        {
          k: 'txt',
          id: 'label_red',
          size: 30,
          face: 'number',
          fill: '#ffe37a',
          align: 'center',
          box: { l: 52, r: 12, t: 6, h: 40 },
        },
        { k: 'img', id: 'n22', src: 'icon/purse', box: { l: -6, t: -5, w: 58, h: 58 } },
        {
          k: 'txt',
          id: 'n24',
          text: '游戏币，不可提现',
          size: 22,
          face: 'plain',
          fill: '#fff3c4',
          outline: 'none',
          box: { l: 16, r: 16, b: 12, h: 30 },
        },
      ],
    },
    { k: 'comp', id: 'btn_extract', of: fui_btn_extract, box: { t: 0, r: 0, w: 220, h: 98 } },
    ...later.pictures('n2 n16 n3 n17 cpt_guide'),
  ],
  pages: { c1: [], c2: [] },
}) {}

/** Coins or gems, and how many. */
const gains = <const S extends string, const W extends string>(sparks: S, word: W) =>
  [
    ...rays('ani_parent', sparks),
    { k: 'img', id: word, src: 'word/gain', whole: 'middle', box: { cx: 0, t: 10, w: 470, h: 150 } },
    prize('png_Coin', 'daxiang1', /daxiang/, { cx: 0, cy: 10, w: 320, h: 320 }),
    { ...prize('png_Gem', 'duozuanshi', /zuanshi/, { cx: 0, cy: 10, w: 330, h: 330 }), hidden: true },
    sum('label_gold', 250),
    { ...sum('label_gem', 250), hidden: true },
  ] as const;

/** Five times as much for a video. */
export class fui_btn_5_get extends skinned({ skin: 'video', label: '5倍领取', size: 56 }, [487, 148], 'n0 n1 n5') {}

/** Less for the same video: it stands aside. */
export class fui_btn_3_get extends skinned({ skin: 'video', label: '3倍', size: 40 }, [264, 96], 'n0 n1 n5') {}

/** Coins or gems that something has paid. The plain way comes 2 to 3 s after the window. */
export class fui_winGetReward extends component({
  size: [frame.width, frame.height],
  root: [
    moment(gains('n2', 'n1')),
    { k: 'comp', id: 'btn_get_5', of: fui_btn_5_get, box: mainBox(487) },
    { k: 'comp', id: 'btn_get_3', of: fui_btn_3_get, box: { r: 76, b: frame.out - 48, w: 264, h: 96 } },
    seat('place', { l: 76, b: frame.out - 46, w: 282, h: 92 }),
    { k: 'comp', id: 'btn_get', of: fui_btn_get, hidden: true, box: { l: 76, b: frame.out - 46, w: 282, h: 92 } },
    ...later.pictures('n10 n19 n20 outRootL outRootR n11'),
  ],
  pages: { c1: [{}, inGems] },
}) {}

/** A reward that may be doubled. Only six in ten openings offer it. */
export class fui_winGetDoubleReword extends component({
  size: [frame.width, frame.height],
  root: [
    moment([
      ...gains('n34', 'n33'),
      {
        k: 'img',
        id: 'n30',
        src: 'ui/sign-red',
        hidden: true,
        angle: 8,
        box: { cx: 226, cy: -70, w: 150, h: 84 },
        kids: [{ k: 'txt', text: '可双倍', size: 40, box: { l: 8, r: 8, cy: -5 } }],
      },
    ]),
    { ...main('btn_getDouble', 'gold', '双倍领取'), hidden: true },
    { k: 'comp', id: 'btn_get', of: fui_btn_take, hidden: true, box: mainBox() },
    seat('place', wayOut),
    { k: 'comp', id: 'btn_getaward', of: fui_btn_getaward, hidden: true, box: wayOut },
    ...later.pictures('n10 n32 n31 n19 n20 n11'),
  ],
  pages: { c1: [{}, inGems] },
  moves: { t0: [], t1: [] },
}) {}

/**
 * The 487 comes back in `mainBox(487)` of the window below, and the label's size of 56 is chosen
 * together with that width, as on the other wide video buttons. The `button` group is declared
 * without patches, so switching it alters nothing by itself. In `fui_winGetLuckyCoins` this button
 * and the cross are both visible at once; there is no `seat` and no hidden way out that has to be
 * shown later. The price goes into `n9`, which has no text of its own.
 */
export class fui_btn_get_luckyCoin extends skinned(
  { skin: 'video', label: '免费领取', size: 56 },
  [487, 148],
  'n0 n2 n3',
  { button: [] },
) {}

/** The price of a plant that is too dear, for a video. */
export class fui_winGetLuckyCoins extends component({
  size: [frame.width, frame.height],
  root: [
    moment([
      ...rays('ani_parent', 'n1'),
      { k: 'txt', id: 'n2', text: '金币不够了？', size: 84, shine: gold, box: { cx: 0, t: 24, w: 640 } },
      prize('n3', 'zhongdai1', /zhongdai/, { cx: 0, cy: 0, w: 320, h: 320 }),
      sum('n9', 236),
      { k: 'txt', id: 'n7', text: '看个视频，马上到手', size: 34, ...onDark, box: { cx: 0, cy: 326, w: 560 } },
    ]),
    { k: 'comp', id: 'btn_getLuck_coins', of: fui_btn_get_luckyCoin, box: mainBox(487) },
    { k: 'comp', id: 'btn_x', of: fui_btn_x, box: cross },
    ...later.pictures('n0 n4 n12 outRootL outRootR n20'),
  ],
  moves: { t0: [] },
}) {}

/** How far it still is to the money tree. The full bar is 593 wide. */
export class fui_plantProgressBar extends component({
  size: [640, 84],
  root: [
    { k: 'txt', id: 'label_level', size: 28, ...onDark, box: { cx: 0, t: 0, w: 620 } },
    { k: 'img', id: 'n6', src: 'ui/bar-small', box: { cx: 0, b: 4, w: 609, h: 40 } },
    { k: 'bar', id: 'bar', src: 'ui/fill-gold', box: { cx: 0, b: 12, w: 593, h: 24 } },
    { k: 'num', id: 'label_progress', size: 27, align: 'center', box: { cx: 0, b: 8, w: 120 } },
    ...later.pictures('n8 n7 n9 n10 n11 n1 n13 n15 n16 n18 n19 n20 n22 n23'),
    ...later.texts('label_money'),
  ],
}) {}

/** A plant that was never there before, or one that was bought or won. The plain way comes 3 s after the window. */
export class fui_getNewPlant extends component({
  size: [frame.width, frame.height],
  root: [
    moment(
      [
        ...rays('light_parent', 'n46', -60),
        { k: 'comp', id: 'cpt_title', of: fui_title, box: { cx: 0, t: 0, w: 600, h: 172 } },
        { k: 'img', id: 'n25', src: 'word/gain', whole: 'middle', hidden: true, box: { cx: 0, t: 10, w: 470, h: 150 } },
        { k: 'img', id: 'n40', src: 'page/soil', box: { cx: 0, cy: 102, w: 380, h: 139 } },
        { k: 'fig', id: 'plant_parent', scale: 3, box: { cx: 0, cy: -54, w: 330, h: 330 } },
        {
          k: 'img',
          id: 'n41',
          src: 'ui/ribbon',
          box: { cx: 0, cy: 186, w: 460, h: 108 },
          kids: [
            { k: 'txt', id: 't_des3', size: 42, box: { cx: 22, cy: -8, w: 250 } },
            badge('n47', 'level', 40, { l: 58, cy: -10, w: 74, h: 74 }),
          ],
        },
        {
          k: 'grp',
          id: 'n48',
          box: { cx: 0, cy: 290, w: 620, h: 90 },
          kids: [
            amount('n31', 'icon/coin', 't_des1', { cx: -154, cy: 0 }),
            amount('n32', 'icon/diamond', 't_des2', { cx: 154, cy: 0 }),
          ],
        },
        { k: 'comp', id: 'cpt_welfare', of: fui_plantProgressBar, box: { cx: 0, cy: 388, w: 640, h: 84 } },
      ],
      { high: 900, t: 130 },
    ),
    { k: 'comp', id: 'btn_getDouble', of: fui_btn_double, box: mainBox(487) },
    { k: 'comp', id: 'btn_get', of: fui_btn_take, hidden: true, box: mainBox() },
    seat('place', wayOut),
    out('btn_singleGet', '普通领取'),
    ...later.pictures('n27 outRootL outRootR n26 n33 n34 n35 n36 n37 n38 n39 n28'),
  ],
  pages: {
    c1: [{}, received, received],
    singleState: [],
  },
  moves: { t0: [], t1: [] },
}) {}

/**
 * Measures 282 by 92 like `wayOut`, so it fits the place that the `seat` keeps in the window
 * below. There it starts hidden and has to be shown from outside, otherwise taking the purse is
 * the one way on. Its look comes from `quiet`, which keeps it behind the main button. The sum in
 * that window stands on a counter 340 wide: the coin ends at 8 + 90 = 98, the number starts at 100
 * and keeps 24 free at the right, which leaves 216 for the digits.
 */
export class fui_btn_refuse extends skinned(quiet('不要了'), [282, 92], 'n8', { button: [] }) {}

/** The hamster has dropped a purse. */
export class fui_winHamsetReward extends page([
  moment([
    ...rays('n66', 'n63'),
    { k: 'txt', id: 'n68', text: '地鼠的钱包', size: 84, shine: gold, box: { cx: 0, t: 24, w: 640 } },
    { k: 'img', id: 'n67', src: 'icon/icon2', whole: 'middle', box: { cx: -120, cy: 40, w: 260, h: 230 } },
    prize('n49', 'icon/purse', /purse/, { cx: 104, cy: 6, w: 270, h: 270 }),
    {
      k: 'img',
      id: 'group_label',
      src: 'ui/counter',
      box: { cx: 0, cy: 226, w: 340, h: 100 },
      kids: [
        { k: 'img', src: 'icon/coin', box: { l: 8, cy: 0, w: 90, h: 90 } },
        { k: 'num', id: 't_Amount', size: 60, fill: '#ffe37a', align: 'center', box: { l: 100, r: 24, cy: -2 } },
      ],
    },
  ]),
  { k: 'comp', id: 'btn_get', of: fui_btn_take, box: mainBox() },
  seat('place', wayOut),
  { k: 'comp', id: 'btn_refuse', of: fui_btn_refuse, hidden: true, box: wayOut },
  ...later.groups('outRootL outRootR group_l group_r'),
  ...later.pictures('n48'),
]) {}

/** The honeybee sells four plants. */
export class fui_winAirDrop extends page([
  moment([
    ...rays('light_parent', 'n25'),
    { k: 'txt', id: 'n26', text: '蜜蜂空投', size: 92, shine: gold, box: { cx: 0, t: 16, w: 640 } },
    prize('plant_parent', 'img_drone', /drone/, { cx: 0, cy: -40, w: 250, h: 300 }),
    {
      k: 'row',
      id: 'n31',
      gap: 8,
      box: { cx: 0, cy: 186, w: 560, h: 150 },
      kids: each('plant_0 plant_1 plant_2 plant_3', () => ({ k: 'fig', scale: 1.25, box: { w: 116, h: 130 } })),
    },
    { k: 'txt', id: 't_Amount', size: 76, face: 'number', shine: gold, box: { cx: 0, cy: 316, w: 400 } },
  ]),
  video('btn_getByAD', '免费领取', { l: 40, b: frame.main - 74, w: 386, h: 148 }, 46),
  { k: 'comp', id: 'btn_getByGem', of: fui_btn_gem, box: { r: 40, b: frame.main - 74, w: 238, h: 148 } },
  close('btnClose'),
  ...later.pictures('n34 n35'),
  ...later.groups('group_l group_r'),
]) {}

/** A boss has fallen. It pays at a tap, or by itself when its seconds are over. */
export class fui_winFinishBoss extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'grp', id: 'anim_parent', ghost: true, box: { l: 0, r: 0, t: 130, h: 620 } },
    moment([
      { k: 'img', id: 'n58', src: 'ui/rays', ghost: true, box: { cx: 0, cy: 0, w: 1000, h: 1000 } },
      { k: 'txt', id: 'n57', text: '首领被赶跑了！', size: 88, shine: gold, box: { cx: 0, t: 30, w: 660 } },
      prize('n47', 'drop/gold-3', /gold/, { cx: 0, cy: 6, w: 260, h: 260 }),
      {
        k: 'grp',
        id: 'group_label',
        box: { cx: 0, cy: 190, w: 340, h: 100 },
        kids: [
          { k: 'img', id: 'n24', src: 'ui/counter', box: fill },
          { k: 'img', id: 'n53', src: 'icon/coin', box: { l: 8, cy: 0, w: 90, h: 90 } },
          { k: 'num', id: 't_Amount', size: 60, fill: '#ffe37a', align: 'center', box: { l: 100, r: 24, cy: -2 } },
        ],
      },
    ]),
    main('btn_get', 'gold', '收下'),
    {
      k: 'row',
      gap: 8,
      box: { cx: 0, b: frame.out - 22, h: 48 },
      kids: [
        { k: 'num', id: 'label_cd', size: 42 },
        { k: 'txt', id: 'n50', text: '秒后自动收下', size: 32, ...onDark },
      ],
    },
    ...later.texts('label_cd_1'),
    ...later.pictures('n41 n44 n43 n45 n46 n49 n54 n55 n56 n48'),
  ],
  pages: { c1: [{}, { n57: { text: '首领溜进屋了' }, n58: { hidden: true } }] },
}) {}

/** Says for a moment how a wave has ended. Taps go through it. */
export class fui_winFinishTurn extends page([
  {
    k: 'grp',
    id: 'anim_parent',
    ghost: true,
    box: { l: 0, r: 0, cy: -130, h: 200 },
    kids: [
      { k: 'txt', id: 'n17', text: '守住了！', size: 118, shine: gold, hidden: true, box: { cx: 0, cy: 0, w: 680 } },
      {
        k: 'txt',
        id: 'n18',
        text: '僵尸进屋了！',
        size: 104,
        shine: sad,
        hidden: true,
        box: { cx: 0, cy: 0, w: 680 },
        kids: [{ k: 'txt', text: '再来一次！', size: 56, box: { cx: 0, cy: 104, w: 400 } }],
      },
    ],
  },
]) {}

/**
 * One plant on its soil with a line of text, used twice by `fui_winSuperLevelUp`: at 260 by 380
 * for the plant as it is and at 340 by 480 for what it becomes. The soil spans 64 to 156 from the
 * bottom and the figure's box ends at 112, so the plant's foot falls inside the soil and, being
 * later in the list, in front of it. Page 1 of `state` widens the text to 340, which is 20 beyond
 * the 300 of the component on either side. Its patch writes out the whole box, so a change to the
 * text's position belongs in both places.
 */
export class fui_plantInSuperLevelComp extends component({
  size: [300, 420],
  root: [
    { k: 'img', id: 'soil', src: 'page/soil', box: { cx: 0, b: 64, w: 250, h: 92 } },
    { k: 'fig', id: 'plantContainer', scale: 1.9, box: { l: 0, r: 0, t: 0, b: 112 } },
    { k: 'txt', id: 't_PlantDesc', size: 36, box: { cx: 0, b: 8, w: 300 } },
  ],
  pages: { state: [{}, { t_PlantDesc: { box: { cx: 0, b: 8, w: 340 } } }] },
}) {}

/** The plant that was just merged may grow by some more levels. */
export class fui_winSuperLevelUp extends page([
  moment([
    { k: 'img', id: 'light_parent', src: 'ui/rays', ghost: true, box: { cx: 176, cy: 30, w: 900, h: 900 } },
    { k: 'txt', id: 'n65', text: '超级升级', size: 92, shine: leaf, box: { cx: 0, t: 16, w: 640 } },
    { k: 'comp', id: 'fromComp', of: fui_plantInSuperLevelComp, box: { l: 20, cy: 60, w: 260, h: 380 } },
    { k: 'txt', id: 'n67', text: '»', size: 130, face: 'number', shine: gold, box: { cx: -34, cy: 40, w: 130 } },
    { k: 'comp', id: 'toComp', of: fui_plantInSuperLevelComp, box: { r: 10, cy: 40, w: 340, h: 480 } },
  ]),
  main('btn_getByAD', 'gold', '马上升级', 440),
  { k: 'comp', id: 'btn_x', of: fui_btn_x, box: cross },
  ...later.pictures('n24 n78 n81 n84 n57'),
]) {}

/** A zombie runs across the screen over a dark band, and a word names it. */
const warning = <const W extends string, const S extends readonly [string, string]>(word: W, shine: S) =>
  [
    { k: 'img', id: 'bg', src: 'ui/dark', ghost: true, box: { l: -20, r: -20, cy: 0, h: 250 } },
    { k: 'img', id: 'light1', src: 'ui/fill-gold', ghost: true, box: { l: -20, r: -20, cy: -122, h: 12 } },
    { k: 'img', id: 'light2', src: 'ui/fill-gold', ghost: true, box: { l: -20, r: -20, cy: 122, h: 12 } },
    { k: 'txt', id: 'n17', text: word, size: 84, shine, box: { r: 0, cy: 0, w: 400 } },
    ...later.pictures('handbg0 handbg1 handbg2 handbg3 handbg4 n30 n31'),
    { k: 'comp', id: 'handComp', of: fui_handComp, hidden: 'later' },
  ] as const;

/**
 * Where the banner lies in both warning windows. Its height of 360 is that of the two components,
 * so keep them equal. Seen from the middle of the page, the dark band inside covers -110 ± 125, so
 * -235 to 15, with the gold edges centred on -232 and 12. The box of `runner` covers -130 ± 160,
 * so -290 to 30: the head rises above the band and the feet come down over its lower edge. Moving
 * `whole` means moving `runner` by the same amount, because the figure is not part of the banner.
 */
const whole = { l: 0, r: 0, cy: -110, h: 360 } as const;
/** The figure stands on the band. */
const runner = { k: 'fig', id: 'ani_parent', scale: 1.05, box: { l: 6, cy: -130, w: 250, h: 320 } } as const;

/**
 * `warning` supplies the whole root, so what is particular to the boss is the word and its two
 * colours. The band and its gold edges reach 20 past both sides, 760 in all on a width of 720, so
 * their ends stay out of sight. The word takes the right-hand 400 and so starts at 320, while the
 * box of `runner` ends at 6 + 250 = 256; a longer word has to fit the 400 or it comes near the
 * figure. Both moves are declared without steps.
 */
export class fui_showBossComp extends component({
  size: [720, 360],
  root: warning('首领来了！', ['#ffd0a8', '#ff3b4a']),
  moves: { t0: [], t1: [] },
}) {}

/**
 * The figure belongs to the window and not to the banner, so it can run across the page while the
 * band stays where it is. It comes last in the list to be in front of the band and the word;
 * placed before `showBossComp` it would vanish behind the dark picture. The figure's box holds
 * nothing yet: the zombie has to be put into `ani_parent`.
 */
export class fui_winShowBoss extends page([
  { k: 'comp', id: 'showBossComp', of: fui_showBossComp, box: whole },
  ...later.pictures('n31'),
  runner,
]) {}

/**
 * The same banner as for the boss, with another word and the shared `gold` in place of two written
 * colours; `warning` accepts it as long as it stays a pair of strings. A change inside `warning`
 * reaches both banners, so try it with both words. What should differ between them has to become a
 * parameter there.
 */
export class fui_showTreasureComp extends component({
  size: [720, 360],
  root: warning('宝藏来了！', gold),
  moves: { t0: [], t1: [] },
}) {}

/**
 * Built like `fui_winShowBoss` and sharing `whole` and `runner`, so both warnings appear in the
 * same place and at the same size. The figure is `ani_parent` in both windows, but the banner's id
 * differs: code that handles the two alike must look for `showTreasureComp` here and
 * `showBossComp` there.
 */
export class fui_winShowTreasure extends page([
  { k: 'comp', id: 'showTreasureComp', of: fui_showTreasureComp, box: whole },
  ...later.pictures('n31'),
  runner,
]) {}
