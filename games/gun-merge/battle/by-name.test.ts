/*
 * Checks that the objects found by name act on the running battle itself, for reading, writing and
 * calling.
 */
import { expect, it } from 'vitest';
import { emptyField } from '../testing/new-battle';
import { battleByName } from './by-name';

it('reads, writes and calls whatever belongs to the battle', () => {
  const game = emptyField();
  const { GameManager, Enemy } = battleByName(game) as {
    GameManager: { gameStatus: number; instance: { hp: number; map: unknown; onBeAttack(damage: number): void } };
    Enemy: { enemyArr: unknown[]; createEnemy(id: number, map: unknown, x: number, y: number): unknown };
  };
  const { instance } = GameManager;
  expect(GameManager.gameStatus).toBe(1);
  instance.hp = 2;
  instance.onBeAttack(1);
  // 2 written by name, less 1 damage, leaves 1 in the hero himself, so both steps reached the same
  // battle.
  expect(game.hero.hp).toBe(1);
  Enemy.createEnemy(22, instance.map, 100, 0);
  expect(Enemy.enemyArr).toHaveLength(1);
});
