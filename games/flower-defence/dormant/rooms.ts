import type { FlowerDefence } from '../flower-defence';
import { GardenMgr } from './garden/garden-mgr';
import { type Host, nobody } from './platform/host';

/** The rules of the rooms behind the battle. They stand on the game, which knows nothing of them. */
export class Rooms {
  /** What the player's garden holds, and what it gives to the battle. */
  readonly garden: GardenMgr;

  constructor(
    readonly game: FlowerDefence,
    readonly host: Host = nobody,
  ) {
    this.garden = new GardenMgr(this);
  }
}
