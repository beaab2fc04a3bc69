import type { WallClock } from '#engine/seams/wall-clock';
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
    const row = ResConfigData.getOnlineDataById(record.loginId + 1);
    return row ? { row, wait: Math.max(0, record.loginTime + 1000 * row.time - clock.now()) } : null;
  }

  take(): OnlineRow | null {
    const gift = this.next();
    if (!gift) return null;
    this.record.loginId += 1;
    return gift.row;
  }
}
