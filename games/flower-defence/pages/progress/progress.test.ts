/*
 * Plays the missions, shop, handbook, news and unlock windows through a whole opened page, with
 * saved data, a clock the tests move and a test host. `start` builds that page and hands back
 * helpers that show windows, tap by name, close what the host has open and start the game again.
 * Most checks compare coins or gems before and after, or read the text a window shows. Rewards are
 * checked across a restart too, so storage has to travel from one start to the next through
 * `later`. Time moves by `drive.step` and `clock.pass`, and windows need such steps before they
 * can be tapped.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import type { Param, WindowName } from '../../shell/windows';
import { openedPage } from '../../testing/opened-page';
import { type Given, saved } from '../../testing/stepped-game';
import type { fui_render_item } from '../components/handbook';
import type { fui_render_shop } from '../components/shop';
import type { ViewMgr } from '../view-mgr';
import type { WinHandbook } from './win-handbook';
import type { WinNotice } from './win-notice';
import { makeSkillInfo, type WinShop } from './win-shop';

/**
 * Local time, like the midnight that the missions wait for: exactly 12 hours are left of this day
 * in any time zone without a clock change on it.
 */
const noon = new Date(2026, 0, 5, 12).getTime();
const DAY = 86_400_000;

/**
 * With `storage` the `given` state is not used at all, since `saved` is only built where no
 * storage came in. That is how `later` goes on from what the game itself has written.
 */
async function start({ player, ...given }: Given = {}, storage?: MemoryStorage, now = noon) {
  const host = new TestHost();
  // Coins and gems begin at 0, so a test can name the exact sum that was paid. Fields from the
  // test's own `player` come last and win over these.
  const own = { lastAwardTime: now, lastGetTimeRewardsTime: now, coinAmount: 0, gemAmount: 0, ...player };
  const opened = await openedPage(
    { storage: storage ?? new MemoryStorage(saved({ ...given, player: own })), now },
    { page: host },
  );
  const { engine, game, page } = opened;
  const { drive } = engine;
  const told: string[] = [];
  // Keeps every notice in order, so a test can check both what was said and that nothing was said.
  game.notice.shown.on(told, (text) => told.push(text));
  const tap = (name: string): void => {
    // A failed tap ends the test here with the name of the button, not some lines later with a
    // wrong sum.
    expect(drive.tap(name), name).toBe(true);
    drive.step(40);
  };
  const show = <N extends WindowName>(name: N, ...param: Param<N>): void => {
    game.windows.showWindow(name, ...param);
    drive.step(40);
  };
  const end = (): void => {
    host.close();
    drive.step(40);
  };
  /** The page closes now. */
  const later = (days = 0) => {
    // One more engine step comes before the page is hidden, and only then is the storage taken for
    // the next start.
    engine.step();
    page.hide();
    // `now` is the time of this start, not the time its clock has reached since. After a clock
    // passed midnight, `later()` still begins at the first noon and `later(2)` two days after that
    // noon.
    return start({}, engine.storage.copy(), now + days * DAY);
  };
  return { ...opened, drive, end, host, later, show, tap, told };
}

type Started = Awaited<ReturnType<typeof start>>;

/**
 * Sends the event the board would send for a merge, so no plants have to be moved.
 */
const merge = ({ game }: Started, level: number, times: number): void => {
  for (let i = 0; i < times; i++) game.events.event('MERGE_PLANTS', { level });
};

const stateOf = ({ game }: Started, id: string) => {
  const { achieve, daily } = game.missions;
  // The total is looked at last. An id that isn't listed gives undefined, which is how a test sees
  // that a mission is hidden or gone.
  const mission = [...daily, ...achieve, game.missions.getDailyTotal()!].find((each) => each.id === id);
  return mission && `${mission.cur}/${mission.quest}`;
};

describe('missions', () => {
  it('count a merge everywhere at once, and list the lowest of each row', async () => {
    const started = await start();
    const { end, game } = started;
    // Six merges at level 7 give Q2 6 of 10, while A2 stops at its goal of 5 and A3 isn't listed
    // until A2 has been taken.
    merge(started, 7, 6);
    expect([stateOf(started, 'Q2'), stateOf(started, 'A2'), stateOf(started, 'A3')]).toEqual([
      '6/10',
      '5/5',
      undefined,
    ]);
    // A mission that isn't listed can't be taken: the host must not be asked for anything.
    game.missions.getMissionReward('A3');
    expect(started.host.asked).toBe(0);
    game.missions.getMissionReward('A2');
    end();
    end();
    // A3 shows 6/20, not 0/20 or 5/20: the hidden mission has counted all six merges.
    expect([stateOf(started, 'A2'), stateOf(started, 'A3'), game.player.Gem]).toEqual([undefined, '6/20', 10]);
  });

  it('of a day are summed up, and their sum may be doubled at once', async () => {
    const started = await start();
    const { drive, end, game, tap } = started;
    const { events } = game;
    // Each of these lines fulfils one daily mission: ten merges, ten passes, five videos and one
    // drone. That makes 4 of 5 for the total, and the hamster is the fifth.
    merge(started, 2, 10);
    for (let i = 0; i < 10; i++) events.event('ENEMY_CLEER_INMAP');
    for (let i = 0; i < 5; i++) events.event('UI_WINFAILVIDEOOK');
    events.event('GET_ONCE_DRONE');
    expect(stateOf(started, 'Q1')).toBe('4/5');
    events.event('UPDATE_HAMSTER');
    expect(stateOf(started, 'Q1')).toBe('5/5');
    drive.step(200);
    game.windows.showWindow('WinMission');
    drive.step(40);
    game.missions.getMissionReward('Q1');
    end();
    // The offer to double isn't certain to be there, so the test takes whichever button it finds
    // and expects 300 or 150 gems to match.
    const isDouble = drive.find('btn_getDouble') !== null;
    tap(isDouble ? 'btn_getDouble' : 'btn_get');
    expect(game.player.Gem).toBe(isDouble ? 300 : 150);
  });

  it('whose reward is on show are paid at the next start, and stay taken', async () => {
    const started = await start();
    for (let i = 0; i < 5; i++) started.game.events.event('UI_WINFAILVIDEOOK');
    started.game.missions.getMissionReward('Q4');
    started.end();
    // Nothing is paid while the reward window still waits for a tap. The debt has to be in the
    // storage already, as the page closes in this state.
    expect(started.game.player.Gem).toBe(0);
    const again = await started.later();
    expect([again.game.player.Gem, again.game.missions.daily.find(({ id }) => id === 'Q4')?.hasGot]).toEqual([
      100,
      true,
    ]);
  });

  it('begin anew at midnight, also in an open page, and after a start on another day', async () => {
    const started = await start();
    merge(started, 7, 3);
    started.show('WinMission');
    // 11 h and 3598 s after noon it is 23:59:58. The steps that follow use up part of the last 2
    // s, so the last digit of the countdown is left open.
    started.engine.clock.pass(11 * 3_600_000 + 3_598_000);
    started.drive.step(40);
    expect(started.drive.find('render_total/end_time_txt')?.text).toMatch(/^刷新时间：00:00:0\d$/);
    started.drive.step(200);
    // Midnight empties the daily Q2, while the achievement A2 keeps its three merges.
    expect([stateOf(started, 'Q2'), stateOf(started, 'A2')]).toEqual(['0/10', '3/5']);
    expect(started.drive.find('render_total/end_time_txt')?.text).toMatch(/^刷新时间：23:59:5\d$/);
    // The fourth merge falls after midnight. It stays in A2 at both later starts, but is gone from
    // Q2 on the other day.
    merge(started, 7, 1);
    const same = await started.later();
    const next = await started.later(2);
    expect([stateOf(next, 'Q2'), stateOf(next, 'A2'), stateOf(same, 'A2')]).toEqual(['0/10', '4/5', '4/5']);
  });
});

describe('the shop', () => {
  // The best plant is 12, and what may be bought, and how, depends on it.
  const rich = { maxPlantLevel: 12, coinAmount: 1e12, gemAmount: 100 };

  it('opens at the plant for a video, and hides what is above the best one', async () => {
    const { game, drive, show } = await start({ player: rich });
    game.windows.showWindow('WinShop');
    // No other rows are seen while it comes up.
    expect(drive.find('list_shop')!.text).toContain('免费');
    show('WinShop');
    const { shop } = game;
    // With 12 as the best, 9 goes for a video and 10 for gems, 11 and 12 wait for better plants,
    // and 13 is masked.
    expect([9, 10, 11, 12, 13].map((level) => shop.getBuyType(shop.getPlantsByLevel(level)!))).toEqual([
      'AD',
      'G',
      'U',
      'U',
      'MASK',
    ]);
    const all = drive.find('list_shop')!.text;
    // `[^?]*` keeps a match from running on into the masked row with its question marks. The
    // unlocking level is two above the row: 13 for 11, and 14 for 12.
    for (const row of [/\b9 [^?]*免费/, /\b10 [^?]* 35/, /\b11 [^?]* 13 合成后解锁/, /\b12 [^?]* 14 合成后解锁/]) {
      expect(all).toMatch(row);
    }
    expect(all).toContain('13 ? ? 技能：?%的概率造成?秒减速 15 合成后解锁');
  });

  it('takes the discounted price and ends the discount, and nothing while the board is full', async () => {
    const { engine, game, show, told } = await start({ player: rich });
    const { player, shop } = game;
    const level = 8;
    const price = shop.getCostCoin(level);
    // A discount of 7 means that seven tenths of the price are paid.
    game.own.shop_Discount = { plantLevel: level, discount: 7, refreshTime: game.common.servertime.now };
    const before = player.Coin;
    show('WinShop');
    const { list_shop } = ((game.windows as ViewMgr).getWindow('WinShop') as WinShop).parts.shop;
    // Rows are 176 high, so for level 8 the list moves by 176 * 7 = 1232 and row 7, counted from
    // 0, stands at the top.
    list_shop.offset = 176 * (level - 1);
    const buy = (): void => {
      const { btn_buy } = list_shop.rowAt(level - 1)!.parts as unknown as fui_render_shop;
      // Each row has its own `btn_buy`, so a name alone wouldn't say which one is meant. The
      // middle of this one is turned into stage coordinates and touched there.
      const { x, y } = engine.stage.root.toLocal({ x: btn_buy.wide / 2, y: btn_buy.high / 2 }, btn_buy);
      for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y });
      engine.drive.step(40);
    };
    buy();
    const paid = before - player.Coin;
    // A plant level of 0 says that the discount is over after one purchase.
    expect([paid, shop.getShop_Discount().plantLevel, told]).toEqual([(price * 7) / 10, 0, ['购买成功']]);
    // Fills each empty place, so the next purchase must fail for want of room and cost nothing.
    for (const { index, plant } of game.board.plantMap) {
      if (!plant) game.board.AddPlant(game.plants.CreatePlantInViewByLevel(1), index);
    }
    buy();
    expect([before - player.Coin, told.at(-1)]).toEqual([paid, '没有空地了']);
    expect([shop.buyPlants(9), shop.getADIndex()]).toEqual([false, 8]);
  });

  // 0.085 is cut to 8%, not rounded to 9. 0.29 must still give 29, although 0.29 * 100 is
  // 28.999999999999996 in floating point, so plain cutting off would say 28. A `SlowPer` of 0
  // reads as freezing.
  it.each([
    [{ Crit: 0.085, CritMultiply: 2 }, '8%的概率造成2倍伤害'],
    [{ SlowChance: 0.1, SlowPer: 0, SlowTime: 1000 }, '10%的概率造成1秒冰冻'],
    [{ StunChance: 0.29, StunTime: 500 }, '29%的概率造成0.5秒眩晕'],
  ])('says of %o what it does', (row, text) => {
    expect(makeSkillInfo(row as Parameters<typeof makeSkillInfo>[0])).toBe(text);
  });
});

describe('the handbook', () => {
  it('knows the first plant and zombie, and pays for it once', async () => {
    const started = await start();
    const { drive, engine, game, show, tap } = started;
    // Zombie 2001 is known from the very start, so its gift is waiting and the red dot is on.
    expect([game.handbook.IsTipsRed(), game.gameMgr.data.playerData.zombieUnlock.map(({ id }) => id)]).toEqual([
      true,
      [2001],
    ]);
    show('WinHandbook');
    expect(drive.find('item_list')?.text).toBe('已收集 1/64');
    tap('btn_achieve');
    expect([drive.find('item_list')?.text, drive.find('reward_icon')?.text]).toEqual(['已收集 1/28', '+5']);
    const { list_achieve } = ((game.windows as ViewMgr).getWindow('WinHandbook') as WinHandbook).parts;
    const { card } = list_achieve.rowAt(0)!.parts as unknown as fui_render_item;
    const { x, y } = engine.stage.root.toLocal({ x: card.wide / 2, y: card.high / 2 }, card);
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y });
    drive.step(40);
    tap('btn_reward');
    // The gift is taken but its window is still open. The next start pays the 5 gems, and the
    // running game pays them when `btn_get` is tapped below; these are two separate games, so both
    // end at 5.
    const again = await started.later();
    expect([again.game.player.Gem, again.game.handbook.IsTipsRed()]).toEqual([5, false]);
    drive.step(200);
    tap('btn_get');
    expect([game.player.Gem, drive.find('btn_reward'), drive.find('reward_icon')]).toEqual([5, null, null]);
    tap('btn_close_item');
    tap('btn_close_list');
    // Closing the list sends REFRESHZOMBIE with false, and the mark on the page's own button goes.
    expect(drive.find('btn_Handbook/n2')).toBeNull();
  });
});

it('pays for the first share of a plant, where a host has shares', async () => {
  const { drive, engine, game, show, tap } = await start();
  const open = (): void => {
    show('WinHandbook');
    const { list_achieve } = ((game.windows as ViewMgr).getWindow('WinHandbook') as WinHandbook).parts;
    const { card } = list_achieve.rowAt(0)!.parts as unknown as fui_render_item;
    const { x, y } = engine.stage.root.toLocal({ x: card.wide / 2, y: card.high / 2 }, card);
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y });
    drive.step(40);
  };
  open();
  expect([drive.find('item_doc') !== null, drive.find('btn_share')]).toEqual([true, null]);
  tap('btn_close_item');
  // The card looks at platform and config when it is opened, so it was closed before and is opened
  // anew after this change.
  Object.assign(game.common.platform, { isqqgame: true });
  game.common.config.platformConfig = { status: 1, level: 2 };
  open();
  const coins = game.player.Coin;
  tap('btn_share');
  drive.step(200);
  tap('btn_get');
  const paid = game.player.Coin - coins;
  tap('btn_share');
  // The second share leaves the coins where the first put them: it pays nothing.
  expect([paid, game.player.Coin - coins]).toEqual([game.config.GetPlantConfigByLevel(1)!.unlockCoin, paid]);
});

it('tells the news in paragraphs as high as their text, and pays for each version once', async () => {
  const started = await start();
  const { drive, game, show, tap, told } = started;
  // 120 characters, enough for more than three times the height of a one-letter paragraph.
  const long = '花园'.repeat(60);
  game.common.config.platformConfig = { noticeShow: 1, noticeInfo: `A<dr>${long}<dr>C` };
  // `<dr>` parts the paragraphs, so the list gets three rows.
  expect(game.news.showNotice).toBe(true);
  show('WinNotice');
  expect(drive.find('list')?.text).toBe(`A ${long} C`);
  const { list } = ((game.windows as ViewMgr).getWindow('WinNotice') as WinNotice).parts;
  const [a, b, c] = [0, 1, 2].map((index) => list.rowAt(index)!.root.high) as [number, number, number];
  expect([a === c, b > 3 * a]).toEqual([true, true]);
  tap('btn_get');
  expect([game.player.Gem, game.news.showNotice, told]).toEqual([100, false, []]);
  show('WinNotice');
  // Shown again, the window offers no button and says that the gems have been taken.
  expect([drive.find('btn_get'), drive.find('label_gem')?.text]).toEqual([null, 'X100 （已领取）']);
});

it('announces what opens for 2 s, and never below another window', async () => {
  const { drive, game, show, tap } = await start({ level: 1 });
  game.gameMgr.SetLevel(2);
  const flown: string[] = [];
  game.functions.opened.on(flown, ({ Icon }) => flown.push(Icon));
  // The level was raised without play, so the check for new functions is asked for by hand.
  game.functions.onUnlockTesting();
  drive.step(150);
  show('WinShop');
  drive.step(300);
  // More than 300 steps below the shop must not use up the time of the announcement.
  expect(flown).toEqual([]);
  tap('btn_close');
  // The tap on close has stepped 40 already, so the text must still stand after 110 steps and be
  // gone after 140.
  drive.step(70);
  expect(drive.find('tips_txt')?.text).toBe('点击可以获得大量金币和钻石');
  drive.step(30);
  expect([drive.find('tips_txt'), flown]).toEqual([null, ['icon2']]);
});
