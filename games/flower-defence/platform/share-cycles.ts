import type { Engine } from '#engine/engine';
import { dictionary } from '#kit/record/readers';
import type { ZkCommon } from './zk-common';
import { zk_common_def } from './zk-common-def';

/** How a reward's shares and videos take turns. */
export interface ShareCycleInfo {
  readonly key: string;
  /** Uses of the code that counts now. */
  count: number;
  sharecount: number;
  starttime: number;
  sharepointindex: number;
  sharepointlist?: number[];
}

/** Counts shares and watched videos, also where no host has shares: a player may meet one later. */
export class ShareCycles {
  private readonly list: Record<string, ShareCycleInfo>;

  constructor(
    private readonly storage: Engine['storage'],
    private readonly common: ZkCommon,
  ) {
    this.list = this.load();
  }

  /** Shares are counted anew after some time; turns go on. */
  of(sharekey: string | undefined): ShareCycleInfo {
    const key = sharekey || 'default';
    const { config, lastTrueShareTime, servertime } = this.common;
    this.list[key] ??= { key, count: 0, sharecount: 0, starttime: 0, sharepointindex: 0 };
    const cycle = this.list[key];
    if (servertime.now - cycle.starttime <= zk_common_def.DEF_SHARELIMIT_CYCLE) return cycle;
    cycle.sharecount = 0;
    cycle.starttime = servertime.now;
    if (config.platformConfig && lastTrueShareTime) cycle.sharepointlist = config.getSharePointFromList(key);
    this.save();
    return cycle;
  }

  count(key: string | undefined, isShare: boolean): void {
    const cycle = this.of(key);
    if (isShare) cycle.sharecount += 1;
    cycle.count += 1;
    this.save();
  }

  save(): void {
    this.storage.set(zk_common_def.LOCS_SHARE_CYCINFOLIST, JSON.stringify(this.list));
  }

  private load(): Record<string, ShareCycleInfo> {
    try {
      const stored = JSON.parse(this.storage.get(zk_common_def.LOCS_SHARE_CYCINFOLIST) ?? '{}');
      const isCycle = (each: unknown) =>
        Number.isFinite((each as ShareCycleInfo | null)?.count) ? (each as ShareCycleInfo) : undefined;
      return dictionary(isCycle)(stored) ?? {};
    } catch {
      return {};
    }
  }
}
