import { band, high, type Layer, levels, low, partials, peak, recipes, via } from '../kit/write/recipe';
import { snap, thump } from '../shared/layers';

/** Shots come several times a second, so each is short and dry, and softer than the music. The game plays them at 0.4. */
const shot = levels.tick - 1.5;
const each = { played: 0.4, takes: 4, vary: { pitch: 1.5, shape: 0.3 } } as const;
/** What fires fastest, or all the time: no two charges are alike. */
const uneven = { ...each, vary: { pitch: 2.5, shape: 0.6 } } as const;

/** A recorded shot, played faster: the grain that no synthesis has. */
const powder = (shift: number, decay: number, level: number, bite: number, from = 380): Layer => ({
  notes: 'c5',
  instrument: 'gunshot',
  tempo: 4000,
  shift,
  decay,
  level,
  filters: [high(from), peak(bite, 5)],
  drive: 1.5,
});

/** One sound for each family of guns, from the first pistol to the golden ones. */
export const guns = recipes({
  /** A toy that means it. */
  gun_pistol: {
    loud: shot,
    ...uneven,
    layers: [
      snap(1),
      powder(7, 0.24, 0, 1700),
      { notes: ['s!', 'S!', 'r!', 'x!'], instrument: 'roomKit', tempo: 4000, shift: 4, decay: 0.14, level: -2 },
      thump(-9, 250, 0.09),
    ],
  },
  /** A cork leaves a bottle of something green. */
  gun_pop: {
    loud: shot,
    ...each,
    layers: [
      { tone: 'sine', pitch: via([0, 380], [0.022, 980], [0.07, 720]), attack: 0.002, decay: 0.1, drive: 1 },
      { noise: 'pink', attack: 0.001, decay: 0.07, level: -2, filters: [band([2900, 900], 1.1)], drive: 1 },
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -6, decay: 0.07, level: -5 },
      snap(-4, 3800),
    ],
  },
  /** Many pellets at once, and the pump after them. */
  gun_shotgun: {
    loud: shot + 1,
    ...each,
    layers: [
      snap(0, 4200),
      powder(0, 0.36, 1, 1300, 240),
      { noise: 'white', hold: 0.02, decay: 0.26, level: -3, filters: [low([6000, 600], 0.8), high(500)], drive: 2 },
      { noise: 'crackle', grains: 900, at: 0.008, decay: 0.15, level: -5, filters: [band(3200, 0.7)] },
      thump(-8, 170, 0.16),
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: -4, at: 0.24, decay: 0.08, level: -13 },
      { noise: 'white', at: 0.24, attack: 0.004, decay: 0.07, level: -16, filters: [band([1500, 2600], 2)] },
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: 1, at: 0.32, decay: 0.08, level: -12 },
    ],
  },
  /** One tooth of a very fast saw. */
  gun_minigun: {
    loud: shot - 1.5,
    ...uneven,
    layers: [
      snap(0, 4600),
      powder(12, 0.11, 0, 2100, 450),
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: 3, decay: 0.05, level: -5 },
      thump(-7, 310, 0.06),
    ],
  },
  gun_laser: {
    loud: shot,
    ...each,
    layers: [
      {
        tone: 'saw',
        pitch: via([0, 2300], [0.05, 1150], [0.22, 330]),
        spread: 14,
        decay: 0.26,
        fm: { ratio: 1.5, depth: [3.5, 0.3] },
        filters: [low([7000, 1200], 2.5)],
        drive: 1,
      },
      { tone: 'sine', pitch: via([0, 1500], [0.14, 380]), decay: 0.16, level: -5, drive: 1 },
      { noise: 'white', decay: 0.07, level: -6, filters: [band([6000, 2500], 1.5)] },
    ],
  },
  /** A splinter of ice: it rings, and breathes cold. */
  gun_ice: {
    loud: shot,
    ...each,
    vary: { shape: 0.6 },
    layers: [
      snap(-6, 5000),
      {
        tone: partials([1, 1], [1.52, 0.7], [2.43, 0.6], [3.87, 0.4]),
        pitch: via([0, 2100], [0.03, 1568]),
        decay: 0.22,
        level: -3,
      },
      { noise: 'white', attack: 0.01, decay: 0.2, level: -9, filters: [band([6000, 3200], 1.4)] },
      { noise: 'crackle', grains: [900, 150], decay: 0.16, level: -7, filters: [band(3600, 1.6)] },
      thump(-9, 330, 0.07),
    ],
  },
  /** A small lightning. */
  gun_thunder: {
    loud: shot,
    ...each,
    layers: [
      snap(1, 6500),
      {
        tone: 'saw',
        pitch: via([0, 240], [0.05, 105], [0.2, 92]),
        spread: 30,
        decay: 0.2,
        level: -2,
        fm: { ratio: 7.3, depth: [7, 1] },
        filters: [high(500), low([8000, 2500])],
        tremble: [61, 0.7],
        drive: 2,
      },
      { noise: 'crackle', grains: [2600, 300], decay: 0.2, level: -1, filters: [band([5200, 2400], 0.8)], drive: 1 },
      { tone: 'sine', pitch: [1700, 240], decay: 0.06, level: -6, drive: 1 },
    ],
  },
  /** The barrel is wide, and its air answers. */
  gun_cannon: {
    loud: shot + 1,
    ...each,
    layers: [
      snap(-4, 2400),
      powder(-6, 0.36, 0, 800, 210),
      thump(-4, 165, 0.28),
      { noise: 'pink', at: 0.012, attack: 0.02, decay: 0.36, level: -5, filters: [band([640, 430], 7)] },
    ],
  },
  /** The last guns shoot a bit of their splendour along. */
  gun_star: {
    loud: shot,
    ...each,
    vary: { shape: 0.15 },
    layers: [
      snap(0, 5600),
      powder(5, 0.2, -1, 1500),
      thump(-6, 240, 0.12),
      { notes: ['g6', 'bb6', 'd7'], instrument: 'celesta', tempo: 4000, decay: 0.34, level: -4 },
      { tone: 'saw', pitch: via([0, 1568], [0.12, 392]), spread: 16, decay: 0.16, level: -6, filters: [low(5000, 2)] },
      { noise: 'white', at: 0.02, attack: 0.01, decay: 0.24, level: -10, filters: [band([6000, 9000], 1)] },
    ],
  },
  /** Roars for as long as the trigger is held. */
  gun_flame: {
    loud: shot - 1,
    played: 0.4,
    loop: 3.4,
    layers: [
      { noise: 'pink', hold: 3.8, decay: 0.1, filters: [band(620, 0.6)], tremble: [11, 0.35], drive: 2 },
      { noise: 'white', hold: 3.8, decay: 0.1, level: -5, filters: [band(2600, 0.5)], tremble: [17, 0.3] },
      { noise: 'crackle', grains: 260, hold: 3.8, decay: 0.1, level: -4, filters: [band(3300, 0.9)] },
    ],
  },
});
