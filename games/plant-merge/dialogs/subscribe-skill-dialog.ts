import { Dialog } from './dialog';

/** Skills for a subscription to the host platform's messages. No platform is here to ask. */
export class SubscribeSkillDialog extends Dialog {
  onBtnClick(): void {
    this.game.core.tipMsg('订阅失败');
  }
}
