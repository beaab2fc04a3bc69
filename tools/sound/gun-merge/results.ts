import { levels, recipes } from '../kit/write/recipe';
import { together } from '../shared/layers';

/** How a battle ended: both times the first bars of the theme, in another mood. */
export const results = recipes({
  Tutorial_Win: {
    loud: levels.big,
    solo: true,
    layers: together({ tempo: 200 }, [
      { notes: "d5' . [c#5 d5] b5^! | g5 _ a5' [a5 c6] | d6! _ _ .", instrument: 'clarinet', decay: 0.5, vibrato: 0.3 },
      { notes: 'd5 . [c#5 d5] b5 | g5 . a5 [a5 c6] | d6 . . .', instrument: 'xylophone', decay: 0.8, level: -4 },
      { notes: "b4' . . [d5' d5'] | eb5 _ f5' [f5' f5'] | g5! _ _ .", instrument: 'trumpet', decay: 0.5, level: -4 },
      {
        notes: "g4+b4+d5' . . g4+b4+d5' | eb4+g4+bb4 _ f4+a4+c5 _ | g4+b4+d5! _ _ .",
        instrument: 'brass',
        decay: 0.5,
        level: -5,
      },
      { notes: 'g2 . d3 g2 | eb3 . f3 . | g2 _ _ .', instrument: 'bass', decay: 0.5, level: -5 },
      { notes: 'k . s [s? s?] | k+s . k+s [s s] | k+s+c! . . .', instrument: 'kit', decay: 1.3, level: -7 },
      { notes: '. . . . | . . . . | [d6 g6] [b6 d7] . .', instrument: 'glockenspiel', decay: 1, level: -8 },
    ]),
    room: [0.9, 0.3],
  },
  Tutorial_Lose: {
    loud: levels.big - 1,
    solo: true,
    layers: together({ tempo: 230 }, [
      {
        notes: "d5' . [c#5 d5] bb4' | a4 _ ab4 _ | g4^ _ f#4^ . | g4' . . .",
        instrument: 'mutedTrumpet',
        decay: 0.5,
        vibrato: 0.9,
      },
      { notes: "bb3' . . g3' | f#3 _ f3 _ | eb3 _ d3' . | g2' . . .", instrument: 'bassoon', decay: 0.4, level: -2 },
      {
        notes: "g3+bb3+d4' . . g3+bb3+d4' | f#3+c4+d4' . f3+b3+d4' . | eb3+bb3+eb4' . d3+a3+c4' . | g3+bb3+d4 . . .",
        instrument: 'pizzicato',
        decay: 0.5,
        level: -3,
      },
    ]),
    room: [0.9, 0.3],
  },
});
