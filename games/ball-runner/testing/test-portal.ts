import type { Portal, PortalAdResult } from '../platform/portal';

/** Plays every video for as long as a test wants. */
export class TestPortal implements Portal {
  can = true;
  /** Requests, oldest first. */
  readonly asked: ((result: PortalAdResult) => void)[] = [];
  /** How often the game has told the end of a run. */
  ends = 0;

  canPlayAd(): boolean {
    return this.can;
  }

  playAd(callback: (result: PortalAdResult) => void): void {
    this.asked.push(callback);
    callback({ code: 10000, message: '' });
  }

  showScreen(): void {
    this.ends += 1;
  }

  /** The end of the last video, or of an earlier one. */
  answer(code = 10001, request = this.asked.length - 1): void {
    this.asked[request]?.({ code, message: '' });
  }
}
