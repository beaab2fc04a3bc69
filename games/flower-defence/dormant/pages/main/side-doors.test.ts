/*
 * Tries the additional controls of the main scene on an opened page, with a saved player of level
 * 7 and a host that counts what it is asked. `beside` fetches the rooms first, because the side
 * doors come with them. Its `app` setting decides which controls exist: the income bar is there
 * only when it is off, so the test of the bar turns it off.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import type { MainScene } from '../../../pages/main-scene';
import type { ViewMgr } from '../../../pages/view-mgr';
import { platform } from '../../../shell/platform';
import { openedPage } from '../../../testing/opened-page';
import { saved } from '../../../testing/stepped-game';

async function beside(player: object, app = true) {
  const page = new TestHost();
  const storage = new MemoryStorage(saved({ level: 7, player }));
  const opened = await openedPage({ storage }, { page, settings: { ...platform, app } });
  const { sideDoors } = await (opened.game.windows as ViewMgr).fetchRooms();
  opened.engine.drive.step(2);
  return { ...opened, host: page, doors: sideDoors! };
}

// `paid` is a factor on what has grown: 5 seconds pay nothing, 20 minutes pay all of it at once,
// and 31 minutes open the window, which has added nothing yet.
it.each([
  [5000, 0, false],
  [20 * 60_000, 1, false],
  [31 * 60_000, 0, true],
])('pays on a tap what the garden has earned in %i ms, or in a window', async (ms, paid, isWindow) => {
  const { doors, engine, game } = await beside({}, false);
  const windows = game.windows as ViewMgr;
  engine.drive.step(30);
  game.player.setLastGetTimeRewardsTime(game.common.servertime.now - ms);
  const { Coin } = game.player;
  // Worked out before the tap, since payment sets the time back and the amount with it.
  const grown = game.income.GetTimeRewardCoin(game.income.GetTimeRewardTime());
  doors.income!._onClickTimeRewardComp();
  expect(game.player.Coin - Coin).toBe(paid * grown);
  expect(windows.isWindowShow('WinTimeReward')).toBe(isWindow);
  if (paid) expect(game.income.GetTimeRewardTime()).toBe(0);
});

it('points at the speed-up until the boss has gone, and once at the shop', async () => {
  const { doors, engine, game } = await beside({});
  const { hints } = doors;
  hints.checkShowGuideSpeedUp();
  hints.showGuideByShop();
  // The shop's hint is refused while the speed-up's is up, so lesson 2 isn't noted until the
  // second try.
  expect([hints.shown, game.guide.CheckExtraGudieByType(2)]).toEqual(['speed', false]);
  game.events.event('ENEMY_BOSS_END');
  hints.showGuideByShop();
  expect([hints.isShowShopGuide, game.guide.CheckExtraGudieByType(2)]).toEqual([true, true]);
  engine.drive.tap('btn_Shop');
  engine.drive.step(2);
  expect([hints.shown, (game.windows as ViewMgr).isWindowShow('WinShop')]).toEqual([null, true]);
});

it('calls the treasure zombie by itself once enough have fallen', async () => {
  // With 39 fallen the host is asked for nothing; at 40 the same call asks it once.
  const { doors, game, host } = await beside({ treasureGuide: 1, killCnt: 39 });
  doors.TreasureAuto();
  expect(host.asked).toBe(0);
  game.gameMgr.data.playerData.killCnt = 40;
  game.events.event('GAME_TREASURE_TIPS', 1);
  doors.TreasureAuto();
  expect(host.asked).toBe(1);
});

it.each([
  [true, []],
  [false, ['RankView', 'WinExchangeGold', 'WinFreeEarn']],
] as const)('leads to friends, coins and other games unless the settings hide them: %s', async (app, opened) => {
  const { engine, game } = await beside({}, app);
  const windows = game.windows as ViewMgr;
  engine.drive.step(30);
  const { btn_exchange, btn_More, btn_rank } = (windows.currentScene as MainScene).parts;
  const found = (['RankView', 'WinExchangeGold', 'WinFreeEarn'] as const).filter((name, index) => {
    const button = [btn_rank, btn_exchange, btn_More.btn_demo][index]!;
    // The third button is looked for on page 1 of `btn_More`, so that page is turned up first.
    if (index === 2) btn_More.state.page = 1;
    engine.drive.step(2);
    if (!engine.drive.find(button.label)) return false;
    engine.drive.tap(button.label);
    engine.drive.step(30);
    // Being found isn't enough: with `app` set, a tap on the third button leads to gems and not to
    // WinFreeEarn.
    const isOpen = windows.isWindowShow(name);
    // Closed before the next round, so that a window left open can't lie over the next button.
    windows.hideAllShowingWindow();
    engine.drive.step(30);
    return isOpen;
  });
  expect(found).toEqual(opened);
});
