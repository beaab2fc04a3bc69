import type { Enemy } from '../enemies/enemy';

/** A count that is never used up, and a live cap that is never reached. */
export const ENDLESS = Number.MAX_SAFE_INTEGER;

/** What a stage rule says about a group of enemies. */
export type OutRule = Partial<OutUnit>;

/** A group of enemies on its way into the battle. Times are in seconds. */
export class OutUnit {
  /** Each spawn draws one of them. */
  enemyIds: readonly number[] = [];
  /** How many are still to come. */
  enemyNum = 0;
  intervalTime = 0;
  /** Between the group's announcement and its first enemy. */
  delayTime = 0;
  /** The group waits while this many enemies live, those of other groups too. */
  enemyMaxActiveNum = ENDLESS;
  /** Waits until the group before it has sent its first enemy. */
  needPrevBegin = false;
  /** Waits until every group before it is dead. */
  needPrevAllDead = false;
  /** Announces the opening of the battle. */
  isBeginWave = false;
  /** Announces a new wave, and stands as a flag on the wave bar. */
  isNewWave = false;
  /** The stage is won when all key enemies are dead. */
  isKeyEnemy = false;
  isBoss = false;

  /** The initial `enemyNum`. It still tells endless groups from others when some have come. */
  readonly enemyNumInner: number;
  intervalTimeAdd = 0;
  /** On the battle's clock: where the delay ends. */
  startTime = 0;
  isBegin = false;
  /** Sends no more enemies. */
  isFinish = false;
  isAllDeadInner = false;
  showBeginTip = false;
  showWaveTip = false;
  /** Those that it sent and that may still live. */
  readonly enemyList: Enemy[] = [];

  constructor(
    readonly id: number,
    rule: OutRule,
  ) {
    Object.assign(this, rule);
    this.enemyNumInner = this.enemyNum;
  }

  /** Finished, with no enemy of it alive. Enemies count as dead from the deadly blow on. */
  isAllDead(): boolean {
    if (this.isFinish) this.isAllDeadInner ||= this.enemyList.every(({ hp }) => hp <= 0);
    return this.isAllDeadInner;
  }
}
