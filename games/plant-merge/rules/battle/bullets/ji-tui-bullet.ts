/*
 * Adds the row's push to each hit that does not burst into fragments.
 */
import { type BaseBuff, HitBackBuff } from '../buffs';
import { BaseBullet } from './base-bullet';

/** Pushes back. */
export class JiTuiBullet extends BaseBullet {
  protected override createBuff(): BaseBuff {
    return new HitBackBuff(this.cfg.push);
  }
}
