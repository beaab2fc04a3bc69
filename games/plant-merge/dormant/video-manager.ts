export type Handler = (ok: boolean) => void;

/** Videos of a host platform. There is none here: nothing is shown, and the reward is due at once. */
export class VideoManager {
  showRewardAd(_advert: string, close: Handler, _error: () => void): void {
    close(true);
  }
}
