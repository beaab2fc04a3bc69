import { component } from '#engine/layout/component';
import { later } from '../../pages/components/nodes';
import { fill } from '../../pages/pieces';

/** Another game, and the gems that it pays for being tried. */
export class fui_guessItem extends component({
  is: 'btn',
  size: [150, 150],
  root: [
    { k: 'img', id: 'n7', src: 'ui/well', ghost: true, box: { cx: 0, t: 0, w: 110, h: 110 } },
    { k: 'img', id: 'gameIcon', ghost: true, whole: 'middle', box: { cx: 0, t: 8, w: 94, h: 94 } },
    {
      k: 'img',
      id: 'n2',
      src: 'ui/counter',
      ghost: true,
      box: { cx: 0, b: 0, w: 130, h: 50 },
      kids: [
        { k: 'img', id: 'n3', src: 'icon/diamond', box: { l: 2, cy: 0, w: 44, h: 44 } },
        { k: 'txt', id: 't_Count', size: 28, face: 'number', box: { l: 46, r: 8, cy: -1 } },
      ],
    },
    { k: 'txt', id: 'n5', text: '去玩', size: 30, hidden: true, box: { cx: 0, b: 4, w: 130 } },
  ],
  pages: { state: [{}, { n2: { hidden: true }, n5: { hidden: false } }] },
}) {}

/** Four of them in a row. */
export class fui_GuessYouLick extends component({
  size: [700, 190],
  root: [
    { k: 'img', id: 'n1', src: 'ui/row', ghost: true, box: fill },
    { k: 'list', id: 'list_Game', pitch: 170, columns: 4, box: { l: 24, r: 24, t: 18, b: 6 } },
    ...later.pictures('n3 n4'),
  ],
}) {}
