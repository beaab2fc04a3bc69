import { rate, type Stereo, type Track } from './track';

/** Smears a click into many, so that a room doesn't rattle. */
function diffuse(track: Track, sizes: readonly number[]): Track {
  let out = track;
  for (const size of sizes) {
    const input = out;
    const line = new Float32Array(size);
    out = new Float32Array(track.length);
    for (let i = 0, at = 0; i < out.length; i++) {
      const late = line[at]!;
      line[at] = input[i]! + 0.62 * late;
      out[i] = late - 0.62 * line[at]!;
      if (++at === size) at = 0;
    }
  }
  return out;
}

/** Lengths of the delay lines, in samples. They share no factor, or the room would hum. */
const LINES = [1031, 1327, 1523, 1871, 2053, 2311, 2647, 2903] as const;
/** Walls swallow what is above this. */
const BRIGHT = 5000;

/** A small room: eight delay lines that feed each other. `seconds` is the time to fade by 60 dB. */
export function reverb(sound: Stereo, seconds: number): Stereo {
  const left = diffuse(sound[0], [142, 379, 107, 277]);
  const right = diffuse(sound[1], [151, 367, 113, 263]);
  const lines = LINES.map((size) => new Float32Array(size));
  const decay = LINES.map((size) => 10 ** ((-3 * size) / rate / seconds));
  const damp = 1 - Math.exp((-2 * Math.PI * BRIGHT) / rate);
  const tap = new Float32Array(8);
  const at = new Int32Array(8);
  const out: Stereo = [new Float32Array(left.length), new Float32Array(left.length)];
  for (let i = 0; i < left.length; i++) {
    let sum = 0;
    for (let n = 0; n < 8; n++) {
      tap[n]! += damp * (lines[n]![at[n]!]! - tap[n]!);
      sum += tap[n]!;
    }
    for (let n = 0; n < 8; n++) {
      lines[n]![at[n]!] = (n % 2 ? right[i]! : left[i]!) + decay[n]! * (tap[n]! - sum / 4);
      at[n] = (at[n]! + 1) % LINES[n]!;
    }
    out[0][i] = (tap[0]! - tap[2]! + tap[4]! - tap[6]!) / 2;
    out[1][i] = (tap[1]! - tap[3]! + tap[5]! - tap[7]!) / 2;
  }
  return out;
}
