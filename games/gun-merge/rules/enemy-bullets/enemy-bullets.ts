/*
 * Makes, steps and removes enemy bullets. The type number in the enemy's record picks the kind,
 * which prepares the bullet before it joins the list; later the bullet takes itself out by its id
 * once its kind reports the end.
 */
import type { Battlefield } from '../battlefield';
import type { Enemy } from '../enemies/enemy';
import { EnemyBullet } from './enemy-bullet';
import { kinds } from './kinds';

/** What enemies have thrown and laid. It outlives them. */
export class EnemyBullets {
  /** In the order in which they came. */
  readonly bltArr: EnemyBullet[] = [];
  private ID_SEED = 0;

  constructor(private readonly game: Battlefield) {}

  createEnemyBullet(enemy: Enemy, x: number, y: number, targetX: number, targetY: number): EnemyBullet {
    const kind = kinds[enemy.config.bltType];
    const bullet = new EnemyBullet(++this.ID_SEED, kind, enemy, { x, y }, { x: targetX, y: targetY });
    kind?.begin(bullet);
    this.bltArr.push(bullet);
    return bullet;
  }

  update(dt: number): void {
    // Walks a copy, because a bullet that ends takes itself out of the list meanwhile.
    for (const bullet of [...this.bltArr].reverse()) bullet.update(dt);
  }

  destroyEnemyBlt(id: number): void {
    const index = this.bltArr.findIndex((bullet) => bullet.id === id);
    if (index >= 0) this.bltArr.splice(index, 1);
  }

  destroyAllEnemyBullet(): void {
    const { effects } = this.game;
    // Empties the list in place and skips onDead, so no child comes of a cleared bullet.
    for (const { s } of this.bltArr.splice(0)) effects.play('d01_baozha', s.x, s.y, { scale: 1.3, ms: 500 });
  }
}
