import { type GameSounds, games } from './games';
import { fingerprint, readList } from './kit/shelf';
import type { Score } from './kit/write/score';

/** What is rendered together, and again when its content changes. */
export interface Job {
  readonly game: string;
  /** A piece of music; without a name all effects. */
  readonly name?: string;
  readonly content: Score | GameSounds['effects'];
}

/** What has changed since it was rendered. */
export function staleJobs(game: string): Job[] {
  const { effects, music } = games[game]!;
  const list = readList(game);
  const isStale = (file: string | undefined, { content }: Job): boolean => !file?.endsWith(fingerprint(content));
  const scores = Object.entries(music).map(([name, content]) => ({ game, name, content }));
  const all = { game, content: effects };
  return [
    ...scores.filter((job) => isStale(list.music[job.name]?.file, job)),
    ...(isStale(list.effectsFile, all) ? [all] : []),
  ];
}
