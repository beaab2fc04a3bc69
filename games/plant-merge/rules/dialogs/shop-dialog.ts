import { diamondBuyPlant } from '../../player/buy-plant';
import { getBuyPlantByType } from '../../player/prices';
import { PlantType } from '../../shell/constant';
import type { PlantCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** The kinds of plants in the order of the tabs. */
export const shopTabs = [PlantType.Single, PlantType.Buff, PlantType.Range] as const;

/** Every plant of the game, kind by kind. What is bought here takes the first free slot. */
export class ShopDialog extends Dialog {
  tabIndex = 0;

  /** The plants of the tab in front. */
  get rows(): readonly PlantCfg[] {
    return this.game.confings.getPlantsByType(shopTabs[this.tabIndex]!);
  }

  /** The row that the main screen's buy button of this kind sells. */
  get rowOnOffer(): number {
    const offered = getBuyPlantByType(this.game.gameData, shopTabs[this.tabIndex]!);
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
