/*
 * Checks that PagePortal drops its kept answer when a video ends, so that a second question within
 * the same second reaches h5api again.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { PagePortal } from './portal';

afterEach(() => vi.unstubAllGlobals());

it('asks again as soon as a video has ended: it may have been the last one', () => {
  let left = 1;
  const h5api = {
    canPlayAd: () => left > 0,
    playAd: (answer: (result: { code: number }) => void) => {
      left -= 1;
      answer({ code: 10001 });
    },
  };
  // The empty parent has no showAD, so only h5api decides the answer.
  vi.stubGlobal('window', { parent: {}, h5api });
  const portal = new PagePortal();
  expect(portal.canPlayAd()).toBe(true);
  portal.playAd(() => expect(portal.canPlayAd()).toBe(false));
  // Without this count the test would also pass if playAd never called back.
  expect.assertions(2);
});
