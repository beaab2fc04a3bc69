import type { Log } from '#engine/seams/log';
import type { Playing, Sound } from '#engine/sound/sound';
import { FewCopies } from '#kit/sounds/few-copies';
import { soundName } from './res-config';
import type { Settings } from './settings';

/** Music and effects, each by itself and both at once. The settings remember which are off. */
export class AudioManager {
  private readonly effects: FewCopies;
  private readonly plays = new Map<number, Playing>();
  private playId = 0;
  private track = 'bgm';

  constructor(
    private readonly sound: Sound,
    private readonly log: Log,
    private readonly settings: Settings,
  ) {
    this.effects = new FewCopies(sound);
  }

  /** Takes over the settings and begins with the music. */
  init(): void {
    this.sound.musicOn = !this.settings.getSetting('music_mute');
    this.sound.effectsOn = !this.settings.getSetting('sound_mute');
    this.playMusic(this.track);
  }

  /** Both at once. Music that is switched on again begins anew. */
  set muteAudio(mute: boolean) {
    this.muteSound = mute;
    this.muteMusic = mute;
    if (!mute) this.playMusic(this.track);
  }

  set muteSound(mute: boolean) {
    if (mute) this.stopAllSound();
    this.sound.effectsOn = !mute;
    this.settings.setSetting('sound_mute', mute);
  }

  set muteMusic(mute: boolean) {
    this.sound.musicOn = !mute;
    this.settings.setSetting('music_mute', mute);
  }

  playMusic(path: string): void {
    this.track = soundName(path);
    this.sound.music(this.track);
  }

  /** A number by which this copy can be stopped. A third copy of one sound isn't played. */
  playSound(path: string): number | undefined {
    const play = this.effects.play(soundName(path));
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
