import { posix, relative } from 'node:path';
import type { GameName } from '../../box/games';
import { filesIn, fingerprint } from './output';
import { fillPage, pageScript } from './pages';
import type { GameScripts } from './scripts';

/** Two addresses have always led to the tank game; both have the same page. */
const TWIN = ['game/zombie4/index3.html', 'game/zombie4/index2.html'] as const;

type ScriptsOf = (name: GameName) => GameScripts;

const toCode = (script: string): string => `../../code/${script}`;
const loadLibs = ({ run }: GameScripts): string => run.map((script) => `loadLib('${toCode(script)}');\n`).join('');

/** The scripts that stand beside the start pages, by address: the bridge, and for each game what it is made of. */
async function smallScripts(scriptsOf: ScriptsOf): Promise<Map<string, string>> {
  const bridge = await pageScript('bridge/ad.ts');
  const [engine, tank] = scriptsOf('tank-merge').run.map(toCode);
  return new Map([
    ['game/zombie1/ad.js', bridge],
    ['game/zombie3/ad.js', bridge],
    ['game/zombie1/index.js', loadLibs(scriptsOf('gun-merge'))],
    ['game/zombie3/index.js', loadLibs(scriptsOf('flower-defence'))],
    ['game/zombie4/index.js', loadLibs(scriptsOf('plant-merge'))],
    ['game/zombie4/code.js', loadLibs(scriptsOf('ball-runner'))],
    ['game/zombie4/manifest.json', JSON.stringify({ initial: [engine], game: [tank] })],
  ]);
}

/** All start pages with their small scripts, by address. */
export async function startPages(scriptsOf: ScriptsOf): Promise<Map<string, string>> {
  const files = await smallScripts(scriptsOf);

  /** Small scripts keep their names, so their addresses say what they hold: no browser runs an old one. */
  const stamp = (page: string, path: string): string =>
    page.replace(/(?<=["'])\w+\.js(?=["'])/g, (name) => {
      const script = files.get(posix.join(posix.dirname(path), name));
      return script ? `${name}?v=${fingerprint(script)}` : name;
    });
  /** `href="gun-merge"` becomes one link for each script of that game, so that all are fetched at once. */
  const preload = (page: string): string =>
    page.replace(/<link rel="modulepreload" href="(.+)">/, (_, name: GameName) =>
      scriptsOf(name)
        .fetch.map((script) => `<link rel="modulepreload" href="${toCode(script)}">`)
        .join('\n    '),
    );

  const sources = (await filesIn('bridge/game')).map((file) => relative('bridge', file));
  const pages = await Promise.all(sources.map(async (path) => [path, await fillPage(`bridge/${path}`)] as const));
  for (const [path, page] of pages) files.set(path, stamp(preload(page), path));
  files.set(TWIN[1], files.get(TWIN[0])!);
  return files;
}
