/**
 * Draws the pictures of the games into `assets/`: `npx tsx tools/art/build.ts [game] [sheet]`.
 * Only what has changed is drawn again, so a fresh clone draws nothing.
 */
import { readdir } from 'node:fs/promises';
import { argv } from 'node:process';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { isBuilt, writeSheet } from './kit/atlas';
import type { Sheet } from './kit/sheet';

const here = fileURLToPath(new URL('.', import.meta.url));
const assets = fileURLToPath(new URL('../../assets/', import.meta.url));

/** Every file `<game>/<sheet>.sheet.ts` in this folder. */
export async function sheets(game?: string, name?: string): Promise<{ game: string; name: string; sheet: Sheet }[]> {
  const files = (await readdir(here, { recursive: true })).filter((file) => file.endsWith('.sheet.ts')).sort();
  const wanted = files
    .map((file) => ({ file, path: file.replace('.sheet.ts', '').split(/[\\/]/) }))
    .filter(({ path }) => (!game || path[0] === game) && (!name || path[1] === name));
  return Promise.all(
    wanted.map(async ({ file, path }) => {
      const { default: sheet } = (await import(pathToFileURL(here + file).href)) as { default: Sheet };
      return { game: path[0]!, name: path[1]!, sheet };
    }),
  );
}

/** Sheets with drawings that have changed since they were built. */
export async function staleSheets(): Promise<string[]> {
  const stale: string[] = [];
  for (const { game, name, sheet } of await sheets()) {
    if (!(await isBuilt(assets + game, name, sheet))) stale.push(`${game} ${name}`);
  }
  return stale;
}

async function buildArt(game?: string, name?: string): Promise<void> {
  for (const found of await sheets(game, name)) {
    const lines = await writeSheet(assets + found.game, found.name, found.sheet);
    for (const line of lines) console.log(line.replace(assets, 'assets/'));
  }
}

if (argv[1] === fileURLToPath(import.meta.url)) await buildArt(argv[2], argv[3]);
