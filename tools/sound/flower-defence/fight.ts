import { band, high, levels, low, partials, recipes, via } from '../kit/write/recipe';
import { rush, snap, squelch, thump } from '../shared/layers';

/** What happens among the beds now and then. Notes are those of the music, D major. */
export const fight = recipes({
  /** A boss is announced: a hungry roar. The alarm follows after a quarter of a second. */
  ZOMBIEROAR: {
    loud: levels.big,
    takes: 2,
    vary: { shape: 0.06 },
    layers: [
      {
        voice: 'uoaou',
        pitch: via([0, 74], [0.3, 122], [0.8, 104], [1.5, 66]),
        growl: 0.9,
        breath: 0.3,
        size: 0.8,
        attack: 0.05,
        hold: 0.9,
        decay: 0.6,
      },
      thump(-4, 110, 0.4),
      { notes: 'd2! _ _ .', instrument: 'taiko', tempo: 400, decay: 0.8, level: -5 },
      {
        noise: 'pink',
        attack: 0.1,
        hold: 0.6,
        decay: 0.6,
        level: -12,
        filters: [band(via([0, 400], [0.5, 900]), 0.8)],
      },
    ],
    room: [1, 0.3],
  },
  /** The alarm: a cooking pot is beaten at the window. */
  alarm: {
    loud: levels.reward,
    layers: [0, 0.13, 0.26, 0.39, 0.65, 0.78, 0.91, 1.04].map((at, n) => ({
      tone: partials([1, 1], [1.5, 0.7], [2.44, 0.5], [3.6, 0.35]),
      pitch: n % 2 ? 880 : 740,
      at,
      attack: 0.001,
      decay: 0.22,
      level: n % 4 ? -2 : 0,
      drive: 0.8,
      filters: [low(5200)],
    })),
    room: [0.5, 0.2],
  },
  /** The popcorn machine shoots: the lid flies off, and the popcorn with it. */
  cannon: {
    loud: levels.tick,
    takes: 3,
    vary: { pitch: 0.8, shape: 0.12 },
    layers: [
      thump(0, 140, 0.16),
      snap(-2, 4200),
      ...[0.03, 0.075, 0.1, 0.15, 0.21].map(
        (at, n) =>
          ({
            tone: 'sine',
            pitch: [300 + 60 * n, 640 + 90 * n],
            at,
            attack: 0.001,
            decay: 0.045,
            level: -3 - n,
            drive: 0.8,
          }) as const,
      ),
      {
        noise: 'crackle',
        grains: via([0, 900], [0.2, 250]),
        at: 0.02,
        decay: 0.25,
        level: -5,
        filters: [band(2600, 0.9)],
      },
    ],
  },
  /** A tap on the hamster or the thief: a wooden hammer on something that squeaks. Fingers are fast at it. */
  hammerhit: {
    loud: levels.tick - 1,
    takes: 5,
    vary: { pitch: 1, shape: 0.12 },
    layers: [
      { notes: 'W', instrument: 'woodblock', tempo: 4000, shift: -12, decay: 0.09 },
      thump(-1, 190, 0.08),
      {
        tone: 'triangle',
        pitch: via([0, 620], [0.04, 1150], [0.1, 860]),
        at: 0.012,
        attack: 0.004,
        decay: 0.09,
        level: -6,
        drive: 1,
      },
      snap(-5, 3600),
    ],
  },
  /** The plants' frenzy begins: everything starts to run. */
  SPEEDUP: {
    loud: levels.reward,
    layers: [
      snap(-6, 4800),
      rush(0, -6, 700, 5200, 0.4),
      {
        notes: 'd5 e5 f#5 a5 | b5 d6 e6 f#6 | a6! _ _ .',
        instrument: 'mandolin',
        tempo: 1150,
        decay: 0.5,
      },
      { notes: 'd4 a4 d5 a5 | d5 a5 d6 a6 | d6! _ _ .', instrument: 'harp', tempo: 1150, decay: 0.5, level: -4 },
      { notes: 'k k s s | s s s s | k+c! . . .', instrument: 'brushKit', tempo: 1150, decay: 0.6, level: -5 },
    ],
    room: [0.5, 0.2],
  },
  /** A falling packet is caught. A row of them climbs the garden's five notes. */
  Fall_Red_Click: {
    loud: levels.tick - 1,
    takes: 3,
    vary: { shape: 0.1 },
    climb: [0, 2, 4, 7, 9, 12],
    layers: [
      { noise: 'white', attack: 0.001, decay: 0.06, level: -1, filters: [band([4800, 1800], 1.1)] },
      { ...squelch(0, -9), hold: 0.01, decay: 0.05 },
      { notes: 'd5', instrument: 'mandolin', tempo: 2000, decay: 0.25 },
      { notes: 'd6', instrument: 'xylophone', tempo: 2000, decay: 0.15, level: -6 },
    ],
  },
  /** One second less until the rain. */
  Fall_Red_CD: {
    loud: levels.act,
    takes: 2,
    vary: { shape: 0.06 },
    layers: [
      { notes: 'd2!', instrument: 'taiko', tempo: 900, decay: 0.3, level: -7, drive: 1 },
      { notes: 'w', instrument: 'woodblock', tempo: 4000, decay: 0.1 },
      { notes: 'd5+a5', instrument: 'xylophone', tempo: 900, decay: 0.25, level: -1 },
      { noise: 'white', attack: 0.0005, decay: 0.03, level: -9, filters: [high(3000)] },
    ],
    room: [0.4, 0.2],
  },
});
