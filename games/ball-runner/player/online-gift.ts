import type { WallClock } from '#engine/seams/wall-clock';
import { presentTime } from '../shell/number-texts';
import { ResConfigData } from '../tables/res-config-data';
import type { OnlineRow } from '../tables/rewards';
import type { StorageData } from './storage-data';

/** Gifts that ripen while the game is open, one after another, every day anew. */
export class OnlineGift {
  constructor(
    private readonly record: StorageData,
    private readonly clock: WallClock,
  ) {}

  /** The next one, and the milliseconds until it is ready; none once the day's last one is taken. */
  next(): { readonly row: OnlineRow; readonly wait: number } | null {
    const { record, clock } = this;
    const now = clock.now();
    if (presentTime(record.loginTime) !== presentTime(now)) {
      record.loginTime = now;
      record.loginId = 0;
    }
    const row = ResConfigData.getOnlineDataById(record.loginId + 1);
    const passed = now - record.loginTime;
    return row ? { row, wait: row.time <= Math.floor(passed / 1000) ? 0 : 1000 * row.time - passed } : null;
  }

  take(): OnlineRow | null {
    const gift = this.next();
    if (!gift) return null;
    this.record.loginId += 1;
    return gift.row;
  }
}
