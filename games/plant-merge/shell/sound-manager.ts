import { FewCopies } from '#kit/sounds/few-copies';
import { mergeSteps } from '#kit/sounds/merge-steps';
import type { PlantMerge } from '../plant-merge';
import type { Voice } from './sound-names';

/** The game's sounds by the names that the tables give them. */
export class SoundManager {
  private readonly effects: FewCopies;

  constructor(private readonly game: PlantMerge) {
    this.effects = new FewCopies(game.engine.sound);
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
    this.game.engine.sound.music('bgm');
  }

  get muteAudio(): boolean {
    return !this.game.engine.sound.effectsOn;
  }

  /** Both effects and music. Music that is switched on again begins anew. */
  set muteAudio(mute: boolean) {
    const { sound } = this.game.engine;
    if (mute) sound.stop();
    sound.effectsOn = !mute;
    sound.musicOn = !mute;
    if (!mute) this.playBgm();
  }
}
