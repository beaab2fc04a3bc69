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

/** What sounds only in rooms to which no button leads: a file of their own, which no other room loads. */
export const rooms = recipes({
  /** A bee with a delivery goes by. */
  BEE: {
    loud: levels.act - 3,
    takes: 2,
    vary: { shape: 0.1 },
    layers: [
      {
        tone: 'saw',
        pitch: via([0, 196], [0.4, 220], [0.8, 208], [1.3, 165]),
        spread: 18,
        attack: 0.004,
        hold: 0.8,
        decay: 0.5,
        tremble: [23, 0.5],
        filters: [band(via([0, 700], [0.6, 1700], [1.3, 600]), 0.9)],
        drive: 0.8,
      },
      {
        noise: 'pink',
        attack: 0.004,
        hold: 0.7,
        decay: 0.5,
        level: -8,
        tremble: [46, 0.9],
        filters: [band(via([0, 1800], [0.6, 3200], [1.3, 1200]), 0.9)],
      },
    ],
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
