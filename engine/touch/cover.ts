import { Container, type PointData, Rectangle } from 'pixi.js';
import { onTouch } from './touch';

/** Takes every touch around a hole; what lies below the hole can be pressed. Without a hole it takes all. */
export class Cover extends Container {
  readonly hole = new Rectangle();

  constructor() {
    super({ label: 'cover' });
    this.hitArea = { contains: (x, y) => !this.hole.contains(x, y) };
    onTouch(this, { press: (touch) => touch.stop(), tap: (touch) => touch.stop() });
  }

  /** Cuts the hole over a place given in the coordinates of another node. */
  open(from: Container, place: Rectangle): void {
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
}
