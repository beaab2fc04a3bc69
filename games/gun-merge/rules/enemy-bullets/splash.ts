/*
 * Shows the burst that several bullet kinds end with; it hurts nobody, since hits are settled in
 * their steps.
 */
import { ENEMY_TYPE } from '../enemies/enemy-type';
import type { EnemyBullet } from './enemy-bullet';

/** The bullet bursts where it is. */
export function splash({ game, config, s }: EnemyBullet): void {
  const scale = config.type === ENEMY_TYPE.burner ? 1 : 1.3;
  game.effects.play(config.bltDeadResName, s.x, s.y, { scale, ms: 500 });
}
