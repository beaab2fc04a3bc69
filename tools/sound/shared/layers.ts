import { band, type Layer, low, type Notes, partials, via } from '../kit/write/recipe';

/** The dry snap that starts every shot and most blows: the finger feels it. */
export const snap = (level: number, hertz = 5200, at = 0): Layer => ({
  noise: 'white',
  at,
  attack: 0.0005,
  decay: 0.02,
  level,
  filters: [band([hertz, hertz * 0.5], 0.7)],
  drive: 1,
});

/** A body that gives way: the weight of a blow, with overtones for small speakers. */
export const thump = (level: number, hertz: number, decay = 0.12, at = 0): Layer => ({
  tone: 'triangle',
  pitch: via([0, hertz * 2.2], [0.03, hertz * 1.2], [0.12, hertz * 0.75]),
  at,
  decay,
  level,
  drive: 3,
  filters: [low(2600)],
});

/** Something soft and wet. */
export const squelch = (at: number, level: number): Layer => ({
  noise: 'pink',
  at,
  attack: 0.004,
  hold: 0.03,
  decay: 0.16,
  level,
  tremble: [42, 0.75],
  filters: [band(via([0, 650], [0.05, 2100], [0.16, 700]), 5)],
});

/** One coin: the ringing parts of a small disc, which are not a chord. Soft ones: hundreds of coins ring in a fight. */
export const disc = (pitch: number, at: number, level: number, decay: number): Layer => ({
  tone: partials([1, 1], [2.71, 0.3], [4.23, 0.15], [5.43, 0.06]),
  pitch,
  at,
  level,
  decay,
});

/** Glitter that hangs in the air. */
export const glitter = (at: number, level: number, decay = 0.8): Layer => ({
  noise: 'white',
  at,
  attack: 0.03,
  decay,
  level,
  tremble: [21, 0.85],
  filters: [band([5000, 8500], 0.9)],
});

/** Air that something pushes aside: from one frequency to another. */
export const rush = (at: number, level: number, from: number, to: number, seconds = 0.15): Layer => ({
  noise: 'white',
  at,
  attack: seconds * 0.6,
  decay: seconds,
  level,
  filters: [band([from, to], 1.3)],
});

/** Instruments that play together: at one tempo, and from one moment on. */
export const together = (
  beat: Pick<Notes, 'tempo' | 'at'>,
  players: readonly Omit<Notes, 'tempo'>[],
): readonly Notes[] => players.map(({ notes, instrument, ...rest }) => ({ notes, instrument, ...beat, ...rest }));
