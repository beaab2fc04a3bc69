import { component } from '#engine/layout/component';
import { buttons, groups, pictures, texts } from '../../pages/components/nodes';
import { fui_btn_x } from '../../pages/components/shared';

// Garden gem bank window

export class fui_cptGardnBank extends component({
  size: [100, 100],
  root: [
    ...pictures('n71', 'n72', 'n75', 'n76', 'n77', 'n73', 'n24', 'n65', 'png_Gem'),
    ...texts('t_num'),
    ...pictures('n68', 'n67'),
    ...buttons('btn_getByAD', 'btn_getaRaward'),
    { k: 'comp', id: 'btn_x', of: fui_btn_x },
    ...pictures('n78', 'n70', 'n74'),
  ],
  pages: { c1: [] },
}) {}

export class fui_winGardenBank extends component({
  size: [100, 100],
  root: [...pictures('n56'), { k: 'comp', id: 'cpt', of: fui_cptGardnBank }, ...groups('group_b'), ...pictures('n57')],
  pages: { c1: [] },
  moves: { t0: [], t1: [], t2: [] },
}) {}

// Garden sunshine window

export class fui_cptGardenSunshine extends component({
  size: [100, 100],
  root: [
    ...pictures('n24', 'n65', 'n67'),
    { k: 'comp', id: 'btn_x', of: fui_btn_x },
    ...pictures('n72'),
    ...buttons('btn_getByAD'),
    ...pictures('n74', 'n75', 'n71'),
  ],
}) {}

export class fui_winGardenSunshine extends component({
  size: [100, 100],
  root: [
    ...pictures('n56'),
    { k: 'comp', id: 'cpt', of: fui_cptGardenSunshine },
    ...groups('group_b'),
    ...pictures('n57'),
  ],
}) {}

// Garden level-up window

export class fui_levelupComponent extends component({
  size: [100, 100],
  root: [...pictures('img_title', 'n28'), ...texts('t_form'), ...pictures('n31'), ...texts('t_to')],
  pages: { state: [] },
}) {}

export class fui_winGardenLevelUp extends component({
  size: [100, 100],
  root: [
    ...groups('light_parent'),
    ...pictures('n54', 'n24'),
    { k: 'comp', id: 'level', of: fui_levelupComponent },
    { k: 'comp', id: 'buff1', of: fui_levelupComponent },
    { k: 'comp', id: 'buff2', of: fui_levelupComponent },
    { k: 'comp', id: 'buff3', of: fui_levelupComponent },
    ...pictures('n23'),
  ],
}) {}
