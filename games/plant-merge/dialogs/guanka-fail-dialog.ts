/*
 * Offers a way on after a lost battle: a watched video closes with '1', which leads to fuhuo(),
 * and any other close type to resetGame().
 */
import { randomInt } from '../core/random-int';
import { type CloseType, Dialog } from './dialog';

const tips = [
  'tip:使用转盘可以获得巨量金币!',
  'tip:邀请新用户可以获得超强BUFF',
  'tip:点击屏幕上的太阳图标可以获得技能!',
  'tip:合成新植物可以提升攻击伤害!',
  'tip:使用技能更容易过关!',
  'tip:钻石可用于商店购买高级植物!',
] as const;

/** The fence has fallen: the wave again for a video, or the whole level. */
export class GuankaFailDialog extends Dialog {
  tip = '';

  override onOpened(): void {
    // The bounds 0 and 5 are the first and last index of the six tips.
    this.tip = tips[randomInt(this.game.engine.random, 0, tips.length - 1)]!;
    this.offerVideo('fuhuo');
    this.game.sounds.playFail();
  }

  onShare(): void {
    this.watch(() => this.close('1'));
  }

  protected override onClosed(type: CloseType): void {
    if (type === '1') this.game.levels.fuhuo();
    else this.game.levels.resetGame();
  }
}
