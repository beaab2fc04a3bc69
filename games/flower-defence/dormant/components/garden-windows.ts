/*
 * Lays out three garden windows: one pays out gathered gems, one offers two minutes of sunshine,
 * and one shows what a new garden level brings. The first two come in two layers, a cpt component
 * with the content and a win class that stretches it over the page under the id cpt. The trees are
 * built while the module loads, so a class named in an "of" has to be declared above the tree that
 * names it. Texts such as t_num, t_form and t_to carry no words here, so their values have to be
 * set on them.
 */
import { component } from '#engine/layout/component';
import { each, later, page, skinned } from '../../pages/components/nodes';
import { fui_btn_x } from '../../pages/components/shared';
import { fill, frame, gold, main, mainBox, moment, onDark, quiet, rays } from '../../pages/pieces';

/** The plain way, and the way out beside it. */
const beside = { l: 130, b: frame.out - 46, w: 282, h: 92 } as const;
/**
 * Shares a centre line with the plain button: b plus half the height gives frame.out - 48 + 48.5
 * here and frame.out - 46 + 46 there, half a unit apart. The inset of 130 mirrors the one on the
 * left. The sunshine page borrows b, w and h but not r, because its cross stands alone in the
 * middle.
 */
const cross = { r: 130, b: frame.out - 48, w: 97, h: 97 } as const;

/** Gems that have gathered in the jar. */
export class fui_cptGardnBank extends component({
  size: [frame.width, frame.height],
  root: [
    moment([
      ...rays('n24', 'n65'),
      { k: 'txt', id: 'n71', text: '花园钻石', size: 92, shine: gold, box: { cx: 0, t: 12, w: 640 } },
      { k: 'img', id: 'png_Gem', src: 'garden/pingzi3', whole: 'middle', box: { cx: 0, cy: -6, w: 300, h: 300 } },
      { k: 'txt', id: 't_num', size: 108, face: 'number', shine: gold, box: { cx: 0, cy: 226, w: 620 } },
    ]),
    main('btn_getByAD', 'gold', '3倍领取', 440),
    { k: 'btn', id: 'btn_getaRaward', ...quiet('普通领取'), box: beside },
    { k: 'comp', id: 'btn_x', of: fui_btn_x, box: cross },
    ...later.pictures('n72 n75 n76 n77 n73 n68 n67 n78 n70 n74'),
  ],
  pages: { c1: [] },
}) {}

/**
 * The shell around the gem content, which is reached through cpt. The page c1 and the moves t0, t1
 * and t2 are declared empty: the names exist, but they change nothing in the layout.
 */
export class fui_winGardenBank extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'comp', id: 'cpt', of: fui_cptGardnBank, box: fill },
    ...later.groups('group_b'),
    ...later.pictures('n56 n57'),
  ],
  pages: { c1: [] },
  moves: { t0: [], t1: [], t2: [] },
}) {}

/**
 * Not exported, as the sunshine content below is its one user. Its width of 440 is repeated there
 * in mainBox(440), so change the two together.
 */
class fui_btn_sunshine extends skinned({ skin: 'gold', label: '照亮花园', size: 52 }, [440, 148], '', { state: [] }) {}

/** Two minutes in which no plant sleeps. */
export class fui_cptGardenSunshine extends page([
  moment([
    ...rays('n24', 'n65'),
    { k: 'txt', id: 'n67', text: '阳光普照', size: 92, shine: gold, box: { cx: 0, t: 12, w: 640 } },
    { k: 'img', id: 'n72', src: 'ui/petals-gold', whole: 'middle', box: { cx: 0, cy: -6, w: 300, h: 300 } },
    {
      k: 'txt',
      id: 'n71',
      text: '2分钟里植物不睡，礼物加倍',
      size: 36,
      ...onDark,
      box: { cx: 0, cy: 226, w: 640 },
    },
  ]),
  { k: 'comp', id: 'btn_getByAD', of: fui_btn_sunshine, box: mainBox(440) },
  { k: 'comp', id: 'btn_x', of: fui_btn_x, box: { cx: 0, b: cross.b, w: cross.w, h: cross.h } },
  ...later.pictures('n74 n75'),
]) {}

/**
 * The same shell as the gem window has, with the same ids for its content and leftovers, but built
 * with page and without named pages or moves.
 */
export class fui_winGardenSunshine extends page([
  { k: 'comp', id: 'cpt', of: fui_cptGardenSunshine, box: fill },
  ...later.groups('group_b'),
  ...later.pictures('n56 n57'),
]) {}

/** A value before and after. */
export class fui_levelupComponent extends component({
  size: [560, 84],
  root: [
    { k: 'img', id: 'n28', src: 'ui/counter', ghost: true, box: fill },
    { k: 'img', id: 'img_title', whole: 'middle', box: { l: 16, cy: 0, w: 66, h: 66 } },
    { k: 'txt', id: 't_form', size: 46, face: 'number', box: { l: 110, cy: -2, w: 150 } },
    { k: 'txt', id: 'n31', text: '»', size: 64, face: 'number', fill: '#8be04a', box: { cx: 40, cy: -6, w: 60 } },
    { k: 'txt', id: 't_to', size: 50, face: 'number', fill: '#ffe37a', box: { r: 30, cy: -2, w: 170 } },
  ],
  pages: { state: [{}, { n31: { alpha: 0.3 }, t_to: { alpha: 0.5 } }] },
}) {}

/**
 * Gives the box for one before-and-after line. Place 0 starts at 330 and place 1 at 430; with a
 * height of 84 that leaves 16 between lines. The width and height repeat the size of
 * fui_levelupComponent and must follow it.
 */
const row = (place: number) =>
  ({ k: 'comp', of: fui_levelupComponent, box: { cx: 0, t: 330 + 100 * place, w: 560, h: 84 } }) as const;

/** The garden has grown, and gives more. */
export class fui_winGardenLevelUp extends page([
  { k: 'btn', id: 'n54', box: fill },
  moment([
    ...rays('light_parent', 'n24', -160),
    { k: 'txt', id: 'n23', text: '花园升级', size: 92, shine: gold, box: { cx: 0, t: 12, w: 640 } },
    { k: 'img', id: 'n55', src: 'ui/petals-gold', whole: 'middle', box: { cx: 0, t: 140, w: 170, h: 170 } },
    ...each('level buff1 buff2 buff3', row),
  ]),
  { k: 'txt', id: 'n56', text: '点击继续', size: 34, ...onDark, box: { cx: 0, b: frame.main - 30, w: 400 } },
]) {}
