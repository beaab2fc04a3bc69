import type { TianFuCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** The talent that was drawn. It lies over the draw, which has paused the battle. */
export class TianFuAlertDialog extends Dialog<number> {
  override readonly pauses = false;
  talent: TianFuCfg | undefined;

  override onOpened(id: number): void {
    this.talent = this.game.confings.getTianFuCfgById(id);
  }

  get value(): string {
    const value = this.talent?.value ?? 0;
    return `${value > 0 ? '+' : ''}${value}%`;
  }
}
