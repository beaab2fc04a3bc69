import { band, levels, recipes, via } from '../kit/write/recipe';
import { disc, snap, thump } from '../shared/layers';

/** What answers a finger in the garden. The notes are those of the music, G major. */
export const touch = recipes({
  /** A fingertip on a wooden box. */
  tap: {
    loud: levels.act - 4,
    takes: 3,
    vary: { pitch: 0.35, shape: 0.05 },
    layers: [
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -5, decay: 0.09 },
      { noise: 'pink', decay: 0.04, level: -1, filters: [band([650, 1300], 1.2)], drive: 1 },
      { notes: 'd6', instrument: 'kalimba', tempo: 4000, decay: 0.2, level: -5 },
      snap(-10, 3400),
    ],
  },
  /** A plant is set into loose earth, and its leaves spring up. */
  plant: {
    loud: levels.act - 1.5,
    takes: 3,
    vary: { shape: 0.08 },
    layers: [
      thump(-1, 180, 0.1),
      {
        noise: 'crackle',
        grains: via([0, 900], [0.12, 200]),
        decay: 0.14,
        level: -4,
        filters: [band([1600, 700], 0.9)],
      },
      { tone: 'sine', pitch: [260, 620], at: 0.03, attack: 0.006, decay: 0.07, level: -6, drive: 0.6 },
      { notes: ['g4 d5', 'b4 e5', 'd4 b4'], instrument: 'marimba', tempo: 900, at: 0.02, decay: 0.25, level: -3 },
    ],
  },
  /** Coins that arrive one after another climb a scale. */
  gold: {
    loud: levels.tick + 0.5,
    takes: 2,
    vary: { shape: 0.05 },
    climb: [0, 2, 4, 7, 9, 12],
    layers: [
      disc(1175, 0, -4, 0.2),
      disc(1568, 0.035, 0, 0.36),
      { notes: 'd6', instrument: 'celesta', tempo: 2000, decay: 0.3, level: -4 },
      snap(-9, 6200),
    ],
  },
  /** A blow against the fence: wood that splits. */
  crack: {
    loud: levels.act + 1,
    takes: 3,
    vary: { pitch: 1.2, shape: 0.12 },
    layers: [
      thump(0, 150, 0.16),
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -14, decay: 0.12, level: -1 },
      {
        noise: 'crackle',
        grains: via([0, 1400], [0.18, 120]),
        at: 0.008,
        decay: 0.22,
        level: -3,
        filters: [band([2400, 900], 0.8)],
        drive: 1,
      },
      snap(-3, 3800),
    ],
    room: [0.3, 0.15],
  },
});
