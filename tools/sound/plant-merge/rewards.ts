/*
 * Describes the sounds for a merge, a won level and a lost one. Each recipe stacks layers:
 * together gives several instruments one tempo and start, while single layers such as the pan
 * flute and rush carry their own time in seconds. Those times do not follow a changed tempo and
 * have to be worked out again.
 */
import { band, levels, recipes, via } from '../kit/write/recipe';
import { glitter, rush, together } from '../shared/layers';

/**
 * In the merge, a step at tempo 950 lasts 0.063 s, so four notes from 0.1 on start their last at
 * 0.29, just before the pan flute at 0.3. Kalimba and marimba hold the same three lists in the
 * same order, one for each take, to stay in unison. The tune of win is a copy, not a link to
 * gardenTheme. In lost, 16 steps of 0.24 s put the last bar at 3.84, and rush swells into it from
 * 3.7.
 */
export const rewards = recipes({
  /** Two plants become one: leaves rustle, a bud opens in four notes. */
  hechengchenggong: {
    loud: levels.reward,
    takes: 3,
    vary: { shape: 0.06 },
    layers: [
      {
        noise: 'crackle',
        grains: via([0, 300], [0.16, 900], [0.3, 100]),
        attack: 0.01,
        hold: 0.1,
        decay: 0.25,
        level: -8,
        filters: [band([2600, 5200], 0.9)],
      },
      {
        tone: 'sine',
        pitch: via([0, 300], [0.1, 560], [0.14, 880]),
        attack: 0.02,
        hold: 0.06,
        decay: 0.1,
        level: -4,
        drive: 0.8,
      },
      ...together({ tempo: 950, at: 0.1 }, [
        { notes: ['g5 b5 d6 g6', 'd5 g5 b5 d6', 'e5 g5 b5 e6'], instrument: 'kalimba', decay: 0.7 },
        { notes: ['g5 b5 d6 g6', 'd5 g5 b5 d6', 'e5 g5 b5 e6'], instrument: 'marimba', decay: 0.5, level: -2 },
      ]),
      { notes: 'd6+g6', instrument: 'panFlute', tempo: 950, at: 0.3, attack: 0.02, hold: 0.12, decay: 0.5, level: -9 },
      glitter(0.32, -17, 0.6),
    ],
    room: [0.7, 0.35],
  },
  /** A level is won: the garden theme's first bars, with all its players, and a bow. */
  win: {
    loud: levels.big,
    solo: true,
    layers: together({ tempo: 250 }, [
      { notes: 'g5 . e5 d5 | . b4 d5 . | g5 a5 b5 d6 | g6! _ . .', instrument: 'flute', decay: 0.5, vibrato: 0.3 },
      { notes: 'g5 . e5 d5 | . b4 d5 . | g5 a5 b5 d6 | g6 . . .', instrument: 'marimba', decay: 0.6, level: -3 },
      {
        notes:
          "g4+b4+d5' . g4+b4+d5' g4+b4+d5' | . g4+b4+d5' g4+b4+d5' . | c5+e5+g5' . d5+f#5+a5' . | g4+b4+d5+g5! _ . .",
        instrument: 'ukulele',
        decay: 0.7,
        level: -4,
      },
      { notes: 'g2 . . d3 | . . g2 . | c3 . d3 . | g2 _ . .', instrument: 'bass', decay: 0.5, level: -5 },
      { notes: 'k . y r | y k r y | k y s [s s] | k+c! . . .', instrument: 'kit', decay: 1.2, level: -7 },
      { notes: '. . . . | . . . . | . . . . | [d6 g6] [b6 d7] . .', instrument: 'glockenspiel', decay: 1, level: -7 },
    ]),
    room: [0.9, 0.3],
  },
  /** A level is lost: the same tune sits down and sighs. */
  lost: {
    loud: levels.big - 1,
    solo: true,
    layers: [
      ...together({ tempo: 250 }, [
        {
          notes: 'g5 . eb5 d5 | . b4 d5 . | c5~ _ b4~ _ | bb4~ _ _ a4~ | g4~ _ _ .',
          instrument: 'clarinet',
          decay: 0.5,
          vibrato: 0.6,
        },
        {
          notes: "g3' . . b3' | . . g3' . | eb3 _ d3 _ | c#3 _ _ d3 | g2' . . .",
          instrument: 'bassoon',
          decay: 0.4,
          level: -3,
        },
        {
          notes: "g4+b4' . . g4+b4' | . . g4+b4' . | g4+c5' . . . | g4+bb4' . . f#4+c5' | g4+bb4+d5? _ . .",
          instrument: 'ukulele',
          decay: 0.8,
          level: -5,
        },
      ]),
      rush(3.7, -16, 1800, 500, 0.3),
    ],
    room: [0.9, 0.3],
  },
});
