/*
 * Describes the sounds of buttons, rewards and results as recipes, each a stack of layers that
 * sound over one another. Tunes for several instruments go through together, which gives them one
 * tempo and keeps them in step, while layers outside it are placed in seconds and don't follow
 * that tempo. In best, for example, a beat at 320 lasts 0.1875 seconds, so the third bar begins
 * after eight beats at 1.5, the number given to glitter; a new tempo needs a new number there.
 * These recipes are later spread into one object after those of the race, so a name used in both
 * would silently replace the race's sound.
 */
import { band, levels, recipes } from '../kit/write/recipe';
import { disc, glitter, rush, snap, together } from '../shared/layers';

/**
 * Start times in seconds, one for each pitch in scale. The gaps are 0.04 to 0.05 at first and
 * widen to 0.06, 0.07 and 0.08 at the end, so the shower slows down as it finishes. getDiamond
 * divides the index by 11, the last index: its third argument to disc swells from -5 to about -1
 * in the middle and returns to -5. With another number of entries, that 11 has to change too.
 */
const diamonds = [0, 0.05, 0.1, 0.14, 0.19, 0.23, 0.28, 0.32, 0.37, 0.43, 0.5, 0.58];
/**
 * Pitches in hertz from A, C, D, E and G, the five notes that suit the music's A minor. After the
 * seventh the line falls back from 2093 to 1568 and climbs again, higher than before. It needs at
 * least as many entries as diamonds, since the lookup there silences the compiler about a missing
 * one.
 */
const scale = [880, 1047, 1175, 1319, 1568, 1760, 2093, 1568, 1760, 2093, 2349, 2637];

/** What is heard between races. The melodies are the race's tune, in a better mood. */
export const screens = recipes({
  /** A button is pressed. */
  press_button: {
    loud: levels.act - 4,
    takes: 3,
    vary: { pitch: 0.4, shape: 0.06 },
    layers: [
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -5, decay: 0.08 },
      { noise: 'pink', decay: 0.04, level: -1, filters: [band([1100, 1900], 1.2)], drive: 1 },
      { tone: 'sine', pitch: [760, 420], decay: 0.05, level: -4 },
      { notes: 'e5', instrument: 'mutedGuitar', tempo: 4000, decay: 0.12, level: -6 },
      snap(-8, 4200),
    ],
  },
  /** Twenty diamonds have arrived. */
  getDiamond: {
    loud: levels.reward,
    layers: [
      ...diamonds.map((at, i) => disc(scale[i]!, at, -5 + 4 * Math.sin((i / 11) * Math.PI), 0.4)),
      { notes: 'a5 c6 e6 a6', instrument: 'celesta', tempo: 420, decay: 0.8, level: -3 },
      glitter(0.3, -14, 0.7),
    ],
    room: [0.6, 0.25],
  },
  /** The run is over, and it was a good one. */
  result: {
    loud: levels.reward + 1,
    layers: together({ tempo: 300 }, [
      { notes: "a4' e5 [d#5 e5] c5' | a4! _ . .", instrument: 'cleanGuitar', decay: 0.6 },
      { notes: "a4' e5 [d#5 e5] c5' | a4 . . .", instrument: 'xylophone', decay: 0.5, level: -6 },
      { notes: 'a2 . e3 e3 | a2! _ . .', instrument: 'pickedBass', decay: 0.4, level: -5 },
      { notes: 'k s [s s] s | k+C! . . .', instrument: 'powerKit', decay: 0.8, level: -6 },
    ]),
    room: [0.8, 0.3],
  },
  /** A new best score: the tune turns to major and jumps. */
  best: {
    loud: levels.big,
    solo: true,
    layers: [
      ...together({ tempo: 320 }, [
        { notes: "a4' e5 . d#5 | e5 . c#5' [e5 g#5] | a5! _ _ .", instrument: 'trumpet', decay: 0.5, vibrato: 0.3 },
        { notes: "a4' e5 . d#5 | e5 . c#5' [e5 g#5] | a5! . . .", instrument: 'cleanGuitar', decay: 0.8, level: -2 },
        {
          notes: "c#4+e4+a4' . . c#4+e4+a4' | . c#4+e4+a4' . d4+e4+g#4' | c#4+e4+a4! _ _ .",
          instrument: 'brass',
          decay: 0.5,
          level: -4,
        },
        { notes: 'a2 a2 e3 a2 | c#3 e3 a2 e3 | a2 _ _ .', instrument: 'pickedBass', decay: 0.4, level: -5 },
        { notes: 'k s k s | k s [s s] [s s] | k+C! . . .', instrument: 'powerKit', decay: 1.2, level: -6 },
        { notes: '. . . . | . . . . | [a5 c#6] [e6 a6] [c#7 e7] .', instrument: 'glockenspiel', decay: 1, level: -7 },
      ]),
      glitter(1.5, -15),
    ],
    room: [0.9, 0.3],
  },
  /** Something was won: a curtain opens. */
  congratulations: {
    loud: levels.big,
    solo: true,
    layers: [
      { notes: 's? s? s s', instrument: 'powerKit', tempo: 640, decay: 0.2, level: -8 },
      rush(0.05, -9, 900, 5200, 0.3),
      ...together({ tempo: 300 }, [
        { notes: "[. c#5'] [e5' g#5'] | a5! _ _ _ | _ . . .", instrument: 'trumpet', decay: 0.5, vibrato: 0.3 },
        { notes: ". e4+g#4+d5' | c#4+e4+a4! _ _ _ | _ . . .", instrument: 'brass', decay: 0.5, level: -3 },
        { notes: '. e2 | a2 _ e3 _ | a2 . . .', instrument: 'pickedBass', decay: 0.5, level: -5 },
        { notes: '. . | [a5 c#6] [e6 a6] [c#6 e6] [a6 c#7] | e7 . . .', instrument: 'celesta', decay: 0.9, level: -3 },
        { notes: '. . | k+C! . . . | . . . .', instrument: 'powerKit', decay: 1.2, level: -6 },
      ]),
      glitter(0.9, -13, 1),
    ],
    room: [1, 0.35],
  },
});
