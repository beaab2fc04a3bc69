import type { Point } from '../../tables/records';
import type { Body } from '../body';

/** What a pet sends out: a thing that it throws, or a bomb that it calls. */
export interface PetBullet {
  readonly s: Body;
  readonly flies: boolean;
  /** Where on the ground a thing is that flies; null until it leaves the pet's hand. */
  readonly shadow: Point | null;
  /** Returns whether it is still there. */
  step(dt: number): boolean;
}
