/*
 * With a stubbed fetch, checks that a file shorter than its address tells is asked for once more,
 * past the browser's cache.
 */
import { expect, it, vi } from 'vitest';
import { fetchFile } from './fetch-file';

it('asks past the cache for a file of which only a part has come, and once for a whole one', async () => {
  vi.stubGlobal('fileAddresses', { half: 'half?v=1a.4', whole: 'whole?v=2b.4' });
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (address: string, { cache }: RequestInit) => {
    asked.push(`${address} ${cache}`);
    // 'fi' has 2 bytes where the address ends in 4, so the first try for `half` fails.
    return new Response(address.startsWith('half') && cache === 'default' ? 'fi' : 'file');
  });
  const files = await Promise.all([fetchFile('whole'), fetchFile('half')]);
  expect(files.map(({ length }) => length)).toEqual([4, 4]);
  expect(asked).toEqual(['whole?v=2b.4 default', 'half?v=1a.4 default', 'half?v=1a.4 reload']);
});
