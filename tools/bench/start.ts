// How long a new player waits on a slow line, with nothing in the browser's cache.
import type { Browser, Page } from 'playwright-core';
import type { GameName } from '../../box/games';
import { gameFrame } from '../browser/game-frame';

/** 1.6 Mbit/s, and 150 ms until anything comes. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };
/** So long a player looks at the list once it is there. */
const LOOK_MS = 3000;

async function openPage(browser: Browser, address: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // The machine may be busy.
  page.setDefaultTimeout(120_000);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.emulateNetworkConditions', LINE);
  await page.goto(address);
  return page;
}

/** The moment at which the game can be played, in milliseconds since 1970. */
export async function playable(page: Page): Promise<number> {
  const game = await gameFrame(page, () => performance.getEntriesByName('playable').length > 0);
  return game.evaluate(() => performance.timeOrigin + performance.getEntriesByName('playable')[0]!.startTime);
}

interface Waits {
  /** Seconds until the cover has come, and until one can play, for a player who follows a link to the game. */
  readonly cover: number;
  readonly direct: number;
  /** Seconds from the tap on its card. */
  readonly fromList: number;
}

export async function measureStart(browser: Browser, address: string, name: GameName): Promise<Waits> {
  const linked = await openPage(browser, `${address}#${name}`);
  const end = await playable(linked);
  const [start, cover] = await linked.evaluate((name) => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return [performance.timeOrigin, files.find((file) => file.name.includes(`box/${name}.webp`))!.responseEnd];
  }, name);
  await linked.context().close();

  const list = await openPage(browser, address);
  await list.waitForLoadState('load');
  await list.waitForTimeout(LOOK_MS);
  const card = list.locator(`.card[href="#${name}"]`);
  const tapped = await card.evaluate((each) => {
    (each as HTMLElement).click();
    return Date.now();
  });
  const fromList = (await playable(list)) - tapped;
  await list.context().close();
  return { cover: cover! / 1000, direct: (end - start!) / 1000, fromList: fromList / 1000 };
}

/** `address` is that of the site as players get it. */
export async function measureStarts(browser: Browser, address: string, names: readonly GameName[]): Promise<void> {
  console.log('\non a slow line           cover   play, from a link   play, from the list');
  for (const name of names) {
    const { cover, direct, fromList } = await measureStart(browser, address, name);
    const [first, second, third] = [cover, direct, fromList].map((seconds) => `${seconds.toFixed(1)} s`);
    console.log(`${name.padEnd(20)}${first!.padStart(10)}${second!.padStart(20)}${third!.padStart(22)}`);
  }
}
