import type { BaseBuff, DefenseBuff } from '../battle/buffs';
import type { BaseMonster, Collider } from '../battle/monsters/base-monster';
import type { PlantMerge } from '../plant-merge';

interface Hit {
  readonly monster: BaseMonster;
  readonly collider: Collider | undefined;
  readonly damage: number;
  readonly buff?: BaseBuff;
  readonly bianyiBuff?: BaseBuff;
}

/** What the battle's parts tell each other directly, for whoever would rather send an event. */
export const battleEvents = ({ gameControl }: PlantMerge) => ({
  monster_behit_event: ({ monster, collider, damage, buff, bianyiBuff }: Hit): void =>
    monster.beHit(collider, damage, buff, bianyiBuff),
  monster_addbuff: (shields: readonly DefenseBuff[]): void => gameControl.addBuffMonster(shields),
  /** Everybody gets one of his own. */
  allmonster_addbuff: (make: () => BaseBuff): void => gameControl.addBuffAllMonster(make),
});
