import { STEP_MS } from '../time/step';

/** Pixels of the canvas to one of the page. Eyes see no more, and every device can draw the fewer. */
const MOST = 3;
const FEWER = 2;

/** Frames that are looked at together, and how many late ones among them are more than a hitch. */
const TOGETHER = 120;
const TOO_MANY = 40;
/** Screens are a little uneven, but a frame that misses its turn takes the time of two. */
const LATE_MS = 1.5 * STEP_MS;

/**
 * How finely a page is drawn: as its screen shows it, and once frames keep coming late, at 2 for good. Going back would
 * only make them late again.
 */
export class Sharpness {
  private seen = 0;
  private late = 0;

  constructor(private most = MOST) {}

  get now(): number {
    return Math.min(this.most, window.devicePixelRatio || 1);
  }

  /** Hears how long a frame has taken. Says whether the page must be drawn less finely from now on. */
  tooFine(ms: number): boolean {
    if (this.now <= FEWER) return false;
    this.seen += 1;
    if (ms > LATE_MS) this.late += 1;
    if (this.late === TOO_MANY) this.most = FEWER;
    if (this.seen === TOGETHER) this.seen = this.late = 0;
    return this.most === FEWER;
  }
}
