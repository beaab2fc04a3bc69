import type { Instrument } from '../kit/write/instruments';
import { band, high, type Layer, levels, low, type Recipe, recipes, via } from '../kit/write/recipe';
import { snap, squelch, thump } from '../shared/layers';

/**
 * Fifteen plants may fire at once. So every shot is a soft breath with one note out of G major's five friendliest, and
 * a full garden plays along with the music.
 */
const shot = (instrument: Instrument, notes: readonly string[], breath: readonly Layer[]): Recipe => ({
  loud: levels.tick - 5.5,
  takes: notes.length,
  vary: { shape: 0.1 },
  layers: [...breath, { notes, instrument, tempo: 2000, decay: 0.15, level: -5, filters: [low(5200)] }],
});

/** Air out of a small mouth. */
const puff = (from: number, to: number, decay = 0.06, level = -2): Layer => ({
  noise: 'pink',
  attack: 0.001,
  decay,
  level,
  filters: [band([from, to], 1.2)],
});
/** Lips that let go. */
const lips = (hertz: number, level = 0): Layer => ({
  tone: 'sine',
  pitch: via([0, hertz], [0.016, hertz * 2.2], [0.06, hertz * 1.5]),
  attack: 0.002,
  decay: 0.08,
  level,
  drive: 0.7,
});

export const shots = recipes({
  /** Peas: "pup". */
  plant_01: shot('marimba', ['g4', 'b4', 'd5', 'e5', 'a4'], [lips(300), puff(2400, 900)]),
  /** Thorns leave the cactus. */
  plant_02: shot('ukulele', ['d5', 'g5', 'e5', 'b4'], [puff(5200, 2600, 0.05, 0), snap(-7, 5600)]),
  /** What is thrown whirls: bananas, carrots, potatoes. */
  plant_03: shot(
    'xylophone',
    ['d4', 'g4', 'a4', 'b4'],
    [lips(210, -2), { ...puff(700, 2200, 0.11, 0), tremble: [34, 0.6] }],
  ),
  /** Leaves, thin and fast. */
  plant_04: shot(
    'kalimba',
    ['g5', 'a5', 'd5', 'b4', 'e5'],
    [{ noise: 'white', attack: 0.006, decay: 0.07, filters: [band([2600, 5600], 1.3)] }],
  ),
  /** Seeds blown through a stalk: "poo". */
  plant_05: shot('panFlute', ['g4', 'b4', 'd5', 'e5'], [{ ...lips(240, -3), decay: 0.11 }, puff(1500, 700, 0.09, -3)]),
  /** Vegetables out of a cannon. */
  plant_06: shot(
    'marimba',
    ['g3', 'd4', 'b3', 'e4'],
    [
      thump(0, 175, 0.12),
      puff(1500, 500, 0.11, 0),
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -9, decay: 0.06, level: -6 },
    ],
  ),
});

/** Hits come as often as shots. They have no note and stay below them. */
const soft = { takes: 4, vary: { pitch: 1.4, shape: 0.14 } } as const;

export const hits = recipes({
  /** A pea on an old jacket. */
  bullet_01: {
    loud: levels.tick - 6.5,
    ...soft,
    layers: [
      { noise: 'pink', attack: 0.001, decay: 0.06, filters: [band([1500, 600], 1)], drive: 1 },
      { ...squelch(0.008, -5), hold: 0.01, decay: 0.08 },
      thump(-6, 210, 0.06),
    ],
  },
  /** A thorn goes through. */
  bullet_03: {
    loud: levels.tick - 6,
    ...soft,
    layers: [
      snap(0, 6500),
      { noise: 'white', decay: 0.08, level: -3, filters: [band([4200, 1500], 1.6)] },
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: 5, decay: 0.04, level: -7 },
    ],
  },
  /** A song has hit, and pushes monsters back. */
  bullet_04: {
    loud: levels.tick - 5.5,
    takes: 3,
    vary: { shape: 0.08 },
    layers: [
      {
        tone: 'triangle',
        pitch: via([0, 392], [0.06, 294], [0.2, 196]),
        attack: 0.008,
        decay: 0.2,
        drive: 1,
        tremble: [19, 0.4],
      },
      { notes: ['g4+d5', 'b4+d5', 'g4+b4'], instrument: 'vibraphone', tempo: 900, decay: 0.24, level: -3 },
      puff(900, 400, 0.12, -5),
    ],
  },
  /** Fruit bursts, and hurts all around. */
  bullet_05: {
    loud: levels.tick - 3,
    takes: 3,
    vary: { pitch: 1.2, shape: 0.12 },
    layers: [
      thump(-1, 170, 0.14),
      {
        noise: 'pink',
        attack: 0.002,
        decay: 0.22,
        filters: [band(via([0, 2600], [0.06, 1300], [0.25, 600]), 0.8)],
        drive: 1,
      },
      squelch(0.02, -3),
      { noise: 'crackle', grains: [600, 60], at: 0.03, decay: 0.2, level: -8, filters: [band(2800, 1.2)] },
    ],
  },
  /** What slows or freezes has hit. */
  bullet_07: {
    loud: levels.tick - 5.5,
    takes: 4,
    vary: { shape: 0.1 },
    layers: [
      { notes: ['d6 g6', 'g6 b6', 'e6 a6', 'b5 e6'], instrument: 'celesta', tempo: 2400, decay: 0.22, level: 0 },
      { noise: 'white', attack: 0.004, decay: 0.14, level: -3, filters: [band([6800, 3600], 1.6)] },
      { noise: 'crackle', grains: [700, 100], decay: 0.1, level: -5, filters: [high(3000)] },
    ],
  },
});
