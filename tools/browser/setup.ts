import type { TestProject } from 'vitest/node';
import { gameNames } from '../../box/games';
import { buildSite } from '../site/build-site';
import { serveFolder } from '../site/server';
import { launchBrowser } from './chromium';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the tests' browser listens. */
    browser: string;
    /** The site with `window.drive`, as `npm run build:drive` writes it. */
    site: string;
    /** The same pages around games of a few lines. */
    standIns: string;
  }
}

/** Builds and serves what browser tests look at, and starts the one browser that they share. */
export default async function setup({ provide }: TestProject): Promise<() => Promise<void>> {
  const browser = await launchBrowser();
  if (!browser) throw new Error('No Chromium, Chrome or Edge is there.');
  await Promise.all([
    buildSite({ folder: 'dist-drive', drive: true }),
    buildSite({ folder: '.cache/stand-ins', standIns: gameNames }),
  ]);
  const [site, standIns] = await Promise.all([serveFolder('dist-drive'), serveFolder('.cache/stand-ins')]);
  provide('browser', browser.wsEndpoint());
  provide('site', site.address);
  provide('standIns', standIns.address);
  return async () => {
    site.close();
    standIns.close();
    await browser.close();
  };
}
