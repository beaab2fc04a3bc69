import type { Behaviour } from '../enemy';
import { circle, walkOn } from '../moves';

const OUTER_SQR = 200 ** 2;

/** Walks around the hero and leaves fire behind. Its death is an explosion. */
export const burner: Behaviour = (enemy, dt) => {
  const { game, config, s } = enemy;
  const isCircling = circle(enemy, dt, OUTER_SQR);
  if (enemy.isInRange && enemy.attackTime <= 0) {
    enemy.catchHoldTime = 0.8;
    enemy.attackTime = config.attackFreq;
    game.enemyBullets.createEnemyBullet(enemy, s.x, s.y, s.x, s.y);
    game.player.playSound('flamethrower_gun1');
  }
  walkOn(enemy, isCircling);
};
