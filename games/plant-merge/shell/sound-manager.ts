import type { Sound } from '#engine/sound/sound';
import { FewCopies } from '#kit/sounds/few-copies';
import { mergeSteps } from '#kit/sounds/merge-steps';
import type { Voice } from './sound-names';

/** The game's sounds by the names that the tables give them. */
export class SoundManager {
  private readonly effects: FewCopies;

  constructor(private readonly sound: Sound) {
    this.effects = new FewCopies(sound);
  }

  playName(name: Voice, steps = 0): void {
    if (name !== '0') this.effects.play(name, { steps });
  }

  playWarning(): void {
    this.playName('warning');
  }

  playHeCheng(level: number): void {
    this.playName('hechengchenggong', mergeSteps(level));
  }

  playWin(): void {
    this.playName('win');
  }

  playFail(): void {
    this.playName('lost');
  }

  playBgm(): void {
    this.sound.music('bgm');
  }

  get muteAudio(): boolean {
    return !this.sound.effectsOn;
  }

  /** Both effects and music. Music that is switched on again begins anew. */
  set muteAudio(mute: boolean) {
    const { sound } = this;
    if (mute) sound.stop();
    sound.effectsOn = !mute;
    // The other way round, the place where it had stopped would sound for a moment.
    if (!mute) this.playBgm();
    sound.musicOn = !mute;
  }
}
