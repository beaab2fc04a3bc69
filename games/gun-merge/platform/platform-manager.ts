import type { Reward } from '../player/owed';
import type { PlayerData } from '../player/player-data';
import { type HostPage, hasHost, ownPage } from './host-page';

/**
 * Told how a video went: (true, false) it was watched, (true, true) it was closed early, (false, false) none could be
 * shown, so that the page may offer a share in its place.
 */
export type AwardAdCallback = (ok: boolean, notEnded: boolean) => void;
export type ShareCallback = (ok: boolean) => void;

/** Between the video's end and its reward three toasts count down. */
const COUNTDOWN = { toasts: ['3', '2', '1'], step: 800 } as const;
const SHARE_TIME = 2000;
/** So long a page without a host pretends to look for a video. */
const SEARCH_TIME = 1500;

const nothing = (..._details: unknown[]): void => {};

/** Videos and shares, for which the player gets rewards. */
export class PlatformManager {
  readonly shareFailTip = '该群已分享过，请换个群';

  constructor(
    private readonly player: PlayerData,
    private readonly page: HostPage = ownPage(),
  ) {}

  /**
   * Asks for a rewarded video and returns at once. The last request gets the host's answer, and one reward.
   * `owes` is what the handler will give: it is paid at the next start if the player leaves during the countdown.
   */
  tryShowAwardAd(_position: number, handler: AwardAdCallback = nothing, owes: Reward = {}): true {
    const { page } = this;
    const { timers } = this.player.world;
    const request = {};
    let isAnswered = false;

    page.QV_ShowAds?.();
    page.QV_CloseAdVideo = () => {
      if (isAnswered) return;
      isAnswered = true;
      timers.clear(request);
      this.countDown(request, handler, owes);
    };
    page.QV_ShowTips2 = (text) => this.player.screens.tip.showTip(text, 2);
    if (!hasHost(page)) timers.after(request, SEARCH_TIME, () => handler(false, false));
    return true;
  }

  private countDown(request: object, handler: AwardAdCallback, owes: Reward): void {
    const { world, screens, owed } = this.player;
    owed.keep('video', owes);
    screens.block.showBlock(9999);
    for (const [i, left] of COUNTDOWN.toasts.entries()) {
      const show = () => screens.tip.showTip(`奖励广告播放中...${left}`);
      if (i === 0) show();
      else world.timers.after(request, i * COUNTDOWN.step, show);
    }
    world.timers.after(request, COUNTDOWN.toasts.length * COUNTDOWN.step, () => {
      screens.tip.clearTip();
      screens.block.clearBlock();
      handler(true, false);
      owed.settle('video');
      this.player.addWatchAdCount();
    });
  }

  /** Shares the game. It always succeeds after a moment. */
  shareGame(handler: ShareCallback = nothing): void {
    const { world, screens } = this.player;
    screens.block.showBlock(999999);
    screens.tip.showTip('分享中...');
    world.timers.after({}, SHARE_TIME, () => {
      screens.block.clearBlock();
      screens.tip.clearTip();
      handler(true);
      this.player.addShareCount();
    });
  }

  // Adverts of other kinds and counting what players do: the box offers neither.
  init = nothing;
  showAppBox = nothing;
  tryShowInterstitialAd = nothing;
  tryInitBannerAd = nothing;
  showBannerAd = nothing;
  hideBannerAd = nothing;
  trackLoading = nothing;
  trackTutorial = nothing;
  trackInGame = nothing;
  trackSignIn = nothing;
  trackHero = nothing;
  trackPet = nothing;
  trackSkill = nothing;
  trackLevelChallenge = nothing;
  trackGun = nothing;
  trackAdsExposure = nothing;
  trackSkillUse = nothing;
}
