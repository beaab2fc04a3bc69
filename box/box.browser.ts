import { existsSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage, type PageOptions } from '#tools/browser/open-page';
import { gameNames } from './games';

const openBox = (path = '', options?: PageOptions) => openPage(path, { site: 'standIns', ...options });

/** The page inside the frame, once its game runs. */
async function runningGame(page: Page) {
  // Without this wait the frame could be handed out before its game has set `data-game`. The main
  // frame is number 0, so the game's is number 1.
  await page.frameLocator('iframe').locator('body[data-game]').waitFor();
  return page.frames()[1]!;
}

test.each([
  [320, 568],
  [360, 640],
  [390, 844],
  [844, 390],
  [1280, 800],
])('at %i x %i one game or ten can be seen whole, and a game runs upright', async (width, height) => {
  let count = 0;
  const page = await openBox('', {
    size: [width, height],
    before: (context) =>
      context.route('**/', async (route) => {
        // Each request for the page raises `count`, so the first load lists one game and every
        // reload one more. Names repeat when they run out: with five names the sixth card is the
        // first game again.
        const list = (await (await route.fetch()).text()).replace(
          JSON.stringify(gameNames),
          JSON.stringify(Array.from({ length: ++count }, (_, i) => gameNames[i % gameNames.length])),
        );
        await route.fulfill({ body: list, contentType: 'text/html' });
      }),
  });
  for (let games = 1; games <= 10; games++) {
    const parts = await page.evaluate(() => {
      const { scrollWidth, scrollHeight } = document.documentElement;
      // The heading is measured along with the cards, so `count` takes one off. A card 64 pixels
      // wide leaves 0 and passes, one of 63 leaves -1 and fails.
      const boxes = [...document.querySelectorAll('.card, h1')].map((part) => part.getBoundingClientRect());
      // None begins beyond the upper left corner, and none is too small for a thumb.
      const least = Math.min(...boxes.flatMap(({ x, y, width, height }) => [x, y, width - 64, height - 64]));
      return { count: boxes.length - 1, size: [scrollWidth, scrollHeight], isFine: least >= 0 };
    });
    // A scroll size equal to the window means that nothing has to be scrolled to, in either
    // direction.
    expect(parts).toEqual({ count: games, size: [width, height], isFine: true });
    // No reload after the tenth round, so the click below meets a page with ten cards.
    if (games < 10) await page.reload();
  }
  await page.click('.card >> nth=0');
  const frame = (await page.locator('iframe').boundingBox())!;
  expect(frame.height).toBe(height);
  // Narrow screens give the game their full width. On others it keeps 9:16 by the height: 844 x
  // 390 gives 219.375, 1280 x 800 gives 450.
  expect(frame.width).toBe(width < 500 ? width : (height * 9) / 16);
});

test('offers the games that are written', async () => {
  const page = await openPage('');
  const links = await page.locator('.card').evaluateAll((cards) => cards.map((card) => card.getAttribute('href')));
  const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));
  expect(links.sort()).toEqual(written.map((name) => `#${name}`).sort());
});

test('leads into a game and back, and keeps it first in the list', async () => {
  const page = await openBox();
  expect(await page.locator('.last').count()).toBe(0);
  await page.click('.card[href="#plant-merge"]');
  await runningGame(page);
  expect(await page.title()).toBe('植物合体 · 僵尸玩具盒');
  await page.click('.leave');
  await page.waitForSelector('.card.last[href="#plant-merge"]:first-child:focus');
  expect(await page.title()).toBe('僵尸玩具盒');
  expect(await page.locator('iframe').count()).toBe(0);

  await page.click('.card[href="#tank-merge"]');
  await page.goBack();
  await page.waitForSelector('.card.last[href="#tank-merge"]:first-child');
  // Only the part after `#` changes here, which loads nothing. The reload then makes a new `Box`
  // that begins with a game in its address.
  await page.goto(`${page.url()}#tank-merge`);
  await page.reload();
  await page.click('.leave');
  await page.click('.card >> nth=0');
  // This goes from one game straight to another. The list is hidden at that moment, so
  // `cameFromList` becomes false and `.leave` has to replace the address: a step back would open
  // the game before.
  await page.evaluate(() => {
    location.hash = '#gun-merge';
  });
  await page.click('.leave');
  await page.waitForSelector('.card.last[href="#gun-merge"]');
});

test('two fast taps on the way back lead to the list, and no further', async () => {
  const page = await openBox();
  await page.click('.card[href="#plant-merge"]');
  await runningGame(page);
  await page.dblclick('.leave');
  await page.waitForSelector('.card.last');
  // Going back takes effect later, so a second step would show only after a moment. The address
  // must then still be that of the plain list, without a `#`.
  await page.waitForTimeout(300);
  expect(page.url()).toMatch(/^http.*\/$/);
});

test('closes one test video for each request, after the call', async () => {
  const page = await openBox('?video=0.3#gun-merge');
  const game = await runningGame(page);
  const closed = await game.evaluate(async () => {
    let count = 0;
    window.QV_CloseAdVideo = () => void count++;
    window.QV_ShowAds!();
    window.QV_ShowAds!();
    // Taken before anything is awaited, so it must be 0: a game isn't told of the end while its
    // own call still runs.
    const within = count;
    const wait = () => new Promise((done) => setTimeout(done, 300));
    while (count < 2) await wait();
    // One more wait after the second closing, so that a third one would be counted too.
    await wait();
    return [within, count];
  });
  expect(closed).toEqual([0, 2]);
  expect(await page.locator('.test-video').count()).toBe(0);
});

test('marks the test video, counts down and says nothing that is only for hosts', async () => {
  const page = await openBox('#gun-merge');
  await runningGame(page);
  const words = await page.evaluate(async () => {
    window.showAD!('zombie1触发广告');
    await new Promise((done) => setTimeout(done));
    return document.querySelector('.test-video')!.textContent;
  });
  // Without `video` in the address the length is 5 seconds, and that is the number the countdown
  // begins with.
  for (const part of ['测试视频', '看完就有奖励', '5']) expect(words).toContain(part);
  expect(words).not.toContain('触发广告');
  await page.waitForFunction(() => document.querySelector('.test-video output')?.textContent !== '5');
});

test('sends tips to the running game as they are', async () => {
  const page = await openBox('#flower-defence');
  const game = await runningGame(page);
  await game.evaluate(() => {
    // `append` turns a string into a text node, so the tags stay readable letters. Had the tip
    // been changed or read as markup on its way, `innerText` would differ.
    window.QV_ShowTips2 = (tip) => document.body.append(tip);
  });
  await page.evaluate(() => window.sendTip!('<b>提示</b>'));
  expect(await game.locator('body').innerText()).toContain('<b>提示</b>');
});
