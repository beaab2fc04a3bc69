/** A portal that plays every video for as long as a test wants. */
export class TestPortal implements PortalApi {
  /** Requests, the oldest first. */
  readonly asked: ((result: PortalAdResult) => void)[] = [];
  /** How often the game has told the end of a level. */
  ends = 0;

  constructor(public hasVideos = true) {}

  canPlayAd(): boolean {
    return this.hasVideos;
  }

  playAd(callback: (result: PortalAdResult) => void): void {
    this.asked.push(callback);
    callback({ code: 10000, message: '' });
  }

  showScreen(): void {
    this.ends += 1;
  }

  /** Ends the last video, or an earlier one. */
  answer(code = 10001, request = this.asked.length - 1): void {
    this.asked[request]?.({ code, message: '' });
  }
}
