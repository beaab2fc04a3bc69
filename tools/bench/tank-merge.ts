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

/** All zombies are hurt, and none dies. Those that reach the deck leave, or all would be swept away. */
function timeFrames(frames: number): Promise<number[]> {
  const { field } = window.drive!.game.game as TankMerge;
  const { waves } = field;
  return window.bench!.timeFrames(frames, 3600, () => {
    for (const zombie of [...waves._enemys]) {
      zombie.hp = zombie.hpMax / 2;
      if (zombie.y < field.deckY - 5) continue;
      waves.RemoveEnemy(zombie);
      zombie.isDead = true;
      zombie.Release2Pool();
    }
  });
}

/** Every page that there is, many times. */
function openEverything(): void {
  const { game, step, tap } = window.drive!;
  const { wait } = window.bench!;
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
    wait(30);
    step();
    for (const button of ['btnClose', 'btnCANCEL', 'btnOK']) tap(button);
    wait(30);
  }
}

/**
 * Each minute ends alike, with a quarter without taps and zombies: zombies and pages that happen to be there weigh more
 * than anything that could be left behind.
 */
function playMinute(): void {
  const { game } = window.drive!;
  const { playMinute, tapAnywhere } = window.bench!;
  const { waves } = (game.game as TankMerge).field;
  const screens = game.Screens as Screens;
  waves._doUpdateEnemys = true;
  playMinute((i) => {
    if (i % 20 === 0 && i < 2700) tapAnywhere();
    if (i % 900 === 0) for (const page of screens.in('dialog')) screens.drop(page);
    if (i === 2700) waves.sweep();
  });
}

export const load: Load = {
  saved: { Quimb_Save100: JSON.stringify(record) },
  busiest: 'five plants of level 24 at double speed',
  timeFrames,
  openEverything,
  playMinute,
};
