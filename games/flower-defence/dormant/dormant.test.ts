/*
 * Pins down what the dormant calls return, on an engine that needs no screen. Tests of single
 * helpers share one `engine` for the whole file, so what they leave on it, such as a sprite on the
 * stage, is still there for later tests. Tests that need a running game build a `SteppedGame` of
 * their own and advance it by hand. Several expected values depend on the order of calls within a
 * test, so new calls belong after the checks they could disturb.
 */
import { Sprite, Texture } from 'pixi.js';
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { SteppedGame } from '../testing/stepped-game';
import { battleCalls } from './board/battle-calls';
import { Grid } from './board/grid';
import { fui_grid } from './components/unused';
import { DataMgr, EDataType } from './player/data-mgr';
import { unaskedRules } from './player/unasked-rules';
import { welfareCalls } from './player/welfare-calls';
import { DebugPictures } from './shell/debug-pictures';
import { EngineUtility } from './shell/engine-utility';
import { getMonthRangeStr, getTime, getYMDHHMS, TimeType } from './shell/time-texts';
import { Vector2D } from './shell/vector-2d';
import { sheetGetters } from './tables/sheet-getters';

const engine = new Headless({ design: { width: 720, height: 1280, fit: 'width' }, log: { note() {}, error() {} } });

it('stores by type, and reads nonsense as nothing', () => {
  const data = new DataMgr(engine);
  data.setDataByKey('any', { a: 1 }, EDataType.Any);
  // An empty array must not replace what is stored: the read below still finds { a: 1 }.
  data.setDataByKey('any', [], EDataType.Any);
  data.setDataByKey('text', 'null', EDataType.String);
  // JSON that breaks off has to read as null instead of throwing.
  data.setDataByKey('broken', '{"half', EDataType.String);
  expect(['any', 'text', 'broken'].map((key) => data.getDataByKey(key, EDataType.Any))).toEqual([{ a: 1 }, null, null]);
  // A missing number reads as 0, and the text 'null' reads as null even when it is asked for as a
  // string.
  expect([data.getDataByKey('none', EDataType.Number), data.getDataByKey('text', EDataType.String)]).toEqual([0, null]);
});

it('repeats its numbers, encodes, and stops only for developers', () => {
  const utility = new EngineUtility(engine);
  // The character is three bytes in UTF-8, E8 8A B1, and these make exactly four signs, `6Iqx`,
  // without padding.
  expect([utility.getRandomNumber(), utility.GetRandRange(5, 5), utility.EncodeBase64('花')]).toEqual([38, 5, '6Iqx']);
  // `bIsDebug` has not been set yet, so a failed assertion passes silently. The same call throws
  // once the flag is on.
  utility.assert(false, 'no');
  utility.bIsDebug = true;
  expect(() => utility.assert(false, 'load sheet failed! %s', 'x')).toThrow('load sheet failed! x');
});

it('decodes what it has encoded, reports slow frames, and stops at a missing file only for developers', () => {
  const notes: string[] = [];
  const log = { note: (text: string) => void notes.push(text), error(_text: string) {} };
  const utility = new EngineUtility({ log, lastMs: 30, steps: 7, clock: engine.clock });
  expect(utility._utf8_decode(atob(utility.EncodeBase64('花a')))).toBe('花a');
  utility.enablePerformDetect = true;
  utility.PerformMark('a');
  utility.PerformReset();
  // Only the part of each note before its first `=` is compared, and the clearing time is matched
  // by a pattern because it varies from run to run.
  expect(notes.map((note) => note.split('=')[0])).toEqual([
    'PERFORM REPORT START frame:7 dt:30',
    expect.stringMatching(/^PERFORM REPORT END 0 ms deltaTime: 30 ms clearDuration: \d+ ms$/),
  ]);
  utility.Initilaize(() => {}, {});
  utility.bIsDebug = true;
  // The `error` passed in does nothing by itself. The throw shows that the utility has put its own
  // check into the log object it was handed.
  expect(() => log.error('a.png could not be loaded')).toThrow('Load file a.png failed!');
});

it('marks the stage, and saves each picture that is shown', () => {
  const saved: string[] = [];
  const pictures = new DebugPictures(engine, { bIsDebug: true }, (_, wide, high, name) => {
    saved.push(`${name} ${wide}x${high}`);
  });
  const sprite = engine.stage.root.addChild(new Sprite(Texture.WHITE));
  pictures.addOutlineSprite(sprite, true);
  pictures.addOutlineSprite(sprite);
  pictures.showDebugBox(true, { x: 5, y: 5 }, { x: 1, y: 2 });
  // The corners are given in the wrong order on purpose: (5, 5) and (1, 2) must still give a box
  // at (1, 2), 5 - 1 = 4 wide and 5 - 2 = 3 high.
  const { x, y, width, height } = pictures.debugMeshList[0]!.getBounds();
  expect([sprite.children.length, x, y, width, height]).toEqual([1, 1, 2, 4, 3]);
  pictures.showDebugBox(false);
  // Hiding takes the box off the stage but leaves it in `debugMeshList`.
  expect(pictures.debugMeshList[0]!.parent).toBe(null);
  pictures.DumpAllActiveTextures();
  expect(saved).toEqual(['activeTexture_0.png 2048x2048']);
});

it('writes times, and turns vectors', () => {
  // Months count from 0 in `Date`, so 11 is December.
  const time = new Date(2020, 11, 8, 11, 59, 2).getTime();
  expect([getYMDHHMS(time), getMonthRangeStr(time)]).toEqual(['20201208115902', '2020年12月1日-2020年12月31日']);
  // 3725 seconds are 3600 + 2 * 60 + 5, hence 01, 02 and 05.
  expect([TimeType.HOUR, TimeType.MINUTE, TimeType.SECOND].map((type) => getTime(3725, type))).toEqual([
    '01',
    '02',
    '05',
  ]);
  const [right, up] = [new Vector2D(2, 0), new Vector2D(0, -1)];
  // Y grows downwards, so `up` is (0, -1) and lies a quarter turn in the negative direction. A
  // positive quarter turn takes (2, 0) to (0, 2).
  expect(right.angleBetween(up)).toBeCloseTo(-Math.PI / 2);
  expect(right.rotate(Math.PI / 2).y).toBeCloseTo(2);
});

it('plants on a board of squares', () => {
  const cell = new fui_grid(engine);
  const grid = new Grid(engine);
  // Read before the first tap, because `children` changes as the plant comes and goes.
  const { length } = cell.children;
  grid.tap(cell);
  expect([cell.state.page, cell.children.length]).toEqual([6, length + 1]);
  grid.tap(cell);
  expect([cell.state.page, cell.children.length]).toEqual([3, length]);
});

it('counts what a garden would have earned, and keeps what was paid out', () => {
  const { game } = new SteppedGame({ level: 2 });
  const rules = unaskedRules(game);
  const each = game.enemies.getSmallEnemyReward();
  rules.setRedExtract(2, 1);
  // Without this check a reward of 0 would let the product below pass for any factor.
  expect(each).toBeGreaterThan(0);
  expect([rules.GetOfflineCoinAmount(179_999), rules.getRedExtract(2), rules.getRedExtract(1)]).toEqual([
    8 * each,
    1,
    0,
  ]);
});

it('brings plants and takes zombies away as outside callers ask for it', () => {
  const stepped = new SteppedGame();
  const { events, enemies } = stepped.game;
  const calls = battleCalls(stepped.engine, stepped.game);
  let waves = 0;
  events.on('ENEMY_CLEER_INMAP', null, () => waves++);
  stepped.wait(4500);
  enemies.IsCreatingWave = false;
  const [first] = enemies.EnemyList;
  // Called with true and false, the removal empties the list and no event is counted. The later
  // removal passes a single false and brings the event once.
  calls.enemies.RemoveEntityFromView(first!, true, false);
  expect([waves, calls.enemies.EntityListInView.Enemy]).toEqual([0, []]);
  const info = { ID: 2001, Type: 0, HP: 1, HpMulti: 1, SPMulti: 1, Speed: 1, IsBoss: false };
  expect(() => calls.enemies.GetEnemy(2001, { ...info, Type: 3 })).toThrow('No zombie is of type 3');
  calls.enemies.GetEnemy(2001, info);
  calls.enemies.RemoveEntityFromView(enemies.EnemyList[0]!, false);
  expect(waves).toBe(1);
  const plants = [
    calls.plants.CreatePlantInViewByLevel(5, true, 4),
    calls.plants.CreatePlantInViewByLevel(5, false, 4),
  ];
  expect(plants.map(({ pot }) => pot?.type)).toEqual([4, undefined]);
});

it('finds sheets and their rows by the names of old questions', () => {
  const getters = sheetGetters(new SteppedGame().game.config);
  expect([getters.GetZombieListBySheetName().length, getters.GetSignConfigByID(7), getters.GetRedConfig(999)]).toEqual([
    332,
    expect.objectContaining({ Number: 200 }),
    undefined,
  ]);
});

it('gives a prize of the lottery by its code, and pieces, at once', () => {
  const { game, opened } = new SteppedGame({ player: { lotteryCount: 2, gemAmount: 0 } });
  const calls = welfareCalls(game);
  for (const code of [10124, 20505]) calls.getLotteryAward(code);
  calls.sign();
  calls.onGetRed(2);
  const { lotteryCount, lotteryPhone, lotteryRed, phonePieces, redPieces } = game.own;
  expect([lotteryCount, lotteryPhone, lotteryRed, phonePieces, redPieces]).toEqual([0, 90, 55, 10, 2]);
  expect(game.player.Gem).toBeGreaterThanOrEqual(100);
  // Four calls were made but three windows are expected, so at least one of them opens none.
  expect(opened).toEqual(['WinWelfareGet', 'WinWelfareGet', 'WinWelfareGet']);
});
