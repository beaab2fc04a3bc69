import { expect, it } from 'vitest';
import type { FreeGoldDialog } from '../rules/dialogs/free-gold-dialog';
import { battle } from '../testing/battle';
import { classesOf } from './classes';

it('reads, writes and calls every part of the game by its name', () => {
  const { stepped, game, dialog } = battle(8, {}, { videos: true });
  const { GameControl, GameData, LayerRoot, StringUtil } = classesOf(game) as {
    GameControl: { currTurn: number; monsters: unknown[]; fuhuo(): void };
    GameData: { gold: number; loginDay: number; turnRelifeCount: number; hasEmptySlot(): boolean };
    LayerRoot: { openScene(path: string, closeOthers?: boolean, parameter?: unknown): void };
    StringUtil: { decimalFormat(amount: number): string };
  };
  GameControl.fuhuo();
  expect([GameControl.currTurn, GameControl.monsters, game.gameData.turnRelifeCount]).toEqual([1, [], 1]);
  Object.assign(GameData, { gold: 20, loginDay: 3, turnRelifeCount: 0 });
  expect([`${game.gameData.gold}`, game.gameData.turnRelifeCount, GameData.hasEmptySlot()]).toEqual(['20', 0, true]);
  expect(game.gameData.userData.loginDay).toBe(3);
  LayerRoot.openScene('');
  LayerRoot.openScene('dialog/FreeGold.scene', false);
  stepped.step();
  expect([game.layers.dialogs.length, dialog<FreeGoldDialog>().timesLeft]).toEqual([1, 10]);
  expect(StringUtil.decimalFormat(86499)).toBe('86.4K');
});
