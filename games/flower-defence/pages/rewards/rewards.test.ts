/*
 * Plays the reward and offer windows on a whole opened page, with taps on named buttons and
 * stepped time. start() builds a game from a saved player and adds a TestHost that stands for the
 * site showing videos; a video counts as seen when end() is called. The checks then compare coins,
 * gems, plants and messages before and after. Two things matter most: a reward is paid exactly
 * once, whatever closes its window, and nothing is taken or paid for a video that did not run.
 */
import { describe, expect, it } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { zk_common_def } from '../../platform/zk-common-def';
import type { Param, WindowName } from '../../shell/windows';
import { openedPage } from '../../testing/opened-page';
import { saved } from '../../testing/stepped-game';

const poor = { coinAmount: 0, gemAmount: 0 };
/**
 * Months count from 0, so this is 5 January, 04:00 UTC, which is noon at UTC+8.
 */
const noon = Date.UTC(2026, 0, 5, 4);

/** A player who has signed in today, with a host that shows videos. */
async function start(
  player: object = {},
  more: { level?: number; plants?: Record<number, number>; seed?: number } = {},
) {
  const host = new TestHost();
  // Later spreads win: a case may set its own gems or sign-in time over the empty purse and the
  // time of today.
  const own = { lastGetTimeRewardsTime: noon, ...poor, ...player };
  const storage = new MemoryStorage(saved({ player: own, ...more }));
  const opened = await openedPage({ storage, now: noon, seed: more.seed }, { page: host });
  const { engine, game } = opened;
  const told: string[] = [];
  // The array is both the owner of the subscription and the place where messages gather, in the
  // order they were shown.
  game.notice.shown.on(told, (text) => told.push(text));
  /** The host says that the video is over. */
  const end = (): void => {
    host.close();
    // The answer of the host needs some frames to work its way through the game before anything
    // can be checked.
    engine.drive.step(20);
  };
  return { ...opened, host, end, storage, told, ...tools(engine, game) };
}

function tools(
  engine: Awaited<ReturnType<typeof openedPage>>['engine'],
  game: Awaited<ReturnType<typeof openedPage>>['game'],
) {
  const { drive } = engine;
  // Turns milliseconds into frames at 60 a second, rounded: 1990 ms is 119.4 and becomes 119
  // frames, 1020 ms is 61.2 and becomes 61. Together they are 180 frames, exactly 3 s.
  const wait = (ms: number): void => drive.step(Math.round((60 * ms) / 1000));
  // Keeps the order of the names asked for, so results can be compared with a plain list.
  const sees = (...names: string[]): string[] => names.filter((name) => drive.find(name) !== null);
  const tap = (name: string): void => {
    // A button that is missing or cannot be tapped fails right here under its own name, not later
    // through a wrong sum.
    expect(drive.tap(name), name).toBe(true);
    drive.step(40);
  };
  const show = <N extends WindowName>(name: N, ...param: Param<N>): void => {
    game.windows.showWindow(name, ...param);
    drive.step(40);
  };
  return { wait, sees, tap, show };
}

describe('a reward', () => {
  it('has its plain button after 2 to 3 s, and pays five times as much after a video, once', async () => {
    const { end, game, show, sees, tap, wait } = await start();
    // The delay varies between windows, so ten of them are tried: the button must be absent just
    // before 2 s and present at 3 s. Their plain rewards add up to 10 * 100 = 1000 coins.
    for (let i = 0; i < 10; i++) {
      game.windows.showWindow('WinGetReward', { type: 'gold', count: 100 });
      wait(1990);
      expect(sees('btn_get', 'btn_get_3', 'btn_get_5')).toEqual(['btn_get_3', 'btn_get_5']);
      wait(1020);
      expect(sees('btn_get')).toEqual(['btn_get']);
      tap('btn_get');
    }
    expect(game.player.Coin).toBe(1000);
    show('WinGetReward', { type: 'gold', count: 100 });
    tap('btn_get_5');
    end();
    // A second end must change nothing: 1000 and 5 * 100 make 1500, not 2000.
    end();
    expect([game.player.Coin, sees('btn_get_5')]).toEqual([1500, []]);
  });

  it('arrives also when another takes its place, or its page closes', async () => {
    const { engine, game, page, show, sees, storage } = await start();
    show('WinGetReward', { type: 'gold', count: 100 });
    show('WinGetReward', { type: 'diamond', count: 7 });
    // The second window has taken the place of the first, whose coins are paid at once. Its own 7
    // gems are shown but not yet paid.
    expect([game.player.Coin, game.player.Gem]).toEqual([100, 0]);
    show('WinGetReward', { type: 'diamond', count: 0 });
    expect(sees('label_gem')).toEqual(['label_gem']);
    engine.step();
    page.hide();
    // Starts anew from the same storage, which proves that the gems were not just paid but also
    // saved.
    const again = await openedPage({ storage, now: noon });
    expect([again.game.player.Coin, again.game.player.Gem]).toEqual([100, 7]);
  });

  it('is offered twice in six of ten cases, and never with both main buttons', async () => {
    const { game, sees, engine } = await start();
    const counts = { double: 0, plain: 0 };
    // With a chance of 0.6 about 600 of 1000 are expected, with a standard deviation near 15, so a
    // margin of 50 leaves room for chance. showWindow is called directly, because the 40 frames of
    // show() would add up over so many rounds.
    for (let i = 0; i < 1000; i++) {
      game.windows.showWindow('WinGetDoubleReword', { type: 'gold', count: 1 });
      const shown = sees('btn_getDouble', 'btn_get');
      // One button out of the two, no more and no fewer; the counting below relies on it.
      expect(shown).toHaveLength(1);
      counts[shown[0] === 'btn_get' ? 'plain' : 'double'] += 1;
      if (i % 100 === 0) engine.step();
    }
    expect(Math.abs(counts.double - 600)).toBeLessThan(50);
  });

  it('of two new plants in the queue is there at the next start', async () => {
    const { engine, game, page, sees, storage, tap, wait } = await start({ maxPlantLevel: 5 });
    // The coins belong to the plants three levels below the new ones: 3 for level 6 and 4 for
    // level 7.
    const price = game.prices.GetCoinByLevel(3) + game.prices.GetCoinByLevel(4);
    // Both levels are reached before a frame passes, so the second window has to queue behind the
    // first. The page then closes without a tap, and both rewards must still be in the save.
    game.gameMgr.CheckUpdateMaxUnlockLevel(6);
    game.gameMgr.CheckUpdateMaxUnlockLevel(7);
    engine.step();
    page.hide();
    const gems = [6, 7].reduce((sum, level) => sum + game.config.GetPlantConfigByLevel(level)!.PrizeGem, 0);
    // A copy, since the first game plays on below and would otherwise write into the storage the
    // second one uses.
    const again = await openedPage({ storage: storage.copy(), now: noon });
    expect([again.game.player.Coin, again.game.player.Gem]).toEqual([price, gems]);
    // A player who stays sees one after the other.
    for (let i = 0; i < 2; i++) {
      wait(5000);
      tap('btn_singleGet');
      wait(7000);
      expect(sees('btn_getDouble')).toEqual([]);
    }
    // The same sums as after the restart: staying and leaving must be worth equally much.
    expect([game.player.Coin, game.player.Gem]).toEqual([price, gems]);
  });

  it('for being away is tripled at once; closed, it comes again', async () => {
    const { game, show, tap } = await start();
    show('WinTimeReward', { amount: 1000, time: 3_600_000 });
    const before = game.player.getLastGetTimeRewardsTime();
    tap('btn_x');
    // Closing pays nothing and leaves the time of the last reward alone, which is why the same
    // offer can come again. Taking it moves that time on.
    expect([game.player.Coin, game.player.getLastGetTimeRewardsTime()]).toEqual([0, before]);
    show('WinTimeReward', { amount: 1000, time: 3_600_000 });
    tap('btn_getByAD');
    // Three times 1000, without a call of end(): this reward does not wait for a video to finish.
    expect(game.player.Coin).toBe(3000);
    expect(game.player.getLastGetTimeRewardsTime()).toBeGreaterThan(before);
  });

  it('waits for a player who comes back after half an hour', async () => {
    // One millisecond past half an hour is enough. The second player below has been away for
    // 1,700,000 ms, a little over 28 minutes, and sees nothing.
    const { game, sees, wait } = await start({ lastGetTimeRewardsTime: noon - 1_800_001 }, { level: 2 });
    wait(2500);
    expect(sees('t_timeDesc')).toEqual(['t_timeDesc']);
    expect(game.income.GetTimeRewardCoin(1_800_000)).toBeGreaterThan(0);
    const early = await start({ lastGetTimeRewardsTime: noon - 1_700_000 }, { level: 2 });
    early.wait(2500);
    expect(early.sees('t_timeDesc')).toEqual([]);
  });
});

describe('an offer', () => {
  it.each([
    [120, 150, '加速成功！'],
    [121, 121, '已达加速上限'],
  ])('of speed with %i s left leads to %i s', async (left, then, says) => {
    const { end, game, host, show, tap, told } = await start();
    game.events.event('ADD_BUFF_TIME', left);
    // Frames pass while the window is opened and tapped. With the game paused the seconds left
    // stay as set and can be compared exactly.
    game.gameMgr.IsPause = true;
    show('WinBuff');
    tap('btn_video');
    end();
    // From 120 s the video adds 30 and makes 150. At 121 it would make 151, so it is turned down
    // before the host is asked: Number(then > left) is 1 in the first case and 0 in the second.
    expect([game.plants.violentCD, told, host.asked]).toEqual([then, [says], Number(then > left)]);
  });

  it('of four plants takes its gems as they come, and none without a video', async () => {
    const { end, game, host, show, sees, tap, told } = await start({ gemAmount: 30 });
    let deliveries = 0;
    game.events.on('GET_ONCE_DRONE', game, () => {
      deliveries += 1;
    });
    show('winAirDrop');
    tap('btn_getByGem');
    // The tap starts the video but takes no gems yet; they go together with the delivery, after
    // end().
    expect([game.player.Gem, deliveries]).toEqual([30, 0]);
    end();
    expect([game.player.Gem, deliveries, sees('btn_getByGem')]).toEqual([0, 1, []]);
    game.player.Gem = 30;
    // Without a parent there is no host to show a video. Two taps follow, to see that neither
    // takes gems and that the count of deliveries stays at 1.
    host.parent = undefined;
    show('winAirDrop');
    tap('btn_getByGem');
    tap('btn_getByGem');
    expect([game.player.Gem, deliveries, told.at(-1)]).toEqual([30, 1, '视频无法播放，过一会再试试吧。']);
  });

  it('in a treasure box becomes the plant that is had for a video, or leaves its plot empty', async () => {
    const { end, game, sees, tap, wait } = await start({ maxPlantLevel: 12 }, { plants: { 1: 12 } });
    const { board, shop } = game;
    const level = shop.getADPlantLevel();
    // The box drops a plant of level 1, so a higher level is needed to tell the exchanged plant
    // from the dropped one.
    expect(level).toBeGreaterThan(1);
    const drop = (): void => {
      game.events.event('GAME_ADDPLANT_INMAIN', { level: 1, pot: 4 });
      wait(400);
      // The dropped plant lands on plot 0, the first free one, and pressing it opens the box.
      board.press(board.plantMap[0]!.plant!);
      wait(600);
    };
    drop();
    expect(sees('label_level')).toEqual(['label_level']);
    tap('btn_free');
    end();
    wait(3300);
    expect([board.plantMap[0]!.plant?.level, board.plantMap[0]!.plant?.pot, sees('btn_free')]).toEqual([
      level,
      null,
      [],
    ]);
    // Plot 0 has to be free again, or the second drop would land somewhere else.
    board.RemovePlant(board.plantMap[0]!.plant!);
    drop();
    tap('btn_continue');
    expect(board.plantMap[0]!.plant).toBe(null);
  });

  it('of more levels needs a plant that still stands where it was merged', async () => {
    const { game, show, sees, tap } = await start({}, { plants: { 2: 9, 3: 9 } });
    const { board, player } = game;
    // Holds the plant itself, not its plot, as it stood when the offer was made. Removing it
    // afterwards makes the offer stale.
    const offer = (plot: number) => ({ fromPlant: board.plantMap[plot]!.plant!, toLevel: 11, configId: 1 });
    const gone = offer(2);
    board.RemovePlant(gone.fromPlant);
    show('WinSuperLevelUp', gone);
    // A stale offer opens no window and covers nothing, and it does not use up one of the day's
    // turns.
    expect([sees('toComp'), game.windows.isCovered]).toEqual([[], false]);
    expect(player.getDailySuperLevelUpCountByID(1)).toBe(0);
    show('WinSuperLevelUp', offer(3));
    tap('btn_getByAD');
    expect([board.plantMap[3]!.plant?.level, player.getDailySuperLevelUpCountByID(1)]).toEqual([11, 1]);
  });

  it('of coins for gems takes what it says, ten times a day', async () => {
    const { game, show, tap } = await start({ gemAmount: 1000, maxPlantLevel: 12 });
    const { exchange, player } = game;
    const prices: number[] = [];
    for (let i = 0; i < 11; i++) {
      const before = player.Gem;
      show('WinExchangeGold');
      tap('btn_get');
      prices.push(before - player.Gem);
    }
    // Nine exchanges take 5 * 50 + 100 + 150 + 200 + 250 = 950 of the 1000 gems. The 50 left are
    // too few for the tenth, so the last two taps take nothing.
    expect(prices).toEqual([50, 50, 50, 50, 50, 100, 150, 200, 250, 0, 0]);
    player.Gem = 300;
    // The tenth costs 300 and empties the purse, and an eleventh is refused. These calls go past
    // the window, which is what hands out the coins, so the sum below stays at nine amounts.
    expect([exchange.pay(), exchange.pay(), player.Gem]).toEqual([true, false, 0]);
    expect(player.Coin).toBe(9 * exchange.amount);
  });
});

it('says without a host that no video comes, takes nothing, and asks again at the next tap', async () => {
  const { game, host, show, tap, told } = await start({ maxPlantLevel: 12, gemAmount: 100 }, { plants: { 1: 12 } });
  host.parent = undefined;
  const { board, gameMgr, player } = game;
  // No zombie pays meanwhile.
  gameMgr.IsPause = true;
  // An offer is paired with the buttons that lead to a video. The plant for the box is looked up
  // when its window opens.
  const offers: readonly (readonly [open: () => void, buttons: readonly string[]])[] = [
    [() => show('WinGetReward', { type: 'gold', count: 100 }), ['btn_get_5', 'btn_get_3']],
    [() => show('WinGetLuckyCoins'), ['btn_getLuck_coins']],
    [() => show('WinExchangeGold'), ['btn_free']],
    [() => show('WinLuckyBox', board.plantMap[1]!.plant!), ['btn_free']],
    [() => show('WinBuff'), ['btn_video']],
    [() => show('winAirDrop'), ['btn_getByAD', 'btn_getByGem']],
  ];
  for (const [open, buttons] of offers) {
    open();
    // Going through the buttons twice shows that a failed video leaves them working. The messages
    // are cleared before a tap, so exactly one must come from it.
    for (const button of [...buttons, ...buttons]) {
      told.length = 0;
      tap(button);
      expect([button, ...told]).toEqual([button, '视频无法播放，过一会再试试吧。']);
    }
  }
  expect([player.Coin, player.Gem, host.asked]).toEqual([0, 100, 0]);
});

it('pays once, however fast the player taps', async () => {
  const { engine, game, show, wait } = await start({ gemAmount: 100 });
  show('WinHamsetReward', { amount: 2.13 });
  tapFast(engine, 'btn_get', 2);
  expect(game.player.Coin).toBe(106);
  show('WinTimeReward', { amount: 10, time: 1 });
  tapFast(engine, 'btn_getByAD', 2);
  // 106 and three times 10 make 136; a second payment would show as 166.
  expect(game.player.Coin).toBe(136);
  show('WinBuff');
  tapFast(engine, 'btn_gem', 2);
  expect(game.player.Gem).toBe(50);
  wait(1000);
});

it('waits where a host shows something of its own before a bonus, and pays what was asked for, once', async () => {
  const { end, game, show, tap, wait } = await start();
  // On this platform something else comes before the bonus, so the tap alone pays nothing yet.
  Object.assign(game.common.platform, { isqqgame: true });
  show('WinTimeReward', { amount: 10, time: 1 });
  tap('btn_getByAD');
  expect(game.player.Coin).toBe(0);
  show('WinTimeReward', { amount: 1000, time: 1 });
  // Read after the second window has taken over, so coins paid by that change are left out. Of the
  // tripled 10, which is 30, the last 20 arrive later. Nothing of the 1000 may be mixed in,
  // although its window is the open one.
  const before = game.player.Coin;
  end();
  end();
  wait(3100);
  expect(game.player.Coin - before).toBe(20);
});

it('asks each window’s own host for a share before its bonus, under the number of what is shared', async () => {
  const { engine, game, show, tap } = await start();
  const { platform, sdk } = game.common;
  // A fixed number in place of chance, so that the windows make the same choices on every run.
  Object.assign(engine, { random: () => 0.9 });
  const asked = (host: 'isqqgame' | 'iswxgame', button: string, open: () => void): (string | null)[] => {
    // Both flags are cleared before one is set, so platforms do not carry over between calls. The
    // reports are emptied for the same reason.
    Object.assign(platform, { isqqgame: false, iswxgame: false, [host]: true });
    sdk.reports.length = 0;
    open();
    tap(button);
    return sdk.reports.filter(([id]) => id === zk_common_def.REPORT_VIDEOAD).map(([, share]) => share);
  };
  const reward = (): void => show('WinGetReward', { type: 'gold', count: 100 });
  const investment = (): void => show('WinGetDoubleReword', { type: 'diamond', count: 100, winType: 'WinInvestment' });
  const plant = (best: number) => (): void => {
    // The best plant must match the level that is shown as new, since the last two cases differ in
    // nothing else.
    game.gameMgr.data.playerData.maxPlantLevel = best;
    show('WinGetNewPlant', { level: best, type: 0 });
  };
  // An empty list means that no share was reported. The same button reports 30 on one platform and
  // nothing on the other, and a new plant reports 16 at level 3 but nothing at level 2.
  expect([
    asked('isqqgame', 'btn_get_3', reward),
    asked('iswxgame', 'btn_get_3', reward),
    asked('isqqgame', 'btn_getDouble', investment),
    asked('isqqgame', 'btn_getDouble', plant(2)),
    asked('isqqgame', 'btn_getDouble', plant(3)),
  ]).toEqual([[], ['30'], ['25'], [], ['16']]);
});
