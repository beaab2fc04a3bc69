/*
 * Shows a random tip after a lost wave and lets the way of closing decide what follows. A watched
 * video closes with '1', which leads to levels.fuhuo; any other close leads to levels.resetGame.
 */
import { checkInviteNewOpen } from '../../player/gates';
import { randomInt } from '../../shell/chance';
import { type CloseType, Dialog, type GameBehind } from './dialog';

const always = (): boolean => true;

/** What helps, and whether the player has it. */
const tips: readonly (readonly [text: string, isTrue: (game: GameBehind) => boolean])[] = [
  ['tip:使用转盘可以获得巨量金币!', ({ scene }) => scene.hasSpins],
  ['tip:邀请新用户可以获得超强BUFF', checkInviteNewOpen],
  ['tip:点击屏幕上的太阳图标可以获得技能!', ({ scene }) => scene.skillsVisible],
  ['tip:合成新植物可以提升攻击伤害!', always],
  ['tip:使用技能更容易过关!', ({ scene }) => scene.skillsVisible],
  ['tip:钻石可用于商店购买高级植物!', always],
];

/** The fence has fallen: the wave again for a video, or the whole level. */
export class GuankaFailDialog extends Dialog {
  tip = '';

  override onOpened(): void {
    // Two tips hold under every condition, so this list is never empty and its last index is at
    // least 1.
    const known = tips.filter(([, isTrue]) => isTrue(this.game));
    this.tip = known[randomInt(this.game.engine.random, 0, known.length - 1)]![0];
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
