import type { ZkCommon } from '../../platform/zk-common';
import { GetDayCntFromTime2 } from '../shell/time-texts';
import { zk_common_def } from './zk-common-def';

const DAYS = 15;

type Group = 'banner' | 'chaping' | 'video';

/** One unit for each of an account's first days. Operators put their own here. */
const daily = (group: Group, first: number): Readonly<Record<string, string>> =>
  Object.fromEntries(
    Array.from({ length: DAYS }, (_, day) => [
      `${group}_${day + 1}`,
      `adunit-${(first + day).toString(16).padStart(16, '0')}`,
    ]),
  );

/** Interstitials, videos and banners, to compare what each day of an account brings. */
export const LTV_TEST_LIST: Readonly<Record<Group, Readonly<Record<string, string>>>> = {
  chaping: daily('chaping', 0x100),
  video: daily('video', 0x200),
  banner: daily('banner', 0x300),
};

/** Which units a mini-game host is asked for. */
export class AdvertUnits {
  constructor(
    private readonly common: Pick<ZkCommon, 'config' | 'mpsdk' | 'servertime' | 'settings'>,
    private readonly isTest: boolean = zk_common_def.LTV_TEST,
  ) {}

  get bannerid(): string {
    return this.isTest ? this.today('banner') : this.unit('bannerid', 'bannerId');
  }

  get videoid(): string {
    return this.isTest ? this.today('video') : this.unit('videoid', 'videoId');
  }

  get interstitialAdId(): string {
    return this.isTest ? this.today('chaping') : this.unit('interstitialAdId');
  }

  get blockMainId(): string {
    return this.unit('blockMainId');
  }

  get blockBannerId(): string {
    return this.unit('blockBannerId');
  }

  private unit(key: string, name = key): string {
    const { config, settings } = this.common;
    return config.text(key, settings[name as 'bannerId']);
  }

  /** Later days are like the last one. */
  private today(group: Group): string {
    const { mpsdk, servertime } = this.common;
    const day = GetDayCntFromTime2(mpsdk.account?.createTime ?? 0, servertime.now) + 1;
    return LTV_TEST_LIST[group][`${group}_${day}`] ?? LTV_TEST_LIST[group][`${group}_${DAYS}`]!;
  }
}
