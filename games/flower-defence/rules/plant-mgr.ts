import type { FlowerDefence } from '../flower-defence';
import { defs } from '../shell/game-def';
import { EntityMgr } from './entity-mgr';
import { Plant } from './plant';
import { EnumPot } from './pot';

/** Makes the board's plants. */
export class PlantMgr extends EntityMgr<Plant> {
  constructor(private readonly all: FlowerDefence) {
    super(defs.Plant, all);
  }

  get PlantListInView(): Plant[] {
    return this.GetListByType();
  }

  CreatePlantInViewByLevel(level: number, pot: EnumPot = EnumPot.NONE): Plant {
    const plant = new Plant(level, this.all);
    if (pot !== EnumPot.NONE) plant.addPot(pot);
    return this.add(plant);
  }
}
