import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, inject } from 'vitest';
import { forgetWhatIsNew } from './safari-15';

export interface PageOptions {
  /** The window in CSS pixels; a usual phone when nothing else is said. */
  size?: readonly [width: number, height: number];
  /** Which of the served sites; the one with the real games when nothing else is said. */
  site?: 'site' | 'standIns';
  /** Runs before the page opens, with nothing loaded yet: for routes and stored progress. */
  before?: (context: BrowserContext) => Promise<unknown>;
}

let browser: Browser | undefined;
const open = new Set<BrowserContext>();

/** Opens a page of the site in a browser profile of its own, as one of 2022 would. It closes with the test. */
export async function openPage(
  path: string,
  { size: [width, height] = [390, 844], site = 'site', before }: PageOptions = {},
): Promise<Page> {
  browser ??= await chromium.connect(inject('browser'));
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: width < 600, locale: 'zh-CN' });
  open.add(context);
  // How long is too long says the test as a whole: the machine may be busy.
  context.setDefaultTimeout(0);
  await context.addInitScript(forgetWhatIsNew);
  await before?.(context);
  const page = await context.newPage();
  await page.goto(inject(site) + path);
  return page;
}

afterEach(async () => {
  await Promise.all([...open].map((context) => context.close()));
  open.clear();
});

afterAll(() => browser?.close());
