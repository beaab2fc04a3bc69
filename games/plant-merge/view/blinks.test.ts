/*
 * Lets the automatic player fight on an opened page and expects no blinks in the steps that are
 * watched.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { blinksIn } from '#kit/testing/blinks';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';
import { Player } from '../testing/player';

it('shows three minutes of battles without a blink', async () => {
  const { engine, game, portal } = await openedPage({ storage: new MemoryStorage(progress) });
  const player = new Player({ game, portal, step: () => engine.step() });
  const play = (): void => {
    // At 60 steps a second, 42 steps are 700 ms, the pace that playTo keeps.
    if (engine.steps % 42 === 0) player.act();
  };
  expect(blinksIn(engine, 3 * 3600, play)).toEqual([]);
});
