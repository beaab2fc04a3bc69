/*
 * Tells whether two line segments cross or touch, from their bounding boxes and the signs of cross
 * products.
 */
import type { Point } from '../shell/point';

const NOTHING = 0.00001;

const sign = (value: number): number => (value < -NOTHING ? -1 : value > NOTHING ? 1 : 0);

const cross = (a: Point, b: Point, c: Point, d: Point): number => (b.x - a.x) * (d.y - c.y) - (b.y - a.y) * (d.x - c.x);

/** Whether two lines meet; touching counts. */
export function IsLineMeet(p1: Point, p2: Point, q1: Point, q2: Point): boolean {
  // The boxes must overlap too: segments on one straight line give cross products of 0 even when
  // they lie apart.
  return (
    Math.max(Math.min(p1.x, p2.x), Math.min(q1.x, q2.x)) <= Math.min(Math.max(p1.x, p2.x), Math.max(q1.x, q2.x)) &&
    Math.max(Math.min(p1.y, p2.y), Math.min(q1.y, q2.y)) <= Math.min(Math.max(p1.y, p2.y), Math.max(q1.y, q2.y)) &&
    sign(cross(q1, p2, q1, q2) * cross(q1, q2, q1, p1)) >= 0 &&
    sign(cross(p1, q2, p1, p2) * cross(p1, p2, p1, q1)) >= 0
  );
}
