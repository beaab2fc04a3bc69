import type { Point } from '../shell/point';

/** One that pages show, until it is taken. */
interface Waiting<T> {
  what?: T;
  /** How many times it was paid already. */
  taken: number;
}

/**
 * Something that waits for the player: plain, or several times as large for a video. A video that ends after the plain
 * one was taken brings the rest. Nothing is paid twice.
 */
export class Prize<T> {
  private waiting: Waiting<T> = { taken: 0 };

  constructor(
    /** Takes it from where it lies. */
    private readonly draw: () => T,
    private readonly pay: (what: T, times: number, from: Point) => void,
  ) {}

  /** For a page that shows it. All pages that show the same share it. What comes back was paid now, so many times. */
  offer(): (times: number, from: Point) => readonly [what: T, times: number] | undefined {
    const { waiting } = this;
    return (times, from) => {
      if (waiting === this.waiting) {
        this.waiting = { taken: 0 };
        waiting.what = this.draw();
      }
      const due = times - waiting.taken;
      if (due <= 0) return undefined;
      this.pay(waiting.what!, due, from);
      waiting.taken = times;
      return [waiting.what!, due];
    };
  }
}
