import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { GGuide } from '../pages/guide/g-guide';
import type { GD_Role } from '../player/gd-role';
import type { TankMerge } from '../tank-merge';
import { Newcomer } from '../testing/newcomer';
import { openedPage } from '../testing/opened-page';
import { Analytics, type TaEvent } from './analytics';
import { reportPlay, reportStart } from './report-play';

async function reported(role?: Partial<GD_Role>) {
  const heard: TaEvent[] = [];
  const to = new Analytics((event) => void heard.push(event));
  const learnt = { customData: { GameOnEnterGuide_Step: 99, PrivilegeGuide: 1, sunsday: 1 } };
  const storage = new MemoryStorage(role && { Quimb_Save100: JSON.stringify({ ...learnt, ...role }) });
  const opened = await openedPage({ storage }, undefined, {
    start: (page, engine) => reportStart(engine, page, to),
  });
  reportPlay(opened.page, to);
  /** What was told since the last question: names, and numbers in the order in which they stand. */
  const news = (...of: string[]): unknown[][] =>
    heard.splice(0).flatMap(({ event, fields }) => {
      if (of.length > 0 && !of.includes(event)) return [];
      const { channel, gameId, level, sunshine, gams, plantMaxLv, Zhanli, Plant_num, ...own } = fields;
      return [[event, ...Object.entries(own).flatMap(([name, value]) => (name.startsWith('gird') ? [] : value))]];
    });
  return { ...opened, heard, news };
}

it('tells how a newcomer gets through the start and his first lessons', async () => {
  const { engine, game, news, page } = await reported();
  expect(news()).toHaveLength(10);
  const newcomer = new Newcomer(engine, game, page.classes.GGuide as GGuide);
  for (let step = 0; step < 60 * 240 && game.data.role.lv < 2; step++) {
    newcomer.play();
    engine.drive.step();
  }
  engine.drive.step(120);
  expect(news('Tutorial', 'sign_in', 'level_change')).toEqual([
    ...[1, 2, 3, 4, 200, 5].map((step) => ['Tutorial', step]),
    ['sign_in', 0],
    ['Tutorial', 6],
    ['level_change', 1, 1, game.data.allSeeds.playerRanks[2]!.rightPower],
  ]);
});

const rich = { lv: 8, maxPlayerRank: 8, star: 500, money: 1e9, highestTank: 12, money2: 400, tanks: { 3: 5, 7: 2 } };

it('tells of every video, diamond and purchase what it was for', async () => {
  const { engine, game, news, portal } = await reported(rich);
  const { drive } = engine;
  engine.clock.pass(2000);
  const { data, offers } = game;
  game.field.pause = true;
  const { playerRanks, tanks } = data.allSeeds;
  const { rightPower } = playerRanks[9]!;
  const price = tanks[8]!.priceStars;
  const deeds: [open: (game: TankMerge) => void, taps: string[], tells: unknown[][]][] = [
    [({ ui }) => ui.UISpdUp.Show(), ['btnVideoFree'], [['assist_action', 4]]],
    [({ ui }) => ui.UIBank.Show(), ['btnVideo'], [['assist_action', 10]]],
    [
      ({ ui }) => ui.UINewTank.Show(9),
      ['btnVideo'],
      [
        ['assist_action', 3],
        ['gem_use_or_gain', 1, tanks[9]!.rewardStars, 12, -1],
      ],
    ],
    [({ ui }) => ui.UIFlyBoxReward.ShowBoxReward(), ['btnVideo'], [['assist_action', 8]]],
    [
      ({ ui }) => ui.UIFlyBoxReward.ShowBuffReward(),
      ['toggle', 'btnStar'],
      [['gem_use_or_gain', 0, data.GetAutoComposeCostStar(), 4, -1]],
    ],
    [
      ({ ui }) => ui.UIBuyDiamond.Show(),
      ['btnVideo'],
      [
        ['assist_action', 13],
        ['gem_use_or_gain', 1, offers.diamonds!.stars, 9, -1],
      ],
    ],
    [({ goods }) => goods.buyForMoney(1), [], [['shop_action', 1, 2, data.GetTankCost(1)]]],
    [
      ({ goods }) => goods.buyForStars(8),
      [],
      [
        ['gem_use_or_gain', 0, price, 7, 8],
        ['shop_action', 8, 1, price],
      ],
    ],
    [({ ui }) => ui.UIShop.Show('cards'), ['btnPage1'], [['Privilege', 1, 1], ['shop_plantPage']]],
    [
      ({ ui }) => ui.UIRank.Show(),
      ['btnRankDown', 'btnOK'],
      [
        ['assist_action', 16],
        ['level_change', 8, 2, rightPower],
      ],
    ],
    [
      ({ field }) => field.breached.send(),
      [],
      [
        ['level_end', 7, playerRanks[8]!.rightPower],
        ['Tutorial', -1],
        ['Tutorial', 100],
      ],
    ],
  ];
  news();
  for (const [open, taps, tells] of deeds) {
    open(game);
    for (const name of taps) {
      drive.step(130);
      expect(drive.tap(name), name).toBe(true);
    }
    drive.step(30);
    portal.answer();
    drive.step(200);
    expect(news()).toEqual(tells);
    for (const way of ['btnOK', 'btnBack', 'btnClose']) drive.tap(way);
    drive.step(30);
  }
});

it('tells how a boss fight ended, and what the player had by then', async () => {
  const { engine, game, heard, news } = await reported({ ...rich, currentDungeonId: 2 });
  const { drive } = engine;
  news();
  game.dungeons.EnterDungeon(1);
  drive.step(200);
  const { battle, bossList } = game.dungeons.fight!;
  for (const boss of bossList) Object.assign(boss, { hp: 0 }).Die(false);
  expect(battle.isMain).toBe(false);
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
});
