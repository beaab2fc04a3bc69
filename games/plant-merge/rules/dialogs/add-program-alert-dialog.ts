/*
 * Hands out the same number of uses for each skill. `close` gets to `onClosed` only for an open
 * dialog, so the reward is paid once.
 */
import { addSkillCount } from '../../player/skills';
import { skillTypes } from '../../shell/constant';
import { Dialog } from './dialog';

/** Uses of every skill, handed over as the dialog closes. */
export class AddProgramAlertDialog extends Dialog<{ readonly count?: number }> {
  override readonly pauses = false;
  /**
   * A count of 0 gives 1 as well, like a missing one.
   */
  readonly rewardCount = this.given.count || 1;

  protected override onClosed(): void {
    const { gameData, messages } = this.game;
    for (const skill of skillTypes) addSkillCount(gameData, skill, this.rewardCount);
    // Sent after the loop, when all the new counts are in place.
    messages.dispatch('update_skill_count');
  }
}
