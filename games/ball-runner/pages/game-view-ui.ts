import { page } from './pieces';

/** What lies over the road during a run. */
export const GameViewUI = page([
  { k: 'txt', id: 'tfScore', size: 46, text: '已超过 0 名玩家', box: { t: 100, h: 60 } },
  {
    k: 'grp',
    id: 'boxDiamonds',
    box: { r: 16, t: 181, w: 154, h: 50 },
    kids: [
      { k: 'img', src: 'ui/counter', box: { l: 0, r: 0, t: 0, b: 0 } },
      { k: 'img', id: 'imgDiamonds', src: 'icon/diamond', box: { l: -22, cy: 0, w: 64, h: 64 } },
      { k: 'num', id: 'tfDiamonds', size: 32, text: '0', box: { l: 44, r: 14, cy: 0 } },
    ],
  },
  {
    k: 'grp',
    id: 'boxExceed',
    box: { l: 136, t: 80, w: 477, h: 77 },
    kids: [
      { k: 'img', src: 'ui/bar', box: { l: 0, r: 0, b: 0, h: 40 } },
      { k: 'bar', id: 'progressDiamonds', src: 'ui/fill-violet', box: { l: 7, r: 7, b: 7, h: 26 } },
      { k: 'img', src: 'icon/diamond', box: { r: -26, b: -12, w: 64, h: 64 } },
      { k: 'txt', id: 'tfExceed', size: 30, box: { l: 4, r: 4, t: -8, h: 40 } },
    ],
  },
  {
    k: 'grp',
    id: 'boxGuide',
    box: { l: 0, r: 0, cy: 200, h: 470 },
    ghost: true,
    kids: [
      { k: 'img', src: 'run/way', angle: 180, box: { cx: -200, cy: 0 } },
      { k: 'img', src: 'run/way', box: { cx: 200, cy: 0 } },
      { k: 'img', id: 'finger', src: 'ui/hand', box: { cx: 0, cy: 50, w: 124, h: 144 } },
      { k: 'img', src: 'ui/toast', box: { cy: 190, w: 620, h: 76 } },
      // What the yellow pads are for.
      { k: 'img', src: 'run/forward', box: { cx: -92, cy: 330 } },
      { k: 'img', src: 'run/go', box: { cx: 112, cy: 330 } },
      { k: 'txt', size: 34, text: '控制球球左右移动躲避障碍', box: { cy: 188, h: 50 } },
    ],
  },
  {
    k: 'grp',
    id: 'boxReviving',
    box: { cy: -70, w: 100, h: 150 },
    ghost: true,
    hidden: true,
    kids: [{ k: 'txt', id: 'tfReviving', face: 'number', size: 150, text: '3' }],
  },
  { k: 'img', id: 'imgAwardTime', src: 'run/award', alpha: 0, box: { t: 332, w: 520, h: 170 }, ghost: true },
]);
