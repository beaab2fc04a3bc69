/*
 * Plays the welfare features inside a whole stepped game, with storage in memory, a fixed seed and
 * a clock that moves only when told to. A test builds a game from a partial save, calls a feature,
 * and reads the player's data, the notices told and the windows opened. To prove that a prize is
 * booked before it is shown, it reopens the game from the stored state without handing the prize
 * over. Days pass by moving the clock, and then a check must run, called directly or by the minute
 * timer.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { SteppedGame, saved } from '../../testing/stepped-game';
import { getLotteryDiscribe } from './lottery';

const now = new Date(2026, 0, 5, 12).getTime();
const DAY = 86_400_000;

/** Each day of the game's clock may begin anew. Nothing has stored the first money, as where the browser refuses to. */
const start = (player: object = {}, seed = 1, level = 1) => {
  // The caller's fields are spread last, so a test can override lastAwardTime as well.
  const storage = new MemoryStorage(saved({ player: { lastAwardTime: 0, ...player }, level }));
  return new SteppedGame({ storage, seed, now });
};

/** The page closes, and opens again. */
const reopen = (stepped: SteppedGame) => {
  stepped.step();
  // The new game gets a copy of the storage, so the old one can play on beside it without
  // disturbing it. The rain test needs that.
  return new SteppedGame({ storage: (stepped.engine.storage as MemoryStorage).copy(), now });
};

describe('level packets', () => {
  it('pay each level once, and list what is still closed', () => {
    const { game, told } = start({}, 1, 5);
    const { levelPackets } = game.welfare;
    // One wave for each of six levels makes levelCounts five long, as the last level isn't listed.
    // At level 5 the search for a closed packet then ends at min(4, 5) = 4.
    game.config.AllConfig['LevelConfig_Level.json'] = [1, 2, 3, 4, 5, 6].map((Level) => ({ Level }));
    expect([levelPackets.firstRed, levelPackets.getListShowLevel(), game.player.balance]).toEqual([true, 1, 20]);
    // The second 1 is refused as already taken, and 151 has no money to pay. So 6.66 + 2.3 = 8.96
    // is added to the first 20.
    for (const level of [1, 1, 3, 151]) levelPackets.getRedPacket(level);
    expect([told, game.player.balance, game.player.RedMoney]).toEqual([['获得6.66元', '获得2.3元'], 28.96, 8.96]);
    expect([levelPackets.firstRed, levelPackets.getListShowLevel(), levelPackets.hasUnreceivedRed]).toEqual([
      false,
      2,
      true,
    ]);
    for (const level of [2, 4]) levelPackets.getRedPacket(level);
    // Levels 1 to 4 are all taken now, so the list falls back to the current level, 5.
    expect([levelPackets.getListShowLevel(), levelPackets.hasUnreceivedRed]).toEqual([5, false]);
  });

  it('know how many waves each level has, but for the last', () => {
    const { game } = start();
    // A count is pushed only when the next level begins: 3 rows, then 2. The 4 rows of level 3
    // have no successor and drop out. The counts are cached, so the rows must be swapped before
    // the first reading.
    const rows = [1, 1, 1, 2, 2, 3, 3, 3, 3].map((Level) => ({ Level }));
    game.config.AllConfig['LevelConfig_Level.json'] = rows;
    expect(game.welfare.levelPackets.levelCounts).toEqual([3, 2]);
  });
});

it('pays a packet for each plant from the third on', () => {
  const { game, told } = start({ maxPlantLevel: 4 });
  const { plantPackets } = game.welfare;
  const levels = [plantPackets.nextLevel];
  // Plants 3 and 4 pay. The third take finds no packet and only shows the refusal, while nextLevel
  // stays at 4 + 1 = 5.
  for (let i = 0; i < 3; i++) {
    plantPackets.take();
    levels.push(plantPackets.nextLevel);
  }
  expect([levels, told]).toEqual([
    [3, 4, 5, 5],
    ['获得2元', '获得0.8元', '当前不可领取'],
  ]);
  expect(start({ maxPlantLevel: 2 }).game.welfare.plantPackets.plantRedLevel).toBe(0);
  // Only the packet of plant 64 is still open. Once it is taken, nextLevel moves to 65, which has
  // no money, and hasNext turns false.
  const last = start({ maxPlantLevel: 64, plant_redPacket: Array.from({ length: 63 }, (_, i) => i + 1) });
  const before = last.game.welfare.plantPackets.hasNext;
  last.game.welfare.plantPackets.take();
  expect([before, last.game.welfare.plantPackets.hasNext]).toEqual([true, false]);
});

describe('fairies', () => {
  it('come with one of a hundred merges from level 50 on, while there are fewer than five', () => {
    const { game, opened } = start();
    const { fairies } = game.welfare;
    for (let i = 0; i < 2000; i++) fairies.checkMixSprite(49);
    expect(fairies.count).toBe(0);
    let merges = 0;
    // At one in a hundred, five fairies take about 500 merges on average, so the bounds of 100 and
    // 1500 are wide. The fixed seed repeats the same draws in each run.
    while (fairies.count < 5) {
      merges += 1;
      fairies.checkMixSprite(50);
    }
    for (let i = 0; i < 2000; i++) fairies.checkMixSprite(60);
    expect([merges > 100, merges < 1500, fairies.count, opened.length]).toEqual([true, true, 5, 5]);
  });

  it('let the tree grow by steps, from 30 to 90 %', () => {
    const { game } = start({ welfare: { count: 5, progress: 0 } });
    const { fairies } = game.welfare;
    const { playerData } = game.gameMgr.data;
    const grown = [fairies.tree];
    // The first mix uses up all five fairies, so the second is refused.
    expect([fairies.mixSprite(), fairies.mixSprite()]).toEqual([true, false]);
    for (let i = 0; i < 45; i++) {
      // One mix came before the loop, so the index in grown equals the number of mixes done.
      grown.push(fairies.tree);
      playerData.welfare.count = 5;
      fairies.mixSprite();
    }
    expect([0, 1, 2, 12, 23, 24, 45].map((mixes) => grown[mixes]!.toFixed(2))).toEqual([
      '30.00',
      '33.00',
      '35.10',
      '63.00',
      '88.90',
      '90.00',
      '90.00',
    ]);
  });
});

describe('the lottery', () => {
  it('draws by weight what its stocks still hold', () => {
    const drawn = (player: object) => {
      const { lottery } = start(player).game.welfare;
      const found: Record<string, number> = {};
      for (let i = 0; i < 9500; i++) {
        const text = getLotteryDiscribe(lottery.getLotteryResult());
        found[text] = (found[text] ?? 0) + 1;
      }
      return found;
    };
    const all = drawn({});
    // Eight cells give seven texts, because both gem cells read the same. Their weights 24 + 25
    // make 49 of the total 95.
    expect(Object.keys(all)).toHaveLength(7);
    expect(all.大量钻石! / 9500).toBeCloseTo(49 / 95, 1);
    expect(all['手机碎片*5']! / 9500).toBeCloseTo(5 / 95, 1);
    // A stock can fall below zero, as the last draw may take more than is left: 1 - 5 = -4. Such a
    // kind must not be drawn again.
    expect(drawn({ lotteryRed: -4 })).not.toHaveProperty('红包碎片*1');
    expect(Object.keys(drawn({ lotteryRed: -4, lotteryPhone: -1 }))).toEqual(['大量钻石']);
  });

  it('books a draw before its light runs', () => {
    for (let seed = 1; seed < 12; seed++) {
      const stepped = start({ lotteryCount: 1 }, seed);
      const { lottery } = stepped.game.welfare;
      // Gems and pieces go into one sum, so it rises whichever kind the seed draws.
      const before = stepped.game.player.Gem + 10 * (lottery.redCount + lottery.phoneCount);
      // The draw's give is never called. Pieces are stored at once, and gems are owed, so both
      // must be there after reopening.
      lottery.draw();
      const { game } = reopen(stepped);
      const { redCount, phoneCount, lotteryCount } = game.welfare.lottery;
      expect(game.player.Gem + 10 * (redCount + phoneCount)).toBeGreaterThan(before);
      expect(lotteryCount).toBe(0);
    }
  });

  it('gives its pieces on seven days', () => {
    const { game, engine } = start();
    const { lottery, newDay } = game.welfare;
    const counts: number[] = [];
    const lit: boolean[] = [];
    for (let day = 0; day < 9; day++) {
      lit.push(lottery.isLit);
      lottery.sign();
      // The second call on the same day must add nothing: the counts grow by 5, 10, 15 and so on
      // up to 140, once a day.
      lottery.sign();
      counts.push(lottery.phoneCount);
      engine.clock.pass(DAY);
      newDay.check();
    }
    expect(counts).toEqual([5, 15, 30, 50, 75, 105, 140, 140, 140]);
    // Read before signing, the light is on for days 0 to 6. On day 7 all seven steps are used and
    // no ticket waits.
    expect(lit.indexOf(false)).toBe(7);
  });
});

describe('the sign-in', () => {
  it('gives red packets for a week, then a fairy and gems for good, and skips no day', () => {
    const { game, engine, opened, told } = start();
    const { fairies, signIn } = game.welfare;
    const days: number[] = [];
    for (let day = 0; day < 9; day++) {
      signIn.refresh();
      days.push(signIn.next);
      signIn.claim();
      signIn.claim();
      // Two days pass, so one is missed between claims, yet next still moves by one.
      engine.clock.pass(2 * DAY);
    }
    expect(days).toEqual([1, 2, 3, 4, 5, 6, 7, 1, 2]);
    // Nine notices are the refused second claims, one for each day.
    expect([signIn.paysGems, fairies.count, told.length]).toEqual([true, 1, 9]);
    const packets = Array<string>(7).fill('WinRedOpen');
    expect(opened).toEqual([...packets, 'WinGetNewPlant', 'WinGetReward', 'WinGetReward']);
  });

  it('remembers an unopened packet', () => {
    const stepped = start();
    stepped.game.welfare.signIn.claim();
    const next = reopen(stepped);
    next.game.welfare.signIn.bringPacket();
    // The claim marks the day as taken before the packet is opened, so the new game must offer the
    // same 0.2 again instead of a second claim.
    expect([next.opened, next.game.owed.get('packet'), next.game.welfare.signIn.isTaken]).toEqual([
      ['WinRedOpen'],
      0.2,
      true,
    ]);
  });
});

describe('the wheel', () => {
  it('begins with the best prize, then a sure one, then goes by chance', () => {
    const { game } = start({ gemAmount: 1e6, SpinTableMaxRewardCount: 0 });
    const { wheel } = game.welfare;
    const prices: number[] = [];
    const slots = [0, 1, 2].map(() => {
      wheel.refresh();
      prices.push(wheel.price);
      return wheel.spinByGem()!.index;
    });
    // The third slot is left to chance, so only its price is compared.
    expect([slots.slice(0, 2), prices]).toEqual([
      [0, 3],
      [0, 50, 60],
    ]);
    const counts = [0, 0, 0, 0, 0, 0];
    // The weights add up to 73, so 7300 spins give about 100 hits for each unit of weight. The
    // tolerance of 1.2 is 120 hits.
    for (let i = 0; i < 7300; i++) {
      counts[wheel.spinByVideo().index]! += 1;
      for (const kind of ['plant', 'prize'] as const) game.owed.settle(kind);
    }
    for (const [index, weight] of [15, 12, 12, 10, 12, 12].entries()) {
      expect(Math.abs(counts[index]! / 100 - weight)).toBeLessThan(1.2);
    }
  });

  it('takes its price once and owes the prize while it turns', () => {
    const stepped = start({ gemAmount: 50, SpinTableMaxRewardCount: 1 });
    const { wheel } = stepped.game.welfare;
    const { Coin } = stepped.game.player;
    wheel.refresh();
    const { value } = wheel.slots[0]!;
    // This spin is free, the next takes all 50 gems, and the third finds none left.
    wheel.spinByGem();
    expect(wheel.spinByGem()).toBeDefined();
    expect(wheel.spinByGem()).toBeUndefined();
    const { player } = reopen(stepped).game;
    // No give was called, yet both prizes are in the reopened purse: one full value and one half.
    expect([player.Gem, player.Coin]).toEqual([0, Coin + value + value / 2]);
  });

  it('has its free spin and three tickets again on each next day, also in a page left open', () => {
    const { game, engine } = start();
    const { wheel } = game.welfare;
    for (let day = 0; day < 3; day++) {
      wheel.spinByGem();
      for (let i = 0; i < 3; i++) wheel.spinByVideo().give();
      // The clock starts at noon and moves by whole days, so midnight is always twelve hours off.
      expect([wheel.tickets, wheel.price, wheel.untilTickets]).toEqual([0, 50, '12:00:00']);
      engine.clock.pass(DAY);
      game.welfare.newDay.check();
      expect([wheel.tickets, wheel.price]).toEqual([3, 0]);
    }
  });
});

it('pays for a rain once, also when the page closes in it', () => {
  const amounts = new Set<number>();
  for (let seed = 1; seed < 20; seed++) {
    const stepped = start({}, seed);
    const { rain } = stepped.game.welfare;
    rain.book();
    // Reopened between booking and finishing, the new game must have paid the owed packet by
    // itself. The old one pays on its first finish, and the second finds nothing to settle.
    const next = reopen(stepped).game;
    rain.finish();
    rain.finish();
    expect(next.player.balance).toBe(stepped.game.player.balance);
    expect(next.welfare.rain.left).toBe(2);
    // The packet is 0.03, 0.04 or 0.05 on top of 20, so 20.04 becomes 4. Rounding removes the
    // floating-point remainder, and the seeds together must meet all three amounts.
    amounts.add(Math.round(100 * next.player.balance - 2000));
  }
  expect([...amounts].sort()).toEqual([3, 4, 5]);
});

it('draws the figures of the flower shop once a day', () => {
  const { game, engine } = start();
  const { ledger } = game.welfare;
  const { playerData } = game.gameMgr.data;
  // The first look draws figures, the second falls on the same day and must change nothing, and
  // the third comes a day later.
  const totals = [0, 0, DAY].map((passed) => {
    engine.clock.pass(passed);
    ledger.refresh();
    return playerData.total_num;
  });
  expect([totals[0]! >= 5, totals[1] === totals[0], totals[2]! > totals[1]!]).toEqual([true, true, true]);
  expect([ledger.pending, game.gameMgr.today.red]).toEqual([10_000 - totals[2]!, 487.02]);
});

it('tells of a winner 20 to 59 s after the scene shows, and never of two at once', () => {
  const { game, engine } = start();
  const heard: number[] = [];
  const texts: string[] = [];
  game.welfare.winners.told.on(heard, (text) => {
    // Sixty steps make one second, so the loop below plays ten minutes.
    heard.push(engine.steps / 60);
    texts.push(text);
  });
  game.welfare.winners.startMarquee();
  for (let i = 0; i < 60 * 600; i++) engine.step();
  const gaps = heard.map((time, index) => time - (heard[index - 1] ?? 0));
  expect(gaps.every((gap) => gap >= 19.9 && gap <= 60)).toBe(true);
  // The quoted names are cut out, which leaves the two sentences. Both must turn up within the ten
  // minutes.
  expect(new Set(texts.map((text) => text.replace(/“.*”/, '')))).toEqual(
    new Set(['恭喜合成摇钱树，财运滚滚！', '恭喜合成花仙子！']),
  );
});

it('brings missions, sign-in, wheel, rain and the step of the lottery back over three midnights in an open page', () => {
  const page = new TestHost();
  const storage = new MemoryStorage(saved({ player: { guide: 5, lastAwardTime: 0 } }));
  const stepped = new SteppedGame({ storage, now, page });
  const { engine, game } = stepped;
  const { lottery, rain, signIn, wheel } = game.welfare;
  const merges = () => game.missions.daily.find(({ id }) => id === 'Q2')!;
  for (let day = 0; day < 4; day++) {
    expect([signIn.isTaken, wheel.price, wheel.tickets, rain.left, lottery.hasSigned]).toEqual([false, 0, 3, 3, false]);
    expect(merges()).toMatchObject({ cur: 0, hasGot: false });
    for (let i = 0; i < 10; i++) game.events.event('MERGE_PLANTS', { level: 2 });
    game.missions.getMissionReward('Q2');
    page.close();
    expect(merges()).toMatchObject({ cur: 10, hasGot: true });
    signIn.claim();
    wheel.spinByGem()!.give();
    wheel.spinByVideo().give();
    rain.book();
    rain.finish();
    lottery.sign();
    expect([signIn.isTaken, wheel.price, wheel.tickets, rain.left, lottery.hasSigned]).toEqual([true, 50, 2, 2, true]);
    engine.clock.pass(DAY);
    // Just over a minute, so the timer's own check runs after the day has changed. Nothing here
    // calls it by hand.
    stepped.wait(61_000);
  }
  // Four days were claimed: the sign-in moves from 1 to 5, and the lottery has given four steps.
  expect([signIn.next, lottery.signCount]).toEqual([5, 4]);
});
