import { component } from '#engine/layout/component';
import { buttons, pictures, texts } from './nodes';

// Flower-fairy welfare window

export class fui_btn_welfare_help extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_btn_welfare_mix extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n2')],
}) {}

export class fui_btn_welfare_help1 extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0')],
}) {}

export class fui_cpt_welfare_sprite extends component({
  size: [100, 100],
  root: [...pictures('n4', 'img0', 'img1', 'img2', 'img3', 'img4')],
  pages: { c1: [] },
}) {}

export class fui_winWelfare extends component({
  size: [100, 100],
  root: [
    ...pictures('bg', 'n14', 'n11', 'n12', 'n13', 'n21', 'n22', 'sprite0', 'sprite1', 'sprite2', 'sprite3'),
    { k: 'comp', id: 'sprite4', of: fui_cpt_welfare_sprite },
    { k: 'comp', id: 'btn_help', of: fui_btn_welfare_help },
    { k: 'comp', id: 'btn_mix', of: fui_btn_welfare_mix },
    { k: 'comp', id: 'btn_help1', of: fui_btn_welfare_help1 },
    ...buttons('btn_close'),
    ...pictures('n24', 'n33', 'bar', 'n32', 'n31', 'n29'),
    ...texts('label_progress'),
    ...pictures('n16'),
  ],
  pages: { c1: [] },
}) {}

// Welfare help panel

export class fui_winWelfareTip extends component({
  size: [100, 100],
  root: [...pictures('n9', 'n6', 'n8'), ...buttons('btn_close'), ...pictures('n1', 'n2', 'n3', 'n10')],
}) {}

// Welfare lottery window

export class fui_btn_lottery_phone_sign extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n3', 'n4', 'n5')],
}) {}

export class fui_cpt_lottery_item extends component({
  size: [100, 100],
  root: [...pictures('n1', 'n7', 'n2', 'n3', 'n4'), ...texts('label_txt')],
  pages: { c1: [], c2: [] },
}) {}

export class fui_btn_red_get extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n0', 'n1')],
}) {}

export class fui_btn_lottery_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n4', 'n1', 'n2', 'n7'), ...texts('label_count')],
}) {}

export class fui_cpt_lottery_phone extends component({
  size: [100, 100],
  root: [
    ...pictures('n9', 'n10', 'n12', 'n3', 'n4', 'n6'),
    ...texts('label_day', 'label_txt'),
    ...pictures('n11', 'n8'),
  ],
  pages: { c1: [] },
}) {}

export class fui_cptWelfareLottery extends component({
  size: [100, 100],
  root: [
    ...pictures('n21', 'n22', 'n47', 'n23', 'n24', 'n25', 'n26', 'n27', 'n28', 'n29', 'phone_bar', 'n31', 'n32', 'n33'),
    ...buttons('btn_phone'),
    { k: 'comp', id: 'btn_sign', of: fui_btn_lottery_phone_sign },
    ...buttons('btn_adress'),
    ...pictures('n0', 'n1', 'n2', 'n3', 'red_bar'),
    { k: 'comp', id: 'item0', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item1', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item2', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item3', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item4', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item5', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item6', of: fui_cpt_lottery_item },
    { k: 'comp', id: 'item7', of: fui_cpt_lottery_item },
    ...pictures('n14', 'n15', 'n16', 'n17'),
    { k: 'comp', id: 'btn_red_get', of: fui_btn_red_get },
    { k: 'comp', id: 'btn_lottery', of: fui_btn_lottery_video },
    ...texts('label_phone_count', 'label_red_count'),
    ...pictures('n20'),
    { k: 'comp', id: 'phone0', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone1', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone2', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone3', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone4', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone5', of: fui_cpt_lottery_phone },
    { k: 'comp', id: 'phone6', of: fui_cpt_lottery_phone },
    ...pictures('n50'),
  ],
  pages: { c1: [] },
  moves: { t0: [] },
}) {}

export class fui_winWelfareLottery extends component({
  size: [100, 100],
  root: [
    ...pictures('n1', 'n2', 'n28'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'page', of: fui_cptWelfareLottery },
    ...pictures('n54', 'n59'),
  ],
}) {}

// Lottery prize notice

export class fui_btn_welget_ok extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n1', 'n2')],
}) {}

export class fui_winWelfareGet extends component({
  size: [100, 100],
  root: [
    ...pictures('n10', 'n0', 'n1', 'n5', 'n6'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'btn_ok', of: fui_btn_welget_ok },
    ...texts('label_txt'),
    ...pictures('n9'),
  ],
  pages: { c1: [] },
}) {}

// Red-packet and phone tips window

export class fui_winWelfareTips extends component({
  size: [100, 100],
  root: [...pictures('n11', 'n4', 'n5', 'n7', 'n8', 'n13'), ...buttons('btn_close', 'btn_know'), ...pictures('n12')],
  pages: { c1: [] },
}) {}

// Boss-challenge window

export class fui_btn_challengeboss_video extends component({
  is: 'btn',
  size: [100, 100],
  root: [...pictures('n4', 'n2', 'n5')],
}) {}

export class fui_winChallengeBoss extends component({
  size: [100, 100],
  root: [
    ...pictures('n5', 'n8', 'n10', 'n2'),
    ...buttons('btn_close'),
    { k: 'comp', id: 'btn_challenge', of: fui_btn_challengeboss_video },
    ...pictures('n13'),
  ],
}) {}
