/*
 * Describes the garden's card windows, its handbook and its rules, together with the buttons and
 * list rows they are made of. Every class extends a base that component, skinned or page makes
 * from plain data, and adds no behaviour of its own. Parts are named by class in `of`, which is
 * read while the module loads, so a part has to be declared before the window that uses it.
 * Entries in `pages` hold the changes to the layout for a numbered state. Binders looks the
 * classes up as `fui_` plus the item's name, so the exported names must stay as they are.
 */
import { component } from '#engine/layout/component';
import { each, later, page, skinned, swap } from '../../pages/components/nodes';
import {
  close,
  fill,
  frame,
  gold,
  good,
  main,
  mainBox,
  moment,
  onDark,
  panel,
  paper,
  paragraph,
  print,
  rays,
} from '../../pages/pieces';
import { fui_winCard } from './cards';

/** Some hosts show other games below these windows: all that is touched lies above them. */
const above = (height: number) => ({ l: 8, r: 8, t: 200, b: 236, h: height }) as const;

/** So the way out is in the panel's corner. */
const corner = { k: 'btn', id: 'btn_close', skin: 'close', box: { r: 2, t: -34, w: 92, h: 92 } } as const;

/**
 * The same 196 by 236 as the size of fui_winCard. Boxes that spread it show the card at its own
 * size, and `shrunk` takes its proportions from it, so the two have to change together.
 */
const face = { w: 196, h: 236 } as const;

/**
 * Spread first where it is used, so a single text can still add to it or override it, as label_cd
 * does with its alignment.
 */
const small = { size: 27, ...print } as const;

/** A whole card in less room. */
const shrunk = <const I extends string>(id: I, width: number) =>
  ({
    k: 'grp',
    design: [face.w, face.h],
    box: { cx: 0, cy: 0, w: width, h: (width * face.h) / face.w },
    kids: [{ k: 'comp', id, of: fui_winCard, box: fill }],
  }) as const;

/**
 * One line about stars: a sign of 50 by 50 and a text to its right. The text is 44 high and starts
 * 3 lower, so both have the same middle (3 + 22 = 25). It begins at 122, which is 12 after the
 * sign's end at 60 + 50. The `const` type parameters keep the two ids as literal types instead of
 * plain strings. The parameter `fill` is a colour and hides the imported box of that name inside
 * this function.
 */
const star = <const T extends string, const L extends string>(sign: T, text: L, t: number, fill: string) =>
  [
    { k: 'img', id: sign, ghost: true, whole: 'middle', box: { l: 60, t, w: 50, h: 50 } },
    {
      k: 'txt',
      id: text,
      size: 31,
      face: 'plain',
      align: 'left',
      fill,
      outline: 'none',
      box: { l: 122, r: 50, t: t + 3, h: 44 },
    },
  ] as const;

/**
 * The window below repeats this size in the box of btn_levelup, so a new size is needed in both
 * places.
 */
export class fui_btn_cardup extends skinned({ skin: 'gold', label: '升星', size: 52 }, [340, 128], 'n2 n3') {}

/**
 * Takes the place of fui_btn_cardup on the second page of c1. Both boxes have their middle at 644
 * from the top (580 + 64 and 596 + 48), so the smaller button appears centred where the larger one
 * was. The other selector, c2, hides the whole group n47 and shows n52 instead. All that c1
 * changes lies inside n47, so c1 makes no visible difference while c2 is on its second page.
 */
export class fui_btn_cardmax extends skinned({ skin: 'quiet', label: '五星满级', size: 38 }, [300, 96], 'n2 n4') {}

/** A card, what its stars give, and what the next one costs. Or where further cards come from. */
export class fui_winplantcard extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'btn', id: 'n33', box: fill },
    {
      ...panel({ title: '植物卡片' }, [
        {
          k: 'grp',
          id: 'n47',
          box: fill,
          kids: [
            { k: 'img', id: 'n48', src: 'ui/well-4', ghost: true, box: { l: 48, r: 48, t: 62, h: 276 } },
            { k: 'comp', id: 'plant_parent', of: fui_winCard, box: { l: 72, t: 82, ...face } },
            { k: 'img', id: 'n25', src: 'page/soil', ghost: true, box: { cx: 130, t: 224, w: 260, h: 96 } },
            { k: 'fig', id: 'plant_icon', box: { cx: 130, t: 90, w: 260, h: 176 } },
            {
              k: 'row',
              id: 'n26',
              gap: 34,
              box: { cx: 0, t: 348, h: 36 },
              kids: [
                { k: 'txt', id: 'label_gender', ...small },
                { k: 'txt', id: 'label_age', ...small },
                { k: 'txt', id: 'label_inters', ...small },
              ],
            },
            ...star('type_icon1', 'label_cur', 394, paper.fill),
            ...star('type_icon2', 'label_next', 450, good.fill),
            {
              k: 'row',
              id: 'n28',
              gap: 6,
              box: { cx: 0, t: 514, h: 56 },
              kids: [
                { k: 'txt', id: 'n55', text: '卡片（', size: 31, ...print },
                { k: 'txt', id: 'label_count', size: 31, ...print },
                { k: 'txt', id: 'label_max', size: 31, ...print },
                { k: 'img', id: 'n30', src: 'icon/diamond', box: { w: 50, h: 50 } },
                { k: 'txt', id: 'label_gem', size: 31, ...print },
              ],
            },
            { k: 'comp', id: 'btn_levelup', of: fui_btn_cardup, box: { cx: 0, t: 580, w: 340, h: 128 } },
            { k: 'comp', id: 'btn_max', of: fui_btn_cardmax, hidden: true, box: { cx: 0, t: 596, w: 300, h: 96 } },
            {
              k: 'btn',
              id: 'label_getcard',
              box: { cx: 0, t: 714, w: 300, h: 60 },
              kids: [{ k: 'txt', id: 'n34', text: '哪里有卡片？', size: 29, face: 'plain', ...good, box: fill }],
            },
          ],
        },
        {
          k: 'grp',
          id: 'n52',
          hidden: true,
          box: fill,
          kids: [
            { k: 'txt', id: 'n61', text: '这样得到卡片', size: 42, ...paper, box: { cx: 0, t: 90, w: 560 } },
            ...(
              [
                ['n57', 'icon/shop', 'n58', '花园的卡片商店，每小时都换新的', 190],
                ['n59', 'icon/gift', 'n60', '打开神秘礼盒', 310],
                ['n69', 'icon/wheel', 'n62', '幸运花轮也会带来好运', 430],
              ] as const
            ).flatMap(
              ([icon, src, id, text, t]) =>
                [
                  { k: 'img', id: icon, src, box: { l: 66, t, w: 90, h: 90 } },
                  { k: 'txt', id, text, ...paragraph, box: { l: 176, r: 60, t: t + 22, h: 50 } },
                ] as const,
            ),
            {
              k: 'btn',
              id: 'label_turn1',
              skin: 'green',
              label: '去转花轮',
              size: 46,
              box: { cx: 0, t: 580, w: 340, h: 120 },
            },
          ],
        },
        corner,
      ]),
      id: 'n22',
      box: above(844),
    },
    ...later.pictures('n27 n56 temp'),
    ...later.texts('label_star'),
    ...later.groups('ani_parent'),
  ],
  pages: {
    c1: [{}, swap('type_icon2 label_next n28 btn_levelup', 'btn_max')],
    c2: [{}, { n47: { hidden: true }, n52: { hidden: false } }],
  },
}) {}

/** Gems, a video, or nothing more. */
export class fui_btn_cardbuy extends component({
  is: 'btn',
  look: { skin: 'green' },
  size: [180, 84],
  root: [
    { k: 'img', id: 'n3', src: 'icon/diamond', ghost: true, box: { l: 22, cy: -4, w: 48, h: 48 } },
    { k: 'num', id: 'label_cost', size: 38, align: 'center', box: { l: 68, r: 18, cy: -5 } },
    { k: 'txt', id: 'n4', text: '免费', size: 36, hidden: true, box: { l: 78, r: 12, cy: -4 } },
    { k: 'txt', id: 'n5', text: '已得到', size: 32, hidden: true, box: { l: 12, r: 12, cy: -4 } },
    ...later.pictures('n7 n8'),
  ],
  pages: {
    c1: [
      {},
      { n3: { hidden: true }, label_cost: { hidden: true }, n4: { hidden: false } },
      { n3: { hidden: true }, label_cost: { hidden: true }, n5: { hidden: false } },
    ],
  },
}) {}

/**
 * A card with its price button below. The height of 312 is less than 236 + 84, so the button's
 * top, at 228, covers the lowest 8 of the card. The shop's list has a pitch of 326, which leaves
 * 14 between rows; a taller row needs a larger pitch there.
 */
export class fui_render_cardshop extends component({
  size: [face.w, 312],
  root: [
    { k: 'btn', id: 'n3', box: { l: 0, t: 0, ...face }, kids: [{ k: 'comp', id: 'plant_parent', of: fui_winCard }] },
    {
      k: 'img',
      id: 'img_new',
      src: 'ui/sign-red',
      ghost: true,
      box: { l: -10, t: 44, w: 66, h: 46 },
      kids: [{ k: 'txt', text: '新', size: 27, box: { l: 4, r: 4, cy: -3 } }],
    },
    { k: 'comp', id: 'btn_buy', of: fui_btn_cardbuy, box: { cx: 0, b: 0, w: 180, h: 84 } },
  ],
  moves: { t0: [] },
}) {}

/**
 * In the shop window the price sign group_price lies partly over this button: measured from the
 * right edge the button covers 48 to 284 and the sign 210 to 318. Moving one means moving the
 * other. That window's `list` names no row class, because whoever fills it passes the class along
 * with the number of rows.
 */
export class fui_btn_cardrefresh extends skinned({ skin: 'blue', label: '换一换', size: 33 }, [236, 82], 'n1 n2') {}

/** Six cards until the next full hour, and others for players who can't wait. */
export class fui_wincardshop extends page([
  {
    k: 'img',
    id: 'n15',
    src: 'ui/counter',
    ghost: true,
    box: { l: 420, t: 38, w: 200, h: 60 },
    kids: [
      { k: 'img', id: 'n16', src: 'icon/diamond', box: { l: -4, cy: 0, w: 62, h: 62 } },
      { k: 'txt', id: 'label_diamond', size: 33, face: 'number', box: { l: 58, r: 12, cy: -1 } },
    ],
  },
  {
    ...panel({ title: '卡片商店' }, [
      { k: 'txt', id: 'label_cd', ...small, align: 'left', box: { l: 54, t: 76, w: 330, h: 40 } },
      { k: 'comp', id: 'btn_refresh', of: fui_btn_cardrefresh, box: { r: 48, t: 62, w: 236, h: 82 } },
      {
        k: 'img',
        id: 'group_price',
        src: 'ui/sign-red',
        ghost: true,
        box: { r: 210, t: 36, w: 108, h: 52 },
        kids: [
          { k: 'img', id: 'n13', src: 'icon/diamond', box: { l: 8, cy: -3, w: 42, h: 42 } },
          { k: 'txt', id: 'label_cost', size: 30, face: 'number', box: { l: 48, r: 8, cy: -4 } },
        ],
      },
      { k: 'list', id: 'list', pitch: 326, columns: 3, box: { l: 44, r: 44, t: 152, b: 40 } },
      corner,
    ]),
    id: 'n9',
    box: above(844),
  },
  ...later.pictures('n12 n0 n10 n8'),
]) {}

/** What all five stars of a card give. */
export class fui_wincardinfo extends page([
  panel({ title: '卡片资料', height: 600, foot: frame.main - 10 }, [
    { k: 'img', id: 'n0', src: 'ui/well-4', ghost: true, box: { l: 48, t: 64, w: 232, h: 272 } },
    { k: 'comp', id: 'plant_parent', of: fui_winCard, box: { l: 66, t: 82, ...face } },
    {
      k: 'txt',
      id: 'label_star',
      size: 29,
      wrap: true,
      align: 'left',
      ...print,
      box: { l: 304, r: 44, t: 70, h: 260 },
    },
    { k: 'txt', id: 'label_count', size: 30, face: 'plain', ...good, box: { cx: 0, t: 356, w: 560 } },
    {
      k: 'row',
      id: 'n1',
      gap: 34,
      box: { cx: 0, t: 408, h: 36 },
      kids: [
        { k: 'txt', id: 'label_gender', ...small },
        { k: 'txt', id: 'label_age', ...small },
        { k: 'txt', id: 'label_inters', ...small },
      ],
    },
  ]),
  main('btn_ok', 'green', '知道了'),
  close('btn_close'),
  ...later.pictures('n2 n3 n4 n6 n8 n9 n23'),
]) {}

/** From one card of a set to the next one. */
const step = { x: 144, y: 176 } as const;

/**
 * A card at 138 wide. `shrunk` gives it a height of 138 * 236 / 196, about 166.2, which is where
 * the 166 here and in `member` comes from. The inner card is still laid out at 196 by 236 and
 * scaled as a whole, so its texts and stars shrink with it. The empty c1 only declares the name
 * and changes nothing in the layout.
 */
export class fui_render_handbook_item extends component({
  size: [138, 166],
  root: [{ k: 'btn', id: 'n2', box: fill, kids: [shrunk('plant_parent', 138)] }, ...later.pictures('n1')],
  pages: { c1: [] },
}) {}

/**
 * Places count from 0, three to a row. Place 2 starts at 288 and ends at 426, exactly the width of
 * the group `list`. Place 4 is the middle of the second row: left 144 * (4 % 3) = 144, top 176 * 1
 * = 176. That second row begins below the group's own height of 166, so a set of more than three
 * cards reaches further down than a set of three.
 */
const member = (place: number) =>
  ({
    k: 'comp',
    of: fui_render_handbook_item,
    box: { l: step.x * (place % 3), t: step.y * Math.floor(place / 3), w: 138, h: 166 },
  }) as const;

/**
 * On the second page of c2 in the row below, a stamp replaces this button. Both have their middle
 * 84 from the right and 80 from the bottom (16 + 68 and 34 + 46, against 34 + 50 and 30 + 50), so
 * a change to one box should be carried over to the other. Both are placed from the lower edge,
 * while the cards are placed from the top.
 */
export class fui_btn_handboolk_active extends skinned({ skin: 'gold', label: '领取', size: 38 }, [136, 92], 'n7') {}

/** A set of up to six cards, three in a row, and what it gives. */
export class fui_render_handbook extends component({
  size: [608, 264],
  root: [
    { k: 'img', id: 'n0', src: 'ui/row', box: { l: 0, r: 0, t: 0, b: 8 } },
    { k: 'txt', id: 'label_name', size: 34, align: 'left', ...paper, box: { l: 24, t: 14, w: 250, h: 46 } },
    {
      k: 'txt',
      id: 'label_tips',
      size: 27,
      face: 'plain',
      align: 'right',
      ...good,
      box: { l: 280, r: 24, t: 18, h: 40 },
    },
    {
      k: 'grp',
      id: 'list',
      box: { l: 20, t: 68, w: 426, h: 166 },
      kids: each('item_0 item_1 item_2 item_3 item_4 item_5', member),
    },
    { k: 'comp', id: 'btn_active', of: fui_btn_handboolk_active, box: { r: 16, b: 34, w: 136, h: 92 } },
    {
      k: 'img',
      id: 'n5',
      src: 'page/stamp',
      ghost: true,
      hidden: true,
      box: { r: 34, b: 30, w: 100, h: 100 },
    },
  ],
  pages: {
    c1: [],
    c2: [{}, { n0: { src: 'ui/row-ready' }, btn_active: { hidden: true }, n5: { hidden: false } }],
  },
}) {}

/**
 * The pitch of 264 is the height of fui_render_handbook. The gap that is seen between two sets
 * comes from the row itself, whose background ends 8 above its lower edge.
 */
export class fui_cpt_gardenHandbook extends page([
  panel({ title: '花园图鉴', guest: 'diver' }, [
    { k: 'list', id: 'list', pitch: 264, box: { l: 48, r: 48, t: 62, b: 54 } },
  ]),
  close('btn_close'),
  ...later.pictures('n0 n1'),
]) {}

/**
 * Only a shell: the list and the way out belong to the inner `cpt`, so code that holds this window
 * has to go through that part to reach them.
 */
export class fui_wingardenhandbook extends page([
  { k: 'comp', id: 'cpt', of: fui_cpt_gardenHandbook, box: fill },
  ...later.pictures('n4'),
]) {}

/**
 * A card at full size with nothing around it, again under the id plant_parent, as in the other
 * rows and windows that show a fui_winCard. Code that fills a card can therefore use the same path
 * for all of them.
 */
export class fui_render_handbook_alert extends component({
  size: [face.w, face.h],
  root: [{ k: 'comp', id: 'plant_parent', of: fui_winCard, box: fill }],
}) {}

/** Gems for telling friends of it. */
export class fui_btn_book_share extends component({
  is: 'btn',
  look: { skin: 'gold' },
  size: [436, 148],
  root: [
    {
      k: 'row',
      id: 'n3',
      gap: 12,
      box: { cx: 0, cy: -8, h: 76 },
      kids: [
        { k: 'txt', id: 'n2', text: '领取', size: 56 },
        { k: 'img', id: 'n4', src: 'icon/diamond', box: { w: 70, h: 70 } },
        { k: 'txt', id: 'label_gem', size: 52, face: 'number' },
      ],
    },
    ...later.pictures('n6'),
  ],
}) {}

/**
 * Its box in the window below has a bottom of frame.out - 46. As 46 is half of the height of 92,
 * the button's middle lies exactly frame.out above the lower edge. Another height needs another
 * half there.
 */
export class fui_btn_handboolk_alert extends skinned(
  { skin: 'quiet', label: '不用了', size: 36, face: 'plain' },
  [282, 92],
  'n0 n5',
) {}

/** A set that has just been claimed. */
export class fui_gardenActive extends component({
  size: [frame.width, frame.height],
  root: [
    moment([
      ...rays('n40', 'n41'),
      { k: 'txt', id: 'label_name', size: 84, shine: gold, box: { cx: 0, t: 0, w: 640 } },
      { k: 'list', id: 'list_card1', pitch: 250, columns: 3, ghost: true, box: { cx: 0, t: 150, w: 640, h: 250 } },
      {
        k: 'list',
        id: 'list_card2',
        pitch: 250,
        columns: 3,
        ghost: true,
        hidden: true,
        box: { cx: 0, t: 400, w: 640, h: 250 },
      },
      { k: 'txt', id: 'n10', text: '集齐了！', size: 40, ...onDark, box: { cx: 0, b: 74, w: 560 } },
      { k: 'txt', id: 'label_attrs', size: 48, shine: gold, box: { cx: 0, b: 4, w: 640 } },
    ]),
    { k: 'comp', id: 'btn_share', of: fui_btn_book_share, box: mainBox(436) },
    { k: 'comp', id: 'btn_active', of: fui_btn_handboolk_alert, box: { cx: 0, b: frame.out - 46, w: 282, h: 92 } },
    ...later.pictures('n1 n2 n22 n39'),
  ],
  pages: { c1: [{}, { list_card2: { hidden: false } }] },
  moves: { t0: [] },
}) {}

/**
 * Wraps fui_gardenActive, which has the content and the selector c1 that reveals the second row of
 * cards. The two have separate moves, t1 here and t0 inside, and both are declared empty.
 */
export class fui_wingardenhandbookactive extends component({
  size: [frame.width, frame.height],
  root: [{ k: 'comp', id: 'gardenActive', of: fui_gardenActive, box: fill }, ...later.pictures('n11')],
  moves: { t1: [] },
}) {}

/**
 * One line of the rules: a picture and a text of up to 104 in height, which starts 20 after the
 * picture's end at 56 + 92. The size of 30 comes after the spread of `paragraph` and so wins over
 * a size given there.
 */
const rule = <const P extends string, const I extends string>(icon: P, src: string, id: I, text: string, t: number) =>
  [
    { k: 'img', id: icon, src, whole: 'middle', box: { l: 56, t: t + 4, w: 92, h: 92 } },
    { k: 'txt', id, text, ...paragraph, size: 30, box: { l: 168, r: 52, t, h: 104 } },
  ] as const;

/**
 * The four lines are 130 apart, which leaves 26 between one text's box and the next. The last one
 * ends at 464 + 104 = 568, inside the panel's 660. A fifth would end at 698, so it would need a
 * taller panel too.
 */
export class fui_wingardenrule extends page([
  panel({ title: '花园玩法', guest: 'sleeper', height: 660 }, [
    ...rule('n0', 'mood/changge', 'n1', '摸一摸植物，它开心了会送出礼物。', 74),
    ...rule('n3', 'mood/shuijiao', 'n8', '累了要睡五分钟，阳光能把它叫醒。', 204),
    ...rule('n9', 'icon/attack', 'n4', '花园里的植物用卡片的星星为你守家。', 334),
    ...rule('n5', 'garden/pingzi2', 'n6', '不在的时候，花园里会攒下钻石。', 464),
  ]),
  close('btn_close'),
  ...later.pictures('n7 n10'),
]) {}

export class fui_btn_get extends skinned({ skin: 'gold', label: '收下', size: 61 }, [436, 148], 'n3 n2') {}

// Components that no code creates or reaches

export class fui_winhandbook extends page([
  panel({ title: '花园图鉴' }, [{ k: 'list', id: 'list', pitch: 264, box: { l: 48, r: 48, t: 62, b: 54 } }]),
  close('btn_close'),
  ...later.pictures('n0 n1 n4'),
]) {}

/**
 * For two buttons next to each other. With 70 and 380 the first ends at 320, which leaves 60
 * before the second. The classes from here on can't simply be deleted: bindAll looks up a class
 * for each item of the package and throws when there is none, and the test expects all 66 of the
 * garden.
 */
const beside = (l: number) => ({ l, b: 60, w: 250, h: 106 }) as const;

/**
 * The same 250 by 106 as the box from `beside`. The last argument declares a selector `button`
 * without any changes.
 */
export class fui_garden_winssu_diam extends skinned(
  { skin: 'green', label: '钻石加速', size: 38 },
  [250, 106],
  'n0 n1',
  { button: [] },
) {}

/**
 * The counterpart of the button above, equal in size so that the pair lines up in the window
 * below.
 */
export class fui_garden_winssu_video extends skinned({ skin: 'video', label: '加速', size: 38 }, [250, 106], 'n0 n1', {
  button: [],
}) {}

/** A seed that grows faster. */
export class fui_winseedspeedup extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '种子加速', height: 460 }, [
      { k: 'img', id: 'n10', src: 'pot/1', whole: 'middle', box: { cx: 0, t: 70, w: 180, h: 180 } },
      { k: 'comp', id: 'btn_video', of: fui_garden_winssu_video, box: beside(70) },
      { k: 'comp', id: 'btn_diam', of: fui_garden_winssu_diam, box: beside(380) },
    ]),
    close('btn_close'),
    ...later.pictures('n38 n11'),
  ],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}
