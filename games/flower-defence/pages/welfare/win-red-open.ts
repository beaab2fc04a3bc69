/*
 * Offers a packet for a video, and once that has paid shows the amount for a moment and closes
 * itself. One packet is shown at a time: `Show` puts any further one in `others`, and `Hide`
 * brings up the next. Each showing has a request of its own that holds its amount, so a late video
 * does not pay the sum of a newer packet.
 */
import { onTouch } from '#engine/touch/touch';
import { glow } from '#kit/moments/glow';
import type { VideoRequest } from '#kit/videos/videos';
import { getMoney } from '../../player/welfare/get-money';
import type { Windows } from '../../shell/windows';
import { fui_winRedOpen } from '../components/red-packets';
import { type Around, WindowBase } from '../window-base';

type Packet = Windows['WinRedOpen'];

/** So long the open packet shows what was in it. */
const SHOWN_MS = 2600;

/** One red packet, for a video. The battle waits. */
export class WinRedOpen extends WindowBase<Packet, typeof fui_winRedOpen> {
  protected override readonly stopsBattle = true;
  private count = 0;
  private isOwed = false;
  private request: VideoRequest | undefined;
  /** They came while another one was shown. */
  private readonly others: Packet[] = [];

  constructor(around: Around) {
    super(around, fui_winRedOpen);
    const { btn_close, btn_open, n23: seal, opened } = this.parts;
    // `turn` drops the request once the packet is open, so a further tap asks for no second video.
    for (const button of [btn_open, seal]) button.onTap(() => this.request && this.bonusFor(this.request));
    btn_close.onTap(() => this.Hide());
    onTouch(opened, { tap: () => this.Hide() });
  }

  override opened(): void {
    super.opened();
    glow(this, this.parts.light);
  }

  override Show(packet: Packet = {}): void {
    if (this.isOpen) {
      this.others.push(packet);
      return;
    }
    // A packet without a count, or with 0, takes the amount of the one before it; the field starts
    // at 0.
    if (packet.count) this.count = packet.count;
    this.isOwed = packet.isOwed ?? false;
    this.request = this.requestFor(this.count, this.isOwed);
    this.turn(false);
    super.Show(packet);
  }

  /** Closing it declines the packet. */
  override Hide(): void {
    if (!this.isOpen) return;
    if (this.isOwed) this.game.owed.settle('packet');
    super.Hide();
    // Only after `super.Hide`: if the window still counted as open, `Show` would put the packet
    // back into `others`.
    const next = this.others.shift();
    if (next) this.view.showWindow('WinRedOpen', next);
  }

  /** It pays what was in the packet when the video was asked for, also when that ends late. */
  private requestFor(count: number, isOwed: boolean): VideoRequest {
    const request = {
      pay: () => {
        const { owed, player } = this.game;
        if (isOwed) owed.settle('packet');
        getMoney(this.game, count, '领取红包成功');
        player.countRedPacket();
        // A video asked for by an earlier packet still pays, but must not turn over the one that
        // is shown now.
        if (this.isOpen && this.request === request) this.turn(true, count);
      },
    };
    return request;
  }

  private turn(isOpened: boolean, count = 0): void {
    const { btn_close, n24: packet, opened, redNote } = this.parts;
    packet.visible = btn_close.visible = !isOpened;
    opened.visible = isOpened;
    if (!isOpened) return;
    redNote.amount.text = count.toFixed(2);
    redNote.purse.text = `${this.game.player.balance.toFixed(2)}元`;
    redNote.rise.play();
    this.request = undefined;
    this.engine.timers.after(this, SHOWN_MS, () => this.Hide());
  }
}
