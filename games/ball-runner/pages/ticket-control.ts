import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumLvModel } from '../shell/enums';
import { GameConfig } from '../shell/game-define';
import { GameEvent } from '../shell/game-event';
import { UIID } from '../shell/uiid';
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

  constructor(private readonly game: BallRunner) {
    super(game.engine, TicketUI);
    this.parts.btnTicket.onTap(() => this.onTicket());
    this.parts.btnClose.onTap(() => game.uiCenter.closeUI(UIID.Ticket));
  }

  private onTicket(): void {
    const { game } = this;
    if (game.storageData.ticketVideos >= GameConfig.MaxVideoTickets) {
      game.notice.show('今日免费获得已用完');
      return;
    }
    game.h5.watch(this.parts.btnTicket, {
      asker: this,
      failure: '视频播放失败，不能获得奖励',
      pay: () => this.doTicket(),
    });
  }

  private doTicket(): void {
    const { storageData, owed, uiCenter, gameModule } = this.game;
    storageData.ticketVideos += 1;
    if (!this.isOpen) {
      // Too late for the run itself.
      storageData.diamondTickets += 1;
      return;
    }
    owed.runPaid();
    uiCenter.closeUI(UIID.Ticket);
    gameModule.lvModel = EnumLvModel.Diamond;
    gameModule.event(GameEvent.ENTER_GAME);
  }
}
