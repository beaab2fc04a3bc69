// Plays the portal's part towards the game, and asks the host of the box for the videos.
import { hostVideo } from './host';

const playAdParameter = {
  START: { code: 10000, message: '开始播放' },
  END: { code: 10001, message: '播放结束' },
  ERROR: { code: 10010, message: '广告异常' },
} satisfies Record<string, PortalAdResult>;

const page = Object.assign(window, {
  screen_num: 0,
  /** Belongs to the last request. */
  videoCallback: (_result: PortalAdResult): void => {},
});

function showScreen(): void {
  console.log(`通关计数:${page.screen_num}`);
  // Runs 0, 1, 2, 3 and then 0 again; `canPlayAd` moves it on as well.
  page.screen_num = (page.screen_num + 1) % 4;
}

// Members that an earlier script has set stay, unless one below has the same name.
page.h5api = {
  ...page.h5api,
  canPlayAd(callback) {
    showScreen();
    const can = hostVideo(page) !== undefined;
    callback?.({ canPlayAd: can, remain: can ? 10 : 0 });
    return can;
  },
  playAd(callback) {
    const showAD = hostVideo(page);
    if (!showAD) {
      // Comes after `playAd` has returned, whereas START is told within the call.
      setTimeout(() => callback(playAdParameter.ERROR));
      return;
    }
    showAD('zombie1触发广告');
    callback(playAdParameter.START);
    page.videoCallback = callback;
  },
  showScreen,
  showBannerAd: () => console.log('显示Banner'),
  hideBannerAd: () => console.log('隐藏Banner'),
};

// Looks up the callback at each close: before any request nothing happens, and two closes tell END
// twice.
page.QV_CloseAd = () => page.videoCallback(playAdParameter.END);
