import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import { Cover } from '#engine/touch/cover';
import { onTouch } from '#engine/touch/touch';
import type { Notice } from '../widgets/notice';
import type { Portal, PortalAdResult } from './portal';

const START = 10000;
const END = 10001;
const NO_VIDEO: PortalAdResult = { code: -1, message: 'error' };

/** Who asks for a video, and for what. */
export interface VideoRequest {
  readonly asker: { readonly isOpen: boolean };
  /** Told to the player when no video came or he left it early. */
  readonly failure: string;
  /** Gives what the video is for. It comes once, and also when the asker has closed meanwhile. */
  pay(): void;
  /** The player is back without a reward, and the asker is still open. */
  back(): void;
}

/**
 * Rewarded videos. Each request keeps what it is for, and is paid once however often the host closes. While a video
 * plays the game is silent.
 */
export class H5API {
  /** Requests that have neither been paid nor failed, the newest last. */
  private readonly open = new Set<VideoRequest>();
  /** Those whose video may be playing now. */
  private readonly watching = new Set<VideoRequest>();
  /** Buttons that have given what they offer. */
  private readonly spent = new WeakSet<Button>();
  /** Lies over the whole game while a video plays. Whoever touches it is back, whatever the host says. */
  private readonly cover = new Cover();

  constructor(
    private readonly engine: Engine,
    private readonly screens: Screens,
    private readonly notice: Notice,
    private readonly portal: () => Portal | undefined,
  ) {
    onTouch(this.cover, { press: () => this.comeBack() });
  }

  canPlayAd(): boolean {
    return this.portal()?.canPlayAd?.() === true;
  }

  playAd(request: VideoRequest): void {
    const answer = ({ code }: PortalAdResult): void => {
      if (code === END) this.payFor(request);
      else if (code !== START) this.fail(request);
    };
    this.open.add(request);
    this.watching.add(request);
    this.engine.sound.muted = true;
    this.screens.layers.top.addChild(this.cover);
    const portal = this.portal();
    if (portal?.playAd) portal.playAd(answer);
    else answer(NO_VIDEO);
  }

  /**
   * A tap on a video button: the video, or the reward at once if none can play any more. The button gives once, also
   * to who comes back from a slow video and asks for another.
   */
  watch(button: Button, request: Omit<VideoRequest, 'back'> & { back?(): void }): void {
    button.enabled = false;
    const pay = (): void => {
      if (this.spent.has(button)) return;
      this.spent.add(button);
      request.pay();
    };
    const back = (): void => {
      button.enabled = true;
      request.back?.();
    };
    if (this.canPlayAd()) this.playAd({ ...request, pay, back });
    else pay();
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

  /** A portal may tell the end of every video to whoever asked last: once he has been paid, an earlier one is meant. */
  private payFor(request: VideoRequest): void {
    const due = this.open.has(request) ? request : [...this.open].at(-1);
    if (!due) return;
    this.open.delete(due);
    this.end(due);
    due.pay();
  }

  private fail(request: VideoRequest): void {
    if (!this.open.delete(request)) return;
    const isWaiting = this.watching.has(request);
    this.end(request);
    if (!isWaiting || !request.asker.isOpen) return;
    this.notice.show(request.failure);
    request.back();
  }

  private comeBack(): void {
    for (const request of [...this.watching]) {
      this.end(request);
      if (request.asker.isOpen) request.back();
    }
  }

  private end(request: VideoRequest): void {
    this.watching.delete(request);
    if (this.watching.size > 0) return;
    this.engine.sound.muted = false;
    this.cover.removeFromParent();
  }
}
