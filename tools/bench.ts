// What the engine costs beside bare PixiJS, and what each game sends before one can play. Both sides run by turns, so
// that a busy machine slows them alike.
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { gzipSync } from 'node:zlib';
import { build } from 'esbuild';
import { type Browser, chromium, type Page } from 'playwright-core';
import { gameNames, games } from '../box/games';
import { launchBrowser } from './browser/chromium';
import { buildSite } from './site/build-site';
import { readFolder, writeFolder } from './site/output';
import { common } from './site/scripts';
import { serveFolder } from './site/server';

const ROUNDS = 7;
const FRAMES = 120;
const sides = ['bare', 'engine'] as const;

const median = (values: readonly number[]): number => [...values].sort((a, b) => a - b)[values.length >> 1]!;
const ms = (value: number): string => `${value.toFixed(value < 10 ? 2 : 0)} ms`.padStart(9);

async function buildPages(folder: string): Promise<void> {
  const files = new Map([...(await readFolder('assets/fonts'))].map(([path, font]) => [`fonts/${path}`, font]));
  for (const side of sides) {
    const entryPoints = [`tools/bench/${side}/page.ts`];
    const { outputFiles } = await build({ ...common, entryPoints, format: 'esm', define: { DRIVE: 'true' } });
    files.set(`pages/${side}/page.js`, outputFiles[0]!.contents);
    files.set(`pages/${side}/index.html`, await readFile(`tools/bench/${side}/index.html`));
  }
  await writeFolder(folder, files);
}

async function open(browser: Browser): Promise<Page> {
  return (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
}

/** Average time that the page's scripts take for a frame, at the display's own pace. */
async function timeFrames(count: number): Promise<number> {
  let sum = 0;
  for (let i = 0; i < count; i++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    window.frame();
    sum += performance.now() - start;
  }
  return sum / count;
}

async function compare(browser: Browser): Promise<void> {
  await buildPages('.cache/bench');
  const { address, close } = await serveFolder('.cache/bench');
  const first = { bare: [] as number[], engine: [] as number[] };
  const frame = { bare: [] as number[], engine: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const side of sides) {
      const page = await open(browser);
      await page.goto(`${address}pages/${side}/`);
      const drawn = await page.waitForFunction(() => performance.getEntriesByName('drawn')[0]?.startTime);
      first[side].push((await drawn.jsonValue())!);
      frame[side].push(await page.evaluate(timeFrames, FRAMES));
      await page.context().close();
    }
  }
  close();
  console.log('\n                             PixiJS    engine');
  for (const [what, { bare, engine }] of Object.entries({
    'first drawn frame': first,
    'step and draw, 500 sprites': frame,
  })) {
    const [one, other] = [median(bare), median(engine)];
    console.log(`${what.padEnd(26)}${ms(one)} ${ms(other)}   x ${(other / one).toFixed(2)}`);
  }
}

/** Opens each game as a new player does and counts until the first playable screen. */
async function weigh(browser: Browser): Promise<void> {
  await buildSite({ folder: '.cache/bench-site', drive: true });
  const { address, close } = await serveFolder('.cache/bench-site');
  console.log('\nuntil one can play         requests   packed');
  for (const name of gameNames.filter((each) => existsSync(`games/${each}/page.ts`))) {
    const page = await open(browser);
    const bodies: Promise<number>[] = [];
    page.on('response', (answer) => {
      bodies.push(
        answer.body().then(
          (body) => gzipSync(body).length,
          () => 0,
        ),
      );
    });
    const start = performance.now();
    await page.goto(address + games[name].page);
    await page.waitForFunction(() => window.drive);
    await page.evaluate(() => window.drive!.ready);
    const time = performance.now() - start;
    const bytes = (await Promise.all([...bodies])).reduce((sum, size) => sum + size, 0);
    console.log(
      `${name.padEnd(26)}${String(bodies.length).padStart(9)} ${(bytes / 1024 / 1024).toFixed(2).padStart(5)} MB ${ms(time)}`,
    );
    await page.context().close();
  }
  close();
}

const server = await launchBrowser();
if (!server) throw new Error('The measurements need Chromium, Chrome or Edge.');
const browser = await chromium.connect(server.wsEndpoint());
await compare(browser);
await weigh(browser);
await browser.close();
await server.close();
