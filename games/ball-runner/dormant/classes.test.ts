/*
 * Drives the game from outside through the names that classesOf hands out, and checks that those
 * names reach the live game instead of copies of it. A new game is built by hand for the tests,
 * and step moves its time on, so the effects of taps and flights show only after the steps that
 * follow them. The last test puts a portal of its own on window, since the answers to videos come
 * from there.
 */
import { expect, it, vi } from 'vitest';
import { newGame } from '../testing/by-hand';
import { classesOf } from './classes';

it('gives every part of a running game by its name', () => {
  const { engine, game, step } = newGame();
  // A script knows what the game has.
  // biome-ignore lint/suspicious/noExplicitAny: names from outside
  const classes = classesOf(game) as Record<string, any>;
  const { GameModule, GlobalStateHolder, MathUtil, StorageData, EnumLvModel, BlockControl, DiamondControl, H5API } =
    classes;

  // isNewData passes on what the store holds under IsNewData, which is a string here and not a yes
  // or no.
  expect([GlobalStateHolder.curStateName, StorageData.isNewData]).toEqual(['touch.GameState', 'IsNewData']);
  expect(MathUtil.timeToHours(10_800_000)).toBe('3:00:00');
  GameModule.lvModel = EnumLvModel.Diamond;
  // Amount and currency come as one list, which event spreads into two arguments before the game
  // module gets them.
  GameModule.event('Achieve', [150, classes.EnumCurrency.Exceed]);
  expect([GameModule.instance.lvModel, StorageData.isUnlockScene(1)]).toEqual([1, true]);

  const told: unknown[] = [];
  H5API.login((user: unknown) => told.push(user));
  H5API.playAd(told, (result: unknown) => told.push(result));
  // With no portal on the page both calls answer at once, before they return, so nothing has to be
  // stepped here.
  expect(told).toEqual([
    { uId: 0, userName: '' },
    { code: -1, message: 'error' },
  ]);

  // CongratulationOpenParam is the game's own awards object, so it is filled before the screen is
  // opened.
  Object.assign(classes.CongratulationOpenParam, { goodsType: classes.EnumAward.Diamond, param: 100 });
  classes.UIModule.openUI('Congratulations');
  step(20);
  expect(engine.drive.tap('btnGet')).toBe(true);
  step();
  expect(StorageData.diamond).toBe(100);

  const { SettingManager } = classes;
  SettingManager.doOpen();
  expect([SettingManager.isOpen, classes.UIModule.isOpen('SettingDialog')]).toEqual([true, true]);
  SettingManager.doClose();
  expect(SettingManager.isOpen).toBe(false);

  BlockControl.updateBlock(0, -500, 0, 100);
  // The expected end uses downTemp as it reads after the call; were it still the 0 passed in, the
  // road would end at -500.
  expect(BlockControl.blockPosZ).toBe(-500 - 15 * 4 * BlockControl.downTemp);
  DiamondControl.singleDiamonds(5, -100);
  expect(DiamondControl.blockPosZ).toBe(-110);
  DiamondControl.update(-200);
  // The piece starts at the -200 given, not at the -110 where the last one ended, and takes up 92.
  expect(DiamondControl.blockPosZ).toBe(-292);
  // The scene and both controls read one shared cursor, so what the diamonds moved shows here too.
  expect(classes.GameScene.blockPosZ).toBe(-292);
  expect(classes.SkinManager.DEAD_COLORS).toHaveLength(39);
});

it('lets scripts start icons and confetti', () => {
  const { game, step } = newGame();
  // biome-ignore lint/suspicious/noExplicitAny: names from outside
  const { RewardFly, FlyUnit, WinRibbon, EnumFlyer } = classesOf(game) as Record<string, any>;
  const { top } = game.screens.layers;
  const [start, end] = [
    { x: 375, y: 700 },
    { x: 100, y: 100 },
  ];
  const told: string[] = [];
  const tell = (what: string) => () => told.push(what);
  RewardFly.fly(start, end, 2, EnumFlyer.Diamond, 1, tell('each'), tell('all'));
  const unit = new FlyUnit();
  unit.setData(EnumFlyer.Prop);
  unit.fly(start, end, start, 0, tell('alone'));
  // Two icons from RewardFly and the single unit are all on the layer before any time has passed.
  expect(top.children).toHaveLength(3);
  step(62);
  expect(told).toEqual(['alone', 'each', 'each', 'all']);
  WinRibbon.playRibbon(7, top);
  // The confetti comes as one child of the layer, which holds the 7 pieces.
  expect(top.children.at(-1)!.children).toHaveLength(7);
});

it('tells the end of a video to the last who asked for one, unless that one has given up', () => {
  const videos: ((result: PortalAdResult) => void)[] = [];
  // The stub keeps the answer functions, so the test decides when a video ends and in which order.
  vi.stubGlobal('window', { h5api: { playAd: (answer: (typeof videos)[0]) => videos.push(answer) } });
  // biome-ignore lint/suspicious/noExplicitAny: names from outside
  const { H5API } = classesOf(newGame().game) as Record<string, any>;
  const told: string[] = [];
  for (const name of ['first', 'second'])
    H5API.playAd(told, ({ code }: PortalAdResult) => told.push(`${name} ${code}`));
  // The first video's answer goes to whoever listens now, which is the second caller.
  videos[0]!({ code: 10001, message: '' });
  H5API.cancelPlayAd();
  // After the cancelling nobody listens, so this answer is dropped and told stays at one entry.
  videos[1]!({ code: 10001, message: '' });
  vi.unstubAllGlobals();
  expect(told).toEqual(['second 10001']);
});
