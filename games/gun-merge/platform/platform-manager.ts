import type { Reward } from '../player/owed';
import type { PlayerData } from '../player/player-data';
import { UNTIL_CLEARED } from '../screens';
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

/** A video that was asked for, and what it will give. */
interface Request {
  readonly handler: AwardAdCallback;
  readonly owes: Reward;
}

/** Videos and shares, for which the player gets rewards. */
export class PlatformManager {
  readonly shareFailTip = '该群已分享过，请换个群';
  /** Requests that the host has not answered, the newest last. Some hosts never do. */
  private readonly open: Request[] = [];
  /** Ends the countdown that runs, and gives its reward. */
  private payNow: (() => void) | undefined;

  constructor(
    private readonly player: PlayerData,
    private readonly page: HostPage = ownPage(),
  ) {}

  /**
   * Asks for a rewarded video and returns at once. Each time the host closes one, the newest open request is paid.
   * `owes` is what the handler will give: it is paid at the next start if the player leaves during the countdown.
   */
  tryShowAwardAd(_position: number, handler: AwardAdCallback = nothing, owes: Reward = {}): true {
    const { page, open } = this;
    const { timers } = this.player.world;
    const request = { handler, owes };
    // Whoever taps twice wants one reward.
    const same = open.find((earlier) => earlier.handler === handler);
    if (same) this.forget(same);
    open.push(request);
    page.QV_ShowAds?.();
    page.QV_CloseAdVideo = () => this.onClose();
    page.QV_ShowTips2 = (text) => this.player.screens.tip.showTip(text, 2);
    if (hasHost(page)) this.player.screens.speaker.mute(true);
    else {
      timers.after(request, SEARCH_TIME, () => {
        this.forget(request);
        handler(false, false);
      });
    }
    return true;
  }

  private forget(request: Request): void {
    this.open.splice(this.open.indexOf(request), 1);
    this.player.world.timers.clear(request);
  }

  private onClose(): void {
    this.player.screens.speaker.mute(false);
    const request = this.open.at(-1);
    if (!request) return;
    this.forget(request);
    // A video that ended just before gets its reward first.
    this.payNow?.();
    this.countDown(request);
  }

  private countDown(request: Request): void {
    const { world, screens, owed } = this.player;
    const { timers } = world;
    owed.keep('video', request.owes);
    screens.block.showBlock(9999);
    for (const [i, left] of COUNTDOWN.toasts.entries()) {
      const show = () => screens.tip.showTip(`奖励广告播放中...${left}`);
      if (i === 0) show();
      else timers.after(request, i * COUNTDOWN.step, show);
    }
    this.payNow = () => {
      this.payNow = undefined;
      timers.clear(request);
      screens.tip.clearTip();
      screens.block.clearBlock();
      request.handler(true, false);
      owed.settle('video');
      this.player.addWatchAdCount();
    };
    timers.after(request, COUNTDOWN.toasts.length * COUNTDOWN.step, this.payNow);
  }

  /** Shares the game. It always succeeds after a moment. */
  shareGame(handler: ShareCallback = nothing): void {
    const { world, screens } = this.player;
    screens.block.showBlock(UNTIL_CLEARED);
    screens.tip.showTip('分享中...');
    world.timers.after({}, SHARE_TIME, () => {
      screens.block.clearBlock();
      screens.tip.clearTip();
      handler(true);
      this.player.addShareCount();
    });
  }

  // Adverts of other kinds, other games and counting what players do: the box offers none of them.
  init = nothing;
  createAppBox = nothing;
  showAppBox = nothing;
  JumpToOtherGame = nothing;
  tryShowInterstitialAd = nothing;
  tryInitBannerAd = nothing;
  showBannerAd = nothing;
  hideBannerAd = nothing;
  trackLogin = nothing;
  trackLoading = nothing;
  trackTutorial = nothing;
  trackInGame = nothing;
  trackSignIn = nothing;
  trackHero = nothing;
  trackPet = nothing;
  trackSkill = nothing;
  trackSkillUse = nothing;
  trackLevelChallenge = nothing;
  trackGun = nothing;
  trackGemUseOrGain = nothing;
  trackRewardOL = nothing;
  trackAdsButtonClick = nothing;
  trackAdsPlayRet = nothing;
  trackAdsExposure = nothing;
  trackAdsExposureByAdUnit = nothing;
  trackAppJump = nothing;
}
