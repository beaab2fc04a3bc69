/*
 * Runs a simulated game to pin down what the save, the platform clock, the purse, the shop and
 * idle pay promise. The cases build a game from a storage or a few starting values, move time on
 * by hand, and then look at its state or at the text stored under `GAMEDATA`. A restart is
 * imitated by a second game on the same or a copied storage, so what it finds must have been
 * written by the first. That lets minutes or years go by without real waiting.
 */
import { describe, expect, it } from 'vitest';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import type { CloudSave } from '../platform/zk-common-serverdata';
import { SteppedGame } from '../testing/stepped-game';

const now = Date.UTC(2026, 0, 5, 4);

describe('the save', () => {
  it('begins with fourteen open plots, and comes back as it was', () => {
    const stepped = new SteppedGame({ storage: new MemoryStorage() });
    stepped.step();
    const save = JSON.parse(stepped.engine.storage.get('GAMEDATA')!);
    expect(save.levelData.plantMapData).toHaveLength(14);
    // The `in` check matters: a plot without `isLock` would pass `!plot.isLock` too, because
    // undefined is falsy.
    expect(save.levelData.plantMapData.every((plot: object) => 'isLock' in plot && !plot.isLock)).toBe(true);
    expect(save.playerData).toMatchObject({
      coinAmount: 2500,
      gemAmount: 50,
      fallRed_count: 3,
      red_packet_guide: false,
    });
    const again = new SteppedGame({ storage: stepped.engine.storage });
    expect(again.game.gameMgr.data.playerData).toEqual(stepped.game.gameMgr.data.playerData);
  });

  it('is mended field by field', () => {
    // One value for each way of mending. Null is no amount, so the coins fall back to 2500; a
    // `lotteryRed` of 0 counts as run out and returns to 55; a `fallRed_count` of 0 is a real
    // count and stays. The unknown `hats` must survive.
    const player = { coinAmount: null, gemAmount: 7, lotteryRed: 0, fallRed_count: 0, red_extract: [1, 'x'], hats: 3 };
    const storage = new MemoryStorage({
      GAMEDATA: JSON.stringify({ playerData: player, gardenData: { level: 4, potList: [] } }),
    });
    const { playerData, gardenData, levelData } = new SteppedGame({ storage }).game.gameMgr.data;
    expect(playerData).toMatchObject({ coinAmount: 2500, gemAmount: 7, lotteryRed: 55, fallRed_count: 0, hats: 3 });
    // The guide flag is absent from this record, so its `missing` value true applies and not the
    // false of a new player. In the row, 'x' becomes 0 in its own place, and the row isn't
    // stretched to eight.
    expect([playerData.red_packet_guide, playerData.red_extract]).toEqual([true, [1, 0]]);
    // The level 4 is kept although the empty pot list beside it is filled up to three, and the
    // absent level data gets its 14 plots.
    expect([gardenData.level, gardenData.potList.length, levelData.plantMapData.length]).toEqual([4, 3, 14]);
  });

  it('is kept under a second key when unreadable', () => {
    const storage = new MemoryStorage({ GAMEDATA: '{"half' });
    new SteppedGame({ storage }).step();
    expect(storage.get('GAMEDATA.unreadable')).toBe('{"half');
  });
});

it('starts with the local save when there is no service, or it fails', async () => {
  const broken: CloudSave = { choose: () => Promise.reject(new Error('offline')), keep() {} };
  for (const cloud of [undefined, broken]) {
    const { game } = new SteppedGame({ cloud });
    // The listener has to be in place before `init` is called, or an answer given at once would be
    // missed. It resolves with the event's argument, so undefined means that no cloud record was
    // handed over.
    const answer = new Promise((tell) => game.common.event.once('EVT_SD_SERVERDATA_OK', game, tell));
    void game.common.init({ gameid: 0, gamePath: '', shareImage: '', shareTitle: '' });
    expect(await answer).toBeUndefined();
  }
});

it('the platform clock never runs behind the device, nor back', () => {
  const { game, engine } = new SteppedGame({ now: Date.UTC(2019, 5, 1) });
  game.common.servertime._init();
  game.common.event.event('EVT_SERVER_DATA_OK', { server_time: 1607399942772, error: 0 });
  engine.step(1000);
  // The service's time plus the 1000 ms just stepped: it counts although the device is set more
  // than a year earlier.
  expect(game.common.servertime.now).toBe(1607399943772);
  // Moves the device far past the service's time, so the platform clock has to follow it.
  // Afterwards the device is set back 5 s and stepped by 1 s, and the platform clock must still
  // not fall to where it was.
  engine.clock.pass(now - engine.clock.now());
  engine.step(1000);
  expect(game.common.servertime.now).toBeGreaterThanOrEqual(now);
  engine.clock.pass(-5000);
  engine.step(1000);
  expect(game.common.servertime.now).toBeGreaterThan(now);
});

it('no money is lost to an amount that is none', () => {
  const { player, events } = new SteppedGame().game;
  for (const amount of [-5, Number.NaN, Number.POSITIVE_INFINITY]) {
    player.AddCoin(amount);
    player.ReduceCoin(amount);
    player.Gem = amount;
    events.event('GET_MANY_COIN', { amount });
  }
  // The amounts of a new player. One NaN let through would stay in the purse, since any sum with
  // NaN is NaN again.
  expect([player.Coin, player.Gem]).toEqual([2500, 50]);
});

describe('the shop', () => {
  const at = (maxPlantLevel: number) => new SteppedGame({ player: { maxPlantLevel, coinAmount: 1e9, gemAmount: 500 } });

  it('offers the cheapest way to the best plant that can be bought', () => {
    const { prices, player, shop } = at(10).game;
    expect([prices.GetPlantLevelInMainSecenBtn(), prices.GetADPlantLevel(), shop.getADPlantLevel()]).toEqual([3, 8, 8]);
    for (let i = 0; i < 5; i++) player.addPlantsCount(3);
    // Five purchases have raised the price of plant 3 to about 11646 coins, so the button moves on
    // to plant 4 as the cheaper way.
    expect([prices.GetPlantLevelInMainSecenBtn(), prices.GetCoinByLevel(3)]).toEqual([4, 11646.426136718752]);
    expect(at(1).game.prices.GetADPlantLevel()).toBe(-1);
  });

  it('sells for coins, gems and videos by the best plant', () => {
    const { shop, player } = at(12).game;
    const types = [13, 12, 11, 10, 9, 8].map((level) => shop.getBuyType(shop.getPlantsByLevel(level)!));
    // With 12 as the best, 13 is masked, 12 and 11 are locked, 10 costs gems, 9 a video and 8
    // coins.
    expect(types).toEqual(['MASK', 'U', 'U', 'G', 'AD', 'M']);
    // Gem prices rise by 20 with each purchase: 35 and 55 take 90 from the 500 and leave 410, and
    // the third would cost 75.
    expect([shop.buyPlants(10), shop.buyPlants(10), player.Gem, shop.getCost(10, 'G')]).toEqual([true, true, 410, 75]);
  });

  it('brings a plant for a video back after three minutes', () => {
    const stepped = at(8);
    const { shop } = stepped.game;
    stepped.wait(1100);
    // Index 5 is plant 6, as the list begins with plant 1. The first wait lets the shop's
    // one-second timer run once.
    expect([shop.getADIndex(), shop.buyPlants(6), stepped.opened]).toEqual([5, true, ['WinGetNewPlant']]);
    stepped.wait(1100);
    expect(shop.getADIndex()).toBe(-1);
    // About 176 s after the purchase, still short of the 180 s. The 9 s that follow leave room for
    // the extra ticks the shop needs to end the pause and draw again.
    stepped.wait(175_000);
    expect(shop.getADIndex()).toBe(-1);
    stepped.wait(9000);
    expect(shop.getADIndex()).toBe(5);
  });
});

describe('a record', () => {
  it('of a later version keeps what is unknown here, and its plants end where the table does', () => {
    const stepped = new SteppedGame({ plants: { 0: 80 }, player: { maxPlantLevel: 80 } });
    const { gameMgr } = stepped.game;
    const { levelData } = JSON.parse(stepped.engine.storage.get('GAMEDATA')!);
    // A fifteenth plot with a field that this version doesn't know. It must stay out of play,
    // where 14 plots are counted, and yet be written back whole.
    const plantMapData = [...levelData.plantMapData, { index: 14, isLock: false, level: 0, hat: 'red' }];
    const text = JSON.stringify({ ...gameMgr.data, levelData: { ...levelData, plantMapData, season: 3 } });
    const later = new SteppedGame({ storage: new MemoryStorage({ GAMEDATA: text }) });
    later.step(60);
    const stored = JSON.parse(later.engine.storage.get('GAMEDATA')!).levelData;
    expect([later.levels[0], later.levels.length, stored.season, stored.plantMapData[14].hat]).toEqual([
      64,
      14,
      3,
      'red',
    ]);
  });

  it('that is damaged anywhere never stops the garden', () => {
    const rich = new SteppedGame({ level: 12, plants: { 0: 9, 1: 9, 2: 12 }, player: { maxPlantLevel: 12 } });
    const text = rich.engine.storage.get('GAMEDATA')!;
    const nonsense = [null, -50, 1e9, 1e308, 0.5, 'x', '', true, {}, [null], [{ level: 99 }]];
    // A fixed seed makes the same damage in each run, so a failure can be repeated. The damaged
    // text is also the message of the assertion below.
    const random = seeded(5);
    const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)]!;
    for (let i = 0; i < 200; i++) {
      const record = JSON.parse(text);
      for (let hit = 0; hit < 4; hit++) {
        // `playerData` stands twice in the list to be hit twice as often. A part that the record
        // lacks becomes an empty object and is passed over.
        const part = record[pick(['playerData', 'playerData', 'levelData', 'other', 'gardenData'])] ?? {};
        const names = Object.keys(part);
        if (names.length > 0) part[pick(names)] = pick(nonsense);
      }
      const damaged = JSON.stringify(record);
      const gameMoney = pick(['20', '-50', 'Infinity', 'x']);
      const { engine, errors, game } = new SteppedGame({
        storage: new MemoryStorage({ GAMEDATA: damaged, gameMoney }),
      });
      engine.drive.step(120);
      expect(errors, damaged).toEqual([]);
      expect(game.player.balance).toBeOneOf([0, 20]);
    }
  });

  it.each([
    ['ahead', 365],
    ['behind', -365],
    ['far behind', -2400],
  ])('of a clock that was %s brings idle pay and the gifts of the day once', (_, days) => {
    const now = Date.UTC(2026, 0, 5, 4);
    const storage = new MemoryStorage();
    const odd = new SteppedGame({ storage, now: now + days * 86_400_000 });
    // What the service says at the login.
    odd.game.common.servertime.setServertime(Date.UTC(2020, 11, 5));
    odd.step(1);
    odd.game.welfare.newDay.check();
    odd.game.gameMgr.data.playerData.fallRed_count = 1;
    odd.wait(61_000);
    // The day was already begun by `check`, so a further minute must not refill the count that was
    // set to 1.
    expect(odd.game.welfare.rain.left).toBe(1);
    const back = new SteppedGame({ storage: storage.copy(), now });
    const { rain } = back.game.welfare;
    expect(rain.left).toBe(3);
    rain.book();
    back.wait(61_000);
    // The right clock brings the 3 of a new day once. After one is booked, another minute has to
    // leave 2 and not refill it.
    expect(rain.left).toBe(2);
    const later = new SteppedGame({ storage: (back.engine.storage as MemoryStorage).copy(), now: now + 3_600_000 });
    expect(later.game.income.GetTimeRewardTime()).toBeGreaterThanOrEqual(3_600_000);
  });
});

it('earns by the minute while the player is away, but not on the first level', () => {
  const earned = (level: number): number => new SteppedGame({ level }).game.income.GetTimeRewardCoin(90_000);
  const { game } = new SteppedGame();
  const perMinute = game.config.GetZombieBalanceConfigByLevel(7)!.Coin3!;
  // 90,000 ms are one and a half minutes, hence 1.5 times the coins per minute of level 7, rounded
  // down.
  expect([earned(1), earned(7)]).toEqual([0, Math.floor(1.5 * perMinute)]);
});
