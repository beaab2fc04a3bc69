import type { BianyiCfg, PlantCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** A merge has made a mutated plant. */
export class PlantBianyiDialog extends Dialog<[slot: number, mutation: number]> {
  plant: PlantCfg | undefined;
  mutation: BianyiCfg | undefined;

  override onOpened([slot, mutation]: [slot: number, mutation: number]): void {
    const { confings, gameData } = this.game;
    this.plant = confings.getPlantById(gameData.slots[slot]!.id);
    this.mutation = confings.getBianyiById(mutation);
  }
}
