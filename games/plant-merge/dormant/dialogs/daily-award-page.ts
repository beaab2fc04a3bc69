/*
 * Shows the invitation places as a list, each row in the look that fits its state. A tap goes to
 * the dialog, which pays and reports the change; the page itself keeps no state of the places.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import { DialogPage } from '../../pages/dialog-page';
import { good, listRow, panelPage, paper } from '../../pages/pieces';
import type { DailySlot } from '../../player/user-data';
import { DAILY_DIAMONDS } from '../daily-invites';
import type { DailyAwardDialog } from './daily-award-dialog';

export const placeRow = listRow(106, [
  { k: 'img', id: 'headIcon', src: 'icon/friends', box: { l: 22, cy: -3, w: 70, h: 70 } },
  { k: 'img', src: 'icon/diamond', box: { l: 120, cy: -3, w: 56, h: 56 } },
  { k: 'txt', id: 'awardCount', size: 36, face: 'number', box: { l: 184, cy: -3, w: 120 } },
  { k: 'btn', id: 'getBtn', skin: 'gold', label: '领取', size: 32, box: { r: 14, cy: -3, w: 140, h: 78 } },
  { k: 'txt', id: 'emptyTxt', text: '虚位以待', size: 26, ...paper, box: { r: 26, cy: -3, w: 130 } },
  { k: 'txt', id: 'hasGetTxt', text: '已领取', size: 28, ...good, box: { r: 26, cy: -3, w: 130 } },
]);

const places = panelPage({ title: '每日邀请', guest: 'tur_10107' }, [
  { k: 'list', id: 'list', pitch: 113, box: { l: 26, r: 26, t: 52, b: 26 } },
]);

export class DailyAwardPage extends DialogPage<DailyAwardDialog, typeof places> {
  constructor(engine: Engine, dialog: DailyAwardDialog) {
    super(engine, dialog, places);
    // The number of rows is fixed here, which is enough because there are always twenty places.
    // The place itself is looked up within the callback, so a row that is rendered again shows
    // what is stored by then.
    this.parts['panel/list'].show(placeRow, dialog.rows.length, (row, index) =>
      this.render(row.parts, dialog.rows[index]!),
    );
  }

  protected render(row: Built<typeof placeRow>['parts'], place: DailySlot): void {
    // An empty openid means that nobody has come for this place. With an openid and state 0 the
    // row offers its button; with state 1 it shows the word for taken instead.
    const came = place.openid !== '';
    const taken = place.state === 1;
    row.bg.src = came && !taken ? 'ui/row-ready' : 'ui/row';
    row.headIcon.alpha = came ? 1 : 0.35;
    row.awardCount.text = `x${DAILY_DIAMONDS}`;
    row.getBtn.visible = came && !taken;
    row.emptyTxt.visible = !came;
    row.hasGetTxt.visible = taken;
    // The tap hands over the place as it was at this render. takeDaily compares it with the stored
    // state, so a tap on an outdated row pays nothing more.
    row.getBtn.onTap(() => this.dialog.take(place));
  }
}
