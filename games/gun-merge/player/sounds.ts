/*
 * Holds the player's sound and music switches and passes effects on to the engine's sound. Each
 * switch changes the flag, the saved value and the engine together. Effects go through one check
 * for the silent demonstration, while the switch for effects is applied by the engine through
 * `effectsOn`.
 */
import type { Playing } from '#engine/sound/sound';
import type { EffectName, TrackName } from '../shell/sound-names';
import type { PlayerData } from './player-data';

const THEME: TrackName = 'main_theme';

/** Sounds are on unless the player has switched them off. */
export function loadSound(this: PlayerData): void {
  // Saved as 1 for on and 2 for off, because `number` gives 0 for a missing or unreadable text. A
  // 0 therefore counts as on and is written as 1; any other number, such as 5, loads as off.
  const stored = this.saved.number('isSoundOpen');
  this.isSoundOpen = stored === 0 || stored === 1;
  if (stored === 0) this.saved.write('isSoundOpen', 1);
  this.world.sound.effectsOn = this.isSoundOpen;
}

export function soundOn(this: PlayerData): void {
  if (this.isSoundOpen) return;
  this.isSoundOpen = true;
  this.saved.write('isSoundOpen', 1);
  this.world.sound.effectsOn = true;
}

export function soundOff(this: PlayerData): void {
  if (!this.isSoundOpen) return;
  this.isSoundOpen = false;
  this.saved.write('isSoundOpen', 2);
  this.world.sound.effectsOn = false;
}

/**
 * The flag tells what the player chose, not whether the theme is playing: `tryMusicOn` stops the
 * music and leaves the flag on. With `force` the theme is started although the flag is already
 * set.
 */
export function musicOn(this: PlayerData, force = false): void {
  if (this.isMusicOn && !force) return;
  this.isMusicOn = true;
  this.saved.write('isMusicOn', 1);
  this.world.sound.music(THEME);
}

export function musicOff(this: PlayerData): void {
  if (!this.isMusicOn) return;
  this.isMusicOn = false;
  this.saved.write('isMusicOn', 2);
  this.world.sound.stopMusic();
}

/** A battle begins: the music starts anew after a second. */
export function tryMusicOn(this: PlayerData): void {
  if (!this.isMusicOn) return;
  this.world.sound.stopMusic();
  const begin = (): void => {
    // Asked again, because the player may have switched the music off during that second.
    if (this.isMusicOn) this.world.sound.music(THEME);
  };
  this.world.timers.after(this, 1000, begin, { name: 'music' });
}

/** The demonstration behind the main page is silent: there only what is forced can be heard. */
const isHeard = ({ battle }: PlayerData, force: boolean): boolean => force || battle.gameStatus !== 0;

/**
 * Gives `undefined` when the demonstration keeps the effect silent, so callers must allow for
 * that. Forcing only gets past the demonstration, not past sounds that are switched off.
 */
export function playSound(this: PlayerData, name: EffectName, force = false): Playing | undefined {
  return isHeard(this, force) ? this.world.sound.play(name) : undefined;
}

export function playSoundSetVolum(this: PlayerData, name: EffectName, volume: number, force = false): void {
  if (isHeard(this, force)) this.world.sound.play(name, { volume });
}

/**
 * The loop begins at volume 0 and stays unheard until the holder of the returned `Playing` raises
 * it.
 */
export function playSoundLoop(this: PlayerData, name: EffectName, force = false): Playing | undefined {
  return isHeard(this, force) ? this.world.sound.play(name, { loop: true, volume: 0 }) : undefined;
}
