/*
 * Lays out the handbook as two layers in one window: a list of packets, three to a row under two
 * tabs, and a detail view that starts hidden. Each layer has its own cross, so the details can be
 * left without closing the list. In the detail view the reward and share buttons take the same
 * box. The second page of btnState hides the reward button together with its caption but doesn't
 * touch the share button, which is hidden from the start and has to be shown separately. The share
 * button's own c1 can drop its coin and amount, leaving the plain button.
 */
import { component } from '#engine/layout/component';
import { badge, close, fill, frame, good, panel, print } from '../pieces';
import { later } from './nodes';
import { fui_tab_btn } from './tab';

/** One plant or zombie on a seed packet. */
export class fui_render_item extends component({
  size: [196, 236],
  root: [
    { k: 'btn', id: 'card', box: fill, kids: [{ k: 'img', id: 'n26', src: 'page/cell', ghost: true, box: fill }] },
    { k: 'txt', id: 'item_name', size: 27, face: 'plain', box: { cx: 0, t: 9, w: 176 } },
    { k: 'fig', id: 'cpt_head', box: { cx: 0, b: 32, w: 150, h: 142 } },
    badge('item_leve', 'label_id', 31, { l: 4, b: 6, w: 62, h: 62 }),
    {
      k: 'img',
      id: 'reward_icon',
      src: 'ui/sign-red',
      ghost: true,
      hidden: true,
      box: { r: -4, b: 8, w: 112, h: 56 },
      kids: [
        { k: 'img', src: 'icon/diamond', box: { l: 8, cy: -4, w: 42, h: 42 } },
        { k: 'num', id: 'gems', size: 31, align: 'center', box: { l: 46, r: 6, cy: -5 } },
      ],
    },
    ...later.pictures('n32'),
  ],
  pages: { c1: [] },
}) {}

/**
 * The three parts stand in a row at fixed places: the picture from 30 to 106, the word from 118 to
 * 228 and the amount from 232 to 342, within a width of 380. Nothing moves when a text grows, so a
 * longer word or a wider amount needs new boxes, with just 4 between word and amount. The picture
 * and the word sit 8 above the middle and the amount 9. The size is the same as that of the box in
 * the detail view, 380 by 148, so a change here belongs there too.
 */
export class fui_btn_reward extends component({
  is: 'btn',
  look: { skin: 'gold' },
  size: [380, 148],
  root: [
    { k: 'img', id: 'img_reward', src: 'icon/diamond', ghost: true, box: { l: 30, cy: -8, w: 76, h: 76 } },
    { k: 'txt', id: 'n13', text: '领取', size: 52, box: { l: 118, cy: -8, w: 110 } },
    { k: 'txt', id: 'label_reward', size: 52, face: 'number', box: { l: 232, cy: -9, w: 110 } },
    ...later.pictures('n14'),
  ],
  pages: { c1: [] },
}) {}

/** Some hosts pay for the first share of a plant. */
export class fui_btn_share extends component({
  is: 'btn',
  look: { skin: 'share' },
  size: [380, 148],
  root: [
    { k: 'img', id: 'img_reward', src: 'icon/coin', ghost: true, box: { l: 140, cy: -8, w: 70, h: 70 } },
    { k: 'txt', id: 'label_reward', size: 46, face: 'number', box: { l: 212, r: 20, cy: -9 } },
    ...later.pictures('n13 n14'),
  ],
  pages: { c1: [{}, { img_reward: { hidden: true }, label_reward: { hidden: true } }] },
}) {}

/** One of them at large, with what there is to say of it. */
export class fui_details_item extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '', height: 780, foot: 252 }, [
      {
        k: 'img',
        id: 'n26',
        src: 'ui/well-4',
        ghost: true,
        box: { l: 52, r: 52, t: 70, h: 370 },
        kids: [
          { k: 'img', id: 'n39', src: 'page/soil', box: { cx: 0, b: 14, w: 290, h: 106 } },
          { k: 'fig', id: 'cpt_head', box: { cx: 0, b: 46, w: 420, h: 300 } },
        ],
      },
      { k: 'txt', id: 'item_name', size: 50, box: { cx: 0, t: -52, w: 300, h: 78 } },
      { k: 'txt', id: 'item_doc', size: 31, wrap: true, ...print, box: { l: 66, r: 66, t: 456, h: 150 } },
      { k: 'txt', id: 'n44', text: '初次相遇奖励', size: 27, face: 'plain', ...good, box: { cx: 0, b: 122, w: 400 } },
    ]),
    { k: 'comp', id: 'btn_reward', of: fui_btn_reward, box: { cx: 0, b: 222, w: 380, h: 148 } },
    { k: 'comp', id: 'btn_share', of: fui_btn_share, hidden: true, box: { cx: 0, b: 222, w: 380, h: 148 } },
    ...later.pictures('n32 item_leve'),
    ...later.texts('label_id'),
  ],
  pages: { btnState: [{}, { btn_reward: { hidden: true }, n44: { hidden: true } }] },
}) {}

/** All plants and all zombies. One that was tapped lies over the list, with a cross of its own. */
export class fui_winHandbook extends component({
  size: [frame.width, frame.height],
  root: [
    {
      k: 'grp',
      id: 'n30',
      box: fill,
      kids: [
        panel({ title: '图鉴', guest: 'diver' }, [
          { k: 'comp', id: 'btn_daily', of: fui_tab_btn, box: { l: 48, t: 54, w: 300, h: 80 } },
          { k: 'comp', id: 'btn_achieve', of: fui_tab_btn, box: { r: 48, t: 54, w: 300, h: 80 } },
          { k: 'txt', id: 'item_list', size: 27, ...print, box: { cx: 0, t: 140, w: 500 } },
          { k: 'list', id: 'list_achieve', pitch: 244, columns: 3, box: { l: 44, r: 44, t: 182, b: 54 } },
        ]),
        close('btn_close_list'),
      ],
    },
    {
      k: 'grp',
      id: 'item_details',
      hidden: true,
      touch: true,
      box: fill,
      kids: [
        { k: 'img', id: 'n22', src: 'ui/dark', alpha: 0.84, ghost: true, hidden: true, box: fill },
        { k: 'comp', id: 'details_item', of: fui_details_item, box: fill },
        close('btn_close_item'),
      ],
    },
    ...later.pictures('n31 n32 n33 n34'),
  ],
  pages: { state: [] },
}) {}
