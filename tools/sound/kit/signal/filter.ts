import { rate, type Track } from './track';

/** `low` and `high` let the low or the high part pass, `band` a strip; `peak` and `highShelf` raise or lower one. */
export type FilterKind = 'low' | 'high' | 'band' | 'peak' | 'highShelf';

type Coefficients = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function coefficients(kind: FilterKind, hertz: number, q: number, boost: number): Coefficients {
  const w = (2 * Math.PI * Math.min(Math.max(hertz, 10), rate * 0.45)) / rate;
  const cos = Math.cos(w);
  const alpha = Math.sin(w) / (2 * q);
  const A = 10 ** (boost / 40);
  const s = 2 * Math.sqrt(A) * alpha;
  const over = (b0: number, b1: number, b2: number, a0: number, a1: number, a2: number): Coefficients => [
    b0 / a0,
    b1 / a0,
    b2 / a0,
    a1 / a0,
    a2 / a0,
  ];
  switch (kind) {
    case 'low':
      return over((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    case 'high':
      return over((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    case 'band':
      return over(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    case 'peak':
      return over(1 + alpha * A, -2 * cos, 1 - alpha * A, 1 + alpha / A, -2 * cos, 1 - alpha / A);
    case 'highShelf':
      return over(
        A * (A + 1 + (A - 1) * cos + s),
        -2 * A * (A - 1 + (A + 1) * cos),
        A * (A + 1 + (A - 1) * cos - s),
        A + 1 - (A - 1) * cos + s,
        2 * (A - 1 - (A + 1) * cos),
        A + 1 - (A - 1) * cos - s,
      );
  }
}

/** Samples between two looks at a moving cutoff. */
const STRIDE = 16;

/** A second-order filter, in place. The cutoff may move: give it as a function of the sample's number. */
export function filter(
  track: Track,
  kind: FilterKind,
  cutoff: number | ((sample: number) => number),
  q = Math.SQRT1_2,
  boost = 0,
): Track {
  const moving = typeof cutoff === 'function' ? cutoff : undefined;
  let [b0, b1, b2, a1, a2] = coefficients(kind, typeof cutoff === 'number' ? cutoff : cutoff(0), q, boost);
  let s1 = 0;
  let s2 = 0;
  for (let from = 0; from < track.length; from += STRIDE) {
    if (moving) [b0, b1, b2, a1, a2] = coefficients(kind, moving(from), q, boost);
    const until = Math.min(track.length, from + STRIDE);
    for (let i = from; i < until; i++) {
      const x = track[i]!;
      const y = b0 * x + s1;
      s1 = b1 * x - a1 * y + s2;
      s2 = b2 * x - a2 * y;
      track[i] = y;
    }
    // Numbers that fade get tiny, and tiny numbers are slow.
    if (Math.abs(s1) < 1e-15) s1 = s2 = 0;
  }
  return track;
}
