import type { ADSDK } from '../../platform/adsdk';
import type { MainData } from '../../player/main-data';
import type { KitPlayer } from './kds';
import type { Recorder } from './recorder';
import type { Shares } from './share';

/** Points at which shares or films can take the place of videos. */
const point = {
  speed: 13,
  merge: 14,
  flyBoxes: 17,
  flyBuff: 18,
  bank: 19,
  wheel: 20,
  diamonds: 22,
  bosses: 26,
  achievement: 27,
} as const;

/** So many a day come in the first way, later ones in the other. */
const FIRST = 2;
/** Of ten boxes that fly, so many show a share, and the first one is paid with it. */
const FLY_DRAWS = 10;
const FLY_SHOWN = 3;

/** What a button asks for. */
export type Way = 'video' | 'share' | 'film';

interface Film {
  /** So many a day, counted under this key. */
  readonly most?: number;
  readonly key?: string;
  /** The game counts them itself. */
  readonly isCounted?: true;
}

const films: Readonly<Record<number, Film>> = {
  [point.speed]: { most: 1, key: 'toutiao_spdCount' },
  [point.merge]: { most: 1, key: 'toutiao_AutoComposeCount' },
  [point.diamonds]: { most: 4, key: 'toutiao_buyDiamondCount' },
  [point.wheel]: { most: 2, key: 'luckywheel_videobuy_count', isCounted: true },
  [point.flyBoxes]: {},
  [point.flyBuff]: {},
  [point.bank]: {},
  [point.bosses]: {},
};

/** Asks for videos by the points at which pages offer them. Two channels have other ways to pay for some of them. */
export class MYAD {
  /** Drawn for each box that flies, from 0 to 9. */
  private videoMode = FLY_DRAWS;

  constructor(
    private readonly ads: Pick<ADSDK, 'ShowVideoAD_KDS'>,
    private readonly player: KitPlayer,
    private readonly data: Pick<MainData, 'GetRefreshData' | 'AddRefreshDataValue'>,
    private readonly random: () => number,
    /** Only where they pay. */
    private readonly others: { readonly shares?: Shares | undefined; readonly recorder?: Recorder | undefined } = {},
  ) {}

  /** Another box that flies was hit. */
  drawFlyBox(): void {
    this.videoMode = Math.floor(this.random() * FLY_DRAWS);
  }

  /** What the button at this point shows. */
  shown(at: number): Way {
    if (this.isFlyBox(at) && this.others.shares) return this.videoMode < FLY_SHOWN ? 'share' : 'video';
    return this.way(at);
  }

  /** `onNone` hears that there was no video. A player who has left one knows it. */
  Video(at: number, onSucc: () => void, onNone: () => void = () => {}): void {
    const { ads, data, player } = this;
    const { recorder, shares } = this.others;
    const way = this.way(at);
    if (way === 'share') {
      shares?.Share(() => {
        onSucc();
        if (at === point.diamonds) data.AddRefreshDataValue('qqShare_22', 1);
      });
    } else if (way === 'film') {
      const { isCounted, key } = films[at]!;
      recorder?.TouTiaoRecorderShare(() => {
        onSucc();
        if (key && !isCounted) data.AddRefreshDataValue(key, 1);
      });
    } else {
      if (shares && this.beginsWithVideos(at)) data.AddRefreshDataValue(`qqVideo_${at}`, 1);
      player.video_adPoint = at;
      ads.ShowVideoAD_KDS(onSucc, () => player.hadNone && onNone());
    }
  }

  private way(at: number): Way {
    const { data } = this;
    const { recorder, shares } = this.others;
    const isEarly = (key: string): boolean => data.GetRefreshData(key) < FIRST;
    if (shares) {
      if (at === point.diamonds) return isEarly('qqShare_22') ? 'share' : 'video';
      if (this.beginsWithVideos(at)) return isEarly(`qqVideo_${at}`) ? 'video' : 'share';
      if (this.isFlyBox(at)) return this.videoMode === 0 ? 'share' : 'video';
      if (at === point.achievement) return 'share';
    }
    const film = films[at];
    if (!recorder || !film) return 'video';
    const { key, most = 0 } = film;
    return key && data.GetRefreshData(key) >= most ? 'video' : 'film';
  }

  private beginsWithVideos(at: number): boolean {
    return at === point.bank || at === point.wheel;
  }

  private isFlyBox(at: number): boolean {
    return at === point.flyBoxes || at === point.flyBuff;
  }
}
