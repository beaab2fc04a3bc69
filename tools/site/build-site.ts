import { existsSync } from 'node:fs';
import { posix } from 'node:path';
import { type GameName, gameNames, games } from '../../box/games';
import { gunMergeFiles } from '../tables/gun-merge/write';
import { plantMergeFiles } from '../tables/plant-merge/write';
import { credits } from './credits';
import { Output } from './output';
import { fillPage } from './pages';
import { bundleGames } from './scripts';
import { startPages } from './start-pages';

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
  const offered = standIns ?? gameNames.filter((name) => existsSync(written(name)));
  const entryOf = (name: GameName): string => (!standIns && offered.includes(name) ? written(name) : STAND_IN);

  const output = new Output(folder);
  const bundle = await bundleGames(gameNames.map(entryOf), drive);
  const files = await startPages((name) => bundle.scriptsOf(entryOf(name)));
  files.set('index.html', await fillPage('box/index.html', { OFFERED: JSON.stringify(offered) }));
  files.set('credits.txt', await credits(bundle.sources));
  for (const [name, text] of bundle.files) files.set(`code/${name}`, text);
  const folderOf = (name: GameName): string => posix.dirname(games[name].page);

  await Promise.all([
    ...[...files].map(([path, text]) => output.write(path, text)),
    ...gameNames.map((name) => output.copy(`assets/${name}`, folderOf(name))),
    ...[...gunMergeFiles()].map(([path, bytes]) => output.write(posix.join(folderOf('gun-merge'), path), bytes)),
    ...[...plantMergeFiles()].map(([path, text]) => output.write(posix.join(folderOf('plant-merge'), path), text)),
    output.copy('assets/box', 'box'),
    output.copy('assets/fonts', 'fonts'),
  ]);
  await output.finish();
}
