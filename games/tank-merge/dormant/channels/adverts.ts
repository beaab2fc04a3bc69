import type { Engine } from '#engine/engine';
import type { MainData } from '../../player/main-data';
import { Ad_Type, type AdUnits, type Kds, type NativeAdvert, type NativeAnswer, type TaTrack } from './kds';

const [VIVO, OPPO, BAIDU, UC] = [2, 4, 5, 8];
/** Apps of one host that have no banners. */
const BANNERLESS = ['douyin', 'douyin_lite'];
/** Milliseconds between two banners, and from the start of the game to the first one. */
const BANNER_MS = 15_000;
const START_MS = 5000;
/** Native adverts that players have closed so often in a day stay away. */
const MOST_CLOSED = 5;
/** Native pages of a day, and how long the next one waits: longer for the first ones. */
const MOST_PAGES = 8;
const EARLY = 6;
const [EARLY_MS, LATER_MS] = [60_000, 30_000];

/** Native adverts by their places: the unit that is asked for, and under which id its answer is reported, if at all. */
const natives = {
  video: { unit: 'videoChangeNative_id', told: 'videoChangeNative_id' },
  strip: { unit: 'bannerChangeNative_id', told: undefined },
  fight: { unit: 'bannerChangeNative_id', told: 'bannerChangeNative_id' },
  page: { unit: 'bannerChangeNative_id', told: 'nativeId' },
  banner: { unit: 'bannerChangeNative_id1', told: 'bannerChangeNative_id1' },
} as const;
type Place = keyof typeof natives;
type Show = (advert: NativeAdvert) => void;

export interface AdvertNeeds {
  readonly GameChannel: number;
  readonly kds: Kds;
  readonly units: AdUnits;
  readonly TaTrack: TaTrack;
  /** One host has several. */
  readonly app?: string | undefined;
}

/** What is asked of the advert kit besides videos, within the limits that each channel sets. */
export class Adverts {
  private readonly baiduBannerTimer: number;
  private oppoBannerTimer = Number.NEGATIVE_INFINITY;
  private oppoInterADTime = Number.NEGATIVE_INFINITY;
  /** Where a native advert was asked for last, and which one. */
  private currNative_adPion = 0;
  private currNative_id = '';

  constructor(
    private readonly engine: Pick<Engine, 'clock' | 'log'>,
    private readonly data: Pick<MainData, 'GetRefreshData' | 'AddRefreshDataValue'>,
    private readonly needs: AdvertNeeds,
  ) {
    this.baiduBannerTimer = engine.clock.now();
  }

  ShowBannerAd(position = 1): void {
    const { GameChannel, kds, units } = this.needs;
    const now = this.engine.clock.now();
    if (!this.hasBanners || (GameChannel === BAIDU && now - this.baiduBannerTimer <= START_MS)) return;
    if (GameChannel === VIVO) {
      if (now - this.oppoBannerTimer <= BANNER_MS) {
        this.engine.log.note('AD-->vivo banner often');
        return;
      }
      this.oppoBannerTimer = now;
    }
    this.tell('AdsButtonClick', 'banner', units.bannerId);
    kds.showBanner(position);
  }

  HideBannerAd(): void {
    if (this.hasBanners) this.needs.kds.closeBanner();
  }

  ShowInterAd(position: number, unit?: string): void {
    const { GameChannel, kds, units } = this.needs;
    if (GameChannel === UC) return;
    this.tell('AdsButtonClick', 'inter', unit ?? units.interId);
    kds.showInter(position, unit);
  }

  /** One that the game draws itself. */
  ShowNative(place: Place, position: number, show: Show, mayCome = () => true): void {
    const { kds, units } = this.needs;
    const unit = units[natives[place].unit];
    if (!unit || !kds.checkShow(position)) return;
    this.tell('AdsButtonClick', 'native', unit);
    this.currNative_adPion = position;
    if (!mayCome()) return;
    this.currNative_id = unit;
    kds.loadNative((loaded) => this.take(place, loaded, show), unit);
  }

  /** The kit has sent one. */
  take(place: Place, { adList: [advert] }: NativeAnswer, show: Show): void {
    const { told } = natives[place];
    if (!advert) return;
    if (told) this.tell('AdsPlayRet', 'native', this.needs.units[told], 0);
    show(advert);
  }

  /** In the place of the host's banner. */
  ShowNativeBanner(position: number, show: Show): void {
    this.ShowNative('banner', position, show, () => this.data.GetRefreshData('oppoNativeBannerCount') < MOST_CLOSED);
  }

  /** Over everything. One host wants few of them a day, and time between two. */
  ShowNativePage(position: number, show: Show): void {
    this.ShowNative('page', position, show, () => {
      if (this.needs.GameChannel !== OPPO) return true;
      const now = this.engine.clock.now();
      const count = this.data.GetRefreshData('oppoInterCount');
      if (count >= MOST_PAGES || now - this.oppoInterADTime < (count < EARLY ? EARLY_MS : LATER_MS)) return false;
      this.oppoInterADTime = now;
      this.data.AddRefreshDataValue('oppoInterCount', 1);
      return true;
    });
  }

  /** The kit had none. At some positions an interstitial takes its place. */
  nativeOnError(): void {
    const { currNative_adPion, currNative_id, needs } = this;
    const inter = needs.units.interAd?.[currNative_adPion];
    this.currNative_adPion = 0;
    if (needs.GameChannel === VIVO) this.tell('AdsPlayRet', 'native', currNative_id, -1);
    if (inter) this.ShowInterAd(currNative_adPion, inter);
  }

  private get hasBanners(): boolean {
    const { GameChannel, app = '' } = this.needs;
    return GameChannel !== UC && !BANNERLESS.includes(app);
  }

  private tell(
    event: 'AdsButtonClick' | 'AdsPlayRet',
    kind: keyof typeof Ad_Type,
    unit = '',
    ...playRet: number[]
  ): void {
    const result: Readonly<Record<string, number>> = Object.fromEntries(playRet.map((value) => ['playRet', value]));
    this.needs.TaTrack(event, { [`${event}_adsId`]: unit, ...result, Ad_Type: Ad_Type[kind] });
  }
}
