import { band, high, levels, recipes, via } from '../kit/write/recipe';

/** Effects that play along in the music. */
export const players = recipes({
  /** Finger snap: a slap in the palm with a hollow ring. */
  snap: {
    loud: levels.act,
    takes: 4,
    vary: { pitch: 0.5, shape: 0.08 },
    layers: [
      { noise: 'white', attack: 0.0005, decay: 0.035, filters: [band([2500, 1900], 2.5)], drive: 1 },
      { noise: 'white', at: 0.001, decay: 0.1, level: -5, filters: [band(1650, 6)] },
      { noise: 'white', attack: 0.0005, decay: 0.012, level: -8, filters: [high(4500)] },
    ],
    room: [0.35, 0.25],
  },
  /** A small bird in the hedge. */
  chirp: {
    loud: levels.act,
    takes: 3,
    vary: { pitch: 1, shape: 0.1 },
    layers: [0, 0.09, 0.2].map((at) => ({
      tone: 'sine',
      at,
      attack: 0.012,
      hold: 0.02,
      decay: 0.07,
      fm: { ratio: 0.04, depth: 1.2 },
      pitch: via([0, 2900], [0.03, 4100], [0.09, 3300]),
    })),
    room: [0.7, 0.5],
  },
  /** A zombie that would like to sing bass. It hums d3 where c5 is written. */
  grunt: {
    loud: levels.act,
    takes: 3,
    vary: { pitch: 0.15, shape: 0.08 },
    layers: [
      {
        voice: 'oao',
        pitch: via([0, 130], [0.05, 148], [0.25, 144]),
        growl: 0.5,
        size: 1.05,
        attack: 0.018,
        hold: 0.1,
        decay: 0.24,
      },
    ],
  },
});
