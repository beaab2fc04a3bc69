import type { ZhaLanCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** A better fence was reached. */
export class UnlockZhaLanDialog extends Dialog<ZhaLanCfg> {
  readonly fence = this.given;

  /** To the list, where it can be chosen. */
  onUse(): void {
    this.close();
    this.game.layers.openScene('dialog/ZhaLanSelect.scene');
  }
}
