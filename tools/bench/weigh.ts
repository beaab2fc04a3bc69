// What a new player's browser fetches before the first playable screen of each game is up.
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join, posix } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { type GameName, gameNames } from '../../box/games';

/** Web servers pack texts; pictures, sounds and fonts are packed already. */
const TEXT = /\.(html|js|json|txt)$/;

interface Opening {
  readonly seconds: number;
  /** Every file that had arrived, by its path on the site. */
  readonly files: readonly string[];
}

/** In its frame in the box, without what the box itself needs. */
async function open(browser: Browser, address: string, name: GameName): Promise<Opening> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(`${address}#${name}`);
  const frame = (await (await page.waitForSelector('iframe')).contentFrame())!;
  await frame.waitForFunction(() => window.drive);
  const { now, urls } = await frame.evaluate(async () => {
    await window.drive!.ready;
    const now = performance.getEntriesByName('playable')[0]!.startTime;
    const all = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    const there = (all as PerformanceResourceTiming[]).filter(({ responseEnd }) => responseEnd <= now);
    return { now, urls: there.map(({ name }) => name) };
  });
  await context.close();
  return { seconds: now / 1000, files: urls.map((url) => new URL(url).pathname) };
}

/** As it goes over the wire. */
async function weight(file: string): Promise<number> {
  const content = await readFile(file);
  return TEXT.test(file) ? gzipSync(content).length : content.length;
}

const megabytes = (bytes: number): string => `${(bytes / 1e6).toFixed(2)} MB`;

/** `folder` holds the site that is served at `address`. */
export async function weighGames(browser: Browser, folder: string, address: string): Promise<void> {
  console.log('\nuntil one can play   requests     all   largest');
  const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));
  for (const name of written) {
    const { seconds, files } = await open(browser, address, name);
    const weights = await Promise.all(files.map((file) => weight(join(folder, file))));
    const all = weights.reduce((sum, each) => sum + each, 0);
    const largest = Math.max(...weights);
    console.log(
      `${name.padEnd(20)}${String(files.length).padStart(9)} ${megabytes(all)}   ${megabytes(largest)} ` +
        `${posix.basename(files[weights.indexOf(largest)]!)}, ${seconds.toFixed(1)} s`,
    );
  }
}
