import type { GardenDataVO } from '../../player/garden-data';
import type { Rooms } from '../rooms';

/** Answers all questions about the garden. */
export class GardenMgr {
  constructor(private readonly rooms: Pick<Rooms, 'game'>) {}

  get GardenLevel(): number {
    return this.data.level;
  }

  private get data(): GardenDataVO {
    return this.rooms.game.gameMgr.data.gardenData;
  }
}
