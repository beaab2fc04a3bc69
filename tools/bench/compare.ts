// What the engine costs beside bare PixiJS. Both sides run by turns, so that a busy machine slows them alike.
import { readFile } from 'node:fs/promises';
import { build } from 'esbuild';
import type { Browser } from 'playwright-core';
import { fontsFor } from '../art/fonts';
import { type Content, writeFolder } from '../site/output';
import { common, pixiInOnePiece } from '../site/scripts';
import { serveFolder } from '../site/server';

const ROUNDS = 7;
const FRAMES = 120;
const FOLDER = '.cache/bench';
const sides = ['bare', 'engine'] as const;

/**
 * Sorts a copy, so the caller's list keeps its order. With 7 rounds the index is 7 >> 1 = 3, the
 * fourth smallest, so a few slow rounds hardly matter.
 */
const median = (values: readonly number[]): number => [...values].sort((a, b) => a - b)[values.length >> 1]!;
/**
 * Two decimals below 10, none above: 3.14159 gives `3.14 ms`, 123.4 gives `123 ms`. The padding to
 * 9 lines both up under the headings.
 */
const ms = (value: number): string => `${value.toFixed(value < 10 ? 2 : 0)} ms`.padStart(9);

async function buildPages(): Promise<void> {
  const fonts = await fontsFor(['engine']);
  const files = new Map<string, Content>([...fonts].map(([path, font]) => [`pages/engine/fonts/${path}`, font]));
  for (const side of sides) {
    const { outputFiles } = await build({
      ...common,
      entryPoints: [`tools/bench/${side}/page.ts`],
      format: 'esm',
      define: { DRIVE: 'true' },
      plugins: side === 'engine' ? [pixiInOnePiece] : [],
    });
    files.set(`pages/${side}/page.js`, outputFiles[0]!.contents);
    files.set(`pages/${side}/index.html`, await readFile(`tools/bench/${side}/index.html`));
  }
  await writeFolder(FOLDER, files);
}

/** Average time that the page's scripts take for a frame, at the display's own pace. */
async function timeFrames(count: number): Promise<number> {
  // Playwright sends this function to the page as text, so it can't use constants or helpers of
  // this module; the count comes in as an argument.
  let sum = 0;
  for (let i = 0; i < count; i++) {
    // The wait for the display stays outside the measured time.
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    window.frame();
    sum += performance.now() - start;
  }
  return sum / count;
}

export async function compareWithPixi(browser: Browser): Promise<void> {
  await buildPages();
  const { address, close } = await serveFolder(FOLDER);
  const first = { bare: [] as number[], engine: [] as number[] };
  const frame = { bare: [] as number[], engine: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const side of sides) {
      // A fresh context starts with an empty cache, so each round loads the page and its script
      // anew.
      const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
      const page = await context.newPage();
      await page.goto(`${address}pages/${side}/`);
      // Undefined until the page has made its `drawn` entry, which keeps the wait going. The time
      // counts from the start of the navigation, so loading is part of it.
      const drawn = await page.waitForFunction(() => performance.getEntriesByName('drawn')[0]?.startTime);
      first[side].push((await drawn.jsonValue())!);
      frame[side].push(await page.evaluate(timeFrames, FRAMES));
      await context.close();
    }
  }
  close();
  console.log('\n                             PixiJS    engine');
  for (const [what, { bare, engine }] of Object.entries({
    'first drawn frame': first,
    'step and draw, 500 sprites': frame,
  })) {
    // The ratio is engine to bare: medians of 2 ms and 3 ms print `x 1.50`.
    const [one, other] = [median(bare), median(engine)];
    console.log(`${what.padEnd(26)}${ms(one)} ${ms(other)}   x ${(other / one).toFixed(2)}`);
  }
}
