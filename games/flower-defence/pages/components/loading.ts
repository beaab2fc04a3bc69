import { component } from '#engine/layout/component';
import { later } from './nodes';

/** The family before its house, and how much of the garden has come. All counts from the picture's middle. */
export class fui_loadingscene extends component({
  size: [720, 1280],
  root: [
    { k: 'img', id: 'n16', src: 'loading/poster.webp', box: { cx: 0, cy: 0, w: 720, h: 1680 } },
    ...later.groups('n14 n18 n19 n20 n21 n22 n23 n15'),
    { k: 'txt', id: 't_d', text: '花田守卫', size: 132, shine: ['#ffd0e0', '#f4588c'], box: { cx: 0, cy: -460 } },
    { k: 'grp', id: 'txt_loading', box: { cx: 0, cy: 540, w: 0, h: 0 } },
  ],
}) {}
