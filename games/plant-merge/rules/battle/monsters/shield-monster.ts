/*
 * Turns the death of a monster into shields for the field, their strength taken from its full
 * health.
 */
import { DefenseBuff } from '../buffs';
import { BaseMonster } from './base-monster';

/** Leaves shields to others when it dies. */
export class ShieldMonster extends BaseMonster {
  override dead(): void {
    super.dead();
    const { shieldCount, shieldHP } = this.cfg;
    // Sized from `maxHp`, not from the health left: 200 and a `shieldHP` of 0.5 give shields of
    // 100.
    const shields = Array.from({ length: shieldCount }, () => new DefenseBuff(this.maxHp * shieldHP));
    this.game.gameControl.addBuffMonster(shields);
  }
}
