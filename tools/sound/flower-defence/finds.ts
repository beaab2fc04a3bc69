import { band, type Layer, levels, recipes, via } from '../kit/write/recipe';
import { disc, glitter, rush, snap, thump } from '../shared/layers';

/** Paper that gives way. */
const tear = (at: number, level: number): Layer => ({
  noise: 'crackle',
  grains: via([0, 500], [0.08, 2200], [0.2, 300]),
  at,
  attack: 0.004,
  hold: 0.06,
  decay: 0.16,
  level,
  filters: [band([2200, 4600], 0.9)],
});

/** What opens, what is found, and what the purse can't pay. Notes are those of the music, D major. */
export const finds = recipes({
  /** A drawer of the shed. */
  CLICK2: {
    loud: levels.act - 4,
    takes: 3,
    vary: { pitch: 0.5, shape: 0.08 },
    layers: [
      { noise: 'pink', attack: 0.001, decay: 0.06, filters: [band([500, 1200], 1)], drive: 1 },
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -14, at: 0.02, decay: 0.07, level: -1 },
      snap(-9, 3200, 0.02),
    ],
  },
  /** The purse is turned upside down: one button falls out. */
  ERROR: {
    loud: levels.act - 2,
    takes: 2,
    vary: { shape: 0.06 },
    layers: [
      { notes: ["f#4' . d4", "e4' . b3"], instrument: 'bassoon', tempo: 900, decay: 0.2 },
      { notes: ["f#4' . d4", "e4' . b3"], instrument: 'pizzicato', tempo: 900, decay: 0.2, level: -2 },
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -6, at: 0.2, decay: 0.06, level: -7 },
      snap(-8, 2600),
    ],
  },
  /** The lid of a pot: something green looks out. */
  OPEN: {
    loud: levels.act,
    takes: 3,
    vary: { shape: 0.08 },
    layers: [
      { tone: 'sine', pitch: via([0, 220], [0.02, 700], [0.06, 520]), attack: 0.001, decay: 0.08, drive: 0.8 },
      thump(-5, 200, 0.08),
      {
        notes: ['d5 f#5 a5 d6', 'a4 d5 f#5 a5', 'b4 d5 f#5 b5'],
        instrument: 'harp',
        tempo: 1300,
        at: 0.04,
        decay: 0.5,
      },
      {
        notes: ['. . a5 d6', '. . f#5 a5', '. . f#5 b5'],
        instrument: 'whistle',
        tempo: 1300,
        at: 0.04,
        decay: 0.25,
        level: -7,
        vibrato: 0.3,
      },
    ],
    room: [0.5, 0.25],
  },
  /** Ribbon, paper, and then what one has wished for. */
  mystery_open: {
    loud: levels.reward,
    takes: 2,
    vary: { shape: 0.05 },
    layers: [
      tear(0, -3),
      snap(-6, 4200),
      thump(-6, 180, 0.1, 0.16),
      {
        notes: ['d5 f#5 a5 b5 | d6 f#6 a6! _', 'a4 d5 f#5 a5 | b5 d6 f#6! _'],
        instrument: 'harp',
        tempo: 1200,
        at: 0.16,
        decay: 0.7,
      },
      { notes: ['d6+a6', 'a5+f#6'], instrument: 'glockenspiel', tempo: 900, at: 0.46, decay: 0.9, level: -8 },
      { notes: ['d5+a5', 'd5+f#5'], instrument: 'jazzGuitar', tempo: 600, at: 0.46, decay: 0.6, level: -3 },
      glitter(0.46, -17, 0.6),
    ],
    room: [0.7, 0.3],
  },
  /** A chest between the flowers: its lid, its light, and all that is in it. */
  SHOW_TREASURE: {
    loud: levels.reward + 1,
    layers: [
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -16, decay: 0.14 },
      thump(-2, 130, 0.2),
      rush(0.05, -10, 900, 4800, 0.35),
      { notes: 'a4 d5 f#5 . | a5! _ _ _', instrument: 'bandoneon', tempo: 620, at: 0.2, decay: 0.5, vibrato: 0.2 },
      { notes: 'f#4 a4 d5 . | d5+f#5! _ _ _', instrument: 'mandolin', tempo: 620, at: 0.2, decay: 0.6, level: -1 },
      ...[0.62, 0.7, 0.76, 0.85, 0.93, 1.04, 1.18].map(
        (at, n): Layer => disc([1175, 1480, 1760, 1175, 1976, 1480, 2349][n]!, at, -8 - 0.5 * n, 0.3),
      ),
      glitter(0.6, -16),
    ],
    room: [0.9, 0.3],
  },
});
