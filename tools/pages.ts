// The pages of a game in their main states on one sheet, as the player sees them:
// npm run pages [game] [state ...] [width x height] [late], all where none is named. `late`: at the end of the game.
import { existsSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { build } from 'esbuild';
import { type Browser, chromium } from 'playwright-core';
import sharp from 'sharp';
import { type GameName, gameNames, games } from '../box/games';
import { launchBrowser } from './browser/chromium';
import { gameFrame } from './browser/game-frame';
import { buildSite } from './site/build-site';
import { common } from './site/scripts';
import { serveFolder } from './site/server';

const FOLDER = 'dist-drive';
const COLUMNS = 6;
const CAPTION = 28;
/** So many pages are drawn side by side. */
const LANES = 3;
/** Long enough for a page to arrive and for its first figures to move. */
const STEPS = 50;

interface PageStates {
  readonly progress: Readonly<Record<string, string>>;
  readonly late: Readonly<Record<string, string>>;
  /** A state that waits for something returns a promise, or steps on by itself. */
  readonly pageStates: Readonly<Record<string, (game: unknown, step: (count: number) => void) => void | Promise<void>>>;
}

declare global {
  interface Window {
    states: PageStates;
  }
}

/** The states of a game as a script for its page. */
async function statesOf(game: GameName): Promise<string> {
  const entryPoints = [`games/${game}/testing/page-states.ts`];
  const { outputFiles } = await build({ ...common, entryPoints, format: 'iife', globalName: 'states' });
  return outputFiles[0]!.text;
}

async function shoot(browser: Browser, address: string, script: string, state: string, size: Size): Promise<Buffer> {
  const page = await browser.newPage({ viewport: size, deviceScaleFactor: 1 });
  // A busy machine draws slowly.
  page.setDefaultTimeout(180_000);
  await page.addInitScript(`${script}
    window.states = states;
    if (localStorage.length === 0) for (const [key, text] of Object.entries(states.${progress})) localStorage.setItem(key, text);`);
  await page.goto(address);
  const frame = await gameFrame(page);
  await frame.evaluate(async () => {
    await window.drive!.ready;
    // A waiting page that draws keeps the machine busy. With one seed two sheets differ only where the game does.
    window.drive!.pause();
    window.drive!.seed(1);
  });
  // The start does not wait for late pictures, but here they are seen.
  await frame.waitForFunction(() => window.drive!.engine.files.coming === 0);
  await frame.evaluate(
    async ([state, steps]) => {
      const drive = window.drive!;
      drive.step(steps);
      const { home, [state]: show } = window.states.pageStates;
      await home?.(drive.game.game, drive.step);
      drive.step(steps);
      if (show !== home) await show!(drive.game.game, drive.step);
      drive.step(steps);
    },
    [state, STEPS] as const,
  );
  // What the state has asked for, and its way onto the graphics card.
  for (let turn = 0; turn < 8; turn++) {
    await page.waitForTimeout(100);
    await frame.waitForFunction(() => window.drive!.engine.files.coming === 0);
    await frame.evaluate(() => window.drive!.step(0));
  }
  const picture = await page.screenshot();
  await page.close();
  return picture;
}

interface Size {
  width: number;
  height: number;
}

async function sheet(
  shots: readonly (readonly [string, Buffer])[],
  { width, height }: Size,
  file: string,
): Promise<void> {
  const rows = Math.ceil(shots.length / COLUMNS);
  const caption = (text: string): Buffer =>
    Buffer.from(
      `<svg width="${width}" height="${CAPTION}"><text x="8" y="20" font-family="sans-serif" font-size="17">${text}</text></svg>`,
    );
  const layers = shots.flatMap(([name, picture], i) => {
    const left = (i % COLUMNS) * (width + 8);
    const top = Math.floor(i / COLUMNS) * (height + CAPTION);
    return [
      { input: caption(name), left, top },
      { input: picture, left, top: top + CAPTION },
    ];
  });
  const size = { width: Math.min(COLUMNS, shots.length) * (width + 8), height: rows * (height + CAPTION) };
  await sharp({ create: { ...size, channels: 3, background: '#ffffff' } })
    .composite(layers)
    .png()
    .toFile(file);
}

const SIZE = /^\d+x\d+$/;
const words = process.argv.slice(2);
const [width, height] = (words.find((word) => SIZE.test(word)) ?? '360x640').split('x').map(Number) as [number, number];
const progress = words.includes('late') ? 'late' : 'progress';
const [only, ...wanted] = words.filter((word) => !SIZE.test(word) && word !== 'late');
const withStates = (game: GameName): boolean => existsSync(`games/${game}/testing/page-states.ts`);

await buildSite({ folder: FOLDER, drive: true });
await mkdir('shots', { recursive: true });
const server = await serveFolder(FOLDER);
const program = await launchBrowser();
if (!program) throw new Error('Pages need Chromium, Chrome or Edge; name its program in CHROMIUM.');
const browser = await chromium.connect(program.wsEndpoint());
for (const game of gameNames) {
  if ((only && only !== game) || !withStates(game)) continue;
  const script = await statesOf(game);
  const { pageStates }: PageStates = await import(`../games/${game}/testing/page-states`);
  const address = server.address + games[game].page;
  const unknown = wanted.filter((name) => !pageStates[name]);
  if (unknown.length > 0) throw new Error(`${game} has no ${unknown}, but ${Object.keys(pageStates).join(', ')}`);
  const names = wanted.length > 0 ? wanted : Object.keys(pageStates);
  const shots: (readonly [string, Buffer])[] = [];
  const next = names.entries();
  const lane = async (): Promise<void> => {
    for (const [i, name] of next) shots[i] = [name, await shoot(browser, address, script, name, { width, height })];
  };
  await Promise.all(Array.from({ length: LANES }, lane));
  const file = `shots/${game}-pages-${width}x${height}.png`;
  await sheet(shots, { width, height }, file);
  console.log(`${file}: ${shots.length} pages`);
}
await program.close();
server.close();
process.exit();
