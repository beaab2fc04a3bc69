/** 1, 2, 3 and so on. */
export const levels = (count: number): number[] => Array.from({ length: count }, (_, index) => index + 1);

export const twoDigits = (value: number): number => Math.round(100 * value) / 100;

/** Its first values; then so many times the one before, up to each of these levels. */
export const growing = (first: readonly number[], ...steps: readonly (readonly [to: number, times: number])[]) => {
  const values = [...first];
  for (const [to, times] of steps) while (values.length < to) values.push(values.at(-1)! * times);
  return (level: number): number => values[level - 1]!;
};

/** Its first values; then, up to each of these levels, evenly from one value to another, in hundredths. */
export const sloping = (
  first: readonly number[],
  ...slopes: readonly (readonly [last: number, from: number, to: number])[]
) => {
  const values = [...first];
  for (const [last, from, to] of slopes) {
    const steps = last - values.length - 1;
    for (let step = 0; step <= steps; step++) values.push(twoDigits(from + ((to - from) * step) / Math.max(1, steps)));
  }
  return (level: number): number => values[level - 1]!;
};
