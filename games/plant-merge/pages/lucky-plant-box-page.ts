/*
 * Shows the plant that a lucky flower pot has grown and lets the player take it. The dialog
 * decides whether a video is offered, which changes what the plain button does. Once opened, the
 * plant rises out of the pot.
 */
import type { Engine } from '#engine/engine';
import type { LuckyPlantBoxDialog } from '../rules/dialogs/lucky-plant-box-dialog';
import { MomentPage, things } from './moment-page';
import { badges, leaf } from './pieces';

/**
 * The plant comes before the pot in this list and is painted behind it, so its lower part is
 * hidden while it rises.
 */
const pot = things([
  { k: 'img', id: 'img_plantPic', whole: 'foot', large: /tur/, box: { cx: 0, cy: -60, w: 250, h: 250 } },
  { k: 'img', src: 'page/flowerpot', box: { cx: 0, cy: 128, w: 260, h: 210 } },
  {
    k: 'img',
    id: 'lvBg',
    src: 'ui/badge-blue',
    box: { cx: 0, cy: 140, w: 84, h: 84 },
    kids: [{ k: 'num', id: 'lvClip', size: 42, box: { cx: 0, cy: -2 } }],
  },
  { k: 'txt', id: 'txt_plantName', size: 56, box: { cx: 0, cy: 288, w: 520 } },
]);

/** What has grown in the lucky flower pot. */
export class LuckyPlantBoxPage extends MomentPage<LuckyPlantBoxDialog, typeof pot> {
  constructor(engine: Engine, dialog: LuckyPlantBoxDialog) {
    const { cfg, hasVideo } = dialog;
    // With a video, the loud button calls onGet and the plain one gives up the plant. Without one,
    // the plain choice moves to the loud button, and there it must hand over the plant through
    // onFree instead of closing.
    super(engine, dialog, pot, {
      word: '幸运花盆',
      shine: leaf,
      video: { label: '免费领取', act: () => dialog.onGet() },
      plain: hasVideo
        ? { label: '关闭', act: () => dialog.close() }
        : { label: '免费领取', act: () => dialog.onFree() },
    });
    this.parts.img_plantPic.src = `plant/${cfg.pic}`;
    this.parts.lvBg.src = badges[cfg.type];
    this.parts['lvBg/lvClip'].text = `${cfg.level}`;
    this.parts.txt_plantName.text = cfg.name;
  }

  /** It grows out of the pot. */
  override opened(): void {
    super.opened();
    const plant = this.parts.img_plantPic;
    const { y } = plant;
    // The resting height has to be read before this line. The plant starts 170 lower and returns
    // to it, a little beyond at first because of backOut.
    plant.y = y + 170;
    this.engine.tweens.to(plant, { y }, 420, { delay: 180, ease: 'backOut' });
  }
}
