import type { Engine } from '#engine/engine';
import type { LuckyHechengDialog } from '../dialogs/lucky-hecheng-dialog';
import { MomentPage, things } from './moment-page';
import { leaf, onDark, planted } from './pieces';

const merge = things([
  planted('plantImg0', 'lvClip0', 140, { cx: -216, cy: -110 }),
  planted('plantImg1', 'lvClip1', 140, { cx: -216, cy: 90 }),
  { k: 'txt', text: '+', size: 60, face: 'number', box: { cx: -216, cy: -8 } },
  { k: 'img', id: 'arrow', src: 'page/arrow-right', box: { cx: -76, cy: 0, w: 90, h: 90 } },
  planted('plantImg2', 'lvClip2', 270, { cx: 120, cy: -6 }),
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
    super(engine, dialog, merge, {
      word: '幸运合成',
      shine: leaf,
      video: { label: '幸运合成', act: () => dialog.onShare() },
      plain: { label: '普通合成', act: () => dialog.normalHencheng() },
    });
    const { lucky, source } = dialog;
    const { parts } = this;
    for (const picture of [parts.plantImg0, parts.plantImg1]) picture.src = `plant/${source.pic}`;
    for (const level of [parts.lvClip0, parts.lvClip1]) level.text = `${source.level}`;
    parts.plantImg2.src = `plant/${lucky.pic}`;
    parts.lvClip2.text = `${lucky.level}`;
    parts.nameTxt.text = lucky.name;
  }
}
