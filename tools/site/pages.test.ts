import { expect, test } from 'vitest';
import { fingerprint } from './output';
import { finishPage } from './pages';

test('a finished page names its scripts and the state of its files', () => {
  const site = new Map([
    ['game/zombie1/ad.js', 'bridge'],
    ['game/zombie1/ui-0.json', '{}'],
    ['game/zombie3/other.json', '{}'],
    ['fonts/noto.woff2', 'font'],
  ]);
  const page = `
    <link rel="modulepreload" href="gun-merge">
    <script src="ad.js"></script><script src="far/ad.js"></script>
    <!-- file versions: . ../../fonts -->`;
  const scriptsOf = () => ({ run: [], fetch: ['engine-1.js', 'gun-merge-2.js'] });
  expect(finishPage(page, 'game/zombie1/index.html', site, scriptsOf)).toBe(`
    <link rel="modulepreload" href="../../code/engine-1.js">
    <link rel="modulepreload" href="../../code/gun-merge-2.js">
    <script src="ad.js?v=${fingerprint('bridge')}"></script><script src="far/ad.js"></script>
    <script>fileVersions=${JSON.stringify({
      'ad.js': fingerprint('bridge'),
      'ui-0.json': fingerprint('{}'),
      '../../fonts/noto.woff2': fingerprint('font'),
    })}</script>`);
});
