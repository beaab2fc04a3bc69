import { close, fill, frame, mainBox, page, purse, rays, title } from '../pieces';

/** Eight prizes stand this far from each other; the pan rests with the first one under the pointer. */
export const SECTOR = 45;
export const REST = 22.5;

/** The prizes on the pan, in the order of their table. */
export const slots = ['Prize1', 'Prize2', 'Prize3', 'Prize4', 'Prize5', 'Prize6', 'Prize7', 'Prize8'] as const;

const slot = <const I extends string>(id: I, index: number) => {
  // Prizes turn with the pan: the first one stands under the pointer when the pan rests.
  const angle = index * SECTOR - REST;
  const way = ((angle - 90) * Math.PI) / 180;
  return {
    k: 'grp',
    id,
    angle,
    box: { cx: Math.cos(way) * 152, cy: Math.sin(way) * 152, w: 110, h: 120 },
    kids: [
      { k: 'txt', id: 'Name', size: 26, box: { cx: 0, t: 4, w: 110 } },
      { k: 'img', id: 'Icon', box: { cx: 0, t: 40, w: 66, h: 66 } },
    ],
  } as const;
};

/** The lucky wheel with its eight prizes, its pointer and the button that spins it. */
export const wheel = page([
  rays[0],
  ...purse,
  {
    k: 'grp',
    design: [frame.width, 700],
    box: { l: 0, r: 0, t: 158, b: 334 },
    kids: [
      { k: 'grp', box: { l: 16, r: 16, t: 56, h: 10 }, kids: [title('幸运转盘', 'boss')] },
      {
        k: 'grp',
        id: 'ImgBg',
        box: { cx: 0, b: 10, w: 530, h: 540 },
        kids: [
          {
            k: 'img',
            id: 'Pan',
            src: 'page/wheel',
            ghost: true,
            angle: REST,
            box: { cx: 0, cy: 0, w: 500, h: 500 },
            kids: [...slots.map(slot)],
          },
          { k: 'img', id: 'ImageCenter', src: 'page/wheel-rim', ghost: true, box: { cx: 0, cy: 0, w: 530, h: 530 } },
          {
            k: 'img',
            id: 'ImaArrow',
            src: 'page/wheel-pointer',
            ghost: true,
            box: { cx: 0, t: -26, w: 76, h: 92 },
            kids: [{ k: 'grp', id: 'flag', box: { cx: 0, cy: 0, w: 2, h: 2 } }],
          },
          // Over the prize that stands under the pointer.
          {
            k: 'grp',
            id: 'Win',
            ghost: true,
            alpha: 0,
            box: { cx: 0, cy: -150, w: 420, h: 360 },
            kids: [
              { k: 'img', src: 'page/card-light', box: { cx: 0, cy: 0, w: 320, h: 320 } },
              { k: 'img', src: 'page/sparks', box: fill },
            ],
          },
        ],
      },
    ],
  },
  {
    k: 'img',
    id: 'ImgKuang',
    src: 'ui/button-quiet',
    ghost: true,
    box: { cx: 0, b: 274, w: 440, h: 52 },
    kids: [
      { k: 'txt', id: 'LabelTime', size: 26, box: { l: 24, cy: 0, w: 150 } },
      { k: 'txt', id: 'LabelYesBig', size: 26, fill: '#ffe9a0', box: { l: 24, r: 24, cy: 0 } },
    ],
  },
  {
    k: 'btn',
    id: 'ImgGet',
    skin: 'video',
    box: mainBox(354),
    kids: [
      { k: 'txt', id: 'LabelTxt', text: '抽奖', size: 42, box: { l: 98, r: 14, t: 12 } },
      { k: 'txt', id: 'LabelFreeTip', size: 22, face: 'plain', box: { l: 98, r: 14, b: 20 } },
    ],
  },
  close('ImgClose'),
]);
