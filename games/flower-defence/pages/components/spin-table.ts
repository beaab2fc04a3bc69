/*
 * Lays out the lucky wheel: a flower disc with six prizes, a ring of lamps round it, a pointer,
 * and the buttons that pay for a turn. Prizes and lamps are both placed by at, which turns a share
 * of the circle into an offset from the middle. The prizes are children of the disc and go round
 * with it, while lamps, heart and pointer lie in a group beside it and stay still. fui_spintable
 * wraps it all and adds the close button.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame } from '../pieces';
import { each, groups, later, page } from './nodes';
import { fui_btn_gem } from './shared';

/** The middles of the prizes and of the lamps lie so far from the axle. */
const PRIZES = 166;
/**
 * A lamp is 60 wide, so it reaches from 248 to 308 from the axle: over the rim of the disc, which
 * ends at 268, and still inside the wreath, which ends at 318.
 */
const LAMPS = 278;
/**
 * Must equal the number of lightPoint names below, 0 to 10, or the ring gets a gap or lamps on top
 * of each other.
 */
const LAMP_COUNT = 11;

/**
 * Turn is a share of the full circle, counted clockwise from the top, and the result is measured
 * from the middle of the parent.
 */
const at = (turn: number, radius: number) => {
  const way = 2 * Math.PI * turn;
  // Downwards is positive, so the minus puts turn 0 at the top: at(0, 166) gives cx 0, cy -166,
  // and a quarter turn gives cx 166, cy about 0.
  return { cx: Math.sin(way) * radius, cy: -Math.cos(way) * radius };
};

/** A prize on its petal: a picture, or a plant. */
export class fui_spin_item extends component({
  size: [150, 156],
  root: [
    { k: 'img', id: 'imgAward', src: 'img_big_gem', whole: 'middle', box: { cx: 0, t: -6, w: 124, h: 112 } },
    { k: 'fig', id: 'plant_parent', scale: 1.05, hidden: true, box: { cx: 0, t: -18, w: 124, h: 112 } },
    { k: 'txt', id: 'txtDesc0', size: 38, face: 'number', box: { cx: 0, t: 100, w: 130 } },
    { k: 'img', id: 'txt_icon', src: 'ui/none', whole: 'middle', box: { cx: 0, t: 104, w: 130, h: 36 } },
    ...later.pictures('n14 n15 n16'),
    ...later.texts('txtDesc1'),
  ],
  pages: {
    c1: [{}, { imgAward: { hidden: true }, plant_parent: { hidden: false }, txt_icon: { hidden: true } }],
    // The petals have their colours already.
    c2: [{}, {}, {}],
  },
}) {}

/**
 * The angle in degrees and the place on the circle go together, 60 being a sixth of 360, so the
 * foot of each prize points to the axle. Place 1 lies at about cx 144, cy -83 and is tilted by 60.
 * Another number of prizes needs both numbers changed.
 */
const item = (place: number) =>
  ({ k: 'comp', of: fui_spin_item, angle: place * 60, box: { ...at(place / 6, PRIZES), w: 150, h: 156 } }) as const;

/** The disc is a flower, and turns round its middle. */
export class fui_TurnTable extends component({
  size: [536, 536],
  root: [
    { k: 'img', id: 'n17', src: 'page/wheel', box: fill },
    ...each('item1 item2 item3 item4 item5 item6', item),
    ...later.pictures('n18'),
  ],
}) {}

/**
 * Half a step of shift leaves the top free for the pointer: places 0 and 10 lie about 16 degrees
 * to its right and left. Even places are lit; as 11 is odd, those two neighbours are both lit.
 */
const lamp = (place: number) =>
  ({
    k: 'img',
    src: place % 2 ? 'page/lamp' : 'page/lamp-on',
    box: { ...at((place + 0.5) / LAMP_COUNT, LAMPS), w: 60, h: 60 },
  }) as const;

/**
 * The second row of lamps adds 6 to its place, because each counts from 0 again. Disc, wreath and
 * lamp group share the middle cy 64; move one and the others must follow.
 */
export class fui_spin_ui extends page([
  {
    k: 'grp',
    design: [frame.width, 830],
    ghost: true,
    box: { l: 0, r: 0, t: 130, b: frame.main + 92 },
    kids: [
      { k: 'img', id: 'n28', src: 'ui/rays', box: { cx: 0, cy: 64, w: 1120, h: 1120 } },
      { k: 'img', id: 'n49', src: 'word/wheel', whole: 'middle', box: { cx: 0, t: 0, w: 470, h: 124 } },
      { k: 'img', src: 'page/wreath', box: { cx: 0, cy: 64, w: 636, h: 636 } },
      { k: 'comp', id: 'boxTurn', of: fui_TurnTable, box: { cx: 0, cy: 64, w: 536, h: 536 } },
      {
        k: 'grp',
        box: { cx: 0, cy: 64, w: 636, h: 636 },
        kids: [
          ...each('lightPoint0 lightPoint1 lightPoint2 lightPoint3 lightPoint4 lightPoint5', lamp),
          ...each('lightPoint6 lightPoint7 lightPoint8 lightPoint9 lightPoint10', (place) => lamp(place + 6)),
          { k: 'img', src: 'page/wheel-heart', box: { cx: 0, cy: 0, w: 150, h: 150 } },
          { k: 'img', id: 'img_Pointer', src: 'page/bee', about: [0.5, 0.2], box: { cx: 0, t: -62, w: 108, h: 130 } },
        ],
      },
    ],
  },
  {
    k: 'btn',
    id: 'btnGetByAD',
    skin: 'video',
    box: { l: 26, b: frame.main - 74, w: 362, h: 148 },
    kids: [
      { k: 'txt', id: 't_AdDesc', text: '转一次', size: 46, ghost: true, box: { l: 130, r: 14, cy: -28 } },
      { k: 'txt', id: 't_AdTimes', size: 32, face: 'number', ghost: true, box: { l: 130, r: 16, cy: 26 } },
    ],
  },
  { k: 'comp', id: 'btnGetByGem', of: fui_btn_gem, box: { r: 26, b: frame.main - 74, w: 290, h: 148 } },
  {
    k: 'img',
    id: 'n16',
    src: 'ui/sign-red',
    hidden: true,
    ghost: true,
    angle: 4,
    box: { r: 18, b: frame.main + 46, w: 196, h: 66 },
    kids: [{ k: 'txt', id: 't_GemBtnDesc', text: '今日免费', size: 34, box: { l: 8, r: 8, cy: -4 } }],
  },
  ...later.pictures('n17 outRoot'),
]) {}

/**
 * The pay buttons and boxTurn belong to spin_ui, only the close button lies directly here.
 */
export class fui_spintable extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'comp', id: 'spin_ui', of: fui_spin_ui, box: fill },
    close('btnClose'),
    ...groups('outRootL outRootR'),
    ...later.pictures('n26 n27'),
  ],
  moves: { t0Btn: [], lightAni: [] },
}) {}
