import type { VideoPlayer, VideoResult } from './videos';

/** What the box's bridge puts on the page's window, and the slots that a game fills for it. */
export interface HostPage {
  /** Asks the host for a video. */
  QV_ShowAds?: () => void;
  /** The host calls it when the video has closed. */
  QV_CloseAdVideo?: () => void;
  /** The host calls it with a line of text for the player. */
  QV_ShowTips2?: (text: string) => void;
  readonly parent?: { readonly showAD?: unknown };
}

/** The game's own window; without a browser there is no host. */
export const ownPage = (): HostPage => (typeof window === 'undefined' ? {} : window);

/** Videos of the host that frames the page. It reports only that one has closed, and that counts as watched. */
export class HostPlayer implements VideoPlayer {
  constructor(
    private readonly page: HostPage,
    private readonly showTip: (text: string) => void = () => {},
  ) {}

  canPlay(): boolean {
    try {
      return this.page.parent?.showAD !== undefined;
    } catch {
      // A page from elsewhere frames this one, and can't be looked into.
      return false;
    }
  }

  play(answer: (result: VideoResult) => void): void {
    const { page } = this;
    page.QV_ShowAds?.();
    page.QV_CloseAdVideo = () => answer('watched');
    page.QV_ShowTips2 = this.showTip;
    answer('started');
  }
}
