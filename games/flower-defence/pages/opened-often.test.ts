import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { openedPage } from '../testing/opened-page';
import { saved } from '../testing/stepped-game';
import type { ViewMgr } from './view-mgr';
import type { WindowName } from './windows';

const TIMES = Number(process.env.OPENINGS ?? 20);

it('leaves nothing running behind windows, however often they open', async () => {
  const rich = { maxPlantLevel: 12, coinAmount: 1e9, gemAmount: 1e6 };
  const storage = new MemoryStorage(saved({ player: rich, level: 9, plants: { 1: 8 } }));
  const { engine, errors, game } = await openedPage({ storage });
  const { board, gameMgr } = game;
  gameMgr.IsPause = true;
  const fromPlant = board.plantMap[1]!.plant!;
  const windows: readonly (readonly [WindowName, unknown?])[] = [
    ['WinGetReward', { type: 'gold', count: 5 }],
    ['WinGetDoubleReword', { type: 'diamond', count: 5 }],
    ['WinGetNewPlant', { level: 5, type: 1 }],
    ['WinSuperLevelUp', { fromPlant, toLevel: 10, configId: 1 }],
    ['WinGetLuckyCoins'],
    ['WinExchangeGold'],
    ['WinLuckyBox', fromPlant],
    ['winAirDrop'],
    ['WinBuff'],
    ['WinHamsetReward', { amount: 3 }],
    ['WinTimeReward', { amount: 3, time: 3 }],
    ['WinShop'],
    ['WinMission'],
    ['WinHandbook'],
    ['WinNotice'],
    ['WinFunctionUnlock'],
  ];
  const view = game.windows as ViewMgr;
  const running = (): number[] => [engine.timers.count, engine.tweens.count, engine.animations.count];
  for (const [name, param] of windows) {
    const open = (times: number): number[] => {
      for (let i = 0; i < times; i++) {
        (view.showWindow as (name: WindowName, param?: unknown) => void)(name, param);
        engine.drive.step(3);
        view.getWindow(name)!.Hide();
        engine.drive.step(1);
      }
      // Coins fly for a while.
      engine.drive.step(150);
      return running();
    };
    const before = open(1);
    const after = open(TIMES);
    // The garden itself has a few more or less.
    const more = after.map((count, index) => Math.max(0, count - before[index]! - 5));
    expect([name, ...more]).toEqual([name, 0, 0, 0]);
    expect(view.isCovered, name).toBe(false);
  }
  expect(errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);
});
