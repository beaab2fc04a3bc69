/*
 * Pays three times the plant's newTurret for a watched video, and nothing for a plain close.
 */
import type { PlantCfg } from '../../tables/rows';
import { type CloseType, Dialog } from './dialog';
import { payGold } from './gold-reward';

const RATE = 3;

/** The first plant of its kind: gold for a video, or nothing. */
export class UnlockPlantDialog extends Dialog<[plant: PlantCfg]> {
  readonly cfg = this.given[0];

  override onOpened(): void {
    this.offerVideo('newplant');
  }

  onShare(): void {
    this.watch(() => {
      // Closing with '1' pays through onClosed. A dialog closed while the video ran has not paid,
      // so the gold is booked directly.
      if (this.isOpen) this.close('1');
      else this.pay();
    });
  }

  protected override onClosed(type: CloseType): void {
    if (type === '1') this.pay();
  }

  private pay(): void {
    payGold(this.game.gameData, this.cfg.newTurret * RATE);
  }
}
