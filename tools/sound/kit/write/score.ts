import type { Instrument } from './instruments';
import type { Recipe } from './recipe';

export interface Part {
  /** From the sound bank, or an effect played like one; that sounds as cooked on c5. */
  readonly instrument: Instrument | Recipe;
  /** Loudness beside the other parts, in dB; the tune has 0. */
  readonly level: number;
  /** -1 left to 1 right. */
  readonly pan?: number;
  /** Hertz below and above which the part is thinned out, to leave room for others. */
  readonly from?: number;
  readonly to?: number;
  /** A boost or cut. */
  readonly tone?: readonly [hertz: number, decibels: number];
  /** Saturation, 0 to 1: gives a bass the overtones that a phone can play. */
  readonly drive?: number;
  /** How much of it the room answers with, 0 to 1. */
  readonly room?: number;
  /** Milliseconds by which it plays behind the beat; negative is ahead. */
  readonly behind?: number;
  readonly vibrato?: number;
  readonly octave?: number;
}

export interface Section<P extends string = string> {
  /** The part that has the tune. The others must stay below it. */
  readonly tune: P;
  /** The harmony, bar by bar, for the teacher. */
  readonly chords?: string;
  /** Parts that play louder or softer here than elsewhere, in dB; `all` for everybody. */
  readonly levels?: { readonly [part in P | 'all']?: number };
  /** One line of notes for each part that plays. */
  readonly lines: { readonly [part in P]?: string };
}

export interface Score<P extends string = string, S extends string = string> {
  /** Quarter notes a minute; nudged a hair, so that the loop lasts whole hundredths of a second. */
  readonly tempo: number;
  readonly beatsPerBar: number;
  /** Where the second eighth of a beat falls: 0.5 straight, 0.67 full swing. */
  readonly swing: number;
  /** Seconds that the room rings. */
  readonly room: number;
  readonly parts: { readonly [part in P]: Part };
  /** Parts that are a second file: the game fades them in when it gets tense. */
  readonly tense?: readonly NoInfer<P>[];
  readonly sections: { readonly [section in S]: Section<NoInfer<P>> };
  /** The order in which the sections stand in the file. */
  readonly form: readonly NoInfer<S>[];
  /** Orders for later rounds, so that ten minutes don't repeat themselves seven times. */
  readonly encores?: readonly (readonly NoInfer<S>[])[];
}

/** Lets the compiler check that sections name real parts and the form real sections. */
export const score = <P extends string, S extends string>(piece: Score<P, S>): Score<P, S> => piece;
