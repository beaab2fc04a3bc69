/*
 * Runs the adverts that a mini-game host offers besides videos, and the jump to other games.
 * Adverts are created first and shown later, and a showing call passes quietly while the object it
 * needs isn't there. The banner hangs on a count of open popups that paired show and hide calls
 * move up and down, while the box of other games remembers the pace it found and puts it back on
 * closing. Without a host the counts still run, and the jump only shows a tip.
 */
import type { Engine } from '#engine/engine';
import type { PlayerData } from '../player/player-data';
import { getTimestamp } from '../shell/days';
import { UNTIL_CLEARED } from '../shell/page-calls';
import type { Host, HostAppBox, HostBanner, HostSettings } from './host';
import type { Reports } from './reports';

/**
 * The height places the banner until the host tells its real size.
 */
const BANNER = { height: 50, adIntervals: 30 } as const;
const GREETING = { foo: '即将跳转到游戏' } as const;

/** A mini-game host's other adverts: a banner below the popups, a box of other games, and the way into them. */
export class Adverts {
  /**
   * Shows minus hides, so it is above 0 while some popup still wants the banner.
   */
  bannerShowCnt = 0;
  /**
   * Only grows; hideBannerAd reads from it when a fresh banner is due.
   */
  bannerTotalShowCnt = 0;
  appBoxVisiable = false;
  /** The game's pace when the box of other games came; -1 before the first time. */
  timeScaleTemp = -1;
  showInterstitialAdLastTime = 0;
  isInsterstitialLoading = false;
  private appBox: HostAppBox | undefined;
  private appBoxLoaded = false;
  private bannerAdInstance: HostBanner | undefined;

  /** Without a host only the calls are left: nothing is shown. */
  constructor(
    private readonly player: PlayerData,
    private readonly settings: HostSettings,
    private readonly reports: Reports,
    private readonly time: Pick<Engine, 'pace'>,
    private readonly host?: Host,
  ) {}

  createInterstitial(): void {
    const { host, player, settings } = this;
    if (!host) return;
    const { screens, world } = player;
    this.isInsterstitialLoading = true;
    const advert = host.createInterstitialAd({ adUnitId: settings.interstitialAdUnit });
    advert.onLoad(() => {
      this.isInsterstitialLoading = false;
    });
    advert.onError(() => {});
    advert.onClose(() => {
      screens.tip.clearTip();
      this.isInsterstitialLoading = false;
      world.timers.after({}, 50, () => screens.block.clearBlock());
    });
  }

  createAppBox(): void {
    const { host, player } = this;
    // One box serves the whole game, so a second call must not replace it.
    if (!host || this.appBox) return;
    const box = host.createAppBox({ adUnitId: this.settings.appBoxAdUnit });
    this.appBox = box;
    box.onClose(() => {
      this.appBoxVisiable = false;
      // Neither the starting -1 nor a pace of 0 is put back.
      if (this.timeScaleTemp > 0) this.time.pace = this.timeScaleTemp;
    });
    box.load().then(
      () => {
        this.appBoxLoaded = true;
      },
      (error) => player.world.log.note(`盒子广告 error：${JSON.stringify(error)}`),
    );
  }

  /** The music comes back with whatever starts it next. */
  showAppBox(): void {
    // Until the load has succeeded this does nothing; a failed load leaves it that way.
    if (!this.appBox || !this.appBoxLoaded) return;
    this.appBox.show();
    this.appBoxVisiable = true;
    this.timeScaleTemp = this.time.pace;
    this.player.world.sound.stopMusic();
  }

  /** Comes by itself, but not too often. */
  tryShowInterstitialAd(): true {
    const now = getTimestamp(this.player.world.clock);
    // The wait must be exceeded, not just reached: with interAdCD 60 and a last time of 1000, a
    // call at 1060 is too early and one at 1061 passes. The time is noted even if no box is ready
    // to open.
    if (now - this.showInterstitialAdLastTime > this.player.settings.interAdCD) {
      this.showInterstitialAdLastTime = now;
      this.showAppBox();
    }
    return true;
  }

  tryInitBannerAd(recreate = false): void {
    const { host, player } = this;
    if (!host) return;
    if (recreate) {
      this.bannerAdInstance?.destroy();
      this.bannerAdInstance = undefined;
    }
    // Repeated calls keep the banner they find; only `recreate`, which has just cleared the field,
    // gets past this with one made before.
    if (this.bannerAdInstance) return;
    const { windowWidth: width, windowHeight } = host.getSystemInfoSync();
    const { height, adIntervals } = BANNER;
    const style = { left: 0, top: windowHeight - height, width, height };
    const banner = host.createBannerAd({ adUnitId: this.settings.bannerAdUnit, adIntervals, style });
    this.bannerAdInstance = banner;
    banner.onError(({ errMsg }) => player.world.log.note(errMsg));
    banner.onResize((size) => {
      // Centres the banner and sets it on the lower edge: in a window of 400 by 800 a banner of
      // 300 by 90 gets left 50 and top 710.
      banner.style.left = (width - size.width) / 2;
      banner.style.top = windowHeight - size.height;
    });
  }

  /** Popups open and close in pairs of calls. New players see none. */
  showBannerAd(): void {
    const { isNewbiePlayer, newbieGuideStep } = this.player;
    this.bannerShowCnt += 1;
    this.bannerTotalShowCnt += 1;
    // The counts go up before this check, so that the matching hide stays in balance even when
    // nothing is shown. A hide that came before its show has left -1, and the show then only
    // brings the count back to 0.
    if (this.bannerShowCnt <= 0 || !this.bannerAdInstance || (isNewbiePlayer && newbieGuideStep > 0)) return;
    this.bannerAdInstance.show();
    this.reports.trackAdsExposureByAdUnit(this.settings.bannerAdUnit);
  }

  hideBannerAd(): void {
    this.bannerShowCnt -= 1;
    // With two popups open the first hide brings the count from 2 to 1 and the banner stays; the
    // second brings it to 0 and hides it.
    if (this.bannerShowCnt > 0 || !this.bannerAdInstance) return;
    this.bannerAdInstance.hide();
    const { bannerRecreateAfterShowCnt: every } = this.player.settings;
    // With a setting of 3 the banner is made anew when the last popup closes and the total stands
    // at 3, 6 and so on; 0 turns this off.
    if (every > 0 && this.bannerTotalShowCnt % every === 0) this.tryInitBannerAd(true);
  }

  /** To one of the promoted games. */
  JumpToOtherGame(target = 1): void {
    const { host, player, settings, reports } = this;
    const { screens, world } = player;
    const { block, tip } = screens;
    // Targets count from 1, so 2 reads jumps[1]. An unknown target falls back to the first entry,
    // which therefore has to exist.
    const known = settings.jumps[target - 1];
    const { appId } = known ?? settings.jumps[0]!;
    block.showBlock(UNTIL_CLEARED);
    if (!host) {
      tip.showTip(`跳转到：${known?.name ?? appId}`);
      world.timers.after({}, 2000, () => {
        block.clearBlock();
        tip.clearTip();
      });
      return;
    }
    host.navigateToMiniProgram({
      appId,
      path: '',
      extraData: GREETING,
      envVersion: 'release',
      success(result) {
        world.log.note(`跳转成功${JSON.stringify(result)}`);
        tip.showTip('跳转成功');
        reports.trackAppJump(appId, true);
      },
      fail() {
        world.log.note('跳转失败');
        reports.trackAppJump(appId, false);
      },
    });
    // Neither answer of the host lifts the block, so it goes after a second whatever happens.
    world.timers.after({}, 1000, () => block.clearBlock());
  }
}
