import { component } from '#engine/layout/component';
import { blank, pictures } from './nodes';

export class fui_tip extends blank(pictures('bg tips')) {}

/** What the hand over the thief says. */
export class fui_Gesture_1 extends blank([{ k: 'comp', id: 'tip', of: fui_tip }, ...pictures('n4 n6')], {
  moves: { t0: [] },
}) {}

export class fui_UnLockSign extends component({
  size: [112, 76],
  root: [
    { k: 'img', id: 'n3', src: 'ui/sign', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'txt', id: 't_amount', size: 26, face: 'plain', wrap: true, box: { l: 6, r: 6, t: 4, b: 8 } },
  ],
}) {}

/** What a lesson says, drawn as a picture. */
export class fui_guideTips extends component({
  size: [312, 96],
  root: [{ k: 'img', id: 'tips', src: 'dianjizheli', whole: 'middle' }, ...pictures('bg')],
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

export class fui_FingerGuide extends blank(pictures('n16'), { moves: { t0: [] } }) {}
