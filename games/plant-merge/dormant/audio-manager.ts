import type { Log } from '#engine/seams/log';
import type { Playing, Sound } from '#engine/sound/sound';

/** Music and effects by themselves. The game's own switch turns both. */
export class AudioManager {
  private readonly plays = new Map<number, Playing>();
  private playId = 0;
  private track = 'bgm';

  constructor(
    private readonly sound: Sound,
    private readonly log: Log,
  ) {}

  set muteSound(mute: boolean) {
    if (mute) this.stopAllSound();
    this.sound.effectsOn = !mute;
  }

  set muteMusic(mute: boolean) {
    this.sound.musicOn = !mute;
  }

  playMusic(track: string): void {
    this.track = track;
    this.sound.music(track);
  }

  /** A number by which this copy can be stopped. */
  playSound(name: string): number | undefined {
    const play = this.sound.play(name);
    if (!play) return undefined;
    this.playId += 1;
    this.plays.set(this.playId, play);
    return this.playId;
  }

  stopSound(id: number): void {
    this.plays.get(id)?.stop();
    if (this.plays.delete(id)) this.log.note(`>>== sound ${id} stoped`);
  }

  stopAllSound(): void {
    this.log.note(`>>== stop all sounds, len: ${this.plays.size}`);
    for (const play of this.plays.values()) play.stop();
    this.plays.clear();
  }

  stopMusic(): void {
    this.sound.stopMusic();
  }

  stopAllAudio(): void {
    this.stopAllSound();
    this.stopMusic();
  }

  /** The host takes the loudspeaker, for a call, and gives it back. */
  interruptionBegin(): void {
    this.log.note('>>>> == audio interruption begin');
  }

  interruptionEnd(): void {
    this.log.note('>>>> == audio interruption end');
    if (this.sound.musicOn) this.sound.music(this.track);
  }
}
