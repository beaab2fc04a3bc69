/*
 * Builds the objects through which the battle can be driven from outside. Rules and view are
 * separate objects, and `together` joins them so that one name finds its member in whichever of
 * them has it. Where several have the same name the earlier object answers, so the small adapters
 * stand first. They fit the calls to what the rules expect, mostly by dropping a map argument.
 */
import { together } from '#kit/dormant/together';
import type { Enemy } from '../rules/enemies/enemy';
import type { GameManager } from '../rules/game-manager';
import { Pet } from '../rules/pet/pet';
import type { OutUnit } from '../rules/waves/out-unit';
import { totalStageLoop } from '../rules/waves/stage-rules';
import type { BattleView } from '../view/battle-view';
import { ParticleEmitter } from '../view/particle-emitter';
import { enemiesOf } from './tables-by-name';
import { named } from './try-by-name';

/** The battle as `window.drive` shows it: classes by name, and on each all that belongs to it. */
export function battleByName(
  game: GameManager,
  { scene, ground: groundView, hero: heroNode }: BattleView,
): Readonly<Record<string, unknown>> {
  const { hero, steering, heroGun, bullets, skills, ground, outcome, enemies, enemyBullets } = game;
  const { engine } = scene;
  const instance = together(
    {
      // The rules count in seconds and the engine in milliseconds: a frame of 16 ms gives 0.016.
      onUpdate: (dt = engine.lastMs / 1000) => game.onUpdate(dt),
      /** What carries all figures. Inside the rules the table of grounds has this name. */
      get map() {
        return scene.map;
      },
      get currAniIdx() {
        return hero.role.clip.name;
      },
      // The hearts on screen don't know the hero's hp, so it is handed over with each call.
      initHeart: () => heroNode.hearts.build(hero.hp),
      refreshHeart: (burst = false) => heroNode.hearts.refresh(hero.hp, burst),
      showFeeTry: () => named(game.showFeeTry()),
      onDead: () => outcome.onFinish(false),
    },
    game,
    hero,
    steering,
    heroGun,
    bullets,
    skills,
    skills.bombs,
    ground,
    outcome,
    scene,
    groundView,
    heroNode.gun,
    heroNode.hearts,
    heroNode,
  );
  type Map = typeof scene.map;
  // Members of `instance` can be reached on GameManager directly too, so `GameManager.gameStatus`
  // and `GameManager.instance.gameStatus` are the same value.
  return {
    GameManager: together({ instance, totalStageLoop }, instance),
    EnemyOutManager: together({ isAllDead: (unit: OutUnit) => unit.isAllDead() }, game.enemyOutManager),
    Enemy: together(
      {
        GAME_MGR: instance,
        // Both bounds are indexes: five records give 0 to 4. The list must not be empty, or there
        // is no record to take an id from.
        createRandomEnemy() {
          const records = enemiesOf(game.tables.enemy, true);
          enemies.createAutoEnemy(records[game.randomInteger(0, records.length - 1)]!.id);
        },
        // Callers give the map second; it is left out here, or it would land in the place of x.
        createEnemy: (id: number, _map: Map, x: number, y: number, isKeyEnemy?: boolean, isBoss?: boolean) =>
          enemies.createEnemy(id, x, y, isKeyEnemy, isBoss),
        showGoUpEnemy: (enemy: Enemy) => scene.showGoUpEnemy(enemy),
      },
      enemies,
    ),
    EnemyBullet: together(
      {
        createEnemyBullet: (enemy: Enemy, _map: Map, x: number, y: number, targetX: number, targetY: number) =>
          enemyBullets.createEnemyBullet(enemy, x, y, targetX, targetY),
      },
      enemyBullets,
    ),
    Pet: {
      // The id has to be in the table of pets.
      createPet: (id: number, _map: Map, x: number, y: number) => new Pet(game, game.tables.pet.getConfig(id)!, x, y),
    },
    ParticleEmitter: {
      create: (owner: Map, res: string, root: Map, zIndex: number) =>
        ParticleEmitter.create(engine, owner, res, root, zIndex),
    },
  };
}
