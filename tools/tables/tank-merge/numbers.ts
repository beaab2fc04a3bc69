/** The number as it is written with so many digits. */
export const digits = (value: number, count: number): number => Number(value.toPrecision(count));

/** As exact as the file keeps large numbers. */
export const round15 = (value: number): number => digits(value, 15);

/** Rows by their number, counted from 1. */
export const byNumber = <T>(rows: readonly T[]): Record<string, T> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));

/** A curve through known points, even between them on a logarithmic scale. */
export function growing(points: readonly (readonly [at: number, value: number])[]): (at: number) => number {
  return (at) => {
    const known = points.find(([place]) => place === at);
    if (known) return known[1];
    const next = points.findIndex(([place]) => place > at);
    const [[from, low], [to, high]] = [points[next - 1]!, points[next]!];
    return low * (high / low) ** ((at - from) / (to - from));
  };
}
