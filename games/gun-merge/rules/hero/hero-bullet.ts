import type { GunRecord, Point } from '../../tables/records';

/** A bullet of the hero on its way, or the blast that it ended in. */
export interface HeroBullet {
  readonly blt: Point;
  readonly dir: Point;
  /** The way that it flies, in degrees. */
  readonly angle: number;
  readonly gunConfig: GunRecord;
  readonly isCritHit: boolean;
  /** Seconds of flight left; 0 ends it. */
  duration: number;
  damage: number;
  /** Hit radius. */
  size: number;
  /** Seconds for which it slows whom it hits. */
  slowTime: number;
  /** How many enemies it may still pass through, and those that it has passed. */
  passCnt: number;
  enemyIds: number[];
  blastFlag: boolean;
}
