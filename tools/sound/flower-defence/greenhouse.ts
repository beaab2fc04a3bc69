/*
 * Writes a waltz as text and hands it to score: four chord strings, a tune for each, and two
 * patterns that groove and comp spread over the chords for bass and harp. Tunes, water, drops and
 * birds are typed by hand, three slots to a bar, and don't follow when a chord changes. Two
 * modules export the name players, so the shared one is called others here.
 */
import { comp, groove } from '../kit/write/chords';
import { score } from '../kit/write/score';
import { players as others } from '../shared/players';
import { players } from './players';

// For the garden, where no zombie comes: warm glass, wet leaves, and a slow waltz that has the battlefield's key and
// its falling third. Four sections of eight bars.

const glass = 'D | Bm | G | A7 | F#m | Bm | Em | A7';
/**
 * The last two bars are both D, because the tune holds its final d6 across the bar line for five
 * beats.
 */
const leaves = 'G | A7 | F#m | Bm | Em | A7 | D | D';
/**
 * E7 brings a g#, which is foreign to D major; the tune plays it in that bar and returns to g5
 * over A7.
 */
const rain = 'Bm | F#m | G | D | Em | Bm | E7 | A7';
/**
 * The first six bars are those of glass. Then A7 and D replace Em and A7, so this section closes
 * where glass stays open, and it stands last in all three orders.
 */
const noon = 'D | Bm | G | A7 | F#m | Bm | A7 | D';

/**
 * Ends on e5 over A7, unfinished.
 */
const glassTune = `a5 _ f#5 | b5 _ f#5 | b5 a5 g5 | e5 _ . | a5 _ f#5 | d5 f#5 b5 | g5 f#5 g5 | e5 _ .`;
/**
 * Repeats six bars of glassTune and then goes home through g5, e5 and c#5 to d5; change the shared
 * bars in both.
 */
const noonTune = `a5 _ f#5 | b5 _ f#5 | b5 a5 g5 | e5 _ . | a5 _ f#5 | d5 f#5 b5 | g5 e5 c#5 | d5 _ .`;
const leavesTune = `g5 _ b5 | c#6 _ a5 | a5 _ c#6 | b5 _ . | g5 a5 b5 | c#6 b5 a5 | d6 _ _ | _ _ .`;
/**
 * The closing g5 leads into the a5 that opens glass and noon, one of which follows the rain in
 * each order.
 */
const rainTune = `d6 _ b5 | c#6 _ a5 | b5 _ d6 | a5 _ . | g5 _ b5 | f#5 _ b5 | g#5 _ b5 | a5 _ g5`;

/**
 * Four bars long, so it fits twice into a section.
 */
const sway = 'r _ . | r _ q | r _ . | r q _';
/**
 * Two notes to a beat, up to 4 and back to 2, ready for the next bar's 1.
 */
const ripples = '[1 2] [3 4] [3 2]';

/**
 * In noon the vibes double the clarinet's tune, so they get a lower level there than in leaves,
 * where they lead.
 */
export const greenhouse = score({
  tempo: 104,
  beatsPerBar: 3,
  swing: 0.55,
  room: 1.1,
  parts: {
    clarinet: { instrument: 'clarinet', level: 0, from: 250, tone: [1500, 2], room: 0.3, vibrato: 0.25 },
    whistle: { instrument: 'whistle', level: -2, pan: -0.1, from: 350, room: 0.4, vibrato: 0.3 },
    vibes: { instrument: 'vibraphone', level: -2, pan: 0.2, from: 250, tone: [2400, 3], room: 0.4 },
    harp: { instrument: 'harp', level: -8, pan: -0.35, from: 220, room: 0.4 },
    strum: { instrument: 'nylonGuitar', level: -9, pan: 0.35, from: 220, room: 0.2, behind: -12 },
    oohs: { instrument: 'oohs', level: -12, pan: -0.2, from: 250, to: 4000, room: 0.45, behind: -15 },
    bass: { instrument: 'bass', level: -5, from: 36, drive: 0.5, tone: [800, 6], room: 0.08 },
    drops: { instrument: players.drop, level: -12, pan: 0.4, room: 0.5 },
    can: { instrument: players.water, level: -15, pan: 0.5, room: 0.1 },
    birds: { instrument: others.chirp, level: -16, pan: -0.55, room: 0.5 },
  },
  sections: {
    glass: {
      tune: 'clarinet',
      chords: glass,
      lines: {
        clarinet: glassTune,
        harp: comp(glass, ripples, 64),
        bass: groove(glass, sway, 28),
        birds: `. . . | . . . | . . . | . . c5 | . . . | . . . | . . . | . . e5`,
      },
    },
    leaves: {
      tune: 'vibes',
      chords: leaves,
      lines: {
        vibes: leavesTune,
        strum: comp(leaves, ". x' x'", 60),
        oohs: comp(leaves, 'x _ _', 62),
        bass: groove(leaves, sway, 28),
        can: `c5? . c5? | . c5? . | c5? . c5? | . . . | c5? . c5? | . c5? . | c5? . c5? | . . .`,
      },
    },
    rain: {
      tune: 'whistle',
      chords: rain,
      lines: {
        whistle: rainTune,
        harp: comp(rain, ripples, 64),
        oohs: comp(rain, 'x _ _', 62),
        bass: groove(rain, 'r _ _ | r _ .', 28),
        drops: `. . . | . . d5 | . . . | . c5 . | . . . | . . b4 | . . . | . g4 .`,
      },
    },
    noon: {
      tune: 'clarinet',
      chords: noon,
      levels: { vibes: -6 },
      lines: {
        clarinet: noonTune,
        vibes: noonTune,
        harp: comp(noon, ripples, 64),
        strum: comp(noon, ". x' x'", 60),
        bass: groove(noon, sway, 28),
        can: `. . . | . c5? . | c5? . c5? | . . . | . . . | . c5? . | c5? . c5? | . . .`,
        birds: `. . . | . . . | . . . | . . e5 | . . . | . . . | . . . | . . c5`,
      },
    },
  },
  form: ['glass', 'leaves', 'rain', 'noon'],
  encores: [
    ['rain', 'glass', 'leaves', 'noon'],
    ['leaves', 'rain', 'glass', 'noon'],
  ],
});
