import { component } from '#engine/layout/component';
import { fill } from '../pieces';

// Scrolling announcement bar

/** One line of text, and one that is only measured. */
export class fui_cpt_marquee_label extends component({
  size: [440, 44],
  root: [
    { k: 'txt', id: 'label_text', size: 27, face: 'plain', align: 'left', marks: /\[color=(#\w+)\](.*?)\[\/color\]/g },
    { k: 'txt', id: 'label_model', size: 27, face: 'plain', hidden: true },
  ],
}) {}

export class fui_cpt_marquee extends component({
  size: [440, 44],
  root: [
    { k: 'img', id: 'n6', src: 'ui/toast', alpha: 0.7, box: fill },
    { k: 'comp', id: 'cpt', of: fui_cpt_marquee_label, box: fill },
  ],
}) {}
