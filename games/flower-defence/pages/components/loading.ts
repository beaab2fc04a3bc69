import { component } from '#engine/layout/component';
import { later } from './nodes';

/** The family before its house, and how much of the garden has come. All counts from the picture's middle. */
export class fui_loadingscene extends component({
  size: [720, 1280],
  root: [
    { k: 'img', id: 'n16', src: 'loading/poster.webp', box: { cx: 0, cy: 0, w: 720, h: 1680 } },
    ...later.groups('n14', 'n18', 'n19', 'n20', 'n21', 'n22'),
    { k: 'txt', id: 't_d', text: '花田守卫', size: 132, shine: ['#ffd0e0', '#f4588c'], box: { cx: 0, cy: -460 } },
    { k: 'grp', id: 'n23', box: { cx: 0, cy: 500, w: 470, h: 48 } },
    { k: 'grp', id: 'n15', box: { cx: 0, cy: 500, w: 450, h: 30 } },
    { k: 'txt', id: 'txt_loading', size: 30, face: 'number', box: { cx: 0, cy: 500 } },
  ],
}) {}
