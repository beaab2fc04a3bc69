import { band, high, type Layer, levels, low, partials, recipes, via } from '../kit/write/recipe';
import { glitter, rush, snap, squelch, thump } from '../shared/layers';

/** What is heard on the road. Notes are those of the music, A minor. */
export const race = recipes({
  /** Diamonds come in dozens: they run up the scale, and then dance at its upper end. */
  diamond: {
    loud: levels.tick,
    takes: 3,
    vary: { shape: 0.1 },
    climb: [0, 3, 5, 7, 10, 12, 15, 17, 15, 12, 15, 10, 12, 7, 10, 12],
    layers: [
      snap(-6, 6000),
      { tone: partials([1, 1], [3, 0.45], [5.4, 0.25]), pitch: 880, decay: 0.34, level: -2 },
      { notes: 'a5', instrument: 'kalimba', tempo: 2000, decay: 0.3, level: -2 },
      { notes: 'a6', instrument: 'celesta', tempo: 2000, decay: 0.35, level: -5 },
    ],
  },
  /** A pad pushes: the air tears, the road hums. Pads in a row push higher each time. */
  speedup: {
    loud: levels.tick + 0.5,
    takes: 3,
    vary: { shape: 0.08 },
    climb: [0, 3, 5, 7, 10],
    layers: [
      thump(-3, 190, 0.16),
      {
        tone: 'saw',
        pitch: via([0, 110], [0.16, 440], [0.5, 660]),
        spread: 20,
        attack: 0.01,
        hold: 0.12,
        decay: 0.34,
        filters: [low(via([0, 900], [0.18, 5200], [0.5, 1400]), 2)],
        level: -2,
        drive: 1,
      },
      {
        noise: 'white',
        attack: 0.03,
        hold: 0.05,
        decay: 0.5,
        level: -2,
        filters: [band(via([0, 700], [0.16, 4800], [0.55, 1500]), 1.1)],
      },
      {
        notes: ['[e5 a5]', '[d5 a5]', '[a4 e5]'],
        instrument: 'cleanGuitar',
        tempo: 900,
        at: 0.03,
        decay: 0.3,
        level: -5,
      },
    ],
  },
  /** The player passes another ball: a rush of air, and a note that climbs while the next one follows soon. */
  pass: {
    loud: levels.tick,
    takes: 3,
    vary: { shape: 0.1 },
    climb: [0, 3, 5, 7, 10, 12, 15, 17, 15, 12],
    layers: [
      {
        noise: 'white',
        attack: 0.05,
        hold: 0.02,
        decay: 0.17,
        filters: [band(via([0, 1100], [0.06, 4200], [0.24, 900]), 1.5)],
      },
      { tone: 'triangle', pitch: via([0, 520], [0.06, 880], [0.22, 700]), attack: 0.03, decay: 0.14, level: -7 },
      { notes: 'a5', instrument: 'marimba', tempo: 2000, at: 0.04, decay: 0.2, level: -4 },
    ],
  },
  /** Another ball bursts, some way off. */
  dead: {
    loud: levels.tick + 1,
    takes: 4,
    vary: { pitch: 2, shape: 0.14 },
    layers: [
      { tone: 'sine', pitch: via([0, 900], [0.05, 260]), decay: 0.08, drive: 1 },
      snap(-2, 3000),
      squelch(0.02, -1),
      { noise: 'pink', at: 0.01, decay: 0.2, level: -3, filters: [band([1800, 500], 0.8)], drive: 1 },
    ],
    room: [0.4, 0.2],
  },
  /** The player's ball bursts, and the music has stopped. */
  gameover: {
    loud: levels.big,
    layers: [
      snap(3, 3400),
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        shift: -5,
        decay: 0.5,
        level: 1,
        filters: [high(220)],
        drive: 2,
      },
      { notes: 'C+S+k!', instrument: 'powerKit', tempo: 240, decay: 1, level: -2 },
      thump(-2, 120, 0.5),
      squelch(0.06, 0),
      { ...squelch(0.2, -5), hold: 0.05, decay: 0.25 },
      // What is left of it rolls away.
      ...[0.34, 0.52, 0.67, 0.79, 0.88].map(
        (at, i): Layer => ({
          notes: 'w',
          instrument: 'woodblock',
          tempo: 4000,
          shift: -3 - i,
          at,
          decay: 0.09,
          level: -6 - i * 1.5,
        }),
      ),
      {
        notes: 'e4^ d#4~ d4~ a3~',
        instrument: 'trombone',
        tempo: 260,
        at: 0.12,
        decay: 0.4,
        level: -5,
        filters: [low(3500)],
      },
    ],
    room: [0.9, 0.25],
  },
  /** Three seconds to think: a clock, and a heart that beats faster. The last tick is the highest. */
  countdown: {
    loud: levels.act + 1,
    layers: [
      ...[0, 1, 2].flatMap((at): Layer[] => [
        { notes: 'W', instrument: 'woodblock', tempo: 4000, at, decay: 0.12, level: at },
        { notes: ['e5', 'g5', 'a5'][at]!, instrument: 'marimba', tempo: 2000, at, decay: 0.4, level: -1 + at },
        { notes: 'w', instrument: 'woodblock', tempo: 4000, at: at + 0.5, decay: 0.08, level: -8 },
      ]),
      ...[0.02, 0.3, 1.02, 1.26, 2.02, 2.2, 2.5, 2.68].map((at, i): Layer => thump(i % 2 ? -8 : -4, 110, 0.16, at)),
    ],
    room: [0.5, 0.2],
  },
  /** An award score of a diamond run is reached: a flourish. */
  awardTimes: {
    loud: levels.reward,
    layers: [
      rush(0, -10, 1500, 6000, 0.1),
      { notes: 'c5 e5 g5 c6', instrument: 'marimba', tempo: 1000, decay: 0.4, level: -2 },
      { notes: 'e5+g5+c6!', instrument: 'trumpet', tempo: 420, at: 0.24, decay: 0.4, level: -2 },
      { notes: 'c5+e5+g5!', instrument: 'brass', tempo: 420, at: 0.24, decay: 0.4, level: -3 },
      { notes: 'g6 c7 e7 g7', instrument: 'glockenspiel', tempo: 900, at: 0.26, decay: 0.8, level: -6 },
      { notes: 's+C', instrument: 'kit', tempo: 420, at: 0.24, decay: 0.6, level: -8 },
      glitter(0.3, -15),
    ],
    room: [0.7, 0.3],
  },
});
