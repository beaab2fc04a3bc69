import type { Screen } from '#engine/screens/screen';
import { around } from '#kit/dormant/hear';
import { comeLate } from '#kit/moments/come-late';
import type { Pages } from '../../pages/ui-base';
import { offering, placeOf } from '../places';
import { Ad_Type, type AdUnits, type Kds, type KitPlayer, type NativeAdvert, type TaTrack } from './kds';
import { MYAD } from './my-ad';
import { UIAD_Top, UIBannerAd, UIPageAd } from './native-views';
import { type Asks, asksOf, hasBanner, lateness } from './screen-adverts';
import type { Shares } from './share';

const [VIVO, OPPO] = [2, 4];
/** Hosts that have no banners, or none of their kit's. */
const BANNERLESS = 8;
/** Milliseconds between two banners. */
const BANNER_MS = 15_000;
/** Native adverts that players have closed so often in a day stay away. */
const MOST_CLOSED = 5;
/** Native pages of a day, and how long the next one waits: longer for the first ones. */
const MOST_PAGES = 8;
const EARLY = 6;
const [EARLY_MS, LATER_MS] = [60_000, 30_000];

interface Needs {
  readonly GameChannel: number;
  readonly kds: Kds;
  readonly units: AdUnits;
  readonly player: KitPlayer;
  readonly TaTrack: TaTrack;
  readonly shares?: Shares;
}

/** All adverts of a channel with an advert kit. Pages needn't know: it sees them open and close. */
export class Adverts {
  private oppoBannerTimer = Number.NEGATIVE_INFINITY;
  private oppoInterADTime = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly pages: Pages,
    private readonly needs: Needs,
  ) {
    const { game, screens } = pages;
    const videos = new MYAD(
      { ShowVideoAD_KDS: game.ads.ShowVideoAD_KDS.bind(game.ads) },
      needs.player,
      game.data,
      needs.shares,
    );
    around(game.ads, 'ShowVideoAD_KDS', (_go, onSucc, onFail) =>
      videos.Video(placeOf(offering(screens)).adPoint ?? 0, onSucc, onFail),
    );
    around(screens, 'show', (go, screen) => {
      const isNew = !screen.isOpen;
      go();
      const asks = asksOf(screen, needs.GameChannel);
      if (isNew && asks) this.ask(screen, asks);
    });
    around(screens, 'drop', (go, screen) => {
      go();
      if (needs.GameChannel !== BANNERLESS && asksOf(screen, needs.GameChannel)) needs.kds.closeBanner();
    });
  }

  ShowBannerAd(position: number): void {
    const { GameChannel, kds, TaTrack } = this.needs;
    const now = this.pages.engine.clock.now();
    if (GameChannel === BANNERLESS) return;
    if (GameChannel === VIVO) {
      if (now - this.oppoBannerTimer <= BANNER_MS) return;
      this.oppoBannerTimer = now;
    }
    TaTrack('AdsButtonClick', { AdsButtonClick_adsId: 'banner', Ad_Type: Ad_Type.banner });
    kds.showBanner(position);
  }

  ShowInterAd(position: number): void {
    const { GameChannel, kds, TaTrack, units } = this.needs;
    if (GameChannel === BANNERLESS) return;
    const unit = units.interAd?.[position];
    TaTrack('AdsButtonClick', { AdsButtonClick_adsId: unit ?? 'inter', Ad_Type: Ad_Type.inter });
    kds.showInter(position, unit);
  }

  /** One that the game draws itself. */
  ShowNative(position: number, show: (advert: NativeAdvert) => void): void {
    const { kds, TaTrack, units } = this.needs;
    if (!units.native || !kds.checkShow(position)) return;
    TaTrack('AdsButtonClick', { AdsButtonClick_adsId: units.native, Ad_Type: Ad_Type.native });
    kds.loadNative(show, units.native);
  }

  private ask(screen: Screen, asks: Asks): void {
    const { engine, game } = this.pages;
    const { kds } = this.needs;
    const level = kds.getBlack();
    const within = (build: (advert: NativeAdvert) => UIAD_Top | UIBannerAd) => (advert: NativeAdvert) => {
      if (!screen.isOpen) return;
      const part = screen.root.addChild(build(advert));
      part.position.set((engine.stage.width - part.natural.wide!) / 2, engine.stage.height - part.natural.high!);
    };
    if (hasBanner(asks, level)) this.ShowBannerAd(1);
    else if (asks.else && game.data.GetRefreshData('oppoNativeBannerCount') < MOST_CLOSED) {
      const closed = (): void => game.data.AddRefreshDataValue('oppoNativeBannerCount', 1);
      this.ShowNative(
        asks.else,
        within((advert) => new UIBannerAd(engine, kds, advert, closed)),
      );
    }
    if (asks.strip) {
      this.ShowNative(
        asks.strip,
        within((advert) => new UIAD_Top(engine, kds, advert)),
      );
    }
    if (asks.native && this.mayOpenPage()) {
      this.ShowNative(asks.native, (advert) => new UIPageAd(this.pages, kds, advert).AddUI());
    }
    if (asks.inter) this.ShowInterAd(asks.inter);
    const out = (screen.parts as Partial<Record<string, Parameters<typeof comeLate>[1]>>).btnClose;
    if (out) comeLate(screen, out, lateness(asks, level));
  }

  /** One host wants few of them a day, and time between two. */
  private mayOpenPage(): boolean {
    const { data } = this.pages.game;
    if (this.needs.GameChannel !== OPPO) return true;
    const now = this.pages.engine.clock.now();
    const count = data.GetRefreshData('oppoInterCount');
    if (count >= MOST_PAGES || now - this.oppoInterADTime < (count < EARLY ? EARLY_MS : LATER_MS)) return false;
    this.oppoInterADTime = now;
    data.AddRefreshDataValue('oppoInterCount', 1);
    return true;
  }
}
