/*
 * Makes a class for each kind of row, which ties the row's type to a sheet and to the column that
 * finds one row. ConfigMgr gathers the exports that have a static `sheet`, builds their records
 * while it reads the archive, and later uses the same statics to find rows. ConfigBase has no such
 * static, so it stays out of that map.
 */
import type * as rows from './rows';
import type { SheetName } from './sheets';

/** A row as an object of its own. */
export class ConfigBase {
  constructor(row: object = {}) {
    // The copy is shallow: lists within a cell stay shared with the row that was read. A subclass
    // must not declare fields for its columns, since their initialisers would run after this and
    // overwrite the cells.
    Object.assign(this, row);
  }

  toObject(): this {
    return this;
  }
}

/** A kind of record: the sheet of its rows, and the column by which one of them is found. */
export interface RecordClass<R = object> {
  new (row?: object): R;
  readonly sheet: SheetName;
  readonly key: string;
}

/**
 * Each call makes a class of its own, so the statics of one sheet never replace another's. The
 * compiler checks that the key is a column of the row; the cast is needed because it can't see
 * members that are assigned at run time.
 */
export const rowOf = <Row extends object>(sheet: SheetName, key: keyof Row & string) =>
  class extends ConfigBase {
    static readonly sheet: SheetName = sheet;
    static readonly key: string = key;
    // Its members are the row's own.
  } as unknown as RecordClass<ConfigBase & Row>;

export class AchievementConfigConfig extends rowOf<rows.AchievementRow>('AchievementConfig_Achivement', 'ID') {}
export class AirDropConfigConfig extends rowOf<rows.AirDropRow>('AirDropConfig_Sheet1', 'Level') {}
export class DressConfigConfig extends rowOf<rows.DressRow>('DressConfig_Sheet1', 'ID') {}
export class FunctionUnlockConfigConfig extends rowOf<rows.FunctionUnlockRow>('FunctionUnlockConfig_Sheet1', 'ID') {}
/**
 * GetData finds a single wave by its ID; GetLevelConfigByID passes over this key and compares
 * Level and Wave together.
 */
export class LevelConfigConfig extends rowOf<rows.LevelRow>('LevelConfig_Level', 'ID') {}
export class MapUnlockConfigConfig extends rowOf<rows.MapUnlockRow>('MapUnlockConfig_Unlock', 'ID') {}
export class MoneyConfigConfig extends rowOf<rows.MoneyRow>('moneyConfig_Sheet1', 'Level') {}
export class NamConfigConfig extends rowOf<rows.NameRow>('NameConfig_Sheet1', 'ID') {}
export class PlantsCardConfig extends rowOf<rows.PlantsCardRow>('PlantsCard_Sheet1', 'Level') {}
export class PlantsConfigConfig extends rowOf<rows.PlantsConfigRow>('PlantsConfig_Logic', 'Level') {}
export class PlantsUpgradeConfig extends rowOf<rows.PlantsUpgradeRow>('PlantsUpgrade_Sheet1', 'id') {}
export class RedConfig extends rowOf<rows.RedRow>('NetWorkConfig_Sheet1', 'id') {}
export class ShopSortConfig extends rowOf<rows.ShopSortRow>('ShopSort_Sheet1', 'level') {}
export class SigninConfigConfig extends rowOf<rows.SigninRow>('SigninConfig_sign', 'ID') {}
export class TreasureDropConfigConfig extends rowOf<rows.TreasureDropRow>('TreasureDropConfig_Treasure', 'ID') {}
export class TreeConfig extends rowOf<rows.TreeRow>('TreeConfig_Sheet1', 'id') {}
export class TurnTableConfigConfig extends rowOf<rows.TurnTableRow>('TurnTableConfig_TurnTable', 'id') {}
export class WithdrawConfig extends rowOf<rows.WithdrawRow>('WithdrawConfig_Sheet1', 'ID') {}
export class ZombieBalanceConfig extends rowOf<rows.ZombieBalanceRow>('ZombieBalance_Zombie', 'Level') {}
export class ZombieConfigConfig extends rowOf<rows.ZombieRow>('ZombieConfig_Zombie', 'ID') {}
