import type { Sound } from '#engine/sound/sound';

/** The sounds that `tools/sound` has rendered. */
type Rendered = typeof import('../../../assets/tank-merge/sound-tank-merge.json');
/** Some sounds are named with an ending, and the ending says nothing. */
type Named<Name extends string> = Name | `${Name}${'.' | '_'}${'mp3' | 'm4a'}`;
export type EffectName = Named<keyof Rendered['effects']>;
type TrackName = Named<keyof Rendered['music']>;

const plain = (name: string): string => name.replace(/[._](mp3|m4a)$/, '');

/** Music and sounds by the names that the rules use. */
export class GAudio {
  /** The track of the field that is shown. */
  bgmName: TrackName | undefined;

  constructor(private readonly sound: Sound) {}

  get soundOn(): boolean {
    return this.sound.effectsOn;
  }

  set soundOn(on: boolean) {
    this.sound.effectsOn = on;
  }

  get bgmOn(): boolean {
    return this.sound.musicOn;
  }

  set bgmOn(on: boolean) {
    this.sound.musicOn = on;
  }

  /** At once, or coming up within some seconds. */
  PlayBGM(name: TrackName, rise = 0): void {
    this.bgmName = name;
    this.sound.music(plain(name), rise);
  }

  StopBGM(): void {
    this.bgmName = undefined;
    this.sound.stopMusic();
  }

  PauseBGM(): void {
    this.sound.pauseMusic();
  }

  ResumeBGM(): void {
    this.sound.resumeMusic();
  }

  /** `steps`: semitones up. */
  PlaySoundByName(name: EffectName, volume: number, steps = 0): void {
    this.sound.play(plain(name), { volume, steps });
  }

  StopSoundByName(name: EffectName): void {
    this.sound.stop(plain(name));
  }

  /** Bosses are here: low drums join the music. */
  set tension(share: 0 | 1) {
    this.sound.tension = share;
  }
}
