import { component } from '#engine/layout/component';
import { buttons, groups, pictures, texts } from './nodes';
import { fui_btn_gem, fui_btn_video, fui_btn_x } from './shared';

// Idle-earnings window

export class fui_cptTimeReward extends component({
  size: [100, 100],
  root: [
    ...pictures('n24', 'n65', 'n69', 'n44', 'png_Coin', 'n22'),
    ...texts('t_num', 't_timeDesc'),
    ...pictures('n68', 'n67'),
    ...buttons('btn_getByAD', 'btn_getaRaward'),
    { k: 'comp', id: 'btn_x', of: fui_btn_x },
  ],
  moves: { t0: [], t1: [] },
}) {}

export class fui_winTimeReward extends component({
  size: [100, 100],
  root: [...pictures('n56'), { k: 'comp', id: 'cpt', of: fui_cptTimeReward }, ...groups('group_b'), ...pictures('n57')],
  moves: { t0: [], t1: [], t2: [] },
}) {}

// Speed-up buff window

export class fui_winbuff extends component({
  size: [100, 100],
  root: [
    ...pictures('n17', 'n0', 'n1'),
    ...buttons('btn_close'),
    ...pictures(
      'light_parent',
      'n4',
      'n26',
      'n27',
      'n32',
      'n28',
      'n30',
      'n31',
      'n29',
      'n33',
      'n34',
      'n35',
      'n36',
      'n37',
      'n38',
      'n39',
      'n5',
      'img_bar',
      'n11',
      'n13',
    ),
    ...texts('label_countdown'),
    { k: 'comp', id: 'btn_video', of: fui_btn_video },
    { k: 'comp', id: 'btn_gem', of: fui_btn_gem },
    ...groups('outRootL', 'outRootR'),
    ...pictures('n18'),
  ],
  moves: { t0: [] },
}) {}

// Gems-to-gold window

export class fui_winGemToGold extends component({
  size: [100, 100],
  root: [
    ...pictures('bg', 'n2', 'n1', 'n3', 'n6'),
    ...texts('label_gold'),
    ...pictures('n9'),
    ...texts('label_count'),
    ...pictures('n11'),
    ...buttons('btn_get', 'btn_free'),
    ...pictures('outRootR', 'outRootL', 'n24', 'n18'),
  ],
  pages: { c1: [] },
}) {}

export class fui_btn_gtg_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1'), ...texts('label_txt'), ...pictures('n3')],
}) {}

// Lucky box window

export class fui_winLuckyBox extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n2', 'n1'),
    ...groups('box'),
    ...texts('label_level'),
    ...buttons('btn_free', 'btn_continue'),
    ...pictures('outRootL'),
    ...groups('outRootR'),
    ...pictures('n10'),
  ],
}) {}
