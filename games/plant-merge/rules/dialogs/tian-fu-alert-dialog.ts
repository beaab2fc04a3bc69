import { Dialog } from './dialog';

/** The talent that was drawn. It lies over the draw, which has paused the battle. */
export class TianFuAlertDialog extends Dialog<number> {
  override readonly pauses = false;
  readonly talent = this.game.confings.getTianFuCfgById(this.given);

  get value(): string {
    const value = this.talent?.value ?? 0;
    return `${value > 0 ? '+' : ''}${value}%`;
  }
}
