import type { Sound } from '#engine/sound/sound';
import { FewCopies } from '#kit/sounds/few-copies';
import type { PlatformSettings } from '../shell/platform';

/** The sound kit knows a sound by its file's name without the ending. */
const nameOf = (address: string): string =>
  address
    .split('/')
    .at(-1)!
    .replace(/\.\w+$/, '');

/** Music and effects by the addresses of their files. */
export class zk_sound_web {
  private readonly effects: FewCopies;

  constructor(
    private readonly sound: Sound,
    private readonly settings: PlatformSettings,
  ) {
    this.effects = new FewCopies(sound);
  }

  get bgmState(): number {
    return Number(this.sound.musicOn);
  }

  set bgmState(state: number) {
    this.sound.musicOn = state !== 0;
  }

  get soundState(): number {
    return Number(this.sound.effectsOn);
  }

  set soundState(state: number) {
    this.sound.effectsOn = state !== 0;
  }

  playMusic(address: string): void {
    if (this.bgmState && !this.settings.debug) this.sound.music(nameOf(address));
  }

  stopMusic(): void {
    this.sound.stopMusic();
  }

  /** `steps`: semitones up. */
  playSound(address: string, loop = false, volume = 1, steps = 0): void {
    if (!this.settings.debug) this.effects.play(nameOf(address), { loop, volume, steps });
  }

  stopSound(address: string): void {
    this.sound.stop(nameOf(address));
  }

  /** The engine has switches in place of volumes. */
  setMusicVolume(volume: number): void {
    this.sound.musicOn = volume > 0;
  }

  setSoundVolume(volume: number): void {
    this.sound.effectsOn = volume > 0;
  }
}
