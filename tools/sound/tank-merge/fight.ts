import { band, high, type Layer, levels, low, partials, recipes, via } from '../kit/write/recipe';
import { rush, snap, squelch, thump, together } from '../shared/layers';

/** A thin sheet of metal: its parts ring close together and not for long. */
export const sheet = (pitch: number, at: number, level: number, decay = 0.16): Layer => ({
  tone: partials([1, 1], [1.47, 0.8], [1.93, 0.6], [2.61, 0.45], [3.4, 0.3]),
  pitch,
  at,
  decay,
  level,
  drive: 0.5,
});

/** What the field does by itself. The notes c d f g fit nearly every chord of the march and of the waltz. */
export const fight = recipes({
  /** Corn on an old jacket: a cork leaves its bottle, and the band's plucked strings count along. */
  cornshot: {
    loud: levels.tick - 4.5,
    takes: 6,
    vary: { shape: 0.3 },
    apart: [0.1, 0.24],
    layers: [
      {
        tone: 'sine',
        pitch: via([0, 240], [0.014, 620], [0.05, 430]),
        attack: 0.001,
        decay: 0.07,
        level: -1,
        drive: 0.8,
      },
      { noise: 'pink', attack: 0.001, decay: 0.05, level: -1, filters: [band([2600, 1100], 1.1)], drive: 1 },
      {
        notes: ['g4', 'c4', 'd4', 'f4', 'g3', 'c4'],
        instrument: 'pizzicato',
        tempo: 2000,
        decay: 0.17,
        level: -3,
        filters: [low(4200)],
      },
    ],
  },
  /** A toy aeroplane with a box comes round once more: its rubber band is fresh. */
  flybox: {
    loud: levels.act - 4,
    played: 0.3,
    layers: [
      {
        tone: 'saw',
        pitch: via([0, 98], [0.9, 104], [1.5, 88], [2.4, 82]),
        spread: 14,
        attack: 0.003,
        hold: 1.3,
        decay: 1.4,
        tremble: [27, 0.75],
        filters: [band(via([0, 700], [1, 1500], [2.4, 600]), 0.9)],
        drive: 1,
      },
      {
        noise: 'pink',
        attack: 0.003,
        hold: 1.2,
        decay: 1.4,
        level: -5,
        tremble: [27, 0.9],
        filters: [band(via([0, 1400], [1, 2600], [2.4, 900]), 0.8)],
      },
      { notes: 'c5 d5 f5 c6', instrument: 'musicBox', tempo: 520, at: 0.1, decay: 0.8, level: -3 },
    ],
    room: [0.6, 0.2],
  },
  /** Stronger zombies are coming: the march's horns, and the biggest tin. */
  bigwave: {
    loud: levels.big,
    solo: true,
    layers: [
      ...together({ tempo: 300 }, [
        { notes: "d3+d4'! . d3+d4'! . | d3+d4'! . f3+f4! _ | _ _ . .", instrument: 'trombone', decay: 0.5 },
        {
          notes: "a4+d5'! . a4+d5'! . | a4+d5'! . a4+f5! _ | _ _ . .",
          instrument: 'trumpet',
          decay: 0.5,
          level: -3,
          filters: [low(6000)],
        },
        { notes: 'd2! . d2! . | d2 d2 f2! _ | _ _ . .', instrument: 'tuba', decay: 0.5, level: -3, drive: 0.5 },
        { notes: 'k+s . k+s . | s s k+C! . | . . . .', instrument: 'orchestraKit', decay: 1, level: -4 },
      ]),
      sheet(330, 0, -5, 0.4),
      sheet(262, 1.2, -3, 0.8),
      snap(-4, 3600),
      {
        voice: 'uoau',
        pitch: via([0, 92], [0.35, 134], [1, 78]),
        growl: 0.8,
        breath: 0.3,
        size: 0.85,
        at: 1.25,
        attack: 0.1,
        hold: 0.5,
        decay: 0.5,
        level: -6,
      },
    ],
    room: [1, 0.3],
  },
  /** Everything goes at once: fruit, pots and lids. */
  fruitbomb: {
    loud: levels.big,
    layers: [
      snap(2, 3200),
      { notes: 'c5', instrument: 'gunshot', tempo: 4000, shift: -7, decay: 0.6, level: 1, drive: 2 },
      { tone: 'sine', pitch: via([0, 110], [0.1, 58], [0.8, 40]), attack: 0.002, decay: 0.9, level: -3, drive: 2 },
      thump(0, 130, 0.4),
      { noise: 'pink', at: 0.01, decay: 0.9, level: -2, filters: [low([3800, 400])], drive: 1 },
      squelch(0.09, -3),
      { ...squelch(0.24, -6), hold: 0.05, decay: 0.25 },
      // The lids come down again, the last one spins.
      ...[0.5, 0.71, 0.86, 0.96, 1.04, 1.1, 1.15].map((at, n): Layer => sheet(520 + n * 14, at, -9 - n, 0.2)),
    ],
    room: [0.9, 0.25],
  },
  /** Won: the march's first bars with all its players, and the engine's hiccup as a bow. */
  winmusic: {
    loud: levels.big,
    solo: true,
    layers: [
      ...together({ tempo: 380 }, [
        {
          notes: "f5 . f5 a5 | . g5 f5 d5' | . c5 _ . | f5 . a5 c6 | . d6 c6! _ | _ _ f6'! .",
          instrument: 'trumpet',
          decay: 0.5,
          vibrato: 0.2,
        },
        {
          notes: "f5 . f5 a5 | . g5 f5 d5' | . c5 _ . | f5 . a5 c6 | . d6 c6! _ | _ _ f6'! .",
          instrument: 'honkyTonk',
          decay: 0.6,
          level: -4,
        },
        {
          notes: 'f2 . . c2 | . . f2 . | . c2 . . | f2 . . c2 | . . f2 . | c2 . f2! .',
          instrument: 'tuba',
          decay: 0.5,
          level: -3,
          drive: 0.5,
        },
        {
          notes:
            ". . a4+c5' . | . a4+c5' . . | a4+c5' . . a4+c5' | . . a4+c5' . | . a4+c5' . . | a4+c5' . a4+c5+f5'! .",
          instrument: 'banjo',
          decay: 0.4,
          level: -7,
        },
        {
          notes: 'k . s s | . s k s | s s s s | k . s s | . s k+C s | s s k+C! .',
          instrument: 'orchestraKit',
          decay: 1,
          level: -6,
        },
      ]),
      { notes: 'f6 a6 c7 f7', instrument: 'glockenspiel', tempo: 1100, at: 3.15, decay: 0.9, level: -10 },
      { noise: 'white', attack: 0.0005, decay: 0.02, level: -12, filters: [high(3000)] },
      rush(3.0, -16, 1500, 5000, 0.15),
    ],
    room: [0.8, 0.28],
  },
  /** Lost: the spring runs down in the middle of the march. */
  losemusic: {
    loud: levels.big - 1,
    solo: true,
    layers: [
      ...together({ tempo: 340 }, [
        {
          notes: "f5 . f5 ab5 | . g5 f5 db5' | . c5 _ . | e5 _ eb5 _ | d5^ _ db5^ _ | c5! _ _ .",
          instrument: 'recorder',
          decay: 0.4,
          vibrato: 0.5,
        },
        {
          notes: "f4' . f4' ab4' | . g4' f4' db4' | . c4' . . | e4' . eb4' . | d4' . db4' . | c4+f4! _ _ .",
          instrument: 'honkyTonk',
          decay: 0.4,
          level: -3,
        },
        {
          notes: "f2' . . c2' | . . f2' . | . c2' . . | g2' . gb2' . | f2' . e2' . | f2! _ _ .",
          instrument: 'tuba',
          decay: 0.5,
          level: -2,
          drive: 0.5,
        },
      ]),
      ...[2.5, 2.62, 2.77, 2.96, 3.2].map(
        (at, n): Layer => ({
          notes: n % 2 ? 'w' : 'W',
          instrument: 'castanets',
          tempo: 4000,
          shift: 6 - 2 * n,
          at,
          decay: 0.04,
          level: -6,
        }),
      ),
      sheet(262, 3.6, -6, 0.5),
    ],
    room: [0.8, 0.28],
  },
});
