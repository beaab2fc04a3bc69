import type { FlowerDefence } from '../../games/flower-defence/flower-defence';
import type { Load } from './load';

/** A full garden on the tenth level, and money for a thousand more plants. */
const plantMapData = Array.from({ length: 14 }, (_, index) => ({ index, isLock: false, level: index + 3, type: 0 }));
// Signed in today: no window opens by itself.
const seen = { guide: 5, hamsetGuide: 1, lastAwardTime: Date.now() };
const playerData = { coinAmount: 1e15, maxPlantLevel: 16, ...seen };
const save = { levelData: { level: 10, plantMapData }, playerData };

/**
 * First the longest wave, in which no zombie falls or arrives, and all plants are in a frenzy; then it rains red
 * packets.
 */
function timeFrames(frames: number): Promise<number[]> {
  const { enemies, plants, windows } = window.drive!.game.game as FlowerDefence;
  const { wait, timeFrames } = window.bench!;
  while (enemies.CurWave < 4) {
    wait(60);
    for (const enemy of [...enemies.EnemyList]) enemy.reduceHp(1e30);
  }
  return timeFrames(frames, 2000, (i) => {
    if (i === -60) plants.startViolent();
    for (const enemy of enemies.EnemyList) {
      // The best plants would kill at a blow.
      Object.assign(enemy, { TotalHp: 1e30, CurHp: 1e30 });
      if (enemy.mapIndex === 4 && enemy.y < 400) Object.assign(enemy, { x: -60, y: 800, mapIndex: 1 });
    }
    if (i === frames / 2) {
      windows.showWindow('WinFallRed');
      wait(400);
    }
  });
}

/** What the battle shows, many times, and all windows. */
function openEverything(): void {
  const { game, step } = window.drive!;
  const { wait } = window.bench!;
  const { bossResult, windows } = game.game as FlowerDefence;
  for (let i = 0; i < 100; i++) {
    windows.showWindow('WinShowBoss');
    windows.showWindow('winFinishTurn', { index: i % 2 === 0 ? 0 : 1 });
    bossResult.show({ success: true, amount: 100 });
    wait(200);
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
    wait(40);
    step();
    view.getWindow(name)?.Hide();
    wait(30);
  }
}

/** Buys, carries and throws away. */
function playMinute(): void {
  const { engine, game } = window.drive!;
  const { touches, stage, random } = engine;
  const { board, buying } = game.game as FlowerDefence;
  window.bench!.playMinute((i) => {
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
  });
}

export const load: Load = {
  saved: { GAMEDATA: JSON.stringify(save) },
  busiest: 'wave 10-4 in a frenzy, rain',
  timeFrames,
  openEverything,
  playMinute,
};
