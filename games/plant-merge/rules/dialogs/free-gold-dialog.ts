import { MaxFreeTimes } from '../../player/buy-plant';
import { getBuyBestCost } from '../../player/prices';
import { Amount } from '../../shell/amount';
import { Dialog } from './dialog';
import { payGold } from './gold-reward';

/** Gold for a video, when a purchase was too dear: three quarters of the dearest plant on offer. */
export class FreeGoldDialog extends Dialog {
  gold = new Amount(0);

  override onOpened(): void {
    this.gold = getBuyBestCost(this.game.gameData).div(2).times(1.5);
    this.offerVideo('freegold');
  }

  /** Offers left today. */
  get timesLeft(): number {
    return Math.max(0, MaxFreeTimes - this.game.gameData.userData.freeGoldTimes);
  }

  onShare(): void {
    const { core, gameData } = this.game;
    if (this.timesLeft === 0) {
      core.tipMsg('今日次数用完明天再来');
      return;
    }
    this.watch(() => {
      gameData.userData.freeGoldTimes += 1;
      payGold(this.game.gameData, this.gold);
      gameData.upload();
      this.close();
    });
  }
}
