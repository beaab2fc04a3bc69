import { compress, limit, saturate } from '../signal/dynamics';
import { filter } from '../signal/filter';
import { integrated } from '../signal/loudness';
import { reverb } from '../signal/reverb';
import { both, gainOf, mixInto, mono, rate, type Stereo, scale, type Track } from '../signal/track';
import type { Recipe } from '../write/recipe';
import type { Part, Score } from '../write/score';
import { type Played, playNotes } from './bank';
import { cook } from './cook';
import { barsIn, gather, perform } from './perform';
import { valueAt } from './sampled';

export const musicLoudness = -18;

/** A piece of music as it sounds the second time round, so that its end runs into its beginning. */
export interface Loop {
  readonly sound: Stereo;
  /** The second layer, for tense moments. */
  readonly tense: Stereo | undefined;
  /** Each part as it sits in the mix, for measuring. */
  readonly parts: Readonly<Record<string, Stereo>>;
  /** Where each section of the form starts, in seconds. */
  readonly sections: readonly { readonly name: string; readonly at: number }[];
  readonly seconds: number;
}

/** Seconds that the timeline starts early, for notes that do, and ends late, for what rings on. */
const LEAD = 0.5;
const TAIL = 4;

/** Above this frequency music is softer by so many decibels: there the effects are heard. */
const DARK = [2400, -3] as const;

/** Parts that share a room and end in one file. */
class Bus {
  private readonly dry: Stereo;
  private readonly wet: Stereo;

  constructor(
    length: number,
    private readonly loopLength: number,
  ) {
    this.dry = [new Float32Array(length), new Float32Array(length)];
    this.wet = [new Float32Array(length), new Float32Array(length)];
  }

  add(track: Track, sides: readonly [number, number], room: number): void {
    for (const i of [0, 1] as const) {
      mixInto(this.dry[i], track, sides[i]);
      mixInto(this.wet[i], track, sides[i] * room);
    }
  }

  /** All parts together, even and glued. */
  mix(seconds: number): Stereo {
    const answer = both(reverb(this.wet, seconds), (track) => filter(track, 'high', 350));
    for (const i of [0, 1] as const) mixInto(this.dry[i], answer[i], 0.9);
    const clean = both(this.dry, (track) =>
      wrap(filter(filter(track, 'high', 38), 'highShelf', DARK[0], Math.SQRT1_2, DARK[1]), this.loopLength),
    );
    return around(clean, (sound) => compress(sound, -17, 2));
  }
}

export async function playScore(name: string, piece: Score): Promise<Loop> {
  const beats = piece.form.reduce((sum, section) => sum + barsIn(piece, section), 0) * piece.beatsPerBar;
  // Whole hundredths of a second are whole samples at every usual rate.
  const seconds = Math.round(((beats * 60) / piece.tempo) * 100) / 100;
  const beat = seconds / beats;
  const length = Math.round(seconds * rate);
  const span = Math.ceil((LEAD + seconds + TAIL) * rate);

  const parts: Record<string, Stereo> = {};
  const calm = new Bus(span, length);
  const tense = new Bus(span, length);
  for (const [partName, part] of Object.entries(piece.parts)) {
    const notes = gather(piece, partName);
    if (notes.length === 0) continue;
    const played = perform(piece, part, notes, beat, name + partName);
    const track = shape(part, await play(partName, part.instrument, played, span / rate));
    // First every part is made equally loud: `level` then means what it says.
    const gain = gainOf(part.level - 20 - integrated([track, track]));
    const angle = (((part.pan ?? 0) + 1) * Math.PI) / 4;
    const sides = [Math.cos(angle) * Math.SQRT2 * gain, Math.sin(angle) * Math.SQRT2 * gain] as const;
    (piece.tense?.includes(partName) ? tense : calm).add(track, sides, part.room ?? 0.2);
    const own = wrap(track, length);
    parts[partName] = [scale(own, sides[0]), scale(own, sides[1])];
  }

  const glued = calm.mix(piece.room);
  // Phones hear both sides as one, so that is what must be loud enough.
  const one = mono(glued);
  const gain = gainOf(musicLoudness - integrated([one, one]));
  const finish = (sound: Stereo): Stereo =>
    around(
      both(sound, (track) => scale(track, gain)),
      (loud) => limit(loud, -3),
    );
  return {
    sound: finish(glued),
    tense: piece.tense ? finish(tense.mix(piece.room)) : undefined,
    parts: Object.fromEntries(Object.entries(parts).map(([each, sound]) => [each, both(sound, (t) => scale(t, gain))])),
    sections: sectionsOf(piece, beat),
    seconds,
  };
}

function sectionsOf(piece: Score, beat: number): Loop['sections'] {
  let bar = 0;
  return piece.form.map((name) => {
    const at = Math.round(bar * piece.beatsPerBar * beat * 1000) / 1000;
    bar += barsIn(piece, name);
    return { name, at };
  });
}

function play(name: string, instrument: Part['instrument'], notes: readonly Played[], seconds: number): Promise<Track> {
  const later = notes.map((note) => ({ ...note, time: note.time + LEAD }));
  return typeof instrument === 'string'
    ? playNotes(instrument, later, seconds)
    : playRecipe(name, instrument, later, seconds);
}

/** The key on which an effect sounds as it was cooked. */
const C5 = 72;

/** Lets an effect play along, its takes in turn. */
async function playRecipe(name: string, recipe: Recipe, notes: readonly Played[], seconds: number): Promise<Track> {
  const takes = await Promise.all(Array.from({ length: recipe.takes ?? 1 }, (_, take) => cook(name, recipe, take)));
  const out = new Float32Array(Math.ceil(seconds * rate));
  notes.forEach(({ key, time, velocity }, n) => {
    const take = takes[n % takes.length]!;
    const speed = 2 ** ((key - C5) / 12);
    const start = Math.round(time * rate);
    const strength = (velocity / 90) ** 1.6;
    for (let i = 0; i * speed < take.length && start + i < out.length; i++)
      out[start + i]! += valueAt(take, i * speed) * strength;
  });
  return out;
}

function shape({ from, to, drive, tone }: Part, track: Track): Track {
  let out = track;
  if (from) out = filter(out, 'high', from);
  if (to) out = filter(out, 'low', to);
  if (drive) out = saturate(out, drive);
  if (tone) out = filter(out, 'peak', tone[0], 0.9, tone[1]);
  return out;
}

/** Folds both ends back in: the loop sounds as it would the second time through. */
function wrap(track: Track, length: number): Track {
  const out = new Float32Array(length);
  const first = Math.round(LEAD * rate);
  for (let i = 0; i < track.length; i++) out[(i - first + length) % length]! += track[i]!;
  return out;
}

/** Runs an effect that remembers, or looks ahead, as if the loop had always been playing. */
function around(sound: Stereo, effect: (sound: Stereo) => Stereo): Stereo {
  const before = 3 * rate;
  const after = rate / 10;
  const longer = both(sound, (track) => {
    const out = new Float32Array(before + track.length + after);
    out.set(track.subarray(track.length - before));
    out.set(track, before);
    out.set(track.subarray(0, after), before + track.length);
    return out;
  });
  return both(effect(longer), (track) => track.slice(before, track.length - after));
}
