import type { Debts } from '#kit/record/debts';
import type { Ground } from '../platform/ground';
import type { GameMgr } from './game-mgr';
import type { Owings } from './owed';
import type { PlantPrices } from './plant-prices';
import type { PlayerDataVO } from './player-data';
import type { PlayerDataMgr } from './player-data-mgr';

/** What the rules of buying and earning work with. */
export interface Household extends Ground {
  /** The save. */
  readonly gameMgr: GameMgr;
  /** All that the player owns and has done, as the save has it. */
  readonly own: PlayerDataVO;
  /** The purse and all counters. */
  readonly player: PlayerDataMgr;
  /** What plants cost. */
  readonly prices: PlantPrices;
  /** What is on its way to the player. It is read with the save. */
  readonly owed: Debts<Owings>;
}

/** The lessons of the first minute, as others see them. */
export interface Lessons {
  /** They still run. */
  readonly IsGuide: boolean;
  readonly curStep: number;
}
