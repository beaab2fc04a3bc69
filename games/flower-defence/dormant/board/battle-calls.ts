/*
 * Offers the battle's entity managers as three groups of plain calls, for plants, enemies and
 * bullets. Each group starts from the same list calls, bound to its own manager, and adds its own
 * ways of making things. Calls that make entities for the battle go on to the managers, while the
 * picture calls return figures that no manager is asked to hold.
 */
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { FlowerDefence } from '../../flower-defence';
import { hydrantKind } from '../../rules/battery';
import type { Enemy } from '../../rules/enemy';
import { EEnemyType } from '../../rules/enemy-mgr';
import type { Entity } from '../../rules/entity';
import type { EntityMgr } from '../../rules/entity-mgr';
import type { Plant } from '../../rules/plant';
import { EnumPot, Pot } from '../../rules/pot';
import type { EnemySpawnInfo } from '../../shell/events';
import { defs, GameDef } from '../../shell/game-def';
import { picturedPlant } from '../../view/plant-figure';

/**
 * Each group has an entry for all four names, whichever manager it is bound to. The lists are
 * fetched once, when the group is built.
 */
const LISTED = [defs.Enemy, defs.Enemy_Treasure, defs.Plant, defs.Bullet];

/** Entities are made anew each time: no pool waits for them. */
const listCalls = <E extends Entity>(entities: EntityMgr<E>) => ({
  EntityListInView: Object.fromEntries(LISTED.map((name) => [name, entities.GetListByType(name)])),
  // The second argument is ignored; it only keeps `notify` in third place for callers.
  RemoveEntityFromView: (entity: E, _isPooled = true, notify = true): void =>
    entities.RemoveEntityFromView(entity, notify),
  ReturnEntityToPoolAndDispose(_entity?: object): void {},
});

/**
 * Stops the figure it is given and returns that same one, not a copy.
 */
function still(figure: Figure): Figure {
  figure.head.rate = 0;
  return figure;
}

/** Plants, zombies and bullets as outside callers ask for them. Those for windows are only pictures. */
export function battleCalls(engine: Pick<Engine, 'animations'>, { bullets, enemies, plants }: FlowerDefence) {
  const kinds: readonly number[] = [EEnemyType.ordinary, EEnemyType.boss, EEnemyType.treasure];
  // Joined once into a single list, so every caller gets the same array and must not change it.
  const band = hydrantKind.sides.flat();
  return {
    plants: {
      ...listCalls(plants),
      // The pot counts only together with `hasPot`: a pot passed with false still gives a plant
      // without one.
      CreatePlantInViewByLevel: (level: number, hasPot = false, pot: EnumPot = EnumPot.NONE) =>
        plants.CreatePlantInViewByLevel(level, hasPot ? pot : EnumPot.NONE),
      GetAniPlant: (level: number) => picturedPlant(engine, level),
      GetStaticPlant: (level: number) => still(picturedPlant(engine, level)),
      GetPot: (type: EnumPot) => new Pot(type),
    },
    enemies: {
      ...listCalls(enemies),
      GetEnemy(id: number, info: EnemySpawnInfo, isBoss = false): Enemy {
        // Checked before the manager is asked, so an unlisted type makes no enemy.
        if (!kinds.includes(info.Type)) throw new Error(`No zombie is of type ${info.Type}`);
        return enemies.GetEnemy(id, info, isBoss);
      },
      GetAniEnemy(id: number, isStill = false): Figure {
        // The idle movement is started even for a still picture, which is then halted in it.
        const figure = engine.animations.figure(enemies.GetEmemyConfigByID(id)!.Skin).play('idle');
        return isStill ? still(figure) : figure;
      },
    },
    bullets: {
      ...listCalls(bullets),
      /** It begins at the plant's foot; its caller moves it to where it leaves the plant. */
      GetBullet: (from: Plant, to: Enemy) => bullets.GetBullet(from, to, from),
      GetBullet_Special1_PointList: () => band,
      GetBullet_Special2_PointList: () => GameDef.Bullet_Special2_List,
    },
  };
}
