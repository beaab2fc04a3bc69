import { component } from '#engine/layout/component';
import { buttons, pictures, texts } from './nodes';

// Red-packet balance window

export class fui_btn_red_receive extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n5', 'n6')],
  pages: { button: [] },
}) {}

export class fui_red_form extends component({
  size: [100, 100],
  root: [
    ...pictures('n84', 'n113', 'n86'),
    ...buttons('btn_close'),
    ...pictures('n88', 'n87', 'n92', 'n94', 'n91'),
    { k: 'comp', id: 'btn_red_receive', of: fui_btn_red_receive },
    ...texts('red_text'),
    ...pictures(
      'n93',
      'n99',
      'n102',
      'n114',
      'n101',
      'n89',
      'n117',
      'n115',
      'n90',
      'n112',
      'n119',
      'n120',
      'n121',
      'n48',
    ),
  ],
}) {}

export class fui_winRed extends component({
  size: [100, 100],
  root: [...pictures('n63'), { k: 'comp', id: 'red_form', of: fui_red_form }],
}) {}

// Withdrawal window

export class fui_btn_return extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3')],
  pages: { button: [] },
}) {}

export class fui_btn_immediately_receive extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n6', 'n4')],
  pages: { button: [], c1: [] },
}) {}

export class fui_extractText extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n5'),
    ...texts('exchange_text'),
    ...pictures('n2'),
    ...texts('doc_text'),
    ...pictures('n4', 'n6', 'n7'),
  ],
  pages: { c1: [], c2: [] },
}) {}

export class fui_cpt_redpacket_head extends component({
  size: [100, 100],
  root: [...pictures('head', 'rect')],
}) {}

export class fui_extract_form extends component({
  size: [100, 100],
  root: [
    ...pictures('n136', 'n131', 'n114'),
    { k: 'comp', id: 'btn_return', of: fui_btn_return },
    ...pictures('n134', 'n112'),
    ...texts('red_text'),
    ...pictures('n98', 'n101', 'n115', 'n116', 'n135', 'n143'),
    { k: 'comp', id: 'cpt_head', of: fui_cpt_redpacket_head },
    ...texts('label_name'),
    ...pictures(
      'n119',
      'extractText_0',
      'extractText_1',
      'extractText_2',
      'extractText_3',
      'extractText_4',
      'extractText_5',
    ),
    { k: 'comp', id: 'extractText_6', of: fui_extractText },
    ...pictures('n127', 'n104', 'n107', 'n128', 'n130', 'n140', 'n141'),
    { k: 'comp', id: 'btn_immediately_receive', of: fui_btn_immediately_receive },
    ...pictures('n110', 'n111'),
  ],
}) {}

export class fui_winExtractRed extends component({
  size: [100, 100],
  root: [...pictures('n63'), { k: 'comp', id: 'extract_form', of: fui_extract_form }],
}) {}

export class fui_extractText_bag extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n5', 'exchange_text', 'n2', 'doc_text', 'n4', 'n8', 'tips_txt')],
  pages: { c1: [] },
}) {}

// Dividend panel

export class fui_dividend_form extends component({
  size: [100, 100],
  root: [
    ...pictures('n136', 'n131', 'n114'),
    { k: 'comp', id: 'btn_return', of: fui_btn_return },
    ...pictures('n101', 'n146', 'n147'),
    ...texts('yesterday_profit'),
    ...pictures('n149', 'n150', 'n148'),
    ...texts('old_profit'),
    ...pictures('n151', 'n152', 'n104', 'n155', 'n156', 'n166'),
    ...texts('yesterday_price'),
    ...pictures('n176', 'n184', 'n174', 'today_totals', 'n159', 'n177', 'n168'),
    ...texts('today_num'),
    ...pictures('n179', 'n180', 'pending', 'n182', 'n167', 'n165', 'n111'),
  ],
}) {}

export class fui_winRedDividend extends component({
  size: [100, 100],
  root: [...pictures('n63'), { k: 'comp', id: 'dividend_form', of: fui_dividend_form }],
}) {}

// Red-packet opening window

export class fui_btn_red_open extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n2')],
}) {}

export class fui_winRedOpen extends component({
  size: [100, 100],
  root: [
    ...pictures('bg'),
    { k: 'comp', id: 'btn_open', of: fui_btn_red_open },
    ...buttons('btn_close'),
    ...pictures('n21', 'n22', 'n24', 'n23'),
  ],
}) {}

// Level red-packet window

export class fui_btn_redpacket_close extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_btn_redpacket extends component({
  is: 'btn',
  size: [100, 100],
  root: [
    ...pictures('n0', 'n1', 'n2'),
    { k: 'comp', id: 'cpt_head', of: fui_cpt_redpacket_head },
    ...texts('label_name'),
    ...pictures('n6'),
  ],
}) {}

export class fui_winRedPacket extends component({
  size: [100, 100],
  root: [
    ...pictures('bg'),
    { k: 'comp', id: 'btn_open', of: fui_btn_redpacket },
    { k: 'comp', id: 'btn_close', of: fui_btn_redpacket_close },
    ...pictures('n21', 'n22', 'guide_mask', 'n9', 'n12', 'n23'),
  ],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

// Level red-packet list

export class fui_btn_winlevelreward extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n8', 'n9', 'n10', 'n11')],
  pages: { c1: [] },
}) {}

export class fui_cpt_levelreward_render extends component({
  size: [100, 100],
  root: [
    ...pictures('n0', 'n1', 'n3', 'n4', 'n5', 'n6', 'n7'),
    { k: 'comp', id: 'btn_get', of: fui_btn_winlevelreward },
    ...texts('label_level'),
  ],
  pages: { c1: [] },
}) {}

export class fui_winLevelReward extends component({
  size: [100, 100],
  root: [
    ...pictures('n28', 'n1', 'n2', 'n5', 'n6', 'n7', 'n8'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'list', of: fui_cpt_levelreward_render },
    ...pictures('n29'),
  ],
}) {}

// Red-packet rain

export class fui_cpt_fall_red_1 extends component({
  size: [100, 100],
  root: [...pictures('n0', 'n1', 'n5', 'n6', 'n9', 'n2', 'n3', 'n4', 'n11', 'n10')],
  moves: { t0: [] },
}) {}

export class fui_cpt_fall_red_2 extends component({
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_winFallRed extends component({
  size: [100, 100],
  root: [
    ...pictures('n3'),
    { k: 'comp', id: 'page1', of: fui_cpt_fall_red_1 },
    { k: 'comp', id: 'page2', of: fui_cpt_fall_red_2 },
    ...pictures('n2'),
  ],
  pages: { c1: [] },
}) {}

// Components shared with other screens

export class fui_btn_know extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n13', 'n15')],
  pages: { c1: [] },
}) {}
