// What the engine costs beside bare PixiJS, and what each game costs its players.
import { chromium } from 'playwright-core';
import { games } from '../box/games';
import { ballRunnerLoad } from './bench/ball-runner';
import { compareWithPixi } from './bench/compare';
import { flowerDefenceLoad } from './bench/flower-defence';
import { gunMergeLoad } from './bench/gun-merge';
import { measureLoad } from './bench/load';
import { plantMergeLoad } from './bench/plant-merge';
import { weighGames } from './bench/weigh';
import { launchBrowser } from './browser/chromium';
import { buildSite } from './site/build-site';
import { serveFolder } from './site/server';

const SITE = '.cache/bench-site';

const server = await launchBrowser();
if (!server) throw new Error('The measurements need Chromium, Chrome or Edge.');
const browser = await chromium.connect(server.wsEndpoint());
await compareWithPixi(browser);

await buildSite({ folder: SITE, drive: true });
const { address, close } = await serveFolder(SITE);
await weighGames(browser, SITE, address);
await measureLoad(browser, address + games['gun-merge'].page, gunMergeLoad);
await measureLoad(browser, address + games['plant-merge'].page, plantMergeLoad);
await measureLoad(browser, address + games['ball-runner'].page, ballRunnerLoad);
await measureLoad(browser, address + games['flower-defence'].page, flowerDefenceLoad);

close();
await browser.close();
await server.close();
