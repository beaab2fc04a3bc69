/*
 * Decides for each reward whether a share or a video has to earn it, runs that, and passes the
 * outcome to the caller's `pay` or `failed`. `normalGet` asks `canShare`, which reads and moves on
 * the turns kept in the shared cycles, and then calls `shareGet` or `videoGet`. Each path reports
 * its steps and counts its use under the request's `sharekey` before the caller hears of it. The
 * paths also meet: a video that can't be played becomes a share where `config.safe` is set.
 */
import type { ShareCycles } from '../../platform/share-cycles';
import type { ShareMgr } from '../../platform/share-mgr';
import type { ShareGate, ShareInfo, ZkCommon } from '../../platform/zk-common';
import type { Notice } from '../../shell/notice';
import { zk_common_def } from '../platform/zk-common-def';
import type { Shares } from './shares';

interface Request extends ShareInfo {
  readonly sharekey?: string;
  readonly shareparam?: unknown;
}

/** Codes from here on ask for a video. Their last two digits say how often they are used. */
const VIDEO = 200;
const USES = 100;

/** Puts a reward behind a share or a video, whichever is due. */
export class zk_common_share implements ShareGate {
  /** The same request is paid once, however often it comes. */
  private readonly gated = new WeakMap<Request, ShareInfo>();

  constructor(
    private readonly common: ZkCommon,
    readonly shares: Shares,
    private readonly videos: Pick<ShareMgr, 'forceVideo'>,
    private readonly cycles: ShareCycles,
    private readonly notice: Pick<Notice, 'show'>,
  ) {}

  normalGet(request: Request): void {
    if (this.canShare(request.sharekey)) this.shareGet(request);
    else this.videoGet(request);
  }

  videoGet(request: Request, count = true): void {
    // The wrapper belongs to the request object. Asked again with the same object, the player gets
    // the same wrapper, with the `count` of the first call.
    const gated = this.gated.get(request) ?? this.behindVideo(request, count);
    this.gated.set(request, gated);
    this.videos.forceVideo(gated);
  }

  shareGet(request: Request, count = true): void {
    const { common, shares } = this;
    const { config, platform } = common;
    const { sharekey } = request;
    const again = (): void => this.shareGet(request, count);
    const giveUp = (): void => {
      if (count && config.sharepoint_advancetype === 1) this.addCycCnt(sharekey, true);
      request.failed?.();
    };
    this.report(zk_common_def.REPORT_SHARE, request, '0');
    shares._share(
      request.shareid,
      request.shareparam,
      () => {
        this.report(zk_common_def.REPORT_SHARE, request, '1');
        common.event.event('EVT_SHARE_SUCESS');
        if (count) this.addCycCnt(sharekey, true);
        request.pay();
      },
      () => {
        this.report(zk_common_def.REPORT_SHARE, request, '2');
        const { forceShare, shareFailModalTips, sharefail_modaltips_android, sharefail_secondui } = shares.config;
        const tips = { unsure: shareFailModalTips, unreal: sharefail_secondui, refused: sharefail_modaltips_android };
        // With `forceShare` the window has no way to cancel: the player can only share again, and
        // `failed` isn't called from here.
        platform.host.showModal(tips[shares.shareFailType] ?? '', again, {
          confirmText: '去分享',
          ...(!forceShare && { cancel: giveUp }),
        });
      },
    );
  }

  /** Whether the next reward of this kind needs a share. */
  canShare(key?: string): boolean {
    const { config } = this.common;
    const { isStrongFission, onlyVideoByCity } = this.shares.config;
    // When one of these switches forbids shares, every reward needs a video and the turns stay
    // untouched.
    if (!config.safe || onlyVideoByCity || !isStrongFission) return false;
    const cycle = this.cycles.of(key);
    if (cycle.sharecount > zk_common_def.DEF_SHARELIMIT_MAX) return false;
    // The list is fetched once for each cycle and stays with it.
    cycle.sharepointlist ??= config.getSharePointFromList(key);
    const { sharepointlist: codes } = cycle;
    // With the codes 102 and 201, a share is due until two uses are counted. The next call moves
    // on to 201, which is a video for one use, and after that the list starts again.
    if (cycle.count >= (codes[cycle.sharepointindex] ?? 0) % USES) {
      cycle.sharepointindex = (cycle.sharepointindex + 1) % codes.length;
      cycle.count = 0;
      this.cycles.save();
    }
    return codes[cycle.sharepointindex]! < VIDEO;
  }

  addCycCnt(key: string | undefined, isShare: boolean): void {
    this.cycles.count(key, isShare);
  }

  private behindVideo(request: Request, count: boolean): ShareInfo {
    const { common, notice } = this;
    const { host } = common.platform;
    const { sharekey } = request;
    // Without `count` the turns never move, whatever the advance type is.
    const isDue = (advance: number): boolean => count && common.config.sharepoint_advancetype === advance;
    const giveUp = (): void => {
      notice.show('视频未看完，无法获得奖励');
      this.report(zk_common_def.REPORT_VIDEOAD, request, '2');
      if (isDue(1)) this.addCycCnt(sharekey, false);
      request.failed?.();
    };
    const closed = (): void => {
      // Only mode 1 offers to go on watching. In other modes a closed video is given up at once.
      if (this.shares.config.videomode !== 1) {
        giveUp();
        return;
      }
      host.showModal('视频未看完,无法获得奖励,是否重新观看', () => this.videoGet(request, count), {
        confirmText: '继续观看',
        cancel: giveUp,
      });
    };
    const unplayable = (): void => {
      // The share takes over the request here, so `failed` is left to it and must not be called as
      // well.
      if (common.config.safe) this.shareGet(request, count);
      else {
        notice.show('视频无法播放，过一会再试试吧。');
        request.failed?.();
      }
      this.report(zk_common_def.REPORT_VIDEOAD, request, '3');
    };
    return {
      ...request,
      pay: () => {
        if (isDue(0)) this.addCycCnt(sharekey, false);
        request.pay();
      },
      // `host.failure` tells of the latest video, so it is read when the failure arrives and not
      // when the request is wrapped.
      failed: () => (host.failure === 'closed' ? closed() : unplayable()),
    };
  }

  /**
   * The steps are '0' for a share that was asked for, '1' for one that counted, '2' for a failed
   * share or an abandoned video, and '3' for a video that couldn't be played.
   */
  private report(id: number, { shareid }: Request, step: string): void {
    this.common.mpsdk.reportEvent(id, `${shareid}`, step);
  }
}
