/*
 * Offers coins worth the price from GetMaxADPlantPrice, which only the video button pays out. Show
 * presents an empty reward and keeps the real prize aside in a field; closing with the x refuses.
 */
import { glow } from '#kit/moments/glow';
import type { Prize } from '../../player/rewards';
import { changeCompanyNumber } from '../../shell/math-utils';
import { fui_winGetLuckyCoins } from '../components/rewards';
import { type Around, RewardWindow } from '../reward-window';

/** When coins run out: the price of a good plant, for a video. */
export class WinGetLuckyCoins extends RewardWindow<undefined, typeof fui_winGetLuckyCoins> {
  protected readonly prizeIcon = this.parts.n3;
  private prize: Prize = {};

  constructor(around: Around) {
    super(around, fui_winGetLuckyCoins);
    const { btn_getLuck_coins, btn_x } = this.parts;
    // The prize is read at the tap, not when the button is wired, so it belongs to the latest
    // opening.
    btn_getLuck_coins.onTap(() => this.watch(1, this.prize));
    btn_x.btn_x.onTap(() => this.refuse());
  }

  override Show(): void {
    const coins = this.game.prices.GetMaxADPlantPrice();
    // Without a positive price there is nothing to offer.
    if (!(coins > 0)) {
      this.leave();
      return;
    }
    super.Show(undefined);
    // Nothing comes without a video.
    this.present(this.game.win({}));
    this.prize = { coins };
    const { ani_parent, n1: sparks, n9: amount } = this.parts;
    amount.text = `+${changeCompanyNumber(coins)}`;
    glow(this, ani_parent, sparks);
  }
}
