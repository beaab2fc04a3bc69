/*
 * Checks the activity wheel twice: first the prize of each cell, paid from a save that still owes
 * it, then the whole page as a player taps through it. The first test needs no page, only a
 * stepped game whose role carries the debt.
 */
import { expect, it } from 'vitest';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import type { GD_Role } from '../../player/gd-role';
import { openedPage } from '../../testing/opened-page';
import { SteppedGame } from '../../testing/stepped-game';
import { Activity, cells } from './activity';
import { openActivity } from './open-activity';

const login = { isActivityRange: true, activity_51Tick: 3600 };
const learnt = { GameOnEnterGuide_Step: 99, '51FreeCount': 1 };

it('pays what lies in each cell, also when the page closed before the light had stopped', () => {
  const role: Partial<GD_Role> = { highestTank: 10, maxPlayerRank: 3, money: 0, customData: { ...learnt } };
  // The debt counts cells from 1, so `n + 1` owes cell n, and building the `Activity` pays it.
  const won = cells.map((_, n) => {
    const before = new SteppedGame({ role: { ...role, customData: { ...learnt, owed_activity: n + 1 } } });
    const { game } = before;
    const { boxes } = game.field;
    new Activity(game, login);
    const { spdUpTick, autoComposeTick, skinDebris } = game.data.role;
    const now = game.util.SystemMillionSecond();
    const bonuses = [spdUpTick, autoComposeTick, game.data.GetCustomData('X5_Money_EndTick')];
    // The columns are boxes, fragments, then seconds left of speed, automatic merging and fivefold
    // income; money and diamonds follow.
    const given = [
      boxes.needDropBox,
      skinDebris,
      ...bonuses.map((tick) => Math.max(0, Math.round((tick - now) / 1000))),
    ];
    // Suns and diamonds fly first, so they are counted only after six seconds.
    before.seconds(6);
    return [...given, Math.round(game.data.role.money), game.data.role.star];
  });
  const { game } = new SteppedGame({ role });
  const price = game.data.GetTankCost(game.shop.currBuyTankId);
  const { playerRanks, tanks } = game.data.allSeeds;
  expect(won[0]!.slice(1)).toEqual([0, 0, 0, 0, 0, 0]);
  // The first cell gives a random 5 to 10 plants, so only the lower bound is fixed.
  expect(won[0]![0]).toBeGreaterThanOrEqual(5);
  // With a best plant of 10 the diamond prizes use level 10 - 5 + 1 = 6 once, and 10 - 5 + 3 = 8
  // twice.
  expect(won.slice(1)).toEqual([
    [0, 0, 0, 0, 0, 2 * price, 0],
    [0, 0, 0, 0, 0, 0, tanks[6]!.priceStars],
    [0, 1, 0, 0, 0, 0, 0],
    [0, 0, 150, 180, 0, 0, 0],
    [6, 0, 0, 0, 0, 0, 0],
    [0, 0, 0, 0, 0, 4 * price, 0],
    [0, 5, 0, 0, 0, 0, 0],
    [0, 0, 0, 0, 60, 0, 0],
    [0, 0, 0, 0, 0, 0, 2 * tanks[8]!.priceStars],
    [0, 3, 0, 0, 0, 0, 0],
    [0, 0, 0, 0, 0, 4 * playerRanks[3]!.offlineMoney, 0],
  ]);
});

it('opens by itself once, takes the place of the daily wheel, and turns for a turn', async () => {
  const customData = { ...learnt };
  const storage = new MemoryStorage({ Quimb_Save100: JSON.stringify({ customData, highestTank: 9, skinDebris: 19 }) });
  const { engine, errors, game, page } = await openedPage({ storage });
  const { drive } = engine;
  const activity = openActivity(engine, page.classes as { game: typeof game; Screens: Screens }, login);
  drive.step(60);
  expect(drive.find('lActivityTime')!.text).toContain('距离活动结束:59分');
  drive.tap('btnFree');
  drive.step(30);
  // The turn is spent at once, and both buttons stay away while the light runs.
  expect([drive.find('btnFree'), drive.find('btnClose'), activity.turns]).toEqual([null, null, 0]);
  drive.step(60 * 12);
  drive.tap('btnOK');
  drive.step(30);
  drive.tap('btnFree');
  drive.step(30);
  expect(game.data.GetCustomData('owed_activity')).toBe(0);

  // The random prize may have added fragments, so the number is set again, one short of the price
  // of 20.
  Object.assign(game.data.role, { skinDebris: 19 });
  drive.tap('btnSkinConversion');
  drive.step(30);
  const boxes = game.field.boxes.needDropBox;
  drive.tap('btnConverTank0');
  drive.step(30);
  expect([activity.fragments, game.field.boxes.needDropBox]).toEqual([19, boxes]);
  Object.assign(game.data.role, { skinDebris: 20 });
  drive.tap('btnConverTank0');
  drive.step(30);
  // This exchange gives exactly 5 plants, with no chance in it.
  expect([activity.fragments, game.field.boxes.needDropBox - boxes, errors]).toEqual([0, 5, []]);
  for (const way of ['btnOK', 'btnClose', 'btnClose']) {
    drive.tap(way);
    drive.step(30);
  }
  drive.tap('btnLuckyWheel');
  drive.step(30);
  expect(drive.find('btnSkinConversion')).not.toBeNull();
  // The login gave 3600 seconds, so an hour later the activity is over.
  engine.clock.pass(3_600_000);
  drive.step(30);
  expect([drive.find('lActivityTime')!.text, activity.isOpen]).toEqual(['活动结束', false]);
});
