/*
 * Sells more time of speed, for a video or for gems, and shows how much is left. Rules and payment
 * lie in game.speedUp; the window asks it for room, tells it of a watched video and redraws the
 * countdown every second.
 */
import { glow } from '#kit/moments/glow';
import type { VideoRequest } from '#kit/videos/videos';
import { minutesText } from '#kit/words/clock-text';
import { GameDef } from '../../shell/game-def';
import { fui_winbuff } from '../components/offers';
import { type Around, WindowBase } from '../window-base';

/** 30 s of double fire and double coins, for a video or for gems. */
export class WinBuff extends WindowBase<undefined, typeof fui_winbuff> {
  private video: VideoRequest | undefined;

  constructor(around: Around) {
    super(around, fui_winbuff);
    const { btn_close, btn_gem, btn_video } = this.parts;
    btn_gem.label_gem.text = `${GameDef.GemViolent}`;
    btn_gem.onTap(() => {
      if (this.game.speedUp.buy()) this.Hide();
    });
    btn_video.onTap(() => {
      if (this.hasRoom()) this.bonusFor(this.video!);
    });
    btn_close.onTap(() => this.Hide());
  }

  override Show(): void {
    super.Show(undefined);
    // Made anew at an opening, so that a late video still pays but closes the window only if it
    // was asked for there.
    const video: VideoRequest = {
      pay: () => {
        this.paid();
        if (this.isOpen && this.video === video) this.Hide();
      },
    };
    this.video = video;
    glow(this, this.parts.light_parent);
    this.count();
    this.engine.timers.every(this, 1000, () => this.count(), { name: 'count' });
  }

  /**
   * Asked before the video starts, so that none is watched when the time left has no room for
   * more.
   */
  protected hasRoom(): boolean {
    return this.game.speedUp.hasRoom();
  }

  protected paid(): void {
    this.game.speedUp.watched();
  }

  private count(): void {
    const { img_bar, label_countdown } = this.parts;
    const { left } = this.game.speedUp;
    label_countdown.text = minutesText(left);
    img_bar.value = left / GameDef.VIOLENT_MAX;
  }
}
