/*
 * Offers a video to a player who has run out of tickets. A tap first checks the day's count
 * against the limit and shows a notice if it is used up; otherwise the video is requested. Once it
 * is paid, the dialog closes and the run starts, or a diamond ticket is kept for later if the
 * dialog has gone in the meantime.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { Toasts } from '#kit/toasts/toasts';
import type { H5API } from '../platform/h5-api';
import type { Owed } from '../player/owed';
import type { StorageData } from '../player/storage-data';
import { GameConfig } from '../shell/game-define';
import { type UICenter, UIID } from '../shell/uiid';
import { close, page, panel, video } from './pieces';

const TicketUI = page([
  panel('提 示', 31, { cx: 0, cy: -64, w: 582, h: 638 }, [
    { k: 'img', src: 'index/img_ticketBig', ghost: true, box: { cx: 0, t: 110, w: 264, h: 180 } },
    { k: 'txt', text: '啊哦,没有体力了！', size: 44, box: { t: 330, w: 493 } },
    video('btnTicket', '免费开始', { cx: 0, b: 56, w: 440, h: 138 }, 52),
  ]),
  close('btnClose'),
]);

/** No ticket left: a video starts a diamond run all the same, three times a day. */
export class TicketControl extends Screen<typeof TicketUI> {
  override readonly entrance = 'none';

  constructor(
    engine: Engine,
    private readonly uiCenter: UICenter,
    private readonly record: StorageData,
    private readonly owed: Owed,
    private readonly h5: H5API,
    private readonly notice: Toasts,
  ) {
    super(engine, TicketUI);
    this.parts.btnTicket.onTap(() => this.onTicket());
    this.parts.btnClose.onTap(() => uiCenter.closeUI(UIID.Ticket));
  }

  private onTicket(): void {
    if (this.record.ticketVideos >= GameConfig.MaxVideoTickets) {
      this.notice.show('今日免费获得已用完');
      return;
    }
    this.h5.watch(this.parts.btnTicket, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      pay: () => this.doTicket(),
    });
  }

  private doTicket(): void {
    // Counted only when the video is paid, so a failed one costs no attempt. It comes before the
    // isOpen check because a late payment uses up an attempt as well.
    this.record.ticketVideos += 1;
    if (!this.isOpen) {
      // Too late for the run itself.
      this.record.diamondTickets += 1;
      return;
    }
    this.uiCenter.closeUI(UIID.Ticket);
    this.owed.enterPaidRun();
  }
}
