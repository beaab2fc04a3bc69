import { chance } from '../signal/chance';
import { gainOf } from '../signal/track';
import { instruments, type Place } from '../write/instruments';
import { type Note, readLine } from '../write/notes';
import type { Part, Score } from '../write/score';
import type { Played } from './bank';

/** A written note with the loudness of its section, in dB. */
type Written = Note & { readonly loud: number };

export const barsIn = (piece: Score, section: string): number =>
  Math.max(
    ...Object.values(piece.sections[section]!.lines).map((line) => readLine(line ?? '', piece.beatsPerBar).bars),
  );

/** The notes of one part through the whole form. */
export function gather(piece: Score, part: string): Written[] {
  let first = 0;
  return piece.form.flatMap((name) => {
    const { levels = {}, lines } = piece.sections[name]!;
    const loud = (levels.all ?? 0) + (levels[part] ?? 0);
    const { notes, bars } = readLine(lines[part] ?? '', piece.beatsPerBar);
    const all = barsIn(piece, name);
    if (bars !== 0 && bars !== all) throw new Error(`${name}: ${part} has ${bars} bars, the section ${all}`);
    const found = notes.map((note) => ({ ...note, beat: note.beat + first, loud }));
    first += all * piece.beatsPerBar;
    return found;
  });
}

/** Where a beat and a half is really played: swing holds the second half back. */
function swung(beat: number, swing: number): number {
  const within = beat % 1;
  if (within !== 0.25 && within !== 0.5 && within !== 0.75) return beat;
  return Math.floor(beat) + (within <= 0.5 ? within * 2 * swing : swing + (within - 0.5) * 2 * (1 - swing));
}

/** Strength by place in the bar: the first beat leads, what falls between beats is light. */
function stress(beat: number, beatsPerBar: number): number {
  if (beat % beatsPerBar === 0) return 9;
  if (beat % beatsPerBar === beatsPerBar / 2) return 5;
  return beat % 1 === 0 ? 0 : -9;
}

/** Gives written notes the small freedoms of a player, the same each time. `beat` is in seconds. */
export function perform(piece: Score, part: Part, notes: readonly Written[], beat: number, seed: string): Played[] {
  const random = chance(seed);
  const loose = (): number => (random() + random() + random() - 1.5) / 1.5;
  const { late = 0, drums = false }: Place =
    typeof part.instrument === 'string' ? instruments[part.instrument] : { program: 0 };
  const middle = notes.reduce((sum, { keys }) => sum + keys.at(-1)!, 0) / notes.length;
  let drift = 0;
  return notes.flatMap((note, n) => {
    const top = note.keys.at(-1)!;
    const onBeat = note.beat % 1 === 0;
    drift = drift * 0.8 + loose() * 0.0025;
    const time = swung(note.beat, piece.swing) * beat + drift + loose() * 0.002 + ((part.behind ?? 0) - late) / 1000;
    // Players lean into high notes.
    const lean = drums ? 0 : Math.max(-7, Math.min(7, (top - middle) * 0.7));
    const accent = note.accent * (note.accent > 0 ? 20 : 34);
    const velocity = (82 + stress(note.beat, piece.beatsPerBar) + lean + accent + loose() * 6) * gainOf(note.loud / 2);
    const seconds = note.beats * beat * (note.short ? 0.5 : drums ? 1 : 0.94);
    return note.keys.map((key, i) => {
      // Chords are strummed: down on the beat, up after it.
      const strum = note.keys.length > 2 ? (onBeat ? i : note.keys.length - 1 - i) * 0.007 : 0;
      return {
        time: time + strum,
        seconds,
        key: key + 12 * (part.octave ?? 0),
        velocity: velocity - i * 2,
        vibrato: part.vibrato,
        ...bendOf(note, notes[n - 1]),
      };
    });
  });
}

/** The way into a note, from just below or from the note before. */
export function bendOf(note: Note, before: Note | undefined): Pick<Played, 'bend' | 'glide'> {
  if (note.scoop) return { bend: -1.4, glide: 0.07 };
  if (!note.slide || !before) return {};
  return { bend: Math.max(-12, Math.min(12, before.keys[0]! - note.keys[0]!)), glide: 0.13 };
}
