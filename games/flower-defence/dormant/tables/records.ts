/*
 * Extends the shared records, which it passes on whole, by the sheets of the dormant rooms. Each
 * sheet class ties a row type to a sheet name and to the column that serves as key.
 */
import { rowOf } from '../../tables/records';
import type * as rows from './rows';

export * from '../../tables/records';

/** A row as an object of its own, for figures that callers may copy. */
export class BaseVO {
  constructor(row: object = {}) {
    Object.assign(this, row);
  }

  /**
   * Copies the top level into a plain object without this class's methods; nested arrays and
   * objects stay shared.
   */
  deepClone(): object {
    return { ...this };
  }
}

export class GardenBuffConfig extends rowOf<rows.UnusedRow>('GardenBuff_Sheet1', 'ID') {}
export class GardenDropConfig extends rowOf<rows.GardenDropRow>('GardenDrop_Sheet1', 'ID') {}
/**
 * Keyed by level, not by ID.
 */
export class GardenLevelConfig extends rowOf<rows.GardenLevelRow>('GardenLevel_Sheet1', 'Level') {}
export class InvestConfigConfig extends rowOf<rows.InvestRow>('InvestConfig_Sheet1', 'ID') {}
export class OrnamentConfigConfig extends rowOf<rows.UnusedRow>('OrnamentConfig_Sheet1', 'ID') {}
export class PlantsBookConfig extends rowOf<rows.PlantsBookRow>('PlantsBook_Sheet1', 'ID') {}
export class PlantsCardBuffConfig extends rowOf<rows.PlantsCardBuffRow>('PlantsCardBuff_Sheet1', 'ID') {}
