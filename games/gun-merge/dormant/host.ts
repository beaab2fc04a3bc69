type Hear<T = void> = (what: T) => void;

export interface HostVideo {
  load(): Promise<unknown>;
  show(): void;
  onLoad(hear: Hear): void;
  onClose(hear: Hear<{ readonly isEnded?: boolean } | undefined>): void;
  onError(hear: Hear<unknown>): void;
}

export interface HostAppBox {
  load(): Promise<unknown>;
  show(): void;
  onClose(hear: Hear): void;
}

export interface HostBanner {
  style: { left: number; top: number };
  show(): void;
  hide(): void;
  destroy(): void;
  onError(hear: Hear<{ readonly errMsg: string }>): void;
  onResize(hear: Hear<{ readonly width: number; readonly height: number }>): void;
}

export interface Jump {
  readonly appId: string;
  readonly path: string;
  readonly extraData: object;
  readonly envVersion: 'release';
  success(result: unknown): void;
  fail(): void;
}

/** What a mini-game host offers the games that it runs. */
export interface Host {
  createRewardedVideoAd(asked: { adUnitId: string; multiton: true }): HostVideo;
  createInterstitialAd(asked: { adUnitId: string }): Pick<HostVideo, 'onLoad' | 'onClose' | 'onError'>;
  createAppBox(asked: { adUnitId: string }): HostAppBox;
  createBannerAd(asked: { adUnitId: string; adIntervals: number; style: object }): HostBanner;
  getLaunchOptionsSync(): { readonly query: object; readonly referrerInfo?: { readonly appId?: string } };
  getSystemInfoSync(): { readonly SDKVersion: string; readonly windowWidth: number; readonly windowHeight: number };
  navigateToMiniProgram(jump: Jump): void;
  shareAppMessage(asked: { title: string; imageUrl: string }): void;
  onShow(hear: Hear): void;
  offShow(hear: Hear): void;
}

/** Counts what players do, for the host. */
export interface Analytics {
  setDynamicSuperProperties(tell: () => object): void;
  userSetOnce(properties: object): void;
  userSet(properties: object): void;
  init(): void;
  track(event: string, properties: object, time: Date): void;
}

/** The advert of a place that asks for a video; places count from 1. */
export const adUnitOf = ({ adUnitIdArr }: Pick<HostSettings, 'adUnitIdArr'>, position: number): string =>
  adUnitIdArr[position - 1] ?? '';

/** What the operator enters for a host. */
export interface HostSettings {
  /** One for each place that asks for a video. */
  readonly adUnitIdArr: readonly string[];
  readonly interstitialAdUnit: string;
  readonly appBoxAdUnit: string;
  readonly bannerAdUnit: string;
  /** Games that the player can jump to. */
  readonly jumps: readonly { readonly appId: string; readonly name: string }[];
  readonly gameid: string;
  /** Where pictures and tables come from that aren't in the game's package. */
  readonly resources: string;
}
