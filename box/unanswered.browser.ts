/*
 * Holds back the first request for chosen files in a real browser and expects the game to start
 * all the same. `leaveUnanswered` lets a path through from its second request on, so a page gets
 * such a file only by asking again. `hurry` runs inside the page and shortens its timers, so that
 * long waits end within the test.
 */
import { existsSync } from 'node:fs';
import type { BrowserContext } from 'playwright-core';
import { expect, test } from 'vitest';
import { gameFrame } from '#tools/browser/game-frame';
import { openPage } from '#tools/browser/open-page';
import { gameNames, games } from './games';

/** What a page waits for takes a tenth of the time; but while it loads, a busy machine has as long as a player's phone. */
const hurry = (isLoadingToo: boolean): void => {
  const wait = window.setTimeout;
  // With `isLoadingToo` false, a wait of 25,000 ms set while the page loads stays as it is, and
  // one set afterwards takes 2,500.
  const hurried = (call: () => void, ms = 0): number =>
    wait(call, isLoadingToo || document.readyState !== 'loading' ? ms / 10 : ms);
  window.setTimeout = hurried as typeof window.setTimeout;
};

/** The first request for each of these files gets no answer, and no refusal either. */
const leaveUnanswered = async (context: BrowserContext, files: RegExp): Promise<Set<string>> => {
  const asked = new Set<string>();
  await context.route(files, (route) => {
    // The query is left out, so a second try under a new `?v=` counts as the same file.
    const { pathname } = new URL(route.request().url());
    if (asked.has(pathname)) return route.continue();
    asked.add(pathname);
    return undefined;
  });
  return asked;
};

test.each([
  ['#gun-merge', /zombie1\/index.html/],
  ['game/zombie1/index.html', /\/ad.js/],
  ['game/zombie1/index.html', /zombie1\/index.js/],
  ['game/zombie1/index.html', /code\/stand-in/],
  ['game/zombie4/index3.html', /gameIndex3.html/],
  ['game/zombie4/index3.html', /manifest.json/],
])('%s shows its game though %s is not answered the first time', async (path, file) => {
  let asked = new Set<string>();
  const page = await openPage(path, {
    site: 'standIns',
    async before(context) {
      await context.addInitScript(hurry, true);
      asked = await leaveUnanswered(context, file);
    },
  });
  await gameFrame(page, () => Boolean(document.body.dataset.game));
  // Without this, a pattern that matches no request would let the test pass with nothing held
  // back.
  expect(asked.size).toBe(1);
});

const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));

test('all games start though none of their files is answered the first time', async () => {
  const start = async (name: (typeof written)[number]): Promise<void> => {
    const page = await openPage(games[name].page, {
      // They wait more than they draw.
      size: [180, 320],
      async before(context) {
        await context.addInitScript(hurry, false);
        await leaveUnanswered(context, /\.(webp|json|txt|woff2|bin)(\?|$)/);
      },
    });
    const isPlayable = (): boolean => performance.getEntriesByName('playable').length > 0;
    await gameFrame(page, isPlayable);
  };
  await Promise.all(written.map(start));
});
