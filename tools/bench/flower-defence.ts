import type { FlowerDefence } from '../../games/flower-defence/flower-defence';
import type { Load } from './load';

/** A full garden on the tenth level, and money for a thousand more plants. */
const plantMapData = Array.from({ length: 14 }, (_, index) => ({ index, isLock: false, level: index + 3, type: 0 }));
// He has signed in today: no window greets him.
const seen = { guide: 5, hamsetGuide: 1, lastAwardTime: Date.now() };
const playerData = { coinAmount: 1e15, maxPlantLevel: 16, ...seen };
const save = { levelData: { level: 10, plantMapData }, playerData };

/**
 * First the longest wave, in which nobody falls or arrives, and all plants are in a frenzy; then it rains red packets.
 * Milliseconds for each drawn frame.
 */
async function timeFrames(frames: number): Promise<number[]> {
  const { engine, game, step } = window.drive!;
  const { enemies, plants, windows } = game.game as FlowerDefence;
  const times: number[] = [];
  while (enemies.CurWave < 4) {
    for (let wait = 0; wait < 60; wait++) engine.step();
    for (const enemy of [...enemies.EnemyList]) enemy.reduceHp(1e30);
  }
  for (let i = -2000; i < frames; i++) {
    if (i === -60) plants.startViolent();
    for (const enemy of enemies.EnemyList) {
      // The best plants would kill at a blow.
      Object.assign(enemy, { TotalHp: 1e30, CurHp: 1e30 });
      if (enemy.mapIndex === 4 && enemy.y < 400) Object.assign(enemy, { x: -60, y: 800, mapIndex: 1 });
    }
    if (i === frames / 2) {
      windows.showWindow('WinFallRed');
      for (let wait = 0; wait < 400; wait++) engine.step();
    }
    if (i < 0) engine.step();
    else {
      await new Promise(requestAnimationFrame);
      const start = performance.now();
      step();
      times.push(performance.now() - start);
    }
  }
  return times;
}

/** What the battle shows, many times, and all windows. */
function openEverything(): void {
  const { engine, game, step } = window.drive!;
  const { bossResult, windows } = game.game as FlowerDefence;
  for (let i = 0; i < 100; i++) {
    windows.showWindow('WinShowBoss');
    windows.showWindow('winFinishTurn', { index: i % 2 === 0 ? 0 : 1 });
    bossResult.show({ success: true, amount: 100 });
    for (let wait = 0; wait < 200; wait++) engine.step();
    bossResult.collect();
    step();
  }
  const { view } = game as unknown as { view: { getWindow(name: string): { Hide(): void } | undefined } };
  const names = [
    'WinSpinTable',
    'WinSign',
    'WinLevelReward',
    'WinLottery',
    'WinWelfare',
    'WinRed',
    'WinExtractRed',
    'WinRedDividend',
    'WinCollect',
    'WinChallengeBoss',
    'WinShop',
    'WinMission',
    'WinHandbook',
    'WinBuff',
  ] as const;
  for (const name of names) {
    windows.showWindow(name);
    for (let i = 0; i < 40; i++) engine.step();
    step();
    view.getWindow(name)?.Hide();
    for (let i = 0; i < 30; i++) engine.step();
  }
}

/** Buys, carries and throws away. Now and then it is drawn. */
function playMinute(): void {
  const { engine, game, step } = window.drive!;
  const { touches, stage, random } = engine;
  const { board, buying } = game.game as FlowerDefence;
  for (let i = 1; i <= 3600; i++) {
    if (i % 60 === 0) buying.buy();
    if (i % 20 === 0) {
      const { pos } = board.plantMap[Math.floor(14 * random())]!;
      touches.report({ kind: 'down', id: 1, x: pos.x, y: pos.y + board.move_y - 36 });
      touches.report({ kind: 'move', id: 1, x: stage.width / 2, y: stage.height - 50 });
    }
    if (i % 20 === 10) {
      const isThrown = i % 60 === 10;
      const { pos } = board.plantMap[Math.floor(14 * random())]!;
      const place = isThrown
        ? { x: stage.width / 2, y: stage.height - 50 }
        : { x: pos.x, y: pos.y + board.move_y - 36 };
      touches.report({ kind: 'up', id: 1, ...place });
    }
    if (i % 600 === 0) step();
    else engine.step();
  }
}

export const load: Load = {
  saved: { GAMEDATA: JSON.stringify(save) },
  busiest: 'wave 10-4 in a frenzy, rain',
  timeFrames,
  openEverything,
  playMinute,
};
