import type { Random } from '#engine/seams/random';
import { TestHost } from '#kit/testing/test-host';

/** A host that plays every video, and now and then says twice that it has closed. */
export class ReadyHost extends TestHost {
  private answered = 0;

  /** Some time later. */
  answer(random: Random): void {
    if (this.asked === this.answered) return;
    this.answered += 1;
    this.close();
    if (random() < 0.3) this.close();
  }
}
