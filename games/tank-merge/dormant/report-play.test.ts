/*
 * Plays the real game and compares the analytics events that come out with exact lists. `reported`
 * opens the page, with a saved role or as a newcomer, and collects the events in `heard`; `news`
 * empties that list and gives the events in short form. As each question clears the list, the
 * order of the calls to `news` matters, and a call whose result is dropped just discards what came
 * before.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { GGuide } from '../pages/guide/g-guide';
import type { GD_Role } from '../player/gd-role';
import type { TankMerge } from '../tank-merge';
import { Newcomer } from '../testing/newcomer';
import { openedPage } from '../testing/opened-page';
import { Analytics, type TaEvent } from './analytics';
import { report } from './report-play';

async function reported(role?: Partial<GD_Role>) {
  const heard: TaEvent[] = [];
  const to = new Analytics((event) => void heard.push(event));
  // A saved role has its first lessons behind it: 99 is also the step at which the newcomer's loop
  // below stops. Without a role the storage starts with no save.
  const learnt = { customData: { GameOnEnterGuide_Step: 99, PrivilegeGuide: 1, sunsday: 1, ConmPound: 1 } };
  const storage = new MemoryStorage(role && { Quimb_Save100: JSON.stringify({ ...learnt, ...role }) });
  const opened = await openedPage({ storage }, undefined, {
    start: (page, engine) => report(engine, page, to),
  });
  /** What was told since the last question: names, and numbers in the order in which they stand. */
  const news = (...of: string[]): unknown[][] =>
    heard.splice(0).flatMap(({ event, fields }) => {
      // Events that were not asked for are lost as well, because `splice` has already emptied the
      // list.
      if (of.length > 0 && !of.includes(event)) return [];
      // Takes out the properties that every event carries, so that `own` holds what belongs to
      // this event.
      const { channel, gameId, level, sunshine, gams, plantMaxLv, Zhanli, Plant_num, ...own } = fields;
      // The `gird` fields, one for each firing slot, are common too, but go by their prefix. So a
      // `level_change` becomes its name, rank, kind of change and recommended power.
      return [[event, ...Object.entries(own).flatMap(([name, value]) => (name.startsWith('gird') ? [] : value))]];
    });
  return { ...opened, heard, news };
}

it('tells how a newcomer gets through the start and his first lessons', async () => {
  const { engine, game, news, page } = await reported();
  expect(news()).toEqual([
    ...[1, 2, 3, 4, 5].flatMap((step) => [
      ['Loading', step, 0],
      ['Loading', step, 1],
    ]),
    ['Login', false],
  ]);
  const newcomer = new Newcomer(engine, game, page.classes.GGuide as GGuide);
  // Stops when the guide reaches 99, or after 14,400 steps, so a guide that gets stuck can't hang
  // the test.
  for (let step = 0; step < 60 * 240 && game.data.GetCustomData('GameOnEnterGuide_Step') < 99; step++) {
    newcomer.play();
    engine.drive.step();
  }
  // 200 is the lesson about buying more plants, told while the guide still stands at 0. Lesson 5
  // has no text of its own: it comes when the guide's step is set to 1, and `sign_in` with 0
  // belongs to that same step.
  expect(news('Tutorial', 'sign_in', 'level_change')).toEqual([
    ...[1, 2, 3, 4, 200, 5].map((step) => ['Tutorial', step]),
    ['sign_in', 0],
    ['Tutorial', 6],
    ['level_change', 1, 1, game.data.allSeeds.playerRanks[2]!.rightPower],
  ]);
  // This player has a save and a new day is due, so the page is reported with 1 instead of 0.
  const returned = await reported({ offlineTime: 100 });
  expect(returned.news('sign_in')).toEqual([['sign_in', 1]]);
});

/**
 * Slots 3 and 7 hold plants. The first is among the firing slots and shows up as `gird4`, the
 * second is behind them and counts in `Plant_num`.
 */
const rich = {
  lv: 8,
  maxPlayerRank: 8,
  star: 500,
  money: 1e9,
  highestTank: 12,
  money2: 400,
  signDay: 1,
  tanks: { 3: 5, 7: 2 },
};

it('tells of every video, diamond and purchase what it was for', async () => {
  const { engine, game, heard, news, portal } = await reported(rich);
  const { drive } = engine;
  engine.clock.pass(2000);
  const { data, offers } = game;
  // Events from the field itself, such as diamonds for a dead zombie, would upset the exact lists
  // below.
  game.field.pause = true;
  const { playerRanks, tanks } = data.allSeeds;
  const price = tanks[8]!.priceStars;
  // A task that pays money tells of no diamonds, so the test needs one of another kind.
  const task = Object.values(data.allSeeds.task).find(({ rewardIcon }) => rewardIcon !== 'money_png')!;
  const videos: unknown[][] = [];
  const gems = (...fields: number[]) => ['gem_use_or_gain', ...fields];
  const nothing = (): void => {};
  // Each deed opens something, taps buttons by name and lists the events that must follow, in that
  // order and with no others. Deeds share one game, so what one changes is there for the next.
  const deeds: [open: (game: TankMerge) => void, taps: string[], ...tells: unknown[][]][] = [
    [({ ui }) => ui.UIOfflineReward.Show(), ['btnVideo'], ['assist_action', 1]],
    [({ ui }) => ui.UISpdUp.Show(), ['btnVideoFree'], ['assist_action', 4]],
    [({ ui }) => ui.UIAutoCompose.Show(), ['btnVideo'], ['assist_action', 5]],
    [({ ui }) => ui.UIADBox.Show(nothing), ['btnVideo'], ['assist_action', 7]],
    [({ ui }) => ui.UIFlyBoxReward.ShowBoxReward(), ['btnVideo'], ['assist_action', 8]],
    [({ ui }) => ui.UIFlyBoxReward.ShowBuffReward(), ['btnVideo'], ['assist_action', 9]],
    [
      ({ ui }) => ui.UIFlyBoxReward.ShowBuffReward(),
      ['toggle', 'btnStar'],
      gems(0, data.GetAutoComposeCostStar(), 4, -1),
    ],
    [({ ui }) => ui.UIBank.Show(), ['btnVideo'], ['assist_action', 10]],
    [
      ({ ui }) => {
        data.role.money2 = 100;
        ui.UIBank.Show();
      },
      ['btnStar'],
      gems(0, data.GetBankCostStar(), 2, -1),
    ],
    [({ ui }) => ui.UIFreeTankUp.Show(nothing, nothing, 3, 4), ['btnVideo'], ['assist_action', 15]],
    [({ ui }) => ui.UIFreeOrBuyTank.Show(8), ['btnStar'], gems(0, price, 21, -1)],
    [({ field, ui }) => ui.UISellPopDialog.Show(field.tanks[7]!, nothing, nothing), ['btnOK'], ['assist_action', 17]],
    [({ ui }) => ui.UINewTank.Show(9), ['btnVideo'], ['assist_action', 3], gems(1, tanks[9]!.rewardStars, 12, -1)],
    [({ ui }) => ui.UIBuyDiamond.Show(), ['btnVideo'], ['assist_action', 13], gems(1, offers.diamonds!.stars, 9, -1)],
    [({ ui }) => ui.UISignDay.Show(), ['btnVideo'], ['assist_action', 12], gems(1, 100, 14, -1)],
    [
      ({ ui, wheel }) => {
        data.SetRefreshData('LuckyWheel_buy_one', 1);
        // Fixes the draw, so that the diamonds won are known beforehand.
        wheel.CalcReward = () => 0;
        ui.UILuckyWheel.Show();
      },
      ['btnVideo'],
      ['assist_action', 11],
      gems(1, 20, 11, -1),
    ],
    [({ tasks }) => tasks.take(task, { x: 0, y: 0 }), [], gems(1, task.reward, 15, -1)],
    [
      ({ achievements, ui }) => ui.UIPopReward.Show(5, achievements.take(data.allSeeds.achieve[1]!)),
      ['btnDoubleReward'],
      ['assist_action', 19],
      gems(1, 3 * data.allSeeds.achieve[1]!.reward, 16, -1),
    ],
    [({ goods }) => goods.buyForMoney(1), [], ['shop_action', 1, 2, data.GetTankCost(1)]],
    [({ goods }) => goods.buyForStars(8), [], gems(0, price, 7, 8), ['shop_action', 8, 1, price]],
    [({ goods }) => goods.giveForVideo(8), [], ['shop_action', 8, 3, -1]],
    [({ goods }) => goods.buyCard(goods.cards.find(({ state }) => state === 'next')!), [], gems(0, 20, 20, -1)],
    [({ ui }) => ui.UIShop.Show('cards'), ['btnPage1'], ['Privilege', 1, 1], ['shop_plantPage']],
    [
      ({ ui }) => {
        // Enough experience to pass `CanRankUP`. The rise is told with rank 8, as the event goes
        // out before it happens; the next deed then starts from 9 and falls back to 8, which is
        // the rank in `level_end`.
        data.role.exp = 1e9;
        ui.UIRank.Show();
      },
      ['btnRankUp', 'btnVideo'],
      ['level_change', 8, 1, playerRanks[9]!.rightPower],
      ['assist_action', 2],
      gems(1, 3 * playerRanks[9]!.rewardStar, 13, -1),
    ],
    [
      ({ ui }) => ui.UIRank.Show(),
      ['btnRankDown', 'btnOK'],
      ['assist_action', 16],
      ['level_change', 9, 2, playerRanks[10]!.rightPower],
    ],
    [
      ({ field }) => field.breached.send(),
      [],
      ['level_end', 8, playerRanks[9]!.rightPower],
      ['Tutorial', -1],
      ['Tutorial', 100],
    ],
  ];
  // Drops what the start has told.
  news();
  for (const [open, taps, ...tells] of deeds) {
    open(game);
    for (const name of taps) {
      drive.step(130);
      // The message holds the source of the opener, which shows the deed that failed.
      expect(drive.tap(name), `${open} ${name}`).toBe(true);
    }
    drive.step(30);
    // Ends the video, if the deed asked for one. What it pays is told only after that, so the
    // steps must follow.
    portal.answer();
    drive.step(700);
    // Has to come before `news`, which empties `heard`. Clicks are counted apart, so the deeds
    // needn't list them.
    videos.push(...heard.filter(({ event }) => event === 'AdsButtonClick').map(({ event }) => [event]));
    expect(news().filter(([event]) => event !== 'AdsButtonClick')).toEqual(tells);
    // A page has only some of these buttons, so it doesn't matter whether a tap finds one.
    for (const way of ['btnOK', 'btnBack', 'btnClose']) drive.tap(way);
    drive.step(30);
  }
  // As many clicks were told as videos were asked of the portal.
  expect(videos).toHaveLength(portal.asked.length);
});

it('tells how a boss fight ended, and what the player had by then', async () => {
  const { engine, game, heard, news, portal } = await reported({ ...rich, currentDungeonId: 1 });
  const { drive } = engine;
  news();
  game.dungeons.EnterDungeon(1);
  drive.step(200);
  const { battle, bossList } = game.dungeons.fight!;
  // `Object.assign` returns the boss itself, so `Die` runs on the real one, now without health.
  for (const boss of bossList) Object.assign(boss, { hp: 0 }).Die(false);
  expect(battle.isMain).toBe(false);
  // Reads `heard` directly, because `news` would strip the common properties that are checked
  // here. The fields may be more than those listed, but there must be exactly one event, however
  // many bosses died.
  expect(heard).toMatchObject([
    {
      event: 'challenge_end',
      fields: {
        channel: 10,
        level: 8,
        gams: 500,
        sunshine: 1e9,
        gird4: 5,
        gird1: 0,
        Plant_num: 1,
        Challenge_result: 1,
      },
    },
  ]);
  news();
  drive.step(200);
  expect(drive.tap('btnVideo')).toBe(true);
  drive.step(30);
  portal.answer();
  drive.step(200);
  // The video is told first, then the diamonds it brings, under the number that `UIDungeonReward`
  // has in the table.
  expect(news('assist_action', 'gem_use_or_gain')).toEqual([
    ['assist_action', 18],
    ['gem_use_or_gain', 1, 45, 10, -1],
  ]);
});
