import { type AwardAdCallback, PlatformManager, type ShareCallback } from '../platform/platform-manager';
import { getTimestamp } from '../shell/days';
import { UNTIL_CLEARED } from '../shell/page-calls';
import type { Reward } from '../shell/reward';
import { adUnitOf, type Host, type HostSettings, type HostVideo } from './host';
import type { Reports } from './reports';

type Params = ConstructorParameters<typeof PlatformManager>;

/** How long a host may take for its page over the game to go. */
const BREATH = 50;
const SHARE_TIMEOUT = 30;
/** A return within so many seconds is no share. */
const SHARE_TAKES = 3;
export const SHARE = { title: '一起来打僵尸吧！', imageUrl: 'shareImg.jpg' } as const;

interface Asked {
  readonly position: number;
  readonly handler: AwardAdCallback;
  readonly owes: Reward;
}

/** Videos and shares where a mini-game host has its own. */
export class HostPlatform extends PlatformManager {
  /** The place that asked last; the host's video stays that of the first. */
  currAdId = -1;
  isLoading = false;
  /** Videos that came to an end, however they did. */
  videoAnswers = 0;
  /** Videos watched and shares made. */
  rewards = 0;
  private rewardVideoAdInstance: HostVideo | undefined;
  private asked: Asked | undefined;
  private stopShare = (): void => {};

  constructor(
    engine: Params[0],
    private readonly owner: Params[1],
    private readonly host: Host,
    private readonly settings: HostSettings,
    private readonly reports: Reports,
  ) {
    super(engine, owner, {});
  }

  getAdUnitId(position: number): string {
    return adUnitOf(this.settings, position);
  }

  getAdInstance(position: number): HostVideo {
    return this.host.createRewardedVideoAd({ adUnitId: this.getAdUnitId(position), multiton: true });
  }

  override tryShowAwardAd(position: number, handler: AwardAdCallback = () => {}, owes: Reward = {}): true {
    const { screens, world } = this.owner;
    this.reports.trackAdsButtonClick(position);
    screens.block.showBlock(UNTIL_CLEARED);
    this.currAdId = position;
    this.asked = { position, handler, owes };
    this.isLoading = true;
    const wait = (): void => {
      if (this.isLoading) screens.tip.showTip('请稍等，并保持网络畅通', UNTIL_CLEARED);
    };
    world.timers.after(this, 2000, wait, { name: 'wait' });
    this.rewardVideoAdInstance ??= this.firstVideo(position);
    const video = this.rewardVideoAdInstance;
    video.load().then(
      () => video.show(),
      (error) => this.onAdError(error),
    );
    return true;
  }

  private firstVideo(position: number): HostVideo {
    const video = this.getAdInstance(position);
    video.onClose((result) => this.onAdClose(result));
    video.onLoad(() => this.onAdLoad());
    video.onError((error) => this.onAdError(error));
    return video;
  }

  onAdLoad(): void {
    this.isLoading = false;
  }

  onAdClose(result?: { readonly isEnded?: boolean }): void {
    const isWatched = !result || result.isEnded === true;
    // A page closed right after it still counts as watched.
    if (isWatched && this.asked) this.owner.owed.keep('video', this.asked.owes);
    this.answer(isWatched ? 0 : 1);
  }

  onAdError(error: unknown): void {
    this.owner.world.log.note(`奖励广告加载 error：${JSON.stringify(error)}`);
    this.answer(-1);
  }

  private answer(result: -1 | 0 | 1): void {
    const { asked, owner } = this;
    const { tip, block } = owner.screens;
    tip.clearTip();
    this.isLoading = false;
    // A host may tell of one failure twice.
    if (!asked) return;
    this.asked = undefined;
    this.videoAnswers += 1;
    owner.world.timers.after({}, BREATH, () => {
      block.clearBlock();
      this.reports.trackAdsPlayRet(asked.position, result);
      if (result === 0) {
        this.rewards += 1;
        owner.owed.settle('video');
      }
      asked.handler(result !== -1, result === 1);
      if (result === 0) owner.addWatchAdCount();
      if (result === 1) tip.showTip('视频未播放完', 5);
    });
  }

  /** The host doesn't say whether the player shared, only when the game goes on. */
  override shareGame(handler: ShareCallback = () => {}): void {
    const { screens, world } = this.owner;
    const { block, tip } = screens;
    const begin = getTimestamp(world.clock);
    this.stopShare();
    tip.showTip('分享中...');
    const back = (): void => {
      this.stopShare();
      tip.clearTip();
      block.showBlock(UNTIL_CLEARED);
      world.timers.after({}, BREATH, () => {
        block.clearBlock();
        const isShared = getTimestamp(world.clock) - begin > SHARE_TAKES;
        if (isShared) this.rewards += 1;
        handler(isShared);
        if (isShared) this.owner.addShareCount();
      });
    };
    this.stopShare = () => this.host.offShow(back);
    this.host.onShow(back);
    block.showBlock(SHARE_TIMEOUT, () => {
      tip.showTip('分享已超时');
      this.stopShare();
    });
    this.host.shareAppMessage(SHARE);
  }
}
