/** The settings of a delivered game. */
export interface PlatformSettings {
  /** For developers: no sound, no stored copy from afar, and a panel that changes everything. */
  readonly debug: boolean;
  /** Hides what leads to other games. */
  readonly app: boolean;
  readonly version: string;
  /** Where the designed pages lie, and everything else. */
  readonly cdnui: string;
  readonly cdnother: string;
  /** Advert units, for hosts that name none themselves. */
  readonly bannerId: string;
  readonly videoId: string;
  readonly interstitialAdId: string;
  readonly appboxId: string;
  readonly blockMainId: string;
  readonly blockBannerId: string;
  /**
   * The services' addresses, https only. What has none is never asked. The first one ends with a slash, the others
   * don't.
   */
  readonly serverURL: string;
  readonly saveURL: string;
  readonly quizURL: string;
}

export const platform: PlatformSettings = {
  debug: false,
  app: true,
  version: '1.0.11',
  cdnui: 'ui024/',
  cdnother: 'res/',
  bannerId: '',
  videoId: '',
  interstitialAdId: '',
  appboxId: '',
  blockMainId: '',
  blockBannerId: '',
  serverURL: '',
  saveURL: '',
  quizURL: '',
};
