import { Signal } from '#engine/signal';
import { type HostPage, HostPlayer } from '#kit/videos/host-player';
import { type VideoPlayer, type VideoRequest, Videos } from '#kit/videos/videos';
import type { Ground } from './ground';
import { ShareCycles } from './share-cycles';
import type { ShareInfo } from './zk-common';
import { zk_common_def } from './zk-common-def';

/** Rewards for videos of the host. Each request is paid once, however late or often the host says that it has ended. */
export class ShareMgr {
  readonly videos: Videos;
  /** Shows the videos: the page's host, unless another one is found at the start. */
  player: VideoPlayer;
  /** So long after the video the reward comes. */
  heldMs = 3000;
  /** A video has ended, and its reward is on its way; then it is there. */
  readonly coming = new Signal<[isComing: boolean]>();
  /** Turns of shares and videos. */
  readonly cycles: ShareCycles;
  /** A host that has shares counts by itself. */
  counts = true;
  private onTheirWay = 0;
  private readonly held = new WeakMap<ShareInfo, VideoRequest>();
  private readonly late = new WeakSet<VideoRequest>();

  constructor(
    private readonly parts: Ground,
    /** Stands still while a video is shown. */
    private readonly battle: { readonly stoppedBy: Set<object> },
    page: HostPage,
  ) {
    const { engine } = parts;
    this.cycles = new ShareCycles(engine.storage, parts.common);
    this.player = new HostPlayer(page, (text) => parts.notice.show(text));
    const player: VideoPlayer = {
      canPlay: () => this.player.canPlay(),
      play: (answer) => this.player.play(answer),
    };
    this.videos = new Videos(engine, player, (pay, request) => {
      if (this.heldMs > 0 && this.late.has(request)) this.hold(request, pay);
      else pay();
    });
  }

  /** The battle goes on meanwhile, and the reward comes at once. */
  ask(request: VideoRequest): void {
    if (this.videos.canPlay) {
      this.videos.ask(request);
      return;
    }
    this.parts.notice.show('视频无法播放，过一会再试试吧。');
    this.parts.policy.playSound('ERROR');
    request.failed?.();
  }

  /** The battle stands still until the player is back. Such videos count for the daily mission. */
  forceVideo(info: ShareInfo): void {
    const request = this.held.get(info) ?? this.holding(info);
    this.held.set(info, request);
    this.report(info, '0');
    this.ask(request);
  }

  /** A reward for telling friends. Nothing is silenced or stopped meanwhile. */
  forceShare(info: ShareInfo): void {
    this.parts.common.platform.host.shareAppMessage({ shareid: info.shareid }, () => info.pay());
  }

  /** A share that brings nothing. */
  tell(shareid: number): void {
    this.parts.common.platform.host.shareAppMessage({ shareid });
  }

  private hold(request: VideoRequest, pay: () => void): void {
    this.coming.send(true);
    this.onTheirWay += 1;
    const arrive = (): void => {
      this.onTheirWay -= 1;
      if (this.onTheirWay === 0) this.coming.send(false);
      pay();
    };
    this.parts.engine.timers.after(request, this.heldMs, arrive);
  }

  private holding(info: ShareInfo): VideoRequest {
    const { stoppedBy } = this.battle;
    const { common, events, notice } = this.parts;
    const request: VideoRequest = {
      started: () => void stoppedBy.add(request),
      back: () => void stoppedBy.delete(request),
      pay: () => {
        // First, since the reward may look whether the battle goes on.
        for (const stop of [info, request]) stoppedBy.delete(stop);
        notice.show('视频播放成功');
        common.event.event('EVT_VIDEO_SUCESS');
        if (this.counts && common.config.sharepoint_advancetype === 0) this.cycles.count('', false);
        info.pay();
        this.report(info, '1');
        events.event('UI_WINFAILVIDEOOK');
      },
      failed: () => {
        stoppedBy.delete(request);
        info.failed?.();
      },
      owes: () => {
        // Until the reward is there no tap gets through: nobody could defend the house.
        stoppedBy.add(info);
        return info.owes?.() ?? (() => {});
      },
    };
    this.late.add(request);
    return request;
  }

  private report({ shareid }: ShareInfo, step: string): void {
    this.parts.common.mpsdk.reportEvent(zk_common_def.REPORT_VIDEOAD, `${shareid}`, step);
  }
}
