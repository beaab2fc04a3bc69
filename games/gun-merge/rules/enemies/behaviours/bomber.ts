import type { Behaviour } from '../enemy';
import { circle, walkOn } from '../moves';

const OUTER_SQR = 50000;
const BOMB_FROM_HERO = 130;

/** Walks around the hero and marks places near him that blow up. Twice as often once it is badly hurt. */
export const bomber: Behaviour = (enemy, dt) => {
  const { game, config } = enemy;
  const isCircling = circle(enemy, dt, OUTER_SQR);
  if (enemy.isInRange && enemy.attackTime <= 0) {
    enemy.catchHoldTime = 0.8;
    enemy.attackTime = config.attackFreq * enemy.patience;
    enemy.s.play('walkAttack');
    const { x, y } = game.ground.getRandomPointAroundRole(BOMB_FROM_HERO);
    game.enemyBullets.createEnemyBullet(enemy, x, y, x, y);
    game.player.playSound('setBoom');
  }
  walkOn(enemy, isCircling);
};
