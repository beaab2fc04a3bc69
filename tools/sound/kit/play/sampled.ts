import { peakOf, rate, type Track } from '../signal/track';
import { readLine } from '../write/notes';
import type { Notes } from '../write/recipe';
import { playNotes } from './bank';
import { bendOf } from './perform';

/** The melody of one take. */
export const lineOf = ({ notes }: Notes, take: number): string =>
  typeof notes === 'string' ? notes : notes[take % notes.length]!;

/** Seconds until the last written note ends. */
export const playingTime = (layer: Notes, take: number): number =>
  Math.max(...readLine(lineOf(layer, take), 4).notes.map((note) => note.beat + note.beats)) * (60 / layer.tempo);

/** How one take of an effect differs from its recipe. */
export interface Mood {
  readonly take: number;
  /** Factor on every pitch. */
  readonly tuning: number;
  /** Factor on times and filters. */
  readonly shape: number;
  readonly random: () => number;
}

/** A few notes for an effect. `tuning` plays the recording faster or slower, with its whole body. */
export async function playSampled(layer: Notes, length: number, { take, tuning, random }: Mood): Promise<Track> {
  const speed = 2 ** ((layer.shift ?? 0) / 12);
  const beat = (60 / layer.tempo) * speed;
  const played = readLine(lineOf(layer, take), 4).notes.flatMap((note, i, all) =>
    note.keys.map((key) => ({
      time: note.beat * beat + 0.01 + random() * 0.003,
      seconds: note.beats * beat * (note.short ? 0.5 : 0.95),
      key,
      velocity: 96 + note.accent * 22 + (random() - 0.5) * 8,
      vibrato: layer.vibrato,
      ...bendOf(note, all[i - 1]),
    })),
  );
  const raw = await playNotes(layer.instrument, played, length * speed + 0.1);

  // Some recordings begin with a little air: start where the first note is heard.
  const due = Math.round(Math.min(...played.map(({ time }) => time)) * rate);
  const least = peakOf(raw) * 0.05;
  let heard = due;
  while (heard < raw.length && Math.abs(raw[heard]!) < least) heard++;
  const skip = Math.min(heard - due, 0.05 * rate) + 0.008 * rate;
  return new Float32Array(Math.ceil(length * rate)).map((_, i) => valueAt(raw, i * speed * tuning + skip));
}

/** The value between two samples. */
export function valueAt(track: Track, place: number): number {
  const i = Math.floor(place);
  const here = track[i] ?? 0;
  return here + ((track[i + 1] ?? 0) - here) * (place - i);
}
