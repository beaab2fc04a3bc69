/*
 * Drives a whole running game through the names of classesOf, as an outside script would. One long
 * test goes from saved data through tools, pages and adverts to sharing, and the steps build on
 * each other's state, so their order matters. Time moves on only by `pass`, in seconds, while the
 * tools take milliseconds.
 */
import { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { handlersOf, type Touch } from '#engine/touch/touch';
import { atHome } from '../testing/at-home';
import { classesOf } from './classes';

it('gives every class and page of a running game by its name', async () => {
  // The saved pets are pairs of number and level: '1,3' is pet 1 at level 3, which comes back as
  // the two lists [1] and [3].
  const { engine, game, host, pass, tap } = await atHome({ coinNum: '0', petList: '1,3' });
  // Scripts that drive the game know these names.
  // biome-ignore lint/suspicious/noExplicitAny: names from outside
  const classes = classesOf(game) as Record<string, any>;
  const {
    PlayerData,
    PageBase,
    DailyTaskConfig,
    PageMain,
    PageShop,
    PageAdReward,
    PlatformManager,
    GameUtils,
    GunConfig,
  } = classes;

  expect([PlayerData.petList, PlayerData.petLvlList, PlayerData.carMaxLvl]).toEqual([[1], [3], 4]);
  PlayerData.carMaxLvl = 7;
  expect(game.playerData.carMaxLvl).toBe(7);
  PlayerData.saveCheckInData(2026, 1, 5, 1);
  expect([PlayerData.preCheckInDate, PlayerData.hasCheckInReward()]).toEqual([5, false]);
  expect(GameUtils.numberToString(GunConfig.getConfig(1).coinPrice)).toBe('60');
  // The sound is handed back only when the second argument asks for it.
  expect([GameUtils.playSound('boom1'), GameUtils.playSound('merge', true).name]).toEqual([undefined, 'merge']);

  const picture = new Container({ label: 'ImgOk', parent: new Container({ label: 'ImgBg' }) });
  const values: number[] = [];
  GameUtils.tweenUpdate(
    (value: number) => values.push(value),
    () => values.push(2),
    500,
  );
  GameUtils.toBreathAlpha(picture, 0, 1, 500);
  // Set back to 0 so that the 1 found after half a second can only come from the swing.
  picture.alpha = 0;
  pass(0.5);
  // The last step tells the full 1 before the end is called, which adds the 2.
  expect([values.at(-2), values.at(-1), picture.alpha]).toEqual([1, 2, 1]);
  GameUtils.clearBreathAlpha(picture);
  // With -1 the figure stays, while 300 ms are over well within the next half second.
  const [kept, gone] = [-1, 300].map((ms) => GameUtils.playArmatureEffect('win_boss', picture, 0, 0, 0.5, ms));
  pass(0.5);
  expect([picture.alpha, kept.destroyed, gone.destroyed]).toEqual([1, false, true]);
  // The second path breaks at its first name, so the search ends there, though the page might have
  // an ImgOk elsewhere.
  const paths = ['ImgBg/LabelTitle', 'ImgNone/ImgOk'];
  const { root } = game.pages.page('PageSetting');
  expect(paths.map((path) => GameUtils.getChildByPath(root, path)?.label)).toEqual(['LabelTitle', undefined]);

  DailyTaskConfig.checkTask(6, 1, false);
  expect(DailyTaskConfig.taskFinishTips).toEqual(['完成每日任务：开启双倍收益1次']);

  // A page that hasn't been made has null as its instance, and so does the answer to an unknown
  // page name.
  expect([PageMain.instance.visible, PageShop.instance, PageBase.showPage('PageNone')]).toEqual([true, null, null]);
  PageMain.instance.checkAndGiveCar();
  expect(PlayerData.isBonusPark(1)).toBe(true);

  PageAdReward.showWith(PlatformManager.AD_POS4, '免费金币', '500', '', 's2/SomeCoin.png', () =>
    PlayerData.addCoinNum(500),
  );
  tap('ImgAdGet');
  // The reward is paid out only after the video has closed.
  host.close();
  pass(2.5);
  expect([PlayerData.coinNum >= 500, PlayerData.watchAdCount]).toEqual([true, 1]);

  const { ClickScaleEffect, GameConfig, PageGaming } = classes;
  // A button gives way by itself.
  const { ImgBg: panel } = game.pages.page('PageSetting').parts;
  const script = new ClickScaleEffect(engine, panel);
  script.onEnable();
  // Calls the press handlers by hand, without a real touch; onEnable must have run first to add
  // them.
  for (const { press } of handlersOf(panel)) press?.({} as Touch);
  pass(0.2);
  expect([panel.scale.x, GameConfig.width, PageMain.getNewEnemy(3)]).toEqual([0.9, engine.stage.width, 14]);
  PageGaming.refreshCoinNum(1500);
  classes.PageGaming.refreshEnemyCntUI();
  expect([game.pages.page('PageGaming').parts['ImgCoin/LabelNum'].text, classes.PageGaming.labelCnt.text]).toEqual([
    '1.5K',
    String(game.gameManager.enemies.getEnemyCnt()),
  ]);

  const shared: unknown[] = [];
  // A plain function, because an arrow function would ignore the receiver that is bound to it.
  PlatformManager.shareGame(function (this: unknown, ok: boolean) {
    shared.push(this, ok);
  }, GunConfig);
  pass(2);
  expect(shared).toEqual([GunConfig, true]);
});
