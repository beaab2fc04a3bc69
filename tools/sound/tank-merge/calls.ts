import { type Layer, levels, type Recipe, recipes, via } from '../kit/write/recipe';

const notes = { c: 262, d: 294, f: 349, g: 392, a: 440, C: 523, D: 587, F: 698 } as const;

/** One syllable: vowels that glide from a note up or down to the next, and stay there. */
interface Word {
  readonly says: string;
  readonly at: number;
  readonly from: keyof typeof notes;
  readonly to: keyof typeof notes;
  readonly hold?: number;
}

const word = ({ says, at, from, to, hold = 0.05 }: Word): Layer => ({
  voice: says,
  pitch: via([0, notes[from]], [0.07, notes[to]], [0.1 + hold, notes[to]], [0.25 + hold, notes[to] * 0.94]),
  growl: 0.12,
  breath: 0.12,
  size: 1.4,
  at,
  attack: 0.006,
  hold: 0.06 + hold,
  decay: 0.13,
});

/** A plant talks with its mouth full, and a toy piano plays the same notes. */
const call = (piano: string, ...words: readonly Word[]): Recipe => ({
  loud: levels.act,
  layers: [...words.map(word), { notes: piano, instrument: 'honkyTonk', tempo: 560, decay: 0.3, level: -9 }],
  room: [0.4, 0.15],
});

/** What plants call out in the lessons. */
export const calls = recipes({
  /** Hey, there! */
  varorerozshort1: call('f4 c5 . .', { says: 'ea', at: 0, from: 'f', to: 'C' }),
  /** Oh, that one! */
  varorerozshort2: call(
    'c5 . g4 c5',
    { says: 'ou', at: 0, from: 'C', to: 'g' },
    { says: 'ia', at: 0.25, from: 'g', to: 'C' },
  ),
  /** You and me: one! */
  varorerozlong1: call(
    'f4 . a4 . | c5 f5 . .',
    { says: 'u', at: 0, from: 'd', to: 'f' },
    { says: 'oi', at: 0.21, from: 'f', to: 'a' },
    { says: 'ua', at: 0.43, from: 'a', to: 'D', hold: 0.16 },
  ),
  /** Down here, please, where it is soft. */
  varorerozlong2: call(
    'c5 . a4 g4 | . f4 . .',
    { says: 'ia', at: 0, from: 'D', to: 'C' },
    { says: 'e', at: 0.22, from: 'a', to: 'a' },
    { says: 'o', at: 0.33, from: 'g', to: 'g' },
    { says: 'ou', at: 0.54, from: 'g', to: 'f', hold: 0.12 },
  ),
  /** Up, up, and up! */
  varorerozlong3: call(
    'f4 . g4 . | c5 . f5 .',
    { says: 'a', at: 0, from: 'd', to: 'f' },
    { says: 'a', at: 0.21, from: 'f', to: 'g' },
    { says: 'ai', at: 0.43, from: 'g', to: 'C' },
    { says: 'ia', at: 0.64, from: 'C', to: 'F', hold: 0.12 },
  ),
});
