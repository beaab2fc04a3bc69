import type { Loop } from '../play/ensemble';
import { gather } from '../play/perform';
import { rate } from '../signal/track';
import type { Score } from '../write/score';

/** How far each part sounds from where it is written, in milliseconds: late instruments drag. */
export function timing(piece: Score, loop: Loop, beats: number): Record<string, number> {
  const beat = loop.seconds / beats;
  const result: Record<string, number> = {};
  for (const [part, [left, right]] of Object.entries(loop.parts)) {
    const level = (i: number): number => Math.abs(left[i] ?? 0) + Math.abs(right[i] ?? 0);
    const found: number[] = [];
    const notes = gather(piece, part);
    notes.forEach((note, k) => {
      const before = notes[k - 1];
      const free = !before || before.beat + before.beats * (before.short ? 0.5 : 1) < note.beat - 0.4;
      const due = Math.round(note.beat * beat * rate);
      // Only notes on the beat and after a rest tell when they begin.
      if (!free || note.beat % 1 !== 0 || due < 0.06 * rate) return;
      let top = 0;
      for (let i = due - Math.round(0.03 * rate); i < due + 0.12 * rate; i++) top = Math.max(top, level(i));
      let i = due - Math.round(0.06 * rate);
      while (level(i) < top * 0.4) i++;
      found.push(((i - due) / rate) * 1000);
    });
    if (found.length > 3) result[part] = Math.round(found.sort((a, b) => a - b)[found.length >> 1]!);
  }
  return result;
}
