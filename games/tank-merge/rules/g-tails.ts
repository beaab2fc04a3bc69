import { GameFPS } from './delayed-calls';
import { GPoolItem } from './g-pool';

const SHARE = 0.8;

/** The streak behind a fast shot: it grows, follows, and shrinks away where the shot has turned. */
export class GTails extends GPoolItem {
  x = 0;
  y = 0;
  rotation = 0;
  /** Its length. */
  height = 0;
  private dpX = 0;
  private dpY = 0;
  private dSpd = 0;
  /** Seconds that it still grows. */
  private delay = 0;
  private removeOnStop = false;

  SetRotation(rotation: number, speed: number, delay: number): void {
    this.rotation = rotation;
    this.dSpd = speed;
    this.delay = delay;
    this.height = 0;
    this.removeOnStop = false;
  }

  /** The point that it hangs from. */
  UpdateDestPos(x: number, y: number): void {
    this.dpX = x;
    this.dpY = y;
  }

  stop(): void {
    this.removeOnStop = true;
  }

  Update(): void {
    if (this.height === 0 && this.removeOnStop) {
      this.Release2Pool();
      return;
    }
    this.x = this.dpX;
    this.y = this.dpY;
    const step = GameFPS * this.dSpd * SHARE;
    if (!this.removeOnStop) this.height += step;
    if (this.delay > 0) this.delay -= GameFPS;
    else this.height = Math.max(0, this.height - step);
  }
}
