/*
 * Plays the whole page without a screen: opens it over a storage, moves it on step by step, taps
 * controls by their names or reports raw touches, and then reads both the picture and the game's
 * state. Saved records put a test straight into a later stage of the game. The single tests cover
 * loading, buying and carrying, the layout on several screens, the toast and the bin. The last one
 * lets a simulated child play at random and compares the running game with one restored from its
 * storage.
 */
import type { Container } from 'pixi.js';
import { describe, expect, it } from 'vitest';
import { Button } from '#engine/controls/button';
import type { FileSource } from '#engine/files/file-source';
import { tapFast } from '#engine/headless/eager-thumb';
import { soakMinutes, soakSeed } from '#engine/headless/soak';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import { TestHost } from '#kit/testing/test-host';
import type { Watch } from '#kit/testing/watch';
import type { CloudSave } from './platform/zk-common-serverdata';
import { GameDef } from './shell/game-def';
import { goesOn, lookAt } from './testing/all-is-well';
import { belongings } from './testing/belongings';
import { Newcomer } from './testing/newcomer';
import { openedPage, page, site } from './testing/opened-page';
import { progress } from './testing/page-states';
import { purses } from './testing/purses';
import { Savings } from './testing/savings';
import { SmallGardener } from './testing/small-gardener';
import { SteppedGame, saved } from './testing/stepped-game';

const DAY = 86_400_000;

/**
 * Waits in real time, unlike the steps that move the game's own clock.
 */
const wait = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

describe('the start', () => {
  it('counts to 100 % and shows the board, in the same steps whichever service answers late', async () => {
    // Holds back the archive alone; other files come at their usual pace.
    const late = (ms: number, source: FileSource): FileSource => ({
      ...source,
      bytes: async (path) => {
        if (path.endsWith('.zip')) await wait(ms);
        return source.bytes(path);
      },
    });
    // A cloud that answers late and has no save to offer, so the game goes on with the local
    // record.
    const cloud = (ms: number): CloudSave => ({
      choose: async () => {
        await wait(ms);
        return undefined;
      },
      keep() {},
    });
    // Opens a page with the two delays, checks the loading text on the way, and returns what
    // happened as one list that can be compared between runs.
    const stepsOf = async (archiveMs: number, answerMs: number) => {
      const opened = page({ source: late(archiveMs, site()) }, { cloud: cloud(answerMs) });
      const { game } = opened.page;
      const steps: string[] = [];
      for (const event of ['RES_LOADINGOVER', 'RES_GAMEOVER'] as const)
        game.events.on(event, steps, () => steps.push(event));
      const started = opened.page.start();
      // Clocks run while files come, and nothing may ask for the record yet.
      opened.engine.drive.step(30);
      // Nothing has been awaited since the start, so no file or answer can have arrived, however
      // many steps were taken.
      expect(opened.engine.drive.find('txt_loading')?.text).toContain(' 0%');
      await started;
      expect(opened.engine.drive.find('txt_loading')?.text).toContain(' 100%');
      opened.engine.step();
      expect(opened.engine.drive.find('btn_BuyPlant')?.text).toBe('购买 100');
      // Sounds load behind the running game and aren't part of this test, so errors that mention
      // them are left out.
      expect(opened.errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);
      const reports = game.common.sdk.reports.map(([id]) => id).filter((id) => id > 0);
      // Events and reports are gathered apart, so the list shows the order within each group, not
      // between the two.
      return [...steps, ...reports];
    };
    const steps = await stepsOf(0, 0);
    expect(steps).toEqual(['RES_LOADINGOVER', 'RES_GAMEOVER', 4, 101, 6, 102, 5]);
    // Each service is late once while the other answers at once; neither may change the order.
    expect(await stepsOf(300, 0)).toEqual(steps);
    expect(await stepsOf(0, 300)).toEqual(steps);
  });

  it('counts the days on which the game is played', async () => {
    const storage = new MemoryStorage();
    const now = Date.UTC(2026, 0, 5, 4);
    const days = async (time: number) => {
      // All visits share one storage, so each page goes on from the record that the last one left.
      const { engine, game, page } = await openedPage({ storage, now: time });
      engine.step();
      // Hiding writes the record at once; without it the next visit might miss this one's count.
      page.hide();
      return game.gameMgr.data.playerData.loadDays;
    };
    // Days of play count, not days gone by: five days later it is 2, not 6, and a second later it
    // is still 2. The array awaits its entries in turn, so the visits don't overlap.
    expect([await days(now), await days(now + 5 * DAY), await days(now + 5 * DAY + 1000)]).toEqual([1, 2, 2]);
  });
});

it('shows what is bought, carried, merged and thrown away', async () => {
  const { engine, game, errors } = await openedPage({ storage: new MemoryStorage({ ...progress }), now: Date.now() });
  const { board, player } = game;
  const { drive, touches, stage } = engine;
  player.AddCoin(1e9);
  drive.step(30);
  drive.tap('btn_BuyPlant');
  drive.step(2);
  expect(board.plantMap[0]!.plant?.level).toBe(13);

  // Reports one touch and takes three steps, so that the game has acted on it before the next one
  // comes.
  const finger = (kind: 'down' | 'move' | 'up', x: number, y: number): void => {
    touches.report({ kind, id: 1, x, y });
    drive.step(3);
  };
  const { pos } = board.plantMap[0]!;
  // No zombie pays meanwhile.
  game.gameMgr.IsPause = true;
  // Read after the pause begins, so that the comparison at the end isn't blurred by income.
  const coins = player.Coin;
  finger('down', pos.x, pos.y + board.move_y - 30);
  finger('move', 300, 1100);
  drive.step(30);
  // Where the thumb has just bought it, nothing is thrown away.
  finger('move', stage.width / 2, stage.height - 40);
  finger('up', stage.width / 2, stage.height - 40);
  expect(board.plantMap[0]!.plant?.level).toBe(13);
  // Carries the first plant over the bin without letting go. The 30 steps on the way give the bin
  // time to come up.
  const carryToBin = (): void => {
    finger('down', pos.x, pos.y + board.move_y - 30);
    finger('move', 300, 1100);
    drive.step(30);
    finger('move', 120, stage.height - 50);
  };
  // A call comes in.
  carryToBin();
  // The touch ends without a release, so the plant must go back to its plot although it hung over
  // the bin.
  touches.cancelAll();
  drive.step(60);
  expect(board.plantMap[0]!.plant?.level).toBe(13);
  // The phone is turned, and the bin isn't there any more.
  carryToBin();
  stage.fit(390, 844);
  finger('up', 120, 1230);
  stage.fit(720, 1280);
  drive.step(60);
  expect(board.plantMap[0]!.plant?.level).toBe(13);
  carryToBin();
  finger('up', 120, stage.height - 50);
  // The plot is empty and the purse unchanged: throwing away pays nothing.
  expect([board.plantMap[0]!.plant?.level, player.Coin]).toEqual([undefined, coins]);
  // The bin is still open when another plant is touched.
  const next = board.plantMap[1]!;
  finger('down', next.pos.x, next.pos.y + board.move_y - 30);
  finger('up', next.pos.x, next.pos.y + board.move_y - 30);
  expect(next.plant?.level).toBe(8);
  drive.step(60);
  // The lowest row is back.
  expect(drive.find('btn_BuyPlant')!.y).toBeLessThan(stage.height - 90);
  expect(errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);
});

it.each([
  [360, 640],
  [390, 844],
  [1280, 800],
])('covers no plot, no battery and no way back with a control at %i x %i', async (width, height) => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage(saved({ level: 7 })) });
  engine.stage.fit(width, height);
  // After a lost wave two offers stand on the left.
  game.flow.canChallenge = true;
  Object.assign(game.own, { killCnt: 1000, treasureGuide: 1 });
  game.events.event('TREASURE_CHANGED');
  game.events.event('GAME_TREASURE_TIPS', 1);
  engine.drive.step(30);
  const { board } = game;
  const { Battery_Special1_Point, Battery_Special2_Point } = GameDef;
  const places = [...board.plantMap.map(({ pos }) => pos), Battery_Special1_Point, Battery_Special2_Point];
  // Collects the visible buttons of the whole tree. A hidden node is skipped together with all
  // below it, and a button's own children are searched too.
  const buttons = (node: Container): Button[] =>
    node.visible ? [...(node instanceof Button ? [node] : []), ...node.children.flatMap(buttons)] : [];
  const found = buttons(engine.stage.root);
  // Without this, a screen on which no buttons were found would pass with nothing checked.
  expect(found.length).toBeGreaterThan(1);
  for (const button of found) {
    // Both corners are brought into the stage's coordinates, in which the plots are measured too.
    const { x, y } = engine.stage.root.toLocal({ x: 0, y: 0 }, button);
    const { y: bottom } = engine.stage.root.toLocal({ x: 0, y: button.high }, button);
    // There lies the box's own button, in CSS pixels.
    expect(x * engine.stage.scale > 84 || y * engine.stage.scale > 40, button.label).toBe(true);
    for (const place of places) {
      // A place needs 50 units to either side of its middle. A button from x = 0 to 100 is beside
      // it when the place lies beyond 150 or below -50.
      const isBeside = Math.abs(place.x - x - button.wide / 2) > 50 + button.wide / 2;
      // Upwards a place claims 100 units above its point, downwards 20. A button above or below
      // that band is no obstacle.
      const top = place.y + board.move_y - 100;
      expect(isBeside || top > bottom || top + 120 < y, `${button.label} at ${place.x}, ${place.y}`).toBe(true);
    }
  }
});

it('shows its parts by their names to a script that drives it', async () => {
  const { game, page, engine } = await openedPage();
  // The classes are typed loosely on the page, so the test spells out the few members that it
  // touches.
  const { GameMgr, MapUnlockConfigConfig, ViewMgr } = page.classes as unknown as {
    GameMgr: { Inst: { HamstekillCnt: number } };
    MapUnlockConfigConfig: { GetDataList(): unknown[] };
    ViewMgr: { Inst: { plantMap: unknown } };
  };
  GameMgr.Inst.HamstekillCnt = 4;
  engine.step();
  // A value set through the outside name must reach the running game and, one step later, its
  // stored record.
  expect(JSON.parse(engine.storage.get('GAMEDATA')!).playerData.hamstekillCnt).toBe(4);
  expect([ViewMgr.Inst.plantMap, MapUnlockConfigConfig.GetDataList().length]).toEqual([game.board.plantMap, 14]);
});

it('shows a toast above everything for 1700 ms, and taps go through it', async () => {
  const { engine, game } = await openedPage({
    storage: new MemoryStorage(saved({ plants: { 11: 1 } })),
  });
  const { drive, stage, touches } = engine;
  game.notice.show('没有空地了');
  const start = stage.height / 2 - 200;
  drive.step(30);
  const { x, y, width, height } = drive.find('toast')!;
  // Presses near the toast's lower edge, where the plant of plot 11 lies beneath.
  touches.report({ kind: 'down', id: 1, x: x + 0.43 * width, y: y + height - 3 });
  drive.step(71);
  // The plant is being dragged, so the press went through the toast.
  expect(game.board.DraggingPlant?.level).toBe(1);
  const toast = drive.find('toast')!;
  // By now the toast's middle has risen more than 165 units from where it began.
  expect(start - toast.y - toast.height / 2).toBeGreaterThan(165);
  // After 101 steps the toast was still there; after 105 it must be gone.
  drive.step(4);
  expect(drive.find('toast')).toBeNull();
});

it('sells as fast as the player taps, also while a wave or a boss is announced', async () => {
  const { engine, game } = await openedPage();
  engine.drive.step(60);
  game.windows.showWindow('winFinishTurn', { index: 0 });
  game.windows.showWindow('WinShowBoss');
  // Both announcements are open by now, and none of the five taps may be lost to them.
  tapFast(engine, 'btn_BuyPlant', 5);
  expect(game.plants.PlantListInView).toHaveLength(5);
});

it('brings no bin before there is anything to throw away', async () => {
  const { engine, game } = await openedPage({
    storage: new MemoryStorage(saved({ plants: { 0: 1 } })),
  });
  const before = engine.drive.find('removeComp')!.y;
  // Lifts the plant directly, without a finger.
  game.board.press(game.board.plantMap[0]!.plant!);
  engine.drive.step(60);
  // Compared with its place before the press, which the next check proves to be below the screen's
  // edge.
  expect(engine.drive.find('removeComp')!.y).toBe(before);
  expect(before).toBeGreaterThan(engine.stage.height);
});

it('shows the bin into which a hint leads, and hides it after a short tap on a plant', async () => {
  const { engine, game } = await openedPage({
    storage: new MemoryStorage(saved({ plants: { 0: 4 }, player: { maxPlantLevel: 4 } })),
  });
  // Looks the bin up anew at each call, since it moves between the checks.
  const top = (): number => engine.drive.find('removeComp')!.y;
  const { plant } = game.board.plantMap[0]!;
  const before = top();
  // Set by hand, so the test doesn't depend on when the game itself would give this hint.
  game.hints.hint = { kind: 'bin', from: plant! };
  engine.drive.step(30);
  expect(top()).toBeLessThan(engine.stage.height - 100);
  const { move_x, move_y } = game.board;
  // Adds the board's offset to the plant's own place to get stage coordinates, and aims 36 units
  // higher, at its picture.
  const at = { id: 1, x: plant!.x + move_x, y: plant!.y + move_y - 36 };
  // No step lies between down and up, which makes this the shortest tap there can be.
  for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, ...at });
  engine.drive.step(60);
  expect(top()).toBe(before);
});

/** The button soon sells another plant, as it does ever again from now on. */
const bought = { maxPlantLevel: 9, plantsCount: { 2: 10 } };
/**
 * Plants are given as plot and level: 0: 8 puts a plant of level 8 on the first plot.
 */
const rich = { level: 8, plants: { 0: 8, 3: 7, 7: 6, 12: 8 }, player: { ...bought, coinAmount: 1e6 } };
const known = { lotteryCount: 40, redMoney: 3, welfare: { count: 5, progress: 60 }, getawardtime: 6, gemAmount: 5000 };
/** Both batteries are at work. */
const late = {
  level: 21,
  plants: { 0: 20, 1: 18, 3: 19, 7: 19, 12: 20, 13: 18 },
  player: { ...known, coinAmount: 1e12, maxPlantLevel: 20 },
};
/**
 * A first visit, a game well under way, and a late one that also has an entry of its own beside
 * the main record.
 */
const saves: readonly Readonly<Record<string, string>>[] = [{}, saved(rich), { ...saved(late), gameMoney: '20' }];

it.each([0, 1, 2])('remembers everything, whatever a child does (save %i)', async (save) => {
  // Each save gets a seed of its own, and soakSeed shifts all three, so a run can be repeated with
  // the same numbers.
  const seed = save + 1 + soakSeed;
  const storage = new MemoryStorage({ ...saves[save] });
  const videos = new TestHost();
  const { engine, errors, game, page } = await openedPage({ seed, storage }, { page: videos });
  // The child draws from a generator of its own, so its choices don't use up the game's random
  // numbers.
  const random = seeded(seed);
  let merges = 0;
  game.events.on('MERGE_PLANTS', null, () => merges++);
  // Names of closed windows. As a set it counts a window once, however often it was closed, so the
  // final check asks for variety and not for mere repetition.
  const seen = new Set<string>();
  game.events.on('UI_HIDEWINDOW', null, (name) => seen.add(name));
  const child = new SmallGardener(engine, game, random);
  const savings = new Savings(engine, game);
  // One turn of the child. If playing well achieved something, the savings are counted anew before
  // it goes on to carry plants.
  const act = (): boolean => {
    if (child.playWell()) savings.count();
    return child.carry();
  };
  const look = (watch: Watch): void => {
    lookAt(game, watch);
    savings.look(watch);
  };
  const newcomer = new Newcomer(engine, game);
  const takeOver = (): void => {
    goesOn(engine, game, newcomer);
    savings.count();
  };
  // Starts a second game from what is stored at this moment, at the same time of day. Whatever the
  // running game owns but hasn't written shows up as a difference. The storage is copied, so the
  // second game can't write into the first one's record.
  const close = (): void => {
    const next = new SteppedGame({ storage: storage.copy(), now: engine.clock.now() });
    expect(belongings(next.game)).toEqual(belongings(game));
  };
  letChildPlay(soakMinutes * 3600, { engine, page, random, videos, act, look, takeOver, close, moneys: purses(game) });
  // The taps have got about.
  expect(merges + seen.size).toBeGreaterThan(4);
  expect(errors.filter((error) => !`${error}`.includes('sound'))).toEqual([]);
});
