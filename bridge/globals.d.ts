// What the host, the start pages and the games find on each other's windows.
// Everything is optional, since no page has it all.

interface Window {
  /** Host: plays a rewarded video. When it has closed, calls `QV_CloseAd` on the page that asked. */
  showAD?: (text: string) => void;

  /** Game page: asks the host for a video. Fill the two slots below in the same step, after this call. */
  QV_ShowAds?: () => void;
  /** Slot for the game: the video has closed. */
  QV_CloseAdVideo?: (value?: unknown) => void;
  /** Slot for the game: shows a line of text that the host has sent. */
  QV_ShowTips2?: (text: string) => void;
  /** Game page: the host calls it when a video has closed. */
  QV_CloseAd?: (value?: unknown) => void;
  /** Game page: the host calls it with a line of text for the player. */
  QV_ShowTips?: (text: string) => void;

  /** Game page: one of its own scripts could not be had. */
  scriptLost?: () => void;
  /** The same for the bridge to the host, which comes before all others. */
  bridgeLost?: boolean;
  /** Adds a script to the page. Scripts run one after another, in the order of the calls. */
  loadLib?: (path: string) => void;

  /** A web portal's advert object, or what stands in for it. */
  h5api?: PortalApi;
  /** Can the tank game offer a video now? */
  h5_7152_IsShowVideo?: () => boolean;
  /** Plays a video for the tank game. */
  h5_7152_ShowVideo?: (callback: (result: PortalAdResult) => void) => void;
}

interface PortalAdStatus {
  canPlayAd: boolean;
  /** Videos left. */
  remain: number;
}

interface PortalAdResult {
  /** 10000: started, 10001: finished, the reward is due. Anything else is a failure. */
  code: number;
  message: string;
}

interface PortalApi {
  initGame?(): void;
  progress?(): void;
  canPlayAd?(callback?: (status: PortalAdStatus) => void): boolean;
  playAd?(callback: (result: PortalAdResult) => void): void;
  /** The game says that a level has ended. */
  showScreen?(): void;
  showBannerAd?(): void;
  hideBannerAd?(): void;
  share?(): void;
  isLogin?(): boolean;
  login?(callback: (user: unknown) => void): void;
  getUserAvatar?(user: unknown): string;
  getUserSmallAvatar?(user: unknown): string;
  getUserBigAvatar?(user: unknown): string;
}
