/*
 * Writes the garden's background music as text and hands it to score. Chord strings pass through
 * comp with a strum pattern and become accompaniment, while tunes and basses are spelled out note
 * by note. Sections gather one string per part, and form and encores put the sections in order.
 * Parts made by comp follow a changed chord string; written notes do not and have to be altered by
 * hand.
 */
import { comp } from '../kit/write/chords';
import { score } from '../kit/write/score';
import { players } from '../shared/players';

// A sunny morning in the front garden: ukulele, flute and marimba, with one cloud now and then. Five sections of eight
// bars. Shots of the plants are notes of the same key, so the fight plays along.

const porch = 'G | C | G | D7 | Em | Am7 | C D7 | G';
/**
 * B7 in bar 4 brings d# and A7 in bar 6 brings c#, both foreign to G major. The marimba of this
 * section holds 'Em | A7 | Am7 D7' as its own text, so a change to bars 5 to 7 is needed there
 * too.
 */
const dance = 'G | C | G | B7 | Em | A7 | Am7 D7 | G';
/**
 * F in bar 7 is the one chord outside G major, and clarinet, bassoon and bass all start that bar
 * on an f. The closing D7 leads to G, on which every section that follows begins.
 */
const clouds = 'Em | Bm | C | G | Am | Em | F | D7';
/**
 * Cm6 in bar 6 lowers e to eb. Steel drums and bass both play that eb, so the three change
 * together.
 */
const party = 'C | G | C | G | C | Cm6 | G | D7';

/**
 * Eight slots fill a bar of four beats, so one slot is half a beat.
 */
const rock = "x . x? x' . x x? x'";
const lift = "x . x? x' . x' . x'";
/**
 * Strums on slots 1, 4 and 7 count 3 + 3 + 2, and the silent slot 8 leaves a gap before the next
 * bar.
 */
const stop = "x' . . x' . . x' .";
/**
 * Four bars of pattern meet eight bars of chords, so it goes round twice and lift falls on bars 4
 * and 8.
 */
const easy = `${rock} | ${rock} | ${rock} | ${lift}`;
/**
 * In dance, stop falls on bars 4 and 8. In return the pattern runs once, over bars 5 to 8, and
 * stop closes the section.
 */
const lively = `${rock} | ${lift} | ${rock} | ${stop}`;
/**
 * Slot 1 stays empty in both bars because bass and drum strike there. The two bars go round four
 * times in party.
 */
const offbeat = ". x' . x' . x' x? x' | . x' . x' x? x' . x'";

/**
 * Bars 3 and 4 start on the thirds of their chords, b2 and f#2, not on the roots. So the line
 * moves by step across the bar lines: c3 to b2, g2 to f#2, d3 to e3. Bar 7 gives four slots to C
 * and four to D7.
 */
const porchBass = `g2 _ . d3 _ . b2 . | c3 _ . g2 _ . c3 . | b2 _ . d3 _ . g2 . | f#2 _ . a2 _ . d3 .
  | e3 _ . b2 _ . e3 . | a2 _ . e3 _ . c3 . | c3 _ . e3 d3 _ d3 . | g2 _ . d3 g2 . . .`;
/**
 * The seventh of B7, a2, falls to g2 under Em, and f#3 at the end of bar 7 climbs to g3.
 */
const danceBass = `g2 _ . d3 _ . b2 . | c3 _ . g2 _ . e3 . | d3 _ . b2 _ . g2 . | b2 _ . f#2 _ . a2 .
  | g2 _ . b2 _ . e3 . | e3 _ . c#3 _ . a2 . | a2 _ . c3 d3 _ f#3 . | g3 _ . d3 g2 . . .`;
/**
 * Bars 5 to 8 equal those of porchBass, so an edit there belongs in both. In bars 2 and 4, slots 7
 * and 8 lead up to the next bar, g2 a2 to b2 and d3 d3 to e3, together with two ukulele strums.
 */
const hopBass = `g2'! . . . . . . . | c3'! . . . . . g2 a2 | b2'! . . . . . . . | f#2'! . . . . . d3 d3
  | e3 _ . b2 _ . e3 . | a2 _ . e3 _ . c3 . | c3 _ . e3 d3 _ d3 . | g2 _ . d3 g2 . . .`;
/**
 * Seven bars strike slots 1, 4 and 7; the last has four even notes. Its f#2 lies a half step under
 * the g2 that opens return in the first encore.
 */
const partyBass = `c3 _ . g2 _ . e3 . | g2 _ . d3 _ . b2 . | c3 _ . g2 _ . e3 . | g2 _ . d3 _ . b2 .
  | c3 _ . g2 _ . c3 . | c3 _ . eb3 _ . g2 . | d3 _ . b2 _ . g2 . | d3 . a2 . d3 . f#2 .`;

/** Eight bars of shaker that breathe: each fourth bar looks ahead. */
const shake = `y? y! y? y y? y! y? y | % | % | y? y! y? y y? y! y y | y? y! y? y y? y! y? y | % | % | y? y! y? y y! . y y`;

/**
 * Names under lines and tune are keys of parts, and form and encores list keys of sections, so a
 * renamed key changes in all these places. Each line adds up to eight bars, also where comp fills
 * a piece: the marimba of dance has 4 written bars, 3 from comp and 1 written. In return, ukulele
 * and marimba hold the chords of porch as text of their own, which a new porch has to be copied
 * into.
 */
export const gardenTheme = score({
  tempo: 118,
  beatsPerBar: 4,
  swing: 0.54,
  room: 0.8,
  parts: {
    flute: { instrument: 'flute', level: 0, from: 300, tone: [2500, 2], room: 0.3, vibrato: 0.35 },
    ocarina: { instrument: 'ocarina', level: -6, octave: -1, pan: -0.3, from: 300, room: 0.35, vibrato: 0.25 },
    marimba: { instrument: 'marimba', level: -5, pan: 0.35, from: 200, tone: [2500, 3], room: 0.25 },
    clarinet: { instrument: 'clarinet', level: -1, pan: -0.15, from: 250, tone: [2000, -6], room: 0.3, vibrato: 0.3 },
    steel: { instrument: 'steelDrums', level: -1, pan: 0.1, from: 300, room: 0.25 },
    kalimba: { instrument: 'kalimba', level: -6, pan: -0.4, from: 300, room: 0.35 },
    bassoon: { instrument: 'bassoon', level: -5, pan: 0.3, from: 120, tone: [900, 3], room: 0.25 },
    ukulele: { instrument: 'ukulele', level: -6, pan: -0.3, from: 220, tone: [3000, 4], room: 0.15 },
    strings: { instrument: 'slowStrings', level: -9, pan: 0.2, from: 300, room: 0.4 },
    glock: { instrument: 'glockenspiel', level: -10, pan: 0.4, from: 500, room: 0.4 },
    bass: { instrument: 'bass', octave: -1, level: -4, from: 38, drive: 0.7, tone: [800, 7], room: 0.05 },
    toes: { instrument: 'mutedGuitar', level: -7, octave: 1, from: 200, drive: 0.3, tone: [1100, 5], room: 0.1 },
    birds: { instrument: players.chirp, level: -15, pan: -0.5, room: 0.6 },
    kit: { instrument: 'kit', level: -3, from: 100, drive: 0.3, room: 0.12 },
    shaker: { instrument: 'kit', level: -7, pan: -0.45, from: 2500, room: 0.1, behind: -28 },
    congas: { instrument: 'kit', level: -4, pan: 0.45, from: 150, room: 0.2 },
  },
  sections: {
    porch: {
      tune: 'flute',
      chords: porch,
      levels: { all: -2 },
      lines: {
        flute: `g5 . e5 d5 . b4 d5 . | e5 _ _ d5 _ _ . . | g5 . e5 d5 . b4 d5 . | a5 _ _ f#5 _ _ . .
          | b5 . a5 g5 . e5 g5 . | a5 _ g5 e5 _ _ d5 e5 | g5 . a5 b5 . a5 f#5 . | g5 _ _ _ . . . .`,
        marimba: `. . . . . . . . | . . . . . . g4 e4 | . . . . . . . . | . . . . . . d5 a4
          | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . d5 b4 d5 e5`,
        ukulele: comp(porch, easy, 63),
        bass: porchBass,
        toes: porchBass,
        shaker: shake,
        congas: `. . . . . . o? o | . . . . . . . o | . . . . . . o? o | . . . J? . J o o
          | . . . . . . o? o | . . . . . . . o | . . . . . . o? o | . . J . J? . o o`,
        birds: `. . . . . . . . | . . . . . c5 . . | . . . . . . . . | . . . . . . . .
          | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . c5 . . d5 .`,
      },
    },
    // The same walk with a skip in it: two bars lean out of the key and are back in time.
    dance: {
      tune: 'flute',
      chords: dance,
      lines: {
        flute: `g5 . e5 d5 . b4 d5 . | e5 _ _ d5 _ _ d5 e5 | g5 . e5 d5 . b4 d5 . | b5 _ _ a5 _ _ . .
          | g5 . f#5 e5 . g5 b5 . | c#6 . b5 a5 . g5 e5 . | c6 _ b5 a5 . f#5 a5 . | g5 _ _ d5 g5 . . .`,
        ocarina: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          | b5 . a5 g5 . b5 e6 . | e6 . d6 c#6 . b5 a5 . | e6 _ d6 c6 . a5 c6 . | b5 _ _ g5 b5 . . .`,
        marimba: `g5 . e5 d5 . b4 d5 . | e5 . . d5 . . g5 b5 | b4 . g4 g4 . d4 b4 . | d#5 . . f#5 . . b5 f#5
          | ${comp('Em | A7 | Am7 D7', '1 . 3 . 2 3 . 2', 66)} | g5 . b4 d5 g5 . d5 .`,
        ukulele: comp(dance, lively, 63),
        bass: danceBass,
        toes: danceBass,
        kit: `k . . k? r . . . | % | % | k . . k? r . k? . | k . . k? r . . . | % | k . . k? r . k? . | k . . k? r . s? s`,
        shaker: shake,
        congas: `. . J? . . . o? o | % | % | . . J? . J . o o | . . J? . . . o? o | % | % | . . J? . J o? o o`,
        glock: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . f#6 b6
          | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d6 g6`,
      },
    },
    clouds: {
      tune: 'clarinet',
      chords: clouds,
      lines: {
        clarinet: `b5 _ _ _ a5 _ g5 _ | f#5 _ _ _ _ _ d5 _ | e5 _ _ _ g5 _ c6 _ | b5 _ _ _ _ _ . .
          | c6 _ _ _ b5 _ a5 _ | g5 _ _ _ _ _ e5 _ | f5~ _ _ _ a5 _ c6 _ | a5 _ _ _ f#5 _ _ .`,
        kalimba: comp(clouds, '1 3 2 3 4 3 2 3 | 1 2 3 4 3 2 3 2', 72),
        strings: comp(clouds, 'x _ _ _', 62),
        bassoon: `e3 _ _ _ _ _ g3 _ | f#3 _ _ _ _ _ _ . | c3 _ _ _ _ _ e3 _ | d3 _ _ _ _ _ _ .
          | c3 _ _ _ _ _ e3 _ | e3 _ _ _ _ _ g3 _ | f3~ _ _ _ _ _ _ . | d3 _ . . a2 . d3 .`,
        bass: `e3 _ _ . . . b2 . | b2 _ _ . . . f#2 . | c3 _ _ . . . g2 . | g2 _ _ . . . b2 .
          | a2 _ _ . . . e3 . | e3 _ _ . . . b2 . | f2 _ _ . . . a2 . | d3 _ _ . d3 . f#2 .`,
        shaker: `y? . y . y? . y . | % | % | % | % | % | % | y? y y y! y! y y! y`,
        kit: `. . . . r? . . . | % | % | % | % | % | % | . . . . s? s? s s`,
        // The sun comes through, twice.
        glock: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . d6 g6 b6 .
          | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
    },
    // All others stop while the tune hops alone, then fall in again.
    return: {
      tune: 'flute',
      chords: porch,
      levels: { clarinet: -5, flute: 2 },
      lines: {
        flute: `g5 . e5 d5 . b4 d5 . | e5 _ _ g5 _ _ . . | d6 . b5 g5 . d5 g5 . | a5 _ _ c6 _ _ . .
          | b5 . a5 g5 . e5 g5 . | c6 _ a5 e5 _ _ a5 b5 | c6 . b5 a5 . f#5 a5 . | g5 _ _ _ _ . . .`,
        clarinet: `. . . . . . . . | . . . . e5 d5 c5 g4 | b4' . . . . . . . | . . . . f#5 e5 d5 a4
          | g4 _ _ _ b4 _ _ _ | c5 _ _ _ _ _ . . | e5 _ _ _ d5 _ c5 _ | b4 _ _ d5 b4 . . .`,
        marimba: `g4 . e4 d4 . b3 d4 . | e4 . . g4 . . . . | d5 . b4 g4 . d4 g4 . | a4 . . c5 . . . .
          | ${comp('Em | Am7 | C D7 | G', '1 2 3 . 2 3 . 3', 60)}`,
        ukulele: `${comp('G | C | G | D7', "x'! . . . . . . . | x'! . . . . . x? x'", 63)}
          | ${comp('Em | Am7 | C D7 | G', lively, 63)}`,
        bass: hopBass,
        toes: hopBass,
        kit: `k . . . . . . . | k . . . . . x x | k . . . . . . . | k . . . s? s? s s
          | k . . k? r . . . | k . . k? r . k? . | k . . k? r . . . | k . . k? r . s? s`,
        shaker: `. . y . . . y . | % | % | . . y . y? y y y! | y? y! y? y y? y! y? y | % | % | y? y! y? y y! . y y`,
        congas: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . o o
          | . . J? . . . o? o | % | % | . . J? . J o? o o`,
      },
    },
    party: {
      tune: 'steel',
      chords: party,
      levels: { steel: 1, kit: -3 },
      lines: {
        steel: `e5 . g5 . e5 g5 . a5 | g5 _ d5 b4 _ _ . . | e5 . g5 . e5 g5 . c6 | b5 _ g5 d5 _ _ . .
          | e5 . g5 . c6 g5 . e5 | eb5 . g5 . a5 g5 . eb5 | d5 . g5 . b5 g5 . d5 | c5 d5 f#5 a5 c6 _ a5 .`,
        ukulele: comp(party, offbeat, 64),
        marimba: comp(party, '1 . 3 . 2 3 . 2', 72),
        ocarina: `. . . . . . . . | . . . . . . g6 d6 | . . . . . . . . | . . . . . . d6 g6
          | c6 _ _ _ _ _ . . | c6 _ _ _ _ _ . . | b5 _ _ _ _ _ . . | . . . . . . . .`,
        bass: partyBass,
        toes: partyBass,
        kit: `k . . k? r+x . . k? | % | % | k . . k? r+x . k? x | k . . k? r+x . . k? | % | k . . k? r+x . k? . | k . s? s? s . s s`,
        shaker: shake,
        congas: `J . J? o . J o o? | % | % | J . J? o o J o o | J . J? o . J o o? | % | % | J . J? o J J o o`,
      },
    },
  },
  form: ['porch', 'dance', 'clouds', 'return', 'party'],
  encores: [
    ['clouds', 'porch', 'party', 'return'],
    ['party', 'clouds', 'dance', 'return'],
  ],
});
