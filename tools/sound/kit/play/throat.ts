import { filter } from '../signal/filter';
import { mixInto, rate, type Track } from '../signal/track';
import type { Voice } from '../write/recipe';
import { follow } from './curve';

/** The three resonances of a mouth that says a vowel, in hertz. */
const vowels: Readonly<Record<string, readonly [number, number, number]>> = {
  a: [730, 1090, 2440],
  o: [500, 840, 2410],
  u: [330, 780, 2240],
  e: [530, 1840, 2480],
  i: [280, 2250, 2900],
  r: [490, 1350, 1690],
};
/** How narrow and how strong each resonance is. */
const resonances = [
  [6, 1],
  [8, 1],
  [9, 0.3],
] as const;

export function speak(
  { voice, pitch, growl = 0.5, breath = 0.15, size = 1 }: Voice,
  length: number,
  random: () => number,
): Track {
  const source = new Float32Array(Math.ceil(length * rate));
  const pitchAt = follow(pitch, length);
  let phase = 0;
  let wobble = 0;
  let odd = false;
  let strength = 1;
  for (let i = 0; i < source.length; i++) {
    wobble = wobble * 0.9995 + (random() - 0.5) * 0.0016 * (1 + 3 * growl);
    phase += (pitchAt(i / rate) * (1 + wobble)) / rate;
    if (phase >= 1) {
      phase -= 1;
      odd = !odd;
      // Every second push of air is weaker, and each differs: that makes a voice rough.
      strength = 1 - growl * (0.35 * random() + (odd ? 0 : 0.4));
    }
    const open = phase < 0.6 ? Math.sin((Math.PI * phase) / 0.6) ** 2 * (phase < 0.45 ? 1 : 1.4) : 0;
    source[i] = (open - 0.3) * strength + breath * (random() * 2 - 1) * (0.3 + open);
  }
  // A rough throat is a dark one. With bright overtones it would buzz like a comb and paper.
  const push = filter(filter(source, 'high', 260), 'highShelf', 900, Math.SQRT1_2, 8 - 6 * growl);

  const out = new Float32Array(push.length);
  const spoken = [...voice].map((letter) => vowels[letter]!);
  resonances.forEach(([narrow, level], n) => {
    const path = spoken.map(
      (vowel, i) => [(i / Math.max(1, spoken.length - 1)) * length * 0.85, vowel[n]! * size] as const,
    );
    const at = follow(path, length);
    mixInto(
      out,
      filter(push.slice(), 'band', (i) => at(i / rate), narrow),
      n === 2 ? level * (1 - growl) : level,
    );
  });
  return out;
}
