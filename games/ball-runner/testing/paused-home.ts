import type { Page } from 'playwright-core';
import { openPage, type PageOptions } from '#tools/browser/open-page';
import type { BallRunner } from '../ball-runner';

/** Home as it opens in the browser, without the sign-in that would cover it. From now on it only moves when stepped. */
export async function pausedHome(options: PageOptions): Promise<Page> {
  const page = await openPage('game/zombie4/gameIndex4.html', options);
  await page.waitForFunction(() => window.drive);
  await page.evaluate(async () => {
    const drive = window.drive!;
    await drive.ready;
    drive.pause();
    (drive.game.game as BallRunner).uiCenter.closeUI('Sign');
  });
  return page;
}
