/*
 * Feeds frame times to one Sharpness on a stubbed screen of ratio 3; its state carries over from
 * each play to the next.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Sharpness } from './sharpness';

afterEach(() => {
  vi.unstubAllGlobals();
});

it('draws as finely as the screen shows, and less so for good once frames keep coming late', () => {
  vi.stubGlobal('window', { devicePixelRatio: 3 });
  const sharpness = new Sharpness();
  const play = (frames: number, lateEvery: number): boolean[] =>
    Array.from({ length: frames }, (_, i) => sharpness.tooFine(i % lateEvery === 0 ? 34 : 17)).filter(Boolean);
  // A hitch now and then is none of its business.
  expect([play(1200, 10), sharpness.now]).toEqual([[], 3]);
  // The 40th late frame is the 79th of these: it alone yields true, since at 2 nothing is counted.
  expect([play(120, 2), sharpness.now]).toEqual([[true], 2]);
  expect([play(1200, 2), play(1200, 1000), sharpness.now]).toEqual([[], [], 2]);
});
