/*
 * Spoils the line in different ways and checks that the player is told, and that the game still
 * comes. Requests are caught in `before`, ahead of the first load, and a flag or a counter decides
 * for each one whether it is dropped, answered wrongly or let through. Tests of the box watch the
 * classes of `.curtain`, those of a game's own page watch `#sorry` and `data-game`. The last tests
 * use the real games, where a lost file could also cause errors of the game's own.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { gameFrame } from '#tools/browser/game-frame';
import { openPage } from '#tools/browser/open-page';
import { gameNames, games } from './games';

test('without a line a game says so, and comes once it is asked for again', async () => {
  let isCut = true;
  const page = await openPage('#gun-merge', {
    site: 'standIns',
    // The flag is read anew at each request, so setting it to false later mends the line for a
    // page that is already open.
    before: (context) => context.route('**/zombie1/index.html', (route) => (isCut ? route.abort() : route.continue())),
  });
  await page.waitForSelector('.curtain.lost');
  expect(await page.locator('.curtain').innerText()).toContain('加载失败');
  isCut = false;
  await page.click('.curtain button');
  // The curtain opens with the game's first picture, and the same moment must take the word of the
  // loss away.
  await page.waitForSelector('.curtain.open:not(.lost)');
  expect(await page.frames()[1]!.locator('body[data-game]').count()).toBe(1);
});

test('a game comes though the server fails first', async () => {
  let asked = 0;
  const page = await openPage('#gun-merge', {
    site: 'standIns',
    // Counted after the comparison: the first request sees 0 and gets the error page, the next
    // sees 1 and goes through. Nobody presses anything in between.
    before: (context) =>
      context.route('**/zombie1/index.html', (route) =>
        asked++ > 0 ? route.continue() : route.fulfill({ status: 503, contentType: 'text/html', body: '<h1>503</h1>' }),
      ),
  });
  await page.waitForSelector('.curtain.open:not(.lost)');
});

test('a game that comes after all is not covered by the word that it is lost', async () => {
  let isCut = true;
  const page = await openPage('game/zombie4/index3.html', {
    site: 'standIns',
    before: (context) => context.route('**/gameIndex3.html', (route) => (isCut ? route.abort() : route.continue())),
  });
  await page.waitForSelector('#sorry');
  isCut = false;
  // The inner page is loaded from outside, without the game's page having asked for it. The
  // message must leave all the same.
  await page.evaluate(() => frames[0]!.location.replace('gameIndex3.html'));
  await page.waitForSelector('#sorry', { state: 'detached' });
});

test('a phone that has no line says so at once, and the game comes with the line', async () => {
  const page = await openPage('', { site: 'standIns' });
  // A picture gets its `src` only once its file is there. Cut off earlier, the list itself would
  // be incomplete.
  await page.waitForFunction(() => [...document.images].every(({ src }) => src));
  // This also makes `navigator.onLine` false, so the box waits 1 second instead of 30 before it
  // speaks of a loss.
  await page.context().setOffline(true);
  const start = Date.now();
  await page.click('.card >> nth=0');
  await page.waitForSelector('.curtain.lost');
  // So long it would ask before it gives up.
  expect(Date.now() - start).toBeLessThan(10_000);
  await page.context().setOffline(false);
  // Nothing is clicked after the line is back, so the game has to come by itself.
  await page.waitForSelector('.curtain.open:not(.lost)');
});

test.each(['index.js', 'ad.js', 'code/'])('a game starts though %s gets lost three times', async (file) => {
  let lost = 0;
  const page = await openPage('game/zombie1/index.html', {
    site: 'standIns',
    // The three losses are counted over all requests that match. For `code/` they may fall on
    // different scripts.
    before: (context) => context.route(`**/${file}*`, (route) => (lost++ < 3 ? route.abort() : route.continue())),
  });
  // A page that is about to load anew may already show its game.
  await expect.poll(() => lost, { timeout: 20_000 }).toBeGreaterThan(3);
  await page.waitForSelector('body[data-game]');
});

test('a game is not loaded anew because a script fails that an app has put into its page', async () => {
  let loads = 0;
  const page = await openPage('game/zombie1/index.html', {
    site: 'standIns',
    async before(context) {
      // The listener throws once, early in the page's loading, just as a foreign script with a
      // fault would.
      await context.addInitScript(() =>
        document.addEventListener('readystatechange', () => JSON.parse('{'), { once: true }),
      );
      await context.route('**/zombie1/index.html', (route) => {
        loads += 1;
        return route.continue();
      });
    },
  });
  await page.waitForSelector('body[data-game]');
  // A reload could still follow after the game has appeared, so the count is taken a second later.
  await page.waitForTimeout(1000);
  expect(loads).toBe(1);
});

// The first piece breaks off inside a string and can't be parsed. The second is a whole expression
// that merely names `loadLib` and never calls it.
test.each(["loadLib('../", 'loadLib'])('a game starts though only %s of a script comes first', async (body) => {
  let asked = 0;
  const page = await openPage('game/zombie1/index.html', {
    site: 'standIns',
    before: (context) =>
      context.route('**/zombie1/index.js*', (route) =>
        asked++ > 0 ? route.continue() : route.fulfill({ contentType: 'text/javascript', body }),
      ),
  });
  await page.waitForSelector('body[data-game]');
});

const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));

test.each(written)('%s starts with all that it needs though each of its files gets lost once', async (name) => {
  const asked = new Set<string>();
  const errors: string[] = [];
  const page = await openPage(games[name].page, {
    before: (context) => {
      context.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
      // Each path fails at its first request and passes at its second. The query is left out of
      // the comparison, or a repeated request would count as a new file and be dropped again.
      return context.route('**/*', (route) => {
        // Some are asked for with another number each time.
        const { pathname } = new URL(route.request().url());
        // The browser's own page would stand there instead of a game's. Scripts get lost above, and players never
        // fetch the ones that this build adds.
        if (asked.has(pathname) || /\.html$|^\/code\//.test(pathname)) return route.continue();
        asked.add(pathname);
        return route.abort();
      });
    },
  });
  const game = await gameFrame(page);
  await game.waitForFunction(() => performance.getEntriesByName('playable').length > 0);
  await game.waitForFunction(() => window.drive!.engine.files.coming === 0);
  // The dropped requests write errors of their own, which are expected. Any other line means that
  // the game stumbled over a missing file.
  expect(errors.filter((text) => !/net::ERR_FAILED|Failed to fetch/.test(text))).toEqual([]);
});

test('who has a browser that cannot draw is not sent to look at his line', async () => {
  const page = await openPage(games['gun-merge'].page, {
    before: (context) =>
      context.addInitScript(() => {
        // Every canvas now refuses every kind of context, from before the game's first script.
        HTMLCanvasElement.prototype.getContext = () => null;
      }),
  });
  await page.waitForSelector('#sorry');
  // The message must advise another browser, as the files did arrive and the line is not at fault.
  expect(await page.locator('#sorry').innerText()).toContain('更换浏览器');
});
