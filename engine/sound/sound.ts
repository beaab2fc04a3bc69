/** How an effect shall sound this time. */
export interface How {
  /** 0 to 1. */
  volume?: number;
  /** Semitones up or down: a higher merge, the next coin of a row. */
  steps?: number;
  /** Speed, and with it the pitch. */
  rate?: number;
  /** Goes on until it is stopped. */
  loop?: boolean;
}

/** One effect that is being heard. */
export interface Playing {
  /** 0 to 1; may change at any time. */
  volume: number;
  /** True once it has ended or was stopped. */
  readonly over: boolean;
  stop(): void;
}

/** Effects and one track of music, by the names that the project's sound kit gives them. */
export interface Sound {
  /**
   * Brings a game's sounds, by the path of their list. Until then, and where they are missing, it is silent. Another
   * list adds to what is there.
   */
  load(list: string): Promise<void>;
  /** The player's two switches. Music that is switched on again goes on where it stopped. */
  effectsOn: boolean;
  musicOn: boolean;
  /** All is silent while a video advert plays; then everything goes on where it stopped. */
  muted: boolean;
  /** Fades the music's second layer in and out, where it has one: 0 at rest, 1 in a fight. */
  tension: number;
  /** Nothing is returned when nothing is heard: switched off, hidden, not touched yet, or no such sound. */
  play(name: string, how?: How): Playing | undefined;
  /** Ends every copy of this effect, or all effects. */
  stop(name?: string): void;
  /**
   * Begins this track anew, in place of any other. Its sections come in another order each time. It has its full
   * strength at once, or comes up within some seconds.
   */
  music(name: string, rise?: number): void;
  stopMusic(): void;
  /** Stops the music for a while and keeps its place. */
  pauseMusic(): void;
  resumeMusic(): void;
}
