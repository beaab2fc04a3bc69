/** 10000: the video has started. 10001: it was watched to its end. Anything else is a failure. */
export interface PortalAdResult {
  readonly code: number;
  readonly message: string;
}

/** What a web portal offers to its games, or whoever stands in for it. Any part of it may be missing. */
export interface Portal {
  canPlayAd?(): boolean;
  playAd?(callback: (result: PortalAdResult) => void): void;
  /** The portal's hook for the end of a run. */
  showScreen?(): void;
  share?(): void;
}

/** The page's own portal, which may come late. */
export const pagePortal = (): PortalApi | undefined => (typeof window === 'undefined' ? undefined : window.h5api);
