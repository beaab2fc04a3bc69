// What a game costs at its worst, and whether it grows while it is played for an hour.
import type { Browser, Frame } from 'playwright-core';
import type { GameName } from '../../box/games';
import { gameFrame } from '../browser/game-frame';
import { pageScript } from '../site/pages';
import { heldMemory } from './memory';

/**
 * How a game is put under load: what `<game>.ts` in this folder exports as `load`. The functions run in its page, so
 * each has to stand on its own.
 */
export interface Load {
  /** What the player has stored. */
  readonly saved: Readonly<Record<string, string>>;
  /** Its busiest moment, and the milliseconds that each of so many frames takes then. */
  readonly busiest: string;
  readonly timeFrames: (frames: number) => Promise<number[]>;
  /** Opens what stays in memory once it was open. */
  readonly openEverything: () => void;
  /** A minute in which somebody taps anywhere. */
  readonly playMinute: () => void;
}

const FRAMES = 240;

async function play(browser: Browser, address: string, saved: Load['saved']): Promise<Frame> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((texts) => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  }, saved);
  await page.addInitScript(await pageScript('tools/bench/pictures.ts'));
  await page.goto(address, { waitUntil: 'networkidle' });
  const frame = await gameFrame(page);
  await frame.evaluate(() => window.drive!.ready);
  await frame.evaluate(() => window.drive!.pause());
  return frame;
}

/** Megabytes held after so many minutes of play, each counted from the start. */
async function memoryAfter(frame: Frame, playMinute: () => void, minutes: readonly number[]): Promise<number[]> {
  const devtools = await frame.page().context().newCDPSession(frame.page());
  const used: number[] = [];
  let played = 0;
  for (const end of minutes) {
    for (; played < end; played++) await frame.evaluate(playMinute);
    used.push(await heldMemory(devtools));
  }
  return used;
}

export async function measureLoad(browser: Browser, address: string, name: GameName): Promise<void> {
  const { load }: { load: Load } = await import(`./${name}`);
  const battle = await play(browser, address, load.saved);
  const times = (await battle.evaluate(load.timeFrames, FRAMES)).sort((a, b) => a - b);
  // Shows whether it was the battle that was timed.
  await battle.page().screenshot({ path: `shots/${name}-bench.png` });
  await battle.page().context().close();
  const at = (share: number): string => `${times[Math.floor(share * (times.length - 1))]!.toFixed(2)} ms`;
  const line = (what: string, result: string): void => console.log(`  ${what.padEnd(47)}${result}`);
  console.log(`\n${name}`);
  line(`step and draw, ${load.busiest}`, `median ${at(0.5)}, 95 % under ${at(0.95)}`);

  const home = await play(browser, address, load.saved);
  await home.evaluate(load.openEverything);
  const used = await memoryAfter(home, load.playMinute, [5, 20, 60]);
  const { card, decoded } = await home.evaluate(() => window.pictureMemory!());
  await home.page().context().close();
  const growth = 100 * (used.at(-1)! / used[0]! - 1);
  const megabytes = used.map((each) => each.toFixed(1)).join(', ');
  line('memory after 5, 20 and 60 minutes of play', `${megabytes} MB (${growth < 0 ? '' : '+'}${growth.toFixed(0)} %)`);
  line('pictures then', `${card.toFixed(0)} MB on the graphics card, ${decoded.toFixed(0)} MB decoded beside it`);
}
