/*
 * Plays the game's part towards the portal object and the host's part towards the page, and
 * compares the result codes. `playVideo` runs inside the page, so it can use only what it finds
 * there and its one argument. The tests cover a page right under the host, the tank game one frame
 * deeper, and pages with no host, where the portal's own script may step in.
 */
import type { BrowserContext } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import { openHosted } from './hosted-page';

/** Plays one video and returns the result codes as they come. The host closes after the call, or never. */
const playVideo = async (close: boolean): Promise<number[]> => {
  const codes: number[] = [];
  window.h5api!.playAd!(({ code }) => codes.push(code));
  if (close) {
    window.QV_CloseAd!();
    window.QV_CloseAd!();
  }
  // The failure without a host comes by a timer, so the codes are read only after a short wait.
  await new Promise((done) => setTimeout(done, 50));
  return codes;
};

test.each([
  'game/zombie4/index2.html',
  'game/zombie4/index3.html',
  'game/zombie4/gameIndex2.html',
  'game/zombie4/gameIndex4.html',
])('%s plays the portal to its game', async (path) => {
  const { host, page } = await openHosted(path);
  const log: string[] = [];
  host.on('console', (message) => log.push(message.text()));
  const answers = await page.evaluate(() => {
    const heard: unknown[] = [];
    // No video has been asked for yet, so this must pass without a word.
    window.QV_CloseAd!();
    const can = Array.from({ length: 5 }, () => window.h5api!.canPlayAd!((status) => heard.push(status)));
    return { can, heard };
  });
  expect(answers.can).toEqual(Array(5).fill(true));
  expect(answers.heard).toEqual(Array(5).fill({ canPlayAd: true, remain: 10 }));
  // Each question moves the counter on, and the fifth finds it back at 0.
  expect(log).toEqual([0, 1, 2, 3, 0].map((count) => `通关计数:${count}`));

  expect(await page.evaluate(playVideo, false)).toEqual([10000]);
  // The request before this one was never closed. Both closes belong to the new one, hence 10001
  // twice.
  expect(await page.evaluate(playVideo, true)).toEqual([10000, 10001, 10001]);
  expect(await host.evaluate(() => window.asked)).toEqual(['zombie1触发广告', 'zombie1触发广告']);
});

test('without a host a video fails a moment later', async () => {
  const page = await openPage('game/zombie4/gameIndex2.html', { site: 'standIns' });
  expect(await page.evaluate(playVideo, false)).toEqual([10010]);
});

test('the tank game asks its outer page, and a portal of its own first', async () => {
  const { host, page: outer } = await openHosted('game/zombie4/index3.html');
  // The game sits two frames deep: the host frames the outer page, which frames the game.
  await host.waitForFunction(() => frames[0]![0]?.document.readyState === 'complete');
  const game = outer.childFrames()[0]!;
  expect(await game.evaluate(() => window.h5_7152_IsShowVideo!())).toBe(true);
  // The codes are gathered in the window's name, where the later `evaluate` can read them.
  await game.evaluate(() => window.h5_7152_ShowVideo!(({ code }) => (window.name += `${code} `)));
  // The host closes on the outer page, which holds the callback that the game handed over.
  await host.evaluate(() => frames[0]!.QV_CloseAd!());
  expect(await game.evaluate(() => window.name)).toBe('10000 10001 ');

  // An object with `playAd` on the game's own window goes before the outer page's. This one
  // answers by a timer, after `h5_7152_IsShowVideo` has returned, so the answer is still false.
  const late = await game.evaluate(() => {
    window.h5api = {
      playAd() {},
      canPlayAd: (callback) => Boolean(setTimeout(() => callback!({ canPlayAd: true, remain: 1 }))),
    };
    return window.h5_7152_IsShowVideo!();
  });
  expect(late).toBe(false);
});

test("a portal's own script is asked for only where no host frames the page", async () => {
  const asked: string[] = [];
  const before = (context: BrowserContext) =>
    context.route('**/api.js*', (route) => {
      asked.push(route.request().url());
      return route.fulfill({ contentType: 'text/javascript', body: 'h5api = { playAd: (done) => done({ code: 1 }) }' });
    });
  for (const path of ['game/zombie4/gameIndex2.html', 'game/zombie4/index3.html']) await openHosted(path, before);
  expect(asked).toEqual([]);

  // Here the script is fetched and its object takes the stub's place, so the code is its 1 and not
  // 10010.
  const page = await openPage('game/zombie4/gameIndex2.html', { site: 'standIns', before });
  expect(await page.evaluate(playVideo, false)).toEqual([1]);
});
