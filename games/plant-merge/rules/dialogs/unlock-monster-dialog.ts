import type { TuJianCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** A monster that the player has never met. */
export class UnlockMonsterDialog extends Dialog<TuJianCfg> {
  readonly monster = this.game.confings.getMonsterById(this.given.monsterid);
}
