import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Toasts } from '#kit/toasts/toasts';
import { PortalPlayer } from '#kit/videos/portal-player';
import { type VideoRequest, Videos } from '#kit/videos/videos';

/** What a screen gives for a video. */
export interface Offer {
  readonly asker: { readonly isOpen: boolean };
  /** Told to the player when no video came, or it was left early. */
  readonly failure: string;
  /** Gives what the video is for, also when the asker has closed meanwhile. */
  pay(): void;
  /** The host says that there will be no reward. */
  failed?(): void;
  /** The player is back, and the asker is still open. */
  back?(): void;
}

/** What the web portal does for this game: rewarded videos and shares. */
export class H5API {
  readonly videos: Videos;
  /** A second tap after a slow video repeats the first request: both together pay once. */
  private readonly requests = new WeakMap<Button, VideoRequest>();

  constructor(
    engine: Engine,
    private readonly notice: Pick<Toasts, 'show'>,
    private readonly portal: () => PortalApi | undefined,
  ) {
    this.videos = new Videos(engine, new PortalPlayer(portal, engine.clock));
  }

  canPlayAd(): boolean {
    return this.videos.canPlay;
  }

  playAd(offer: Offer): void {
    this.videos.ask(this.requestFor(offer));
  }

  /** A tap on a video button: the video, or the reward at once if none can play any more. */
  watch(button: Button, offer: Offer): void {
    if (!this.canPlayAd()) {
      offer.pay();
      return;
    }
    const back = (): void => {
      button.enabled = true;
      offer.back?.();
    };
    const request = this.requests.get(button) ?? this.requestFor({ ...offer, back });
    this.requests.set(button, request);
    button.enabled = false;
    this.videos.ask(request);
  }

  get canShare(): boolean {
    return this.portal()?.share !== undefined;
  }

  share(): void {
    this.portal()?.share?.();
  }

  showScreen(): void {
    this.portal()?.showScreen?.();
  }

  private requestFor({ asker, failure, pay, failed, back }: Offer): VideoRequest {
    return {
      pay,
      failed: () => {
        failed?.();
        if (asker.isOpen) this.notice.show(failure);
      },
      back: () => {
        if (asker.isOpen) back?.();
      },
    };
  }
}
