import type { ZkCommon } from '../../platform/zk-common';
import { zk_common_def } from '../platform/zk-common-def';
import { zk_platform_native } from './zk-platform-native';

/** What only the Android shell can do. Elsewhere its adverts are banners, and no picture is drawn to share. */
export class ShellCalls {
  constructor(private readonly common: Pick<ZkCommon, 'platform'>) {}

  showExpressAd(show: boolean): void {
    if (!this.shell) this.common.platform.host.showBannerAd(show);
  }

  loadExpressAd(codeId: string, type: string): void {
    this.shell?.loadExpressAd(codeId, type);
  }

  loadBannerAd(unit: string): void {
    this.shell?.loadBannerAd(unit);
  }

  copy(text: string): void {
    this.shell?.copy(text);
  }

  loadingComplete(): void {
    this.shell?.loadingComplete();
  }

  getShareImagePath(): Promise<string> {
    return this.shell?.getShareImagePath() ?? Promise.reject(new Error('No shell keeps pictures'));
  }

  createShareImage(): Promise<string> {
    const { nickname, headimgurl: photo = '' } = this.common.platform.userInfo ?? {};
    const name = nickname || zk_common_def.DEBUG_USERINFO_WX.nickname;
    const text = JSON.stringify({ name, photo, url: '' });
    return this.shell?.createShareImage(text) ?? Promise.reject(new Error('No shell draws pictures'));
  }

  /** Once for each player: the shell keeps it. */
  async initShareImage(): Promise<void> {
    if (this.shell && !(await this.getShareImagePath())) await this.createShareImage();
  }

  // What no host has ever done.

  downloadGame(): void {}
  checkOtherPkgInstall(): void {}
  reportPermiss(): void {}
  onResume(): void {}

  private get shell(): zk_platform_native | undefined {
    const { host } = this.common.platform;
    return host instanceof zk_platform_native ? host : undefined;
  }
}
