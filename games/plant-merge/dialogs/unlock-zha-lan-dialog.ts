/*
 * Keeps the fence handed over on opening; before onOpened runs, the field is unset.
 */
import type { ZhaLanCfg } from '../tables/rows';
import { Dialog } from './dialog';

/** A better fence was reached. */
export class UnlockZhaLanDialog extends Dialog<ZhaLanCfg> {
  fence!: ZhaLanCfg;

  override onOpened(fence: ZhaLanCfg): void {
    this.fence = fence;
  }
}
