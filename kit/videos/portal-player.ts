import type { WallClock } from '#engine/seams/wall-clock';
import type { VideoPlayer, VideoResult } from './videos';

const results: Readonly<Record<string, VideoResult>> = { 10000: 'started', 10001: 'watched' };

const ASK_EVERY_MS = 1000;

/** The page's own portal, which may come late. */
export const pagePortal = (): PortalApi | undefined => (typeof window === 'undefined' ? undefined : window.h5api);

/** Videos of a web portal, or of its stand-in. Rules ask every step, so its answer is kept for a second. */
export class PortalPlayer implements VideoPlayer {
  private answer = false;
  private askedAt = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly portal: () => PortalApi | undefined,
    private readonly clock: WallClock,
  ) {}

  canPlay(): boolean {
    const now = this.clock.now();
    if (Math.abs(now - this.askedAt) >= ASK_EVERY_MS) {
      const portal = this.portal();
      this.askedAt = now;
      this.answer = portal?.playAd !== undefined && portal.canPlayAd?.() === true;
    }
    return this.answer;
  }

  play(answer: (result: VideoResult) => void): void {
    const portal = this.portal();
    if (!portal?.playAd) {
      answer('failed');
      return;
    }
    portal.playAd(({ code }) => {
      // That may have been the last one.
      this.askedAt = Number.NEGATIVE_INFINITY;
      answer(results[code] ?? 'failed');
    });
  }
}
