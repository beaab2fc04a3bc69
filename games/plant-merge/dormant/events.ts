import type { PlantMerge } from '../plant-merge';
import type { BaseBuff, DefenseBuff } from '../rules/battle/buffs';
import type { BaseMonster, Collider } from '../rules/battle/monsters/base-monster';

interface Hit {
  readonly monster: BaseMonster;
  readonly collider: Collider | undefined;
  readonly damage: number;
  readonly buff?: BaseBuff;
  readonly bianyiBuff?: BaseBuff;
}

/** What the battle's parts tell each other directly, for callers that would rather send an event. */
const battleEvents = ({ gameControl }: PlantMerge) => ({
  monster_behit_event: ({ monster, collider, damage, buff, bianyiBuff }: Hit): void =>
    monster.beHit(collider, damage, buff, bianyiBuff),
  monster_addbuff: (shields: readonly DefenseBuff[]): void => gameControl.addBuffMonster(shields),
  /** Each monster gets one of its own. */
  allmonster_addbuff: (buff: BaseBuff): void =>
    gameControl.addBuffAllMonster(() => Object.assign(Object.create(Object.getPrototypeOf(buff)), buff)),
});

/** From now on they can be sent like all others. */
export function hearBattleEvents(game: PlantMerge): void {
  for (const [name, act] of Object.entries(battleEvents(game))) game.messages.addListener(name as never, act, game);
}
