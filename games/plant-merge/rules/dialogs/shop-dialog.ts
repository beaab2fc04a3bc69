import { diamondBuyPlant } from '../../player/buy-plant';
import { getBuyPlantByType } from '../../player/prices';
import { plantTypes } from '../../shell/constant';
import type { PlantCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** Every plant of the game, kind by kind. What is bought here takes the first free slot. */
export class ShopDialog extends Dialog {
  tabIndex = 0;

  get rows(): readonly PlantCfg[] {
    return this.game.confings.getPlantsByType(plantTypes[this.tabIndex]!);
  }

  /** The row that the main screen's buy button of this kind sells. */
  get rowOnOffer(): number {
    const offered = getBuyPlantByType(this.game.gameData, plantTypes[this.tabIndex]!);
    return Math.max(
      0,
      this.rows.findIndex(({ id }) => id === offered?.id),
    );
  }

  buyForGold(plant: PlantCfg): void {
    if (this.game.scene.buy(plant)) this.game.reports.add('shopseccuss');
  }

  buyForDiamonds(plant: PlantCfg): void {
    const { gameControl, gameData, grid, reports } = this.game;
    if (grid.inHand || !diamondBuyPlant(gameData, plant)) return;
    gameControl.createPlant(plant);
    reports.add('shopzuanshigetsuccess');
  }
}
