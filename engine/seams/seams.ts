import type { Log } from './log';
import type { Random } from './random';
import type { Storage } from './storage';
import type { WallClock } from './wall-clock';

/** What a game takes from the world around it. With the same seams and the same steps it ends in the same state. */
export interface Seams {
  readonly random: Random;
  readonly clock: WallClock;
  readonly storage: Storage;
  readonly log: Log;
}
