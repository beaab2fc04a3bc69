import { band, high, type Layer, levels, low, peak, recipes, via } from '../kit/write/recipe';
import { disc, glitter, rush, snap, squelch, thump } from '../shared/layers';

/** The recorded shot again, slow enough to be a house that falls. */
const blast = (shift: number, decay: number, level: number, bite: number): Layer => ({
  notes: 'c5',
  instrument: 'gunshot',
  tempo: 4000,
  shift,
  hold: decay / 10,
  decay,
  level,
  filters: [high(210), peak(bite, 6, 0.7)],
  drive: 2,
});

/** Real singers, slowed down until they are big and tired: the flesh around a synthetic throat. */
const groan = (at: number, level: number, notes: readonly string[], seconds: number): Layer => ({
  notes,
  instrument: 'choir',
  tempo: 240 / (seconds * 0.6),
  shift: -7,
  at,
  attack: 0.02,
  decay: seconds * 0.5,
  level,
  tremble: [9, 0.3],
  drive: 2,
  filters: [high(240), low(3600)],
});

export const battle = recipes({
  // The hero.
  /** "Ow!", more insulted than hurt. */
  man_hurt: {
    loud: levels.act,
    takes: 3,
    vary: { pitch: 1.2, shape: 0.1 },
    layers: [
      snap(-4, 2600),
      thump(-5, 210, 0.12),
      {
        voice: 'aou',
        pitch: via([0, 250], [0.05, 345], [0.22, 205]),
        growl: 0.25,
        breath: 0.2,
        size: 1.12,
        at: 0.02,
        attack: 0.012,
        hold: 0.12,
        decay: 0.2,
      },
    ],
    room: [0.3, 0.15],
  },
  /** The hero uses a skill: a breath, then a rush of air. */
  UseNormalSkill: {
    loud: levels.reward + 1,
    layers: [
      snap(-14, 2200),
      rush(0, -4, 600, 4200, 0.22),
      {
        tone: 'saw',
        pitch: [98, 392],
        spread: 18,
        attack: 0.16,
        decay: 0.1,
        level: -7,
        filters: [low([500, 4200], 1.5)],
      },
      snap(0, 3600, 0.2),
      thump(-3, 150, 0.34, 0.2),
      {
        notes: 'g3+d4+g4! .',
        instrument: 'overdrive',
        tempo: 260,
        at: 0.2,
        decay: 0.5,
        level: -1,
        filters: [high(250)],
      },
      { notes: 'k+C!', instrument: 'powerKit', tempo: 260, at: 0.2, decay: 0.7, level: -4 },
      { notes: 'g5 d6 g6 .', instrument: 'celesta', tempo: 900, at: 0.22, decay: 0.8, level: -7 },
      glitter(0.24, -13, 0.7),
    ],
    room: [0.7, 0.25],
  },
  /** Coins and diamonds that reach their counter, in rows: they climb the scale of the music. */
  get_coin: {
    loud: levels.tick - 0.5,
    takes: 3,
    vary: { shape: 0.12 },
    climb: [0, 3, 5, 7, 10, 12, 10, 7],
    layers: [
      snap(-10, 7500),
      disc(1175, 0, -5, 0.2),
      disc(1568, 0.045, 0, 0.42),
      { notes: 'd5 g5', instrument: 'kalimba', tempo: 1330, decay: 0.3, level: 0 },
      { notes: 'd6 g6', instrument: 'vibraphone', tempo: 1330, decay: 0.3, level: -3 },
    ],
  },

  // Zombies.
  /** A zombie dies with a wet groan. Many die at once, so it is short. */
  dead1: {
    loud: levels.tick + 2,
    takes: 4,
    vary: { pitch: 2.4, shape: 0.13 },
    layers: [
      {
        voice: 'uaou',
        pitch: via([0, 165], [0.07, 240], [0.22, 175], [0.45, 88]),
        growl: 0.75,
        breath: 0.25,
        size: 1.1,
        attack: 0.012,
        hold: 0.24,
        decay: 0.34,
      },
      groan(0, -8, ['bb3^ d4~ a3~ e3~', 'd4^ c4~ g3~ d3~', 'g3^ bb3~ f3~ c3~', 'c4^ d4~ bb3~ e3~'], 0.5),
      squelch(0.26, -9),
      { noise: 'pink', at: 0.33, decay: 0.14, level: -7, filters: [band([900, 350], 0.8)], drive: 3 },
    ],
    room: [0.3, 0.15],
  },
  /** A new kind of zombie introduces itself, or a dead one lets its children out. */
  zombieShenYin1: {
    loud: levels.reward,
    takes: 3,
    vary: { pitch: 1.6, shape: 0.1 },
    layers: [
      {
        voice: 'uoaeo',
        pitch: via([0, 98], [0.25, 156], [0.6, 139], [1.1, 78]),
        growl: 0.8,
        breath: 0.3,
        size: 0.95,
        attack: 0.04,
        hold: 0.65,
        decay: 0.5,
        tremble: [7, 0.25],
      },
      groan(0.05, -7, ['g3^ bb3~ f3~ d3~', 'f3^ c4~ bb3~ f3~', 'bb3^ a3~ f3~ c3~'], 1.1),
      { noise: 'pink', at: 0.05, attack: 0.2, hold: 0.4, decay: 0.5, level: -12, filters: [band([900, 500], 1.2)] },
    ],
    room: [0.9, 0.35],
  },
  /** An enemy throws something, or leaves fire behind: a tongue of flame. */
  flamethrower_gun1: {
    loud: levels.act,
    takes: 2,
    vary: { pitch: 0.8, shape: 0.12 },
    layers: [
      { noise: 'crackle', grains: 700, decay: 0.05, level: -3, filters: [band(3600, 1)] },
      {
        noise: 'pink',
        attack: 0.05,
        hold: 0.25,
        decay: 0.35,
        filters: [band(via([0, 380], [0.15, 900], [0.6, 420]), 0.7)],
        tremble: [13, 0.4],
        drive: 2,
      },
      { noise: 'white', attack: 0.07, hold: 0.15, decay: 0.3, level: -5, filters: [band([3400, 1500], 0.6)] },
    ],
  },
  /** An enemy marks a place that will blow up: something small is put down, and ticks. */
  setBoom: {
    loud: levels.act - 1,
    takes: 2,
    vary: { pitch: 0.2, shape: 0.06 },
    layers: [
      { notes: 'r', instrument: 'kit', tempo: 4000, shift: -7, decay: 0.1, level: -2 },
      thump(-4, 230, 0.1),
      ...[0.12, 0.25].flatMap((at, i): Layer[] => [
        {
          tone: 'square',
          pitch: 784 * (1 + i / 3),
          at,
          hold: 0.03,
          decay: 0.05,
          level: -6,
          filters: [band(1900, 0.9)],
        },
        { notes: 'w', instrument: 'woodblock', tempo: 4000, shift: 4, at, decay: 0.05, level: -7 },
      ]),
    ],
  },
  /** A flying zombie comes into the picture. */
  planeFly: {
    loud: levels.act + 0.5,
    takes: 2,
    vary: { pitch: 1, shape: 0.08 },
    layers: [
      {
        tone: 'saw',
        pitch: via([0, 150], [0.5, 165], [0.68, 118], [1.3, 104]),
        spread: 26,
        attack: 0.45,
        hold: 0.12,
        decay: 0.9,
        filters: [band(via([0, 700], [0.55, 1900], [1.3, 520]), 0.7)],
        tremble: [23, 0.75],
        drive: 2,
      },
      {
        noise: 'pink',
        attack: 0.5,
        decay: 0.8,
        level: -4,
        filters: [band(via([0, 900], [0.55, 2600], [1.3, 600]), 0.9)],
      },
      {
        voice: 'eia',
        pitch: via([0, 290], [0.2, 370], [0.5, 240]),
        at: 0.42,
        attack: 0.03,
        hold: 0.2,
        decay: 0.3,
        level: -7,
        growl: 0.6,
        size: 1.2,
      },
    ],
    room: [0.5, 0.2],
  },

  // What shakes the ground.
  boom1: {
    loud: levels.reward,
    takes: 3,
    vary: { pitch: 1.4, shape: 0.1 },
    // An air strike sets off sixty in four seconds.
    apart: [0.14, 0.34],
    layers: [
      // The crack, the fireball, the ground; then splinters come down.
      snap(3, 3500),
      blast(-2, 0.28, 4, 1600),
      blast(-12, 0.9, -2, 900),
      {
        noise: 'white',
        hold: 0.02,
        decay: 0.8,
        level: -4,
        filters: [low(via([0, 7000], [0.12, 2600], [0.8, 500]), 0.8), high(280)],
        drive: 2,
      },
      thump(-5, 130, 0.4),
      // What phones can't play, and everything else should.
      { tone: 'sine', pitch: via([0, 120], [0.07, 62], [0.5, 44]), attack: 0.004, hold: 0.05, decay: 0.7, level: -2 },
      {
        noise: 'crackle',
        grains: via([0, 400], [0.3, 110], [0.8, 12]),
        at: 0.1,
        hold: 0.2,
        decay: 0.8,
        level: -9,
        filters: [band([3800, 1800], 0.8)],
      },
    ],
    room: [0.7, 0.2],
  },

  // Announcements.
  /** Three beats of the theme, which begins anew after the last: drums, a call, and off we go. */
  varorerozshort: {
    loud: levels.big,
    layers: [
      { notes: '[k+s s? s] [k+s s? s] [s s s s!] k+s+C!', instrument: 'powerKit', tempo: 176, decay: 0.5, level: -3 },
      { notes: "d4+a4' d4+a4' [eb4+bb4' f#4+c5'] g4+d5!'", instrument: 'brass', tempo: 176, decay: 0.4, level: -1 },
      { notes: "d3' d3' [eb3' f#3'] g3!'", instrument: 'trombone', tempo: 176, decay: 0.3, level: -3 },
      {
        voice: 'uaa',
        pitch: via([0, 120], [0.4, 175], [1, 220]),
        growl: 0.8,
        breath: 0.3,
        at: 0.32,
        attack: 0.1,
        hold: 0.45,
        decay: 0.3,
        level: -7,
      },
    ],
    room: [0.8, 0.25],
  },
  /** A wave is announced: laughter in the dark, and the ground trembles. */
  Icoming: {
    loud: levels.reward + 1,
    takes: 2,
    vary: { shape: 0.08 },
    layers: [
      { notes: 'l! . l m | T! . . .', instrument: 'roomKit', tempo: 330, shift: -4, decay: 0.5, level: -3, drive: 1 },
      { notes: 'g2+g3! _ _ _ | _ _ . .', instrument: 'horns', tempo: 330, decay: 0.6, level: -4 },
      ...[0, 0.17, 0.34].map(
        (at, i): Layer => ({
          voice: 'ea',
          pitch: [168 - i * 14, 118 - i * 12],
          growl: 0.7,
          breath: 0.4,
          size: 0.92,
          at: 0.1 + at,
          attack: 0.012,
          hold: 0.05,
          decay: 0.12,
          level: -i,
        }),
      ),
      {
        voice: 'uoau',
        pitch: via([0, 104], [0.3, 150], [0.9, 86]),
        growl: 0.8,
        at: 0.62,
        attack: 0.1,
        hold: 0.5,
        decay: 0.6,
        level: -1,
        size: 0.9,
      },
    ],
    room: [1.1, 0.35],
  },
});
