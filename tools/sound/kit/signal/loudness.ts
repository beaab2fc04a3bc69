import { truePeakAt } from './dynamics';
import { filter } from './filter';
import { decibelsOf, rate, type Stereo, type Track } from './track';

/** Ears hear high tones better than low ones (the K curve of ITU-R BS.1770). */
const weigh = (track: Track): Track =>
  filter(filter(track.slice(), 'highShelf', 1682, Math.SQRT1_2, 4), 'high', 38.1, 0.5);

/** Loudness of each stretch of so many seconds, in LUFS. */
function windows(sound: Stereo, seconds: number): number[] {
  const left = weigh(sound[0]);
  const right = sound[1] === sound[0] ? left : weigh(sound[1]);
  const hop = Math.round(Math.min(0.1, seconds / 8) * rate);
  const size = Math.round(seconds * rate);
  const energy = new Float64Array(left.length + 1);
  for (let i = 0; i < left.length; i++) energy[i + 1] = energy[i]! + left[i]! ** 2 + right[i]! ** 2;
  const list: number[] = [];
  for (let i = 0; i === 0 || i + size <= left.length; i += hop) {
    const end = Math.min(left.length, i + size);
    list.push(-0.691 + 10 * Math.log10((energy[end]! - energy[i]!) / size + 1e-12));
  }
  return list;
}

const average = (list: readonly number[]): number =>
  10 * Math.log10(list.reduce((sum, value) => sum + 10 ** (value / 10), 0) / Math.max(1, list.length) + 1e-12);

/** Of a whole piece, quiet moments left out. */
export function integrated(sound: Stereo): number {
  const heard = windows(sound, 0.4).filter((value) => value > -70);
  const gate = average(heard) - 10;
  return average(heard.filter((value) => value > gate));
}

const loudest =
  (seconds: number) =>
  (sound: Stereo): number =>
    Math.max(...windows(sound, seconds));

/** How loud music gets. */
export const shortTerm = loudest(3);
/** About what the ear adds up: how loud a short effect seems. */
export const punch = loudest(0.2);
/** The strength of a blow. */
export const flash = loudest(0.025);

export function truePeak(sound: Stereo): number {
  let most = 0;
  for (const track of sound)
    for (let i = 0; i < track.length; i++)
      if (Math.abs(track[i]!) > most * 0.7) most = Math.max(most, truePeakAt(track, i));
  return decibelsOf(most);
}
