/*
 * Plays effects and music through one sound object, keeping the latest effect's handle and the
 * track's name so that later calls know what to stop or start again.
 */
import type { Playing, Sound } from '#engine/sound/sound';
import { soundName } from './res-config';

/** One sound or track that is played again and again. */
export class AudioInfo {
  private playing: Playing | undefined;
  private track: string | undefined;

  constructor(private readonly sound: Sound) {}

  playMusic(path: string): void {
    this.track = soundName(path);
    this.sound.music(this.track);
  }

  play(path: string, loop = false): void {
    this.playing = this.sound.play(soundName(path), { loop });
  }

  stop(): void {
    this.playing?.stop();
    // The name stays, so resume can start the track; destroy forgets it.
    if (this.track !== undefined) this.sound.stopMusic();
  }

  resume(): void {
    if (this.track !== undefined) this.sound.music(this.track);
  }

  pause(): void {}

  destroy(): void {
    this.stop();
    this.playing = this.track = undefined;
  }
}
