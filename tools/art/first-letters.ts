/**
 * The letters that players meet in the first minutes of a visit, for each game: `letters/<game>.txt`. The build cuts
 * each font in two by them, and the start waits for one half. Nothing breaks when they are out of date; after a change
 * of first texts run `npx tsx tools/art/first-letters.ts`.
 */
import { writeFile } from 'node:fs/promises';
import { chromium } from 'playwright-core';
import { gameNames, games } from '../../box/games';
import type { Load } from '../bench/load';
import { launchBrowser } from '../browser/chromium';
import { gameFrame } from '../browser/game-frame';
import { buildSite } from '../site/build-site';
import { serveFolder } from '../site/server';

const FOLDER = '.cache/letters-site';
/** So many players of two minutes each. Every other one has come far. */
const PLAYERS = 6;
/** How often each of them looks and taps: three times a second. */
const LOOKS = 360;

/** Notes all that is to be read a moment later, and taps something that looks like a button. */
function playOn(): string[] {
  const { engine } = window.drive!;
  const { stage, touches, random } = engine;
  type Node = (typeof stage.root.children)[number];
  const letters = new Set<string>();
  for (let wait = 0; wait < 20; wait++) engine.step();
  const buttons: Node[] = [];
  const nodes: Node[] = [stage.root];
  for (const node of nodes) {
    if (!node.visible) continue;
    nodes.push(...node.children);
    if (node.eventMode === 'static') buttons.push(node);
    if ('text' in node && typeof node.text === 'string') for (const letter of node.text) letters.add(letter);
  }
  const button = buttons[Math.floor(buttons.length * random())];
  if (button) {
    const { x, y, width, height } = button.getBounds();
    const place = { id: 1, ...stage.root.toLocal({ x: x + width / 2, y: y + height / 2 }) };
    touches.report({ kind: 'down', ...place });
    touches.report({ kind: 'up', ...place });
  }
  return [...letters];
}

await buildSite({ folder: FOLDER, drive: true });
const { address, close } = await serveFolder(FOLDER);
const server = await launchBrowser();
if (!server) throw new Error('Players need Chromium, Chrome or Edge.');
const browser = await chromium.connect(server.wsEndpoint());
for (const name of gameNames) {
  const { load }: { load: Load } = await import(`../bench/${name}`);
  const letters = new Set<string>();
  for (let seed = 1; seed <= PLAYERS; seed++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await page.addInitScript(
      (texts) => {
        for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
      },
      seed % 2 === 0 ? load.saved : {},
    );
    // Files come one after the other, as on a slow line: there the loading screen is read first, and for longest.
    let files = 0;
    await page.route(/\.(json|txt|zip|webp)/, async (route) => {
      files += 1;
      await new Promise((done) => setTimeout(done, 50 * files));
      // The player may have left.
      await route.continue().catch(() => {});
    });
    await page.goto(address + games[name].page, { waitUntil: 'commit' });
    const game = await gameFrame(page);
    const look = async (): Promise<void> => {
      for (const letter of await game.evaluate(playOn)) if (letter > '~') letters.add(letter);
    };
    let isLoading = true;
    const ready = game
      .evaluate(() => window.drive!.ready)
      .then(() => {
        isLoading = false;
      });
    while (isLoading) await look();
    await ready;
    await game.evaluate((seed) => {
      window.drive!.pause();
      window.drive!.seed(seed);
    }, seed);
    for (let i = 0; i < LOOKS; i++) await look();
    await context.close();
  }
  await writeFile(`tools/art/letters/${name}.txt`, `${[...letters].sort().join('')}\n`);
  console.log(`${name}: ${letters.size} letters`);
}
await browser.close();
await server.close();
close();
process.exit();
