/*
 * Lays out the dialog for gathered gold and ties its plain button to the dialog's onGet. The page
 * only shows the amount; paying and closing are left to the dialog.
 */
import type { Engine } from '#engine/engine';
import { MomentPage, things } from '../../pages/moment-page';
import { frame, gold, page } from '../../pages/pieces';
import { decimalFormat } from '../../shell/decimal-format';
import type { AwardDialog } from './award-dialog';

const gathered = things([
  { k: 'img', src: 'page/coins', whole: 'foot', box: { cx: 0, cy: -20, w: 320, h: 250 } },
  { k: 'txt', id: 'goldTxt', size: 66, face: 'number', fill: '#ffe14a', box: { cx: 0, cy: 180, w: 540 } },
]);

const award = page([
  ...gathered.root,
  { k: 'btn', id: 'closeBtn', skin: 'close', box: { r: 60, b: frame.out - 38, w: 76, h: 76 } },
]);

/** What the garden has earned by itself. */
export class AwardPage extends MomentPage<AwardDialog, typeof award> {
  constructor(engine: Engine, dialog: AwardDialog) {
    super(engine, dialog, award, {
      word: '花园收益',
      shine: gold,
      video: '三倍领取',
      plain: { label: '单倍领取', act: () => dialog.onGet() },
    });
    // Set once, as the dialog fixes its amount when it is built. This is the single amount, not
    // the tripled one.
    this.parts.goldTxt.text = `+${decimalFormat(dialog.gold)}`;
  }
}
