import type { Portal } from './core/adverts';

const ASK_EVERY_MS = 1000;

/** The host of the box frames this page and plays videos. */
function isHosted(): boolean {
  try {
    return window.parent.showAD !== undefined;
  } catch {
    return false;
  }
}

/** The advert object of the page. Rules ask it every step, so its answer is kept for a second. */
export class PagePortal implements Portal {
  private answer = false;
  private askedAt = Number.NEGATIVE_INFINITY;

  canPlayAd(): boolean {
    const now = performance.now();
    if (now - this.askedAt > ASK_EVERY_MS) {
      this.askedAt = now;
      this.answer = isHosted() || (window.h5api?.canPlayAd?.() ?? false);
    }
    return this.answer;
  }

  playAd(answer: Parameters<Portal['playAd']>[0]): void {
    const told: typeof answer = (result) => {
      // That may have been the last one.
      this.askedAt = Number.NEGATIVE_INFINITY;
      answer(result);
    };
    if (window.h5api?.playAd) window.h5api.playAd(told);
    else told({ code: 10010 });
  }

  showScreen(): void {
    window.h5api?.showScreen?.();
  }

  showBannerAd(): void {
    window.h5api?.showBannerAd?.();
  }

  hideBannerAd(): void {
    window.h5api?.hideBannerAd?.();
  }
}
