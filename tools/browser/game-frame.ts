import type { Frame, Page } from 'playwright-core';

/** Longer than a game takes to start on a busy machine. */
const PATIENCE = 120_000;

/** The frame in which a game of the drive build runs: the page itself, or one that it holds. */
export async function gameFrame(page: Page): Promise<Frame> {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await page.waitForTimeout(50)) {
    for (const frame of page.frames()) {
      // A frame may go as we ask it.
      if (await frame.evaluate(() => Boolean(window.drive)).catch(() => false)) return frame;
    }
  }
  throw new Error(`No game has started at ${page.url()}`);
}
