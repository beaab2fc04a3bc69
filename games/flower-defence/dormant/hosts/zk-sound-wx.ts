/*
 * Plays a game's music and effects through the audio contexts of its host. Music has a single
 * context, replaced when the address changes, while effects keep theirs in a dictionary by
 * address. Starting a sound goes through `tried`, so an error there ends up in the log and not
 * with the caller.
 */
import type { Log } from '#engine/seams/log';
import type { SoundPlayer } from '../../platform/zk-common';
import { Dictionary } from '../shell/dictionary';
import type { InnerAudio, MiniGame } from './mini-game';

/** The sounds of a mini-game host: one context for the music, and one for each effect, which begins anew at each play. */
export class zk_sound_wx implements SoundPlayer {
  /**
   * Zero keeps new music from starting, and `soundState` does the same for effects. What already
   * plays goes on.
   */
  bgmState = 1;
  soundState = 1;
  private readonly _soundDic = new Dictionary<string, InnerAudio>();
  private _bgUrl = '';
  private _bgAudio: InnerAudio | undefined;
  private isIOS = false;

  constructor(
    private readonly host: Pick<MiniGame, 'createInnerAudioContext' | 'getSystemInfoSync'>,
    private readonly log: Log,
  ) {
    // If the host can't tell, `isIOS` stays false.
    this.tried('getSystemInfoSync', () => {
      this.isIOS = host.getSystemInfoSync().platform === 'ios';
    });
  }

  playMusic(address: string, loop = true, volume = 1): void {
    if (!this.bgmState) return;
    this.tried('playMusic', () => {
      // The same music keeps its context and goes on with the new loop and volume. Without a
      // context, even a known address gets a new one.
      if (this._bgAudio && address === this._bgUrl) {
        Object.assign(this._bgAudio, { loop, volume });
        this._bgAudio.play();
        return;
      }
      this._bgUrl = address;
      this._bgAudio?.destroy();
      // `autoplay` starts it, so no `play` follows. Properties are assigned in the order written,
      // which puts `src` after the settings.
      this._bgAudio = this.create({ autoplay: true, loop, volume, src: address });
    });
  }

  stopMusic(): void {
    this._bgAudio?.stop();
  }

  playSound(address: string, loop = false, volume = 1): void {
    if (!this.soundState) return;
    this.tried('playSound', () => {
      let audio = this._soundDic.getValue(address);
      if (!audio) {
        audio = this.create({ src: address, volume, loop });
        if (!audio) return;
        // Kept for later plays. One context for each address means that an effect can't overlap
        // itself.
        this._soundDic.setValue(address, audio);
      } else if (this.isIOS) audio.seek(0);
      else audio.stop();
      audio.play();
    });
  }

  stopSound(address: string): void {
    this._soundDic.getValue(address)?.stop();
  }

  setMusicVolume(volume: number): void {
    if (this._bgAudio) this._bgAudio.volume = volume;
  }

  setSoundVolume(volume: number): void {
    for (const audio of this._soundDic.values) audio.volume = volume;
  }

  private create(look: Partial<InnerAudio>): InnerAudio | undefined {
    // A host may lack this function; then there is no context, and callers carry on silently.
    const audio = this.host.createInnerAudioContext?.();
    return audio && Object.assign(audio, look);
  }

  /** The game goes on without the sound. */
  private tried(name: string, act: () => void): void {
    try {
      act();
    } catch (error) {
      this.log.note(`${name} error ${error}`);
    }
  }
}
