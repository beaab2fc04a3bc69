/*
 * Answers `host.html` from the test itself, with a page that holds the wanted one in an iframe,
 * and returns both.
 */
import type { BrowserContext, Frame, Page } from 'playwright-core';
import { openPage } from '#tools/browser/open-page';

declare global {
  interface Window {
    asked: string[];
  }
}

/** For tests: a page framed by a host that only notes what it is asked for. */
export async function openHosted(
  path: string,
  before?: (context: BrowserContext) => Promise<unknown>,
): Promise<{ host: Page; page: Frame }> {
  const host = await openPage('host.html', {
    site: 'standIns',
    async before(context) {
      // `showAD` is strict and reads `this`, so a bridge that called it unbound would throw here.
      await context.route('**/host.html', (route) =>
        route.fulfill({
          contentType: 'text/html',
          body: `<script>
            asked = [];
            showAD = function (text) { 'use strict'; this.asked.push(text); };
          </script><iframe src="${path}"></iframe>`,
        }),
      );
      await before?.(context);
    },
  });
  await host.waitForLoadState();
  // The load event waits for the iframe too; frame 0 is the host itself.
  return { host, page: host.frames()[1]! };
}
