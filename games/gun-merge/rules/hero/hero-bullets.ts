/*
 * Keeps the hero's shots from launch to removal. Luck and damage are settled once, when a shot is
 * fired; afterwards each update uses up flight time and moves the bullets that have some left. A
 * bullet whose time runs out disappears, unless its gun has a blast radius: then it stays for one
 * more frame as a motionless hit area of that radius.
 */
import type { GunRecord, Point } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import type { HeroBullet } from './hero-bullet';

/** The hero's bullets in flight. Each enemy looks by itself whether one hits it. */
export class HeroBullets {
  bltArray: HeroBullet[] = [];

  constructor(private readonly game: Battlefield) {}

  shoot(gun: GunRecord, { x, y }: Point, dir: Point, angle: number): void {
    const { engine, hero } = this.game;
    const { damageAdd, critRateAdd, critDamageAdd } = hero.characterConfig!;
    const { random } = engine;
    const critRate = gun.critRate * (1 + critRateAdd);
    // Without the check for zero, a roll of exactly 0 would let a gun with no critical rate crit.
    const isCritHit = critRate > 0 && random() <= critRate;
    // With gun damage 10, damageAdd 0.5 and critDamageAdd 0.25, a plain hit does 15 and a critical
    // one 2 * 15 * 1.25 = 37.5.
    const damage = gun.damage * (1 + damageAdd);
    this.bltArray.push({
      blt: { x, y },
      dir,
      angle,
      gunConfig: gun,
      isCritHit,
      duration: gun.duration,
      damage: isCritHit ? 2 * damage * (1 + critDamageAdd) : damage,
      size: gun.size,
      slowTime: gun.slowRate > 0 && random() <= gun.slowRate ? gun.slowTime : 0,
      passCnt: gun.passCnt,
      enemyIds: [],
      blastFlag: false,
    });
  }

  update(dt: number, speed: number): void {
    this.bltArray = this.bltArray.filter((bullet) => this.fly(bullet, dt, speed));
  }

  /** Ends all of them with the next frame. */
  destroyAllBlt(): void {
    for (const bullet of this.bltArray) bullet.duration = 0;
  }

  /** Returns whether the bullet is still there. */
  private fly(bullet: HeroBullet, dt: number, speed: number): boolean {
    const { blt, dir, gunConfig } = bullet;
    bullet.duration -= dt;
    if (bullet.duration > 0) {
      blt.x += dir.x * dt * speed;
      blt.y += dir.y * dt * speed;
      return true;
    }
    if (!bullet.blastFlag && gunConfig.blastR > 0) {
      this.blast(bullet);
      return true;
    }
    return false;
  }

  /** For one frame it hurts all enemies around. */
  private blast(bullet: HeroBullet): void {
    const { blt, gunConfig } = bullet;
    // The flight time stays used up, so the next update finds this flag set and removes the
    // bullet.
    bullet.blastFlag = true;
    bullet.size = gunConfig.blastR;
    bullet.damage = gunConfig.blastDamage;
    bullet.passCnt = 0;
    // Enemies that the bullet has already passed can be hurt again by the blast.
    bullet.enemyIds = [];
    this.game.effects.play('d02_baozha', blt.x, blt.y, { scale: 1.5, ms: 500 });
    this.game.player.playSound('boom1');
  }
}
