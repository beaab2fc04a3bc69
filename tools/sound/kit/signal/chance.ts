import { seeded } from '#engine/seams/random';

/** Chance that a name decides: the same sound comes out the same on every machine. */
export function chance(name: string): () => number {
  let seed = 2166136261;
  for (const letter of name) seed = Math.imul(seed ^ letter.charCodeAt(0), 16777619);
  return seeded(seed);
}
