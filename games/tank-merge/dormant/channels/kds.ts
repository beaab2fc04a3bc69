import type { VideoPlayer, VideoResult } from '#kit/videos/videos';

export interface NativeAdvert {
  readonly title: string;
  readonly desc: string;
  readonly icon: string;
  readonly imgUrlList: readonly string[];
  readonly iconUrlList: readonly string[];
}

export interface NativeAnswer {
  readonly adList: readonly NativeAdvert[];
}

/** What the game wants from a host's advert kit. */
export interface Kds {
  /** How freely adverts come, from 0 on. Pages ask for more or less by it. */
  getBlack(): number;
  /** Whether one may come at this position now. */
  checkShow(position: number): boolean;
  /** Answers once: nothing when it was watched to the end, "noAd" when there was none, else it was closed early. */
  showVideo(position: number, answer: (result?: string) => void, unit?: string): void;
  showBanner(position: number): void;
  closeBanner(): void;
  showInter(position: number, unit?: string): void;
  /** Without an advert the configuration's `nativeOnError` hears of it instead. */
  loadNative(answer: (loaded: NativeAnswer) => void, unit: string): void;
  reportNativeShow(): void;
  reportNativeClick(): void;
}

/** The ids under which a channel sells adverts. */
export interface AdUnits {
  /** By the point at which a video is offered. Some kits know only one, and want no id. */
  readonly Video_ids?: Readonly<Record<number, string>>;
  /** Native adverts: in the place of a video, on pages and in fights, and in the place of a banner. */
  readonly videoChangeNative_id?: string;
  readonly bannerChangeNative_id?: string;
  readonly bannerChangeNative_id1?: string;
  /** Interstitials in the place of a native advert that failed, by its position. */
  readonly interAd?: Readonly<Record<number, string>>;
  /** Those that the kit has known since its start. Only events name them. */
  readonly videoId?: string;
  readonly bannerId?: string;
  readonly interId?: string;
  readonly nativeId?: string;
}

export type TaTrack = (event: string, fields: Readonly<Record<string, number | string>>) => void;

/** What events call the kinds of adverts. */
export const Ad_Type = { native: 1, video: 2, inter: 3, banner: 4 } as const;

/** Videos of an advert kit. Callers name the point first: pages differ in what they offer. */
export class KitPlayer implements VideoPlayer {
  /** Where the next video is offered. */
  video_adPoint = 0;
  /** The last request ended since there was no video, not since the player had left it. */
  hadNone = false;
  /** One kit says when it has a video. */
  toutiaoVideoIsLoad: boolean | undefined;

  constructor(
    private readonly kds: Pick<Kds, 'showVideo'>,
    private readonly units: Pick<AdUnits, 'Video_ids' | 'videoId'>,
    private readonly TaTrack: TaTrack,
  ) {}

  canPlay(): boolean {
    return true;
  }

  play(answer: (result: VideoResult) => void): void {
    const { TaTrack, video_adPoint } = this;
    const { Video_ids, videoId = '' } = this.units;
    const unit = Video_ids?.[video_adPoint];
    // No answer would ever come.
    if ((Video_ids && !unit) || this.toutiaoVideoIsLoad === false) {
      this.hadNone = true;
      answer('failed');
      return;
    }
    if (this.toutiaoVideoIsLoad) this.toutiaoVideoIsLoad = false;
    const told = unit ?? videoId;
    TaTrack('AdsButtonClick', { AdsButtonClick_adsId: told, Ad_Type: Ad_Type.video });
    const hear = (result?: string): void => {
      const playRet = !result ? 0 : result === 'noAd' ? -1 : 1;
      this.hadNone = playRet < 0;
      TaTrack('AdsPlayRet', { AdsPlayRet_adsId: told, playRet, Ad_Type: Ad_Type.video });
      if (playRet >= 0) answer('started');
      answer(playRet === 0 ? 'watched' : 'failed');
    };
    this.kds.showVideo(video_adPoint, hear, unit);
  }
}
