import type { ShareMgr } from '../../platform/share-mgr';
import type { ShareInfo, ZkCommon } from '../../platform/zk-common';

/** A call that waits for its moment. */
interface ShareHandler {
  readonly caller: object;
  readonly method: (...args: never[]) => void;
  readonly param?: readonly unknown[];
}

interface ShareRequest extends ShareInfo {
  readonly sharekey: string;
  readonly shareparam: unknown;
  /** The player who invites. */
  invate?: { readonly invate: string | null };
}

const runs = (handler: ShareHandler | undefined, caller: object | undefined) => (): void =>
  handler?.method.apply(caller, (handler.param ?? []) as never);

/** Requests for shares and videos as they are asked for by name. */
export class ShareRequests {
  constructor(private readonly game: { readonly common: ZkCommon; readonly share: ShareMgr }) {}

  /** Both calls belong to one object: that of the second, if there are two. */
  createShareInfo(
    shareid: number,
    sharekey: string,
    shareparam: unknown,
    success?: ShareHandler,
    fail?: ShareHandler,
  ): ShareRequest {
    const caller = (fail ?? success)?.caller;
    return { shareid, sharekey, shareparam, pay: runs(success, caller), failed: runs(fail, caller) };
  }

  /** Mostly a video. */
  share(request: ShareInfo): void {
    this.game.share.forceVideo(request);
  }

  /** A share that leaves the turns of shares and videos as they are. */
  invate(request: ShareRequest): void {
    const { common, share } = this.game;
    request.invate ??= { invate: common.mpsdk.openid };
    if (common.share) common.share.shareGet(request, false);
    else share.forceShare(request);
  }
}
