import type { PlantMerge } from '../plant-merge';
import * as buffs from '../rules/battle/buffs';
import { BuffType } from '../shell/constant';

/** What a buff makes of a number: of a plant's gap, of a monster's pace. */
function calculate(this: buffs.BaseBuff, number: number): number {
  if (this.type === BuffType.AttackSpeed || this.type === BuffType.MoveSpeed) return number * this.value;
  return this.type === BuffType.HitBack || this.type === BuffType.Kill ? this.value : number;
}

/** A shield whose hit points can be set, but never below 0. */
class DefenseBuff extends buffs.DefenseBuff {
  constructor(hp: number) {
    super(hp);
    let left = hp;
    Object.defineProperty(this, 'defenseHp', {
      get: () => left,
      set: (next: number) => {
        left = Math.max(0, next);
      },
    });
  }

  override get hpprogress(): number {
    return Math.min(1, super.hpprogress);
  }
}

/** Poison whose shares have names of their own. */
class PoisoningBuff extends buffs.PoisoningBuff {
  get damgeBili(): number {
    return this.value;
  }

  get bossDamgeBili(): number {
    return this.bossValue;
  }
}

/** Buffs by kind, made from their numbers alone, and the clock that moves them. */
export function buffsByName({ buffs: manager, gameData }: PlantMerge) {
  Object.assign(buffs.BaseBuff.prototype, { calculate });
  return {
    ...buffs,
    AttackSpeedBuff: buffs.AttackSpeedBuff.bind(undefined, gameData),
    DefenseBuff,
    PoisoningBuff,
    BuffManager: {
      addBuff: (buff: buffs.BaseBuff) => manager.give({}, buff),
      removeBuff: (buff: buffs.BaseBuff) => manager.forget({ [buff.type]: buff }),
      updateLogic: (dt: number) => manager.updateLogic(dt),
    },
  };
}
