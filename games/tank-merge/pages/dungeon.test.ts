/*
 * Plays boss fights through the opened page, by taps and counted steps, from a role that is saved
 * in memory beforehand. atHome writes that role and returns the game with two helpers: tap presses
 * a button and lets the page settle, and win runs a fight to its result and on until one can
 * leave. The tests then compare the role, the current fight and the pauses of field and time.
 */
import { expect, it, vi } from 'vitest';
import { Figure } from '#engine/figures/figure';
import { MemoryStorage } from '#engine/seams/storage';
import type { GD_Role } from '../player/gd-role';
import { openedPage } from '../testing/opened-page';
import { SteppedGame } from '../testing/stepped-game';

const five = { 0: 50, 1: 50, 2: 50, 3: 50, 4: 50 };

async function atHome(role: Partial<GD_Role> = {}) {
  // The given role is spread last and replaces whole entries, so a test that passes tanks gets
  // only those and none of the fifties.
  const storage = new MemoryStorage({
    Quimb_Save100: JSON.stringify({
      customData: { GameOnEnterGuide_Step: 99 },
      highestTank: 50,
      tanks: five,
      ...role,
    }),
  });
  const one = await openedPage({ storage });
  const { drive } = one.engine;
  drive.step(30);
  const tap = (name: string, steps = 30): void => {
    // A name that can't be tapped fails here, with the name as the message, rather than at some
    // later expectation.
    expect(drive.tap(name), name).toBe(true);
    drive.step(steps);
  };
  const win = (): void => {
    // Looks for a result once a second and gives up after 60 seconds, so a fight that never ends
    // can't hang the test.
    for (let step = 0; step < 3600 && !one.game.dungeons.fight?.result; step += 60) drive.step(60);
    // The fallen lie for two seconds; the way out comes after two more.
    drive.step(300);
  };
  return { ...one, drive, storage, tap, win };
}

it('leads a new player through the gate to the first boss and home again', async () => {
  const { drive, engine, errors, game, page, portal, storage, tap, win } = await atHome();
  const { data, dungeons, field } = game;
  const { star } = data.role;
  tap('btnDungeon');
  const locks = engine.stage.root.getChildrenByLabel('imgLock', true).map(({ visible }) => visible);
  // Only the first level is open to a new player, which is why choosing level 2 starts no fight.
  expect(locks).toEqual(locks.map((_, index) => index > 0));
  dungeons.choose(2);
  expect(dungeons.fight).toBeUndefined();
  dungeons.choose(1);
  drive.step(30);
  // There is no way out yet.
  expect(drive.find('btnClose')).toBeNull();
  tap('btnVideo');
  portal.answer();
  portal.answer();
  drive.step(90);
  // During a fight the field stands still while the game's time runs on.
  expect([dungeons.fight?.battle.dungeonSD?.lvId, field.pause, game.time._pause]).toEqual([1, true, false]);
  win();
  expect([data.role.currentDungeonId, drive.find('btnVideo')?.text]).toEqual([2, '三倍领取']);
  // A player who closes the page now has the plain diamonds at the next start.
  page.hide();
  // A second game starts from a copy of the storage, so the open page keeps its own state and can
  // still triple the reward.
  const { role } = new SteppedGame({ storage: storage.copy() }).game.data;
  expect([role.currentDungeonId, role.star - star]).toEqual([2, 15]);
  page.comeBack();
  tap('btnVideo');
  portal.answer();
  drive.step(90);
  expect([dungeons.fight, drive.find('btnBack') !== null, game.time._pause]).toEqual([undefined, true, true]);
  // The diamonds take off once the battle goes on.
  tap('btnBack', 300);
  // Three times the plain 15 makes 45, counted from before the fight; the 15 already saved are
  // part of it and don't come on top.
  expect([data.role.star - star, field.pause, game.time._pause, errors]).toEqual([45, false, false, []]);
});

it('enters and leaves once, however often one taps', async () => {
  const { drive, errors, game, tap, win } = await atHome({ currentDungeonId: 9 });
  const { dungeons } = game;
  let changes = 0;
  dungeons.changed.on(drive, () => changes++);
  tap('btnDungeon');
  // The later choices come 12 steps apart, while the first is still under way: one change, and
  // level 3 stays.
  for (const level of [3, 3, 4]) {
    dungeons.choose(level);
    drive.step(12);
  }
  drive.step(60);
  expect([changes, dungeons.fight?.battle.dungeonSD?.lvId]).toEqual([1, 3]);
  for (let taps = 0; taps < 4; taps++) {
    drive.tap('btnBack');
    drive.step(14);
  }
  drive.step(60);
  expect([changes, dungeons.fight]).toEqual([2, undefined]);
  // A level that was won before brings nothing, and asks for no video.
  dungeons.choose(3);
  drive.step(90);
  win();
  expect([drive.find('btnVideo'), drive.find('lMoney')?.text]).toEqual([null, '0']);
  tap('btnOK', 90);
  // Two entries and two ways out make four changes. Winning level 3 leaves the role at 9.
  expect([changes, game.data.role.currentDungeonId, errors]).toEqual([4, 9, []]);
});

it('shows a boss in his own colours also under steady fire', async () => {
  const { drive, game } = await atHome({ tanks: { 0: 5, 1: 5, 2: 5, 3: 5, 4: 5 } });
  const { battle } = game.dungeons.StartDungeon(game.allSeeds.dungeons[16]!);
  const flash = vi.spyOn(Figure.prototype, 'flash');
  let hits = 0;
  battle.hurt.on(drive, () => hits++);
  drive.step(1200);
  const figures = flash.mock.contexts;
  // The spy keeps the figure of each call, so this counts flashes per figure and takes the
  // highest. 66 flashes of 60 ms would be 3.96 seconds, just under a fifth of 20.
  const most = Math.max(...figures.map((one) => figures.filter((each) => each === one).length));
  // White for 60 ms each: no more than a fifth of these twenty seconds.
  expect([hits > 500, most > 5, most < 66]).toEqual([true, true, true]);
});
