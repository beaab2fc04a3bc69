import type { Random } from '#engine/seams/random';
import type { EndOfVideo } from './test-host';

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

  /** Videos end, fail, end twice or long ago, and sometimes there are none. */
  answerSome(random: Random, end: EndOfVideo = (close) => close()): void {
    this.hasVideos = random() < 0.8;
    const request = this.asked.length - 1 - Math.floor(2 * random());
    const code = random() < 0.7 ? 10001 : 10010;
    end(() => this.answer(code, request));
    if (random() < 0.3) end(() => this.answer(10001, request));
  }

  /** Ends the last video, or an earlier one. */
  answer(code = 10001, request = this.asked.length - 1): void {
    this.asked[request]?.({ code, message: '' });
  }
}
