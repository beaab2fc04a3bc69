import type { MonsterCfg, TuJianCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** A monster that the player has never met. */
export class UnlockMonsterDialog extends Dialog<TuJianCfg> {
  monster: MonsterCfg | undefined;

  override onOpened({ monsterid }: TuJianCfg): void {
    this.monster = this.game.confings.getMonsterById(monsterid);
  }
}
