/*
 * Opens the start pages as a player would and checks that their scripts arrive, run in order and
 * recover from losses. `openStart` takes a `before` step, in which a test sets up routes or
 * storage for the page to meet. `serveNotes` answers made-up scripts that write their numbers into
 * `window.notes`, from which the tests read the order of running.
 */
import type { BrowserContext } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';

const openStart = (path: string, before?: (context: BrowserContext) => Promise<unknown>) =>
  openPage(path, { site: 'standIns', before });

/** Each script notes its name when it runs. The first ones take longest to arrive. */
const serveNotes = (context: BrowserContext) =>
  context.route('**/note-*.js', async (route) => {
    const number = Number(
      route
        .request()
        .url()
        .match(/note-(\d+)/)![1],
    );
    // Script 0 waits 200 ms, script 1 100 ms and script 2 not at all, so they tend to arrive in
    // reverse.
    await new Promise((done) => setTimeout(done, Math.max(0, 200 - number * 100)));
    await route.fulfill({ contentType: 'text/javascript', body: `(window.notes ??= []).push(${number})` });
  });

declare global {
  interface Window {
    notes?: number[];
  }
}

test.each([
  ['game/zombie1/index.html', 'ad.js'],
  ['game/zombie3/index.html', 'ad.js'],
  ['game/zombie4/gameIndex2.html', null],
  ['game/zombie4/gameIndex3.html', null],
  ['game/zombie4/gameIndex4.html', null],
])('%s starts its game', async (path, first) => {
  const page = await openStart(path);
  await page.waitForSelector('body[data-game]');
  // The bridge has to stand before all other scripts with an address.
  if (first) expect(await page.locator('script[src]').first().getAttribute('src')).toContain(first);
});

test('scripts run in the order in which they were added, however fast they arrive', async () => {
  const page = await openStart('game/zombie1/index.html', serveNotes);
  await page.evaluate(() => [0, 1, 2].forEach((number) => void window.loadLib!(`note-${number}.js`)));
  await page.waitForFunction(() => window.notes?.length === 3);
  expect(await page.evaluate(() => window.notes)).toEqual([0, 1, 2]);
});

test('a script that cannot be had leaves a way to try again', async () => {
  // Read at each request, so the same route lets the scripts through once this is false.
  let broken = true;
  const page = await openStart('game/zombie1/index.html', (context) =>
    context.route('**/code/*.js', (route) => (broken ? route.abort() : route.continue())),
  );
  await page.waitForSelector('button');
  broken = false;
  await page.click('button');
  await page.waitForSelector('body[data-game]');
});

test('the tank game runs the scripts of its manifest one by one, and asks for it anew each time', async () => {
  const asked: string[] = [];
  const page = await openStart('game/zombie4/gameIndex3.html', async (context) => {
    await serveNotes(context);
    await context.route('**/manifest.json?v=*', (route) => {
      asked.push(route.request().url());
      return route.fulfill({ json: { initial: ['note-0.js', 'note-1.js'], game: ['note-2.js'] } });
    });
  });
  // The manifest names two lists; the scripts of `initial` run before those of `game`.
  await page.waitForFunction(() => window.notes?.length === 3);
  expect(await page.evaluate(() => window.notes)).toEqual([0, 1, 2]);
  await page.reload();
  // The address carries a random number, so the reload must add a second one to the set.
  expect(new Set(asked).size).toBe(2);
});

// An empty string counts as nothing stored and gets the 20. The text '0' is not empty, so a player
// who has spent everything stays at 0.
test.each([
  [null, '20'],
  ['', '20'],
  ['0', '0'],
  ['7.5', '7.5'],
])('the flower defence finds %j and starts with %j', async (stored, expected) => {
  // Init scripts run before the page's own, so the money is there when the page looks for it.
  const page = await openStart('game/zombie3/index.html', (context) =>
    context.addInitScript((money) => {
      if (money !== null) localStorage.setItem('gameMoney', money);
    }, stored),
  );
  expect(await page.evaluate(() => localStorage.getItem('gameMoney'))).toBe(expected);
});

test('the chooser leads to both addresses of the tank game, also when its pictures get lost first', async () => {
  for (const [link, path] of ['index3.html', 'index2.html'].entries()) {
    const lost = new Set<string>();
    const page = await openStart('game/zombie4/index.html', (context) =>
      context.route('**/chooser-*.webp*', (route) => {
        // The set grows only at an address not seen before. The first request takes it from 0 to 1
        // and is cut off; the same address again leaves it at 1 and goes through.
        const { size } = lost;
        return lost.add(route.request().url()).size > size ? route.abort() : route.continue();
      }),
    );
    // A picture that has not arrived has a natural width of 0.
    await page.waitForFunction(() => [...document.images].every(({ naturalWidth }) => naturalWidth > 0));
    // Both pictures were lost once, so the wait above ended only through second tries.
    expect(lost.size).toBe(2);
    await page.click(`a >> nth=${link}`);
    await page.frameLocator('iframe').locator('body[data-game]').waitFor();
    expect(page.url()).toContain(path);
  }
});

test("the outer page's frame fills it at any size", async () => {
  const page = await openStart('game/zombie4/index3.html');
  // Upright and lying, on the same page, so the frame must also follow a change of size.
  for (const [width, height] of [
    [390, 844],
    [844, 390],
  ] as const) {
    await page.setViewportSize({ width, height });
    expect(await page.locator('iframe').boundingBox()).toEqual({ x: 0, y: 0, width, height });
  }
});
