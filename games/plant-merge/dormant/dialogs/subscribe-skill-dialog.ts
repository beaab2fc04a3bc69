/*
 * Asks the host platform for a subscription and pays two uses of each skill if the player accepts.
 * Other outcomes only show a tip and leave the dialog open.
 */
import type { SubscribeResult } from '../../platform/wx-sdk';
import { addSkillCount } from '../../player/skills';
import { Dialog } from '../../rules/dialogs/dialog';
import { skillTypes } from '../../shell/constant';
import { insertSubscribe } from '../subscriptions';

/**
 * The tip below and the words on the page name this number themselves and have to change with it.
 */
const USES = 2;

/** Skills for a subscription to the host platform's messages. */
export class SubscribeSkillDialog extends Dialog {
  /** What the platform calls these messages. */
  _tmplId = '';

  onBtnClick(): void {
    const { core, wxSDK } = this.game;
    wxSDK.requestSubscribeMessage(
      [this._tmplId],
      (result) => this.answer(result),
      () => core.tipMsg('订阅失败'),
    );
  }

  private answer(result: SubscribeResult): void {
    if (result.errMsg !== 'requestSubscribeMessage:ok') return;
    // The result files each choice under the id that was asked for. Anything but 'accept' or
    // 'reject', such as 'ban', counts as a failure.
    const choice = result[this._tmplId];
    if (choice === 'accept') this.pay();
    else this.game.core.tipMsg(choice === 'reject' ? '订阅拒绝' : '订阅失败');
  }

  private pay(): void {
    const { core, gameData, host, messages } = this.game;
    core.tipMsg('订阅成功,所有技能+2。');
    insertSubscribe(gameData, this._tmplId);
    for (const skill of skillTypes) addSkillCount(gameData, skill, USES);
    // Sent after the uses are added, so listeners read the new counts.
    messages.dispatch('update_skill_count');
    host.subscribed();
    this.close();
  }
}
