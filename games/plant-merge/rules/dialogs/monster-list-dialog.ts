import { checkTujianAward, checkTujianUnlock, takeTujianAward } from '../../player/bestiary';
import type { TuJianCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** The bestiary: each monster that was met gives diamonds once. A second tab explains the mutations of plants. */
export class MonsterListDialog extends Dialog {
  readonly rows = this.game.confings.tuJianCfg;
  readonly mutations = this.game.confings.bianyiCfg;

  isMet({ monsterid }: TuJianCfg): boolean {
    return checkTujianUnlock(this.game.gameData, monsterid);
  }

  isTaken({ id }: TuJianCfg): boolean {
    return !checkTujianAward(this.game.gameData, id);
  }

  take(row: TuJianCfg): void {
    takeTujianAward(this.game.gameData, row);
    this.game.layers.changed.send(this);
  }
}
