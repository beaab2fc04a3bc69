/*
 * Reads the real tables, as the table tool writes them, through one ConfigMgr that all tests here
 * share. Its errors go to a list instead of the console, and the last test compares that whole
 * list.
 */
import { expect, it } from 'vitest';
import { consoleLog } from '#engine/seams/log';
import { flowerDefenceFiles } from '#tools/tables/flower-defence/write';
import { GardenLevelConfig } from '../dormant/tables/records';
import { ConfigMgr } from './config-mgr';
import { MoneyConfigConfig, PlantsConfigConfig, ShopSortConfig, TreeConfig, WithdrawConfig } from './records';
import { ConfigUrl } from './sheets';

/**
 * The callback reads "told" only when an error comes, so it may be declared one line later, but
 * must exist before init runs.
 */
const config = new ConfigMgr({ ...consoleLog, error: (text) => told.push(text) });
const told: string[] = [];
config.init(flowerDefenceFiles().get(ConfigUrl)!);

it('reads every sheet of the archive as it was written', () => {
  // The key isn't the ID: 64 finds the row with ID 71.
  const plant = config.GetData(PlantsConfigConfig, 64);
  expect(plant).toBeInstanceOf(PlantsConfigConfig);
  expect(plant).toMatchObject({ ID: 71, Gem: 895, PrizeGem: 25, DoubleReward: 2 });
  // A precision of −30 allows a difference of up to 5e29, as doubles of this size aren't exact.
  expect(plant!.Coin).toBeCloseTo(5.26e32, -30);
  expect(config.GetData(PlantsConfigConfig, 2)).toMatchObject({ ID: 8, Coin: 800, Crit: 0.1, CritMultiply: 2 });
  expect(config.GetDataList(WithdrawConfig).map(({ Withdrawnum }) => Withdrawnum)).toContain(20000);
});

it('keeps empty rows at the end of a list, and finds none of them', () => {
  expect(config.GetDataList(TreeConfig)).toHaveLength(40);
  expect(config.GetDataList(MoneyConfigConfig)).toHaveLength(151);
  expect(config.GetData(ShopSortConfig, 65)).toBeUndefined();
});

it('goes on without a sheet that is missing', () => {
  expect(config.GetData(GardenLevelConfig, 1)).toBeUndefined();
  expect(told).toEqual(['load sheet failed! GardenLevel_Sheet1.json']);
});
