// What the engine costs beside bare PixiJS, and what each game costs its players: npm run bench [game]
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { gameNames, games } from '../box/games';
import { compareWithPixi } from './bench/compare';
import { measureLoad } from './bench/load';
import { measureStarts } from './bench/start';
import { weighGames } from './bench/weigh';
import { launchBrowser } from './browser/chromium';
import { buildSite } from './site/build-site';
import { serveFolder } from './site/server';

/** As players get it, and with all that only `window.drive` needs. */
const PLAYED = '.cache/bench-site';
const DRIVEN = '.cache/bench-drive';

const server = await launchBrowser();
if (!server) throw new Error('The measurements need Chromium, Chrome or Edge.');
const browser = await chromium.connect(server.wsEndpoint());
const only = process.argv[2];
const wanted = gameNames.filter((name) => !only || name === only);
if (!only) await compareWithPixi(browser);

await buildSite({ folder: PLAYED });
const played = await serveFolder(PLAYED);
// They are weighed in the box, which offers no others.
const offered = wanted.filter((name) => existsSync(`games/${name}/page.ts`));
await weighGames(browser, PLAYED, played.address, offered);
await measureStarts(browser, played.address, offered);
played.close();

await buildSite({ folder: DRIVEN, drive: true });
const { address, close } = await serveFolder(DRIVEN);
for (const name of wanted.filter((name) => existsSync(`tools/bench/${name}.ts`))) {
  await measureLoad(browser, address + games[name].page, name);
}

close();
await browser.close();
await server.close();
