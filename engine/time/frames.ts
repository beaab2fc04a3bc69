import { CLOSE, STEP_MS } from './step';

/** After a hitch the game goes on from where it was; it never rushes to make up for more than this. */
const MOST_STEPS = 5;
/** Displays report 60 frames a second unevenly. Whatever is this close counts as one step, so that nothing judders. */
const CLOSE_MS = 2;

/** Shares real time out into equal steps. */
export class Frames {
  private saved = 0;

  /** How many steps the time since the last frame is worth. */
  take(ms: number): number {
    this.saved += Math.abs(ms - STEP_MS) < CLOSE_MS ? STEP_MS : ms;
    const steps = Math.floor(this.saved / STEP_MS + CLOSE);
    this.saved = Math.max(0, this.saved - steps * STEP_MS);
    return Math.min(steps, MOST_STEPS);
  }

  /** How far the time has gone from the last step to the next, from 0 to 1. */
  get way(): number {
    return Math.min(1, this.saved / STEP_MS);
  }

  /** The page was hidden: that time never happened. */
  skip(): void {
    this.saved = 0;
  }
}
