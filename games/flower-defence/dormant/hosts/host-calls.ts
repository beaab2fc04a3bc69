/*
 * Translates calls with a row of separate callbacks into the host's own form, in which they are
 * gathered in one object. Most of these calls go straight to the host, while a video goes through
 * the game's queue of videos and answers with one of three callbacks. Calls that a host may lack
 * are optional here, and a second set of calls does nothing at all.
 */
import { Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { VideoRequest } from '#kit/videos/videos';
import type { FlowerDefence } from '../../flower-defence';
import type { PlatformHost } from '../../platform/zk-common-platform';
import type { zk_platform_mini } from './zk-platform-mini';

type Callback = () => void;
type AnyHost = PlatformHost &
  Pick<zk_platform_mini, 'saveImageToPhotosAlbum' | 'setClipboardData'> &
  Partial<Pick<zk_platform_mini, 'getShareBitmap' | 'requestSubscribeMessage'>>;

/** What callers ask of the host under other names than its own, or with one argument after the other. */
export function hostCalls({ timers }: Pick<Engine, 'timers'>, { common, share }: FlowerDefence) {
  // Looked up at each call and not kept, so a host that is replaced later is the one that answers.
  const host = (): AnyHost => common.platform.host as AnyHost;
  return {
    /** A browser on a desk. */
    get isweb(): boolean {
      return !/Mobi|Android/.test(navigator.userAgent);
    },
    // A host without such a picture gives an empty sprite, so callers have something to put on the
    // stage.
    getShareSprite: (stopMs = 0) => host().getShareBitmap?.(stopMs) ?? new Sprite(),
    _showVideo(ok?: Callback, closed?: Callback, error?: Callback): void {
      // The reward waits for `heldMs`, read when the video is paid. A failure is told at once, and
      // the host's `failure` at that moment decides between `closed` and `error`.
      const request: VideoRequest = {
        pay: () => timers.after(request, share.heldMs, () => ok?.()),
        failed: () => (host().failure === 'closed' ? closed : error)?.(),
      };
      share.videos.ask(request);
    },
    // The cancel callback is passed on only with `showCancel`; otherwise the host gets no `cancel`
    // key.
    showModal: (
      text: string,
      ok?: Callback,
      showCancel = false,
      confirmText = '确定',
      cancelText = '取消',
      cancel: Callback = () => {},
    ) => host().showModal(text, ok, { confirmText, cancelText, ...(showCancel && { cancel }) }),
    setClipboardData: (text: string, success?: Callback, fail?: Callback, complete?: Callback) =>
      host().setClipboardData(text, { success, fail, complete }),
    saveImageToPhotosAlbum: (path: string, success?: Callback, fail?: Callback, complete?: Callback) =>
      host().saveImageToPhotosAlbum(path, { success, fail, complete }),
    RequestSubscribeMessage: (ids: readonly string[], success?: Callback, fail?: Callback, complete?: Callback) =>
      host().requestSubscribeMessage?.(ids, { success, fail, complete }),
    showBlockAd: (show: boolean, isMain: boolean) =>
      isMain ? host().showBlockMainAd(show) : host().showBlockBannerAd(show),
  };
}

/** What only some hosts do. On all others nothing comes of it. */
export const missingCalls = {
  preloadVideoAd(): void {},
  postMessage(): void {},
  openCustomerServiceConversation(): void {},
  jumpOtherPkg(): void {},
  loadFullScreenVideoAd(): void {},
  onEventPurchase(): void {},
  dataToNative(): void {},
  /** No player is asked, so no answer comes. */
  getUserInfo: () => new Promise<never>(() => {}),
};
