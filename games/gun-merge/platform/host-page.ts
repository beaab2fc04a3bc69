/** What the box's bridge puts on the page's window, and the slots that the game fills for it. */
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

/** Whether the page is framed by somebody who plays videos. */
export function hasHost(page: HostPage): boolean {
  try {
    return page.parent?.showAD !== undefined;
  } catch {
    // Somebody from elsewhere frames the page and lets nobody look at him.
    return false;
  }
}
