import { component } from '#engine/layout/component';
import { each, later } from '../../pages/components/nodes';
import { fill } from '../../pages/pieces';

/** A plant card: who is on it, what it improves, and how many of its five stars are lit. */
export class fui_winCard extends component({
  size: [196, 236],
  root: [
    { k: 'img', id: 'bg', src: 'page/cell', ghost: true, box: fill },
    { k: 'txt', id: 'card_name', size: 27, face: 'plain', box: { cx: 0, t: 9, w: 176 } },
    { k: 'fig', id: 'card_icon', box: { cx: 0, b: 44, w: 150, h: 130 } },
    { k: 'img', id: 'type_icon', ghost: true, whole: 'middle', box: { r: 10, t: 50, w: 44, h: 44 } },
    {
      k: 'row',
      id: 'star_list',
      ghost: true,
      box: { cx: 0, b: 14, h: 32 },
      kids: each('star_0 star_1 star_2 star_3 star_4', () => ({
        k: 'img',
        src: 'icon/favourite',
        box: { w: 32, h: 32 },
      })),
    },
    ...later.pictures('n48 n42'),
  ],
  pages: { c1: [{}, { star_list: { hidden: true } }] },
}) {}
