/*
 * Tests the battle and the board on a whole opened page, with real touches and drawn nodes. Each
 * test starts from the same quiet garden, made by `opened`, then acts through the rules or the
 * touch input, steps the engine, and reads either the rules' state or the nodes that the drive
 * finds by label. Nothing moves between steps, so the numbers of steps decide what is seen.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { Enemy } from '../rules/enemy';
import type { Enemy_Treasure } from '../rules/enemy-treasure';
import { hamsterPlace } from '../rules/measures';
import { EnumPot } from '../rules/pot';
import { GameDef, type Point } from '../shell/game-def';
import { openedPage } from '../testing/opened-page';
import { saved } from '../testing/stepped-game';

const opened = async () => {
  const save = saved({ level: 4, plants: { 0: 3 }, player: { treasureGuide: 1 } });
  const page = await openedPage({ storage: new MemoryStorage(save) });
  const { engine, game } = page;
  // Without new waves and falling boxes, the enemies and drops counted below are only those that a
  // test calls for.
  game.enemies.CanCreateNextWave = false;
  game.deliveries.stopDrop();
  engine.drive.step(60);
  /** As fast as two thumbs can. */
  const tap = ({ x, y }: Point, times: number): void => {
    for (let i = 0; i < times; i++) {
      // Touches count in pixels of the stage, places in those of the board, so the board's shift
      // is added. The ids alternate between 1 and 2, like two fingers.
      const place = { id: 1 + (i % 2), x: x + game.board.move_x, y: y + game.board.move_y };
      engine.touches.report({ kind: 'down', ...place });
      engine.touches.report({ kind: 'up', ...place });
      engine.step();
    }
  };
  const visit = (ID: number, Type: number): Enemy => {
    game.events.event('GAME_CREATE_ONEENEMY', { ID, Type, HP: 4, HpMulti: 20, SPMulti: 1, Speed: 1, IsBoss: false });
    // The event is handled before it returns, so the newcomer is already last in the list.
    return game.enemies.EnemyList.at(-1)!;
  };
  return { ...page, tap, visit };
};

it('counts every tap on the hamster and on the thief, and lets no finger pick up the plants behind them', async () => {
  const { engine, errors, game, tap, visit } = await opened();
  tap(hamsterPlace, 12);
  expect([game.hamster.taps, game.drops.items.length]).toEqual([12, 12]);

  game.enemies.CanCreatnTreasure = true;
  const thief = visit(90000, 2) as Enemy_Treasure;
  const { pos } = game.board.plantMap[0]!;
  // Puts the thief right over the plant of plot 0, so that the taps could reach either of them.
  Object.assign(thief, { x: pos.x, y: pos.y + 20, mapIndex: 2 });
  engine.drive.step(30);
  const before = thief.CurHp;
  tap({ x: thief.x, y: thief.y - 60 }, 3);
  // Three blows of 156 take 468, and 468 / 156 gives 3. More is allowed, less means a lost tap; a
  // dragged plant would mean that a tap went through.
  expect([Math.round((before - thief.CurHp) / 156) >= 3, game.board.DraggingPlant]).toEqual([true, null]);
  expect(errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);
});

it('plays the same flip-books again, and leaves nothing behind', async () => {
  const { engine, game, visit } = await opened();
  const round = (): number => {
    const enemy = visit(2001, 0);
    for (let i = 0; i < 30; i++) {
      enemy.reduceHp(1, i % 3 === 0);
      enemy.SetStunBuff(300);
      engine.drive.step(4);
    }
    enemy.reduceHp(1e9);
    // Long enough for the effects to end and go back to be used again before the count is read.
    engine.drive.step(200);
    return engine.animations.count;
  };
  // The first round is not counted, as it has to make the flip-books that later rounds use again.
  round();
  // 240 blows in all; a few figures come and go besides.
  const counts = Array.from({ length: 8 }, round);
  // One figure left behind per blow would add 30 a round, or 210 from the first count to the last,
  // far beyond the 10 allowed.
  expect(Math.max(...counts)).toBeLessThan(Math.min(...counts) + 10);
  expect(game.enemies.EnemyList).toEqual([]);
});

it('writes on a battery the level of its plant once that has left its pot', async () => {
  const { engine, game } = await opened();
  const { board, plants } = game;
  const plant = plants.CreatePlantInViewByLevel(3);
  plant.addPot(EnumPot.NORMAL);
  board.AddPlant(plant, GameDef.Special_Map_Index2);
  const level = (): string | undefined => engine.drive.find('battery')?.text;
  engine.drive.step(30);
  // The label is hidden while the plant is in its pot, and so adds no text.
  expect(level()).toBe('');
  plant.removePot();
  engine.drive.step(30);
  expect(level()).toBe('lv.3');
});

it('rings the plants with which the one in the hand would merge, also those that come meanwhile', async () => {
  const { engine, game } = await opened();
  const { board, plants } = game;
  const plant = plants.CreatePlantInViewByLevel(3);
  plant.addPot(EnumPot.NORMAL);
  board.AddPlant(plant, 5);
  engine.drive.step(30);
  const isRinged = (): boolean => {
    engine.step();
    return engine.drive.find('glow') !== null;
  };
  // The held plant is the one of level 3 from the save, equal to the newcomer in plot 5. Only the
  // pot, and later `isMerge`, keeps the two from matching.
  board.press(board.plantMap[0]!.plant!);
  const inPot = isRinged();
  plant.removePot();
  const outOfIt = isRinged();
  plant.isMerge = true;
  expect([inPot, outOfIt, isRinged()]).toEqual([false, true, false]);
});

it('lets a plant glide home when the finger is taken away', async () => {
  const { engine, game } = await opened();
  const { board } = game;
  const height = (steps: number): number => {
    engine.drive.step(steps);
    return engine.drive.find('plant')!.y;
  };
  const home = height(1);
  board.press(board.plantMap[0]!.plant!);
  board.carry({ x: 600, y: 300 });
  const away = height(20);
  board.cancel();
  const onItsWay = height(2);
  // A smaller y is higher up. Two steps after the cancel the plant has come down a little but is
  // still over 50 above home, so it glides and does not jump; `height(30)` then runs the rest of
  // the way.
  expect([away < onItsWay, onItsWay < home - 50, Math.abs(height(30) - home) < 5]).toEqual([true, true, true]);
});

it('lets a purse grow over the garden, and not behind the counters', async () => {
  const { engine, game } = await opened();
  const { drops, hamster } = game;
  drops.CreateDropItem(hamster, { x: 380, y: 1000 }, { type: 'purse', count: 10 });
  const [purse] = drops.items;
  purse!.Move();
  // The purse is looked at in mid-flight: already large, yet still well below the top of the
  // stage.
  engine.drive.step(28);
  expect([purse!.scale > 1.5, purse!.y > 500]).toEqual([true, true]);
});
