import type { EnemyBullet } from './enemy-bullet';
import { hazard } from './hazard';
import { jumpingChild, lobbedShell, lobbedThing, thrownChild } from './lobbed';
import { markedStrike } from './marked-strike';
import { missile } from './missile';

export interface BulletKind {
  /** It has just been put on the map. */
  begin(bullet: EnemyBullet): void;
  /** Returns whether it ends now. */
  step(bullet: EnemyBullet, dt: number): boolean;
  /** Leaves something behind before it is gone. */
  end(bullet: EnemyBullet): void;
}

/** By the `bltType` of the enemy table. Enemies with another one use their hands. */
export const kinds: Record<number, BulletKind> = {
  1: thrownChild,
  2: lobbedShell,
  3: hazard,
  6: markedStrike,
  7: lobbedThing,
  8: missile,
  9: jumpingChild,
};
