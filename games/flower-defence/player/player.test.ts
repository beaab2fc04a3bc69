import { describe, expect, it } from 'vitest';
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
    const player = { coinAmount: null, gemAmount: 7, lotteryRed: 0, fallRed_count: 0, red_extract: [1, 'x'], hats: 3 };
    const storage = new MemoryStorage({
      GAMEDATA: JSON.stringify({ playerData: player, gardenData: { level: 4, potList: [] } }),
    });
    const { playerData, gardenData, levelData } = new SteppedGame({ storage }).game.gameMgr.data;
    expect(playerData).toMatchObject({ coinAmount: 2500, gemAmount: 7, lotteryRed: 55, fallRed_count: 0, hats: 3 });
    expect([playerData.red_packet_guide, playerData.red_extract]).toEqual([true, [1, 0]]);
    expect([gardenData.level, gardenData.potList.length, levelData.plantMapData.length]).toEqual([4, 3, 14]);
  });

  it('is kept under a second key when nobody can read it', () => {
    const storage = new MemoryStorage({ GAMEDATA: '{"half' });
    new SteppedGame({ storage }).step();
    expect(storage.get('GAMEDATA.unreadable')).toBe('{"half');
  });
});

it('starts with the local save when there is no service, or it fails', async () => {
  const broken: CloudSave = { choose: () => Promise.reject(new Error('offline')), keep() {} };
  for (const cloud of [undefined, broken]) {
    const { game } = new SteppedGame({ cloud });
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
  expect(game.common.servertime.now).toBe(1607399943772);
  engine.clock.pass(now - engine.clock.now());
  engine.step(1000);
  expect(game.common.servertime.now).toBeGreaterThanOrEqual(now);
  engine.clock.pass(-5000);
  engine.step(1000);
  expect(game.common.servertime.now).toBeGreaterThan(now);
});

it('nobody loses money to an amount that is none', () => {
  const { player, events } = new SteppedGame().game;
  for (const amount of [-5, Number.NaN, Number.POSITIVE_INFINITY]) {
    player.AddCoin(amount);
    player.ReduceCoin(amount);
    player.Gem = amount;
    events.event('GET_MANY_COIN', { amount });
  }
  expect([player.Coin, player.Gem]).toEqual([2500, 50]);
});

describe('the shop', () => {
  const at = (maxPlantLevel: number) => new SteppedGame({ player: { maxPlantLevel, coinAmount: 1e9, gemAmount: 500 } });

  it('offers the cheapest way to the best plant that can be bought', () => {
    const { prices, player, shop } = at(10).game;
    expect([prices.GetPlantLevelInMainSecenBtn(), prices.GetADPlantLevel(), shop.getADPlantLevel()]).toEqual([3, 8, 8]);
    for (let i = 0; i < 5; i++) player.addPlantsCount(3);
    expect([prices.GetPlantLevelInMainSecenBtn(), prices.GetCoinByLevel(3)]).toEqual([4, 11646.426136718752]);
    expect(at(1).game.prices.GetADPlantLevel()).toBe(-1);
  });

  it('sells for coins, gems and videos by the best plant', () => {
    const { shop, player } = at(12).game;
    const types = [13, 12, 11, 10, 9, 8].map((level) => shop.getBuyType(shop.getPlantsByLevel(level)!));
    expect(types).toEqual(['MASK', 'U', 'U', 'G', 'AD', 'M']);
    expect([shop.buyPlants(10), shop.buyPlants(10), player.Gem, shop.getCost(10, 'G')]).toEqual([true, true, 410, 75]);
  });

  it('brings a plant for a video back after three minutes', () => {
    const stepped = at(8);
    const { shop } = stepped.game;
    stepped.wait(1100);
    expect([shop.getADIndex(), shop.buyPlants(6), stepped.opened]).toEqual([5, true, ['WinGetNewPlant']]);
    stepped.wait(1100);
    expect(shop.getADIndex()).toBe(-1);
    stepped.wait(175_000);
    expect(shop.getADIndex()).toBe(-1);
    stepped.wait(9000);
    expect(shop.getADIndex()).toBe(5);
  });
});
