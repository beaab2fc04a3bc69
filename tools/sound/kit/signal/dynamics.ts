import { decibelsOf, gainOf, peakOf, rate, type Stereo, type Track } from './track';

/** Rounds off peaks and adds overtones: 0 leaves the sound alone, 1 is rough. */
export function saturate(track: Track, amount: number): Track {
  const top = peakOf(track) || 1;
  const push = 1 + amount * 5;
  return track.map((value) => (Math.tanh((value / top) * push) / push) * top);
}

/** Evens out loud and quiet moments. */
export function compress([left, right]: Stereo, threshold: number, ratio: number): Stereo {
  const rise = Math.exp(-1 / (0.012 * rate));
  const fall = Math.exp(-1 / (0.18 * rate));
  const out: Stereo = [new Float32Array(left.length), new Float32Array(left.length)];
  let level = -90;
  for (let i = 0; i < left.length; i++) {
    const now = decibelsOf(Math.max(Math.abs(left[i]!), Math.abs(right[i]!)));
    level = now + (level - now) * (now > level ? rise : fall);
    const over = level - threshold;
    const soft = over <= -3 ? 0 : over >= 3 ? over : (over + 3) ** 2 / 12;
    const gain = gainOf(-soft * (1 - 1 / ratio));
    out[0][i] = left[i]! * gain;
    out[1][i] = right[i]! * gain;
  }
  return out;
}

const TAPS = 12;
/** Weights that find the value a quarter, a half and three quarters of the way to the next sample. */
const between = [1, 2, 3].map((quarter) =>
  Array.from({ length: TAPS }, (_, k) => {
    const x = k - (TAPS / 2 - 1) - quarter / 4;
    const window = Math.max(0, 0.5 + 0.5 * Math.cos((Math.PI * x) / (TAPS / 2 + 0.5)));
    return (Math.sin(Math.PI * x) / (Math.PI * x)) * window;
  }),
);

/** The highest level around a sample, also between samples, where a speaker will reach it. */
export function truePeakAt(track: Track, i: number): number {
  let most = Math.abs(track[i]!);
  for (const weights of between) {
    let sum = 0;
    for (let k = 0; k < TAPS; k++) sum += (track[i + k - 5] ?? 0) * weights[k]!;
    most = Math.max(most, Math.abs(sum));
  }
  return most;
}

/** Keeps true peaks under the ceiling (in dB), turning down a little ahead of each. */
export function limit([left, right]: Stereo, ceiling: number, release = 0.08): Stereo {
  const top = gainOf(ceiling);
  const length = left.length;
  const ahead = Math.round(0.003 * rate);
  const need = new Float32Array(length);
  for (let i = 0; i < length; i++) {
    const near = Math.max(Math.abs(left[i]!), Math.abs(right[i]!));
    const peak = near < top * 0.6 ? near : Math.max(truePeakAt(left, i), truePeakAt(right, i));
    need[i] = peak > top ? top / peak : 1;
  }
  const gain = lowestAround(need, ahead);
  const fall = Math.exp(-1 / (release * rate));
  let held = 1;
  for (let i = 0; i < length; i++) gain[i] = held = Math.min(gain[i]!, 1 - (1 - held) * fall);

  // The average over the same reach: no step in the gain, so no click.
  const sums = new Float64Array(length + 1);
  for (let i = 0; i < length; i++) sums[i + 1] = sums[i]! + gain[i]!;
  const out: Stereo = [new Float32Array(length), new Float32Array(length)];
  for (let i = 0; i < length; i++) {
    const from = Math.max(0, i - ahead);
    const to = Math.min(length, i + ahead);
    const smooth = (sums[to]! - sums[from]!) / (to - from);
    out[0][i] = left[i]! * smooth;
    out[1][i] = right[i]! * smooth;
  }
  return out;
}

/** For each sample the least value within reach on either side. */
function lowestAround(values: Track, reach: number): Track {
  const lowest = new Float32Array(values.length).fill(1);
  const waiting: number[] = [];
  for (let i = 0, head = 0; i < values.length + reach; i++) {
    if (i < values.length) {
      while (waiting.length > head && values[waiting.at(-1)!]! >= values[i]!) waiting.pop();
      waiting.push(i);
    }
    if (waiting[head]! < i - 2 * reach) head++;
    if (i >= reach) lowest[i - reach] = values[waiting[head]!]!;
  }
  return lowest;
}
