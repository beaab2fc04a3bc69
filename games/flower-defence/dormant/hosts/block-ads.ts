/*
 * Shows, hides and places small adverts in three slots. A call first notes the wish and then
 * follows it for its slots: what stands there is destroyed, and a new block is created if one is
 * wanted. While a block is still loading, only the wish changes; the load handler compares it with
 * the block's arrival and shows or destroys it. Left and right share one wish, the banner has its
 * own.
 */
import type { Log } from '#engine/seams/log';
import type { AdvertUnits } from '../platform/advert-units';
import { compareVersion, type HostAdvert, type MiniGame, type SystemInfo } from './mini-game';

/** One block, as the host draws it. */
const [WIDE, HIGH] = [69, 65];
/** Up to this version the host counts in pixels of the screen. */
const IN_PIXELS = '8.3.6';

type Slot = 'left' | 'right' | 'banner';

/** Adverts in small blocks: two beside the game, and a row in the place of the banner. */
export class BlockAds {
  private readonly adverts = new Map<Slot, HostAdvert>();
  /** Requests without an answer. */
  private readonly coming = new Set<Slot>();
  /** Whether it should show, by the last call. */
  private readonly wanted = { main: false, banner: false };

  constructor(
    private readonly host: Pick<MiniGame, 'createBlockAd'>,
    private readonly info: () => SystemInfo,
    private readonly units: AdvertUnits,
    private readonly log: Log,
  ) {}

  showMain(show: boolean): void {
    this.wanted.main = show;
    for (const slot of ['left', 'right'] as const) this.follow(slot, show);
  }

  showBanner(show: boolean): void {
    this.wanted.banner = show;
    this.follow('banner', show);
  }

  private follow(slot: Slot, show: boolean): void {
    // A block on its way is left alone, so quick calls of true, false, true ask the host once. The
    // wish noted before this call decides when the block has loaded.
    if (this.coming.has(slot)) return;
    this.destroy(slot);
    if (show) this.create(slot);
  }

  private create(slot: Slot): void {
    const { host, log } = this;
    if (!host.createBlockAd) {
      log.error('不存在createBlockAd方法');
      return;
    }
    const isBanner = slot === 'banner';
    const wish = isBanner ? 'banner' : 'main';
    const advert = host.createBlockAd({
      adUnitId: slot === 'left' ? this.units.blockMainId : this.units.blockBannerId,
      style: { ...this.place(slot), realWidth: WIDE, realHeight: HIGH },
      size: isBanner ? 5 : 1,
      orientation: isBanner ? 'landscape' : 'vertical',
    });
    if (!advert) return;
    this.adverts.set(slot, advert);
    this.coming.add(slot);
    const giveUp = (...slots: readonly Slot[]): void => {
      this.wanted[wish] = false;
      for (const each of slots) this.destroy(each);
    };
    // The two blocks beside the game go together: if one can't be shown, both are taken down. One
    // that is still loading is passed over by `destroy` and goes when its own load finds the wish
    // false.
    const all: readonly Slot[] = isBanner ? [slot] : ['left', 'right'];
    advert.onLoad?.(() => {
      this.coming.delete(slot);
      if (!this.wanted[wish]) for (const each of all) this.destroy(each);
      else advert.show().catch(() => giveUp(...all));
    });
    advert.onError?.(() => {
      this.coming.delete(slot);
      giveUp(slot);
    });
  }

  private place(slot: Slot): { readonly left: number; readonly top: number } {
    const { navbarPosition, pixelRatio = 1, screenHeight, screenWidth, version } = this.info();
    // With a width of 375 and a scale of 1 the row starts at floor((375 - 276) / 2) = 49. An old
    // host with a pixel ratio of 2 gets floor(198 / 2) = 99. A host that tells no version counts
    // as new.
    const isOld = version !== undefined && compareVersion(version, IN_PIXELS) <= 0;
    const scale = isOld ? Math.round(100 * pixelRatio) / 100 : 1;
    if (slot === 'banner') {
      return {
        left: Math.floor(Math.trunc(scale * (screenWidth - 4 * WIDE)) / 2),
        top: scale * (screenHeight - (navbarPosition?.marginTop ?? 0) - 1.5 * HIGH),
      };
    }
    return {
      left: scale * (slot === 'left' ? 0.6 * HIGH : screenWidth - 1.5 * HIGH),
      top: Math.floor(Math.trunc(scale * screenHeight) / 2),
    };
  }

  private destroy(slot: Slot): void {
    const advert = this.adverts.get(slot);
    // Hides one that arrives later.
    if (!advert || this.coming.has(slot)) return;
    this.adverts.delete(slot);
    advert.destroy();
  }
}
