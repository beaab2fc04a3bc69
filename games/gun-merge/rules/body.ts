import type { Point } from '../tables/records';

/** A point that moves. */
export class Place implements Point {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  put(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
}

/** Where something is on the map, how it is turned, and what it does there. The view shows it so. */
export class Body extends Place {
  /** Degrees. */
  angle = 0;
  /** Below 0 along x it is mirrored. */
  readonly scale: Place;
  /** The animation, by name or number, from so many ms on. It is another object each time that one begins. */
  clip: { readonly name: string | number; readonly loop: boolean; readonly from?: number } = { name: 0, loop: true };
  /** What its shadow follows on the ground; null for none. */
  shadow: Readonly<Point> | null = null;
  isSeen = true;

  constructor(x = 0, y = 0, size = 1) {
    super(x, y);
    this.scale = new Place(size, size);
  }

  resize(size: number): void {
    this.scale.put(size, size);
  }

  /** Begins an animation, unless it is the one that began last. */
  play(name: string | number, { loop = true, again = false, from = 0 } = {}): void {
    if (name !== this.clip.name || again) this.clip = { name, loop, from };
  }
}
