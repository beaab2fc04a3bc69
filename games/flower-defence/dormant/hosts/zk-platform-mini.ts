/*
 * Connects the game to the mini-game host, `wx` or `qq`: login, player data, the friends' ranking,
 * sharing, adverts and the host's own windows. The constructor registers the lasting listeners and
 * passes the host's show and hide on as events of `common`. All videos share one advert object and
 * one waiting `outcome`, which a close or a failure takes away before the caller hears of it. The
 * other adverts run through `tried`, so their errors end in the log. The system info is read once
 * and serves both the version checks and the placing of the banner.
 */
import type { Sprite } from 'pixi.js';
import type { Log } from '#engine/seams/log';
import type { Timers } from '#engine/time/timers';
import type { HostPlayer } from '#kit/videos/host-player';
import type { VideoPlayer, VideoResult } from '#kit/videos/videos';
import type { LaunchOptions } from '../../platform/mpsdk';
import type { ZkCommon } from '../../platform/zk-common';
import type { PlatformHost } from '../../platform/zk-common-platform';
import type { ModalWays } from '../../platform/zk-platform-web';
import type { Canvas, OpenDataMessage } from '../open/host';
import { type AdvertUnits, advertUnits } from '../platform/advert-units';
import type { HostUser } from '../platform/host';
import { zk_common_def } from '../platform/zk-common-def';
import { BlockAds } from './block-ads';
import {
  type AdvertError,
  compareVersion,
  type HostAdvert,
  type MiniGame,
  type Outcome,
  type SystemInfo,
} from './mini-game';
import { zk_platform_sharecanvas_wx } from './share-canvas';

/** In what the two hosts differ. */
const kinds = {
  wx: {
    /** Older libraries don't say whether a video was watched. */
    tellsFrom: '2.0.4',
    /** Where the banner stands before its size is known, and how far above the lower edge it ends. */
    bannerTop: () => 0,
    bannerGap: 10,
    /** A message from the share menu begins with the composer's words. */
    hasPrefix: true,
  },
  qq: { tellsFrom: '0', bannerTop: (high: number) => high - 100, bannerGap: 30, hasPrefix: false },
} as const;
export type MiniGameKind = keyof typeof kinds;

const SUBSCRIBES_FROM = '2.8.2';
const LOAD_AGAIN_MS = 5000;
const LOGIN_MS = 5000;

/** Callers hear of a failure through the advert's listener. */
const load = (advert: HostAdvert | undefined): void => void (async () => advert?.load())().catch(() => {});

/** What it tells of the player. */
const asked = { withCredentials: true, lang: 'zh_CN' } as const;

/** An invisible button over everything: the next tap anywhere allows it. */
const everywhere = {
  type: 'text',
  text: '',
  style: {
    left: 0,
    top: 0,
    width: 750,
    height: 1334,
    lineHeight: 42,
    backgroundColor: '',
    color: '',
    textAlign: 'center',
    fontSize: 16,
    borderRadius: 4,
  },
} as const;

interface Needs {
  readonly log: Log;
  readonly timers: Timers;
  /** The box, where it frames the host's page. */
  readonly box: Pick<HostPlayer, 'canPlay' | 'play'>;
  /** The player's id on this device. */
  readonly openid: string;
}

/**
 * As a `VideoPlayer` it answers with results, as a `PlatformHost` it takes callbacks; `play`
 * translates the second into the first and records the reason in `failure`.
 */
export class zk_platform_mini implements PlatformHost, VideoPlayer {
  /**
   * Counts as connected until the host has named the network.
   */
  netConnect = true;
  bannerShowed = false;
  userInfo: HostUser | undefined;
  /** Why the last video brought nothing. */
  failure: 'closed' | 'unplayable' = 'unplayable';
  private info: SystemInfo | undefined;
  private readonly openDataContext: ReturnType<MiniGame['getOpenDataContext']>;
  private readonly blocks: BlockAds;
  private readonly units: AdvertUnits;
  private shareCanvas: zk_platform_sharecanvas_wx | undefined;
  /**
   * The banner in use. Listeners of an older one compare themselves with this field before they
   * touch it.
   */
  private banner: HostAdvert | undefined;
  private video: HostAdvert | undefined;
  /** The caller that waits for the video. It hears once of it. */
  private outcome: { readonly ok: () => void; readonly close: () => void; readonly error: () => void } | undefined;
  private interstitial: HostAdvert | undefined;
  private appbox: HostAdvert | undefined;
  /** Adverts that were already loaded a second time. */
  private readonly triedAgain = new Set<HostAdvert>();

  constructor(
    private readonly common: ZkCommon,
    private readonly host: MiniGame,
    private readonly kind: MiniGameKind,
    private readonly needs: Needs,
  ) {
    const { event } = common;
    this.units = advertUnits(common);
    // Asks without showing a button. A player who hasn't allowed it leaves `userInfo` undefined
    // until `getUserInfo` asks properly.
    host.getUserInfo({
      ...asked,
      success: ({ userInfo }) => {
        this.userInfo = userInfo ?? this.userInfo;
      },
    });
    host.onShow((options) => event.event('EVT_PLATFORM_ONSHOW', options));
    host.onHide((options) => event.event('EVT_PLATFORM_ONHIDE', options));
    host.getNetworkType({ success: ({ networkType }) => this.followNetwork(networkType) });
    this.openDataContext = host.getOpenDataContext();
    this.openDataContext.postMessage({ command: 'loadop' });
    // Takes a function and not the info itself, because a host that can't tell yet would throw
    // here and end the constructor.
    this.blocks = new BlockAds(host, () => this.getSystemInfoSync(), this.units, needs.log);
    this.initShareMenu();
  }

  /** Without an answer of the services the player is known by this device. */
  async login(_platform: string): Promise<void> {
    const { common, needs } = this;
    const { config, mpsdk, sdk } = common;
    // This promise can only be refused. It limits the wait to 5 seconds, since the services might
    // not answer at all.
    const late = new Promise<never>((_, refuse) => {
      needs.timers.after(this, LOGIN_MS, () => refuse(new Error('timeout')), { name: 'login' });
    });
    const known = sdk.init(config.gameid, config.gamePath, this.getLaunchOptionsSync());
    // A refusal or a timeout is turned into `undefined` here, so the login goes on with the id of
    // this device and doesn't reject.
    const openid = await Promise.race([known, late]).catch((error) => {
      mpsdk.reportEvent(zk_common_def.REPORT_MPSDKINIT, '0', mpsdk.elapsed);
      this.showModal(`登陆失败，请重试(${error?.message ?? error})`);
    });
    // Needed after a quick answer too, or the timer would still run out later.
    needs.timers.clear(this, 'login');
    if (openid) mpsdk._initWithAccount(openid);
    else mpsdk._initAccount(needs.openid);
  }

  getLaunchOptionsSync(): LaunchOptions {
    return this.host.getLaunchOptionsSync();
  }

  /** Read once. A host that can't tell yet throws, and is asked again. */
  getSystemInfoSync(): SystemInfo {
    // The field is set only after the host has returned, so a call that throws leaves it undefined
    // and the next one asks again.
    this.info ??= this.host.getSystemInfoSync();
    return this.info;
  }

  // Friends.

  postMessage(message: OpenDataMessage): void {
    this.openDataContext.postMessage(message);
  }

  get sharedCanvas(): Canvas | undefined {
    return this.host.sharedCanvas;
  }

  /** What the ranking draws, for so long; 0 is for ever. */
  getShareBitmap(stopMs = 0): Sprite | undefined {
    const { needs, sharedCanvas } = this;
    if (!sharedCanvas) return undefined;
    // One sprite serves all callers. A later call returns the same one and starts its time anew,
    // which also wakes a picture that had stopped.
    this.shareCanvas ??= new zk_platform_sharecanvas_wx(needs.timers, sharedCanvas);
    this.shareCanvas.stopTime = stopMs;
    return this.shareCanvas.shareSprite;
  }

  setUserCloudStorage(KVDataList: readonly { readonly key: string; readonly value: string }[]): void {
    this.host.setUserCloudStorage({ KVDataList });
  }

  /** Whether it counts is judged when the player comes back. */
  shareAppMessage(message: object): void {
    this.host.shareAppMessage(message);
  }

  /**
   * Nothing is sent here; the caller counts as having shared at once.
   */
  oneKeyShare(_share: object, ok?: () => void): void {
    ok?.();
  }

  /** Rejects with 0 when it isn't known whether the player allows it, with 1 when the host refuses, 2 when they do. */
  getUserInfo(): Promise<HostUser> {
    const { common, host } = this;
    return new Promise((resolve, reject) => {
      const keep = (userInfo: HostUser | undefined): void => {
        // A refusal also clears what was known of the player before.
        this.userInfo = userInfo;
        if (userInfo) resolve(userInfo);
        else reject(2);
      };
      // The promise stays open until the player taps. The first tap destroys the button, which
      // otherwise would go on covering the whole screen.
      const ask = (): void => {
        const button = host.createUserInfoButton(everywhere);
        common.event.event('EVT_CREATEUSERINFOBUTTON');
        button.onTap(({ userInfo }) => {
          button.destroy();
          keep(userInfo);
        });
      };
      host.getSetting({
        success: ({ authSetting }) => {
          // Without the permission a tap on the button has to give it; with it the host is asked
          // directly.
          if (!authSetting['scope.userInfo']) ask();
          else host.getUserInfo({ ...asked, success: ({ userInfo }) => keep(userInfo), fail: () => reject(1) });
        },
        fail: () => reject(0),
      });
    });
  }

  // Videos.

  canPlay(): boolean {
    return true;
  }

  /** The box shows its own first, where there is one. */
  play(answer: (result: VideoResult) => void): void {
    const { box } = this.needs;
    const own = (): void =>
      this.showRewardedVideoAd(
        () => answer('watched'),
        () => this.fail('closed', answer),
        () => this.fail('unplayable', answer),
      );
    // Told once, before the box or the host begins, so the 'started' of the box is swallowed
    // below.
    answer('started');
    if (this.kind !== 'wx' || !box.canPlay()) {
      own();
      return;
    }
    // The box may report more than one end, and the host's video must start only once. That video
    // alone decides the reward, however the one in the box ended.
    let isOver = false;
    box.play((result) => {
      if (isOver || result === 'started') return;
      isOver = true;
      own();
    });
  }

  showRewardedVideoAd(ok: () => void, close: () => void, error: () => void): void {
    const outcome = { ok, close, error };
    // A new object for each request, so that a late failure can be told from that of the current
    // one.
    this.outcome = outcome;
    const show = async (): Promise<void> => {
      const video = this.rewardedVideo;
      // Without an advert object the failure is told here. The two optional calls then do nothing,
      // so the `catch` doesn't tell it again.
      if (!video) this.videoFailed();
      await video?.load();
      await video?.show();
    };
    // Hosts tell of a failure here, through the listener, or both.
    show().catch((record) => {
      // If the listener was first, `outcome` is already gone and this does nothing. The same holds
      // when a newer request has taken its place.
      if (this.outcome === outcome) this.videoFailed(record);
    });
  }

  preloadVideoAd(): void {
    load(this.rewardedVideo);
  }

  /** One for all requests, so no caller hears of another's video. */
  private get rewardedVideo(): HostAdvert | undefined {
    // The listeners are added once, together with the object. A host without such adverts leaves
    // the field undefined.
    if (!this.video) {
      this.video = this.host.createRewardedVideoAd?.({ adUnitId: this.units.videoid });
      this.video?.onClose?.((result) => this.videoClosed(result));
      this.video?.onError?.((record) => this.videoFailed(record));
    }
    return this.video;
  }

  private videoClosed(result: { readonly isEnded?: boolean } | undefined): void {
    const { common, kind, outcome } = this;
    if (!outcome) return;
    // Cleared before the callbacks run, because one of them may ask for the next video at once,
    // and its outcome must not be wiped.
    this.outcome = undefined;
    // A host that can't say whether the video was watched brings no reward: on `wx` that is a
    // library before 2.0.4. On `qq` the limit is '0'.
    if (!result || !this.isFrom(kinds[kind].tellsFrom)) outcome.error();
    else if (result.isEnded) {
      outcome.ok();
      common.sdk.Report.reportVideoTimeEvent();
    } else outcome.close();
    common.event.event('EVT_VIDEO_END');
    // The next one comes while no caller waits.
    load(this.video);
  }

  private videoFailed(record?: AdvertError): void {
    const { outcome, video } = this;
    this.outcome = undefined;
    this.needs.log.note(`The video failed: ${record?.errCode ?? ''} ${record?.errMsg ?? ''}`);
    outcome?.error();
    // After a failed request the video is loaded again at once. If that load fails too, no caller
    // waits any more, and `tryAgain` allows one further load after 5 seconds. Then it rests until
    // the next request.
    if (outcome) load(video);
    else this.tryAgain(video);
  }

  // Other adverts.

  showBannerAd(show: boolean): void {
    const { banner } = this;
    // Set before the banner is there, because its `onLoad` looks at this to hide a banner that is
    // no longer wanted.
    this.bannerShowed = show;
    // Only showing creates a banner; hiding without one does nothing.
    void this.tried(() => (show ? (banner ?? this.createBanner())?.show() : banner?.hide()));
  }

  refreshBanner(): void {
    // With the field empty, the next line has to create a new banner.
    this.forgetBanner();
    this.showBannerAd(true);
  }

  showInterstitialAd(_place: string): void {
    const { common, host, kind } = this;
    const { mpsdk } = common;
    // Only `qq` has a substitute, the app box, and only where `config.safe` is set.
    const instead = (): void => {
      if (kind === 'qq' && common.config.safe) this.showAppBoxAd();
    };
    if (!host.createInterstitialAd) {
      instead();
      return;
    }
    mpsdk.reportEvent(zk_common_def.REPORT_INTERSTITIAL_SHOW);
    // An error without a code is reported as -1.
    const fail = (error?: AdvertError): void =>
      mpsdk.reportEvent(zk_common_def.REPORT_INTERSTITIAL_ERROR, `${error?.errCode ?? -1}`);
    void this.tried(() => {
      // Created at the first request and kept, so the listeners are added once.
      if (!this.interstitial) {
        this.interstitial = host.createInterstitialAd?.({ adUnitId: this.units.interstitialAdId });
        this.interstitial?.onClose?.(() => mpsdk.reportEvent(zk_common_def.REPORT_INTERSTITIAL_CLOSE));
        this.interstitial?.onError?.((error) => {
          fail(error);
          instead();
        });
      }
      return this.interstitial?.show();
    }, fail);
  }

  /** The first request only fetches it. */
  showAppBoxAd(): void {
    const { appbox, common, host, kind } = this;
    if (kind !== 'qq') return;
    void this.tried(() => {
      // `appbox` was read before this call created anything: the first call creates and loads it,
      // the next one shows it.
      if (appbox) return appbox.show();
      this.appbox = host.createAppBox?.({ adUnitId: common.settings.appboxId });
      this.appbox?.onError?.(() => this.tryAgain(this.appbox));
      return this.appbox?.load();
    });
  }

  showBlockMainAd(show: boolean): void {
    if (this.kind === 'qq') void this.tried(() => this.blocks.showMain(show));
  }

  showBlockBannerAd(show: boolean): void {
    if (this.kind === 'qq') void this.tried(() => this.blocks.showBanner(show));
  }

  // What the host's own windows do.

  showModal(
    text: string,
    ok?: () => void,
    { cancel, cancelText = '取消', confirmText = '确定' } = {} as ModalWays,
  ): void {
    this.host.showModal?.({
      title: '提示',
      content: text,
      showCancel: cancel !== undefined,
      confirmText,
      cancelText,
      success: ({ confirm, cancel: isCancelled }) => {
        if (confirm) ok?.();
        else if (isCancelled) cancel?.();
      },
    });
  }

  showToast(title: string): void {
    this.host.showToast?.({ title, icon: 'none', duration: 2500 });
  }

  showLoading(title = '加载中', mask = true): void {
    this.host.showLoading?.({ title, mask });
  }

  /**
   * The returned function looks up `host` when it is called, not here, so these fields don't
   * depend on the constructor having run. A host without the method is passed over.
   */
  readonly hideLoading = this.tells('hideLoading');
  readonly vibrateShort = this.tells('vibrateShort');
  readonly vibrateLong = this.tells('vibrateLong');
  readonly exitMiniProgram = this.tells('exitMiniProgram');

  openCustomerServiceConversation(options: object): void {
    this.host.openCustomerServiceConversation?.(options);
  }

  readonly setKeepScreenOn = this.tells('setKeepScreenOn', { keepScreenOn: true });

  setClipboardData(data: string, outcome: Outcome = {}): void {
    this.host.setClipboardData?.({ data, ...outcome });
  }

  requestSubscribeMessage(tmplIds: readonly string[], outcome: Outcome = {}): void {
    // On an older library nothing is asked, and `outcome` isn't called either.
    if (!this.isFrom(SUBSCRIBES_FROM)) return;
    this.host.requestSubscribeMessage?.({ tmplIds, ...outcome });
  }

  saveImageToPhotosAlbum(filePath: string, outcome: Outcome = {}): void {
    const { host } = this;
    const save = (): void => host.saveImageToPhotosAlbum?.({ filePath, ...outcome });
    const refuse = (): void =>
      host.showToast?.({ title: '在右上角设置中打开相册权限才能保存成功哦', icon: 'none', duration: 1500 });
    const scope = 'scope.writePhotosAlbum';
    host.getSetting({
      // Saves at once if the album is allowed, otherwise asks first. After a refusal a toast tells
      // the player where to allow it.
      success: ({ authSetting }) => {
        if (authSetting[scope]) save();
        else host.authorize?.({ scope, success: save, fail: refuse });
      },
    });
  }

  onShow(run: () => void): void {
    this.host.onShow(run);
  }

  syncOpenid(_openid: string): void {}

  /** Whether the host's library is at least this one. Without an answer it counts as new. */
  private isFrom(version: string): boolean {
    try {
      // An equal version is enough: 2.8.2 passes the check for 2.8.2.
      return compareVersion(this.getSystemInfoSync().SDKVersion, version) >= 0;
    } catch {
      return true;
    }
  }

  /** A method that asks the host for something, and waits for nothing. */
  private tells(
    name: 'hideLoading' | 'vibrateShort' | 'vibrateLong' | 'exitMiniProgram' | 'setKeepScreenOn',
    record = {},
  ) {
    return (): void => this.host[name]?.(record);
  }

  private fail(why: typeof this.failure, answer: (result: VideoResult) => void): void {
    // Set before the answer, because those who hear of the failure read the reason from this
    // field.
    this.failure = why;
    answer('failed');
  }

  /** Adverts fail at any moment, and that never stops the game. */
  private async tried(act: () => unknown, failed?: (error: AdvertError) => void): Promise<void> {
    try {
      // The `await` brings errors thrown at once and rejected promises into the same `catch`.
      await act();
    } catch (error) {
      this.needs.log.note(`An advert failed: ${error}`);
      failed?.(error as AdvertError);
    }
  }

  private tryAgain(advert: HostAdvert | undefined): void {
    // Each advert object gets one second load in its life, so a host with nothing to show isn't
    // asked for ever.
    if (!advert || this.triedAgain.has(advert)) return;
    this.triedAgain.add(advert);
    this.needs.timers.after(advert, LOAD_AGAIN_MS, () => load(advert));
  }

  private forgetBanner(): void {
    const { banner } = this;
    // The field is emptied first, so a failing `destroy` can't leave a dead banner in use.
    this.banner = undefined;
    void this.tried(() => banner?.destroy());
  }

  private createBanner(): HostAdvert | undefined {
    const { common, host, kind } = this;
    const { screenHeight, screenWidth } = this.getSystemInfoSync();
    const { bannerGap, bannerTop } = kinds[kind];
    const { bannerid: unit } = this.units;
    const report = (step: string): void => common.mpsdk.reportEvent(zk_common_def.REPORT_BANNERAD, unit, step);
    report('0');
    // On a screen 800 high the banner starts at 0 on `wx` and at 700 on `qq`, until its real size
    // is known.
    const style = { left: 0, top: bannerTop(screenHeight), width: screenWidth };
    const banner = host.createBannerAd?.({ adUnitId: unit, style });
    this.banner = banner;
    banner?.onResize?.((size) => {
      // A banner 120 high on a `wx` screen of 800 moves to 800 - 120 - 10 = 670.
      if (size?.height && banner.style) banner.style.top = screenHeight - size.height - bannerGap;
    });
    banner?.onError?.(() => {
      // After a refresh the old banner may still fail, and that must not remove the new one.
      if (this.banner === banner) this.forgetBanner();
      report('2');
    });
    banner?.onLoad?.(() => {
      // It was hidden while it was loading.
      if (!this.bannerShowed) banner.hide();
      report('1');
    });
    return banner;
  }

  private followNetwork(first: string): void {
    this.netConnect = first !== 'none';
    this.host.onNetworkStatusChange(({ isConnected, networkType }) => {
      // Both must agree: a connection of type 'none' counts as offline.
      this.netConnect = isConnected && networkType !== 'none';
    });
  }

  private initShareMenu(): void {
    const { common, host, kind } = this;
    host.updateShareMenu({ withShareTicket: true });
    host.showShareMenu({ withShareTicket: true });
    // Runs at every share from the menu, so image and title are taken from the config as it stands
    // then.
    host.onShareAppMessage(() => {
      const { defaultShareImage: imageUrl, defaultShareTitle } = common.config;
      const request = { serial: 0, params: null, image: imageUrl };
      const message = common.sdk.Share.commonShare(request, null, null, this) as { readonly prefix?: string };
      common.mpsdk.reportEvent(zk_common_def.REPORT_SHARE, '0', '0');
      // Without a default image the composer's own message is sent unchanged.
      if (!imageUrl) return message;
      const prefix = kinds[kind].hasPrefix ? (message.prefix ?? '') : '';
      return { ...message, imageUrl, title: `${prefix}${defaultShareTitle}` };
    });
  }
}
