// Every page of a game in its main states on one sheet, as the player sees it: npm run pages [game] [width x height]
import { existsSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { build } from 'esbuild';
import { type Browser, chromium } from 'playwright-core';
import sharp from 'sharp';
import { type GameName, gameNames, games } from '../box/games';
import { launchBrowser } from './browser/chromium';
import { buildSite } from './site/build-site';
import { common } from './site/scripts';
import { serveFolder } from './site/server';

const FOLDER = 'dist-drive';
const COLUMNS = 6;
const CAPTION = 28;
/** Long enough for a page to arrive and for its first figures to move. */
const STEPS = 50;

interface PageStates {
  readonly progress: Readonly<Record<string, string>>;
  /** A state that waits for something returns a promise. */
  readonly pageStates: Readonly<Record<string, (game: unknown) => void | Promise<void>>>;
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
  await page.addInitScript(`${script}
    window.states = states;
    if (localStorage.length === 0) for (const [key, text] of Object.entries(states.progress)) localStorage.setItem(key, text);`);
  await page.goto(address);
  await page.waitForFunction(() => window.drive);
  await page.evaluate(
    async ([state, steps]) => {
      const drive = window.drive!;
      await drive.ready;
      drive.pause();
      drive.step(steps);
      const { home, [state]: show } = window.states.pageStates;
      await home?.(drive.game.game);
      drive.step(steps);
      if (show !== home) await show!(drive.game.game);
      drive.step(steps);
    },
    [state, STEPS] as const,
  );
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
  const size = { width: COLUMNS * (width + 8), height: rows * (height + CAPTION) };
  await sharp({ create: { ...size, channels: 3, background: '#ffffff' } })
    .composite(layers)
    .png()
    .toFile(file);
}

const [only, size = '360x640'] = process.argv.slice(2);
const [width = 360, height = 640] = size.split('x').map(Number);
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
  const shots: (readonly [string, Buffer])[] = [];
  for (const name of Object.keys(pageStates)) {
    shots.push([name, await shoot(browser, address, script, name, { width, height })]);
  }
  const file = `shots/${game}-pages-${width}x${height}.png`;
  await sheet(shots, { width, height }, file);
  console.log(`${file}: ${shots.length} pages`);
}
await program.close();
server.close();
process.exit();
