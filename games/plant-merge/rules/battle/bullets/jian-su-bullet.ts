/*
 * Gives a hit either a freeze or a slowdown, never both, as the row's frozen numbers decide.
 */
import { numbers } from '../../../tables/numbers';
import { type BaseBuff, IceBuff, MoveSpeedBuff } from '../buffs';
import { BaseBullet } from './base-bullet';

/** Slows, and sometimes freezes. */
export class JianSuBullet extends BaseBullet {
  protected override createBuff(): BaseBuff {
    const [factor = 0, seconds = 0, chance = 0, iceSeconds = 0] = numbers(this.cfg.frozen);
    // The chance is drawn anew for each hit; a row without one draws no random number.
    if (chance > 0 && this.game.engine.random() < chance) return new IceBuff(1, iceSeconds * 1000);
    return new MoveSpeedBuff(factor, seconds * 1000);
  }
}
