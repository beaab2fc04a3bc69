import type { ConfigMgr } from '../../tables/config-mgr';
import * as records from './records';

/** Sheets that are asked for as a whole. */
const lists = {
  GetPlantsConfigListBySheetName: records.PlantsConfigConfig,
  GetShopSortListBySheetName: records.ShopSortConfig,
  GetTurnTableListBySheetName: records.TurnTableConfigConfig,
  GetZombieListBySheetName: records.ZombieConfigConfig,
  GetPlantsUpgradeConfig: records.PlantsUpgradeConfig,
  GetInvestConfigConfigList: records.InvestConfigConfig,
  GetRedConfigList: records.RedConfig,
} as const;

/** Sheets of which one row is asked for. */
const rows = {
  GetMapUnlockConfigByID: records.MapUnlockConfigConfig,
  GetSignConfigByID: records.SigninConfigConfig,
  GetTreasureDropByID: records.TreasureDropConfigConfig,
  GetGardenDropByType: records.GardenDropConfig,
  GetPlantsCardByLevel: records.PlantsCardConfig,
  GetGardenLevelConfigByLevel: records.GardenLevelConfig,
  GetInvestConfigConfigById: records.InvestConfigConfig,
  GetRedConfig: records.RedConfig,
} as const;

type SheetGetters = { readonly [L in keyof typeof lists]: () => readonly object[] } & {
  readonly [R in keyof typeof rows]: (key: number) => object | undefined;
};

/** The sheets by the names of old questions. The game asks with a class of record instead. */
export const sheetGetters = (config: ConfigMgr): SheetGetters =>
  Object.fromEntries<unknown>([
    ...Object.entries(lists).map(([name, record]) => [name, () => config.GetDataList<object>(record)] as const),
    ...Object.entries(rows).map(
      ([name, record]) => [name, (key: number) => config.GetData<object>(record, key)] as const,
    ),
  ]) as SheetGetters;
