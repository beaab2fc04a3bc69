import { band, levels, low, recipes, via } from '../kit/write/recipe';
import { disc, glitter, rush, snap } from '../shared/layers';

/** What answers a finger on the home page. The notes are those of the music, G minor. */
export const touch = recipes({
  /** Wood under a fingertip, with just enough pitch to be friendly. */
  set0: {
    loud: levels.act - 3,
    takes: 3,
    vary: { pitch: 0.35, shape: 0.05 },
    layers: [
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -3, decay: 0.1 },
      { noise: 'pink', decay: 0.045, level: -1, filters: [band([700, 1500], 1.2)], drive: 1 },
      { notes: 'd6', instrument: 'marimba', tempo: 4000, decay: 0.16, level: -6 },
      { tone: 'sine', pitch: [420, 980], decay: 0.04, level: -5 },
      snap(-9, 3600),
    ],
  },
  /**
   * Two guns swing apart, turn after 0.3 s and meet after 0.6 s: there it pops. Rewards are claimed with it as well, so
   * the way to the pop is a melody of its own.
   */
  merge: {
    loud: levels.reward,
    takes: 3,
    layers: [
      snap(-8, 3800),
      rush(0, -13, 900, 2600, 0.2),
      {
        notes: ['g4 bb4 d5 g5 bb5 d6', 'bb4 d5 f5 g5 bb5 d6', 'd5 g4 bb4 d5 g5 bb5'],
        instrument: 'marimba',
        tempo: 630,
        decay: 0.25,
        level: -5,
      },
      rush(0.36, -9, 1200, 6000, 0.23),
      { tone: 'sine', pitch: [1300, 380], at: 0.58, decay: 0.09, level: -1, drive: 0.5 },
      snap(-3, 4200, 0.58),
      { notes: 'g5+bb5+d6+g6', instrument: 'marimba', tempo: 600, at: 0.585, decay: 0.5, level: 1 },
      {
        notes: ['[d6 g6] [bb6 d7]', '[f6 bb6] [d7 f7]'],
        instrument: 'celesta',
        tempo: 420,
        at: 0.6,
        decay: 0.9,
        level: -2,
      },
      { notes: 'g6+d7', instrument: 'glockenspiel', tempo: 600, at: 0.6, decay: 1, level: -6 },
      glitter(0.66, -15),
    ],
    room: [0.8, 0.35],
  },
  /** Something is bought, or a reward taken: a drawer springs open, and two coins ring. */
  buycar: {
    loud: levels.act + 1,
    takes: 2,
    vary: { shape: 0.06 },
    layers: [
      { noise: 'pink', decay: 0.09, level: -3, filters: [band([1600, 650], 1.1)], drive: 1 },
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: -3, decay: 0.08, level: -5 },
      { notes: ['bb5 f6', 'd6 g6'], instrument: 'glockenspiel', tempo: 560, at: 0.07, decay: 0.6, level: -2 },
      { notes: ['bb5 f6', 'd6 g6'], instrument: 'marimba', tempo: 560, at: 0.07, decay: 0.35 },
      disc(2349, 0.18, -10, 0.5),
      disc(2794, 0.23, -14, 0.4),
    ],
    room: [0.4, 0.25],
  },
  /** Something has risen by a level: up the stairs in three strides, and the light goes on. */
  Upgrade: {
    loud: levels.reward + 1,
    layers: [
      snap(-6, 4000),
      {
        tone: 'triangle',
        pitch: via([0, 233], [0.36, 932]),
        attack: 0.05,
        hold: 0.28,
        decay: 0.12,
        level: -10,
        tremble: [17, 0.5],
        drive: 1,
      },
      { notes: 'bb4 d5 f5 [bb5 d6]', instrument: 'mutedGuitar', tempo: 520, decay: 0.3, level: -3 },
      { notes: 'bb4 d5 f5 .', instrument: 'marimba', tempo: 520, decay: 0.3, level: -2 },
      {
        notes: 'bb4+d5+f5+bb5!',
        instrument: 'brass',
        tempo: 260,
        at: 0.38,
        decay: 0.5,
        level: 1,
        filters: [low(6500)],
      },
      { notes: 'f6 bb6 d7 f7', instrument: 'glockenspiel', tempo: 800, at: 0.4, decay: 1, level: -5 },
      { notes: 'k+C', instrument: 'kit', tempo: 300, at: 0.38, decay: 0.8, level: -7 },
      glitter(0.45, -16, 0.9),
    ],
    room: [0.9, 0.3],
  },
});
