import { type Random, seeded } from '#engine/seams/random';
import type { Svg } from '../../kit/draw';

export type Place = readonly [x: number, y: number];

/** The corners of the walkable ground, clockwise, moved outwards. */
export function grown(corners: readonly Place[], by: number): Place[] {
  const outwards = (from: Place, to: Place): Place => {
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    const length = Math.hypot(dx, dy);
    return [dy / length, -dx / length];
  };
  return corners.map((corner, i) => {
    const before = outwards(corners.at(i - 1)!, corner);
    const after = outwards(corner, corners[(i + 1) % corners.length]!);
    const share = by / (1 + before[0] * after[0] + before[1] * after[1]);
    return [corner[0] + (before[0] + after[0]) * share, corner[1] + (before[1] + after[1]) * share];
  });
}

/** A way up the screen is seen shortened: things along it stand further apart. */
const SLANT = 0.62;

/** Things that stand along an outline, each `step` after the last; the lowest on the screen come last. */
export function along(corners: readonly Place[], step: number, draw: (x: number, y: number, i: number) => Svg): Svg {
  const places: Place[] = [];
  let left = 0;
  for (const [i, [x, y]] of corners.entries()) {
    const [toX, toY] = corners[(i + 1) % corners.length]!;
    const length = Math.hypot(toX - x, (toY - y) * SLANT);
    for (; left < length; left += step) {
      const way = left / length;
      places.push([x + (toX - x) * way, y + (toY - y) * way]);
    }
    left -= length;
  }
  return places
    .sort((a, b) => a[1] - b[1])
    .map(([x, y], i) => draw(x, y, i))
    .join('');
}

export function isInside([x, y]: Place, corners: readonly Place[]): boolean {
  let inside = false;
  for (const [i, [ax, ay]] of corners.entries()) {
    const [bx, by] = corners.at(i - 1)!;
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) inside = !inside;
  }
  return inside;
}

/** Things strewn over a box, except where `isFree` says no; the lowest on the screen come last. */
export function strewn(
  [x, y, w, h]: readonly [number, number, number, number],
  count: number,
  isFree: (place: Place) => boolean,
  draw: (x: number, y: number, random: Random, i: number) => Svg,
  seed = 3,
): Svg {
  const random = seeded(seed);
  return Array.from({ length: count }, (): Place => [x + random() * w, y + random() * h])
    .filter(isFree)
    .sort((a, b) => a[1] - b[1])
    .map(([left, top], i) => draw(left, top, random, i))
    .join('');
}
