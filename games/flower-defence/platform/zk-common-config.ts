import type { Random } from '#engine/seams/random';
import { getRDFromList, getRDFromStr_1 } from '../shell/math-utils';
import type { PlatformConfig } from './mpsdk';
import type { zk_common_event } from './zk-common-event';
import type { zk_common_servertime } from './zk-common-servertime';

const DAY = 86_400_000;

/** Which rewards ask for shares, by their key: codes that take turns. 101 is one share, 102 two, 201 a video. */
const SHARE_POINTS = 'inactive>101|102:140,101|102:60<default>101|102<';

const numbers = (text: string): number[] => text.split(',').map(Number);

/** Some answers depend on the host, and on how long the player has been there. */
interface Known {
  readonly event: zk_common_event;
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

  /** Whether rewards for shares are allowed at all: only operators of a mini-game host forbid them. */
  get safe(): boolean {
    const { iswxgame, isqqgame } = this.common.platform;
    const { platformConfig } = this;
    if ((!iswxgame && !isqqgame) || platformConfig?.status == null) return true;
    return `${platformConfig.level}` === '2';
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

  get sharepoint_advancetype(): number {
    return this.number('sharepoint_advancetype', 0);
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
