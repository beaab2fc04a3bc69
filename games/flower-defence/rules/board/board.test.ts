/*
 * Plays the board through a stepped game: buying, dragging, merging, losing a level and opening
 * pots. Each test sets up plots, acts through drags or events, lets game time pass and compares
 * the levels on the plots, at times with the stored save as well.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../../testing/stepped-game';
import { EnumPot } from '../pot';

/**
 * One entry for each of the fourteen plots. A plot that a test doesn't name is expected to hold 0.
 */
const empty = Array<number>(14).fill(0);
const board = (plants: Record<number, number>): number[] => empty.map((_, plot) => plants[plot] ?? 0);

it('sells the first plants for 100 and 107, and takes nothing when there is no room or too little money', () => {
  const stepped = new SteppedGame();
  const { buying, player } = stepped.game;
  // The entries run from left to right, so coins are read after each purchase: 2500 - 100 = 2400,
  // then 2400 - 107 = 2293.
  expect([buying.buy(), player.Coin, buying.buy(), player.Coin]).toEqual([true, 2400, true, 2293]);
  expect(stepped.levels).toEqual(board({ 0: 1, 1: 1 }));

  const full = new SteppedGame({ plants: Object.fromEntries(empty.map((_, plot) => [plot, 1])) });
  const poor = new SteppedGame({ player: { coinAmount: 99 } });
  expect([full.game.buying.buy(), poor.game.buying.buy()]).toEqual([false, false]);
  // Its window speaks for itself.
  expect([full.told, poor.told, poor.opened]).toEqual([['没有空地了'], [], ['WinGetLuckyCoins']]);
  expect([full.game.player.Coin, poor.game.player.Coin, poor.game.player.getPlantsCount(1)]).toEqual([2500, 99, 0]);
});

it('lands a plant on the plot that the pointer is near to', () => {
  const stepped = new SteppedGame({ plants: { 0: 1 } });
  // The reach is 7200 squared: 85 * 85 = 7225 is too far and the plant goes home, while 84 * 84 =
  // 7056 still lands.
  stepped.drag(0, stepped.at(13, 85));
  expect(stepped.levels).toEqual(board({ 0: 1 }));
  stepped.drag(0, stepped.at(13, 84));
  expect(stepped.levels).toEqual(board({ 13: 1 }));
  stepped.step();
  expect(stepped.stored).toEqual(board({ 13: 1 }));
});

it('merges equal plants, refuses both meanwhile, and swaps others', () => {
  const stepped = new SteppedGame({ plants: { 0: 2, 1: 2, 2: 2, 3: 5 } });
  const merged: number[] = [];
  stepped.game.events.on('MERGE_PLANTS', null, ({ level }) => merged.push(level));
  stepped.drag(0, stepped.at(1));
  // Plots 0 and 1 are merging now, so a plant dropped on either goes back, and a press on one
  // picks nothing up.
  stepped.drag(2, stepped.at(1));
  stepped.drag(2, stepped.at(0));
  stepped.game.board.press(stepped.game.board.plantMap[1]!.plant!);
  expect(stepped.game.board.DraggingPlant).toBeNull();
  // A merge takes 200 ms: nothing has changed after 180, and after 34 more it is done.
  stepped.wait(180);
  // A page that closes now has both again.
  expect([stepped.levels, stepped.stored]).toEqual([
    board({ 0: 2, 1: 2, 2: 2, 3: 5 }),
    board({ 0: 2, 1: 2, 2: 2, 3: 5 }),
  ]);
  stepped.wait(34);
  expect([stepped.levels, merged]).toEqual([board({ 1: 3, 2: 2, 3: 5 }), [3]]);
  // The level 5 plant on plot 3 was there from the start and doesn't count; the merge is what
  // raised the best level.
  expect(stepped.game.player.GetMaxUnlockPlantLevel()).toBe(3);
  stepped.drag(3, stepped.at(1));
  expect(stepped.levels).toEqual(board({ 1: 5, 2: 2, 3: 3 }));

  // 64 is the highest level, so equal plants swap instead of merging and the board looks the same.
  const best = new SteppedGame({ plants: { 0: 64, 1: 64 } });
  best.drag(0, best.at(1));
  best.wait(250);
  expect(best.levels).toEqual(board({ 0: 64, 1: 64 }));
});

it('tells of a drop once all is in its place, and sends a plant home whose finger was taken away', () => {
  const stepped = new SteppedGame({ plants: { 0: 1 } });
  const { board: field, events } = stepped.game;
  const heard: unknown[] = [];
  // Plot 5 shows that the plant had moved before the event; sent earlier, it would still name plot
  // 0.
  events.on('DRAGEND', null, ({ plant }) => heard.push(plant.mapData?.index));
  stepped.drag(0, stepped.at(5));
  const plant = field.plantMap[5]!.plant!;
  field.press(plant);
  field.carry({ x: 10, y: 10 });
  field.cancel();
  // With an empty hand this does nothing, so only two drops are heard.
  field.cancel();
  expect([heard, plant.x, plant.y]).toEqual([[5, 5], 520, 665]);
});

it('stays empty for two seconds after a loss, also in the middle of a wave', () => {
  const stepped = new SteppedGame({ level: 10 });
  const { enemies, events } = stepped.game;
  stepped.wait(9000);
  events.event('ENEMY_REACH_END', { IsBoss: false, multi: 0, amount: 0 });
  const came: number[] = [];
  events.on('GAME_CREATE_ONEENEMY', null, () => came.push(stepped.engine.steps));
  const lost = stepped.engine.steps;
  stepped.wait(8000);
  // 120 steps are the two seconds before the restart, at 60 steps a second.
  expect([enemies.CurWave, came.length > 0, came[0]! - lost >= 120]).toEqual([1, true, true]);
});

it('brings a plant out of its pot after five seconds', () => {
  const stepped = new SteppedGame();
  stepped.game.events.event('GAME_ADDPLANT_INMAIN', { level: 3 });
  const { plant } = stepped.game.board.plantMap[0]!;
  // The plant is still in its pot at 5150 ms and out of it by 5250.
  stepped.wait(5150);
  expect(plant!.pot).not.toBeNull();
  stepped.wait(100);
  expect([plant!.pot, plant!.state]).toEqual([null, 0]);
});

it('asks again what to do with a treasure box whose window has closed by itself', () => {
  const stepped = new SteppedGame();
  const { game, opened } = stepped;
  game.events.event('GAME_ADDPLANT_INMAIN', { level: 1, pot: EnumPot.BOX });
  stepped.wait(1000);
  const box = game.board.plantMap[0]!.plant!;
  box.removePot();
  // The first call must leave the box closed, or the second couldn't open the window again.
  box.removePot();
  expect(opened.filter((name) => name === 'WinLuckyBox')).toHaveLength(2);
});
