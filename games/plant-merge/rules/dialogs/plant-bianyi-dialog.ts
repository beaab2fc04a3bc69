/*
 * Looks up the plant and its mutation on opening. The slot is read then, not when the dialog was
 * asked for, so it must still exist.
 */
import type { BianyiCfg, PlantCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** A merge has made a mutated plant. */
export class PlantBianyiDialog extends Dialog<[slot: number, mutation: number]> {
  plant: PlantCfg | undefined;
  mutation: BianyiCfg | undefined;

  override onOpened(): void {
    const { confings, gameData } = this.game;
    const [slot, mutation] = this.given;
    this.plant = confings.getPlantById(gameData.slots[slot]!.id);
    this.mutation = confings.getBianyiById(mutation);
  }
}
