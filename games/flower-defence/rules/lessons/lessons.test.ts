/*
 * Plays the game step by step and reads the state that results. The first lessons run on an opened
 * page, where a newcomer touches the stage as a player would; deliveries, idle hints and unlocks
 * run in a SteppedGame that starts from given plants and player records. A closed page is imitated
 * by starting another game on a copy of the storage. Waits are chosen to end shortly before and
 * shortly after a limit, so a changed duration breaks the test on one side or the other.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { FlowerDefence } from '../../flower-defence';
import { Newcomer } from '../../testing/newcomer';
import { openedPage } from '../../testing/opened-page';
import { SteppedGame } from '../../testing/stepped-game';

const started = async (storage = new MemoryStorage(), seed = 1) => {
  const opened = await openedPage({ storage, seed });
  const newcomer = new Newcomer(opened.engine, opened.game);
  // The newcomer has missed the first one, which began before.
  opened.game.guide.complete();
  opened.engine.drive.step(30);
  // The index is the plot and an empty plot counts as 0, so `levels()[3]` is the level of the
  // plant on plot 3.
  const levels = (): number[] => opened.game.board.plantMap.map(({ plant }) => plant?.level ?? 0);
  return { ...opened, newcomer, levels };
};

describe('the first lessons', () => {
  it.each([1, 2, 3])('lead a player who touches only what is in the light to a moved plant (seed %i)', async (seed) => {
    const { engine, game, levels, newcomer } = await started(undefined, seed);
    const steps: number[] = [];
    // The limit of 40 ends the loop should a lesson never finish; normally the light goes out
    // first.
    for (let i = 0; i < 40 && newcomer.light; i++) {
      steps.push(game.guide.curStep);
      newcomer.follow();
      engine.drive.step(60);
    }
    // The set drops repeats but keeps the order of first appearance, so this proves the order 0,
    // 1, 2, 3, however many touches a step took.
    expect([...new Set(steps)]).toEqual([0, 1, 2, 3]);
    // Two plants of level 1 have become one of level 2, which is the last plant left and stands on
    // plot 3. The record holds 5 by then, though the last step seen in the loop was 3.
    expect([levels()[3], levels().filter(Boolean), game.gameMgr.data.playerData.guide]).toEqual([2, [2], 5]);
    // A finger stays on the button for two more purchases.
    expect(engine.drive.find('hand')).not.toBeNull();
    engine.drive.tap('btn_BuyPlant');
    engine.drive.step(5);
    expect(engine.drive.find('hand')).not.toBeNull();
    engine.drive.tap('btn_BuyPlant');
    engine.drive.step(5);
    expect(engine.drive.find('hand')).toBeNull();
  });

  it('let touches through nowhere but in the light, and a plant only onto its twin', async () => {
    const { engine, game, levels, newcomer } = await started();
    const { touches, drive } = engine;
    const button = drive.find('btn_BuyPlant')!;
    newcomer.touch({ x: 60, y: 60 }, { x: 60, y: 60 });
    expect(drive.find('btn_Sound')).toBeNull();
    drive.tap('btn_BuyPlant');
    drive.step(30);
    drive.tap('btn_BuyPlant');
    drive.step(60);
    // Two purchases fill plots 0 and 1 and lead to step 2, where the twins are to be merged.
    expect([levels().slice(0, 3), game.guide.curStep]).toEqual([[1, 1, 0], 2]);
    // The button lies in the dark now.
    drive.tap('btn_BuyPlant');
    // Plot 0 holds a plant and plot 2 is empty, so this carries a plant to a place that is not its
    // twin. It must go back, with the step unchanged.
    const [from, free] = [0, 2].map((plot) => newcomer.onStage(game.board.plantMap[plot]!.pos));
    newcomer.touch(from!, free!);
    expect([levels().slice(0, 3), game.guide.curStep, game.board.DraggingPlant]).toEqual([[1, 1, 0], 2, null]);

    // A second finger changes nothing while the first one carries.
    touches.report({ kind: 'down', id: 1, ...from! });
    drive.step(2);
    const held = game.board.DraggingPlant!;
    // This finger lands near the middle of the buy button. Let through, its touch could buy a
    // third plant, and its release could drop the one that finger 1 still holds. A carried plant
    // still counts on its own plot, so the levels stay 1, 1, 0.
    touches.report({ kind: 'down', id: 2, x: button.x + 20, y: button.y + 20 });
    drive.step(2);
    touches.report({ kind: 'up', id: 2, x: button.x + 20, y: button.y + 20 });
    drive.step(2);
    expect([game.board.DraggingPlant, levels().slice(0, 3)]).toEqual([held, [1, 1, 0]]);
  });

  it('go on where the page was closed, and end where they make no sense', async () => {
    const storage = new MemoryStorage();
    const first = await started(storage);
    // Stops with the twins merged but not yet moved, so the copied record is in the middle of the
    // lessons.
    while (first.game.guide.curStep < 3) {
      first.newcomer.follow();
      first.engine.drive.step(60);
    }
    const again = await started(storage.copy());
    expect([again.game.guide.curStep, again.newcomer.light !== null]).toEqual([3, true]);
    again.newcomer.follow();
    again.engine.step();
    expect([again.game.guide.IsGuide, again.newcomer.light, again.levels()[3]]).toEqual([false, null, 2]);

    // Two different plants never merge.
    const odd = new SteppedGame({ plants: { 0: 1, 1: 2 }, player: { guide: 2 } });
    // The record resumes at the merge, but levels 1 and 2 offer no pair, so the lessons end
    // instead of waiting for one.
    odd.game.guide.complete();
    expect(odd.game.guide.IsGuide).toBe(false);
    const far = new SteppedGame({ level: 5, player: { guide: 5 } });
    expect([far.game.guide.curStep, far.game.gameMgr.isUnlockGarden]).toEqual([10, true]);
    // So old records say that they are over.
    expect(new SteppedGame({ player: { guide: -1 } }).game.guide.curStep).toBe(10);
  });
});

it('keeps zombies and deliveries away until the lessons are over', () => {
  const stepped = new SteppedGame({ plants: { 0: 2 }, player: { guide: 3 } });
  const { enemies, guide, plants } = stepped.game;
  guide.complete();
  // Twice the 15 seconds of a delivery pass, and still nothing has come.
  stepped.wait(30_000);
  expect([enemies.EnemyList.length, plants.PlantListInView.length]).toEqual([0, 1]);
  // Moving the plant to plot 3 ends the lessons, and the times below count from here: the first
  // zombie comes between 4.3 and 4.5 s, the free plant between 14.8 and 15.2 s.
  stepped.drag(0, stepped.at(3));
  stepped.wait(4300);
  expect(enemies.EnemyList.length).toBe(0);
  stepped.wait(200);
  expect(enemies.EnemyList.length).toBe(1);
  stepped.wait(10_300);
  expect(plants.PlantListInView.length).toBe(1);
  stepped.wait(400);
  expect(plants.PlantListInView.length).toBe(2);
});

describe('hints', () => {
  const hintAfter = (seconds: number, given: ConstructorParameters<typeof SteppedGame>[0]) => {
    const stepped = new SteppedGame(given);
    stepped.wait(1000 * seconds);
    // `hint` is a function so that each call reads what is on show at that moment.
    return { stepped, hint: () => stepped.game.hints.hint?.kind ?? null };
  };

  it('show a merge for six seconds after five without a touch', () => {
    const { stepped, hint } = hintAfter(4.9, { plants: { 3: 2, 7: 2 } });
    expect(hint()).toBeNull();
    stepped.wait(200);
    const { hints, board } = stepped.game;
    expect(hints.hint?.kind === 'merge' && hints.hint.to === board.plantMap[7]!.plant).toBe(true);
    // The hint came at about 5 s. It is still there at 10.9 s and gone at 11.2 s, and after five
    // more quiet seconds it comes again.
    stepped.wait(5800);
    expect(hint()).toBe('merge');
    stepped.wait(300);
    expect(hint()).toBeNull();
    stepped.wait(5000);
    expect(hint()).toBe('merge');
    stepped.game.hints.onOverGuide();
    expect(hint()).toBeNull();
  });

  it('never come over a window, in a pause or beside a plant in the hand', () => {
    const hinder: ((game: FlowerDefence, on: boolean) => void)[] = [
      ({ windows }, on) => void Object.assign(windows, { isCovered: on }),
      ({ bossResult }, on) => void Object.assign(bossResult, { isOpen: on }),
      ({ gameMgr }, on) => void Object.assign(gameMgr, { IsPause: on }),
      ({ board }, on) => (on ? board.press(board.plantMap[3]!.plant!) : board.cancel()),
    ];
    // Each obstacle is tried twice: in place from the start it keeps the hint away for 12 s, and
    // set later it takes away one already on show.
    for (const set of hinder) {
      const { stepped, hint } = hintAfter(0, { plants: { 3: 2, 7: 2 } });
      set(stepped.game, true);
      stepped.wait(12_000);
      expect(hint()).toBeNull();
      set(stepped.game, false);
      stepped.wait(6000);
      expect(hint()).toBe('merge');
      set(stepped.game, true);
      stepped.wait(50);
      expect(hint()).toBeNull();
    }
  });

  it('show the button and the bin from the third plant on', () => {
    // Fourteen plants of different levels fill the plots and leave no pair, because a merge would
    // be shown before the bin.
    const full = Object.fromEntries(Array.from({ length: 14 }, (_, plot) => [plot, plot + 1]));
    expect(hintAfter(6, { plants: { 0: 1 }, player: { maxPlantLevel: 2 } }).hint()).toBeNull();
    expect(hintAfter(6, { plants: { 0: 1 }, player: { maxPlantLevel: 3 } }).hint()).toBe('buy');
    // 50 coins don't reach the price, so pointing at the button would be no help.
    expect(hintAfter(6, { plants: { 0: 1 }, player: { maxPlantLevel: 3, coinAmount: 50 } }).hint()).toBeNull();
    expect(hintAfter(6, { plants: full, player: { maxPlantLevel: 2 } }).hint()).toBeNull();
    expect(hintAfter(6, { plants: full, player: { maxPlantLevel: 14 } }).stepped.game.hints.hint).toMatchObject({
      kind: 'bin',
      from: { level: 1 },
    });
  });

  it('show the way to the hydrant for five seconds every ten, until a plant has stood there', () => {
    const { stepped, hint } = hintAfter(0, { level: 10, plants: { 0: 4 }, player: { guide: 10 } });
    const { hints } = stepped.game;
    const pass = () => hints.showGuideInFireHydrant();
    pass();
    expect(hint()).toBe('hydrant');
    stepped.wait(5100);
    // At 5.1 s the first hint is over, but a new one is held back until ten seconds have passed
    // since it came; at 10.1 s it may show again.
    pass();
    expect(hint()).toBeNull();
    stepped.wait(5000);
    pass();
    expect(hint()).toBe('hydrant');
    stepped.drag(0, stepped.at(12));
    // Waiting out the ten seconds makes sure that the last null comes from the plant that stood on
    // plot 12, and not from that delay.
    stepped.wait(10_100);
    stepped.drag(12, stepped.at(0));
    pass();
    expect(hint()).toBeNull();
    expect(hintAfter(0, { level: 9 }).hint()).toBeNull();
  });
});

it('names what opens next, and tells when it has opened', () => {
  // Gives the next unlock level before the step up, the icons that opened, and the next level
  // after it. From level 1 that is 2, 'icon2', 4; from level 2 nothing opens at 3, so 4 stands
  // twice.
  const signs = (level: number) => {
    const { game } = new SteppedGame({ level });
    const flown: string[] = [];
    game.functions.opened.on(flown, ({ Icon }) => flown.push(Icon));
    const before = game.functions.next?.UnlockLevel ?? null;
    game.gameMgr.SetLevel(level + 1);
    game.functions.onUnlockTesting();
    return [before, ...flown, game.functions.next?.UnlockLevel ?? null];
  };
  expect([1, 2, 3, 9, 19, 25].map(signs)).toEqual([
    [2, 'icon2', 4],
    [4, 4],
    [4, 'icon4', 10],
    [10, 'icon5', 20],
    [20, 'icon6', null],
    [null, null],
  ]);
});
