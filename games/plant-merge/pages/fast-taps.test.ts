/*
 * Checks that a hurried second tap on a closing dialog does nothing to the garden beneath it. One
 * test runs each dialog twice from the same stored record, with one tap and with two, and compares
 * the outcomes. The other sends raw touches at two slots under a mutation dialog and checks that
 * neither slot has changed.
 */
import { expect, it } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { POT } from '../player/plant-slot-vo';
import { slotPlace } from '../shell/places';
import { openedPage } from '../testing/opened-page';
import { pageStates, progress } from '../testing/page-states';

/** There is room for more plants, and below these buttons lies the one that buys them. */
const record = { ...JSON.parse(progress.udataCache!), slotPlants: {} };

it.each([
  { page: 'won', button: 'getBtn' },
  { page: 'idle gold', button: 'getBtn' },
  { page: 'subscription', button: 'closeBtn' },
])('a second tap on $button of "$page" buys nothing', async ({ page, button }) => {
  // Each call builds its own storage and engine, so the run with one tap is a clean measure for
  // the run with two. The first tap may change the gold; a difference between the runs comes from
  // the second.
  const after = async (taps: number) => {
    const storage = new MemoryStorage({ udataCache: JSON.stringify(record) });
    const { engine, game } = await openedPage({ storage }, new TestPortal(true));
    engine.drive.step(60);
    // Dialogs that opened during the first 60 steps would otherwise be counted in the result.
    for (const dialog of game.layers.dialogs) dialog.close();
    pageStates[page]!(game);
    engine.drive.step(300);
    tapFast(engine, button, taps);
    engine.drive.step(60);
    return { open: game.layers.dialogs.length, gold: String(game.gameData.userData.gold) };
  };
  expect(await after(2)).toEqual(await after(1));
});

it('a second tap on a mutation buys no bed and opens no flower pot', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage({ ...progress }) });
  const { gameData, layers } = game;
  gameData.slots[12]!.isUnlock = true;
  gameData.slots[12]!.id = POT;
  engine.drive.step(60);
  // The same double tap is tried over a bed that can be bought (11) and over a flower pot (12).
  for (const slot of [11, 12]) {
    for (const dialog of layers.dialogs) dialog.close();
    layers.openScene('dialog/PlantBianyi.scene', [2, 3]);
    engine.drive.step(90);
    // Two whole taps, 4 steps apart at each change: the first is for the dialog, the second comes
    // while it is going away.
    for (const kind of ['down', 'up', 'down', 'up'] as const) {
      engine.touches.report({ kind, id: 1, ...slotPlace(slot) });
      engine.drive.step(4);
    }
    expect(layers.dialogs).toEqual([]);
  }
  expect([gameData.slots[11]!.isUnlock, gameData.slots[12]!.id]).toEqual([false, POT]);
});
