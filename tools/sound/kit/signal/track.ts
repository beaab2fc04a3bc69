/** Samples a second of everything that the kit renders. */
export const rate = 44100;

/** One channel of sound. */
export type Track = Float32Array;
/** A left and a right channel. */
export type Stereo = readonly [Track, Track];

export const gainOf = (decibels: number): number => 10 ** (decibels / 20);
export const decibelsOf = (gain: number): number => 20 * Math.log10(Math.max(gain, 1e-9));

export const both = (sound: Stereo, change: (track: Track) => Track): Stereo => [change(sound[0]), change(sound[1])];

export function peakOf(track: Track): number {
  let most = 0;
  for (const value of track) most = Math.max(most, Math.abs(value));
  return most;
}

export const scale = (track: Track, gain: number): Track => track.map((value) => value * gain);

export function mixInto(target: Track, track: Track, gain = 1, offset = 0): void {
  const end = Math.min(track.length, target.length - offset);
  for (let i = Math.max(0, -offset); i < end; i++) target[i + offset]! += track[i]! * gain;
}

/** What a speaker plays that has only one side. */
export const mono = ([left, right]: Stereo): Track => left.map((value, i) => (value + right[i]!) / 2);
