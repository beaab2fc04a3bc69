/*
 * Checks that a text already on the screen is drawn anew when the font file with its letters
 * arrives late. The font request is held back while the game stands still, and screenshots from
 * before and after its release are compared.
 */
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import { games } from './games';

test('texts get the letters that come after they were written', async () => {
  let release = (): void => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  const page = await openPage(games['ball-runner'].page, {
    before: (context) => context.route('**/*-later.woff2*', (route) => released.then(() => route.continue())),
  });
  await page.evaluate(() => window.drive!.ready);
  const draw = async (): Promise<Buffer> => {
    // A step of no length draws without moving the game on, so two shots differ only if something
    // else has changed.
    await page.evaluate(() => window.drive!.step(0));
    return page.screenshot();
  };
  await page.evaluate(() => {
    const { pause, step, engine } = window.drive!;
    pause();
    step(60);
    // It stands only in a rival's name.
    const nodes = [engine.stage.root];
    // The list grows while the loop runs over it, so the walk reaches the whole tree below the
    // root.
    for (const node of nodes) {
      nodes.push(...(node.children as typeof nodes));
      if ('fit' in node && 'text' in node && node.text) node.text = '龟';
    }
  });
  await page.waitForFunction(() => window.drive!.engine.files.coming === 0);
  const before = await draw();
  // Two equal shots first: otherwise a difference after `release` would prove nothing about the
  // letters.
  expect(before.equals(await draw())).toBe(true);
  release();
  await expect.poll(async () => (await draw()).equals(before), { timeout: 30_000 }).toBe(false);
});
