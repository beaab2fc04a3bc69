/*
 * Checks that the names given out by battleByName reach the running battle itself and not a copy
 * of it. Both tests build an empty field with its view, act through the names and then look at the
 * game's own objects.
 */
import { expect, it } from 'vitest';
import type { OutUnit } from '../rules/waves/out-unit';
import { emptyField } from '../testing/new-battle';
import { BattleView } from '../view/battle-view';
import { battleByName } from './battle-by-name';

it('reads, writes and calls whatever belongs to the battle', () => {
  const game = emptyField();
  const view = new BattleView(game.engine, game);
  const { GameManager, Enemy } = battleByName(game, view) as {
    GameManager: { gameStatus: number; instance: { hp: number; map: unknown; onBeAttack(damage: number): void } };
    Enemy: { enemyArr: unknown[]; createEnemy(id: number, map: unknown, x: number, y: number): unknown };
  };
  const { instance } = GameManager;
  expect(GameManager.gameStatus).toBe(1);
  instance.hp = 2;
  // The hit starts from the 2 hearts written through `instance`, so the 1 left proves that both
  // the write and the call arrived.
  instance.onBeAttack(1);
  expect(game.hero.hp).toBe(1);
  expect(instance.map).toBe(view.scene.map);
  // The map is passed as outside callers do; the enemy gets only 100 and 0 as its place.
  Enemy.createEnemy(22, instance.map, 100, 0);
  expect(Enemy.enemyArr).toHaveLength(1);
});

it('sends a group of its own, and lets the hero fall', () => {
  const game = emptyField();
  const { GameManager, EnemyOutManager } = battleByName(game, new BattleView(game.engine, game)) as {
    GameManager: {
      isFinish: boolean;
      instance: { onUpdate(): void; onDead(): void; showFeeTry(): Record<string, unknown> };
    };
    EnemyOutManager: { createOutUnit(): OutUnit; isAllDead(unit: OutUnit): boolean };
  };
  const unit = Object.assign(EnemyOutManager.createOutUnit(), { enemyIds: [22], enemyNum: 1 });
  // With no argument each turn lasts as long as the engine's last frame.
  for (let i = 0; i < 20; i++) GameManager.instance.onUpdate();
  expect(game.enemies.getEnemyCnt()).toBe(1);
  expect(EnemyOutManager.isAllDead(unit)).toBe(false);
  const offer = GameManager.instance.showFeeTry();
  expect([offer.show, offer.type_1, offer.type_4]).toEqual([true, 2, 1]);
  // Ends the battle as lost, whatever hearts are left.
  GameManager.instance.onDead();
  expect(GameManager.isFinish).toBe(true);
});
