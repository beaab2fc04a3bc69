import { Amount } from '../../shell/amount';
import { type CloseType, Dialog } from './dialog';
import { payGold } from './gold-reward';

/** What a watched video makes of the gold. */
export const RATE = 3;

/** A level is won: its gold once, or three times for a video. Then the next level begins. */
export class GuankaWinDialog extends Dialog<[gold: number]> {
  readonly gold = this.given[0];

  override onOpened(): void {
    this.offerVideo('guankawin');
    this.game.sounds.playWin();
  }

  onShare(): void {
    this.watch(() => {
      // The plain gold was taken while the video ran: the rest is still due.
      if (this.isOpen) this.close('1');
      else this.pay(RATE - 1);
    });
  }

  protected override onClosed(type: CloseType): void {
    this.pay(type === '1' ? RATE : 1);
    this.game.levels.initNextGuanka();
  }

  private pay(times: number): void {
    payGold(this.game.gameData, new Amount(this.gold).times(times));
  }
}
