/*
 * Bundles the games' scripts, gathers pictures, generated tables, fonts, small scripts and credits
 * in one `Files` map, then completes the pages against that map and writes it out. The pages come
 * last, because `finishPage` stamps an address only for a file that the map already holds.
 * `addFor` and `starts` also record each game's own names and first files on the way, from which
 * its page gets its address table and preloads.
 */
import { existsSync } from 'node:fs';
import { type GameName, gameNames, games } from '../../box/games';
import { firstLetters, fontsFor, placesOf } from '../art/fonts';
import { flowerDefenceFiles } from '../tables/flower-defence/write';
import { gunMergeFiles } from '../tables/gun-merge/write';
import { plantMergeFiles } from '../tables/plant-merge/write';
import { tankMergeFiles } from '../tables/tank-merge/write';
import { credits } from './credits';
import { firstFiles } from './first-files';
import { Files, readFolder, writeFolder } from './output';
import { fillPage, finishPage } from './pages';
import { bundleGames, type GameScripts } from './scripts';
import { smallScripts, startPages } from './start-pages';

const STAND_IN = 'tools/site/stand-in/page.ts';

export interface SiteOptions {
  readonly folder: string;
  /** Gives each game page a `window.drive`. */
  readonly drive?: boolean;
  /** Offers these games, each as a stand-in of a few lines: for tests of all that lies around a game. */
  readonly standIns?: readonly GameName[];
}

/** Writes the whole site. All its addresses are relative, so that it runs at any place. */
export async function buildSite({ folder, drive = false, standIns }: SiteOptions): Promise<void> {
  const written = (name: GameName): string => `games/${name}/page.ts`;
  const isWritten = (name: GameName): boolean => !standIns && existsSync(written(name));
  const offered = standIns ?? gameNames.filter((name) => isWritten(name));
  const entryOf = (name: GameName): string => (isWritten(name) ? written(name) : STAND_IN);

  const bundle = await bundleGames(gameNames.map(entryOf), drive);
  const scriptsOf = (name: GameName): GameScripts => bundle.scriptsOf(entryOf(name));
  const files = new Files();
  files.add(bundle.files, 'code/');
  files.addFor('box', await readFolder('assets/box'), 'box/', 'box/');
  for (const name of gameNames) files.addFor(name, await readFolder(`assets/${name}`), games[name].files);
  files.addFor('gun-merge', gunMergeFiles(), games['gun-merge'].files);
  files.addFor('plant-merge', plantMergeFiles(), games['plant-merge'].files);
  files.addFor('flower-defence', flowerDefenceFiles(), games['flower-defence'].files);
  files.addFor('tank-merge', tankMergeFiles(), games['tank-merge'].files);
  files.addFor('box', await fontsFor(placesOf('box')), 'fonts/box/', 'fonts/');
  for (const name of gameNames) {
    const letters = (await firstLetters(name)).trim();
    if (isWritten(name)) files.starts.set(name, { files: firstFiles[name], letters });
    files.addFor(name, await fontsFor(placesOf(name), letters), `fonts/${name}/`, 'fonts/');
  }
  files.add(await smallScripts(scriptsOf));
  files.set('credits.txt', await credits(bundle.sources));

  const pages = await startPages();
  const [some = [], ...others] = offered.map((name) => scriptsOf(name).fetch);
  // Keeps the scripts that every offered game fetches: from [engine, a, b] and [engine, b, c] it
  // leaves [engine, b]. A single game shares all of its own, and no game gives an empty list.
  const shared = some.filter((script) => others.every((scripts) => scripts.includes(script)));
  const known = { OFFERED: offered, SHARED: shared.map((script) => script.replace('.js', '')) };
  // esbuild puts these values into the code as source text, so they must be quoted as JSON.
  const define = Object.fromEntries(Object.entries(known).map(([name, value]) => [name, JSON.stringify(value)]));
  pages.set('index.html', await fillPage('box/index.html', define));
  files.add([...pages].map(([path, page]) => [path, finishPage(page, path, files, scriptsOf)] as const));
  // Whatever the folder holds besides these files is deleted.
  await writeFolder(folder, files);
}
