import type { Log } from '#engine/seams/log';
import type { LaunchOptions } from './mpsdk';
import { type UserInfo, zk_common_def } from './zk-common-def';
import type { zk_common_mpsdk } from './zk-common-mpsdk';

export interface ModalWays {
  readonly cancel?: () => void;
  readonly confirmText?: string;
  readonly cancelText?: string;
}

interface SystemInfo {
  readonly statusBarHeight?: number;
  readonly screenHeight?: number;
  readonly screenWidth?: number;
}

/** A page in a browser. It has no adverts but videos, no clipboard and no other games: what asks for them goes on. */
export class zk_platform_web {
  readonly netConnect: boolean = true;
  readonly bannerShowed: boolean = false;
  /** Why the last video brought nothing. Here no share is offered in its place. */
  readonly failure: 'closed' | 'unplayable' = 'closed';

  constructor(
    private readonly mpsdk: zk_common_mpsdk,
    private readonly platform: { userInfo: UserInfo | undefined; showToast(text: string): void },
    private readonly log: Log,
  ) {}

  /** Every player is the same to the services. */
  async login(_platform: string): Promise<void> {
    const { mpsdk, platform } = this;
    const user = zk_common_def.DEBUG_USERINFO_WX;
    platform.userInfo = user;
    mpsdk._initWithAccount(user.openid);
  }

  getLaunchOptionsSync(): LaunchOptions | null {
    return null;
  }

  getSystemInfoSync(): SystemInfo {
    return {};
  }

  /** A share succeeds at once. */
  shareAppMessage(_share: object, ok?: () => void): void {
    ok?.();
  }

  oneKeyShare(share: object, ok?: () => void): void {
    this.shareAppMessage(share, ok);
  }

  /** It is never seen and confirms itself. Other hosts have more buttons than one. */
  showModal(text: string, ok?: () => void, _ways?: ModalWays): void {
    this.log.note(text);
    ok?.();
  }

  showToast(text: string): void {
    this.log.note(text);
  }

  setClipboardData(text: string): void {
    if (text) this.platform.showToast('复制成功:');
  }

  saveImageToPhotosAlbum(path: string): void {
    if (path) this.platform.showToast('保存成功,文件路径:');
  }

  onShow(run: () => void): void {
    run();
  }

  setUserCloudStorage(_entries: readonly { readonly key: string; readonly value: string }[]): void {}
  syncOpenid(_openid: string): void {}
  setKeepScreenOn(): void {}
  showBannerAd(_show: boolean): void {}
  refreshBanner(): void {}
  showInterstitialAd(_id: string): void {}
  showBlockMainAd(_show: boolean): void {}
  showBlockBannerAd(_show: boolean): void {}
  showAppBoxAd(): void {}
  showLoading(_text?: string, _mask?: boolean): void {}
  hideLoading(): void {}
  vibrateShort(): void {}
  vibrateLong(): void {}
  exitMiniProgram(): void {}
}
