import { nameOf, split, toneOf } from './notes';

/** Semitones above the root. The bass has the root, so fuller chords leave it out. */
const kinds: Readonly<Record<string, readonly number[]>> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [4, 7, 10],
  m7: [3, 7, 10],
  maj7: [4, 7, 11],
  6: [4, 7, 9],
  m6: [3, 7, 9],
  dim: [0, 3, 6],
  dim7: [3, 6, 9],
  m7b5: [3, 6, 10],
  '7b9': [1, 4, 10],
  aug: [0, 4, 8],
  sus4: [0, 5, 7],
  sus2: [0, 2, 7],
  mM7: [3, 7, 11],
  9: [2, 4, 10],
  m9: [2, 3, 10],
  add9: [2, 4, 7],
  madd9: [2, 3, 7],
};

function tonesOf(chord: string): readonly number[] {
  const [, letter, sign, kind] = /^([A-G])([b#]?)([^/]*)$/.exec(chord) ?? [];
  const steps = kind === undefined ? undefined : kinds[kind];
  if (!letter || !steps) throw new Error(`no such chord: "${chord}"`);
  return steps.map((step) => (toneOf(letter, sign) + step + 12) % 12);
}

/** All tones of each chord, by bar: 0 is c. The teacher compares them with what is played. */
export function harmonies(chords: string): number[][][] {
  const withRoot = (chord: string): number[] => {
    const [, letter, sign] = /^([A-G])([b#]?)/.exec(chord)!;
    return [(toneOf(letter!, sign) + 12) % 12, ...tonesOf(chord)];
  };
  return chords.split('|').map((bar) => split(bar).map(withRoot));
}

type Voicing = readonly [low: number, middle: number, high: number];

/** The chord as three keys near `middle`, as close as can be to the chord before. */
function voice(chord: string, middle: number, last: Voicing): Voicing {
  const tones = tonesOf(chord);
  let best = last;
  let least = Number.POSITIVE_INFINITY;
  for (let low = middle - 10; low <= middle + 3; low++) {
    if (!tones.includes(low % 12)) continue;
    const [a, b, c] = tones.map((tone) => low + ((tone - (low % 12) + 12) % 12)).sort((x, y) => x - y);
    const keys: Voicing = [a!, b!, c!];
    const moved = keys.reduce((sum, key, i) => sum + Math.abs(key - last[i]!), 0);
    const cost = moved + Math.abs(keys[1] - middle) * 0.6;
    if (cost < least) [best, least] = [keys, cost];
  }
  return best;
}

/** Each bar's rhythm with its marks replaced, by what the chord of the moment has for them. */
function inRhythm(
  bars: readonly (readonly Readonly<Record<string, string>>[])[],
  rhythm: string,
  marks: RegExp,
): string {
  const patterns = rhythm.split('|').map(split);
  const written = bars.map((chords, n) => {
    const words = patterns[n % patterns.length]!;
    return words.map((word, i) => {
      const notes = chords[Math.floor((i / words.length) * chords.length)]!;
      return word.replace(marks, (mark) => notes[mark]!);
    });
  });
  return written.map((words) => words.join(' ')).join(' | ');
}

/**
 * Chords in a rhythm: comp('Gm | Cm D7', '. x . x', 67). In the rhythm, x is the whole chord, 1 2 3 its notes from the
 * bottom up, 4 the lowest an octave higher. The middle is the key around which the chords lie.
 */
export function comp(chords: string, rhythm: string, middle: number): string {
  let last: Voicing = [middle - 4, middle, middle + 4];
  const bars = chords.split('|').map((bar) =>
    split(bar).map((chord) => {
      last = voice(chord, middle, last);
      const [one, two, three] = last.map(nameOf);
      return { x: last.map(nameOf).join('+'), 1: one!, 2: two!, 3: three!, 4: nameOf(last[0] + 12) };
    }),
  );
  return inRhythm(bars, rhythm, /[x1-4]/g);
}

/** A bass in a rhythm: r is the root, R an octave higher, q the fifth. All roots lie in the octave above `lowest`. */
export function groove(chords: string, rhythm: string, lowest: number): string {
  const bars = chords.split('|').map((bar) =>
    split(bar).map((chord) => {
      const [root] = harmonies(chord)[0]![0]!;
      const key = lowest + ((root! - (lowest % 12) + 12) % 12);
      return { r: nameOf(key), R: nameOf(key + 12), q: nameOf(key + 7) };
    }),
  );
  return inRhythm(bars, rhythm, /[rRq]/g);
}
