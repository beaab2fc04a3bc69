import { ballRunner } from './ball-runner/effects';
import { nightRace } from './ball-runner/night-race';
import { gunMerge } from './gun-merge/effects';
import { mainTheme } from './gun-merge/main-theme';
import type { Recipe } from './kit/write/recipe';
import type { Score } from './kit/write/score';
import { plantMerge } from './plant-merge/effects';
import { gardenTheme } from './plant-merge/garden-theme';

export interface GameSounds {
  readonly effects: Readonly<Record<string, Recipe>>;
  readonly music: Readonly<Record<string, Score>>;
}

/** Everything that the build renders, under the names by which the games ask for it. */
export const games: Readonly<Record<string, GameSounds>> = {
  'gun-merge': { effects: gunMerge, music: { main_theme: mainTheme } },
  'plant-merge': { effects: plantMerge, music: { bgm: gardenTheme } },
  'ball-runner': { effects: ballRunner, music: { bgm_game: nightRace } },
};
