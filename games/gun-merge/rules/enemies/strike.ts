import type { Enemy } from './enemy';
import { faceHero } from './moves';

/** An attack that winds up before it throws. */
interface Throw {
  readonly animation: string;
  readonly ms: number;
  /** Milliseconds into the animation at which it holds the next thing to throw. */
  readonly ready: number;
  /** Above the feet, in heights of the hit box. */
  readonly height: number;
}

/** By the `bltType` of the enemy table. */
const throws: Record<number, Throw> = {
  1: { animation: 'attack_2', ms: 920, ready: 3000, height: 1.3 },
  2: { animation: 'attack', ms: 700, ready: 2300, height: 1.1 },
  7: { animation: 'attack', ms: 700, ready: 2300, height: 1.1 },
  8: { animation: 'attack', ms: 700, ready: 2300, height: 1.1 },
};
const FLAME = 5;
/** Milliseconds after which the fire is out and the mouth shut. */
const FIRE_OUT = 1000;

/** Stands within reach of the hero and attacks as often as it can, each kind with its own weapon. */
export function strike(enemy: Enemy): void {
  const { config } = enemy;
  const thrown = throws[config.bltType];
  enemy.catchHoldTime = 1;
  enemy.moveDelta.put(0, 0);
  faceHero(enemy);
  if (!thrown && config.bltType !== FLAME) enemy.s.play(enemy.wearsArmour ? 'attack_e' : 'attack');
  // Back within reach too early, it waits. In its walk it would march on the spot.
  else if (enemy.attackTime > 0)
    enemy.s.play(thrown?.animation ?? 'attack', { loop: false, from: thrown?.ready ?? FIRE_OUT });
  if (enemy.attackTime > 0) return;
  enemy.attackTime = config.attackFreq;
  if (thrown) throwAfter(enemy, thrown);
  else if (config.bltType === FLAME) spitFire(enemy);
  else enemy.game.hero.onBeAttack(config.damage);
}

function throwAfter(enemy: Enemy, { animation, ms, height }: Throw): void {
  enemy.s.play(animation, { loop: false, again: true });
  enemy.game.engine.timers.after(enemy, ms, () => letGo(enemy, 1.3, height));
}

/** Lets something fly at the hero, from a hand before it: so many widths and heights of its hit box away. */
export function letGo(enemy: Enemy, before: number, above: number): void {
  const { s, config, game } = enemy;
  const ahead = before * config.colliderW * (s.scale.x > 0 ? -1 : 1);
  const { role } = game.hero;
  game.enemyBullets.createEnemyBullet(enemy, s.x + ahead, s.y - above * config.colliderH, role.x, role.y);
}

function spitFire(enemy: Enemy): void {
  const { hero, effects, player } = enemy.game;
  enemy.s.play('attack', { loop: false, again: true });
  effects.play(enemy.config.bltRes, hero.role.x, hero.role.y, { ms: 500 });
  player.playSound('flamethrower_gun1');
  hero.onBeAttack(enemy.config.damage);
}
