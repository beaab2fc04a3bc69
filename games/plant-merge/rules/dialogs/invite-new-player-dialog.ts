import { maxInviteCount } from '../../player/talents';
import { Dialog } from './dialog';

/** The talents that invited friends would bring. No friend can be invited here, so all of them rest. */
export class InviteNewPlayerDialog extends Dialog {
  readonly rows = this.game.confings.getTianFuCfgs();

  override onOpened(): void {
    const { core, messages } = this.game;
    messages.addListener('notice_wx_onshow', () => core.tipMsg('成功邀请好友后激活效果'), this);
  }

  isActive(index: number): boolean {
    return index < maxInviteCount;
  }
}
