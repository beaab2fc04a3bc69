import { layout } from '#engine/layout/layout';
import { backdrop, close, fill, page, purse, worded } from './pieces';

/** Above the tabs. */
const FOOT = 290;

/** From one trail or ground to the next. */
export const WARE_PITCH = 182;

/** Either buys or puts to use; both lie in the same place. */
const choice = { cx: 0, t: 428, w: 400, h: 116 } as const;

/** The wardrobe. The page of the balls has a layout of its own. */
export const SkinDialogUI = page([
  ...backdrop,
  purse('boxDiamond'),
  { k: 'grp', id: 'pageBalls', box: fill },
  { k: 'list', id: 'listTrail', pitch: WARE_PITCH, hidden: true, box: { cx: 0, t: 190, b: FOOT, w: 670 } },
  { k: 'list', id: 'listScene', pitch: WARE_PITCH, hidden: true, box: { cx: 0, t: 190, b: FOOT, w: 670 } },
  { k: 'tabs', id: 'tabWare', labels: ['皮肤', '尾巴', '主题'], box: { cx: 0, b: 178, w: 640, h: 90 } },
  close('btnClose'),
]);

/** A turning ball on its pedestal above all balls that there are. */
export const BallPageUI = page([
  { k: 'img', src: 'index/stage', box: { cx: 0, t: 288, w: 320, h: 130 } },
  { k: 'img', id: 'imgRandom', src: 'index/skin0', box: { cx: 0, t: 203, w: 120, h: 120 } },
  { k: 'grp', id: 'boxScene', ghost: true, box: { cx: 0, t: 188, w: 150, h: 150 } },
  {
    k: 'btn',
    id: 'btnBuyBall',
    skin: 'green',
    box: choice,
    kids: [
      { k: 'txt', id: 'tfBallBuyDesc', size: 46, box: { l: 24, r: 24, cy: -6 } },
      { k: 'img', id: 'imgDiamond', src: 'icon/diamond', box: { l: 44, cy: -6, w: 64, h: 64 } },
    ],
  },
  worded('btnUseBall', 'gold', choice, { id: 'tfBallUseTxt', size: 50 }),
  { k: 'scroll', id: 'panelBalls', content: 0, box: { cx: 0, t: 566, b: FOOT, w: 622 } },
]);

/** A trail or a ground with its one button. */
export const WareItemUI = layout({
  size: [670, 170],
  root: [
    { k: 'img', id: 'imgRow', src: 'night/card', box: fill },
    { k: 'img', id: 'imgTrail', box: { l: 18, cy: -2, w: 281, h: 128 } },
    {
      k: 'btn',
      id: 'btnTrailBuy',
      skin: 'green',
      box: { r: 18, cy: -2, w: 336, h: 110 },
      kids: [
        { k: 'img', id: 'imgDiamond', src: 'icon/diamond', box: { l: 28, cy: -6, w: 60, h: 60 } },
        { k: 'txt', id: 'tfWareNum', size: 34, box: { l: 100, r: 14, cy: -6 } },
      ],
    },
    worded('btnTrailUse', 'gold', { r: 18, cy: -2, w: 336, h: 110 }, { id: 'tfUse', size: 42 }),
    { k: 'txt', id: 'tfUnlockDesc', size: 29, face: 'plain', wrap: true, box: { r: 18, cy: 0, w: 336, h: 130 } },
  ],
});

/** One ball in the wardrobe. The whole cell is the button. */
export const SkinItemUI = layout({
  size: [134, 168],
  root: [
    {
      k: 'btn',
      id: 'btnCell',
      box: fill,
      kids: [
        { k: 'img', id: 'clipBg', src: 'night/card', box: fill },
        { k: 'img', id: 'imgSkin', box: { cx: 0, t: 12, w: 100, h: 100 } },
        { k: 'img', id: 'imgLock', src: 'icon/lock', box: { r: 4, t: 4, w: 40, h: 40 } },
        { k: 'img', id: 'imgChoose', src: 'icon/check', box: { r: 2, t: 2, w: 46, h: 46 } },
        { k: 'img', id: 'imgCurrency', box: { l: 14, b: 13, w: 36, h: 36 } },
        { k: 'num', id: 'tfDaimonds', size: 28, box: { l: 50, r: 8, b: 13 } },
        { k: 'txt', id: 'tfDesc', size: 28, face: 'plain', box: { b: 12, w: 122 } },
      ],
    },
  ],
});

/** One family of balls. */
export const BallTabUI = layout({
  size: [622, 345],
  root: [
    { k: 'img', src: 'night/panel', ghost: true, box: fill },
    { k: 'txt', id: 'tfTitle', size: 38, box: { t: 24, w: 300, h: 48 } },
  ],
});
