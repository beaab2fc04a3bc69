import { component } from '#engine/layout/component';
import { fill } from '../../pages/pieces';

/** What the garden earns by itself. The bar fills while it grows. */
export class IncomeSign extends component({
  is: 'btn',
  size: [190, 62],
  root: [
    { k: 'img', id: 'back', src: 'ui/counter', ghost: true, box: fill },
    { k: 'img', id: 'coin', src: 'icon/coin', ghost: true, box: { l: -2, cy: 0, w: 56, h: 56 } },
    { k: 'txt', id: 'coins', size: 27, face: 'number', box: { l: 54, r: 12, cy: -8 } },
    { k: 'bar', id: 'growth', src: 'ui/fill-gold', box: { l: 58, r: 16, b: 9, h: 12 } },
  ],
}) {}
