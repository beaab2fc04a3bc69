/*
 * Moves an enemy that changes between walking and sprinting, and hurts the hero while he is in
 * range. Being in range goes before all else, and each such step renews a hold of one second, so
 * it walks on only a second after he got away.
 */
import type { Behaviour, Enemy } from '../enemy';
import { faceHero, stride, walkOn } from '../moves';

const WALKING = 0;
const SPRINTING = 1;
const BLASTING = 2;

/** Walks and sprints by turns; where it catches the hero, all blows up around him. */
export const sprinter: Behaviour = (enemy, dt) => {
  if (enemy.isInRange) {
    blast(enemy);
    return;
  }
  if (enemy.catchHoldTime >= 0) return;
  if (enemy.attackBigTime <= 0 || enemy.attackState === BLASTING) changePace(enemy);
  stride(enemy, dt, enemy.attackState === SPRINTING ? 2.5 : 1);
  walkOn(enemy);
};

function changePace(enemy: Enemy): void {
  enemy.attackBigTime = enemy.game.randomInteger(4, 5);
  // BLASTING also leads to WALKING, so after a blast it never starts with a sprint.
  enemy.attackState = enemy.attackState === WALKING ? SPRINTING : WALKING;
  enemy.basePlayBackRate = enemy.attackState === SPRINTING ? 4 : 2;
  enemy.s.play('walk', { again: true });
}

function blast(enemy: Enemy): void {
  const { game, config, attackPoint } = enemy;
  const { role } = game.hero;
  enemy.catchHoldTime = 1;
  faceHero(enemy);
  if (enemy.attackState !== BLASTING) {
    enemy.attackState = BLASTING;
    enemy.s.play('attack');
  }
  // The pose and the hold are renewed in each step, but the blow waits for `attackTime`.
  if (enemy.attackTime > 0) return;
  enemy.attackTime = config.attackFreq;
  game.effects.play('c04_bullet_red', attackPoint.x, attackPoint.y, { scale: 1.2, ms: 500, zIndex: 100 });
  const [x, y] = [role.x + game.randomInteger(-30, 30), role.y + game.randomInteger(-30, 30)];
  game.effects.play('d02_baozha', x, y, { scale: 2, ms: 500 });
  game.player.playSound('boom1');
  game.hero.onBeAttack(config.damage);
}
