import { Dialog } from './dialog';

/** The ranking. Friends are known to host platforms only, so here it shows the player alone. */
export class RankView extends Dialog {
  readonly level = this.game.gameData.currGuanka;
}
