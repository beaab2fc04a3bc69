import type { Point } from '../tables/records';

/** Where something is on the map, how it is turned, and what it does there. The view shows it so. */
export class Body implements Point {
  /** Degrees. */
  angle = 0;
  /** Below 0 along x it is mirrored. */
  readonly scale: Point;
  /** The animation, by name or number. It is another object each time that one begins. */
  clip: { readonly name: string | number; readonly loop: boolean } = { name: 0, loop: true };
  /** What its shadow follows on the ground; null for none. */
  shadow: Readonly<Point> | null = null;
  isSeen = true;

  constructor(
    public x = 0,
    public y = 0,
    size = 1,
  ) {
    this.scale = { x: size, y: size };
  }

  put(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  resize(size: number): void {
    this.scale.x = size;
    this.scale.y = size;
  }

  /** Begins an animation, unless it is the one that began last. */
  play(name: string | number, { loop = true, again = false } = {}): void {
    if (name !== this.clip.name || again) this.clip = { name, loop };
  }
}
