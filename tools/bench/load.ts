// What a game costs at its worst, and whether it grows while it is played for an hour.
import type { Browser, CDPSession, Frame } from 'playwright-core';
import type { GameName } from '../../box/games';
import { gameFrame } from '../browser/game-frame';
import { pageScript } from '../site/pages';
import { heldMemory } from './memory';
import type { Holder } from './page-memory';

/**
 * How a game is put under load: what `<game>.ts` in this folder exports as `load`. The functions run in its page, so
 * each has to stand on its own, but for `window.bench`.
 */
export interface Load {
  /** What the player has stored. */
  readonly saved: Readonly<Record<string, string>>;
  /** Its busiest moment, and the milliseconds that each of so many frames takes then. */
  readonly busiest: string;
  readonly timeFrames: (frames: number) => Promise<number[]>;
  /** Opens what stays in memory once it was open. */
  readonly openEverything: () => void;
  /** A minute of taps anywhere. */
  readonly playMinute: () => void;
}

const FRAMES = 240;

async function play(browser: Browser, address: string, saved: Load['saved'], fineness = 1): Promise<Frame> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: fineness });
  const page = await context.newPage();
  await page.addInitScript((texts) => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  }, saved);
  for (const script of ['page-memory', 'in-page']) {
    await page.addInitScript(await pageScript(`tools/bench/${script}.ts`));
  }
  await page.goto(address, { waitUntil: 'networkidle' });
  const frame = await gameFrame(page);
  await frame.evaluate(() => window.drive!.ready);
  await frame.evaluate(() => window.drive!.pause());
  return frame;
}

/**
 * From now on the page's clock goes with the steps, since PixiJS lets go of what has not been drawn for a minute. What
 * is drawn takes its room but isn't painted: that would take most of the time.
 */
function hurry(): void {
  const { engine } = window.drive!;
  const start = performance.now() - (engine.steps * 1000) / 60;
  performance.now = () => start + (engine.steps * 1000) / 60;
  const gl = WebGL2RenderingContext.prototype;
  gl.drawElements = gl.drawArrays = gl.drawElementsInstanced = gl.drawArraysInstanced = () => {};
}

/** The browser's own turn, in which all that is thrown away goes, and one more drawing. */
async function settle(frame: Frame): Promise<void> {
  await frame.evaluate(async () => {
    for (let i = 0; i < 4; i++) await new Promise(requestAnimationFrame);
    window.drive!.step();
  });
}

type Weights = Record<Holder | 'script', number>;

/** Megabytes of a whole page. */
async function weigh(frame: Frame, devtools: CDPSession): Promise<Weights> {
  // Sounds go only after a second look.
  for (let look = 0; look < 2; look++) {
    await devtools.send('HeapProfiler.collectGarbage');
    await frame.page().waitForTimeout(100);
  }
  const page = await frame.evaluate(() => window.pageMemory!());
  const { usedSize, embedderHeapUsedSize, backingStorageSize } = await devtools.send('Runtime.getHeapUsage');
  return { ...page, script: (usedSize + embedderHeapUsedSize + backingStorageSize) / 1e6 };
}

const sum = (weights: Weights): number => Object.values(weights).reduce((all, each) => all + each, 0);

export async function measureLoad(browser: Browser, address: string, name: GameName): Promise<void> {
  const { load }: { load: Load } = await import(`./${name}`);
  const battle = await play(browser, address, load.saved);
  const times = (await battle.evaluate(load.timeFrames, FRAMES)).sort((a, b) => a - b);
  // Shows whether it was the battle that was timed.
  await battle.page().screenshot({ path: `shots/${name}-bench.png` });
  await battle.page().context().close();
  const at = (share: number): string => `${times[Math.floor(share * (times.length - 1))]!.toFixed(2)} ms`;
  const line = (what: string, result: string): void => console.log(`  ${what.padEnd(55)}${result}`);
  console.log(`\n${name}`);
  line(`step and draw, ${load.busiest}`, `median ${at(0.5)}, 95 % under ${at(0.95)}`);

  // The finest screens take the most memory.
  const home = await play(browser, address, load.saved, 3);
  const devtools = await home.page().context().newCDPSession(home.page());
  await settle(home);
  const whole = [await weigh(home, devtools)];
  const used: number[] = [];
  await home.evaluate(hurry);
  await home.evaluate(load.openEverything);
  for (let minute = 1; minute <= 60; minute++) {
    await home.evaluate(load.playMinute);
    await settle(home);
    if (![5, 20, 60].includes(minute)) continue;
    used.push(await heldMemory(devtools));
    whole.push(await weigh(home, devtools));
  }
  await home.page().context().close();
  const growth = 100 * (used.at(-1)! / used[0]! - 1);
  const megabytes = used.map((each) => each.toFixed(1)).join(', ');
  line('memory after 5, 20 and 60 minutes of play', `${megabytes} MB (${growth < 0 ? '' : '+'}${growth.toFixed(0)} %)`);
  const parts = Object.entries(whole.at(-1)!).map(([what, size]) => `${what} ${size.toFixed(0)}`);
  line('whole page at the start and then', `${whole.map((each) => sum(each).toFixed(0)).join(', ')} MB`);
  line('of which in the end', parts.join(', '));
}
