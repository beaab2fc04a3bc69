/*
 * Writes a whole piece as data: rows of chords, bass notes and drum hits are plain strings that
 * several sections share, and `score` receives them all when the module loads. `comp` sets a chord
 * row to a rhythm, and `fight` uses it for three of its four players, while the drums pass through
 * as they are. Chords, basses and tunes meet only by counting bars, so a row that gains or loses
 * one slips against the others. Names must agree as well: `lines` and `tense` name parts, `form`
 * and `encores` name sections.
 */
import { comp } from '../kit/write/chords';
import { score } from '../kit/write/score';
import { players } from '../shared/players';

// Home and battle. Steps on tiptoe through the park at night, and a grumble that answers. Eight sections of eight bars:
// the tune four times, each time played by others, with a stroll, a ghost and a chase between. In a fight drums, low
// brass and shivering strings join in.

const sneak = 'Gm | Gm6 | D7 | D7b9 | Cm | Gm | Eb7 | D7';
/**
 * Parts from `sneak` in bars four, seven and eight, and so comes to rest on Gm instead of hanging
 * on D7. Bar seven holds two chords, two beats each. Both `answer` and `tutti` stand on this row,
 * so a new chord here concerns two basses, `answerBass` and `tuttiBass`.
 */
const answer = 'Gm | Gm6 | D7 | Gm | Cm | Gm | Am7b5 D7 | Gm';
/**
 * Bb is the relative major of G minor: the same notes in a brighter light. Ending on Bb lets
 * `homeward`, which follows in the form and in both encores, go on from the same chord.
 */
const stroll = 'Bb | Bb6 | Cm7 | F7 | Bb | Gm | Cm7 F7 | Bb';
/**
 * Eb turns to Ebm in bars three and four, and the tune goes along from g5 to gb5. The row stays
 * open on D7, because whatever follows it, `grumble`, `tiptoe` or `tutti`, begins on Gm.
 */
const homeward = 'Bb | Bb7 | Eb | Ebm | Gm | C7 | Am7b5 | D7';
/**
 * A line sinks by semitones inside these chords: G, F#, F, E and Eb in the first five bars. The
 * bass of the ghost section plays just that, and is written out there, so the two must change
 * together.
 */
const ghostly = 'Gm | GmM7 | Gm7 | C7 | Ebmaj7 | Cm6 | Am7b5 | D7';
/**
 * Each chord lasts two bars, which leaves the run room. Two bars of D7 at the end press towards
 * Gm, the first chord of `tutti`, `answer` and `ghost`, one of which comes next in every order
 * below.
 */
const chase = 'Cm | Cm | Gm | Gm | Ab | Ab | D7 | D7';

/**
 * Two notes a bar with rests between, each from the chord of its bar. In `tiptoe` bass and muted
 * guitar share this row, two octaves apart by their `octave` of -1 and 1; in `grumble` the bass
 * has it alone. The rests of the last bar leave room for the woodblock.
 */
const sneakBass = `g2 . d3 . | g2 . bb2 . | a2 . d3 . | f#2 . a2 . | c3 . eb3 . | d3 . bb2 . | eb3 . bb2 . | d3 . . .`;
/**
 * Bar seven gives each of its two chords one note, a2 and d3. The closing f3 and f2 are no part of
 * Gm: F is the dominant of Bb, and leads into the stroll.
 */
const answerBass = `g2 . d3 . | g2 . bb2 . | a2 . d3 . | g2 . bb2 . | c3 . g2 . | bb2 . d3 . | a2 . d3 . | g2 . f3' f2'`;
/**
 * Four notes a bar now, so the bass walks. Bar seven changes chord halfway: c3 eb3 belong to Cm7,
 * f3 a2 to F7. The string runs over two lines, and the second opens with the stroke that parts
 * bars four and five.
 */
const strollBass = `bb2 d3 f3 d3 | g2 bb2 d3 bb2 | c3 eb3 g3 eb3 | f2 a2 c3 a2
  | bb2 d3 f3 d3 | g2 bb2 d3 g2 | c3 eb3 f3 a2 | bb2 f3 d3 bb2`;
/**
 * Not every bar starts on its root: ab2 is the seventh of Bb7 and gb2 the third of Ebm, which
 * keeps the steps small. The single d3 at the end stops together with tune, accordion and kit, and
 * the xylophone runs through the gap.
 */
const homeBass = `bb2 d3 f3 d3 | ab2 d3 f3 bb2 | eb3 g3 bb2 g2 | gb2 bb2 eb3 bb2
  | g2 d3 bb2 d3 | c3 g2 c3 bb2 | a2 c3 eb3 a2 | d3! . . .`;
/**
 * Up to bar seven, beats two and four repeat the root. The second bar of each pair opens on the
 * third of the chord, as eb3 over Cm, so that two equal chords don't sound alike. The last bar
 * climbs to f#3, a semitone below the G that comes next.
 */
const chaseBass = `c3 c3? g2 c3? | eb3 c3? g2 c3? | g2 g2? d3 g2? | bb2 g2? d3 g2?
  | ab2 ab2? eb3 ab2? | c3 ab2? eb3 ab2? | d3 d3? a2 d3? | f#2 a2 d3 f#3`;
/**
 * Walks over the chords of `answer`, where `answerBass` only steps. The e3 in bar two is the sixth
 * of Gm6, and the f3 in bar four passes down to eb3 by way of c3. The last d3 and d2 point back to
 * Gm, on which the form opens.
 */
const tuttiBass = `g2 bb2 d3 bb2 | g2 e3 d3 bb2 | f#2 a2 d3 a2 | g2 bb2 d3 f3
  | c3 eb3 g3 eb3 | bb2 d3 g3 d3 | a2 c3 d3 f#2 | g2 . d3 d2`;
/**
 * Ghost and whistle both take this row, so they stay in unison, the whistle 7 lower in level.
 * Every note belongs to the chord of its bar, as f#4 to the final D7: a change in `ghostly` needs
 * a look here.
 */
const wail = `g4 _ _ _ | d5~ _ _ _ | f5~ _ _ d5~ | g5~ _ _ e5~ | d5~ _ _ bb4~ | eb5~ _ _ _ | c5~ _ _ a4~ | f#4~ _ _ .`;

/** How the low brass pushes: on tiptoe, striding, or at a run. */
const push = {
  creep: "x'! . [. x'] . | x' . . [x' x']",
  stride: "x'! . x' . | [x' x'] . x' . | x'! . x' . | . x' [x' x'] .",
  race: "x'! . [x' x'] . | x'! . [x' x'] [. x']",
} as const;

/** The fight's four players over any harmony. High brass calls where the tune breathes. */
const fight = (chords: string, drums: string, low: keyof typeof push, calls: string) => ({
  drums,
  growl: comp(chords, push[low], 53),
  blare: comp(chords, calls, 68),
  shiver: comp(chords, '2 _ 2 _', 60),
});
/**
 * Brackets fit two hits into one beat, and `%` repeats the bar before it, so bar three equals bar
 * two. The fills in bars four and eight mark the halves of the section. `saunter` is made from
 * this string and follows each edit.
 */
const prowl = `k h s [h k?] | k [h k?] s h | % | k [h k?] s [s? s?]
  | k h s [h k?] | k [h k?] s h | k [h k?] s [h k?] | k s? [s m] [m l]`;
/**
 * Swaps letters, not hits: `k [h k?] s h` becomes `k [d k?] s d`. That works as long as `h` stands
 * for nothing else in `prowl`. A plain `replace` with a string would change only the first one.
 */
const saunter = prowl.replaceAll('h', 'd');
/**
 * For the three sections that push with `race`. The second beat is split in every bar, and the
 * last bar has two hits on each beat, to throw the music into the next section.
 */
const sprint = `k+C [h k] s [h k?] | k [h k] s [h s?] | k [h k] s [h k?] | k [h k] s [s? s]
  | k [h k] s [h k?] | k [h k] s [h s?] | k [s? k] s [s? k] | [s s] [s s] [m m] [l l]`;

/**
 * Eight sections of eight bars make 256 beats, about 83 seconds at 185 a minute. Where a section
 * spreads `fight`, it comes last in `lines`, so a `drums`, `growl`, `blare` or `shiver` written
 * above it would be overwritten. The ghost section writes its own and has no `blare`. In
 * `homeward` the accordion's rhythm has its `%` replaced before `comp` gets it, and is spelled out
 * for all eight bars because the last one differs.
 */
export const mainTheme = score({
  tempo: 185,
  beatsPerBar: 4,
  swing: 0.59,
  room: 0.9,
  parts: {
    clarinet: { instrument: 'clarinet', level: 0, pan: -0.1, from: 250, tone: [2000, -7], room: 0.25, vibrato: 0.25 },
    trumpet: { instrument: 'trumpet', level: 0, pan: 0.1, from: 250, to: 7000, room: 0.3, vibrato: 0.2 },
    mute: { instrument: 'mutedTrumpet', level: -1, from: 250, to: 6000, room: 0.25, vibrato: 0.35, behind: 8 },
    bassoon: { instrument: 'bassoon', level: -2, pan: 0.25, from: 120, tone: [900, 3], room: 0.2 },
    bones: { instrument: 'xylophone', level: -5, pan: 0.35, from: 350, room: 0.25 },
    ghost: { instrument: 'sine', level: -2, pan: 0, room: 0.6, vibrato: 0.8 },
    breath: { instrument: 'whistle', level: -9, from: 500, room: 0.5, vibrato: 0.5 },
    oohs: { instrument: 'oohs', level: -7, pan: -0.3, from: 250, room: 0.5 },
    celesta: { instrument: 'celesta', level: -7, pan: 0.4, from: 300, room: 0.4 },
    chords: { instrument: 'pizzicato', level: -4, pan: -0.35, from: 250, tone: [1600, 5], room: 0.25 },
    squeeze: { instrument: 'accordion', level: -8, pan: -0.35, from: 300, to: 4500, room: 0.2 },
    bass: { instrument: 'bass', octave: -1, level: -5, from: 38, drive: 0.7, tone: [800, 7], room: 0.08 },
    toes: { instrument: 'mutedGuitar', level: -5, octave: 1, from: 200, drive: 0.3, tone: [1100, 6], room: 0.1 },
    kit: { instrument: 'brushKit', level: -3, from: 120, drive: 0.4, room: 0.12 },
    snaps: { instrument: players.snap, level: -8, pan: -0.2, room: 0.3 },
    grunts: { instrument: players.grunt, level: -8, pan: 0.25, room: 0.25 },
    knocks: { instrument: 'woodblock', level: -9, pan: 0.3, room: 0.3 },
    // In a fight.
    drums: { instrument: 'roomKit', level: -4, from: 70, drive: 0.4, room: 0.12 },
    growl: { instrument: 'trombone', level: -7.5, pan: 0.3, from: 140, to: 5000, tone: [900, 4], room: 0.2 },
    blare: { instrument: 'brass', level: -8.5, pan: -0.25, from: 300, to: 6500, room: 0.3 },
    shiver: { instrument: 'tremolo', level: -11, pan: 0.2, from: 350, room: 0.4 },
  },
  tense: ['drums', 'growl', 'blare', 'shiver'],
  sections: {
    tiptoe: {
      tune: 'clarinet',
      chords: sneak,
      levels: { all: -3 },
      lines: {
        clarinet: `d5' . [c#5 d5] bb5^! | f#5 _ g5' . | d5' . [c#5 d5] a5^! | eb5 _ d5' .
          | c6 _ bb5' g5' | bb5 _ a5' g5' | g5' [f#5 g5] a5' c#5' | d5 _ . .`,
        chords: comp(sneak, ". x' . x' | . x' . x' | . x' . x' | . x' . .", 65),
        bass: sneakBass,
        toes: sneakBass,
        snaps: `. c5 . c5 | % | % | % | % | % | % | . . . .`,
        grunts: `. . . . | . . . [. f4] | . . . . | . . . [. c5] | . . . . | . . . . | . . . . | . . . .`,
        knocks: `. . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . W w`,
        ...fight(sneak, prowl, 'creep', ". . . . | . . . x'! | . . . . | . . . [x' x'!]"),
      },
    },
    answer: {
      tune: 'clarinet',
      chords: answer,
      lines: {
        clarinet: `d5' . [c#5 d5] bb5^! | f#5 _ g5' . | d5' . [c#5 d5] c6^! | a5 _ bb5' .
          | g5' [a5 bb5] c6' eb6'! | d6 _ bb5' g5' | [a5 c6] a5' f#5' d5' | g5 _ . .`,
        bones: `. . . bb5 | . . . [g5 d5] | . . . c6 | . . . [bb5 g5] | . . . eb6 | d6 . bb5 g5 | . . . . | g5 . [d6 bb5] g5`,
        bassoon: `. . . . | . . . [bb2 g2] | f#2' . . . | . . . [g2 bb2] | c3' . . . | . . . . | . . . . | . . . .`,
        chords: comp(answer, ". x' . x' | . x' . [x' x'] | . x' . x' | [. x'] . x' .", 65),
        bass: answerBass,
        toes: answerBass,
        snaps: `. c5 . c5 | % | % | % | % | % | % | . c5 . .`,
        kit: `k . . [. h?] | k? . [h? .] h? | k . . [. h?] | k? . [h? s?] [s? h?]
          | k . . [. h?] | k? . [h? .] h? | k . [. h?] h? | k r? [s? s?] s`,
        ...fight(
          answer,
          sprint,
          'race',
          ". . . . | . . . x'! | . . . . | . . . x'! | . . . . | . . . . | . . . . | . . x'! .",
        ),
      },
    },
    stroll: {
      tune: 'mute',
      chords: stroll,
      levels: { kit: 5 },
      lines: {
        mute: `f5 _ [d5 f5] g5 | f5 _ d5' . | eb5 _ [c5 eb5] f5 | eb5 _ c5' .
          | d5' [f5 g5] bb5^ _ | a5 _ g5' f5' | g5 [f5 eb5] c5' eb5' | d5 _ . .`,
        squeeze: comp(stroll, ". x' . x'", 61),
        bones: `. . . . | . . . [d6 bb5] | . . . . | . . . [c6 a5] | . . . . | . . . . | . . . . | . . [f5 d5] [bb5 f5]`,
        bass: strollBass,
        toes: strollBass,
        kit: `k h [s? s?] [h s?] | k h s? [h s?] | k h [s? s?] [h s?] | k [h s?] s? [s? s?]
          | k h [s? s?] [h s?] | k h s? [h s?] | k h [s? s?] [h s?] | k h [s? s?] s`,
        ...fight(stroll, saunter, 'stride', ". . . . | . . . x' | . . . . | . . . x'"),
      },
    },
    homeward: {
      tune: 'mute',
      chords: homeward,
      levels: { clarinet: -6 },
      lines: {
        mute: `f5 _ [d5 f5] g5 | ab5 _ f5' . | g5 _ [eb5 g5] bb5^ | gb5 _ eb5' .
          | d5' [f5 g5] bb5^ _ | a5 _ g5' e5' | eb5 [d5 c5] eb5' g5' | f#5! . . .`,
        clarinet: `d5 _ [bb4 d5] d5 | f5 _ d5' . | eb5 _ [bb4 eb5] g5 | eb5 _ bb4' .
          | bb4' [d5 d5] g5 _ | e5 _ e5' c5' | c5 [bb4 a4] c5' eb5' | d5! . . .`,
        squeeze: comp(homeward, ". x' . x' | % | % | % | % | % | % | x'! . . .".replaceAll('%', ". x' . x'"), 61),
        bones: `. . . . | . . . [f5 ab5] | . . . . | . . . [bb5 gb5] | . . . . | . . . . | . . . . | . [d5 eb5] [f#5 g5] [a5 c6]`,
        bass: homeBass,
        toes: homeBass,
        kit: `k h [s? s?] [h s?] | k h s? [h s?] | % | % | % | % | k s? [s? s?] [s s] | k+s! . . .`,
        ...fight(
          homeward,
          saunter,
          'stride',
          ". . . . | . . . x' | . . . . | . . . x' | . . . . | . . . . | . . . . | x'! . . .",
        ),
      },
    },
    grumble: {
      tune: 'bassoon',
      chords: sneak,
      levels: { chords: -5, bassoon: 1, growl: -6, blare: -3 },
      lines: {
        bassoon: `d4' . [c#4 d4] bb4^! | f#4 _ g4' . | d4' . [c#4 d4] a4^! | eb4 _ d4' .
          | c5 _ bb4' g4' | bb4 _ a4' g4' | g4' [f#4 g4] a4' c#4' | d4 _ . .`,
        celesta: `. . . . | . . . [d6 bb5] | a5 . . . | . . . [c6 a5] | g5 . . . | . . . [d6 g5] | . . . . | . . [a5 c6] [f#5 a5]`,
        chords: comp(sneak, ". x' . x'", 74),
        bass: sneakBass,
        snaps: `. c5 . c5 | % | % | % | % | % | % | . . . .`,
        grunts: `. . . . | . . . [. f4] | . . . . | . . . [. c5] | . . . . | . . . [f4 f4] | . . . . | . . . .`,
        kit: `k? . . [. h?] | % | % | % | % | % | % | k? . . .`,
        ...fight(sneak, prowl, 'creep', ". . . . | . . . [x' x'] | . . . . | . . . [x' x']"),
      },
    },
    ghost: {
      tune: 'ghost',
      chords: ghostly,
      levels: { shiver: 5, growl: -4 },
      lines: {
        ghost: wail,
        breath: wail,
        oohs: comp(ghostly, 'x _ _ _', 60),
        celesta: comp(ghostly, '. 3 2 4 | . 3 4 2', 74),
        bass: `g2 _ _ . | f#2 _ _ . | f2 _ _ . | e2 _ _ . | eb2 _ _ . | c3 _ _ . | a2 _ _ . | d3 . d2 .`,
        // A clock ticks somewhere in the house.
        knocks: `W? . w? . | % | % | % | % | % | % | W? . . .`,
        kit: `. . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . [s? s?] [s s]`,
        // The fight holds its breath: a heart, and a roll that grows.
        drums: `k+l . [k? l?] . | % | % | % | k+l . [k? l?] . | k+l . [k? l?] [l? l?] | k+l [l? l?] [m? m?] [m m] | [s? s?] [s? s?] [s s] [s s]`,
        growl: comp(ghostly, 'x? _ _ .', 53),
        shiver: comp(ghostly, '2+3 _ _ _', 64),
      },
    },
    chase: {
      tune: 'trumpet',
      chords: chase,
      levels: { clarinet: -4, bones: -3 },
      lines: {
        trumpet: `g4' . [f#4 g4] eb5^! | b4 _ c5' . | d4' . [c#4 d4] bb4^! | f#4 _ g4' .
          | eb4' . [d4 eb4] c5^! | g4 _ ab4' . | a4' [bb4 c5] a4' f#4' | [d4 eb4] [f#4 g4] [a4 bb4] c5'!`,
        clarinet: `. . . . | . . . [eb6' c6'] | g5' . . . | . . . [d6' bb5'] | g5' . . . | . . . [c6' ab5'] | . . . . | . . [f#5 g5] [a5 c6]`,
        bones: `g5 . [f#5 g5] eb6 | b5 . c6 . | d5 . [c#5 d5] bb5 | f#5 . g5 .
          | eb5 . [d5 eb5] c6 | g5 . ab5 . | a5 [bb5 c6] a5 f#5 | [d5 eb5] [f#5 g5] [a5 bb5] c6`,
        chords: comp(chase, "x' . x' x'", 58),
        bass: chaseBass,
        toes: chaseBass,
        kit: `k h [s? s?] [h s?] | k h s [h s?] | k h [s? s?] [h s?] | k h s [s? s?]
          | k h [s? s?] [h s?] | k h s [h s?] | k [s? s?] [s s?] [s s] | [s? s?] [s? s] [s s] s!`,
        ...fight(
          chase,
          sprint,
          'race',
          ". . . . | . . . x'! | . . . . | . . . x'! | . . . . | . . . x'! | . . . . | . . . .",
        ),
      },
    },
    tutti: {
      tune: 'clarinet',
      chords: answer,
      levels: { clarinet: 1, mute: -5, ghost: -7 },
      lines: {
        clarinet: `d5' . [c#5 d5] bb5~! | f#5 _ g5' . | d5' . [c#5 d5] c6~! | a5 _ bb5' .
          | g5' [a5 bb5] c6' eb6'! | d6 _ bb5' g5' | [a5 c6] a5' f#5' d5' | g5' . . .`,
        bones: `d5 . [c#5 d5] bb5 | f#5 . g5 . | d5 . [c#5 d5] c6 | a5 . bb5 .
          | g5 [a5 bb5] c6 eb6 | d6 . bb5 g5 | [a5 c6] a5 f#5 d5 | g5 . . .`,
        mute: `. . . . | . . . [bb4 c5] | d5 _ . a4 | d5 _ . [g4 bb4] | eb5 _ _ c5 | bb4 _ d5 _ | eb5 _ c5 _ | bb4' . . .`,
        // The ghost has come along.
        ghost: `. . . . | . . . . | . . . . | . . . . | g4 _ _ _ | d5~ _ _ _ | c5~ _ f#4~ _ | g4~ . . .`,
        chords: comp(answer, ". x' . x'", 65),
        squeeze: comp(answer, ". x' . x'", 60),
        bass: tuttiBass,
        toes: tuttiBass,
        kit: `k+c h [s? s?] [h s?] | k h s [h s?] | % | % | % | % | k h [s s?] [s s] | k+s! . . .`,
        snaps: `. c5 . c5 | % | % | % | % | % | % | . . . .`,
        knocks: `. . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . . . | . . W w`,
        ...fight(
          answer,
          sprint,
          'race',
          ". . . . | . . . x'! | . . . . | . . . x'! | . . . . | . . . . | . . . . | x'! . . .",
        ),
      },
    },
  },
  form: ['tiptoe', 'answer', 'stroll', 'homeward', 'grumble', 'ghost', 'chase', 'tutti'],
  encores: [
    ['stroll', 'homeward', 'tiptoe', 'ghost', 'chase', 'answer'],
    ['grumble', 'answer', 'chase', 'ghost', 'stroll', 'homeward', 'tutti'],
  ],
});
