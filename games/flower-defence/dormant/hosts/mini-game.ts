import type { LaunchOptions } from '../../platform/mpsdk';
import type { Canvas, OpenDataMessage } from '../open/host';
import type { HostUser } from '../platform/host';

/** How a caller hears of an outcome. */
export interface Outcome<T = unknown> {
  success?(answer: T): void;
  fail?(error?: unknown): void;
  complete?(): void;
}

export interface AdvertError {
  readonly errMsg?: string;
  readonly errCode?: number;
}

interface AdvertEvents {
  close: { readonly isEnded?: boolean } | undefined;
  error: AdvertError | undefined;
  load: unknown;
  resize: { readonly height?: number } | undefined;
}

type Listen = { [E in keyof AdvertEvents as `on${Capitalize<E>}`]?: (hear: (told: AdvertEvents[E]) => void) => void };

export interface HostAdvert extends Listen {
  readonly style?: { top: number };
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  hide(): void;
  destroy(): void;
}

export interface SystemInfo {
  readonly screenWidth: number;
  readonly screenHeight: number;
  readonly statusBarHeight?: number;
  /** Of the host's library. */
  readonly SDKVersion: string;
  /** Of the app around it. */
  readonly version?: string;
  readonly pixelRatio?: number;
  /** The phone's system. */
  readonly platform?: string;
  readonly navbarPosition?: { readonly marginTop?: number };
}

/** Plays one file, over and over if it is told to. */
export interface InnerAudio {
  src: string;
  loop: boolean;
  volume: number;
  /** It begins as soon as the file is there. */
  autoplay: boolean;
  play(): void;
  stop(): void;
  seek(seconds: number): void;
  destroy(): void;
}

type Create = (options: object) => HostAdvert | undefined;

/** The object that a mini-game host puts on its page, as far as the game uses it. Old hosts lack some of it. */
export interface MiniGame {
  getSystemInfo: unknown;
  getSystemInfoSync(): SystemInfo;
  getLaunchOptionsSync(): LaunchOptions;
  getOpenDataContext(): { postMessage(message: OpenDataMessage | { command: 'loadop' }): void };
  /** On it the ranking of friends draws. */
  readonly sharedCanvas?: Canvas;
  /** Keeps a text. */
  setStorage?(options: { readonly key: string; readonly data: string }): void;
  onShow(run: (options: { readonly scene?: number }) => void): void;
  onHide(run: (options: unknown) => void): void;
  createInnerAudioContext?(): InnerAudio;
  /** A phone call is over, or whatever else has taken the speaker. */
  onAudioInterruptionEnd?(run: () => void): void;
  getNetworkType(options: Outcome<{ readonly networkType: string }>): void;
  onNetworkStatusChange(run: (state: { readonly isConnected: boolean; readonly networkType: string }) => void): void;
  getSetting(options: Outcome<{ readonly authSetting: Readonly<Record<string, boolean>> }>): void;
  getUserInfo(options: Outcome<{ readonly userInfo?: HostUser }> & Readonly<Record<string, unknown>>): void;
  createUserInfoButton(options: object): {
    onTap(run: (answer: { readonly userInfo?: HostUser }) => void): void;
    destroy(): void;
  };
  updateShareMenu(options: object): void;
  showShareMenu(options: object): void;
  onShareAppMessage(message: () => object): void;
  shareAppMessage(message: object): void;
  setUserCloudStorage(options: object): void;
  authorize?(options: Outcome & { readonly scope: string }): void;
  saveImageToPhotosAlbum?(options: object): void;
  createRewardedVideoAd?: Create;
  createInterstitialAd?: Create;
  createBannerAd?: Create;
  createAppBox?: Create;
  createBlockAd?: Create;
  showModal?(
    options: Outcome<{ readonly confirm?: boolean; readonly cancel?: boolean }> & Readonly<Record<string, unknown>>,
  ): void;
  requestSubscribeMessage?(options: object): void;
  // Asked for with a record, and never waited for.
  showToast?(options: object): void;
  showLoading?(options: object): void;
  hideLoading?(options: object): void;
  vibrateShort?(options: object): void;
  vibrateLong?(options: object): void;
  exitMiniProgram?(options: object): void;
  openCustomerServiceConversation?(options: object): void;
  setClipboardData?(options: object): void;
  setKeepScreenOn?(options: object): void;
}

/** Which of two dotted versions is newer: 1 for the first one, -1 for the second, 0 for neither. */
export function compareVersion(a: string, b: string): -1 | 0 | 1 {
  const [left, right] = [a, b].map((version) => version.split('.').map((part) => Number.parseInt(part, 10) || 0));
  for (let i = 0; i < Math.max(left!.length, right!.length); i++) {
    const difference = (left![i] ?? 0) - (right![i] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}
