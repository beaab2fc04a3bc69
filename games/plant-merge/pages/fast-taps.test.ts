import { expect, it } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { openedPage } from '../testing/opened-page';
import { pageStates, progress } from '../testing/page-states';

/** There is room for more plants, and below these buttons lies the one that buys them. */
const record = { ...JSON.parse(progress.udataCache!), slotPlants: {} };

it.each([
  { page: 'won', button: 'getBtn' },
  { page: 'idle gold', button: 'getBtn' },
  { page: 'subscription', button: 'closeBtn' },
])('a second tap on $button of "$page" buys nothing', async ({ page, button }) => {
  const after = async (taps: number) => {
    const storage = new MemoryStorage({ udataCache: JSON.stringify(record) });
    const { engine, game } = await openedPage({ storage }, new TestPortal(true));
    engine.drive.step(60);
    for (const dialog of game.layers.dialogs) dialog.close();
    pageStates[page]!(game);
    engine.drive.step(300);
    tapFast(engine, button, taps);
    engine.drive.step(60);
    return { open: game.layers.dialogs.length, gold: String(game.gameData.userData.gold) };
  };
  expect(await after(2)).toEqual(await after(1));
});
