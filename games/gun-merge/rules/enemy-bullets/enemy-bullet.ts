import { distanceSqr } from '../../shell/geometry';
import type { EnemyRecord, Point } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import { Body } from '../body';
import type { Enemy } from '../enemies/enemy';

export interface BulletKind {
  /** It has just been put on the map. */
  begin(bullet: EnemyBullet): void;
  /** Returns whether it ends now. */
  step(bullet: EnemyBullet, dt: number): boolean;
  /** Leaves something behind before it is gone. */
  end(bullet: EnemyBullet): void;
}

/** Something that an enemy has thrown or laid. What it does is told by its kind. */
export class EnemyBullet {
  readonly game: Battlefield;
  readonly config: EnemyRecord;
  readonly s: Body;
  /** Turns against the clock when its enemy faced left. */
  readonly rotaDir: 1 | -1;
  /** Where on the ground it is: it may fly above it. */
  readonly currLinePos: Point;
  readonly totalDisSqr: number;
  /** Seconds since it was made, now and at the step before. */
  currTime = 0;
  timeBefore = 0;
  /** Lies on the ground, below all figures. */
  isFlat = false;
  /** How it warns the player that it will go off or be gone. */
  warning: 'blinks' | 'throbs' | null = null;

  constructor(
    readonly id: number,
    private readonly kind: BulletKind | undefined,
    readonly enemy: Enemy,
    start: Point,
    readonly target: Point,
  ) {
    this.game = enemy.game;
    this.config = enemy.config;
    this.currLinePos = { x: start.x, y: start.y };
    this.totalDisSqr = distanceSqr(start, target);
    this.rotaDir = enemy.s.scale.x > 0 ? -1 : 1;
    this.s = new Body(start.x, start.y);
  }

  /** Whether its age passes this mark in this step. */
  passes(seconds: number): boolean {
    return this.timeBefore < seconds && this.currTime >= seconds;
  }

  /** Hurts the hero if he is near enough to that place, and tells whether he is. */
  hit(place: Point): boolean {
    const { hero } = this.game;
    const isNear = distanceSqr(hero.role, place) <= this.config.bltDamageSizeSqr;
    if (isNear) hero.onBeAttack(this.config.damage);
    return isNear;
  }

  update(dt: number): void {
    this.timeBefore = this.currTime;
    this.currTime += dt;
    if (this.kind?.step(this, dt)) this.onDead();
  }

  /** Ends the bullet, with the effect or the child of its kind. */
  onDead(): void {
    this.kind?.end(this);
    this.game.enemyBullets.destroyEnemyBlt(this.id);
  }
}
