import type { Engine } from '#engine/engine';
import type { PlantMerge } from '../plant-merge';
import type { MonsterNode } from '../view/monster-node';

/** Where a monster is that isn't on the field. */
const FAR_UP = -999;

/** Callers from outside also ask a monster itself for what its row, the field and the screen know of it. */
export function nameMonsters({ gameControl }: PlantMerge, screen?: Engine): void {
  const nodes = () => (screen?.stage.root.getChildrenByLabel('monster', true) ?? []) as MonsterNode[];
  const create = gameControl.createMonster.bind(gameControl);
  gameControl.createMonster = (...birth) => {
    const monster = create(...birth);
    if (!monster) return undefined;
    const owner = () => nodes().find((node) => node.monster === monster);
    return Object.defineProperties(monster, {
      Owner: { get: owner },
      parent: { get: () => owner()?.parent },
      type: { value: monster.cfg.type },
      moveSpeed: { value: monster.cfg.speed },
      active: { get: () => !monster.isDead },
      globleY: { get: () => (gameControl.monsterList.includes(monster) ? monster.y : FAR_UP) },
    });
  };
}
