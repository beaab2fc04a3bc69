import { addSkillCount } from '../../player/skills';
import { type CloseType, Dialog } from '../../rules/dialogs/dialog';
import { skillTypes } from '../../shell/constant';

/** How to find the game again. The battle goes on behind it. */
export class AddMiniProgramDialog extends Dialog {
  override readonly pauses = false;
}

/** Uses of every skill, handed over as the dialog closes. */
export class AddProgramAlertDialog extends Dialog<{ readonly count?: number }> {
  override readonly pauses = false;
  readonly rewardCount = this.given.count || 1;

  protected override onClosed(): void {
    const { gameData, messages } = this.game;
    for (const skill of skillTypes) addSkillCount(gameData, skill, this.rewardCount);
    messages.dispatch('update_skill_count');
  }
}

interface ShareFailParams {
  readonly shareType: string;
  readonly failMsg: string;
  /** Told whether it counts after all. Not everyone asks. */
  readonly handler?: (shared: boolean) => void;
}

export class ShareFailDialog extends Dialog<ShareFailParams> {
  readonly message = this.given.failMsg;

  protected override onClosed(type: CloseType): void {
    if (type !== '1') this.given.handler?.(false);
  }
}

/** The talent that was drawn. It lies over the draw, which has paused the battle. */
export class TianFuAlertDialog extends Dialog<number> {
  override readonly pauses = false;
  readonly talent = this.game.confings.getTianFuCfgById(this.given);

  get value(): string {
    const value = this.talent?.value ?? 0;
    return `${value > 0 ? '+' : ''}${value}%`;
  }
}
