import type { ZkCommon } from '../../platform/zk-common';
import { properties } from '../properties';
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
export function advertUnits(
  { config, mpsdk, servertime, settings }: Pick<ZkCommon, 'config' | 'mpsdk' | 'servertime' | 'settings'>,
  isTest: boolean = zk_common_def.LTV_TEST,
) {
  /** Later days are like the last one. */
  const today = (group: Group): string => {
    const day = GetDayCntFromTime2(mpsdk.account?.createTime ?? 0, servertime.now) + 1;
    return LTV_TEST_LIST[group][`${group}_${day}`] ?? LTV_TEST_LIST[group][`${group}_${DAYS}`]!;
  };
  return properties({
    bannerid: () => (isTest ? today('banner') : config.text('bannerid', settings.bannerId)),
    videoid: () => (isTest ? today('video') : config.text('videoid', settings.videoId)),
    interstitialAdId: () => (isTest ? today('chaping') : config.text('interstitialAdId', settings.interstitialAdId)),
    blockMainId: () => config.text('blockMainId', settings.blockMainId),
    blockBannerId: () => config.text('blockBannerId', settings.blockBannerId),
  });
}
export type AdvertUnits = ReturnType<typeof advertUnits>;
