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

/** What is rendered together, and again when its content changes. */
export interface Job {
  readonly game: string;
  /** A piece of music; without a name all effects. */
  readonly name?: string;
  readonly content: Score | GameSounds['effects'];
}

export function jobsOf(game: string): Job[] {
  const { effects, music } = games[game]!;
  const scores = Object.entries(music).map(([name, content]) => ({ game, name, content }));
  return [...scores, { game, content: effects }];
}
