// Effects of the gun-merge shooter. Pitched ones are in G minor or B flat, like its music.

import { type Layer, levels, recipes } from '../kit/write/recipe';

/** The dry snap that starts every shot and most blows. */
const snap = (level: number, at = 5200): Layer => ({
  noise: 'white',
  attack: 0.0005,
  decay: 0.02,
  level,
  filters: [{ kind: 'band', at: [at, at * 0.5], q: 0.7 }],
  drive: 1,
});

/** Something soft and wet gives way. */
const squelch = (at: number, level: number): Layer => ({
  noise: 'pink',
  at,
  attack: 0.004,
  hold: 0.03,
  decay: 0.16,
  level,
  tremble: [42, 0.75],
  filters: [
    {
      kind: 'band',
      at: [
        [0, 650],
        [0.05, 2100],
        [0.16, 700],
      ],
      q: 5,
    },
  ],
});

/** One coin: three ringing modes of a small disc, which are not a chord. */
const disc = (pitch: number, at: number, level: number, decay: number): Layer => ({
  tone: [
    [1, 1],
    [2.71, 0.6],
    [4.23, 0.35],
    [5.43, 0.15],
  ],
  pitch,
  at,
  level,
  decay,
});

export const gunMerge = recipes({
  // ---- touch
  button: {
    loud: levels.act,
    takes: 2,
    vary: { pitch: 0.3, shape: 0.05 },
    layers: [
      // Wood under a fingertip, with just enough pitch to be friendly.
      { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: -3, decay: 0.1 },
      { noise: 'pink', decay: 0.045, level: -1, filters: [{ kind: 'band', at: [700, 1500], q: 1.2 }], drive: 1 },
      { notes: 'd6', instrument: 'marimba', tempo: 4000, decay: 0.16, level: -6 },
      { tone: 'sine', pitch: [420, 980], decay: 0.04, level: -5 },
      snap(-9, 3600),
    ],
  },
  buy: {
    loud: levels.act,
    layers: [
      // A drawer shuts, then two notes of bell.
      { noise: 'pink', decay: 0.09, level: -3, filters: [{ kind: 'band', at: [1600, 650], q: 1.1 }], drive: 1 },
      { notes: 'bb5 f6 . .', instrument: 'glockenspiel', tempo: 620, at: 0.06, decay: 0.6, level: -2 },
      { notes: 'bb5 f6 . .', instrument: 'marimba', tempo: 620, at: 0.06, decay: 0.35 },
      disc(2349, 0.16, -12, 0.5),
    ],
    room: [0.4, 0.25],
  },
  merge: {
    loud: levels.reward,
    layers: [
      // Two things rush together, pop after 0.1 s (the flash belongs there), and something brighter rings.
      { noise: 'white', attack: 0.1, decay: 0.06, level: -9, filters: [{ kind: 'band', at: [900, 5200], q: 1.4 }] },
      {
        tone: 'triangle',
        pitch: [
          [0, 233],
          [0.1, 620],
          [0.14, 930],
        ],
        attack: 0.02,
        hold: 0.07,
        decay: 0.08,
        level: -7,
        drive: 0.6,
      },
      { tone: 'sine', pitch: [1300, 380], at: 0.1, decay: 0.09, level: 0, drive: 0.5 },
      { ...snap(-2, 4200), at: 0.1 },
      { notes: 'g5 bb5 d6 g6', instrument: 'marimba', tempo: 1200, at: 0.11, decay: 0.5 },
      { notes: 'g5 bb5 d6 g6', instrument: 'celesta', tempo: 1200, at: 0.11, decay: 0.9, level: -3 },
      { notes: '. . . [d7 g7] | . . . .', instrument: 'glockenspiel', tempo: 1200, at: 0.11, decay: 1.2, level: -3 },
      {
        noise: 'white',
        at: 0.22,
        attack: 0.03,
        decay: 0.8,
        level: -13,
        filters: [{ kind: 'band', at: [5000, 8500], q: 0.9 }],
        tremble: [21, 0.85],
      },
    ],
    room: [0.8, 0.4],
  },
  levelUp: {
    loud: levels.big,
    layers: [
      {
        notes: '[. . bb4+d5] [f4+bb4 f4+bb4 f4+bb4] ab4+c5+eb5 bb4+d5+f5 | _ _ . .',
        instrument: 'brass',
        tempo: 172,
        decay: 0.5,
      },
      {
        notes: '[. . bb5] [f5 f5 f5] eb6 f6 | _ _ . .',
        instrument: 'trumpet',
        tempo: 172,
        decay: 0.5,
        level: -3,
        vibrato: 0.3,
      },
      {
        notes: '. . ab5+c6+eb6 [bb5 d6 f6 bb6] | _ . . .',
        instrument: 'glockenspiel',
        tempo: 172,
        decay: 1,
        level: -5,
      },
      { notes: '. [s? s s] s k+s+C+H! | . . . .', instrument: 'orchestraKit', tempo: 172, decay: 1.2, level: -6 },
    ],
    room: [1, 0.3],
  },

  // ---- money
  coin: {
    loud: levels.tick,
    takes: 4,
    vary: { pitch: 0.7, shape: 0.12 },
    layers: [snap(-10, 7500), disc(1397, 0, -4, 0.25), disc(1760, 0.05, 0, 0.6)],
  },
  coinShower: {
    loud: levels.reward,
    layers: [
      ...[0, 0.09, 0.15, 0.2, 0.26, 0.3, 0.35, 0.39, 0.44, 0.48, 0.53, 0.59, 0.66, 0.74, 0.84, 0.97].map((at, i) =>
        disc(
          [1397, 1865, 1568, 2349, 1760, 1397, 2093, 1568, 2349, 1865, 2794, 1760, 2093, 1568, 2349, 1865][i]!,
          at,
          -6 + 6 * Math.sin((i / 15) * Math.PI),
          0.45,
        ),
      ),
      {
        noise: 'crackle',
        grains: [
          [0, 40],
          [0.4, 200],
          [1.1, 20],
        ],
        attack: 0.1,
        hold: 0.7,
        decay: 0.5,
        level: -7,
        filters: [{ kind: 'band', at: 5500, q: 1 }],
      },
      { notes: 'bb5 d6 f6 bb6 | d6 f6 bb6 .', instrument: 'glockenspiel', tempo: 400, decay: 0.7, level: -6 },
    ],
    room: [0.6, 0.25],
  },

  // ---- guns: a recorded shot gives the grain, synthesis the character
  pistol: {
    loud: levels.tick + 1,
    takes: 3,
    vary: { pitch: 0.6, shape: 0.08 },
    layers: [
      snap(1),
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        shift: 7,
        decay: 0.24,
        level: 0,
        filters: [
          { kind: 'high', at: 420 },
          { kind: 'peak', at: 1700, q: 0.8, boost: 5 },
        ],
        drive: 1,
      },
      { notes: 's!', instrument: 'roomKit', tempo: 4000, shift: 4, decay: 0.14, level: -4 },
      {
        tone: 'triangle',
        pitch: [
          [0, 560],
          [0.025, 290],
          [0.1, 180],
        ],
        decay: 0.09,
        level: -10,
        drive: 2,
      },
    ],
  },
  shotgun: {
    loud: levels.tick + 2.5,
    takes: 3,
    vary: { pitch: 0.5, shape: 0.08 },
    layers: [
      snap(0, 4200),
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        hold: 0.05,
        decay: 0.4,
        level: 1,
        filters: [
          { kind: 'high', at: 220 },
          { kind: 'peak', at: 1300, q: 0.7, boost: 5 },
        ],
        drive: 2,
      },
      {
        noise: 'white',
        hold: 0.02,
        decay: 0.3,
        level: -3,
        filters: [
          { kind: 'low', at: [6000, 600], q: 0.8 },
          { kind: 'high', at: 500 },
        ],
        drive: 2,
      },
      {
        noise: 'crackle',
        grains: 900,
        at: 0.008,
        decay: 0.16,
        level: -5,
        filters: [{ kind: 'band', at: 3200, q: 0.7 }],
      },
      {
        tone: 'triangle',
        pitch: [
          [0, 400],
          [0.04, 210],
          [0.18, 120],
        ],
        decay: 0.16,
        level: -9,
        drive: 4,
      },
      // Pump: back, forth.
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: -4, at: 0.27, decay: 0.08, level: -13 },
      {
        noise: 'white',
        at: 0.27,
        attack: 0.004,
        decay: 0.07,
        level: -16,
        filters: [{ kind: 'band', at: [1500, 2600], q: 2 }],
      },
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: 1, at: 0.355, decay: 0.08, level: -11 },
      {
        noise: 'white',
        at: 0.355,
        attack: 0.002,
        decay: 0.09,
        level: -14,
        filters: [{ kind: 'band', at: [2700, 1200], q: 2 }],
      },
    ],
    room: [0.35, 0.2],
  },
  laser: {
    loud: levels.tick + 1,
    takes: 3,
    vary: { pitch: 0.5, shape: 0.06 },
    layers: [
      {
        tone: 'saw',
        pitch: [
          [0, 2300],
          [0.05, 1150],
          [0.26, 330],
        ],
        spread: 14,
        decay: 0.3,
        fm: { ratio: 1.5, depth: [3.5, 0.3] },
        filters: [{ kind: 'low', at: [7000, 1200], q: 2.5 }],
        drive: 1,
      },
      {
        tone: 'sine',
        pitch: [
          [0, 1500],
          [0.14, 380],
        ],
        decay: 0.16,
        level: -5,
        drive: 1,
      },
      { noise: 'white', decay: 0.07, level: -7, filters: [{ kind: 'band', at: [6000, 2500], q: 1.5 }] },
      {
        tone: 'saw',
        pitch: [
          [0, 1150],
          [0.2, 330],
        ],
        spread: 10,
        at: 0.1,
        decay: 0.22,
        level: -12,
        filters: [{ kind: 'low', at: [4000, 900] }],
      },
    ],
  },
  cannon: {
    loud: levels.act,
    takes: 2,
    vary: { pitch: 0.5, shape: 0.07 },
    layers: [
      snap(-5, 2400),
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        shift: -7,
        hold: 0.04,
        decay: 0.5,
        level: 0,
        filters: [
          { kind: 'high', at: 200 },
          { kind: 'peak', at: 700, q: 0.8, boost: 6 },
        ],
        drive: 2,
      },
      {
        tone: 'triangle',
        pitch: [
          [0, 480],
          [0.05, 220],
          [0.35, 100],
        ],
        decay: 0.36,
        level: -6,
        drive: 6,
        filters: [{ kind: 'low', at: 2500 }],
      },
      // The air in the barrel.
      {
        noise: 'pink',
        at: 0.012,
        attack: 0.02,
        decay: 0.5,
        level: -4,
        filters: [{ kind: 'band', at: [640, 430], q: 9 }],
      },
    ],
    room: [0.6, 0.25],
  },

  // ---- zombies
  hit: {
    loud: levels.tick,
    takes: 3,
    vary: { pitch: 1.4, shape: 0.15 },
    layers: [
      snap(-1, 2800),
      {
        notes: 'S!',
        instrument: 'kit',
        tempo: 4000,
        shift: -5,
        decay: 0.1,
        level: 0,
        filters: [
          { kind: 'low', at: 4500 },
          { kind: 'high', at: 330 },
        ],
        drive: 1,
      },
      {
        tone: 'triangle',
        pitch: [
          [0, 520],
          [0.03, 280],
          [0.09, 190],
        ],
        decay: 0.1,
        level: -8,
        drive: 2,
      },
      squelch(0.02, -4),
    ],
  },
  death: {
    loud: levels.act,
    takes: 3,
    vary: { pitch: 2, shape: 0.12 },
    layers: [
      {
        voice: 'uaou',
        pitch: [
          [0, 170],
          [0.09, 245],
          [0.3, 180],
          [0.65, 88],
        ],
        growl: 0.75,
        breath: 0.25,
        size: 1.1,
        attack: 0.015,
        hold: 0.4,
        decay: 0.6,
      },
      squelch(0.4, -10),
      { noise: 'pink', at: 0.5, decay: 0.16, level: -7, filters: [{ kind: 'band', at: [900, 350], q: 0.8 }], drive: 3 },
    ],
    room: [0.4, 0.2],
  },

  // ---- battle
  explosion: {
    loud: levels.big,
    takes: 2,
    vary: { pitch: 1, shape: 0.1 },
    layers: [
      // The crack, the fireball, the ground, the rumble, and then stones and splinters come down.
      snap(3, 3500),
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        shift: -2,
        decay: 0.3,
        level: 4,
        filters: [
          { kind: 'high', at: 260 },
          { kind: 'peak', at: 1600, q: 0.7, boost: 5 },
        ],
        drive: 2,
      },
      {
        notes: 'c5',
        instrument: 'gunshot',
        tempo: 4000,
        shift: -14,
        hold: 0.15,
        decay: 1.6,
        level: -2,
        filters: [
          { kind: 'high', at: 200 },
          { kind: 'peak', at: 900, q: 0.7, boost: 6 },
        ],
        drive: 2,
      },
      {
        noise: 'white',
        attack: 0.002,
        hold: 0.03,
        decay: 1.4,
        level: -4,
        filters: [
          {
            kind: 'low',
            at: [
              [0, 7000],
              [0.15, 2800],
              [1.3, 500],
            ],
            q: 0.8,
          },
          { kind: 'high', at: 280 },
        ],
        drive: 2,
      },
      {
        tone: 'triangle',
        pitch: [
          [0, 330],
          [0.08, 150],
          [0.5, 75],
        ],
        decay: 0.6,
        level: -7,
        drive: 6,
      },
      {
        noise: 'pink',
        at: 0.08,
        attack: 0.05,
        hold: 0.1,
        decay: 1.7,
        level: -8,
        tremble: [13, 0.5],
        filters: [{ kind: 'band', at: [1100, 480], q: 0.9 }],
        drive: 2,
      },
      {
        noise: 'crackle',
        grains: [
          [0, 400],
          [0.5, 120],
          [1.2, 12],
        ],
        at: 0.15,
        hold: 0.3,
        decay: 1.6,
        level: -8,
        filters: [{ kind: 'band', at: [3800, 1800], q: 0.8 }],
      },
    ],
    room: [0.9, 0.25],
  },
  freeze: {
    loud: levels.reward,
    layers: [
      snap(-6, 6000),
      {
        noise: 'white',
        attack: 0.08,
        decay: 0.7,
        level: -8,
        filters: [
          {
            kind: 'band',
            at: [
              [0, 2500],
              [0.2, 7500],
              [0.7, 4500],
            ],
            q: 1.5,
          },
        ],
      },
      { notes: '[g5 a5] [c#6 eb6] [f6 g6] [a6 c#7]', instrument: 'celesta', tempo: 900, at: 0.03, decay: 1.2 },
      { notes: '. . g6+c#7 .', instrument: 'bells', tempo: 900, at: 0.06, decay: 1.3, level: -3 },
      {
        noise: 'crackle',
        grains: [
          [0, 20],
          [0.16, 500],
          [0.4, 40],
        ],
        at: 0.05,
        hold: 0.2,
        decay: 0.5,
        level: -4,
        filters: [{ kind: 'band', at: 4200, q: 2.5 }],
      },
    ],
    room: [1.2, 0.45],
  },
  warning: {
    loud: levels.big,
    layers: [
      // Three knocks and a tritone; then those who knocked answer.
      { notes: "g3+g4'! [. g3+g4'] g3+g4'! . | c#4+c#5! _ _ .", instrument: 'brass', tempo: 200, decay: 0.5 },
      {
        notes: "g3+bb3'! [. g3+bb3'] g3+bb3'! . | g3+bb3! _ _ .",
        instrument: 'horns',
        tempo: 200,
        decay: 0.6,
        level: -3,
      },
      {
        notes: 'k+S! [S? S] k+S! [S? S] | k+c+C! [S? S?] S? S?',
        instrument: 'orchestraKit',
        tempo: 200,
        decay: 0.6,
        level: -5,
      },
      {
        voice: 'uoau',
        pitch: [
          [0, 130],
          [0.3, 185],
          [1, 120],
        ],
        growl: 0.7,
        at: 1.3,
        attack: 0.12,
        hold: 0.5,
        decay: 0.8,
        level: -5,
        size: 0.95,
      },
      {
        voice: 'uou',
        pitch: [
          [0, 95],
          [0.4, 140],
          [1, 90],
        ],
        growl: 0.8,
        at: 1.4,
        attack: 0.15,
        hold: 0.5,
        decay: 0.8,
        level: -7,
        size: 0.85,
      },
    ],
    room: [1.1, 0.35],
  },

  // ---- endings, both made of the main theme's first bars
  win: {
    loud: levels.big,
    layers: [
      {
        notes: "d5' . [c#5 d5] b5^! | g5 _ a5' [a5 c6] | d6! _ _ .",
        instrument: 'clarinet',
        tempo: 200,
        decay: 0.5,
        vibrato: 0.3,
      },
      {
        notes: "d5' . [c#5 d5] b5 | g5 . a5 [a5 c6] | d6 . . .",
        instrument: 'xylophone',
        tempo: 200,
        decay: 0.8,
        level: -4,
      },
      {
        notes: "b4' . . [d5' d5'] | eb5 _ f5' [f5' f5'] | g5! _ _ .",
        instrument: 'trumpet',
        tempo: 200,
        decay: 0.5,
        level: -4,
      },
      {
        notes: "g4+b4+d5' . . g4+b4+d5' | eb4+g4+bb4 _ f4+a4+c5 _ | g4+b4+d5! _ _ .",
        instrument: 'brass',
        tempo: 200,
        decay: 0.5,
        level: -5,
      },
      { notes: 'g2 . d3 g2 | eb3 . f3 . | g2 _ _ .', instrument: 'bass', tempo: 200, decay: 0.5, level: -5 },
      { notes: 'k . s [s? s?] | k+s . k+s [s s] | k+s+c! . . .', instrument: 'kit', tempo: 200, decay: 1.3, level: -7 },
      { notes: '. . . . | . . . . | [d6 g6] [b6 d7] . .', instrument: 'glockenspiel', tempo: 200, decay: 1, level: -8 },
    ],
    room: [0.9, 0.3],
  },
  lose: {
    loud: levels.big - 1,
    layers: [
      {
        notes: "d5' . [c#5 d5] bb4' | a4 _ ab4 _ | g4^ _ f#4^ . | g4' . . .",
        instrument: 'mutedTrumpet',
        tempo: 230,
        decay: 0.5,
        vibrato: 0.9,
      },
      {
        notes: "bb3' . . g3' | f#3 _ f3 _ | eb3 _ d3' . | g2' . . .",
        instrument: 'bassoon',
        tempo: 230,
        decay: 0.4,
        level: -2,
      },
      {
        notes: "g3+bb3+d4' . . g3+bb3+d4' | f#3+c4+d4' . f3+b3+d4' . | eb3+bb3+eb4' . d3+a3+c4' . | g3+bb3+d4 . . .",
        instrument: 'pizzicato',
        tempo: 230,
        decay: 0.5,
        level: -3,
      },
    ],
    room: [0.9, 0.3],
  },
});
