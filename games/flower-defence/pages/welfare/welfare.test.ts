/*
 * Runs the welfare windows inside a whole opened page, taps what a player would tap, and reads
 * back texts, counters and notices. start() builds the page from a saved game with its clock at
 * noon, and the helpers it returns move time in steps of a sixtieth of a second. A video asked for
 * stays under way until end() or host.close() answers it. What must outlast a closing is checked
 * through reopen(), which starts a second page from a copy of the storage, while the first page
 * can still be stepped. Taps take time too and count towards the waits around them.
 */
import { describe, expect, it, vi } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { openedPage } from '../../testing/opened-page';
import { saved } from '../../testing/stepped-game';
import type { ViewMgr } from '../view-mgr';
import type { WinLottery } from './win-lottery';
import type { WinSpinTable } from './win-spin-table';
import type { WinWelfare } from './win-welfare';

/**
 * Noon in local time is far from midnight in whatever time zone the tests run, so some seconds of
 * play stay within one day.
 */
const noon = new Date(2026, 0, 5, 12).getTime();
/**
 * Both times equal the start of the clock, so the sign-in doesn't come up over the window under
 * test. Tests of the sign-in set lastAwardTime to 0.
 */
const signed = { lastAwardTime: noon, lastGetTimeRewardsTime: noon };

interface Given {
  readonly player?: object;
  readonly level?: number;
  readonly seed?: number;
  readonly storage?: MemoryStorage;
  readonly plants?: Readonly<Record<number, number>>;
}

/** A player who has signed in today, unless the test says otherwise. */
async function start({ player = {}, seed, storage: stored, ...more }: Given = {}) {
  const host = new TestHost();
  // The test's own player values are spread last and win over the signed ones. The 20 here is the
  // sum that the labels start from: 20.00元, and 20.20元 after a packet of 0.2.
  const texts = { gameMoney: '20', ...saved({ player: { ...signed, ...player }, ...more }) };
  // A storage that is handed in replaces these texts as a whole; player, level and plants then
  // have no effect. A reopened page relies on that.
  const storage = stored ?? new MemoryStorage(texts);
  const opened = await openedPage({ storage, now: noon, seed }, { page: host });
  const { engine, game, page } = opened;
  const { drive } = engine;
  const told: string[] = [];
  game.notice.shown.on(told, (text) => told.push(text));
  // Sixty steps make a second: 700 ms are 42 steps, and 60 ms are 3.6, rounded to 4.
  const wait = (ms: number): void => drive.step(Math.round((60 * ms) / 1000));
  return {
    ...opened,
    host,
    told,
    wait,
    tap(name: string): void {
      // A name that can't be tapped fails the test here, with that name in the message. The 700 ms
      // that follow have to be added to the timings of the test.
      expect(drive.tap(name), name).toBe(true);
      wait(700);
    },
    /** The host says that the video is over; some rewards come 3 s later. */
    end(ms = 3100): void {
      host.close();
      wait(ms);
    },
    // The names come back in the order they were asked for, so an expected list must keep that
    // order.
    sees: (...names: string[]): string[] => names.filter((name) => drive.find(name) !== null),
    text: (name: string): string | undefined => drive.find(name)?.text,
    /** The page closes at this moment, and the player opens it again. */
    async reopen() {
      // The copy is taken after hide(), so it holds what the old page has written up to its end.
      // The clock of the new page starts at noon again, on the same day.
      engine.step();
      page.hide();
      return start({ storage: (engine.storage as MemoryStorage).copy() });
    },
  };
}

describe('red packets', () => {
  it('of levels open without a video once, and turn their row while the list is open', async () => {
    const { end, game, host, sees, tap, text, told, wait } = await start({ level: 3 });
    expect(text('label_red')).toBe('20.00元');
    game.windows.showWindow('WinLevelReward');
    wait(1000);
    game.windows.showWindow('WinRedPacket', 1);
    wait(700);
    expect([sees('guide_mask'), game.gameMgr.IsPause]).toEqual([['guide_mask'], true]);
    // Beside the packet.
    tap('n12');
    expect(sees('guide_mask', 'btn_close')).toEqual(['btn_close']);
    tap('btn_open');
    // The first packet brings 6.66 with no video: 20.00 becomes 26.66, and the battle goes on.
    expect([text('label_red'), sees('btn_open'), game.gameMgr.IsPause]).toEqual(['26.66元', [], false]);
    game.windows.showWindow('WinRedPacket', 2);
    wait(700);
    expect(sees('guide_mask')).toEqual([]);
    tap('btn_open');
    expect(text('label_red')).toBe('26.66元');
    host.close();
    wait(1000);
    // Nothing else can be pressed while the reward is on its way.
    tap('btn_close');
    // The video closed 1700 ms ago, 1000 of the wait and 700 of the tap. The tap on btn_close has
    // changed nothing, and the 3.5 is not on the label yet.
    expect([sees('gift', 'btn_open'), text('label_red')]).toEqual([['gift', 'btn_open'], '26.66元']);
    wait(2000);
    expect(sees('gift')).toEqual([]);
    end();
    expect([text('label_red'), sees('btn_open'), told.at(-1)]).toEqual(['30.16元', [], '获得3.5元']);
    // The list was opened before both packets, so two marks mean that its rows were redrawn in
    // place and not by a new opening.
    expect(text('list')?.match(/已领取/g)).toHaveLength(2);
  });

  it('of drops pay what they held when the video was asked for, also late', async () => {
    const { end, game, sees, tap, text, told, wait } = await start();
    game.windows.showWindow('WinRedOpen', { count: 0.2 });
    wait(700);
    tap('btn_open');
    tap('btn_close');
    // Closing the packet lets the battle go on although its video is still under way.
    expect(game.gameMgr.IsPause).toBe(false);
    game.windows.showWindow('WinRedOpen', { count: 0.05 });
    wait(700);
    end(100);
    // The video answers for the packet that asked: 0.2 is paid, although the one now on show holds
    // 0.05. That one keeps its button and needs a video of its own.
    expect([text('label_red'), told, sees('btn_open')]).toEqual(['20.20元', ['领取红包成功'], ['btn_open']]);
    tap('btn_open');
    end(100);
    expect([text('label_red'), text('amount'), game.player.redReceiveCount]).toEqual(['20.25元', '0.05', 2]);
    wait(3500);
    expect([sees('opened'), game.gameMgr.IsPause]).toEqual([[], false]);
  });

  it('are play money: players who ask for it are told so, and nothing moves', async () => {
    const { game, sees, tap, text, told, wait } = await start({ player: { redMoney: 0.03 } });
    game.windows.showWindow('WinExtractRed');
    wait(700);
    const tiles = [0, 1, 2, 3, 4, 5, 6].map((index) => text(`extractText_${index}`)?.split(' ')[0]);
    expect(tiles).toEqual(['80元', '100元', '200元', '5元', '100元', '150元', '200元']);
    tap('btn_immediately_receive');
    tap('btn_immediately_receive');
    tap('extractText_1');
    // With tile 1 chosen, 0.03 is not enough and the button is off, so no third notice may appear.
    tap('btn_immediately_receive');
    expect(told).toEqual(['游戏币不能提现', '游戏币不能提现']);
    // The label shows the balance of 20, while RedMoney, here 0.03, decides whether a tile can be
    // asked for.
    expect([text('red_text'), game.player.RedMoney]).toEqual(['20.00元', 0.03]);
    expect(sees('extract_form')).toHaveLength(1);
  });
});

it('rains for 10 s after 5 s of countdown, three or four packets a second, and pays also when the page closes', async () => {
  const opened = await start({ level: 3 });
  const { engine, end, game, tap, text, wait } = opened;
  const heard: [string, number][] = [];
  let began = 0;
  // Steps since the start as seconds with one decimal: 60 steps give 10, then 1. The start is read
  // when a sound plays, so it may be set after this line.
  game.policy.playSound = (name) => void heard.push([name, Math.round((engine.steps - began) / 6) / 10]);
  tap('btn_fallred');
  end();
  // 54 steps are the 900 ms that the next wait begins with. Counted from there, the cues at 2000,
  // 3000 and 4000 ms come out as 2, 3 and 4.
  began = engine.steps + 54;
  wait(900 + 4900);
  expect(heard.filter(([name]) => name === 'FALL_RED_CD').map(([, at]) => Math.round(at))).toEqual([2, 3, 4]);
  wait(200);
  // The rain has hardly begun, yet the new page must already hold its money and one turn less. The
  // sum is booked before the packets fall and doesn't depend on how many are hit.
  const closed = await opened.reopen();
  const balance = Number.parseFloat(closed.text('label_red')!);
  expect([20.03, 20.04, 20.05]).toContain(balance);
  expect(closed.game.welfare.rain.left).toBe(2);
  // Sprites go back to a pool and fall again, so the same object may stand for several packets.
  // Remembering just those of the step before lets a returning one count anew.
  const seen = new Set<unknown>();
  let falls = 0;
  for (let step = 0; step < 600; step++) {
    engine.step();
    const flying = engine.stage.root.getChildrenByLabel('packet', true);
    for (const red of flying) if (!seen.has(red)) falls += 1;
    seen.clear();
    for (const red of flying) seen.add(red);
  }
  // Three or four a second make 30 to 40 in ten seconds. The bounds are a little wider because the
  // 600 steps don't start exactly with the rain.
  expect([falls >= 28, falls <= 41]).toEqual([true, true]);
  // The window hides 2.5 s after the rain has ended, and the battle goes on. The label must equal
  // the sum of the reopened page, or something was paid twice.
  wait(4000);
  expect([Number.parseFloat(text('label_red')!), game.gameMgr.IsPause]).toEqual([balance, false]);
});

it('lets a packet of the rain burst below the finger', async () => {
  const { engine, game, wait } = await start({ level: 3 });
  const { root } = engine.stage;
  game.windows.showWindow('WinFallRed');
  // Five seconds of countdown and about two of rain: time enough for a packet to be well inside
  // the stage.
  wait(7000);
  const packet = root.getChildrenByLabel('packet', true).find(({ y }) => y > 300)!;
  // A packet is anchored in its middle, so its own point 0, 0 is where the finger goes, once
  // turned into the root's coordinates. The press alone bursts it; no lifting of the finger is
  // reported.
  const { x, y } = root.toLocal({ x: 0, y: 0 }, packet);
  engine.touches.report({ kind: 'down', id: 1, x, y });
  // Four steps, about 67 ms, end amid the 140 ms of the burst: the packet is larger and paler but
  // still there. Seven more steps carry it past the end.
  wait(60);
  const during = [packet.parent !== null, packet.scale.x > 1, packet.alpha < 1];
  wait(120);
  expect([during, packet.parent]).toEqual([[true, true, true], null]);
});

describe('the sign-in', () => {
  it('offers a packet on the first day, has no way out but a claim, and remembers the packet', async () => {
    const opened = await start({ player: { lastAwardTime: 0 } });
    const { game, sees, tap, wait } = opened;
    wait(2500);
    expect(sees('btn_getaward', 'btn_share', 'btn_close')).toEqual(['btn_getaward', 'btn_share']);
    tap('btn_getaward');
    // The claim is booked as soon as it is tapped: the counter stands at 2 while the packet still
    // waits to be opened.
    expect([sees('btn_getaward', 'btn_open'), game.gameMgr.data.playerData.getawardtime]).toEqual([['btn_open'], 2]);
    const next = await opened.reopen();
    next.wait(2500);
    expect(next.sees('btn_getaward', 'btn_open')).toEqual(['btn_open']);
    next.tap('btn_open');
    next.end(100);
    expect(next.text('label_red')).toBe('20.20元');
    const last = await next.reopen();
    last.wait(2500);
    expect([last.sees('btn_getaward', 'btn_open'), last.text('label_red')]).toEqual([[], '20.20元']);
  });

  it('pays gems where the claim is doubled', async () => {
    const { engine, game, text, wait } = await start({ player: { lastAwardTime: 0 } });
    wait(2500);
    tapFast(engine, 'btn_share', 3);
    wait(700);
    // Three quick taps move the sign-in on by one day, not by three.
    expect([text('label_gem'), game.welfare.signIn.next]).toEqual(['x100', 2]);
  });

  it('comes after the boss of the sixth level, and the packet of that level some seconds later', async () => {
    const { game, sees, tap, wait } = await start({ level: 7, player: { lastAwardTime: 0 } });
    game.bossResult.show({ success: true, amount: 100 });
    game.bossResult.collect();
    wait(8500);
    expect(sees('btn_open', 'signForm')).toEqual(['signForm']);
    tap('btn_getaward');
    tap('btn_close');
    wait(7000);
    // 7.7 s after the tap on btn_close nothing has come yet; one second later the packet is there.
    expect(sees('btn_open', 'signForm')).toEqual([]);
    wait(1000);
    // The first of all says what it is, and opens at once.
    expect(sees('guide_mask')).toEqual(['guide_mask']);
    tap('btn_open');
    // The packet of the sign-in was closed unopened, so the 1.5 above the starting 20 is what the
    // level's packet brought.
    expect([sees('btn_open', 'signForm'), game.player.balance]).toEqual([[], 21.5]);
  });
});

describe('the wheel', () => {
  const rich = { SpinTableMaxRewardCount: 2, maxPlantLevel: 9 };

  it('has given its prize before it turns, and takes its price once', async () => {
    const opened = await start({ level: 6, player: { ...rich, gemAmount: 50 } });
    const { engine, game, sees, tap, wait } = opened;
    tap('btn_SpinTable');
    const coins = game.player.Coin;
    const prize = game.welfare.wheel.slots[0]!.value;
    tapFast(engine, 'btnGetByGem', 4);
    wait(1000);
    const next = await opened.reopen();
    // The gems stay at 50 because the free turn of the day is used, and the four taps use it once.
    // The coins have already risen by the value of the first slot, long before the prize is shown.
    expect([next.game.player.Gem, next.game.player.Coin - coins]).toEqual([50, prize]);
    wait(3900);
    expect([sees('btn_get_5').length, game.player.Gem, game.player.getDailyFreeSpinTableUseCount()]).toEqual([
      1, 50, 1,
    ]);
  });

  it('stops with the drawn prize under its pointer', async () => {
    const { engine, game, tap, wait } = await start({ level: 6, player: rich });
    tap('btn_SpinTable');
    const { wheel } = game.welfare;
    const spin = vi.spyOn(wheel, 'spinByGem');
    // A smaller y is higher up, so the place that sorts first is the one at the top, below the
    // pointer. Items are named from 1, places are counted from 0.
    const height = (place: number): number => engine.drive.find(`item${place + 1}`)!.y;
    for (const index of [1, 2, 5]) {
      // The draw is fixed and its give() does nothing, so this checks the turning alone.
      spin.mockReturnValueOnce({ slots: wheel.slots, index, give() {} });
      tap('btnGetByGem');
      wait(4500);
      expect([0, 1, 2, 3, 4, 5].sort((a, b) => height(a) - height(b))[0]).toBe(index);
    }
  });

  it('looks the same until it has closed', async () => {
    const { game, tap } = await start({ level: 6, player: { ...rich, ADLotteyAmount: 0, LastAdLotteyTime: noon } });
    tap('btn_SpinTable');
    // The button is kept as an object, so it can still be asked after the window has closed.
    const { btnGetByAD } = ((game.windows as ViewMgr).getWindow('WinSpinTable') as WinSpinTable).parts.spin_ui;
    const before = btnGetByAD.enabled;
    tap('btnClose');
    expect([before, btnGetByAD.enabled]).toEqual([false, false]);
  });

  it('turns again for a video that ends while it turns', async () => {
    const { end, game, tap, wait } = await start({ level: 6, player: rich });
    tap('btn_SpinTable');
    // A prize is told either as a reward or as a plant. Both go into one list, so its length
    // counts the prizes whichever are drawn.
    const won: number[] = [];
    game.events.on('SHOW_GET_REWARD', won, ({ count }) => won.push(count));
    game.events.on('SPIN_ADDPLANT', won, ({ level }) => won.push(level));
    tap('btnGetByAD');
    tap('btnGetByGem');
    end(500);
    // The ticket of the video is taken at once, 3 becomes 2, but its turn has to wait for the one
    // that is running.
    expect([game.welfare.wheel.tickets, won]).toEqual([2, []]);
    wait(4500);
    expect(won).toHaveLength(1);
    wait(5000);
    // The second prize came without another tap.
    expect(won).toHaveLength(2);
  });

  it('brings eight plants, as many at once as there is room for, and the rest later', async () => {
    // Twelve entries, from 2: 20 to 13: 31. With 14 as the most that can stand, just two of the
    // eight new plants find room.
    const plants = Object.fromEntries(Array.from({ length: 12 }, (_, index) => [index + 2, index + 20]));
    const opened = await start({ level: 6, plants, player: { maxPlantLevel: 34 } });
    const { game, wait } = opened;
    const count = (): number => game.plants.PlantListInView.length;
    game.events.event('SPIN_ADDPLANT', { level: 3, pot: 2, num: 8 });
    wait(1000);
    expect(count()).toBe(14);
    const next = await opened.reopen();
    const { board, plants: standing } = next.game;
    for (const plant of [...standing.PlantListInView].slice(0, 9)) board.RemovePlant(plant);
    next.wait(1000);
    // Six of the eight were still to come. The two that had arrived may be among the nine removed,
    // so six is the least that must be found.
    expect(standing.PlantListInView.filter(({ level }) => level === 3).length).toBeGreaterThanOrEqual(6);
  });
});

it('counts the ticket of a boss that falls while the lottery is open', async () => {
  const { game, text } = await start({ level: 3 });
  game.windows.showWindow('WinLottery');
  game.enemies.bossFell.send(100);
  expect(text('btn_lottery/label_count')).toBe('1次');
});

it('runs the lottery once for a ticket and a video, and gives the prize also when it is left', async () => {
  const opened = await start({ level: 3, player: { lotteryCount: 1, gemAmount: 0 }, seed: 3 });
  const { end, game, sees, tap, told, wait } = opened;
  const { lottery } = game.welfare;
  // Gems start at 0 here, and a prize raises one of these three counts, so the test need not know
  // which one was drawn.
  const owned = (of: typeof game) =>
    of.player.Gem / 100 + of.welfare.lottery.redCount + of.welfare.lottery.phoneCount > 0;
  tap('setBtn');
  tap('btn_phone');
  tap('btn_lottery');
  // The ticket is not spent while the video is still running; it goes once the video has ended.
  expect(lottery.lotteryCount).toBe(1);
  end(3600);
  expect(lottery.lotteryCount).toBe(0);
  // Until the light stops there is nothing else to tap.
  const view = game.windows as ViewMgr;
  (view.getWindow('WinLottery') as WinLottery).parts.page.sheet.offset = 300;
  tap('btn_red_get');
  expect(view.isWindowShow('WinWelfareTips')).toBe(false);
  // The copy is taken while the light still runs, so the prize must have been stored before it is
  // shown.
  const next = await opened.reopen();
  expect([owned(next.game), next.game.welfare.lottery.lotteryCount]).toEqual([true, 0]);
  end(3000);
  expect([owned(game), told.some((text) => text.startsWith('获得'))]).toEqual([true, true]);
  // Closes the window of the prize if there is one; otherwise the loop has nothing to do.
  for (const name of sees('btn_ok')) tap(name);
  wait(500);
  tap('btn_lottery');
  expect(told.at(-1)).toBe('剩余次数不足');
});

it('merges five fairies once, however fast the player taps', async () => {
  const { engine, game, text, wait, tap, told } = await start({
    level: 3,
    player: { welfare: { count: 5, progress: 0 } },
  });
  tap('setBtn');
  tap('btn_floral');
  expect(text('label_progress')).toBe('已完成：30.00%');
  tapFast(engine, 'btn_mix', 4);
  expect(game.welfare.fairies.count).toBe(0);
  wait(2000);
  // One merge adds 3 to the 30 shown at progress 0. The extra taps bring neither a second merge
  // nor a notice that fairies are lacking.
  expect([text('label_progress'), told]).toEqual(['已完成：33.00%', []]);
  // Their shapes are back on the clouds.
  const { sprite0 } = ((game.windows as ViewMgr).getWindow('WinWelfare') as WinWelfare).parts;
  expect([sprite0.fairy.alpha, sprite0.fairy.x]).toEqual([1, sprite0.fairy.rest.x]);
  tap('btn_mix');
  expect(told).toEqual(['花仙子数量不足']);
});

it('brings the boss at once, against double hits, and nothing when it is closed', async () => {
  const { end, game, sees, tap, wait } = await start({ level: 3 });
  const { enemies, gameMgr } = game;
  game.flow.canChallenge = true;
  game.events.event('TREASURE_CHANGED');
  tap('btn_toboss');
  tap('btn_challenge');
  wait(1000);
  // The video is never heard of again. The player is back, and the window still open.
  game.share.videos.touched();
  expect(gameMgr.IsPause).toBe(true);
  tap('btn_close');
  expect([gameMgr.IsPause, gameMgr.isDoubleAtk, enemies.CurWave]).toEqual([false, false, 1]);
  tap('btn_toboss');
  tap('btn_challenge');
  end(1000);
  // A touch can't bring the reward sooner, nor a zombie into the house.
  tap('btn_close');
  expect([gameMgr.IsPause, gameMgr.isDoubleAtk]).toEqual([true, false]);
  wait(1400);
  // 1000, 700 for the tap and 1400 make 3100 ms since the video ended, just past the 3 s after
  // which the reward comes.
  expect([gameMgr.IsPause, gameMgr.isDoubleAtk, enemies.CurWave, sees('btn_toboss')]).toEqual([false, true, 3, []]);
});

it('lets one winner run by after the other, 200 pixels a second', async () => {
  const { engine, game, sees, wait } = await start();
  expect(sees('marquee')).toEqual([]);
  for (const name of ['蒲公英', '厨师僵尸'])
    game.welfare.winners.told.send(`恭喜“[color=#FFFF00]${name}[/color]”合成花仙子！`);
  // One step puts the first line on the stage, so that its starting place can be read.
  engine.step();
  const [line] = engine.stage.root.getChildrenByLabel('label_text', true);
  const from = line!.x;
  wait(500);
  // Half a second at 200 pixels a second is 100 pixels, and the second winner is not on show
  // beside the first.
  expect([sees('marquee').length, Math.round(from - line!.x)]).toEqual([1, 100]);
  wait(12_000);
  expect(sees('marquee')).toEqual([]);
});

it('says without a host that no video comes, takes nothing, and asks again at the next tap', async () => {
  const { game, host, tap, told, wait } = await start({ level: 7, player: { lotteryCount: 1, isRedFirstShow: false } });
  host.parent = undefined;
  const { gameMgr, player, welfare } = game;
  game.own.SpinTableMaxRewardCount = 2;
  welfare.levelPackets.getRedPacket(1);
  gameMgr.IsPause = true;
  // These are the values of this moment, noted after packet 1 was taken; the end of the test
  // compares the player with them.
  const { balance, Coin, Gem } = player;
  const scrollLottery = (): void => {
    ((game.windows as ViewMgr).getWindow('WinLottery') as WinLottery).parts.page.sheet.offset = 800;
  };
  // The order matters: scrollLottery needs the lottery that the entry before it has opened.
  const offers: readonly (readonly [open: () => void, button: string])[] = [
    [() => {}, 'btn_fallred'],
    [() => game.windows.showWindow('WinSpinTable'), 'btnGetByAD'],
    [() => game.windows.showWindow('WinLottery'), 'btn_lottery'],
    [() => scrollLottery(), 'btn_sign'],
    [() => game.windows.showWindow('WinRedPacket', 3), 'btn_open'],
    [() => game.windows.showWindow('WinRedOpen', { count: 0.2 }), 'btn_open'],
    [() => game.windows.showWindow('WinChallengeBoss'), 'btn_challenge'],
  ];
  for (const [open, button] of offers) {
    open();
    wait(700);
    for (let i = 0; i < 2; i++) {
      // The list is emptied in place because the listener keeps adding to this same array.
      told.length = 0;
      tap(button);
      // The name of the button stands on both sides so that a failure tells which offer it was.
      expect([button, ...told]).toEqual([button, '视频无法播放，过一会再试试吧。']);
    }
  }
  expect([player.balance, player.Coin, player.Gem, host.asked]).toEqual([balance, Coin, Gem, 0]);
  const { lottery, rain, wheel } = welfare;
  expect([wheel.tickets, lottery.lotteryCount, lottery.signCount, rain.left]).toEqual([3, 1, 0, 3]);
});

it('shows once where red packets go, when nothing lies over the garden', async () => {
  const opened = await start({ level: 3, player: { red_packet_guide: false, isRedFirstShow: false } });
  const { game, sees, tap, wait } = opened;
  wait(1000);
  expect(sees('spotlight')).toEqual([]);
  game.windows.showWindow('WinRedPacket', 1);
  wait(700);
  tap('btn_open');
  wait(700);
  expect([sees('spotlight'), game.gameMgr.IsPause]).toEqual([['spotlight'], true]);
  tap('btn_extract');
  expect([sees('spotlight', 'extract_form'), game.gameMgr.IsPause]).toEqual([['extract_form'], false]);
  const next = await opened.reopen();
  next.wait(2000);
  expect(next.sees('spotlight')).toEqual([]);
});

it('pays players who come from the host’s favourites: the first time more, and once a day', async () => {
  const { engine, game, sees, tap, wait } = await start({ level: 3, player: { gemAmount: 0 } });
  game.common.platform.ShowInBy = (scene) => scene === 1089;
  game.events.event('MAIN_PHONE_UPDATE');
  tap('setBtn');
  expect(sees('btn_collection/n65')).toHaveLength(1);
  // The rounds build on one another: 100 gems the first time, none on the same day, and 30 after a
  // day of 86,400,000 ms, which makes 130.
  const gems = [0, 0, 86_400_000].map((passed) => {
    engine.clock.pass(passed);
    game.windows.showWindow('WinCollect');
    wait(3200);
    // Without a reward the window stays open, and its own button has to close it.
    if (sees('label_gem').length > 0) tap('btn_get');
    else tap('btn_close');
    return game.player.Gem;
  });
  tap('setBtn');
  expect([gems, sees('btn_collection', 'btn_collection/n65')]).toEqual([[100, 100, 130], ['btn_collection']]);
});
