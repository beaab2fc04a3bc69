/*
 * Checks in a real browser that home has all its pictures in the very frame after another page
 * closes. The test seeds the saved progress, waits until the game is ready and no file is still
 * coming, then runs closeShop inside the page, which steps the engine by hand.
 */
import type { Container, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import type { PackedPicture } from '#engine/files/packed-picture';
import { openPage } from '#tools/browser/open-page';
import type { GunMerge } from '../gun-merge';
import { progress } from '../testing/page-states';

/** Opens the shop for a minute, and tells which pictures are missing in the frame after it has closed. */
async function closeShop(): Promise<string[]> {
  // The function is sent to the browser as source text, so it can use nothing from this module but
  // types.
  const { engine, game, pause, step } = window.drive!;
  const { pages } = game.game as GunMerge;
  pause();
  // The graphics card lets go of what hasn't been shown for some time.
  const start = performance.now() - (engine.steps * 1000) / 60;
  // From here the clock follows the steps: 60 of them make one second, however fast they really
  // run.
  performance.now = () => start + (engine.steps * 1000) / 60;
  pages.showPage('PageShop');
  for (let second = 0; second < 60; second++) {
    step(60);
    await new Promise((done) => setTimeout(done, 20));
  }
  pages.hidePage('PageShop');
  // Just one step, since a later frame could already have the pictures back.
  step();
  const missing = (node: Container): string[] => {
    // What is hidden can't look broken, and its children are hidden with it.
    if (!node.visible || !node.renderable) return [];
    const { label, source } = (node as { texture?: Texture }).texture ?? {};
    const isMissing = (source as PackedPicture | undefined)?.isAway;
    return [...(isMissing ? [label ?? ''] : []), ...node.children.flatMap(missing)];
  };
  return missing(engine.stage.root);
}

test('home is whole in the frame after a page has closed', async () => {
  const store = (texts: typeof progress): void => {
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
  };
  const before = (context: { addInitScript(run: typeof store, texts: typeof progress): Promise<unknown> }) =>
    context.addInitScript(store, progress);
  const page = await openPage('game/zombie1/index.html', { size: [240, 400], before });
  await page.waitForFunction(() => window.drive);
  await page.evaluate(() => window.drive!.ready);
  await page.waitForFunction(() => window.drive!.engine.files.coming === 0);
  expect(await page.evaluate(closeShop)).toEqual([]);
});
