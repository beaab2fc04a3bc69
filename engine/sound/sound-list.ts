/** Where one take of an effect stands in the game's file of effects, in seconds. */
export type Take = readonly [start: number, seconds: number];

export interface Effect {
  readonly takes: readonly Take[];
  /** A melody of its own: the music makes room for it. */
  readonly solo?: boolean;
  /** Has no pitch to keep: each play may be a little higher or lower. */
  readonly loose?: boolean;
  /** Strength beside other effects; a game may turn it down all the time. */
  readonly gain?: number;
  /** Semitones of plays that follow each other quickly: a row of coins plays a tune. */
  readonly climb?: readonly number[];
  /** Seconds after a play in which no other is heard, by chance between these two: what is asked for all the time. */
  readonly apart?: readonly [least: number, most: number];
}

export interface Track {
  readonly file: string;
  /** A second layer of the same length, for tense moments. */
  readonly tenseFile?: string;
  /** Any stretch as long as `seconds` is a whole loop; the piece begins at `start`. */
  readonly start: number;
  readonly seconds: number;
  readonly sections: readonly { readonly name: string; readonly at: number }[];
  /** In what order the sections are played, round by round. Each start begins with the next one. */
  readonly orders: readonly (readonly string[])[];
}

/** All sounds of a game by name, as the sound kit rendered them. Files stand beside the list. */
export interface SoundList {
  readonly effectsFile: string;
  readonly effects: Readonly<Record<string, Effect>>;
  readonly music: Readonly<Record<string, Track>>;
}

/** Samples of music in a second, as the sound kit packs it. */
export const MUSIC_RATE = 24000;

/** The file of effects begins with a click at this second. It tells how much silence a decoder puts before the sound. */
export const CLICK_AT = 0.05;
