/*
 * Lets an automatic player run the garden for 10,800 steps, three minutes at 60 a second, and
 * expects no blink in what is drawn.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { blinksIn } from '#kit/testing/blinks';
import { GreenThumb } from '../testing/green-thumb';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';

it('shows three minutes of battles without a blink', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage(progress) });
  const player = new GreenThumb(game);
  const play = (): void => {
    // Acts once every two seconds, counted in engine steps.
    if (engine.steps % 120 === 0) player.act();
  };
  expect(blinksIn(engine, 3 * 3600, play)).toEqual([]);
});
