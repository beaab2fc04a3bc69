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
/** One in so many boxes that fly is paid with a share. */
const FLY_SHARES = 10;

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
  constructor(
    private readonly ads: Pick<ADSDK, 'ShowVideoAD_KDS'>,
    private readonly player: KitPlayer,
    private readonly data: Pick<MainData, 'GetRefreshData' | 'AddRefreshDataValue'>,
    private readonly random: () => number,
    /** Only where they pay. */
    private readonly others: { readonly shares?: Shares | undefined; readonly recorder?: Recorder | undefined } = {},
  ) {}

  /** `onNone` hears that there was no video. Whoever has left one knows it himself. */
  Video(at: number, onSucc: () => void, onNone: () => void = () => {}): void {
    const { ads, player } = this;
    if (this.share(at, onSucc) || this.film(at, onSucc)) return;
    player.video_adPoint = at;
    ads.ShowVideoAD_KDS(onSucc, () => player.hadNone && onNone());
  }

  private share(at: number, onSucc: () => void): boolean {
    const { data, random } = this;
    const { shares } = this.others;
    if (!shares) return false;
    const isEarly = (key: string): boolean => data.GetRefreshData(key) < FIRST;
    if (at === point.diamonds && isEarly('qqShare_22')) {
      shares.Share(() => {
        onSucc();
        data.AddRefreshDataValue('qqShare_22', 1);
      });
      return true;
    }
    if (at === point.bank || at === point.wheel) {
      const key = `qqVideo_${at}`;
      if (isEarly(key)) {
        data.AddRefreshDataValue(key, 1);
        return false;
      }
    } else if (at === point.flyBoxes || at === point.flyBuff) {
      if (random() * FLY_SHARES >= 1) return false;
    } else if (at !== point.achievement) return false;
    shares.Share(onSucc);
    return true;
  }

  private film(at: number, onSucc: () => void): boolean {
    const { data } = this;
    const { recorder } = this.others;
    const film = films[at];
    if (!recorder || !film) return false;
    const { isCounted, key, most = 0 } = film;
    if (key && data.GetRefreshData(key) >= most) return false;
    recorder.TouTiaoRecorderShare(() => {
      onSucc();
      if (key && !isCounted) data.AddRefreshDataValue(key, 1);
    });
    return true;
  }
}
