/*
 * Plays the gift pages of a headless game by tapping named parts and stepping the engine, then
 * compares texts, payouts and the pause flag. Every test builds its own game through opened, whose
 * save has the lessons behind it, so no light covers a button. A video stays pending until
 * portal.answer is called. Days pass by moving the clock, and the steps after that let an open
 * page take notice.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { GD_Role } from '../player/gd-role';
import { openedPage } from '../testing/opened-page';

/**
 * The given fields are spread last and replace the defaults whole: a role with its own customData
 * would lose the 99 and start lessons. The returned tap fails the test at once when the part can't
 * be tapped, then steps on so that the page can react.
 */
const opened = async (role: Partial<GD_Role> = {}) => {
  const text = JSON.stringify({ highestTank: 5, customData: { GameOnEnterGuide_Step: 99 }, ...role });
  const one = await openedPage({ storage: new MemoryStorage({ Quimb_Save100: text }) });
  one.engine.clock.pass(2000);
  const tap = (name: string, steps = 30): void => {
    expect(one.engine.drive.tap(name), name).toBe(true);
    one.engine.drive.step(steps);
  };
  one.engine.drive.step(30);
  return { ...one, tap };
};

const TURN = 360;

it('turns the wheel five times a day, and pays what the pointer shows', async () => {
  const { engine, errors, game, portal, tap } = await opened();
  const { drive } = engine;
  const said: string[] = [];
  const announced: string[] = [];
  Object.assign(game.ui, {
    UIPopTips: { ShowTips: (text: string) => said.push(text) },
    UIAlert: { Show: (desc: string) => announced.push(desc) },
  });
  tap('btnLuckyWheel');
  const shown = (): string => drive.find('lVCount')!.text;
  const pointed: string[] = [];
  for (let turn = 0; turn < 5; turn++) {
    expect(shown()).toBe(`免费次数 ${5 - turn}/5`);
    expect([drive.find('btnstarday') !== null, drive.find('btnVideo') !== null]).toEqual([turn === 0, turn > 0]);
    tap(turn === 0 ? 'btnstarday' : 'btnVideo', 5);
    // The wheel can't be closed while it turns.
    if (turn > 0) portal.answer();
    drive.step(5);
    expect([drive.find('btnClose'), drive.find('btnVideo')]).toEqual([null, null]);
    drive.step(TURN);
    // Adding 360 before the division keeps the index from going negative after more than one full
    // turn. An angle of 450 gives -90, then 270, and 270 / 60 falls in sector 4; an angle of 90
    // gives 270, then 630, sector 10, and 10 % 6 is 4 again.
    const { angle } = engine.stage.root.getChildByLabel('arr', true)!;
    pointed.push(game.wheel.prize(Math.floor((((360 - angle) % 360) + 360) / 60) % 6).desc);
  }
  expect(announced).toEqual(pointed);
  // The sixth tap must end in a message and not in a video: four were asked for, one for each turn
  // after the free one.
  tap('btnVideo');
  expect([shown(), said, portal.asked.length]).toEqual(['免费次数 0/5', ['今日次数已经用完'], 4]);
  tap('btnClose');
  expect([game.time._pause, errors]).toEqual([false, []]);
});

it('offers what a new day brings also on a page that was left open', async () => {
  const pages = [
    ['UILuckyWheel', 'btnstarday'],
    ['UIBuyDiamond', 'gHasCount'],
    ['UISignDay', 'btnFree'],
  ] as const;
  for (const [name, part] of pages) {
    const { engine, game, tap } = await opened({ star: 0, signDay: 1 });
    const isThere = (): boolean => engine.drive.find(part) !== null;
    // Marks today's share as used, so the part is missing at first and only the change of day can
    // bring it back.
    Object.assign(game.data.role.autoRefreshData, { LuckyWheel_buy_one: 1, BuyDiamond_Lv: 4, SignedToday: 1 });
    game.ui[name].Show();
    engine.drive.step(60);
    expect(isThere(), name).toBe(false);
    engine.clock.pass(24 * 3_600_000);
    engine.drive.step(90);
    expect(isThere(), name).toBe(true);
    // Only the sign-in is played to its end: its 50 diamonds and the step from day 1 to day 2 show
    // that the new offer really pays.
    if (name !== 'UISignDay') continue;
    tap('btnFree', 120);
    tap('btnOK', 60);
    tap('btnClose', 240);
    expect([game.data.role.star, game.data.role.signDay]).toEqual([50, 2]);
  }
});

it('says what the sign-in brought, also when the video ends after the plain gift was taken', async () => {
  const { engine, game, portal, tap } = await opened({ signDay: 3, maxPlayerRank: 5 });
  const told: (number | undefined)[] = [];
  Object.assign(game.ui, { UIAlert: { Show: (_desc: string, _picture: string, count?: number) => told.push(count) } });
  // Read before anything is taken, so that both messages are held against the amount of the day as
  // it stood when the page opened.
  const { count } = game.returns.today;
  game.ui.UISignDay.Show();
  engine.drive.step(60);
  tap('btnVideo');
  engine.clock.pass(2000);
  // The plain gift is taken while the video is still pending. The answer comes after it and must
  // still announce its own gift.
  tap('btnFree');
  portal.answer();
  expect(told).toEqual([count, count]);
});

it('gives the elite bag for nothing as soon as its time has come, and says when both are taken', async () => {
  const { engine, game, portal, tap } = await opened();
  const { drive } = engine;
  game.data.role.dayOnlineTime = 14.5 * 60_000;
  tap('btnLimitActive');
  expect([drive.find('btnEliteBagFree'), drive.find('lEBTime')!.text]).toEqual([null, '00:27']);
  tap('btnLuckyBagVideo');
  portal.answer();
  drive.step(120);
  tap('btnOK');
  // Half a minute at 60 steps a second, which outlasts the 27 seconds shown above.
  drive.step(30 * 60);
  expect(drive.find('btnEliteBagVideo')).toBe(null);
  tap('btnEliteBagFree', 120);
  tap('btnOK', 120);
  tap('btnOK', 120);
  expect([game.data.role.star, game.field.boxes.needDropBox, drive.find('btnClose')!.text]).toEqual([100, 12, '关闭']);
});

it('offers the lucky bag behind the fourth plant, once', async () => {
  const { engine, game, tap } = await opened({ highestTank: 3, star: 0 });
  const { drive } = engine;
  // Level 4 beats the stored best of 3, so the window of the new plant comes first; closing it
  // brings the offer, and closing that must bring nothing more.
  game.field.CreateTank(7, 4);
  drive.step(120);
  tap('btnClose');
  expect(drive.find('bg')).not.toBe(null);
  tap('btnClose');
  expect([drive.find('bg'), game.gifts.hasLucky, game.time._pause]).toEqual([null, true, false]);
});

it('pays an achievement three times for a video, and opens on the page where something waits', async () => {
  const { engine, errors, game, portal, tap } = await opened();
  // A 1 under these names means that the task is paid. With all five paid, the page has to open on
  // the achievements.
  for (let id = 1; id <= 5; id++) game.data.SetRefreshData(`Task${id}`, 1);
  for (let plant = 5; plant < 10; plant++) game.field.CreateTank(plant, 4);
  tap('btnTask');
  expect(engine.drive.find('gTaskView')).toBe(null);
  tap('btnGetReward');
  tap('btnDoubleReward');
  portal.answer();
  engine.drive.step(60);
  expect([game.data.role.star, engine.drive.find('lText')?.text]).toEqual([15, '获得15钻石']);
  tap('btnOK');
  expect(engine.drive.find('gAchieveView/countNum')).not.toBe(null);
  expect(errors).toEqual([]);
});

it('pays no task of yesterday on a page that stays open over midnight', async () => {
  const { engine, game, tap } = await opened();
  const { data } = game;
  data.SetRefreshData('Task_2', 20);
  data.SetRefreshData('Task1', 1);
  tap('btnTask');
  engine.clock.pass(86_400_000);
  engine.drive.step();
  // The page was drawn with 20 counted for the second task. The claim must go by the counts of the
  // new day, which are back at 0, and so pay nothing.
  tap('btnGetReward', 15);
  expect([data.role.star, data.GetRefreshData('Task2'), data.GetRefreshData('Task_2')]).toEqual([0, 0, 0]);
  // Today's first task is done by now.
  tap('btnGetReward', 5);
  expect(data.GetRefreshData('Task1')).toBe(1);
});
