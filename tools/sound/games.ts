/*
 * Pairs the effects and the music of each game in one table, from recipes and scores that were
 * already built when their modules loaded. Nothing is computed here: an outer key names a set, an
 * inner key names one sound in it. Flower-defence takes two entries, so that the effects of its
 * rooms form a set apart from the main one.
 */
import { ballRunner } from './ball-runner/effects';
import { nightRace } from './ball-runner/night-race';
import { flowerDefence } from './flower-defence/effects';
import { gardenShuffle } from './flower-defence/garden-shuffle';
import { greenhouse } from './flower-defence/greenhouse';
import { redRain } from './flower-defence/red-rain';
import { rooms } from './flower-defence/rooms';
import { gunMerge } from './gun-merge/effects';
import { mainTheme } from './gun-merge/main-theme';
import type { Recipe } from './kit/write/recipe';
import type { Score } from './kit/write/score';
import { plantMerge } from './plant-merge/effects';
import { gardenTheme } from './plant-merge/garden-theme';
import { tankMerge } from './tank-merge/effects';
import { fieldMarch } from './tank-merge/field-march';
import { pondWaltz } from './tank-merge/pond-waltz';

/**
 * Both members are required, which is why a set without music still says `music: {}`.
 */
export interface GameSounds {
  /**
   * These names come along with the imported record, so renaming a recipe there renames it here
   * too.
   */
  readonly effects: Readonly<Record<string, Recipe>>;
  /**
   * These names are given in the table below, and count only within their set: `bgm` is one score
   * in plant-merge and another in flower-defence.
   */
  readonly music: Readonly<Record<string, Score>>;
}

/** Everything that the build renders, under the names by which the games ask for it. */
export const games: Readonly<Record<string, GameSounds>> = {
  'gun-merge': { effects: gunMerge, music: { main_theme: mainTheme } },
  'plant-merge': { effects: plantMerge, music: { bgm: gardenTheme } },
  'ball-runner': { effects: ballRunner, music: { bgm_game: nightRace } },
  'tank-merge': { effects: tankMerge, music: { Battle: fieldMarch, MoonPond: pondWaltz } },
  'flower-defence': {
    effects: flowerDefence,
    music: { bgm: gardenShuffle, GARDEN_BGM: greenhouse, Fall_Red_Bgm: redRain },
  },
  'flower-defence-rooms': { effects: rooms, music: {} },
};
