import type { Random } from '#engine/seams/random';

export interface Point {
  x: number;
  y: number;
}

/** Where the segments a-b and c-d cross. Touching with an end is no crossing. */
export function segmentsIntr(a: Point, b: Point, c: Point, d: Point): Point | false {
  const n1 = { x: b.y - a.y, y: a.x - b.x };
  const n2 = { x: d.y - c.y, y: c.x - d.x };
  const denominator = n1.x * n2.y - n1.y * n2.x;
  if (denominator === 0) return false;

  const along2 = n2.x * c.x + n2.y * c.y;
  const distA = n2.x * a.x + n2.y * a.y - along2;
  const distB = n2.x * b.x + n2.y * b.y - along2;
  if (distA * distB >= 0) return false;

  const along1 = n1.x * a.x + n1.y * a.y;
  const distC = n1.x * c.x + n1.y * c.y - along1;
  const distD = n1.x * d.x + n1.y * d.y - along1;
  if (distC * distD >= 0) return false;

  const part = distA / denominator;
  return { x: a.x + part * n1.y, y: a.y - part * n1.x };
}

/** Where the way from an outside point to the middle of a box enters the box. */
export function boxBorderPoint(p: Point, x: number, y: number, width: number, height: number): Point | false {
  const [right, bottom] = [x + width, y + height];
  if (p.x >= x && p.x <= right && p.y >= y && p.y <= bottom) return false;

  const middle = { x: x + width / 2, y: y + height / 2 };
  const edge = (x1: number, y1: number, x2: number, y2: number) =>
    segmentsIntr({ x: x1, y: y1 }, { x: x2, y: y2 }, p, middle);
  const top = () => edge(x, y, right, y);
  const foot = () => edge(x, bottom, right, bottom);
  const nearerEnd = () => (p.y < middle.y ? top() : foot());

  if (p.x < x) return edge(x, y, x, bottom) || nearerEnd();
  if (p.x > right) return edge(right, y, right, bottom) || nearerEnd();
  return p.y < y ? top() : foot();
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
