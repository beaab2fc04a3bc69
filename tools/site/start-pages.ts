import type { GameName } from '../../box/games';
import { pathsIn } from './output';
import { fillPage, pageScript } from './pages';
import type { GameScripts } from './scripts';

/** Two addresses have always led to the tank game; both have the same page. */
const TWIN = ['game/zombie4/index3.html', 'game/zombie4/index2.html'] as const;

/** All start pages by address, as far as they are known without the rest of the site. */
export async function startPages(): Promise<Map<string, string>> {
  const paths = (await pathsIn('bridge/game')).map((path) => `game/${path}`);
  const pages = new Map(
    await Promise.all(paths.map(async (path) => [path, await fillPage(`bridge/${path}`)] as const)),
  );
  return pages.set(TWIN[1], pages.get(TWIN[0])!);
}

/** The scripts that stand beside the start pages, by address: the bridge, and for each game what it is made of. */
export async function smallScripts(scriptsOf: (name: GameName) => GameScripts): Promise<Map<string, string>> {
  const toCode = (script: string): string => `../../code/${script}`;
  const loadLibs = (name: GameName): string =>
    scriptsOf(name)
      .run.map((script) => `loadLib('${toCode(script)}');\n`)
      .join('');
  const bridge = await pageScript('bridge/ad.ts');
  const [engine, tank] = scriptsOf('tank-merge').run.map(toCode);
  return new Map([
    ['game/zombie1/ad.js', bridge],
    ['game/zombie3/ad.js', bridge],
    ['game/zombie1/index.js', loadLibs('gun-merge')],
    ['game/zombie3/index.js', loadLibs('flower-defence')],
    // Mini-game hosts run it in a context of its own.
    ['game/zombie3/open/index.js', await pageScript('games/flower-defence/dormant/open/index.ts')],
    ['game/zombie4/index.js', loadLibs('plant-merge')],
    ['game/zombie4/code.js', loadLibs('ball-runner')],
    // Its place is a web portal's, whose games ask for it wherever no host frames them.
    ['game/zombie4/api.js', ''],
    ['game/zombie4/manifest.json', JSON.stringify({ initial: [engine], game: [tank] })],
  ]);
}
