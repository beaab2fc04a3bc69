import type { Playing } from '#engine/sound/sound';
import type { PlantMerge } from '../plant-merge';

/** So many copies of one sound at a time: fifteen plants may fire at once. */
const SOUND_LIMIT = 2;

/** Semitones that leave the melody of a merge in the music's key. */
const MERGE_STEPS = [0, 5, 7, 12];

/** The game's sounds by the names that the tables give them. */
export class SoundManager {
  private readonly playing = new Map<string, Playing[]>();

  constructor(private readonly game: PlantMerge) {}

  /** "0" stands for silence. */
  playName(name: string, steps = 0): void {
    if (name === '0') return;
    const heard = (this.playing.get(name) ?? []).filter((play) => !play.over);
    if (heard.length < SOUND_LIMIT) {
      const play = this.game.engine.sound.play(name, { steps });
      if (play) heard.push(play);
    }
    this.playing.set(name, heard);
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
