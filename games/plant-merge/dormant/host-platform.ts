/*
 * Adapts what a mini-game host offers to the calls the game makes for ads, sharing, files and the
 * player's profile. The interfaces describe the part of the host that is used here, and the class
 * at the end wraps a host that is handed to it. The version number, the file manager and one video
 * for each ad unit are got on first use and kept, while the banner lives from its first show until
 * it is hidden. Results come back through callbacks, and a shared helper writes what happened to
 * the engine's log.
 */
import type { PlantMerge } from '../plant-merge';
import { WxSDK } from '../platform/wx-sdk';
import { GameConfig, type Rect } from '../shell/places';

/**
 * The fields of an answer are unknown until code checks or casts them, as is done below with
 * shareTickets and userInfo.
 */
type Answer = Readonly<Record<string, unknown>>;

interface HostBanner {
  style: { top: number };
  show(): void;
  hide(): void;
  destroy(): void;
  onError(hear: (error: unknown) => void): void;
  onResize(hear: (size: { readonly height: number }) => void): void;
  onLoad(hear: () => void): void;
  offError(): void;
  offResize(): void;
  offLoad(): void;
}

interface HostVideo {
  load(): Promise<unknown>;
  show(): void;
  onClose(hear: (result: { readonly isEnded: boolean }) => void): void;
  offClose(): void;
  onError(hear: (error: unknown) => void): void;
  offError(): void;
}

interface HostFiles {
  access(asked: { path: string; success(): void; fail(): void }): void;
  mkdirSync(path: string): void;
}

/** What a mini-game host offers the games that it runs. */
export interface Host {
  getSystemInfoSync(): { readonly SDKVersion: string; readonly windowWidth: number; readonly windowHeight: number };
  createBannerAd(asked: object): HostBanner;
  createRewardedVideoAd(asked: { adUnitId: string; multiton: true }): HostVideo;
  downloadFile(asked: {
    url: string;
    filePath: string;
    success(answer: Answer): void;
    fail(answer: Answer): void;
  }): void;
  getFileSystemManager(): HostFiles;
  createUserInfoButton(asked: object): { onTap(hear: (answer: Answer) => void): void; show(): void; hide(): void };
  shareAppMessage(asked: object): void;
  triggerGC(): void;
}

const TOO_OLD = '微信版本过低，不能显示广告';
/** The first versions with banners, and with subscriptions. */
const BANNERS = 204;
const SUBSCRIPTIONS = 282;
/**
 * A new banner starts room pixels above the bottom of the window and asks for height pixels. That
 * leaves 140 - 100 = 40 pixels below it until the host reports its real size.
 */
const BANNER = { room: 140, height: 100 } as const;

/** The host platform's part in the game, where there is one. */
export class HostPlatform extends WxSDK {
  readonly WX_ROOT = '';
  readonly launchOption = undefined;
  readonly inviteid = null;
  readonly inviteopenid = null;
  readonly invitetype = null;
  private readonly rewardAdDic = new Map<string, HostVideo>();
  private sdkVersion: number | undefined;
  private bannerAd: HostBanner | undefined;
  private _fs: HostFiles | undefined;

  constructor(
    private readonly owner: PlantMerge,
    private readonly host: Host,
  ) {
    super(owner.engine.timers);
  }

  /** Hosts expect these to be there. */
  init(): void {}
  setOnHide(_callback: () => void): void {}
  vibrateShort(): void {}
  vibrateLong(): void {}
  download(): void {}
  fileRemove(): void {}
  setUserCloudStorage(): void {}
  checkForUpdate(): void {}
  onMemoryWarning(): void {}

  getSDKVersion(): number {
    // Only the first three digits count: "2.0.4" loses its dots and becomes 204, the same scale as
    // BANNERS and SUBSCRIPTIONS. The result is kept, so later calls don't ask the host again.
    this.sdkVersion ??= Number(this.host.getSystemInfoSync().SDKVersion.replaceAll('.', '').slice(0, 3));
    return this.sdkVersion;
  }

  showBannerAd(adUnitId: string): void {
    if (this.getSDKVersion() < BANNERS) {
      this.owner.core.tipMsg(TOO_OLD);
      return;
    }
    const { windowHeight, windowWidth: width } = this.host.getSystemInfoSync();
    const { height, room } = BANNER;
    const style = { left: 0, top: windowHeight - room, width, height };
    // A banner that is still held is used again, and then the adUnitId and style of this call have
    // no effect. Only hideBannerAd makes room for another unit.
    this.bannerAd ??= this.host.createBannerAd({ adUnitId, style });
    const banner = this.bannerAd;
    banner.onError((error) => this.note('onError:', error));
    banner.onResize((size) => {
      // Once the real height is known, the banner moves flush to the bottom: in a window 600 high,
      // a banner of 90 goes to top 510.
      banner.style.top = windowHeight - size.height;
    });
    banner.onLoad(() => this.note('onLoad'));
    banner.show();
  }

  hideBannerAd(): void {
    const banner = this.bannerAd;
    if (!banner) return;
    // The field is emptied so that the next showBannerAd creates a new banner instead of showing
    // the destroyed one. Hiding when there is no banner does nothing.
    this.bannerAd = undefined;
    banner.hide();
    banner.offError();
    banner.offResize();
    banner.offLoad();
    banner.destroy();
  }

  /** A unit's video is made once and shown again. */
  showRewardAd(adUnitId: string, close: (isEnded: boolean) => void, failed: () => void): void {
    const video = this.rewardAdDic.get(adUnitId) ?? this.host.createRewardedVideoAd({ adUnitId, multiton: true });
    this.rewardAdDic.set(adUnitId, video);
    // The video outlives this showing, so both handlers must come off when it ends. Otherwise the
    // next showing of the same unit would also call this one's close or failed.
    const leave = (): void => {
      video.offClose();
      video.offError();
    };
    // The handlers are removed before close runs, so close may itself start another video. The
    // music starts again after a closed video, whether or not it was watched to the end.
    video.onClose(({ isEnded }) => {
      leave();
      close(isEnded);
      this.owner.sounds.playBgm();
    });
    video.onError((error) => {
      leave();
      this.note('[errorCallback]: ERROR', error);
      failed();
    });
    // The video is shown only after loading has succeeded. A rejected load ends like an error:
    // handlers off, a note in the log, then failed.
    video.load().then(
      () => video.show(),
      () => {
        leave();
        this.note('[showRewardAd load]: ERROR');
        failed();
      },
    );
  }

  shareAppMessage(title: string, imageUrl: string, query = '', handler: (answer: Answer) => void = () => {}): void {
    // Success and failure are only logged. The handler hears of a share through complete or
    // cancel.
    const success = (): void => this.note('------ shareAppMessage ok.');
    const fail = (answer: Answer): void => this.note('------ shareAppMessage failed, res: ', answer);
    const complete = (answer: Answer): void => {
      this.note('------ shareAppMessage complete, res: ', answer);
      // The first ticket is lifted into a field of its own: shareTickets of ["a", "b"] gives the
      // handler shareTicket "a". Without tickets the answer is passed on unchanged.
      const [shareTicket] = (answer.shareTickets as string[] | undefined) ?? [];
      handler(shareTicket ? { ...answer, shareTicket } : answer);
    };
    const cancel = (answer: Answer): void => {
      this.note('------ shareAppMessage cancel, res: ', answer);
      handler({ ...answer, canceled: true });
    };
    // A share without a query carries the player's openid, so that whoever opens it can be linked
    // to the one who sent it.
    const invitation = query || `inviteopenid=${this.owner.gameData.openid}`;
    this.host.shareAppMessage({ title, imageUrl, query: invitation, success, fail, complete, cancel });
  }

  getFileManager(): HostFiles {
    this._fs ??= this.host.getFileSystemManager();
    return this._fs;
  }

  downloadFile(url: string, folder: string, name: string, done: (ok: boolean) => void): void {
    // The outcome is fixed when the callback is built, so one function serves both success and
    // failure, and done gets a plain boolean.
    const answered = (ok: boolean) => (answer: Answer) => {
      this.note(ok ? '下载链接:' : '下载失败:', answer);
      done(ok);
    };
    const filePath = this.path(`${folder}/${name}`);
    this.host.downloadFile({ url, filePath, success: answered(true), fail: answered(false) });
  }

  hasFile(name: string, tell: (isThere: boolean) => void): void {
    // Any failure to access the path counts as absent, whatever its reason.
    this.getFileManager().access({ path: this.path(name), success: () => tell(true), fail: () => tell(false) });
  }

  hasDirectory(name: string, tell: (isThere: boolean) => void): void {
    this.hasFile(name, tell);
  }

  mkdirSync(name: string): void {
    this.getFileManager().mkdirSync(this.path(name));
  }

  override requestSubscribeMessage(): void {
    if (this.getSDKVersion() < SUBSCRIPTIONS) this.owner.core.tipMsg(TOO_OLD);
  }

  /** The host asks who the player is, by a button of its own over the game's. The game goes on after any answer. */
  override createUserInfoButton(target: Rect, callback: () => void): void {
    const { confings, gameData, reports } = this.owner;
    super.createUserInfoButton(target, () => {
      // No button is made when the player's info is already known, or when the config is absent or
      // doesn't ask for it. The game then goes on at once.
      if (gameData.userData.userInfo || !confings.getAppCfg()?.getuserinfo) {
        callback();
        return;
      }
      const button = this.host.createUserInfoButton({
        type: 'image',
        text: '',
        image: 'loading/login.png',
        withCredentials: true,
        style: this.inWindow(target),
      });
      button.onTap(({ errMsg, userInfo }) => {
        const isAllowed = errMsg === 'getUserInfo:ok';
        // The info is stored and uploaded only if it was allowed, really came, and none was stored
        // while the button waited.
        if (isAllowed && userInfo && !gameData.userData.userInfo) {
          gameData.userData.userInfo = userInfo as object;
          gameData.upload();
        }
        reports.add(isAllowed ? 'shouquansuccess' : 'shouquanfail');
        callback();
        button.hide();
      });
      button.show();
    });
  }

  triggerGC(): void {
    this.note('[triggerGC]');
    this.host.triggerGC();
  }

  /** The host counts in pixels of its window. */
  private inWindow({ x, y, width, height }: Rect) {
    // Each axis has its own scale. In a window half as wide as GameConfig.width, an x of 100
    // becomes a left of 50.
    const { windowHeight, windowWidth } = this.host.getSystemInfoSync();
    const wide = windowWidth / GameConfig.width;
    const high = windowHeight / GameConfig.height;
    return { left: x * wide, top: y * high, width: width * wide, height: height * high };
  }

  private path(name: string): string {
    return `${this.WX_ROOT}/${name}`;
  }

  private note(text: string, more?: unknown): void {
    this.owner.engine.log.note(more === undefined ? text : `${text}${JSON.stringify(more)}`);
  }
}
