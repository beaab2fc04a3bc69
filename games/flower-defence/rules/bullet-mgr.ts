import { defs, type Point } from '../shell/game-def';
import type { Battle } from './battle';
import { Bullet } from './bullet';
import type { Enemy } from './enemy';
import { EntityMgr } from './entity-mgr';
import type { Plant } from './plant';

/** All bullets in flight. */
export class BulletMgr extends EntityMgr<Bullet> {
  constructor(parts: Battle) {
    super(defs.Bullet, parts);
  }

  get BulletListInView(): Bullet[] {
    return this.GetListByType();
  }

  GetBullet(from: Plant, to: Enemy, muzzle: Point): Bullet {
    return this.add(new Bullet(from, to, muzzle, this.parts));
  }
}
