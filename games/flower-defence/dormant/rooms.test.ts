/*
 * Checks that the rooms can be opened through the page's classes and that opening them twice gives
 * the same garden.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { openedPage } from '../testing/opened-page';
import { saved } from '../testing/stepped-game';

it('shows the parts of the rooms to callers that drive the game, once they are fetched', async () => {
  // The save starts at level 5, while the garden is expected at its own level 1.
  const { page } = await openedPage({ storage: new MemoryStorage(saved({ level: 5 })) });
  const { openRooms } = page.classes as unknown as { openRooms(): Promise<{ GardenMgr: { Inst: object } }> };
  const [first, second] = [await openRooms(), await openRooms()];
  expect(first.GardenMgr.Inst).toMatchObject({ GardenLevel: 1 });
  // toBe compares identity, so a second garden with equal contents would fail.
  expect(second.GardenMgr.Inst).toBe(first.GardenMgr.Inst);
});
