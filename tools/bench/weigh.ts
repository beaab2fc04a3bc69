// What a new player's browser fetches before the first playable screen of each game is up.
import { readFile } from 'node:fs/promises';
import { join, posix } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import type { GameName } from '../../box/games';
import { playable } from './start';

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
  const end = await playable(page);
  // A game may have a frame of its own in its page.
  const frames = page.frames().filter((frame) => frame !== page.mainFrame());
  const fetched = await Promise.all(
    frames.map((frame) =>
      frame.evaluate((end) => {
        const all = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
        const there = (all as PerformanceResourceTiming[]).filter(
          ({ responseEnd }) => performance.timeOrigin + responseEnd <= end,
        );
        return { start: performance.timeOrigin, urls: there.map(({ name }) => name) };
      }, end),
    ),
  );
  await context.close();
  const start = Math.min(...fetched.map((frame) => frame.start));
  // The page in a frame is known to both sides of it.
  const urls = new Set(fetched.flatMap((frame) => frame.urls));
  return { seconds: (end - start) / 1000, files: [...urls].map((url) => new URL(url).pathname) };
}

/** As it goes over the wire. */
async function weight(file: string): Promise<number> {
  const content = await readFile(file);
  return TEXT.test(file) ? gzipSync(content).length : content.length;
}

const megabytes = (bytes: number): string => `${(bytes / 1e6).toFixed(2)} MB`;

/** `folder` holds the site that is served at `address`, as players get it. */
export async function weighGames(
  browser: Browser,
  folder: string,
  address: string,
  names: readonly GameName[],
): Promise<void> {
  console.log('\nuntil one can play   requests     all   largest');
  for (const name of names) {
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
