import { component } from '#engine/layout/component';
import { buttons, dot, later, pictures, place, texts } from './nodes';

// Components shared with other screens

export class fui_handComp extends component({
  size: [100, 100],
  root: [...pictures('hand', 'n23', 'n22')],
  moves: { t0: [] },
}) {}

export class fui_title extends component({
  size: [100, 100],
  root: [...pictures('n15', 'n16', 'n52', 'n51')],
  pages: { c1: [] },
}) {}

// Buttons shared by several dialogs

export class fui_btn_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n2')],
}) {}

export class fui_btn_getaward extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n6')],
  pages: { button: [] },
}) {}

export class fui_btn_x extends component({
  size: [100, 100],
  root: [...buttons('btn_x')],
}) {}

export class fui_btn_gem extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2'), ...texts('label_gem')],
}) {}

export class fui_btn_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2', 'n3')],
  pages: { state: [] },
}) {}

// Components shared with other screens

export class fui_cpt_head extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_star extends component({
  size: [100, 100],
  root: [...pictures('n2', 'n3')],
  pages: { c1: [] },
}) {}

export class fui_btn_shop extends component({
  is: 'btn',
  size: [108, 92],
  root: [...place('n5', 'n0', 'icon/shop', 'n3', '商店'), dot('n6'), ...later.pictures('n4')],
  pages: { c1: [{}, { n6: { hidden: false } }] },
  moves: { t0: [] },
}) {}
