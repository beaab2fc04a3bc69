/*
 * Ties the close button to Hide; everything the window shows comes ready from its component.
 */
import { fui_wingardenrule } from '../../components/garden-cards';
import { type Around, RoomWindow } from '../room-window';

/** What a garden is good for. */
export class WinGardenRule extends RoomWindow<undefined, typeof fui_wingardenrule> {
  constructor(around: Around) {
    super(around, fui_wingardenrule);
    this.parts.btn_close.onTap(() => this.Hide());
  }
}
