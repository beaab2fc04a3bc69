import type { Debts } from '#kit/record/debts';
import type { Ground } from '../platform/ground';
import type { GameMgr } from './game-mgr';
import type { Owings } from './owed';
import type { PlayerDataMgr } from './player-data-mgr';

/** What the rules of buying and earning work with. */
export interface Household extends Ground {
  /** The save. */
  readonly gameMgr: GameMgr;
  /** The purse and all counters. */
  readonly player: PlayerDataMgr;
  /** What is on its way to the player. It is read with the save. */
  readonly owed: Debts<Owings>;
}

/** The lessons of the first minute, as others see them. */
export interface Lessons {
  /** They still run. */
  readonly IsGuide: boolean;
  readonly curStep: number;
}
