import type { SoundChannel } from '../shell/page-calls';
import type { EffectName } from '../shell/sound-names';
import type { PlayerData } from './player-data';

const THEME = 'main_theme';

/** Sounds are on unless the player has switched them off. */
export function loadSound(this: PlayerData): void {
  const stored = this.saved.number('isSoundOpen');
  this.isSoundOpen = stored === 0 || stored === 1;
  if (stored === 0) this.saved.write('isSoundOpen', 1);
  this.screens.speaker.switchEffects(this.isSoundOpen);
}

export function soundOn(this: PlayerData): void {
  if (this.isSoundOpen) return;
  this.isSoundOpen = true;
  this.saved.write('isSoundOpen', 1);
  this.screens.speaker.switchEffects(true);
}

export function soundOff(this: PlayerData): void {
  if (!this.isSoundOpen) return;
  this.isSoundOpen = false;
  this.saved.write('isSoundOpen', 2);
  this.screens.speaker.switchEffects(false);
}

export function musicOn(this: PlayerData, force = false): void {
  if (this.isMusicOn && !force) return;
  this.isMusicOn = true;
  this.saved.write('isMusicOn', 1);
  this.screens.speaker.playMusic(THEME);
}

export function musicOff(this: PlayerData): void {
  if (!this.isMusicOn) return;
  this.isMusicOn = false;
  this.saved.write('isMusicOn', 2);
  this.screens.speaker.stopMusic();
}

/** A battle begins: the music starts anew after a second. */
export function tryMusicOn(this: PlayerData): void {
  if (!this.isMusicOn) return;
  this.screens.speaker.stopMusic();
  const begin = (): void => {
    if (this.isMusicOn) this.screens.speaker.playMusic(THEME);
  };
  this.world.timers.after(this, 1000, begin, { name: 'music' });
}

/** The demonstration behind the main page is silent: there only what is forced can be heard. */
const isHeard = (player: PlayerData, force: boolean): boolean =>
  player.isSoundOpen && (force || player.battle.gameStatus !== 0);

export function playSound(this: PlayerData, name: EffectName, force = false): void {
  if (isHeard(this, force)) this.screens.speaker.play(name);
}

export function playSoundSetVolum(this: PlayerData, name: EffectName, volume: number, force = false): void {
  if (isHeard(this, force)) this.screens.speaker.play(name, { volume });
}

export function playSoundLoop(this: PlayerData, name: EffectName, force = false): SoundChannel | undefined {
  return isHeard(this, force) ? this.screens.speaker.play(name, { loop: true, volume: 0 }) : undefined;
}
