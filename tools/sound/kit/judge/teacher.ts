import { instruments } from '../write/instruments';
import { nameOf, readLine } from '../write/notes';
import type { Score } from '../write/score';

interface Heard {
  readonly part: string;
  readonly key: number;
  readonly from: number;
  readonly to: number;
  readonly beats: number;
}

/** The notes of a section whose pitch matters. */
function pitched(piece: Score, section: string): Heard[] {
  return Object.entries(piece.sections[section]!.lines).flatMap(([part, line]) => {
    const { instrument, octave = 0 } = piece.parts[part]!;
    if (typeof instrument !== 'string' || instruments[instrument].drums || instrument === 'woodblock') return [];
    return readLine(line ?? '', piece.beatsPerBar).notes.flatMap(({ keys, beat, beats, short }) =>
      keys.map((key) => ({ part, key: key + 12 * octave, from: beat, to: beat + beats * (short ? 0.5 : 1), beats })),
    );
  });
}

/** Reads a score as a strict teacher would, and lists what may sound wrong. */
export function correct(piece: Score): string[] {
  return [...new Set(piece.form)].flatMap((section) => correctSection(piece, section));
}

function correctSection(piece: Score, section: string): string[] {
  const remarks: string[] = [];
  const notes = pitched(piece, section);
  const { tune } = piece.sections[section]!;
  let before: { readonly top: number; readonly bass: number } | undefined;
  for (let beat = 0; beat < Math.max(...notes.map(({ to }) => to)); beat += 0.5) {
    const place = `${section} bar ${Math.floor(beat / piece.beatsPerBar) + 1} beat ${(beat % piece.beatsPerBar) + 1}`;
    const say = (text: string): number => remarks.push(`${place}: ${text}`);
    const sounding = notes.filter(({ from, to }) => from <= beat + 1e-6 && beat < to - 1e-6);
    for (const low of sounding)
      for (const high of sounding)
        if (low.part !== high.part && high.key > low.key && (high.key - low.key) % 12 === 1)
          say(`${low.part} ${nameOf(low.key)} rubs against ${high.part} ${nameOf(high.key)}`);
    if (beat % 1 !== 0) continue;

    const top = sounding.findLast(({ part }) => part === tune)?.key;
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
