import { FewCopies } from '#kit/sounds/few-copies';
import type { PlantMerge } from '../plant-merge';

/** Semitones that leave the melody of a merge in the music's key. */
const MERGE_STEPS = [0, 5, 7, 12];

/** The game's sounds by the names that the tables give them. */
export class SoundManager {
  private readonly effects: FewCopies;

  constructor(private readonly game: PlantMerge) {
    this.effects = new FewCopies(game.engine.sound);
  }

  /** "0" stands for silence. */
  playName(name: string, steps = 0): void {
    if (name !== '0') this.effects.play(name, { steps });
  }

  playWarning(): void {
    this.playName('warning');
  }

  /** The better the plant that a merge makes, the higher it sounds; after four levels another kind begins below. */
  playHeCheng(level: number): void {
    this.playName('hechengchenggong', MERGE_STEPS[(level - 1) % MERGE_STEPS.length]);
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
