/*
 * Builds the address of each sound once, when the module loads, from the platform's folder and a
 * table of file names. With "res/" as that folder, BGM becomes "res/sound/bgm.mp3".
 */
import { platform } from './platform';

/**
 * File names differ from their keys in case, spelling and ending, so they can't be derived from
 * them. The keys make up SoundName.
 */
const files = {
  BGM: 'bgm.mp3',
  BEE: 'BEE.mp3',
  ATTACK: 'ATTACK.mp3',
  CLICK: 'CLICK.mp3',
  CLICK2: 'CLICK2.mp3',
  CLICK3: 'CLICK3.mp3',
  COIN: 'COIN.mp3',
  CRIT: 'CRIT.mp3',
  FAILED: 'FAILED.mp3',
  FREEZE: 'FREEZE.mp3',
  MERGE: 'MERGE.mp3',
  OPEN: 'OPEN.mp3',
  NEW_PLANT: 'newplant.mp3',
  SUCCESS2: 'SUCCESS2.mp3',
  SUCCESS: 'SUCCESS.mp3',
  SLOWDOWN: 'SLOWDOWN.mp3',
  ZOMBIEROAR: 'ZOMBIEROAR.mp3',
  SPEEDUP: 'SPEEDUP.mp3',
  STUN: 'STUN.mp3',
  ERROR: 'ERROR.mp3',
  FAILED2: 'FAILED2.mp3',
  CANNON: 'cannon.mp3',
  HYDRANT: 'Hydrant.mp3',
  ALARM: 'alarm.mp3',
  HAMMERHIT: 'hammerhit.mp3',
  MYSTERY_OPEN: 'mystery_open.mp3',
  GARDEN_BGM: 'GARDEN_BGM.mp3',
  SHOW_TREASURE: 'SHOW_TREASURE.mp3',
  FALL_RED_BGM: 'Fall_Red_Bgm.wav',
  FALL_RED_CD: 'Fall_Red_CD.wav',
  FALL_RED_CLICK: 'Fall_Red_Click.wav',
} as const;

export type SoundName = keyof typeof files;

/**
 * Nothing is put between the parts, so cdnother must end with a slash.
 */
export const soundURL = `${platform.cdnother}sound/`;

/** The address of each sound. */
export const SoundDef = Object.fromEntries(
  Object.entries(files).map(([name, file]) => [name, soundURL + file]),
) as Readonly<Record<SoundName, string>>;
