import { Dialog } from '../../rules/dialogs/dialog';
import { payGold } from '../../rules/dialogs/gold-reward';
import { Amount } from '../../shell/amount';

const RATE = 3;

/** Gold that has gathered by itself: once, or three times for a video. Closing the dialog leaves it where it was. */
export class AwardDialog extends Dialog<[gold: number]> {
  readonly gold = new Amount(this.given[0]);
  private isTaken = false;

  override onOpened(): void {
    this.checkBtnVideo('lixian');
  }

  onGet(): void {
    if (!this.isOpen) return;
    this.isTaken = true;
    this.game.gameData.addGold(this.gold);
    this.leave();
  }

  onShare(): void {
    this.watch(() => {
      // The plain gold was taken while the video ran: the rest is still due.
      payGold(this.game.gameData, this.gold.times(this.isTaken ? RATE - 1 : RATE));
      this.leave();
    });
  }

  private leave(): void {
    this.game.messages.dispatch('award_get_succ');
    this.close();
  }
}
