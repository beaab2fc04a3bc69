import { maxInviteCount } from '../data/talents';
import type { TianFuCfg } from '../tables/rows';
import { Dialog } from './dialog';

/** The talents that invited friends would bring. Nobody can be invited here, so all of them rest. */
export class InviteNewPlayerDialog extends Dialog {
  get rows(): readonly TianFuCfg[] {
    return this.game.confings.getTianFuCfgs();
  }

  isActive(index: number): boolean {
    return index < maxInviteCount;
  }
}
