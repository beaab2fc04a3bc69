import { glow } from '#kit/moments/glow';
import { fui_winFunctionUnlock } from '../components/notice';
import { type Around, WindowBase } from '../window-base';

const STAYS_MS = 2000;

/** Names what has opened. It goes by itself, and its icon flies to where it stands. */
export class WinFunctionUnlock extends WindowBase<undefined, typeof fui_winFunctionUnlock> {
  constructor(around: Around) {
    super(around, fui_winFunctionUnlock);
    const { engine, view } = this;
    const { btn_close_list, btn_know } = this.parts;
    btn_know.onTap(() => this.onKnow());
    btn_close_list.onTap(() => this.onKnow());
    // Below another window it can't be read: its time begins anew.
    view.addViewShowHandler(this as WindowBase, () =>
      engine.timers.after(this, STAYS_MS, () => this.onKnow(), { name: 'know' }),
    );
    view.addViewHideHandler(this as WindowBase, () => engine.timers.clear(this, 'know'));
  }

  override Show(): void {
    const { next, reached } = this.game.functions;
    const row = reached ?? next;
    if (!row) {
      this.leave();
      return;
    }
    super.Show(undefined);
    const { n30: rays, tips_icon, tips_txt } = this.parts;
    tips_icon.src = `icon/${row.Icon}`;
    tips_txt.text = row.Introduce;
    glow(this, rays);
    this.engine.motion.play('popupIn', { prize: tips_icon });
  }

  private onKnow(): void {
    if (!this.isOpen) return;
    this.Hide();
    this.game.functions.unlockTips();
  }
}
