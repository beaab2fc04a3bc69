/*
 * Judges how far a track is one beep. `toneShare` gets the energy per frequency from `spectrum`,
 * which cuts the track into overlapping blocks, fades each at its ends, runs it through
 * `transform` and adds up the squares. The strongest narrow strip is then divided by the whole.
 */
import type { Track } from './track';

const SIZE = 4096;

/** A fast Fourier transform, in place. */
function transform(re: Float64Array, im: Float64Array): void {
  const n = re.length;
  // Puts the values in bit-reversed order, which the in-place butterflies below need; the length
  // must be a power of two.
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j]!, re[i]!];
      [im[i], im[j]] = [im[j]!, im[i]!];
    }
  }
  for (let length = 2; length <= n; length <<= 1) {
    const angle = (-2 * Math.PI) / length;
    for (let i = 0; i < n; i += length)
      for (let k = 0; k < length / 2; k++) {
        const cos = Math.cos(angle * k);
        const sin = Math.sin(angle * k);
        const a = i + k;
        const b = a + length / 2;
        const x = re[b]! * cos - im[b]! * sin;
        const y = re[b]! * sin + im[b]! * cos;
        re[b] = re[a]! - x;
        im[b] = im[a]! - y;
        re[a]! += x;
        im[a]! += y;
      }
  }
}

/** The energy at each frequency, over the whole sound. */
function spectrum(track: Track): Float64Array {
  const total = new Float64Array(SIZE / 2);
  // Starting half a block early gives the first samples full weight too: overlapping fades add up
  // to 1.
  for (let from = -SIZE / 2; from < track.length; from += SIZE / 2) {
    const re = new Float64Array(SIZE);
    for (let i = 0; i < SIZE; i++) re[i] = (track[from + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / SIZE));
    const im = new Float64Array(SIZE);
    transform(re, im);
    for (let i = 0; i < SIZE / 2; i++) total[i]! += re[i]! ** 2 + im[i]! ** 2;
  }
  return total;
}

const sumOf = (values: Float64Array): number => values.reduce((sum, value) => sum + value, 0);

/** How much of the sound sits in one narrow tone: near 1 it is a beep. */
export function toneShare(track: Track): number {
  const energy = spectrum(track);
  let most = 0;
  for (let i = 3; i < energy.length - 3; i++) {
    // The strip widens with pitch: bin 100 takes 97 to 103, while low bins keep at least two
    // neighbours a side.
    const reach = Math.max(2, Math.round(i * 0.03));
    most = Math.max(most, sumOf(energy.subarray(i - reach, i + reach + 1)));
  }
  return most / sumOf(energy);
}
