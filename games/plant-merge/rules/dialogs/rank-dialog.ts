import { Dialog } from './dialog';

/** The ranking. Friends are known to host platforms only, so here it shows the player alone. */
export class RankView extends Dialog {
  /** The level that the player has reached. */
  get level(): number {
    return this.game.gameData.currGuanka;
  }
}
