import type { PlantCfg } from '../../tables/rows';
import { type CloseType, Dialog } from './dialog';
import { payGold } from './gold-reward';

type Choice = readonly [source: PlantCfg, lucky: PlantCfg, place: (chosen: PlantCfg) => void];

/** A merge may skip a level, for a video. Without one it makes the plain plant. */
export class LuckyHechengDialog extends Dialog<Choice> {
  readonly source = this.given[0];
  readonly lucky = this.given[1];

  override onOpened(): void {
    this.checkBtnVideo('luckyhecheng');
  }

  onShare(): void {
    this.watch(() => {
      // The plain plant was taken while the video ran: what the other one is worth more is still due.
      if (this.isOpen) this.close('1');
      else payGold(this.game.gameData, this.lucky.sale - this.normal.sale);
    });
  }

  normalHencheng(): void {
    this.close();
  }

  protected override onClosed(type: CloseType): void {
    const [, , place] = this.given;
    place(type === '1' ? this.lucky : this.normal);
  }

  private get normal(): PlantCfg {
    return this.game.confings.getPlantById(this.source.id + 1)!;
  }
}
