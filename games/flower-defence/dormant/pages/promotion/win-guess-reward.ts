/*
 * Presents gems for a tried game, which btn_get collects, and settles that game with trials in the
 * same call, without waiting for the tap.
 */
import { glow } from '#kit/moments/glow';
import { type Around, RewardWindow } from '../../../pages/reward-window';
import { changeCompanyNumber } from '../../../shell/math-utils';
import type { Windows } from '../../../shell/windows';
import { fui_winGuessReward } from '../../components/promotion';

type Param = Windows['WinGuessReward'];

/** Gems for having tried another game. The game counts as paid as soon as they are owed. */
export class WinGuessReward extends RewardWindow<Param, typeof fui_winGuessReward> {
  protected readonly prizeIcon = this.parts.png_Gem;

  constructor(around: Around) {
    super(around, fui_winGuessReward);
    this.parts.btn_get.onTap(() => this.collect());
  }

  override Show(param: Param): void {
    const { count, data } = param;
    // Written this way round, the test also stops a count that is undefined or NaN. The window
    // then leaves before anything is owed or settled.
    if (!(count > 0) || !data) {
      this.leave();
      return;
    }
    super.Show(param);
    this.present(this.game.win({ gems: count }));
    this.view.rooms!.rules.trials.settle(data);
    const { ani_parent, label_gem, n1: sparks } = this.parts;
    label_gem.text = `x${changeCompanyNumber(count)}`;
    glow(this, ani_parent, sparks);
  }
}
