/*
 * Offers gold for a video, with the amount and the free turns of the day read once from the dialog
 * when the page is built.
 */
import type { Engine } from '#engine/engine';
import { MaxFreeTimes } from '../player/buy-plant';
import type { FreeGoldDialog } from '../rules/dialogs/free-gold-dialog';
import { decimalFormat } from '../shell/decimal-format';
import { MomentPage, things } from './moment-page';
import { gold, onDark } from './pieces';

const offer = things([
  { k: 'img', id: 'heap', src: 'page/coins', whole: 'foot', box: { cx: 0, cy: -20, w: 320, h: 250 } },
  { k: 'txt', id: 'txt_gold', size: 66, face: 'number', fill: '#ffe14a', box: { cx: 0, cy: 172, w: 540 } },
  { k: 'txt', id: 'txt_tips', size: 28, ...onDark, box: { cx: 0, cy: 262, w: 460 } },
]);

/** Too little gold: some for a video. */
export class FreeGoldPage extends MomentPage<FreeGoldDialog, typeof offer> {
  constructor(engine: Engine, dialog: FreeGoldDialog) {
    // Both labels are bare, so MomentPage links the first to the dialog's onShare and the second
    // to its close. Without a video the big button takes over the second.
    super(engine, dialog, offer, { word: '免费金币', shine: gold, video: '免费领取', plain: '狠心放弃' });
    this.parts.txt_gold.text = `+${decimalFormat(dialog.gold)} 金币`;
    // The first number is what remains, not what has been used.
    this.parts.txt_tips.text = `每日免费次数: ${dialog.timesLeft}/${MaxFreeTimes}`;
  }
}
