/*
 * Measures a rendered effect or piece of music, and returns the numbers as one printable line with
 * a list of faults. Both checks first measure, then compare with fixed limits. An effect is judged
 * from its track and its recipe's `loop`; music also needs its score, which names the tune of each
 * section and says how far behind the beat a part may be.
 */
import type { Loop } from '../play/ensemble';
import { barsIn } from '../play/perform';
import { integrated, punch, shortTerm, truePeak } from '../signal/loudness';
import { toneShare } from '../signal/spectrum';
import { mono, peakOf, rate, type Stereo, type Track } from '../signal/track';
import type { Recipe } from '../write/recipe';
import type { Score } from '../write/score';
import { balance, phone } from './phone';
import { timing } from './timing';

/** What ears would say, measured. */
export interface Report {
  readonly line: string;
  /** Sounds with faults don't get into a game. */
  readonly faults: readonly string[];
}

const db = (value: number): string => value.toFixed(1);

export function checkEffect(name: string, track: Track, { loop }: Recipe): Report {
  const sound: Stereo = [track, track];
  const peak = peakOf(track);
  // The start is the first sample above 3 % of the peak. In a silent track none is found, and the
  // -1 counts as no delay.
  const first = track.findIndex((value) => Math.abs(value) > peak * 0.03) / rate;
  const lost = Math.max(0, punch(sound) - punch(phone(sound)));
  const top = truePeak(sound);
  const tone = toneShare(track);
  const faults: string[] = [];
  if (top > -2) faults.push(`peaks at ${db(top)} dB`);
  if (lost > 4) faults.push(`loses ${db(lost)} dB on a phone`);
  if (tone > 0.8) faults.push(`is a beep (${Math.round(tone * 100)} % in one tone)`);
  if (!loop && first > 0.012) faults.push(`starts ${Math.round(first * 1000)} ms late`);
  // A sound that begins or ends away from zero jumps there, which is heard as a click. Loops are
  // exempt, as their end runs on into their start.
  if (!loop && Math.max(Math.abs(track[0]!), Math.abs(track.at(-1)!)) > 0.002) faults.push('clicks at an end');
  const measures = [
    `${(track.length / rate).toFixed(2)} s`,
    `${db(punch(sound))} LUFS`,
    `peak ${db(top)}`,
    `phone -${db(lost)}`,
    `tone ${Math.round(tone * 100)} %`,
  ];
  return { line: `${name.padEnd(22)} ${measures.join('  ')}`, faults };
}

/** How far the tune must stand out on a phone: from its companions, and from the layer of tense moments. */
const CLEAR = { calm: 2.5, tense: 0.5 };

export function checkMusic(name: string, piece: Score, loop: Loop): Report {
  const { sound, tense } = loop;
  const one = mono(sound);
  const level = integrated([one, one]);
  // The tense layer is measured by itself, not mixed with the calm one; a piece without it adds
  // minus infinity, which never wins.
  const top = Math.max(truePeak(sound), tense ? truePeak(tense) : Number.NEGATIVE_INFINITY);
  const swell = shortTerm([one, one]) - level;
  const lost = level - integrated(phone([one, one]));
  const faults: string[] = [];
  if (top > -2) faults.push(`peaks at ${db(top)} dB`);
  if (lost > 3) faults.push(`loses ${db(lost)} dB on a phone`);
  if (swell > 4) faults.push(`swells ${db(swell)} dB above its average`);
  for (const { section, levels } of balance(loop)) {
    const { tune } = piece.sections[section]!;
    for (const [part, heard] of Object.entries(levels)) {
      // With the tune at -20 and a part at -22, `ahead` is 2: too little for a calm part, enough
      // for a tense one.
      const ahead = levels[tune]! - heard;
      const least = piece.tense?.includes(part) ? CLEAR.tense : CLEAR.calm;
      if (part !== tune && ahead < least) faults.push(`${section}: the tune is only ${db(ahead)} dB above ${part}`);
    }
  }
  // A section counts as often as the form repeats it, because `timing` divides the length of the
  // whole loop by these beats.
  const beats = piece.form.reduce((sum, section) => sum + barsIn(piece, section), 0) * piece.beatsPerBar;
  for (const [part, late] of Object.entries(timing(piece, loop, beats))) {
    const meant = Math.max(0, piece.parts[part]!.behind ?? 0);
    // Early is as bad as late: with `behind` at 20, anything from 8 to 32 ms passes.
    if (Math.abs(late - meant) > 12)
      faults.push(`${part} sounds ${late} ms from the beat: set \`late\` of its instrument, or \`behind\``);
  }
  const measures = [
    `${loop.seconds} s`,
    `${db(level)} LUFS, at most +${db(swell)}`,
    `peak ${db(top)}`,
    `phone -${db(lost)}`,
  ];
  return { line: `${name.padEnd(22)} ${measures.join('  ')}`, faults };
}
