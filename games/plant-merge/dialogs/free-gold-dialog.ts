import { Amount } from '../core/amount';
import { MaxFreeTimes } from '../data/buy-plant';
import { getBuyBestCost } from '../data/prices';
import { Dialog } from './dialog';
import { payGold } from './gold-reward';

/** Gold for a video, when a purchase was too dear: three quarters of the dearest plant on offer. */
export class FreeGoldDialog extends Dialog {
  gold = new Amount(0);

  override onOpened(): void {
    this.gold = getBuyBestCost(this.game.gameData).div(2).times(1.5);
    this.offerVideo();
  }

  /** Offers left today. */
  get timesLeft(): number {
    return MaxFreeTimes - this.game.gameData.userData.freeGoldTimes;
  }

  onShare(): void {
    this.game.adverts.playAd(() => {
      this.game.gameData.userData.freeGoldTimes += 1;
      payGold(this.game, this.gold);
      this.close();
    });
  }
}
