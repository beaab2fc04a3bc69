/*
 * Tests of the main page as a player meets it: a page is opened on a saved state, the game is
 * changed or a control is tapped, the engine is stepped by hand, and then the drive looks up by
 * name what is on the stage. A lookup gives null for what is absent or hidden, so null stands for
 * "not shown" throughout. Time passes by steps, so the step counts decide what has already
 * happened. The page, game and storage are made anew for each test.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { openedPage, page } from '../../testing/opened-page';
import { type Given, saved } from '../../testing/stepped-game';
import type { ViewMgr } from '../view-mgr';

const opened = (given: Given) => openedPage({ storage: new MemoryStorage(saved(given)) });

it('names the wave, and lets its bud bloom; the boss has none', async () => {
  const { engine, game } = await opened({ level: 3 });
  // The bar redraws only on the event, so the level and both counts have to be set before it is
  // sent.
  const wave = (level: number, current: number, total: number): void => {
    game.gameMgr.data.levelData.level = level;
    Object.assign(game.enemies, { CurWave: current, TotalWave: total });
    game.events.event('GAME_START_NEWWAVE');
  };
  wave(3, 2, 3);
  expect(engine.drive.find('label_cur')?.text).toBe('3-2');
  // True is a bud in bloom, false a closed one, null a bud that the bar in use does not have.
  // Three waves give two buds, hence two nulls at the end; in the fifth wave of five all four buds
  // are closed.
  const shown = (): (boolean | null)[] =>
    [0, 1, 2, 3].map((i) => {
      const cell = engine.drive.find(`level_item_${i}`);
      return cell && engine.drive.find(`level_item_${i}/bg_2`) !== null;
    });
  expect(shown()).toEqual([false, true, null, null]);
  wave(6, 1, 4);
  expect(shown()).toEqual([true, false, false, null]);
  wave(10, 5, 5);
  expect(shown()).toEqual([false, false, false, false]);
});

it('flies the icon of what has opened, and names the next', async () => {
  const { engine, game } = await opened({ level: 1 });
  const { drive } = engine;
  const sign = (): string | undefined => drive.find('unlock_Tips')?.text.replaceAll('\n', '');
  expect([sign(), drive.find('unlock_tips_icon')]).toEqual(['第2关解锁', null]);
  game.gameMgr.SetLevel(2);
  game.functions.onUnlockTesting();
  drive.step(150);
  drive.tap('btn_know');
  drive.step();
  expect([sign(), drive.find('unlock_tips_icon')]).toEqual(['第4关解锁', expect.anything()]);
  drive.step(20);
  const { board } = game;
  // It has to be looked up during the flight: the icon is hidden when it lands, and the second
  // lookup then gives null.
  const way = drive.find('unlock_tips_icon')!;
  drive.step(20);
  expect([way.y < 1200 + board.move_y, drive.find('unlock_tips_icon')]).toEqual([true, null]);
});

it('turns off music and all sounds at once, and the next start is loud again', async () => {
  const storage = new MemoryStorage(saved({}));
  const { engine, game } = await openedPage({ storage });
  const { drive, sound } = engine;
  drive.step(30);
  expect(sound.track).toBe('bgm');
  // A sound already running shows that the switch also ends what plays, while the later call shows
  // that nothing new begins.
  const lasting = sound.play('bgm')!;
  drive.tap('btn_Set');
  drive.step(30);
  drive.tap('btn_Sound');
  drive.step(3);
  expect([sound.track, lasting.over, sound.play('merge')]).toEqual([undefined, true, undefined]);
  // A window folds the panel.
  game.events.event('UI_SHOWWINDOW', 'WinShop');
  expect(drive.find('btn_Sound')).toBeNull();
  // The second page starts from a copy of what the first one stored, so a silence that had been
  // saved would show here.
  const again = await openedPage({ storage: storage.copy() });
  again.engine.step();
  expect([again.engine.sound.track, again.engine.sound.effectsOn]).toEqual(['bgm', true]);
});

it('offers the zombie with the treasure soon after the fourth level is reached', async () => {
  const { engine, game } = await opened({ level: 3 });
  const { drive } = engine;
  game.gameMgr.PassLevel();
  // The offer is due between 170 and 190 steps after the level is passed. Both sides are checked,
  // so a change to the delay breaks this test.
  drive.step(170);
  expect(drive.find('btn_immediately')).toBeNull();
  drive.step(20);
  expect(drive.find('btn_immediately')).not.toBeNull();
  // Declined, it comes back with the next level.
  drive.step(30);
  expect(drive.tap('leave')).toBe(true);
  drive.step(2);
  const isOffered = (): boolean => {
    game.events.event('GAME_TREASURE_TIPS', 1);
    return drive.find('btn_immediately') !== null;
  };
  // Asked before the next level is passed, for a sign that was declined stays away until then.
  // Asked inside the array below, both answers would come from after the level.
  const before = isOffered();
  game.gameMgr.PassLevel();
  expect([before, isOffered()]).toEqual([false, true]);
});

it('takes a hint away as soon as a finger touches anything', async () => {
  const { engine, game } = await opened({ plants: { 3: 2, 7: 2 } });
  const { drive, touches } = engine;
  const isShown = () => [game.hints.hint !== null, drive.find('hand') !== null];
  drive.step(310);
  expect(isShown()).toEqual([true, true]);
  // The touch goes straight to the touch input at a bare point, so no control has to lie under the
  // finger.
  touches.report({ kind: 'down', id: 1, x: 20, y: 700 });
  drive.step();
  expect(isShown()).toEqual([false, false]);
});

it('shows a hint where the plants are, also when the phone is turned meanwhile', async () => {
  const { engine, game } = await opened({ plants: { 3: 2, 7: 2 } });
  const { drive, stage } = engine;
  drive.step(310);
  // Each stage height shifts the board differently. The hand stands on the stage, so the board's
  // shift is taken off before both places are compared.
  const places = [1500, 1280].map((height) => {
    stage.fit(720, height);
    drive.step(2);
    return drive.find('hand')!.y - game.board.move_y;
  });
  expect(places[0]).toBeCloseTo(places[1]!);
});

it('keeps clear of a status bar, and tells the host while nothing lies over the board', async () => {
  const beside: boolean[] = [];
  const top = async (info: object) => {
    // The page is made but not yet started, so the host's answers are in place when the start
    // runs.
    const { engine, page: opened } = page({ storage: new MemoryStorage(saved({ level: 3 })) });
    const { game } = opened;
    Object.assign(game.common.platform.host, {
      getSystemInfoSync: () => info,
      showBlockMainAd: (show: boolean) => beside.push(show),
    });
    await opened.start();
    engine.drive.step(2);
    const places = ['label_gold', 'label_cur', 'btn_plantred'].map((name) => engine.drive.find(name)!.y);
    // Calls made during the start are dropped. What is left is one false for the opened window and
    // one true once all are hidden, and the check at the end sees those of the second run.
    beside.length = 0;
    game.windows.showWindow('WinShop');
    (game.windows as ViewMgr).hideAllShowingWindow();
    return places;
  };
  const plain = await top({});
  const tall = await top({ statusBarHeight: 44, screenHeight: 2340, screenWidth: 1080 });
  expect(tall.map((y, index) => Math.round(y - plain[index]!))).toEqual([60, 60, 60]);
  expect(beside).toEqual([false, true]);
});

it('shows what a boss has brought once no other window is open, and pays it all the same', async () => {
  const { engine, game } = await opened({ level: 3 });
  const { drive } = engine;
  const coins = game.player.Coin;
  const view = game.windows as ViewMgr;
  const isShown = (): boolean => view.isWindowShow('winFinishBoss');
  // The result comes while another window is open, and 60 steps later it must still be waiting.
  const win = (): void => {
    view.showWindow('WinMission');
    game.bossResult.show({ success: false, amount: 100 });
    drive.step(60);
    expect(isShown()).toBe(false);
  };
  win();
  // In the first round the other window is closed, so the result appears, goes by itself and pays
  // 100.
  view.getWindow('WinMission')!.Hide();
  drive.step(30);
  expect(isShown()).toBe(true);
  drive.step(240);
  expect([isShown(), game.player.Coin]).toEqual([false, coins + 100]);
  // In the second round the other window stays open. The result is never seen, yet after 300 steps
  // the purse has the second 100.
  win();
  drive.step(300);
  expect([isShown(), game.player.Coin]).toEqual([false, coins + 200]);
});

it('names the price of the plant that the buy button sells next', async () => {
  const player = { maxPlantLevel: 9, plantsCount: { 2: 10 }, coinAmount: 1e5 };
  const { engine, game } = await opened({ level: 8, player });
  const { drive } = engine;
  const price = (): string | undefined => drive.find('btn_BuyPlant')?.text;
  // Read before the tap, since one purchase changes both the level on sale and its price.
  const before = [game.buying.level, price()];
  drive.tap('btn_BuyPlant');
  drive.step();
  expect([...before, game.buying.level, price()]).toEqual([2, '购买 2.5K', 3, '购买 5.2K']);
});

it('lights the lottery once a boss has brought a ticket', async () => {
  const { engine, game } = await opened({ level: 3, player: { lotterySignCount: 7 } });
  const { drive } = engine;
  const isLit = (): boolean => {
    drive.tap('btn_More');
    drive.step(30);
    return drive.find('btn_phone/n0/n7') !== null;
  };
  const before = isLit();
  // The signal alone stands for the fallen boss, so no fight has to be played out.
  game.enemies.bossFell.send(100);
  drive.step(360);
  expect([before, isLit()]).toEqual([false, true]);
});
