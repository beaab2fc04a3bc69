/*
 * Builds a song from text: chord strings, tunes and drum bars go into score as parts, sections and
 * orders of play. comp and groove work out much of the backing from the same chord strings that
 * the sections name, so a changed chord reaches those lines by itself, while the tunes and fills
 * are typed by hand and have to be fitted again. In the played lines a bar holds eight slots,
 * brackets split one slot in two, and % repeats the bar before. Each line of a section has to
 * cover the same eight bars as its chords.
 */
import { comp, groove } from '../kit/write/chords';
import { score } from '../kit/write/score';
import { players } from '../shared/players';

// A race through a town at night, on a twanging guitar. The first two bars last as long as the players gather; then the
// drums let go. Each race begins with them, so each has another order of sections after them.

const riff = 'Am | Am | Am | Am | F | F | E7 | E7';
/**
 * Shared by the hook and the tutti, so a change here alters the backing of both. Bar seven holds
 * two chords, each for half the bar, and the tune is cut to fit. It is the one progression here
 * that comes to rest on Am; the other five end on E7, which pulls onward.
 */
const hook = 'Am | F | C | G | Am | F | Dm E7 | Am';
/**
 * The two bars of E7 at the end keep the section open. The trumpet spells that chord in the last
 * bar with g#4, b4 and d5, so another chord there needs another trumpet line.
 */
const answer = 'F | C | G | Am | F | C | E7 | E7';
/**
 * The long notes of the ghost line are all notes of these chords: d5 and f5 over Dm, e5 and c5
 * over Am, f5 and d5 over Bb. A chord changed here moves chops, organ and bass, but leaves the
 * voice and the bells where they were.
 */
const ghostly = 'Dm | Am | Dm | Am | F | C | Bb | E7';
/**
 * Pairs of bars, because the sax plays one two-bar figure over Dm and then again five semitones
 * lower over Am: d4 f4 g4 becomes a3 c4 d4. Bars five to seven climb through the notes of F, G and
 * E7 instead.
 */
const chase = 'Dm | Dm | Am | Am | F | G | E7 | E7';
/**
 * Each chord stays for two bars, as long as the section's bass pattern, so the whole pattern is
 * heard once on each. The guitar plays a single note in the first bar of the first three pairs and
 * replies from the fourth slot of the second.
 */
const tunnel = 'Am | Am | F | F | Dm | Dm | E7 | E7';

/**
 * The bass pattern of all sections but the ghost and the tunnel, which bring their own. Its two
 * bars go evenly into the eight bars of a section, and also into the six that are left to groove
 * in the lineup.
 */
const run = 'r r R r r r q r | r r R r r q r R';
/** Sixteenths: the road below. */
const road = `[y y?] [y? y?] [y! y?] [y? y?] [y y?] [y? y?] [y! y?] [y? y?] | % | % | % | % | % | % | %`;
/**
 * Two other drum lines are made from this text by replacing letters, so its spelling matters. The
 * answer turns every h into d, which works as long as h stands for nothing else here. The tutti
 * swaps just the first k+h for k+C, because replace with a string stops after one match; without a
 * k+h at the start the accent would land elsewhere. The last bar is a fill without h and stays the
 * same in both.
 */
const surf = `k+h h s s k+h h s h | % | % | k+h h s s k+h k s s
  | k+h h s s k+h h s h | % | k+h h s s k+h k s h | k s s s m m l l`;

/**
 * Bar seven follows the two chords of the hook: d5, f5 and a5 belong to Dm and fill the first four
 * slots, then g#5 and e5 belong to E7 from the fifth. The tutti gives this line to twang and bones
 * at once, so an edit is heard in three places.
 */
const hookTune = `a4 e5 . d#5 e5 . c5 . | a4 c5 . f5 e5 . c5 . | g4 e5 . d#5 e5 . g5 . | d5 _ . b4 d5 _ . .
  | a4 e5 . d#5 e5 . a5 . | g5 f5 . e5 f5 . c5 . | d5 f5 . a5 g#5 . e5 . | a5 _ . e5 a4' . . .`;

/** The same on the large cymbal, and on the toms. */
const ride = surf.replaceAll('h', 'd');
/**
 * The last bar is made to fit the sax and the bones: all three play four split slots, hit the
 * fifth together and then rest for three. Move that hit in one of them and the stop falls apart.
 */
const jungle = `k m s l k m s s | k l s m k s m l | k m s l k m s s | k s s m s m l l
  | k m s l k m s s | k l s m k s m l | k s k s k s k s | [s? s?] [s? s?] [s s] [s s] k+C! . . .`;

/**
 * In the lineup, bar two is typed by hand in every line: twang, bass, organ, kit and grunts all
 * strike the seventh slot, with an E7 sound against the Am of the chord string. groove and comp
 * therefore start at bar three, with a six-bar copy of the end of riff that has to be kept equal
 * to it. At 166 beats a minute the two opening bars take 8 * 60 / 166, about 2.9 seconds, and a
 * pass through seven sections about 81. A new section has to be added to form and to both encores
 * to be heard in each order.
 */
export const nightRace = score({
  tempo: 166,
  beatsPerBar: 4,
  swing: 0.5,
  room: 1.1,
  parts: {
    twang: { instrument: 'cleanGuitar', level: 0, from: 250, tone: [2200, -1], drive: 0.15, room: 0.4 },
    sax: { instrument: 'baritoneSax', level: 0, octave: 0, pan: 0.1, from: 180, tone: [1400, 3], room: 0.2 },
    ghost: { instrument: 'sine', level: -1, room: 0.6, vibrato: 0.8 },
    bones: { instrument: 'xylophone', level: -6, pan: 0.35, from: 400, room: 0.25 },
    organ: { instrument: 'rockOrgan', level: -7, pan: -0.35, from: 300, to: 5000, room: 0.2 },
    trumpet: { instrument: 'trumpet', level: -5, pan: 0.2, from: 300, to: 6500, room: 0.3 },
    chops: { instrument: 'mutedGuitar', level: -7, pan: 0.45, from: 300, drive: 0.3, tone: [1800, 4], room: 0.15 },
    bells: { instrument: 'glockenspiel', level: -10, pan: -0.4, from: 600, room: 0.4 },
    bass: { instrument: 'pickedBass', octave: -1, level: -4, from: 38, drive: 0.6, tone: [900, 7], room: 0.05 },
    kit: { instrument: 'powerKit', level: -3, from: 70, drive: 0.3, room: 0.15 },
    shaker: { instrument: 'kit', level: -8, pan: 0.5, from: 3000, room: 0.1, behind: -20 },
    claps: { instrument: 'kit', level: -9, pan: -0.2, from: 500, room: 0.3 },
    grunts: { instrument: players.grunt, level: -9, pan: 0.3, room: 0.25 },
  },
  sections: {
    lineup: {
      tune: 'twang',
      chords: riff,
      lines: {
        twang: `[e4 e4] [e4 e4] [e4 e4] [e4 e4] [g4 g4] [g4 g4] [a4 a4] [b4 b4]
          | [c5 c5] [c5 c5] [d5 d5] [d5 d5] [d#5 d#5] [d#5 d#5] e5! .
          | a4 . a4 c5 . a4 d5 . | d#5 e5 . d5 c5 . a4 g4 | a4 . a4 c5 . a4 d5 . | d#5 e5 _ c5 f5 _ . .
          | e5 . g#5 b5 . g#5 e5 . | d5 . e5 g#5 b5 _ . .`,
        bass: `a2 _ _ _ _ _ _ _ | a2 _ _ _ _ _ e2! . | ${groove('Am | Am | F | F | E7 | E7', run, 40)}`,
        organ: `. . . . . . . . | . . . . . . e4+g#4+d5! . | ${comp('Am | Am | F | F | E7 | E7', ". . x' . . . x' .", 62)}`,
        kit: `l? . l? . l? l? l l | l l l l [s s] [s s] s+k! . | k+C h s s k+h h s h | k+h h s s k+h h s h | % | k+h h s s k+h k s s
          | k+h h s s k+h h s h | k s s s m m l l`,
        claps: `. . . . . . . . | . . . . . . . . | . . x . . . x . | % | % | % | % | % `,
        grunts: `. . . . . . . . | . . . . . . c5! . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
    },
    hook: {
      tune: 'twang',
      chords: hook,
      lines: {
        twang: hookTune,
        bones: `. . . . . . . . | . . . . . . a5 c6 | . . . . . . . . | . . . . . . g5 b5
          | . . . . . . . . | . . . . . . a5 f5 | . . . . . . . . | . . . . a5 e5 c5 a4`,
        organ: comp(hook, ". . x' . . . x' . | . . x' . . x' . .", 62),
        chops: comp(hook, "1' 2' 3' 2' 1' 2' 3' 2'", 65),
        bass: groove(hook, run, 40),
        kit: surf,
        shaker: road,
        claps: `. . x . . . x . | % | % | % | % | % | % | . . x . . . . .`,
      },
    },
    answer: {
      tune: 'twang',
      chords: answer,
      levels: { trumpet: -1 },
      lines: {
        twang: `a5 _ _ g5 _ f5 e5 f5 | g5 _ _ e5 _ _ c5 d5 | b4 d5 . g5 . d5 b4 d5 | c5 _ e5 a4 _ . . e5
          | a5 _ _ g5 _ f5 e5 f5 | g5 _ _ c6 _ _ g5 . | g#5 . b5 g#5 . e5 g#5 . | d5 . e5 d5 b4 _ . .`,
        trumpet: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . e4' a4' c5'
          | c5 _ _ _ _ _ . . | e5 _ _ _ _ _ . . | . . . . . . . . | . . . . . g#4' b4' d5'`,
        organ: comp(answer, ". x' . x' . x' . x'", 62),
        chops: comp(answer, "1' 2' 3' 2' 1' 2' 3' 2'", 65),
        bass: groove(answer, run, 40),
        kit: ride,
        shaker: road,
        claps: `. . x . . . x . | % | % | % | % | % | % | . . x . . . . .`,
      },
    },
    // The road goes uphill: half the drums, and a ghostly voice above them.
    ghost: {
      tune: 'ghost',
      chords: ghostly,
      lines: {
        ghost: `d5 _ _ _ f5~ _ _ _ | e5~ _ _ _ c5~ _ _ _ | d5~ _ _ _ a5~ _ _ _ | e5~ _ _ _ _ _ . .
          | f5 _ _ _ a5~ _ _ _ | g5~ _ _ _ e5~ _ _ _ | f5~ _ _ _ d5~ _ _ _ | e5~ _ _ _ _ _ . .`,
        chops: comp(ghostly, "1' 2' 3' 4' 3' 2' 3' 2'", 60),
        organ: comp(ghostly, 'x _ _ _ _ _ _ .', 58),
        bells: `. . . . . . . . | . . . . . . e6 a6 | . . . . . . . . | . . . . . . c6 e6
          | . . . . . . . . | . . . . . . g5 c6 | . . . . . . . . | . . . . b5 d6 e6 g#6`,
        bass: groove(ghostly, 'r _ _ . r . q . | r _ _ . r . R .', 40),
        kit: `k . h . s . h . | k . h k s . h . | k . h . s . h . | k . h k s . h h
          | k . h . s . h . | k . h k s . h . | k . h . s . s . | s? s? s s s s [s s] [s s]`,
      },
    },
    // Something large is behind the player.
    chase: {
      tune: 'sax',
      chords: chase,
      lines: {
        sax: `d4 . d4 f4 . d4 g4 . | g#4 a4 . g4 f4 . d4 c4 | a3 . a3 c4 . a3 d4 . | d#4 e4 . d4 c4 . a3 g3
          | f4 . a4 c5 . a4 f4 . | g4 . b4 d5 . b4 g4 . | e4 . g#4 b4 . g#4 e4 . | [e4 e4] [f4 f4] [g#4 g#4] [a4 a4] b4! . . .`,
        bones: `d5 . d5 f5 . d5 g5 . | g#5 a5 . g5 f5 . d5 c5 | a4 . a4 c5 . a4 d5 . | d#5 e5 . d5 c5 . a4 g4
          | . . . . . . . . | . . . . . . . . | . . . . . . . . | [e5 e5] [f5 f5] [g#5 g#5] [a5 a5] b5 . . .`,
        organ: comp(chase, ". . x' . . . x' .", 69),
        bass: groove(chase, run, 40),
        kit: jungle,
        shaker: road,
        grunts: `. . . . . . . f5 | . . . . . . . . | . . . . . . . c5 | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
    },
    tutti: {
      tune: 'twang',
      chords: hook,
      levels: { twang: 1, ghost: -8 },
      lines: {
        twang: hookTune,
        bones: hookTune,
        trumpet: `. . . . . . . . | a4' . . c5' . . f5' . | . . . . . . . . | b4 _ . g4 b4 _ . .
          | . . . . . . . . | c5' . . a4' . . f4' . | f4 _ _ . e4 _ _ . | c5 _ . a4 e4' . . .`,
        ghost: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          | a4 _ _ _ e5~ _ _ _ | f5~ _ _ _ c5~ _ _ _ | d5~ _ _ _ e5~ _ _ _ | a5~ _ _ _ . . . .`,
        organ: comp(hook, ". x' . x' . x' . x'", 62),
        bass: groove(hook, run, 40),
        kit: surf.replace('k+h', 'k+C'),
        shaker: road,
        claps: `. . x . . . x . | % | % | % | % | % | % | . . x . . . x x`,
        bells: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . d6 g6 | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . a5 c6 e6 a6`,
      },
    },
    // Headlights on a wall: nearly only bass and fingers, until the light comes.
    tunnel: {
      tune: 'twang',
      chords: tunnel,
      levels: { twang: -1 },
      lines: {
        twang: `a4' . . . . . . . | . . . c5' . a4' d5' . | a4' . . . . . . . | . . . c5' . a4' f5' .
          | d5' . . . . . . . | . . . f5' . d5' a5' . | e5 . g#5 b5 . g#5 e5 . | [e5 e5] [f5 f5] [g#5 g#5] [a5 a5] b5! . . .`,
        chops: comp(tunnel, "1' . 2' . 3' . 2' .", 60),
        bass: groove(tunnel, 'r . r . r R . r | r . r . r . q R', 40),
        kit: `k . h? . k . h? . | % | k . h k . . h . | k . h k . . h s? | k . h k s . h . | k . h k s . h s | k h s h k k s s | s s s s m m l l`,
        claps: `. . x . . . x . | % | % | % | % | % | . . . . . . . . | . . . . . . . .`,
        bells: `. . . . . . . . | . . . . . . . . | . . . . a5 c6 . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
    },
  },
  form: ['lineup', 'hook', 'answer', 'ghost', 'chase', 'tutti', 'tunnel'],
  encores: [
    ['lineup', 'answer', 'tutti', 'tunnel', 'chase', 'hook', 'ghost'],
    ['lineup', 'chase', 'hook', 'ghost', 'tutti', 'tunnel', 'answer'],
  ],
});
