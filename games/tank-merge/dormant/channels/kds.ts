import type { VideoPlayer, VideoResult } from '#kit/videos/videos';

export interface NativeAdvert {
  readonly title: string;
  readonly desc: string;
  readonly icon: string;
  readonly imgUrlList: readonly string[];
  readonly iconUrlList: readonly string[];
}

/** What the game wants from a host's advert kit. */
export interface Kds {
  /** How freely adverts come, from 0 on. Pages ask for more or less by it. */
  getBlack(): number;
  /** Whether one may come at this position now. */
  checkShow(position: number): boolean;
  /** Answers once: nothing when it was watched to the end, "noAd" when there was none, else it was closed early. */
  showVideo(position: number, answer: (result?: string) => void, unit: string): void;
  showBanner(position: number): void;
  closeBanner(): void;
  showInter(position: number, unit?: string): void;
  loadNative(answer: (advert: NativeAdvert) => void, unit: string): void;
  reportNativeShow(): void;
  reportNativeClick(): void;
}

/** The ids under which a channel sells adverts. */
export interface AdUnits {
  /** By the point at which a video is offered. */
  readonly Video_ids: Readonly<Record<number, string>>;
  readonly native?: string;
  /** Interstitials in the place of a native advert that failed, by its position. */
  readonly interAd?: Readonly<Record<number, string>>;
}

export type TaTrack = (event: string, fields: Readonly<Record<string, number | string>>) => void;

/** What events call the kinds of adverts. */
export const Ad_Type = { native: 1, video: 2, inter: 3, banner: 4 } as const;

/** Videos of an advert kit. Whoever asks names the point first: pages differ in what they offer. */
export class KitPlayer implements VideoPlayer {
  /** Where the next video is offered. */
  video_adPoint = 0;

  constructor(
    private readonly kds: Pick<Kds, 'showVideo'>,
    private readonly units: Pick<AdUnits, 'Video_ids'>,
    private readonly TaTrack: TaTrack,
  ) {}

  canPlay(): boolean {
    return true;
  }

  play(answer: (result: VideoResult) => void): void {
    const { TaTrack, video_adPoint } = this;
    const unit = this.units.Video_ids[video_adPoint];
    // Nobody would ever answer.
    if (!unit) {
      answer('failed');
      return;
    }
    TaTrack('AdsButtonClick', { AdsButtonClick_adsId: unit, Ad_Type: Ad_Type.video });
    this.kds.showVideo(
      video_adPoint,
      (result) => {
        const playRet = !result ? 0 : result === 'noAd' ? -1 : 1;
        TaTrack('AdsPlayRet', { AdsPlayRet_adsId: unit, playRet, Ad_Type: Ad_Type.video });
        if (playRet >= 0) answer('started');
        answer(playRet === 0 ? 'watched' : 'failed');
      },
      unit,
    );
  }
}
