/*
 * Plays a mini-game host in memory, for tests. The game gets the object game and calls it like a
 * real host; adverts made through it are collected, and many other requests are only noted by name
 * in calls. Nothing happens to an advert by itself: a test calls tell, comeBack or endCall to play
 * the host's part, and reads the lists to see what was asked.
 */
import type { HostAdvert, MiniGame, SystemInfo } from '../dormant/hosts/mini-game';
import type { StandInHost } from '../dormant/platform/stand-in-host';

type Kind = 'Video' | 'Banner' | 'Interstitial' | 'AppBox' | 'Block';

/** One advert that was made, and what happened to it. */
export class StandInAdvert implements HostAdvert {
  /**
   * The object is fixed but its top can be changed, so the game can move an advert after it was
   * made.
   */
  readonly style: { top: number };
  readonly calls: string[] = [];
  private readonly hears: Record<string, ((told?: never) => void)[]> = {};

  constructor(
    readonly kind: Kind,
    readonly options: { readonly style?: { readonly top?: number }; readonly adUnitId?: string },
  ) {
    this.style = { top: options.style?.top ?? 0 };
  }

  readonly onClose = this.hear('close');
  readonly onError = this.hear('error');
  readonly onLoad = this.hear('load');
  readonly onResize = this.hear('resize');

  /**
   * Only notes the call and resolves; listeners of onLoad hear nothing until a test tells 'load'.
   */
  async load(): Promise<void> {
    this.calls.push('load');
  }

  async show(): Promise<void> {
    this.calls.push('show');
  }

  hide(): void {
    this.calls.push('hide');
  }

  destroy(): void {
    this.calls.push('destroy');
  }

  /** The host tells what has become of it. */
  tell(event: 'close' | 'error' | 'load' | 'resize', told?: object): void {
    // Runs the listeners in the order they came, and nothing where none has been registered.
    for (const run of [...(this.hears[event] ?? [])]) run(told as never);
  }

  private hear(event: string) {
    return (run: (told: never) => void): void => {
      // Listeners are added and never replaced, so one that is registered twice runs twice.
      this.hears[event] = [...(this.hears[event] ?? []), run as (told?: never) => void];
    };
  }
}

/**
 * What a mini-game host puts on its page, in memory: it answers at once, and remembers what it is asked. The ranking of
 * friends may run on the same one.
 */
export function standInMiniGame(info: Partial<SystemInfo> = {}, friends?: StandInHost) {
  const adverts: StandInAdvert[] = [];
  const calls: (readonly [name: string, options: Readonly<Record<string, unknown>>])[] = [];
  const returns: ((options: { readonly scene?: number }) => void)[] = [];
  const callEnds: (() => void)[] = [];
  const create = (kind: Kind) => (options: object) => {
    const advert = new StandInAdvert(kind, options);
    adverts.push(advert);
    return advert;
  };
  // The options are kept whole and their callbacks left alone, so a test can take success or fail
  // from them and call it.
  const note = (name: string) => (options: object) => void calls.push([name, options as Record<string, unknown>]);
  const game: MiniGame = {
    getSystemInfo: true,
    // What the caller gives comes last and wins, so a test names only the values it cares about.
    getSystemInfoSync: () => ({ screenWidth: 375, screenHeight: 667, SDKVersion: '2.9.0', ...info }),
    getLaunchOptionsSync: () => ({ scene: 1089 }),
    // With friends given, messages go to that host and its ranking; without, they are noted in
    // calls.
    getOpenDataContext: () => friends ?? { postMessage: note('postMessage') },
    sharedCanvas: friends?.sharedCanvas,
    setStorage: note('setStorage'),
    onShow: (run) => returns.push(run),
    onHide() {},
    onAudioInterruptionEnd: (run) => callEnds.push(run),
    getNetworkType: ({ success }) => success?.({ networkType: 'wifi' }),
    onNetworkStatusChange() {},
    getSetting: ({ success }) => success?.({ authSetting: {} }),
    // Answers with a refusal, so the game gets no name this way.
    getUserInfo: ({ fail }) => fail?.(),
    // The tap comes as soon as a listener is registered, with no name in it.
    createUserInfoButton: () => ({ onTap: (run) => run({}), destroy() {} }),
    updateShareMenu() {},
    showShareMenu() {},
    onShareAppMessage() {},
    shareAppMessage: note('shareAppMessage'),
    setUserCloudStorage: note('setUserCloudStorage'),
    createRewardedVideoAd: create('Video'),
    createInterstitialAd: create('Interstitial'),
    createBannerAd: create('Banner'),
    createAppBox: create('AppBox'),
    createBlockAd: create('Block'),
    showModal: note('showModal'),
    showToast: note('showToast'),
    requestSubscribeMessage: note('requestSubscribeMessage'),
  };
  // Calls all that were registered through onShow; without an argument the scene is 0.
  const comeBack = (scene = 0): void => {
    for (const run of returns) run({ scene });
  };
  const endCall = (): void => {
    for (const run of callEnds) run();
  };
  return { adverts, calls, comeBack, endCall, game };
}
