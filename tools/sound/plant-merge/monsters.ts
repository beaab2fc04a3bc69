/*
 * Describes the sounds of monsters that are hit or die, and the warning before a big fight. Both
 * deaths come from farewell, which takes the vowels, three pitches and a size and adds the same
 * thump and squelch to each. The keys are effect names. They are spread last into plantMerge, so a
 * key that another group also uses would replace that group's effect without a word.
 */
import { band, type Layer, levels, partials, recipes, via } from '../kit/write/recipe';
import { snap, squelch, thump, together } from '../shared/layers';

/** They fall over more surprised than sad. */
const farewell = (voice: string, pitch: readonly [number, number, number], size: number): readonly Layer[] => [
  {
    voice,
    pitch: via([0, pitch[0]], [0.08, pitch[1]], [0.42, pitch[2]]),
    growl: 0.6,
    breath: 0.25,
    size,
    attack: 0.012,
    hold: 0.18,
    decay: 0.3,
  },
  thump(-7, 190, 0.12, 0.28),
  squelch(0.3, -11),
];

/**
 * In warning, a step at tempo 260 lasts 60 / 260 = 0.23 s, so the brass reaches its long f chord,
 * the seventh step, after about 1.38 s. The growling voice at 1.35 and the noise at 1.4 are timed
 * to it by hand and have to move with the tempo.
 */
export const monsters = recipes({
  /** A monster behind a pot lid or a shield is hit. */
  damage_01: {
    loud: levels.tick - 3.5,
    takes: 4,
    vary: { pitch: 0.9, shape: 0.12 },
    layers: [
      snap(-3, 4200),
      { tone: partials([1, 1], [1.59, 0.8], [2.14, 0.6], [2.92, 0.5], [4.1, 0.3]), pitch: 523, decay: 0.2, level: -1 },
      { notes: 'n', instrument: 'kit', tempo: 4000, shift: -3, decay: 0.1, level: -5 },
    ],
  },
  death_01: {
    loud: levels.tick + 1,
    takes: 4,
    vary: { pitch: 2.2, shape: 0.13 },
    layers: farewell('uaou', [150, 225, 82], 1.05),
    room: [0.3, 0.15],
  },
  death_02: {
    loud: levels.tick + 1,
    takes: 4,
    vary: { pitch: 2.2, shape: 0.13 },
    layers: farewell('eiau', [215, 330, 125], 1.22),
    room: [0.3, 0.15],
  },
  /** A boss or the last wave is announced: low drums and an alarm bell, without the garden's flutes. */
  warning: {
    loud: levels.big,
    layers: [
      ...together({ tempo: 260 }, [
        { notes: 'l! . l! . | l! l m T! | . . . .', instrument: 'roomKit', shift: -3, decay: 0.6, level: -3, drive: 1 },
        { notes: "e3+e4'! . e3+e4'! . | e3+e4'! . f3+f4! _ | _ _ _ .", instrument: 'brass', decay: 0.5 },
        { notes: "e4+b4'! . e4+b4'! . | e4+b4'! . f4+b4! _ | _ _ _ .", instrument: 'horns', decay: 0.5, level: -3 },
        { notes: 'e5 . b4 . | e5 . b4 . | e5 . . .', instrument: 'tubularBells', decay: 0.8, level: -6 },
      ]),
      {
        voice: 'uoaou',
        pitch: via([0, 88], [0.4, 140], [1.1, 76]),
        growl: 0.85,
        breath: 0.3,
        size: 0.85,
        at: 1.35,
        attack: 0.12,
        hold: 0.6,
        decay: 0.6,
        level: -4,
      },
      { noise: 'pink', at: 1.4, attack: 0.2, hold: 0.3, decay: 0.6, level: -13, filters: [band([700, 350], 1)] },
    ],
    room: [1.1, 0.35],
  },
});
