/**
 * Reads a line of music such as "| d5' . [c#5 d5] bb5' | f#5 _ g5' . |".
 *
 * Bars stand between "|". The words of a bar share its time equally, so a bar can't be too long or too short.
 * [a b c] puts several words into the time of one.
 *   .   rest              _   holds the note before
 *   %   the bar before    a+b sounds together
 * After a note: ' short, ! accent, ? soft, ^ scooped from just below, ~ slid from the note before.
 */
export interface Note {
  /** Start, counted in beats from the first bar. */
  readonly beat: number;
  beats: number;
  /** Keys of a piano, 60 is the middle c. */
  readonly keys: readonly number[];
  readonly accent: -1 | 0 | 1;
  readonly short: boolean;
  readonly scoop: boolean;
  readonly slide: boolean;
}

/**
 * Drums: kick, snare (S another), rim, x clap, hat (p foot, H open), crash (C another), d ride, B its bell, toms (low
 * to high) l t m T, b tambourine, n cowbell, y shaker, w and W woodblocks, congas (j muted, J high, o low),
 * i and I agogo, z guiro.
 * In `orchestraKit` the keys 41 to 53 are timpani from f to f: H is b flat, c is c sharp.
 */
const drums: Readonly<Record<string, number>> = {
  k: 36,
  r: 37,
  s: 38,
  x: 39,
  S: 40,
  l: 41,
  h: 42,
  p: 44,
  t: 45,
  H: 46,
  m: 47,
  T: 48,
  c: 49,
  d: 51,
  B: 53,
  b: 54,
  n: 56,
  C: 57,
  j: 62,
  J: 63,
  o: 64,
  i: 68,
  I: 67,
  z: 73,
  w: 76,
  W: 77,
  y: 82,
};
/** Semitones above c. */
const letters: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const names = ['c', 'c#', 'd', 'eb', 'e', 'f', 'f#', 'g', 'ab', 'a', 'bb', 'b'];

/** The place in the octave of a letter with its sharp or flat, 0 for c. */
export const toneOf = (letter: string, sign: string | undefined): number =>
  letters[letter.toLowerCase()]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);

export function keyOf(word: string): number {
  const drum = drums[word];
  if (drum !== undefined) return drum;
  const [, letter, sign, octave] = /^([a-g])(#|b)?(\d)$/.exec(word) ?? [];
  if (!letter) throw new Error(`no such note: "${word}"`);
  return 12 + Number(octave) * 12 + toneOf(letter, sign);
}

export const nameOf = (key: number): string => `${names[key % 12]}${Math.floor(key / 12) - 1}`;

const barsOf = (line: string): string[] =>
  line
    .split('|')
    .map((bar) => bar.trim())
    .filter((bar) => bar !== '');

export interface ReadLine {
  readonly notes: readonly Note[];
  readonly bars: number;
}

export function readLine(line: string, beatsPerBar: number): ReadLine {
  const notes: Note[] = [];
  const bars = barsOf(line);
  let last: Note | undefined;
  let words: string[] = [];

  const place = (items: readonly string[], start: number, length: number): void => {
    const each = length / items.length;
    items.forEach((item, i) => {
      const beat = start + i * each;
      if (item.startsWith('[')) {
        place(split(item.slice(1, -1)), beat, each);
      } else if (item === '_') {
        if (last) last.beats += each;
      } else {
        last = item === '.' ? undefined : readNote(item, beat, each);
        if (last) notes.push(last);
      }
    });
  };
  bars.forEach((bar, i) => {
    if (bar !== '%') words = split(bar);
    place(words, i * beatsPerBar, beatsPerBar);
  });
  return { notes, bars: bars.length };
}

function readNote(word: string, beat: number, beats: number): Note {
  const [, keys, marks] = /^([^'!?^~]+)(['!?^~]*)$/.exec(word) ?? [];
  if (!keys || marks === undefined) throw new Error(`can't read "${word}"`);
  return {
    beat,
    beats,
    keys: keys.split('+').map(keyOf),
    accent: marks.includes('!') ? 1 : marks.includes('?') ? -1 : 0,
    short: marks.includes("'"),
    scoop: marks.includes('^'),
    slide: marks.includes('~'),
  };
}

/** Splits at spaces, keeping [groups] whole. */
export function split(text: string): string[] {
  const items: string[] = [];
  let depth = 0;
  for (const word of text.trim().split(/\s+/)) {
    if (depth > 0) items[items.length - 1] += ` ${word}`;
    else items.push(word);
    depth += word.split('[').length - word.split(']').length;
  }
  if (depth !== 0) throw new Error(`brackets don't match in "${text}"`);
  return items;
}
