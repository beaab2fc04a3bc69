import { Signal } from '#engine/signal';
import { circleCrossRect } from '../../shell/geometry';
import type { EnemyRecord, Point } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import { Body, Place } from '../body';
import type { HeroBullet } from '../hero/hero-bullet';
import { DrawnPlace } from './drawn-place';
import { ACTIVE } from './status';

/** Seconds until a dead enemy is removed. */
const DYING = 1.2;
/** Seconds for which an enemy stands still while its armour breaks. */
const BREAKING = 0.6;
/** Share of a frame's time that passes for a slowed enemy. */
const SLOWED = 0.33;

/** What a kind of enemy does in a step of its own time. The way to the hero lies ready in `moveDelta`. */
export type Behaviour = (enemy: Enemy, dt: number) => void;

/** One zombie: its state, and what befalls it. How it moves and attacks is told by its kind. */
export class Enemy {
  /** Lives on when all key enemies are dead. */
  isKeyEnemyChild = false;
  readonly s = new Body();
  readonly drawn = new DrawnPlace(this.s);
  /** A hit has met it. */
  readonly wounded = new Signal<[damage: number, isCritHit: boolean]>();
  /** It appears little by little. */
  fadesIn = true;
  /** Only an active enemy moves, attacks and can be shot. */
  status = ACTIVE;
  readonly hpMax: number;

  /** Seconds to the next attack, and for which it stands still after one. Below 0 they are over. */
  attackTime = 0;
  catchHoldTime = 0;
  /**
   * Clocks and states of single kinds. Two names mislead: all that circle use `type3CircleTime`, chargers for their
   * pauses, and `type4…` belongs to the mine layer.
   */
  attackBigTime = 0;
  stateTime = 0;
  attackState = 0;
  type3CircleTime = 0;
  type4MineTime = 0;
  /** The circle that it walks: its middle, and the way from there to the enemy. None before the first. */
  type3CirclePoint: Point | null = null;
  readonly type3CircleDir = new Place();
  type4NextTarget: Point | null = null;
  type4Dir = 0;
  targetPoint: Point = { x: 0, y: 0 };

  /** Countdowns: its armour breaks, its body is removed. */
  equipDestroyTime = 0;
  clearDelay = 0;
  /** The armour is gone. */
  equipDestroy = false;

  /** Where it strikes from; its distances count from there. */
  readonly attackPoint = new Place();
  /** Where its hit box stands: at the attack point, or at its feet once it has moved. */
  readonly refPoint = new Place();
  /** This frame's move. */
  readonly moveDelta = new Place(1, 0);
  /** How close neighbours push it away: what has gathered, and what counts in this frame. */
  readonly moveBTDelta = new Place();
  readonly push = new Place();
  /** Round which side of an obstacle it goes, and the step in which one was last in its way. */
  detourSide: 1 | -1 = 1;
  blockedAt = Number.NEGATIVE_INFINITY;
  /** -1 until they are known. */
  disSqrFromRole = -1;
  disSqrFromPet = -1;

  basePlayBackRate = 1;
  iceDuration = 0;
  iceSlowDuration = 0;
  /** Ice is seen around it. */
  isInIce = false;
  /** Seconds by its own clock, which stands still while it is frozen. */
  age = 0;

  constructor(
    readonly game: Battlefield,
    readonly config: EnemyRecord,
    readonly id: number,
    public hp: number,
    readonly isKeyEnemy: boolean,
    readonly isBoss: boolean,
  ) {
    this.hpMax = hp;
    this.s.shadow = this.drawn;
  }

  get isActive(): boolean {
    return this.status === ACTIVE && this.hp > 0;
  }

  /** How large it is drawn. */
  get size(): number {
    return this.config.scale * (this.isKeyEnemy ? 1.5 : 1);
  }

  /** The battle page shows its life large. */
  get hasLargeBar(): boolean {
    const { gameStatus, outcome } = this.game;
    return this.isBoss && gameStatus === 1 && outcome.lastStageMode !== 0;
  }

  get isInRange(): boolean {
    return this.disSqrFromRole < this.config.closeToSqr;
  }

  get wearsArmour(): boolean {
    return this.config.isEquip === 1 && !this.equipDestroy;
  }

  /** Some attack twice as often once they are badly hurt. */
  get patience(): number {
    return this.hp > this.hpMax / 2 ? 1 : 0.5;
  }

  /** The animation that was started last. */
  get skPlayName(): string | number {
    return this.s.clip.name;
  }

  getPlaybackRate(): number {
    return this.basePlayBackRate * (this.iceSlowDuration > 0 ? 0.5 : 1) * (this.iceDuration > 0 ? 0 : 1);
  }

  update(dt: number): void {
    this.equipDestroyTime -= dt;
    const ownTime = this.thaw(dt);
    this.measureAttackPoint();
    this.refPoint.put(this.attackPoint.x, this.attackPoint.y);
    this.stateTime -= ownTime;
    const wasActive = this.isActive;
    if (wasActive) this.game.enemies.behave(this, ownTime);
    this.age += ownTime;
    if (wasActive) for (const bullet of this.game.bullets.bltArray) this.meet(bullet);
    if (this.clearDelay <= 0) return;
    this.clearDelay -= ownTime;
    if (this.clearDelay <= 0) this.game.enemies.breatheOut(this);
  }

  onBeAttack(damage: number, isCritHit = false): void {
    if (this.hp <= 0) return;
    const before = this.hp;
    const hurt = this.game.enemies.ENEMY_NOT_BE_HURT ? 0 : damage;
    this.hp -= hurt;
    this.wounded.send(hurt, isCritHit);
    if (this.hp <= 0) this.onDead();
    else if (this.wearsArmour && before > this.hpMax / 2 && this.hp <= this.hpMax / 2) {
      this.equipDestroy = true;
      this.equipDestroyTime = BREAKING;
      this.s.play('dead_2', { loop: false });
    }
  }

  /** Falls. It stays on the field until it has lain there for a while. */
  onDead(): void {
    const { engine, player } = this.game;
    this.hp = 0;
    this.stopIce();
    this.stopIceSlow();
    engine.tweens.clear(this.s);
    engine.timers.clear(this);
    player.playSound('dead1');
    this.basePlayBackRate = 1;
    this.s.play('dead', { loop: false, again: true });
    this.clearDelay = DYING;
  }

  ice(duration: number, showEffect = true): void {
    if (duration <= 0 || this.hp <= 0) return;
    this.iceDuration = duration;
    if (showEffect) this.isInIce = true;
  }

  stopIce(): void {
    this.iceDuration = 0;
    this.isInIce = false;
  }

  iceSlow(duration: number): void {
    if (duration <= 0 || this.hp <= 0) return;
    this.iceSlowDuration = Math.max(this.iceSlowDuration, duration);
  }

  stopIceSlow(): void {
    this.iceSlowDuration = 0;
  }

  destroy(): void {
    this.hp = 0;
    this.game.engine.timers.clear(this);
    this.game.engine.tweens.clear(this.s);
  }

  /** Where it strikes from, by its place and facing. */
  private measureAttackPoint(): void {
    const { s, config } = this;
    const ahead = s.scale.x > 0 ? config.closeOffsetX : -config.closeOffsetX;
    this.attackPoint.put(s.x + ahead, s.y + config.closeOffsetY);
  }

  /** How much of the frame's time is left to an enemy that is frozen or slowed. */
  private thaw(dt: number): number {
    let own = dt;
    if (this.iceDuration > 0) {
      this.iceDuration -= dt;
      if (this.iceDuration > 0) own = 0;
      else this.stopIce();
    }
    if (this.iceSlowDuration > 0) {
      this.iceSlowDuration -= own;
      if (this.iceSlowDuration > 0) own *= SLOWED;
      else this.stopIceSlow();
    }
    return own;
  }

  private meet(bullet: HeroBullet): void {
    if (this.hp <= 0) return;
    if ((bullet.duration <= 0 && !bullet.blastFlag) || bullet.enemyIds.includes(this.id)) return;
    const { blt, size } = bullet;
    const { colliderW, colliderH } = this.config;
    const left = this.refPoint.x - colliderW / 2;
    const top = this.refPoint.y - colliderH;
    if (!circleCrossRect(blt.x, blt.y, size, left, top, colliderW, colliderH)) return;
    if (bullet.passCnt <= 0) bullet.duration = 0;
    else {
      bullet.passCnt -= 1;
      bullet.enemyIds.push(this.id);
    }
    const { effects, outcome } = this.game;
    effects.play('a04_dj_xrz', blt.x, blt.y, { scale: 1.5 });
    this.iceSlow(bullet.slowTime);
    this.onBeAttack(bullet.damage * outcome.comfort, bullet.isCritHit);
    if (bullet.isCritHit) effects.pop('battle/crit', blt.x, blt.y);
  }
}
