import { type Reader, whole } from '#kit/record/readers';
import { GameDef } from '../shell/game-def';

/** Zero, an empty text and "no" count as nothing: the default takes their place at the next start. */
export const filled =
  <T>(read: Reader<T>): Reader<T> =>
  (stored) =>
    read(stored) || undefined;

/** What can be owned: nothing below zero, and no nonsense. */
export const amount: Reader<number> = (stored) =>
  Number.isFinite(stored) && (stored as number) >= 0 ? (stored as number) : undefined;

/** No plant is better than the last one of the table. */
export const plantLevel =
  (lowest: number): Reader<number> =>
  (stored) => {
    const level = whole(lowest)(stored);
    return level === undefined ? undefined : Math.min(level, GameDef.PLANTS_CONFIG_LEVELMAX);
  };

/** Entries keep their places, whatever they are worth. */
export const row =
  <T>(read: Reader<T>, instead: T): Reader<T[]> =>
  (stored) =>
    Array.isArray(stored) ? stored.map((entry) => read(entry) ?? instead) : undefined;

/** Plain data that the caller reads further. */
export const anything: Reader<Record<string, unknown>> = (stored) =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored)
    ? (stored as Record<string, unknown>)
    : undefined;
