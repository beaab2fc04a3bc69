import { maxInviteCount } from '../../player/talents';
import type { TianFuCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** The talents that invited friends would bring. No friend can be invited here, so all of them rest. */
export class InviteNewPlayerDialog extends Dialog {
  override onOpened(): void {
    const { core, messages } = this.game;
    messages.addListener('notice_wx_onshow', () => core.tipMsg('成功邀请好友后激活效果'), this);
  }

  get rows(): readonly TianFuCfg[] {
    return this.game.confings.getTianFuCfgs();
  }

  isActive(index: number): boolean {
    return index < maxInviteCount;
  }
}
