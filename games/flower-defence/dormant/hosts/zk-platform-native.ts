/*
 * Lets the game talk to an Android shell through one bridge object. Requests go out by name
 * through `call`, and answers come back as text to functions that are put on the shared `page`
 * record. `ask` joins the two into a promise, while `calls` builds methods that only send. A login
 * answer is parsed and handed to `enter`, which stores the player in `common`; `getUserInfo` reads
 * from there. If the shell gives no bridge, requests vanish silently and a promise from `ask`
 * stays pending.
 */
import type { Log } from '#engine/seams/log';
import type { Timers } from '#engine/time/timers';
import type { VideoPlayer, VideoResult } from '#kit/videos/videos';
import type { ZkCommon } from '../../platform/zk-common';
import type { UserInfo } from '../../platform/zk-common-def';
import type { PlatformHost } from '../../platform/zk-common-platform';
import type { HostUser } from '../platform/host';
import { zk_common_def } from '../platform/zk-common-def';
import type { Outcome } from './mini-game';

/** The shell's one door. */
export interface Bridge {
  call(name: string, argument?: unknown): void;
}

/** An Android shell around the page. */
export interface NativeShell {
  createClass(name: string): Bridge | undefined;
}

/** Functions on the page that the shell calls with its answers. */
export type Replies = Record<string, ((text: string) => void) | undefined>;

/** A login may need the player. */
const LOGIN_MS = 60_000;

/**
 * Stays on the page once a question is answered, so that a repeated answer still finds a function
 * and changes nothing.
 */
const done = (): void => {};

/** Talks to the shell by named calls. Methods without one do nothing. */
export class zk_platform_native implements PlatformHost, VideoPlayer {
  readonly netConnect = true;
  bannerShowed = false;
  readonly failure = 'unplayable';
  private readonly bridge: Bridge | undefined;

  constructor(
    private readonly common: ZkCommon,
    shell: NativeShell,
    private readonly page: Replies,
    private readonly needs: { readonly log: Log; readonly timers: Timers },
  ) {
    this.bridge = shell.createClass('demo.JSBridge');
  }

  /**
   * In debug mode a fixed player enters at once and the shell isn't asked. Otherwise the promise
   * settles by the first of four: a readable answer, an error, a cancel or the timeout. Later ones
   * can't change it.
   */
  login(platform: string): Promise<void> {
    if (this.common.settings.debug) {
      this.enter(zk_common_def.DEBUG_USERINFO_WX);
      return Promise.resolve();
    }
    const { log, timers } = this.needs;
    return new Promise((resolve, reject) => {
      // The page says that it failed, and offers another try.
      timers.after(this, LOGIN_MS, () => reject(new Error('timeout')), { name: 'login' });
      // The functions must be on the page before the call below, since the shell may answer while
      // that call still runs.
      Object.assign(this.page, {
        loginComplete: (text: string) => {
          try {
            // Comes before the timer is cleared: text that can't be parsed, or a player without
            // `openid`, throws here, and the timeout then still ends the wait.
            this.enter(JSON.parse(text));
            timers.clear(this, 'login');
            resolve();
          } catch (error) {
            log.error("The login's answer can't be read", error);
          }
        },
        loginError: reject,
        loginCancel: reject,
      });
      this.call('login', platform);
    });
  }

  // Videos: those of the gate have no way here, so it offers a share.

  canPlay(): boolean {
    return true;
  }

  play(answer: (result: VideoResult) => void): void {
    answer('failed');
  }

  /**
   * The answer's text picks the callback, so 'skip' runs `skipped`; a text other than these three
   * does nothing. The function stays on the page after an answer, so 'success' followed by 'close'
   * runs both callbacks. The next video replaces it.
   */
  showFullScreenVideo(watched?: () => void, skipped?: () => void, closed?: () => void): void {
    const outcomes: Readonly<Record<string, (() => void) | undefined>> = {
      success: watched,
      skip: skipped,
      close: closed,
    };
    this.page.showRewardedVideoAdBack = (text) => outcomes[text]?.();
    this.call('showFullScreenVideo');
  }

  /**
   * Fields like this one are set before the constructor body has stored `bridge`. That works
   * because the function made by `calls` looks the bridge up only when it is called.
   */
  readonly loadFullScreenVideoAd = this.calls('loadFullScreenVideo');

  // Shares.

  /** The first answer counts, whatever it says. */
  async shareAppMessage(share: object, ok?: () => void): Promise<string> {
    const answer = await this.ask('share', 'shareComplete', share);
    ok?.();
    return answer;
  }

  /**
   * Waits under the same reply name as `shareAppMessage`, so of two shares under way only the
   * later one gets the answer.
   */
  oneKeyShare(share: object): Promise<string> {
    return this.ask('oneKeyShare', 'shareComplete', share);
  }

  createShareImage(user: string): Promise<string> {
    return this.ask('createShareImage', 'createShareImageComplete', user);
  }

  getShareImagePath(): Promise<string> {
    return this.ask('getShareImagePath', 'shareImagePath');
  }

  // Adverts.

  /** The shell hears of changes only. */
  showBannerAd(show: boolean): void {
    // Showing twice and then hiding sends one 'showBannerAd' and one 'closeBannerAd'. Hiding
    // before anything was shown sends nothing.
    if (show === this.bannerShowed) return;
    this.bannerShowed = show;
    this.call(show ? 'showBannerAd' : 'closeBannerAd');
  }

  readonly showInterstitialAd = this.calls('showInterstitialAd');
  readonly loadBannerAd = this.calls('loadBannerAd');

  loadExpressAd(codeId: string, type: string): void {
    this.call('loadExpressAd', JSON.stringify({ codeId, type }));
  }

  // Everything else.

  readonly showToast = this.calls('showToast');
  /**
   * The fixed '1' goes first, and whatever the caller passes follows it.
   */
  readonly vibrateShort = this.calls('vibrate', '1');
  readonly vibrateLong = this.calls('vibrate', '2');
  readonly syncOpenid = this.calls('syncOpenid');
  readonly copy = this.calls('copy');
  readonly loadingComplete = this.calls('loadingComplete');

  /** Callers bring options, which the shell has no use for. */
  exitMiniProgram(): void {
    this.call('exitGame');
  }

  jumpOtherPkg(record: object): void {
    this.call('jumpOhterOkg', JSON.stringify(record));
  }

  dataToNative(record: object): void {
    this.call('dataToNative', JSON.stringify(record));
  }

  /**
   * Values are matched to names by position, so their order is the contract. A missing value is
   * undefined and JSON leaves its key out: ('a', 'b') becomes {"type":"a","name":"b"}. Values past
   * the eighth are dropped.
   */
  onEventPurchase(...values: readonly unknown[]): void {
    const names = ['type', 'name', 'code', 'num', 'channel', 'currency', 'isSuc', 'currencyAmount'];
    this.call('onEventPurchase', JSON.stringify(Object.fromEntries(names.map((name, i) => [name, values[i]]))));
  }

  /**
   * One reply comes for each request, so at most one of the three callbacks runs; `complete`
   * doesn't follow the other two.
   */
  setClipboardData(text: string, { complete, fail, success }: Outcome = {}): void {
    void this.ask('setClipboardData', 'clipBack', text).then((reply) => {
      if (reply === 'success') success?.(reply);
      else if (reply === 'fail') fail?.(reply);
      else if (reply === 'complete') complete?.();
    });
  }

  /**
   * Gives undefined until a login has stored a player, then the stored fields under the names that
   * a `HostUser` has.
   */
  async getUserInfo(): Promise<HostUser | undefined> {
    const { userInfo } = this.common.platform;
    return userInfo && { nickName: userInfo.nickname, avatarUrl: userInfo.headimgurl, gender: userInfo.sex };
  }

  getLaunchOptionsSync(): null {
    return null;
  }

  getSystemInfoSync(): object {
    return {};
  }

  showModal(): void {}
  saveImageToPhotosAlbum(): void {}
  onShow(): void {}
  setUserCloudStorage(): void {}
  setKeepScreenOn(): void {}
  refreshBanner(): void {}
  showBlockMainAd(): void {}
  showBlockBannerAd(): void {}
  showAppBoxAd(): void {}
  showLoading(): void {}
  hideLoading(): void {}

  private enter(user: UserInfo): void {
    const { mpsdk, platform } = this.common;
    // Checked before anything is stored, so a refused answer leaves the earlier player in place.
    if (!user.openid) throw new Error('No player has logged in');
    platform.userInfo = user;
    mpsdk._initWithAccount(user.openid);
  }

  private call(name: string, ...argument: readonly unknown[]): void {
    // Spreading keeps a call without an argument to the name alone, instead of adding an
    // undefined. The cast only satisfies the type: all values are passed on.
    this.bridge?.call(name, ...(argument as [unknown]));
  }

  /** A method that passes what it is told on to the shell. */
  private calls(name: string, ...told: readonly string[]) {
    return (...more: readonly string[]): void => this.call(name, ...told, ...more);
  }

  /** Answers once. A newer question of the same kind takes its place. */
  private ask(name: string, reply: string, ...argument: readonly unknown[]): Promise<string> {
    return new Promise((resolve) => {
      // Set before the call goes out, for a shell that answers at once. If an older question still
      // waits under this reply name, its function is overwritten here and its promise never
      // settles.
      this.page[reply] = (text) => {
        this.page[reply] = done;
        resolve(text);
      };
      this.call(name, ...argument);
    });
  }
}
