import type { PlantMerge } from '../plant-merge';
import type { BaseBuff, DefenseBuff } from '../rules/battle/buffs';
import type { BaseMonster, Collider } from '../rules/battle/monsters/base-monster';
import { BuffType } from '../shell/constant';

export interface Hit {
  readonly monster: BaseMonster;
  readonly collider: Collider | undefined;
  readonly damage: number;
  readonly buff?: BaseBuff;
  readonly bianyiBuff?: BaseBuff;
}

const kindOf = (thing: object): unknown => Object.getPrototypeOf(thing);

/**
 * What the battle's parts otherwise tell each other directly goes by events from now on: others can hear it, and send
 * the same.
 */
export function joinBattleEvents({ gameControl, messages }: PlantMerge): void {
  const send = messages.dispatch.bind(messages) as (name: string, data: unknown) => void;
  const hear = <T>(name: string, act: (data: T) => void) => messages.addListener(name as never, act, gameControl);

  const shield = gameControl.addBuffMonster.bind(gameControl);
  hear<readonly DefenseBuff[]>('monster_addbuff', shield);
  gameControl.addBuffMonster = (shields) => send('monster_addbuff', shields);

  const change = gameControl.addBuffAllMonster.bind(gameControl);
  // Each monster gets one of its own. Only ice and meteors come over all of them.
  hear<BaseBuff>('allmonster_addbuff', (buff) => {
    if (buff.type !== BuffType.Ice && buff.type !== BuffType.YunShi) return;
    change(() => Object.assign(Object.create(kindOf(buff) as object), buff));
  });
  gameControl.addBuffAllMonster = (make) => send('allmonster_addbuff', make());

  const create = gameControl.createMonster.bind(gameControl);
  hear<Hit>('monster_behit_event', ({ monster, collider, damage, buff, bianyiBuff }) =>
    (kindOf(monster) as BaseMonster).beHit.call(monster, collider, damage, buff, bianyiBuff),
  );
  gameControl.createMonster = (...birth) => {
    const monster = create(...birth);
    if (!monster) return undefined;
    const beHit = monster.beHit.bind(monster);
    monster.beHit = (collider, damage, buff, bianyiBuff) => {
      // Only bullets meet a collider. A blast hits directly.
      if (collider) send('monster_behit_event', { monster, collider, damage, buff, bianyiBuff } satisfies Hit);
      else beHit(collider, damage, buff, bianyiBuff);
    };
    return monster;
  };
}
