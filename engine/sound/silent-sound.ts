import type { How, Playing, Sound } from './sound';

/** A play that ends when the test says so. */
class Silence implements Playing {
  volume: number;
  over = false;

  constructor(
    readonly name: string,
    readonly how: How,
  ) {
    this.volume = how.volume ?? 1;
  }

  stop(): void {
    this.over = true;
  }
}

/** How many plays are kept. Enough for any test, and a game stepped for hours doesn't grow. */
const KEPT = 200;

/** Sound of a game that is stepped by hand: nothing is heard, and what was asked for can be read. */
export class SilentSound implements Sound {
  effectsOn = true;
  musicOn = true;
  muted = false;
  tension = 0;
  musicPaused = false;
  /** The track that the game wants to hear. */
  track: string | undefined;
  /** In how many seconds it was to come up. */
  rise = 0;
  /** The latest effects that would have been heard, oldest first. */
  readonly played: Silence[] = [];

  async load(): Promise<void> {}

  play(name: string, how: How = {}): Playing | undefined {
    if (!this.effectsOn || this.muted) return undefined;
    const play = new Silence(name, how);
    this.played.push(play);
    if (this.played.length > KEPT) this.played.shift()!.stop();
    return play;
  }

  stop(name?: string): void {
    for (const play of this.played) if (name === undefined || play.name === name) play.stop();
  }

  music(name: string, rise = 0): void {
    this.track = name;
    this.rise = rise;
    this.musicPaused = false;
  }

  stopMusic(): void {
    this.track = undefined;
  }

  pauseMusic(): void {
    this.musicPaused = true;
  }

  resumeMusic(): void {
    this.musicPaused = false;
  }
}
