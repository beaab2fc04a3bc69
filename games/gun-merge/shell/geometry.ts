import type { Random } from '#engine/seams/random';

export interface Point {
  x: number;
  y: number;
}

/** The squared distance between two points: enough to tell which is nearer. */
export const distanceSqr = (a: Readonly<Point>, b: Readonly<Point>): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

/** Above 0 on one side of the line through a and b, below 0 on the other. */
const sideOf = (a: Point, b: Point, p: Point): number => (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x);

/** Where the segments a-b and c-d cross. Touching with an end is no crossing. */
export function segmentsIntr(a: Point, b: Point, c: Point, d: Point): Point | false {
  const [fromA, fromB] = [sideOf(c, d, a), sideOf(c, d, b)];
  if (fromA * fromB >= 0 || sideOf(a, b, c) * sideOf(a, b, d) >= 0) return false;
  const way = fromA / (fromA - fromB);
  return { x: a.x + way * (b.x - a.x), y: a.y + way * (b.y - a.y) };
}

/** Where the way from an outside point to the middle of a box enters the box. */
export function boxBorderPoint(p: Point, x: number, y: number, width: number, height: number): Point | false {
  const [right, bottom] = [x + width, y + height];
  if (p.x >= x && p.x <= right && p.y >= y && p.y <= bottom) return false;
  const middle = { x: x + width / 2, y: y + height / 2 };
  const edge = (x1: number, y1: number, x2: number, y2: number) =>
    segmentsIntr({ x: x1, y: y1 }, { x: x2, y: y2 }, p, middle);
  const side = p.x < x ? x : right;
  const end = p.y < middle.y ? y : bottom;
  return edge(side, y, side, bottom) || edge(x, end, right, end);
}

/** Counts the edges to the right of the point: an odd number means inside. */
export function pointInPolygon(x: number, y: number, points: readonly Point[]): boolean {
  let inside = false;
  for (let i = 0; i < points.length; i++) {
    const a = points[i]!;
    const b = points[(i + 1) % points.length]!;
    if (a.y === b.y || y < Math.min(a.y, b.y) || y >= Math.max(a.y, b.y)) continue;
    if (((y - a.y) * (b.x - a.x)) / (b.y - a.y) + a.x > x) inside = !inside;
  }
  return inside;
}

/** Touching is no overlap. */
export function circleCrossRect(
  ox: number,
  oy: number,
  radius: number,
  x: number,
  y: number,
  width: number,
  height: number,
): boolean {
  const dx = Math.max(0, Math.abs(ox - (x + width / 2)) - width / 2);
  const dy = Math.max(0, Math.abs(oy - (y + height / 2)) - height / 2);
  return dx * dx + dy * dy < radius * radius;
}

export function getPointCircleRandom(random: Random, x: number, y: number, radius: number): Point {
  const angle = random() * 2 * Math.PI;
  return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
}
