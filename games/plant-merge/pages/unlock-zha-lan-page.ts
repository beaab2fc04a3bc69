/*
 * Presents a fence the player has just gained, with picture, name and description from
 * `dialog.fence`. The constructor passes heading and buttons to `MomentPage`, then fills the empty
 * places of the layout. The button that leads on calls `dialog.onUse()`.
 */
import type { Engine } from '#engine/engine';
import type { UnlockZhaLanDialog } from '../rules/dialogs/unlock-zha-lan-dialog';
import { MomentPage, things } from './moment-page';
import { leaf, onDark } from './pieces';

const fence = things([
  { k: 'img', id: 'icon', whole: 'middle', large: /icon/, box: { cx: 0, cy: -20, w: 300, h: 250 } },
  { k: 'txt', id: 'nameTxt', size: 54, box: { cx: 0, cy: 170, w: 520 } },
  { k: 'txt', id: 'descTxt', size: 28, ...onDark, wrap: true, box: { cx: 0, cy: 256, w: 520, h: 80 } },
]);

export class UnlockZhaLanPage extends MomentPage<UnlockZhaLanDialog, typeof fence> {
  constructor(engine: Engine, dialog: UnlockZhaLanDialog) {
    super(engine, dialog, fence, {
      word: '解锁新栅栏',
      shine: leaf,
      isFeast: true,
      next: { label: '前往使用', act: () => dialog.onUse() },
      plain: '返回',
    });
    const { desc, icon, name } = dialog.fence;
    this.parts.icon.src = `main/${icon}`;
    this.parts.nameTxt.text = name;
    this.parts.descTxt.text = desc;
  }
}
