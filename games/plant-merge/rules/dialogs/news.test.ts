/*
 * Plays a battle in steps of 500 ms and checks which dialogs the news open, and when. Each opened
 * dialog is noted by its short name, stays for 500 ms and is closed again.
 */
import { expect, it } from 'vitest';
import { battle } from '../../testing/battle';

it('news wait for a free hand and some play, the newest of each kind of plant, and only what is still true', () => {
  const { game, stepped } = battle(8, { 1: 10101 });
  const { confings, gameControl, layers, messages, news } = game;
  const opened: string[] = [];
  layers.opened.on(opened, (dialog) => {
    opened.push(dialog.path.slice('dialog/'.length, -'.scene'.length));
    stepped.run(500);
    dialog.close();
  });
  const play = (ms: number): string => {
    opened.length = 0;
    // No monster reaches the fence meanwhile.
    for (let left = ms; left > 0; left -= 500) {
      for (const monster of gameControl.monsterList) monster.y = 0;
      stepped.run(500);
    }
    return opened.join();
  };
  play(12_000);
  game.grid.isMoving = true;
  news.tell('dialog/PlantBianyi.scene', [[1, 2]], { isDue: () => false });
  for (const id of [10102, 10103, 10202]) messages.dispatch('hehceng_new_plant', confings.getPlantById(id)!);
  expect(play(2000)).toBe('');
  game.grid.isMoving = false;
  news.tell('dialog/UnlockMonster.scene', [confings.tuJianCfg[3]!]);
  // Told last but ranked above the plants, so it comes first.
  expect(play(1000)).toBe('UnlockMonster');
  // Still within the ten seconds between two news.
  expect(play(8000)).toBe('');
  expect(play(3000)).toBe('UnlockPlant');
  // Three plants were told but only two dialogs come: a newer plant replaced an older one of its
  // kind.
  expect(play(25_000)).toBe('UnlockPlant');
});
