/*
 * Creates bullets and keeps them in the list inherited from the base class. The parts given to the
 * constructor go on to each bullet, which needs them to strike and to remove itself.
 */
import type { EventMgr } from '../shell/event-mgr';
import { defs, type Point } from '../shell/game-def';
import { type Air, Bullet } from './bullet';
import type { Enemy } from './enemy';
import { type EntityListInView, EntityMgr } from './entity-mgr';
import type { Plant } from './plant';

/** All bullets in flight. */
export class BulletMgr extends EntityMgr<Bullet> {
  constructor(
    protected override readonly parts: Air & { readonly entities: EntityListInView; readonly events: EventMgr },
  ) {
    super(defs.Bullet, parts);
  }

  get BulletListInView(): Bullet[] {
    return this.GetListByType();
  }

  /**
   * The bullet starts at the muzzle, not at the plant's own position.
   */
  GetBullet(from: Plant, to: Enemy, muzzle: Point): Bullet {
    return this.add(new Bullet(from, to, muzzle, this.parts));
  }
}
