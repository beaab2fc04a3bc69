import type { StorageData } from './storage-data';

/** The player's record, and what is remembered for this visit only. */
export class GameDataMoudle {
  /** Runs started. */
  playCount = 0;
  /** An offer follows a run when the runs leave a remainder of 1 by this. */
  countRandom = 2;
  /** Which ball is offered next. */
  pushIndex = 0;
  /** The wardrobe has a red dot until it is opened. */
  isSkinRed = true;

  constructor(readonly storageData: StorageData) {}
}
