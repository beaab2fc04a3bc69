/*
 * Lays out the missions page: a window holds the panel, the panel holds two titles, the sum of the
 * day and two lists, and a row holds its progress and its pay button. Nothing here fills a list or
 * handles a tap; callers set the texts and turn the pages. Several levels have a `c1` or a `state`
 * of their own, and turning one doesn't turn those inside it, so a row, its reward and the
 * reward's label are set separately.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, good, panel, print } from '../pieces';
import { groups, later } from './nodes';
import { fui_titlebtn } from './tab';

/** How far a mission is. The full bar is 238 wide. */
export class fui_cpt_progress extends component({
  size: [250, 42],
  root: [
    { k: 'img', id: 'img_bar_bg', src: 'ui/bar-small', box: fill },
    { k: 'bar', id: 'img_bar', src: 'ui/fill-green', box: { l: 6, w: 238, t: 8, h: 26 } },
    { k: 'num', id: 'label_progress', size: 28, align: 'center', box: { l: 6, r: 6, cy: -2 } },
  ],
}) {}

/**
 * Both texts fill the same box, so exactly one may show: page 0 of `c1` offers the reward, page 1
 * says the mission isn't finished. It is just the label; the button is `fui_cpt_mission_reward`
 * around it.
 */
export class fui_btnCompMiss extends component({
  size: [120, 40],
  root: [
    { k: 'txt', id: 'n11', text: '领取', size: 32, box: fill },
    { k: 'txt', id: 'n15', text: '未完成', size: 27, face: 'plain', hidden: true, box: fill },
    ...later.pictures('n13 n16 btnComp'),
  ],
  pages: { c1: [{}, { n11: { hidden: true }, n15: { hidden: false } }] },
}) {}

/** What a mission pays. It shows its film, since it asks for a video. */
export class fui_cpt_mission_reward extends component({
  is: 'btn',
  look: { skin: 'video' },
  size: [212, 108],
  root: [
    { k: 'img', id: 'img_reward', src: 'icon/coin', ghost: true, box: { l: 88, t: 13, w: 38, h: 38 } },
    { k: 'txt', id: 'label_reward', size: 31, face: 'number', box: { l: 124, r: 8, t: 14, h: 36 } },
    { k: 'comp', id: 'btnComp', of: fui_btnCompMiss, ghost: true, box: { l: 94, r: 12, t: 52, h: 40 } },
    ...later.pictures('card_icon card_txt'),
  ],
  pages: {
    c1: [{}, { img_reward: { src: 'icon/diamond' } }],
    // Without its film there is more room.
    isOver: [
      {
        img_reward: { box: { l: 40, t: 11, w: 42, h: 42 } },
        label_reward: { box: { l: 84, r: 36, t: 14, h: 36 } },
        btnComp: { box: { l: 16, r: 16, t: 52, h: 40 } },
      },
      {},
    ],
  },
}) {}

/**
 * Used for page 2 of `c1` in `fui_render_mission`. The two labels share one place in the row, so
 * the swap must hide one as it shows the other, and on this page the text belongs in
 * `label_achieve`.
 */
const once = {
  label_daily: { hidden: true },
  label_achieve: { hidden: false },
  img_icon: { src: 'mission_img_icon2' },
} as const;

/** One mission. On the second page it comes every day, on the third once, on the last it is the sum of the day. */
export class fui_render_mission extends component({
  size: [608, 146],
  root: [
    { k: 'img', id: 'n36', src: 'ui/row', box: fill },
    {
      k: 'img',
      id: 'n31',
      src: 'ui/well-2',
      ghost: true,
      box: { l: 14, t: 14, w: 108, h: 110 },
      kids: [{ k: 'img', id: 'img_icon', whole: 'middle', box: { cx: 0, cy: 0, w: 94, h: 94 } }],
    },
    { k: 'txt', id: 'label_daily', size: 28, ...print, box: { l: 134, t: 20, w: 242 } },
    { k: 'txt', id: 'label_achieve', size: 28, ...print, hidden: true, box: { l: 134, t: 20, w: 242 } },
    { k: 'comp', id: 'cpt_progress', of: fui_cpt_progress, ghost: true, box: { l: 128, t: 70, w: 250, h: 42 } },
    { k: 'txt', id: 'end_time_txt', size: 26, ...print, box: { l: 134, t: 104, w: 242 } },
    { k: 'comp', id: 'btn_get', of: fui_cpt_mission_reward, box: { r: 12, cy: -4, w: 212, h: 108 } },
    {
      k: 'grp',
      id: 'label_hasGot',
      hidden: true,
      ghost: true,
      box: { r: 14, cy: -4, w: 200, h: 100 },
      kids: [
        { k: 'img', src: 'page/stamp', box: { cx: 0, t: -4, w: 72, h: 72 } },
        { k: 'txt', text: '已领取', size: 27, face: 'plain', ...good, box: { cx: 0, b: -2, w: 170 } },
      ],
    },
    ...later.groups('group_common group_achieve group_daily'),
    ...later.pictures('n32 img_title n30 n16 n33 n34 n39'),
  ],
  pages: {
    c1: [
      {},
      {},
      once,
      {
        n36: { src: 'ui/row-ready' },
        label_daily: { box: { l: 134, t: 12, w: 242 } },
        cpt_progress: { box: { l: 128, t: 54, w: 250, h: 42 } },
      },
    ],
  },
}) {}

/**
 * Page 0 of `state` shows the sum and the daily list, page 1 the other list alone. `list_achieve`
 * begins at 142, where the sum stood; `list_daily` begins below it, at 142 + 146 + 8 = 296. The
 * pitch of 154 is a row's 146 and the same gap of 8, so a change of row height touches all three.
 */
export class fui_cptMission extends component({
  size: [frame.width, frame.height],
  root: [
    panel({ title: '任务', guest: 'courier' }, [
      { k: 'comp', id: 'btn_daily', of: fui_titlebtn, box: { l: 48, t: 54, w: 300, h: 80 } },
      { k: 'comp', id: 'btn_achieve', of: fui_titlebtn, box: { r: 48, t: 54, w: 300, h: 80 } },
      { k: 'comp', id: 'render_total', of: fui_render_mission, box: { l: 48, r: 48, t: 142, h: 146 } },
      { k: 'list', id: 'list_daily', pitch: 154, box: { l: 48, r: 48, t: 296, b: 54 } },
      { k: 'list', id: 'list_achieve', pitch: 154, hidden: true, box: { l: 48, r: 48, t: 142, b: 54 } },
    ]),
    close('btn_close'),
    ...later.pictures('n22 n24 n14'),
  ],
  pages: {
    state: [{}, { list_daily: { hidden: true }, render_total: { hidden: true }, list_achieve: { hidden: false } }],
  },
}) {}

/**
 * Its own `state` changes nothing: to switch the lists, turn `cpt.state`. `group_b` comes after
 * `cpt` and so lies above the page.
 */
export class fui_winmission extends component({
  size: [frame.width, frame.height],
  root: [
    { k: 'comp', id: 'cpt', of: fui_cptMission, box: fill },
    ...groups('group_b'),
    ...later.pictures('n26 n31 n30'),
  ],
  pages: { state: [] },
}) {}
