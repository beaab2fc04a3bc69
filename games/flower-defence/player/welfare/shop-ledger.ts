import { RandomBetween, RandomBetweenInt } from '../../shell/math-utils';
import { IsSameDay } from '../../shell/time-utils';
import { RedConfig } from '../../tables/records';
import type { Household } from '../household';

const DAY = 86_400_000;
const ShareRedStartTime = 1_588_143_711_741;
/** The goal of the flower shop, in plants. */
const GOAL = 10_000;

/** Figures of a flower shop that only exists in the game. They change once a day. */
export class ShopLedger {
  constructor(private readonly parts: Household) {}

  /** The row of today. */
  init(): void {
    const { config, gameMgr, timer } = this.parts;
    const rows = config.GetDataList(RedConfig);
    const day = Math.floor((timer.ServerTime - ShareRedStartTime) / DAY);
    const row = rows[Math.min(rows.length, Math.max(1, day)) - 1];
    if (row) Object.assign(gameMgr.today, row);
  }

  get pending(): number {
    return GOAL - this.parts.own.total_num;
  }

  /** The first look of each day draws new figures. */
  refresh(): void {
    const { gameMgr, own, timer } = this.parts;
    if (IsSameDay(timer.ServerTime, own.profitRefreshTime)) return;
    const profit = RandomBetween(this.parts.engine.random, 30_000, 50_000);
    own.today_num = RandomBetweenInt(this.parts.engine.random, 5, 11);
    own.total_num += own.today_num;
    own.yesterday_profit = Math.round(100 * profit) / 100;
    own.old_profit += profit;
    own.profitRefreshTime = timer.ServerTime;
    gameMgr.SaveData();
  }
}
