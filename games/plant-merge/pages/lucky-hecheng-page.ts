/*
 * Offers a lucky merge: the two plants to be merged on the left, an arrow, and the better plant
 * that a video would bring on the right. The constructor fills the three places from the dialog's
 * source and lucky rows. MomentPage holds the buttons, where both choices go on to a merge.
 */
import type { Engine } from '#engine/engine';
import type { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import type { PlantCfg } from '../tables/rows';
import { MomentPage, things } from './moment-page';
import { badges, leaf, onDark, planted } from './pieces';

const merge = things([
  planted('source0', 140, { cx: -216, cy: -110 }),
  planted('source1', 140, { cx: -216, cy: 90 }),
  { k: 'txt', text: '+', size: 60, face: 'number', box: { cx: -216, cy: -8 } },
  { k: 'img', id: 'arrow', src: 'page/arrow-right', box: { cx: -76, cy: 0, w: 90, h: 90 } },
  planted('lucky', 270, { cx: 120, cy: -6 }),
  { k: 'txt', id: 'nameTxt', size: 44, box: { cx: 120, cy: 180, w: 340 } },
  {
    k: 'txt',
    text: 'tip：幸运合成可以将低级植物越级合成高级植物~',
    size: 25,
    ...onDark,
    box: { cx: 0, cy: 286, w: 590 },
  },
]);

/** Two plants may become more than the next level. */
export class LuckyHechengPage extends MomentPage<LuckyHechengDialog, typeof merge> {
  constructor(engine: Engine, dialog: LuckyHechengDialog) {
    // A bare label for the plain way would just close the dialog, so it names its own act, the
    // normal merge. The label for the video is bare and leads to the dialog's onShare.
    super(engine, dialog, merge, {
      word: '幸运合成',
      shine: leaf,
      video: '幸运合成',
      plain: { label: '普通合成', act: () => dialog.normalHencheng() },
    });
    const { lucky, source } = dialog;
    const { parts } = this;
    const show = (place: 'source0' | 'source1' | 'lucky', { level, pic, type }: PlantCfg): void => {
      parts[`${place}/plant`].src = `plant/${pic}`;
      parts[`${place}/badge`].src = badges[type];
      parts[`${place}/badge/level`].text = `${level}`;
    };
    // One row fills both places, because the two plants that merge are the same.
    show('source0', source);
    show('source1', source);
    show('lucky', lucky);
    parts.nameTxt.text = lucky.name;
  }
}
