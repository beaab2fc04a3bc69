import type { Random } from '#engine/seams/random';
import { getRDFromList, getRDFromStr_1 } from '../shell/math-utils';
import type { PlatformSettings } from '../shell/platform';
import type { Mpsdk, PlatformConfig } from './mpsdk';
import type { zk_common_event } from './zk-common-event';
import type { zk_common_servertime } from './zk-common-servertime';

const DAY = 86_400_000;

/** Which rewards ask for shares, by their key: codes that take turns. 101 is one share, 102 two, 201 a video. */
const SHARE_POINTS = 'inactive>101|102:140,101|102:60<default>101|102<';

const numbers = (text: string): number[] => text.split(',').map(Number);

/** Some answers depend on the host, and on how long the player has been there. */
interface Known {
  readonly event: zk_common_event;
  readonly sdk: Mpsdk;
  readonly platform: { readonly iswxgame: boolean; readonly isqqgame: boolean };
  readonly mpsdk: { readonly account: { readonly createTime?: number } | undefined };
  readonly servertime: zk_common_servertime;
  readonly lastTrueShareTime: number;
}

/** The server's configuration, with the defaults that hold without it. */
export class zk_common_config {
  platformConfig: PlatformConfig | undefined;
  gameid = 0;
  gamePath = '';
  defaultShareImage = '';
  defaultShareTitle = '';

  constructor(
    private readonly common: Known,
    private readonly random: Random,
    private readonly settings: PlatformSettings,
  ) {}

  _init(gameid: number, gamePath: string, defaultShareImage: string, defaultShareTitle: string): void {
    Object.assign(this, { gameid, gamePath, defaultShareImage, defaultShareTitle });
    this.common.event.on('EVT_MPSDK_PLATFORMCONFIG_OK', this, (config) => {
      this.platformConfig = config;
    });
  }

  _setPlatformConfig(config: PlatformConfig): void {
    this.platformConfig = config;
    this.common.event.event('EVT_MPSDK_PLATFORMCONFIG_OK', config);
  }

  /** The number 0 and the empty text count as not set, the text "0" as 0. */
  number(key: string, fallback: number): number {
    const value = this.platformConfig?.[key];
    return value ? Number(value) : fallback;
  }

  text(key: string, fallback = ''): string {
    const value = this.platformConfig?.[key];
    return value ? `${value}` : fallback;
  }

  /** Whether rewards for shares are allowed at all. */
  get safe(): boolean {
    const { iswxgame, isqqgame } = this.common.platform;
    if (!iswxgame && !isqqgame) return true;
    const { platformConfig } = this;
    return platformConfig?.status != null && `${platformConfig.level}` === '2';
  }

  get isStrongFission(): boolean {
    return this.common.sdk.Hack.isStrongFission();
  }

  get shareLimitByCity(): boolean {
    return this.platformConfig !== undefined && this.common.sdk.Hack.checkShareCityLimit(this.platformConfig);
  }

  get onlyVideoByCity(): boolean {
    const { platformConfig } = this;
    return platformConfig !== undefined && this.common.sdk.Hack.checkCityLimit(platformConfig, 'shareshutdowncity');
  }

  /** The codes of a reward. */
  getSharePointFromList(key = 'default'): number[] {
    const entries = this.text('sharepointlist', SHARE_POINTS)
      .replace(/\s/g, '')
      .split('<')
      .map((entry) => entry.split('>'));
    const points = new Map(entries.map(([name, codes]) => [name, codes]));
    const codes = (this.isInactive && points.get('inactive')) || points.get(key || 'default') || points.get('default');
    const drawn = codes && getRDFromStr_1(this.random, codes);
    return drawn ? drawn.split('|').map(Number) : [201];
  }

  /** Whether the share dialog has no way out. */
  get forceShare(): boolean {
    if (this.sharemode !== 1 || this.shareLimitByCity) return false;
    const hour = new Date(this.common.servertime.now).getHours();
    const ranges = this.text('sharemodetime')
      .split(',')
      .map((range) => range.split('_'));
    return !ranges.some(([from, to, more]) => to !== undefined && more === undefined && +from! <= hour && hour <= +to);
  }

  get sharemode(): number {
    return this.number('sharemode', 1);
  }

  get sharepoint_advancetype(): number {
    return this.number('sharepoint_advancetype', 0);
  }

  get videomode(): number {
    return this.number('videomode', 0);
  }

  get sharetime_success(): number {
    return this.number('sharetime_success', 3000);
  }

  get sharetime_success_android(): number {
    return this.number('sharetime_success_android', this.sharetime_success);
  }

  get sharefail_chance(): number {
    return this.number('sharefail_chance', 0.3);
  }

  get sharefail_chance_android(): number {
    return this.number('sharefail_chance_android', this.sharefail_chance);
  }

  get first_sharefail(): boolean {
    return this.number('first_sharefail', 1) === 1;
  }

  get shareFailModalTips(): string | null {
    return this.tip('shareFailModalTips', () => '分享失败,请重新尝试');
  }

  get sharefail_modaltips_android(): string | null {
    return this.tip('sharefail_modaltips_android', () => this.shareFailModalTips);
  }

  get sharefail_secondui(): string | null {
    return this.tip('sharefail_secondui', () => this.shareFailModalTips);
  }

  get bannerid(): string {
    return this.text('bannerid', this.settings.bannerId);
  }

  get videoid(): string {
    return this.text('videoid', this.settings.videoId);
  }

  get interstitialAdId(): string {
    return this.text('interstitialAdId', this.settings.interstitialAdId);
  }

  get blockMainId(): string {
    return this.text('blockMainId', this.settings.blockMainId);
  }

  get blockBannerId(): string {
    return this.text('blockBannerId', this.settings.blockBannerId);
  }

  /** So many of a hundred banners are another kind of advert. */
  get showBlockBanner(): number {
    return this.number('showBlockBanner', 0);
  }

  /** Seconds until a window shows its banner. */
  getBannerDelayTime(): number {
    const delays = this.text('bannertime');
    return getRDFromList(this.random, delays ? numbers(delays) : []);
  }

  /** Where a player who is short of coins is led: 0 to lucky coins, else to the exchange. */
  getNoMoneyJump(): number {
    return this.number('nomoneyjump', 0) || 0;
  }

  /** So many of a hundred windows begin with an advert. */
  safeprobability(): number {
    return this.number('safeprobability', 0);
  }

  private tip(key: string, otherwise: () => string | null): string | null {
    const text = this.text(key);
    return text ? getRDFromStr_1(this.random, text) : otherwise();
  }

  /** An old account that hasn't shared anything for long. */
  private get isInactive(): boolean {
    const { mpsdk, servertime, lastTrueShareTime } = this.common;
    const createTime = mpsdk.account?.createTime;
    const age = this.number('createTimeInterval', 5);
    const pause = this.number('lastShareTimeInterval', 300);
    const { loginTime } = servertime;
    if (!createTime || !loginTime || !age || !pause) return false;
    return loginTime - createTime > age * DAY && loginTime - lastTrueShareTime > pause * DAY;
  }
}
