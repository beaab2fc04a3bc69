import type { WallClock } from '#engine/seams/wall-clock';
import { PortalPlayer } from '#kit/videos/portal-player';

/** Videos through the two functions that this game's page has for them. */
export const pagePlayer = (clock: WallClock): PortalPlayer =>
  new PortalPlayer(
    () => ({
      canPlayAd: () => window.h5_7152_IsShowVideo?.() ?? false,
      playAd: (answer) => window.h5_7152_ShowVideo?.(answer),
    }),
    clock,
  );
