import type { FilterKind } from '../signal/filter';
import type { Instrument } from './instruments';

/** A value that stays, that glides over the layer's length, or that passes points. */
export type Curve =
  number | readonly [from: number, to: number] | readonly (readonly [second: number, value: number])[];

export interface Filter {
  readonly kind: FilterKind;
  readonly at: Curve;
  readonly q?: number;
  /** Decibels. */
  readonly boost?: number;
}

interface Common {
  /** Seconds after the start of the effect. */
  readonly at?: number;
  /** Decibels beside the other layers. */
  readonly level?: number;
  /** Seconds to rise, to stay, to fade by 60 dB. Notes stay until the last has ended. */
  readonly attack?: number;
  readonly hold?: number;
  readonly decay?: number;
  readonly filters?: readonly Filter[];
  /** Saturation: 0 none, 1 warm, 4 rough. Gives low sounds the overtones that small speakers need. */
  readonly drive?: number;
  /** How fast and how deep (0 to 1) the level trembles. */
  readonly tremble?: readonly [hertz: number, depth: number];
}

/** An oscillator. A list of partials makes bells and metal; `fm` bends the wave into brass, glass, lasers. */
export interface Tone extends Common {
  readonly tone: 'sine' | 'triangle' | 'saw' | 'square' | readonly (readonly [ratio: number, level: number])[];
  readonly pitch: Curve;
  readonly fm?: { readonly ratio: number; readonly depth: Curve };
  /** Several slightly mistuned copies, so many cents apart. */
  readonly spread?: number;
}

/** Hiss to be shaped by filters; `grains` a second make it crackle. */
export interface Noise extends Common {
  readonly noise: 'white' | 'pink' | 'crackle';
  readonly grains?: Curve;
}

/** Real instruments, written as in music, four beats a bar. Several melodies go to the takes in turn. */
export interface Notes extends Common {
  readonly notes: string | readonly string[];
  readonly instrument: Instrument;
  /** Beats a minute. */
  readonly tempo: number;
  /** Semitones: the instrument is recorded "slower" or "faster", with its whole body. */
  readonly shift?: number;
  readonly vibrato?: number;
}

/** A throat: a buzz through the resonances of vowels (a o u e i r), spoken in turn. */
export interface Voice extends Common {
  readonly voice: string;
  readonly pitch: Curve;
  /** 0 sings, 1 gargles. */
  readonly growl?: number;
  readonly breath?: number;
  /** Above 1 a small creature, below 1 a large one. */
  readonly size?: number;
}

/** One job of an effect: click, body, tail, sparkle. */
export type Layer = Tone | Noise | Notes | Voice;

export interface Recipe {
  /** How loud it seems, in LUFS over its loudest 0.2 s. See `levels`. */
  readonly loud: number;
  readonly layers: readonly Layer[];
  /** Rendered takes. The player never plays one twice running. */
  readonly takes?: number;
  /** How far takes may differ: semitones (never where an instrument holds a note), and share of times and filters. */
  readonly vary?: { readonly pitch?: number; readonly shape?: number };
  readonly room?: readonly [seconds: number, amount: number];
  /** Seconds of an endless sound. Its layers must hold a quarter of a second longer. */
  readonly loop?: number;
  /** A melody of its own: the music makes room for it. */
  readonly solo?: boolean;
  /** The strength at which the game plays it, 0 to 1, when that isn't full: `loud` is what is heard in the end. */
  readonly played?: number;
  /** Semitones of plays that follow each other quickly: a row of coins plays a tune. */
  readonly climb?: readonly number[];
  /** Asked for all the time: after a play none is heard for so many seconds, by chance between these two. */
  readonly apart?: readonly [least: number, most: number];
}

/**
 * One ladder for all games; the oftener heard, the quieter. `tick`: more than thirty a minute (shots, hits, coins).
 * `act`: answers to a touch. `reward`: a merge, a prize. `big`: a few times a minute.
 */
export const levels = { tick: -24, act: -21, reward: -18.5, big: -16 } as const;

export const recipes = <N extends string>(list: Readonly<Record<N, Recipe>>): Readonly<Record<N, Recipe>> => list;

/** A curve through these points: `via([0, 650], [0.05, 2100])`. */
export const via = (...points: readonly (readonly [second: number, value: number])[]): Curve => points;
/** Ringing parts of a body, each with its level: `partials([1, 1], [2.71, 0.6])`. */
export const partials = (...list: readonly (readonly [ratio: number, level: number])[]): Tone['tone'] => list;

/** Filters: what is below or above a frequency passes, or a strip around it; `peak` raises a strip. */
export const low = (at: Curve, q?: number): Filter => ({ kind: 'low', at, q });
export const high = (at: Curve, q?: number): Filter => ({ kind: 'high', at, q });
export const band = (at: Curve, q?: number): Filter => ({ kind: 'band', at, q });
export const peak = (at: Curve, boost: number, q = 0.8): Filter => ({ kind: 'peak', at, q, boost });
