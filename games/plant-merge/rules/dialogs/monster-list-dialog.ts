import { checkTujianAward, checkTujianUnlock, takeTujianAward } from '../../player/bestiary';
import type { BianyiCfg, TuJianCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** The bestiary: each monster that was met gives diamonds once. A second tab explains the mutations of plants. */
export class MonsterListDialog extends Dialog {
  get rows(): readonly TuJianCfg[] {
    return this.game.confings.tuJianCfg;
  }

  get mutations(): readonly BianyiCfg[] {
    return this.game.confings.bianyiCfg;
  }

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
