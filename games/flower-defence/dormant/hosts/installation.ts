import type { Engine } from '#engine/engine';

const KEY = 'INSTALLATION';

/** The player's id on this device, for services that know no other: sixteen letters and digits. */
export function installation({ random, storage }: Pick<Engine, 'random' | 'storage'>): string {
  const known = storage.get(KEY);
  if (known) return known;
  const made = Array.from({ length: 16 }, () => Math.floor(36 * random()).toString(36)).join('');
  storage.set(KEY, made);
  return made;
}
