import { Container, type PointData, Rectangle } from 'pixi.js';
import { onTouch } from './touch';

/** Takes every touch around a hole; what lies below the hole can be pressed. Without a hole it takes all. */
export class Cover extends Container {
  readonly hole = new Rectangle();
  private round = false;

  constructor() {
    super({ label: 'cover' });
    this.hitArea = { contains: (x, y) => !this.isOpen(x, y) };
    onTouch(this, { press: (touch) => touch.stop(), tap: (touch) => touch.stop() });
  }

  /** Cuts the hole over a place given in the coordinates of another node. A round one only touches its sides. */
  open(from: Container, place: Rectangle, round = false): void {
    this.round = round;
    const a: PointData = this.toLocal({ x: place.x, y: place.y }, from);
    const b: PointData = this.toLocal({ x: place.right, y: place.bottom }, from);
    this.hole.x = Math.min(a.x, b.x);
    this.hole.y = Math.min(a.y, b.y);
    this.hole.width = Math.abs(a.x - b.x);
    this.hole.height = Math.abs(a.y - b.y);
  }

  close(): void {
    this.hole.width = this.hole.height = 0;
  }

  private isOpen(x: number, y: number): boolean {
    const { hole } = this;
    if (!hole.contains(x, y)) return false;
    return !this.round || Math.hypot((2 * (x - hole.x)) / hole.width - 1, (2 * (y - hole.y)) / hole.height - 1) <= 1;
  }
}
