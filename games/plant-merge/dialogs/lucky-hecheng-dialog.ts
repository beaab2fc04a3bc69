import type { PlantCfg } from '../tables/rows';
import { Dialog } from './dialog';
import { payGold } from './gold-reward';

type Choice = [source: PlantCfg, lucky: PlantCfg, place: (chosen: PlantCfg) => void];

/** A merge may skip a level, for a video. There is no way out but the two choices. */
export class LuckyHechengDialog extends Dialog<Choice> {
  source!: PlantCfg;
  lucky!: PlantCfg;
  private place!: (chosen: PlantCfg) => void;

  override onOpened([source, lucky, place]: Choice): void {
    Object.assign(this, { source, lucky, place });
    this.checkBtnVideo('luckyhecheng');
  }

  onShare(): void {
    this.game.adverts.playAd(() => {
      // Who took the plain plant while the video ran still gets what the other one is worth more.
      if (this.isOpen) this.choose(this.lucky);
      else payGold(this.game, this.lucky.sale - this.normal.sale);
    });
  }

  normalHencheng(): void {
    this.choose(this.normal);
  }

  private get normal(): PlantCfg {
    return this.game.confings.getPlantById(this.source.id + 1)!;
  }

  private choose(plant: PlantCfg): void {
    if (!this.isOpen) return;
    this.place(plant);
    this.close();
  }
}
