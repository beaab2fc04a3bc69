import { levels, recipes } from '../kit/write/recipe';
import { together } from '../shared/layers';

/** How a wave, a level or a boss ended: the whistled hook in four moods. */
export const results = recipes({
  /** The wave is over: two bars of it, in passing. */
  SUCCESS: {
    loud: levels.reward,
    takes: 2,
    layers: together({ tempo: 560 }, [
      { notes: ["a5 . f#5 a5 | b5 d6' . .", "f#5 . a5 b5 | d6 f#6' . ."], instrument: 'jazzGuitar', decay: 0.5 },
      {
        notes: ["a5 . f#5 a5 | b5 d6' . .", "f#5 . a5 b5 | d6 f#6' . ."],
        instrument: 'whistle',
        decay: 0.3,
        level: -4,
        vibrato: 0.3,
      },
      { notes: "d3' . a2' . | a2 d3' . .", instrument: 'bass', decay: 0.4, level: -3, drive: 0.5 },
      { notes: 'k . s? k | s k+c! . .', instrument: 'brushKit', decay: 0.7, level: -6 },
    ]),
    room: [0.6, 0.25],
  },
  /** The level is won, and all neighbours join in. */
  SUCCESS2: {
    loud: levels.big,
    solo: true,
    layers: [
      ...together({ tempo: 400 }, [
        {
          notes: "a5 . f#5 . | a5 b5 . a5 | d6 . b5 g5 | a5 . c#6 e6 | d6! _ _ _ | . . f#6'! .",
          instrument: 'whistle',
          decay: 0.5,
          vibrato: 0.35,
          level: -2,
        },
        {
          notes: "a5 . f#5 . | a5 b5 . a5 | d6 . b5 g5 | a5 . c#6 e6 | d6! _ _ _ | . . f#6'! .",
          instrument: 'mandolin',
          decay: 0.5,
          level: -1,
        },
        {
          notes:
            "f#4+a4' . . f#4+a4' | . f#4+a4' . . | g4+b4' . . g4+b4' | . e4+g4' . e4+g4' | f#4+a4! _ _ _ | . . d4+f#4+a4'! .",
          instrument: 'bandoneon',
          decay: 0.4,
          level: -3,
        },
        {
          notes: "d3' . a2' . | d3' . a2' . | g2' . d3' . | a2' . a2' . | d3 _ a2 _ | . . d3'! .",
          instrument: 'bass',
          decay: 0.4,
          level: -2,
          drive: 0.5,
        },
        {
          notes: 'k . s? k | . k s . | k . s? k | s k s s | k+c! . s? s | s s k+c! .',
          instrument: 'brushKit',
          decay: 0.9,
          level: -4,
        },
      ]),
      { notes: 'd6 f#6 a6 d7', instrument: 'glockenspiel', tempo: 1100, at: 2.4, decay: 0.9, level: -11 },
    ],
    room: [0.8, 0.28],
  },
  /** The level is lost: the same tune, hands in pockets. */
  FAILED: {
    loud: levels.big - 1,
    solo: true,
    layers: together({ tempo: 330 }, [
      {
        notes: "a4 . f4 . | a4 bb4 . a4 | g#4 _ g4 _ | f4^ _ e4 . | d4' . . .",
        instrument: 'bandoneon',
        decay: 0.5,
        vibrato: 0.6,
      },
      {
        notes: "a4 . f4 . | a4 bb4 . a4 | g#4 _ g4 _ | f4 _ e4 . | d4' . . .",
        instrument: 'jazzGuitar',
        decay: 0.4,
        level: -4,
      },
      {
        notes: "d3' . . a2' | . . d3' . | e3' . eb3' . | a2' . a2' . | d2! . . .",
        instrument: 'bass',
        decay: 0.6,
        level: -2,
        drive: 0.6,
      },
      { notes: '. . s? . | . . s? . | . . s? . | k . k . | k! . . .', instrument: 'brushKit', decay: 0.5, level: -7 },
    ]),
    room: [0.8, 0.3],
  },
  /** The boss has reached the house, and whistles the tune itself. */
  FAILED2: {
    loud: levels.big - 1,
    solo: true,
    layers: [
      ...together({ tempo: 300 }, [
        { notes: 'd4 . bb3 . | d4 eb4 . d4 | bb3 _ a3 _ | d3! _ _ .', instrument: 'bassoon', decay: 0.5, vibrato: 0.4 },
        {
          notes: "d5' . bb4' . | d5' eb5' . d5' | bb4' . a4' . | d4+f4! . . .",
          instrument: 'pizzicato',
          decay: 0.4,
          level: -2,
        },
        { notes: 'd2! . . . | d2 . . . | d2 . d2 . | a1! . . .', instrument: 'taiko', decay: 0.8, level: -3 },
      ]),
      {
        voice: 'oao',
        pitch: [140, 92],
        growl: 0.7,
        breath: 0.2,
        size: 0.85,
        at: 2.5,
        attack: 0.05,
        hold: 0.35,
        decay: 0.4,
        level: -5,
      },
    ],
    room: [1, 0.3],
  },
});
