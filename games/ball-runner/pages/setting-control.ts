/*
 * Shows a dialog with one switch for sound and one for music. The constructor copies the two
 * settings from the player's record into the switches and then lets each switch write its new
 * state straight back, so closing has nothing left to save.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { StorageData } from '../player/storage-data';
import { type UICenter, UIID } from '../shell/uiid';
import { close, page, panel } from './pieces';

const row = <const I extends string>(id: I, icon: string, text: string, t: number) =>
  ({
    k: 'img',
    src: 'night/card',
    box: { l: 40, r: 40, t, h: 140 },
    kids: [
      { k: 'img', src: icon, box: { l: 34, cy: 0, w: 84, h: 84 } },
      { k: 'txt', text, size: 46, box: { l: 150, cy: 0, w: 160 } },
      { k: 'check', id, box: { r: 34, cy: 0, w: 150, h: 84 } },
    ],
  }) as const;

/**
 * The rows are placed by hand: the first runs from 104 to 244, the second from 270 to 410, within
 * a panel of 480.
 */
const SettingDialogUI = page([
  panel('设 置', 1, { cx: 0, cy: 34, w: 675, h: 480 }, [
    row('cbSound', 'icon/sound', '音 效', 104),
    row('cbMusic', 'icon/music', '音 乐', 270),
  ]),
  close('btnClose'),
]);

/** Two switches, saved at once. */
export class SettingControl extends Screen<typeof SettingDialogUI> {
  constructor(engine: Engine, uiCenter: UICenter, record: StorageData) {
    super(engine, SettingDialogUI);
    const { cbSound, cbMusic, btnClose } = this.parts;
    // Set before the `turned` handlers exist, so filling in the stored state doesn't write it
    // back.
    cbSound.checked = record.isSoundOn;
    cbMusic.checked = record.isMusicOn;
    cbSound.turned = (on) => (record.isSoundOn = on);
    cbMusic.turned = (on) => (record.isMusicOn = on);
    btnClose.onTap(() => uiCenter.closeUI(UIID.SettingDialog));
  }
}
