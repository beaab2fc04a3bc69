import type { Point } from '../../tables/records';

/** Where an enemy is drawn: beside its own place, because others stand there too. */
export class DrawnPlace implements Point {
  readonly aside: Point = { x: 0, y: 0 };

  constructor(private readonly own: Readonly<Point>) {}

  get x(): number {
    return this.own.x + this.aside.x;
  }

  get y(): number {
    return this.own.y + this.aside.y;
  }
}
