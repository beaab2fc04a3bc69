import type { EnemyBullet } from './enemy-bullet';

export const BURNER = 9;

/** The bullet bursts where it is. */
export function splash({ game, config, s }: EnemyBullet): void {
  const scale = config.type === BURNER ? 1 : 1.3;
  game.effects.play(config.bltDeadResName, s.x, s.y, { scale, ms: 500 });
}
