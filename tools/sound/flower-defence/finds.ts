import { band, levels, recipes, via } from '../kit/write/recipe';
import { snap, thump, together } from '../shared/layers';

/** What opens, what is found, and what the purse can't pay. Notes are those of the music, D major. */
export const finds = recipes({
  /** The wheel or the lottery passes a prize: a small drawer of the shed. */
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
  /** Something can't be had: the purse is turned upside down, and one button falls out. */
  ERROR: {
    loud: levels.act - 2,
    takes: 2,
    vary: { shape: 0.06 },
    layers: [
      ...together({ tempo: 900 }, [
        { notes: ["f#4' . d4", "e4' . b3"], instrument: 'bassoon', decay: 0.2 },
        { notes: ["f#4' . d4", "e4' . b3"], instrument: 'pizzicato', decay: 0.2, level: -2 },
      ]),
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
      ...together({ tempo: 1300, at: 0.04 }, [
        { notes: ['d5 f#5 a5 d6', 'a4 d5 f#5 a5', 'b4 d5 f#5 b5'], instrument: 'harp', decay: 0.5 },
        {
          notes: ['. . a5 d6', '. . f#5 a5', '. . f#5 b5'],
          instrument: 'whistle',
          decay: 0.25,
          level: -7,
          vibrato: 0.3,
        },
      ]),
    ],
    room: [0.5, 0.25],
  },
  /** A plant that is new to the player. `OPEN` sounds at the same moment, so the harp looks up the stem first. */
  newplant: {
    loud: levels.reward + 1,
    solo: true,
    layers: [
      { notes: 'd4 e4 f#4 a4 | b4 d5 e5 f#5', instrument: 'harp', tempo: 1080, decay: 0.4, level: -6 },
      ...together({ tempo: 430, at: 0.44 }, [
        {
          notes: "a5 . d5 f#5 | a5 b5 . d6 | e6' . f#6! _ | _ _ . .",
          instrument: 'whistle',
          decay: 0.5,
          level: -2,
          vibrato: 0.35,
        },
        { notes: "a5 . d5 f#5 | a5 b5 . d6 | e6' . f#6! . | . . . .", instrument: 'mandolin', decay: 0.6 },
        {
          notes: "f#4+a4' . . f#4+a4' | . g4+b4' . . | g4+c#5' . f#4+a4+d5! _ | _ _ . .",
          instrument: 'bandoneon',
          decay: 0.5,
          level: -4,
        },
        {
          notes: "d3' . a2' . | . g2' . . | a2' . d2! _ | _ _ . .",
          instrument: 'bass',
          decay: 0.5,
          level: -3,
          drive: 0.5,
        },
        { notes: 'k . s? k | . k s . | s s k+c! . | . . . .', instrument: 'brushKit', decay: 0.8, level: -6 },
      ]),
      { notes: 'd6 f#6 a6 d7', instrument: 'glockenspiel', tempo: 1000, at: 1.86, decay: 0.8, level: -11 },
    ],
    room: [0.8, 0.3],
  },
});
