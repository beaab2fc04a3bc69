/*
 * Runs `finishPage` on a small made-up site and compares the whole page, so even the spaces
 * between the tags count.
 */
import { expect, test } from 'vitest';
import { Files, fingerprint } from './output';
import { finishPage } from './pages';

test('a finished page names its scripts and the state of its files', () => {
  // Added without an owner, so this script is stamped in the page but is missing from the table of
  // addresses.
  const site = new Files([['game/zombie4/ad.js', 'bridge']]);
  site.addFor('tank-merge', new Map([['ui-0.json', '{}']]), 'game/zombie4/tank/');
  site.addFor('tank-merge', new Map([['noto.woff2', 'font']]), 'fonts/tank-merge/', 'fonts/');
  // The site has no `far/ad.js`, so that address must stay as it is.
  const page = `
    <!-- files of tank-merge -->
    <script src="ad.js"></script><script src="far/ad.js"></script>`;
  const scriptsOf = () => ({ run: [], fetch: ['engine-1.js', 'tank-merge-2.js'] });
  // The number after the fingerprint is the size in bytes: 4 for `font`, 2 for `{}`, 6 for
  // `bridge`.
  const font = `../../fonts/tank-merge/noto.woff2?v=${fingerprint('font')}.4`;
  expect(finishPage(page, 'game/zombie4/index.html', site, scriptsOf)).toBe(`
    <link rel="modulepreload" href="../../code/engine-1.js">
    <link rel="modulepreload" href="../../code/tank-merge-2.js">
    <link rel="preload" as="fetch" crossorigin href="${font}">
    <script>fileAddresses=${JSON.stringify({
      'ui-0.json': `tank/ui-0.json?v=${fingerprint('{}')}.2`,
      'fonts/noto.woff2': font,
    })}</script>
    <script src="ad.js?v=${fingerprint('bridge')}.6"></script><script src="far/ad.js"></script>`);
});
