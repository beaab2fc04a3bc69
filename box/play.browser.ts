import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import { gameNames } from './games';

/** Hides or shows a page, as a phone does with its screen. */
const turn = (hidden: boolean): void => {
  Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
};

const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));

test.each(written)('%s starts, rests while it is hidden, and stores what it has put off', async (name) => {
  const faults: string[] = [];
  const page = await openPage('', {
    async before(context) {
      context.on('weberror', (fault) => faults.push(String(fault.error())));
      context.on('response', (reply) => reply.status() >= 400 && faults.push(reply.url()));
    },
  });
  await page.click(`.card[href="#${name}"]`);
  const game = (await (await page.waitForSelector('iframe')).contentFrame())!;
  await game.waitForFunction(() => window.drive);
  await game.evaluate(() => window.drive!.ready);

  await game.evaluate(turn, true);
  const steps = await game.evaluate(async () => {
    const { engine } = window.drive!;
    const before = engine.steps;
    await new Promise((stored) => engine.later.call({}, () => stored(true)));
    await new Promise((done) => setTimeout(done, 200));
    return engine.steps - before;
  });
  expect(steps).toBe(0);
  await game.evaluate(turn, false);
  await game.waitForFunction(
    (start) => window.drive!.engine.steps > start,
    await game.evaluate(() => window.drive!.engine.steps),
  );

  await game.evaluate(() => {
    const { engine } = window.drive!;
    window.drive!.pause();
    engine.later.call({}, () => engine.storage.set('test.late', 'stored'));
  });
  await page.click('.leave');
  await page.waitForSelector('.card.last');
  expect(await page.evaluate(() => localStorage.getItem('test.late'))).toBe('stored');
  expect(faults).toEqual([]);
});
