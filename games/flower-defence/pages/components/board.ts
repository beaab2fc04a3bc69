import { component } from '#engine/layout/component';
import { groups, pictures, texts } from './nodes';

// Plant view

export class fui_plant extends component({
  size: [100, 100],
  root: [...groups('potSkeComp'), ...texts('label_level'), ...groups('group_anim')],
}) {}

// Zombie life bar

export class fui_zombie extends component({
  size: [100, 100],
  root: [...pictures('n3', 'img_bar'), ...groups('group_anim')],
}) {}

// Bullet view

export class fui_bullet_tail extends component({
  size: [100, 100],
  root: [...pictures('bullet_tail')],
}) {}

export class fui_bullet extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'bullet_tail', of: fui_bullet_tail }, ...pictures('bullet')],
}) {}

// Coin label over a killed zombie or a drop

export class fui_cpt_zombie_die extends component({
  size: [100, 100],
  root: [...pictures('n0'), ...texts('label_coin')],
}) {}

// Hamster

export class fui_hamste extends component({
  size: [100, 100],
  root: [...pictures('n3', 'img_bar'), ...texts('second'), ...pictures('milli')],
  pages: { c1: [] },
}) {}

export class fui_tip extends component({
  size: [100, 100],
  root: [...pictures('bg', 'tips')],
}) {}

export class fui_Gesture extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'tip', of: fui_tip }, ...pictures('n4')],
  moves: { t0: [] },
}) {}

// Treasure zombie

/** What the hand over the thief says. */
export class fui_Gesture_1 extends component({
  size: [100, 100],
  root: [{ k: 'comp', id: 'tip', of: fui_tip }, ...pictures('n4', 'n6')],
  moves: { t0: [] },
}) {}

// Lock sign

export class fui_UnLockSign extends component({
  size: [112, 76],
  root: [
    { k: 'img', id: 'n3', src: 'ui/sign', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'txt', id: 't_amount', size: 26, face: 'plain', wrap: true, box: { l: 6, r: 6, t: 4, b: 8 } },
  ],
}) {}

// Toast notice

export class fui_Tips extends component({
  size: [440, 66],
  root: [
    { k: 'img', id: 'imgNotice', src: 'ui/counter', box: { cx: 0, cy: 0, w: 200, h: 66 } },
    { k: 'txt', id: 'txtNotice', size: 32, face: 'plain', box: { cx: 0, cy: -2 } },
  ],
  moves: { t0: [] },
}) {}

// Tutorial overlay

/** What a lesson says, drawn as a picture. */
export class fui_guideTips extends component({
  size: [312, 96],
  root: [{ k: 'img', id: 'tips', src: 'dianjizheli', whole: 'middle' }, ...pictures('bg')],
}) {}

export class fui_winGuide extends component({
  size: [100, 100],
  root: [...pictures('guide_circle', 'guide_rect'), { k: 'comp', id: 'guide_tips', of: fui_guideTips }],
}) {}

export class fui_guideFinger extends component({
  size: [100, 100],
  root: [...pictures('guide_finger')],
  moves: { t0: [] },
}) {}

/** What a hint says. */
export class fui_guideLabel extends component({
  size: [430, 76],
  root: [
    { k: 'img', id: 'n0', src: 'ui/counter', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'txt', id: 't_describle', size: 34, face: 'plain', box: { l: 20, r: 20, cy: -2 } },
  ],
}) {}

// Components shared with other screens

export class fui_FingerGuide extends component({
  size: [100, 100],
  root: [...pictures('n16')],
  moves: { t0: [] },
}) {}
