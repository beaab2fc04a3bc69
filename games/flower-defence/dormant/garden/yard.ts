import type { Battle } from '../../rules/battle';
import type { GardenDrops } from './garden-drop';
import type { GardenMgr } from './garden-mgr';
import type { Sunshine } from './sunshine';

/** What the things in the garden know of it. */
export interface Yard {
  readonly game: Battle;
  readonly garden: GardenMgr;
  readonly sunshine: Sunshine;
  readonly drops: GardenDrops;
}
