/** A leap this long in one step is no drag: the finger was set down somewhere else. */
const LEAP = 200;

/** The finger that steers. What it does in a slow frame is shared out over the steps that the frame took. */
export class Finger {
  /** Where it is, and how much of its way the ball has gone along. */
  private x = 0;
  private followed = 0;
  private steps = 1;

  press(x: number): void {
    this.x = this.followed = x;
  }

  move(x: number, steps = 1): void {
    this.x = x;
    this.steps = Math.max(1, steps);
  }

  /** The stage pixels by which the finger drags the ball in this step. */
  take(): number {
    const way = (this.x - this.followed) / this.steps;
    this.steps = Math.max(1, this.steps - 1);
    if (Math.abs(way) < LEAP) {
      this.followed += way;
      return way;
    }
    this.rest();
    return 0;
  }

  /** Forgets the way that the ball has not gone along yet. */
  rest(): void {
    this.followed = this.x;
  }
}
