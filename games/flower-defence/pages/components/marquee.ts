/*
 * Lays a line of coloured text over a faint bar; the text box is 900 wide inside a part of 320,
 * which leaves long messages room on one line.
 */
import { component } from '#engine/layout/component';
import { fill } from '../pieces';

/** One line of text, and one that is only measured. */
export class fui_cpt_marquee_label extends component({
  size: [320, 42],
  root: [
    {
      k: 'txt',
      id: 'label_text',
      size: 26,
      face: 'plain',
      align: 'left',
      marks: /\[color=(#\w+)\](.*?)\[\/color\]/g,
      box: { l: 0, cy: -2, w: 900 },
    },
    { k: 'txt', id: 'label_model', size: 26, face: 'plain', hidden: true },
  ],
}) {}

/**
 * The label comes after the bar, so the words lie on top.
 */
export class fui_cpt_marquee extends component({
  size: [320, 42],
  root: [
    { k: 'img', id: 'n6', src: 'ui/bar-small', alpha: 0.85, box: fill },
    { k: 'comp', id: 'cpt', of: fui_cpt_marquee_label, box: { l: 14, r: 14, t: 0, b: 0 } },
  ],
}) {}
