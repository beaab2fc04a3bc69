import type { ZkCommon } from '../../platform/zk-common';
import { zk_common_def } from '../platform/zk-common-def';
import { zk_platform_native } from './zk-platform-native';

/** What only the Android shell can do. Elsewhere its adverts are banners, and no picture is drawn to share. */
export function shellCalls({ platform }: Pick<ZkCommon, 'platform'>) {
  const shell = (): zk_platform_native | undefined =>
    platform.host instanceof zk_platform_native ? platform.host : undefined;
  const getShareImagePath = (): Promise<string> =>
    shell()?.getShareImagePath() ?? Promise.reject(new Error('No shell keeps pictures'));
  const createShareImage = (): Promise<string> => {
    const { nickname, headimgurl: photo = '' } = platform.userInfo ?? {};
    const name = nickname || zk_common_def.DEBUG_USERINFO_WX.nickname;
    const text = JSON.stringify({ name, photo, url: '' });
    return shell()?.createShareImage(text) ?? Promise.reject(new Error('No shell draws pictures'));
  };
  return {
    showExpressAd: (show: boolean) => (shell() ? undefined : platform.host.showBannerAd(show)),
    loadExpressAd: (codeId: string, type: string) => shell()?.loadExpressAd(codeId, type),
    loadBannerAd: (unit: string) => shell()?.loadBannerAd(unit),
    copy: (text: string) => shell()?.copy(text),
    loadingComplete: () => shell()?.loadingComplete(),
    getShareImagePath,
    createShareImage,
    /** Once for each player: the shell keeps it. */
    async initShareImage(): Promise<void> {
      if (shell() && !(await getShareImagePath())) await createShareImage();
    },
    // What no host has ever done.
    downloadGame(): void {},
    checkOtherPkgInstall(): void {},
    reportPermiss(): void {},
    onResume(): void {},
  };
}
