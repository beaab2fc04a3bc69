/*
 * Keeps results on disk by key, so a later run can skip `make`. The key must cover everything the
 * result depends on.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { deserialize, serialize } from 'node:v8';
import { deflateSync, inflateSync } from 'node:zlib';
import { hash } from './svg';

const folder = fileURLToPath(new URL('../../../.cache/art/', import.meta.url));

/** What `make` returned the last time, on this machine, for the same key. */
export async function cached<T>(key: string, make: () => Promise<T>): Promise<T> {
  const file = folder + hash(key);
  try {
    return deserialize(inflateSync(await readFile(file)));
  } catch {
    // A missing file and a damaged one both end here and are written anew.
    const made = await make();
    await mkdir(folder, { recursive: true });
    await writeFile(file, deflateSync(serialize(made), { level: 1 }));
    return made;
  }
}
