import type { CheckInRecord } from './records';
import { Table } from './table';

export class CheckInConfig extends Table<CheckInRecord> {
  readonly MAX_DAY = Math.max(0, ...this.configMap.keys());

  /** Days after the last one pay like it. */
  getConfigByDay(day: number, clamp = true): CheckInRecord | null {
    return this.getConfig(clamp ? Math.min(day, this.MAX_DAY) : day);
  }
}
