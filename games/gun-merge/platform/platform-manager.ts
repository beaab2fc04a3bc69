import type { Engine } from '#engine/engine';
import { type HostPage, HostPlayer } from '#kit/videos/host-player';
import { type VideoRequest, Videos } from '#kit/videos/videos';
import type { PlayerData } from '../player/player-data';
import { UNTIL_CLEARED } from '../shell/page-calls';
import type { Reward } from '../shell/reward';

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

/** Videos and shares, for which the player gets rewards. */
export class PlatformManager {
  readonly shareFailTip = '该群已分享过，请换个群';
  readonly videos: Videos;
  /** A second request for the same video pays nothing more. */
  private readonly requests = new WeakMap<AwardAdCallback, VideoRequest>();

  constructor(
    engine: Pick<Engine, 'sound' | 'clock'>,
    private readonly player: PlayerData,
    page: HostPage,
  ) {
    const host = new HostPlayer(page, (text) => player.screens.tip.showTip(text, 2));
    this.videos = new Videos(engine, host, (pay) => this.countDown(pay));
  }

  /**
   * Asks for a rewarded video and returns at once. `owes` is what the handler will give: it is paid at the next start
   * if the player leaves during the countdown.
   */
  tryShowAwardAd(_position: number, handler: AwardAdCallback = () => {}, owes: Reward = {}): true {
    const { requests, videos } = this;
    const request = requests.get(handler) ?? this.requestFor(handler, owes);
    requests.set(handler, request);
    if (videos.canPlay) videos.ask(request);
    else this.player.world.timers.after(request, SEARCH_TIME, () => handler(false, false), { name: 'search' });
    return true;
  }

  private requestFor(handler: AwardAdCallback, owes: Reward): VideoRequest {
    const { player } = this;
    return {
      pay() {
        handler(true, false);
        player.addWatchAdCount();
      },
      failed: () => handler(false, false),
      owes() {
        player.owed.keep('video', owes);
        return () => player.owed.settle('video');
      },
    };
  }

  private countDown(pay: () => void): void {
    const { world, screens, battle } = this.player;
    const { timers } = world;
    timers.clear(this);
    // A host may tell so late of a video's end that the player fights already.
    if (battle.isFought) screens.block.clearBlock();
    else screens.block.showBlock(9999);
    for (const [i, left] of COUNTDOWN.toasts.entries()) {
      const show = () => screens.tip.showTip(`奖励广告播放中...${left}`);
      if (i === 0) show();
      else timers.after(this, i * COUNTDOWN.step, show);
    }
    timers.after(this, COUNTDOWN.toasts.length * COUNTDOWN.step, () => {
      screens.tip.clearTip();
      screens.block.clearBlock();
      pay();
    });
  }

  /** Shares the game. It always succeeds after a moment. */
  shareGame(handler: ShareCallback = () => {}): void {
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
}
