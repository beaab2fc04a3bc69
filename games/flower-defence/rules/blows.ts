import type { Random } from '#engine/seams/random';
import type { Buffs } from '../player/buffs';
import type { PlantsConfigRow } from '../tables/rows';
import { type Enemy, EnumHitType } from './enemy';

interface Blow {
  readonly type?: EnumHitType;
  /** A battery makes more or less of what its plant deals. */
  readonly factor?: number;
}

/** What a plant's shot does to a zombie. Each effect has its own chance; cards help bullets, but no battery. */
export function strike(
  { buffs, engine: { random } }: { readonly buffs: Buffs; readonly engine: { readonly random: Random } },
  enemy: Enemy,
  {
    Atk,
    Crit = 0,
    CritMultiply = 1,
    SlowChance = 0,
    SlowPer = 0,
    SlowTime = 0,
    StunChance = 0,
    StunTime = 0,
  }: PlantsConfigRow,
  { type = EnumHitType.Normal, factor = 1 }: Blow = {},
): void {
  const happens = (chance: number, more: () => number): boolean =>
    chance > 0 && random() < chance * (1 + (type === EnumHitType.Normal ? more() : 0));
  if (happens(SlowChance, buffs.getSlowChanceIncreases)) {
    // A speed of 0 counts as frozen.
    if (SlowPer === 0) enemy.SetFrozenBuff(SlowTime);
    else enemy.SetSlowBuff(SlowTime, SlowPer);
  }
  if (happens(StunChance, buffs.getStunChanceIncreases)) enemy.SetStunBuff(StunTime);
  const isCrit = happens(Crit, buffs.getCritChanceIncreases);
  if (isCrit) enemy.SetCrit();
  const damage = Atk * (1 + buffs.getAtkIncreases()) * (isCrit ? CritMultiply : 1) * factor;
  enemy.reduceHp(Math.floor(damage), isCrit, type);
}
