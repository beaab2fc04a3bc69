/*
 * Opens a game in two tabs that share one storage and checks that the tab with older progress
 * gives way to the newer. `earn` adds money in one tab and waits until both see the same storage,
 * and `renewedBy` expects an event to make the old tab load anew. The tabs take turns at being the
 * old one. A last test takes the storage away and looks for the message on the stage.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import { games } from './games';

type Shown = { text?: string; children?: readonly Shown[] };

/** How each game's money is earned, and how much there is. */
const purses = [
  ['gun-merge', 'PlayerData', 'coinNum'],
  ['plant-merge', 'GameData', 'diamond'],
  ['ball-runner', 'StorageData', 'diamond'],
] as const;

const isReady = async (page: Page): Promise<void> => {
  await page.waitForFunction(() => window.drive);
  await page.evaluate(() => window.drive!.ready);
};

/** Only the test moves the game on. */
const opened = async (page: Page): Promise<void> => {
  await isReady(page);
  await page.evaluate(() => window.drive!.pause());
};

const stored = (): string => JSON.stringify(Object.entries(localStorage).sort());

test.each(purses)('%s: an old tab never overwrites newer progress', async (name, owner, money) => {
  const first = await openPage(games[name].page, { size: [240, 400] });
  await opened(first);
  // A page of the same context shares its `localStorage`. A page from `openPage` might not.
  const second = await first.context().newPage();
  await second.goto(first.url());
  await opened(second);

  const has = (page: Page): Promise<number> =>
    page.evaluate(([part, field]) => Number(Reflect.get(window.drive!.game[part] as object, field)), [
      owner,
      money,
    ] as const);
  const earn = async (page: Page, sum: number): Promise<void> => {
    await page.evaluate(
      ([part, field, more]) => {
        const purse = window.drive!.game[part] as Record<string, unknown>;
        // In this game money goes through its own method, in the others the field is written
        // directly.
        if (part === 'PlayerData') (purse.addCoinNum as (count: number) => void)(more);
        else purse[field] = Number(purse[field]) + more;
        // Within a second it is stored.
        window.drive!.step(60);
      },
      [owner, money, sum] as const,
    );
    // Pages hear of each other a moment later.
    const text = await page.evaluate(stored);
    // Both tabs must see the same text before the test goes on. Otherwise the next event could
    // reach a tab that can't know yet that it is old.
    for (const each of [first, second]) {
      while ((await each.evaluate(stored)) !== text) await each.waitForTimeout(50);
    }
  };
  const renewedBy = async (page: Page, event: () => Promise<unknown>): Promise<void> => {
    // The wait for `load` begins before the event is sent, or a quick reload could be missed. The
    // new page runs by itself again, so it has to be paused once more.
    await Promise.all([page.waitForEvent('load'), event()]);
    await opened(page);
  };

  await earn(second, 700);
  const earned = await has(second);
  // The old page goes on, and what it writes comes to nothing.
  await earn(first, 1);
  // A click anywhere in the old tab must make it load anew. The 1 it earned may be lost, but not
  // the 700 of the other.
  await renewedBy(first, () => first.mouse.click(5, 5));
  expect(await has(first)).toBeGreaterThanOrEqual(earned);

  // Now the second one is old. A return is enough.
  await earn(first, 50);
  await renewedBy(second, () => second.evaluate(() => void document.dispatchEvent(new Event('visibilitychange'))));
  // The first tab took over the newer sum before it earned 50. If the second had 700 then, at
  // least 750 must be there now.
  expect(await has(second)).toBeGreaterThanOrEqual(earned + 50);
});

test.each(purses)('%s says once that the browser stores nothing', async (name) => {
  const page = await openPage(games[name].page, {
    before: (context) =>
      context.addInitScript(() => {
        // Put in place before the page's own scripts run, so that even the first attempt to store
        // fails.
        Storage.prototype.setItem = () => {
          throw new DOMException('full', 'QuotaExceededError');
        };
      }),
  });
  await isReady(page);
  await page.waitForFunction(() => {
    // Searches the stage from the root downwards. Nodes without children count as having an empty
    // list.
    const says = ({ text, children = [] }: Shown): boolean => text === '浏览器无法保存进度' || children.some(says);
    return says(window.drive!.engine.stage.root as Shown);
  });
});
