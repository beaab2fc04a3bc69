import { type CloseType, Dialog } from './dialog';
import { payGold } from './gold-reward';

/** What a watched video makes of the gold. */
const RATE = 3;

/** A level is won: its gold once, or three times for a video. Then the next level begins. */
export class GuankaWinDialog extends Dialog<[gold: number]> {
  gold = 0;

  override onOpened([gold]: [gold: number]): void {
    this.gold = gold;
    this.offerVideo('guankawin');
    this.game.sounds.playWin();
  }

  onShare(): void {
    this.game.adverts.playAd(() => {
      // Who took the plain gold while the video ran still gets the rest.
      if (this.isOpen) this.close('1');
      else payGold(this.game, this.gold * (RATE - 1));
    });
  }

  protected override onClosed(type: CloseType): void {
    payGold(this.game, this.gold * (type === '1' ? RATE : 1));
    this.game.levels.initNextGuanka();
  }
}
