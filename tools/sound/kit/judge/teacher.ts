import { harmonies } from '../write/chords';
import { instruments } from '../write/instruments';
import { nameOf, readLine } from '../write/notes';
import type { Score, Section } from '../write/score';

interface Heard {
  readonly part: string;
  readonly key: number;
  readonly from: number;
  readonly to: number;
  readonly beats: number;
}

/** Reads a score as a strict teacher would, and lists what may sound wrong. Much of it is spice; decide yourself. */
export const correct = (piece: Score): string[] =>
  [...new Set(piece.form)].flatMap((name) => {
    const section = piece.sections[name]!;
    const notes = pitched(piece, section);
    const remarks = [...foreign(section, notes, piece.beatsPerBar), ...together(section, notes)];
    return remarks.map(({ beat, text }) => {
      const bar = Math.floor(beat / piece.beatsPerBar) + 1;
      return `${name} bar ${bar} beat ${(beat % piece.beatsPerBar) + 1}: ${text}`;
    });
  });

interface Remark {
  readonly beat: number;
  readonly text: string;
}

/** The notes of a section whose pitch matters. */
function pitched({ parts, beatsPerBar }: Score, { lines }: Section): Heard[] {
  return Object.entries(lines).flatMap(([part, line]) => {
    const { instrument, octave = 0 } = parts[part]!;
    if (typeof instrument !== 'string' || instruments[instrument].drums || instrument === 'woodblock') return [];
    return readLine(line ?? '', beatsPerBar).notes.flatMap(({ keys, beat, beats, short }) =>
      keys.map((key) => ({ part, key: key + 12 * octave, from: beat, to: beat + beats * (short ? 0.5 : 1), beats })),
    );
  });
}

/** Ninth, fifth and sixth, in semitones above the root. */
const colours = [2, 7, 9];

/** Notes on the beat that don't belong to the harmony, nor to the colours that it bears. */
function foreign({ chords }: Section, notes: readonly Heard[], beatsPerBar: number): Remark[] {
  if (!chords) return [];
  const bars = harmonies(chords);
  return notes.flatMap(({ part, key, from, beats }) => {
    const bar = bars[Math.floor(from / beatsPerBar)];
    if (!bar || from % 1 !== 0 || beats < 1) return [];
    const chord = bar[Math.floor(((from % beatsPerBar) / beatsPerBar) * bar.length)]!;
    const [root = 0] = chord;
    const colour = (key - root + 120) % 12;
    const fits = chord.includes(key % 12) || colours.includes(colour);
    return fits ? [] : [{ beat: from, text: `${part} plays ${nameOf(key)}, ${colour} semitones above the root` }];
  });
}

/** What parts do to each other: rubs, a covered tune, parallels. */
function together({ tune }: Section, notes: readonly Heard[]): Remark[] {
  const remarks: Remark[] = [];
  /** What was said half a beat ago needn't be said again. */
  const said = new Map<string, number>();
  let before: { readonly top: number; readonly bass: number } | undefined;
  for (let beat = 0; beat < Math.max(...notes.map(({ to }) => to)); beat += 0.5) {
    const say = (text: string): void => {
      if (beat - (said.get(text) ?? -9) > 1) remarks.push({ beat, text });
      said.set(text, beat);
    };
    const sounding = notes.filter(({ from, to }) => from <= beat + 1e-6 && beat < to - 1e-6);
    for (const low of sounding)
      for (const high of sounding)
        if (low.part !== high.part && high.key > low.key && (high.key - low.key) % 12 === 1)
          say(`${low.part} ${nameOf(low.key)} rubs against ${high.part} ${nameOf(high.key)}`);
    if (beat % 1 !== 0) continue;

    const top = sounding.filter(({ part }) => part === tune).at(-1)?.key;
    const bass = sounding.find(({ part }) => part === 'bass')?.key;
    if (top === undefined) continue;
    for (const { part, key, beats } of sounding)
      if (part !== tune && beats >= 2 && key > top && key < top + 12)
        say(`${part} holds ${nameOf(key)} above the tune's ${nameOf(top)}`);
    if (bass === undefined) continue;
    const gap = (top - bass) % 12;
    const parallel = before && (before.top - before.bass) % 12 === gap && (top - before.top) * (bass - before.bass) > 0;
    if (parallel && (gap === 0 || gap === 7)) say(`tune and bass move in parallel ${gap ? 'fifths' : 'octaves'}`);
    before = { top, bass };
  }
  return remarks;
}
