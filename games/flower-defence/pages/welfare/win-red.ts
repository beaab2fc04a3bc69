/*
 * Shows today's red amount with two decimals, read once at each opening, and leads on to
 * `WinExtractRed` while closing itself.
 */
import { fui_winRed } from '../components/red-money';
import { type Around, WindowBase } from '../window-base';

/** The day's figure, and the way to the purse. */
export class WinRed extends WindowBase<undefined, typeof fui_winRed> {
  /**
   * This keeps it out of `curShowWinList`.
   */
  protected override readonly lasts = true;

  constructor(around: Around) {
    super(around, fui_winRed);
    const { btn_close, btn_red_receive } = this.parts.red_form;
    btn_close.onTap(() => this.Hide());
    btn_red_receive.onTap(() => {
      this.view.showWindow('WinExtractRed');
      this.Hide();
    });
  }

  override opened(): void {
    super.opened();
    this.parts.red_form.red_text.text = this.game.gameMgr.today.red.toFixed(2);
  }
}
