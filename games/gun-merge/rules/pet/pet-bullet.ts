import type { Body } from '../body';

/** What a pet sends out: a thing that it throws, or a bomb that it calls. */
export interface PetBullet {
  readonly s: Body;
  /** Its picture or figure. */
  readonly res: string;
  /** Returns whether it is still there. */
  step(dt: number): boolean;
}
