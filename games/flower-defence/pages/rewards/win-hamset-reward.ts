/*
 * Turns the dropped amount into whole coins and offers them behind one button, with a refusal that
 * appears late. Show works out the coins, leaves if there are none, and otherwise presents them.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import { MAGNIFICATION } from '../../rules/loot/drop-item';
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber } from '../../shell/math-utils';
import type { Windows } from '../../shell/windows';
import { fui_winHamsetReward } from '../components/rewards';
import { type Around, RewardWindow } from '../reward-window';

type Param = Windows['WinHamsetReward'];

/** The purse that the hamster has dropped. */
export class WinHamsetReward extends RewardWindow<Param, typeof fui_winHamsetReward> {
  protected readonly prizeIcon = this.parts.t_Amount;

  constructor(around: Around) {
    super(around, fui_winHamsetReward);
    const { btn_get, btn_refuse } = this.parts;
    // The prize goes in as it is, without a multiplier.
    btn_get.onTap(() => this.grow(this.reward!.prize));
    btn_refuse.onTap(() => this.refuse());
  }

  override Show(param: Param): void {
    // Rounding down comes before the check: a product of 0.9 becomes 0, and the window leaves
    // instead of offering nothing.
    const coins = Math.floor(param.amount * MAGNIFICATION);
    if (!(coins > 0)) {
      this.leave();
      return;
    }
    super.Show(param);
    this.present(this.game.win({ coins }));
    const { btn_refuse, n63: sparks, n66: rays, t_Amount } = this.parts;
    t_Amount.text = changeCompanyNumber(coins);
    glow(this, rays, sparks);
    comeLate(this, btn_refuse, GameDef.GetOneRewardBtn_DelayTime);
  }
}
