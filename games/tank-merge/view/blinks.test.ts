/*
 * Lets a Newcomer play on from saved progress and fails if blinksIn reports anything at all.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { blinksIn } from '#kit/testing/blinks';
import type { GGuide } from '../pages/guide/g-guide';
import { Newcomer } from '../testing/newcomer';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';

it('shows three minutes of battles without a blink', async () => {
  const { engine, game, page } = await openedPage({ storage: new MemoryStorage(progress) });
  const player = new Newcomer(engine, game, (page.classes as { GGuide: GGuide }).GGuide);
  // At 60 steps a second, 3 * 3600 steps are the three minutes. The player acts through the
  // callback.
  expect(blinksIn(engine, 3 * 3600, () => player.play())).toEqual([]);
});
