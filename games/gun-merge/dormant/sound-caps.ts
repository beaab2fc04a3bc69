import type { Playing, Sound } from '#engine/sound/sound';
import { around } from '#kit/dormant/hear';

/** Behind the main page, and in battle. */
const QUIET = 5;
const LOUD = 10;

/** A mini-game host plays only so many effects at a time. Loops aren't counted. */
export class SoundCaps {
  SOUND_COUNT_MAX = QUIET;
  SOUND_COUNT_SINGLE_MAX = QUIET;
  private playing: { readonly name: string; readonly channel: Playing }[] = [];

  constructor(sound: Sound) {
    around(sound, 'play', (go, name, options) => {
      if (options?.loop) return go();
      this.playing = this.playing.filter(({ channel }) => !channel.over);
      const isFull = this.playing.length >= this.SOUND_COUNT_MAX;
      if (isFull || this.getSoundPlayingCnt(name) >= this.SOUND_COUNT_SINGLE_MAX) return undefined;
      const channel = go();
      if (channel) this.playing.push({ name, channel });
      return channel;
    });
  }

  getSoundPlayingCnt(name: string): number {
    return this.playing.filter((each) => each.name === name).length;
  }

  resetSoundPlayLimit(): void {
    this.playing = [];
  }

  /** The demonstration begins. */
  setSoundParam1(): void {
    this.cap(QUIET);
  }

  /** A battle begins. */
  setSoundParam2(): void {
    this.cap(LOUD);
  }

  private cap(most: number): void {
    this.SOUND_COUNT_MAX = most;
    this.SOUND_COUNT_SINGLE_MAX = most;
  }
}
