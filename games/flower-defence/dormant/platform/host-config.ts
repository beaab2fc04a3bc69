/*
 * Turns remote texts and numbers into typed settings for sharing, videos, adverts and the
 * developers' panel, each with a fallback. hostConfig holds those that hosts use, unreadConfig the
 * rest. Both build on small local functions, so that one setting can serve as the fallback of
 * another or be part of a larger decision such as forceShare.
 */
import type { Random } from '#engine/seams/random';
import type { ZkCommon } from '../../platform/zk-common';
import { getRDFromStr_1 } from '../../shell/math-utils';
import { properties } from '../properties';

type Common = Pick<ZkCommon, 'config' | 'sdk' | 'servertime'>;

/** Settings from afar that only hosts read. */
export function hostConfig(common: Common, random: Random) {
  const { config, servertime } = common;
  const sharemode = (): number => config.number('sharemode', 1);
  // Without a platform config there is no limit. The check itself may throw; only isLimited
  // catches that.
  const shareLimitByCity = (): boolean =>
    config.platformConfig !== undefined && common.sdk.Hack.checkShareCityLimit(config.platformConfig);
  const sharetime_success = (): number => config.number('sharetime_success', 3000);
  const sharefail_chance = (): number => config.number('sharefail_chance', 0.3);
  // The fallback is a function, so it runs only when the text is empty. The Android tip thus falls
  // back to the general tip, and that one to the fixed sentence.
  const tip = (key: string, otherwise: () => string | null): string | null => {
    const text = config.text(key);
    return text ? getRDFromStr_1(random, text) : otherwise();
  };
  const shareFailModalTips = (): string | null => tip('shareFailModalTips', () => '分享失败,请重新尝试');
  /** Where the services fail to answer, no share is forced. */
  const isLimited = (): boolean => {
    try {
      return shareLimitByCity();
    } catch {
      return true;
    }
  };
  /** Whether the share dialog has no way out. */
  const forceShare = (): boolean => {
    // Any sharemode but 1, or a city limit, settles it before the hours are looked at.
    if (sharemode() !== 1 || isLimited()) return false;
    const hour = new Date(servertime.now).getHours();
    const ranges = config
      .text('sharemodetime')
      .split(',')
      .map((range) => range.split('_'));
    // The ranges are hours without force, both ends included. With '9_12,20_22' hour 10 gives
    // false and hour 13 gives true; 12:59 still counts as 12. Entries that aren't exactly a pair
    // are skipped. A span over midnight takes two pairs, such as '22_23,0_2'.
    return !ranges.some(([from, to, more]) => to !== undefined && more === undefined && +from! <= hour && hour <= +to);
  };
  return properties({
    isStrongFission: () => common.sdk.Hack.isStrongFission(),
    shareLimitByCity,
    onlyVideoByCity: () =>
      config.platformConfig !== undefined && common.sdk.Hack.checkCityLimit(config.platformConfig, 'shareshutdowncity'),
    sharemode,
    forceShare,
    videomode: () => config.number('videomode', 0),
    sharetime_success,
    // Falls back to the general value: if that is set to 4000, Android gets 4000 too, and 3000 if
    // neither is set.
    sharetime_success_android: () => config.number('sharetime_success_android', sharetime_success()),
    sharefail_chance,
    sharefail_chance_android: () => config.number('sharefail_chance_android', sharefail_chance()),
    first_sharefail: () => config.number('first_sharefail', 1) === 1,
    shareFailModalTips,
    sharefail_modaltips_android: () => tip('sharefail_modaltips_android', shareFailModalTips),
    sharefail_secondui: () => tip('sharefail_secondui', shareFailModalTips),
  });
}
export type HostConfig = ReturnType<typeof hostConfig>;

/** Settings from afar that no code reads. */
export function unreadConfig(common: Common, random: Random) {
  const { config } = common;
  // At 0, the default, gm_open is false for everyone, whoever is on the whitelist.
  const gm_state = (): number => config.number('gm_state', 0);
  const listOf = (key: string): string[] => config.text(key).split(',');
  const pair = (key: string, fallback: readonly [number, number]): readonly [number, number] => {
    const [a, b, more] = listOf(key).map(Number);
    // Exactly two entries are needed: '5,30' gives [5, 30], while '5' or '5,30,60' gives the
    // fallback.
    return a !== undefined && b !== undefined && more === undefined ? [a, b] : fallback;
  };
  const read = properties({
    AdChange: () => {
      const value = config.number('AdChange', 2);
      // Zero and negative values count as unset and give 2.
      return value > 0 ? value : 2;
    },
    csrewards_energy: () => config.number('csrewards_energy', 0),
    NotShowAppId: () => listOf('NotShowAppId'),
    Adshow: () => config.number('Adshow', 1) === 1,
    shareFailToastTips: () =>
      config.safe && common.sdk.Hack.isStrongFission()
        ? getRDFromStr_1(random, config.text('shareFailToastTips', '分享失败，请分享到不同群'))
        : '',
    gm_state,
    gm_whitelist: () => listOf('gm_whitelist'),
    interstitialAdConfig: () => pair('interstitialAdConfig', [12, 60]),
    bannerAdConfig: () => pair('bannerAdConfig', [2, 60]),
  });
  return Object.assign(read, {
    /** Whether this player may open the developers' panel. */
    gm_open: (openid: string | null): boolean =>
      openid !== null && gm_state() !== 0 && listOf('gm_whitelist').includes(openid),
    getGameFuncOpen: (id: number): number => {
      const pairs = listOf('gamefuncopen').map((entry) => entry.split(':').map(Number));
      // With '3:0,5:2' id 3 gives 0, id 5 gives 2 and id 7, which isn't listed, gives 1. The first
      // match wins, an entry without a value is passed over, and ?? keeps a 0 that || would turn
      // into 1.
      return pairs.find(([func, value]) => func === id && value !== undefined)?.[1] ?? 1;
    },
    // Splitting an empty text would give a list with one empty string, hence the check.
    getJumpType: (): string[] => (config.text('jumptypeon') ? listOf('jumptypeon') : []),
  });
}
