import type { Frame, Page } from 'playwright-core';

/** Longer than a game takes to start on a busy machine. */
const PATIENCE = 120_000;

const isDriven = (): boolean => Boolean(window.drive);

/**
 * The frame in which a game runs: the page itself, or one that it holds. It is known by its `window.drive`; in a
 * players' build by something else, which is asked in each frame.
 */
export async function gameFrame(page: Page, isGame = isDriven): Promise<Frame> {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await page.waitForTimeout(50)) {
    for (const frame of page.frames()) {
      // A frame may go as we ask it.
      if (await frame.evaluate(isGame).catch(() => false)) return frame;
    }
  }
  throw new Error(`No game has started at ${page.url()}`);
}
