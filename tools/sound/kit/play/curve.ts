import type { Curve } from '../write/recipe';

type Glide = Extract<Curve, readonly [number, number]>;

const isGlide = (curve: Exclude<Curve, number>): curve is Glide => typeof curve[0] === 'number';

/** The value of a curve at each second; it glides in equal ratios, as ears hear them. */
export function follow(curve: Curve, length: number): (second: number) => number {
  if (typeof curve === 'number') return () => curve;
  const points = isGlide(curve)
    ? ([
        [0, curve[0]],
        [length, curve[1]],
      ] as const)
    : curve;
  return (second) => {
    const next = points.findIndex(([time]) => time > second);
    if (next === 0) return points[0]![1];
    if (next < 0) return points.at(-1)![1];
    const [from, a] = points[next - 1]!;
    const [to, b] = points[next]!;
    const way = (second - from) / (to - from);
    return a > 0 && b > 0 ? a * (b / a) ** way : a + (b - a) * way;
  };
}

/** The same curve with every value multiplied. */
export function scaled(curve: Curve, by: number): Curve {
  if (typeof curve === 'number') return curve * by;
  if (isGlide(curve)) return [curve[0] * by, curve[1] * by];
  return curve.map(([second, value]) => [second, value * by] as const);
}
