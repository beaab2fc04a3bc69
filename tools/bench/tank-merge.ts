import type { Screens } from '../../engine/screens/screens';
import type { TankMerge } from '../../games/tank-merge/tank-merge';
import type { Load } from './load';

/** Five plants that shoot eight times a second, twice as fast, and a full bench. */
const record = {
  lv: 20,
  maxPlayerRank: 20,
  highestTank: 24,
  money: 1e12,
  star: 500,
  spdUpTick: 1e15,
  tanks: {
    0: 24,
    1: 24,
    2: 24,
    3: 24,
    4: 24,
    ...Object.fromEntries([5, 6, 7, 8, 9, 10, 11, 12, 13].map((s) => [s, s])),
  },
};

/**
 * Everybody is hurt, and nobody dies. Who reaches the deck leaves, or all would be swept away. Milliseconds for each drawn
 * frame.
 */
async function timeFrames(frames: number): Promise<number[]> {
  const { engine, game, step } = window.drive!;
  const { field } = game.game as TankMerge;
  const { waves } = field;
  const times: number[] = [];
  for (let i = -3600; i < frames; i++) {
    for (const zombie of [...waves._enemys]) {
      zombie.hp = zombie.hpMax / 2;
      if (zombie.y < field.deckY - 5) continue;
      waves.RemoveEnemy(zombie);
      zombie.isDead = true;
      zombie.Release2Pool();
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

/** Every page that there is, many times. */
function openEverything(): void {
  const { engine, game, step, tap } = window.drive!;
  const { field, ui } = game.game as TankMerge;
  for (let i = 0; i < 200; i++) {
    if (i % 4 === 0) ui.UIRank.Show();
    else if (i % 4 === 1) ui.UINewTank.Show(12);
    else if (i % 4 === 2) ui.UIPopDialog.ShowOKOnly('确定要降低段位吗?', null);
    else
      ui.UISellPopDialog.Show(
        field.tanks[5]!,
        () => {},
        () => {},
      );
    for (let wait = 0; wait < 30; wait++) engine.step();
    step();
    for (const button of ['btnClose', 'btnCANCEL', 'btnOK']) tap(button);
    for (let wait = 0; wait < 30; wait++) engine.step();
  }
}

/**
 * Now and then it is drawn. Each minute ends alike, with a quarter in which nobody taps and nobody comes: zombies and
 * pages that happen to be there weigh more than anything that could be left behind.
 */
function playMinute(): void {
  const { engine, game, step } = window.drive!;
  const { touches, stage, random } = engine;
  const { waves } = (game.game as TankMerge).field;
  const screens = game.Screens as Screens;
  waves._doUpdateEnemys = true;
  for (let i = 1; i <= 3600; i++) {
    if (i % 20 === 0 && i < 2700) {
      const place = { id: 1, x: stage.width * random(), y: stage.height * random() };
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'up', ...place });
    }
    if (i % 900 === 0) for (const page of screens.in('dialog')) screens.drop(page);
    if (i === 2700) waves.sweep();
    if (i % 600 === 0) step();
    else engine.step();
  }
}

export const load: Load = {
  saved: { Quimb_Save100: JSON.stringify(record) },
  busiest: 'five plants of level 24 at double speed',
  timeFrames,
  openEverything,
  playMinute,
};
